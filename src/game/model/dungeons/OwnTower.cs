/*
 * Gives the character's own tower its own type, adding nothing to Tower.
 */
namespace KestroGames.Varnquist.Models;

public sealed class OwnTower(GameModel root) : Tower(root);
