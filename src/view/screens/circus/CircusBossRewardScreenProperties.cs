namespace KestroGames.Varnquist.View.Screens;

/// <param name="ReachedPercentage">How much of the director's life the fight took.</param>
public sealed record CircusBossRewardScreenProperties(int ReachedPercentage, bool ShowLevelUpAfterwards) : IScreenProperties;
