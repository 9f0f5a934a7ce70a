namespace KestroGames.PracticeWorld;

/// <summary>The sums of all counted deeds of a character's life.</summary>
sealed class Tally : Part
{
    public Dictionary<TaskType, long> Sums { get; set; } = [];

    public long Of(TaskType task) => Sums.GetValueOrDefault(task);

    public override void Hear(Deed deed)
    {
        if (deed is Counted(var task, var amount)) Sums[task] = Of(task) + amount;
    }
}

partial class Hero
{
    public Tally Tally => Part<Tally>();
}
