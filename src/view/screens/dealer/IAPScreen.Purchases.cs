namespace KestroGames.Varnquist.View.Screens;

// From the click on an offer to the checkout, and what the player is told afterwards.
partial class IAPScreen
{
    /// <summary>The text IDs of what was chosen for purchases in the store, by what the game server calls it.</summary>
    readonly Dictionary<string, string> chosenNameIDs = [];

    void OnBasicOfferItemSelected(BasicOfferItem item)
    {
        Choose(item.Package.CheckoutID, item.TitleLocaKey);
        OpenCheckout(new(IAPType.BasicOffer, item.TitleLocaKey) { PaymentMethod = currentPaymentMethod, Package = item.Package });
    }

    void OnSpecialOfferItemSelected(SpecialOfferItem item)
    {
        var offer = item.SpecialOffer;
        if (offer.IsFree)
        {
            OpenCheckout(new(IAPType.SpecialOffer, offer.TitleLocaKey) { OkTextID = "claim", SpecialOffer = offer });
            return;
        }
        Choose(offer.ProductID, offer.TitleLocaKey);
        Payment.LastBoughStarterPack = offer.Id;
        OpenCheckout(new(IAPType.SpecialOffer, offer.TitleLocaKey) { SpecialOffer = offer, PaymentMethod = currentPaymentMethod, Package = offer.Package });
    }

    void OnBlackMarketOfferClicked(BlackMarketOfferItem item) =>
        OpenCheckout(new(IAPType.BlackMarket, item.Offer.TitleLocaKey) { BlackMarketOffer = item.Offer });

    void OnFrameOfferClicked(FrameOfferItem item) => OpenCheckout(new(IAPType.Frame, "golden_frame_pack"));

    void Choose(string checkoutID, string nameID) => (Payment.TransactionObserver.CheckoutID, chosenNameIDs[checkoutID]) = (checkoutID, nameID);

    static void OpenCheckout(IAPCheckoutDialogProperties checkout) =>
        new OpenDialogAction<IAPCheckoutDialogProperties>(ScreenType.InAppPurchaseDialog, checkout).Execute();

    static void CloseCheckout() => (screenManager.CurrentDialog as IAPCheckoutDialog)?.CloseDialog();

    /// <param name="itemName">A text ID; empty when the server confirms a purchase in the store.</param>
    void OnPurchaseSucceeded(string itemName)
    {
        CloseCheckout();
        EventBus.Instance.OnIsLoading(false, "");
        string nameID = itemName != "" ? itemName : chosenNameIDs.GetValueOrDefault(Payment.TransactionObserver.CheckedOutID, "");
        if (nameID != "") Celebrate("payment_success_title", "payment_success_text", LocaProvider.Localize(nameID).Colorize("#F0C042FF"));
    }

    void OnPurchaseFailed(bool showErrorDialog, bool cancelledByUser, string dialogTitle, string dialogText)
    {
        EventBus.Instance.OnIsLoading(false, "");
        if (!cancelledByUser) CloseCheckout();
        if (showErrorDialog) new OpenDialogAction(new() { TitelTextID = dialogTitle, ContentTextID = dialogText }, PopupType.Automatic).Execute();
    }

    void OnOfferwallSuccess() => Celebrate("offerwall_success_title", "offerwall_success_text");

    static void Celebrate(string titleID, string textID, params string[] values)
    {
        new OpenDialogAction(new() { TitelTextID = titleID, ContentTextID = textID, ContentTextValues = values }, PopupType.Automatic).Execute();
        SoundPlayer.LoadAndPlay("sounds/misc/sale", singleInstance: true, restartExisting: true);
        new OpenDealerCommand().Execute();
    }
}
