using static KestroGames.Varnquist.SpecialEventModel.SpecialSubEvent;

namespace KestroGames.PracticeWorld;

/// <summary>
/// What goes on when. It depends on the UTC date alone and is the same in all worlds. Five events take turns in a round of six weeks,
/// without gap or overlap, because the town's portal shows only one. Days are counted from 1970.
/// </summary>
static class Calendar
{
    public const int Week = 7, Round = 6 * Week;

    /// <summary>How many days the world has counted beyond the real date, after a start with a wrong one. What goes on still follows that date.</summary>
    public static long DaysAhead { get; set; }

    const int Saturday = 5, Themes = 8, WeeksBetweenSales = 4;

    /// <summary>The first day of 1970 was a Thursday; rounds and weeks begin on Mondays.</summary>
    const int DaysSinceMonday = 3;

    /// <summary>Days of the round; each turn is over when the next is announced.</summary>
    sealed record Turn(CurrentEventType Kind, int Announced, int Open, int Closed, int Over);

    sealed record Weekend(SpecialSubEvent Days, DailyTaskTierType EvenTasks, DailyTaskTierType OddTasks);

    sealed record Season(int Month, int Day, int Length, SpecialEvent Event, DailyTaskTierType Tasks = DailyTaskTierType.None);

    static readonly Turn[] turns =
    [
        new(CurrentEventType.LegendaryDungeon, 0, 2, 9, 11),
        new(CurrentEventType.Circus, 11, 12, 18, 19),
        new(CurrentEventType.Hellevator, 19, 21, 28, 31),
        new(CurrentEventType.WorldBoss, 31, 32, 35, 37),
        new(CurrentEventType.TravelingDungeon, 37, 38, Round, Round),
    ];

    static readonly Weekend[] weekends =
    [
        new(XP | CleaningDay, DailyTaskTierType.LegendaryDungeon, DailyTaskTierType.XP),
        new(EpicShop | EpicAdventure | SpecialSubEvent.Blacksmith, DailyTaskTierType.Shopping, DailyTaskTierType.Smith),
        new(Gold | ArenaGold | FreeBeer, DailyTaskTierType.Gold, DailyTaskTierType.PvP),
        new(SpecialSubEvent.Witch | Hourglass, DailyTaskTierType.Hellevator, DailyTaskTierType.Witch),
        new(SpecialSubEvent.Fortress | SpecialSubEvent.Underworld, DailyTaskTierType.Fortress, DailyTaskTierType.Underworld),
        new(LuckyDay | EpicGamble | PetDay, DailyTaskTierType.Luck, DailyTaskTierType.Pets),
    ];

    /// <summary>They ask for nothing but the arena and the tavern, and take turns by the week.</summary>
    static readonly DailyTaskTierType[] standIns = [DailyTaskTierType.Honor, DailyTaskTierType.Skippen, DailyTaskTierType.PvPNudist];

    static readonly Season[] seasons =
    [
        new(1, 7, 7, SpecialEvent.WinterSale),
        new(3, 15, 3, SpecialEvent.StPatrick),
        new(4, 5, 7, SpecialEvent.Easter, DailyTaskTierType.EggHunt),
        new(5, 22, 3, SpecialEvent.Pentecost),
        new(6, 10, 3, SpecialEvent.AnniversaryLDStart),
        new(7, 10, 7, SpecialEvent.SummerSale, DailyTaskTierType.Summer),
        new(9, 10, 3, SpecialEvent.FallDDStart),
        new(10, 1, 3, SpecialEvent.Oktoberfest),
        new(10, 29, 3, SpecialEvent.Halloween),
        new(11, 25, 4, SpecialEvent.Blackfriday),
        new(12, 6, 3, SpecialEvent.XmasLDStart),
        new(12, 24, 3, SpecialEvent.XmasLDEnd, DailyTaskTierType.Christmas),
        new(12, 31, 2, SpecialEvent.NewYearsEve),
    ];

    /// <summary>The event whose turn it is: announced, open or to be claimed.</summary>
    public static TimedEvent EventOn(long day)
    {
        long dayOfRound = DayOfRound(day);
        return Run(turns.First(turn => dayOfRound < turn.Over), day - dayOfRound);
    }

