/*
 * Turns building types, unit types and levels into text IDs, and the price of the next level into
 * readable text. The numbered IDs all pass through Numbered, which hands the valid range to
 * LocaHelper. The two price texts ask the model for the price and cope with there being none.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Names the underworld's buildings and guards, and writes what they cost.</summary>
public static class UnderworldLocaHelper
{
    /// <summary>
    /// The upper ends of the numbered texts. They have to grow together with the localized texts.
    /// </summary>
    const int Buildings = 10, Levels = 15;

    public static string GetBuildingNameTextID(UnderworldBuildingType type) => Numbered("underworld_building_name_", (int)type, 1, Buildings);
    public static string GetBuildingDescriptionTextID(UnderworldBuildingType type) => Numbered("underworld_building_description_", (int)type, 1, Buildings);
    public static string GetBuildingCapabilitiesTextID(UnderworldBuildingType type) => Numbered("underworld_capabilities_", (int)type, 1, Buildings);
    public static string GetGoblinTextID(int level) => Numbered("goblin_number_and_strength_", level, 1, Levels);
    public static string GetTrollTextID(int level) => Numbered("troll_number_and_strength_", level, 1, Levels);
    public static string GetUnitName(UnderworldUnitType type) => type == UnderworldUnitType.None ? "" : $"underworld_unit_name_{(int)type}";

    /// <summary>
    /// Without a price the duration is that of 0.
    /// </summary>
    public static string GetBuildTimeText(Underworld underworld, UnderworldBuildingType type) =>
        TimeLocaHelper.LocalizeDuration(underworld.GetUnderworldBuildingPrice(type)?.Time ?? 0);

    /// <summary>A line for the gold and one for the souls that the next level takes.</summary>
    public static string GetBuildCostText(Underworld underworld, UnderworldBuildingType type)
    {
        // No price means no cost text at all, not a cost of zero.
        if (underworld.GetUnderworldBuildingPrice(type) is not { } price) return "";
        var own = underworld.Root.Ressources;
        // A resource that costs nothing leaves its line empty. The comparison tells the formatter
        // whether the player can pay.
        string gold = price.Gold > 0 ? ResourceLocaHelper.ToGoldCostNumberString(price.Gold, own.Coins >= price.Gold) : "";
        string souls = price.Souls > 0 ? ResourceLocaHelper.ToCostNumberString(price.Souls, own.Souls >= price.Souls, TextIcons.IconSouls) : "";
        // Trim removes the line break that an empty line leaves over: with no gold and 50 souls
        // only the souls line remains.
        return $"{gold}\n{souls}".Trim();
    }

    static string Numbered(string key, int number, int first, int last) => LocaHelper.GetTextIDFromBaseKey(key, number, first, last, padWithZeroesToAmount: 2);
}
