/*
 * Moves the player to another tower level at the world boss.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossChangeLevelRequest(WbTowerLevel towerLevel) : ARequest("WorldBossChangeLevel", towerLevel);
