namespace KestroGames.Varnquist.Bench;

static class ManagerFigures
{
    /// <summary>Ten rows that are sped up.</summary>
    [Figure("idle.frame", "ms", Limit = 12, IsSlow = true)]
    static double Ledger() => Measure.MeanFrame("IdleGame", "the longest numbers, all sped up", frames: 30);
}
