namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells one look of a fortress's building from any other.</summary>
public readonly record struct FortressBuildingIdentifier(BuildingType BuildingType, int Level, Daytime Daytime);
