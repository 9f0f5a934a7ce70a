using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>All features as one game. After a change of the balance, read the story in the output: --logger "console;verbosity=detailed".</summary>
public class LifeTests(ITestOutputHelper output) : WithHero
{
    /// <summary>He comes back in December.</summary>
    const int Days = 250, DaysAway = 90;

    /// <summary>In percent: no source may bring more, and the second best no less.</summary>
    const int GreatestShare = 75, LeastSecondShare = 10;

    static readonly (int Day, int Least, int Most)[] pace = [(1, 10, 14), (7, 28, 36), (30, 54, 66), (100, 105, 130), (Days, 222, 245)];

    /// <summary>What takes an hour of a day or an event's days, and the least percentage of their gold and experience that it must bring.</summary>
    static readonly (string Source, double Least)[] worth =
        [("Arena", 4), ("Guard", 2), ("Circus", 6), ("Tournament", 4), ("WorldBoss", 4), ("TravelingDungeon", 6), ("Legendary", 2)];

    /// <summary>The menu's badges for what takes time or means. Not among them are those that this player never leaves standing.</summary>
    static IEnumerable<ConditionData> Badges => new[]
    {
        Rulesets.BlacksmithUpgrade, Rulesets.CityGuardNews, Rulesets.DailyTaskNews, Rulesets.DealerNews, Rulesets.DungeonNews, Rulesets.FortressNews,
        Rulesets.FortressUpgrade, Rulesets.GuildHasNews, Rulesets.GuildTournamentNews, Rulesets.MailNews, Rulesets.PetsNews, Rulesets.StableUpgrade,
        Rulesets.UnderworldNews, Rulesets.UnderworldUpgrade, Rulesets.WitchUpgrade, Rulesets.WorldBossImprovements,
    }.SelectMany(rules => rules.Conditions);

    /// <summary>What the world never deals to this warrior, who leaves no epic item lying in his backpack overnight.</summary>
    static readonly TaskType[] notForHim =
    [
        TaskType.AttributeDex, TaskType.AttributeInt, TaskType.UseToiletEpic, TaskType.MagicShopBuyDrinkPotionDex, TaskType.MagicShopBuyDrinkPotionInt,
    ];

    readonly HashSet<TaskKind> undealtTasks = [.. TaskKinds.All];
    readonly HashSet<TaskType> doneTasks = [];
    readonly HashSet<ConditionType> unseenBadges = [.. Badges.Select(badge => badge.Type)];

    [Fact]
    public void A_daily_player_meets_every_feature_within_250_days_and_lives_on_no_single_one()
    {
        var life = Live();

        output.WriteLine($"Level: {string.Join(", ", pace.Select(mark => $"{life.LevelOn(mark.Day)} on day {mark.Day}"))}");
        output.WriteLine($"Opened: {string.Join(", ", life.Openings.OrderBy(pair => pair.Value).Select(pair => $"{pair.Key} {pair.Value}"))}");
        CheckShares("Gold", life.Shares(courier => courier.Gold));
        CheckShares("Experience", life.Shares(courier => courier.Experience));
        CheckShares("Mushrooms", life.Shares(courier => courier.Mushrooms));
        output.WriteLine($"Of their days: {string.Join(", ", life.Paydays.Select(day => $"{day.Source} {day.Percent:0.#} %"))}");
        Assert.All(worth, feature => Assert.InRange(life.Paydays.Single(day => day.Source == feature.Source).Percent, feature.Least, GreatestShare));
        Assert.DoesNotContain(life.Openings, opening => opening.Value == null);
        Assert.All(pace, mark => Assert.InRange(life.LevelOn(mark.Day), mark.Least, mark.Most));
        Assert.Empty(unseenBadges);
        Assert.Equal(notForHim, undealtTasks.Select(kind => kind.Type).Order());
        Assert.Empty(TaskKinds.All.Select(kind => kind.Type).Except([.. Hero.Tally.Sums.Keys, .. doneTasks, .. notForHim]));
    }

    [Fact]
    public void Mushrooms_do_not_buy_the_first_days()
    {
        const int MostLevel = 6, MostGold = 20;
        Enter();
        Bless("level", Restrictions.DungeonsUnlockLevel);

        while (Hero.Dungeons.HasEnemy(Dungeon.Camp)) Do(new PlayerDungeonBattleRequest(DungeonType.TrainingCamp, true));

        Assert.InRange(Own.Level, Restrictions.DungeonsUnlockLevel, MostLevel);
        Assert.InRange(Purse.Coins, 0, MostGold * Resources.CoinsPerGold);
    }

    Biography Live()
    {
        var control = World.Control;
        control.GuidesNewcomers = control.GrantsAchievements = control.SendsPostUnasked = control.FollowsCalendar = true;
        Enter();
        var player = new DailyPlayer(Hero);
        var life = new Biography(player);
        for (int day = 1; day <= Days; day++)
        {
            LookAtTheClient();
            undealtTasks.RemoveWhere(kind => kind.Needs(Hero));
            player.LiveADay();
            life.NoteTheDay();
            if (Hero.Tasks.Daily is { } list) doneTasks.UnionWith(list.Errands.Where(errand => errand.IsDone).Select(errand => errand.Type));
            LookAtTheClient();
            player.Sleep();
        }
        // Only now do the buildings run full.
        player.Wait(DaysAway * Balance.Day);
        LookAtTheClient();
        undealtTasks.RemoveWhere(kind => kind.Needs(Hero));
        player.LiveADay();
        return life;
    }

    /// <summary>Stores the world and tells the client all that has changed. A number that overflows on either side would not arrive as it left.</summary>
    void LookAtTheClient()
    {
        Do(new PollRequest());
        var me = Hero;
        Assert.Equal((me.Character.Level, me.Character.Experience, me.Figures.Basis[0]), (Own.Level, Own.XP, Own.Stats.Strength));
        Assert.Equal((me.Purse.Coins, me.Purse.Wood, me.Purse.Souls), (Purse.Coins, Purse.Wood, Purse.Souls));
        Assert.All([me.Purse.Coins, me.Purse.Mushrooms, me.Purse.Wood, me.Purse.Stone, me.Purse.Souls, me.Figures.Life], number => Assert.True(number >= 0));
        Assert.True(double.IsFinite(me.Manager.MoneyEver));
        unseenBadges.ExceptWith(Badges.Where(badge => badge.Fulfilled).Select(badge => badge.Type));
    }

    void CheckShares(string goods, (string Source, double Percent)[] shares)
    {
        output.WriteLine($"{goods}: {string.Join(", ", shares.Select(share => $"{share.Source} {share.Percent:0.#} %"))}");
        Assert.True(shares is [{ Percent: <= GreatestShare }, { Percent: >= LeastSecondShare }, ..], $"{goods}: {shares[0]}, {shares[1]}");
    }
}
