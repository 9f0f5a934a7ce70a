namespace KestroGames.Varnquist.View.Screens;

/// <param name="DungeonScreenMode">How the dungeon to select is shown beside the map.</param>
public sealed record DungeonsScreenProperties(bool IsShadow, DungeonType DungeonToSelect, DungeonScreenMode DungeonScreenMode) : IScreenProperties;
