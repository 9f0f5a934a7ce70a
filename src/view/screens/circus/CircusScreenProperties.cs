namespace KestroGames.Varnquist.View.Screens;

/// <param name="State">For the ranking in landscape, whom the ring beside it shows.</param>
public sealed record CircusScreenProperties(CircusScreenState State) : IScreenProperties;
