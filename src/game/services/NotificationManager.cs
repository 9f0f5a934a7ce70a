namespace KestroGames.Varnquist.Services;

/// <summary>Knows whether messages may wake the device, and keeps the support's registration in step with it.</summary>
public static class NotificationManager
{
    /// <summary>Asks the system and answers in its own time. None where devices do not sleep: nothing is allowed there.</summary>
    public static Action<Action<bool>>? AskSystem { get; set; }

    public static bool CanUsePushNotification { get; private set; }

    public static void RequestSettings()
    {
        if (AskSystem == null) Apply(isAllowed: false);
        else AskSystem(Apply);
    }

    /// <summary>The support learns where messages go only while they are allowed, and not before the player has decided about other services.</summary>
    public static void UpdateSupportPushToken()
    {
        if (!ConsentManager.IsInitialized || ConsentManager.ShouldGetConsent() || !SupportDeskManager.IsSetup) return;
        if (CanUsePushNotification) SupportDeskManager.RegisterPush(PushAnalyticsManager.RegistrationToken);
        else SupportDeskManager.UnregisterPush();
    }

    static void Apply(bool isAllowed)
    {
        CanUsePushNotification = isAllowed;
        GameModelManager.CurrentGameModel.Settings.SetPushNotificationAllowed(isAllowed);
        UpdateSupportPushToken();
    }

    static void Forget()
    {
        AskSystem = null;
        CanUsePushNotification = false;
    }
}
