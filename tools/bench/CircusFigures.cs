namespace KestroGames.Varnquist.Bench;

static class CircusFigures
{
    /// <summary>The ranking beside the ring, with its wandering lights.</summary>
    [Figure("circus.frame", "ms", Limit = 12, IsSlow = true)]
    static double Ring() => Measure.MeanFrame("CircusInteractionFrame", "an artist", frames: 30);
}
