/*
 * Ties the next level to its cost in wood and stone.
 */
namespace KestroGames.Varnquist.FortressModel;

public readonly record struct UpgradePrice(long NextLevel, long Wood, long Stone);
