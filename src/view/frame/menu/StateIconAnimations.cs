/*
 * Animates a marker in a cycle of five seconds, started when the component is enabled and undone
 * when it is disabled. StartAnimation stops what is running, builds the sequence for
 * AnimationType, pads it to the full interval and delays it to the next shared moment. Prepare
 * records the resting state in tweenCleanupAction, which KillRunningAnimation calls to put the
 * marker back. SetNewsState and SetUpgradeState switch the type, and restart only if that type is
 * not playing already.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Keeps a small marker gently moving. All markers move at the same moments.</summary>
public sealed class StateIconAnimations : Component
{
    public enum StateAnimationType { None, Jump, MultiJump, Scale, Wiggle, WiggleScale, SlowScale, Blinking, SlightBlinking }

    const double SynchronizationInterval = 5;
    const StateAnimationType NewsStateAnimation = StateAnimationType.Scale, UpgradeAnimationType = StateAnimationType.Jump;

    /// <summary>
    /// Pivots as fractions of the marker's size: jumps squash towards a point near the bottom,
    /// pulses and wiggles work around the centre.
    /// </summary>
    static readonly Vector2 foot = new(0.5f, 0.2f), middle = new(0.5f);

    Sequence? activeAnimation;
    Action? tweenCleanupAction;
    StateAnimationType playingAnimationType;
    Image? image;

    public StateAnimationType AnimationType { get; set; } = StateAnimationType.Scale;

    Image Image => image ??= Get<Image>()!;

    public void SetNewsState() => Change(NewsStateAnimation);
    public void SetUpgradeState() => Change(UpgradeAnimationType);

    public void StartAnimation()
    {
        // The old animation must be undone first, or Prepare would record a place or alpha from
        // the middle of a movement as the resting one.
        KillRunningAnimation();
        playingAnimationType = AnimationType;
        if (Animation(AnimationType) is not { } animation) return;
        // The pause fills each round up to 5 seconds, so an animation has to be shorter than that.
        // The delay leads to the next multiple of 5: at time 12 it is 5 - 2 = 3, so the start
        // falls on 15. That keeps markers together that were enabled at different times.
        activeAnimation = animation.Interval(SynchronizationInterval - animation.Duration).SetLoops(-1)
            .SetDelay(SynchronizationInterval - Time.Now % SynchronizationInterval);
    }

    /// <summary>The marker rests as if it had never moved.</summary>
    public void KillRunningAnimation()
    {
        activeAnimation?.Kill();
        activeAnimation = null;
        // Runs after the kill, so that no tween can write over the restored values.
        tweenCleanupAction?.Invoke();
        tweenCleanupAction = null;
        playingAnimationType = StateAnimationType.None;
    }

    protected override void OnEnabled() => StartAnimation();
    protected override void OnDisabled() => KillRunningAnimation();

    void Change(StateAnimationType type)
    {
        // The type is kept even while the component is not running; OnEnabled then starts with it.
        AnimationType = type;
        // A repeated call for the type already playing must not restart it, or frequent state
        // updates would hold the marker in its starting delay.
        if (Running && playingAnimationType != type) StartAnimation();
    }

    Sequence? Animation(StateAnimationType type)
    {
        // Each animation begins with Prepare, because without it there would be nothing to
        // restore. Those that pass Rect.Pivot keep the pivot they have. No animation is a valid
        // result and leaves the marker at rest.
        switch (type)
        {
            case StateAnimationType.Jump: return Prepare(foot).Append(Jump());
            case StateAnimationType.MultiJump: return Prepare(foot).Append(Jump()).Append(Jump()).Append(Jump());
            case StateAnimationType.Scale: return Prepare(middle).Append(Pulses());
            case StateAnimationType.Wiggle: return Prepare(middle).Append(Rect.WiggleIncreasingly(2, 20, 20));
            // Inserted at 0, the wiggle runs together with the pulses and not after them.
            case StateAnimationType.WiggleScale: return Prepare(middle).Append(Pulses()).Insert(0, Rect.WiggleIncreasingly(2, 20, 20));
            case StateAnimationType.SlowScale:
                return Prepare(Rect.Pivot)
                    .Append(new Sequence().Append(Rect.ScaleTo(1.2f, 0.3)).Interval(0.2).Append(Rect.ScaleTo(1, 0.4)).Interval(0.2).SetLoops(3));
            case StateAnimationType.Blinking:
                return Prepare(Rect.Pivot).Append(new Sequence()
                    .Append(Image.AlphaTo(0, 0.1).SetEase(Ease.Linear)).Join(Rect.ScaleTo(0.9f, 0.1).SetEase(Ease.Linear)).Interval(0.5)
                    .Append(Image.AlphaTo(1, 0.1).SetEase(Ease.Linear)).Join(Rect.ScaleTo(1, 0.1).SetEase(Ease.Linear)).Interval(0.5).SetEase(Ease.InOutSine));
            case StateAnimationType.SlightBlinking:
                return Prepare(Rect.Pivot).Append(new Sequence()
                    .Append(Image.AlphaTo(0.8f, 0.1).SetEase(Ease.Linear)).Interval(0.2).Append(Image.AlphaTo(1, 0.1).SetEase(Ease.Linear))
                    .Interval(0.2).SetEase(Ease.InOutSine).SetLoops(3));
            default: return null;
        }
    }

    /// <summary>Remembers how the marker rests.</summary>
    Sequence Prepare(Vector2 pivot)
    {
        Rect.SetPivotWithoutChangingPosition(pivot);
        // Read after the pivot has moved, since the anchored position is measured at the pivot and
        // changes with it.
        var place = Rect.AnchoredPosition;
        float alpha = Image.Color.A;
        tweenCleanupAction = () =>
        {
            Rect.AnchoredPosition = place;
            // Scale and angles go back to fixed values, one and zero; only place and alpha are
            // remembered.
            Rect.LocalScale = Vector3.One;
            Rect.LocalAngles = default;
            Image.SetAlpha(alpha);
        };
        return new Sequence().SetTarget(Rect);
    }

    /// <summary>
    /// Shrinking starts at 0.15 while growing lasts until 0.25, so the two overlap by 0.1. One
    /// pulse takes 0.15 + 0.25 = 0.4 seconds, and there are two.
    /// </summary>
    Sequence Pulses() => new Sequence().Append(Rect.ScaleTo(1.35f, 0.25)).Insert(0.15, Rect.ScaleTo(1, 0.25)).SetLoops(2).SetEase(Ease.InOutSine);

    /// <summary>Crouches, leaps, stretches in the air and lands.</summary>
    Sequence Jump() => new Sequence()
        .Append(Height(0.75f, 0.1).SetEase(Ease.OutSine))
        .Insert(0.1, Rect.PunchPosition(new(0, 15, 0), 0.3, vibrato: 0, elasticity: 1).SetEase(Ease.InSine))
        .Insert(0.1, Height(1.1f, 0.2))
        .Insert(0.3, Height(0.9f, 0.05))
        .Insert(0.35, Height(1, 0.05));

    /// <summary>
    /// Changes only the Y scale and reads it when asked, so X and Z keep whatever they have.
    /// </summary>
    Tween Height(float scale, double seconds) =>
        Tween.Float(() => Rect.LocalScale.Y, value => Rect.LocalScale = Rect.LocalScale with { Y = value }, scale, seconds);
}
