namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the hall of fame at a player's rank.</summary>
public sealed class OpenRankingForPlayerCommand(string playerName, RankingType rankingType, bool openIfPlayerNotFound)
    : AOpenRankingForNameCommand<HeroRank>(playerName, rankingType, openIfPlayerNotFound)
{
    protected override IRanking<HeroRank> Ranking => RankingType == RankingType.GlobalHeroes ? GameModel.Ranking.GlobalHero : GameModel.Ranking.Hero;
}
