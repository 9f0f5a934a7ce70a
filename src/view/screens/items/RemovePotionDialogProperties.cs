/*
 * Carries the potion a dialog is about as that screen's properties.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record RemovePotionDialogProperties(Potion Potion) : IScreenProperties;
