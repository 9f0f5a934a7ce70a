namespace KestroGames.Varnquist.View.Screens;

/// <summary>Remembers which hints the player has seen in a legendary dungeon.</summary>
public static class DotTutorial
{
    const string PrefKeyNotAgain = "dott_na", PrefKeySeen = "dott_seen";

    /// <summary>Hints come as if everything were new.</summary>
    public static bool ShowAll { get; set; }

    public static void ResetPrefs()
    {
        Preferences.Delete(PrefKeyNotAgain);
        Preferences.Delete(PrefKeySeen);
        Preferences.Save();
    }

    static void Forget() => ShowAll = false;
}
