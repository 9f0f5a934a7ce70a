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
        if (image.Type == ImageType.Sliced && !sprite.Border.IsEmpty) DrawSliced(image, sprite, pixels, drawing);
        else drawing.Canvas.DrawImage(pixels, Target(sprite, drawing.Size, drawing.Size.X / sprite.Size.X, drawing.Size.Y / sprite.Size.Y), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }

    /// <summary>The rectangle with the sprite's overflow around it.</summary>
    static SKRect Target(Sprite sprite, Vector2 size, float scaleX, float scaleY) => new(
        -sprite.Overflow.Left * scaleX, -sprite.Overflow.Top * scaleY, size.X + sprite.Overflow.Right * scaleX, size.Y + sprite.Overflow.Bottom * scaleY);

    /// <summary>Corners keep their size, sides stretch along themselves.</summary>
    static void DrawSliced(Image image, Sprite sprite, SKImage pixels, in Drawing drawing)
    {
        var (border, overflow) = (sprite.Border, sprite.Overflow);
        float perUnit = pixels.Width / (sprite.Size.X + overflow.Left + overflow.Right);
        var middle = new SKRectI(
            (int)((overflow.Left + border.Left) * perUnit), (int)((overflow.Top + border.Top) * perUnit),
            pixels.Width - (int)((overflow.Right + border.Right) * perUnit), pixels.Height - (int)((overflow.Bottom + border.Bottom) * perUnit));
        float unit = 1 / (perUnit * image.PixelsPerUnitMultiplier);
        var target = Target(sprite, drawing.Size, 1 / image.PixelsPerUnitMultiplier, 1 / image.PixelsPerUnitMultiplier);
        drawing.Canvas.Save();
        drawing.Canvas.Scale(unit);
        drawing.Canvas.DrawImageNinePatch(pixels, middle, new SKRect(target.Left / unit, target.Top / unit, target.Right / unit, target.Bottom / unit), SKFilterMode.Linear, paint);
        drawing.Canvas.Restore();
    }
}
