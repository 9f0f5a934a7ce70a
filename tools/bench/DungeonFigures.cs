namespace KestroGames.Varnquist.Bench;

static class DungeonFigures
{
    [Figure("dungeons.frame", "ms", Limit = 12, IsSlow = true)]
    static double OpeningCard() => Measure.MeanFrame("DungeonsOverview", "a card opens", frames: 18);

    /// <summary>While one slide pushes the other out, so that every picture is decoded.</summary>
    [Figure("video.frame", "ms", Limit = 15, IsSlow = true)]
    static double Film() => Measure.MeanFrame("VideoPlayer", "playing", frames: 8);
}
