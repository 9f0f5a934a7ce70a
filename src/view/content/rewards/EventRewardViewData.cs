namespace KestroGames.Varnquist.View.Components;

/// <summary>An event as reward; only the witch's is known.</summary>
public sealed class EventRewardViewData() : PackedRewardViewData(RewardType.Event, subKind: 7, "wb_reward_witch");
