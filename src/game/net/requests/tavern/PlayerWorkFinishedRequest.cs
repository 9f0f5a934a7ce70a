/*
 * Reports the work as finished, without sending the hours again.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerWorkFinishedRequest() : ARequest("PlayerWorkFinished");
