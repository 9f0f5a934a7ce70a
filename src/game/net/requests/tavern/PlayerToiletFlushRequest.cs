/*
 * Flushes the toilet; the command itself is spelled with a double t.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerToiletFlushRequest() : ARequest("PlayerToilettFlush");
