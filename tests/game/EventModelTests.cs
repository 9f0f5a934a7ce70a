/*
 * Sets times, ranks, points and collected flags on the event models and checks the answers they
 * derive. Phases follow from three time stamps and the current time, brackets from a rank and a
 * limit held beside the list. The cases sit on the borders, such as the last second of a phase,
 * points equal to the demand, arrays not yet filled or too short, and sums beyond the range of
 * their type.
 */
namespace KestroGames.Tests;

/// <summary>Circus, world boss, guild tournament and tasks: what is open, and what can be claimed.</summary>
public class EventModelTests : WithModel
{
    /// <summary>At the very end, the tournament is over and the other events are not.</summary>
    [Theory]
    [InlineData(0, true, false, true, false)]
    [InlineData(5, true, false, false, true)]
    [InlineData(6, false, true, false, true)]
    [InlineData(8, false, true, false, true)]
    [InlineData(9, false, false, false, false)]
    public void An_event_ends_and_can_then_be_claimed(int seconds, bool isActive, bool isClaim, bool isTournament, bool isTournamentClaim)
    {
        var circus = Model.Circus;
        var boss = Model.WorldBoss;
        var tournament = Model.GuildTournament;
        // Circus and boss still run in second 5, their EndTime, and can be claimed from 6 on; the
        // tournament is over at 5 and can be claimed in that same second. ClaimTime, second 8,
        // still belongs to the claim phase of all three.
        circus.StartTime = Now;
        circus.EndTime = Now + 5;
        circus.ClaimTime = Now + 8;
        boss.StartTime = Now;
        boss.EndTime = Now + 5;
        boss.ClaimTime = Now + 8;
        tournament.StartTime = Now;
        tournament.EndTime = Now + 5;
        tournament.ClaimTime = Now + 8;
        Clock.Advance(TimeSpan.FromSeconds(seconds));
        Assert.Equal((isActive, isClaim), (circus.IsActive, circus.IsInClaimPhase));
        Assert.Equal((isActive, isClaim), (boss.IsActive, boss.IsInClaimPhase));
        Assert.Equal((isTournament, isTournamentClaim), (tournament.IsActive, tournament.IsInClaimPhase));
        // A start of 0 means that no event is set. In the rows for 0 and 5 seconds the end has not
        // passed, so without this rule the circus would count as active.
        circus.StartTime = 0;
        Assert.False(circus.IsActive);
    }

    [Fact]
    public void Ranks_beyond_the_last_bracket_get_nothing()
    {
        EventBracket first = new(1, 1, 10), second = new(2, 11, 50);
        // Both lists hold the same brackets but have different limits, 40 and 50, so the limit
        // must be chosen by the list passed in. Rank 41 lies within 11 to 50 in both, yet gives
        // nothing for the daily list and the second bracket for the total one. Rank 0 gives
        // nothing either.
        Model.Circus.DailyBrackets.AddRange([first, second]);
        Model.Circus.TotalBrackets.AddRange([first, second]);
        Model.Circus.HighestDailyBracketRank = 40;
        Model.Circus.HighestTotalBracketRank = 50;
        EventBracket?[] expected = [null, first, second, null, second];
        Assert.Equal(expected, [
            .. new[] { 0, 10, 11, 41 }.Select(rank => Model.Circus.GetBracketOfRank(Model.Circus.DailyBrackets, rank)),
            Model.Circus.GetBracketOfRank(Model.Circus.TotalBrackets, 41),
        ]);

        Model.WorldBoss.AddInternationalBracket(second);
        Model.WorldBoss.InternationalRanking.MaxRank = 40;
        // Rank 50 fits the bracket and the value set here, but MaxRank is 40, and the stricter
        // limit holds.
        Model.WorldBoss.SetHighestInternationalBracket(50);
        Assert.Null(Model.WorldBoss.GetBracketOfRank(Model.WorldBoss.InternationalBrackets, 50));
        Assert.Equal(second, Model.WorldBoss.GetBracketOfRank(Model.WorldBoss.InternationalBrackets, 40));
    }

    /// <summary>
    /// Time left is rounded up, so 5 hours 20 minutes allow 6 hours, and 8 hours are the cap. Time
    /// already joined counts against the cap: 8 less 1.5 leaves 6.5, of which 6 whole hours can be
    /// added.
    /// </summary>
    [Theory]
    [InlineData(5 * 3600 + 1200, 0, 6)]
    [InlineData(12 * 3600, 0, 8)]
    [InlineData(12 * 3600, 5400, 6)]
    public void The_world_boss_is_joined_for_hours(int eventSecondsLeft, int joinedSecondsLeft, int expected) =>
        Assert.Equal(expected, WorldBoss.GetMaxJoinHours(eventSecondsLeft, joinedSecondsLeft));

    [Fact]
    public void The_catapult_runs_down_only_while_the_character_is_there()
    {
        var boss = Model.WorldBoss;
        boss.CatapultDuration = 3600;
        boss.CatapultEndTimeStamp = Now + 100;
        // Before joining, the end stamp is ignored and the full CatapultDuration is reported. A
        // JoinedEnd in the future is what marks the character as joined, and from then on the
        // stamp counts: 100 seconds.
        Assert.Equal((false, 0, 3600), (boss.IsJoinedToBattle, boss.JoinedSecondsLeft, boss.CatapultSecondsLeft));
        boss.JoinedEnd = Now + 50;
        Assert.Equal((true, 50, 100), (boss.IsJoinedToBattle, boss.JoinedSecondsLeft, boss.CatapultSecondsLeft));
    }

