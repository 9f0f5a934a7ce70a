/*
 * Gives a unit upgrade's next level and its price.
 */
namespace KestroGames.Varnquist.UnderworldModel;

public sealed record UnderworldUpgradePrice(long NextLevel, long Gold, long Souls);
