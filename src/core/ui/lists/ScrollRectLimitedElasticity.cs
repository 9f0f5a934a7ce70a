/*
 * Lets the base class move the content first, on a drag or a turn of the wheel, and then clamps
 * the normalized position so that it passes either end by no more than ElasticityLimits.
 */
namespace KestroGames.Core.UI;

/// <summary>Can be pulled past its ends only so far.</summary>
public class ScrollRectLimitedElasticity : KestroScrollRect
{
    /// <summary>Canvas units on each axis.</summary>
    public Vector2 ElasticityLimits { get; set; }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        ApplyElasticityLimit();
    }

    public override void OnScroll(PointerEvent e)
    {
        base.OnScroll(e);
        ApplyElasticityLimit();
    }

    void ApplyElasticityLimit()
    {
        // After a wheel turn, a view that woke up Elastic has just been switched to Clamped by the
        // base class, so this returns.
        if (MovementType != MovementType.Elastic) return;
        var hidden = Content.Size - Viewport.Size;
        // Turns units into a share of the hidden length: a limit of 50 with 200 hidden allows
        // -0.25 to 1.25. Content that fits is skipped, which also avoids dividing by zero.
        if (Horizontal && hidden.X > 0) HorizontalNormalizedPosition = Limited(HorizontalNormalizedPosition, ElasticityLimits.X / hidden.X);
        if (Vertical && hidden.Y > 0) VerticalNormalizedPosition = Limited(VerticalNormalizedPosition, ElasticityLimits.Y / hidden.Y);
    }

    static float Limited(float position, float limit) => Math.Clamp(position, -limit, 1 + limit);
}
