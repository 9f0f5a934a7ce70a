/*
 * Lets the player look through four mounts and lease one. The choice lives in
 * currentSelectedMount, and prices, button state and texts are worked out from it and the model
 * whenever they are needed. Arrows and clicks on animals go to SetMount, which passes through
 * Select to ShowOffer; changes of the player or of his resources call ShowOffer directly. Paying
 * leads from a confirmation to Purchase and, once the server has answered, to
 * OnPlayerMountBuyResponse.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Wenzel leases mounts for a fortnight: four tiers for the good, four for the evil.</summary>
public sealed class StablesScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>
    /// LeaseDays is only displayed. The request carries just the tier, so another number here would
    /// change the text and not what is asked for.
    /// </summary>
    const int Tiers = 4, LeaseDays = 14;
    /// <summary>
    /// Added to the tier to get the index in MountSounds: tiers 1 to 4 become 0 to 3 for the good
    /// and 4 to 7 for the evil.
    /// </summary>
    const int GoodSoundsOffset = -1, EvilSoundsOffset = 3;

    [Bound] StableAnimalOverlay goodOverlay = null!;
    [Bound] StableAnimalOverlay evilOverlay = null!;
    [Bound] SceneObject evilGlow = null!;
    [Bound] VQScreenScroller screenScroller = null!;
    [Bound] CharacterInfoIcon currentMountInfo = null!;
    [Bound] TabController mountTabs = null!;
    [Bound] LocaText mountInfoText = null!;
    [Bound] LocaText travelDurationText = null!;
    [Bound] LocaText durationDaysText = null!;
    [Bound] LocaText mountBonusText = null!;
    [Bound] KestroButton purchaseButton = null!;
    [Bound] LocaText purchaseButtonText = null!;
    [Bound] RectTransform purchaseNote = null!;
    [Bound] SceneObject slowerHint = null!;

    /// <summary>The tier, from 1.</summary>
    int currentSelectedMount = 1;

    public override ScreenType Type => ScreenType.Stable;
    public override NavigationSection NavigationSection => NavigationSection.Stable;
    public override string AmbientSound => "stable";

    public override ContentIdentifier[] PreloadList =>
    [
        .. new[] { typeof(PlayerIconSprites), typeof(MountSounds), typeof(StableSprites) }.Select(type => ContentIdentifierHelper.GetIdentifier(type)),
        .. GameModel.Tavern.IsPetEvent ? [Hats] : Array.Empty<ContentIdentifier>(),
    ];

    OwnPlayer Own => GameModel.Players.Own;
    Attitude Attitude => CharacterHelper.GetAttitude(Own.Character);
    bool IsEvil => Attitude == Attitude.Evil;
    ContentIdentifier Hats => ContentIdentifierHelper.GetStableEventOverlays(IsEvil);
    StableAnimalOverlay Barn => IsEvil ? evilOverlay : goodOverlay;
    /// <summary>
    /// Looked up afresh at each use. The result is taken as not null, so currentSelectedMount must
    /// stay between 1 and Tiers.
    /// </summary>
    Mount Selected => GameDataProvider.MountData.GetMount((MountType)currentSelectedMount, Attitude)!;
    bool HasCoins => Selected.PriceCoins <= GameModel.Ressources.Coins;
    bool HasMushrooms => Selected.PriceMushrooms <= GameModel.Ressources.Mushrooms;

    /// <summary>
    /// With mount 2 owned, tier 1 gives None, tier 2 Extend and tier 3 Upgrade. Owning none is 0,
    /// which is below each tier, so Buy must be tested before Upgrade.
    /// </summary>
    StableButtonState ButtonState => Own.Mount == currentSelectedMount ? StableButtonState.Extend
        : Own.Mount == 0 ? StableButtonState.Buy
        : Own.Mount < currentSelectedMount ? StableButtonState.Upgrade
        : StableButtonState.None;

    /// <summary>Only the best mount can be prolonged when it is leased for ever.</summary>
    bool CanPurchase => HasCoins && HasMushrooms
        && (ButtonState != StableButtonState.Extend || Own.Mount == Tiers || Own.MountDurationTo != Player.ForeverMountDuration);

    public override void RegisterEvents()
    {
        Follow(Own, ShowOffer);
        // Coins or mushrooms gained or spent can change the colour of a price and whether the
        // button works.
        Follow(GameModel.Ressources, ShowOffer);
    }

    public override void OnOpenScreen()
    {
        // Starts at the own mount; without one the value is 0, which the clamp lifts to tier 1.
        currentSelectedMount = Math.Clamp((int)Own.Mount, 1, Tiers);
        ResetScreen();
        new PlayGreetingVoiceAction("stableguy", "stableguy").Execute();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.PetNest) is { } nest)
            new OpenFeatureUnlockedCommand(nest.Type, nest.ID, PopupType.Automatic).Execute();
    }

    /// <summary>
    /// Keeps the tier being looked at, whereas OnOpenScreen goes back to the own mount.
    /// </summary>
    public override void OnRefocusScreen() => ResetScreen();
    public override void OnLocalize() => ShowOffer();

    protected override void OnUpdate()
    {
        // Daytime and the current mount's info are polled here, as time alone can change them
        // without any model event.
        if (Visible) ShowWhatTimeChanges();
        base.OnUpdate();
    }

    protected override void OnReturn() => OnPurchaseButtonClicked();

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) OnPrevMountClicked();
        if (Input.WentUp(Key.Right)) OnNextMountClicked();
    }

    // ---- choosing

    public void OnPrevMountClicked() => SetMount((currentSelectedMount + Tiers - 2) % Tiers + 1);
    /// <summary>
    /// Both directions wrap: forward from 4 is 4 % 4 + 1 = 1, back from 1 is (1 + 4 - 2) % 4 + 1 =
    /// 4. Without the added Tiers, going back from 1 would give 0, which is no tier.
    /// </summary>
    public void OnNextMountClicked() => SetMount(currentSelectedMount % Tiers + 1);

    /// <summary>Chooses a tier, whose animal answers.</summary>
    public void SetMount(int tier)
    {
        Select(tier);
        Barn.Rouse(tier);
        SoundPlayer.Play(ContentManager.GetContent<MountSounds>()?.GetMountSound(tier + (IsEvil ? EvilSoundsOffset : GoodSoundsOffset)));
    }

    /// <summary>
    /// The silent half of SetMount. ResetScreen uses it, so that opening or refocusing the screen
    /// neither rouses an animal nor plays its sound. The field is set first because ShowOffer reads
    /// it through Selected.
    /// </summary>
    void Select(int tier)
    {
        currentSelectedMount = tier;
        // Tabs count from 0, so tier 3 is tab 2.
        mountTabs.SetTabWithoutNotify(tier - 1);
        Barn.Highlight(tier);
        if (ScreenManager.IsPortrait) screenScroller.FocusChild(Barn.AnimalOf(tier), distance: 0, immediately: false);
        ShowOffer();
    }

    // ---- what is shown

    void ResetScreen()
    {
        // Just one barn is active, and Barn makes the same choice, so the calls below reach the
        // visible one.
        goodOverlay.Object.Active = !IsEvil;
        evilOverlay.Object.Active = evilGlow.Active = IsEvil;
        // Null hides the hats, which matters when the event has ended since they were put on.
        Barn.SetEventOverlays(GameModel.Tavern.IsPetEvent ? ContentManager.GetContent<StableEventSprites>(Hats) : null);
        foreach (var (i, tab) in mountTabs.TabTexts.Index()) tab.TextID = CharacterLocaHelper.GetMountNameID(Attitude, i + 1);
        Select(currentSelectedMount);
        ShowWhatTimeChanges();
    }

    void ShowWhatTimeChanges()
    {
        Barn.ShowNight(GameModel.Server.GetDaytime(eventOverride: false) == Daytime.Night);
        currentMountInfo.Object.Active = currentMountInfo.TrySetCurrentMount(Own, otherPlayerView: false);
    }

    void ShowOffer()
    {
        var mount = Selected;
        mountInfoText.Text = Describe(mount).RemoveBreaks();
        travelDurationText.Text = mount.TravelDurationModfier.ToPercentString();
        durationDaysText.Text = LeaseDays.ToNumberString();
        // The factor is a multiplier, so 1.1 is shown as 10 percent.
        mountBonusText.Text = ((RewardHelper.GetExpeditionsMountBonusFactor(mount) - 1) * 100).ToPercentStringOptionalDecimals();
        slowerHint.Active = ButtonState == StableButtonState.None;
        // Hint and button exclude each other. OnPurchaseButtonClicked relies on this to refuse a
        // slower mount.
        purchaseButton.Object.Active = !slowerHint.Active;
        purchaseButton.Interactable = CanPurchase;
        // None falls through to the purchase text, which stays unseen because the button is hidden
        // then.
        string verb = ButtonState switch
        {
            StableButtonState.Extend => "stable_prolong_mount",
            StableButtonState.Upgrade => "stable_upgrade_mount",
            _ => "stable_purchase_mount",
        };
        purchaseButtonText.Text = $"{LocaProvider.Localize(verb)} {GetPriceString(mount)}";
    }

    /// <summary>
    /// The flavor text goes by currentSelectedMount and the reward by the argument, so the argument
    /// has to be Selected.
    /// </summary>
    string Describe(Mount mount)
    {
        string text = LocaProvider.Localize(CharacterLocaHelper.GetMountFlavorTextID(Attitude, currentSelectedMount));
        if (!mount.HasEnvironmentReward) return text;
        return $"{text} {LocaProvider.Localize("stable_mount_offer_premium", $"<b>{ResourceLocaHelper.LocalizeCoinsIconFirst(Own.EnvironmentReward)}</b>")}";
    }

    string GetPriceString(Mount mount)
    {
        string coins = Part(mount.PriceCoins, ResourceLocaHelper.LocalizeCoinsIconFirst(mount.PriceCoins, showSilver: false), HasCoins);
        // A part that costs nothing is empty; Trim takes away the blank it leaves, as with 0
        // mushrooms after the coins.
        return $"{coins} {Part(mount.PriceMushrooms, ResourceLocaHelper.LocalizeMushroomsIconFirst(mount.PriceMushrooms), HasMushrooms)}".Trim();

        static string Part(int price, string text, bool canPay) => price < 1 ? "" : canPay ? text : text.MakeRed();
    }

    // ---- paying

    public void OnPurchaseButtonClicked()
    {
        // CanPurchase does not rule out a slower mount, so the button's visibility is checked too;
        // the return key gets here without touching the button.
        if (purchaseButton.Object.Active && CanPurchase && !purchaseButton.Locked)
            new OpenDialogAction(new()
            {
                TitelTextID = "stable",
                ContentTextID = "generic_confirmation_text",
                ForceShowCancelButton = true,
                OKAction = Purchase,
            }).Execute();
    }

    void Purchase()
    {
        // Held fast for the answer, because the player may choose another tier while the request
        // is under way.
        int tier = currentSelectedMount;
        Send(purchaseButton, new PlayerMountBuyRequest(tier) { ResponseAction = response => OnPlayerMountBuyResponse(response, tier) });
    }

    void OnPlayerMountBuyResponse(Response response, int requestedMount)
    {
        if (!response.Success) return;
        // Stands before the Visible check, so that the purchase is tracked even if the player has
        // already left the stable.
        if (requestedMount == Tiers && Own.Level == 1)
            new TrackAttributionCommand("early_coin_spend", new Dictionary<string, string> { ["type"] = "mount" }).Execute();
        if (!Visible) return;
        ShowWhatTimeChanges();
        FloatingTextManager.CreateLocalized(purchaseNote, "floating_text_mount_prolonged")?.Proclaim();
        // Whoever looks at another one by now goes on doing so.
        if (currentSelectedMount == requestedMount) SetMount(requestedMount);
    }
}
