namespace KestroGames.PracticeWorld;

/// <summary>A kind of task that may be handed out.</summary>
/// <param name="Required">By the character's level.</param>
/// <param name="Events">The task events that prefer it.</param>
sealed record TaskKind(TaskType Type, Func<int, long> Required, params DailyTaskTierType[] Events)
{
    public TaskKind(TaskType type, long required, params DailyTaskTierType[] events) : this(type, _ => required, events) { }

    /// <summary>What the character needs for it.</summary>
    public Func<Hero, bool> Needs { get; init; } = _ => true;

    public bool CostsMushrooms { get; init; }

    public Errand Deal(Hero me, int points) => new(Type, Required(me.Character.Level), points);
}
