/*
 * Breaks off the work; the request carries no parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerWorkStopRequest() : ARequest("PlayerWorkStop");
