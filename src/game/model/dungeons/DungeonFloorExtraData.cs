namespace KestroGames.Varnquist.Models;

/// <summary>A special room of a floor.</summary>
public readonly record struct DungeonFloorExtraData(DungeonStep StepType, bool HasBeenVisited);
