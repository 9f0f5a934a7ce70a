namespace KestroGames.Varnquist.Bench;

static class LargeTownFigures
{
    /// <summary>The mean frame while the map is pulled to its end and back.</summary>
    [Figure("town.scroll.4k", "ms", Limit = 30, IsSlow = true)]
    static double Scroll()
    {
        using var client = TownFigures.Enter((3840, 2160));
        PullThereAndBack();
        return Measure.Time(PullThereAndBack) / TownFigures.ThereAndBack;

        void PullThereAndBack()
        {
            for (int i = 0; i < TownFigures.ThereAndBack; i++) TownFigures.Pull(client);
        }
    }
}
