/*
 * Claims the pending reward that belongs to the given message ID.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PendingRewardClaimRequest(long messageID) : ARequest("PendingRewardClaim", messageID);
