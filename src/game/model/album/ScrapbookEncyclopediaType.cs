/*
 * Keys for ScrapbookHelper.Encyclopedias; None has no entry there.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

public enum ScrapbookEncyclopediaType
{
    None = -1,
    Achievements = 0,
    Collection = 1,
    Legendaries = 2,
}
