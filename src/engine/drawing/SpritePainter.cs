namespace KestroGames.Engine;

/// <summary>Draws an image's sprite.</summary>
static class SpritePainter
{
    static readonly SKPaint paint = new();

    public static void Draw(Image image, Sprite sprite, in Drawing drawing)
    {
        var pixels = Pixels.Of(sprite, drawing.Scale);
        if (pixels == null) return;
        var tint = image.Color * image.StateTint;
        paint.Color = new SKColor(255, 255, 255, (byte)(Math.Clamp(tint.A * image.RenderAlpha * drawing.Alpha, 0, 1) * 255));
        paint.ColorFilter = tint is { R: 1, G: 1, B: 1 } ? null : SKColorFilter.CreateBlendMode(tint.ToSkia().WithAlpha(255), SKBlendMode.Modulate);
        drawing.Canvas.DrawImage(pixels, new SKRect(0, 0, drawing.Size.X, drawing.Size.Y), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }
}
