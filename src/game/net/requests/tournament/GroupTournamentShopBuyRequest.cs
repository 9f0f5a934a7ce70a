namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentShopBuyRequest(int slotIndex, GuildTournamentSnackType snack, long cost, GuildTournamentSnackCurrency currency)
    : ARequest("GroupTournamentMerchantBuy", slotIndex + 1, snack, cost, currency);
