namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>Something of which the album counts how much was found.</summary>
public interface IScrapbookCountable
{
    int Total { get; }
    int Found { get; set; }
}
