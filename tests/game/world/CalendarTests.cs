/*
 * Checks the calendar of events, holidays and daily tasks, first as plain calculation on day
 * numbers and then through a hero whose client polls the world. DayOf turns dates into days since
 * 1970, and a product with Day gives seconds as the world counts them. Bless sends a word and
 * polls, so that TimesOf can read the new times from the client's model. The last test follows
 * rivals from their hourly points to the ranking and the prizes that the client shows.
 */
using KestroGames.PracticeWorld;
using Calendar = KestroGames.PracticeWorld.Calendar;

namespace KestroGames.Tests;

public class CalendarTests() : WorldClient(isStored: true)
{
    const int Day = 86_400;

    /// <summary>
    /// Counts from 1 January 1970 as day 0, so 1970-01-02 gives 1.
    /// </summary>
    static long DayOf(string date) => DateOnly.Parse(date, CultureInfo.InvariantCulture).DayNumber - new DateOnly(1970, 1, 1).DayNumber;

    /// <summary>As the client knows them.</summary>
    static (long Start, long End) TimesOf(string word) => word switch
    {
        "legendary" => (Model.Dungeons.OpenTime, Model.Dungeons.CloseTime),
        "circus" => (Model.Circus.StartTime, Model.Circus.EndTime),
        "tournament" => (Model.GuildTournament.StartTime, Model.GuildTournament.EndTime),
        "worldboss" => (Model.WorldBoss.StartTime, Model.WorldBoss.EndTime),
        _ => (Model.TravelingDungeon.StartTime, Model.TravelingDungeon.EndTime),
    };

    void Bless(string word, long number)
    {
        // A word that the world does not accept fails here and not at some later check.
        Assert.True(World.Control.Bless(word, number));
        Do(new PollRequest());
        Do(new PollRequest());
    }

    [Fact]
    public void The_events_take_turns_without_a_gap()
    {
        long monday = DayOf("2026-11-30");
        var runs = Enumerable.Range(0, 42).Select(day => (Run: Calendar.EventOn(monday + day), Now: (monday + day) * Day)).ToArray();
        // The digit at each position is the kind of event on that day of the six weeks, and the
        // string below gives its phase at the start of the same day. A day without an event would
        // break the row.
        Assert.Equal("111111111114444444422222222222266666633333", string.Concat(runs.Select(day => (int)day.Run.Kind)));
        Assert.Equal("112222222331222222311222222233312223312222", string.Concat(runs.Select(day => (int)day.Run.PhaseAt(day.Now))));
        // Rounds last 42 days. Eight of them in a row must show the themes 1 to 8 once each, in
        // whatever order.
        Assert.Equal(Enumerable.Range(1, 8), Enumerable.Range(0, 8).Select(round => Calendar.EventOn(monday + 42 * round).Theme).Order());
    }

    /// <summary>
    /// The end is the first moment after the stretch: Saturday the 5th and Sunday the 6th both end
    /// with the 7th. On the 6th a season takes over the name while the days of the weekend stay. A
    /// day with nothing on ends at 1970-01-01, which is 0.
    /// </summary>
    [Theory]
    [InlineData("2026-12-04", SpecialEvent.None, SpecialSubEvent.None, "1970-01-01", DailyTaskTierType.None)]
    [InlineData("2026-12-05", SpecialEvent.Generic, SpecialSubEvent.XP | SpecialSubEvent.CleaningDay, "2026-12-07", DailyTaskTierType.XP)]
    [InlineData("2026-12-06", SpecialEvent.XmasLDStart, SpecialSubEvent.XP | SpecialSubEvent.CleaningDay, "2026-12-07", DailyTaskTierType.XP)]
    [InlineData("2026-12-07", SpecialEvent.XmasLDStart, SpecialSubEvent.None, "2026-12-09", DailyTaskTierType.None)]
    [InlineData("2026-12-26", SpecialEvent.XmasLDEnd, SpecialSubEvent.Witch | SpecialSubEvent.Hourglass, "2026-12-27", DailyTaskTierType.Christmas)]
    [InlineData("2027-01-01", SpecialEvent.NewYearsEve, SpecialSubEvent.None, "2027-01-02", DailyTaskTierType.None)]
    [InlineData("2027-01-17", SpecialEvent.Generic, SpecialSubEvent.XP | SpecialSubEvent.CleaningDay, "2027-01-18", DailyTaskTierType.LegendaryDungeon)]
    public void Seasons_name_the_day_and_keep_the_weekend(string date, SpecialEvent special, SpecialSubEvent days, string end, DailyTaskTierType tasks)
    {
        var holiday = Calendar.HolidayOn(DayOf(date));
        // Sales are masked out because the rows above do not list them. The records are then
        // compared as a whole, so any other surplus flag fails.
        var withoutSales = holiday with { Days = holiday.Days & ~(SpecialSubEvent.MushroomSale | SpecialSubEvent.SeasonalSale) };
        Assert.Equal(new Holiday(special, days, DayOf(end) * Day), withoutSales);
        Assert.Equal(tasks, Calendar.TasksOn(DayOf(date))?.Type ?? DailyTaskTierType.None);
    }

