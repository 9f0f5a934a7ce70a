/*
 * Unlocks a world boss upgrade; neither slot nor price is sent.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossUpgradeUnlockRequest() : ARequest("WorldBossUpgradeUnlock");
