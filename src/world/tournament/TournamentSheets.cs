/*
 * Writes the tournament's state as named rows of numbers and texts for the client. List pairs each
 * name with a function of the hero's Lift, and InTown wraps that function so that it runs only
 * while the lift belongs to the tournament in town. The functions only read: Lift, Party and Hotel
 * work out the figures, and the helpers here put them in order. Values carry no labels, so their
 * position in a row is their meaning.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The guild tournament, from its announcement until it has left.</summary>
sealed class TournamentSheets : Sheets
{
    public const string Save = "gtsave", GuildCount = "gtrankingmax";

    /// <summary>On the floor of somebody who has taken his final prize.</summary>
    const int ClaimedMark = 10_000;

    /// <summary>
    /// Party is null until he has joined and has a guild; the sheets then fall back to zeros or
    /// empty lists and are still written. Without a report, gtdailyrewardyesterday leaves out the
    /// raid numbers, while gtraidfinalreward takes an empty report and so says that he was not
    /// signed up.
    /// </summary>
    protected override IEnumerable<Sheet> List =>
    [
        InTown(Save, lift => Wire.Numbers([.. State(lift)])),
        InTown("gtbracketlist", lift => TournamentBrackets.For(lift.Me).Sizes),
        InTown(GuildCount, CountGuilds),
        InTown("gtrank", lift => Wire.Number(lift.Rank)),
        InTown("gtmonster", lift => Describe(lift.Monster)),
        InTown("gtmonsterreward", lift => Wire.Numbers([.. Triples(lift.Prizes)])),
        InTown("gtbonus", lift => Wire.Numbers((long)lift.Hotel.Bonus.Type, lift.Hotel.Bonus.Power)),
        InTown("gtgroup", lift => Wire.Number(lift.Party?.Booking.RaidPoints ?? 0)),
        InTown("gtchest", lift => Chests(lift.Party?.ChestStep ?? 0)),
        InTown("gtdailypoints", lift => Wire.Number(lift.Party?.PointsToday ?? 0)),
        InTown("gtdailyreward", lift => Wire.Numbers(lift.LuggageToday.Numbers)),
        InTown("gtdailyrewardnext", lift => Wire.Numbers(NextAfter(lift.LuggageToday).Numbers)),
        InTown("gtdailyrewardyesterday", lift => Wire.Numbers([.. lift.LuggageYesterday.Numbers, .. Yesterday(lift)?.RaidsFor(lift.Me.ID) ?? []])),

        // The client announces these to no screen, so the save travels with them.
        InTown("gtraidfights", Raids, with: Save),
        InTown("gtraidparticipants", lift => Names(lift.Party?.Raiders), with: Save),
        InTown("gtraidparticipantsyesterday", lift => Names(Yesterday(lift)?.Raiders), with: Save),
        InTown("gtraidfinalreward", lift => Wire.Numbers((Yesterday(lift) ?? new(0, [], [])).RaidsFor(lift.Me.ID)), with: Save),
    ];

    /// <summary>
    /// Counts guilds without a player too, since Hotel.Ranking ranks them all.
    /// </summary>
    public static string CountGuilds(Lift lift) => Wire.Number(lift.Hotel.Clubs.All.Count());

    /// <summary>Kind, kind of amount and amount of each reward.</summary>
    public static IEnumerable<long> Triples(IEnumerable<Reward> rewards) =>
        rewards.SelectMany(reward => new[] { (long)reward.Type, (long)reward.AmountType, reward.Amount });

    static string Describe(Fighter monster) => Wire.Numbers(monster.Monster, monster.Level, (int)monster.Element);

    /// <summary>
    /// The null comes before any call to write, which matters because members such as Hotel.DayEnd
    /// need a Run. With no tournament in town the missing ID equals no RunID, not even 0.
    /// </summary>
    static Sheet InTown(string name, Func<Lift, string> write, string with = "") => new(name, me => me.Lift.IsInTown ? write(me.Lift) : null, with);

    static MorningReport? Yesterday(Lift lift) => lift.Party?.Booking.Yesterday;

    /// <summary>
    /// With three trays this makes 32 numbers. The offers go property by property, not tray by
    /// tray: three kinds, three epic marks, three costs, three fights, three powers. A claimed
    /// prize shows only in the floor, where 57 becomes 10057.
    /// </summary>
    static IEnumerable<long> State(Lift lift)
    {
        var offers = lift.Offers;
        var snack = lift.Snack;
        return
        [
            lift.Tickets, lift.NextTicket, lift.Hotel.DayEnd, lift.Floor + (lift.HasClaimedPrize ? ClaimedMark : 0), lift.Points, lift.CountsFrom, 0,
            lift.Me.Character.Level,
            .. offers.Select(offer => (long)offer.Type), .. offers.Select(offer => offer.IsEpic ? 1L : 0), .. offers.Select(offer => (long)offer.Cost),
            .. offers.Select(offer => (long)offer.Fights), .. offers.Select(offer => (long)offer.Power),
            (long)snack.Type, snack.IsEpic ? 1 : 0, snack.Fights, snack.Power,
            lift.PointsToday, lift.ClaimedChests, lift.PointsYesterday, lift.StartFloor, lift.ClaimedChestsYesterday,
        ];
    }

    /// <summary>
    /// Twelve pairs of points needed and kind of chest: a step of 40 gives 40, 0, 80, 1, 120, 2,
    /// 160, 0 and so on.
    /// </summary>
    static string Chests(long step) =>
        Wire.Numbers([.. Enumerable.Range(1, Luggage.Levels).SelectMany(level => new[] { level * step, Luggage.KindOf(level) })]);

    /// <summary>
    /// Holds just the chest after the last one reached: with 5 reached, Claimed is 5 and Reached 6.
    /// At 12 both are 12, so it is empty and its amounts are 0.
    /// </summary>
    static Luggage NextAfter(Luggage today) => today with { Claimed = today.Reached, Reached = Math.Min(Luggage.Levels, today.Reached + 1) };

    /// <summary>The client expects a number behind the last area.</summary>
    static string Raids(Lift lift)
    {
        // Areas count from 1, so 0 matches none of them below.
        int chosen = lift.Party?.Booking.SignUps.GetValueOrDefault(lift.Me.ID) ?? 0;
        // Five numbers for each area. The gold follows his level of now, whereas yesterday's raid
        // is paid by the level kept in the report.
        var areas = Enumerable.Range(1, HotelCast.Areas).SelectMany(area => new[]
        {
            area, (long)StatusIn(area), (long)(Yesterday(lift)?.ResultIn(area) ?? GuildTournamentRaidResult.NotProcessedNotSignedUps),
            HotelRaid.PointsOf(area), HotelRaid.CoinsFor(lift.Me.Character.Level),
        });
        return Wire.Numbers([lift.Hotel.DayStart, lift.Hotel.SignUpEnd, .. areas, 0]);

        // His choice is tested first, so it shows as signed up even when it lies above what his
        // floor opens. The present floor decides here, not the best one, so a nightly setback can
        // close areas again.
        GuildTournamentGuildFightCharacterStatus StatusIn(int area) =>
            area == chosen ? GuildTournamentGuildFightCharacterStatus.SignedUp
            : area > Shaft.HighestRaidFrom(lift.Floor) ? GuildTournamentGuildFightCharacterStatus.NotAvailable
            : GuildTournamentGuildFightCharacterStatus.NotSignedUp;
    }

    /// <summary>With an empty piece at the end, as the client expects.</summary>
    static string Names(Raider[]? raiders) =>
        Wire.Texts([.. (raiders ?? []).SelectMany(raider => new[] { raider.Name, raider.Area.ToString(CultureInfo.InvariantCulture) }), ""]);
}
