namespace KestroGames.PracticeWorld;

/// <summary>Whoever has a seat in a guild, be he a stranger or a player's hero.</summary>
sealed record Mate(Seat Seat, Stranger? Stranger, Hero? Hero)
{
    const long OnHoliday = -1, Locked = -2;
    /// <summary>Who is online is seen at steps of so many seconds, so that the guild's save does not travel with every poll.</summary>
    const int Step = 3 * Balance.Minute;
    const int DaysOfAWeek = 7, OneOnHolidayIn = 25, OneLockedIn = 60;

    public int ID => Seat.ID;
    public string Name => Stranger?.Name ?? Hero!.Character.Name;
    public int Level => Stranger?.Level ?? Hero!.Character.Level;
    public Class Class => Stranger?.Class ?? Hero!.Character.Class;
    public Race Race => Stranger?.Race ?? Hero!.Character.Race;
    public Gender Gender => Stranger?.Gender ?? Hero!.Character.Gender;
    public long[] Face => Stranger?.Face ?? Hero!.Character.Face;
    public Fighter Fighter => Stranger?.Fighter ?? Hero!.Fighter;
    public int[] Skills => Hero?.Membership.Skills ?? Seat.Skills;
    public IReadOnlyList<ActivePotion> Potions => Stranger?.Potions ?? (IReadOnlyList<ActivePotion>)Hero!.Character.Potions;
    public int Knights => Stranger?.Fortress.Knights ?? Hero!.Fortress.Knights;

    /// <summary>Whether he is a stranger who takes part in the guild's life these days.</summary>
    public bool IsAround(long now) => Stranger != null && Seat.AwaySince == 0 && LastSeen(now) > 0;

    public bool IsOnline(long now) => LastSeen(now) > now - Step;

    /// <summary>A moment, or what keeps him away.</summary>
    public long LastSeen(long now)
    {
        if (Stranger == null) return Hero!.Vacation.Covers(now) ? OnHoliday : Hero.Character.LastLogin;
        if (Seat.AwaySince != 0) return Seat.AwaySince;
        var (period, start, stay) = Stranger.Habits;
        long week = now / Balance.Day / DaysOfAWeek;
        if (!Seat.Commands && (ID + week) % OneOnHolidayIn == 0) return OnHoliday;
        if (!Seat.Commands && (ID + week) % OneLockedIn == 1) return Locked;
        long sinceArrival = (now - start) % period;
        return sinceArrival < stay ? now - now % Step : now - sinceArrival + stay;
    }
}
