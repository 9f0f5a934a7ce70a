/*
 * Builds tweens that move a property of a rectangle, canvas group or graphic. Each method wraps
 * the property in a getter and a setter and sets the object as the tween's target. The To methods
 * name an end value, and the start is read through the getter when the tween begins, not when the
 * method is called. The punches and the shake have no end value: they go through Offset, which
 * adds a swing to the start value.
 */
namespace KestroGames.Engine;

/// <summary>Short forms for what moves most. What they move becomes their target.</summary>
public static class TweenExtensions
{
    public static ValueTween<Vector3> MoveTo(this RectTransform rect, Vector3 position, double seconds) =>
        Tween.Vector(() => rect.Position, v => rect.Position = v, position, seconds).SetTarget(rect);

    public static ValueTween<Vector2> MoveAnchoredTo(this RectTransform rect, Vector2 position, double seconds) =>
        Tween.Vector(() => rect.AnchoredPosition, v => rect.AnchoredPosition = v, position, seconds).SetTarget(rect);

    public static ValueTween<Vector3> ScaleTo(this RectTransform rect, Vector3 scale, double seconds) =>
        Tween.Vector(() => rect.LocalScale, v => rect.LocalScale = v, scale, seconds).SetTarget(rect);

    /// <summary>
    /// One number serves all three axes: 1.5 becomes (1.5, 1.5, 1.5).
    /// </summary>
    public static ValueTween<Vector3> ScaleTo(this RectTransform rect, float scale, double seconds) => rect.ScaleTo(new Vector3(scale), seconds);

    public static ValueTween<Vector3> TurnTo(this RectTransform rect, Vector3 angles, double seconds) =>
        Tween.Vector(() => rect.LocalAngles, v => rect.LocalAngles = v, angles, seconds).SetTarget(rect);

    public static ValueTween<float> AlphaTo(this CanvasGroup group, float alpha, double seconds) =>
        Tween.Float(() => group.Alpha, v => group.Alpha = v, alpha, seconds).SetTarget(group);

    /// <summary>
    /// The setter takes the colour anew at each write and replaces only its alpha, so a change of
    /// red, green or blue made meanwhile by others is kept.
    /// </summary>
    public static ValueTween<float> AlphaTo(this Graphic graphic, float alpha, double seconds) =>
        Tween.Float(() => graphic.Color.A, v => graphic.Color = graphic.Color.WithAlpha(v), alpha, seconds).SetTarget(graphic);

    /// <summary>
    /// Writes the whole colour, alpha included, so beside a running AlphaTo on the same graphic the
    /// later write of a frame decides the alpha.
    /// </summary>
    public static ValueTween<Color> ColorTo(this Graphic graphic, Color color, double seconds) =>
        Tween.Colour(() => graphic.Color, v => graphic.Color = v, color, seconds).SetTarget(graphic);

    /// <summary>Swings out and back.</summary>
    /// <param name="vibrato">Swings a second; there is always one.</param>
    /// <param name="elasticity">How far it swings to the other side: 0 not at all, 1 as far.</param>
    public static Tween PunchScale(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float elasticity = 1) =>
        Offset(rect, () => rect.LocalScale, v => rect.LocalScale = v, seconds, Swing.Punch(strength, seconds, vibrato, elasticity));

    /// <summary>
    /// The strength is a distance from the local position at the beginning, not a place to go to.
    /// </summary>
    public static Tween PunchPosition(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float elasticity = 1) =>
        Offset(rect, () => rect.LocalPosition, v => rect.LocalPosition = v, seconds, Swing.Punch(strength, seconds, vibrato, elasticity));

    public static Tween PunchAngles(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10, float elasticity = 1) =>
        Offset(rect, () => rect.LocalAngles, v => rect.LocalAngles = v, seconds, Swing.Punch(strength, seconds, vibrato, elasticity));

    /// <summary>Trembles in random directions.</summary>
    /// <param name="randomness">Degrees by which each jolt may miss the way straight back.</param>
    public static Tween ShakePosition(this RectTransform rect, Vector3 strength, double seconds, int vibrato = 10,
        float randomness = 90, bool fadeOut = true) =>
        Offset(rect, () => rect.LocalPosition, v => rect.LocalPosition = v, seconds, Swing.Shake(strength, seconds, vibrato, randomness, fadeOut));

    /// <summary>
    /// Adds to the start value fixed at the beginning, not to the current one, so offsets never
    /// pile up: from 1, offsets of 0.2 and then -0.1 give 1.2 and 0.9. The mix ignores the end
    /// value, hence the default. Linear easing hands the swing the plain share of time.
    /// </summary>
    static ValueTween<Vector3> Offset(RectTransform rect, Func<Vector3> get, Action<Vector3> set, double seconds, Func<float, Vector3> offset) =>
        new ValueTween<Vector3>(get, set, default, seconds, (start, _, part) => start + offset(part), Ease.Linear).SetTarget(rect);
}
