namespace KestroGames.Varnquist.View.Screens;

/// <param name="Level">The level that the caller saw; chooses the title and the picture.</param>
public sealed record UnderworldBuildingInfoScreenProperties(UnderworldBuildingType UnderworldBuildingType, int Level) : IScreenProperties;
