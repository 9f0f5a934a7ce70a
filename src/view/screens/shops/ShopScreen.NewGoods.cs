/*
 * Runs the shop screen's button for exchanging all wares, paid with a mushroom or a video. Opening
 * the screen calls ResetNewGoodsButton, and each update calls UpdateNewGoodsButton, which compares
 * the present offer with shownOffer and rewrites the text only where they differ. A click acts on
 * shownOffer, asks first if an epic is on sale, then sends the purchase or turns to the video. A
 * watched video is found later by UpdateMobileVideoSkip, which polls the model. Both ways end in
 * OnNewGoodsReceived.
 */
namespace KestroGames.Varnquist.View.Screens;

// New goods, for a mushroom or for watching a video.
partial class ShopScreen
{
    enum NewGoodsButtonMode { None = 0, Mushroom = 1, TV = 2 }

    const int Price = 1;

    /// <summary>After special goods came, so that a hasty second click does not throw them away.</summary>
    const double NewGoodsDisableTime = 1.5;

    /// <summary>Values of the setting that says whether the player knows of videos in the shops.</summary>
    const int SwitchedOnSilently = 1, Told = 2;

    [Bound] KestroButton newGoodsButton = null!;
    [Bound] LocaText newGoodsButtonText = null!;

    readonly VideoClaim videoClaim = new();

    (NewGoodsButtonMode Mode, bool AwaitsVideo, bool CanPay) shownOffer;
    /// <summary>
    /// Measured on Time.Real; the button stays off until that clock gets here, and 0 means no hold.
    /// </summary>
    double heldUntil;

    PlacementType PlacementType => IsMagic ? PlacementType.RerollMagicShop : PlacementType.RerollWeaponShop;
    bool HasAnyEpics => IsMagic ? GameModel.MagicShop.HasAnyEpics : GameModel.WeaponShop.HasAnyEpics;
    /// <summary>
    /// True only for a reward of the shop that is open, so a video watched for the magic shop does
    /// nothing in the weapon shop.
    /// </summary>
    bool HasWatchedVideo => GameModel.TV.RewardedPlacement == PlacementType;

    bool CanWatchAd =>
        GameModel.Settings.TVInShopOn
            && (IsMagic ? GameModel.Players.Own.StoreSkipMagic : GameModel.Players.Own.StoreSkipWeapon) <= 0 && GameModel.TV.HasVideo();

    /// <summary>Asks first when something rare would be lost.</summary>
    public void OnNewGoodsClicked()
    {
        // The return key comes here through OnReturn as well, so a disabled button has to be
        // checked in code.
        if (!newGoodsButton.IsInteractable) return;
        // Goes by the offer last shown and not by CanWatchAd, so that a click does what the label
        // said even if a video has turned up since.
        bool byVideo = shownOffer.Mode == NewGoodsButtonMode.TV;
        Action reroll = byVideo ? WatchAd : BuyNewGoods;
        if (!HasAnyEpics)
        {
            reroll();
            return;
        }
        new OpenDialogAction(new()
        {
            TitelTextID = "shop_reroll_title",
            ContentTextID = "shop_reroll_text",
            OkTextID = byVideo ? "shop_reroll_button_tv" : "ok_paid_amount",
            OkTextValues = byVideo ? [] : [Price.ToNumberString()],
            ForceShowCancelButton = true,
            OKAction = reroll,
        }).Execute();
    }

    protected override void OnReturn() => OnNewGoodsClicked();

    /// <summary>A video that was watched elsewhere is not spent here.</summary>
    void ResetNewGoodsButton()
    {
        heldUntil = 0;
        // The default has mode None, which UpdateNewGoodsButton never builds, so its comparison
        // must fail and the text is written for the shop just opened.
        shownOffer = default;
        videoClaim.Reset();
        UpdateNewGoodsButton();
    }

