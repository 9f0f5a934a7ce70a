/*
 * Asks for the tournament ranking of all groups, around a rank or name.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentRankingAllGroupsRequest() : AHallOfFameRequest("GroupTournamentRankingAllGroups");
