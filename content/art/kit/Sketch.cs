/*
 * Gives drawing code a short vocabulary by forwarding calls for shapes, materials, painting and
 * placement to the figure passed to the constructor. The sketch keeps no drawing state of its own:
 * ink width is read from and written to the figure, so sketches built on the same figure share it.
 * Derived classes typically build a shape, then hand it to a painting call, optionally inside a
 * callback that places or clips it. Only a few helpers add behaviour, chiefly the two-pass thread
 * and the scaling that compensates line width.
 */
namespace KestroGames.Content;

/// <summary>Something that draws itself on a figure: a creature, a head, a sword. Sketches combine freely, each with the figure's pen.</summary>
abstract class Sketch(Figure figure)
{
    /// <summary>The two sides of a figure that faces left, the hidden one first: 1 is right, -1 is left.</summary>
    protected static readonly int[] FarAndNear = [1, -1], NearAndFar = [-1, 1];

    protected Figure Figure => figure;
    /// <summary>
    /// A derived class can substitute its own dice, but that affects only code reading this
    /// property; the forwarding methods call the figure directly.
    /// </summary>
    protected virtual Dice Dice => figure.Dice;
    /// <summary>
    /// Setting this changes the figure itself, so the new width lasts beyond the current sketch
    /// until someone sets it back.
    /// </summary>
    protected double InkWidth { get => figure.InkWidth; set => figure.InkWidth = value; }

    /// <summary>
    /// Tuples convert to knots that are not sharp, so a corner among them needs this call. Knot
    /// arithmetic keeps the left operand's flag: Sharp(0, 0) + (5, 5) stays sharp, while an unsharp
    /// knot plus a sharp one does not.
    /// </summary>
    protected static Knot Sharp(double x, double y) => new(x, y, true);
    protected static double Sin(double degrees) => Figure.Sin(degrees);
    protected static double Cos(double degrees) => Figure.Cos(degrees);
    protected static Material Metal(uint colour) => Material.Metal(colour);
    protected static Material Metal(SKColor colour) => Material.Metal(colour);
    protected static Material Shiny(SKColor colour, double gloss) => Material.Shiny(colour, gloss);
    protected static Material Crystal(uint colour) => Material.Shiny(colour, 1);

    protected Shape Smooth(params ReadOnlySpan<Knot> knots) => figure.Smooth(knots);
    protected Shape Oval(double x, double y, double radiusX, double radiusY = 0, double turn = 0) => figure.Oval(x, y, radiusX, radiusY, turn);
    protected Shape Polygon(params ReadOnlySpan<Knot> knots) => figure.Polygon(knots);
    protected Shape Slab(double radius, params ReadOnlySpan<Knot> knots) => figure.Slab(radius, knots);
    protected Shape Tube(params ReadOnlySpan<Bead> beads) => figure.Tube(beads);
    protected Shape Star(double x, double y, double radius, int points = 5, double inner = .45, double turn = -90) => figure.Star(x, y, radius, points, inner, turn);
    protected Shape Scallops(Shape shape, double length, double height) => figure.Scallops(shape, length, height);
    protected Shape Tufts(Shape shape, double length, double height, double lean = .4, Func<double, double, double>? where = null, bool clumped = false) =>
        figure.Tufts(shape, length, height, lean, where, clumped);

    protected void Spikes(Shape shape, double fromAngle, double toAngle, int count, double width, double height, Material material, double lean = 0) =>
        figure.Spikes(shape, fromAngle, toAngle, count, width, height, material, lean);

    protected void Part(Shape shape, Material material, Action? pattern = null, double ink = -1, double cast = 1, double thickness = 0) =>
        figure.Part(shape, material, pattern, ink, cast, thickness);

    protected void Weld(double x, double y, double radius, SKColor colour) => figure.Weld(x, y, radius, colour);
    protected void Fill(Shape shape, SKColor colour) => figure.Fill(shape, colour);
    protected void Uncovered(Shape shape, double x, double y, SKColor colour) => figure.Uncovered(shape, x, y, colour);
    protected void Stroke(Shape shape, double width, SKColor colour) => figure.Stroke(shape, width, colour);
    protected void GradientDown(Shape shape, params SKColor[] colours) => figure.GradientDown(shape, colours);
    protected void Line(double width, params ReadOnlySpan<Knot> points) => figure.Line(width, points);
    protected void Line(SKColor colour, double width, params ReadOnlySpan<Knot> points) => figure.Line(colour, width, points);
    /// <summary>A taut thread: bowstrings, leashes.</summary>
    protected void Thread(SKColor colour, params ReadOnlySpan<Knot> points)
    {
        // The first point is read unconditionally, so an empty list throws. Points are joined by
        // straight segments, without the smoothing of a curve.
        var path = new SKPathBuilder();
        path.MoveTo(points[0]);
        foreach (var point in points[1..]) path.LineTo(point);
        using var thread = path.Detach();
        // The wide ink stroke must come first: the narrower colour then covers its middle and
        // leaves (7.5 - 3.4) / 2 = 2.05 of ink on each side.
        figure.Stroke(thread, 7.5, Tone.Ink);
        figure.Stroke(thread, 3.4, colour);
    }

    protected void Glow(double x, double y, double radius, SKColor colour) => figure.Glow(x, y, radius, colour, 1, SKBlendMode.SrcOver);

    protected void At(double x, double y, Action draw) => figure.At(x, y, draw);
    protected void At(double x, double y, double turn, double scaleX, double scaleY, Action draw) => figure.At(x, y, turn, scaleX, scaleY, draw);
    protected void Clip(Shape shape, Action draw) => figure.Clip(shape, draw);
    protected void Under(Action draw) => figure.Under(draw);

    /// <summary>Larger or smaller, with lines of nearly the same width.</summary>
    protected void Resized(double x, double y, double turn, double scale, Action draw)
    {
        // Dividing by the root makes lines grow only with the root of the scale: at scale 4 a
        // width of 6 becomes 3, which the scaling enlarges to 12 instead of 24. The scale must be
        // positive.
        double width = InkWidth;
        InkWidth = width / Math.Sqrt(scale);
        At(x, y, turn, scale, scale, draw);
        // Restores the shared width for later drawing, also discarding any change the callback
        // made to it.
        InkWidth = width;
    }
}
