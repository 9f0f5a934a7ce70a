/*
 * Shows what the dealer sells and keeps it in step with the payment catalog. Opening connects the
 * sections once, then ShowOffers notes the catalog in shown, picks a payment method and fills the
 * sections. A click on an offer leads to OpenCheckout, which compares shown with the current
 * catalog before it sells from it. Results come back through the EventBus; while a dialog is open
 * they wait in untold, and OnRefocusScreen tells one at a time. Once none is waiting, a newer
 * catalog makes it open the shop again.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The inside of Mister Mould's coat: packs, the black market, the golden frame and mushroom packages, above vouchers and the offer wall.</summary>
public sealed partial class IAPScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>
    /// Used for the payment lookup when the store cannot take payments or lists no products.
    /// </summary>
    const string DefaultCountry = "de";

    [Bound] Image lining = null!;
    [Bound] LocaText errorMessage = null!;
    [Bound] ScrollRect scroller = null!;
    [Bound] SpecialOffers specialOffersSection = null!;
    [Bound] BlackMarketOffers blackMarketOffersSection = null!;
    [Bound] FrameOffers frameOffersSection = null!;
    [Bound] BasicOffers basicOffersSection = null!;
    [Bound] SceneObject specialButtonsContainer = null!;
    [Bound] KestroButton voucherButton = null!;
    [Bound] KestroButton offerwallButton = null!;
    [Bound] Image voucherIcon = null!;
    [Bound] Image offerwallIcon = null!;

    bool isInitialized;
    /// <summary>
    /// Null until SetPaymentMethod has run, and again after a logout. The click handlers pass it on
    /// to the checkout.
    /// </summary>
    PaymentInfo? currentPaymentMethod;

    /// <summary>What the offers were made from. A newer one may come while the player looks at something else.</summary>
    IAPCatalogInfo? shown;

    public override ScreenType Type => ScreenType.InAppPurchase;
    public override NavigationSection NavigationSection => NavigationSection.Dealer;
    public override string AmbientSound => "mushroomdealer";

    /// <summary>
    /// Several offers may share a bundle, so the names are made distinct. The golden frame is
    /// loaded only while it is offered.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        OfferSprites.Identify<BasicOfferSprites>(),
        ContentIdentifierHelper.GetDealerCheckoutPortrait(GameModel.Tavern.SpecialEvent, GameModel.Tavern.IsMushroomSale),
        OfferSprites.Identify<SpecialOfferAnimationSprites>(),
        OfferSprites.Identify<SpecialOfferIcons>(),
        .. Payment.SpecialOffers.Select(offer => offer.AssetBundleName).Distinct().Select(OfferSprites.Identify<SpecialOfferSprites>),
        .. Payment.BlackMarketOffers.Select(offer => offer.AssetBundleName).Distinct().Select(OfferSprites.Identify<BlackmarketSprites>),
        .. GameModel.Players.Own.OfferGoldenFrame ? [ContentIdentifierHelper.GetGoldenFrameOffer()] : Array.Empty<ContentIdentifier>(),
    ];

    Payment Payment => GameModel.Payment;

    /// <summary>The code of the store's currency.</summary>
    static string CurrentCountry => DeviceStore.Service is { CanMakePayments: true, Products: [var first, ..] } ? first.CurrencyCode : DefaultCountry;

    bool ShowVoucherButton => GameModel.Config.payment.extras.coupons.api != "";

    /// <summary>
    /// Whatever is added to the EventBus here needs its counterpart in UnregisterEvents, or a
    /// result would reach this screen after it has left, and twice after the next registration.
    /// </summary>
    public override void RegisterEvents()
    {
        EventBus.Instance.PaymentSuccess += OnPurchaseSucceeded;
        EventBus.Instance.PaymentFailure += OnPurchaseFailed;
        EventBus.Instance.OfferwallSuccess += OnOfferwallSuccess;
        Follow(GameModel.Ressources, blackMarketOffersSection.OnResourcesChanged);
    }

    public override void UnregisterEvents()
    {
        EventBus.Instance.PaymentSuccess -= OnPurchaseSucceeded;
        EventBus.Instance.PaymentFailure -= OnPurchaseFailed;
        EventBus.Instance.OfferwallSuccess -= OnOfferwallSuccess;
    }

    public override void OnOpenScreen()
    {
        EventBus.Instance.OnIsLoading(false, "");
        Initialize();
        string look = ContentIdentifierHelper.GetDealerLook(GameModel.Server.GetDaytime(false), GameModel.Tavern.SpecialEvent, GameModel.Tavern.IsMushroomSale);
        lining.Sprite = Sprite.Named($"coat/lining/{look}");
        // Only when the screen is not upright is there room for the dealer himself beside his
        // offers.
        if (!ScreenManager.IsPortrait) OpenSubscreen(ScreenType.MushroomDealer, NullScreenProperties.Properties, ScreenPosition.Right);
        ShowOffers();
    }

    /// <summary>A guest cannot buy: he is led to an account first.</summary>
    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Missing character data counts as no guest and leads to Welcome. A guest who is not
        // logged in is shown the account information; one who is logged in gets the screen that
        // connects this character to the account.
        if (ACharacterPlayerPrefHandling.CurrentCharacterData is not { Unsaved: true } guest) Welcome();
        else if (!SsoManager.CurrentVQAccount.IsLoggedIn) new VQAccountShowInfoScreenAction(PopupType.Automatic, isNewPlayer: true).Execute();
        else
            Main.Post(new OpenScreenAction<VQAccountCharacterConnectScreenProperties>(
                ScreenType.VQAccountCharacterConnect, new() { SelectedCharacter = guest }).Execute);
    }

    public override void OnRefocusScreen()
    {
        // At most one of these happens per return. A waiting message goes before a newer catalog,
        // and HasPackages is false while a catalog is being fetched, so no second request starts
        // from here.
        if (GameModel.IsUnsaved()) OnCloseClicked();
        else if (untold.TryDequeue(out var tell)) tell();
        else if (Payment.HasPackages && shown != Payment.IAPCatalog) new OpenDealerCommand().Execute();
    }

    public override void OnCloseScreen()
    {
        // Messages not yet told are dropped, or they would appear at a later visit.
        untold.Clear();
        PollingSystem.WaitingForPaymentResponse = false;
        scroller.StopMovement();
        scroller.Content!.AnchoredPosition = Vector2.Zero;
    }

    public override void OnPlayerLogout()
    {
        currentPaymentMethod = null;
        // The names outlive the closing of the shop and are cleared only here, so a purchase
        // confirmed after reopening can still be named.
        chosenNameIDs.Clear();
    }

    /// <summary>Properties of its own, because the last dialog may still await its answer.</summary>
    public void OnVoucherClicked() => new OpenDialogAction<NullScreenProperties>(ScreenType.Voucher, new()).Execute();

    public void OnOfferwallClicked() => new ShowOfferWallCommand().Execute();

    protected override void OnUpdate() => GlintHelper.UpdateGlint(MaterialProvider.Glint);

    void Initialize()
    {
        // The screen can open many times. Subscribing again would run each click handler once more
        // per click.
        if (isInitialized) return;
        isInitialized = true;
        specialOffersSection.OfferItemSelected += OnSpecialOfferItemSelected;
        blackMarketOffersSection.OfferItemSelected += OnBlackMarketOfferClicked;
        frameOffersSection.OfferItemSelected += OnFrameOfferClicked;
        basicOffersSection.OfferItemSelected += OnBasicOfferItemSelected;
    }

    void ShowOffers()
    {
        // Noted before the sections are filled, because OnRefocusScreen and OpenCheckout take a
        // difference from Payment.IAPCatalog to mean that the offers are outdated.
        shown = Payment.IAPCatalog;
        string domain = GameModel.Server.CurrentServerDomain;
        errorMessage.Object.Active = false;
        SetSpecialButtons();
        blackMarketOffersSection.Setup(Payment.BlackMarketOffers);
        frameOffersSection.Setup(GameModel.Players.Own.OfferGoldenFrame);
        Log.Info("Mushroom dealer: Using country " + CurrentCountry);
        // A server ID of zero stands for an unknown world; then no payment method is looked up.
        if (Config.GetServerID(domain) == 0) ShowErrorMessage("cfg: unknown server ID for " + domain);
        else if (Payment.TryGetPaymentInfos(CurrentCountry, out var methods)) SetPaymentMethod(methods[0]);
        else
        {
            // This makes HasFreshCatalog fail, so the next OpenDealerCommand fetches a catalog
            // instead of reopening with this one.
            Payment.HasPackages = false;
            ShowErrorMessage("no payment info found");
        }
    }

    void SetPaymentMethod(PaymentInfo method)
    {
        currentPaymentMethod = method;
        var packages = method.GetPackages();
        // The packages belong to the chosen method, so each offer is linked anew, and before Setup
        // reads the offers. The checkout later takes its package from the offer.
        foreach (var offer in Payment.SpecialOffers) offer.LinkPaymentPackage(Payment.GetActiveStarterpack(packages, offer.ProductSKU));
        specialOffersSection.Setup(Payment.SpecialOffers, method.CurrencyCode);
        basicOffersSection.Setup(packages, method.CurrencyCode, Payment.BasicOfferBonusPercentage());
    }

    void ShowErrorMessage(string error)
    {
        errorMessage.ShowAsItIs($"{LocaProvider.Localize("error_sandbox_error_text")}\n({error})");
        errorMessage.Object.Active = true;
        // Must come after SetSpecialButtons, which turns the container on. The frame section is
        // left alone; OpenCheckout accepts a frame even without packages.
        specialButtonsContainer.Active = basicOffersSection.Object.Active = specialOffersSection.Object.Active = blackMarketOffersSection.Object.Active = false;
    }

    /// <summary>Before a world has started they only say so.</summary>
    void SetSpecialButtons()
    {
        var sprites = OfferSprites.Get<BasicOfferSprites>();
        voucherIcon.Sprite = sprites.VoucherButton;
        offerwallIcon.Sprite = sprites.OfferWallButton;
        // An error at an earlier opening may have hidden the container.
        specialButtonsContainer.Active = true;
        voucherButton.Object.Active = ShowVoucherButton;
        foreach (var button in new[] { voucherButton, offerwallButton })
        {
            button.Interactable = !GameModel.Server.IsPreLaunch;
            button.Get<ToolTip>()!.Enabled = GameModel.Server.IsPreLaunch;
        }
    }

    void Welcome()
    {
        new PlayGreetingVoiceAction("dealer", "dealer").Execute();
        // The greeting plays at every welcome, but the rest runs only for a new pack: with 6 seen
        // and 7 the latest, 7 is stored and the next visit stops here.
        if (Payment.SpecialOffers.Count == 0 || Payment.StarterPackSeen == Payment.GetLastStarterPackID()) return;
        Payment.StarterPackSeen = Payment.GetLastStarterPackID();
        PlayerPrefHandling.SetCurrentPlayerStarterPackSeen(GameModel, Payment.StarterPackSeen, savePrefs: true);
    }
}
