namespace KestroGames.Varnquist.Services;

/// <summary>Tells the attribution service what its players do, once the player has allowed it.</summary>
public static class AttributionManager
{
    static bool isInitialized;

    /// <summary>None in a build without such a service.</summary>
    public static IAttributionService? Service { get; set; }

    public static void Initialize()
    {
        if (isInitialized || Service == null) return;
        Service.Start();
        isInitialized = true;
        TrackAttributionCommand.TrackEventAction = TrackEvent;
    }

    public static void SetUninstallToken(string token)
    {
        if (isInitialized) Service!.SetUninstallToken(token);
    }

    public static void TrackEvent(string userID, string eventName, IReadOnlyDictionary<string, string> values) => Service?.Send(userID, eventName, values);

    /// <summary>The service's name for this device; empty without it.</summary>
    public static string GetID() => isInitialized ? Service!.Id : "";

    static void Forget()
    {
        Service = null;
        isInitialized = false;
    }
}
