namespace KestroGames.Core.Tools;

/// <summary>The device's clock in seconds since 1970, UTC.</summary>
public static class UnixTimestamp
{
    public static double UtcSecondsDouble => (Clock.Utc - DateTime.UnixEpoch).TotalSeconds;

    public static int UtcSeconds => (int)UtcSecondsDouble;

    public static string UtcSecondsHex => UtcSeconds.ToString("X");
}
