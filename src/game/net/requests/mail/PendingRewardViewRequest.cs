/*
 * Asks to see a pending reward, found by its message ID.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PendingRewardViewRequest(long messageID) : ARequest("PendingRewardView", messageID);
