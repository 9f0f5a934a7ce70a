/*
 * Places an arrow at a tutorial's target and keeps it nudging by tweens. PointAt sets the pose
 * first and then starts an endless loop with this component as its target, by which OnDisabled
 * finds and kills it.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The arrow that nudges the element to press: twice, then it rests for a moment.</summary>
public sealed class FtaPointer : Component
{
    const double StrokeSeconds = 0.5, SquashSeconds = 0.3, RestSeconds = 1.5;

    static readonly Vector2 drawnBack = new(0, -70);

    [Bound] RectTransform arrow = null!;

    public void PointAt(RectTransform target, FtaPositions positions)
    {
        Rect.LocalAngles = new(0, 0, positions.ArrowRotation);
        Rect.AnchoredPosition = positions.ArrowOffset + (positions.FixArrowPosition ? Vector2.Zero : target.AnchoredPosition);
        arrow.AnchoredPosition = drawnBack;
        arrow.LocalScale = Vector3.One;
        Object.Active = true;
        // One nudge lasts 0.5 + 0.5 = 1 second: the squash runs from 0.2 to 0.5 and ends as the
        // arrow arrives, and the recovery runs from 0.5 to 0.8 while it draws back.
        var nudges = new Sequence()
            .Append(arrow.MoveAnchoredTo(Vector2.Zero, StrokeSeconds).SetEase(Ease.Linear))
            .Append(arrow.MoveAnchoredTo(drawnBack, StrokeSeconds).SetEase(Ease.Linear))
            .Insert(StrokeSeconds - SquashSeconds, arrow.ScaleTo(new Vector3(1, 0.85f, 1), SquashSeconds).SetEase(Ease.Linear))
            .Insert(StrokeSeconds, arrow.ScaleTo(1, SquashSeconds).SetEase(Ease.Linear))
            .SetLoops(2).SetEase(Ease.InOutCubic);
        new Sequence().SetTarget(this).Append(nudges).Interval(RestSeconds).SetLoops(-1);
    }

    protected override void OnDisabled() => Tween.KillAll(this);
}
