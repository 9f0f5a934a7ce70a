namespace KestroGames.PracticeWorld;

/// <summary>A stretch of days with a second list of tasks. Times are seconds since 1970.</summary>
sealed record TaskEvent(DailyTaskTierType Type, long Start, long End);
