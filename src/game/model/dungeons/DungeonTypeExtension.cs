/*
 * Answers where a dungeon belongs: its place on the map, its card and its base variant. The place
 * comes from the table in DungeonHelper, and -1 marks a dungeon that is not listed there.
 */
namespace KestroGames.Varnquist.Models;

public static class DungeonTypeExtension
{
    /// <summary>The place on the map of the light and the shadow world; -1 for dungeons that stand elsewhere.</summary>
    public static int ToLightShadowWorldOrderNumber(this DungeonType type) => DungeonHelper.Orders.GetValueOrDefault(type, -1);

    public static bool IsOnLightShadowMap(this DungeonType type) => type.ToLightShadowWorldOrderNumber() != -1;
    public static int GetOrderWithinWorld(this DungeonType type) => type == DungeonType.TrainingCamp ? 1 : type.ToLightShadowWorldOrderNumber();
    /// <summary>
    /// Folds the four B dungeons back to the one they extend; others pass through unchanged, so
    /// applying it twice changes nothing.
    /// </summary>
    public static DungeonType MapToAVariantsOnly(this DungeonType type) => type switch
    {
        DungeonType.Easteros_B => DungeonType.Easteros,
        DungeonType.Academy_B => DungeonType.Academy,
        DungeonType.Ring_B => DungeonType.Ring,
        DungeonType._13thFloor_B => DungeonType._13thFloor,
        _ => type,
    };

    public static bool WasExtendedDungeon(this DungeonType type) =>
        type is DungeonType._13thFloor or DungeonType.Easteros or DungeonType.Academy or DungeonType.Ring;

    /// <summary>
    /// The shadow side of the tower and the portal has a card of its own. Training camp and
    /// Sandstorm ignore isShadow, and whatever is not named counts as a map dungeon.
    /// </summary>
    public static DungeonCardType ToCardType(this DungeonType type, bool isShadow) => type switch
    {
        DungeonType.Tower => isShadow ? DungeonCardType.Twister : DungeonCardType.Tower,
        DungeonType.SinglePortal => isShadow ? DungeonCardType.YTDungeon : DungeonCardType.SinglePortal,
        DungeonType.TrainingCamp => DungeonCardType.TrainingCamp,
        DungeonType.Sandstorm => DungeonCardType.Sandstorm,
        _ => isShadow ? DungeonCardType.Shadow : DungeonCardType.Light,
    };
}
