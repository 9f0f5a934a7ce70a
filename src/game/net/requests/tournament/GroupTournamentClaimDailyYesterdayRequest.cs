/*
 * Claims yesterday's daily tournament reward through a command of its own.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentClaimDailyYesterdayRequest() : ARequest("GroupTournamentClaimDailyYesterday");
