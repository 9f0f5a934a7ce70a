namespace KestroGames.Varnquist.Services;

/// <summary>The service that tells through which advertisement a player came. This build has none.</summary>
public static class AttributionManager
{
    /// <summary>The service's name for this device; empty without the service.</summary>
    public static string GetID() => "";
}