    [Fact]
    public void Tournament_chests_are_counted_by_type()
    {
        var tournament = Model.GuildTournament;
        // With no arrays filled the three methods answer 0, so they can be called before the data
        // is there.
        Assert.Equal((0, 0, 0), (tournament.GetPointsRequiredForDailyReward(1), tournament.GetCollectedChestCounts(3, 0), tournament.GetChestType(1)));
        tournament.ChestRequiredPoints = [10, 20, 30, 40];
        tournament.ChestType = [0, 1, 0, 2];
        // Rewards are numbered from 1: 1 gives the first entry, 10. Zero gives 0, and 9, past the
        // four entries, gives the last, 40.
        Assert.Equal([0, 10, 40], new[] { 0, 1, 9 }.Select(tournament.GetPointsRequiredForDailyReward));
        // Among the first three chests, type 0 occurs twice and type 1 once; the one chest of type
        // 2 is the fourth and does not count yet.
        Assert.Equal([2, 1, 0], new[] { 0, 1, 2 }.Select(type => tournament.GetCollectedChestCounts(3, type)));
        // Chest numbers start at 1 too, so 2 reads the second entry, and 9 falls back to the last.
        Assert.Equal([0, 1, 2], new[] { 0, 2, 9 }.Select(tournament.GetChestType));
    }

    /// <summary>
    /// A member counts once the waiting time is over and no lock is set. The third row is a lock
    /// without an end: it reports 0 seconds left but still blocks, so the seconds alone do not tell
    /// whether a member is locked.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 0, false, 0)]
    [InlineData(0, 0, 0, true, 0)]
    [InlineData(0, 1, 0, false, 0)]
    [InlineData(0, 1, 20, false, 20)]
    public void A_member_contributes_unless_new_or_locked(int wait, int lockStatus, int lockedFor, bool contributes, int lockLeft)
    {
        // The raw level 10_012 must come out as 12.
        var member = new GuildTournamentMember(1, 5, Now + wait, "Ann", 100, 40, 10_012, lockStatus, lockedFor == 0 ? 0 : Now + lockedFor);
        Assert.Equal((12, contributes, lockLeft), (member.CurrentLevel, member.GuildTournamentDoesContribute, member.AccountLockSecondsRemaining));
    }

    [Fact]
    public void Sums_end_where_their_numbers_do()
    {
        // Sums stop at the limit of their type. Plain addition of two long.MaxValue would wrap to
        // -2, and the fruit total is an int although its parts are long.
        Model.Ressources.Fruits = [long.MaxValue, 1];
        for (int id = 1; id <= 2; id++) Model.GuildTournament.OwnGuildMembers.Add(new(id, long.MaxValue, 0, "Ann", 100, 40, 12, 0, 0));
        Assert.Equal((int.MaxValue, long.MaxValue), (Model.Ressources.TotalFruitCount, Model.GuildTournament.SumPointsEarnedByPlayers));
    }

    [Fact]
    public void Guild_fights_are_missing_from_a_short_daily_reward()
    {
        // Each value equals its position counted from 1, so an expected number names the place it
        // was read from.
        long[] values = Enumerable.Range(1, 14).Select(i => (long)i).ToArray();
        var whole = new GuildTournamentDailyReward(values);
        Assert.Equal((11, 14), (whole.RaidsWonYesterday, whole.GoldReceived));
        // Ten values end before the guild fights. What is missing reads -1, which differs from a
        // real 0, while the five resources at positions 6 to 10 are still complete.
        var bare = new GuildTournamentDailyReward(values[..10]);
        Assert.Equal((10, -1, -1), (bare.Metal, bare.RaidsWonYesterday, bare.GoldReceived));
        Assert.Equal([(RewardType.Gold, 6), (RewardType.Wood, 7), (RewardType.Stone, 8), (RewardType.Arcane, 9), (RewardType.Metal, 10)],
            bare.ToRewardList().Select(reward => (reward.Type, (int)reward.Amount)));
    }

    [Fact]
    public void A_chest_of_tasks_can_be_claimed_once()
    {
        var tasks = Model.DailyTasks;
        // The chests for 20 and 40 are reached but collected, so the next one is 60: 60 - 45
        // leaves 15, and nothing can be claimed.
        tasks.DailyTaskRewardPreview.AddRange([new() { Required = 20, Collected = true }, new() { Required = 40, Collected = true }, new() { Required = 60 }]);
        tasks.CurrentPointsDaily = 45;
        Assert.Equal((15, false), (tasks.GetPointsNeededForNextReward(true), tasks.IsDailyTaskRewardClaimable()));
        tasks.CurrentPointsDaily = 60;
        Assert.Equal((0, true), (tasks.GetPointsNeededForNextReward(true), tasks.IsDailyTaskRewardClaimable()));

        // Once the daily chests are collected, a claim can come from the event tasks alone. This
        // is what lets the tutorial step below switch IsRewardClaimable off.
        tasks.DailyTaskRewardPreview[2].Collected = true;
        tasks.EventTaskRewardPreview.Add(new() { Required = 1 });
        tasks.CurrentPointsEvent = 1;
        Assert.True(tasks.IsRewardClaimable);
        Model.Players.Own.TutorialProgress = TutorialStep.ExpeditionsEndScore;
        Assert.Equal((true, false), (tasks.EventIsBlockedByTutorial, tasks.IsRewardClaimable));
    }
}
