/*
 * Plays a short tween on its own rect and exposes whether it is running. OnWake remembers the
 * resting place, from which each movement is reckoned, and both Play and OnDisabled return the
 * arrow there first.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets an arrow take a run-up, dip towards what it points at, and come back, squashed a little on the way.</summary>
public sealed class BounceAnimation : Component
{
    const float UpMoveAmount = 8, MoveAmount = -26, SquishIntensity = 0.03f;
    const double UpMoveDuration = 0.3, Duration = 0.25;
    const int LoopCount = 2;

    /// <summary>
    /// Taken once on waking, so a later change of the layout position is overwritten by the next
    /// reset.
    /// </summary>
    Vector2 rest;

    public bool IsPlaying { get; private set; }

    public void Play()
    {
        ResetPosition();
        IsPlaying = true;
        var squish = new Vector3(SquishIntensity, -SquishIntensity, 0);
        // One pass takes 0.3 + 0.25 seconds. The second loop runs it backwards, so the arrow is at
        // rest again after 1.1 seconds. The scale goes to 1.03 by 0.97, then to 0.97 by 1.03.
        new Sequence()
            .Insert(0, Rect.MoveAnchoredTo(rest + new Vector2(0, UpMoveAmount), UpMoveDuration).SetEase(Ease.InSine))
            .Insert(0, Rect.ScaleTo(Vector3.One + squish, UpMoveDuration).SetEase(Ease.InSine))
            .Insert(UpMoveDuration, Rect.MoveAnchoredTo(rest + new Vector2(0, MoveAmount), Duration).SetEase(Ease.OutSine))
            .Insert(UpMoveDuration, Rect.ScaleTo(Vector3.One - squish, Duration).SetEase(Ease.OutSine))
            .SetLoops(LoopCount, Loop.Yoyo)
            .OnComplete(() => IsPlaying = false)
            .SetTarget(Rect);
    }

    protected override void OnWake() => rest = Rect.AnchoredPosition;

    protected override void OnDisabled() => ResetPosition();

    void ResetPosition()
    {
        // Killed before the values are set, or a running tween would move the arrow away again.
        Tween.KillAll(Rect);
        IsPlaying = false;
        Rect.AnchoredPosition = rest;
        Rect.LocalScale = Vector3.One;
    }
}
