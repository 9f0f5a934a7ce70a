/*
 * Gives the player list the pets ranking; everything else is inherited.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class PetsRankingController : APlayerRankingController<PetsRank>
{
    protected override IRanking<PetsRank> Ranking => GameModel.Ranking.Pets;
    protected override RankingType RankingType => RankingType.Pets;
}
