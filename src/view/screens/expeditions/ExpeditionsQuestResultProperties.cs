namespace KestroGames.Varnquist.View.Screens;

/// <param name="Points">0 or less after a failure.</param>
public sealed record ExpeditionsQuestResultProperties(bool Success, int Points) : IScreenProperties;
