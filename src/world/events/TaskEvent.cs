namespace KestroGames.PracticeWorld;

/// <summary>A stretch of days with a second list of tasks. Times are seconds since 1970.</summary>
/// <param name="StandIn">The kind for a character who lacks the feature that this one is about.</param>
sealed record TaskEvent(DailyTaskTierType Type, long Start, long End, DailyTaskTierType? StandIn = null);
