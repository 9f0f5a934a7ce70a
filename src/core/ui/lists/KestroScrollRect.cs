namespace KestroGames.Core.UI;

/// <summary>The scroll view of every screen: knows what the player does with it, and can move by itself until the player interferes.</summary>
public class KestroScrollRect : ScrollRect
{
    /// <summary>Seconds after a turn of the wheel that still count as input.</summary>
    const double WheelEcho = 0.1;
    /// <summary>The last small step of an automatic scroll is left out.</summary>
    const float SmallestStep = 0.1f;

    MovementType desiredMovement;
    double lastScrollTime = double.NegativeInfinity;
    Vector2 scrollTarget;
    float scrollFactor;
    KestroScrollRectAutoScrollBehaviour autoScrollBehaviour;

    public Action? OnBeginDragCallback { get; set; }
    public Action? OnEndDragCallback { get; set; }

    public bool IsDragging { get; private set; }

    /// <summary>The last movement: turns of the wheel, or how far the pointer went against the content, in pixels.</summary>
    public Vector2 Delta { get; set; }

    public bool HasUserInput => IsDragging || TimeSinceLastScroll < WheelEcho;
    public double TimeSinceLastScroll => Time.Now - lastScrollTime;
    public bool IsAutoScrolling { get; private set; }
    public bool CanBeScrolled => Enabled || Horizontal || Vertical;
    public RectTransform RectTransform => Rect;

    /// <param name="target">Local position of the content.</param>
    /// <param name="factor">Share of the way a second, or units a second.</param>
    public void SetAutoScrollGoal(Vector2 target,
        KestroScrollRectAutoScrollBehaviour behaviour = KestroScrollRectAutoScrollBehaviour.DecliningSpeed, float factor = 2)
    {
        scrollTarget = target;
        autoScrollBehaviour = behaviour;
        scrollFactor = factor;
        IsAutoScrolling = true;
    }

    public void StopAutoScroll() => IsAutoScrolling = false;

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        IsDragging = true;
        if (desiredMovement == MovementType.Elastic) MovementType = MovementType.Elastic;
        OnBeginDragCallback?.Invoke();
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        StopAutoScroll();
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        Delta = e.PressPosition - e.Position;
        IsDragging = false;
        OnEndDragCallback?.Invoke();
    }

    public override void OnScroll(PointerEvent e)
    {
        if (desiredMovement == MovementType.Elastic) MovementType = MovementType.Clamped;
        base.OnScroll(e);
        StopAutoScroll();
        var turn = e.Wheel;
        if (Vertical && !Horizontal && MathF.Abs(turn.X) > MathF.Abs(turn.Y)) turn.Y = turn.X;
        if (Horizontal && !Vertical && MathF.Abs(turn.Y) > MathF.Abs(turn.X)) turn.X = -turn.Y;
        Delta = turn;
        lastScrollTime = Time.Now;
    }

    protected override void OnWake()
    {
        base.OnWake();
        desiredMovement = MovementType;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        IsDragging = false;
    }

    protected override void OnUpdate()
    {
        if (!IsAutoScrolling) return;
        var now = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y);
        var next = autoScrollBehaviour == KestroScrollRectAutoScrollBehaviour.ConstantSpeed
            ? new(StepTo(now.X, scrollTarget.X), StepTo(now.Y, scrollTarget.Y))
            : now - (now - scrollTarget) * (Time.Delta * scrollFactor);
        if (!Horizontal) next.X = now.X;
        if (!Vertical) next.Y = now.Y;
        if ((next - now).Length() > SmallestStep) Content.LocalPosition = new(next, 0);
        else IsAutoScrolling = false;
    }

    float StepTo(float now, float target)
    {
        float way = target - now, step = Time.Delta * scrollFactor;
        return MathF.Abs(way) < step ? target : now + step * MathF.Sign(way);
    }
}
