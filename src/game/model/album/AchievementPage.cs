namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A page of achievements, two to a row, with a row for the head of each chapter.</summary>
public sealed class AchievementPage
{
    public const int Rows = 6;
    public const int AchievementsPerRow = 2;

    /// <summary>The heads on the page.</summary>
    public List<ScrapbookChapterType> Chapters { get; } = [];

    /// <summary>What stands below each head.</summary>
    public List<List<AchievementType>> Achievements { get; } = [];

    public int CurrentRows => Chapters.Count + Achievements.Sum(list => (list.Count + AchievementsPerRow - 1) / AchievementsPerRow);
}
