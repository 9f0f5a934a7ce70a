/*
 * Moves a bubble from near its starting place to a scattered height, swaps in the burst sprite and
 * hides the object. Init must come before Play, which otherwise only logs an error.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A bubble that rises with a wobble and bursts. Lengths are world units.</summary>
public sealed class RisingBubbleAnimation : Component
{
    const float TimeScatter = 0.2f, HeightScatter = 0.5f, Wobble = 0.3f, FadeDuration = 0.1f;

    Vector2? startPosition;
    Sprite? normalSprite, poppedSprite;
    Sequence? rise;

    public float RiseDuration { get; set; } = 1;
    public float TargetYPosition { get; set; } = 0.5f;

    Image TargetImage => Get<Image>()!;

    public void Init(Sprite? normal, Sprite? popped)
    {
        normalSprite = normal;
        poppedSprite = popped;
        // Only the first call stores the place, so a repeated Init during a rise cannot shift it.
        startPosition ??= Rect.AnchoredPosition;
    }

    public void Play()
    {
        Object.Active = true;
        if (normalSprite == null || poppedSprite == null || startPosition is not { } start)
        {
            Log.Error("Bubble not initialized");
            return;
        }
        // Ends a rise still running, which would otherwise pull at the same bubble.
        rise?.Kill();
        TargetImage.Sprite = normalSprite;
        Rect.AnchoredPosition = start + Rand.Shared.InsideCircle;
        // Read after the start is set, as the target is relative to it. With the defaults the
        // bubble climbs 0 to 1 units in 0.8 to 1.2 seconds.
        var top = Rect.Position + new Vector3(Scatter(Wobble), TargetYPosition + Scatter(HeightScatter), 0);
        rise = new Sequence().Append(Rect.MoveTo(top, RiseDuration + Scatter(TimeScatter)).SetEase(Ease.OutQuad))
            .Call(() => TargetImage.Sprite = poppedSprite).Interval(FadeDuration).SetTarget(this).OnComplete(() => Object.Active = false);
    }

    protected override void OnDisabled() => Rect.AnchoredPosition = startPosition ?? Rect.AnchoredPosition;

    static float Scatter(float reach) => Rand.Shared.Range(-reach, reach);
}
