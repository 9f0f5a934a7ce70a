/*
 * Extension methods that draw the small figures and street furniture of the town with a Pen. Most
 * of them hand pen.Sized a drawing made in small local coordinates, with y growing downwards and
 * negative y above the place, and Sized sets it at x, y and size. GeeseInFlight and Awning instead
 * draw straight in the coordinates of whoever calls them, which is how MarketStall hangs its
 * cloth. Later shapes cover earlier ones, so the order of calls inside a figure runs from back to
 * front and is part of the picture.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Who and what gives the streets some life. Places are the feet's middle; everybody looks to the left.</summary>
static class TownLife
{
    /// <summary>
    /// The seed settles the whole look: it feeds the dice that pick the coat, shapes the head's
    /// outline and chooses the headgear. The coat is picked before the hair, so another pick put
    /// between them would change the hair of existing people.
    /// </summary>
    public static void Townsman(this Pen pen, double x, double y, double size, int seed, bool mirrored = false) => pen.Sized(x, y, size, () =>
    {
        var dice = new Dice(seed);
        var coat = dice.Pick(Brick, Sea, Hex(0x3F6FA3), Hex(0x8A6AA8), Hex(0xC98A2E));
        pen.GroundShadow(6, 0, 28, 8);
        pen.Cel(RoundBox(-9, -12, 8, 14, 3), DarkWood, 3, 0);
        pen.Cel(RoundBox(2, -12, 8, 14, 3), DarkWood, 3, 0);
        pen.Cel(Smooth((-17, -8), (-14, -34), (0, -44), (14, -34), (18, -8), (0, -3)), coat, 4, 6);
        pen.Cel(Blob(-2, -52, 13, 13, seed, .03), Hex(0xF2BE92), 3.8, 4);
        pen.Cel(Blob(-13, -50, 4.5, 4, 2), Hex(0xE8A070), 2.6, 0);
        pen.Dot(-7, -55, 1.8, 2.2, Ink);
        // The remainder picks a peaked hat in a darker tone of the coat, bare hair or a green cap.
        // Seed 4 leaves 1 and gets hair. A negative seed that 3 does not divide leaves a negative
        // remainder and ends in the default, the cap.
        switch (seed % 3)
        {
            case 0:
                pen.Cel(Smooth((-20, -58), (0, -66), (18, -58), (12, -62), (6, -80), (-8, -78), (-12, -62)), coat.Times(.8), 3.6, 3);
                break;
            case 1:
                pen.Cel(Smooth((-14, -58), (-8, -70), (8, -70), (14, -56), (12, -42), (6, -54), (-6, -62)), dice.Pick(Hex(0x7A4A24), Hex(0xD98A3A), Hex(0xD8D2CC)), 3.6, 3);
                break;
            default:
                pen.Cel(Smooth((-15, -57), (0, -72), (14, -58), (26, -40), (10, -50)), Leaf, 3.6, 3);
                break;
        }
    }, mirrored);

    /// <summary>Far up, without ink. The pilot is a goose, who could do without.</summary>
    public static void Balloon(this Pen pen, double x, double y, double size, SKColor colour) => pen.Sized(x, y, size, () =>
    {
        var cloth = pen.Haze(colour, .2);
        var stripe = pen.Haze(Hex(0xF8E8C0), .1);
        var wicker = pen.Haze(Hex(0x9A6A3A), .2);
        var envelope = Smooth((-24, 62), (-72, -6), (-84, -66), (-54, -122), (0, -142), (54, -122), (84, -66), (72, -6), (24, 62));
        pen.Fill(envelope, cloth);
        // The stripes run from 66 up to -150, past the cloth's own 62 and -142, so that no gap
        // shows at its ends. The clip trims them to the outline.
        pen.Clip(envelope, () =>
        {
            pen.Fill(Smooth((-22, 66), (-62, -40), (-44, -150), (-22, -150), (-32, -40), (-10, 66)), stripe);
            pen.Fill(Smooth((22, 66), (62, -40), (44, -150), (22, -150), (32, -40), (10, 66)), stripe);
        });
        pen.Band(envelope, -16, -10, cloth.Shade(1.2).Fade(.5));
        pen.Band(envelope, 9, 9, SKColors.White.Fade(.4));
        foreach (int side in Sides) pen.Line(wicker, 3, (side * 22, 60), (side * 16, 98));
        pen.Fill(Strip(9, 8, (2, 106), (0, 84), (-3, 74)), stripe);
        pen.Fill(Polygon(1, 0, (-6, 70), (-20, 77), (-5, 80)), pen.Haze(Hex(0xF0962E), .1));
        pen.Fill(RoundBox(-20, 96, 40, 30, 7), wicker);
        pen.Fill(RoundBox(-23, 94, 46, 8, 4), wicker.Shade(.8));
    });

    public static void GeeseInFlight(this Pen pen, double x, double y)
    {
        // Seven birds form a wedge with its tip to the left: the middle one has no offset, and the
        // outermost are 3 * 40 = 120 further right and 57 higher or lower. SwingAt shifts each a
        // little sideways so that the rows look less ruled.
        for (int i = -3; i <= 3; i++)
        {
            double left = x + Math.Abs(i) * 40 + Dice.SwingAt(3, i + 9) * 6;
            double top = y + i * 19;
            // Both wings start at the same body point, rise 8 and droop again to 5 above it.
            foreach (int side in Sides) pen.Line(pen.Haze(Slate, .35), 4.6, (left, top), (left + side * 9, top - 8), (left + side * 21, top - 5));
        }
    }

    /// <summary>
    /// Only a head and neck, and the place lies inside the head instead of at the feet: the ear
    /// reaches up to -46 and the neck ends at 60 below. Whoever places it must leave that room
    /// underneath. The mane comes after the neck because it lies over it.
    /// </summary>
    public static void Horse(this Pen pen, double x, double y, double size, SKColor coat, SKColor mane) => pen.Sized(x, y, size, () =>
    {
        pen.Cel(Smooth((14, 60), (26, 10), (14, -22), (-2, -30), (-16, -20), (-32, 4), (-34, 18), (-24, 26), (-10, 20), (-2, 18), (-10, 60)), coat, 4.6, 7);
        pen.Cel(Polygon(1, .5, (0, -26), (4, -46, 0, 3), (13, -24)), coat, 4, 3);
        pen.Cel(Smooth((10, -26), (26, -8), (30, 24), (28, 58), (18, 50), (18, 16), (8, -8)), mane, 4, 5);
        pen.Cel(Smooth((-4, -32), (8, -32), (4, -12), (-8, -6)), mane, 3.6, 3);
        pen.Dot(-10, -4, 5, 6, SKColors.White);
        pen.Dot(-11.5, -3, 3, 4, Ink);
        pen.Dot(-28, 14, 2.4, 3, Ink);
        pen.Stroke(Curve(false, (-30, 21), (-22, 20)), 2.6, Ink);
    });

    /// <summary>
    /// The place is in the middle of the body, whose underside lies 7 below it; no legs are drawn.
    /// </summary>
    public static void Pigeon(this Pen pen, double x, double y, double size, bool mirrored = false) => pen.Sized(x, y, size, () =>
    {
        pen.Cel(Smooth((-15, -2), (-8, -13), (2, -9), (20, -2), (8, 6), (-6, 7)), Hex(0xE9ECF2), 3.4, 4);
        pen.Fill(Smooth((-2, -6), (12, -3), (2, 4)), Hex(0xA9B7CC));
        pen.Dot(-9, -6, 1.8, 1.8, Ink);
        pen.Fill(Polygon(1, 0, (-14, -5), (-21, -2), (-14, 0)), Hex(0xF0A42E));
    }, mirrored);

    public static void Duck(this Pen pen, double x, double y, double size, bool mirrored = false) => pen.Sized(x, y, size, () =>
    {
        // The pale patch of water comes first, so that the body covers its middle and seems to
        // float. The place is thus the waterline, not the feet.
        pen.Fill(Blob(2, 2, 30, 7, 1, .05), Hex(0xD8F5EE).Fade(.7));
        pen.Cel(Smooth((-24, -6), (-26, -20), (-12, -16), (4, -18), (24, -20), (20, -4), (0, 3)), Hex(0xF7F3EA), 3.8, 5);
        pen.Cel(Blob(-16, -26, 10, 10, 2, .03), Hex(0xF7F3EA), 3.8, 4);
        pen.Fill(Polygon(1, 0, (-24, -28), (-36, -24), (-24, -21)), Hex(0xF0962E));
        pen.Dot(-19, -28, 1.8, 2.2, Ink);
    }, mirrored);

    public static void MarketStall(this Pen pen, double x, double y, double size, SKColor stripe) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(14, 4, 104, 24, .5);
        // The posts go in before counter and cloth, which hide their ends: the counter covers the
        // feet, and the awning, hanging from -156 to -112, covers the tops at -128.
        foreach (int side in Sides) pen.Cel(Polygon(side + 3, .8, (side * 74 - 6, 0), (side * 74 - 5, -128), (side * 74 + 5, -128), (side * 74 + 7, 0)), Hex(0x8A5A31), 4.4, 3);
        pen.Cel(Polygon(2, 1, (-84, -58), (84, -58), (80, 0), (-80, 0)), Hex(0xA06A3C), 5, 8);
        // The first number places the crate, 52 to the left, in the middle or 52 to the right;
        // with 4 added it also varies the crate's outline.
        foreach (var (crate, fruit) in new[] { (-1, Hex(0xE0472F)), (0, Hex(0xF0B23A)), (1, Hex(0x7DB540)) })
        {
            double middle = crate * 52;
            pen.Cel(Polygon(crate + 4, .6, (middle - 24, -74), (middle + 24, -74), (middle + 21, -50), (middle - 21, -50)), Hex(0xC9955A), 3.8, 3);
            // Five fruits stand 9 apart from 18 left of the middle to 18 right of it, every other
            // one 7 higher. They follow the crate because they overlap its upper edge.
            for (int i = 0; i < 5; i++) pen.Cel(Blob(middle - 18 + i * 9, -76 - i % 2 * 7, 7.4, 7.4, i, .03), fruit, 3, 3);
        }
        pen.Awning(-90, -156, 196, 44, 7, stripe);
        // This beam spans -164 to -152 and so hides the upper edge of the cloth at -156.
        pen.Cel(Polygon(7, .6, (-94, -164), (94, -164), (96, -152), (-96, -152)), Hex(0x8A5A31), 4, 3);
    });

    /// <summary>Striped cloth, a little wider at its lower edge.</summary>
    public static void Awning(this Pen pen, double x, double y, double width, double height, int stripes, SKColor colour)
    {
        double step = width / stripes;
        for (int i = 0; i < stripes; i++)
        {
            // The spread pushes each lower edge away from the middle, by 2.4 more per stripe. Of
            // seven stripes the outer ones move 3 * 2.4 = 7.2 and the middle one stays. Neighbours
            // would then part by 2.4 at the bottom, but the 1.5 added on both sides of each makes
            // 3, so they overlap by .6. The division by 2.0 keeps the half step that an even
            // number of stripes needs.
            double left = x + i * step, spread = (i - (stripes - 1) / 2.0) * 2.4;
            pen.Cel(Polygon(i, .5, (left, y), (left + step, y), (left + step + spread + 1.5, y + height, -7), (left + spread - 1.5, y + height)), i % 2 == 0 ? colour : Hex(0xF8EBCB), 4, 4, false);
        }
    }

    public static void Fountain(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        var stone = Hex(0xC6BBA8);
        pen.GroundShadow(14, 6, 126, 36, .5);
        pen.Cel(Blob(0, -2, 104, 40, 1, .01, 12), stone, 5.5, 10);
        // Rim and water are flatter ellipses laid over the basin, each a little higher than the
        // last, which gives the basin its depth. Column, bowl and mushroom follow, as they rise
        // out of the water.
        var rim = Blob(0, -18, 100, 36, 1, .01, 12);
        pen.Ink(rim, 4);
        pen.Fill(rim, stone.Light(.9));
        var water = Blob(0, -15, 82, 27, 1, .01, 12);
        pen.Ink(water, 3);
        pen.GradientDown(water, Hex(0x2F7FA3), Hex(0x7CCBD2));
        pen.Cel(Polygon(2, 1, (-15, -12), (-9, -74), (9, -74), (16, -12)), stone, 4.6, 7);
        pen.Cel(Smooth((-44, -92), (44, -92), (30, -72), (0, -66), (-30, -72)), stone, 4.8, 7);
        pen.Fill(Blob(0, -92, 40, 9, 1, .01), Hex(0x8FD6DA));
        pen.Cel(Polygon(2, 1, (-8, -92), (-6, -116), (7, -116), (9, -92)), stone, 4, 4);
        pen.Thing(Things.Mushroom, 0, -138, 58);
        foreach (int side in Sides)
        {
            // The two streams on a side leave the bowl together and fall to 56 and 68 from the
            // middle. Both ends lie over the ripple below, which spans 45 to 75, so a change to
            // one calls for a change to the other.
            for (int i = 0; i < 2; i++) pen.Fill(Brush(7, (side * 36, -86), (side * (52 + i * 9), -78), (side * (56 + i * 12), -22)), Hex(0xD9F6F4).Fade(.85));
            pen.Stroke(Blob(side * 60, -16, 15, 5, 1, .02), 2.6, Hex(0xE9FBFA).Fade(.8));
        }
    });

    /// <summary>An arched foot bridge from left to right.</summary>
    public static void Bridge(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        const int Planks = 7, ArchSteps = 8, DeckSteps = 12;
        var stone = Hex(0xB8AB97);
        var deck = Smooth((-176, -30), (-90, -62), (0, -74), (90, -62), (176, -30), (176, 10), (90, -22), (0, -34), (-90, -22), (-176, 10));
        pen.Ink(deck, 5);
        pen.GradientDown(deck, Hex(0xE2C998), Hex(0xC9AA74));
        for (int i = -Planks; i <= Planks; i++)
        {
            // This parabola follows the far edge of the deck: -74 in the middle and about -36 for
            // the outermost joints at 161. Each joint then runs 35 down across the deck.
            double top = -74 + 44 * Math.Pow(i / 7.5, 2);
            pen.Stroke(Curve(false, (i * 23, top + 3), (i * 23, top + 38)), 3, Ink.Fade(.35));
        }
        // The wall's outline is one closed walk: along the top from left to right, down the right
        // foot, back under the arch from right to left, and up the left foot. Corners added out of
        // that order would make the outline cross itself.
        var outline = new List<Corner>();
        // i / 6.0 - 1 runs from -1 to 1, as 6 is half of DeckSteps; change both together. The top
        // lies at -30 in the middle and falls to 14 at both ends.
        for (int i = 0; i <= DeckSteps; i++) outline.Add((184 * (i / 6.0 - 1), -30 + 44 * Math.Pow(i / 6.0 - 1, 2), 0, 30));
        outline.AddRange([(184, 58), (112, 58)]);
        // Half an ellipse from (104, 56) over its crown at (0, 4) to (-104, 56).
        for (int i = 0; i <= ArchSteps; i++) outline.Add((Math.Cos(i * Math.PI / ArchSteps) * 104, 56 - Math.Sin(i * Math.PI / ArchSteps) * 52, 0, 30));
        outline.AddRange([(-112, 58), (-184, 58)]);
        var wall = Polygon(2, 1, [.. outline]);
        pen.Cel(wall, stone, 5.5, 7);
        // The surface is a plain box around the wall, 368 wide and from 60 up to -36. Without the
        // clip its stones would also fill the opening of the arch and the corners above the slope.
        pen.Clip(wall, () => pen.Stones(new Surface((u, v) => new Knot(-184 + u * 368, 60 - v * 96), 9), Stone, 6, 14));
        var rail = Curve(false, (-186, 14), (-92, -22), (0, -34), (92, -22), (186, 14));
        // A wider dark stroke beneath the pale one makes the rail's outline. The shift of 3
        // downwards leaves the lower edge heavier than the upper.
        pen.At(1, 3, () => pen.Stroke(rail, 21, Ink));
        pen.Stroke(rail, 13, stone.Light(.8));
        // The end posts come last because they cover the ends of rail and wall at 184.
        foreach (int side in Sides) pen.Cel(Polygon(side + 3, 1, (side * 184 - 15, 60), (side * 184 - 14, -8), (side * 184 + 14, -8), (side * 184 + 16, 60)), stone.Light(.3), 5, 7);
    });
}
