namespace KestroGames.Varnquist.View.Components;

/// <summary>Short movements in steps. Nothing happens until somebody runs them.</summary>
public static class DotAnimations
{
    /// <summary>The first picture gives way to the second.</summary>
    public static IEnumerable<Wait> FadeTo(Image a, Image b, float duration)
    {
        foreach (var wait in FadeTo(a, duration, b)) yield return wait;
        a.Object.Active = false;
    }

    /// <summary>The target gives way to the sources, but stays active.</summary>
    public static IEnumerable<Wait> FadeTo(Image target, float duration, params IReadOnlyList<Image> sources)
    {
        foreach (var source in sources) source.Object.Active = true;
        foreach (float share in Stepper.Shares(duration))
        {
            target.SetAlpha(1 - share);
            foreach (var source in sources) source.SetAlpha(share);
            yield return Stepper.Pause;
        }
    }

    /// <summary>For pictures and texts alike.</summary>
    public static IEnumerable<Wait> FadeOut(Graphic graphic, float duration) =>
        Stepper.Over(duration, share => graphic.Color = graphic.Color.WithAlpha(1 - SmoothStep(share)));

    /// <summary>Each step covers a growing share of what is left.</summary>
    public static IEnumerable<Wait> MoveTo(RectTransform rect, Vector2 targetPos, float duration) =>
        Stepper.Over(duration, share => rect.AnchoredPosition = Vector2.Lerp(rect.AnchoredPosition, targetPos, share));

    /// <summary>There and back.</summary>
    public static IEnumerable<Wait> Scale(RectTransform rect, Vector3 start, Vector3 end, float duration) => Scale(rect, start, end, start, duration);

    public static IEnumerable<Wait> Scale(RectTransform rect, Vector3 start, Vector3 half, Vector3 end, float duration) =>
        Stepper.Over(duration, share => rect.LocalScale = Vector3.Lerp(half, share <= 0.5f ? start : end, FromMiddle(share)));

    public static IEnumerable<Wait> BlinkColor(Graphic graphic, Color defaultColor, Color blinkColor, float duration) =>
        Stepper.Over(duration, share => graphic.Color = Color.Lerp(defaultColor, blinkColor, 1 - FromMiddle(share)));

    /// <summary>0 to 1, slow at both ends.</summary>
    public static float SmoothStep(float share) => share * share * (3 - 2 * share);

    /// <summary>1 at both ends, 0 halfway.</summary>
    static float FromMiddle(float share) => MathF.Abs(2 * share - 1);
}
