namespace KestroGames.Engine;

/// <summary>Moves its content behind a viewport: by dragging, by the wheel, by bars and by code.</summary>
public class ScrollRect : Component, IDrag, IWheel, IHitArea
{
    const float SlowestSpeed = 1;
    /// <summary>A turn of the wheel is made up for at this rate a second, so that the eye can follow.</summary>
    const float WheelGlide = 15;

    [Bound] protected RectTransform content = null!;
    [Bound] protected RectTransform? viewport;

    Scrollbar? horizontalBar, verticalBar;
    Vector2 pressedAt, pressedContent, lastPosition, owed;
    (Vector2 Share, Vector2 Place)? told;

    public RectTransform Content { get => content; set => content = value; }
    public RectTransform Viewport { get => viewport ?? Rect; set => viewport = value; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public MovementType MovementType { get; set; } = MovementType.Elastic;
    /// <summary>Seconds in which a pulled list springs back.</summary>
    public float Elasticity { get; set; } = 0.15f;
    public bool Inertia { get; set; } = true;
    /// <summary>Share of the speed that is left after a second.</summary>
    public float DecelerationRate { get; set; } = 0.135f;
    /// <summary>Canvas units a notch.</summary>
    public float ScrollSensitivity { get; set; } = 90;
    public Scrollbar? HorizontalBar { get => horizontalBar; set => Connect(ref horizontalBar, value, OnHorizontalBar); }
    public Scrollbar? VerticalBar { get => verticalBar; set => Connect(ref verticalBar, value, OnVerticalBar); }
    /// <summary>Whether a bar without need is kept or hidden.</summary>
    public ScrollbarVisibility BarVisibility { get; set; } = ScrollbarVisibility.Hidden;
    /// <summary>Also takes the pointer between the pictures of its content.</summary>
    public bool HitTarget { get; set; } = true;

    /// <summary>So many units of what goes on below fade out at the viewport's edge, on any ground.</summary>
    public float Fade { get; set; }

    /// <summary>0 to 1; 1 is the top, also when everything fits. Outside while pulled.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(Normalized(0), Normalized(1));
        set
        {
            SetNormalized(0, value.X);
            SetNormalized(1, value.Y);
        }
    }

