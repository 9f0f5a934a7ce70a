namespace KestroGames.PracticeWorld;

/// <summary>So many more of what a kind of task asks for.</summary>
sealed record Counted(TaskType Task, long Amount = 1) : Deed;
