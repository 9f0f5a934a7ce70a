namespace KestroGames.Varnquist.View.Components;

/// <summary>Moves a place that is twice as wide as a portrait screen: by dragging, by two fingers that also zoom, and by itself until the player
/// touches it. In landscape the place fits, and only <see cref="FocusChild"/> and <see cref="Position"/> move it.</summary>
public sealed class VQScreenScroller : ScrollRect
{
    public const float MinZoom = 1, MaxZoom = 2;

    /// <summary>Fingers that move this far apart zoom in by 1.</summary>
    const float PinchPixels = 50;
    const float NotchesPerZoom = 10;
    const float GlideRate = 2, SecondsPerPlace = 30;

    float zoom = 1;
    float? goal;

    public VQScreenScroller()
    {
        MovementType = MovementType.Clamped;
        Horizontal = Vertical = false;
    }

    public bool CanZoom { get; set; }
    public bool CanScrollManually { get; set; } = true;
    /// <summary>Wanders from end to end until the player uses it.</summary>
    public bool AutoScrollUntilUsed { get; set; }
    public bool LeftToRight { get; set; } = true;
    public bool HasBeenUsed { get; set; }
    public bool ScaleContentToScreenSize { get; set; } = true;
    public bool SetPositionOnEnable { get; set; }
    /// <summary>0 is the left end.</summary>
    public float OnEnableScrollPercent { get; set; }

    /// <summary>The whole place, unzoomed.</summary>
    public static float UnzoomedWidth => ScreenManager.ScreenContainer.Size.X * 2;

    /// <summary>Where the content lies; 0 shows its left end. Writing asks for no limits.</summary>
    public Vector2 Position { get => Content.AnchoredPosition; set => Content.AnchoredPosition = value; }

    public float Zoom { get => zoom; set => ZoomAt(Viewport.ToScreen(Viewport.Rect.Center), value); }

    /// <summary>Something in the place was clicked: it stops wandering.</summary>
    public static void Stop(SceneObject root)
    {
        if (ScreenManager.IsPortrait && root.GetAbove<VQScreenScroller>() is { } scroller) scroller.HasBeenUsed = true;
    }

    /// <param name="targetX">Position of the unzoomed content.</param>
    public void AutoScroll(float targetX)
    {
        if (!IsHeld && ScreenManager.IsPortrait) goal = targetX;
    }

    /// <param name="targetPercent">0 is the left end, 1 the right.</param>
    public void AutoScrollPercent(float targetPercent) => AutoScroll(Math.Clamp(targetPercent, 0, 1) * -UnzoomedWidth / 2);

    /// <summary>Brings something in the place into view.</summary>
    /// <param name="distance">How far it may lie from the middle.</param>
    public void FocusChild(RectTransform childTransform, float distance, bool immediately)
    {
        HasBeenUsed = true;
        Layout.RebuildAll();
        if (!Content.ToLocal(childTransform.ToScreen(Vector2.Zero), out var place)) return;
        float half = Viewport.Size.X / 2;
        float room = Content.Size.X - 2 * half;
        float x = place.X - Content.Rect.X;
        x += x > room + half ? -distance : distance;
        float target = room <= 0 ? 0 : -Math.Clamp(x - half, 0, room);
        goal = immediately ? null : target;
        if (immediately) Position = Position with { X = target * zoom };
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        if (!CanScrollManually) return;
        base.OnBeginDrag(e);
        TakeOver();
    }

    public override void OnDrag(PointerEvent e)
    {
        if (Input.Touches.Count > 1) OnEndDrag(e);
        else base.OnDrag(e);
    }

    public override void OnScroll(PointerEvent e)
    {
        if (!CanScrollManually) return;
        base.OnScroll(e);
        TakeOver();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Horizontal = Vertical = ScreenManager.IsPortrait;
        if (!ScreenManager.IsPortrait)
        {
            AutoScrollUntilUsed = false;
            return;
        }
        if (ScaleContentToScreenSize) FitToScreen();
        if (SetPositionOnEnable) HorizontalNormalizedPosition = OnEnableScrollPercent;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        goal = null;
    }

    protected override void OnUpdate()
    {
        if (IsHeld) goal = null;
        if (goal is { } target) Glide(target * zoom);
        else if (AutoScrollUntilUsed && !HasBeenUsed && !IsHeld) Wander();
        if (CanZoom && ScreenManager.IsPortrait && Input.Touches.Count == 2) Pinch(Input.Touches[0], Input.Touches[1]);
    }

    /// <summary>Whatever moved it by itself gives way to the player.</summary>
    void TakeOver()
    {
        HasBeenUsed = true;
        goal = null;
    }

    void FitToScreen()
    {
        var screen = ScreenManager.ScreenContainer.Size;
        Rect.SetSize(screen);
        Viewport.SetSize(screen);
        Content.SetSize(screen with { X = UnzoomedWidth });
    }

    void Glide(float target)
    {
        float way = target - Position.X;
        if (MathF.Abs(way) > 1) Position = Position with { X = Position.X + way * Time.Delta * GlideRate };
        else goal = null;
    }

    void Wander()
    {
        float step = Content.Size.X / SecondsPerPlace * Time.SmoothDelta;
        Position = Position with { X = Position.X + (LeftToRight ? -step : step) };
        float end = HorizontalNormalizedPosition;
        if (end is <= 0 or >= 1) LeftToRight = end <= 0;
    }

    void Pinch(Touch one, Touch other)
    {
        var middle = (one.Position + other.Position) / 2;
        // A dialog may lie between the place and the fingers.
        if (Pointer.HitsAt(middle) is not [var touched, ..] || touched.GetAbove<VQScreenScroller>() != this) return;
        OnEndDrag(new PointerEvent());
        float before = Vector2.Distance(one.Position - one.Movement, other.Position - other.Movement);
        float now = Vector2.Distance(one.Position, other.Position);
        ZoomAt(middle, Math.Clamp(zoom + (now - before) / PinchPixels, MinZoom, MaxZoom));
    }

    /// <summary>The same with a wheel, for whoever has no fingers at hand.</summary>
    public void EditorScrollWheelZoom(float wheel)
    {
        if (wheel != 0) ZoomAt(Pointer.Position, Math.Clamp(zoom + wheel / NotchesPerZoom, MinZoom, MaxZoom));
    }

    /// <summary>What lies under the point stays there.</summary>
    void ZoomAt(Vector2 screenPoint, float value)
    {
        Content.ToLocal(screenPoint, out var held);
        zoom = value;
        Content.LocalScale = new(zoom, zoom, 1);
        if (Content.Parent!.ToLocal(screenPoint, out var wanted) && Content.Parent.ToLocal(Content.ToScreen(held), out var moved)) Carry(wanted - moved);
    }
}
