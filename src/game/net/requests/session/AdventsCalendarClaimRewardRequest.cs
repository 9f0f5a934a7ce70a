/*
 * Claims the advent calendar's reward; the request names no day.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class AdventsCalendarClaimRewardRequest() : ARequest("AdventsCalendarClaimReward");
