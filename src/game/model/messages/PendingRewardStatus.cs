/*
 * Joins reading and claiming in one value, so a claimed reward is also read.
 */
namespace KestroGames.Varnquist.Models;

public enum PendingRewardStatus
{
    UnReadNotClaimed = 0,
    ReadNotClaimed = 1,
    ReadClaimed = 2,
}
