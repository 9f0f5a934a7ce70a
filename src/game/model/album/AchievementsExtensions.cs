namespace KestroGames.Varnquist.ScrapbooksModel;

public static class AchievementsExtensions
{
    public static int AmountOfAchievements(this Achievements achievements) => 105; // shell
}
