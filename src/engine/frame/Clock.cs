namespace KestroGames.Engine;

/// <summary>The device clock, readable from any thread and shared by everything in the program. Tests move it.</summary>
public static class Clock
{
    static long shift;
    static DateTime? stopped;
    static readonly Lock gate = new();

    public static DateTime Utc
    {
        get
        {
#pragma warning disable RS0030 // The one place that asks the machine.
            lock (gate) return (stopped ?? DateTime.UtcNow).AddTicks(shift);
#pragma warning restore RS0030
        }
    }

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

    public static void Forget()
    {
        lock (gate)
        {
            stopped = null;
            shift = 0;
        }
    }
}
