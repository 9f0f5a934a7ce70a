/*
 * Scales a rectangle frame by frame along a fixed curve; the caller has to run the returned steps
 * as a routine.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets something spring up from nothing, a little too far at first.</summary>
public static class PopIn
{
    const float UsualSeconds = 4 / 3f;

    /// <summary>
    /// Times are shares of the whole length. In the usual 4/3 seconds the size peaks at 1.14 after
    /// about 0.29 seconds and reaches 1 at 0.6.
    /// </summary>
    static readonly Curve scaleEffectCurve = new((0, 0), (0.22f, 1.14f), (0.34f, 0.96f), (0.45f, 1), (1, 1));

    public static IEnumerable<Wait> Of(RectTransform rect, float seconds = UsualSeconds)
    {
        for (float passed = 0; passed < seconds; passed += Time.Delta)
        {
            rect.LocalScale = new(new Vector2(scaleEffectCurve.At(passed / seconds)), 1);
            yield return Wait.Frame;
        }
        // The loop stops without a step at the very end, so the exact size is set here. A length
        // of zero comes straight to this line.
        rect.LocalScale = Vector3.One;
    }
}
