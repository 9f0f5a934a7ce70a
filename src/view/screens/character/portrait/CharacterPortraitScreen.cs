namespace KestroGames.Varnquist.View.Screens;

/// <summary>The character sheet: a hero, a companion or the doll among what they wear, and four tabs. In landscape it is half of another screen.</summary>
public sealed partial class CharacterPortraitScreen : AInventoryScreen<CharacterScreenProperties>, ICharacterSheet
{
    /// <summary>Celebrated when the own sheet opens.</summary>
    static readonly HashSet<UnlockType> UnlocksToTestFor = [UnlockType.ScrapbookLibrary, UnlockType.HolyGrail, UnlockType.Doll];

    /// <summary>What a fight may have held back, and a sheet must show.</summary>
    static readonly string[] ownMessages = ["ownplayersave", "resources"];

    readonly Subscriptions playerSubscriptions = new();

    [Bound] Image backgroundFlip = null!;
    [Bound] SceneObject infoButton = null!;
    /// <summary>Stands there while nobody is chosen.</summary>
    [Bound] SceneObject emptyHint = null!;
    [Bound] CharacterTabs characterTabs = null!;
    [Bound] InventoryView inventoryView = null!;
    [Bound] SheetSwipe swipe = null!;

    bool hasSetItemEvaluationContext;

    /// <summary>The own sheet that stood beside another one has closed.</summary>
    public static event Action? OnClosedLandscapeCompareView;

    /// <summary>Stays the own player while a companion or the doll is shown.</summary>
    public Player? Player => Properties.Player;
    public CharacterScreenMode Mode => Properties.Mode;
    public CompanionType CurrentCompanion => Properties.Companion;
    public bool IsCompareView { get; private set; }
    public IItemDisplay InventoryView => inventoryView;
    public VQSourceScreenInfo? SourceScreenInfo => Properties.SourceScreenInfo;

    public override ScreenType Type => ScreenType.CharacterPortrait;
    public override ContentIdentifier[] PreloadList => ContentFor(GameModel);
    public override string AmbientSound =>
        ScreenManager.IsLandscape && CharacterScreenHelper.IsHallOfFame(screenManager.CurrentScreenType) ? "halloffame" : "";

    /// <summary>Upright the menu marks whom the own sheet shows.</summary>
    public override NavigationSection NavigationSection => !IsOwnSheet ? NavigationSection.None
        : Restrictions.HasCompanions(GameModel) ? PlayerHelper.GetNavigationSection(CurrentCompanion) : NavigationSection.Clear;

    bool IsOwnSheet => Mode == CharacterScreenMode.Own;

    /// <summary>What a sheet needs loaded.</summary>
    public static ContentIdentifier[] ContentFor(GameModel model)
    {
        List<Type> sets = [typeof(PlayerIconSprites), typeof(CharacterUiSprites), typeof(FlagSprites)];
        if (Restrictions.HasCompanions(model) || Restrictions.HasDollOrUnlock(model)) sets.Add(typeof(CompanionSprites));
        return [.. sets.Select(set => ContentIdentifierHelper.GetIdentifier(set))];
    }

