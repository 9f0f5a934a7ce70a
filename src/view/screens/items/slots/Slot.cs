namespace KestroGames.Varnquist.View.Components;

/// <summary>The place of one item: shows it, explains it, opens its menu, and is where drags begin and end.</summary>
/// <remarks>What a drop does is up to the <see cref="SlotDropHandler"/>s beside it.</remarks>
public sealed partial class Slot : Component
{
    public enum SlotBackgroundFrame { None = 0, AllSides = 1, LeftRightOnly = 2 }

    static readonly Color unusableTint = new(0.5f, 0.5f, 0.5f);

    SlotBackgroundFrame currentBackgroundFrame = SlotBackgroundFrame.AllSides;

    /// <summary>The slot's own picture is whole again.</summary>
    public event Action? OnItemReset;
    public event Action<Slot>? OnInsertedItem;

    public DragDropArea Area { get; set; } = DragDropArea.None;

    /// <summary>Counts from 1 within the area; 0 is wherever the item belongs.</summary>
    public int SlotNumber { get; set; }

    /// <summary>What is worn here; picks the outline that the empty place shows.</summary>
    public ItemType ItemType { get; set; }

    public GameModel? GameModel { get; set; }

    /// <summary>What the feature on screen makes of the item.</summary>
    public SlotState SlotState { get; private set; }

    /// <summary>Set by a screen on which a click chooses the item.</summary>
    public Action<DraggableItem>? ItemClickAction { get; set; }

    /// <summary>None for a place that the room's picture shows, such as a peg or an anvil.</summary>
    public SlotView? View => field ??= Get<SlotView>();

    /// <summary>None for a place that only takes drops.</summary>
    public DraggableItem? DragItem => field ??= Object.GetBelow<DraggableItem>(inactiveToo: true);

    public ToolTip? ToolTip => field ??= Get<ToolTip>();
    public ItemPosition Position => new(Area, SlotNumber);
    public Item? Item => DragItem?.Item is { Type: not ItemType.None } item ? item : null;

    [MemberNotNullWhen(true, nameof(Item), nameof(DragItem))]
    public bool HasItem => Item != null;

    /// <summary>An inactive slot is pale and deaf to the pointer.</summary>
    public bool Active
    {
        get;
        set
        {
            field = value;
            Enabled = value;
            ToolTip?.Enabled = value;
            UpdateFrame();
        }
    }

    /// <summary>Lets the first reason why an item cannot take part rise from the target.</summary>
    public static void DisplayDeactivatedForFeatureError(SlotState slotState, RectTransform target)
    {
        if (slotState.HasErrorReasons) FloatingError.ShowFloatingError(target, ItemLocaHelper.GetSlotErrorFloatingTextID(slotState.ErrorReason));
    }

    /// <summary>Shows an item, or none. A drag that began here goes on only if it is the same item.</summary>
    /// <param name="equipReferenceClass">Whom the item is judged for.</param>
    /// <param name="compare">The tool tip sets it against what is worn, or against <paramref name="compareWith"/>.</param>
    public void InsertItem(Item? item, ItemEvaluationContext evaluationContext, Class equipReferenceClass,
        bool showPrice, bool compare, Item? compareWith = null)
    {
        Active = true;
        DragItem?.SetItem(item);
        Evaluate(equipReferenceClass, evaluationContext);
        SetToolTip(evaluationContext, equipReferenceClass, showPrice, compare, compareWith);
        ResetItem();
        UpdateFrame();
        OnInsertedItem?.Invoke(this);
    }

    public void SetEmpty()
    {
        DragItem?.SetItem(null);
        Evaluate(Class.None, ItemEvaluationContext.None);
        ToolTip?.Enabled = false;
        ResetItem();
        View?.SetClickable(false);
    }

    /// <summary>A place that the character does not own yet.</summary>
    public void ShowLocked()
    {
        DragItem?.SetItem(null);
        DragItem?.DraggableItemView.ShowPlaceholder(IconProvider.LockClosedIcon, scale: 0.5f);
        Evaluate(Class.None, ItemEvaluationContext.None);
        Active = false;
    }

