namespace KestroGames.Engine;

/// <summary>Scenes are templates that replace each other below the root.</summary>
public static class Scenes
{
    /// <summary>Splash 0, landscape 1, portrait 2, console 3, restart 4.</summary>
    public static IReadOnlyList<string> Names { get; set; } = ["SplashScene", "LandscapeScene", "PortraitScene", "ConsoleScene", "RestartScene"];

    /// <summary>Number of the scene that stands.</summary>
    public static int Current { get; private set; } = -1;

    /// <summary>Replaces everything but objects that <see cref="SceneObject.KeepAcrossLoads"/>, in a later frame.</summary>
    public static void Load(string name, Action<float>? progress = null, Action? done = null) { }

    public static void Load(int number, Action<float>? progress = null, Action? done = null) => Load(Names[number], progress, done);

    public static void Forget() => Current = -1;
}