    [Fact]
    public void A_hero_who_lacks_the_feature_of_a_weekend_gets_other_tasks()
    {
        // Moves the clock on from the start of 2026 to a Saturday whose tasks are about pets.
        Wait((DayOf("2027-01-09") - DayOf("2026-01-01")) * Day);
        World.Control.FollowsCalendar = true;
        Enter();
        World.Control.Bless("tasks");
        // The day's event stays the one for pets, while the new hero, who has none, is dealt tasks
        // of another kind.
        Change(me => Assert.Equal((DailyTaskTierType.Pets, DailyTaskTierType.PvPNudist), (me.TaskEvent!.Type, me.Tasks.Event!.Tier)));
    }

    [Fact]
    public void Quests_pay_what_the_day_promises()
    {
        // A Friday, one hour before midnight. The clock is set before the world is reopened, and
        // the two hours waited below lead into Saturday.
        Clock.StopAt(new DateTime(2026, 12, 18, 23, 0, 0, DateTimeKind.Utc));
        Reopen(seed: null);
        Enter();
        Bless("level", 30);
        long usual = Model.Tavern.Quests.Sum(quest => quest.Gold);
        Wait(7200);
        Do(new PollRequest());
        Assert.True(Model.Tavern.IsGoldEvent);
        // Sums are compared because single quests differ from one another. The range leaves room
        // for that, but asks for at least double.
        Assert.InRange(Model.Tavern.Quests.Sum(quest => quest.Gold), 2 * usual, 10 * usual);
    }

    [Theory]
    [InlineData("legendary", "circus")]
    [InlineData("circus", "worldboss")]
    [InlineData("tournament", "traveling")]
    [InlineData("worldboss", "legendary")]
    [InlineData("traveling", "tournament")]
    public void A_word_moves_its_event_on_and_ends_the_others(string word, string next)
    {
        Enter();
        double now = Model.Server.EstimatedServerTime;
        Bless(word, 1);
        // The number of this run is kept to show below that the later words move the same run on
        // and do not start another.
        long run = World.Control.With(me => me.Event!.ID);
        // After 1 the event is announced and still to come, after 2 it is running, and after 0 it
        // is gone with both times at 0.
        Assert.True(TimesOf(word).Start > now);
        Bless(word, 2);
        Assert.InRange(now, TimesOf(word).Start, TimesOf(word).End);
        Bless("eventleft", 500);
        // Two seconds of leeway on either side of the 500, as time is estimated by the client.
        Assert.InRange(TimesOf(word).End - now, 498, 502);
        Assert.Equal(run, World.Control.With(me => me.Event!.ID));

        Bless(next, 2);
        Assert.Equal((0, 0), TimesOf(word));
        Assert.InRange(now, TimesOf(next).Start, TimesOf(next).End);
        Bless(next, 0);
        Assert.Equal((0, 0), TimesOf(next));
    }

    [Fact]
    public void Rivals_gather_points_by_the_hour_and_are_ranked_with_the_player()
    {
        Enter();
        Bless("circus", 2);
        Change(me =>
        {
            var run = me.Event!;
            var population = me.Realm.Population(me.World);
            var rivals = Rivals.Near(me, run, count: 120, least: 100, most: 1000);
            // The standings after a number of full hours from the start of the run.
            Standing[] After(int hours) => [.. rivals.Standings(population, run.Start, run.Start + hours * 3600)];
            // Compares each hour with the next, since points once gathered must not be lost.
            for (int hour = 0; hour < 72; hour++) Assert.All(After(hour).Zip(After(hour + 1)), pair => Assert.True(pair.First.Points <= pair.Second.Points));
            // Three days of play, with room below the least of 100 and above the most of 1000 a
            // day: from 207 to 3900.
            Assert.All(After(72), rival => Assert.InRange(rival.Points, 3 * 69, 3 * 1300));
            Assert.NotEqual(After(30).OrderBy(rival => rival.Points).Select(rival => rival.Name),
                After(36).OrderBy(rival => rival.Points).Select(rival => rival.Name));

            // The player has as many points as the best rival, and the rank of 1 below shows that
            // he wins the tie. With 120 rivals that makes 121.
            var ranking = new EventRanking(new Standing(Name, After(72).Max(rival => rival.Points), Level: 7), After(72));
            // The first bracket covers rank 1 and the second the next two ranks, so rank 3 still
            // gets gold and rank 4 gets nothing.
            var brackets = new Brackets((1, [new(RewardType.Mushrooms, 9), new(RewardType.Gold, 5)]), (2, [new(RewardType.Gold, 3)]));
            // Asks for the player by name with five ranks above him and two below. Nobody stands
            // above rank 1, so the client is shown ranks 1 to 3.
            var call = new Call(new GameServer(me.Realm), new GameRequest(me.World, "", "", ["0", Name, "5", "2"]), null, new WebRequest(""));
            string answer = $"circusrankingtotal{ranking.Write(call)}&circustotalrankingbrackets{brackets.Sizes}&circustotalrankingbracketsloot{brackets.Loot}";
            ResponseHandling.HandleResponse(Model, Response.Parse(answer, ""), false);

            var shown = Model.Ranking.CircusTotal;
            Assert.Equal((121, 1, Name), (ranking.Count, ranking.OwnRank, shown.GetRank(1)!.Name));
            Assert.True(shown.GetRank(3) != null && shown.GetRank(4) == null);
            Assert.Equal([brackets.PrizesOf(1), brackets.PrizesOf(3)], Model.Circus.TotalBrackets.Select(bracket => bracket.Rewards));
            Assert.Empty(brackets.PrizesOf(4));
        });
    }
}
