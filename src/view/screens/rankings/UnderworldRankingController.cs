/*
 * Gives the player list the underworld ranking; everything else is inherited.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class UnderworldRankingController : APlayerRankingController<UnderworldRank>
{
    protected override IRanking<UnderworldRank> Ranking => GameModel.Ranking.Underworld;
    protected override RankingType RankingType => RankingType.Underworld;
}
