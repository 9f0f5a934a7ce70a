namespace KestroGames.Engine;

public enum MovementType { Unrestricted, Elastic, Clamped }

public enum ScrollbarVisibility { Permanent, Hidden }

public class ScrollRect : Component, IDrag, IWheel
{
    [Bound] protected RectTransform content = null!;
    [Bound] protected RectTransform? viewport;

    public RectTransform Content { get => content; set => content = value; }
    public RectTransform Viewport => viewport ?? Rect;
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
    public Scrollbar? HorizontalBar { get; set; }
    public Scrollbar? VerticalBar { get; set; }
    /// <summary>Whether a bar without need is kept or hidden.</summary>
    public ScrollbarVisibility BarVisibility { get; set; } = ScrollbarVisibility.Hidden;

    /// <summary>0 to 1; 1 is the top, also when everything fits. Outside while pulled.</summary>
    public Vector2 NormalizedPosition { get; set; } = new(0, 1);
    public Vector2 Velocity { get; set; }
    public UIEvent<Vector2> Changed { get; set; } = new();

    public virtual void StopMovement() => Velocity = default;

    public virtual void OnBeginDrag(PointerEvent e) { }
    public virtual void OnDrag(PointerEvent e) { }
    public virtual void OnEndDrag(PointerEvent e) { }
    public virtual void OnScroll(PointerEvent e) { }
}
