/*
 * Finds the headings of the album on its three levels and writes progress beside them.
 * Encyclopedia and chapter methods return finished texts, while the volume and gem chance methods
 * return text ids that the caller must localize. A chapter title comes from the table first;
 * chapters that belong to dungeons take the dungeon's own title instead. Volumes and chapters
 * without a title are logged and give an empty text, so a gap does not stop the display.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Titles of the album's books, volumes and chapters.</summary>
public static class ScrapbookLocaHelper
{
    /// <summary>
    /// Holds text ids, not texts, so the table stays valid when the language changes. An ordinary
    /// chapter and its epic counterpart share one id. A new chapter needs an entry here unless
    /// GetChapterTitle recognizes it as a dungeon. Entries are set by index, so a repeated key
    /// would silently replace the earlier one.
    /// </summary>
    static readonly Dictionary<ScrapbookChapterType, string> chapters = new()
    {
        [ScrapbookChapterType.AchievementsGeneral] = "options_heading_misc",
        [ScrapbookChapterType.AchievementsTavern] = "tavern",
        [ScrapbookChapterType.AchievementsGuild] = "guild",
        [ScrapbookChapterType.AchievementsDungeons] = "dungeons",
        [ScrapbookChapterType.AchievementsFortress] = "tutorial_title_fortress",
        [ScrapbookChapterType.AchievementsEpics] = "epic_items",
        [ScrapbookChapterType.AchievementsWitch] = "witch",
        [ScrapbookChapterType.AchievementsPets] = "pets",
        [ScrapbookChapterType.AchievementsHolyGrail] = "tutorial_title_holy_grail",
        [ScrapbookChapterType.AchievementsBlacksmith] = "blacksmith",
        [ScrapbookChapterType.AchievementsToilet] = "toilet_of_arcane_gods",
        [ScrapbookChapterType.AchievementsIdleGame] = "idle_game",
        [ScrapbookChapterType.AchievementsDoll] = "doll",
        [ScrapbookChapterType.AchievementsCompanion] = "companions",
        [ScrapbookChapterType.AchievementsUnderworld] = "tutorial_title_underworld",
        [ScrapbookChapterType.AchievementsGambler] = "gambler_dice",
        [ScrapbookChapterType.AchievementsWheel2] = "item_type_19_pic_001",
        [ScrapbookChapterType.WarriorWeapons] = "melee_weapons",
        [ScrapbookChapterType.WarriorWeaponsEpic] = "melee_weapons",
        [ScrapbookChapterType.ScoutWeapons] = "ranged_weapons",
        [ScrapbookChapterType.ScoutWeaponsEpic] = "ranged_weapons",
        [ScrapbookChapterType.MageWeapons] = "magic_weapons",
        [ScrapbookChapterType.MageWeaponsEpic] = "magic_weapons",
        [ScrapbookChapterType.Shields] = "item_type_02",
        [ScrapbookChapterType.ShieldsEpic] = "item_type_02",
        [ScrapbookChapterType.MageArmor] = "light_armor",
        [ScrapbookChapterType.MageArmorEpic] = "light_armor",
        [ScrapbookChapterType.ScoutArmor] = "medium_armor",
        [ScrapbookChapterType.ScoutArmorEpic] = "medium_armor",
        [ScrapbookChapterType.WarriorArmor] = "heavy_armor",
        [ScrapbookChapterType.WarriorArmorEpic] = "heavy_armor",
        [ScrapbookChapterType.Necklaces] = "item_type_08",
        [ScrapbookChapterType.NecklacesEpic] = "item_type_08",
        [ScrapbookChapterType.Rings] = "item_type_09",
        [ScrapbookChapterType.RingsEpic] = "item_type_09",
        [ScrapbookChapterType.Talismans] = "item_type_10",
        [ScrapbookChapterType.TalismansEpic] = "item_type_10",
        [ScrapbookChapterType.LegendariesWizard] = "dot_subtitle_wizard",
        [ScrapbookChapterType.LegendariesBirthday] = "dot_subtitle_bd",
        [ScrapbookChapterType.LegendariesTreat] = "dot_subtitle_treat",
        [ScrapbookChapterType.LegendariesVevuzu] = "dot_subtitle_vevuzu",
        [ScrapbookChapterType.LegendariesMmo] = "dot_subtitle_mmo",
        [ScrapbookChapterType.LegendariesCthulhu] = "dot_subtitle_cth",
        [ScrapbookChapterType.LegendariesDragonTemple] = "dot_subtitle_dt",
        [ScrapbookChapterType.LegendariesHoliday] = "dot_subtitle_holidays",
        [ScrapbookChapterType.MonsterRaid] = "guild_raids_title",
        [ScrapbookChapterType.MonsterAdventure] = "expeditions",
        [ScrapbookChapterType.MonsterTower] = "tower_name",
        [ScrapbookChapterType.MonsterPortal] = "lists_fight_type_6",
    };

    /// <summary>With how much of the book is filled.</summary>
    public static string GetEncyclopediaTitle(GameModel model, ScrapbookEncyclopediaType encyclopedia)
    {
        // An unknown book gets an empty title and 0 percent without a warning, unlike unknown
        // volumes and chapters.
        var (title, percentage) = encyclopedia switch
        {
            ScrapbookEncyclopediaType.Achievements => (LocaProvider.Localize("tutorial_title_achievement"), model.Achievements.CompletedPercentage),
            ScrapbookEncyclopediaType.Collection => (LocaProvider.Localize("scrapbook_collection"), model.Scrapbooks.CollectionPercentage),
            ScrapbookEncyclopediaType.Legendaries => (LocaProvider.Localize("scrapbook_legendaries"), model.Scrapbooks.LegendaryPercent),
            _ => ("", 0),
        };
        return $"{title} ({percentage.ToPercentString(signed: false)})";
    }

    /// <summary>
    /// Returns an id, and "" for an unknown volume, so the caller should expect an empty id before
    /// localizing.
    /// </summary>
    public static string GetVolumeTitleID(ScrapbookVolumeType volumeType)
    {
        switch (volumeType)
        {
            case ScrapbookVolumeType.Achievement: return "tutorial_title_achievement";
            case ScrapbookVolumeType.Monster: return "scrapbook_monsters";
            case ScrapbookVolumeType.Legendary: return "scrapbook_legendaries";
            case ScrapbookVolumeType.Weapons: return "item_type_01";
            case ScrapbookVolumeType.Armors: return "armor";
            case ScrapbookVolumeType.Accessories: return "scrapbook_accessories";
            default:
                Log.Warning($"Could not find a title for book of type {volumeType}");
                return "";
        }
    }

    public static string GetChapterTitle(ScrapbookChapterType chapter)
    {
        // The table has precedence, so a listed chapter keeps its own title even if its enum value
        // also falls into the dungeon range below.
        if (chapters.TryGetValue(chapter, out string? id)) return LocaProvider.Localize(id);
        // The pattern covers all three alternatives, and IsDefined applies to each. Without it, an
        // undefined high number would pass the open-ended comparison. Enum members added with a
        // value above MonsterDesecratedCatacombs count as dungeons by themselves, so ToDungeonType
        // has to know them.
        bool ofDungeon = Enum.IsDefined(chapter) && chapter is ScrapbookChapterType.MonsterYtDungeon or ScrapbookChapterType.MonsterTrainingCamp
            or >= ScrapbookChapterType.MonsterDesecratedCatacombs;
        if (ofDungeon) return LocaProvider.Localize(DungeonLocaHelper.BuildTitleLocalizationId(chapter.ToDungeonType()), LocaSettings.FirstPart);
        // Reached by chapters that are neither in the table nor dungeons, among them undefined
        // numbers.
        Log.Warning($"Could not generate chapter title for {nameof(ScrapbookChapterType)} {chapter}!");
        return "";
    }

    public static string GetChapterTitleAndAmounts(ScrapbookChapterType chapter, int found, int total)
    {
        // Only the number found is coloured: 5 of 12 has a white 5 and a plain /12. A complete
        // chapter falls back to the default colour, and 0 of 0 counts as complete.
        var color = found == total ? ColorProvider.FontColors.Default : Color.White;
        return $"{GetChapterTitle(chapter)} {found.ToString(CultureInfo.InvariantCulture).Colorize(color)}/{total}";
    }

    /// <summary>
    /// The arms are tested from the top and their upper bounds are inclusive: 5 is still very low,
    /// 6 is low, 60 is high and 61 very high. Zero or less means no chance.
    /// </summary>
    public static string GetLegendaryGemChanceTextID(int foundLegendaries) => foundLegendaries switch
    {
        < 1 => "legendary_gems_no_chance",
        <= 5 => "legendary_gems_very_low_chance",
        <= 10 => "legendary_gems_low_chance",
        <= 20 => "legendary_gems_medium_chance",
        <= 60 => "legendary_gems_high_chance",
        _ => "legendary_gems_very_high_chance",
    };
}
