/*
 * Lists guilds of all worlds and opens a chosen one in its own world, with its last fight shown.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class GlobalGuildRankingController : AGlobalRankingController<GuildRank>
{
    public override ListControllerType ListControllerType => ListControllerType.Guild;

    protected override IRanking<GuildRank> Ranking => GameModel.Ranking.GlobalGuild;
    protected override RankingType RankingType => RankingType.GlobalGuilds;

    /// <summary>
    /// In this ranking LeaderName carries the world's domain, which GuildRankView also compares to
    /// recognise the own guild.
    /// </summary>
    protected override string DomainOf(GuildRank entry) => entry.LeaderName;

    protected override ACommand CreateShowEntryCommand(GuildRank entry, VQSourceScreenInfo source, ServerDomainProvider world) =>
        new ShowGuildCommand(entry.GuildName, source, showLastFight: true, world);
}
