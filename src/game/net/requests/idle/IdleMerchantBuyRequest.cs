namespace KestroGames.Varnquist.Network.Requests;

public sealed class IdleMerchantBuyRequest(int offerNumber, MerchantItemType item, long price)
    : ARequest("IdleMercantBuy", offerNumber, item, price);
