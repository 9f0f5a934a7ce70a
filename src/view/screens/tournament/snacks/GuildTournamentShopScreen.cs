namespace KestroGames.Varnquist.View.Screens;

/// <summary>The lift boy's trolley: three snacks, and the day's bonus on a chalk board.</summary>
public sealed class GuildTournamentShopScreen : ALiftFloorScreen
{
    [Bound] Image shopBackground = null!;
    [Bound] Image specialOfferDisplay = null!;
    [Bound] Image dailyBonusImage = null!;
    [Bound] KestroText dailyBonusText = null!;
    [Bound] List<GuildTournamentShopSnackItem> snackSelection = [];
    [Bound] KestroButton newGoodsButton = null!;

    public override ScreenType Type => ScreenType.GuildTournamentShop;

    public override void RegisterEvents()
    {
        base.RegisterEvents();
        Follow(GameModel.Players.Own, UpdateData);
    }

    public override void OnOpenScreen()
    {
        shopBackground.Sprite = LiftHelper.FrameSprites.ShopBackground;
        specialOfferDisplay.Sprite = LiftHelper.FrameSprites.SpecialOfferDisplay;
        foreach (var (slot, card) in snackSelection.Index()) card.Clicked = () => OnSnackClicked(slot);
        UpdateData();
    }

    protected override void UpdateData()
    {
        specialOfferDisplay.Object.Active = Tournament.BonusEffectPower > 0;
        specialOfferDisplay.Get<ToolTip>()!.GetValues = () => [Tournament.BonusEffectPower.ToNumberString()];
        dailyBonusImage.Sprite = GTSnackSprites.Loaded.GetSprite(Tournament.BonusEffectType);
        dailyBonusText.Text = Tournament.BonusEffectPower.ToPercentString();
        foreach (var (slot, card) in snackSelection.Index())
        {
            var offer = Tournament.SnackPurchaseData.ElementAtOrDefault(slot);
            card.Object.Active = offer.Snack.IsActive;
            card.SetSnack(offer, CanBuySnack(offer), ActiveSnackAmountMaxReached(offer));
        }
        activeSnack.Show(Tournament.ActiveSnack);
    }

    bool CanBuySnack(GuildTournamentSnackPurchaseData offer) => Tournament.Tickets >= offer.Cost || GameModel.Ressources.Mushrooms >= offer.Cost;

    bool ActiveSnackAmountMaxReached(GuildTournamentSnackPurchaseData offer) =>
        Tournament.ActiveSnack.Amount == GuildTournament.MaxActiveSnackAmount && Tournament.ActiveSnack.IsLike(offer.Snack);

    GuildTournamentSnackCurrency CurrencyFor(GuildTournamentSnackPurchaseData offer) =>
        Tournament.Tickets >= offer.Cost ? GuildTournamentSnackCurrency.Tickets : GuildTournamentSnackCurrency.Mushrooms;

    void OnSnackClicked(int slot)
    {
        var offer = Tournament.SnackPurchaseData[slot];
        if (!CanBuySnack(offer)) ShowFloatingTextError(slot, "floating_error_need_more_coins");
        else if (ActiveSnackAmountMaxReached(offer)) ShowFloatingTextError(slot, "error_skill_is_maxed_title");
        else Ask(slot, offer, CurrencyFor(offer));
    }

    void ShowFloatingTextError(int slot, string textID) =>
        FloatingTextManager.CreateLocalized(snackSelection[slot].Rect, textID)?.Text.Color = ColorProvider.FontColors.Error;

    void Ask(int slot, GuildTournamentSnackPurchaseData offer, GuildTournamentSnackCurrency currency) =>
        new OpenDialogAction<GuildTournamentShopPurchaseDialogProperties>(ScreenType.GuildTournamentShopPurchaseDialog, new(offer)
        {
            TitelTextID = "gt_shop_purchase_dialog_title",
            ContentTextID = GuildTournamentLocaHelper.GetSnackTitleTextID(offer.Snack.Type),
            OkTextID = "buy",
            OKAction = () => Buy(slot, offer, currency),
        }).Execute();

    /// <summary>Only what the dialog has shown is bought, and mushrooms are spent only if it has asked for them.</summary>
    void Buy(int slot, GuildTournamentSnackPurchaseData offer, GuildTournamentSnackCurrency shownCurrency)
    {
        if (Tournament.SnackPurchaseData.ElementAtOrDefault(slot) != offer) return;
        var currency = shownCurrency == GuildTournamentSnackCurrency.Tickets ? shownCurrency : CurrencyFor(offer);
        Send(snackSelection[slot].Button, new GroupTournamentShopBuyRequest(slot, offer.Snack.Type, offer.Cost, currency), response =>
        {
            if (response is { Success: true }) SoundPlayer.LoadAndPlay("sounds/misc/till");
        });
    }

    public void OnNewGoodsClicked() => Send(newGoodsButton, new GroupTournamentShopRerollRequest());
}
