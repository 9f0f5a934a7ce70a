/*
 * Remembers one world id per player id and stores the pairs under the preference key as a text
 * such as "12:3,45:6,". Add changes only the memory, Persist writes it out, and LoadFromPrefs
 * replaces the memory with what is stored.
 */
namespace KestroGames.Varnquist.Sso;

/// <summary>Characters, each on one world, that the player does not want to be asked about again on this device.</summary>
public class IgnoreList(string prefKey)
{
    const char KeyValueSeparator = ':', ListSeparator = ',';
    /// <summary>
    /// One digit, the colon and one digit, as in "1:2".
    /// </summary>
    const int ShortestEntry = 3;

    /// <summary>World ids by player id.</summary>
    public OrderedDictionary<int, int> IgnoredAccounts { get; } = [];

    public bool Contains(int playerID, int worldID) => IgnoredAccounts.TryGetValue(playerID, out int ignored) && ignored == worldID;

    /// <summary>Not stored until <see cref="Persist"/>.</summary>
    public void Add(int playerID, int worldID)
    {
        // A second world for the same player replaces the first, and negative ids are dropped
        // silently.
        if (playerID >= 0 && worldID >= 0) IgnoredAccounts[playerID] = worldID;
    }

    public void Persist()
    {
        // An empty list removes the key instead of storing an empty text.
        if (IgnoredAccounts.Count == 0)
        {
            Reset();
            return;
        }
        Preferences.SetText(prefKey,
            string.Concat(IgnoredAccounts.Select(entry => FormattableString.Invariant($"{entry.Key}{KeyValueSeparator}{entry.Value}{ListSeparator}"))));
        Preferences.Save();
    }

    public void LoadFromPrefs() => Parse(Preferences.GetText(prefKey));

    /// <summary>
    /// Entries that do not read as two numbers are skipped, as is the empty one behind the last
    /// comma. Of two entries for one player the later wins.
    /// </summary>
    public void Parse(string text)
    {
        IgnoredAccounts.Clear();
        foreach (string entry in text.Split(ListSeparator))
            if (entry.Length >= ShortestEntry && entry.Split(KeyValueSeparator) is [var player, var world]
                && int.TryParse(player, CultureInfo.InvariantCulture, out int playerID) && int.TryParse(world, CultureInfo.InvariantCulture, out int worldID))
                IgnoredAccounts[playerID] = worldID;
    }

    /// <summary>
    /// Takes effect in the store at once, without Persist.
    /// </summary>
    public void Reset()
    {
        Preferences.Delete(prefKey);
        Preferences.Save();
        IgnoredAccounts.Clear();
    }
}
