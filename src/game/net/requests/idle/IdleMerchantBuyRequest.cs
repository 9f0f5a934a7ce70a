namespace KestroGames.Varnquist.Network.Requests;

/// <param name="index">The offer, counted from 1.</param>
public sealed class IdleMerchantBuyRequest(int index, MerchantItemType itemType, long coins)
    : ARequest("IdleMercantBuy", index, itemType, coins);
