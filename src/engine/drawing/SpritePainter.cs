/*
 * Paints a sprite into the rectangle of a Drawing, whose matrix must be the one on the canvas.
 * Draw fetches pixels of a fitting resolution, clips partly filled images and picks one of three
 * routes: DrawPlain for a single colour, DrawStraight for upright pictures, DrawFreely for turned
 * or aspect-keeping ones. DrawStraight copies a ready bitmap that KeptPictures builds through
 * Make, and falls back to DrawFreely while there is none. Make and DrawFreely both end in Paint,
 * which reads the shared static paint they have just set, so calls must not overlap.
 */
namespace KestroGames.Engine;

/// <summary>Draws sprites: simple, sliced, tiled or filled; mirrored, recoloured and with their material's effect.</summary>
static class SpritePainter
{
    /// <summary>Pixels up to which a picture is searched for a second colour.</summary>
    const int Tiny = 16;

    /// <summary>
    /// Nearest serves only pixel-for-pixel copies; whatever is scaled while drawing needs the
    /// linear one.
    /// </summary>
    static readonly SKSamplingOptions exact = new(SKFilterMode.Nearest);
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    static readonly SKPaint paint = new() { IsAntialias = true };
    static readonly SKPaint copying = new(), plain = new();
    static readonly Func<KeptPictures.Look, SKImage, SKImage> makeKept = Make;

    public static void Draw(Image image, Sprite sprite, in Drawing drawing)
    {
        var tint = image.Color * image.StateTint;
        // Kept within 0 to 1 because it later becomes a byte: 1 gives 255.5, cut to 255, and
        // anything larger would not fit.
        float alpha = Math.Clamp(tint.A * image.RenderAlpha * drawing.Alpha, 0, 1);
        var colors = ColorMatrix.Tint(tint);
        if (image.DrawnMaterial() is not { } material) Draw(drawing, new(image, sprite, colors, alpha));
        else material.Effect.Draw(drawing, new(image, sprite, ColorMatrix.Join(material.Colors, colors), alpha), material);
    }

    /// <summary>
    /// Effects come back in here with a changed Picture, often several times for one image.
    /// </summary>
    public static void Draw(in Drawing drawing, in Picture picture)
    {
        if (picture.Alpha <= 0 || drawing.Size.X <= 0 || drawing.Size.Y <= 0) return;
        var image = picture.Image;
        var sprite = picture.Sprite;
        // Stands before Save, so leaving early keeps the canvas's saves and restores in balance.
        if (PixelsOf(picture, drawing) is not { } pixels) return;

        var canvas = drawing.Canvas;
        bool filled = image is { Type: ImageType.Filled, FillAmount: < 1 };
        if (filled)
        {
            // The clip is laid under the current matrix and then holds in device pixels, so it
            // still fits when the routes below reset the matrix.
            canvas.Save();
            FillShape.Clip(canvas, image, drawing.Size);
        }
        // Any skew means turned, which whole pixels cannot show. KeepAspect goes the same way
        // because only DrawFreely fits the size. Overflow rules out the plain rectangle, since
        // shadows reach beyond it.
        if (drawing.Matrix is not { SkewX: 0, SkewY: 0 } || image.KeepAspect) DrawFreely(drawing, picture, pixels);
        else if (sprite.Overflow == default && OnlyColor(pixels) is { } color) DrawPlain(drawing, picture, color);
        else DrawStraight(drawing, picture, pixels);
        if (filled) canvas.Restore();
    }

    /// <summary>Pixels for the size at rest, so that what grows into view is not painted at every step.</summary>
    static SKImage? PixelsOf(in Picture picture, in Drawing drawing)
    {
        // The resting scale is used until the current one exceeds it by 30 percent: with a canvas
        // scale of 2, 2.5 still asks for 2, but 2.7 asks for 2.7.
        float scale = drawing.Scale > drawing.CanvasScale * 1.3f ? drawing.Scale : drawing.CanvasScale;
        bool keepsUnits = picture.Image.Type == ImageType.Tiled || IsSliced(picture.Image.Type, picture.Sprite);
        // Canvas units per sprite unit. Corners and tiles do not follow the rectangle's size, so
        // only stretched sprites use it: 100 by 100 drawn at 50 by 20 gives 0.5 and 0.2. The
        // larger one counts, so that neither direction lacks pixels.
        var ratio = keepsUnits ? new Vector2(1 / PerUnit(picture)) : drawing.Size / picture.Sprite.Size;
        return Pixels.Of(picture.Sprite, MathF.Min(1, scale * MathF.Max(ratio.X, ratio.Y)));
    }

