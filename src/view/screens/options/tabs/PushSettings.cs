/*
 * Edits the character's notification choice as bit flags: one bit for messages as a whole and one
 * for each category. Show takes the bits from the model unless there are unsaved changes, the
 * click handlers alter them through Change, and Save sends them to the server. After each change
 * the switches are redrawn, because the main bit decides whether the categories can be used.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Whether the device allows messages, and which ones the character wants. The choice is a working copy until it is saved.</summary>
public sealed class PushSettings : Component
{
    const PushNotificationStatus Active = PushNotificationStatus.NotificationsActive;

    /// <summary>In the order of their switches.</summary>
    static readonly PushNotificationStatus[] categories =
    [
        PushNotificationStatus.NotificationsEvents, PushNotificationStatus.NotificationsGuild, PushNotificationStatus.NotificationsBuildings,
        PushNotificationStatus.NotificationsTavern,
    ];

    [Bound] KestroButton nativeSettingsButton = null!;
    [Bound] KestroToggle pushToggle = null!;
    [Bound] List<KestroToggle> pushCategoryToggles = [];

    PushNotificationStatus currentNotificationSettings;
    bool isLoggedIn, havePushSettingsChanged;

    public Action? Changed { get; set; }

    public void Show(GameModel model)
    {
        isLoggedIn = model.IsLoggedIntoCharacter();
        // The tab may be shown again in the middle of editing; unsaved choices must not be
        // overwritten by the model's older ones.
        if (!havePushSettingsChanged) currentNotificationSettings = model.UserSettings.NotificationStatus;
        SetupPushNotifications();
        UpdatePushNotificationLabel();
    }

    public void Save(GameModel model)
    {
        if (havePushSettingsChanged && model.IsLoggedIntoCharacter())
        {
            string bits = ((int)currentNotificationSettings).ToString(CultureInfo.InvariantCulture);
            new UserSettingsUpdateRequest(UserSettingsUpdateRequest.UserSettingsID.PushSettings, bits).Execute();
        }
        // Cleared even if nothing was sent, so the next Show reads the model again and drops
        // choices made without a character.
        havePushSettingsChanged = false;
    }

    /// <summary>Whoever has never chosen gets everything; switching off keeps the choice for next time.</summary>
    public void OnPushNotificationActiveChanged(bool isOn)
    {
        // Switching off clears only the Active bit. Events with Active becomes Events alone, and
        // switching on adds Active to it again. With no bit left at all, switching on sets the
        // four categories and Active.
        var chosen = currentNotificationSettings == PushNotificationStatus.None ? categories.Aggregate((a, b) => a | b) : currentNotificationSettings;
        Change(isOn ? chosen | Active : currentNotificationSettings & ~Active);
    }

    /// <summary>
    /// Flips one bit, so the index has to be the position of the switch in the list, from 0 to 3.
    /// </summary>
    public void OnCategoryChanged(int index) => Change(currentNotificationSettings ^ categories[index]);

    public void OnOpenNativeSettings() => NotificationManager.Service?.OpenSettingsPage();

    void Change(PushNotificationStatus status)
    {
        currentNotificationSettings = status;
        havePushSettingsChanged = true;
        SetupPushNotifications();
        Changed?.Invoke();
    }

    void SetupPushNotifications()
    {
        bool isUsable = isLoggedIn && NotificationManager.CanUsePushNotification;
        ShowSwitch(pushToggle, Active, isUsable);
        // Switches and categories are paired by position, and a surplus on either side is ignored.
        // The categories can be used only while the main bit is set.
        foreach (var (toggle, category) in pushCategoryToggles.Zip(categories))
            ShowSwitch(toggle, category, isUsable && currentNotificationSettings.HasFlag(Active));
    }

    void ShowSwitch(KestroToggle toggle, PushNotificationStatus bit, bool isUsable)
    {
        // Without a character there is no choice to show, so the switches stand on and are locked.
        toggle.SetIsOnSilently(!isLoggedIn || currentNotificationSettings.HasFlag(bit));
        SettingRow.SetUsable(toggle, isUsable);
    }

    void UpdatePushNotificationLabel()
    {
        bool isAllowed = NotificationManager.CanUsePushNotification;
        var label = SettingRow.Of(nativeSettingsButton).Hint;
        // The colour follows the permission as read in this call, so a later change on the device
        // needs another Show.
        label.PostProcess = text => isAllowed ? text.MakeGreen() : text.MakeRed();
        label.TextID = isAllowed ? "pushstatus_allowed" : "pushstatus_denied";
    }
}
