namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// A new name that the world may have given to a character of this device although nobody heard of it: the answer got lost, or the
/// program ended. Under the old name the world then knows nobody, so the login tries this one, too.
/// </summary>
static class UnfinishedRename
{
    const string Key = "unfinishedrename";
    const char Separator = '\n';

    public static void Begin(string world, string name, string newName)
    {
        Preferences.SetText(Key, string.Join(Separator, world, name, newName));
        Preferences.Save();
    }

    public static void End() => Preferences.Delete(Key);

    /// <summary>None for a character that was never to be renamed.</summary>
    public static string? Find(string world, string name) =>
        Preferences.GetText(Key).Split(Separator) is [var itsWorld, var itsName, var newName] && (itsWorld, itsName) == (world, name) ? newName : null;
}
