namespace KestroGames.Content;

/// <summary>Ink and shading: <see cref="Cel"/> for scenes, buildings and frames, <see cref="Part"/> for living things and what they carry.</summary>
partial class Pen
{
    /// <summary>The heavy ink of a scene's shape, to be drawn before its fill: thin at the upper left, thick at the lower right.</summary>
    public void Ink(Shape shape, double width, SKColor? colour = null)
    {
        width *= InkScale;
        var shift = Sunward(width * .28, width * .40);
        Canvas.Save();
        Canvas.Translate(shift.X, shift.Y);
        Stroke(shape.Path, width * 1.9, colour ?? Tone.Ink);
        Canvas.Restore();
    }

    /// <summary>Colours what stays uncovered when the shape moves by this much on the picture.</summary>
    public void Band(Shape shape, double x, double y, SKColor colour)
    {
        Canvas.Save();
        Canvas.ClipPath(shape.Path, SKClipOperation.Intersect, true);
        Uncovered(shape, x, y, colour);
        Canvas.Restore();
    }

    /// <summary>Ink, gradient, a shade band at the lower right, a light one at the upper left, and a cool rim.</summary>
    public void Cel(Shape shape, SKColor colour, double ink = 5, double shade = -1, bool rim = true)
    {
        double small = Math.Min(shape.Bounds.Width, shape.Bounds.Height);
        if (shade < 0) shade = Math.Clamp(small * .16, 2, 26);
        if (ink > 0) Ink(shape, ink);
        Canvas.Save();
        Canvas.ClipPath(shape.Path, SKClipOperation.Intersect, true);
        Slope(shape, 1, 1, .5f, colour.Light(.45), colour, colour.Shade(.35));
        if (shade > 0)
        {
            Uncovered(shape, -shade, -shade * .9, colour.Shade().Fade(.85));
            Uncovered(shape, shade * .45, shade * .5, colour.Light().Fade(.75));
            if (rim && small > 30) Uncovered(shape, -2.6, -2.2, Tone.Rim.Fade(.38));
        }
        Canvas.Restore();
    }

    /// <summary>
    /// The painter for every part of a figure: shadow on what lies below, outline, gradient, pattern, shade bands, light edge,
    /// pen strokes and rim. The pattern is drawn inside the shape, so that the shading covers it.
    /// </summary>
    /// <param name="ink">Width of the outline; the pen's own when negative, none when 0.</param>
    /// <param name="cast">Strength of the shadow thrown on the parts below.</param>
    /// <param name="thickness">Overrides the shape's thickness, which sets the width of the bands.</param>
    public void Part(Shape shape, Material material, Action? pattern = null, double ink = -1, double cast = 1, double thickness = 0)
    {
        const double MostThickness = 250;
        double thick = thickness > 0 ? thickness : Math.Min(shape.Thickness, MostThickness);
        var colour = material.Colour;
        if (cast > 0 && thick * cast > 12) Shift(shape, 6 * cast, 10 * cast, moved => Fill(moved, CastShadow, SKBlendMode.SrcATop));
        if (ink != 0) Outline(shape, ink < 0 ? InkWidth : ink, thick);
        Canvas.Save();
        Canvas.ClipPath(shape.Path, SKClipOperation.Intersect, true);
        Slope(shape, .55, 1, .42f, colour.Lighter(.2), colour, colour.Darker(.2));
        pattern?.Invoke();
        if (material.IsMetal) ShadeMetal(shape, colour, thick, material.Shading);
        else ShadeMatt(shape, colour, thick, material.Shading);
        if (!material.IsMetal && material.IsHatched && material.Shading > .9 && thick > 72) Hatch(shape, colour, thick);
        if (material.Rim > 0 && thick > 34)
        {
            double width = Math.Clamp(thick * .022, 1.6, 5);
            Uncovered(shape, -width, -width * 1.05, FigureRim.Fade(.47 * material.Rim));
        }
        if (material.Gloss > 0) Shine(shape, thick, material.Gloss);
        Canvas.Restore();
    }

    static readonly SKColor CastShadow = new(40, 14, 40, 84), FigureRim = Tone.Hex(0x96C8FF);

    /// <summary>Width of the outlines that <see cref="Part"/> draws.</summary>
    public double InkWidth { get; set; } = 5;

    protected virtual void Outline(Shape shape, double width, double thickness) =>
        Shift(shape, width * .16, width * .24, moved => Stroke(moved.Path, width * 1.72, Tone.Ink));

    void ShadeMatt(Shape shape, SKColor colour, double thick, double strength)
    {
        Uncovered(shape, -thick * .15, -thick * .2, colour.Darker(.30).Fade(.62 * strength));
        if (thick > 44) Uncovered(shape, -thick * .055, -thick * .075, colour.Darker(.46).Fade(.6 * strength));
        if (thick > 20) Uncovered(shape, thick * .055, thick * .075, colour.Lighter(.55).Fade(.5));
    }

    void ShadeMetal(Shape shape, SKColor colour, double thick, double strength)
    {
        Uncovered(shape, -thick * .20, -thick * .24, colour.Darker(.42).Fade(.75 * strength));
        Uncovered(shape, -thick * .07, -thick * .09, colour.Darker(.62).Fade(.75 * strength));
        Uncovered(shape, thick * .09, thick * .12, colour.Lighter(.8).Fade(.85));
        Uncovered(shape, thick * .045, thick * .06, colour.Darker(.25).Fade(.55));
    }

