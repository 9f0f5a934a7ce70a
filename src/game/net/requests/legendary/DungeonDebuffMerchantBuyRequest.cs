namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonDebuffMerchantBuyRequest(DungeonBuffType debuffType, int keysReceived)
    : ARequest("IADungeonDebuffMerchantBuy", debuffType, keysReceived);
