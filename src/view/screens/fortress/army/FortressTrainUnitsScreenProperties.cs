/*
 * Carries the unit type that the training dialog is opened for.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record FortressTrainUnitsScreenProperties(UnitType UnitType) : IScreenProperties;
