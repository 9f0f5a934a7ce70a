namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonDebuffMerchantBuyRequest(DungeonBuffType debuff, int keysReceived)
    : ARequest("IADungeonDebuffMerchantBuy", debuff, keysReceived);
