namespace KestroGames.Varnquist.Bench;

static class RoomFigures
{
    /// <summary>A boss's closing zoom, with the theme's effects.</summary>
    [Figure("legendary.frame", "ms", Limit = 14, IsSlow = true)]
    static double ClosingZoom() => Measure.MeanFrame("DungeonRoom", "leaving the last boss", frames: 9);
}
