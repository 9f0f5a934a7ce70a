namespace KestroGames.Varnquist.Services;

/// <summary>
/// Hands messages for a sleeping device to those they are meant for, and events to the service that counts them.
/// The service ends its start on a thread of its own: what it leaves here is written and read whole.
/// </summary>
public static class PushAnalyticsManager
{
    static volatile bool isInitialized, isHandlerAdded;
    static volatile string registrationToken = "";

    /// <summary>None in a build without such a service.</summary>
    public static IPushService? Service { get; set; }

    public static bool IsInitialized => isInitialized;

    /// <summary>Where messages to this device go; empty until the service has told.</summary>
    public static string RegistrationToken => registrationToken;

    public static void Initialize()
    {
        if (IsInitialized) return;
        if (Service == null) Log.Info("push messages: not available in this build");
        else Service.CheckDependencies(OnChecked);
    }

    public static void SetToken(string token) => registrationToken = token;

    public static void SetAnalyticsConsentStatus(bool enabled) => Service?.SetConsent(enabled);

    public static void SendPurchaseData(string productID, string revenue, string currency) =>
        Send("af_purchase", new() { ["af_content_id"] = productID, ["af_revenue"] = revenue, ["af_currency"] = currency });

    public static void SendAdImpressionData(AdImpression impression) => Send("ad_impression", new()
    {
        ["ad_platform"] = BuildSettings.VideoMediation,
        ["ad_source"] = impression.Network,
        ["ad_unit_name"] = impression.Placement,
        ["ad_format"] = impression.Format,
        ["currency"] = "USD",
        ["value"] = impression.Revenue?.ToString(CultureInfo.InvariantCulture) ?? "",
    });

    public static void TrackAttributionEvent(string eventName, IReadOnlyDictionary<string, string>? values) =>
        Send(eventName, values == null ? [] : new(values));

    static void Send(string eventName, Dictionary<string, string> values)
    {
        Log.Info($"push analytics: {eventName}");
        if (IsInitialized) Service!.Send(eventName, values);
    }

    /// <summary>Perhaps on the service's thread.</summary>
    static void OnChecked(string? problem)
    {
        isInitialized = problem == null;
        if (problem != null)
        {
            Log.Error($"push messages: not available, {problem}");
            return;
        }
        AddHandlers();
        if (registrationToken == "") Service!.RequestToken(SetToken);
    }

    static void AddHandlers()
    {
        if (isHandlerAdded) return;
        isHandlerAdded = true;
        if (ConsentManager.IsInitialized) ConsentManager.CheckPushAnalytics();
        Service!.Listen(OnTokenReceived, OnMessageReceived);
    }

    static void OnTokenReceived(string token) => SetToken(token);

    static void OnMessageReceived(PushMessage message)
    {
        Log.Info($"push message {message.ID} from {message.From}");
        if (message.Data.GetValueOrDefault("origin") == "helpshift") SupportDeskManager.HandlePushNotification(new Dictionary<string, string>(message.Data));
    }

    static void Forget()
    {
        Service = null;
        isInitialized = isHandlerAdded = false;
        registrationToken = "";
    }
}