    public float VerticalNormalizedPosition { get => Normalized(1); set => SetNormalized(1, value); }
    public float HorizontalNormalizedPosition { get => Normalized(0); set => SetNormalized(0, value); }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get; set; }
    /// <summary>Tells the <see cref="NormalizedPosition"/> whenever the content moved, also one that fits and is only pulled aside.</summary>
    public UIEvent<Vector2> Changed { get; set; } = new();

    /// <summary>Held by the pointer.</summary>
    protected bool IsHeld { get; private set; }

    /// <summary>What is left to make up for a turn of the wheel.</summary>
    protected Vector2 Owed => owed;

    public virtual void StopMovement() => Velocity = owed = default;

    /// <summary>Puts the content elsewhere without a movement: a drag and the speed go on from there.</summary>
    protected void Carry(Vector2 way)
    {
        content.AnchoredPosition += way;
        pressedContent += way;
        lastPosition += way;
    }

    public bool Hits(Vector2 screenPoint) => HitTarget && Viewport.ContainsScreenPoint(screenPoint);

    /// <summary>A touch holds what still moves.</summary>
    public virtual void OnPotentialDrag(PointerEvent e)
    {
        if (e.PointerId != PointerEvent.Right) StopMovement();
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        if (e.PointerId == PointerEvent.Right || !Running) return;
        IsHeld = ToParent(e.Position, out pressedAt);
        pressedContent = content.AnchoredPosition;
        StopMovement();
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!IsHeld || !ToParent(e.Position, out var now)) return;
        var wish = pressedContent + Free(now - pressedAt);
        var over = Overshoot(wish - content.AnchoredPosition);
        if (MovementType != MovementType.Unrestricted) wish += over;
        if (MovementType == MovementType.Elastic) wish -= new Vector2(Rubber(over.X, Seen.View.Width), Rubber(over.Y, Seen.View.Height));
        content.AnchoredPosition = wish;
    }

    public virtual void OnEndDrag(PointerEvent e) => IsHeld = false;

    /// <summary>A turn of the wheel never leads past the ends, and goes sideways where that is the only way.</summary>
    public virtual void OnScroll(PointerEvent e)
    {
        if (!Running) return;
        var turn = -e.Wheel;
        var seen = Seen;
        bool sideways = Horizontal && seen.Overflows(0);
        bool upright = Vertical && seen.Overflows(1);
        if (upright && !sideways && MathF.Abs(turn.X) > MathF.Abs(turn.Y)) turn.Y = turn.X;
        if (sideways && !upright && MathF.Abs(turn.Y) > MathF.Abs(turn.X)) turn.X = -turn.Y;
        owed += Free(turn * ScrollSensitivity);
        if (MovementType != MovementType.Unrestricted) owed += Overshoot(owed);
        Velocity = default;
    }

    protected internal override void OnEnabled()
    {
        // Bars named in a template are there before the listeners are.
        Connect(ref horizontalBar, horizontalBar, OnHorizontalBar);
        Connect(ref verticalBar, verticalBar, OnVerticalBar);
    }

    protected internal override void OnDisabled()
    {
        IsHeld = false;
        StopMovement();
        horizontalBar?.Changed.RemoveListener(OnHorizontalBar);
        verticalBar?.Changed.RemoveListener(OnVerticalBar);
    }

    protected internal override void OnLateUpdate()
    {
        if (content == null) return;
        float delta = Time.Delta;
        if (owed != default) Glide(delta);
        if (IsHeld)
            Velocity = Inertia && delta > 0 ? Vector2.Lerp(Velocity, (content.AnchoredPosition - lastPosition) / delta, MathF.Min(1, delta * 10)) : default;
        else if (delta > 0) Coast(delta);
        lastPosition = content.AnchoredPosition;
        var seen = Seen;
        Feed(horizontalBar, Horizontal, seen, 0);
        Feed(verticalBar, Vertical, seen, 1);
        // At the end rounding may leave a rest, and a fade without height would hide everything.
        if (Fade > 0 && Viewport.Object.Get<Mask>() is { } mask) mask.Fade = seen.Start(1) is > 0.5f and var below ? MathF.Min(below, Fade) : 0;
        var position = new Vector2(seen.Share(0), seen.Share(1));
        if (told is { } before && Vector2.DistanceSquared(before.Share, position) < 1e-12f && before.Place == lastPosition) return;
        bool first = told == null;
        told = (position, lastPosition);
        if (!first) Changed.Invoke(position);
    }

    void Glide(float delta)
    {
        var step = owed.Length() < 1 ? owed : owed * MathF.Min(1, delta * WheelGlide);
        content.AnchoredPosition += step;
        owed -= step;
    }

    /// <summary>Runs on after a drag, and springs back from beyond the ends.</summary>
    void Coast(float delta)
    {
        var over = MovementType == MovementType.Unrestricted ? default : Overshoot(default);
        if (over == default && Velocity == default) return;
        var position = content.AnchoredPosition;
        var speed = Velocity;
        for (int axis = 0; axis < 2; axis++)
        {
            float v = speed[axis];
            if (MovementType == MovementType.Elastic && over[axis] != 0)
            {
                position[axis] = Smooth.Damp(position[axis], position[axis] + over[axis], ref v, Elasticity, delta);
                if (MathF.Abs(v) < SlowestSpeed) v = 0;
            }
            else if (Inertia)
            {
                v *= MathF.Pow(DecelerationRate, delta);
                if (MathF.Abs(v) < SlowestSpeed) v = 0;
                position[axis] += v * delta;
            }
            else v = 0;
            speed[axis] = v;
        }
        if (MovementType == MovementType.Clamped)
        {
            var back = Overshoot(position - content.AnchoredPosition);
            position += back;
            if (back.X != 0) speed.X = 0;
            if (back.Y != 0) speed.Y = 0;
        }
        Velocity = speed;
        content.AnchoredPosition = position;
    }

    // ---- what is seen of what

    /// <summary>
    /// Both areas as they lie in the content's parent. A content that is smaller than the view counts as large, and its pivot says where it rests.
    /// </summary>
    readonly record struct Window(Area View, Area Body)
    {
        public float Hidden(int axis) => MathF.Max(0, Body.Size[axis] - View.Size[axis]);

        public bool Overflows(int axis) => Hidden(axis) > 0.01f;

        /// <summary>How far the content's beginning lies outside.</summary>
        public float Start(int axis) => axis == 0 ? View.X - Body.X : View.Y - Body.Y;

        public float Share(int axis) => Overflows(axis) ? Start(axis) / Hidden(axis) : axis;
    }

    Window Seen
    {
        get
        {
            var view = Viewport.Rect;
            if (content.Parent is { } parent && parent != Viewport)
            {
                ToParent(Viewport.ToScreen(new(view.X, view.Y)), out var corner);
                ToParent(Viewport.ToScreen(new(view.Right, view.Top)), out var far);
                view = new(corner.X, corner.Y, far.X - corner.X, far.Y - corner.Y);
            }
            var size = Vector2.Max(content.Size * new Vector2(content.LocalScale.X, content.LocalScale.Y), view.Size);
            var pivot = content.LocalPosition;
            return new(view, new(pivot.X - size.X * content.Pivot.X, pivot.Y - size.Y * content.Pivot.Y, size.X, size.Y));
        }
    }

    bool ToParent(Vector2 screenPoint, out Vector2 point) => (content.Parent ?? Rect).ToLocal(screenPoint, out point);

    Vector2 Free(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    /// <summary>The way back that closes the gaps which a step would leave.</summary>
    Vector2 Overshoot(Vector2 step)
    {
        var (view, body) = Seen;
        return Free(new(Back(body.X + step.X, body.Right + step.X, view.X, view.Right), Back(body.Y + step.Y, body.Top + step.Y, view.Y, view.Top)));
    }

    static float Back(float start, float end, float viewStart, float viewEnd)
    {
        const float Grain = 0.01f;
        if (end < viewEnd - Grain) return viewEnd - end;
        return start > viewStart + Grain ? viewStart - start : 0;
    }

    /// <summary>The further something is pulled, the harder it gets.</summary>
    static float Rubber(float way, float size) =>
        size <= 0 ? 0 : (1 - 1 / (MathF.Abs(way) * 0.55f / size + 1)) * size * MathF.Sign(way);

    // ---- position as shares, and bars

    float Normalized(int axis) => content == null ? axis : Seen.Share(axis);

    void SetNormalized(int axis, float value)
    {
        if (content == null) return;
        var seen = Seen;
        float step = seen.Start(axis) - seen.Hidden(axis) * value;
        if (MathF.Abs(step) < 0.001f) return;
        content.AnchoredPosition += axis == 0 ? new(step, 0) : new(0, step);
        lastPosition = content.AnchoredPosition;
        Velocity = axis == 0 ? new(0, Velocity.Y) : new(Velocity.X, 0);
        owed = axis == 0 ? new(0, owed.Y) : new(owed.X, 0);
    }

    void Feed(Scrollbar? bar, bool scrolls, in Window seen, int axis)
    {
        if (bar is not { Destroyed: false }) return;
        bar.Size = seen.Overflows(axis) ? seen.View.Size[axis] / seen.Body.Size[axis] : 1;
        bar.Set(axis == 0 ? seen.Share(0) : 1 - seen.Share(1), notify: false);
        if (BarVisibility == ScrollbarVisibility.Hidden) bar.Object.Active = scrolls && bar.Size < 1;
    }

    void OnHorizontalBar(float value) => HorizontalNormalizedPosition = value;

    void OnVerticalBar(float value) => VerticalNormalizedPosition = 1 - value;

    void Connect(ref Scrollbar? held, Scrollbar? bar, Action<float> listener)
    {
        held?.Changed.RemoveListener(listener);
        held = bar;
        if (Running) held?.Changed.AddListener(listener);
    }
}
