/*
 * Keeps the characters of one account in memory, together with the ids of the worlds it plays on.
 * Read builds a list from an answer, VQAccountParser sorts it and hands it to VQAccount.Characters
 * in place of the former one. Later changes work on that same object by character id. Only
 * SortList puts the characters into their order, so it has to run after an order value has
 * changed.
 */
using System.Text.Json.Nodes;

namespace KestroGames.Varnquist.Sso;

/// <summary>The account's characters, in its own order, and the worlds that it plays on.</summary>
public sealed class VQAccountCharacterList
{
    public List<VQAccountCharacter> characters = [];
    public List<int> servers = [];

    /// <summary>The character added last.</summary>
    public VQAccountCharacter? NewestCharacter { get; private set; }

    /// <summary>The character that a start goes straight to.</summary>
    public VQAccountCharacter? AutoLoginCharacter { get; private set; }

    /// <summary>
    /// Entries that are no objects, characters with an empty id and worlds that are no numbers are
    /// dropped, so one bad entry does not cost the rest of the list.
    /// </summary>
    internal static VQAccountCharacterList Read(JsonObject json) => new()
    {
        characters = [.. json.List("characters").Select(c => VQAccountCharacter.Read(c as JsonObject)).OfType<VQAccountCharacter>().Where(c => c.id != "")],
        servers = [.. json.List("servers").SelectMany<JsonNode?, int>(s => JsonReading.TryInt(s, out int id) ? [id] : [])],
    };

    /// <param name="index">Its place; 0 for the end.</param>
    public void AddCharacter(VQAccountCharacter character, int gameWorldID, int index)
    {
        // A known id changes nothing, not even NewestCharacter.
        if (GetCharacterByID(character.id) != null) return;
        NewestCharacter = character;
        if (!servers.Contains(gameWorldID)) servers.Add(gameWorldID);
        // With three characters an index of 1 makes the new one the second, while 0, 3 or 5 puts
        // it at the end.
        characters.Insert(index > 0 && index < characters.Count ? index : characters.Count, character);
    }

    public bool RemoveCharacter(VQAccountCharacter character) => characters.Remove(character);

    public void RemoveCharacterByID(string charID) => characters.RemoveAll(c => c.id == charID);

    public VQAccountCharacter? GetCharacterByID(string charID) => characters.Find(c => c.id == charID);

    /// <summary>The first character on a world, which it may have come to through a merge.</summary>
    public VQAccountCharacter? GetCharacterOnWorld(int serverID) => characters.Find(c => c.server_id == serverID || c.server_id_original == serverID);

    /// <summary>
    /// A world in servers counts even if no listed character is on it. Unlike GetCharacterOnWorld,
    /// this does not look at the world before a merge.
    /// </summary>
    public bool HasCharacterOnGameWorld(int serverID) => characters.Exists(c => c.server_id == serverID) || servers.Contains(serverID);

    public void UpdateCharacter(VQAccountCharacter character)
    {
        // The new object takes the place of the old one even if its order differs, so callers sort
        // afterwards. An unknown id is ignored.
        if (characters.FindIndex(c => c.id == character.id) is >= 0 and var index) characters[index] = character;
    }

    /// <summary>
    /// This makes a new list object, so a reference taken from characters earlier no longer follows
    /// it. Characters with the same order keep their sequence, as OrderBy is stable.
    /// </summary>
    public void SortList() => characters = [.. characters.OrderBy(c => c.order)];

    /// <summary>
    /// An unknown id leaves no character chosen.
    /// </summary>
    public void GetAutoLoginCharacter(string id) => AutoLoginCharacter = GetCharacterByID(id);

    public void ResetAutoLoginCharacter() => AutoLoginCharacter = null;

    public void Reset()
    {
        characters.Clear();
        servers.Clear();
        NewestCharacter = AutoLoginCharacter = null;
    }

    public void LogAllCharacters()
    {
        Log.Info("VQ Account Characters");
        Log.Info("---------------------");
        foreach (var c in characters) Log.Info(FormattableString.Invariant($"Character | Id: {c.id}, Name: {c.name}, World: {c.server_id}, Order: {c.order}"));
    }
}
