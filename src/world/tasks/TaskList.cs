namespace KestroGames.PracticeWorld;

/// <summary>The tasks of a day or of an event, and how many of their chests are open.</summary>
sealed class TaskList
{
    public const int Chests = 3, PointsPerChest = 3;

    public DailyTaskTierType Tier { get; set; }

    /// <summary>When another list takes its place.</summary>
    public long End { get; set; }

    /// <summary>The special ones stand last.</summary>
    public List<Errand> Errands { get; set; } = [];

    public int Opened { get; set; }

    public int Points => Errands.Where(errand => errand.IsDone).Sum(errand => errand.Points);

    /// <returns>How many tasks that has finished.</returns>
    public int Count(TaskType type, long amount)
    {
        var open = Errands.FindAll(errand => errand.Type == type && !errand.IsDone);
        foreach (var errand in open) errand.Amount = Math.Min(errand.Required, errand.Amount + amount);
        return open.Count(errand => errand.IsDone);
    }

    /// <summary>Takes back what was done for a task, unless it is finished.</summary>
    public void StartOver(TaskType type)
    {
        foreach (var errand in Errands.Where(errand => errand.Type == type && !errand.IsDone)) errand.Amount = 0;
    }

    /// <param name="chest">From 1.</param>
    public IEnumerable<Reward> Contents(Hero me, int chest)
    {
        int times = Tier is DailyTaskTierType.Daily or DailyTaskTierType.Tutorial ? 1 : 2;
        Reward[] rewards = chest switch
        {
            1 => [new(RewardType.Gold, me.CoinsFor(10))],
            2 => [new(RewardType.LuckyCoins, 10), new(RewardType.Hourglass, 1)],
            _ => [new(RewardType.XP, me.ExperienceFor(20) * me.Times(SpecialSubEvent.XP)), new(RewardType.Mushrooms, 1)],
        };
        return rewards.Select(reward => reward with { Amount = reward.Amount * times });
    }
}
