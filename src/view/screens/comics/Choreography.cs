/*
 * Builds one tween sequence with a time cursor. Play inserts a tween at the cursor and moves the
 * cursor to its end, FadeIn inserts without moving it, and Wait only moves it, so chained calls
 * follow each other while a fade runs beside its movement. The methods read a panel's position
 * when they are called, not when the sequence plays: panels must already lie in their final
 * places. Hammer, Saw and WalkIn also shift the panel at once.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The entrances of a comic's panels, one after the other. Each fades its panel in and ends where the panel lies now.</summary>
sealed class Choreography
{
    const double FadeSeconds = 0.2, SnapSeconds = 0.15;

    /// <summary>
    /// Seconds from the start of the sequence at which the next tween is inserted.
    /// </summary>
    double time;

    public Sequence Sequence { get; } = new();

    public Choreography Wait(double seconds)
    {
        time += seconds;
        return this;
    }

    /// <param name="from">Seen from the panel's place.</param>
    public Choreography MoveIn(Image panel, Vector2 from, double seconds = SnapSeconds, Ease ease = Ease.OutBack)
    {
        // The end is fixed here, before the tween starts from its offset. The fade takes 0.2
        // seconds and the default move 0.15, so the panel is still fading for a moment after it
        // has landed.
        var place = panel.Rect.AnchoredPosition;
        return FadeIn(panel).Play(panel.Rect.MoveAnchoredTo(place, seconds).From(place + from), ease);
    }

    public Choreography Wiggle(Image panel, Vector3 axis, int wiggles, float degrees, double seconds) =>
        FadeIn(panel).Play(panel.Rect.Wiggle(seconds, axis, wiggles, degrees), Ease.InOutSine);

    public Choreography WalkIn(Image panel, Vector2 from, int steps, float sway, double seconds)
    {
        // The panel is put at its start at once and walks the same distance back. With from (200,
        // 0) it walks 200 along (-200, 0) and ends in its place.
        panel.Rect.AnchoredPosition += from;
        return FadeIn(panel).Play(panel.Rect.Walk(seconds, from.Length(), -from, steps, sway), Ease.InOutSine);
    }

    public Choreography Punch(Image panel, Vector2 blow) => FadeIn(panel).Play(panel.Rect.PunchPosition(new(blow, 0), SnapSeconds), Ease.OutBounce);

    /// <summary>
    /// Has no fade of its own, so it belongs after an entrance of the same panel.
    /// </summary>
    public Choreography Shake(Image panel, float strength, double seconds) => Play(panel.Rect.ShakePosition(new(strength, strength, 0), seconds), Ease.Linear);

    public Choreography ScalePunch(Image panel, float strength, double seconds) =>
        FadeIn(panel).Play(panel.Rect.PunchScale(new(strength), seconds, vibrato: 5), Ease.OutBack);

    public Choreography Hammer(Image panel, int strokes)
    {
        const double BlowSeconds = 0.05;
        var place = panel.Rect.AnchoredPosition;
        var raised = panel.Rect.AnchoredPosition + new Vector2(0, 50);
        panel.Rect.AnchoredPosition = raised;
        // Waits for the fade to end, so that the first blow is seen in full. Three strokes take
        // 0.2 + 3 × 0.1 for the blows with their shakes + 2 × 0.15 for raising = 0.8 seconds.
        FadeIn(panel).Wait(FadeSeconds);
        for (int stroke = 0; stroke < strokes; stroke++)
        {
            // The panel already hangs raised before the first stroke. At least one stroke is
            // needed to bring it down to its place.
            if (stroke > 0) Move(panel, raised, SnapSeconds);
            Move(panel, place, BlowSeconds, Ease.OutBack).Shake(panel, strength: 7, BlowSeconds);
        }
        return this;
    }

    public Choreography Saw(Image panel)
    {
        const double StrokeSeconds = 0.2;
        var place = panel.Rect.AnchoredPosition;
        var reach = new Vector2(65, 0);
        panel.Rect.AnchoredPosition = place + reach;
        // Full strokes cover 130 in 0.2 seconds; the last one covers half of that in half the
        // time, so the pace stays the same. The whole takes 0.7 seconds.
        return FadeIn(panel).Move(panel, place - reach, StrokeSeconds).Move(panel, place + reach, StrokeSeconds).Move(panel, place - reach, StrokeSeconds)
            .Move(panel, place, StrokeSeconds / 2);
    }

    /// <summary>A measuring tape is drawn out, and snaps back.</summary>
    public Choreography Tape(Image panel)
    {
        var place = panel.Rect.AnchoredPosition;
        return FadeIn(panel).Move(panel, place + new Vector2(250, 0), seconds: 0.8).Move(panel, place, seconds: 0.1, Ease.OutBack);
    }

    Choreography Move(Image panel, Vector2 to, double seconds, Ease ease = Ease.OutCirc) => Play(panel.Rect.MoveAnchoredTo(to, seconds), ease);

    /// <summary>Together with what follows.</summary>
    Choreography FadeIn(Image panel)
    {
        Sequence.Insert(time, panel.AlphaTo(1, FadeSeconds).SetEase(Ease.OutCirc));
        return this;
    }

    Choreography Play(Tween tween, Ease ease)
    {
        Sequence.Insert(time, tween.SetEase(ease));
        // Moving on by the tween's duration is what makes the next call start where this one ends.
        return Wait(tween.Duration);
    }
}
