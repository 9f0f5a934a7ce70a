/*
 * Ties a previewed monster to its dungeon and reward; GetDungeonPreviewData filters by DungeonId.
 */
namespace KestroGames.Varnquist.DungeonModel;

public readonly record struct DungeonPreviewMonsterData(int FaceId, DungeonType DungeonId, DungeonRewardType RewardType);
