/*
 * Shows a view when the pointer enters the element or ForceShow is switched on, and hides it on
 * exit, on disabling and, with CloseOnClick, on a click. Show borrows a view from ToolTipPool,
 * fills, sizes and places it and only then activates it; Hide gives it back. While a view is held,
 * OnLateUpdate places it anew and drives its fade, and OnUpdate refreshes its content if
 * Updateable is set. ForceShow and ForceHide switch each other off. Of nested tool tips, the
 * innermost one that may speak takes over from the one around it.
 */
namespace KestroGames.Core.UI;

/// <summary>Hover help for the element it sits on. Each one that is shown holds a view of its own from the <see cref="ToolTipPool"/>.</summary>
public class ToolTip : Component, IHover, IClick
{
    /// <summary>Keeps clear of the finger.</summary>
    const float TouchDistance = 120;

    public static List<ToolTip> VisibleTooltips { get; } = [];

    ToolTipType toolTipType;
    string toolTipTextID = "", headerTextID = "";
    Func<string[]>? getValues;
    string[]? values;
    bool valuesDirty, forceHide, forceShow, buttonSearched;
    AToolTipView? instance;
    /// <summary>
    /// The enter event held back during a drag or while the pointer rested. OnLateUpdate replays it
    /// once neither holds; leaving or disabling the element drops it.
    /// </summary>
    PointerEvent? unasked;
    Button? button;
    int makeVisibleCountdown, updateCounter;

    /// <summary>The view's lower middle by default.</summary>
    public Vector2 ToolTipPivot { get; set; } = new(0.5f, 0);
    public ToolTipCanvasType ToolTipCanvas { get; set; } = ToolTipCanvasType.Screen;
    /// <summary>The text is given as it is, not by its ID.</summary>
    public bool UseText { get; set; }
    public bool UseTextHeader { get; set; }
    public bool IsIconLeft { get; set; }
    public int IconSize { get; set; }
    /// <summary>Smaller than the usual limit on each axis above 0.</summary>
    public Vector2 MaxSizeOverride { get; set; }
    public Vector2 Offset { get; set; } = new(0, 15);
    /// <summary>Follows the pointer instead of standing at the element.</summary>
    public bool DynamicMode { get; set; } = true;
    public bool CloseOnClick { get; set; } = true;
    /// <summary>Stays away while the element's button is not interactable.</summary>
    public bool DisableWithButton { get; set; }
    public bool Updateable { get; set; }
    /// <summary>Frames left out between two refreshes.</summary>
    public int UpdateRate { get; set; }
    public bool UpdateSize { get; set; } = true;
    public float LineSpacing { get; set; } = 5;
    /// <summary>Shown and hidden together with this one.</summary>
    public List<ToolTip> LinkedToolTips { get; set; } = [];
    public IndexSelection IndexSelection { get; set; }
    /// <summary>Makes the main text itself.</summary>
    public Func<string>? GetText { get; set; }
    public Sprite? Icon { get; set; }

    public bool IsShowing { get; private set; }

    public ToolTipType Type
    {
        get => toolTipType;
        set
        {
            if (toolTipType == value) return;
            toolTipType = value;
            // The view in hand was made for the old type, so it goes back to the pool. The next
            // Show asks for the new one.
            if (IsShowing) Hide();
        }
    }

    [Names(NameKind.Text)]
    public string ToolTipTextID
    {
        get => toolTipTextID;
        set
        {
            toolTipTextID = value ?? "";
            // A shown view takes the new text at once only if clicks do not close it; otherwise
            // the text waits for the next Show or timed refresh. The view is not measured anew
            // here.
            if (!CloseOnClick) UpdateText();
        }
    }

    [Names(NameKind.Text)]
    public string HeaderTextID
    {
        get => headerTextID;
        set
        {
            headerTextID = value ?? "";
            if (!CloseOnClick) UpdateText();
        }
    }

    /// <summary>Asked once, then again after <see cref="SetDirty"/>.</summary>
    public Func<string[]>? GetValues
    {
        get => getValues;
        set
        {
            getValues = value;
            valuesDirty = true;
        }
    }

    public bool ForceShow
    {
        get => forceShow;
        set
        {
            // Setting the same value again does nothing, so a view hidden meanwhile by a change of
            // Type is brought back by this setter only after going through false.
            if (forceShow == value) return;
            forceShow = value;
            if (!value)
            {
                Hide();
                return;
            }
            forceHide = false;
            Show();
            ShowLinked();
        }
    }

    public bool ForceHide
    {
        get => forceHide;
        set
        {
            if (forceHide == value) return;
            forceHide = value;
            // Switching it off only lifts the ban; the view does not come back by itself.
            if (!value) return;
            // Written to the field, because the property's setter would call Hide a second time.
            forceShow = false;
            Hide();
        }
    }

