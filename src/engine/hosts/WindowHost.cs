namespace KestroGames.Engine;

/// <summary>Runs the loop in a real window until the program quits.</summary>
public static class WindowHost
{
    /// <summary>Returns the program's exit code; says in one line what the machine lacks.</summary>
    public static int Run(string title, Action start) => throw new NotImplementedException();
}
