namespace KestroGames.Varnquist.View.Panels;

/// <summary>One answer to a question on the <see cref="PracticeSheet"/>.</summary>
/// <param name="Chosen">Runs once the question is gone.</param>
public sealed record PracticeChoice(string TextID, Action? Chosen = null);
