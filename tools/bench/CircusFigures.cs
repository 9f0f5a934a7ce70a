namespace KestroGames.Varnquist.Bench;

static class PetFigures
{
    /// <summary>A full tab, while a pet hatches and flies home.</summary>
    [Figure("pets.frame", "ms", IsSlow = true)]
    static double Hatching() => StagedFrames.Milliseconds("Pets", "hatching", frames: 30);
}

static class CircusFigures
{
    /// <summary>The ranking beside the ring, with its wandering lights.</summary>
    [Figure("circus.frame", "ms", IsSlow = true)]
    static double Ring() => StagedFrames.Milliseconds("CircusInteractionFrame", "an artist", frames: 30);
}
