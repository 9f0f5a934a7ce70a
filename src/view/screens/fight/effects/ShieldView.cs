/*
 * Shows a shield that rises and fades in, is squashed at the impact, springs back and vanishes,
 * while a clash picture flares up. SetSprite chooses the shield, and QueueBlockAnimation queues
 * the movement and reports the impact to eventListener. Its MoveY is also used by the paladin
 * effects.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A shield that swells before the blow and gives way under it.</summary>
public sealed class ShieldView : AnimationView
{
    /// <summary>
    /// These add up to the course of a block: impact at 0.673, squashed at 0.699, released at
    /// 0.725, gone at 0.771.
    /// </summary>
    const float PreBlockImpactDuration = 0.673f, BlockScaleDuration = 0.026f, BlockFadeOutDuration = 0.046f;

    [Bound] Image shieldImage = null!;
    [Bound] Image clash = null!;
    [Bound] FightAnimationEvents eventListener = null!;

    public FightAnimationEvents EventListener => eventListener;

    public void SetSprite(Item? shieldItem)
    {
        // The old shield is removed before the new one is loaded. With null it simply stays empty
        // and transparent.
        shieldImage.Sprite = null;
        shieldImage.SetAlpha(0);
        if (shieldItem != null) ItemSprites.LoadItem(shieldImage, shieldItem.Identifier);
    }

    /// <param name="fadeIn">How solid it becomes.</param>
    public void QueueBlockAnimation(float fadeIn, Action? startAction)
    {
        var shield = shieldImage.Rect;
        const float squashed = PreBlockImpactDuration + BlockScaleDuration, released = squashed + BlockScaleDuration;
        // The clash starts opaque at the impact, grows from 0.6 to 1.15 and fades in 0.36 seconds.
        // It outlasts the shield, so the animation ends at 1.033 and not at 0.771.
        Queue.AddAnimation(new TweenSequenceAnimation(new Sequence()
            .Call(0, () =>
            {
                startAction?.Invoke();
                // The last block left the shield 40 higher, and MoveY starts from the present
                // height.
                shield.AnchoredPosition = Vector2.Zero;
                shield.LocalScale = Vector3.One;
            })
            .Insert(0, MoveY(shield, 40, PreBlockImpactDuration).SetEase(Ease.InOutSine))
            .Insert(0, shieldImage.AlphaTo(fadeIn, PreBlockImpactDuration).SetEase(Ease.InOutSine))
            .Call(PreBlockImpactDuration, eventListener.ShieldImpact)
            .Insert(PreBlockImpactDuration, shield.ScaleTo(0.8f, BlockScaleDuration).SetEase(Ease.InOutSine))
            .Insert(squashed, shield.ScaleTo(1, BlockScaleDuration).SetEase(Ease.InOutSine))
            .Insert(released, shieldImage.AlphaTo(0, BlockFadeOutDuration).SetEase(Ease.InOutSine))
            .Insert(PreBlockImpactDuration, Tween.Float(() => 1, clash.SetAlpha, 0, 0.36).SetTarget(clash).SetEase(Ease.InQuad))
            .Insert(PreBlockImpactDuration,
                Tween.Float(() => 0.6f, size => clash.Rect.LocalScale = new(size), 1.15f, 0.2).SetTarget(clash).SetEase(Ease.OutCubic))
            .SetTarget(shieldImage)));
    }

    /// <summary>
    /// Changes the height alone, so X can be set or moved by others. The start is read from the
    /// rect, not passed in.
    /// </summary>
    internal static ValueTween<float> MoveY(RectTransform rect, float y, double seconds) =>
        Tween.Float(() => rect.AnchoredPosition.Y, rect.SetY, y, seconds).SetTarget(rect);
}
