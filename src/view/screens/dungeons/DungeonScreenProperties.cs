namespace KestroGames.Varnquist.View.Screens;

/// <param name="IsShadow">Also tells the twister from the tower, and the gallery from the portal.</param>
public sealed record DungeonScreenProperties(DungeonType DungeonType, bool IsShadow, DungeonScreenMode ScreenMode) : IScreenProperties
{
    public DungeonCardType Card => DungeonType.ToCardType(IsShadow);
}