    /// <summary>The corners and tiles of a low-resolution twin are as large on the screen as those of the full picture.</summary>
    static float PerUnit(in Picture picture) => picture.Image.PixelsPerUnitMultiplier * picture.Sprite.Size.X / picture.Sprite.FullSize.X;

    /// <summary>The colour of a tiny picture that has only one.</summary>
    static SKColor? OnlyColor(SKImage image)
    {
        if (image.Width * image.Height > Tiny) return null;
        // Null when the pixels cannot be read directly; the picture then counts as many-coloured
        // and takes the usual route.
        using var pixels = image.PeekPixels();
        if (pixels is not { BytesPerPixel: 4 }) return null;
        // Each pixel is compared as one 32-bit number, hence the demand for four bytes.
        var all = pixels.GetPixelSpan<uint>();
        return all.ContainsAnyExcept(all[0]) ? null : pixels.GetPixelColor(0, 0);
    }

    /// <summary>Veils and grounds of one colour: a rectangle on whole pixels, with nothing to scale or to keep.</summary>
    static void DrawPlain(in Drawing drawing, in Picture picture, SKColor color)
    {
        // In device pixels, with left and right in order even if the matrix mirrors.
        var place = drawing.Matrix.MapRect(SKRect.Create(drawing.Size.X, drawing.Size.Y));
        plain.Color = color.WithAlpha((byte)(color.Alpha * picture.Alpha + 0.5f));
        // Set on each call, null included, or the filter of the last picture would stay on the
        // shared paint.
        plain.ColorFilter = picture.Colors?.Filter;
        plain.BlendMode = picture.Blend;
        drawing.Canvas.ResetMatrix();
        drawing.Canvas.DrawRect(MathF.Round(place.Left), MathF.Round(place.Top), MathF.Max(1, MathF.Round(place.Width)),
            MathF.Max(1, MathF.Round(place.Height)), plain);
        // The caller goes on drawing in canvas units, so its matrix has to come back.
        drawing.Canvas.SetMatrix(drawing.Matrix);
    }

    /// <summary>Not turned: copied to whole pixels, once the same look was seen twice.</summary>
    static void DrawStraight(in Drawing drawing, in Picture picture, SKImage pixels)
    {
        var image = picture.Image;
        var sprite = picture.Sprite;
        var matrix = drawing.Matrix;
        // Negative when the matrix mirrors; the sign is needed for the look and the position
        // below.
        float width = drawing.Size.X * matrix.ScaleX;
        float height = drawing.Size.Y * matrix.ScaleY;
        int wide = Math.Max(1, (int)MathF.Round(MathF.Abs(width)));
        int high = Math.Max(1, (int)MathF.Round(MathF.Abs(height)));
        // Device pixels per sprite unit. The look stores it in whole 64ths, so nearly equal scales
        // share one kept picture: 1.5 becomes 96, and Make divides by 64 again.
        float unit = MathF.Abs(matrix.ScaleX) / PerUnit(picture);
        // A flipped image under a mirroring matrix is upright again, hence the unequal signs.
        // Alpha and blend mode are not part of the look, so a picture that only fades keeps its
        // bitmap.
        var look = new KeptPictures.Look(sprite, wide, high, (int)MathF.Round(unit * 64), image.Type,
            image.FlipX != width < 0, image.FlipY != height < 0, picture.Colors);
        var finished = IsFinished(look, pixels) ? pixels : KeptPictures.Find(look, pixels, makeKept);
        if (finished == null)
        {
            DrawFreely(drawing, picture, pixels);
            return;
        }
        var bleed = Bleed(look);
        // With a negative width the rectangle reaches left of its origin: origin 100 and width -40
        // start at 60. The bitmap begins earlier still, by its bleed.
        float left = MathF.Round(matrix.TransX + MathF.Min(0, width)) - bleed.Left;
        float top = MathF.Round(matrix.TransY + MathF.Min(0, height)) - bleed.Top;
        drawing.Canvas.ResetMatrix();
        if (picture is { Alpha: 1, Blend: SKBlendMode.SrcOver }) drawing.Canvas.DrawImage(finished, left, top, exact, null);
        else
        {
            // Of this colour only the alpha matters for an image; the recolouring is already in
            // the bitmap.
            copying.Color = new(255, 255, 255, (byte)(picture.Alpha * 255 + 0.5f));
            copying.BlendMode = picture.Blend;
            drawing.Canvas.DrawImage(finished, left, top, exact, copying);
        }
        drawing.Canvas.SetMatrix(matrix);
    }

