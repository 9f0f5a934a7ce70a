/*
 * Tells the unit dialog which kind of guard to show.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record UnderworldUnitDialogScreenProperties(UnderworldUnitType UnderworldUnitType) : IScreenProperties;
