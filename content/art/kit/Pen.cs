/*
 * Puts shapes on a canvas with two paints that all the drawing methods reuse. Fill, Stroke, Dot
 * and Box pass their colour through the current light table and set the paint just before drawing;
 * Gradient does the same for its whole list of colours. Shader effects go through FillWith, which
 * lends the shader to the fill paint and clears it afterwards. At and Clip save the canvas state,
 * run a callback and restore it, so places and clips nest.
 */
namespace KestroGames.Content;

/// <summary>
/// Draws shapes on a canvas: plain fills and lines, gradients, glows, and the cel recipes. The light comes from the picture's
/// upper left, however the drawing is turned or mirrored. Colours pass the light table; glows do not.
/// </summary>
public partial class Pen(SKCanvas canvas, Dice? dice = null)
{
    /// <summary>
    /// Shared by every fill. Between calls it must hold no shader and no mask filter, because the
    /// plain fills set only colour and blend mode.
    /// </summary>
    readonly SKPaint fill = new() { IsAntialias = true };
    readonly SKPaint line = new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
    };

    public SKCanvas Canvas { get; protected set; } = canvas;
    public Dice Dice { get; } = dice ?? new Dice(1);
    public LightTable Light { get; set; } = LightTable.Day;

    /// <summary>Below 1 for parts painted larger than the box they were designed for, so that lines stay between 3 and 7 pixels.</summary>
    public double InkScale { get; set; } = 1;

    /// <summary>Whether the drawing is mirrored at the moment; houses then show their other side to the light.</summary>
    public bool IsMirrored
    {
        get
        {
            var matrix = Canvas.TotalMatrix;
            // The determinant is negative when one axis is flipped. Flipping both is a half turn,
            // not a mirror, and gives a positive value.
            return matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY < 0;
        }
    }

    // ---- places

    public void At(double x, double y, Action draw) => At(x, y, 0, 1, 1, draw);

    /// <summary>
    /// The drawing is scaled along its own axes first, then turned by degrees, then moved to the
    /// point, since canvas transforms apply in reverse order of the calls.
    /// </summary>
    public void At(double x, double y, double turn, double scaleX, double scaleY, Action draw)
    {
        Canvas.Save();
        Canvas.Translate((float)x, (float)y);
        if (turn != 0) Canvas.RotateDegrees((float)turn);
        Canvas.Scale((float)scaleX, (float)scaleY);
        draw();
        Canvas.Restore();
    }

    public void Clip(Shape shape, Action draw)
    {
        Canvas.Save();
        Canvas.ClipPath(shape.Path, SKClipOperation.Intersect, true);
        draw();
        Canvas.Restore();
    }

    /// <summary>Draws without the light table: windows, lamps, signs at night.</summary>
    public void Unlit(Action draw)
    {
        // Keeps the previous table, so calls can nest. Day works as the neutral table because it
        // returns colours unchanged.
        var light = Light;
        Light = LightTable.Day;
        draw();
        Light = light;
    }

    // ---- fills and lines

    public void Fill(Shape shape, SKColor colour, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        fill.Color = Light.Apply(colour);
        fill.BlendMode = blend;
        Canvas.DrawPath(shape.Path, fill);
    }

    public void Dot(double x, double y, double radiusX, double radiusY, SKColor colour)
    {
        fill.Color = Light.Apply(colour);
        fill.BlendMode = SKBlendMode.SrcOver;
        Canvas.DrawOval((float)x, (float)y, (float)radiusX, (float)radiusY, fill);
    }

    public void Box(double x, double y, double width, double height, SKColor colour)
    {
        fill.Color = Light.Apply(colour);
        fill.BlendMode = SKBlendMode.SrcOver;
        Canvas.DrawRect((float)x, (float)y, (float)width, (float)height, fill);
    }

    public void Blur(Shape shape, SKColor colour, double radius, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        // The radius is handed over as the blur's sigma, so the softness reaches visibly further
        // than this number.
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, (float)radius);
        fill.MaskFilter = filter;
        Fill(shape, colour, blend);
        // The filter is disposed on leaving, and later fills would otherwise be blurred too.
        fill.MaskFilter = null;
    }

    public void Stroke(SKPath path, double width, SKColor colour, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        line.Color = Light.Apply(colour);
        line.StrokeWidth = (float)width;
        line.BlendMode = blend;
        Canvas.DrawPath(path, line);
    }

    public void Stroke(Shape shape, double width, SKColor colour) => Stroke(shape.Path, width, colour);

    /// <summary>An ink line that swells and tapers like one of a brush pen.</summary>
    public void Line(double width, params ReadOnlySpan<Knot> points) => Line(Tone.Ink, width, points);

    /// <summary>
    /// Needs at least one point. Two extra beads, one beyond each end, form the tapered tips.
    /// </summary>
    public void Line(SKColor colour, double width, params ReadOnlySpan<Knot> points)
    {
        int count = points.Length;
        Span<Bead> beads = stackalloc Bead[count + 2];
        for (int i = 0; i < count; i++)
        {
            // A single point counts as the middle, which avoids dividing 0 by 0.
            double t = count == 1 ? .5 : i / (count - 1.0);
            // For width 10 the third value is about 3.1 at the first and last point and 6 halfway.
            beads[i + 1] = (points[i].X, points[i].Y, width * .5 * (.45 + .75 * Math.Sin(Math.PI * Math.Clamp(t * .86 + .07, 0, 1))));
        }
        beads[0] = Tip(points[0], points[Math.Min(1, count - 1)]);
        beads[^1] = Tip(points[^1], points[Math.Max(0, count - 2)]);
        Fill(Forms.Tube(beads), colour);

        Bead Tip(Knot end, Knot inner)
        {
            var away = end - inner;
            // Puts the tip about .8 of the width beyond the end. The .01 keeps a lone point from
            // dividing by zero; its tips then fall on the point itself.
            double reach = width * .8 / (away.Length + .01);
            return (end.X + away.X * reach, end.Y + away.Y * reach, .3);
        }
    }

    // ---- gradients and light

    const float Wide = 800;

    public void Gradient(Shape shape, SKPoint from, SKPoint to, params SKColor[] colours) => Gradient(shape, from, to, colours, null);

    public void Gradient(Shape shape, SKPoint from, SKPoint to, SKColor[] colours, float[]? stops, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        // The conversion makes a new array, so the caller's colours stay as they are, and both
        // branches below receive colours that have already passed the table.
        colours = Array.ConvertAll(colours, Light.Apply);
        // Rows of one colour are only right when the gradient runs straight up or down on the
        // picture, hence equal X and no skew, which also rules out quarter turns. The row paint
        // knows no other blend mode.
        if (from.X == to.X && shape.Bounds.Width > Wide && blend == SKBlendMode.SrcOver && Array.TrueForAll(colours, colour => colour.Alpha == 255) && Canvas.TotalMatrix is { SkewX: 0, SkewY: 0 })
        {
            FillRows(shape, from.Y, to.Y, colours, stops);
            return;
        }
        using var shader = SKShader.CreateLinearGradient(from, to, colours, stops, SKShaderTileMode.Clamp);
        FillWith(shader, blend, () => Canvas.DrawPath(shape.Path, fill));
    }

    /// <summary>Land and sky: each row of pixels has one colour, and is filled many times faster than a gradient is worked out.</summary>
    void FillRows(Shape shape, float from, float to, SKColor[] colours, float[]? stops)
    {
        Canvas.Save();
        Canvas.ClipPath(shape.Path, SKClipOperation.Intersect, true);
        // Taken after clipping, so rows outside the visible part of the shape cost nothing.
        var view = Canvas.LocalClipBounds;
        // The height of one pixel in local units: at a scale of 2 it is .5. The absolute value
        // keeps the loop moving downwards when the drawing is flipped.
        float row = 1 / Math.Abs(Canvas.TotalMatrix.ScaleY);
        // Not antialiased, so neighbouring rows meet without blended seams; the clip smooths the
        // shape's edge.
        using var plain = new SKPaint();
        for (float top = view.Top, next; top < view.Bottom; top = next)
        {
            var colour = At(top);
            // Following rows of the same colour join into one rectangle, which saves draw calls on
            // slow gradients.
            for (next = top + row; next < view.Bottom && At(next) == colour;) next += row;
            plain.Color = colour;
            Canvas.DrawRect(view.Left, top, view.Width, next - top, plain);
        }
        Canvas.Restore();

        SKColor At(float y)
        {
            // The colour is taken at the middle of the row and held at the end colours outside the
            // range.
            float place = Math.Clamp((y + row / 2 - from) / (to - from), 0, 1);
            // Stopping at the last but one colour keeps i + 1 valid, so at least two colours are
            // needed. With three evenly spaced ones, place .6 gives i = 1 and a share of (.6 - .5)
            // / .5 = .2.
            int i = 0;
            while (i < colours.Length - 2 && place > Stop(i + 1)) i++;
            return colours[i].Mix(colours[i + 1], (place - Stop(i)) / (Stop(i + 1) - Stop(i)));
        }

        // Without stops the colours are spread evenly: 0, .5 and 1 for three.
        float Stop(int i) => stops?[i] ?? i / (colours.Length - 1f);
    }

    /// <summary>From the shape's top to its bottom.</summary>
    public void GradientDown(Shape shape, params SKColor[] colours) =>
        Gradient(shape, new SKPoint(shape.Bounds.MidX, shape.Bounds.Top), new SKPoint(shape.Bounds.MidX, shape.Bounds.Bottom), colours);

    /// <summary>A soft round light; a shadow when not added.</summary>
    public void Glow(double x, double y, double radius, SKColor colour, double flatness = 1, SKBlendMode blend = SKBlendMode.Plus)
    {
        // The alpha falls quickly at first and then slowly to 0, so the rim shows no edge. The
        // light table is not applied here.
        SKColor[] colours = [colour, colour.WithAlpha((byte)(colour.Alpha * .45)), colour.WithAlpha((byte)(colour.Alpha * .13)), colour.WithAlpha(0)];
        using var shader = SKShader.CreateRadialGradient(SKPoint.Empty, (float)radius, colours, [0, .35f, .68f, 1], SKShaderTileMode.Clamp);
        // The circle is squashed by the canvas scale, so the gradient flattens along with it.
        At(x, y, 0, 1, flatness, () => FillWith(shader, blend, () => Canvas.DrawCircle(0, 0, (float)radius, fill)));
    }

    /// <summary>
    /// Passes SrcOver, because the default Plus could only brighten. The radius ratio becomes the
    /// flatness, so radiusX must not be 0.
    /// </summary>
    public void GroundShadow(double x, double y, double radiusX, double radiusY, double strength = .42) =>
        Glow(x, y, radiusX, Tone.Hex(0x1A1030).Fade(strength * (Light.IsNight ? 1.1 : 1)), radiusY / radiusX, SKBlendMode.SrcOver);

    /// <summary>A fan of light with soft edges: nested wedges, each adding a little. Angles in radians.</summary>
    public void Shaft(double x, double y, double fromAngle, double toAngle, double length, SKColor colour, double strength, double sourceWidth = 0)
    {
        const int Wedges = 6;
        double middle = (fromAngle + toAngle) / 2;
        SKColor[] colours = [colour.Fade(strength / 5), colour.Fade(strength / 7), colour.Fade(0)];
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)x, (float)y), (float)length, colours, [0, .5f, 1], SKShaderTileMode.Clamp);
        for (int i = 0; i < Wedges; i++)
        {
            // Runs from 1 for the widest wedge to about .29 for the sixth. All six overlap along
            // the middle and only one reaches the outer edge, which makes the sides soft.
            double narrow = 1 - i / 12.0 * 1.7;
            double half = (toAngle - fromAngle) / 2 * narrow;
            double source = sourceWidth * narrow / 2;
            var wedge = new SKPathBuilder();
            // The source is a short line across the beam's middle direction. Its two ends come
            // first and last, each on the side of its own outer corner, so the wedge does not
            // cross itself.
            wedge.MoveTo(new Knot(x + Math.Sin(middle) * source, y - Math.Cos(middle) * source));
            wedge.LineTo(new Knot(x + Math.Cos(middle - half) * length, y + Math.Sin(middle - half) * length));
            wedge.LineTo(new Knot(x + Math.Cos(middle + half) * length, y + Math.Sin(middle + half) * length));
            wedge.LineTo(new Knot(x - Math.Sin(middle) * source, y + Math.Cos(middle) * source));
            wedge.Close();
            using var path = wedge.Detach();
            FillWith(shader, SKBlendMode.Plus, () => Canvas.DrawPath(path, fill));
        }
    }

    /// <summary>
    /// The callback must draw with the fill paint, and at once, since callers dispose the shader on
    /// return.
    /// </summary>
    protected void FillWith(SKShader shader, SKBlendMode blend, Action draw)
    {
        fill.Shader = shader;
        // The paint's alpha multiplies the shader's, so a translucent colour left by an earlier
        // fill would weaken the gradient.
        fill.Color = SKColors.White;
        fill.BlendMode = blend;
        draw();
        fill.Shader = null;
        fill.BlendMode = SKBlendMode.SrcOver;
    }
}
