namespace KestroGames.Varnquist.Services;

/// <summary>The service that brings messages to a sleeping device. This build has none.</summary>
public static class PushAnalyticsManager
{
    /// <summary>Where such messages go; empty until the service has told.</summary>
    public static string RegistrationToken => "";
}
