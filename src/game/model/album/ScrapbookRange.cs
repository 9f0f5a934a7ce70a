/*
 * Describes an unbroken run by start and length: start 5 with 3 items yields 5, 6 and 7.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A run of places.</summary>
public sealed class ScrapbookRange(int startIndex, int itemCount) : IScrapbookRange
{
    public int StartIndex => startIndex;
    public int Total => itemCount;
    public int Found { get; set; }

    public IEnumerable<int> GetIndices() => Enumerable.Range(startIndex, itemCount);
}
