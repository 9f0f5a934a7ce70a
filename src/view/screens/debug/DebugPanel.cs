namespace KestroGames.Varnquist.View.Panels;

/// <summary>The developers' panel.</summary>
public static class DebugPanel
{
    public static bool IsEnabled => false; // shell

    /// <summary>Each round waits until the panel continues the fight.</summary>
    public static bool StepByStepFights => false; // shell

    /// <summary>Developers may do without celebrations; on live worlds it changes nothing.</summary>
    public static bool LessPopups { get; set; }

    public static bool ShowResourceHistory => false; // shell

    public static void AddResourceHistory(GameModel gameModel, ResourceHistoryMode mode, int metal, int arcane, bool dontAddIfEqual) { } // shell

    public static bool HidesPopups(GameModel model) => LessPopups && !model.Server.IsLive;

    static void Forget() => LessPopups = false;
}
