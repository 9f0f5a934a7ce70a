namespace KestroGames.Core.Tools;

/// <summary>The device's clock in seconds since 1970, UTC.</summary>
public static class UnixTimestamp
{
    /// <summary>Nineteen centuries, which a calendar holds on both sides of 1970.</summary>
    const double Farthest = 6e10;

    public static double UtcSecondsDouble => (Clock.Utc - DateTime.UnixEpoch).TotalSeconds;

    public static int UtcSeconds => (int)UtcSecondsDouble;

    public static string UtcSecondsHex => UtcSeconds.ToString("X");

    /// <summary>The moment in UTC. One that lies beyond every calendar, as a mistaken server may name, becomes the farthest there is.</summary>
    public static DateTime ToDateTime(double seconds) => DateTime.UnixEpoch.AddSeconds(Math.Clamp(seconds, -Farthest, Farthest));
}
