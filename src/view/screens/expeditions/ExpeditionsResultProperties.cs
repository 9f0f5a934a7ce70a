/*
 * Tells ExpeditionsResultScreen what to pass to Celebrations when it closes.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record ExpeditionsResultProperties(bool ShowLevelUpAfterwards) : IScreenProperties;
