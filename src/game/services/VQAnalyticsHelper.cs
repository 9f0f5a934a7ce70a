/*
 * Translates what happens in the game into event names, values and player dimensions, and passes
 * them to VQAnalytics. The switches map enums to fixed names, mostly with an empty string for a
 * value they do not know. Fight results reach XPGainedEvent by way of GetXPSourceType, whose None
 * means that nothing is sent. The one thing remembered here is when the news were opened, so that
 * closing them can report the time spent.
 */
namespace KestroGames.Varnquist.Services;

/// <summary>Events of the game for the analytics service.</summary>
public static class VQAnalyticsHelper
{
    const int MenuTrackedFromLevel = 10;

    /// <summary>
    /// Value of Time.Real at the last opening of the news; each opening overwrites it.
    /// </summary>
    static double ingameNewsTimestamp;

    // ---- a new player's first steps, with the seconds since the start

    public static void OnboardingFirstScreenStart() => Step(AnalyticsConstants.onboarding_first_screen_start);
    public static void OnboardingFirstScreenContinue() => Step(AnalyticsConstants.onboarding_first_screen_continue);
    public static void OnboardingFirstScreenNavi() => Step(AnalyticsConstants.onboarding_first_screen_navi);
    public static void OnboardingFirstScreenLogin() => Step(AnalyticsConstants.onboarding_first_screen_login);
    public static void OnboardingSecondScreenStart() => Step(AnalyticsConstants.onboarding_second_screen_start);
    public static void OnboardingSecondScreenContinue() => Step(AnalyticsConstants.onboarding_second_screen_continue);
    public static void OnboardingSecondScreenNavi() => Step(AnalyticsConstants.onboarding_second_screen_navi);
    public static void OnboardingSecondScreenCreate() => Step(AnalyticsConstants.onboarding_second_screen_create);
    public static void OnboardingSecondScreenWorldSelect() => Step(AnalyticsConstants.onboarding_second_screen_worldselect);
    public static void OnboardingSecondScreenLogin() => Step(AnalyticsConstants.onboarding_second_screen_login);
    public static void OnboardingThirdScreenStart() => Step(AnalyticsConstants.onboarding_third_screen_start);
    public static void OnboardingThirdScreenNavi() => Step(AnalyticsConstants.onboarding_third_screen_navi);
    public static void OnboardingThirdScreenCreate() => Step(AnalyticsConstants.onboarding_third_screen_create);
    public static void OnboardingThirdScreenWorldSelect() => Step(AnalyticsConstants.onboarding_third_screen_worldselect);
    public static void OnboardingThirdScreenLogin() => Step(AnalyticsConstants.onboarding_third_screen_login);

    // ---- the character

    public static void SetPlayerClass(Class characterClass)
    {
        // The two classes with names of their own stand before the range, so they win even if they
        // lie within it. The range depends on the order of the enum: a class added between Warrior
        // and Paladin is reported under its enum name.
        string name = characterClass switch
        {
            Class.Warlock => "Battle Mage",
            Class.DemonHunter => "Demon Hunter",
            >= Class.Warrior and <= Class.Paladin => characterClass.ToString(),
            _ => "",
        };
        // An unknown class leaves the dimension as it was, instead of overwriting it with an empty
        // name.
        if (name != "") VQAnalytics.SetCustomDimension01(name);
    }

    /// <summary>
    /// Each upper bound is exclusive: level 9 is "Level Below 10", level 10 already "Level 10 To
    /// 50", and level 300 falls under "Above Level 300".
    /// </summary>
    public static void SetPlayerLevelRange(int level) => VQAnalytics.SetCustomDimension02(level switch
    {
        < 10 => "Level Below 10",
        < 50 => "Level 10 To 50",
        < 100 => "Level 50 To 100",
        < 200 => "Level 100 To 200",
        < 300 => "Level 200 To 300",
        _ => "Above Level 300",
    });

    public static void LevelUpEvent(GameModel model) => VQAnalytics.NewDesignEvent(AnalyticsConstants.gameplay_character_level_up, model.Players.Own.Level);

    public static void SSOAttempt(GameModel model) => VQAnalytics.NewDesignEvent(AnalyticsConstants.account_sso_attempt, model.Players.Own.Level);

    /// <summary>High levels are gathered in steps.</summary>
    public static void XPGainedEvent(XPSourceType type, int characterLevel, long xpAmount)
    {
        // None has no name, so the event would otherwise consist of the level number alone.
        if (type == XPSourceType.None) return;
        // Integer division rounds down to a multiple of the step: 57 stays 57, 237 becomes 230,
        // 349 becomes 340, and 374 becomes 350. Both limits, 100 and 350, are multiples of the
        // step that begins there, so no group reaches across them.
        int step = characterLevel < 100 ? 1 : characterLevel < 350 ? 10 : 25;
        // The level is part of the name and the experience is the value. Nothing is put between
        // source and level here, so a separator has to come from the constant.
        VQAnalytics.NewDesignEvent(FormattableString.Invariant($"{XPSourceString(type)}{characterLevel / step * step}"), xpAmount);
    }

