namespace KestroGames.Varnquist.Bench;

static class TournamentFigures
{
    /// <summary>The lift's doors open beside the ranking with its chests.</summary>
    [Figure("tournament.frame", "ms", Limit = 12, IsSlow = true)]
    static double Lift() => Measure.MeanFrame("GuildTournamentInteractionFrame", "doors opening", frames: 30);
}
