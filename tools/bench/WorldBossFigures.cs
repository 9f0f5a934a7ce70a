namespace KestroGames.Varnquist.Bench;

static class WorldBossFigures
{
    /// <summary>The fight beside the ranking, with stones flying from all levels.</summary>
    [Figure("worldboss.frame", "ms", Limit = 12, IsSlow = true)]
    static double Fight() => Measure.MeanFrame("WorldBossFight", "on the tower", frames: 30);
}
