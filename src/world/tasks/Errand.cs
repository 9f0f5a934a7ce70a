namespace KestroGames.PracticeWorld;

/// <summary>A task that was handed out, and how far it is.</summary>
sealed record Errand(TaskType Type, long Required, int Points)
{
    public long Amount { get; set; }

    public bool IsDone => Amount >= Required;
}
