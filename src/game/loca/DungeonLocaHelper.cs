/*
 * Builds text IDs for dungeons from the number of their enum value, and names areas and elements
 * through switches and lower-cased enum names. Most methods return an ID for the caller to look
 * up; GetAreaName and GetMonsterElementalTooltip return finished text.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names dungeons, their levels and the elements of their monsters.</summary>
public static class DungeonLocaHelper
{
    /// <summary>
    /// Added to the level of a second variant, so its level 3 is looked up as level 13 of the
    /// first.
    /// </summary>
    const int LevelsBeforeSecondVariant = 10;

    public static string BuildTitleLocalizationId(DungeonType type) => Base(type) + "_title";
    public static string BuildDescriptionLocalizationId(DungeonType type) => Base(type) + "_text";
    public static string DungeonCommentTextID(DungeonType type) => Base(type) + "_comment";

    /// <summary>
    /// IDs count from one and the enum from zero, in two digits: value 0 is dungeon_01, value 9 is
    /// dungeon_10.
    /// </summary>
    static string Base(DungeonType type) => $"dungeon_{(int)type + 1:00}";

    /// <summary>Second variants of a dungeon continue the levels of the first.</summary>
    public static string DungeonDescriptionTextID(DungeonType type, int level, bool shadow)
    {
        // These cases have one text for the whole dungeon, so the level is ignored. They must be
        // settled before the general rule below, which would build an ID for a single level.
        if (type == DungeonType.Sandstorm || (type == DungeonType.Twister && shadow)) return BuildDescriptionLocalizationId(type);
        if (type == DungeonType.SinglePortal && !shadow) return "dungeon_enemy_text_portal";
        // A type that maps to itself is a first variant and keeps its level. If a type maps to the
        // one with value 4, its level 3 gives dungeon_05_level_13_text.
        var first = type.MapToAVariantsOnly();
        return $"{Base(first)}_level_{(first == type ? level : level + LevelsBeforeSecondVariant):00}_text";
    }

    public static string GetAreaName(DungeonCardType cardType)
    {
        string id = cardType switch
        {
            DungeonCardType.Light => "light_world",
            DungeonCardType.Shadow => "tutorial_title_shadow_dungeons",
            DungeonCardType.SinglePortal => "lists_fight_type_6",
            DungeonCardType.Tower => "tower_name",
            DungeonCardType.Twister => BuildTitleLocalizationId(DungeonType.Twister),
            DungeonCardType.YTDungeon => "yt_dungeon",
            DungeonCardType.TrainingCamp => BuildTitleLocalizationId(DungeonType.TrainingCamp),
            DungeonCardType.Sandstorm => BuildTitleLocalizationId(DungeonType.Sandstorm),
            _ => "",
        };
        if (id != "") return LocaProvider.Localize(id);
        // An unknown card type costs its name but does not stop the caller.
        Log.Warning($"Couldn't find name for dungeon world type {cardType}");
        return "";
    }

    public static string GetElementalNameID(ElementalType type) => type switch
    {
        ElementalType.Fire => "pets_tab_fire",
        ElementalType.Ice => "element_ice",
        ElementalType.Lightning => "element_lightning",
        _ => "",
    };

    /// <summary>
    /// The ending is the enum name in lower case, so Fire gives elemental_damage_fire, and renaming
    /// a member changes the ID.
    /// </summary>
    public static string GetElementalDamageTextID(ElementalType type) =>
        type == ElementalType.None ? "" : "elemental_damage_" + type.ToString().ToLowerInvariant();
    public static string GetElementalReductionTextID(ElementalType type) =>
        type == ElementalType.None ? "" : "elemental_resistance_" + type.ToString().ToLowerInvariant();

    public static string GetMonsterElementalTooltip(ElementalType type)
    {
        if (type == ElementalType.None) return "";
        string damage = LocaProvider.Localize(GetElementalDamageTextID(type)).Colorize("\"white\"");
        // The sentence names the element's damage in two places, hence the same value twice.
        return LocaProvider.Localize("monster_elemental_type", damage, damage);
    }
}
