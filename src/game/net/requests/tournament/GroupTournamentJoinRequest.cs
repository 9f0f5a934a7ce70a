/*
 * Joins the group tournament; neither group nor player is named.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentJoinRequest() : ARequest("GroupTournamentJoin");
