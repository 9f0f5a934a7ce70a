/*
 * Opens the toilet with a key, again under the double t spelling.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerToiletOpenWithKeyRequest() : ARequest("PlayerToilettOpenWithKey");
