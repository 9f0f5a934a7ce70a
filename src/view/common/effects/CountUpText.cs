/*
 * Writes a number at once or lets a tween count up to it, with shown holding what is on display.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A number of points that counts up from what it showed last.</summary>
public sealed class CountUpText : Component
{
    const double SecondsPerPoint = 0.1, ShortestCount = 0.5, LongestCount = 1.5;

    int shown;

    public void Show(int points, bool countUp)
    {
        Tween.KillAll(this);
        // Counting never runs downwards: from 10 to 4 it writes 4 and is done.
        Write(countUp ? Math.Min(shown, points) : points);
        if (shown == points) return;
        // 3 points would take 0.3 seconds and get 0.5, 10 take 1, and 100 are held to 1.5.
        double seconds = Math.Clamp((points - shown) * SecondsPerPoint, ShortestCount, LongestCount);
        Tween.Int(() => shown, Write, points, seconds).SetEase(Ease.Linear).SetTarget(this);
    }

    protected override void OnDisabled() => Tween.KillAll(this);

    /// <summary>
    /// Updating shown at each step lets a count that was cut short go on from the number last seen.
    /// </summary>
    void Write(int points) => Object.GetBelow<KestroText>(inactiveToo: true)!.Text = (shown = points).ToNumberString();
}
