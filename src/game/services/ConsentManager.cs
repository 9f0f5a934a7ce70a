namespace KestroGames.Varnquist.Services;

/// <summary>Starts the services outside the game with what the player allows them. Without a service to ask the player, none is started.</summary>
public static class ConsentManager
{
    public const string AnalyticsVendor = "analytics", PushVendor = "push", OfferWallVendor = "offerwall";

    const string English = "en";

    static Action? followUpAction;

    /// <summary>None in a build without such a service.</summary>
    public static IConsentService? Service { get; set; }

    public static bool IsInitialized { get; private set; }

    public static void Initialize(string languageCode)
    {
        if (IsInitialized) return;
        if (Service == null) Log.Info("consent: not available in this build");
        else Service.Start(GetNoticeLanguage(languageCode), OnReady, OnHideNotice);
    }

    public static bool ShouldGetConsent() => Service?.ShouldGetConsent == true;

    /// <param name="followUpAction">Runs once, after the player has decided.</param>
    public static void ShowNotice(Action? followUpAction = null)
    {
        if (!IsInitialized) return;
        ConsentManager.followUpAction = followUpAction;
        Service!.ShowNotice();
    }

    /// <summary>Forgets the decision and asks again.</summary>
    public static void ResetConsent()
    {
        if (!IsInitialized) return;
        Service!.Reset();
        Service.ShowNotice();
    }

    public static void UpdateLanguage(string languageCode)
    {
        if (IsInitialized) Service!.SetLanguage(GetNoticeLanguage(languageCode));
    }

    /// <summary>The notice does not speak every language of the game.</summary>
    public static string GetNoticeLanguage(string currentLanguage) => currentLanguage switch
    {
        "pt-br" => "pt",
        "el" or "ko" or "zh" or "tr" or "ru" or "sv" or "da" or "nl" or "ro" or "ja" => English,
        _ => currentLanguage,
    };

    public static bool IsStatusEnabledForVendor(string vendorID) => Service?.IsEnabled(vendorID) == true;

    internal static void CheckPushAnalytics()
    {
        if (PushAnalyticsManager.IsInitialized) PushAnalyticsManager.SetAnalyticsConsentStatus(IsStatusEnabledForVendor(PushVendor));
    }

    static void OnReady()
    {
        IsInitialized = true;
        if (ShouldGetConsent()) Service!.ShowNotice();
        else ApplyConsent();
    }

    static void OnHideNotice()
    {
        ApplyConsent();
        var next = followUpAction;
        followUpAction = null;
        next?.Invoke();
    }

    static void ApplyConsent()
    {
        var model = GameModelManager.CurrentGameModel;
        AttributionManager.Initialize();
        AttributionManager.SetUninstallToken(PushAnalyticsManager.RegistrationToken);
        RewardedVideoManager.TrySetUserID(model, assumeLoggedIn: false);
        if (IsStatusEnabledForVendor(OfferWallVendor)) OfferWallManager.TrySetUserID(model, assumeLoggedIn: false);
        if (IsStatusEnabledForVendor(AnalyticsVendor)) VQAnalytics.InitAnalytics(true);
        CheckPushAnalytics();
    }

    static void Forget()
    {
        Service = null;
        IsInitialized = false;
        followUpAction = null;
    }
}
