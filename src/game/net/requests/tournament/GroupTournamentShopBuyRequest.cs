/*
 * Buys a tournament snack; slots count from 0 here but from 1 in the command, so slot 0 goes as 1.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentShopBuyRequest(int snackSlot, GuildTournamentSnackType type, long cost, GuildTournamentSnackCurrency currency)
    : ARequest("GroupTournamentMerchantBuy", snackSlot + 1, type, cost, currency);
