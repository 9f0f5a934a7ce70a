namespace KestroGames.Varnquist.View.Panels;

/// <summary>The developers' panel.</summary>
public static class DebugPanel
{
    public static bool IsEnabled => false; // shell

    /// <summary>Each round waits until the panel continues the fight.</summary>
    public static bool StepByStepFights => false; // shell
}
