/*
 * Loads the skeleton's picture when enabled and fades it out and in with a bouncing ease, over and
 * over until it is disabled.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A skeleton that flickers away and back, like a bad lamp.</summary>
public sealed class DotSkeletonAnimation : Component
{
    const float MinDuration = 0.5f, MaxDuration = 2.3f, MinInterval = 0.8f, MaxInterval = 1.5f;

    [Bound] Image skeletonImage = null!;

    Sequence? sequence;

    protected override void OnEnabled()
    {
        var identifier = ContentIdentifierHelper.GetDOTSkeletonSprites();
        var show = skeletonImage.ShowLater();
        ContentManager.LoadContent(identifier, () => show(ContentManager.GetContent<SpriteArray>(identifier)?.Sprites.FirstOrDefault()));
        // A sequence killed in mid-fade can leave the image half transparent, so each start sets
        // it opaque.
        skeletonImage.SetAlpha(1);
        // Drawn once per enabling: all loops keep the same times, while several skeletons differ.
        // With 1 second per fade and a pause of 1, a loop lasts 3 seconds.
        float seconds = Rand.Shared.Range(MinDuration, MaxDuration);
        sequence = new Sequence()
            .Append(skeletonImage.AlphaTo(0, seconds).SetEase(Ease.InOutBounce))
            .Interval(Rand.Shared.Range(MinInterval, MaxInterval))
            .Append(skeletonImage.AlphaTo(1, seconds).SetEase(Ease.InOutBounce))
            .SetLoops(-1);
    }

    /// <summary>
    /// The loops have no end of their own, so the sequence must be killed here.
    /// </summary>
    protected override void OnDisabled() => sequence?.Kill();
}
