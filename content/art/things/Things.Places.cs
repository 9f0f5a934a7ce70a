/*
 * Draws signs for buildings, rank and animals in a frame centred on the origin, back to front.
 * Guild and Crown also serve as parts: Guild carries a small Crown, and other signs scale either
 * one down or lay a badge on it, so a change to their outlines shows there too. Pairs come from
 * loops over Sides that multiply x by side, and rows of three from loops over -1, 0 and 1.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Signs for places and people.</summary>
partial class Things
{
    public static void Shoe(Pen pen)
    {
        var q = Curve(false, (-20, 38), (-32, 0), (-22, -30), (0, -38), (22, -30), (32, 0), (20, 38));
        // One open curve serves for the iron and for its highlight, which is narrower and shifted
        // by (-2, -3) to leave the darker metal showing below and to the right.
        pen.Cord(q, 32, 22, Hex(0x6F7C92));
        pen.At(-2, -3, () => pen.Stroke(q, 13, Hex(0xB4C0D0)));
        foreach (var (a, b) in new[] { (-25, 20), (-29, -6), (-14, -32), (14, -32), (29, -6), (25, 20) }) pen.Dot(a, b, 3.4, 3.4, Ink);
    }

    public static void Gate(Pen pen)
    {
        pen.Cel(Cut(1, (-40, 44), (-40, -8, -10, 10), (0, -46, -10, 16), (40, -8, 0, 10), (40, 44)), Hex(0x8D8A96), 5, 8);
        var o = Cut(.5, (-24, 44), (-24, -2, -7, 8), (0, -26, -7, 10), (24, -2, 0, 8), (24, 44));
        pen.Fill(o, Hex(0x1B1424));
        // The clip keeps the glow, which spreads 46 around a point below the gate, off the
        // stonework.
        pen.Clip(o, () => pen.Glow(0, 46, 46, Hex(0xE86A2A).Fade(.8)));
        for (int i = -1; i <= 1; i++)
        {
            pen.Cord(8, 4.4, Steel, (i * 13, -22), (i * 13, 24));
            pen.Fill(Cut(0, (i * 13 - 5, 22), (i * 13 + 5, 22), (i * 13, 34)), Steel);
        }
        foreach (int j in new[] { -8, 10 })
        {
            pen.Cord(7, 3.6, Steel, (-22, j), (22, j));
        }
        // Outlined last, so that the edge of the opening lies over the bars that meet it.
        pen.Stroke(o, 4, Ink);
    }

    public static void Skull(Pen pen)
    {
        pen.Cel(Smooth((-36, -10), (-24, -36), (4, -42), (30, -30), (37, -4), (26, 14), (22, 36), (-18, 37), (-22, 15)), Hex(0xF0E6CE), 5, 8);
        pen.Fill(Blob(-14, -2, 10, 11.5, 3, .06), Ink);
        pen.Fill(Blob(15, -2, 9.5, 11, 4, .06), Ink);
        pen.Fill(Cut(0, (-3, 16), (2, 7), (7, 16)), Ink);
        // The teeth are spaced around x 2, in line with the nose, and draw together slightly: x
        // -8, 2, 12 above and -7.6, 2, 11.6 below.
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (2 + i * 10, 24), (2 + i * 9.6, 36)), 3.6, Ink);
    }

    public static void Castle(Pen pen)
    {
        pen.Cel(Cut(.8, (-20, 44), (-20, -10), (20, -10), (20, 44)), Hex(0xB3A998), 4.5, 5);
        foreach (int s in Sides)
        {
            // Only the tower's centre is mirrored. Adding 12 outside the product keeps the points
            // in the same order on both sides: 18 to 42 for side 1.
            pen.Cel(Cut(.8, (s * 30 - 12, 45), (s * 30 - 12, -12), (s * 30 + 12, -12), (s * 30 + 12, 45)), Hex(0xC6BBA6), 4.5, 5);
            pen.Cel(Cut(.8, (s * 30 - 17, -11), (s * 30, -46, 0, 2), (s * 30 + 17, -11)), Brick, 4.5, 5);
        }
        pen.Fill(Cut(.3, (-9, 44), (-9, 22, -4), (0, 13, -4), (9, 22), (9, 44)), Ink);
        // Battlements 9 wide stand 12 apart, leaving gaps of 3. Their feet, at y -9, reach 1 below
        // the wall's top so that no slit shows.
        for (int i = -1; i <= 1; i++) pen.Cel(Cut(.3, (i * 12 - 4.5, -9), (i * 12 - 4.5, -18), (i * 12 + 4.5, -18), (i * 12 + 4.5, -9)), Hex(0xB3A998), 3, 0);
    }

    public static void Guild(Pen pen)
    {
        pen.Cel(Cut(.8, (-28, -40), (28, -40), (28, 30), (0, 46), (-28, 30)), Hex(0x2F6FA3), 5, 7);
        pen.Fill(Cut(.5, (-20, -32), (-13, -32), (-13, 30), (-20, 26)), Gold);
        pen.Fill(Cut(.5, (13, -32), (20, -32), (20, 26), (13, 30)), Gold);
        pen.Sized(0, -2, .36, () => Crown(pen));
        // The rail goes on last and hides the cloth's upper edge at y -40.
        pen.Cel(Cut(.5, (-38, -47), (38, -47), (38, -37), (-38, -37)), Timber, 4.5, 3);
    }

    /// <summary>To the account, and so to all its heroes.</summary>
    public static void Key(Pen pen) => pen.At(-3, 2, -40, .9, .9, () =>
    {
        // The hole sits 2 left of the ring's centre, so the ring is 17 thick where the shaft joins
        // and 13 opposite. The shaft starts at x -10, right of the hole's edge at -22; a longer
        // one would fill the hole in the union below.
        var bow = Oval(-30, 0, 25, 25) - Oval(-32, 0, 10, 10);
        pen.Cel(bow + RoundBox(-10, -7, 66, 14, 5) + RoundBox(26, 0, 10, 24, 3) + RoundBox(44, 0, 11, 28, 3), Gold, 4, 4);
    });

    public static void Crown(Pen pen)
    {
        pen.Cel(Polygon(4, .6, (-36, 34, 0, 5), (-44, -20, 0, 3), (-20, 0, 0, 3), (0, -36, 0, 3), (20, 0, 0, 3), (44, -20, 0, 3), (36, 34, 0, 5)), Gold, 5, 8);
        foreach (var (x, y) in new[] { (-44, -24), (0, -40), (44, -24) }) pen.Cel(Blob(x, y, 7, 7), Ruby, 4, 3);
        pen.Fill(Polygon(4, .4, (-34, 18), (34, 18), (33, 27), (-33, 27)), DarkGold);
        // The middle gem is blue, and its neighbours at x -18 and 18 are rubies.
        for (int i = -1; i <= 1; i++) pen.Dot(i * 18, 22, 4.5, 4.5, i == 0 ? Hex(0x3FA7C9) : Ruby);
    }

    public static void Trophy(Pen pen)
    {
        foreach (int s in Sides)
        {
            var h = Curve(false, (s * 22, -28), (s * 42, -28), (s * 38, -4), (s * 16, 4));
            // The handles come before the cup, which covers their inner ends.
            pen.Cord(h, 14, 7, DarkGold);
        }
        pen.Cel(Cut(.5, (-28, -40), (28, -40), (24, -6, -8, 14), (7, 12, 0, 8), (7, 26), (-7, 26), (-7, 12, 0, 8), (-24, -6, 0, 14)), Gold, 5, 8);
        pen.Cel(Cut(.5, (-21, 27), (21, 27), (26, 44), (-26, 44)), Timber, 5, 5);
        pen.At(0, -18, () => pen.Star(13, Hex(0xFFF3C0), 0));
    }

    public static void Paw(Pen pen)
    {
        pen.Cel(Smooth((-24, 24), (-14, 4), (0, -4), (14, 4), (24, 24), (13, 37), (0, 33), (-13, 37)), Hex(0xB9763C), 5, 7);
        foreach (var (a, b) in new[] { (-31, -4), (-12, -25), (12, -25), (31, -4) }) pen.Cel(Blob(a, b, 10, 13, 2, .03), Hex(0xB9763C), 5, 4);
    }
}