    public bool IsButtonInteractable
    {
        get
        {
            // Searched once, and a failed search is remembered too, so a button added later goes
            // unnoticed. Without a button the answer is true.
            if (!buttonSearched) button = Get<Button>();
            buttonSearched = true;
            return button is not { IsInteractable: false };
        }
    }

    /// <summary>The layer that holds the view.</summary>
    public RectTransform? Frame => ToolTipManager.Instance is not { } manager ? null : ToolTipCanvas switch
    {
        ToolTipCanvasType.LeftScreen => manager.LeftScreenToolTipCanvas,
        ToolTipCanvasType.RightScreen => manager.RightScreenToolTipCanvas,
        ToolTipCanvasType.Navigation => manager.ToolTipCanvas,
        _ => manager.ScreenToolTipCanvas,
    };

    public Vector2 ScreenPosition => DynamicMode ? Pointer.Position : Rect.ToScreen(Vector2.Zero);

    // ---- showing and hiding

    public void Show()
    {
        if (Frame is not { } frame) return;
        // A repeated Show keeps the view in hand and only refreshes it; the pool is asked when
        // there is none or it is gone.
        instance = instance.Alive() ?? ToolTipPool.GetToolTip(frame, toolTipType);
        if (instance == null) return;
        updateCounter = 0;
        // The order counts: the text decides the size, and the size decides how far the view must
        // move to stay inside its frame.
        UpdateText();
        instance.UpdateContentSize(MaxSizeOverride);
        UpdatePosition();
        // A view fresh from the pool is inactive. One already on screen skips this, so a repeated
        // Show does not start the fade again.
        if (!instance.Object.Active)
        {
            instance.Object.Active = true;
            Layout.Rebuild(frame);
            makeVisibleCountdown = 2;
            instance.OnShow();
        }
        // Keeps a repeated Show from entering the tool tip twice.
        if (!IsShowing) VisibleTooltips.Add(this);
        IsShowing = true;
    }

    public void Hide()
    {
        if (instance != null) ToolTipPool.Close(instance);
        instance = null;
        IsShowing = false;
        // CloseAll loops until this list is empty, so the entry has to go on every path, even when
        // no view was held.
        VisibleTooltips.Remove(this);
    }

    public void ShowLinked()
    {
        foreach (var linked in LinkedToolTips) linked.Alive()?.Show();
    }

    public void HideLinked()
    {
        foreach (var linked in LinkedToolTips) linked.Alive()?.Hide();
    }

    /// <summary>
    /// Takes from the end instead of using foreach, because each Hide changes the list.
    /// </summary>
    public static void CloseAll()
    {
        while (VisibleTooltips.Count > 0) VisibleTooltips[^1].Hide();
        ToolTipPool.CloseAll();
    }

    /// <summary>In a dialog that has just come up, nothing is explained before the pointer moves: the tool tip would cover it.
    /// Nor is anything that a drag passes over.</summary>
    public void OnPointerEnter(PointerEvent e)
    {
        // Remembered ahead of the other tests, which are made afresh when the event is replayed.
        unasked = IsUnasked(e) ? e : null;
        if (unasked != null || forceShow || !Speaks || Input.Touches.Count >= 2) return;
        // With A around B and the pointer over B, A's enter stops here, while B's goes on to
        // silence A and show itself. If B may not speak, Innermost passes over it and A is shown.
        if (Innermost(e.Over) is { } inner && inner != this && inner.Object.IsWithin(Object)) return;
        Outer?.Silence();
        Show();
        ShowLinked();
    }

    public void OnPointerExit(PointerEvent e)
    {
        unasked = null;
        Silence();
        // A surrounding tool tip was silenced when this one was entered, so it is given the event
        // by hand when the pointer moves back onto it.
        if (Innermost(e.Over) is { } outer && Object.IsWithin(outer.Object)) outer.OnPointerEnter(e);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (forceShow || forceHide || !CloseOnClick) return;
        Hide();
        HideLinked();
    }

    protected override void OnDisabled()
    {
        // Unlike Silence, this hides a forced view too, so that a disabled element holds no view.
        unasked = null;
        Hide();
        HideLinked();
    }

    /// <summary>The next one around this one.</summary>
    ToolTip? Outer => Rect.Parent?.Object.GetAbove<ToolTip>();

    static bool IsUnasked(PointerEvent e) => e.Dragging || Pointer.Rests;

    bool Speaks => !forceHide && !(DisableWithButton && !IsButtonInteractable);

    /// <summary>Of tool tips inside each other only this one is shown.</summary>
    static ToolTip? Innermost(SceneObject? over)
    {
        // Walks outward from the object under the pointer and skips tool tips that are not running
        // or may not speak, so an outer one can answer for a muted inner one.
        for (var tip = over?.GetAbove<ToolTip>(); tip != null; tip = tip.Outer)
            if (tip is { Running: true, Speaks: true }) return tip;
        return null;
    }

