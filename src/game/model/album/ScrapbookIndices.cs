/*
 * Keeps the given places in their order; StartIndex is passed separately and not derived from
 * them.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>Places one by one.</summary>
public sealed class ScrapbookIndices(int startIndex, params int[] indices) : IScrapbookRange
{
    public int StartIndex => startIndex;
    public int Total => indices.Length;
    public int Found { get; set; }

    public IEnumerable<int> GetIndices() => indices;
}