    void Shine(Shape shape, double thick, double gloss)
    {
        var middle = new SKPoint(shape.Bounds.MidX, shape.Bounds.MidY);
        var turn = Sunward(1, 0);
        var spot = Sunward(-shape.Bounds.Width * .22, -shape.Bounds.Height * .3);
        double angle = Math.Atan2(turn.Y, turn.X) * 180 / Math.PI;
        At(middle.X + spot.X, middle.Y + spot.Y, angle, 1, IsMirrored ? -1 : 1, () =>
        {
            At(0, 0, -32, 1, 1, () => Dot(0, 0, thick * .10, thick * .055, SKColors.White.Fade(.75 * gloss)));
            Dot(-thick * .1, thick * .12, thick * .03, thick * .025, SKColors.White.Fade(.6 * gloss));
        });
    }

    /// <summary>Short tapered pen strokes along the shadow side.</summary>
    void Hatch(Shape shape, SKColor colour, double thick)
    {
        using var walk = new SKPathMeasure(shape.Path, false);
        double step = Math.Clamp(thick * .075, 9, 17);
        int count = (int)(walk.Length / step);
        if (count is < 8 or > 420) return;
        double side = Shape.Winding(walk);
        double width = Math.Clamp(thick * .010, 1.3, 2.2);
        var shadow = Sunward(.62, .78);
        double backX = -shadow.X - .1 * shadow.Y, backY = -shadow.Y + .1 * shadow.X;
        var strokes = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            walk.GetPositionAndTangent((float)(i * step), out var point, out var tangent);
            double outX = tangent.Y * side;
            double outY = -tangent.X * side;
            double facing = outX * shadow.X + outY * shadow.Y;
            if (facing < .72) continue;
            double length = thick * (.05 + .11 * (facing - .72) / .28) * Dice.Between(.6, 1.15);
            double x = point.X - outX * thick * .045, y = point.Y - outY * thick * .045;
            double middleX = x + backX * length * .45, middleY = y + backY * length * .45;
            strokes.MoveTo(new Knot(x, y));
            strokes.QuadTo(new Knot(middleX - backY * width, middleY + backX * width), new Knot(x + backX * length, y + backY * length));
            strokes.QuadTo(new Knot(middleX + backY * width, middleY - backX * width), new Knot(x, y));
            strokes.Close();
        }
        using var path = strokes.Detach();
        fill.Color = Light.Apply(colour.Darker(.62).Fade(.5));
        Canvas.DrawPath(path, fill);
    }

    /// <summary>Covers the outline where a limb in front grows out of the body.</summary>
    public void Weld(double x, double y, double radius, SKColor colour)
    {
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)x, (float)y), (float)radius,
            [Light.Apply(colour), Light.Apply(colour), Light.Apply(colour).WithAlpha(0)], [0, .62f, 1], SKShaderTileMode.Clamp);
        FillWith(shader, SKBlendMode.SrcATop, () => Canvas.DrawCircle((float)x, (float)y, (float)radius, fill));
    }

    /// <summary>A direction on the picture as seen from inside the current turn or mirror; its length stays.</summary>
    protected SKPoint Sunward(double x, double y)
    {
        var matrix = Canvas.TotalMatrix;
        double area = matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY;
        if (Math.Abs(area) < 1e-9) return new SKPoint((float)x, (float)y);
        double localX = (matrix.ScaleY * x - matrix.SkewX * y) / area;
        double localY = (-matrix.SkewY * x + matrix.ScaleX * y) / area;
        double length = Math.Sqrt(localX * localX + localY * localY);
        if (length < 1e-9) return new SKPoint((float)x, (float)y);
        double scale = Math.Sqrt(x * x + y * y) / length;
        return new SKPoint((float)(localX * scale), (float)(localY * scale));
    }

    /// <summary>Fills the clip with a gradient that runs along a direction of the picture, its middle colour at the given place.</summary>
    void Slope(Shape shape, double x, double y, float middle, SKColor light, SKColor colour, SKColor shade)
    {
        var bounds = shape.Bounds;
        var way = Sunward(x, y);
        float reach = (Math.Abs(way.X) * bounds.Width + Math.Abs(way.Y) * bounds.Height) / 2 / (way.X * way.X + way.Y * way.Y);
        SKPoint from = new(bounds.MidX - way.X * reach, bounds.MidY - way.Y * reach);
        SKPoint to = new(bounds.MidX + way.X * reach, bounds.MidY + way.Y * reach);
        using var shader = SKShader.CreateLinearGradient(from, to, [Light.Apply(light), Light.Apply(colour), Light.Apply(shade)], [0, middle, 1], SKShaderTileMode.Clamp);
        bounds.Inflate(4, 4);
        FillWith(shader, SKBlendMode.SrcOver, () => Canvas.DrawRect(bounds, fill));
    }

    /// <summary>Colours everything outside the shape when it has moved; meant for a canvas clipped to the shape.</summary>
    public void Uncovered(Shape shape, double x, double y, SKColor colour)
    {
        var shift = Sunward(x, y);
        using var path = shape.Transformed(SKMatrix.CreateTranslation(shift.X, shift.Y));
        path.FillType = shape.Path.FillType == SKPathFillType.EvenOdd ? SKPathFillType.InverseEvenOdd : SKPathFillType.InverseWinding;
        fill.Color = Light.Apply(colour);
        fill.BlendMode = SKBlendMode.SrcOver;
        Canvas.DrawPath(path, fill);
    }

    void Shift(Shape shape, double x, double y, Action<Shape> draw)
    {
        var shift = Sunward(x, y);
        Canvas.Save();
        Canvas.Translate(shift.X, shift.Y);
        draw(shape);
        Canvas.Restore();
    }
}
