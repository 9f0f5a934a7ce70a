/*
 * Paints goods, such as a coin, a potion, a chest or pieces of armour, each in one static method
 * that takes a Pen. A method builds its picture from back to front: handles, straps and stems come
 * first so that the body hides their ends, then the body, then fittings and glints. Moving a line
 * therefore changes what covers what. Coordinates are centred near (0, 0) with y growing downward,
 * and pieces that must meet usually overlap by a few units. Potion is Flask with a fixed colour,
 * and nothing is kept between calls.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Money, materials and what one carries.</summary>
partial class Things
{
    public static void Coin(Pen pen)
    {
        pen.Cel(Blob(2, 2, 43, 43, 1, .012), DarkGold, 5, 6);
        // The face is smaller than the dark disc and shifted up and to the left, so about 9 units
        // of the disc show at the right as the coin's thickness.
        pen.Cel(Blob(-3, -3, 39, 39, 2, .012), Gold, 0, 7);
        pen.Stroke(Blob(-3, -3, 29, 29, 2, .012), 4, Hex(0xC98A20));
        pen.Fill(Cut(.6, (-15, 9), (-19, -13), (-9, -5), (-3, -19), (3, -5), (13, -13), (9, 9)), Tone.DarkGold);
        // The same crown as the dark one before it, moved by (-1, -2). The dark copy peeks out
        // below and to the right and makes the crown look raised, so both lists must change
        // together.
        pen.Fill(Cut(.6, (-16, 7), (-20, -15), (-10, -7), (-4, -21), (2, -7), (12, -15), (8, 7)), Hex(0xFFF0B0));
        pen.Shine(-22, -24, 9, 4, -45);
    }

    public static void Mushroom(Pen pen)
    {
        pen.Cel(Cut(1, (-14, 2, 0, 6), (14, 2, 0, 6), (20, 40, -5, 12), (-19, 40, 5, 12)), Hex(0xF3E4C4), 5, 6);
        pen.Stroke(Curve(false, (-8, 12), (-9, 26)), 3, Hex(0xBFA57C));
        pen.Cel(Smooth((-44, 4), (-36, -24), (-8, -42), (24, -34), (43, -6), (40, 8), (18, 13), (-16, 13), (-40, 12)), Hex(0xD8432C), 5, 8);
        // The third number is the radius across, and .86 of it the radius down, so 9 gives a spot
        // of 9 by 7.74.
        foreach (var (a, b, c) in new[] { (-20, -16, 9), (8, -24, 10), (26, -4, 6.5), (-2, 2, 6), (-32, 2, 5) }) pen.Cel(Blob(a, b, c, c * .86, 3), Hex(0xFFF6E2), 0, 2);
        pen.Shine(-18, -33, 9, 3.5, -24);
    }

    public static void Hourglass(Pen pen)
    {
        pen.Cel(Cut(.4, (-24, -34), (24, -34), (20, -14, 0, 14), (5, 0, 0, 8), (20, 14, 0, 14), (24, 34), (-24, 34), (-20, 14, 0, 14), (-5, 0, 0, 8), (-20, -14, 0, 14)), Hex(0xBFE6EC), 4.5, 5);
        pen.Fill(Cut(.5, (-16, -16), (16, -16), (3, 0), (-3, 0)), Hex(0xF0B53A));
        pen.Fill(Cut(.5, (-19, 32), (-10, 16, 0, 12), (0, 11), (10, 16, 0, 12), (19, 32)), Hex(0xF0B53A));
        // The stream runs from the neck to y = 14, below the top of the heap at 11, so no gap
        // shows between them.
        pen.Stroke(Curve(false, (0, 0), (0, 14)), 3.5, Hex(0xF0B53A));
        // The plates span -47 to -34 and 33 to 46, and so close off the ends of the glass at -34
        // and 34.
        foreach (int s in Sides) pen.Cel(Cut(.5, (-33, s * 40 - 7), (33, s * 40 - 7), (33, s * 40 + 6), (-33, s * 40 + 6)), Timber, 4.5, 4);
        pen.Shine(-13, -24, 3, 7, 10);
    }

    public static void Mug(Pen pen)
    {
        // The handle is painted first, and both its ends at x = 20 vanish behind the mug.
        pen.Cord(20, 10, Hex(0xA9B6C6), (20, -10), (42, -12), (43, 16), (20, 22));
        pen.Cel(Cut(.8, (-32, -18), (24, -18), (22, 42, 0, 9), (-30, 42, 0, 9)), Hex(0xA9692F), 5, 9);
        // The gaps between staves shrink from 13 to 12.5 because the mug narrows downward. The
        // hoops follow, since they run across the staves.
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (-4 + i * 13, -14), (-4 + i * 12.5, 40)), 2.6, Hex(0x5E3717));
        pen.Cel(Cut(.5, (-33, 0, 0, 3), (25, 0, 0, 3), (25, 9, 0, 3), (-33, 9, 0, 3)), Steel, 3.4, 3);
        pen.Cel(Cut(.5, (-32, 28, 0, 3), (24, 28, 0, 3), (23, 36, 0, 3), (-31, 36, 0, 3)), Steel, 3.4, 3);
        pen.Cel(Puff(-4, -24, 37, 17, 4, 8, .7), Hex(0xFFF7E4), 5, 5);
        // The drip starts at y = -14, inside the foam, and is painted after it, so it covers the
        // foam's lower edge and seems to flow out of it.
        pen.Cel(Cut(.6, (-26, -14, 0, 8), (-13, -14, 0, 8), (-15, 4, 0, 8), (-23, 2, 0, 8)), Hex(0xFFF7E4), 0, 2);
    }

    public static void Bag(Pen pen)
    {
        pen.Cord(13, 6, Hex(0xB9783E), (-14, -30), (0, -46), (14, -30));
        pen.Cel(Smooth((-30, -26), (0, -33), (30, -26), (38, 10), (33, 38), (0, 44), (-33, 38), (-38, 10)), Leather, 5, 9);
        pen.Cel(Smooth((-31, -26), (0, -33), (31, -26), (33, -2), (0, 12), (-33, -2)), Hex(0xB87A42), 4.5, 6);
        // The clasp reaches from 0 to 20 while the flap ends near 12, so it joins the flap to the
        // body below.
        pen.Cel(Cut(.5, (-7, 0), (7, 0), (7, 20), (-7, 20)), Gold, 4, 3);
        pen.Cel(Cut(.5, (-24, 22), (24, 22), (21, 37), (-21, 37)), Hex(0x86491F), 3.5, 3);
    }

    public static void Chest(Pen pen)
    {
        pen.Cel(Cut(.8, (-42, -4), (42, -4), (40, 40), (-40, 40)), Timber, 5, 8);
        pen.Cel(Cut(.8, (-44, -4), (-40, -28, -6, 14), (0, -38, -6, 30), (40, -28, 0, 14), (44, -4)), Hex(0xA9692F), 5, 8);
        foreach (int s in Sides) pen.Cel(Cut(.4, (s * 28 - 6, -32), (s * 28 + 6, -32), (s * 27 + 6, 40), (s * 27 - 6, 40)), Gold, 3.8, 3);
        // Painted after the straps so that the seam between lid and box also crosses them. The
        // lock plate then covers its middle.
        pen.Stroke(Curve(false, (-42, -3), (42, -3)), 4.6, Ink);
        pen.Cel(RoundBox(-10, -12, 20, 24, 5), Gold, 4.2, 4);
        pen.Dot(0, -2, 3.6, 3.6, Ink);
        pen.Box(-1.7, -1, 3.4, 8, Ink);
    }

    public static void Potion(Pen pen) => Flask(pen, Hex(0xD8432C));

    public static void Flask(Pen pen, SKColor colour)
    {
        pen.Cel(RoundBox(-8, -48, 16, 14, 3), Timber, 4.5, 3);
        pen.Cel(Cut(.5, (-11, -36, 0, 3), (11, -36, 0, 3), (10, -12, -3, 10), (32, 16, -9, 18), (20, 42, 0, 16), (-20, 42, 0, 16), (-32, 16, -9, 18), (-10, -12, -3, 10)), Hex(0xCDE8EC), 5, 5);
        // The liquid is at most about 27 wide to each side where the glass has 32, which leaves a
        // pale wall around it. Its surface and bubbles are lighter tones of the same colour, so a
        // caller passes just one.
        pen.Fill(Cut(.6, (-26, 8, 3, 10), (26, 8, 0, 10), (27, 24, 0, 16), (17, 38, 0, 14), (-17, 38, 0, 14), (-27, 24, 0, 16)), colour);
        pen.Fill(Blob(0, 9, 25, 4, 1), colour.Light(1.2));
        pen.Dot(-8, 22, 4, 4, colour.Light(2));
        pen.Dot(6, 28, 3, 3, colour.Light(2));
        pen.Shine(-19, 14, 3.4, 9, 24);
    }

    public static void Clover(Pen pen)
    {
        // The stem lies under the leaves, and the small disc at the end covers the spot where they
        // meet.
        pen.Cord(13, 6, Hex(0x4D8A34), (0, 8), (6, 30), (18, 44));
        for (int i = 0; i < 4; i++)
        {
            pen.Canvas.Save();
            // Turns the canvas about (0, -4), near the foot of the leaf, to 45, 135, 225 and 315
            // degrees. Save and Restore keep the turns from adding up: without them the second
            // leaf would stand at 45 + 135 = 180 degrees, and the disc after the loop would be
            // painted on a turned canvas.
            pen.Canvas.RotateDegrees(45 + i * 90, 0, -4);
            pen.Cel(Smooth((0, -6), (-17, -22), (-13, -38), (0, -33), (13, -38), (17, -22)), Hex(0x6FB83E), 4.5, 5);
            pen.Canvas.Restore();
        }
        pen.Fill(Blob(0, -4, 6, 6, 1), Hex(0x4D8A34));
    }

    public static void Book(Pen pen)
    {
        pen.Cel(Cut(.6, (-34, -40), (30, -40), (36, -34), (36, 42), (-34, 42)), Hex(0x7B3F8C), 5, 7);
        pen.Fill(Cut(.4, (-28, 32), (34, 32), (34, 38), (-28, 38)), Paper);
        pen.Fill(Cut(0, (-26, -38), (-20, -38), (-20, 30), (-26, 30)), Gold);
        // At moves the origin to (8, -5), because Star takes a radius but no position.
        pen.At(8, -5, () => pen.Star(16, Gold, 3));
    }

    /// <summary>Open, with somebody's picture in it.</summary>
    public static void Album(Pen pen)
    {
        pen.Cel(Cut(.5, (-49, -30, 0, 4), (0, -22), (49, -30, 0, 4), (49, 34, 0, 4), (0, 42), (-49, 34, 0, 4)), Hex(0x2F8A84), 5, 5);
        foreach (int side in Sides) pen.Cel(Smooth(Sharp(0, -26), (side * 20, -40), Sharp(side * 42, -34), Sharp(side * 42, 26), (side * 20, 22), Sharp(0, 34)), Paper, 4, 5);
        pen.Cel(Cut(.3, (-35, -24), (-9, -26), (-9, 6), (-35, 8)), Hex(0x9AD0E8), 3, 2);
        // The figure reaches down to y = 16, beyond the picture's lower edge at 6 to 8, so it is
        // clipped. The clip repeats the corners of the picture above and has to change with them.
        pen.Clip(Cut(.3, (-35, -24), (-9, -26), (-9, 6), (-35, 8)), () => pen.Cel(Blob(-22, 2, 11, 14), Hex(0x6FB04A), 3, 2));
        foreach (int eye in Sides) pen.Dot(-22 + eye * 4, -4, 2.4, 3, Ink);
        // The remainder is taken before the multiplication, so the lines end at 34, 26, 34 and 26
        // in turn. Each one rises by 2 to follow the slope of the page.
        for (int line = 0; line < 4; line++) pen.Line(Ink.Fade(.6), 4, (10, -20 + line * 11), (34 - line % 2 * 8, -22 + line * 11));
    }

    public static void Books(Pen pen)
    {
        pen.Cel(Cut(.5, (-42, -38), (-20, -38), (-20, 34), (-42, 34)), Hex(0x3F6C9A), 5, 5);
        pen.Cel(Cut(.5, (-18, -26), (4, -26), (4, 34), (-18, 34)), Hex(0xC23B2C), 5, 5);
        pen.At(24, 4, 17, 1, 1, () =>
        {
            pen.Cel(Cut(.5, (-12, -42), (11, -42), (11, 31), (-12, 31)), Hex(0x5E9A46), 5, 5);
            foreach (int y in (ReadOnlySpan<int>)[-30, 18]) pen.Fill(Cut(0, (-10, y), (9, y), (9, y + 6), (-10, y + 6)), Gold);
        });
        // Two bands for each of the upright books. A band is 18 wide on a book of 22 and starts 2
        // in from its edge; the leaning book has its own bands, drawn in its tilted space.
        foreach (var (x, y) in new[] { (-40, -26), (-40, 20), (-16, -14), (-16, 20) }) pen.Fill(Cut(0, (x, y), (x + 18, y), (x + 18, y + 6), (x, y + 6)), Gold);
        // The board comes last and starts at 33, just above the feet of the upright books at 34,
        // so it hides them.
        pen.Cel(Cut(.5, (-48, 33), (48, 33), (48, 45), (-48, 45)), Timber, 4.6, 3);
    }

    public static void Ring(Pen pen)
    {
        pen.Ink(Blob(0, 14, 30, 29, 1, .01), 5);
        pen.Cel(Blob(0, 14, 30, 29, 1, .01), Gold, 0, 7);
        var h = Blob(0, 15, 18, 17, 1, .01);
        pen.Ink(h, 2.6);
        // The hole is painted and not cut out, so this brown shows there whatever lies behind the
        // ring.
        pen.Fill(h, Hex(0x5B4636));
        pen.Cel(Cut(.4, (-19, -26, 0, 3), (-10, -42, 0, 3), (10, -42, 0, 3), (19, -26, 0, 3), (0, -6, 0, 3)), Ruby, 5, 5);
        pen.Fill(Cut(0, (-8, -38), (2, -38), (-3, -27), (-13, -27)), Hex(0xFFC0C8));
    }

    public static void Amulet(Pen pen)
    {
        var c = Curve(false, (-32, -42), (-26, -8), (0, 10), (26, -8), (32, -42));
        pen.Cord(c, 12, 5.5, Gold);
        // Covers the lowest point of the chain at (0, 10), so the pendant seems to hang from it.
        pen.Cel(Blob(0, 20, 22, 24, 2, .01), Gold, 5, 5);
        pen.Cel(Blob(0, 21, 13, 15, 2, .01), Hex(0x3FA7C9), 3.4, 5);
        pen.Shine(-4, 14, 3, 5, 20);
    }

    public static void Belt(Pen pen)
    {
        pen.Cel(Smooth((-47, -10), (0, -2), (47, -10), (46, 14), (0, 22), (-46, 14)), Leather, 5, 7);
        // The holes keep clear of the buckle, which covers x from -18 to 16.
        foreach (int s in new[] { -36, -26, 28, 38 }) pen.Dot(s, 4, 3.4, 3.4, Ink);
        pen.Cel(RoundBox(-18, -15, 34, 40, 7), Gold, 5, 6);
        pen.Cel(RoundBox(-9, -6, 16, 22, 3), Hex(0x6B3C1B), 3.5, 3);
        // The prong runs on to x = 20, past the buckle's right edge at 16, so it lies across the
        // frame.
        pen.Cel(RoundBox(-8, 2, 28, 6, 3), Gold, 3, 0);
    }

    public static void Boots(Pen pen)
    {
        pen.Cel(Cut(1, (-24, -42, 0, 6), (12, -42, 0, 6), (11, 4, -4, 12), (40, 18, -6, 14), (42, 36, 0, 8), (-26, 36, 0, 8)), Leather, 5, 8);
        pen.Cel(Cut(.5, (-28, -46), (16, -46), (16, -30), (-28, -30)), Hex(0xC98B4B), 5, 4);
        pen.Cel(Cut(.4, (-28, 35), (43, 35), (43, 45), (-28, 45)), Tone.DarkWood, 4.5, 0);
        pen.Cel(Cut(.4, (-25, -2), (12, -2), (13, 8), (-25, 8)), Hex(0x6B3C1B), 3.4, 2);
        pen.Cel(RoundBox(-5, -5, 13, 15, 3), Gold, 3.4, 2);
    }

    public static void Gloves(Pen pen)
    {
        pen.Cel(Smooth((-20, 10), (-25, -24), (-16, -36), (-6, -38), (6, -39), (18, -35), (22, -20), (30, -18), (36, -4), (18, 14)), Leather, 5, 7);
        // Three lines at x = -12, -1 and 10 split the one outline into four fingers.
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (-1 + i * 11, -36), (-1 + i * 11, -18)), 3.4, Ink);
        pen.Cel(Cut(.6, (-25, 8), (23, 8), (28, 42), (-28, 42)), Hex(0xB9783E), 5, 6);
        pen.Stroke(Curve(false, (-25, 19), (25, 19)), 5, Gold);
    }

    public static void Armor(Pen pen)
    {
        pen.Cel(Cut(.8, (-22, -36, 0, 6), (-10, -36, 0, 4), (0, -22, 0, 10), (10, -36, 0, 4), (22, -36, 0, 6), (44, -20, 0, 10), (34, 4, 0, 8), (26, 0, 0, 8), (26, 40, 0, 10),
            (-26, 40, 0, 10), (-26, 0, 0, 8), (-34, 4, 0, 8), (-44, -20, 0, 10)), Steel, 5, 8);
        pen.Stroke(Curve(false, (0, -20), (1, 12), (0, 38)), 4, DarkSteel);
        pen.Stroke(Curve(false, (-24, 4), (-10, 10), (0, 4)), 4, DarkSteel);
        pen.Stroke(Curve(false, (24, 4), (10, 10), (0, 4)), 4, DarkSteel);
        // One unit wider on both sides than the plate, which is 26 at the waist, so the belt seems
        // to go around it.
        pen.Cel(Cut(.4, (-27, 24), (27, 24), (27, 33), (-27, 33)), Leather, 3.6, 3);
        pen.Cel(RoundBox(-7, 22, 14, 13, 3), Gold, 3.4, 2);
    }

    public static void Helmet(Pen pen)
    {
        pen.Cel(Smooth((-34, 36), (-37, 0), (-24, -30), (0, -38), (24, -30), (37, 0), (34, 36), (10, 40), (6, 14), (-6, 14), (-10, 40)), Steel, 5, 8);
        pen.Fill(Cut(.5, (-28, 2), (-7, 6), (-8, 15), (-27, 11)), Ink);
        pen.Fill(Cut(.5, (28, 2), (7, 6), (8, 15), (27, 11)), Ink);
        // Fits between the inner ends of the eye slits at -7 and 7, and stops at y = 14, where the
        // gap between the cheek plates begins.
        pen.Cel(Cut(.5, (-5, -36), (5, -36), (5, 14), (-5, 14)), Gold, 3.4, 3);
        pen.Cel(Smooth((-4, -38), (-14, -52), (8, -56), (34, -44), (40, -22), (26, -32)), Brick, 4.5, 5);
    }
}