    void Silence()
    {
        // A view kept up by ForceShow stays, while the linked ones go in either case.
        if (!forceShow && !forceHide) Hide();
        HideLinked();
    }

    // ---- content

    public void SetDirty() => valuesDirty = true;

    public void SetPivotAndOffset(Vector2 toolTipPivot, Vector2 offset)
    {
        ToolTipPivot = toolTipPivot;
        Offset = offset;
    }

    public void UpdateHeaderAndTextID(string headerTextID, string textID)
    {
        // Writes the fields directly, so both texts reach the view in one update. Unlike the two
        // properties, it also measures and places the view again if UpdateSize is set.
        this.headerTextID = headerTextID;
        toolTipTextID = textID;
        if (CloseOnClick || instance == null) return;
        UpdateText();
        if (!UpdateSize) return;
        instance.UpdateContentSize(MaxSizeOverride);
        UpdatePosition();
    }

    void UpdateText()
    {
        if (instance == null) return;
        UpdateMainText(instance.Text);
        instance.SetHeaderText(headerTextID, UseTextHeader);
        instance.SetIcon(Icon, IsIconLeft, IconSize);
    }

    void UpdateMainText(LocaText text)
    {
        text.LineSpacing = LineSpacing;
        // The view may still carry what an earlier refresh put in, so both are cleared before the
        // branches below.
        text.RemoveIndexSelection();
        text.RemoveValues();
        // GetText wins over the stored text, which is shown as it stands when there is no function
        // or it returns null. Values and selection play no part here.
        if (GetText != null || UseText)
        {
            text.TextID = "";
            text.Text = GetText?.Invoke() ?? toolTipTextID;
            return;
        }
        if (IndexSelection.IsSet) text.Selections = [IndexSelection];
        // Timed refreshes reuse the array until SetDirty. A null result is not kept, so the
        // function is asked again next time, as it is after an exception, since the flag is
        // cleared only after the call.
        if ((values == null || valuesDirty) && getValues != null)
        {
            values = getValues();
            valuesDirty = false;
        }
        if (values != null) text.Values = [values];
        text.TextID = toolTipTextID;
    }

    // ---- every frame

    protected override void OnUpdate()
    {
        if (!Updateable || instance == null) return;
        // With an UpdateRate of 2 the counter stops at 1 and 2 and refreshes at 3; with 0 each
        // frame refreshes.
        updateCounter++;
        if (updateCounter <= UpdateRate) return;
        updateCounter = 0;
        UpdateText();
        if (UpdateSize) instance.UpdateContentSize(MaxSizeOverride);
    }

    protected override void OnLateUpdate()
    {
        // The replay sets the field to null, as the event no longer counts as unasked, so it
        // happens once.
        if (unasked is { } entered && !IsUnasked(entered)) OnPointerEnter(entered);
        if (instance.Alive() is not { } view) return;
        if (!forceHide && (IsShowing || forceShow))
        {
            // Repeated here because the pointer or element may have moved, or OnUpdate may have
            // changed the size.
            UpdatePosition();
            if (!view.Object.Active)
            {
                view.Object.Active = true;
                Layout.RebuildAll();
            }
        }
        view.UpdateVisibility(ref makeVisibleCountdown);
    }

    void UpdatePosition()
    {
        // The view keeps its last place when there is no frame or the point cannot be converted.
        if (instance == null || Frame is not { } frame || !frame.ToLocal(ScreenPosition, out var point)) return;
        instance.Rect.LocalPosition = new(GetTooltipPosition(instance.Rect, frame, point, Offset, ToolTipPivot, DynamicMode), 0);
    }

    /// <summary>Where the view lies wholly inside its frame. One that is larger sticks to the left and to the bottom.</summary>
    public static Vector2 GetTooltipPosition(RectTransform toolTipRect, RectTransform frame, Vector2 referencePosition, Vector2 offset,
        Vector2 toolTipPivot, bool dynamicMode)
    {
        // The position returned is that of the pivot, so the pivot must be set first.
        toolTipRect.Pivot = toolTipPivot;
        var wish = referencePosition + offset;
        if (dynamicMode && Device.IsPhone) wish.Y += TouchDistance;
        var area = frame.Rect;
        var size = toolTipRect.Size;
        var lowest = new Vector2(area.X, area.Y) + size * toolTipPivot;
        var highest = new Vector2(area.Right, area.Top) - size * (Vector2.One - toolTipPivot);
        // The lower bound is applied last so that it wins when the view does not fit. In a frame
        // from -960 to 960 with pivot 0.5, a width of 400 allows -760 to 760, so a wish of 900
        // becomes 760. A width of 2000 gives bounds of 40 and -40; 40 wins, and the left edge lies
        // at -960.
        return Vector2.Max(lowest, Vector2.Min(highest, wish));
    }

    static void Forget() => VisibleTooltips.Clear();
}
