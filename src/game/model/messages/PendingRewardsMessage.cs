/*
 * Derives its read state from PendingRewardStatus alone, which is therefore the property to set.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>A message that brings a reward.</summary>
public sealed class PendingRewardsMessage : Message
{
    public PendingRewardStatus PendingRewardStatus { get; set; }
    public string Name { get; set; } = "";
    public RewardMessageType RewardMessageType { get; set; }
    public long BoughtTime { get; set; }

    /// <summary>
    /// Only the getter is overridden: the inherited setter stores a value that is not read here.
    /// </summary>
    public override MessageStatus Status => IsRead ? MessageStatus.Read : MessageStatus.Unread;
    public override bool IsRead => PendingRewardStatus != PendingRewardStatus.UnReadNotClaimed;
}
