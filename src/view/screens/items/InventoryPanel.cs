/*
 * Shows the equipment of one wearer at a time in a single set of slots and keeps it current.
 * Initialize ties the tabs to Display and must run before a tab can have any effect. OpenPanel
 * with an area unlocks the tabs, subscribes to context changes and calls Display, which chooses
 * the wearer, follows the matching model and calls Refresh. Refresh also answers later changes,
 * and it is what sets the area and inventory that other code reads. ClosePanel ends the
 * subscriptions.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The equipment below blacksmith and witch where there is no room for the sheet, with a tab for each who wears some.</summary>
public sealed class InventoryPanel : AItemPanel
{
    const double RisingSeconds = 0.12;

    /// <summary>
    /// The position is the tab number, and it is used in both directions: a tab finds its wearer
    /// here, and Display finds the tab by searching for the wearer. The player must stay first,
    /// because that tab has no lock.
    /// </summary>
    static readonly CompanionType[] wearerOfTab = [CompanionType.Player, CompanionType.Doll, CompanionType.Bert, CompanionType.Mark, CompanionType.Kunigunde];

    [Bound] List<Slot> inventorySlots = null!;
    [Bound] TabController inventoryTabs = null!;
    /// <summary>Over every tab but the first.</summary>
    [Bound] List<SceneObject> inventoryLocks = null!;

    readonly Subscriptions followed = new();
    DragDropArea area = DragDropArea.Inventory;
    Inventory? inventory;
    /// <summary>
    /// The last position asked for, so that OnUpdate starts a tween only when it changes.
    /// </summary>
    bool hasRisen;

    public static InventoryPanel? Instance => PanelManager.Instance?.Panel<InventoryPanel>();

    public CompanionType CurrentCompanionType { get; private set; }
    public override DragDropArea DragDropArea => area;
    public override Inventory? Inventory => inventory;
    public override IReadOnlyList<Slot> InventorySlots => inventorySlots;

    public override void Initialize()
    {
        inventoryTabs.OnTabChanged = tab => Display(wearerOfTab[tab]);
        Get<ItemSlotAnimationHandler>()?.RegisterSlots(inventorySlots);
    }

    public override void OpenPanel() => ShowInFront();

    /// <param name="area">Whose equipment to begin with; any other area means the player's.</param>
    public void OpenPanel(DragDropArea area)
    {
        // Starts at 1 because the player's tab is not locked. The list of locks is therefore one
        // shorter, and tab 2 uses lock 1.
        for (int tab = 1; tab < wearerOfTab.Length; tab++)
        {
            bool isThere = InventoryOf(wearerOfTab[tab]) != null;
            inventoryTabs.SetTabInteractable(tab, isThere);
            inventoryLocks[tab - 1].Active = !isThere;
        }
        // Taking the handler off first keeps it registered once even if the panel is opened twice
        // without closing; removing an absent handler does nothing.
        EventBus.Instance.OnItemEvaluationContextChangeEvent -= OnContextChanged;
        EventBus.Instance.OnItemEvaluationContextChangeEvent += OnContextChanged;
        OpenPanel();
        area.TryGetCompanionType(out var wearer);
        // Display returns without a change for a wearer who has no inventory, so the player is put
        // in here to have something to show.
        Display(InventoryOf(wearer) != null ? wearer : CompanionType.Player);
    }

    public override void ClosePanel()
    {
        ClearHighlight();
        Object.Active = false;
        foreach (var slot in inventorySlots)
        {
            slot.ItemClickAction = null;
            slot.ToolTip!.GetText = null;
        }
        UnregisterEvents();
    }

    public override void UnregisterEvents()
    {
        EventBus.Instance.OnItemEvaluationContextChangeEvent -= OnContextChanged;
        followed.End();
    }

    /// <summary>Turns to the player, the doll or a companion, if the character has that one.</summary>
    public void Display(CompanionType wearer)
    {
        // Nothing is touched before this check, so a refused wearer leaves the former one on show
        // and still followed.
        if (InventoryOf(wearer) is not { } worn) return;
        CurrentCompanionType = wearer;
        // Without notifying, since OnTabChanged would call Display again.
        inventoryTabs.SetTabWithoutNotify(Array.IndexOf(wearerOfTab, wearer));
        // Ends what was followed for the former wearer, whose changes would otherwise go on
        // causing refreshes.
        followed.End();
        // Changes to a tower companion are followed on the towers, those to the player or the doll
        // on the inventory itself.
        followed.Follow(wearer.IsTowerCompanion() ? GameModel.Towers.Own : worn, Refresh);
        Refresh();
        EventBus.Instance.OnCompanionChanged(wearer);
    }

    public void ClearHighlight() => ModifySlots(slot => slot.View?.RemoveSelectedState(instantly: true));

    /// <summary>The open backpack covers the panel, which rises above it for as long as a gem is looking for its socket.</summary>
    protected override void OnUpdate()
    {
        var backpack = BackpackPanel.Instance!;
        bool rises = DraggedItem.Current?.Item.Type == ItemType.Gem && backpack.ShownState == BackpackPanel.BackpackState.Small;
        if (rises == hasRisen) return;
        hasRisen = rises;
        // Stops a movement still under way, so that rising and sinking do not pull at the panel
        // together.
        Tween.KillAll(Rect);
        Rect.MoveAnchoredTo(new(0, rises ? backpack.CollapsedHeight : 0), RisingSeconds);
    }

    Inventory? InventoryOf(CompanionType wearer) => wearer switch
    {
        CompanionType.Player => GameModel.Players.Own.Inventory,
        CompanionType.Doll => Restrictions.HasDoll(GameModel) ? PlayerHelper.GetDollInventory(GameModel) : null,
        _ => Restrictions.HasCompanions(GameModel) ? PlayerHelper.GetCompanionInventory(GameModel, wearer) : null,
    };

    void OnContextChanged(ItemEvaluationContext context) => Refresh();

    void Refresh()
    {
        // The inventory is looked up again at each refresh instead of being kept from Display. If
        // there is none any more, the slots keep what they showed.
        if (InventoryOf(CurrentCompanionType) is not { } worn) return;
        var newArea = PlayerHelper.GetDragDropArea(CurrentCompanionType);
        // Must be compared before the field is overwritten: the marks belong to the former
        // wearer's items, while a refresh for the same wearer keeps them.
        if (newArea != area) ClearHighlight();
        area = newArea;
        inventory = worn;
        var characterClass = PlayerHelper.GetCompanionClass(CurrentCompanionType, GameModel.Players.Own);
        foreach (var slot in inventorySlots)
        {
            slot.GameModel = GameModel;
            slot.Area = area;
        }
        EquipmentSlots.Fill(inventorySlots, worn, characterClass, ItemSlotHelper.ItemEvaluationContext, showPrice: true);
    }
}
