namespace KestroGames.Varnquist.View.Screens;

/// <param name="CurrentCircusState">Whom the choice is for.</param>
public sealed record CircusSelectionModeScreenProperties(CircusScreenState CurrentCircusState) : IScreenProperties;
