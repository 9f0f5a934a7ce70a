namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way to the mushroom dealer, with a catalog that is at most a minute old.</summary>
public sealed class OpenDealerCommand : AUIAction
{
    const int CatalogSeconds = 60;

    Payment Payment => GameModel.Payment;

    bool HasFreshCatalog => Payment is { ForceCatalogUpdate: false, HasPackages: true, IAPCatalog: { } info }
        && UnixTimestamp.UtcSeconds - info.catalog.timestampGenerated < CatalogSeconds;

    /// <summary>What a purchase came to is told over the shop, which is shown anew meanwhile.</summary>
    static bool IsReadOverShop => screenManager.CurrentScreenType == ScreenType.InAppPurchase && OpeningRequests.IsNoticeOpen;

    [Opens(NavigationSection.Dealer)]
    static ACommand FromMenu() => new OpenDealerCommand();

    protected override void DoExecute()
    {
        if (BetaHelper.IsBeta) Tell(new() { Title = GameModel.Config.beta_no_dealer_title, Message = GameModel.Config.beta_no_dealer });
        else if (DeviceStore.Products.Count == 0) Tell(new() { TitelTextID = "retrieving_payment_info_title", ContentTextID = "retrieving_payment_info_text" });
        else
        {
            var uncover = IsReadOverShop ? () => { } : LoadingScreen.Cover();
            if (HasFreshCatalog) OpenShop();
            else FetchCatalog(uncover);
        }
    }

    /// <summary>Until a new one has arrived the old one counts as stale. A player who has closed the cover or gone elsewhere is left there.</summary>
    void FetchCatalog(Action uncover)
    {
        var patience = LoadingScreen.Patience;
        var isAwaited = OpeningRequests.WatchLatest();
        Payment.ForceCatalogUpdate = Payment.HasPackages = false;
        bool arrived = false;
        new RequestPaymentCommand(() => arrived = true, ShowPaymentError)
        {
            Ended = _ =>
            {
                if (arrived && !patience.IsCancellationRequested && isAwaited()) OpenShop();
                else uncover();
            },
        }.Execute();
    }

    static void OpenShop() =>
        new OpenScreenAction<NullScreenProperties>(ScreenType.InAppPurchase, NullScreenProperties.Properties, position: ScreenPosition.Left).Execute();

    static void ShowPaymentError() => Tell(new() { TitelTextID = "error_malformed_response_title", ContentTextID = "error_malformed_response_text" });

    static void Tell(DialogScreenProperties notice) => new OpenDialogAction(notice, PopupType.Automatic).Execute();
}
