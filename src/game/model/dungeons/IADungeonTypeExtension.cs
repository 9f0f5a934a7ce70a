namespace KestroGames.Varnquist.Models;

public static class IADungeonTypeExtension
{
    public static IADungeonType ToTownPortalDungeonType(this IADungeonType type) => type == IADungeonType.MMO ? IADungeonType.Vevuzu : type;

    /// <summary>The last three themes have no overlay of their own.</summary>
    public static IADungeonType ToVictoryScreenOverlayDungeonType(this IADungeonType type) =>
        type is IADungeonType.Cthulhu or IADungeonType.DragonTemple or IADungeonType.Holiday ? IADungeonType.None : type.ToTownPortalDungeonType();
}
