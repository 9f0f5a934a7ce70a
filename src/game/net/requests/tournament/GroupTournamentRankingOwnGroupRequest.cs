/*
 * Asks for the own group's ranking, so it needs no rank or name.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentRankingOwnGroupRequest() : ARequest("GroupTournamentRankingOwnGroup");
