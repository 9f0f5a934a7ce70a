namespace KestroGames.Engine;

/// <summary>Scenes are templates that replace each other below the root.</summary>
public static class Scenes
{
    /// <summary>The scenes by number.</summary>
    public static IReadOnlyList<string> Names { get; } = ["SplashScene", "LandscapeScene", "PortraitScene", "ConsoleScene", "RestartScene"];

    public const int Splash = 0, Landscape = 1, Portrait = 2, Console = 3, Restart = 4;

    static int turn;

    /// <summary>Whether the device shows the scenes around the game upright, too.</summary>
    public static Func<bool> StandsUpright { get; set; } = () => false;

    /// <summary>Number of the scene that stands; -1 before the first.</summary>
    public static int Current { get; private set; } = -1;

    /// <summary>Replaces everything but objects that <see cref="SceneObject.KeepAcrossLoads"/>, in a later frame. The newest wish wins.</summary>
    public static void Load(string name, Action<float>? progress = null, Action? done = null)
    {
        int mine = ++turn;
        Main.Post(() =>
        {
            if (mine != turn) return;
            progress?.Invoke(0.5f);
            foreach (var child in Main.Root.Rect.Children.ToArray())
                if (!child.Object.KeepAcrossLoads) child.Object.Destroy();
            Current = Names.ToList().IndexOf(name);
            Templates.Portrait = Current == Portrait || (Current is Splash or Restart && StandsUpright());
            Templates.Open(name, Main.Root.Rect);
            progress?.Invoke(1);
            done?.Invoke();
        });
    }

    public static void Load(int number, Action<float>? progress = null, Action? done = null) => Load(Names[number], progress, done);

    public static void Forget()
    {
        Current = -1;
        turn = 0;
        StandsUpright = () => false;
    }
}
