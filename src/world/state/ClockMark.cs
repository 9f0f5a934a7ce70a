namespace KestroGames.PracticeWorld;

/// <summary>How the <see cref="WorldClock"/> stood when something was last stored.</summary>
sealed record ClockMark(long Moment, long Skipped, long MadeUp);
