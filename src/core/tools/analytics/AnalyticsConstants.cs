/*
 * Holds the texts that callers hand to the analytics gate, as constants without logic. Some are
 * whole event names with levels divided by colons, some are pieces to be joined, and some are
 * messages for warnings and errors. The gate compares names as exact text when it limits how often
 * an event is sent, so equal texts count as one event there. The compiler copies a constant into
 * the code that uses it, so other assemblies need a rebuild after a change.
 */
namespace KestroGames.Core.Tools;

/// <summary>Names of analytics events, and their parts. A name that ends in ":" is completed by the sender.</summary>
public static class AnalyticsConstants
{
    // Start-up steps
    public const string appstart_start = "appstart:start";
    /// <summary>
    /// Loading steps come in pairs that differ only in "start" and "finish", so the two events of
    /// one step can be matched by the rest of the name.
    /// </summary>
    public const string appstart_startmanifestload = "appstart:startmanifestload";
    public const string appstart_finishmanifestload = "appstart:finishmanifestload";
    public const string appstart_startgamesceneload = "appstart:startgamesceneload";
    public const string appstart_finishgamesceneload = "appstart:finishgamesceneload";
    public const string appstart_startconfigload = "appstart:startconfigload";
    public const string appstart_finishconfigload = "appstart:finishconfigload";
    public const string appstart_startlangload = "appstart:startlangload";
    public const string appstart_finishlangload = "appstart:finishlangload";
    public const string appstart_startserverversionload = "appstart:startserverversionload";
    public const string appstart_finishserverversionload = "appstart:finishserverversionload";
    public const string appstart_openscreen = "appstart:openscreen";
    /// <summary>
    /// Has no "appstart:" in its value, so a search by that prefix does not find it.
    /// </summary>
    public const string appstart_version = "version";

    // Onboarding
    public const string gameworldchanged = "onboarding:gameworldchanged";
    /// <summary>
    /// Three levels: area, screen, action. The parts further down give the same text, "onboarding"
    /// + ":first_screen" + ":start", so a change here has to be made there as well.
    /// </summary>
    public const string onboarding_first_screen_start = "onboarding:first_screen:start";
    public const string onboarding_first_screen_login = "onboarding:first_screen:login";
    public const string onboarding_first_screen_continue = "onboarding:first_screen:continue";
    public const string onboarding_first_screen_navi = "onboarding:first_screen:navi";
    public const string onboarding_second_screen_start = "onboarding:second_screen:start";
    public const string onboarding_second_screen_login = "onboarding:second_screen:login";
    public const string onboarding_second_screen_create = "onboarding:second_screen:create";
    public const string onboarding_second_screen_continue = "onboarding:second_screen:continue";
    public const string onboarding_second_screen_navi = "onboarding:second_screen:navi";
    public const string onboarding_second_screen_worldselect = "onboarding:third_screen:worldselect";
    public const string onboarding_third_screen_start = "onboarding:third_screen:start";
    public const string onboarding_third_screen_login = "onboarding:third_screen:login";
    public const string onboarding_third_screen_create = "onboarding:third_screen:create";
    public const string onboarding_third_screen_navi = "onboarding:third_screen:navi";
    public const string onboarding_third_screen_worldselect = "onboarding:third_screen:worldselect";

    // Login and account
    public const string login_attempt = "login:attempt";
    public const string login_success = "login:success";
    /// <summary>
    /// Mail and sso share the levels attempt, success and error, which lets the two ways be
    /// compared outcome by outcome.
    /// </summary>
    public const string account_mail_attempt = "account:mail:attempt";
    public const string account_mail_success = "account:mail:success";
    public const string account_mail_error = "account:mail:error";
    public const string account_sso_attempt = "account:sso:attempt";
    public const string account_sso_success = "account:sso:success";
    public const string account_sso_error = "account:sso:error";
    /// <summary>
    /// Belongs to "gameplay" by its value, not to login or account. It equals gameplay + character
    /// + level_up.
    /// </summary>
    public const string gameplay_character_level_up = "gameplay:character:level_up";

    // Error and warning messages
    public const string error_failed_to_load_config = "failed to load config";
    /// <summary>
    /// A message, not a name with levels. NewErrorEvent puts a blank between its two texts, so none
    /// is needed at the end here.
    /// </summary>
    public const string error_failed_to_load_lang = "failed to load loca file";
    public const string error_failed_to_load_server_version = "failed to loadserver version";
    public const string warning_start_game_without_language_data = "start game without language data";
    public const string warning_low_memory = "lowmemory";

    // Name parts
    public const string start = ":start";
    /// <summary>
    /// Parts with a colon in front go behind a text that does not end in one: "account" + ":mail" +
    /// ":success" gives "account:mail:success". Behind a name such as "xp:quest:" the colon would
    /// be doubled.
    /// </summary>
    public const string complete = ":complete";
    public const string attempt = ":attempt";
    public const string success = ":success";
    public const string error = ":error";
    /// <summary>
    /// Without a colon, because it stands first in a joined name.
    /// </summary>
    public const string onboarding = "onboarding";
    public const string first_screen = ":first_screen";
    public const string second_screen = ":second_screen";
    public const string third_screen = ":third_screen";
    public const string login = ":login";
    /// <summary>
    /// The underscore is needed because continue is a keyword of C#; the value does not have it.
    /// </summary>
    public const string _continue = ":continue";
    public const string navi = ":navi";
    public const string create = ":create";
    public const string worldselect = ":worldselect";
    public const string gameplay = "gameplay";
    public const string account = "account";
    public const string mail = ":mail";
    public const string sso = ":sso";
    public const string character = ":character";
    public const string level_up = ":level_up";
    /// <summary>
    /// Opens a name, as in twitch + show_stream, which gives "twitch:show_stream".
    /// </summary>
    public const string twitch = "twitch";
    public const string show_stream = ":show_stream";

