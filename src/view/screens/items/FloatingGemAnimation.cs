/*
 * Lets the picture glide between two heights without end while enabled, and puts it back at zero
 * when disabled.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets the picture of a gem hover.</summary>
public sealed class FloatingGemAnimation : Component
{
    const double SecondsEachWay = 2;

    static readonly Vector2 floatingOffset = new(0, 17.3f);

    protected override void OnEnabled() => Rect.MoveAnchoredTo(floatingOffset, SecondsEachWay).SetEase(Ease.InOutSine).SetLoops(-1, Loop.Yoyo);

    protected override void OnDisabled()
    {
        // The tween has no end of its own, so it must be killed before the reset or it would move
        // the picture away again.
        Tween.KillAll(Rect);
        Rect.AnchoredPosition = Vector2.Zero;
    }
}
