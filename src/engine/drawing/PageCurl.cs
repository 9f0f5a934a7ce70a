namespace KestroGames.Engine;

/// <summary>
/// A sheet that is being turned. The rectangle covers both pages of the book; the sheet is folded so that its outer corner lies on a given point.
/// </summary>
public sealed class PageCurl : Graphic
{
    const float ShadowWidth = 130, Far = 10_000;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    static readonly SKColor shadow = new(0x2A, 0x16, 0x08, 0x70);

    Sprite? upper, lower;
    int side;
    bool isTopCorner;

    /// <summary>How far the corner has come from its place, to the right and downwards.</summary>
    public Vector2 Pull
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    }

    /// <summary>The pull at which the sheet lies flat on the other side.</summary>
    public Vector2 FullPull => new(-side * Rect.Size.X, 0);

    internal override bool DrawsBeyond => true;

    /// <param name="upperFace">What is seen of the sheet while it lies on its side.</param>
    /// <param name="fromSide">1 for the right page, -1 for the left.</param>
    public void Lift(Sprite upperFace, Sprite lowerFace, int fromSide, bool byTopCorner)
    {
        Drop();
        upper = upperFace;
        lower = lowerFace;
        side = fromSide;
        isTopCorner = byTopCorner;
        Pull = Vector2.Zero;
    }

    public void Drop()
    {
        upper?.Pixels?.Dispose();
        lower?.Pixels?.Dispose();
        upper = lower = null;
        MarkDirty();
    }

    protected internal override void Draw(in Drawing drawing)
    {
        if (upper?.Pixels is not { } front || lower?.Pixels is not { } back) return;
        var canvas = drawing.Canvas;
        float width = drawing.Size.X / 2;
        float height = drawing.Size.Y;
        var page = SKRect.Create(side > 0 ? 0 : -width, 0, width, height);
        var corner = new Vector2(side * width, isTopCorner ? 0 : height);
        // Paper does not stretch: the corner stays within reach of both ends of the spine.
        var held = Within(corner + Pull, new(0, corner.Y), width);
        held = Within(held, new(0, height - corner.Y), new Vector2(width, height).Length());

        canvas.Save();
        canvas.Translate(width, 0);
        if (Vector2.Distance(held, corner) < 1) canvas.DrawImage(front, page, smooth);
        else DrawFolded(canvas, page, front, back, (held + corner) / 2, Vector2.Normalize(corner - held));
        canvas.Restore();
    }

    /// <param name="fold">A point of the crease.</param>
    /// <param name="outwards">At a right angle to the crease, towards where the corner was.</param>
    static void DrawFolded(SKCanvas canvas, SKRect page, SKImage front, SKImage back, Vector2 fold, Vector2 outwards)
    {
        float x = outwards.X;
        float y = outwards.Y;
        float distance = Vector2.Dot(fold, outwards);
        var reflection = new SKMatrix(1 - 2 * x * x, -2 * x * y, 2 * distance * x, -2 * x * y, 1 - 2 * y * y, 2 * distance * y, 0, 0, 1);
        using var inner = Strip(fold, -outwards, Far);
        using var shaded = Strip(fold, outwards, ShadowWidth);
        using var shade = SKShader.CreateLinearGradient(Point(fold), Point(fold + outwards * ShadowWidth),
            [shadow, shadow.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade };

        Shade();
        canvas.ClipPath(inner, antialias: true);
        canvas.DrawImage(front, page, smooth);

        canvas.Concat(reflection);
        canvas.Save();
        canvas.Scale(-1, 1, page.MidX, 0);
        canvas.DrawImage(back, page, smooth);
        canvas.Restore();
        Shade();
        using var edge = new SKPaint { Color = shadow, IsStroke = true, StrokeWidth = 3, IsAntialias = true };
        canvas.DrawRect(page, edge);

        void Shade()
        {
            canvas.Save();
            canvas.ClipRect(page);
            canvas.DrawPath(shaded, paint);
            canvas.Restore();
        }
    }

    /// <summary>What lies on one side of a line, up to a distance.</summary>
    static SKPath Strip(Vector2 on, Vector2 inwards, float width)
    {
        var along = new Vector2(-inwards.Y, inwards.X) * Far;
        using var path = new SKPathBuilder();
        path.AddPoly([Point(on + along), Point(on - along), Point(on - along + inwards * width), Point(on + along + inwards * width)], close: true);
        return path.Detach();
    }

    static Vector2 Within(Vector2 point, Vector2 centre, float radius) =>
        Vector2.Distance(point, centre) <= radius ? point : centre + Vector2.Normalize(point - centre) * radius;

    static SKPoint Point(Vector2 point) => new(point.X, point.Y);
}
