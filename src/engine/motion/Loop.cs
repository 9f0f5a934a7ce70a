namespace KestroGames.Engine;

public enum Loop
{
    Restart,
    /// <summary>Back and forth.</summary>
    Yoyo,
    /// <summary>Each turn goes on from where the last one ended.</summary>
    Incremental,
}
