/*
 * Paints signs and marks, such as a letter, a gear, a tick or a lock, each in one static method
 * that takes a Pen. Shapes are laid down from back to front, so the order of calls decides what
 * covers what. Where a shape is joined from two bars or painted in two strokes, the dark ink goes
 * first and the colour over it, which leaves the ink as an edge. Nothing is kept between calls.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Letters, signs and marks of the controls.</summary>
partial class Things
{
    public static void Letter(Pen pen)
    {
        pen.Cel(Cut(.8, (-44, -28), (44, -28), (44, 30), (-44, 30)), Paper, 5, 7);
        pen.Stroke(Curve(false, (-41, 28), (-10, 0)), 3.4, Hex(0xA88C5C));
        pen.Stroke(Curve(false, (41, 28), (10, 0)), 3.4, Hex(0xA88C5C));
        // The flap hides the inner ends of the two fold lines, and the seal after it hides the
        // flap's own tip at y = 9.
        pen.Cel(Cut(.8, (-43, -27), (43, -27), (6, 9, 0, 12), (-6, 9, 0, 12)), Hex(0xFBF0D2), 3.8, 4);
        pen.Cel(Blob(0, 6, 13, 12.5, 6, .07), Hex(0xC23B2C), 4, 4);
        pen.Spark(0, 6, 8, Hex(0xF59A7E));
    }

    public static void Scroll(Pen pen)
    {
        pen.Cel(Cut(1, (-28, -32), (28, -32), (26, 34), (-30, 34)), Paper, 5, 6);
        // The lines stand 11 apart, from y = -14 to 19. The last one stops at x = 0, like the end
        // of a paragraph.
        for (int i = 0; i < 4; i++) pen.Stroke(Curve(false, (-18, -14 + i * 11), (i == 3 ? 0 : 17, -14 + i * 11)), 3.6, Hex(0x9A7B4B));
        foreach (int s in Sides) pen.Cel(RoundBox(-37, s * 36 - 8, 74, 16, 8), Hex(0xE0C891), 5, 4);
        pen.Cel(Blob(16, 24, 10, 10, 3, .08), Brick, 4, 3);
    }

    public static void Quill(Pen pen)
    {
        pen.Cel(Smooth((-30, 44), (-22, 8), (4, -28), (40, -46), (36, -10), (12, 16), (-16, 32)), Hex(0xF4EAD6), 5, 7);
        pen.Stroke(Curve(false, (-34, 48), (0, 4), (34, -40)), 4, Hex(0xA68A5C));
    }

    public static void Chat(Pen pen)
    {
        pen.Cel(Smooth((-42, -8), (-30, -32), (0, -38), (30, -32), (42, -8), (30, 16), (4, 22), (-16, 40), (-14, 20), (-32, 14)), Paper, 5, 7);
        for (int i = -1; i <= 1; i++) pen.Dot(i * 17, -8, 5, 5, Hex(0x8A6337));
    }

    public static void Star(Pen pen) => pen.Star(46, Gold, 5);

    public static void Experience(Pen pen)
    {
        pen.Star(48, Hex(0x4FA9D8), 5);
        pen.Text("XP", 0, 11, 30, SKColors.White, outline: 3.5);
    }

    public static void Bolt(Pen pen) => pen.Cel(Cut(.5, (8, -48, 0, 2), (-28, 6, 0, 3), (-4, 6, 0, 2), (-12, 48, 0, 2), (28, -10, 0, 3), (4, -10, 0, 2), (20, -44, 0, 2)), Gold, 5, 5);

    public static void Clock(Pen pen)
    {
        pen.Cel(Blob(0, 0, 42, 42, 1, .01), Gold, 5, 6);
        pen.Cel(Blob(0, 0, 32, 32, 1, .01), Hex(0xFBF1D6), 3, 4);
        pen.Stroke(Curve(false, (0, 0), (0, -20)), 6, Ink);
        // This hand is about 16 long against 20 for the upright one, so the clock shows four.
        pen.Stroke(Curve(false, (0, 0), (14, 8)), 6, Ink);
    }

    public static void Gear(Pen pen)
    {
        const int Teeth = 8;
        var corners = new List<Corner>();
        for (int i = 0; i < Teeth; i++)
        {
            double angle = i * Math.Tau / Teeth;
            // Four corners per tooth, in rising angle, which keeps the outline from crossing
            // itself. A tooth takes .60 radians of the .785 that eight teeth allow, so ten teeth
            // would still fit and eleven would overlap.
            foreach (var (shift, radius) in new[] { (-.30, 30), (-.17, 44), (.17, 44), (.30, 30) })
                corners.Add((Math.Cos(angle + shift) * radius, Math.Sin(angle + shift) * radius, 0, 4));
        }
        pen.Cel(Polygon(2, .5, [.. corners]), Hex(0xA7B3C4), 5, 7);
        pen.Ink(Blob(0, 0, 12, 12, 1, .01), 2.5);
        pen.Fill(Blob(0, 0, 12, 12, 1, .01), Hex(0x4C586C));
    }

    public static void Cross(Pen pen)
    {
        var bar = RoundBox(-9, -42, 18, 84, 8);
        // The bar is centred on (0, 0), so both turns keep its middle in place. Joining the two
        // into one shape lets a single ink line run around the whole cross.
        var cross = bar.Moved(0, 0, 45) + bar.Moved(0, 0, -45);
        pen.Ink(cross, 5);
        pen.Fill(cross, Hex(0xFFE9C2));
    }

    public static void Plus(Pen pen)
    {
        var cross = RoundBox(-9, -38, 18, 76, 7) + RoundBox(-38, -9, 76, 18, 7);
        pen.Ink(cross, 5);
        pen.Fill(cross, Cream);
    }

    public static void Arrow(Pen pen) => pen.Cel(Cut(.6, (-30, -14, 0, 4), (2, -14, 0, 3), (2, -36, 0, 4), (42, 0, 0, 5), (2, 36, 0, 4), (2, 14, 0, 3), (-30, 14, 0, 4)), Cream, 5, 4);

    public static void ArrowDown(Pen pen) => pen.Cel(Cut(.6, (-34, -16, 0, 6), (0, -6, 0, 10), (34, -16, 0, 6), (0, 32, 0, 7)), Cream, 5, 4);

    public static void Check(Pen pen)
    {
        var path = new SKPathBuilder();
        path.MoveTo(-32, 2);
        path.LineTo(-10, 26);
        path.LineTo(34, -28);
        using var tick = path.Detach();
        // The ink is moved by (2, 4), so its edge is thicker below and to the right, like a
        // shadow. Centred, 28 against 17 would leave 5.5 on both sides.
        pen.At(2, 4, () => pen.Stroke(tick, 28, Ink));
        pen.Stroke(tick, 17, Hex(0x8CCB4A));
    }

    public static void Lock(Pen pen)
    {
        // Both ends lie at y = -6, behind the body's top edge at -8, so the shackle looks closed.
        var c = Curve(false, (-18, -6), (-18, -28), (0, -42), (18, -28), (18, -6));
        pen.Cord(c, 18, 9, Steel);
        pen.Cel(RoundBox(-30, -8, 60, 48, 9), Gold, 5, 7);
        pen.Dot(0, 10, 6, 6, Ink);
        pen.Box(-3, 10, 6, 16, Ink);
    }

    /// <summary>Stands where a picture should be.</summary>
    public static void Unknown(Pen pen)
    {
        pen.Cel(Cut(1, (-38, -40, 0, 8), (38, -42, 0, 8), (40, 40, 0, 8), (-40, 42, 0, 8)), Paper, 5, 6);
        pen.Text("?", 0, 24, 68, Hex(0xA87C48));
    }
}
