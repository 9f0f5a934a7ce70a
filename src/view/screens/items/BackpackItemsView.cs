/*
 * Keeps a list of slots in step with the backpack array and lays them out in rows of five, with
 * gaps for the straps. Opening, inventory changes and evaluation events lead to Fill, which has
 * Arrange rebuild the grid if the number of places changed and then puts each item into its slot.
 * BackpackPanel drives it: it registers the events, opens and closes the view, and sets tool tips
 * and scroll state.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The backpack's grid: a slot for each place that the character owns, and locked ones to the end of the row.</summary>
public sealed class BackpackItemsView : Component, IItemDisplay
{
    const int Columns = 5;

    /// <summary>So many places stand in the upper half of the full pack.</summary>
    const int UpperPlaces = 20;

    /// <summary>A strap runs above each of these rows.</summary>
    static readonly int[] separatedRows = [4, 6, 8];

    [Bound] Slot slotTemplate = null!;
    [Bound] List<RectTransform> separators = null!;
    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] SceneObject scrollBar = null!;

    /// <summary>
    /// The index in this list is the place in the backpack. Slots are added but not removed;
    /// surplus ones are hidden.
    /// </summary>
    readonly List<Slot> slots = [];
    readonly Material glintMaterial = MaterialProvider.Glint.Copy();
    GameModel? gameModel;
    /// <summary>
    /// Remembered so that Arrange can decide about scrolling again when the grid's height changes.
    /// </summary>
    BackpackPanel.BackpackState state;
    (Vector2 Pivot, Vector2 Offset) upperToolTips, lowerToolTips;
    ItemGlintHelper? gemGlint;
    bool isOpen;

    public float Spacing { get; set; }
    public float GapHeight { get; set; }

    /// <summary>Above the first row and below the last.</summary>
    public float YPadding { get; set; }

    /// <summary>The places that the character owns.</summary>
    public int SlotAmount { get; private set; }

    /// <summary>
    /// Counts owned places, not drawn rows: 10 places draw a third, locked row and still give
    /// false.
    /// </summary>
    public bool HasMoreThanTwoRows => SlotAmount > 2 * Columns;
    public DragDropArea DragDropArea => DragDropArea.Backpack;
    public IReadOnlyList<Slot> InventorySlots => slots;

    /// <summary>Nothing is worn here.</summary>
    public Inventory? Inventory => field ??= gameModel == null ? null : new(gameModel);

    /// <summary>
    /// Serves as the distance between rows too, so the layout relies on square slots.
    /// </summary>
    float Step => slotTemplate.Rect.Size.X + Spacing;

    public void Select(IReadOnlyList<ItemPosition>? items) => ItemViewHelper.SetSlotsFeatureSelected(slots, items);

    public void ModifySlots(Action<Slot> operation) => slots.ForEach(operation);

    public void Open(GameModel model)
    {
        gameModel = model;
        isOpen = true;
        Refresh();
    }

    /// <summary>Forgets what the screen asked of the slots.</summary>
    public void Close()
    {
        isOpen = false;
        foreach (var slot in slots)
        {
            slot.ItemClickAction = null;
            slot.View?.RemoveSelectedState(instantly: true);
        }
        // A scroll drag switches the hit targets off; closing in the middle of one must not leave
        // them so.
        SetTooltipsActive(true);
    }

    public void RegisterEvents(GameModel model)
    {
        // UnregisterEvents finds the inventory through this field.
        gameModel = model;
        model.Players.Own.OwnInventory.Register(Refresh);
        EventBus.Instance.OnItemEvaluationContextChangeEvent += OnContextChanged;
        EventBus.Instance.OnCompanionChangedEvent += OnCompanionChanged;
        EventBus.Instance.OnHoveredItemChangedEvent += OnHoveredItemChanged;
    }

    public void UnregisterEvents()
    {
        gameModel?.Players.Own.OwnInventory.Unregister(Refresh);
        EventBus.Instance.OnItemEvaluationContextChangeEvent -= OnContextChanged;
        EventBus.Instance.OnCompanionChangedEvent -= OnCompanionChanged;
        EventBus.Instance.OnHoveredItemChangedEvent -= OnHoveredItemChanged;
    }

    /// <summary>
    /// With no sheet open there is no wearer, and the items are judged for no class.
    /// </summary>
    public void Refresh() => Fill(ICharacterSheet.Open.FirstOrDefault()?.CurrentCompanion);

    /// <summary>Two rows never scroll; more do where they do not fit.</summary>
    public void UpdateScrollbarVisibility(BackpackPanel.BackpackState shown)
    {
        state = shown;
        if (state is not (BackpackPanel.BackpackState.Small or BackpackPanel.BackpackState.Full)) return;
        bool scrolls = HasMoreThanTwoRows && Rect.Size.Y > scrollRect.Viewport.Size.Y;
        // Goes back to the start before scrolling is switched off, or the grid would be stuck
        // where it was last scrolled to.
        if (!scrolls) scrollRect.VerticalNormalizedPosition = 1;
        scrollRect.Enabled = scrolls;
        scrollBar.Active = scrolls;
    }

    /// <summary>Where the tool tips stand: those of the first four rows, and those of the rest.</summary>
    public void SetToolTipPivots(Vector2 pivotBottom, Vector2 offsetBottom, Vector2 pivotTop, Vector2 offsetTop)
    {
        // Both are kept because Arrange must apply them again to slots added later.
        upperToolTips = (pivotBottom, offsetBottom);
        lowerToolTips = (pivotTop, offsetTop);
        PlaceToolTips();
    }

    /// <summary>Off while the player scrolls.</summary>
    public void SetTooltipsActive(bool active)
    {
        foreach (var slot in slots) slot.View?.Image.HitTarget = active;
    }

    protected override void OnUpdate() => ItemGlintHelper.UpdateGlint(ref gemGlint, slots, glintMaterial, MaterialProvider.DefaultUI);

    void OnContextChanged(ItemEvaluationContext context) => Refresh();

    void OnCompanionChanged(CompanionType companion) => Fill(companion);

    void OnHoveredItemChanged(Item? item, DragDropArea area, int slotNumber)
    {
        // Without the null check, every empty slot would match when the pointer leaves an item.
        foreach (var slot in slots) slot.ForceHighlightItem(item != null && slot.Item == item);
    }

    /// <param name="wearer">Whom the items are judged for, if anybody.</param>
    void Fill(CompanionType? wearer)
    {
        // The events stay registered while the view is closed, so they can arrive here then; the
        // next Open catches up.
        if (!isOpen || gameModel == null) return;
        var own = gameModel.Players.Own;
        var context = ItemSlotHelper.ItemEvaluationContext;
        var judgedFor = context != ItemEvaluationContext.None && wearer is { } companion ? PlayerHelper.GetCompanionClass(companion, own) : Class.None;
        var items = own.OwnInventory.Backpack;
        // Must come before the loop, which indexes slots that Arrange may first have to create.
        if (items.Length != SlotAmount) Arrange(items.Length);
        for (int i = 0; i < items.Length; i++)
        {
            slots[i].GameModel = gameModel;
            slots[i].InsertItem(items[i], context, judgedFor, showPrice: true, compare: ScreenManager.IsLandscape);
        }
    }

    /// <summary>Locked places complete the last row; a full one is followed by a locked row.</summary>
    void Arrange(int places)
    {
        SlotAmount = places;
        // 12 places give 12 / 5 + 1 = 3 rows, whose last 3 slots are locked; 15 places give 4
        // rows, the last one locked throughout.
        int rows = places / Columns + 1;
        while (slots.Count < rows * Columns) AddSlot();
        for (int i = 0; i < slots.Count; i++)
        {
            slots[i].Object.Active = i < rows * Columns;
            if (i >= places) slots[i].ShowLocked();
        }
        // Straps and rows are paired by order. A strap shows only if the row beneath it exists,
        // and sits in the middle of the widened gap above that row.
        foreach (var (strap, row) in separators.Zip(separatedRows))
        {
            strap.Object.Active = rows > row;
            strap.AnchoredPosition = new(0, (GapHeight + Spacing) / 2 - TopOf(row));
        }
        Rect.SetSize(1, TopOf(rows - 1) + Step - Spacing + YPadding);
        PlaceToolTips();
        UpdateScrollbarVisibility(state);
    }

    /// <summary>
    /// Each separated row at or above this one pushes it down by one gap: row 6 starts at YPadding
    /// + 6 steps + 2 gaps, for rows 4 and 6.
    /// </summary>
    float TopOf(int row) => YPadding + row * Step + GapHeight * separatedRows.Count(separated => separated <= row);

    void AddSlot()
    {
        int index = slots.Count;
        var slot = Templates.Instantiate(slotTemplate, Rect);
        (slot.Area, slot.SlotNumber) = OwnInventory.GetPositionFromBackpackIndex(index);
        slot.Object.Name = $"place{index + 1}";
        // Integer division makes the middle column 0, so columns run from -2 to 2 steps: index 7
        // stands in the middle of the second row. A place's position does not depend on how many
        // there are, so it is set just once.
        slot.Rect.AnchoredPosition = new((index % Columns - Columns / 2) * Step, -TopOf(index / Columns) - slot.Rect.Size.Y / 2);
        slot.OnBeginDrag += BeginScrolling;
        slot.OnDrag += Scroll;
        slot.OnEndDrag += EndScrolling;
        Get<ItemSlotAnimationHandler>()?.RegisterSlot(slot);
        slots.Add(slot);
    }

    void PlaceToolTips()
    {
        for (int i = 0; i < slots.Count; i++)
        {
            var (pivot, offset) = i < UpperPlaces ? upperToolTips : lowerToolTips;
            slots[i].ToolTip?.SetPivotAndOffset(pivot, offset);
        }
    }

    // A drag that begins on an empty place moves the grid.

    void BeginScrolling(PointerEvent e, Slot slot)
    {
        // A drag that starts on an item is left alone here; the two handlers below act only while
        // the scroll area is dragging.
        if (!slot.HasItem && scrollRect.Enabled) scrollRect.OnBeginDrag(e);
    }

    void Scroll(PointerEvent e, Slot slot)
    {
        if (scrollRect.IsDragging) scrollRect.OnDrag(e);
    }

    void EndScrolling(PointerEvent e, Slot slot)
    {
        if (scrollRect.IsDragging) scrollRect.OnEndDrag(e);
    }
}
