/*
 * Runs two tabs that share one background, one flash and the item evaluation context read by the
 * inventory. Opening sets sprites first, then shows the toilet tab, then opens the backpack.
 * Changes of tavern or inventory lead to UpdateToiletState, which derives the whole picture from
 * the model but waits while the flash plays; OnFlashAnimationFinished makes up for it. Drops start
 * splash or foam, and the flush handlers in this class share the same flash and slots.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Sacrifices fill the toilet's tank with mana, and a full tank is flushed for an item. The basin beside it washes items.</summary>
public sealed partial class ToiletScreen : AInventoryScreen<NullScreenProperties>
{
    const int ToiletTab = 0, WashingTab = 1, MostSacrificesForSplash = 99;
    const float FoamSeconds = 0.5f;
    const string PopupPreference = "shownNewToiletPopup";

    /// <summary>
    /// The order matters: SacrificeValues passes these on by position, after the number of
    /// sacrifices.
    /// </summary>
    static readonly int[] manaValues = [Tavern.FlushLegendary, Tavern.FlushValueEpic, Tavern.FlushValueGem, Tavern.FlushValueItem, Tavern.FlushPotion];

    [Bound] Image backgroundImage = null!;
    [Bound] TabController tabController = null!;
    [Bound] LocaText auraText = null!;
    [Bound] Image tankImage = null!;
    [Bound] Image tankOverlayImage = null!;
    [Bound] LocaText tankFillText = null!;
    [Bound] Slot toiletSlot = null!;
    [Bound] Slot washingSlot = null!;
    [Bound] Image sacrificeSign = null!;
    [Bound] LocaText sacrificeSignText = null!;
    [Bound] SpriteFrameAnimation flashAnimation = null!;
    [Bound] SpriteFrameAnimation splashAnimation = null!;
    [Bound] SceneObject errorText = null!;
    [Bound] Image toiletLidImage = null!;
    [Bound] Image toiletFullImage = null!;
    [Bound] Image toiletContentsImage = null!;
    [Bound] Image bubblesImage = null!;
    [Bound] List<RisingBubbleAnimation> risingBubbleAnimations = null!;

    /// <summary>
    /// An empty set stands in until the content is fetched, so reading a sprite gives no null
    /// reference on the set itself.
    /// </summary>
    ToiletSprites sprites = new();
    bool hasOpenedToiletPopupThisSession;

    public override ScreenType Type => ScreenType.Toilet;
    public override NavigationSection NavigationSection => NavigationSection.Toilet;
    public override string AmbientSound => Tavern.IsCleaningEvent ? "halloffame" : "toilet";
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(ToiletSprites))];

    Tavern Tavern => GameModel.Tavern;
    OwnPlayer Own => GameModel.Players.Own;

    public override void RegisterEvents()
    {
        Follow(Tavern, UpdateToiletState);
        Follow(Own.OwnInventory, UpdateToiletState);
        toiletSlot.OnSuccessfulDrop += OnItemDroppedInToilet;
        washingSlot.OnSuccessfulDrop += OnItemDroppedInWashingSlot;
    }

    public override void UnregisterEvents()
    {
        toiletSlot.OnSuccessfulDrop -= OnItemDroppedInToilet;
        washingSlot.OnSuccessfulDrop -= OnItemDroppedInWashingSlot;
        // A flush may still be unanswered when the screen lets go of its events; its answer must
        // not reach OnFlushed any more.
        Tavern.FlushedEvent -= OnFlushed;
    }

    public override void OnOpenScreen()
    {
        toiletSlot.GameModel = washingSlot.GameModel = GameModel;
        // Must precede ShowToilet, which takes its background and flash frames from these sprites.
        SetUpToiletSprites();
        ShowSheetBeside();
        // Forced, because the toilet tab may still be chosen from the last visit while
        // OnCloseScreen has reset the evaluation context.
        ShowToilet(forceShow: true);
        BackpackPanel.Instance?.OpenBackpack(Type);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        TryOpenToiletNewPopup();
    }

    public override void OnCloseScreen()
    {
        BackpackPanel.Instance?.ClosePanel();
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.None;
        // A copy from this visit must not be compared with the unlocks of a later one.
        unlocksBeforeFlush = null;
    }

    public override void OnLocalize() => UpdateToiletState();

    void SetUpToiletSprites()
    {
        sprites = ContentManager.GetContent<ToiletSprites>() ?? sprites;
        foreach (var bubble in risingBubbleAnimations) bubble.Init(sprites.Bubble, sprites.BubblePop);
        tankImage.Sprite = sprites.TankLiquidSprite;
        tankOverlayImage.Sprite = Tavern.IsCleaningEvent ? sprites.TankCleanOverlaySprite : sprites.TankOverlaySprite;
        chainImage.Sprite = sprites.ChainSprite;
        toiletFullImage.Sprite = sprites.ToiletFull;
        splashAnimation.AnimationFrames = sprites.ToiletItemSplash;
        toiletContentsImage.Sprite = sprites.ToiletFlashSprites.FirstOrDefault();
        sacrificeSign.Sprite = sprites.ToiletSacrifice;
        bubblesImage.Sprite = sprites.BubbleSprites;
        var tip = sacrificeSign.Get<ToolTip>()!;
        tip.UpdateHeaderAndTextID("toilet_sacrifice_tooltip_header", "toilet_sacrifice_tooltip_text");
        // Handed over as a method, so the values are worked out when the tip asks and follow a
        // cleaning event.
        tip.GetValues = SacrificeValues;
    }

    /// <summary>The sacrifices of a day, and the mana of each kind of item.</summary>
    string[] SacrificeValues()
    {
        int factor = Tavern.IsCleaningEvent ? SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.CleaningDay) : 1;
        // Sacrifices come first, then the mana values. With a factor of 2, a value of 50 would be
        // shown as 100.
        return [Tavern.GetMaxSacrifices().ToNumberString(), .. manaValues.Select(mana => (mana * factor).ToNumberString())];
    }

    void TryOpenToiletNewPopup()
    {
        if (hasOpenedToiletPopupThisSession || Preferences.Has(PopupPreference)) return;
        // Set even if the player does not tick the box: the popup then rests for this screen's
        // lifetime, while the preference silences it for good.
        hasOpenedToiletPopupThisSession = true;
        new OpenDialogAction(new()
        {
            TitelTextID = "toilet_release_popup_title",
            ContentTextID = "toilet_release_popup_text",
            ToggleTextID = "tip_never_show_again",
            OKWithToggleAction = neverAgain =>
            {
                if (neverAgain) Preferences.SetInt(PopupPreference, 1);
            },
        }, PopupType.Automatic, stopVoice: false).Execute();
    }

    // ---- the two tabs

    public void ShowToilet(bool forceShow)
    {
        if (tabController.Tab == ToiletTab && !forceShow) return;
        ShowTab(ToiletTab, ItemEvaluationContext.Toilet, sprites.ToiletBackgroundSprite, sprites.ToiletFlashSprites, MaterialProvider.ToiletFlash);
        // The world grants the achievement for having been here.
        if (!GameModel.Achievements.IsFinished(AchievementType.ToiletUrgentNeed)) new PollAction(null, clearPostponements: false).Execute();
    }

    public void ShowWashing()
    {
        if (tabController.Tab == WashingTab) return;
        ShowTab(WashingTab, ItemEvaluationContext.Washing, sprites.WashingBackgroundSprite, sprites.WashingFlashSprites, MaterialProvider.WashingFlash);
        // The foam starts invisible and is faded in only by a drop into the basin.
        bubblesImage.SetAlpha(0);
    }

    void ShowTab(int tab, ItemEvaluationContext context, Sprite? background, List<Sprite> flash, Material flashMaterial)
    {
        ItemSlotHelper.ItemEvaluationContext = context;
        tabController.Tab = tab;
        backgroundImage.Sprite = background;
        // Stopped before frames and material change, and before the refresh at the end, which
        // would be skipped if the flash still counted as playing.
        flashAnimation.Stop();
        flashAnimation.AnimationFrames = flash;
        flashAnimation.Image!.Material = flashMaterial;
        OnFlashAnimationFinished();
    }

    public void OnFlashAnimationFinished()
    {
        // The flash object stays off between flashes; Play switches it on again.
        flashAnimation.Object.Active = false;
        UpdateToiletState();
    }

    /// <summary>Waits while a flash hides the change.</summary>
    void UpdateToiletState()
    {
        // Flushing and washing change the model while the flash covers the screen. The skipped
        // update is made up for when the flash has finished.
        if (flashAnimation.IsPlaying) return;
        bool isFull = Tavern.ToiletTankFull;
        bool isEmpty = Tavern.ArcaneXP == 0;
        // A full tank goes before a spent day: with no sacrifices left the lid stays open as long
        // as there is something to flush.
        bool isShut = !isFull && Tavern.SacrificesRemaining < 1;
        auraText.Text = $"{LocaProvider.Localize("toilet_aura")} {Tavern.Aura.ToNumberString()}";
        // Held at 1, so a tank at 1.2 of its need is drawn as full.
        tankImage.FillAmount = isEmpty ? 0 : Math.Min(Tavern.TankFillAmount, 1);
        tankFillText.Text = $"<sprite=\"symbol_mana\" index=0>{Tavern.ArcaneXP} / {Tavern.ToiletXPNext}";
        toiletFullImage.Object.Active = chainButton.Object.Active = isFull;
        // Undoes the fade that OnFlushed started, so the next full tank is visible again.
        toiletFullImage.SetAlpha(1);
        // Shows contents only after a sacrifice today. With a maximum of 25, a count of 25 left
        // hides them even if mana remains from before, 24 shows them, and 0 shuts the lid instead.
        toiletContentsImage.Object.Active = !isFull && !isEmpty && !isShut && Tavern.SacrificesRemaining < Tavern.GetMaxSacrifices();
        toiletLidImage.Object.Active = toiletSlot.ToolTip!.Enabled = isShut;
        toiletLidImage.Sprite = isEmpty ? sprites.ToiletLidFlushed : sprites.ToiletLidFilled;
        sacrificeSign.Object.Active = !isFull;
        sacrificeSignText.Text = $"{Tavern.SacrificesRemaining.ToNumberString()}/{Tavern.GetMaxSacrifices().ToNumberString()}";
        // Warns only when it matters: a full tank cannot be flushed without a free backpack slot,
        // as OnFlushClicked also demands.
        errorText.Active = isFull && Own.OwnInventory.InventoryFull;
    }

    // ---- what a drop stirs up

    void OnItemDroppedInToilet(DraggedItem item)
    {
        // Splashes only with mana in the tank and 1 to 99 sacrifices left; at 0 or 100 the drop
        // stays silent.
        if (Tavern.ArcaneXP == 0 || Tavern.SacrificesRemaining is < 1 or > MostSacrificesForSplash) return;
        SoundPlayer.LoadAndPlay("sounds/toilet/drop");
        Play(splashAnimation);
    }

    void OnItemDroppedInWashingSlot(DraggedItem item)
    {
        bubblesImage.SetAlpha(0);
        // Two loops there and back: half a second in, half a second out, ending at 0 again.
        bubblesImage.AlphaTo(1, FoamSeconds).SetEase(Ease.InOutQuad).SetLoops(2, Loop.Yoyo);
        Play(flashAnimation);
        foreach (var bubble in risingBubbleAnimations) bubble.Play();
        SoundPlayer.LoadAndPlay("sounds/toilet/washing_item");
    }

    static void Play(SpriteFrameAnimation animation)
    {
        animation.Object.Active = true;
        animation.PlayFromStart();
    }
}
