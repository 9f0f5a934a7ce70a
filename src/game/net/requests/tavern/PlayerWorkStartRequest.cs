/*
 * Starts work for the given number of hours, sent unchanged.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerWorkStartRequest(int hours) : ARequest("PlayerWorkStart", hours);
