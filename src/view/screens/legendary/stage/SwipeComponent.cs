namespace KestroGames.Varnquist.View.Components;

/// <summary>Turns a sideways drag into one of two choices. One that ends too early glides back.</summary>
public sealed class SwipeComponent : Component, IPress, IDrag
{
    /// <summary>A sixth of the width is a whole swipe.</summary>
    const float SwipesPerWidth = 6;
    const float GlidePerSecond = 5;

    bool smoothReset;

    /// <summary>The share of a whole swipe beyond which letting go chooses.</summary>
    public float TriggerPercent { get; set; } = 0.5f;

    /// <summary>-1 to 1. Dragging to the left pulls the right choice into view, and is positive.</summary>
    public float Value { get; private set; }

    public bool IsActive { get; set; }

    public Action<float>? DragStartAction { get; set; }
    public Action<float>? ValueChangedAction { get; set; }

    /// <summary>A drag ended without a choice.</summary>
    public Action? DragEndAction { get; set; }
    public Action? SmoothResetFinishedAction { get; set; }
    public Action? LeftAction { get; set; }
    public Action? RightAction { get; set; }

    public void Reset(bool smooth)
    {
        smoothReset = smooth;
        if (!smooth) Value = 0;
    }

    public void OnPointerDown(PointerEvent e) => Reset(smooth: false);
    public void OnPointerUp(PointerEvent e) { }

    public void OnBeginDrag(PointerEvent e)
    {
        smoothReset = false;
        if (!IsActive) return;
        CalculateSwipe(e);
        DragStartAction?.Invoke(Value);
    }

    public void OnDrag(PointerEvent e)
    {
        if (!IsActive) return;
        CalculateSwipe(e);
        ValueChangedAction?.Invoke(Value);
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (IsActive && MathF.Abs(Value) > TriggerPercent)
        {
            (Value > 0 ? RightAction : LeftAction)?.Invoke();
            return;
        }
        DragEndAction?.Invoke();
        Reset(smooth: true);
    }

    protected override void OnUpdate()
    {
        if (!smoothReset) return;
        Value = MathF.Sign(Value) * MathF.Max(0, MathF.Abs(Value) - GlidePerSecond * Time.Delta);
        ValueChangedAction?.Invoke(Value);
        if (Value != 0) return;
        smoothReset = false;
        SmoothResetFinishedAction?.Invoke();
    }

    void CalculateSwipe(PointerEvent e)
    {
        if (Rect.Size.X > 0 && Rect.ToLocal(e.PressPosition, out var press) && Rect.ToLocal(e.Position, out var now))
            Value = Math.Clamp(SwipesPerWidth * (press.X - now.X) / Rect.Size.X, -1, 1);
    }
}
