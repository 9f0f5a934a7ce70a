namespace KestroGames.Varnquist.Services;

/// <summary>Events of the game for the analytics service.</summary>
public static class VQAnalyticsHelper
{
    const int MenuTrackedFromLevel = 10;

    public static void SetPlayerClass(Class characterClass) => VQAnalytics.SetCustomDimension01(characterClass == Class.Warlock ? "Battle Mage" : characterClass.ToString());

    public static void SetPlayerLevelRange(int level) => VQAnalytics.SetCustomDimension02(level switch
    {
        < 10 => "Level Below 10",
        < 50 => "Level 10 To 50",
        < 100 => "Level 50 To 100",
        < 200 => "Level 100 To 200",
        < 300 => "Level 200 To 300",
        _ => "Above Level 300",
    });

    public static void TrackUsedMenu(int playerLevel, MenuLayout menuLayout)
    {
        if (playerLevel >= MenuTrackedFromLevel) VQAnalytics.NewDesignEvent("settings:menu_" + menuLayout.ToString().ToLowerInvariant(), TrackingFrequencyType.GameSession);
    }

    public static void SSOAttempt(GameModel model) => VQAnalytics.NewDesignEvent("account:sso:attempt", model.Players.Own.Level);

    public static void OnboardingFirstScreenStart() => VQAnalytics.NewDesignEvent("onboarding:first_screen:start");
    public static void OnboardingSecondScreenStart() => VQAnalytics.NewDesignEvent("onboarding:second_screen:start");
    public static void OnboardingThirdScreenStart() => VQAnalytics.NewDesignEvent("onboarding:third_screen:start");
}
