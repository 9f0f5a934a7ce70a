namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The places of a chapter in the server's list of flags.</summary>
public interface IScrapbookRange : IScrapbookCountable
{
    int StartIndex { get; }

    /// <summary>The places in the order of the album.</summary>
    IEnumerable<int> GetIndices();
}
