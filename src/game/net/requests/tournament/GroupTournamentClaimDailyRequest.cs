/*
 * Claims the tournament's daily reward; yesterday's has its own request.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentClaimDailyRequest() : ARequest("GroupTournamentClaimDaily");
