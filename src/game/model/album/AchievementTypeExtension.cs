namespace KestroGames.Varnquist.ScrapbooksModel;

public static class AchievementTypeExtension
{
    /// <summary>The achievement's place in the server's list.</summary>
    public static int ToIndex(this AchievementType type) => (int)type - 1;
}
