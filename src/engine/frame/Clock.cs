namespace KestroGames.Engine;

/// <summary>
/// The time of day, readable from any thread and shared by everything in the program. The device's clock is asked once: while the program runs it may be
/// put right or wrong, which is no time that goes by. Tests move this one.
/// </summary>
public static class Clock
{
    static long shift;
    static DateTime? stopped;
    static (DateTime Utc, TimeSpan Uptime)? start;
    static readonly Lock gate = new();

    public static DateTime Utc
    {
        get
        {
            lock (gate) return (stopped ?? Steady()).AddTicks(shift);
        }
    }

    /// <summary>What the device takes for the time.</summary>
    public static Func<DateTime> AskDevice { get; set; } = ReadDevice;

    public static DateTime Local => Utc.ToLocalTime();

    /// <summary>How far it has been moved since the program began.</summary>
    public static TimeSpan Shift
    {
        get
        {
            lock (gate) return new TimeSpan(shift);
        }
    }

    public static bool IsStopped
    {
        get
        {
            lock (gate) return stopped != null;
        }
    }

    /// <summary>Moves the clock forward.</summary>
    public static void Advance(TimeSpan by)
    {
        lock (gate) shift += by.Ticks;
    }

    /// <summary>Stops the clock at a moment; from then on only <see cref="Advance"/> moves it.</summary>
    public static void StopAt(DateTime utc)
    {
        lock (gate)
        {
            stopped = DateTime.SpecifyKind(utc, DateTimeKind.Utc);
            shift = 0;
        }
    }

#pragma warning disable RS0030 // The one place that asks the machine.
    static DateTime ReadDevice() => DateTime.UtcNow;
#pragma warning restore RS0030

    static DateTime Steady()
    {
        var uptime = Machine.Uptime;
        start ??= (AskDevice(), uptime);
        return start.Value.Utc + (uptime - start.Value.Uptime);
    }

    public static void Forget()
    {
        lock (gate)
        {
            stopped = null;
            start = null;
            AskDevice = ReadDevice;
            shift = 0;
        }
    }
}
