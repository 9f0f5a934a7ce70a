namespace KestroGames.Core.Tools;

/// <summary>The device's local time, which the game reads.</summary>
public static class KestroDateTime
{
    public static DateTime Now => Clock.Local;

    /// <summary>Today at this time of day.</summary>
    public static DateTime Today => Now;

    public static DateTime Yesterday => Now.AddDays(-1);

    /// <summary>Minutes that the local time zone lies behind UTC.</summary>
    public static int GetLocalTimeOffset()
    {
        var zone = TimeZoneInfo.Local;
        var offset = zone.BaseUtcOffset + zone.GetAdjustmentRules().Aggregate(TimeSpan.Zero, (sum, rule) => sum + rule.DaylightDelta);
        return -(int)offset.TotalMinutes;
    }
}
