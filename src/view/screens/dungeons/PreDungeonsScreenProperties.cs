/*
 * Carries a dungeon and its shadow flag, from which the card follows.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record PreDungeonsScreenProperties(DungeonType Type, bool IsShadow, DungeonScreenMode DungeonScreenMode) : IScreenProperties
{
    public DungeonCardType Card => Type.ToCardType(IsShadow);
}
