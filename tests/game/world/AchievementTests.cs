/*
 * Checks achievements, the album, the kinds of tasks and the rewards for days spent or missed.
 * Tests with a hero change the world through World.Control, which the client's model learns of
 * with the next request, so a poll or a login stands between a blessing and a look at the model.
 * Other tests enter no world and compare whole tables, to show that nothing in the album or among
 * the tasks is out of reach.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class AchievementTests : WorldClient
{
    [Fact]
    public void An_achievement_is_announced_once_and_raises_the_attributes()
    {
        var announced = new List<int>();
        Enter();
        EventBus.Instance.OnAchievementUnlockedEvent += announced.Add;
        World.Control.Bless("level", 18);
        Do(new PlayerPollScrapbookRequest());
        // Read after the poll that brings level 18 into the model, so that the later difference
        // comes from achievements alone. Each announced one adds 5: three of them would add 15.
        long before = Model.Players.Own.Stats.Strength;

        World.Control.GrantsAchievements = true;
        Do(new PlayerPollScrapbookRequest());
        // Repeated on purpose, since a second announcement would make the Single below fail.
        Do(new PlayerPollScrapbookRequest());
        Assert.Single(announced, id => id == (int)AchievementType.LevelFinally18);
        Assert.False(Model.Achievements.IsFinished(AchievementType.LevelHero));
        Assert.Equal(before + 5 * announced.Count, Model.Players.Own.Stats.Strength);
    }

    [Fact]
    public void The_album_can_be_filled_because_a_raid_counts_for_those_who_went_along()
    {
        Enter();
        foreach (var (word, number) in new[] { ("level", 160), ("gold", 900_000_000), ("guild", 1), ("guildrank", 2), ("guilddays", 1), ("guildraids", 0) })
            World.Control.Bless(word, number);
        Do(new GroupRaidDeclareRequest());
        Do(new GroupReadyAttackRequest());
        // Lets an hour pass after the declaration, and the poll then brings the outcome of the
        // raid.
        World.Control.Bless("time", 3600);
        Do(new PollRequest());
        int firstOfTheRaids = ScrapbookHelper.CollectionEncyclopedia.ChapterRanges[ScrapbookChapterType.MonsterRaid].StartIndex;
        Assert.Contains(firstOfTheRaids, World.Control.With(me => me.Album.Found));
    }

    [Fact]
    public void Every_monster_of_the_album_can_be_met()
    {
        // Floors are counted from 0 up to one less than the dungeon has.
        var dwellers = DungeonKeys.All.SelectMany(key => Enumerable.Range(0, key.Opens.Floors).Select(key.Opens.MonsterOn));
        var ofGuilds = Enumerable.Range(0, Guild.RaidMax).Select(Clash.RaidMonsterAfter).Concat(Enumerable.Range(Beasts.FirstDemon, Lair.Demons));
        int[] met = [.. Bestiary.Quest, .. dwellers, .. ofGuilds];
        // Monsters without a place in the album yield null and are dropped by OfType. The places
        // left over are turned back into monster numbers, so a failure names the monsters that are
        // missing.
        Assert.Empty(PlacesOf(items: false).Except(met.Select(AlbumPlaces.OfMonster).OfType<int>()).Select(MonsterScrapbookVolume.GetMonsterID));
    }

    [Fact]
    public void Within_a_year_every_item_of_the_album_is_worn_by_some_stranger()
    {
        Enter();
        var missing = PlacesOf(items: true).ToHashSet();
        for (int week = 0; week < 52 && missing.Count > 0; week++)
        {
            // Empty slots drop out through OfType, and ToArray finishes the query while With still
            // has the hero at hand.
            var worn = World.Control.With(me => me.Realm.Population(me.World).All.SelectMany(stranger => stranger.Worn).OfType<Item>().ToArray());
            missing.ExceptWith(worn.Select(AlbumPlaces.OfItem).OfType<int>());
            World.Control.Bless("day", 7);
        }
        Assert.Empty(missing);
    }

    /// <summary>
    /// Except keeps the order of the enumeration, so the two kinds without a dealer are expected in
    /// just this order.
    /// </summary>
    [Fact]
    public void Every_kind_of_task_is_dealt_but_a_journey_to_the_place_that_does_not_exist() =>
        Assert.Equal([TaskType.None, AdventureWon.TaskFor(8)], Enum.GetValues<TaskType>().Except(TaskKinds.All.Select(kind => kind.Type)));

    /// <summary>
    /// Two days away are too short for the frame and three are enough.
    /// </summary>
    [Theory, InlineData(2, false), InlineData(3, true)]
    public void A_long_vacation_earns_a_frame(int days, bool isEarned)
    {
        Enter();
        World.Control.Bless("timemachine", 1000);
        Do(new VacationStartRequest());
        World.Control.Bless("time", days * Balance.Day);
        Login();
        Assert.Equal(isEarned, World.Control.With(me => me.Settings.Frames.ContainsKey(FrameType.Zen)));
    }

    [Fact]
    public void A_day_away_ends_a_row_of_days()
    {
        Enter();
        // Pairs of days passed and the count expected then. The day of entry counts as 1, so
        // single steps lead to 2 and 3, and a step of two days starts again at 1.
        foreach (var (days, running) in new[] { (1, 2), (1, 3), (2, 1) })
        {
            World.Control.Bless("day", days);
            Do(new PlayerPollScrapbookRequest());
            Assert.Equal(running, Model.Achievements.GetStatus(AchievementType.ForSevenDays));
        }
    }

    static IEnumerable<int> PlacesOf(bool items) =>
        ScrapbookHelper.CollectionEncyclopedia.ChapterRanges.Where(chapter => chapter.Key.IsItem() == items).SelectMany(chapter => chapter.Value.GetIndices());
}
