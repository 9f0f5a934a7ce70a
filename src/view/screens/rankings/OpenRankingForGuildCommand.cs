namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the hall of fame at a guild's rank.</summary>
public sealed class OpenRankingForGuildCommand(string guildName, RankingType rankingType, bool openIfGuildNotFound)
    : AOpenRankingForNameCommand<GuildRank>(guildName, rankingType, openIfGuildNotFound)
{
    protected override IRanking<GuildRank> Ranking => RankingType == RankingType.GlobalGuilds ? GameModel.Ranking.GlobalGuild : GameModel.Ranking.Guild;
}
