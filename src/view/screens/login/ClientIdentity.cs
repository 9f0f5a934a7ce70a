/*
 * Builds the device's name once from the configured prefix and the operating system, but reads the
 * push token anew on each access.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What every login tells of the device.</summary>
static class ClientIdentity
{
    public static string DeviceName { get; } = BuildSettings.Get("deviceNamePrefix") + "_"
        + (OperatingSystem.IsWindows() ? "windows" : OperatingSystem.IsMacOS() ? "macos" : "linux");

    public static string DeviceToken => PushAnalyticsManager.RegistrationToken;
}
