namespace KestroGames.PracticeWorld;

/// <summary>A kind of task that may be handed out.</summary>
/// <param name="Command">By which it is done. While the world does not serve that, the task is not dealt.</param>
/// <param name="Required">By the character's level.</param>
/// <param name="Events">The task events that prefer it.</param>
sealed record TaskKind(TaskType Type, string Command, Func<int, long> Required, params DailyTaskTierType[] Events)
{
    public TaskKind(TaskType type, string command, long required, params DailyTaskTierType[] events) : this(type, command, _ => required, events) { }

    /// <summary>What the character needs for it.</summary>
    public Func<Hero, bool> Needs { get; init; } = _ => true;

    public bool CostsMushrooms { get; init; }

    public bool IsPossible(Hero me) => PracticeWorld.Command.Find(Command) != null && Needs(me);

    public Errand Deal(Hero me, int points) => new(Type, Required(me.Character.Level), points);
}
