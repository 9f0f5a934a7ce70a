/*
 * Plays one sequence on the alpha of a text: a delay, then an endless cycle of appearing, pulsing,
 * vanishing and resting. StartAnimation builds it the first time and afterwards only restarts it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>After a while tells, pulsing, that a click goes on.</summary>
public sealed class ContinueHint : Component
{
    const int PulsesPerCycle = 3;
    const float Dim = 0.6f;

    [Bound] LocaText continueHintText = null!;

    Sequence? sequence;

    public double AnimationStartDelay { get; set; } = 6;
    public double FadeDuration { get; set; } = 0.4;
    public double FadePauseDuration { get; set; } = 0.3;
    public double LoopInterval { get; set; } = 1.5;
    public RectTransform RectTransform => continueHintText.Rect;

    public void StartAnimation()
    {
        // The sequence begins with a wait that does not touch the alpha, so the text must be
        // hidden by hand.
        continueHintText.SetAlpha(0);
        (sequence ??= Build()).Restart();
    }

    public void Pause()
    {
        // Paused first, so that the sequence does not write over the alpha set next.
        sequence?.Pause();
        continueHintText.SetAlpha(0);
    }

    /// <summary>
    /// Called once, so the delays and durations must be set before the first StartAnimation; later
    /// changes have no effect.
    /// </summary>
    Sequence Build()
    {
        // With the defaults one pulse takes 2 × (0.4 + 0.3) = 1.4 seconds, and a whole cycle 0.4 +
        // 4.2 + 0.4 + 1.5 = 6.5.
        var pulse = new Sequence()
            .Append(Fade(Dim).SetEase(Ease.Linear)).Interval(FadePauseDuration)
            .Append(Fade(1).SetEase(Ease.Linear)).Interval(FadePauseDuration)
            .SetLoops(PulsesPerCycle).SetEase(Ease.InOutSine);
        var cycle = new Sequence().Append(Fade(1)).Append(pulse).Append(Fade(0)).Interval(LoopInterval).SetLoops(-1);
        // The delay lies outside the endless cycle, so it passes once per start.
        return new Sequence().Interval(AnimationStartDelay).Append(cycle).SetTarget(continueHintText);
    }

    ValueTween<float> Fade(float alpha) => continueHintText.AlphaTo(alpha, FadeDuration);
}
