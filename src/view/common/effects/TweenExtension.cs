/*
 * Builds tweens that turn a rect about its rest angle or move it along a line, and adds fades to a
 * sequence. The wiggles share Swing, which runs a number evenly from 0 to an end and lets a
 * function turn it into angles. Angles and positions are set outright on each step, not added to
 * the last ones, so errors do not pile up.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Ways to wobble and to walk. Angles are degrees.</summary>
public static class TweenExtension
{
    const float Turn = 2 * MathF.PI;

    /// <summary>
    /// The sine makes as many full swings as there are wiggles and ends where it began: with 3
    /// wiggles the last value is sin(6π), which is 0.
    /// </summary>
    public static ValueTween<float> Wiggle(this RectTransform rect, double duration, Vector3 axis, int wiggles, float rotation) =>
        Swing(rect, duration, Turn, t => axis * (rotation * MathF.Sin(wiggles * t)));

    public static ValueTween<float> Wiggle(this RectTransform rect, double duration, int wiggles, float rotation) =>
        rect.Wiggle(duration, Vector3.UnitZ, wiggles, rotation);

    /// <summary>Grows and calms down again.</summary>
    public static ValueTween<float> WiggleIncreasingly(this RectTransform rect, double duration, int wiggles, float rotation) =>
        Swing(rect, duration, Turn, t => new(0, 0, rotation * MathF.Sin(wiggles * t + MathF.PI / 2) * MathF.Cos(t + MathF.PI / 2)));

    /// <summary>
    /// Here the number runs only to π, and the wiggles are divided by the duration. With 4 wiggles
    /// in 2 seconds the angle follows sin(2t), one full swing that ends at 0. It ends at rest only
    /// if the quotient is whole.
    /// </summary>
    public static ValueTween<float> NecromancerMinionWiggle(this RectTransform rect, double duration, int wiggles, float rotation) =>
        Swing(rect, duration, MathF.PI, t => new(0, 0, rotation * MathF.Sin((float)(wiggles / duration) * t)));

    /// <summary>Goes along a direction, swaying from side to side.</summary>
    public static Tween Walk(this RectTransform rect, double duration, float distance, Vector2 direction, int steps, float offAxisMovement)
    {
        // Taken when the method is called, not when the tween begins to play; a rect moved in
        // between jumps back here.
        var start = rect.AnchoredPosition;
        float length = direction.Length();
        float angle = length < 1e-15f ? 0 : MathF.Acos(Math.Clamp(direction.X / length, -1, 1));
        float t = 0;
        return Tween.Float(() => t, value =>
        {
            // The number runs from 0 to 1, and the sine makes one full sway per step, so a whole
            // number of steps ends without any sideways offset.
            t = value;
            rect.AnchoredPosition = start
                + Vector2.Transform(new Vector2(distance * t, offAxisMovement * MathF.Sin(Turn * steps * t)), Matrix3x2.CreateRotation(angle));
        }, 1, duration).SetTarget(rect);
    }

    static ValueTween<float> Swing(RectTransform rect, double duration, float end, Func<float, Vector3> angles)
    {
        float t = 0;
        return Tween.Float(() => t, value =>
        {
            // Kept because the tween reads its current value back through the getter.
            t = value;
            rect.LocalAngles = angles(t);
        }, end, duration).SetEase(Ease.Linear).SetTarget(rect);
    }

    /// <summary>Hides the parts now, and lets them appear at that moment of the sequence.</summary>
    public static Sequence FadeIn(this Sequence sequence, double at, double seconds, params IEnumerable<Graphic?> parts)
    {
        // Missing parts are skipped, and the others all start at the same moment.
        foreach (var part in parts.OfType<Graphic>())
        {
            part.Color = part.Color.WithAlpha(0);
            sequence.Insert(at, part.AlphaTo(1, seconds).SetEase(Ease.InOutSine));
        }
        return sequence;
    }
}
