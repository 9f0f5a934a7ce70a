namespace KestroGames.Varnquist.View.Screens;

/// <param name="FortressScreen">The screen behind the dialog, whose store bars it borrows when upright.</param>
public sealed record FortressSecretResourceDepotScreenProperties(FortressScreen? FortressScreen) : IScreenProperties;
