namespace KestroGames.Varnquist.View.Panels;

/// <summary>The backpack beside the sheet, the shops and the workshops: closed, two rows high, or full.</summary>
public sealed class BackpackPanel : AItemPanel, IDrop
{
    public enum BackpackState { None = 0, Closed = 1, Small = 2, Full = 3 }

    const float HopHeight = 30, ArrowTurn = 90;

    [Bound] RectTransform itemsContainer = null!;
    /// <summary>The pack's mouth with its buttons. Beside the sheet the screen paints the pack.</summary>
    [Bound] SceneObject containerBackground = null!;
    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] BackpackItemsView itemsView = null!;
    [Bound] KestroButton openButton = null!;
    [Bound] RectTransform openIconRect = null!;
    [Bound] KestroButton expandToggleButton = null!;
    [Bound] RectTransform expandToggleIcon = null!;

    Tween? hopping;

    public static BackpackPanel? Instance => PanelManager.Instance?.Panel<BackpackPanel>();

    /// <summary>Of the pack's mouth. The full pack is as high as the window allows.</summary>
    public float CollapsedHeight { get; set; }

    /// <summary>Around the grid, in the pack's mouth and on the open pack beside the sheet: left, top, right, bottom.</summary>
    public Vector4 MouthPadding { get; set; }
    public Vector4 OpenPackPadding { get; set; }

    /// <summary>From the middle of a slot to its tool tip.</summary>
    public float ToolTipDistance { get; set; }

    /// <summary>The size that the player chose, kept from screen to screen.</summary>
    public BackpackState CurrentBackpackState { get; private set; } = BackpackState.Closed;

    /// <summary>The size on screen, which a screen may have forced; none while the panel is hidden.</summary>
    public BackpackState ShownState { get; private set; }

    public override DragDropArea DragDropArea => DragDropArea.Backpack;
    public override Inventory? Inventory => itemsView.Inventory;
    public override IReadOnlyList<Slot> InventorySlots => itemsView.InventorySlots;

    public override void Initialize()
    {
        scrollRect.OnBeginDragCallback = () => itemsView.SetTooltipsActive(false);
        scrollRect.OnEndDragCallback = () => itemsView.SetTooltipsActive(true);
        openButton.OnEnterAction = OpenForDraggedItem;
        OnBackpackSettingsChanged();
    }

    /// <param name="forcedState">Shown instead of the size that the player chose.</param>
    public void OpenBackpack(ScreenType openedFromScreen, BackpackState forcedState = BackpackState.None)
    {
        bool isBesideSheet = openedFromScreen == ScreenType.Character;
        if (!isBesideSheet && CurrentBackpackState == BackpackState.Full) CurrentBackpackState = BackpackState.Small;
        // The open pack is painted as large as the panel, so its inside is a share of that.
        var open = isBesideSheet ? OpenPackPadding / new Vector4(1138, 1328, 1138, 1328) : Vector4.Zero;
        var mouth = isBesideSheet ? Vector4.Zero : MouthPadding;
        scrollRect.Rect.AnchorMin = new(open.X, open.W);
        scrollRect.Rect.AnchorMax = new(1 - open.Z, 1 - open.Y);
        scrollRect.Rect.OffsetMin = new(mouth.X, mouth.W);
        scrollRect.Rect.OffsetMax = new(-mouth.Z, -mouth.Y);
        containerBackground.Active = !isBesideSheet;
        ShowInFront();
        itemsView.Open(GameModel);
        SetState(isBesideSheet ? BackpackState.Full : forcedState == BackpackState.None ? CurrentBackpackState : forcedState);
    }

    public override void ClosePanel()
    {
        itemsView.Close();
        ShownState = BackpackState.None;
        Object.Active = false;
    }

    public override void RegisterEvents() => itemsView.RegisterEvents(GameModel);

    public override void UnregisterEvents() => itemsView.UnregisterEvents();

    public override void Localize()
    {
        base.Localize();
        itemsView.Refresh();
    }

    public void ForceSmallBackpack() => Choose(BackpackState.Small);

    public void SetClosed() => Choose(BackpackState.Closed);

    /// <summary>The setting that keeps the pack open counts from the next opening on.</summary>
    public void OnBackpackSettingsChanged()
    {
        if (GameModel.Settings.BackpackOpen && CurrentBackpackState == BackpackState.Closed) CurrentBackpackState = BackpackState.Small;
    }

    public void OnOpenButtonClicked()
    {
        SoundPlayer.LoadAndPlay("sounds/misc/backpack", restartExisting: true);
        Choose(BackpackState.Small);
    }

    public void OnCloseButtonClicked() => Choose(BackpackState.Closed);

    public void OnSizeToggleClicked() => Choose(ShownState == BackpackState.Full ? BackpackState.Small : BackpackState.Full);

    /// <summary>Until it has been opened once, the closed pack hops: a beginner must not miss it.</summary>
    protected override void OnWake()
    {
        if (CurrentBackpackState != BackpackState.Closed) return;
        hopping = new Sequence()
            .Interval(1.6)
            .Append(openIconRect.MoveAnchoredTo(new(0, HopHeight), 0.16))
            .Append(openIconRect.MoveAnchoredTo(Vector2.Zero, 0.5).SetEase(Ease.OutBounce))
            .SetLoops(-1)
            .SetTarget(openIconRect);
    }

    protected override void OnEnabled() => hopping?.Play();

    protected override void OnDisabled() => hopping?.Pause();

    /// <summary>What is let go on the pack, but on none of its places, takes the first that is free.</summary>
    void IDrop.OnDrop(PointerEvent e)
    {
        if (DraggedItem.Current?.OriginSlot.Area is not { } origin || !(origin.IsShop() || origin.IsEquipment())) return;
        if (InventorySlots.FirstOrDefault(slot => slot is { Active: true, HasItem: false }) is IDrop free) free.OnDrop(e);
        else FloatingError.ShowFloatingError(FloatingError.ErrorDisplayTarget, "floating_error_no_backspace_free");
    }

    void OpenForDraggedItem()
    {
        if (DraggedItem.Current != null) OnOpenButtonClicked();
    }

    void Choose(BackpackState state)
    {
        hopping?.Kill();
        openIconRect.AnchoredPosition = Vector2.Zero;
        if (Object.Active) SetState(state);
        CurrentBackpackState = state;
    }

    void SetState(BackpackState state)
    {
        bool isFull = state == BackpackState.Full;
        openButton.Object.Active = state == BackpackState.Closed;
        itemsContainer.Object.Active = state != BackpackState.Closed;
        itemsContainer.AnchorMax = new(1, isFull ? 1 : 0);
        itemsContainer.SetSize(1, isFull ? Rect.Size.Y : CollapsedHeight);
        expandToggleButton.Object.Active = isFull || itemsView.HasMoreThanTwoRows;
        expandToggleIcon.LocalAngles = new(0, 0, isFull ? -ArrowTurn : ArrowTurn);
        PlaceToolTips(isFull);
        itemsView.UpdateScrollbarVisibility(state);
        if (state != ShownState) scrollRect.VerticalNormalizedPosition = 1;
        ShownState = state;
    }

    void PlaceToolTips(bool isFull)
    {
        var below = (Pivot: new Vector2(0.5f, 1), Offset: new Vector2(0, -ToolTipDistance));
        var above = (Pivot: new Vector2(0.5f, 0), Offset: new Vector2(0, ToolTipDistance));
        var firstRows = isFull ? below : above;
        itemsView.SetToolTipPivots(firstRows.Pivot, firstRows.Offset, above.Pivot, above.Offset);
    }
}
