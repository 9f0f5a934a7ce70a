/*
 * Links the gameplay switches, the chat alert menu and the push settings to Settings and the
 * server. Most switches are only read in SaveToSettings; the backpack switch is written at once,
 * because the open panel reacts to it. The push part keeps its own working copy, reports through
 * Changed and is saved along with the tab. It is shown again whenever the user settings or the
 * device's permission are reported as changed.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The switches of play, and the messages that may wake the device.</summary>
public sealed class GameplaySettings : ASettingsTab
{
    [Bound] KestroToggle compareItemsToggle = null!;
    [Bound] KestroToggle itemYieldToggle = null!;
    [Bound] KestroToggle backpackOpenToggle = null!;
    [Bound] KestroToggle saveSpeedToggle = null!;
    [Bound] KestroToggle customCursorToggle = null!;
    [Bound] KestroToggle tvToggle = null!;
    [Bound] KestroToggle tvInShopToggle = null!;
    [Bound] DropDownMenu chatAlertDropDown = null!;
    [Bound] PushSettings pushSettings = null!;

    public override SettingsTab TabType => SettingsTab.Gameplay;

    public override void UpdateLabels() => chatAlertDropDown.UpdateEntries();

    public override void OnUserSettingsChanged() => pushSettings.Show(GameModel);

    public void OnNativePushSettingsUpdate() => pushSettings.Show(GameModel);

    public void OnBackpackOpenChanged(bool isOn)
    {
        Settings.BackpackOpen = isOn;
        OnSettingChanged();
        BackpackPanel.Instance?.OnBackpackSettingsChanged();
    }

    public void OnSaveSpeed(bool isOn)
    {
        // The value itself is read from the switch in SaveToSettings; this only reports the change
        // and the event.
        OnSettingChanged();
        VQAnalytics.NewDesignEvent(isOn ? AnalyticsConstants.settings_save_fightspeed_on : AnalyticsConstants.settings_save_fightspeed_off);
    }

    public void OnTubeOffChanged(bool isOn)
    {
        OnSettingChanged();
        // The value is passed on as tvOn, so true frees the shop switch and false locks it.
        SetTvInShopState(isOn);
    }

    protected override void Build()
    {
        // The number of the level makes the text ID, so level 2 reads "chat_alert_setting_2".
        // Saving casts the index of the entry back to ChatAlertLevel, which holds only while the
        // values run from 0 without gaps.
        var levels = Enum.GetValues<ChatAlertLevel>().Select(level => $"chat_alert_setting_{(int)level}");
        chatAlertDropDown.SetupEntries([.. levels.Select(id => (id, id + "_tooltip"))], _ => OnSettingChanged(), (int)Settings.ChatAlertSettings);
        pushSettings.Changed = OnSettingChanged;
        SettingRow.Show(customCursorToggle, DeviceInfo.IsWebGL);
    }

    protected override void ShowModel()
    {
        compareItemsToggle.SetIsOnSilently(Settings.CompareItems);
        itemYieldToggle.SetIsOnSilently(Settings.ShowItemYield);
        backpackOpenToggle.SetIsOnSilently(Settings.BackpackOpen);
        saveSpeedToggle.SetIsOnSilently(Settings.SaveSpeed);
        customCursorToggle.SetIsOnSilently(Settings.UseCustomCursorGraphics);
        tvToggle.SetIsOnSilently(Settings.TVOn);
        SetTvInShopState(Settings.TVOn);
        // A word in the chat changes it too.
        chatAlertDropDown.OnSelectionChanged((int)Settings.ChatAlertSettings, changeSilent: true);
        chatAlertDropDown.UpdateEntries();
        pushSettings.Show(GameModel);
    }

    protected override void SaveToSettings()
    {
        Settings.CompareItems = compareItemsToggle.IsOn;
        Settings.ShowItemYield = itemYieldToggle.IsOn;
        Settings.BackpackOpen = backpackOpenToggle.IsOn;
        Settings.SaveSpeed = saveSpeedToggle.IsOn;
        Settings.UseCustomCursorGraphics = customCursorToggle.IsOn;
        Settings.TVOn = tvToggle.IsOn;
        Settings.TVInShopOn = tvInShopToggle.IsOn;
        Settings.ChatAlertSettings = (ChatAlertLevel)Math.Max(0, chatAlertDropDown.SelectedIndex);
        // Switching videos off also withdraws the permission held by the model. Switching them on
        // does not grant it here.
        if (!Settings.TVOn && GameModel.TV.HasUserPermission) GameModel.TV.HasUserPermission = false;
        // Push choices go to the server in a request of their own, apart from the local save
        // below.
        pushSettings.Save(GameModel);
        Settings.SaveGameplaySettings();
    }

    /// <summary>Without videos at all there are none in the shops.</summary>
    void SetTvInShopState(bool tvOn)
    {
        // Settings.TVInShopOn is not touched here, so switching videos off and on again brings the
        // stored choice back, until a save writes the switch as it is shown.
        tvInShopToggle.SetIsOnSilently(tvOn && Settings.TVInShopOn);
        SettingRow.SetUsable(tvInShopToggle, tvOn);
    }
}
