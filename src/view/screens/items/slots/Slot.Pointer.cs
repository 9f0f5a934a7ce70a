namespace KestroGames.Varnquist.View.Components;

// Pointing at a slot, tapping it, dragging from it and dropping on it.
partial class Slot : IHover, IPress, IClick, IDrag, IDrop
{
    /// <summary>Seconds; a longer press is no tap.</summary>
    const double LongestTap = 0.25;

    double downTime;

    public event Action<PointerEvent, Slot>? OnBeginDrag, OnDrag, OnEndDrag, OnPointerEnter, OnPointerExit, OnPointerDown, OnPointerClick;
    public event Action<Slot, DraggedItem>? OnItemBeginDrag;

    /// <summary>A handler has done what a drop on this slot asked for. The dragged picture may be gone by then.</summary>
    public event Action<DraggedItem>? OnSuccessfulDrop;

    public bool CanDrop { get; set; } = true;
    public bool IsHovered { get; private set; }

    /// <summary>Asked in this order. Unless a template lists its own, the first handler on the slot that takes an item deals with it.</summary>
    public List<SlotDropBehaviour> DropBehaviours { get; set; } = [];

    bool IsLifted => DraggedItem.Current?.OriginSlot == this && DragItem!.HideOnDrag;
    bool CanBeDragged => HasItem && DragItem.CanDrag;

    /// <summary>The blacksmith and the witch's enchantment take a click as the choice of an item.</summary>
    static bool ClickChoosesItem =>
        ScreenManager.Instance?.CurrentScreenType == ScreenType.Blacksmith || ItemSlotHelper.ItemEvaluationContext == ItemEvaluationContext.WitchEnchant;

    protected override void OnWake()
    {
        if (DropBehaviours.Count > 0) return;
        foreach (var handler in Object.GetAll<SlotDropHandler>())
            DropBehaviours.Add(new() { DropHandler = handler, AfterSuccesfullDrop = SlotDropBehaviour.Modes.StopDropHandling });
    }

    // ---- pointing and tapping

    void IHover.OnPointerEnter(PointerEvent e)
    {
        OnPointerEnter?.Invoke(e, this);
        IsHovered = true;
        if (!HasItem || DraggedItem.Current != null) return;
        if (DragItem.CanDrag) CursorManager.SetGrab();
        else CursorManager.SetHand();
        Run(AnnounceHovered());
    }

    /// <summary>What the item is compared with waits for a resting pointer to move, like the item's own tool tip.</summary>
    IEnumerable<Wait> AnnounceHovered()
    {
        while (Pointer.Rests) yield return Wait.Frame;
        if (IsHovered && HasItem && DraggedItem.Current == null) EventBus.Instance.OnHoveredItemChanged(Item, Area, SlotNumber);
    }

    void IHover.OnPointerExit(PointerEvent e)
    {
        OnPointerExit?.Invoke(e, this);
        Leave();
    }

    /// <summary>Also for an empty slot: its item may have gone while the pointer rested on it.</summary>
    void Leave()
    {
        IsHovered = false;
        if (DraggedItem.Current != null) return;
        CursorManager.SetDefault();
        AnnounceNothingHovered();
    }

    internal static void AnnounceNothingHovered() => EventBus.Instance.OnHoveredItemChanged(null, DragDropArea.None, 0);

    void IPress.OnPointerDown(PointerEvent e)
    {
        OnPointerDown?.Invoke(e, this);
        downTime = Time.Real;
        if (e.PointerId == PointerEvent.Right) OpenContextMenu();
    }

    void IPress.OnPointerUp(PointerEvent e)
    {
        bool isTap = e.PointerId != PointerEvent.Right && !e.Dragging && Time.Real - downTime < LongestTap;
        if (isTap && DraggedItem.Current == null && !ClickChoosesItem) OpenContextMenu();
    }

    void IClick.OnPointerClick(PointerEvent e)
    {
        // The click takes the tool tip away; the one of the worn item beside it goes too.
        if (ClickChoosesItem) AnnounceNothingHovered();
        OnPointerClick?.Invoke(e, this);
    }

    void OpenContextMenu()
    {
        if (!HasItem || (!DragItem.CanDrag && !ItemHelper.IsOwnedByPlayer(Item, GameModel, checkCompanions: true))) return;
        if (Area == DragDropArea.None && Item.IsFruit) return;
        DraggedItem.Current?.OriginSlot.FinishDrag();
        DraggedItem.LastOriginSlot = this;
        if (ScreenManager.IsPortrait) ItemCompareMenu.Open(Area, SlotNumber, Item);
        else new OpenItemContextMenuAction(Area, SlotNumber, Item).Execute();
    }

