/*
 * Buys a beer; neither amount nor price is sent.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerBeerBuyRequest() : ARequest("PlayerBeerBuy");