    /// <summary>Also runs while the sheet is on screen, when it turns to another player.</summary>
    public override void OnOpenScreen()
    {
        IsCompareView = Properties.IsCompareView;
        AutoPlayAmbientSound = !IsSubscreen || AmbientSound != "";
        // Beside a shop or a workshop, that one decides how items are judged.
        hasSetItemEvaluationContext = OpenCharacterCommand.IsInCharacterScreen();
        if (hasSetItemEvaluationContext) ItemSlotHelper.ItemEvaluationContext = IsOwnSheet ? ItemEvaluationContext.OwnInventory : ItemEvaluationContext.None;
        backgroundFlip.FlipX = Position == ScreenPosition.Right;
        infoButton.Active = Player != null;
        emptyHint.Active = Player == null;
        SetScreenMode();
        PollScrapbook();
        characterTabs.OnOpenParent(Properties);
        if (ScreenManager.IsPortrait) SetUpPortraitLayout();
        if (Visible) FollowPlayer();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!IsOwnSheet || !OpenCharacterCommand.IsInCharacterScreen()) return;
        if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebrate, UnlocksToTestFor)) celebrate.Execute();
    }

    public override void RegisterEvents()
    {
        FollowPlayer();
        var bus = EventBus.Instance;
        bus.OnHoveredItemChangedEvent += OnHoveredItemChanged;
        bus.OnCompanionChangedEvent += OnCompanionChanged;
        bus.OnInventoryDisplayChangedEvent += OnInventoryDisplayChanged;
        bus.OnItemEvaluationContextChangeEvent += OnItemEvaluationContextChanged;
        OnClosedLandscapeCompareView += OnComparisonEnded;
        OnHiding(() =>
        {
            bus.OnHoveredItemChangedEvent -= OnHoveredItemChanged;
            bus.OnCompanionChangedEvent -= OnCompanionChanged;
            bus.OnInventoryDisplayChangedEvent -= OnInventoryDisplayChanged;
            bus.OnItemEvaluationContextChangeEvent -= OnItemEvaluationContextChanged;
            OnClosedLandscapeCompareView -= OnComparisonEnded;
        });
        foreach (string type in ownMessages) GameModel.PostponedResponses.RemovePostponedMessageType(type, handlePostponedMessages: true);
        // The screen around the sheet may have chosen how items are judged since the sheet was filled.
        if (IsSubscreen) UpdateInventory();
    }

    public override void UnregisterEvents() => playerSubscriptions.End();

    public override void OnRefocusScreen() => SetScreenMode();

    public override void OnUnfocusScreen() => Input.Selected = null;

    public override void OnLocalize()
    {
        if (!Visible) return;
        ShowSubject();
        characterTabs.Refresh();
    }

    public override void OnCloseScreen()
    {
        if (ScreenManager.IsPortrait && IsOwnSheet) BackpackPanel.Instance?.ClosePanel();
        inventoryView.HideToolTips(instantly: true);
        if (hasSetItemEvaluationContext) ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.None;
        hasSetItemEvaluationContext = false;
        if (!IsCompareView) return;
        IsCompareView = false;
        OnClosedLandscapeCompareView?.Invoke();
    }

    public override void OnPlayerLogout()
    {
        characterTabs.OnPlayerLogout();
        CharacterScreenProperties.LastCompanion = CompanionType.None;
    }

    /// <summary>Beside another screen the sheet leaves that one's shortcuts alone.</summary>
    public override void SetKeyMappings()
    {
        if (!IsSubscreen) base.SetKeyMappings();
    }

    protected override void OnReturn() => Properties.Attack();

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentDown(Key.Keypad9)) Properties.Attack();
        else if (Input.WentDown(Key.Keypad5)) characterTabs.Compare();
        else if (Input.WentDown(Key.Keypad3)) Properties.Lure();
        if (!companionButtonsContainer.Active) return;
        if (Input.WentDown(Key.Left)) ShowCompanionCommand.TryShowPreviousCompanion();
        else if (Input.WentDown(Key.Right)) ShowCompanionCommand.TryShowNextCompanion();
    }

    void OnInfoButtonClicked() =>
        new OpenInfoCommand(InfoType.Character, PopupType.UserTriggered, AccordionState.FirstOpen, Player) { CompanionType = CurrentCompanion }.Execute();

    /// <summary>What the album lacks wobbles. The own backpack shows nothing new, and the hall of fame asks by itself.</summary>
    void PollScrapbook()
    {
        if (GameModel.Scrapbooks is not { HasCollectionHelper: true, NeedsUpdate: true }) return;
        if (screenManager.CurrentScreenType is not (ScreenType.Character or ScreenType.HallOfFame)) new PlayerPollScrapbookRequest().Execute();
    }

    void SetUpPortraitLayout()
    {
        swipe.Setup(Properties, [.. inventoryView.InventorySlots, drinkSlot]);
        bool wantsRoom = SourceScreenInfo?.SourceScreenType
            is ScreenType.DotMultiReward or ScreenType.DungeonEnd or ScreenType.DungeonRoom or ScreenType.ExpeditionsMonster;
        if (IsOwnSheet) BackpackPanel.Instance?.OpenBackpack(Type, wantsRoom ? BackpackPanel.BackpackState.Full : BackpackPanel.BackpackState.Closed);
        else BackpackPanel.Instance?.ClosePanel();
    }

    // ---- following the game

    void FollowPlayer()
    {
        playerSubscriptions.End();
        if (Player == null) return;
        characterTabs.RegisterEvents(playerSubscriptions);
        if (Mode == CharacterScreenMode.Guild && !Properties.IsOwnPlayer) return;
        playerSubscriptions.Follow(Player, ShowSubject);
        playerSubscriptions.Follow(Player.Inventory, UpdateInventory);
        if (Properties.IsOwnPlayer) playerSubscriptions.Follow(GameModel.Towers.Own, ShowSubject);
    }

    void OnCompanionChanged(CompanionType type)
    {
        if (!Properties.IsOwnPlayer || !CharacterScreenProperties.IsThere(type)) return;
        Properties.Companion = type;
        ShowSubject();
        characterTabs.OnCompanionChanged();
        UpdateNavigation();
    }

    /// <summary>A stranger's items are marked by how they compare with those of whom the own sheet shows.</summary>
    void OnInventoryDisplayChanged(CompanionType wearer)
    {
        if (!Properties.IsOwnPlayer) FillEquipment();
    }

    void OnComparisonEnded()
    {
        OnInventoryDisplayChanged(CompanionType.None);
        characterTabs.OnComparisonEnded();
    }

    void OnItemEvaluationContextChanged(ItemEvaluationContext context) => UpdateInventory();

    void OnHoveredItemChanged(Item? item, DragDropArea area, int slotNumber)
    {
        if (DraggedItem.Current != null) return;
        if (item != null) inventoryView.ShowToolTip(item, area, slotNumber);
        else inventoryView.HideToolTips(instantly: false);
    }

    static void Forget() => OnClosedLandscapeCompareView = null;
}
