namespace KestroGames.PracticeWorld;

/// <summary>
/// Something that a character has done, beaten or gained. A command reports it once, and every part may listen: tasks, achievements, the
/// album. A feature whose deed no task counts derives a record of its own.
/// </summary>
abstract record Deed
{
    /// <summary>What it counts as, in the terms of the tasks.</summary>
    public virtual IEnumerable<Counted> Counts(Hero me) => [];
}

partial class Hero
{
    /// <summary>Tells every part of a deed, and then of all that it counts as.</summary>
    public void Report(Deed deed)
    {
        foreach (var part in Parts) part.Hear(deed);
        foreach (var (task, amount) in deed.Counts(this)) Report(task, amount);
    }

    /// <summary>Reports a deed that is merely counted. An amount below 1 is no deed.</summary>
    public void Report(TaskType task, long amount = 1)
    {
        if (amount > 0) Report(new Counted(task, amount));
    }
}
