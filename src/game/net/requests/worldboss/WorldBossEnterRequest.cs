/*
 * Enters the world boss event; the request has no parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossEnterRequest() : ARequest("WorldBossEnter");
