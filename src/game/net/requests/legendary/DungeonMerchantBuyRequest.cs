/*
 * Buys a buff from the dungeon merchant, sending the buff before its price in keys.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonMerchantBuyRequest(DungeonBuffType buffType, int keyPrice)
    : ARequest("IADungeonMerchantBuy", buffType, keyPrice);