    void UpdateNewGoodsButton()
    {
        var offer = (Mode: CanWatchAd ? NewGoodsButtonMode.TV : NewGoodsButtonMode.Mushroom, AwaitsVideo: HasWatchedVideo,
            CanPay: GameModel.Ressources.Mushrooms >= Price);
        // With no mushrooms but a video ready the mode is TV and the button is on; with neither it
        // is Mushroom, off, with the price in red.
        bool isOffered = !offer.AwaitsVideo && Time.Real >= heldUntil && (offer.Mode == NewGoodsButtonMode.TV || offer.CanPay);
        if (newGoodsButton.Interactable != isOffered) newGoodsButton.Interactable = isOffered;
        if (offer == shownOffer) return;
        shownOffer = offer;
        newGoodsButtonText.SetValues(offer.CanPay ? Price.ToNumberString().MakeWhite() : Price.ToNumberString().MakeRed());
        newGoodsButtonText.TextID = offer.AwaitsVideo ? "" : offer.Mode == NewGoodsButtonMode.TV ? "shop_reroll_button_tv" : "reroll_button";
        if (offer.AwaitsVideo) newGoodsButtonText.Text = "...";
    }

    void BuyNewGoods()
    {
        room.RingBell();
        Send(newGoodsButton, new ShopGetNewWaresCommand(ShopType, skipByAd: false, shopType =>
        {
            // The hold starts when the answer comes, not at the click: special goods arriving at
            // 100.0 keep the button off until 101.5.
            if (OnNewGoodsReceived(shopType)) heldUntil = Time.Real + NewGoodsDisableTime;
        }));
    }

    /// <summary>Points out the special ones among the new goods, and says whether there were any.</summary>
    bool OnNewGoodsReceived(ShopType shopType)
    {
        videoClaim.Reset();
        // The answer may come after the player has left or gone to the other shop; then nothing is
        // pointed out, and false means no hold.
        if (!Visible || shopType != ShopType) return false;
        // Zip pairs slots and wares by position and ends with the shorter of the two.
        var special = shopSlots.Zip(Goods).Where(ware => IsSpecial(ware.Second)).Select(ware => ware.First).ToList();
        foreach (var slot in special) FloatingTextManager.CreateLocalized(slot.Rect, "special_item_hint");
        if (special.Count > 0) SoundPlayer.LoadAndPlay("sounds/misc/jingle", singleInstance: true, restartExisting: true);
        return special.Count > 0;
    }

    /// <summary>
    /// Null matches none of the patterns and gives false. An hourglass needs index 2 or 5, unless
    /// it is epic.
    /// </summary>
    static bool IsSpecial(Item item) =>
        item is { Type: ItemType.Key or ItemType.Egg or ItemType.Doll } or { Type: ItemType.Hourglass, Index: 2 or 5 } or { IsEpic: true };

    // ---- videos

    void WatchAd()
    {
        // Neither branch exchanges the goods; that waits until UpdateMobileVideoSkip sees the
        // reward.
        if (GameModel.TV.HasUserPermission) new ShowVideoCommand(PlacementType).Execute();
        else new AskForVideoPermissionCommand().Execute();
    }

    /// <summary>
    /// The reward can stand for many updates, so without TryBegin one video would send a request on
    /// each of them. HasWatchedVideo is tested first, so that no claim begins without a reward.
    /// </summary>
    void UpdateMobileVideoSkip()
    {
        if (!HasWatchedVideo || !videoClaim.TryBegin()) return;
        new ShopGetNewWaresCommand(ShopType, skipByAd: true, OnVideoSkipSuccessResponse) { Ended = videoClaim.End }.Execute();
    }

    void OnVideoSkipSuccessResponse(ShopType shopType)
    {
        room.RingBell();
        OnNewGoodsReceived(shopType);
    }

    void TellOfVideosOnce()
    {
        var settings = GameModel.Settings;
        if (!GameModel.TV.HasUserPermission || !settings.TVInShopOn || settings.AutoEnabledAdsStatus != SwitchedOnSilently) return;
        // Stored before the dialog opens, so the notice is not repeated even if the player closes
        // it without an answer.
        settings.AutoEnabledAdsStatus = Told;
        Preferences.SetInt(Settings.AUTO_ACTIVATED_ADS, Told);
        settings.SaveGameplaySettings();
        new OpenDialogAction(new()
        {
            TitelTextID = "shop_ad_info_title",
            ContentTextID = "shop_ad_info_text",
            ToggleTextID = "deactivate_now",
            OKWithToggleAction = deactivate =>
            {
                // OK without the tick leaves videos on. With it CanWatchAd turns false, and the
                // next update offers the mushroom price.
                if (!deactivate) return;
                settings.TVInShopOn = false;
                settings.SaveGameplaySettings();
            },
        }, PopupType.Automatic, hideChat: false).Execute();
    }
}
