namespace KestroGames.Varnquist.View.Panels;

/// <summary>Says how long an event still lasts, or when it opens.</summary>
public sealed class NavigationEventBar : Component
{
    [Bound] KestroText timerText = null!;
    [Bound] Image icon = null!;
    [Bound] Image? background;

    public KestroText TimerText => timerText;
    public Image Icon => icon;
    public Image? Background => background;
}
