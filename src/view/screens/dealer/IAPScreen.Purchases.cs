namespace KestroGames.Varnquist.View.Screens;

// From the click on an offer to the checkout, and what the player is told afterwards.
partial class IAPScreen
{
    /// <summary>The text IDs of what was chosen for purchases in the store, by what the game server calls it.</summary>
    readonly Dictionary<string, string> chosenNameIDs = [];

    /// <summary>What the player is told, one by one, when he has closed what he is looking at.</summary>
    readonly Queue<Action> untold = [];

    static IAPCheckoutDialog? Bill => screenManager.CurrentDialog as IAPCheckoutDialog;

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
        // A pack is sold once.
        if (Payment.TransactionObserver.IsOnItsWay(offer.ProductID))
        {
            new OpenDialogAction(new() { TitelTextID = "payment_deferred_title", ContentTextID = "payment_deferred_text" }).Execute();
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

    /// <summary>What is still shown while the shop is fetched anew may be sold: then he waits for what there is.</summary>
    void OpenCheckout(IAPCheckoutDialogProperties checkout)
    {
        bool isOnOffer = checkout.Type == IAPType.Frame || (Payment is { HasPackages: true, ForceCatalogUpdate: false } && shown == Payment.IAPCatalog);
        if (isOnOffer) new OpenDialogAction<IAPCheckoutDialogProperties>(ScreenType.InAppPurchaseDialog, checkout).Execute();
        else new OpenDealerCommand().Execute();
    }

    static void CloseOrderedBill()
    {
        if (Bill is { IsOrdered: true } ordered) ordered.CloseDialog();
    }

    /// <summary>A purchase may end while the player is already looking at the next bill, or reading of the last one.</summary>
    internal void Tell(Action tell)
    {
        if (screenManager.CurrentDialog is IAPCheckoutDialog or DialogScreen) untold.Enqueue(tell);
        else tell();
    }

    /// <param name="itemName">A text ID; empty when the server confirms a purchase in the store.</param>
    void OnPurchaseSucceeded(string itemName)
    {
        CloseOrderedBill();
        EventBus.Instance.OnIsLoading(false, "");
        string nameID = itemName != "" ? itemName : chosenNameIDs.GetValueOrDefault(Payment.TransactionObserver.CheckedOutID, "");
        if (nameID != "") Tell(() => Celebrate("payment_success_title", "payment_success_text", LocaProvider.Localize(nameID).Colorize("#F0C042FF")));
    }

    void OnPurchaseFailed(bool showErrorDialog, bool cancelledByUser, string dialogTitle, string dialogText)
    {
        EventBus.Instance.OnIsLoading(false, "");
        if (!cancelledByUser) CloseOrderedBill();
        else Bill?.IsOrdered = false;
        if (showErrorDialog) Tell(new OpenDialogAction(new() { TitelTextID = dialogTitle, ContentTextID = dialogText }, PopupType.Automatic).Execute);
    }

    void OnOfferwallSuccess() => Tell(() => Celebrate("offerwall_success_title", "offerwall_success_text"));

    static void Celebrate(string titleID, string textID, params string[] values)
    {
        bool hidesNewLevel = screenManager.CurrentDialogType == ScreenType.LevelUp;
        new OpenDialogAction(new() { TitelTextID = titleID, ContentTextID = textID, ContentTextValues = values }, PopupType.Automatic).Execute();
        // A bought level comes with the same answer, and is celebrated once this has been read.
        if (hidesNewLevel)
            new OpenDialogAction<SpecialScreenProperties>(ScreenType.LevelUp, new() { SourceScreenType = ScreenType.InAppPurchase }, PopupType.Queueable)
                .Execute();
        SoundPlayer.LoadAndPlay("sounds/misc/sale", singleInstance: true, restartExisting: true);
        new OpenDealerCommand().Execute();
    }
}
