namespace KestroGames.Varnquist.Services;

/// <summary>Knows whether messages may wake the device, and keeps the support's registration in step with it.</summary>
public static class NotificationManager
{
    const NotificationOptions NotificationType = NotificationOptions.Badge | NotificationOptions.Sound | NotificationOptions.Alert;

    /// <summary>None where devices do not sleep: nothing is allowed there.</summary>
    public static INotificationService? Service { get; set; }

    public static bool CanUsePushNotification { get; private set; }

    /// <summary>The device has told anew what it allows.</summary>
    public static event Action? SettingsAnswered;

    /// <summary>With the game's scene: asks for the permission, and follows it from then on.</summary>
    public static void Start()
    {
        if (Service == null) return;
        Service.CancelAllScheduled();
        Service.RequestPermission(NotificationType, RequestSettings);
        Service.SettingsChanged += OnSettingsChanged;
    }

    public static void Stop()
    {
        if (Service != null) Service.SettingsChanged -= OnSettingsChanged;
    }

    public static void RequestSettings()
    {
        if (Service == null) OnAnswer(NotificationPermission.Denied);
        else Service.GetSettings(OnAnswer);
    }

    /// <summary>The support learns where messages go only while they are allowed, and not before the player has decided about other services.</summary>
    public static void UpdateSupportPushToken()
    {
        if (!ConsentManager.IsInitialized || ConsentManager.ShouldGetConsent() || !SupportDeskManager.IsSetup) return;
        if (CanUsePushNotification) SupportDeskManager.RegisterPush(PushAnalyticsManager.RegistrationToken);
        else SupportDeskManager.UnregisterPush();
    }

    static void OnAnswer(NotificationPermission permission)
    {
        Apply(permission);
        SettingsAnswered?.Invoke();
    }

    static void OnSettingsChanged(NotificationPermission permission)
    {
        Apply(permission);
        Log.Info($"Settings Update: {permission}");
    }

    static void Apply(NotificationPermission permission)
    {
        CanUsePushNotification = permission == NotificationPermission.Authorized;
        GameModelManager.CurrentGameModel.Settings.SetPushNotificationAllowed(CanUsePushNotification);
        UpdateSupportPushToken();
    }

    static void Forget()
    {
        Service = null;
        SettingsAnswered = null;
        CanUsePushNotification = false;
    }
}
