namespace KestroGames.Varnquist.Bench;

static class ManagerFigures
{
    /// <summary>Ten rows that are sped up.</summary>
    [Figure("idle.frame", "ms", Limit = 12, IsSlow = true)]
    static double Ledger() => StagedFrames.Milliseconds("IdleGame", "the longest numbers, all sped up", frames: 30);
}
