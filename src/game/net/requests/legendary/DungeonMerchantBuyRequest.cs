namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonMerchantBuyRequest(DungeonBuffType buff, int keyPrice)
    : ARequest("IADungeonMerchantBuy", buff, keyPrice);
