/*
 * Lets books with different page types be filled from flags, counted, searched by chapter and
 * cleared.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A book of the album.</summary>
public interface IScrapbookVolume
{
    int Found { get; }
    int Total { get; }
    int GetStartPage(ScrapbookChapterType chapter);
    void GeneratePages(bool[] foundThings);
    void Clear();
}
