/*
 * Carries the mode that the screen passes on when it opens the dungeon.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record PreTravelingDungeonScreenProperties(TravelingDungeonScreenMode ScreenMode) : IScreenProperties;
