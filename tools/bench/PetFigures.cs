namespace KestroGames.Varnquist.Bench;

static class PetFigures
{
    /// <summary>A full tab, while a pet hatches and flies home.</summary>
    [Figure("pets.frame", "ms", Limit = 12, IsSlow = true)]
    static double Hatching() => Measure.MeanFrame("Pets", "hatching", frames: 30);
}
