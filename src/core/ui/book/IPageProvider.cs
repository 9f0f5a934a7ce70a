namespace KestroGames.Core.UI;

/// <summary>What a book shows.</summary>
public interface IPageProvider
{
    int Count { get; }
    Paper this[int index] { get; }
}
