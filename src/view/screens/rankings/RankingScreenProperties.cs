namespace KestroGames.Varnquist.View.Screens;

/// <param name="Rank">Stands in the middle and is selected.</param>
/// <param name="ShowLureButton">The first hero is shown where he can be lured into the underworld.</param>
public sealed record RankingScreenProperties(RankingType RankingType, long Rank, bool ShowLureButton) : IScreenProperties;
