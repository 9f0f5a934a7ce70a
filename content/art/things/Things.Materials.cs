/*
 * Draws small pictures of goods, food and keepsakes, one to a method, centred on the origin of the
 * frame the pen is in, with negative y at the top. A method returns nothing: its result is what it
 * leaves on the pen, where later calls cover earlier ones, so statement order is depth order.
 * Composite pictures call simpler ones inside pen.Sized or pen.At, as FruitBasket does with Apple,
 * Lemon and Plum. Apple, Lemon and Plum share Stem, while Note and Heart pass a fixed colour to
 * methods that other pictures can call with their own.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What is gathered, earned and eaten.</summary>
partial class Things
{
    public static void LuckyCoin(Pen pen)
    {
        pen.Cel(Blob(2, 2, 43, 43, 1, .012), Hex(0x2F7A4A), 5, 6);
        pen.Cel(Blob(-3, -3, 39, 39, 2, .012), Hex(0x6FC07A), 0, 7);
        pen.Stroke(Blob(-3, -3, 30, 30, 2, .012), 4, Hex(0x2F8A4A));
        pen.Sized(-3, 0, .52, () => Clover(pen));
        pen.Shine(-22, -24, 9, 4, -45);
    }

    public static void CoinPile(Pen pen)
    {
        // The list runs from the bottom of the pile upwards, so higher coins overlap lower ones;
        // an entry's place in the list decides its depth.
        foreach (var (x, y, size) in new[] { (22, 22, .52), (-24, 24, .56), (0, 12, .6), (18, -6, .54), (-12, -10, .58) }) pen.Sized(x, y, size, () => Coin(pen));
    }

    public static void MushroomBunch(Pen pen)
    {
        pen.At(-22, 14, -12, .56, .56, () => Mushroom(pen));
        pen.At(24, 16, 10, .52, .52, () => Mushroom(pen));
        pen.Sized(0, -6, .74, () => Mushroom(pen));
    }

    public static void Wooden(Pen pen)
    {
        foreach (var (x, y, seed) in new[] { (-18, 22, 1), (20, 22, 2), (1, -10, 3) }) Log(x, y, seed);

        // Draws in the log's own frame, so the numbers below ignore x and y. The cut face and its
        // two rings share one centre and one seed, which keeps them a set when the seed changes
        // from log to log.
        void Log(double x, double y, int seed) => pen.At(x, y, () =>
        {
            pen.Cel(Cut(.8, (-2, -19, 0, 8), (26, -26, 0, 8), (28, 8, 0, 10), (0, 18, 0, 8)), Hex(0x8A5730), 4.6, 6);
            pen.Cel(Blob(-3, 0, 17, 19, seed, .03), Hex(0xDFAE70), 4.6, 3);
            pen.Stroke(Blob(-3, 0, 10, 11.5, seed, .04), 2.6, Hex(0xA8713C));
            pen.Stroke(Blob(-3, 0, 4, 5, seed, .04), 2.6, Hex(0xA8713C));
        });
    }

    public static void StoneBlocks(Pen pen)
    {
        pen.Cel(Cut(1.5, (-42, 8, 0, 8), (-36, -14, 0, 8), (-8, -18, 0, 8), (2, 6, 0, 8), (-2, 38, 0, 8), (-40, 38, 0, 8)), Hex(0xA9A49C), 5, 7);
        pen.Cel(Cut(1.5, (0, 12, 0, 8), (12, -8, 0, 8), (38, -4, 0, 8), (44, 22, 0, 8), (38, 40, 0, 8), (2, 40, 0, 8)), Hex(0x8F929E), 5, 7);
        // Painted last because it rests on the other two: its lower edge, at y 8 to 10, lies below
        // their top corners and overlaps both.
        pen.Cel(Cut(1.5, (-22, -10, 0, 8), (-16, -38, 0, 8), (14, -40, 0, 8), (24, -16, 0, 8), (12, 8, 0, 8), (-14, 10, 0, 8)), Hex(0xBDB6AA), 5, 7);
    }

    public static void Ingots(Pen pen)
    {
        foreach (var (x, y) in new[] { (-22, 24), (22, 26), (0, -6) })
        {
            // The foot is 44 wide and the top 30, over a height of 24. For the last bar, at (0,
            // -6), that gives a foot from -22 to 22 at y 6 and a top from -15 to 15 at y -18. It
            // comes last so that it lies on the other two.
            pen.Cel(Cut(.6, (x - 22, y + 12, 0, 4), (x - 15, y - 12, 0, 4), (x + 15, y - 12, 0, 4), (x + 22, y + 12, 0, 4)), Hex(0x8FA0B8), 4.6, 5);
            pen.Fill(Cut(0, (x - 11, y - 8), (x + 11, y - 8), (x + 13, y - 3), (x - 13, y - 3)), Hex(0xD8E4F0));
        }
    }

    /// <summary>A splinter of arcane crystal.</summary>
    public static void Splinter(Pen pen)
    {
        pen.Glow(0, 0, 56, Hex(0x8A6AFF).Fade(.35), blend: SKBlendMode.SrcOver);
        Crystal(-20, 14, 15, 34, -18, Hex(0x5E7AE0));
        Crystal(22, 16, 14, 32, 20, Hex(0x9A6AE0));
        Crystal(0, -2, 20, 46, 2, Hex(0x7A8AF0));

        // The tip stands a full height above the crystal's centre and the foot .8 of it below, so
        // a crystal is 1.8 times as tall as the number passed: 46 gives about 83.
        void Crystal(double x, double y, double half, double height, double turn, SKColor colour) => pen.At(x, y, turn, 1, 1, () =>
        {
            pen.Cel(Cut(.4, (-half, -height * .3, 0, 2), (0, -height, 0, 2), (half, -height * .3, 0, 2), (half * .7, height * .8, 0, 3), (-half * .7, height * .8, 0, 3)), colour, 4.6, 0);
            // Both facets are fractions of half and height, so they stay inside the outline at any
            // size. They go over the body, light on the left and shaded on the right.
            pen.Fill(Cut(0, (-half * .8, -height * .28), (0, -height * .9), (-half * .1, -height * .1), (-half * .2, height * .7), (-half * .6, height * .7)), colour.Light(1.6).Fade(.75));
            pen.Fill(Cut(0, (half * .35, -height * .2), (half * .9, -height * .28), (half * .6, height * .72), (half * .3, height * .72)), colour.Shade(1.2).Fade(.7));
        });
    }

    public static void Soul(Pen pen)
    {
        pen.Glow(0, 0, 56, Hex(0x7FE8D8).Fade(.45), blend: SKBlendMode.SrcOver);
        pen.Cel(Smooth((-26, -6), (-18, -34), (6, -42), (28, -28), (30, 0), (20, 20), (2, 30), (-10, 46), (-16, 28), (-32, 34), (-28, 12)), Hex(0xA8F0E0), 5, 8);
        // The cast gives the bracketed list a type, without which foreach cannot run over it.
        foreach (int x in (ReadOnlySpan<int>)[-6, 14]) pen.Fill(Blob(x, -12, 5.5, 8, 2, .03), Ink);
        pen.Fill(Blob(5, 7, 5, 6, 3, .05), Ink);
        pen.Shine(-12, -26, 7, 4, -40);
    }

    public static void RuneStone(Pen pen)
    {
        pen.Cel(Cut(1.4, (-30, 38, 0, 12), (-36, -8, 0, 14), (-16, -42, 0, 14), (18, -42, 0, 14), (36, -6, 0, 14), (30, 40, 0, 12)), Hex(0x6E7488), 5, 9);
        pen.Glow(0, -2, 36, Hex(0x4AD0FF).Fade(.55));
        // The whole rune is drawn wide and dark, then again narrow and bright. Doing both widths
        // stroke by stroke would lay dark edges across the bright lines where strokes meet, at
        // (-4, -26) and (-4, 2).
        foreach (var (width, colour) in new[] { (10.0, Hex(0x1E4E78)), (5.0, Hex(0x8AF0FF)) })
        {
            pen.Stroke(Curve(false, new Knot(-4, 24), Sharp(-4, -26)), width, colour);
            pen.Stroke(Curve(false, new Knot(-4, -26), Sharp(14, -12), new Knot(-4, 2)), width, colour);
            pen.Stroke(Curve(false, new Knot(-4, 2), new Knot(14, 16)), width, colour);
        }
    }

    public static void Laurel(Pen pen)
    {
        foreach (int side in Sides)
        {
            pen.Cord(9, 4, Hex(0x9A7A24), (0, 42), (side * 26, 30), (side * 36, 0), (side * 26, -30));
            // Leaves climb the branch from the foot. The angle is in radians and counts from
            // straight down, hence sine for x and cosine for y. With side 1, leaf 0 lands near
            // (12, 42) turned by 128, and leaf 5 near (23, -23) turned by -2.
            for (int i = 0; i < 6; i++)
            {
                double angle = .35 + i * .42;
                double x = side * Math.Sin(angle) * 36;
                double y = 6 + Math.Cos(angle) * 38;
                pen.At(x, y, side * (128 - i * 26), 1, 1, () => pen.Cel(Smooth((0, -13), (7, 0), (0, 13), (-7, 0)), Gold, 4, 3));
            }
        }
        pen.At(0, -2, () => pen.Star(18, Hex(0xFFF0B0), 4));
    }

    public static void Egg(Pen pen)
    {
        pen.Cel(Smooth((0, -42), (24, -22), (32, 12), (18, 38), (0, 43), (-18, 38), (-32, 12), (-24, -22)), Hex(0xF0E2C4), 5, 9);
        // Casting x to int gives each speckle a seed of its own: -12, 12, -8, 14 and 2. Two
        // speckles whose x values truncate to the same number would share one.
        foreach (var (x, y, radius) in new[] { (-12.0, -12.0, 7.0), (12, -2, 9), (-8, 18, 8), (14, 24, 5), (2, -28, 4.5) }) pen.Fill(Blob(x, y, radius, radius * .9, (int)x, .08), Hex(0x6FA8B8));
        pen.Shine(-14, -22, 5, 9, 24);
    }

    public static void Apple(Pen pen)
    {
        pen.Cel(Smooth((0, -20), (18, -30), (38, -16), (38, 14), (20, 40), (0, 36), (-20, 40), (-38, 14), (-38, -16), (-18, -30)), Hex(0xD8432C), 5, 9);
        pen.Stem(0, -20, 4, -40);
        pen.Shine(-20, -10, 5, 10, 24);
    }

    public static void Lemon(Pen pen)
    {
        pen.At(0, 4, -24, 1, 1, () => pen.Cel(Smooth((-44, 0), (-32, -10), (-18, -28), (8, -32), (30, -18), (44, -2), (32, 14), (10, 30), (-16, 28), (-32, 10)), Hex(0xF6D23A), 5, 8));
        pen.Stem(-2, -24, 6, -42);
        pen.Shine(-16, -8, 5, 9, 40);
    }

    public static void Plum(Pen pen)
    {
        pen.Cel(Blob(0, 8, 34, 36, 2, .03), Hex(0x7A3F8C), 5, 9);
        // The groove comes before the stem, whose foot at (2, -24) then covers its upper end.
        pen.Stroke(Curve(false, (4, -26), (12, 4), (6, 42)), 3.4, Hex(0x4E2460));
        pen.Stem(2, -24, 8, -44);
        pen.Shine(-16, -6, 5, 10, 24);
    }

    public static void Strawberry(Pen pen)
    {
        pen.Cel(Smooth((0, 44), (-20, 26), (-34, -4), (-26, -24), (0, -22), (26, -24), (34, -4), (20, 26)), Hex(0xE0362E), 5, 8);
        foreach (var (x, y) in new[] { (-16, -6), (2, -10), (18, -4), (-10, 10), (8, 8), (0, 26) }) pen.Dot(x, y, 2.4, 3.4, Hex(0xFFE08A));
        // The leaves follow the seeds because their lowest point, (0, -6), overlaps the seed at
        // (2, -10).
        pen.Cel(Cut(.6, (-30, -24, 0, 3), (-12, -28, 0, 6), (-10, -42, 0, 3), (2, -30, 0, 6), (16, -42, 0, 3), (14, -28, 0, 6), (32, -22, 0, 3), (10, -16, 0, 6), (0, -6, 0, 3), (-12, -16, 0, 6)),
            Hex(0x5E9A38), 4.4, 3);
    }

    public static void Blackberry(Pen pen)
    {
        pen.Cel(Smooth((0, 38), (-17, 28), (-27, 4), (-20, -16), (0, -20), (20, -16), (27, 4), (17, 28)), Hex(0x33264E), 5, 0);
        // Many small drops close together: large ones would be grapes.
        for (int row = 0; row < 6; row++)
            for (int i = 0; i < 5 - row % 2; i++)
            {
                double x = (i - 2 + row % 2 * .5) * 12;
                double y = -14 + row * 10;
                // Narrows the berry towards its tip. The limit is 29 through row 2, then 23, 17
                // and 11, which leaves 5, 4, 5, 4, 3 and 2 drops in the six rows.
                if (Math.Abs(x) > 29 - Math.Max(0, row - 2) * 6) continue;
                pen.Cel(Oval(x, y, 7.4, 7), Hex(0x56407E), 2.4, 2);
                pen.Dot(x - 2, y - 2.4, 1.7, 1.5, Hex(0xC2B0E4));
            }
        pen.Cel(Cut(.6, (-26, -18, 0, 3), (-8, -24, 0, 5), (0, -40, 0, 3), (8, -24, 0, 5), (26, -18, 0, 3), (0, -12, 0, 6)), Hex(0x5E9A38), 4.4, 3);
    }

    public static void FruitBasket(Pen pen)
    {
        pen.Sized(-20, -8, .46, () => Apple(pen));
        pen.Sized(22, -8, .46, () => Lemon(pen));
        pen.Sized(0, -16, .48, () => Plum(pen));
        // The basket is painted after the fruit, so that its front hides what hangs below the rim
        // at y 0.
        pen.Cel(Cut(.8, (-44, 0, 0, 6), (44, 0, 0, 6), (32, 42, -5, 10), (-32, 42, 0, 10)), Hex(0xB97F3E), 5, 8);
        // Each band is 10 lower and 3 shorter at either end than the one above, following the
        // slanting sides: the ends go from 38 to 35 to 32.
        for (int row = 0; row < 3; row++) pen.Stroke(Curve(false, (-38 + row * 3, 12 + row * 10), (0, 14 + row * 10), (38 - row * 3, 12 + row * 10)), 3, Hex(0x7A4A22));
        for (int i = -3; i <= 3; i++) pen.Stroke(Curve(false, (i * 11, 4), (i * 9, 40)), 2.6, Hex(0x7A4A22));
    }

    /// <summary>
    /// Draws a stalk from (x, y) to the tip, bent 1 to the left of its midpoint, and a leaf. The
    /// leaf takes its x from the tip but its height from the foot: for Apple, with foot (0, -20)
    /// and tip (4, -40), it starts at (4, -28). Call it after the fruit's body, which would
    /// otherwise cover the foot.
    /// </summary>
    static void Stem(this Pen pen, double x, double y, double tipX, double tipY)
    {
        pen.Cord(9, 4, Hex(0x7A4A26), (x, y), ((x + tipX) / 2 - 1, (y + tipY) / 2), (tipX, tipY));
        pen.Cel(Smooth((tipX, y - 8), (tipX + 12, y - 18), (tipX + 24, y - 14), (tipX + 14, y - 5)), Leaf, 4, 3);
    }

    public static void Beer(Pen pen) => Mug(pen);

    public static void Note(Pen pen) => Notes(pen, Hex(0x6F8AE0));

    public static void Notes(Pen pen, SKColor colour)
    {
        pen.Cel(Cut(.4, (-20, -38, 0, 3), (32, -46, 0, 3), (32, -30, 0, 3), (-20, -22, 0, 3)), colour, 5, 3);
        foreach (var (x, y) in new[] { (-20, 28), (26, 20) })
        {
            // Both stems are 54 long, and the right note sits 8 higher because the beam rises by
            // 8. Their tops, at y -26 and -34, therefore end inside the beam.
            pen.Cord(12, 6, colour, (x + 3, y), (x + 3, y - 54));
            pen.At(x - 6, y + 2, -18, 1, 1, () => pen.Cel(Blob(0, 0, 14, 11, 2, .02), colour, 5, 4));
        }
    }

    public static void Drop(Pen pen)
    {
        pen.Cel(Smooth(Sharp(0, -46), (18, -14), (30, 12), (20, 36), (0, 44), (-20, 36), (-30, 12), (-18, -14)), Hex(0x4A8AE8), 5, 8);
        pen.Shine(-12, 14, 5, 11, 20);
    }

    public static void Heart(Pen pen) => Hearts(pen, Hex(0xD8432C));

    public static void Hearts(Pen pen, SKColor colour)
    {
        // Sharp marks the lower tip and the notch as corners. Unfriend's crack starts at that
        // notch, (0, -20), so moving it means moving the crack too.
        pen.Cel(Smooth(Sharp(0, 42), (-26, 20), (-42, -6), (-34, -30), (-14, -34), Sharp(0, -20), (14, -34), (34, -30), (42, -6), (26, 20)), colour, 5, 8);
        pen.Shine(-22, -16, 6, 10, 30);
    }
}
