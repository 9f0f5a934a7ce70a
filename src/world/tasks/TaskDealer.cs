namespace KestroGames.PracticeWorld;

/// <summary>Makes the lists of tasks, only from what the character can do today.</summary>
static class TaskDealer
{
    public const int SpecialTasks = 2;

    const int OrdinaryTasks = 6, EventTasks = 6, OrdinaryPoints = 1, SpecialPoints = 2;

    /// <summary>The special ones last, though the board shows them first. The guard ends up at its foot: his hour keeps the hero from all else.</summary>
    static readonly TaskType[] firstSteps =
    [
        TaskType.TrainingDungeonFight, TaskType.BuyWeapon, TaskType.AttributeNormal, TaskType.WheelTurnNormal, TaskType.CityGuardHours,
        TaskType.BuyMount, TaskType.ArenaFightWin,
    ];

    /// <summary>Only the special ones may cost mushrooms.</summary>
    public static TaskList ForToday(Hero me)
    {
        var possible = Shuffled(me);
        var ordinary = possible.Where(kind => !kind.CostsMushrooms).Take(OrdinaryTasks).ToArray();
        var special = possible.Except(ordinary).Take(SpecialTasks);
        return new()
        {
            Tier = DailyTaskTierType.Daily,
            End = me.Realm.Midnight,
            Errands = [.. ordinary.Select(kind => kind.Deal(me, OrdinaryPoints)), .. special.Select(kind => kind.Deal(me, SpecialPoints))],
        };
    }

    /// <summary>Where few of the event's own tasks are within the character's reach, others fill the list. With none he gets its stand-in.</summary>
    public static TaskList For(TaskEvent running, Hero me)
    {
        var possible = Shuffled(me);
        var tier = running.StandIn is { } standIn && !possible.Any(kind => kind.Events.Contains(running.Type)) ? standIn : running.Type;
        var chosen = possible.OrderByDescending(kind => kind.Events.Contains(tier)).ThenBy(kind => kind.CostsMushrooms).Take(EventTasks);
        return new() { Tier = tier, End = running.End, Errands = [.. chosen.Select(kind => kind.Deal(me, SpecialPoints))] };
    }

    /// <summary>What he has done before the board opened counts.</summary>
    public static TaskList ForBeginners(Hero me) => new()
    {
        Tier = DailyTaskTierType.Tutorial,
        End = long.MaxValue,
        Errands =
        [
            .. firstSteps.Select((type, i) =>
                new Errand(type, 1, i < firstSteps.Length - SpecialTasks ? OrdinaryPoints : SpecialPoints) { Amount = Math.Min(1, me.Tally.Of(type)) }),
        ],
    };

    static TaskKind[] Shuffled(Hero me)
    {
        var possible = TaskKinds.All.Where(kind => kind.Needs(me)).ToArray();
        me.Realm.Random.Shuffle(possible);
        return possible;
    }
}
