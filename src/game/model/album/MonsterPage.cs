/*
 * Carries monster ids for one chapter, with four places to a page.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

public sealed class MonsterPage(ScrapbookChapterType chapter) : AScrapbookPage<int>(chapter, MonstersPerPage)
{
    public const int MonstersPerPage = 4;

    public IReadOnlyList<int> Monsters => Entries;
}
