/*
 * Setup arms a transition, and Step moves it on each frame until Current is None again. A
 * crossfade raises the alpha of the new screen's canvas over the old picture. A fade over black
 * darkens an overlay, lets the old screen go at full black, then clears the overlay; whether
 * PreviousScreen is still set tells the two halves apart.
 */
namespace KestroGames.Core.UI;

/// <summary>Runs the one change of screens that can be under way. The screen that goes is already closed; only its picture stays
/// until the new one covers it.</summary>
public sealed class ScreenTransitionManager(CanvasGroup? fadeOverBlackCanvas)
{
    public ScreenTransition Current { get; private set; }
    /// <summary>Alpha of the screen that comes.</summary>
    public CanvasGroup? Canvas { get; private set; }
    public float Duration { get; private set; }
    /// <summary>The screen that goes, until its picture is gone.</summary>
    public AScreen? PreviousScreen { get; private set; }

    /// <summary>
    /// Over black, each half counts for 0.5: an overlay alpha of 0.6 gives 0.3 while the old
    /// picture remains and 0.7 once it is gone.
    /// </summary>
    public float Progress => Current switch
    {
        ScreenTransition.FadeOverBlack => PreviousScreen != null ? Black / 2 : 1 - Black / 2,
        ScreenTransition.Crossfade => Canvas?.Alpha ?? 1,
        _ => 1,
    };

    float Black
    {
        get => fadeOverBlackCanvas?.Alpha ?? 0;
        set
        {
            if (fadeOverBlackCanvas == null) return;
            fadeOverBlackCanvas.Alpha = value;
            fadeOverBlackCanvas.Object.Active = value > 0;
        }
    }

    public void Setup(ScreenTransition transition, AScreen screen, AScreen? previousScreen, float initialAlpha, float duration)
    {
        // A transition that is still under way ends here: its old screen is released before the
        // field is overwritten, and the overlay is cleared.
        DropPrevious();
        Black = 0;
        Current = transition;
        if (transition == ScreenTransition.None)
        {
            // A crossfade that was cut short may have left this canvas half transparent.
            if (Canvas.IsAlive()) Canvas.Alpha = 1;
            return;
        }
        SetActiveCanvas(screen);
        Canvas!.Alpha = initialAlpha;
        PreviousScreen = previousScreen;
        Duration = duration;
    }

    public void SetActiveCanvas(AScreen screen)
    {
        var canvas = screen.Get<CanvasGroup>() ?? screen.Object.Add<CanvasGroup>();
        // The canvas handled before may have stopped part way through its fade, and its screen can
        // be shown again from the pool, so it gets full alpha back.
        if (Canvas != canvas && Canvas.IsAlive()) Canvas.Alpha = 1;
        Canvas = canvas;
    }

    /// <summary>Once a frame.</summary>
    public void Step()
    {
        // Black has to go up and down within one duration, hence the factor 2: at 0.5 s, a frame
        // of 0.05 s moves a crossfade by 0.1 and the overlay by 0.2.
        if (Current == ScreenTransition.Crossfade) Crossfade(Time.SmoothDelta / Duration);
        else if (Current == ScreenTransition.FadeOverBlack) FadeOverBlack(Time.SmoothDelta * 2 / Duration);
    }

    void Crossfade(float step)
    {
        Canvas!.Alpha = MathF.Min(1, Canvas.Alpha + step);
        if (Canvas.Alpha < 1) return;
        DropPrevious();
        Current = ScreenTransition.None;
    }

    /// <summary>
    /// Without an old screen there is nothing to darken: Setup left the overlay at 0, so the first
    /// step shows the new screen and ends the transition.
    /// </summary>
    void FadeOverBlack(float step)
    {
        if (PreviousScreen != null)
        {
            Black = MathF.Min(1, Black + step);
            if (Black < 1) return;
            DropPrevious();
            // The new screen kept its initial alpha until now, so the swap happens behind full
            // black.
            Canvas!.Alpha = 1;
            return;
        }
        Canvas!.Alpha = 1;
        Black = MathF.Max(0, Black - step);
        if (Black <= 0) Current = ScreenTransition.None;
    }

    void DropPrevious()
    {
        PreviousScreen?.EndLeaving();
        PreviousScreen = null;
    }
}
