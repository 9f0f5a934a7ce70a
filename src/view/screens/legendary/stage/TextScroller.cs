/*
 * Runs a routine that takes the scroll position from 1, the top, to 0, the bottom, and puts the
 * start off while the component is not running.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Scrolls a long text from its top to its bottom.</summary>
public sealed class TextScroller : Component
{
    [Bound] ScrollRect scroller = null!;

    Routine? scrolling;
    bool startsWhenShown;

    /// <summary>Seconds.</summary>
    public float Duration { get; set; } = 36;

    public void StartScrolling()
    {
        // A call that comes too early is only remembered, and OnEnabled repeats it.
        startsWhenShown = !Running;
        // Two routines at once would pull the position back and forth.
        scrolling?.Stop();
        if (Running) scrolling = Run(Stepper.Over(Duration, share => scroller.VerticalNormalizedPosition = 1 - share));
    }

    protected override void OnEnabled()
    {
        if (startsWhenShown) StartScrolling();
    }
}
