namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerGoldFrameBuyRequest() : ARequest("PlayerGoldFrameBuy");
