/*
 * Lets the player pick one of the merchant's offers and asks before buying it. Opening fills the
 * screen and clears the choice; later changes of the arena manager redraw the offers, and each
 * frame renews the countdown. Clicks and arrow keys meet in OnPackageClicked, which keeps the
 * chosen index, the highlights and the buy button in step. OnBuyClicked turns that choice into a
 * request and leaves the sending to the confirmation dialog.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The merchant's three offers for the arena manager.</summary>
public sealed class MerchantScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>
    /// Lies outside the list, so no button's place equals it and none is highlighted.
    /// </summary>
    const int NoOffer = -1;

    [Bound] Image merchantPortrait = null!;
    [Bound] LocaText pitchText = null!;
    [Bound] Image timerBackground = null!;
    [Bound] KestroText timerText = null!;
    [Bound] List<MerchantItemButton> merchantItems = [];
    [Bound] MetalPools materialPools = null!;
    [Bound] KestroButton buyButton = null!;

    int currentSelected = NoOffer;

    public override ScreenType Type => ScreenType.Merchant;
    public override NavigationSection NavigationSection => NavigationSection.IdleGame;
    public override ContentIdentifier[] PreloadList => [IdleGameShopSprites.Identifier];

    public override void RegisterEvents() => Follow(GameModel.ArenaManager, ShowOffers);

    public override void OnOpenScreen()
    {
        pitchText.TextID = "idle_game_merchant_pitch";
        merchantPortrait.Sprite = IdleGameShopSprites.Loaded.MerchantPortrait;
        timerBackground.Sprite = IdleGameShopSprites.Loaded.MerchantTimerBackground;
        ShowOffers();
        ShowTimer();
        // Drops a choice left from an earlier opening, so that nothing can be bought before an
        // offer is picked.
        OnPackageClicked(NoOffer);
    }

    void ShowOffers()
    {
        foreach (var (index, button) in merchantItems.Index()) button.Show(MerchantOffer.At(GameModel.ArenaManager, index), materialPools);
    }

    void ShowTimer() => timerText.Text = LocaProvider.Localize("idle_game_reset",
        "<br>" + TimeLocaHelper.LocalizeDuration(GameModel.ArenaManager.MerchantDuration, showMinuteZeros: true).MakeYellow());

    protected override void OnUpdate()
    {
        HandleInput();
        ShowTimer();
    }

    public void OnPackageClicked(int index)
    {
        currentSelected = index;
        buyButton.Interactable = MerchantOffer.At(GameModel.ArenaManager, index).Exists;
        foreach (var (place, button) in merchantItems.Index()) button.Selected = place == index;
    }

    /// <summary>The question takes the merchant's place; he comes back if it is cancelled.</summary>
    public void OnBuyClicked()
    {
        // The return key gets here without touching the button, so its state has to be asked
        // again.
        if (!buyButton.Interactable) return;
        var offer = MerchantOffer.At(GameModel.ArenaManager, currentSelected);
        // The request counts places from 1: the first offer, index 0, is sent as 1. Type and price
        // are read now, so a change of offers while the dialog is open does not alter what is
        // sent.
        var purchase = new IdleMerchantBuyRequest(currentSelected + 1, offer.Type, offer.Price);
        new OpenDialogAction(new()
        {
            TitelTextID = "idle_game_merchant",
            ContentTextID = "idle_game_upgrade_confirmation_text",
            ContentTextValues = offer.Names,
            OkTextID = "ok_paid_amount",
            OkTextValues = [offer.IsAffordable ? offer.Price.ToNumberString() : offer.Price.ToNumberString().MakeRed()],
            OkayOnlyIfToggleOn = !offer.IsAffordable,
            OKAction = purchase.Send,
            CancelAction = () => new OpenMerchantCommand().Execute(),
        }).Execute();
    }

    protected override void OnReturn() => OnBuyClicked();

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        // Adding the count before the remainder keeps it from going negative: with three offers,
        // left from 0 gives (0 + 3 - 1) % 3 = 2, the last one.
        if (Input.WentUp(Key.Left)) OnPackageClicked((currentSelected + merchantItems.Count - 1) % merchantItems.Count);
        else if (Input.WentUp(Key.Right)) OnPackageClicked((currentSelected + 1) % merchantItems.Count);
    }
}
