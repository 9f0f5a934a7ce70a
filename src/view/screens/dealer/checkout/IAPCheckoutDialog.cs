/*
 * Shows the bill for a golden frame, a black market offer, a special offer or a plain mushroom
 * package, and starts the purchase. Properties decides both halves: OnOpenScreen picks the Setup
 * method that fills the bill, and OnOkClicked picks the way to buy. Free packs and black market
 * offers go through CheckOut, the frame has its own command, and what costs money goes to
 * BuyMushroomsCommand. Failures in CheckOut end in Fail.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The dealer's bill: what an offer holds, what it costs, and the button that buys it. The shop closes it when the purchase has ended.</summary>
public sealed class IAPCheckoutDialog : ADialogScreen<IAPCheckoutDialogProperties>
{
    [Bound] Image dealer = null!;
    [Bound] SceneObject mushroomPack = null!;
    [Bound] Image mushroomIcon = null!;
    [Bound] KestroText payoutAmount = null!;
    [Bound] List<IAPCheckoutItem> contentItems = [];
    [Bound] KestroText priceLabel = null!;

    /// <summary>The player has ordered what it is for, and waits.</summary>
    public bool IsOrdered { get; set; }

    public override ScreenType Type => ScreenType.InAppPurchaseDialog;

    /// <summary>
    /// Names the same portrait that OnOpenScreen fetches, so a new case belongs in Portrait, where
    /// both find it.
    /// </summary>
    public override ContentIdentifier[] PreloadList => [Portrait];

    /// <summary>
    /// The frame and the black market have fixed portraits. For the other types the tavern's
    /// current event and sale decide.
    /// </summary>
    ContentIdentifier Portrait => Properties.Type switch
    {
        IAPType.Frame => ContentIdentifierHelper.GetDealerCheckoutPortrait("goldenframe"),
        IAPType.BlackMarket => ContentIdentifierHelper.GetDealerCheckoutPortrait("blackmarket"),
        _ => ContentIdentifierHelper.GetDealerCheckoutPortrait(GameModel.Tavern.SpecialEvent, GameModel.Tavern.IsMushroomSale),
    };

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        IsOrdered = false;
        dealer.Sprite = ContentManager.GetContent<Sprite>(Portrait);
        mushroomPack.Active = false;
        // The Setup methods only switch parts on. Without this, rows of an earlier, longer bill
        // would stay visible.
        foreach (var row in contentItems) row.Object.Active = false;
        // Without a black market offer the comparison is with null and gives false, so free packs
        // and purchases for money pass false here.
        okButton!.ShowCost(Properties.Type == IAPType.Frame || Properties.BlackMarketOffer?.Cost.Type == OfferContentType.Mushrooms);
        if (Properties.Type == IAPType.Frame) SetupFrameContent();
        else if (Properties.BlackMarketOffer is { } offer) SetupBlackMarketContent(offer);
        else SetupPayedContent();
    }

    public override void OnCloseScreen()
    {
        base.OnCloseScreen();
        // Ends the loading state that OnOkClicked starts for a purchase with money. It is sent for
        // the other bills too.
        EventBus.Instance.OnIsLoading(false, "");
    }

    public override void OnOkClicked()
    {
        IsOrdered = true;
        // The first match wins. A special offer that is not free falls through to the last case,
        // which needs both the payment method and the package.
        switch (Properties)
        {
            case { BlackMarketOffer: { } offer }: CheckOut(offer.ProductID, offer.TitleLocaKey); break;
            case { SpecialOffer: { IsFree: true } offer }: CheckOut(offer.ProductID, offer.TitleLocaKey); break;
            case { Type: IAPType.Frame }: Send(okButton!, new BuyGoldenFrameCommand(OnFrameBoughtSuccess)); break;
            case { PaymentMethod: { } method, Package: { } package }:
                EventBus.Instance.OnIsLoading(true, "payment_in_progress");
                new BuyMushroomsCommand(method, package.Mushrooms).Execute();
                break;
        }
    }

    void SetupFrameContent()
    {
        // The picture starts empty, because the frame's sprite comes through the callback below.
        ShowSingle(null, LocaProvider.Localize("golden_profile"));
        priceLabel.Text = IAPLocaHelper.GetOfferResourcePrice(new(OfferContentType.Mushrooms, (int)Costs.GoldFrameCost));
        FrameSpriteHelper.GetFrameSprite((int)FrameType.Gold, frame =>
        {
            // The sprite may arrive when the dialog already shows another offer, whose icon it
            // must not replace.
            if (Properties.Type == IAPType.Frame) mushroomIcon.Sprite = frame;
        });
    }

    void SetupBlackMarketContent(BlackMarketOffer offer)
    {
        ShowSingle(IAPIconHelper.GetIcon(offer.Content.Type, isPortraitVersion: true), offer.Content.Amount.ToNumberString());
        priceLabel.Text = IAPLocaHelper.GetOfferResourcePrice(offer.Cost);
    }

    void SetupPayedContent()
    {
        // A price needs both the package and the currency. If either is missing, the label says
        // that the offer is free.
        if (Properties is { Package: { } package, PaymentMethod: { } method }) IAPLocaHelper.GetPriceString(priceLabel, package.Price, method.CurrencyCode);
        else priceLabel.Text = LocaProvider.Localize("free");
        if (Properties.SpecialOffer is not { } offer)
        {
            // Without a special offer this is a plain package, so Package must be set. The amount
            // shown includes the bonus.
            ShowSingle(IconProvider.MushroomBig, Properties.Package!.MushroomsWithBonus.ToNumberString());
            return;
        }
        // Zip ends with the shorter list. Two things on three rows fill the first two, and the
        // third stays hidden as OnOpenScreen left it.
        foreach (var (row, (type, amount)) in contentItems.Zip(offer.Content))
        {
            row.Object.Active = true;
            row.Setup(type, amount, CanClaim(type));
        }
    }

    /// <summary>
    /// The layout with one picture and one amount, shared by the frame, the black market and plain
    /// packages. Packs use the rows instead.
    /// </summary>
    void ShowSingle(Sprite? icon, string amount)
    {
        mushroomPack.Active = true;
        mushroomIcon.Sprite = icon;
        payoutAmount.Text = amount;
    }

    /// <summary>A second line where something would be replaced or finds no room.</summary>
    string CanClaim(OfferContentType type) => type switch
    {
        OfferContentType.Mount when GameModel.Players.Own.MountType is not (MountType.None or MountType.GriffinDragon) => Warning("mount_replace_warning"),
        OfferContentType.LifePotion when GameModel.Players.Own.OwnInventory.InventoryFull => Warning("inventory_space_needed"),
        _ => "",
    };

    /// <summary>
    /// The leading break puts the warning on its own line, since IAPCheckoutItem appends it
    /// directly to the amount.
    /// </summary>
    static string Warning(string textID) => $"<br><size=80%><color=#F0C042FF>{LocaProvider.Localize(textID)}</color></size>";

    /// <summary>For what costs no money. Whatever becomes of it, the catalog may be out of date.</summary>
    void CheckOut(string productID, string itemNameKey)
    {
        GameModel.Payment.ForceCatalogUpdate = true;
        // The two callbacks keep a refusal apart from a lost connection. After a network error the
        // outcome is not known, so the player gets the unconfirmed text and not the failed one.
        Send(okButton!, new ShopCheckoutRequest
        {
            Platform = PaymentPlatformID.Android,
            ProductID = productID,
            FreeOrPayedWithInGameCurrency = true,
            OnCheckoutRequestCompleted = response => OnFreeOrBlackMarketItemCheckoutResponse(response, itemNameKey),
            OnNetworkErrorResponseAction = () => Fail(TransactionObserver.UnconfirmedText),
        });
    }

    static void OnFreeOrBlackMarketItemCheckoutResponse(IAPCheckoutResponse? response, string itemNameKey)
    {
        // A missing response counts as a failure, just like one with success set to false.
        if (response is not { success: true })
        {
            Log.Error("Black market or free Purchase: Web request failed with response " + response?.message);
            Fail(TransactionObserver.FailedText);
            return;
        }
        Log.Info("Black market or free Purchase: Web request succeeded with response " + response.message);
        // Set before the event, so that its listeners already find the flag on.
        PollingSystem.WaitingForPaymentResponse = true;
        EventBus.Instance.OnPaymentSuccess(itemNameKey);
    }

    /// <summary>The shop is shown anew, so that it does not go on offering what is gone.</summary>
    static void Fail(string textID)
    {
        TransactionObserver.Fail(textID);
        // The shop is reopened only while it is the current screen, so a player who has gone
        // elsewhere is not pulled back.
        if (screenManager.CurrentScreenType == ScreenType.InAppPurchase) new OpenDealerCommand().Execute();
    }

    void OnFrameBoughtSuccess()
    {
        CloseDialog();
        var celebrate = new OpenFeatureUnlockedCommand(UnlockType.Frame, (int)FrameType.Gold, PopupType.Automatic);
        // With the shop in front, the celebration goes through its Tell, and the shop is opened
        // anew right after the celebration is started. On another screen the celebration starts at
        // once and the shop is left alone.
        if (screenManager.CurrentScreen is IAPScreen shop)
            shop.Tell(() =>
            {
                celebrate.Execute();
                new OpenDealerCommand().Execute();
            });
        else celebrate.Execute();
    }
}
