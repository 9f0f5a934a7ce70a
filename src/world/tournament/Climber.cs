namespace KestroGames.PracticeWorld;

/// <summary>Where a member of a guild stands in the tournament.</summary>
sealed record Climber(Mate Mate, long Points, int Floor, int BestFloor)
{
    const double LeastTickets = 10, MostTickets = 45;

    /// <summary>The floors that a first ticket brings, and the tickets after which they have brought only half of that.</summary>
    const double FloorsPerTicket = 0.9, TicketsToHalf = 2000;

    /// <summary>On the points of the way down, for the floors that are won again each morning.</summary>
    const double Repeats = 1.6;

    const int FloorsRegainedPerTicket = 4;

    /// <summary>From when his points count for the guild.</summary>
    public long CountsFrom { get; init; }

    /// <summary>0 for somebody who is not locked.</summary>
    public long LockedUntil { get; init; }

    public bool IsLocked => LockedUntil != 0;

    public bool CountsAt(long moment) => !IsLocked && CountsFrom <= moment;

    /// <summary>A stranger's climb is a function of time: he spends his tickets through the day, the more the more zealous he is.</summary>
    public static Climber Of(Mate mate, TimedEvent run, long moment)
    {
        double daily = mate.Seat.AwaySince != 0 ? 0 : double.Lerp(LeastTickets, MostTickets, mate.Stranger!.Zeal);
        var pace = new Rivals([], run.ID, daily, daily);
        long midnight = Math.Max(run.Start, moment - moment % Balance.Day);
        long tickets = pace.Points(mate.ID, run.Start, moment);
        long today = pace.Points(mate.ID, midnight, moment);
        int won = (int)Math.Min(GuildTournament.MaxLevels, tickets * FloorsPerTicket / (1 + tickets / TicketsToHalf));
        int behind = midnight == run.Start ? 0 : (int)Math.Max(0, GuildTournament.DelevelAmount - FloorsRegainedPerTicket * today);
        return new(mate, (long)(Repeats * won * Shaft.PointsOf(won / 2)), Math.Max(1, 1 + won - behind), 1 + won);
    }
}
