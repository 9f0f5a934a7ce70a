namespace KestroGames.PracticeWorld;

/// <summary>
/// Keeps the program's clock ahead of the device's: by what developers' words have skipped in all runs, and by as much as it takes for the
/// world's time never to run backwards. All in seconds.
/// </summary>
sealed class WorldClock
{
    long latest, skipped;

    /// <summary>By how much the device's clock has been put back.</summary>
    long madeUp;

    public WorldClock(ClockMark saved)
    {
        (skipped, latest) = (saved.Skipped, saved.Moment);
        Advance(skipped - (long)Clock.Shift.TotalSeconds);
        // Once the device's clock is right again, nothing is made up for any more.
        if (Read() >= latest) return;
        madeUp = saved.MadeUp;
        Advance(madeUp);
    }

    public ClockMark Mark => new(Now, skipped, madeUp);

    /// <summary>Since 1970.</summary>
    public long Now
    {
        get
        {
            var now = Read();
            if (now >= latest) return latest = now;
            madeUp += latest - now;
            Advance(latest - now);
            return latest;
        }
    }

    /// <summary>Moves everybody's clock, also the client's.</summary>
    public void Skip(long seconds)
    {
        skipped += seconds;
        Advance(seconds);
    }

    static long Read() => (long)(Clock.Utc - DateTime.UnixEpoch).TotalSeconds;

    static void Advance(long seconds) => Clock.Advance(TimeSpan.FromSeconds(Math.Max(0, seconds)));
}
