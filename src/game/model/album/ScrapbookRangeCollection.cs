/*
 * Sums over its chapters, looking each one up in the dictionary passed in; Total stays 0 until
 * Init has run.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A chapter made of other chapters.</summary>
public sealed class ScrapbookRangeCollection(params ScrapbookChapterType[] chapters) : IScrapbookCountable
{
    public IReadOnlyList<ScrapbookChapterType> Chapters => chapters;
    public int Total { get; private set; }
    public int Found { get; set; }

    internal void Init(IReadOnlyDictionary<ScrapbookChapterType, IScrapbookRange> ranges) =>
        Total = chapters.Sum(chapter => ranges.GetValueOrDefault(chapter)?.Total ?? 0);

    /// <summary>
    /// Reads the Found of each range, so the ranges must be counted first. A chapter without a
    /// range adds 0.
    /// </summary>
    internal void CountFound(IReadOnlyDictionary<ScrapbookChapterType, IScrapbookRange> ranges) =>
        Found = chapters.Sum(chapter => ranges.GetValueOrDefault(chapter)?.Found ?? 0);
}
