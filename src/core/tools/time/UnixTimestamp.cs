namespace KestroGames.Core.Tools;

/// <summary>Seconds since 1970, above all those of the device's clock in UTC.</summary>
public static class UnixTimestamp
{
    /// <summary>Nineteen centuries, which a calendar holds on both sides of 1970.</summary>
    const double Farthest = 6e10;

    public static double UtcSecondsDouble => Of(Clock.Utc);

    public static int UtcSeconds => (int)UtcSecondsDouble;

    public static string UtcSecondsHex => UtcSeconds.ToString("X");

    public static double Of(DateTime moment) => (moment - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>The moment in UTC. One that lies beyond every calendar, as a mistaken server may name, becomes the farthest there is.</summary>
    public static DateTime ToDateTime(double seconds) => DateTime.UnixEpoch.AddSeconds(Math.Clamp(seconds, -Farthest, Farthest));
}
