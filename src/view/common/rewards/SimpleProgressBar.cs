/*
 * Turns time left into the share passed: 15 of 60 seconds left fill 0.75, and a duration of zero
 * counts as finished.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Fills as a wait passes.</summary>
public sealed class SimpleProgressBar : Component, ITimerDisplay
{
    [Bound] Image fillImage = null!;

    public void SetSecondsLeft(double secondsLeft, double totalDuration) =>
        fillImage.FillAmount = totalDuration <= 0 ? 1 : (float)Math.Clamp(1 - secondsLeft / totalDuration, 0, 1);
}
