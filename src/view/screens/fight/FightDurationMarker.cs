/*
 * Shows a picture and a glow and fades the two separately, so that a caller can bring the marker
 * in, light it up and let it go. ResetDurationMarker puts a used marker back to full picture and
 * no glow.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One round of a song or a minion.</summary>
public sealed class FightDurationMarker : Component
{
    [Bound] Image image = null!;
    [Bound] Image glowImage = null!;

    public RectTransform RectTransform => Rect;
    public Vector2 Position { get => Rect.AnchoredPosition; set => Rect.AnchoredPosition = value; }
    public Sprite? Sprite { set => image.Sprite = value; }

    public void ResetDurationMarker(bool flipped)
    {
        image.Color = Color.White;
        Rect.LocalScale = Vector3.One;
        image.FlipX = flipped;
        image.FadeTo(1, 0);
        glowImage.FadeTo(0, 0);
    }

    public void SetAlpha(float alpha) => image.SetAlpha(alpha);

    /// <summary>
    /// A negative start means that none was given, so the fade sets out from the present alpha; 0
    /// counts as a real start.
    /// </summary>
    public Sequence FadeSequence(float endValue, double duration, float from = -1)
    {
        var fade = image.AlphaTo(endValue, duration);
        return new Sequence().Append(from >= 0 ? fade.From(from) : fade);
    }

    public void Glow(Color color, float fadeInDuration)
    {
        glowImage.Color = color;
        // Back to dark first, so that a second glow also rises from nothing.
        glowImage.FadeTo(0, 0);
        glowImage.FadeTo(1, fadeInDuration);
    }

    public void FadeOut(float duration)
    {
        image.FadeTo(0, duration);
        glowImage.FadeTo(0, duration);
    }

    public void FadeIn(float duration)
    {
        Object.Active = true;
        glowImage.FadeTo(0, 0);
        image.FadeTo(0, 0);
        image.FadeTo(1, duration);
    }
}