    /// <summary>
    /// The time machine flag matters only for quests. DailyQuest, Academy and Wheel never come from
    /// here, since they belong to no fight type; callers must name them directly. A fight type not
    /// listed gives None, which XPGainedEvent drops.
    /// </summary>
    public static XPSourceType GetXPSourceType(FightType fightType, bool isTimeMachineBattle) => fightType switch
    {
        FightType.PVP => XPSourceType.Arena,
        FightType.Quest => isTimeMachineBattle ? XPSourceType.QuestTimeMachine : XPSourceType.Quest,
        FightType.Battle => XPSourceType.GuildFight,
        FightType.Raid => XPSourceType.GuildRaid,
        FightType.ClassicDungeon or FightType.Tower or FightType.Shadow or FightType.TrainingCampDungeon => XPSourceType.Dungeon,
        FightType.PetsDungeon => XPSourceType.PetDungeon,
        _ => XPSourceType.None,
    };

    /// <summary>
    /// A new source needs a line here as well, or its events carry only the level as their name.
    /// </summary>
    public static string XPSourceString(XPSourceType type) => type switch
    {
        XPSourceType.Quest => AnalyticsConstants.xp_source_quest,
        XPSourceType.QuestTimeMachine => AnalyticsConstants.xp_source_quest_timemachine,
        XPSourceType.Dungeon => AnalyticsConstants.xp_source_dungeon,
        XPSourceType.Arena => AnalyticsConstants.xp_source_arena,
        XPSourceType.PetDungeon => AnalyticsConstants.xp_source_petdungeon,
        XPSourceType.GuildRaid => AnalyticsConstants.xp_source_guildraid,
        XPSourceType.GuildFight => AnalyticsConstants.xp_source_guildfight,
        XPSourceType.DailyQuest => AnalyticsConstants.xp_source_dailyquest,
        XPSourceType.Academy => AnalyticsConstants.xp_source_academy,
        XPSourceType.Wheel => AnalyticsConstants.xp_source_wheel,
        _ => "",
    };

    // ---- what players look at and use

    public static void IngameNewsOpenEvent() => ingameNewsTimestamp = Time.Real;

    /// <summary>
    /// Needs IngameNewsOpenEvent before it. The difference is taken in double and only then
    /// shortened to float, which keeps it exact after a long run: opened at 100 and closed at 112.5
    /// gives 12.5.
    /// </summary>
    public static void IngameNewsCloseEvent(bool isPopup) =>
        VQAnalytics.NewDesignEvent(
            $"{AnalyticsConstants.ingame_news_close}:{(isPopup ? AnalyticsConstants.popup : AnalyticsConstants.inbox)}",
            (float)(Time.Real - ingameNewsTimestamp));

    /// <summary>
    /// All three facts go into the name and no value is sent. A skipped PVP fight at tier 2 gives
    /// the skip constant followed by ":pvp:2".
    /// </summary>
    public static void FightSpeedEvent(bool wasSkipped, int speedTier, FightType type) =>
        VQAnalytics.NewDesignEvent(
            FormattableString.Invariant(
                $"{(wasSkipped ? AnalyticsConstants.fight_skip : AnalyticsConstants.fight_end)}:{type.ToString().ToLowerInvariant()}:{speedTier}"));

    public static void TrackUsedMenu(int playerLevel, MenuLayout menuLayout)
    {
        // Level 10 itself is tracked, level 9 is not.
        if (playerLevel >= MenuTrackedFromLevel) VQAnalytics.NewDesignEvent(GetMenuEvent(menuLayout), TrackingFrequencyType.GameSession);
    }

    public static string GetMenuEvent(MenuLayout menuLayout) => menuLayout switch
    {
        MenuLayout.Default => AnalyticsConstants.settings_menu_default,
        MenuLayout.Compact => AnalyticsConstants.settings_menu_compact,
        MenuLayout.Classic => AnalyticsConstants.settings_menu_classic,
        _ => "",
    };

    /// <summary>
    /// Names the change to a layout, where GetMenuEvent names the layout in use. A new layout needs
    /// a line in both.
    /// </summary>
    public static string GetMenuSwitchEvent(MenuLayout menuLayout) => menuLayout switch
    {
        MenuLayout.Default => AnalyticsConstants.settings_switch_to_menu_default,
        MenuLayout.Compact => AnalyticsConstants.settings_switch_to_menu_compact,
        MenuLayout.Classic => AnalyticsConstants.settings_switch_to_menu_classic,
        _ => "",
    };

    /// <summary>
    /// The enum member's name becomes part of the event, so renaming a ScreenType changes what is
    /// reported; the same holds for the two events below.
    /// </summary>
    public static void ItemWashed(ScreenType sourceScreen) => VQAnalytics.NewDesignEvent($"{AnalyticsConstants.item_washed}:{sourceScreen}");
    public static void ItemSacrificed(ScreenType sourceScreen) => VQAnalytics.NewDesignEvent($"{AnalyticsConstants.item_sacrificed}:{sourceScreen}");
    public static void OnTwitchButtonClicked(ScreenType sourceScreen) =>
        VQAnalytics.NewDesignEvent($"{AnalyticsConstants.twitch}{AnalyticsConstants.show_stream}:{sourceScreen}");

    /// <summary>
    /// The onboarding events above all pass through here, and their value is the clock at the call,
    /// not the time since the previous step.
    /// </summary>
    static void Step(string name) => VQAnalytics.NewDesignEvent(name, (float)Time.Real);

    static void Forget() => ingameNewsTimestamp = 0;
}
