/*
 * Destroys a world boss upgrade; the request does not say which.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossUpgradeDestroyRequest() : ARequest("WorldBossUpgradeDestroy");
