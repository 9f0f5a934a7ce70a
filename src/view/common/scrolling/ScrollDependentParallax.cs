/*
 * Each late update turns the content's position into a share of the reference area and sets the
 * element that share of MaxOffset away from its start. Axes that do not scroll are left alone.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Moves with a scroll view, but less.</summary>
public sealed class ScrollDependentParallax : Component
{
    [Bound] ScrollRectLimitedElasticity scrollRect = null!;

    Vector2 startPosition;

    /// <summary>Positions of the content between which the element moves.</summary>
    public Vector2 ReferenceAreaHorizontal { get; set; }
    public Vector2 ReferenceAreaVertical { get; set; }
    /// <summary>How far it goes.</summary>
    public Vector2 MaxOffset { get; set; }

    protected override void OnWake() => startPosition = Rect.AnchoredPosition;

    protected override void OnLateUpdate()
    {
        var content = scrollRect.Content.AnchoredPosition;
        var place = Rect.AnchoredPosition;
        if (scrollRect.Horizontal) place.X = startPosition.X + ShareOf(ReferenceAreaHorizontal, content.X) * MaxOffset.X;
        if (scrollRect.Vertical) place.Y = startPosition.Y + ShareOf(ReferenceAreaVertical, content.Y) * MaxOffset.Y;
        Rect.AnchoredPosition = place;
    }

    /// <summary>
    /// X is where the area begins and Y where it ends, which may be lower: from 0 to -400, a value
    /// of -100 gives 0.25. An empty area gives 0 instead of a division by zero.
    /// </summary>
    static float ShareOf(Vector2 area, float value) => area.X == area.Y ? 0 : Math.Clamp((value - area.X) / (area.Y - area.X), 0, 1);
}
