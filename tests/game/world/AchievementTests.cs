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
        long before = Model.Players.Own.Stats.Strength;

        World.Control.GrantsAchievements = true;
        Do(new PlayerPollScrapbookRequest());
        Do(new PlayerPollScrapbookRequest());
        Assert.Single(announced, id => id == (int)AchievementType.LevelFinally18);
        Assert.False(Model.Achievements.IsFinished(AchievementType.LevelHero));
        Assert.Equal(before + 5 * announced.Count, Model.Players.Own.Stats.Strength);
    }

    [Fact]
    public void Every_achievement_can_be_earned() =>
        Assert.DoesNotContain(PracticeWorld.Achievements.All, type => PracticeWorld.AchievementRules.Of(type) == null);

    [Fact]
    public void The_album_can_be_filled_because_a_raid_counts_for_those_who_went_along()
    {
        Enter();
        foreach (var (word, number) in new[] { ("level", 160), ("gold", 900_000_000), ("guild", 1), ("guildrank", 2), ("guilddays", 1), ("guildraids", 0) })
            World.Control.Bless(word, number);
        Do(new GroupRaidDeclareRequest());
        Do(new GroupReadyAttackRequest());
        World.Control.Bless("time", 3600);
        Do(new PollRequest());
        var firstOfTheRaids = ScrapbookHelper.CollectionEncyclopedia.ChapterRanges[ScrapbookChapterType.MonsterRaid].StartIndex;
        Assert.Contains(firstOfTheRaids, World.Control.With(me => me.Album.Found));
    }

    [Fact]
    public void A_day_away_ends_a_row_of_days()
    {
        Enter();
        foreach (var (days, running) in new[] { (1, 2), (1, 3), (2, 1) })
        {
            World.Control.Bless("day", days);
            Do(new PlayerPollScrapbookRequest());
            Assert.Equal(running, Model.Achievements.GetStatus(AchievementType.ForSevenDays));
        }
    }
}
