namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// New names that a world may have given to characters of this device although nobody heard of it: the answer got lost, or the
/// program ended. Under the old name the world then knows nobody, so the login tries the new one, too.
/// </summary>
static class UnfinishedRename
{
    const string Key = "unfinishedrename";
    const char Separator = '\n';

    /// <summary>World, old name and new name of each.</summary>
    static IEnumerable<string[]> Stored => Preferences.GetText(Key).Split(Separator).Chunk(3).Where(entry => entry.Length == 3);

    public static void Begin(string world, string name, string newName) => Store([.. Others(world, name), [world, name, newName]]);

    public static void End(string world, string name) => Store(Others(world, name));

    /// <summary>None for a character that was never to be renamed.</summary>
    public static string? Find(string world, string name) => Stored.FirstOrDefault(entry => IsOf(entry, world, name))?[2];

    static IEnumerable<string[]> Others(string world, string name) => Stored.Where(entry => !IsOf(entry, world, name));

    static bool IsOf(string[] entry, string world, string name) => (entry[0], entry[1]) == (world, name);

    static void Store(IEnumerable<string[]> entries)
    {
        Preferences.SetText(Key, string.Join(Separator, entries.SelectMany(entry => entry)));
        Preferences.Save();
    }
}
