/*
 * Uses the general EventRankItem rows, requested through GroupTournamentRankingAllGroupsRequest.
 */
namespace KestroGames.Varnquist.Models;

public sealed class GuildTournamentRanking(GameModel root) : ARanking<EventRankItem, GroupTournamentRankingAllGroupsRequest>(root);
