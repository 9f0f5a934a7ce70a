/*
 * Plays a throw as one sequence in the view's queue: the glove draws back, then turns and lunges
 * as it fades, and the ball appears and flies off. Reset ends the sequence and puts both images
 * back for the next throw.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A glove that draws back and throws fire.</summary>
public sealed class FireballView : AnimationView
{
    [Bound] Image magicGloveImage = null!;
    [Bound] Image fireballImage = null!;

    public bool IsLeft { get; set; }

    public void SetSprites(FightSpriteMapping mapping) => (magicGloveImage.Sprite, fireballImage.Sprite) = (mapping.MagicGlove, mapping.MagicFireball);

    public void QueueFireballAnimation(Action? onStart)
    {
        const double thrown = 0.3;
        var glove = magicGloveImage.Rect;
        var ball = fireballImage.Rect;
        // Times count from the start of the throw. The ball flies from 0.36 to 0.66, and both
        // fades end at 0.65, just before Reset. IsLeft is read while the sequence is built, so it
        // must be set before queueing.
        Queue.AddAnimation(new TweenSequenceAnimation(new Sequence()
            .Call(0, () =>
            {
                // Called when the throw's turn comes, not when it is queued.
                onStart?.Invoke();
                magicGloveImage.Enabled = true;
            })
            .Insert(0, magicGloveImage.AlphaTo(1, 0.24).From(0).SetEase(Ease.OutSine))
            .Insert(0, glove.MoveAnchoredTo(new(-100, 200), thrown).SetEase(Ease.OutQuart))
            .Call(thrown, () => fireballImage.Enabled = true)
            .Insert(thrown, glove.TurnTo(new(0, 0, IsLeft ? -22 : 22), 0.2).SetEase(Ease.OutQuint))
            .Insert(thrown, glove.MoveAnchoredTo(new(200, 200), 0.2).SetEase(Ease.OutQuint))
            .Insert(thrown, magicGloveImage.AlphaTo(0, 0.35).SetEase(Ease.InSine))
            .Insert(thrown, fireballImage.AlphaTo(1, 0.1).From(0).SetEase(Ease.OutQuart))
            .Insert(0.36, ball.MoveAnchoredTo(new(600, 0), 0.3).SetEase(Ease.OutQuart))
            .Insert(thrown, fireballImage.AlphaTo(0, 0.35).From(1).SetEase(Ease.InCubic))
            .Call(0.66, Reset)
            .SetTarget(fireballImage)));
    }

    void Reset()
    {
        fireballImage.Enabled = magicGloveImage.Enabled = false;
        fireballImage.SetAlpha(1);
        magicGloveImage.SetAlpha(0);
        fireballImage.Rect.LocalScale = Vector3.One;
        // The moves give no starting point of their own and begin where the images stand, so the
        // next throw relies on these zeros.
        fireballImage.Rect.AnchoredPosition = magicGloveImage.Rect.AnchoredPosition = Vector2.Zero;
        magicGloveImage.Rect.LocalAngles = Vector3.Zero;
    }
}
