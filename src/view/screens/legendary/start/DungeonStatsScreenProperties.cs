namespace KestroGames.Varnquist.View.Screens;

/// <param name="PreviousScreenType">Where closing leads back to.</param>
public sealed record DungeonStatsScreenProperties(ScreenType PreviousScreenType) : IScreenProperties;
