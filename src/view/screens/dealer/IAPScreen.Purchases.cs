namespace KestroGames.Varnquist.View.Screens;

// From the click on an offer to the checkout, and what the player is told afterwards.
partial class IAPScreen
{
    /// <summary>The name of what was last chosen for a purchase in the store.</summary>
    string itemBoughtNameID = "";

    void OnBasicOfferItemSelected(BasicOfferItem item)
    {
        (Payment.TransactionObserver.CheckoutID, itemBoughtNameID) = (item.Package.CheckoutID, item.TitleLocaKey);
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
        (Payment.TransactionObserver.CheckoutID, itemBoughtNameID, Payment.LastBoughStarterPack) = (offer.ProductID, offer.TitleLocaKey, offer.Id);
        OpenCheckout(new(IAPType.SpecialOffer, offer.TitleLocaKey) { SpecialOffer = offer, PaymentMethod = currentPaymentMethod, Package = offer.Package });
    }

    void OnBlackMarketOfferClicked(BlackMarketOfferItem item) =>
        OpenCheckout(new(IAPType.BlackMarket, item.Offer.TitleLocaKey) { BlackMarketOffer = item.Offer });

    void OnFrameOfferClicked(FrameOfferItem item) => OpenCheckout(new(IAPType.Frame, "golden_frame_pack"));

    static void OpenCheckout(IAPCheckoutDialogProperties checkout) =>
        new OpenDialogAction<IAPCheckoutDialogProperties>(ScreenType.InAppPurchaseDialog, checkout).Execute();

    static void CloseCheckout() => (screenManager.CurrentDialog as IAPCheckoutDialog)?.Close();

    /// <param name="itemName">A text ID; empty when the server confirms a purchase in the store.</param>
    void OnPurchaseSucceeded(string itemName)
    {
        CloseCheckout();
        EventBus.Instance.OnIsLoading(false, "");
        string nameID = itemName != "" ? itemName : itemBoughtNameID;
        if (nameID != "") Celebrate("payment_success_title", "payment_success_text", LocaProvider.Localize(nameID).Colorize("#F0C042FF"));
    }

    void OnPurchaseFailed(bool showErrorDialog, bool cancelledByUser, string dialogTitle, string dialogText)
    {
        EventBus.Instance.OnIsLoading(false, "");
        if (!cancelledByUser) CloseCheckout();
        if (showErrorDialog) DialogScreen.Open(dialogTitle, dialogText, PopupType.Automatic);
    }

    void OnOfferwallSuccess() => Celebrate("offerwall_success_title", "offerwall_success_text");

    static void Celebrate(string titleID, string textID, params string[] values)
    {
        DialogScreen.Open(titleID, textID, PopupType.Automatic, contentTextValues: values);
        SoundPlayer.LoadAndPlay("sounds/misc/sale", singleInstance: true, restartExisting: true);
        new OpenDealerCommand().Execute();
    }
}
