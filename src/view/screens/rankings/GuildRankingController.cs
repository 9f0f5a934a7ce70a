/*
 * Gives the list the guilds of the own world; a chosen entry opens that guild by name and passes
 * on the source with its ranking and rank.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class GuildRankingController : ARankingController<GuildRank>
{
    public override ListControllerType ListControllerType => ListControllerType.Guild;

    protected override IRanking<GuildRank> Ranking => GameModel.Ranking.Guild;
    protected override RankingType RankingType => RankingType.Guilds;

    protected override ACommand CreateShowEntryCommand(GuildRank entry, VQSourceScreenInfo source) =>
        new ShowGuildCommand(entry.GuildName, source);
}
