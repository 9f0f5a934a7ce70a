namespace KestroGames.Varnquist.View.Screens;

/// <param name="WorldType">The card to bring forward.</param>
/// <param name="IsUnlock">That card counts as newly opened.</param>
public sealed record DungeonsOverviewProperties(DungeonCardType WorldType, bool IsUnlock) : IScreenProperties;
