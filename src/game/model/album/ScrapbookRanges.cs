namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>Several runs of places, in the order in which they were added.</summary>
public sealed class ScrapbookRanges(int startIndex) : IScrapbookRange
{
    readonly List<int> indices = [];

    public int StartIndex => startIndex;
    public int Total => indices.Count;
    public int Found { get; set; }

    public ScrapbookRanges AddRange(int start, int itemCount)
    {
        indices.AddRange(Enumerable.Range(start, itemCount));
        return this;
    }

    public IEnumerable<int> GetIndices() => indices;
}
