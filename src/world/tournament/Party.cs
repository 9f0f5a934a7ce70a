namespace KestroGames.PracticeWorld;

/// <summary>A guild in the tournament: how far its members have come, and what their points open.</summary>
sealed class Party(Hotel hotel, Club guild)
{
    const int LeastChestStep = 40;

    /// <summary>So many of the day's chests the strangers open by themselves until midnight.</summary>
    const int ChestsOfStrangers = 10;

    /// <summary>A guild without a player has an empty one, which is not kept.</summary>
    public Booking Booking => hotel.Bookings.GetValueOrDefault(guild.ID) ?? new();

    public long Points => Booking.RaidPoints + ClimbersAt(hotel.Now).Where(climber => climber.CountsAt(hotel.Now)).Sum(climber => climber.Points);
    public long PointsToday => hotel.IsOver ? 0 : Booking.PlayersToday + StrangersPointsUntil(Math.Min(hotel.Now, hotel.DayEnd));

    /// <summary>The points from one chest of the day to the next.</summary>
    public long ChestStep => Math.Max(LeastChestStep, StrangersPointsUntil(hotel.DayStart + Balance.Day) / ChestsOfStrangers);

    public int ChestsToday => (int)Math.Clamp(PointsToday / ChestStep, 0, Luggage.Levels);

    /// <summary>Every member with the area of his raid. Strangers choose the highest that is open to them.</summary>
    public Raider[] Raiders =>
    [
        .. from climber in ClimbersAt(Math.Min(hotel.Now, hotel.SignUpEnd))
           let mate = climber.Mate
           let area = mate.Hero != null ? Booking.SignUps.GetValueOrDefault(mate.ID) : climber.IsLocked ? 0 : Shaft.HighestRaidFrom(climber.BestFloor)
           select new Raider(mate.ID, mate.Name, mate.Level, area),
    ];

    Mate[] Mates => field ??= [.. guild.Seats.Where(seat => seat.IsMember).Select(guild.MateOn)];

    /// <summary>Of a guild's plain strangers the first is locked, and the last has only just come over from another guild.</summary>
    public IEnumerable<Climber> ClimbersAt(long moment)
    {
        var run = hotel.Run!;
        int[] plain = [.. Mates.Where(mate => mate.Stranger != null && !mate.Seat.Commands).Select(mate => mate.ID).Order()];
        return Mates.Select(mate => mate.Hero is { Lift: var lift } ? lift.AsClimber(mate)
            : Climber.Of(mate, run, moment) with
            {
                LockedUntil = plain is [var first, _, ..] && mate.ID == first ? run.ClaimEnd : 0,
                CountsFrom = plain is [_, .., var last] && mate.ID == last ? run.Start + GuildTournament.NoContributionTimeLeave * Balance.Hour : 0,
            });
    }

    /// <summary>Fights the day's raids, and writes the report for the morning.</summary>
    public void EndDay()
    {
        Raider[] raiders = [.. Raiders.Where(raider => raider.Area > 0)];
        int[] won = [.. raiders.GroupBy(raider => raider.Area).Where(team => new HotelRaid(guild, team.Key).Fight(team)).Select(team => team.Key)];
        Booking.Yesterday = new(ChestsToday, raiders, won);
        Booking.RaidPoints += won.Sum(HotelRaid.PointsOf);
        Booking.PlayersToday = 0;
        Booking.SignUps = [];
    }

    long StrangersPointsUntil(long moment) => ClimbersAt(moment).Zip(ClimbersAt(hotel.DayStart))
        .Where(climb => climb.First.Mate.Hero == null && climb.First.CountsAt(hotel.DayStart)).Sum(climb => climb.First.Points - climb.Second.Points);
}
