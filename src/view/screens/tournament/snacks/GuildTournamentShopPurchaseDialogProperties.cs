namespace KestroGames.Varnquist.View.Screens;

/// <param name="purchaseData">The offer as it was when it was clicked.</param>
public sealed class GuildTournamentShopPurchaseDialogProperties(GuildTournamentSnackPurchaseData purchaseData) : DialogScreenProperties
{
    public GuildTournamentSnackPurchaseData PurchaseData => purchaseData;
}
