/*
 * Tells the gem screen how to open, and what follows the choice.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record DungeonGemOfFateScreenProperties(GemOfFateScreenState State, Action? OnGemOfFateSelected = null) : IScreenProperties;