    /// <summary>
    /// Paints under the canvas's own matrix, which already holds any turning or mirroring, so only
    /// the image's own flips are added here.
    /// </summary>
    static void DrawFreely(in Drawing drawing, in Picture picture, SKImage pixels)
    {
        var image = picture.Image;
        paint.Color = new(255, 255, 255, (byte)(picture.Alpha * 255 + 0.5f));
        paint.ColorFilter = picture.Colors?.Filter;
        paint.BlendMode = picture.Blend;
        var size = drawing.Size;
        if (image.FlipX || image.FlipY || image.KeepAspect)
        {
            drawing.Canvas.Save();
            if (image.KeepAspect)
            {
                var natural = picture.Sprite.Size;
                // The smaller ratio fits both ways: 100 by 50 in 200 by 200 is doubled to 200 by
                // 100 and moved down by 50.
                var fitted = natural * MathF.Min(size.X / natural.X, size.Y / natural.Y);
                drawing.Canvas.Translate((size.X - fitted.X) / 2, (size.Y - fitted.Y) / 2);
                size = fitted;
            }
            // After the translation, so that it mirrors about the middle of the fitted area.
            Mirror(drawing.Canvas, image.FlipX, image.FlipY, size);
            Paint(drawing.Canvas, picture.Sprite, pixels, image.Type, size, 1 / PerUnit(picture), smooth);
            drawing.Canvas.Restore();
        }
        else Paint(drawing.Canvas, picture.Sprite, pixels, image.Type, size, 1 / PerUnit(picture), smooth);
    }

    /// <summary>Painted at just this size already.</summary>
    static bool IsFinished(in KeptPictures.Look look, SKImage pixels)
    {
        if (look.Colors != null || look.MirrorX || look.MirrorY || look.Type == ImageType.Tiled || IsSliced(look.Type, look.Sprite)) return false;
        var bleed = Bleed(look);
        // One pixel of difference is accepted, as the bitmap is copied unscaled: a look 100 wide
        // with a bleed of 3 on both sides takes 105 to 107.
        return Math.Abs(pixels.Width - look.Width - bleed.Left - bleed.Right) <= 1 && Math.Abs(pixels.Height - look.Height - bleed.Top - bleed.Bottom) <= 1;
    }

