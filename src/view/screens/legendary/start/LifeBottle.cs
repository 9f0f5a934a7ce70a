namespace KestroGames.Varnquist.View.Components;

/// <summary>The bottle into which a fallen hero's life drips back. It also shows, faintly, what a refill would bring.</summary>
public sealed class LifeBottle : Component
{
    const float PreviewAlpha = 0.5f, PreviewSwing = 0.3f, PreviewSpeed = 4, DropSeconds = 1.4f;

    [Bound] Image lifeBar = null!;
    [Bound] Image lifeFillIndicator = null!;
    [Bound] RectTransform drop = null!;

    /// <summary>Where the life stands when there is none and when it is full, as shares of the picture's height.</summary>
    public float Bottom { get; set; }
    public float Brim { get; set; } = 1;

    /// <summary>The share that a refill would add; 0 shows none.</summary>
    public float Refill { get; set; }

    /// <summary>Once a frame.</summary>
    /// <param name="life">From 0 to 1.</param>
    public void Show(float life, bool isFilling)
    {
        lifeBar.FillAmount = LevelOf(life);
        lifeFillIndicator.Object.Active = Refill > 0;
        lifeFillIndicator.FillAmount = LevelOf(life + Refill);
        lifeFillIndicator.SetAlpha(PreviewAlpha + PreviewSwing * (float)Math.Sin(PreviewSpeed * Time.Real));
        float fallen = (float)(Time.Now % DropSeconds / DropSeconds);
        drop.Object.Active = isFilling;
        drop.AnchoredPosition = new(0, -Rect.Size.Y * (1 - LevelOf(life)) * MathF.Pow(fallen, 3));
    }

    float LevelOf(float life) => float.Lerp(Bottom, Brim, Math.Clamp(life, 0, 1));
}