    /// <summary>A run out of turn, whose given phase begins on that day.</summary>
    public static TimedEvent EventFrom(long day, CurrentEventType kind, EventPhase phase)
    {
        var turn = TurnOf(kind);
        return Run(turn, day - phase switch { EventPhase.Announced => turn.Announced, EventPhase.Open => turn.Open, _ => turn.Closed });
    }

    /// <summary>A season names the day in place of the weekend, and keeps the weekend's factors.</summary>
    public static Holiday HolidayOn(long day)
    {
        var weekend = WeekendOn(day);
        if ((SeasonHolidayOn(day) ?? SummerSiegeOn(day)) is not { } season) return weekend;
        return weekend == default ? season : new(season.Event, season.Days | weekend.Days, Math.Min(season.End, weekend.End));
    }

    /// <summary>A season's own tasks, else those of the weekend; null on other days.</summary>
    public static TaskEvent? TasksOn(long day)
    {
        if (SeasonOn(day) is ({ Tasks: not DailyTaskTierType.None } season, var first))
            return new(season.Tasks, Midnight(first), Midnight(first + season.Length));
        if (DayOfWeek(day) < Saturday) return null;
        var weekend = weekends[DayOfRound(day) / Week];
        long monday = day - DayOfWeek(day);
        var standIn = standIns[DayOfRound(day) / Week % standIns.Length];
        return new(RoundOf(day) % 2 == 0 ? weekend.EvenTasks : weekend.OddTasks, Midnight(monday + Saturday), Midnight(monday + Week), standIn);
    }

    /// <summary>1 to 24 in Advent, else 0.</summary>
    public static int AdventDoorOn(long day) => DateOf(day) is { Month: 12, Day: <= 24 and var door } ? door : 0;

    static Holiday WeekendOn(long day)
    {
        if (DayOfWeek(day) < Saturday) return default;
        bool hasSale = (day - DaysAhead + DaysSinceMonday) / Week % WeeksBetweenSales == 0;
        var days = weekends[DayOfRound(day) / Week].Days | (hasSale ? MushroomSale : None);
        return new(SpecialEvent.Generic, days, Midnight(day - DayOfWeek(day) + Week));
    }

    static Holiday? SeasonHolidayOn(long day) =>
        SeasonOn(day) is var (season, first) ? new(season.Event, SeasonalSale, Midnight(first + season.Length)) : null;

    /// <summary>From June to August the world boss's open days are a season of their own.</summary>
    static Holiday? SummerSiegeOn(long day) =>
        DateOf(day).Month is >= 6 and <= 8 && EventOn(day) is { Kind: CurrentEventType.WorldBoss } siege
        && siege.PhaseAt(Midnight(day)) == EventPhase.Open
            ? new(SpecialEvent.SummerWorldboss, SeasonalSale, siege.End)
            : null;

    static (Season Season, long First)? SeasonOn(long day)
    {
        for (long first = day; first > day - Week; first--)
        {
            var date = DateOf(first);
            var season = Array.Find(seasons, season => season.Month == date.Month && season.Day == date.Day);
            if (season != null && day < first + season.Length) return (season, first);
        }
        return null;
    }

    static TimedEvent Run(Turn turn, long firstDay)
    {
        int theme = turn.Kind == CurrentEventType.LegendaryDungeon ? 1 + (int)(RoundOf(firstDay) % Themes) : 1;
        long start = Midnight(firstDay + turn.Open);
        long end = Midnight(firstDay + turn.Closed);
        long claimEnd = Midnight(firstDay + turn.Over);
        return new(turn.Kind, ID: Midnight(firstDay + turn.Announced - DaysAhead), theme, start, end, claimEnd);
    }

    static Turn TurnOf(CurrentEventType kind) => turns.First(turn => turn.Kind == kind);

    static long RoundOf(long day) => (day - DaysAhead + DaysSinceMonday) / Round;

    static long DayOfRound(long day) => (day - DaysAhead + DaysSinceMonday) % Round;

    static long DayOfWeek(long day) => (day - DaysAhead + DaysSinceMonday) % Week;

    static long Midnight(long day) => day * Balance.Day;

    public static DateTime DateOf(long day) => DateTime.UnixEpoch.AddDays(day - DaysAhead);

    public static void Forget() => DaysAhead = 0;
}
