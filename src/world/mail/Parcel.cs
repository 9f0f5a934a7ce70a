namespace KestroGames.PracticeWorld;

/// <summary>A reward that waits in the inbox until it is claimed. Times are seconds since 1970.</summary>
sealed record Parcel(long ID, RewardMessageType Type, string Name, Reward[] Rewards, Item[] Items, long Date, long Expires)
{
    public PendingRewardStatus Status { get; set; }
}
