namespace KestroGames.Varnquist.Models;

public static class IADungeonTypeExtension
{
    public static IADungeonType ToTownPortalDungeonType(this IADungeonType type) => type == IADungeonType.MMO ? IADungeonType.Vevuzu : type;
    public static IADungeonType ToVictoryScreenOverlayDungeonType(this IADungeonType type) => type; // shell
}
