/*
 * Draws one marker from three images: picture and disc fade together, the glow by itself.
 * FightBuffMarkerAnimation decides where it stands and when it is shown.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One round of a song or a minion.</summary>
public sealed class FightDurationMarker : Component
{
    [Bound] Image image = null!;
    /// <summary>What the picture lies on. It comes and goes with it.</summary>
    [Bound] Image disc = null!;
    [Bound] Image glowImage = null!;

    public RectTransform RectTransform => Rect;
    public Vector2 Position { get => Rect.AnchoredPosition; set => Rect.AnchoredPosition = value; }
    public Sprite? Sprite { set => image.Sprite = value; }

    public void ResetDurationMarker(bool flipped)
    {
        image.Color = Color.White;
        Rect.LocalScale = Vector3.One;
        image.FlipX = flipped;
        disc.SetAlpha(1);
        // A duration of 0 sets the alpha without a visible fade.
        Fade(1, 0);
        glowImage.FadeTo(0, 0);
    }

    public void SetAlpha(float alpha)
    {
        image.SetAlpha(alpha);
        disc.SetAlpha(alpha);
    }

    public Sequence FadeSequence(float endValue, double duration, float from = -1)
    {
        // With from below 0, both parts start at the alpha they have. Both are inserted at 0, so
        // they run side by side.
        return new Sequence().Insert(0, Fade(image)).Insert(0, Fade(disc));

        Tween Fade(Image part) => from >= 0 ? part.AlphaTo(endValue, duration).From(from) : part.AlphaTo(endValue, duration);
    }

    public void Glow(Color color, float fadeInDuration)
    {
        glowImage.Color = color;
        // Goes dark first, so that the glow swells from nothing even if one was left over.
        glowImage.FadeTo(0, 0);
        glowImage.FadeTo(1, fadeInDuration);
    }

    public void FadeOut(float duration)
    {
        Fade(0, duration);
        glowImage.FadeTo(0, duration);
    }

    public void FadeIn(float duration)
    {
        Object.Active = true;
        glowImage.FadeTo(0, 0);
        // ResetDurationMarker leaves the picture at full alpha, so it is cleared before it fades
        // in.
        Fade(0, 0);
        Fade(1, duration);
    }

    void Fade(float alpha, float duration)
    {
        image.FadeTo(alpha, duration);
        disc.FadeTo(alpha, duration);
    }
}
