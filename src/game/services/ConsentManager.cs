namespace KestroGames.Varnquist.Services;

/// <summary>
/// Starts the services outside the game with what the player allows them.
/// Where no service asks the player, there is nothing to wait for and nothing is allowed.
/// </summary>
public static class ConsentManager
{
    static Action? followUpAction;
    static volatile bool isInitialized;

    /// <summary>None in a build without such a service.</summary>
    public static IConsentService? Service { get; set; }

    /// <summary>The push service may ask from a thread of its own.</summary>
    public static bool IsInitialized => isInitialized;

    public static string VendorIDAnalytics => BuildSettings.AnalyticsVendor;
    public static string VendorIDPushAnalytics => BuildSettings.PushAnalyticsVendor;
    public static string VendorIDOfferWall => BuildSettings.OfferWallVendor;

    static string APIKey => BuildSettings.ConsentKey;
    static string NoticeID => BuildSettings.ConsentNotice;

    public static void Initialize(string languageCode)
    {
        if (IsInitialized) return;
        if (Service != null) Service.Start(APIKey, NoticeID, GetNoticeLanguage(languageCode), OnReady, OnHideNotice);
        else
        {
            Log.Info("consent: not available in this build");
            OnReady();
        }
    }

    public static bool ShouldGetConsent() => Service?.ShouldGetConsent == true;

    /// <param name="followUpAction">Runs once, after the player has decided.</param>
    public static void ShowNotice(Action? followUpAction = null)
    {
        if (!IsInitialized) return;
        ConsentManager.followUpAction = followUpAction;
        if (Service != null) Service.ShowNotice();
        else OnHideNotice();
    }

    /// <summary>Forgets the decision and asks again.</summary>
    public static void ResetConsent()
    {
        if (!IsInitialized) return;
        Service?.Reset();
        ShowNotice();
    }

    public static void UpdateLanguage(string languageCode)
    {
        if (IsInitialized) Service?.SetLanguage(GetNoticeLanguage(languageCode));
    }

    /// <summary>The notice does not speak every language of the game.</summary>
    public static string GetNoticeLanguage(string currentLanguage) => currentLanguage switch
    {
        "pt-br" => "pt",
        "el" or "ko" or "zh" or "tr" or "ru" or "sv" or "da" or "nl" or "ro" or "ja" => LocaProvider.English,
        _ => currentLanguage,
    };

    public static bool IsStatusEnabledForVendor(string vendorID) => Service?.IsEnabled(vendorID) == true;

    /// <summary>Also called by the push service's start, when that ends after the player's decision.</summary>
    internal static void CheckPushAnalytics()
    {
        if (PushAnalyticsManager.IsInitialized) PushAnalyticsManager.SetAnalyticsConsentStatus(IsStatusEnabledForVendor(VendorIDPushAnalytics));
    }

    static void OnReady()
    {
        isInitialized = true;
        if (ShouldGetConsent()) ShowNotice();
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
        StartAttribution();
        StartRewardedVideo();
        CheckOfferWall();
        CheckAnalytics();
        CheckPushAnalytics();
    }

    static void StartAttribution()
    {
        AttributionManager.Initialize();
        AttributionManager.SetUninstallToken(PushAnalyticsManager.RegistrationToken);
    }

    static void StartRewardedVideo()
    {
        RewardedVideoManager.Initialize();
        RewardedVideoManager.TrySetUserID(GameModelManager.CurrentGameModel, assumeLoggedIn: false);
    }

    static void CheckOfferWall()
    {
        bool isAllowed = IsStatusEnabledForVendor(VendorIDOfferWall);
        OfferWallManager.Initialize();
        OfferWallManager.SetPrivacyPolicy(subjectToGDPR: ShouldGetConsent(), isAllowed);
        OfferWallManager.TrySetUserID(GameModelManager.CurrentGameModel, assumeLoggedIn: false);
    }

    static void CheckAnalytics() => VQAnalytics.InitAnalytics(IsStatusEnabledForVendor(VendorIDAnalytics));

    static void Forget()
    {
        Service = null;
        isInitialized = false;
        followUpAction = null;
    }
}