    // ---- dragging from here

    void IDrag.OnBeginDrag(PointerEvent e)
    {
        OnBeginDrag?.Invoke(e, this);
        if (DraggedItem.Current != null || !HasItem || !DragItem.CanDrag || e.PointerId == PointerEvent.Right) return;
        if (DragItem.CreateDraggedItem(this) is not { } dragged) return;
        ToolTip.CloseAll();
        ShowLifted();
        CursorManager.StartDragAndDrop();
        dragged.SetPosition(e.Position);
        OnItemBeginDrag?.Invoke(this, dragged);
        EventBus.Instance.OnItemStartDrag(dragged.Item);
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        OnDrag?.Invoke(e, this);
        if (DraggedItem.Current is { } dragged && dragged.OriginSlot == this && e.PointerId != PointerEvent.Right) dragged.SetPosition(e.Position);
    }

    void IDrag.OnEndDrag(PointerEvent e)
    {
        OnEndDrag?.Invoke(e, this);
        if (DraggedItem.Current is not { } dragged || dragged.OriginSlot != this || e.PointerId == PointerEvent.Right) return;
        foreach (var behaviour in DropBehaviours)
        {
            behaviour.DropHandler.HandleEndDrag(dragged, e);
            if (behaviour.AfterSuccesfullDrop == SlotDropBehaviour.Modes.StopDropHandling) break;
        }
        if (dragged.Exists) FinishDrag();
    }

    void ShowLifted()
    {
        if (IsLifted) DragItem!.DraggableItemView.Show(false);
        ToolTip?.Enabled = false;
        SetSlotBackground(currentBackgroundFrame);
    }

    void ShowItemAgain()
    {
        DragItem?.ResetItem();
        OnItemReset?.Invoke();
    }

    /// <summary>The one way out of a drag that began here, whatever ended it: the item is seen in its slot again.</summary>
    void FinishDrag()
    {
        DraggedItem.Current?.Remove();
        SetSlotBackground(currentBackgroundFrame);
        ShowItemAgain();
        RestoreCursor();
        ToolTip?.Enabled = HasItem;
        if (HasItem && IsHovered && Running) ToolTip?.Show();
        AnnounceNothingHovered();
    }

    void RestoreCursor()
    {
        if (DraggedItem.Current != null) return;
        CursorManager.EndDragAndDrop();
        if (IsHovered && CanBeDragged) CursorManager.SetHand();
    }

    // ---- dropping here

    void IDrop.OnDrop(PointerEvent e)
    {
        if (DraggedItem.Current is { } dragged && e.PointerId != PointerEvent.Right && ValidateDrop(dragged)) Run(HandleDrop(dragged));
    }

    bool ValidateDrop(DraggedItem dragged)
    {
        var origin = dragged.OriginSlot;
        if (!CanDrop || origin == this) return false;
        if (origin.Area == Area && Area.IsShop()) return false;
        if (origin.SlotState.HasErrorReasons && !Area.IsOwnedByPlayer())
        {
            DisplayDeactivatedForFeatureError(origin.SlotState, FloatingError.ErrorDisplayTarget);
            return false;
        }
        return origin.Area != DragDropArea.DisplayOnly;
    }

    /// <summary>Asks the handlers one after the other, and waits for each. Outlives the drag.</summary>
    IEnumerable<Wait> HandleDrop(DraggedItem dragged)
    {
        bool dropWasSuccessful = false;
        foreach (var behaviour in DropBehaviours)
        {
            if (!behaviour.DropHandler.ValidateDrop(dragged, this))
            {
                if (behaviour.AfterInvalidDrop == SlotDropBehaviour.Modes.StopDropHandling) break;
                continue;
            }
            var result = behaviour.DropHandler.HandleDrop(dragged, this);
            while (!result.IsCompleted) yield return Wait.Frame;
            if (!result.IsSuccess) break;
            dropWasSuccessful = true;
            if (behaviour.AfterSuccesfullDrop == SlotDropBehaviour.Modes.StopDropHandling) break;
        }
        if (dropWasSuccessful) ShowDropped(dragged);
        RestoreCursor();
    }

    void ShowDropped(DraggedItem dragged)
    {
        OnSuccessfulDrop?.Invoke(dragged);
        UpdateFrame();
        if (!HasItem || !IsHovered || DraggedItem.Current != null) return;
        ToolTip?.Show();
        EventBus.Instance.OnHoveredItemChanged(Item, Area, SlotNumber);
    }
}
