namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What every login tells of the device.</summary>
static class ClientIdentity
{
    public static string DeviceName => $"{BuildSettings.DeviceNamePrefix}_{DeviceInfo.GetPlatformName().ToLowerInvariant()}";

    public static string DeviceToken => PushAnalyticsManager.RegistrationToken;
}
