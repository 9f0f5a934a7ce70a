namespace KestroGames.Core.UI;

/// <summary>A sheet of a book. The first has no front, the last no back.</summary>
public sealed record Paper(SceneObject? Front, SceneObject? Back);
