/*
 * Sends the store protection poll, which takes no parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PollProtectStoresRequest() : ARequest("PollProtectStores");
