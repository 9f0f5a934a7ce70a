/*
 * Rerolls the tournament shop, which the command calls the merchant.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentShopRerollRequest() : ARequest("GroupTournamentMerchantReroll");
