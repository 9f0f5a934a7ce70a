namespace KestroGames.Varnquist.Services;

/// <summary>Tells the attribution service what its players do, once consent has been applied.</summary>
public static class AttributionManager
{
    static bool isInitialized;

    /// <summary>None in a build without such a service: events are only logged.</summary>
    public static IAttributionService? Service { get; set; }

    static string DevKey => BuildSettings.AttributionKey;

    public static void Initialize()
    {
        if (isInitialized) return;
        Service?.Start(DevKey, BuildSettings.StorePackage, debug: Log.On);
        isInitialized = true;
        TrackAttributionCommand.TrackEventAction = TrackEvent;
    }

    public static void SetUninstallToken(string token) => Service?.SetUninstallToken(token);

    public static void TrackEvent(string userID, string eventName, IReadOnlyDictionary<string, string> values)
    {
        Log.Info($"attribution: {eventName} {string.Join(", ", values.Select(value => $"{value.Key}={value.Value}"))}");
        Service?.SetCustomerUserId(userID);
        Service?.Send(eventName, values);
    }

    /// <summary>The service's name for this device; empty before it has started.</summary>
    public static string GetID() => isInitialized && Service != null ? Service.Id : "";

    /// <summary>Each frame. The service needs nothing.</summary>
    public static void Update() { }

    static void Forget()
    {
        Service = null;
        isInitialized = false;
    }
}