    /// <summary>Shows the outline of what that class wears here.</summary>
    public void ShowClassImage(Class charClass) =>
        DragItem?.DraggableItemView.ShowPlaceholder(SpriteProvider.SlotSprites.GetSlotDefaultSprite(charClass, ItemType), scale: 1);

    public void SetSlotBackground(SlotBackgroundFrame frame)
    {
        currentBackgroundFrame = frame;
        View?.Image.Sprite = (frame, SlotState.HasErrorReasons) switch
        {
            (SlotBackgroundFrame.None, _) => SpriteProvider.ItemSlotNoFrame,
            (SlotBackgroundFrame.LeftRightOnly, true) => SpriteProvider.ItemSlotSidesOnlyInactive,
            (SlotBackgroundFrame.LeftRightOnly, false) => SpriteProvider.ItemSlotSidesOnly,
            (_, true) => SpriteProvider.InactiveItemSlot,
            _ => SlotView.FrameFor(IsLifted ? null : Item),
        };
    }

    /// <summary>Marks the item that is pointed at or compared, wherever the pointer goes.</summary>
    public void ForceHighlightItem(bool forceHighlight)
    {
        if (DragItem == null) return;
        DragItem.DraggableItemView.SetHighlighting(forceHighlight);
        View?.Image.Highlighted = forceHighlight;
        View?.Image.AllowPointerEvents = !forceHighlight;
    }

    void UpdateFrame()
    {
        View?.SetActive(Active);
        View?.SetClickable(Active && HasItem);
    }

    void Evaluate(Class equipReferenceClass, ItemEvaluationContext context)
    {
        if (DragItem?.DraggableItemView is not { } picture) return;
        var model = GameModel ?? GameModelManager.CurrentGameModel;
        SlotState = ItemSlotHelper.GetItemSlotState(model, Item, equipReferenceClass, Area, SlotNumber, context);
        bool isDull = !HasItem || SlotState.HasErrorReasons;
        picture.SetColor(SlotState.HasErrorReasons ? unusableTint : Color.White);
        picture.Image.DisableHighlighting = isDull;
        View?.Image.DisableHighlighting = isDull;
        SetSlotBackground(currentBackgroundFrame);
        SlotInfos.Show(picture, SlotState, Item, model);
    }

    void SetToolTip(ItemEvaluationContext context, Class equipReferenceClass, bool showPrice, bool compare, Item? compareWith)
    {
        if (ToolTip is not { } toolTip) return;
        toolTip.Enabled = HasItem;
        if (!HasItem) return;
        var model = GameModel ?? GameModelManager.CurrentGameModel;
        ItemToolTipHelper.SetItemToolTip(toolTip, model, Item, equipReferenceClass, showPrice, compare, compareWith, isRewardItem: false, context);
        if (context == ItemEvaluationContext.WitchEnchant && !Area.IsStorage()) ItemToolTipHelper.SetWitchScreenTooltip(toolTip, Item, model, SlotState);
        toolTip.MaxSizeOverride = Area.IsEquipment() ? ItemToolTipHelper.MaxSizeEquipped : ItemToolTipHelper.MaxSizeInventory;
        if (toolTip.IsShowing) toolTip.Show();
    }

    /// <summary>Any answer may fill the slots anew, and must not take the item out of the player's hand while it still lies here.</summary>
    void ResetItem()
    {
        if (DraggedItem.Current is not { } dragged || dragged.OriginSlot != this) ShowItemAgain();
        else if (dragged.Item.Equals(Item)) ShowLifted();
        else FinishDrag();
        // The pointer may still rest on what was sold or drunk.
        if (!HasItem && IsHovered && DraggedItem.Current == null) AnnounceNothingHovered();
    }

    void OnFrameClicked()
    {
        if (DragItem != null) ItemClickAction?.Invoke(DragItem);
    }

    protected override void OnEnabled() => View?.OnClick += OnFrameClicked;

    protected override void OnDisabled()
    {
        View?.OnClick -= OnFrameClicked;
        if (DraggedItem.Current?.OriginSlot == this) ((IDrag)this).OnEndDrag(new PointerEvent { Position = Pointer.Position });
        if (IsHovered) Leave();
    }
}
