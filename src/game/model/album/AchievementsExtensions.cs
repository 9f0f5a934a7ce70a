/*
 * Derives the number of achievements from the list's length: 211 values give (211 - 1) / 2 = 105.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

public static class AchievementsExtensions
{
    /// <summary>
    /// Used while the list is null.
    /// </summary>
    const int UntilTold = 105;

    /// <summary>How many achievements the server knows.</summary>
    public static int AmountOfAchievements(this Achievements achievements) => achievements.ListOfAchievements is { } list ? (list.Length - 1) / 2 : UntilTold;
}
