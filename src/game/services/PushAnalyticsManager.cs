namespace KestroGames.Varnquist.Services;

/// <summary>Hands messages for a sleeping device to those they are meant for, and events to the service that counts them.</summary>
public static class PushAnalyticsManager
{
    static readonly IReadOnlyDictionary<string, string> nothing = new Dictionary<string, string>();

    /// <summary>None in a build without such a service.</summary>
    public static IPushService? Service { get; set; }

    public static bool IsInitialized { get; private set; }

    /// <summary>Where messages to this device go; empty until the service has told.</summary>
    public static string RegistrationToken { get; private set; } = "";

    public static void Initialize()
    {
        if (IsInitialized) return;
        if (Service == null) Log.Info("push messages: not available in this build");
        else Service.Start(OnReady, SetToken, OnMessageReceived);
    }

    public static void SetToken(string token) => RegistrationToken = token;

    public static void SetAnalyticsConsentStatus(bool enabled) => Service?.SetConsent(enabled);

    public static void SendPurchaseData(string productID, string revenue, string currency) =>
        Send("af_purchase", new() { ["af_content_id"] = productID, ["af_revenue"] = revenue, ["af_currency"] = currency });

    /// <param name="revenue">Dollars; empty for an advertisement that paid nothing.</param>
    public static void SendAdImpressionData(string platform, string network, string placement, string format, string revenue) => Send("ad_impression", new()
    {
        ["ad_platform"] = platform, ["ad_source"] = network, ["ad_unit_name"] = placement, ["ad_format"] = format, ["currency"] = "USD", ["value"] = revenue,
    });

    public static void TrackAttributionEvent(string eventName, IReadOnlyDictionary<string, string>? values) => Send(eventName, new(values ?? nothing));

    static void Send(string eventName, Dictionary<string, string> values)
    {
        if (IsInitialized) Service!.Send(eventName, values);
    }

    static void OnReady()
    {
        IsInitialized = true;
        if (ConsentManager.IsInitialized) ConsentManager.CheckPushAnalytics();
    }

    static void OnMessageReceived(IReadOnlyDictionary<string, string> message)
    {
        if (message.GetValueOrDefault("origin") == "helpshift") SupportDeskManager.HandlePushNotification(message);
        else Log.Info("push message for nobody");
    }

    static void Forget()
    {
        Service = null;
        IsInitialized = false;
        RegistrationToken = "";
    }
}
