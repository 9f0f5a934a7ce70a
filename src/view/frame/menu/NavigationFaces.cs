/*
 * Holds one fixed table that gives a section its icon, title and description, and answers lookups
 * through Of. The table is filled once, when the class is first used, and only read afterwards.
 * Icons are stored as functions, so building the table loads no sprite, and a caller asks
 * IconProvider at the moment it invokes one. Titles and descriptions are text IDs, not finished
 * texts, so the table does not depend on the language. Plain entries count as features, while
 * those made through Group do not.
 */
using S = KestroGames.Varnquist.Models.NavigationSection;

namespace KestroGames.Varnquist.View.Panels;

/// <summary>How the menu shows a section.</summary>
/// <param name="IsFeature">Something opens behind it. Groups and the entries of the classic menu lead nowhere by themselves.</param>
sealed record NavigationFace(Func<Sprite>? Icon, string? TitleID, string? DescriptionID, bool IsFeature = true);

/// <summary>Icon, title and description of every section that has some.</summary>
static class NavigationFaces
{
    /// <summary>
    /// Entries are set through the indexer, so a section listed twice would not fail: the later
    /// line would silently replace the earlier one. Several parts may be null on purpose of the
    /// type: Events has no icon, VQHome no title, and OwnCharacter, the three companions and the
    /// Legacy entries no description. Faces may also share parts. GuildTournament and
    /// GuildTournamentMonster are alike in all of them, and LegacyInbox repeats the icon and title
    /// of Mail. A changed text ID or icon therefore has to be changed in each entry that repeats
    /// it.
    /// </summary>
    static readonly Dictionary<S, NavigationFace> faces = new()
    {
        [S.Adventure] = new(() => IconProvider.ExpeditionsIcon, "quest_hub", "quest_hub_feature_tooltip"),
        [S.Arena] = new(() => IconProvider.ArenaIcon, "lists_fight_type_0", "arena_feature_tooltip"),
        [S.WeaponShop] = new(() => IconProvider.WeaponShopIcon, "weapon_shop", "weapon_shop_feature_tooltip"),
        [S.MagicShop] = new(() => IconProvider.MagicShopIcon, "magic_shop", "magic_shop_feature_tooltip"),
        [S.Stable] = new(() => IconProvider.StableIcon, "stable", "stable_feature_tooltip"),
        [S.Dungeons] = new(() => IconProvider.DungeonsIcon, "dungeons", "dungeons_feature_tooltip"),
        [S.Fortress] = new(() => IconProvider.FortressIcon, "fort_building_name_01", "fortress_feature_tooltip"),
        [S.Mail] = new(() => IconProvider.MailIcon, "lists_tab_inbox", "inbox_feature_tooltip"),
        [S.Guild] = new(() => IconProvider.GuildIcon, "guild", "guild_feature_tooltip"),
        [S.HallOfFameNational] = new(() => IconProvider.HallOfFameNationalIcon, "hall_of_fame", "hall_of_fame_feature_tooltip"),
        [S.Wheel] = new(() => IconProvider.WheelIcon, "wheel", "wheel_feature_tooltip"),
        [S.Dealer] = new(() => IconProvider.DealerIcon, "goto_dealer", "dealer_feature_tooltip"),
        [S.Toilet] = new(() => IconProvider.ToiletIcon, "toilet_of_arcane_gods", "toilet_feature_tooltip_new"),
        [S.Pets] = new(() => IconProvider.PetIcon, "pets", "pets_feature_tooltip"),
        [S.Underworld] = new(() => IconProvider.UnderworldIcon, "lists_tab_hall_of_fame_underworld", "underworld_feature_tooltip"),
        [S.HallOfFameInternational] = new(() => IconProvider.HallOfFameInternationalIcon, "hall_of_fame_international",
            "hall_of_fame_international_feature_tooltip"),
        [S.ScrapbookLibrary] = new(() => IconProvider.ScrapBookLibraryIcon, "scrapbook_library_title", "scrapbook_library_feature_tooltip"),
        [S.Gambler] = new(() => IconProvider.GamblerIcon, "gambler", "gambler_feature_tooltip"),
        [S.CityGuards] = new(() => IconProvider.CityGuardIcon, "work_dialog_title", "city_guards_feature_tooltip"),
        [S.Witch] = new(() => IconProvider.WitchIcon, "witch", "witch_feature_tooltip"),
        [S.Blacksmith] = new(() => IconProvider.BlacksmithIcon, "blacksmith", "blacksmith_feature_tooltip"),
        [S.DailyTasks] = new(() => IconProvider.DailyTasksIcon, "daily_feature", "daily_feature_tooltip"),
        [S.IdleGame] = new(() => IconProvider.IdleGameIcon, "idle_game", "idle_game_feature_tooltip"),

        [S.Buildings] = Group(() => IconProvider.BuildingCategoryIcon, "building_features", "building_features_tooltip"),
        [S.Info] = Group(() => IconProvider.InfoCategoryIcon, "info_features", "info_features_tooltip"),
        [S.Fights] = Group(() => IconProvider.FightCategoryIcon, "fight_features", "fight_features_tooltip"),
        [S.Merchants] = Group(() => IconProvider.MerchantsCategoryIcon, "merchant_features", "merchant_features_tooltip"),
        [S.VillageSquare] = Group(() => IconProvider.TownSquareCategoryIcon, "townsquare_features", "townsquare_features_tooltip"),
        [S.TavernCategory] = Group(() => IconProvider.TavernCategoryIcon, "tavern", "tavern_features_tooltip"),
        [S.Improvement] = Group(() => IconProvider.ImprovementCategoryIcon, "improvement_features", "improvement_features_tooltip"),
        [S.Events] = Group(null, "portal_feature", "portal_feature_tooltip"),
        [S.Root] = Group(() => IconProvider.NavIcon, "main_menu", "main_menu_feature_tooltip"),

        [S.Options] = new(() => IconProvider.Options, "options_title", "options_feature_tooltip"),
        [S.CharacterSelect] = new(() => IconProvider.CharacterSelect, "character_selection", "character_selection_feature_tooltip"),
        [S.VQHome] = new(() => IconProvider.VqHomeIcon, null, "vq_home_page_feature_tooltip"),
        [S.Support] = new(() => IconProvider.Support, "support_title", "support_feature_tooltip"),
        [S.Chat] = new(() => IconProvider.ChatIcon, "chat", "chat_feature_tooltip"),
        [S.Twitch] = new(() => IconProvider.TwitchIcon, "twitch_hint_title", "twitch_hint_text"),
        [S.Survey] = new(() => IconProvider.Survey, "survey_hint_title", "survey_hint_text"),
        [S.OwnCharacter] = new(() => IconProvider.CharacterIcon, "settings_character", null),
        [S.Companion1] = new(() => IconProvider.Companion1Icon, "tower_goto_1", null),
        [S.Companion2] = new(() => IconProvider.Companion2Icon, "tower_goto_2", null),
        [S.Companion3] = new(() => IconProvider.Companion3Icon, "tower_goto_3", null),

        [S.GuildTournament] = new(() => IconProvider.GroupTournamentMenuIcon, "event_name_gt", "gt_feature_tooltip"),
        [S.GuildTournamentMonster] = new(() => IconProvider.GroupTournamentMenuIcon, "event_name_gt", "gt_feature_tooltip"),
        [S.GuildTournamentShop] = new(() => IconProvider.GTShop, "gt_shop_title", "gt_shop_feature_tooltip"),
        [S.GuildTournamentRanking] = new(() => IconProvider.GTRanking, "gt_ranking_guilds", "gt_ranking_feature_tooltip"),
        [S.GuildTournamentRaid] = new(() => IconProvider.GuildFightIcon, "gt_guild_fight", "gt_guild_fight_feature_tooltip"),
        [S.LegendaryDungeon] = new(() => IconProvider.LegendaryDungeonMenuIcon, "event_name_dot", "dot_feature_tooltip"),
        [S.LegendaryDungeonMain] = new(() => IconProvider.LegendaryDungeonMenuIcon, "dot_rooms_title", "dot_feature_tooltip"),
        [S.LegendaryDungeonMap] = new(() => IconProvider.LegendaryDungeonMap, "dot_map_title", "dot_map_feature_tooltip"),
        [S.LegendaryDungeonStatistics] = new(() => IconProvider.LegendaryDungeonStatistics, "dot_stats_total_title", "dot_stats_feature_tooltip"),
        [S.TravelingDungeon] = new(() => IconProvider.TravelingDungeonMenuIcon, "dungeon_traveling_title", "traveling_dungeon_feature_tooltip"),
        [S.Circus] = new(() => IconProvider.CircusIcon, "circus_event_name", "circus_feature_tooltip"),
        [S.CircusTrash] = new(() => IconProvider.CircusTicket, "circus_artists", "circus_trash_feature_tooltip"),
        [S.CircusBoss] = new(() => IconProvider.CircusSuperTicket, "circus_director", "circus_boss_feature_tooltip"),
        [S.CircusRanking] = new(() => IconProvider.CircusRankingPoint, "ranking", "circus_ranking_feature_tooltip"),
        [S.WorldBoss] = new(() => IconProvider.WorldBossIcon, "wb_event_name", "wb_feature_tooltip"),
        [S.WorldBossFight] = new(() => IconProvider.WorldBossFight, "wb_fight", "wb_fight_feature_tooltip"),
        [S.WorldBossShop] = new(() => IconProvider.WorldBossUpgradeShop, "wb_shop", "wb_shop_feature_tooltip"),
        [S.WorldBossRanking] = new(() => IconProvider.WorldBossMedals, "wb_ranking", "wb_ranking_feature_tooltip"),

        [S.LegacyTavern] = Group(() => IconProvider.TavernCategoryIcon, "tavern"),
        [S.LegacyArena] = Group(() => IconProvider.ArenaIcon, "lists_fight_type_0"),
        [S.LegacyWeaponShop] = Group(() => IconProvider.WeaponShopIcon, "weapon_shop"),
        [S.LegacyMagicShop] = Group(() => IconProvider.MagicShopIcon, "magic_shop"),
        [S.LegacyStable] = Group(() => IconProvider.StableIcon, "stable"),
        [S.LegacyDungeons] = Group(() => IconProvider.DungeonsIcon, "dungeons"),
        [S.LegacyFortress] = Group(() => IconProvider.FortressIcon, "fort_building_name_01"),
        [S.LegacyGuild] = Group(() => IconProvider.GuildIcon, "guild"),
        [S.LegacyInbox] = Group(() => IconProvider.MailIcon, "lists_tab_inbox"),
        [S.LegacyHallOfHonor] = Group(() => IconProvider.HallOfFameNationalIcon, "hall_of_fame"),
        [S.LegacyWheel] = Group(() => IconProvider.WheelIcon, "wheel"),
        [S.LegacyMushroomDealer] = Group(() => IconProvider.DealerIcon, "goto_dealer"),
    };

    /// <summary>
    /// Gives null for a section that is not in the table, such as None, instead of throwing. A face
    /// that was found can still lack parts, so callers have to check twice: Of(S.Events) returns a
    /// face whose Icon is null, and Of(S.VQHome) one whose TitleID is null but whose DescriptionID
    /// is set. The face holds the function and not the sprite, so Icon must be invoked to get an
    /// image. Records are shared between callers, which does no harm as their properties cannot be
    /// set after creation.
    /// </summary>
    public static NavigationFace? Of(S section) => faces.GetValueOrDefault(section);

    /// <summary>
    /// Sets IsFeature to false, which the record would otherwise default to true; a group written
    /// with a plain new would count as a feature. The description may be left out: Group(icon,
    /// "wheel") becomes a face with the title "wheel", a null description and IsFeature false, as
    /// LegacyWheel does. The icon has no default, so an entry without one must pass null openly, as
    /// Events does. The title cannot be null here, unlike in the record itself.
    /// </summary>
    static NavigationFace Group(Func<Sprite>? icon, string titleID, string? descriptionID = null) => new(icon, titleID, descriptionID, IsFeature: false);
}
