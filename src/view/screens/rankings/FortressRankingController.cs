/*
 * Gives the player list the fortress ranking; paging, scrolling and opening sheets come from the
 * base classes.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class FortressRankingController : APlayerRankingController<FortressRank>
{
    protected override IRanking<FortressRank> Ranking => GameModel.Ranking.Fortress;
    protected override RankingType RankingType => RankingType.Fortresses;
}
