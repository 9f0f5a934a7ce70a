/*
 * Maps a building type and level to the sprite's identifier and its size.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Names the pictures of the underworld's buildings.</summary>
public static class UnderworldContentHelper
{
    const int LastLevel = 15;

    /// <summary>
    /// In the order of the enum, whose first building has the value 1, hence the index minus one. A
    /// new building needs an entry here.
    /// </summary>
    static readonly Vector2[] sizes =
        [new(947, 577), new(565, 561), new(415, 267), new(808, 411), new(580, 279), new(872, 390), new(730, 339), new(629, 334), new(564, 353), new(718, 361)];

    /// <summary>
    /// Levels above 15 reuse the last sheet: level 20 asks for "lvl15", level 3 for "lvl03".
    /// </summary>
    public static ContentIdentifier GetBuildingIdentifier(int level, UnderworldBuildingType buildingType) => new(typeof(Sprite),
        $"underworld/buildings/underworldbuildingslvl{Math.Min(level, LastLevel):00}{FortressContentHelper.SdSuffix}", $"{(int)buildingType:00}");

    public static Vector2 GetBuildingSpriteSize(UnderworldBuildingType buildingType) =>
        buildingType is >= UnderworldBuildingType.HeartOfDarkness and <= UnderworldBuildingType.Keeper ? sizes[(int)buildingType - 1] : Vector2.One;
}
