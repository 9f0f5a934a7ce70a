namespace KestroGames.Core.Tools;

/// <summary>The device's local time, which the game reads.</summary>
public static class KestroDateTime
{
    public static DateTime Now => Clock.Local;

    /// <summary>Today at this time of day.</summary>
    public static DateTime Today => Now;

    public static DateTime Yesterday => Now.AddDays(-1);

    /// <summary>Minutes that the local time zone lies behind UTC.</summary>
    public static int GetLocalTimeOffset() => -(int)TimeZoneInfo.Local.GetUtcOffset(Now).TotalMinutes;
}
