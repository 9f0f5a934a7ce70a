/*
 * Shows one of two shops with the same slots and room, ShopType deciding on goods, area, texts and
 * sounds. OnOpenScreen sets ShopType before anything else and then fills the screen. From there
 * on, changes in the followed models redraw the slots or the room, while OnUpdate polls the
 * watched video, the button's offer and the daytime, and animates the goods.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Brannock's weapon shop and Quibbet's magic shop. The slots do the buying and selling; the screen tells them their area.</summary>
public sealed partial class ShopScreen : AInventoryScreen<ShopScreenProperties>
{
    const double SecondsBetweenSparkles = 0.4;
    const float SparkleSpread = 0.35f;

    [Bound] ShopRoom room = null!;
    [Bound] List<Slot> shopSlots = null!;
    /// <summary>The counter, which buys what is dropped on it.</summary>
    [Bound] Slot dropSlot = null!;
    [Bound] LocaText shopTitle = null!;
    [Bound] SceneObject maxItemLevelDisplay = null!;
    [Bound] LocaText maxItemLevelText = null!;

    /// <summary>
    /// The daytime for which the room was last drawn; OnUpdate compares against it.
    /// </summary>
    Daytime currentDaytime;
    /// <summary>
    /// Time.Now of the last round of sparkles.
    /// </summary>
    double glitterTimer;

    public ShopType ShopType { get; private set; }

    public override ScreenType Type => ScreenType.Shop;
    public override NavigationSection NavigationSection => IsMagic ? NavigationSection.MagicShop : NavigationSection.WeaponShop;
    public override string AmbientSound => IsMagic ? "magicshop" : "weaponshop";
    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(ShopSprites)), .. CharacterPortraitScreen.ContentFor(GameModel)];

    bool IsMagic => ShopType == ShopType.Magic;
    /// <summary>
    /// The event alone is not enough: until the player has the level for epics, the room is told
    /// that there is none.
    /// </summary>
    bool IsEpicEvent => GameModel.Tavern.IsEpicShopEvent && Restrictions.HasLevel(GameModel, Restrictions.EpicsUnlockLevel);
    DragDropArea Area => IsMagic ? DragDropArea.MagicShop : DragDropArea.WeaponShop;
    Item[] Goods => IsMagic ? GameModel.MagicShop.Items : GameModel.WeaponShop.Items;

    public override void RegisterEvents()
    {
        // Both shops are followed whichever is open; a change in the closed one merely fills the
        // slots again with the same goods.
        Follow(GameModel.WeaponShop, OnShopInventoryChanged);
        Follow(GameModel.MagicShop, OnShopInventoryChanged);
        Follow(GameModel.Tavern, UpdateSprites);
        // The tool tips compare with what is worn.
        Follow(GameModel.Players.Own.OwnInventory, OnShopInventoryChanged);
        FollowWearer(OnShopInventoryChanged);
        EventBus.Instance.OnHoveredItemChangedEvent += OnActiveItemChanged;
        // The bus is a shared instance that outlives the visit; left subscribed, the screen would
        // go on being called while hidden.
        OnHiding(() => EventBus.Instance.OnHoveredItemChangedEvent -= OnActiveItemChanged);
    }

    public override void OnOpenScreen()
    {
        // Has to come first, because IsMagic, Area and Goods all hang on it; later, the slots
        // would get the area of the shop visited before.
        ShopType = Properties.ShopType;
        ShowSheetBeside();
        // Static and so shared beyond this screen, which is why OnCloseScreen sets it back to
        // None.
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.Shops;
        foreach (var slot in shopSlots.Append(dropSlot))
        {
            slot.GameModel = GameModel;
            // The slots serve both shops in turn, so they must be told their area at each opening.
            slot.Area = Area;
        }
        shopTitle.TextID = IsMagic ? "magic_shop" : "weapon_shop";
        PreloadItems();
        Greet();
        UpdateSprites();
        OnShopInventoryChanged();
        BackpackPanel.Instance?.OpenBackpack(Type);
        ResetNewGoodsButton();
        // In landscape the sheet asks.
        if (ScreenManager.IsPortrait && GameModel.Scrapbooks is { HasCollectionHelper: true, NeedsUpdate: true }) new PlayerPollScrapbookRequest().Execute();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // A help window that is still open is closed before TellOfVideosOnce may open a dialog of
        // its own.
        if (screenManager.CurrentDialog is { Type: ScreenType.Info } help) help.OnCloseClicked();
        TellOfVideosOnce();
    }

    public override void OnCloseScreen()
    {
        BackpackPanel.Instance?.ClosePanel();
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.None;
    }

    public override void OnLocalize() => OnShopInventoryChanged();

    public void OnInfoButtonClicked() =>
        new OpenInfoCommand(IsMagic ? InfoType.MagicShop : InfoType.WeaponShop, PopupType.UserTriggered, expandedTab: 0).Execute();

    protected override void OnUpdate()
    {
        UpdateMobileVideoSkip();
        UpdateNewGoodsButton();
        // UpdateSprites stores the new daytime, so the room is redrawn once per change. Both must
        // ask with the same eventOverride, or the values could stay unequal and redraw the room on
        // each update.
        if (GameModel.Server.GetDaytime(eventOverride: true) != currentDaytime) UpdateSprites();
        AnimateGoods();
        base.OnUpdate();
    }

    void PreloadItems()
    {
        ItemSprites.PreloadEquipmentItems();
        ItemSprites.PreloadMiscItems();
        if (!IsMagic) ItemSprites.PreloadClassItems(GameModel.Players.Own.Class);
    }

    /// <summary>Each keeper's last greeting is for those of his own kind.</summary>
    void Greet()
    {
        var (greeting, ownKind) = IsMagic
            ? (new PlayGreetingVoiceAction("quibbet", "quibbet"), Class.Mage)
            : (new PlayGreetingVoiceAction("brannock/greeting", "brannock"), Class.Warrior);
        // A warrior gets the full count from Brannock and one less from Quibbet; a class that is
        // neither warrior nor mage gets one less from both. It must happen before Execute.
        if (GameModel.Players.Own.Class != ownKind) greeting.GenericVariants--;
        greeting.Execute();
    }

    void UpdateSprites()
    {
        currentDaytime = GameModel.Server.GetDaytime(eventOverride: true);
        room.Show(ShopType, currentDaytime, IsEpicEvent, GameModel.Tavern.IsHourglassEvent);
    }

    /// <summary>
    /// Serves changes of shop, inventory, wearer and language alike, and so refills all slots
    /// instead of seeking the one that changed. The tool tip check has to stay ahead of the refill:
    /// it compares the old wares in the slots with the new Goods, and afterwards would find no
    /// difference. Slots beyond the end of Goods are given null.
    /// </summary>
    void OnShopInventoryChanged()
    {
        // Most answers bring the same wares, and what is being read about them stays.
        if (shopSlots.Where((slot, i) => slot.Item is { } ware && !ware.Equals(Goods.ElementAtOrDefault(i))).Any()) ToolTip.CloseAll();
        long maxItemLevel = IsMagic ? GameModel.MagicShop.MaxItemLevel : GameModel.WeaponShop.MaxItemLevel;
        // At level 0 the whole display is hidden, though its text is still set.
        maxItemLevelDisplay.Active = maxItemLevel >= 1;
        maxItemLevelText.SetValues(maxItemLevel.ToNumberString());
        for (int i = 0; i < shopSlots.Count; i++)
            shopSlots[i].InsertItem(Goods.ElementAtOrDefault(i), ItemEvaluationContext.None, Class.None, showPrice: true, compare: ScreenManager.IsLandscape);
    }

    void OnActiveItemChanged(Item? item, DragDropArea origin, int slotNumber)
    {
        // Without the null test, hovering over nothing would match the empty slots and light them
        // up.
        foreach (var slot in shopSlots) slot.ForceHighlightItem(item != null && slot.Item == item);
    }

    /// <summary>Epics sparkle, and what the album still lacks wobbles.</summary>
    void AnimateGoods()
    {
        // Decided once before the loop, so that all epics sparkle in the same update, more than
        // 0.4 after the last round.
        bool sparkles = Time.Now - glitterTimer > SecondsBetweenSparkles;
        if (sparkles) glitterTimer = Time.Now;
        for (int i = 0; i < shopSlots.Count; i++)
        {
            var slot = shopSlots[i];
            if (sparkles && slot.Item?.IsEpic == true) UIParticleManager.SpawnSparkle(slot.Rect, slot.Rect.Position + new Vector3(Scatter(), Scatter(), 0));
            // Stands outside the sparkle test, so it runs for each slot on each update.
            ItemViewHelper.WobbleIfMissingInAlbum(slot, i, GameModel, mayWobble: true);
        }

        // Called once per axis, so x and y are scattered independently, each by up to 0.35 either
        // way.
        static float Scatter() => Rand.Shared.Range(-SparkleSpread, SparkleSpread);
    }
}
