namespace KestroGames.Content;

/// <summary>
/// A living thing or an object in one's hand: recorded first, then composed with a heavy contour around the whole figure, one pass
/// of light and a little paper grain. Lengths are design units, feet at y = 0, facing left.
/// </summary>
public sealed partial class Figure : Pen
{
    /// <summary>Space around the parts for the contour.</summary>
    const float Margin = 12;
    const float Reach = 3000;

    readonly SKPictureRecorder front, behind;
    readonly SKCanvas behindCanvas;
    readonly List<SKPath> silhouette = [];
    SKPicture? frontPicture, behindPicture;
    bool isCutting;

    /// <param name="mirrored">The figure faces right; the light stays where it is.</param>
    public Figure(Dice dice, bool mirrored = false) : this(new SKPictureRecorder(), new SKPictureRecorder(), dice, mirrored) { }

    Figure(SKPictureRecorder front, SKPictureRecorder behind, Dice dice, bool mirrored) : base(Begin(front, mirrored), dice)
    {
        this.front = front;
        this.behind = behind;
        behindCanvas = Begin(behind, mirrored);
    }

    static SKCanvas Begin(SKPictureRecorder recorder, bool mirrored)
    {
        var canvas = recorder.BeginRecording(new SKRect(-Reach, -Reach, Reach, Reach));
        if (mirrored) canvas.Scale(-1, 1);
        return canvas;
    }

    /// <summary>Width of the line around the whole figure.</summary>
    public double ContourWidth { get; set; } = 7.5;

    /// <summary>A bright line around the contour, for things under the pointer.</summary>
    public SKColor? Halo { get; set; }

    /// <summary>How far the figure floats above the ground.</summary>
    public double Hover { get; set; }

    /// <summary>Half the width of the shadow on the ground; 86 % of the figure's width by default.</summary>
    public double ShadowWidth { get; set; }
    public double ShadowShift { get; set; }
    public double ShadowStrength { get; set; } = 1;

    /// <summary>Replaces the figure's own bounds, so that the light falls alike on all layers of one picture.</summary>
    public SKRect? Frame { get; set; }

    /// <summary>What the figure's inked parts cover.</summary>
    public SKRect Bounds { get; private set; } = SKRect.Empty;

    /// <summary>Glow, smoke or aura: lies under the figure, without ink, and does not count for its size.</summary>
    public void Under(Action draw)
    {
        var matrix = Canvas.TotalMatrix;
        var canvas = Canvas;
        Canvas = behindCanvas;
        Canvas.Save();
        Canvas.SetMatrix(matrix);
        draw();
        Canvas.Restore();
        Canvas = canvas;
    }

    /// <summary>Removes what has been drawn so far wherever this draws. Layers of one picture make room for each other that way.</summary>
    public void Cut(Action draw)
    {
        using var eraser = new SKPaint { BlendMode = SKBlendMode.DstOut };
        Canvas.SaveLayer(eraser);
        isCutting = true;
        draw();
        isCutting = false;
        Canvas.Restore();
    }

    protected override void Outline(Shape shape, double width, double thickness)
    {
        const double SmallestInContour = 26;
        if (isCutting)
        {
            base.Outline(shape, width, thickness);
            return;
        }
        var path = shape.Transformed(Canvas.TotalMatrix);
        if (thickness > SmallestInContour) silhouette.Add(path);
        Include(path);
        base.Outline(shape, width, thickness);
    }

    /// <summary>Counts a shape without ink as part of the figure, so that it is not cut.</summary>
    public void Cover(Shape shape)
    {
        using var path = shape.Transformed(Canvas.TotalMatrix);
        Include(path);
    }

    void Include(SKPath path)
    {
        path.GetTightBounds(out var bounds);
        Bounds = Bounds.IsEmpty ? bounds : SKRect.Union(Bounds, bounds);
    }

    /// <summary>Draws the finished figure as large as it fits, feet on the box's lower edge.</summary>
    public void DrawIn(SKCanvas canvas, SKRect box, bool ground = true, bool centred = false, double mostScale = double.MaxValue, double contour = 1)
    {
        var bounds = Bounds;
        bounds.Inflate(Margin, Margin);
        float scale = (float)Math.Min(mostScale, Math.Min(box.Width / bounds.Width, box.Height / (bounds.Height + Hover)));
        float bottom = bounds.Bottom + (float)Hover;
        canvas.Save();
        canvas.Translate(box.MidX - bounds.MidX * scale, centred ? box.MidY - bounds.MidY * scale : box.Bottom - bottom * scale);
        if (ground) DrawShadow(canvas, bounds.MidX + ShadowShift + 12, bottom - Margin, ShadowWidth > 0 ? ShadowWidth : bounds.Width * .43, scale);
        Draw(canvas, scale, contour);
        canvas.Restore();
    }

    /// <summary>Draws the finished figure with its origin at the canvas's, as sharp as the canvas allows.</summary>
    public void Draw(SKCanvas canvas, float scale = 1, double contour = 1)
    {
        Finish();
        var matrix = canvas.TotalMatrix;
        bool upright = matrix.SkewX == 0 && matrix.SkewY == 0 && matrix.ScaleX > 0;
        float density = MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
        float pixels = scale * density;
        canvas.Save();
        canvas.Scale(scale);
        canvas.DrawPicture(behindPicture);
        canvas.Restore();
        var bounds = Frame ?? SKRect.Inflate(Bounds, Margin, Margin);
        using var bitmap = Render(bounds, pixels, contour);
        canvas.Save();
        canvas.Scale(1 / density);
        canvas.DrawBitmap(bitmap, bounds.Left * pixels, bounds.Top * pixels, new SKSamplingOptions(upright ? SKFilterMode.Nearest : SKFilterMode.Linear));
        canvas.Restore();
    }

    void DrawShadow(SKCanvas canvas, double x, double y, double halfWidth, float scale)
    {
        SKColor Tint(double alpha) => new(38, 18, 34, (byte)(alpha * ShadowStrength));
        using var shader = SKShader.CreateRadialGradient(SKPoint.Empty, 1, [Tint(165), Tint(115), Tint(0)], [0, .62f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.Save();
        canvas.Scale(scale);
        canvas.Translate((float)x, (float)y);
        canvas.Scale((float)halfWidth, (float)(halfWidth * .15 + 6));
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
    }

    void Finish()
    {
        frontPicture ??= front.EndRecording();
        behindPicture ??= behind.EndRecording();
    }

    SKBitmap Render(SKRect bounds, float scale, double contour)
    {
        int width = Math.Max(1, (int)Math.Ceiling(bounds.Width * scale));
        int height = Math.Max(1, (int)Math.Ceiling(bounds.Height * scale));
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(scale);
            canvas.Translate(-bounds.Left, -bounds.Top);
            using var line = new SKPaint
            {
                IsAntialias = true, Color = Tone.Ink, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = (float)(ContourWidth * 2 * contour),
            };
            if (Halo is { } halo)
            {
                using var glow = line.Clone();
                glow.Color = halo;
                glow.StrokeWidth = line.StrokeWidth + 18;
                foreach (var path in silhouette) canvas.DrawPath(path, glow);
            }
            foreach (var path in silhouette) canvas.DrawPath(path, line);
            canvas.DrawPicture(frontPicture);
        }
        Daylight.Shine(bitmap);
        return bitmap;
    }
}
