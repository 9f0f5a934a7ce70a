/*
 * Claims the tournament's reward, as opposed to the daily ones.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentClaimRequest() : ARequest("GroupTournamentClaim");
