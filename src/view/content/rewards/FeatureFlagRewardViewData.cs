namespace KestroGames.Varnquist.View.Components;

/// <summary>A privilege as reward; only free beer is known.</summary>
public sealed class FeatureFlagRewardViewData() : PackedRewardViewData(RewardType.FeatureFlag, subKind: 100, "wb_reward_beer");
