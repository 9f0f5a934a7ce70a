namespace KestroGames.PracticeWorld;

/// <summary>Every number that makes the game quick or slow, cheap or dear.</summary>
static class Balance
{
    public const int Minute = 60, Hour = 3600, Day = 86_400;

    public const long FirstCoins = 100, FirstMushrooms = 15, FirstHonor = 100;

    /// <summary>Experience from a level to the next.</summary>
    public static long ExperienceFor(int level) => (long)(10 * Math.Pow(level, 2.4)) + 20;
}
