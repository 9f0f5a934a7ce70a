namespace KestroGames.PracticeWorld;

/// <summary>How the <see cref="WorldClock"/> stood when something was last stored.</summary>
/// <param name="MadeUp">The seconds by which it was ahead of the date.</param>
sealed record ClockMark(long Moment, long Skipped, long MadeUp);
