namespace KestroGames.PracticeWorld;

/// <summary>
/// The world's time, in seconds since 1970. It never runs backwards, whatever date the device had at one start or another: else a day would come again, with
/// all that it gives. Developers' words move the program's clock with it.
/// </summary>
sealed class WorldClock
{
    /// <summary>By how much it is ahead of the program's clock: the device had a later date once, or has a wrong one now.</summary>
    readonly long lead;

    long latest, skipped;

    /// <summary>
    /// A lead of less than a day is waited for. Of a longer one whole days stay, in which time goes on as ever; each absence takes off those of its days that
    /// nobody would miss, and the <see cref="Calendar"/> keeps to the real date.
    /// </summary>
    public WorldClock(ClockMark saved)
    {
        skipped = saved.Skipped;
        latest = saved.Moment;
        Advance(skipped - (long)Clock.Shift.TotalSeconds);
        long missing = latest - Read();
        if (missing > 0) lead = missing;
        if (missing >= Balance.Day)
        {
            long days = saved.MadeUp / Balance.Day;
            long daysAway = (days * Balance.Day - missing) / Balance.Day;
            lead = Math.Max(missing, (days - Math.Max(0, daysAway - 1)) * Balance.Day);
        }
        Calendar.DaysAhead = lead / Balance.Day;
    }

    public ClockMark Mark => new(Now, skipped, lead);

    public long Now => latest = Math.Max(latest, Read() + lead);

    /// <summary>Moves everybody's clock, also the client's.</summary>
    public void Skip(long seconds)
    {
        skipped += seconds;
        Advance(seconds);
    }

    static long Read() => (long)(Clock.Utc - DateTime.UnixEpoch).TotalSeconds;

    static void Advance(long seconds) => Clock.Advance(TimeSpan.FromSeconds(Math.Max(0, seconds)));
}
