/*
 * Writes the remaining seconds into the bound text as a compact localized duration; the total
 * duration plays no part.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The seconds left, in short.</summary>
public sealed class NavigationTimerText : Component, ITimerDisplay
{
    [Bound] KestroText timerText = null!;

    public void SetSecondsLeft(double secondsLeft, double totalDuration) => timerText.Text = TimeLocaHelper.LocalizeDurationCompact(secondsLeft);
}