    /// <summary>
    /// Paints a look at full alpha into a bitmap with room for its bleed; DrawStraight adds alpha
    /// and blend mode when copying.
    /// </summary>
    static SKImage Make(KeptPictures.Look look, SKImage pixels)
    {
        var bleed = Bleed(look);
        bool opaque = pixels.AlphaType == SKAlphaType.Opaque && bleed == default;
        var info = new SKImageInfo(look.Width + bleed.Left + bleed.Right, look.Height + bleed.Top + bleed.Bottom, SKColorType.Bgra8888,
            opaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
        var size = new Vector2(look.Width, look.Height);
        paint.Color = SKColors.White;
        paint.ColorFilter = look.Colors?.Filter;
        paint.BlendMode = SKBlendMode.SrcOver;
        using var recorded = Bands.Record(info.Width, info.Height, canvas =>
        {
            // Moves the look's rectangle inside the bleed before mirroring; Bleed has already
            // swapped its sides to match.
            canvas.Translate(bleed.Left, bleed.Top);
            Mirror(canvas, look.MirrorX, look.MirrorY, size);
            Paint(canvas, look.Sprite, pixels, look.Type, size, look.Unit / 64f,
                Pixels.Sampling(MathF.Min((float)info.Width / pixels.Width, (float)info.Height / pixels.Height)));
        });
        using var surface = SKSurface.Create(info);
        Bands.Play(recorded, surface);
        return surface.Snapshot();
    }

    /// <summary>Pixels around the look for shadows and glow, which tiles leave out.</summary>
    static (int Left, int Top, int Right, int Bottom) Bleed(in KeptPictures.Look look)
    {
        var over = look.Sprite.Overflow;
        if (over == default || look.Type == ImageType.Tiled) return default;
        bool keepsUnits = IsSliced(look.Type, look.Sprite);
        // Sliced sprites scale their overflow like their corners, others like the whole picture: 5
        // units on a sprite 100 wide, drawn 50 wide, make 2.5 and round up to 3, so no shadow is
        // cut off.
        float x = keepsUnits ? look.Unit / 64f : look.Width / look.Sprite.Size.X;
        float y = keepsUnits ? look.Unit / 64f : look.Height / look.Sprite.Size.Y;
        var (left, right) = look.MirrorX ? (over.Right, over.Left) : (over.Left, over.Right);
        var (top, bottom) = look.MirrorY ? (over.Bottom, over.Top) : (over.Top, over.Bottom);
        return ((int)MathF.Ceiling(left * x), (int)MathF.Ceiling(top * y), (int)MathF.Ceiling(right * x), (int)MathF.Ceiling(bottom * y));
    }

    /// <summary>Without a border there is nothing to slice: such a sprite stretches.</summary>
    static bool IsSliced(ImageType type, Sprite sprite) => type == ImageType.Sliced && !sprite.Border.IsEmpty;

    static void Mirror(SKCanvas canvas, bool x, bool y, Vector2 size)
    {
        // Scales about the middle, so x becomes width minus x and the picture stays in its
        // rectangle.
        if (x || y) canvas.Scale(x ? -1 : 1, y ? -1 : 1, size.X / 2, size.Y / 2);
    }

    /// <param name="unit">Canvas units per unit of the sprite, for corners and tiles.</param>
    static void Paint(SKCanvas canvas, Sprite sprite, SKImage pixels, ImageType type, Vector2 size, float unit, SKSamplingOptions sampling)
    {
        var over = sprite.Overflow;
        if (IsSliced(type, sprite)) PaintSlices(canvas, sprite, pixels, size, unit);
        else if (type == ImageType.Tiled) PaintTiles(canvas, sprite, pixels, size, unit, sampling);
        else
        {
            // The pixels include the overflow, so the target grows by it: 5 units at double size
            // begin at -10.
            float x = size.X / sprite.Size.X, y = size.Y / sprite.Size.Y;
            canvas.DrawImage(pixels, new SKRect(-over.Left * x, -over.Top * y, size.X + over.Right * x, size.Y + over.Bottom * y), sampling, paint);
        }
    }

    static void PaintTiles(SKCanvas canvas, Sprite sprite, SKImage pixels, Vector2 size, float unit, SKSamplingOptions sampling)
    {
        var over = sprite.Overflow;
        // The width includes the overflow: 64 pixels for 100 units plus 14 on both sides give 0.5
        // pixels per unit.
        float perUnit = pixels.Width / (sprite.Size.X + over.Left + over.Right);
        float step = unit / perUnit;
        // Cuts the overflow off, or shadows would repeat between the tiles.
        using var inner = over == default
            ? null
            : pixels.Subset(SKRectI.Create((int)(over.Left * perUnit), (int)(over.Top * perUnit),
                (int)(sprite.Size.X * perUnit), (int)(sprite.Size.Y * perUnit)));
        using var tiles = (inner ?? pixels).ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, sampling, SKMatrix.CreateScale(step, step));
        paint.Shader = tiles;
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
        // The shader is disposed on return, while the paint lives on.
        paint.Shader = null;
    }

    /// <summary>Corners keep their size, sides stretch along themselves.</summary>
    static void PaintSlices(SKCanvas canvas, Sprite sprite, SKImage pixels, Vector2 size, float unit)
    {
        var border = sprite.Border;
        var over = sprite.Overflow;
        float perUnit = pixels.Width / (sprite.Size.X + over.Left + over.Right);
        // The stretching middle in pixels of the picture, with right and bottom measured from the
        // far edges.
        var middle = new SKRectI(
            (int)((over.Left + border.Left) * perUnit), (int)((over.Top + border.Top) * perUnit),
            pixels.Width - (int)((over.Right + border.Right) * perUnit), pixels.Height - (int)((over.Bottom + border.Bottom) * perUnit));
        // A nine-patch draws its corners at one pixel per unit, so the canvas is scaled and the
        // target divided by the same step: at step 2, corners of 10 pixels cover 20 units and a
        // width of 300 is passed as 150.
        float step = unit / perUnit;
        canvas.Save();
        canvas.Scale(step);
        canvas.DrawImageNinePatch(pixels, middle,
            new SKRect(-over.Left * perUnit, -over.Top * perUnit, size.X / step + over.Right * perUnit, size.Y / step + over.Bottom * perUnit),
            SKFilterMode.Linear, paint);
        canvas.Restore();
    }
}
