namespace KestroGames.Varnquist.View.Components;

/// <summary>Names the pictures of the fortress's buildings and units.</summary>
public static class FortressContentHelper
{
    /// <summary>The unit levels from which the second and the third icon are shown.</summary>
    public const int Image2Level = 45, Image3Level = 125;

    const int LastLevel = 20, LastTreasury = 15;
    const int FirstSoldier = 710, MonstersAKind = 10, LevelsALook = 80;

    static readonly Vector2[] sizes =
    [
        new(900, 800), new(477, 394), new(502, 427), new(471, 422), new(476, 410), new(553, 596),
        new(468, 505), new(573, 426), new(487, 697), new(586, 419), new(587, 470), new(1045, 836),
    ];

    public static string SdSuffix => DeviceInfo.IsIOS ? "" : ContentIdentifierHelper.Suffix;

    public static ContentIdentifier GetBuildingIdentifier(int level, BuildingType buildingType)
    {
        int shown = Math.Min(level, buildingType == BuildingType.Treasury ? LastTreasury : LastLevel);
        return new(typeof(Sprite), $"fortress/buildings/fortress_buildings_lvl{shown:00}{SdSuffix}", $"{(int)buildingType:00}");
    }

    /// <summary>The building's lamps, which are laid over it at night.</summary>
    public static ContentIdentifier GetLightsIdentifier(int level, BuildingType buildingType)
    {
        var building = GetBuildingIdentifier(level, buildingType);
        return building with { AssetName = building.AssetName + "_lights" };
    }

    public static Vector2 GetBuildingSpriteSize(BuildingType buildingType) =>
        buildingType is >= BuildingType.Fortress and <= BuildingType.Fortifications ? sizes[(int)buildingType - 1] : Vector2.One;

    public static int GetLevelImageIndex(GameModel model, UnitType unitType) =>
        model.Fortresses.Own.GetUnitLevel(unitType) switch { >= Image3Level => 2, >= Image2Level => 1, _ => 0 };

    /// <summary>The whole figure of a unit, as well equipped as it is in that fortress.</summary>
    public static ContentIdentifier GetUnitIdentifier(AFortress fortress, UnitType unitType) => MonsterSprites.GetIdentifier(
        FirstSoldier + MonstersAKind * ((int)unitType - 1) + (int)Math.Round((fortress.GetUnitLevel(unitType) - 1.0) / LevelsALook));
}