    // Surveys
    public const string survey = "survey";
    /// <summary>
    /// The survey words have no colon at either end, so whoever joins them must add it; "survey" +
    /// "open" alone would run together as "surveyopen".
    /// </summary>
    public const string open = "open";
    public const string town_portrait = "town_portrait";
    public const string char_select_portrait = "char_select_portrait";
    public const string char_select_landscape = "char_select_landscape";
    public const string survey_popup_landscape = "survey_popup_landscape";
    public const string survey_popup_portrait = "survey_popup_portrait";

    // Settings
    public const string settings = "settings";
    public const string settings_hd = "settings:hd";
    public const string settings_sd = "settings:sd";
    public const string settings_menu_default = "settings:menu_default";
    public const string settings_menu_compact = "settings:menu_compact";
    public const string settings_menu_classic = "settings:menu_classic";
    /// <summary>
    /// The state is a level of its own here, while the fight speed names further down attach it
    /// with an underscore. Splitting at colons gives three levels here and two there.
    /// </summary>
    public const string settings_dotanim_off = "settings:dotanim:off";
    public const string settings_dotanim_on = "settings:dotanim:on";
    public const string settings_landscape_mode = "settings:landscape_mode";
    public const string settings_portrait_mode = "settings:portrait_mode";
    /// <summary>
    /// The switch_to names differ from the plain mode names above, so
    /// "settings:switch_to_landscape" and "settings:landscape_mode" are counted apart.
    /// </summary>
    public const string settings_switch_to_landscape = "settings:switch_to_landscape";
    public const string settings_switch_to_portrait = "settings:switch_to_portrait";
    public const string settings_switch_to_menu_default = "settings:switch_to_menu_default";
    public const string settings_switch_to_menu_compact = "settings:switch_to_menu_compact";
    public const string settings_switch_to_menu_classic = "settings:switch_to_menu_classic";
    public const string settings_save_fightspeed_on = "settings:save_fightspeed_on";
    public const string settings_save_fightspeed_off = "settings:save_fightspeed_off";

    // Fights
    public const string fight_skip = "fight_skip";
    /// <summary>
    /// One level only; the underscore does not divide it as a colon would.
    /// </summary>
    public const string fight_end = "fight_end";

    // Legendary dungeon
    public const string buff_merchant = "dot:buffmerchant:";
    /// <summary>
    /// The colon is already there, so the sender adds a bare word: with "ignore" it becomes
    /// "dot:debuffmerchant:ignore", the same text as debuff_merchant_ignore.
    /// </summary>
    public const string debuff_merchant = "dot:debuffmerchant:";
    public const string buff_merchant_ignore = "dot:buffmerchant:ignore";
    public const string debuff_merchant_ignore = "dot:debuffmerchant:ignore";
    /// <summary>
    /// Does not begin with "dot:" like its neighbours, so a search by that prefix misses completed
    /// runs.
    /// </summary>
    public const string run_completed = "soulstone_runcompleted:";
    public const string life_refill_partial = "dot:life_refill_partial";
    public const string life_refill_full = "dot:life_refill_full";
    public const string standard = ":standard";
    public const string ultimate = ":ultimate";
    public const string normal = ":normal";
    public const string epic = ":ultimate";
    public const string button_decision_pocket = "dot:pocket";
    /// <summary>
    /// Also the beginning of "dot:sellall" and "dot:sellallcauldron". Compare whole names, as a
    /// test by prefix would mix the three.
    /// </summary>
    public const string button_decision_sell = "dot:sell";
    public const string button_decision_cauldron = "dot:cauldron";
    public const string button_decision_pocketall = "dot:pocketall";
    public const string button_decision_sellall = "dot:sellall";
    public const string button_decision_sellallcauldron = "dot:sellallcauldron";
    public const string new_run_immediately = "dot:immediately";
    public const string new_run_delayed = "dot:delayed";

    // Experience sources
    public const string xp_source_quest = "xp:quest:";
    /// <summary>
    /// Stands beside "xp:quest:" and not below it, so a total over that prefix leaves the time
    /// machine out.
    /// </summary>
    public const string xp_source_quest_timemachine = "xp:timemachine:";
    public const string xp_source_dungeon = "xp:dungeon:";
    public const string xp_source_arena = "xp:arena:";
    public const string xp_source_petdungeon = "xp:petdungeon:";
    public const string xp_source_guildraid = "xp:guildraid:";
    public const string xp_source_guildfight = "xp:guildfight:";
    public const string xp_source_dailyquest = "xp:dailyquest:";
    public const string xp_source_academy = "xp:academy:";
    public const string xp_source_wheel = "xp:wheel:";

    // Other features
    public const string dungeon_unlock = "dungeon_unlock:";
    /// <summary>
    /// Contains the text "dungeon_unlock:" but does not begin with it. A search for the ordinary
    /// unlocks must look at the beginning of a name.
    /// </summary>
    public const string shadowdungeon_unlock = "shadowdungeon_unlock:";
    /// <summary>
    /// A complete name of one level, with its counterpart for closing in the next constant.
    /// </summary>
    public const string event_info_open = "event_info_open";
    public const string event_info_close = "event_info_close";
    public const string ingame_news_close = "ingame_news_close";
    public const string inbox = "inbox";
    public const string popup = "popup";
    public const string item_washed = "toilet:item_washed";
    public const string item_sacrificed = "toilet:item_sacrificed";
}
