using SkiaSharp;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Snow that falls over the town as long as somebody is about; then the sky clears.</summary>
public sealed class Snowfall : Painted
{
    const float FadeSeconds = 4, Sway = 26;

    /// <summary>How large and how fast, from the farthest flakes to the nearest.</summary>
    static readonly (float Size, float Speed, float Alpha)[] layers = [(6, 70, 0.55f), (9, 110, 0.75f), (14, 170, 0.9f)];

    static readonly SKPaint paint = new() { StrokeCap = SKStrokeCap.Round, IsStroke = true, IsAntialias = true };

    readonly SKPoint[] flakes = new SKPoint[70], shown = new SKPoint[70];
    TownViewHandler? town;

    protected override void OnWake()
    {
        var dice = new Rand(7);
        for (int i = 0; i < flakes.Length; i++) flakes[i] = new(dice.Range(0f, 1), dice.Range(0f, 1));
        Paint = Draw;
        town = Object.GetAbove<TownViewHandler>();
    }

    protected override void OnUpdate()
    {
        RenderAlpha = Math.Clamp(RenderAlpha + (town?.IsResting == true ? -1 : 1) * Time.Delta / FadeSeconds, 0, 1);
        if (RenderAlpha > 0) MarkDirty();
    }

    void Draw(SKCanvas canvas, Vector2 size)
    {
        if (RenderAlpha <= 0) return;
        for (int layer = 0; layer < layers.Length; layer++)
        {
            var (diameter, speed, alpha) = layers[layer];
            for (int i = 0; i < flakes.Length; i++)
            {
                // Each layer falls in its own order, and comes in again at the top.
                var flake = flakes[(i * (layer + 1) + layer) % flakes.Length];
                float fallen = (float)((flake.Y + layer * 0.37f + Time.Now * speed / size.Y) % 1);
                shown[i] = new((flake.X + layer * 0.29f) % 1 * size.X + Sway * MathF.Sin((float)(Time.Now % 1000) + i),
                    fallen * (size.Y + diameter) - diameter / 2);
            }
            paint.StrokeWidth = diameter;
            paint.Color = SKColors.White.WithAlpha((byte)(255 * alpha * RenderAlpha));
            canvas.DrawPoints(SKPointMode.Points, shown, paint);
        }
    }
}
