/*
 * Hosts the settings tabs and the help, and shows one of them at a time. OnOpenScreen gives them
 * the model, reads the starting place from Properties and lets UpdateUIState draw everything. The
 * handlers of the two tab bars change currentTab and currentActiveSettingsTab, after which
 * ShowCurrentTab brings bars, panels and clock into line with those fields. Settings tabs save
 * their own pending changes when they are closed or updated, so the screen only has to call them
 * at the right moments.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The clockmaker's bench: six tabs of settings, and the help.</summary>
public sealed class OptionsScreen : AVQScreen<OptionScreenProperties>
{
    [Bound] Image backgroundImage = null!;
    [Bound] RectTransform overlayContainer = null!;
    [Bound] CuckooClock clock = null!;
    [Bound] TabController mainTabBar = null!;
    [Bound] TabController settingsTabBar = null!;
    [Bound] List<ASettingsTab> settingsTabs = [];
    [Bound] HelpSupport helpSupport = null!;

    OptionScreenTab currentTab;
    ASettingsTab? currentActiveSettingsTab;

    public override ScreenType Type => ScreenType.Options;
    public override NavigationSection NavigationSection => NavigationSection.Options;

    public override ContentIdentifier[] PreloadList =>
    [
        Background, ContentManager.IdentifierHelper(typeof(FlagSprites)),
        .. Enum.GetValues<FrameType>().Where(frame => frame != FrameType.None).Select(ContentIdentifierHelper.GetFrameSprite),
    ];

    public override ACommand AfterCloseClickedAction =>
        GameModel.IsLoggedIntoCharacter() ? new OpenTownCommand() : new OpenPlayerSelectAction(userTriggered: true);

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Options, 0);

    public override void RegisterEvents()
    {
        mainTabBar.OnTabChanged = OnTabChanged;
        settingsTabBar.OnTabChanged = OnSettingsTabChanged;
        foreach (var tab in settingsTabs) tab.Adjusted = OnAdjusted;
        // This event and the next are joined with +=, so UnregisterEvents must leave both, or the
        // screen would go on being called. The handlers above are plain assignments that replace
        // the previous one.
        LocaProvider.LanguageChanged += UpdateLabels;
        NotificationManager.SettingsAnswered += OnNativePushSettingsUpdate;
        Follow(GameModel.UserSettings, () => settingsTabs.ForEach(tab => tab.OnUserSettingsChanged()));
    }

    public override void UnregisterEvents()
    {
        LocaProvider.LanguageChanged -= UpdateLabels;
        NotificationManager.SettingsAnswered -= OnNativePushSettingsUpdate;
    }

    public override void OnOpenScreen()
    {
        // Setup comes before anything that draws, because the tabs read their settings through the
        // model they receive here.
        foreach (var tab in settingsTabs) tab.Setup(GameModel);
        helpSupport.Setup(GameModel);
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        BgOverlayProvider.SetupOverlay(Background, overlayContainer);
        settingsTabBar.TabButtons[(int)SettingsTab.Language].Object.Active = !BetaHelper.IsBeta;
        currentTab = Properties.Tab;
        // The enum value is the index, so the bound list must keep the order of SettingsTab.
        currentActiveSettingsTab = settingsTabs[(int)Properties.SettingsTab];
        UpdateUIState();
    }

    public override void OnRefocusScreen()
    {
        if (Object.Active) UpdateUIState();
    }

    public override void OnCloseScreen() => currentActiveSettingsTab?.CloseTab();

    public override void OnPlayerLogout() => settingsTabBar.SetTabInteractable((int)SettingsTab.Character, false);

    public void OnNativePushSettingsUpdate() => settingsTabs.OfType<GameplaySettings>().Single().OnNativePushSettingsUpdate();

    void OnTabChanged(int tabID)
    {
        if (tabID == (int)currentTab) return;
        currentTab = (OptionScreenTab)tabID;
        // The settings tab is not closed on the way to the help. It stays current but hidden, and
        // what it has not saved waits until it is next closed or updated.
        if (currentTab == OptionScreenTab.HelpSupport)
        {
            helpSupport.Setup(GameModel);
            ShowCurrentTab();
            return;
        }
        // Coming back from the help starts at Gameplay, whichever settings tab was open before.
        currentActiveSettingsTab?.CloseTab();
        currentActiveSettingsTab = settingsTabs[(int)SettingsTab.Gameplay];
        UpdateUIState();
    }

    void OnSettingsTabChanged(int tabID)
    {
        // A negative index, such as -1, is raised to 0 and so means Gameplay.
        var chosen = settingsTabs[Math.Max(0, tabID)];
        if (chosen == currentActiveSettingsTab) return;
        // The old tab is closed while it is still the current one, which saves its changes and
        // scrolls it back to the top before the new one reads the settings.
        currentActiveSettingsTab?.CloseTab();
        currentActiveSettingsTab = chosen;
        ShowCurrentTab();
        chosen.UpdateTab();
    }

    void UpdateUIState()
    {
        settingsTabBar.SetTabInteractable((int)SettingsTab.Character, GameModel.IsLoggedIntoCharacter());
        ShowCurrentTab();
        // Hidden tabs are updated as well: each saves what is pending, then shows the model again.
        foreach (var tab in settingsTabs) tab.UpdateTab();
    }

    void ShowCurrentTab()
    {
        bool isHelp = currentTab == OptionScreenTab.HelpSupport;
        // The bars are set without notifying, otherwise they would call back into the handlers
        // that led here.
        mainTabBar.SetTabWithoutNotify((int)currentTab);
        settingsTabBar.SetTabWithoutNotify((int)currentActiveSettingsTab!.TabType);
        settingsTabBar.Object.Active = !isHelp;
        helpSupport.Object.Active = isHelp;
        foreach (var tab in settingsTabs) tab.Object.Active = !isHelp && tab == currentActiveSettingsTab;
        clock.Show(GameModel.Settings, isAway: isHelp);
    }

    void UpdateLabels()
    {
        helpSupport.UpdateVersionText();
        helpSupport.UpdateLegalText();
        foreach (var tab in settingsTabs) tab.UpdateLabels();
    }

    void OnAdjusted()
    {
        // An overlay without gears is passed over. The clock is redrawn because volume or
        // brightness may just have changed.
        overlayContainer.Object.GetBelow<GearTrain>()?.Jerk();
        clock.Show(GameModel.Settings, isAway: false);
    }
}
