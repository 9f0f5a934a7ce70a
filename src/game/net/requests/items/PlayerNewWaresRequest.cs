namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerNewWaresRequest(ShopType shop, bool skipByAd) : ARequest("PlayerNewWares", shop, skipByAd ? 2 : 1);
