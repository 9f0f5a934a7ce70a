namespace KestroGames.Varnquist.Models;

public static class DungeonTypeExtension
{
    /// <summary>The place on the map of the light and the shadow world; -1 for dungeons that stand elsewhere.</summary>
    public static int ToLightShadowWorldOrderNumber(this DungeonType type) => -1; // shell
    public static bool IsOnLightShadowMap(this DungeonType type) => type.ToLightShadowWorldOrderNumber() != -1;
    public static int GetOrderWithinWorld(this DungeonType type) => type == DungeonType.TrainingCamp ? 1 : type.ToLightShadowWorldOrderNumber();
    public static DungeonType MapToAVariantsOnly(this DungeonType type) => type; // shell
    public static bool WasExtendedDungeon(this DungeonType type) => default; // shell
    public static DungeonCardType ToCardType(this DungeonType type, bool isShadow) => default; // shell
}
