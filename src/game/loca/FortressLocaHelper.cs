/*
 * Turns building types into numbered text IDs, and the price of a building's next level into texts
 * for time and resources. The ID methods pass their own range of types through Numbered, while
 * both price texts read GetFortressPrices.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names the fortress's buildings and writes what they cost.</summary>
public static class FortressLocaHelper
{
    public static string GetBuildingNameTextID(BuildingType type) => Numbered("fort_building_name_", type, BuildingType.Fortress, BuildingType.Fortifications);
    public static string GetBuildingDescriptionTextID(BuildingType type) =>
        Numbered("fort_building_description_", type, BuildingType.None, BuildingType.GemSearch);
    /// <summary>
    /// The gem mine lies within the range but is answered with an empty ID before Numbered is
    /// reached.
    /// </summary>
    public static string GetBuildingCapabilitiesTextID(BuildingType type) =>
        type == BuildingType.GemMine ? "" : Numbered("fort_capabilities_", type, BuildingType.None, BuildingType.Fortifications);
    public static string GetBuildingNextCapabilitiesTextID(BuildingType type) =>
        Numbered("fort_capabilities_next_", type, BuildingType.Fortress, BuildingType.Quarry);

    /// <summary>
    /// Types are passed on as plain numbers, so the order of BuildingType decides what lies between
    /// first and last.
    /// </summary>
    static string Numbered(string key, BuildingType type, BuildingType first, BuildingType last) =>
        LocaHelper.GetTextIDFromBaseKey(key, (int)type, (int)first, (int)last, padWithZeroesToAmount: 2);

    public static string GetBuildTimeText(OwnFortress fortress, BuildingType type) => TimeLocaHelper.LocalizeDuration(fortress.GetFortressPrices(type).Time);

    /// <summary>A line for each resource that the next level takes.</summary>
    public static string GetBuildCostText(OwnFortress fortress, BuildingType type)
    {
        var price = fortress.GetFortressPrices(type);
        var own = fortress.Root.Ressources;
        // The comparisons tell the helpers whether the player can afford each part; owning exactly
        // the price is enough.
        string[] lines =
        [
            price.Gold > 0 ? ResourceLocaHelper.ToGoldCostNumberString(price.Gold, own.Coins >= price.Gold) : "",
            ResourceLocaHelper.LocalizeWoodCost(price.Wood, own.Wood >= price.Wood),
            ResourceLocaHelper.LocalizeStoneCost(price.Stone, own.Stone >= price.Stone),
        ];
        // Empty entries are dropped before joining, so a building without a gold price does not
        // start with a blank line.
        return string.Join('\n', lines.Where(l => l != ""));
    }
}
