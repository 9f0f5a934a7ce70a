/*
 * Gives scene classes a common set of shapes, paints, faces and lights on top of one Pen. A
 * derived scene builds a Shape, for example with Box or Drips, and passes it to Part, Bit or
 * Plane, which put it on the canvas. Many shapes roll a fresh seed from the pen's dice, so adding
 * or moving one changes those that follow. Lamp only notes a light while the scene is being drawn;
 * Illuminate must come after that, darkens what is there and lets the noted lamps shine.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The shapes, paints and lights that the scenes of the legendary dungeon are made of. One instance paints one picture.</summary>
abstract class Stagecraft
{
    protected static readonly SKColor White = Hex(0xFFFBF0), Cream = Hex(0xF6E6C0), Bone = Hex(0xE8DCC0), Pitch = Hex(0x241830), Throat = Hex(0x5A1626);
    protected static readonly SKColor Red = Hex(0xD8403A), Orange = Hex(0xF08A2C), Yellow = Hex(0xF8CC48), Green = Hex(0x58A848), Teal = Hex(0x35A8A0);
    protected static readonly SKColor Blue = Hex(0x4284D0), Violet = Hex(0x8A52C0), Pink = Hex(0xF48CB0), Skin = Hex(0xF0B88C), Glass = Hex(0xBFE8EC);
    protected static readonly SKColor Timber = Hex(0x94602F), Rope = Hex(0xD2B078), Lamplight = Hex(0xFFC468);
    /// <summary>
    /// Static fields are set in the order of the text, so this list must stay below the colours it
    /// takes.
    /// </summary>
    protected static readonly SKColor[] Gaudy = [Red, Yellow, Teal, Pink, Blue, Green, Orange];
    protected static readonly Material Brass = Material.Metal(Gold), Steel = Material.Metal(0xA4B0C2), Iron = Material.Metal(0x5E5C74);

    /// <summary>
    /// Places are kept in the coordinates that held when the instance was made, whatever At was in
    /// force when the lamp was set. The radius is kept as given, without the scale of such an At.
    /// The list is never emptied, which suits one instance for one picture.
    /// </summary>
    readonly List<(SKPoint Place, double Radius, SKColor Colour)> lamps = [];
    readonly SKMatrix toScene;

    /// <summary>
    /// The canvas must already have its basic position and scale here, because the matrix taken now
    /// defines the scene's coordinates for all lamps. The pen keeps the ink width set here.
    /// </summary>
    protected Stagecraft(Pen pen)
    {
        Pen = pen;
        pen.InkWidth = 5.6;
        toScene = pen.Canvas.TotalMatrix.Invert();
    }

    /// <summary>A drawing whose origin is the middle of its picture.</summary>
    public static Action<Pen, SKSizeI> Centred(Action<Pen> draw) => (pen, size) => pen.At(size.Width / 2.0, size.Height / 2.0, () => draw(pen));

    protected Pen Pen { get; }
    protected Dice Dice => Pen.Dice;
    /// <summary>
    /// Each reading rolls the dice, so two readings give two seeds. Store the value where two
    /// shapes must match.
    /// </summary>
    protected int Seed => Dice.Below(9999);

    // ---- shapes

    protected Shape Poly(params ReadOnlySpan<Corner> corners) => Polygon(Seed, 1.6, corners);

    /// <summary>
    /// The third value of a corner bows an edge, as in Taper, and is 0 here for straight sides; the
    /// fourth rounds the corner.
    /// </summary>
    protected Shape Box(double left, double top, double right, double bottom, double radius = 9) =>
        Poly((left, top, 0, radius), (right, top, 0, radius), (right, bottom, 0, radius), (left, bottom, 0, radius));

    /// <summary>Upright around x = 0, with one half width at the top and another at the bottom.</summary>
    protected Shape Taper(double top, double topHalf, double bottom, double bottomHalf, double bow = 0) =>
        Poly((-topHalf, top), (topHalf, top, -bow), (bottomHalf, bottom, -bottomHalf * .1), (-bottomHalf, bottom, -bow));

    /// <summary>
    /// A radiusY of 0 or less means a circle.
    /// </summary>
    protected Shape Disc(double x, double y, double radiusX, double radiusY = 0) => Blob(x, y, radiusX, radiusY > 0 ? radiusY : radiusX, Seed, .012);

    /// <summary>
    /// Corners alternate between the outer and the inner radius, 180 / points degrees apart, and
    /// the first points straight up. Five points make ten corners, 36 degrees apart: outer at -90,
    /// inner at -54, and so on.
    /// </summary>
    protected static Shape Spiked(double x, double y, double radius, int points, double inner) =>
        Smooth([.. Enumerable.Range(0, points * 2).Select(i =>
            Around(x, y, i % 2 == 0 ? radius : radius * inner, i * 180.0 / points - 90) with { Sharp = true })]);

    /// <summary>
    /// As y grows downwards, degrees run clockwise from the right, and -90 is up.
    /// </summary>
    protected static Knot Around(double x, double y, double radius, double degrees) => new(x + radius * Figure.Cos(degrees), y + radius * Figure.Sin(degrees));

    protected static IEnumerable<Knot> Circle(double x, double y, double radius, int count) =>
        Enumerable.Range(0, count).Select(i => Around(x, y, radius, i * 360.0 / count));

    /// <summary>A band whose lower edge runs down in drops, or in points: icing, chocolate, snow, icicles.</summary>
    protected Shape Drips(double left, double top, double right, double bottom, double length, double spacing = 60, bool pointed = false)
    {
        // Three sides come first and end at the lower right corner. The drips are therefore added
        // from right to left, or the outline would cross itself.
        List<Knot> edge = [Sharp(left, bottom), Sharp(left, top), Sharp(right, top), Sharp(right, bottom)];
        // The spacing is only a wish: a width of 500 at 60 gives 8 drips with a step of 62.5, so
        // they fill the edge exactly. A narrow band still gets one.
        int count = Math.Max(1, (int)((right - left) / spacing));
        double step = (right - left) / count;
        for (int i = 0; i < count; i++)
        {
            double x = right - i * step;
            double tip = bottom + length * Dice.Between(.2, 1);
            // Points need one sharp tip in the middle of the step; drops get two soft knots at the
            // same depth, which makes a round end.
            if (pointed) edge.AddRange([Sharp(x - step * .2, bottom), Sharp(x - step * .5, tip), Sharp(x - step * .8, bottom)]);
            else edge.AddRange([(x - step * .16, bottom), (x - step * .36, tip), (x - step * .64, tip), (x - step * .84, bottom)]);
        }
        // The second value counts the band without its drips, and at most 60: a band 40 high gives
        // 40, one 200 high gives 60.
        return new Shape(Smooth([.. edge]).Path, Math.Min(60, bottom - top));
    }

    // ---- paints

    protected void Part(Shape shape, Material material, Action? pattern = null) => Pen.Part(shape, material, pattern);

    /// <summary>A small part with a thin line and no shadow.</summary>
    protected void Bit(Shape shape, Material material) => Pen.Part(shape, material, ink: 3.6, cast: 0);

    /// <summary>A large plane: ink and one colour, without the cost of shading.</summary>
    protected void Plane(Shape shape, SKColor colour, Action? pattern = null)
    {
        // Ink goes first, so the colour covers what falls inside the shape. The pattern comes last
        // and is clipped, which keeps it off the outer line.
        Pen.Ink(shape, 5);
        Fill(shape, colour);
        if (pattern != null) Pen.Clip(shape, pattern);
    }

    protected void Fill(Shape shape, SKColor colour) => Pen.Fill(shape, colour);
    protected void Dot(double x, double y, double radius, SKColor colour) => Pen.Dot(x, y, radius, radius, colour);
    protected void Line(double width, params ReadOnlySpan<Knot> points) => Pen.Line(width, points);
    protected void Line(SKColor colour, double width, params ReadOnlySpan<Knot> points) => Pen.Line(colour, width, points);
    /// <summary>
    /// The outer width is 8 more than the inner, which leaves 4 of outline on either side.
    /// </summary>
    protected void Cord(SKColor colour, double width, params ReadOnlySpan<Knot> points) => Pen.Cord(width + 8, width, colour, points);
    protected void At(double x, double y, Action draw) => Pen.At(x, y, draw);
    protected void Shadow(double x, double y, double half) => Pen.GroundShadow(x + half * .12, y, half * 1.45, half * .3, .85);
    protected static Material Glossy(SKColor colour) => Material.Shiny(colour);

    /// <summary>Turned and resized, with lines of nearly the same width.</summary>
    protected void At(double x, double y, double turn, double scale, Action draw)
    {
        double width = Pen.InkWidth;
        // The canvas scales lines as well, so this makes up for half of the change: at scale .25
        // the width is doubled and comes out at half, not a quarter. The scale must be above 0.
        // Nested calls start from the width already adjusted, and the old one is put back
        // afterwards.
        Pen.InkWidth = width / Math.Sqrt(scale);
        Pen.At(x, y, turn, scale, scale, draw);
        Pen.InkWidth = width;
    }

    /// <summary>A small thing of the common stock that belongs to a figure, whose picture must have room for it.</summary>
    protected void Carried(Action<Pen> thing, double x, double y, double size, double turn = 0)
    {
        (Pen as Figure)?.Cover(Oval(x, y, size * .56, size * .56));
        // A pen that is no Figure skips the step above and only paints. The circle reserved there
        // is a little more than half the size, around the same middle.
        Pen.Thing(thing, x, y, size, turn);
    }

    /// <summary>A striped part; without a turn the stripes stand upright.</summary>
    protected void Striped(Shape shape, Material ground, SKColor stripe, double width, double turn = 0) => Part(shape, ground, () =>
    {
        // Half of width plus height is never less than half the diagonal, so the stripes cover the
        // shape at any turn. For 300 by 100 that is 200 against 158.
        double reach = (shape.Bounds.Width + shape.Bounds.Height) / 2;
        int count = (int)(reach / width / 2) + 1;
        Pen.At(shape.MiddleX, shape.MiddleY, turn, 1, 1, () =>
        {
            // Stripe and gap are equally wide, and stripe 0 lies centred on the shape's middle.
            for (int i = -count; i <= count; i++) Pen.Box((i * 2 - .5) * width, -reach, width, reach * 2, stripe);
        });
    });

    /// <summary>A glass vessel: what it holds lies behind the gleam.</summary>
    protected void Vessel(Shape shape, SKColor tint, Action contents) => Plane(shape, tint, () =>
    {
        var bounds = shape.Bounds;
        // The contents come first, so shade, edge and gleam lie over them as glass would. All of
        // it is Plane's pattern and stays inside the outline.
        contents();
        Pen.Uncovered(shape, -bounds.Width * .1, -bounds.Width * .08, tint.Darker(.5).Fade(.35));
        Pen.Stroke(shape, 9, White.Fade(.45));
        Line(White.Fade(.8), bounds.Width * .055, Inside(.15, .5), Inside(.18, .3), Inside(.32, .15));

        // Shares of the bounds, from the upper left: in a vessel of 200 by 400, (.15, .5) is 30 to
        // the right and 200 down.
        Knot Inside(double u, double v) => new(bounds.Left + bounds.Width * u, bounds.Top + bounds.Height * v);
    });

    /// <param name="look">Where the pupil sits, from -1 to 1.</param>
    /// <param name="shut">How far the lid has come down, from 0 to 1.</param>
    /// <param name="slant">The lid's turn.</param>
    protected void Eye(double x, double y, double radius, Knot look, double shut = 0, SKColor lid = default, double slant = 0, SKColor? iris = null)
    {
        Plane(Disc(x, y, radius, radius * 1.08), White, () => Pen.At(x, y, slant, 1, 1, () =>
        {
            // At radius 40 a look of 1 moves the pupil by 18; with its own 14.4 it ends at 32.4
            // and stays in the white. The slant turns this direction too, not only the lid.
            var pupil = look * (radius * .45);
            Pen.Dot(radius * .25, radius * 1.15, radius, radius * .5, Rim.Fade(.5));
            if (iris is { } colour) Dot(pupil.X, pupil.Y, radius * .58, colour);
            Dot(pupil.X, pupil.Y, radius * .36, Pitch);
            Dot(pupil.X - radius * .14, pupil.Y - radius * .14, radius * .12, White);
            if (shut <= 0) return;
            // The lid's lower edge is at radius * (2 * shut - 1): the middle for .5, the full
            // radius below it for 1. The ink box is 5 longer and leaves a line under the lid. Both
            // come last to cover the pupil.
            Pen.Box(-radius * 2, -radius * 2, radius * 4, radius * (1 + shut * 2) + 5, Ink);
            Pen.Box(-radius * 2, -radius * 2, radius * 4, radius * (1 + shut * 2), lid);
        }));
    }

    /// <param name="frown">Above 0 cross, below 0 worried.</param>
    protected void Eyes(double x, double y, double radius, Knot look, double shut = 0, SKColor lid = default, double frown = 0, SKColor? iris = null)
    {
        // Middles 1.2 radii from x leave a gap of .4 radius. The slant changes sign with the side,
        // so a frown lowers both inner ends.
        foreach (int side in Sides) Eye(x + side * radius * 1.2, y, radius, look, shut, lid, -side * frown, iris);
    }

    /// <summary>An open mouth with a tongue and a row of upper teeth.</summary>
    protected void Mouth(Shape shape, int teeth = 0) => Plane(shape, Throat, () =>
    {
        var bounds = shape.Bounds;
        // The tongue is centred on the lower edge, so the clip leaves only its upper part.
        Pen.Dot(bounds.MidX, bounds.Bottom, bounds.Width * .32, bounds.Height * .34, Pink.Darker(.15));
        // Teeth begin 10 above the mouth, which puts their rounded upper corners outside the clip.
        // With 0 teeth the loop, and so the division, never runs.
        for (int i = 0; i < teeth; i++)
            Bit(RoundBox(bounds.Left + bounds.Width * i / teeth, bounds.Top - 10, bounds.Width / teeth, bounds.Height * .36 + 10, 7), White);
    });

    protected void Chain(Knot from, Knot to, double link = 30)
    {
        var way = to - from;
        // A way of 100 with links of 30 gives 3 steps of 33.3 and so 4 links, one on each end.
        // Where both ends meet, the minimum of 1 avoids a division by 0.
        int count = Math.Max(1, (int)(way.Length / link));
        double turn = Math.Atan2(way.Y, way.X) * 180 / Math.PI;
        var colour = Steel.Colour.Darker(.25);
        // Even links are rings seen flat, odd ones bars seen from the side. All rings come first,
        // so that each bar lies over both its neighbours.
        foreach (int i in Enumerable.Range(0, count + 1).OrderBy(i => i % 2))
        {
            var place = from + way * (i / (double)count);
            var ring = i % 2 == 0 ? RoundBox(-link * .66, -link * .3, link * 1.32, link * .6, link * .3).Path : Curve(false, (-link * .6, 0), (link * .6, 0));
            Pen.At(place.X, place.Y, turn, 1, 1, () => Pen.Cord(ring, link * .2 + 7, link * .2, i % 2 == 0 ? colour : colour.Lighter(.3)));
        }
    }

    /// <summary>Courses of stones with lit upper edges; a share below 1 leaves loose clumps.</summary>
    protected void Courses(SKRect area, double width, double height, SKColor colour, double share = 1)
    {
        SKColor[] tones = [colour, colour, colour.Light(.3), colour.Shade(.3)];
        // A row that would start within the last unit is left out, so a rounding error adds no
        // extra course.
        for (int row = 0; area.Top + row * height < area.Bottom - 1; row++)
        {
            // Every second row starts half a stone to the left, outside the area, and the last
            // stone may pass the right edge. Clip where the edges must be straight.
            for (double left = area.Left - row % 2 * width / 2; left < area.Right; left += width)
            {
                // Two rows share one line of noise, so gaps come in clumps and not as single
                // stones. With noise 0 the value is about .5, which a share of .4 mostly drops. A
                // share of 1 drops nothing but still rolls the dice.
                if (Dice.Noise(row / 2 + 3, left / 330) * .5 + .5 + Dice.Swing(.12) > share && share < 1) continue;
                double top = area.Top + row * height;
                var tone = Dice.Pick<SKColor>(tones);
                // The darker stone below is larger than its face: for 120 by 60 it is 114 by 57
                // against 108 by 48, which leaves a shaded edge at the right and below.
                Fill(Box(left + 3, top + 3, left + width - 3, top + height, 14), tone.Shade(.9));
                Fill(Box(left + 3, top + 3, left + width - 9, top + height - 9, 14), tone);
                Fill(Brush(7, (left + 14, top + 12), (left + width * .7, top + 10)), tone.Light(.9));
            }
        }
    }

    // ---- light

    /// <summary>Something that shines here; it takes effect in <see cref="Illuminate"/>.</summary>
    protected void Lamp(double x, double y, double radius, SKColor colour) =>
        lamps.Add((toScene.MapPoint(Pen.Canvas.TotalMatrix.MapPoint(new Knot(x, y))), radius, colour));

    /// <summary>Multiplies the picture with a small map of its light: the gloom, the main lights and every lamp. Then the lamps bloom.</summary>
    protected void Illuminate(SKRect scene, SKColor gloom, Action<Pen> mainLights)
    {
        // Light is soft, so one pixel for 12 units is enough: 1200 by 600 needs a map of 100 by
        // 50. The scene must measure at least 12 each way.
        const float Coarseness = 12;
        using var surface = SKSurface.Create(new SKImageInfo((int)(scene.Width / Coarseness), (int)(scene.Height / Coarseness)));
        surface.Canvas.Clear(gloom);
        // Scaling before moving lets the move count in scene units, so mainLights and the lamps
        // can use the scene's own coordinates.
        surface.Canvas.Scale(1 / Coarseness);
        surface.Canvas.Translate(-scene.Left, -scene.Top);
        var light = new Pen(surface.Canvas);
        mainLights(light);
        foreach (var (place, radius, colour) in lamps) light.Glow(place.X, place.Y, radius * 2, colour.Fade(.8));
        using var map = surface.Snapshot();
        using var multiply = new SKPaint { BlendMode = SKBlendMode.Modulate };
        // Multiplying keeps the picture where the map is white and darkens it elsewhere. Call this
        // outside any At, as the lamps' places are in scene coordinates; what is painted
        // afterwards keeps its full brightness.
        Pen.Canvas.DrawImage(map, scene, new SKSamplingOptions(SKFilterMode.Linear), multiply);
        // The bloom follows the multiplication, or the gloom would dim it. It has half the radius
        // that the lamp has on the map.
        foreach (var (place, radius, colour) in lamps) Pen.Glow(place.X, place.Y, radius, colour.Fade(.3));
    }
}
