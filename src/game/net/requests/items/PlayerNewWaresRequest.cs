namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerNewWaresRequest(ShopType store, bool skipByAd) : ARequest("PlayerNewWares", store, skipByAd ? 2 : 1);
