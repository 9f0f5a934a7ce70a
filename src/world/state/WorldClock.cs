namespace KestroGames.PracticeWorld;

/// <summary>
/// The world's time, in seconds since 1970. It never runs backwards, whatever date the device had at one start or another: else a day would come again, with
/// all that it gives. Developers' words move the program's clock with it.
/// </summary>
sealed class WorldClock
{
    /// <summary>The program is younger. A device with an earlier date has lost it, as with an empty battery.</summary>
    static readonly DateTime oldest = new(2025, 12, 4, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>By how much it is ahead of the program's clock: the device had a later date once, or has a wrong one now.</summary>
    readonly long lead;

    long latest, skipped;

    /// <summary>
    /// On a device without a date everybody's clock goes on from the last one that was known. A lead of less than a day is waited for. Of a longer one whole
    /// days stay, in which time goes on as ever; each absence takes off those of its days that nobody would miss, and the <see cref="Calendar"/> keeps to the
    /// real date.
    /// </summary>
    public WorldClock(ClockMark saved)
    {
        skipped = saved.Skipped;
        latest = saved.Moment;
        bool hasDate = Clock.Utc - Clock.Shift >= oldest;
        Advance(skipped - (long)Clock.Shift.TotalSeconds);
        if (!hasDate) Advance(LastDate(saved) - Read());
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

    /// <summary>Older versions counted how far the world was ahead of no date at all, too: then it was right itself.</summary>
    static long LastDate(ClockMark saved)
    {
        long first = (long)UnixTimestamp.Of(oldest);
        long date = saved.Moment - saved.MadeUp;
        return date >= first ? date : Math.Max(saved.Moment, first);
    }

    static long Read() => (long)UnixTimestamp.UtcSecondsDouble;

    static void Advance(long seconds) => Clock.Advance(TimeSpan.FromSeconds(Math.Max(0, seconds)));
}
