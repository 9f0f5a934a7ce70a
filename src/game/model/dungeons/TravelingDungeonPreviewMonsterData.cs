/*
 * Pairs a previewed monster's face with its kind of reward.
 */
namespace KestroGames.Varnquist.DungeonModel;

public readonly record struct TravelingDungeonPreviewMonsterData(int FaceId, DungeonRewardType RewardType);
