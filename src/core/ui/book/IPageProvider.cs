namespace KestroGames.Core.UI;

/// <summary>A sheet of a book. The first has no front, the last no back.</summary>
public sealed record Paper(SceneObject? Front, SceneObject? Back);

/// <summary>What a book shows.</summary>
public interface IPageProvider
{
    int Count { get; }
    Paper this[int index] { get; }

    /// <summary>Shows all pages.</summary>
    void Activate();

    void Deactivate();
}
