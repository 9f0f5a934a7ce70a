/*
 * Binds the display controls to Settings, the menu and the window. Simple switches are read on
 * saving, while others act in their handlers at once, such as brightness and the menu shortcut. HD
 * and orientation are stored first and put back by TakeBack if the player declines the restart;
 * the menu layout is stored only once the restart is accepted. Build sets up entries and the rows
 * a device offers, and ShowModel fills in the values silently so that no handler runs.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Brightness, pictures, menu and effects. Quality, orientation and layout need a restart, and are taken back without one.</summary>
public sealed class DisplaySettings : ASettingsTab
{
    /// <summary>
    /// Step 0 gives 0.4 and step 10 gives 0.4 + 10 * 0.06 = 1, so the slider cannot turn the
    /// picture fully dark.
    /// </summary>
    const float LowestBrightness = 0.4f, BrightnessPerStep = 0.06f;

    [Bound] PercentSlider brightness = null!;
    [Bound] KestroToggle hdToggle = null!;
    [Bound] KestroToggle wheelAnimationToggle = null!;
    [Bound] KestroToggle landscapeToggle = null!;
    [Bound] KestroToggle redGreenToggle = null!;
    [Bound] KestroToggle fullScreenToggle = null!;
    [Bound] DropDownMenu menuLayoutDropDown = null!;
    [Bound] DropDownMenu menuShortcutDropDown = null!;
    [Bound] KestroToggle upgradeNotificationToggle = null!;
    [Bound] KestroToggle timerToggle = null!;
    [Bound] KestroToggle foldableMenuToggle = null!;
    [Bound] KestroToggle eventAnimationsToggle = null!;
    [Bound] KestroToggle eventEffectsToggle = null!;

    public override SettingsTab TabType => SettingsTab.Display;

    public override void UpdateLabels()
    {
        menuLayoutDropDown.UpdateEntries();
        menuShortcutDropDown.UpdateEntries();
    }

    public void OnBrightnessChanged()
    {
        // The cap catches a float sum that lands a trace above 1 at the last step.
        Settings.Brightness = Math.Min(1, LowestBrightness + BrightnessPerStep * brightness.Step);
        OnSettingChanged();
    }

    public void OnHdGraphicsChanged(bool isOn)
    {
        // SdGraphics is the opposite of the switch. Switched on while SdGraphics is false, the
        // stored state already fits, and no restart is asked for.
        if (isOn != Settings.SdGraphics) return;
        SaveToSettingRestart();
        AskForRestart(null, () => TakeBack(hdToggle, isOn));
    }

    public void OnLandscapeModeChanged(bool isOn)
    {
        // Stored before the check, because the stored wish can differ from the orientation on
        // screen. Going back to the one on screen must still be saved, but needs no restart.
        SaveToSettingRestart();
        if (isOn == ScreenManager.IsLandscape) return;
        string turn = isOn ? AnalyticsConstants.settings_switch_to_landscape : AnalyticsConstants.settings_switch_to_portrait;
        AskForRestart(() => VQAnalytics.NewDesignEvent(turn), () => TakeBack(landscapeToggle, isOn));
    }

    public void OnFullScreenChanged(bool isOn)
    {
        if (isOn) FullScreenToggler.SetFullScreen();
        else FullScreenToggler.SetWindow();
    }

    public void OnMenuShortcutChanged(int index)
    {
        // An unchanged index ends here, so the keys and the menu are not rebuilt for nothing.
        if (index == (int)Settings.SelectedMenuShortcut) return;
        Settings.SelectedMenuShortcut = (MenuShortcut)index;
        menuShortcutDropDown.OnSelectionChanged(index, changeSilent: true);
        OnSettingChanged();
        // The keys are cleared before the current screen maps its own again. The other way round,
        // its fresh mappings would be wiped.
        KeyInputHandler.ClearGeneralKeys();
        KeyInputHandler.ClearScreenKeys();
        UpdateMenuButtons();
        ScreenManager.Instance?.CurrentScreen?.SetKeyMappings();
    }

    public void OnShowUpgradeNotificationChanged(bool isOn)
    {
        Settings.ShowUpgradeNotifications = isOn;
        OnSettingChanged();
    }

    public void OnShowTimerChanged(bool isOn)
    {
        Settings.ShowTimerText = isOn;
        OnSettingChanged();
        UpdateMenuButtons();
    }

    public void OnFoldableMenuChanged(bool isOn)
    {
        Settings.FoldableMenu = isOn;
        OnSettingChanged();
        AnchoringSwitcher.Instance?.SetupAnchoring();
    }

    protected override void Build()
    {
        // The index of an entry is cast to MenuLayout, and below to MenuShortcut, so the texts
        // must stay in the order of the enum values.
        menuLayoutDropDown.SetupEntries(Entries("menu_default", "menu_compact", "menu_classic"), OnMenuLayoutChanged, (int)Settings.SelectedMenuLayout);
        menuShortcutDropDown.SetupEntries(Entries("shortcut_category", "shortcut_feature"), OnMenuShortcutChanged, (int)Settings.SelectedMenuShortcut);
        // Where HD is not allowed, the row still shows while HD is on, so that it can be switched
        // off.
        SettingRow.Show(hdToggle, DeviceInfo.AllowHD || !Settings.SdGraphics);
        SettingRow.Show(timerToggle, Settings.SelectedMenuLayout != MenuLayout.Classic);
        SettingRow.Show(foldableMenuToggle, DeviceInfo.IsMobile && DeviceInfo.Is4to3AspectRatio && ScreenManager.IsLandscape);
        // A window lies on its side, whatever is stored.
        SettingRow.SetUsable(landscapeToggle, DeviceInfo.IsMobile);
        if (!DeviceInfo.IsMobile) SettingRow.Of(landscapeToggle).Hint.TextID = "option_landscape_always";

        // Each text ID brings its tooltip along: "menu_compact" becomes ("menu_compact",
        // "menu_compact_tooltip").
        static (string, string)[] Entries(params string[] textIDs) => Array.ConvertAll(textIDs, id => (id, id + "_tooltip"));
    }

    protected override void ShowModel()
    {
        // The reverse of OnBrightnessChanged: 0.7 gives 0.3 / 0.06, about 5. It is rounded because
        // a float result just under 5 would be cut to 4 by the cast.
        brightness.ShowStep((int)MathF.Round((Settings.Brightness - LowestBrightness) / BrightnessPerStep));
        hdToggle.SetIsOnSilently(!Settings.SdGraphics);
        wheelAnimationToggle.SetIsOnSilently(Settings.WheelAnimation);
        landscapeToggle.SetIsOnSilently(Settings.ForceLandscape || !DeviceInfo.IsMobile);
        redGreenToggle.SetIsOnSilently(Settings.RedGreenAccessibility);
        fullScreenToggle.SetIsOnSilently(Device.FullScreen);
        upgradeNotificationToggle.SetIsOnSilently(Settings.ShowUpgradeNotifications);
        timerToggle.SetIsOnSilently(Settings.ShowTimerText);
        foldableMenuToggle.SetIsOnSilently(Settings.FoldableMenu);
        eventAnimationsToggle.SetIsOnSilently(Settings.EventAnimations);
        eventEffectsToggle.SetIsOnSilently(Settings.EventEffects);
        UpdateLabels();
    }

    /// <summary>The other controls have written into the settings when they changed.</summary>
    protected override void SaveToSettings()
    {
        Settings.WheelAnimation = wheelAnimationToggle.IsOn;
        Settings.RedGreenAccessibility = redGreenToggle.IsOn;
        Settings.EventAnimations = eventAnimationsToggle.IsOn;
        Settings.EventEffects = eventEffectsToggle.IsOn;
        Settings.SaveDisplaySettings();
    }

    void SaveToSettingRestart()
    {
        // On other devices the switch is shown as on whatever is stored, so writing it back would
        // overwrite the stored wish.
        if (DeviceInfo.IsMobile) Settings.ForceLandscape = landscapeToggle.IsOn;
        Settings.SdGraphics = !hdToggle.IsOn;
        // A negative index is stored as layout 0.
        Settings.SelectedMenuLayout = (MenuLayout)Math.Max(0, menuLayoutDropDown.SelectedIndex);
        Settings.SaveDisplaySettings();
    }

    void OnMenuLayoutChanged(int index)
    {
        if (index == (int)Settings.SelectedMenuLayout) return;
        // Nothing has been stored yet when the dialog opens, so declining only has to put the menu
        // back to the layout in Settings.
        AskForRestart(StoreMenuLayout, () => menuLayoutDropDown.OnSelectionChanged((int)Settings.SelectedMenuLayout, changeSilent: true));
    }

    void StoreMenuLayout()
    {
        SaveToSettingRestart();
        NavigationDataConfigurator.NavigationConfig?.Reset();
        VQAnalytics.NewDesignEvent(VQAnalyticsHelper.GetMenuSwitchEvent(Settings.SelectedMenuLayout));
    }

    void AskForRestart(Action? beforeRestart, Action abort)
    {
        // The tab's other changes are saved first, since a restart would end the tab.
        SaveChanges();
        new OpenRequiresAppRestartDialog { OnBeforeRestart = beforeRestart, OnAbort = abort }.Execute();
    }

    void TakeBack(KestroToggle toggle, bool wanted)
    {
        // Set silently, or the handler would run again and open another dialog. The wanted value
        // is already stored, so the controls are saved once more: HD switched on has stored
        // SdGraphics as false, and taking it back stores true.
        toggle.SetIsOnSilently(!wanted);
        SaveToSettingRestart();
    }

    static void UpdateMenuButtons()
    {
        foreach (var section in Enum.GetValues<NavigationSection>().Where(section => section > NavigationSection.None))
        {
            var button = NavigationDataConfigurator.GetNavigationButtonData(section);
            // The states are updated before the event, so that its listeners find the new ones.
            button.UpdateStates();
            button.TriggerStateChangedEvent();
        }
    }
}
