/*
 * Names the source of a reward; Messages.GetAllPendingRewardType collects the distinct values.
 */
namespace KestroGames.Varnquist.Models;

public enum RewardMessageType
{
    None = 0,
    Coupon = 10,
    PaymentPackage = 11,
    Twitch = 12,
    Support = 13,
    GroupFightBlame = 14,
    CircusDaily = 15,
    CircusFinal = 16,
    GenericReward = 17,
    WorldBoss = 18,
}
