namespace KestroGames.Varnquist.DungeonModel;

/// <summary>The next enemy of a dungeon; all zero stands for none.</summary>
public readonly record struct DungeonCurrentEnemyData(int FaceId, DungeonType DungeonId, int Level, Class Class, ElementalType Element, int MaxRewardQuality);
