/*
 * Paints a gingerbread house as an advent calendar, in three pictures: the house with a night
 * scene in its middle, one door, and a glow. The night scene measures 500 by 560, which is the
 * size of the glow and of two doors side by side, so these sizes have to change together.
 * PaintHouse calls the other painters from back to front, and they share the palette and the
 * middle axis.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The advent calendar, a house of gingerbread: "advent/back", one of its two doors, and the light behind them.</summary>
[Draws("advent")]
sealed class AdventHouse : ListedPainter
{
    /// <summary>
    /// Half the width of the house picture, 992. Whatever comes in pairs is placed from this axis.
    /// </summary>
    const double Middle = 496;

    static readonly SKColor Dough = Hex(0xB8743A), Chocolate = Hex(0x5E3220), Icing = Hex(0xFFF8EC), Fir = Hex(0x2F7048), Cherry = Hex(0xC8343A), Candlelight = Hex(0xFFD66A);
    static readonly SKColor[] Sweets = [Cherry, Hex(0x5AB05A), Gold, Hex(0x5A9AD8)];

    public AdventHouse()
    {
        // The pines stand at x 26 and 966, so their outer branches need the margin of 120 at each
        // side.
        Add("back", new(992, 1217), PaintHouse, overflow: new(120, 0, 120, 0));
        Add("door", new(250, 560), PaintDoor);
        Add("glow", new(500, 560), pen => pen.Glow(250, 260, 250, Candlelight.Fade(.9)));
    }

    static void PaintHouse(Pen pen)
    {
        foreach (int side in Sides) pen.Pine(Middle + side * 470, 1130, 2.1, side + 4, Fir);
        // The chimney is piled from y 250 upwards and comes before wall and roof, which hide its
        // foot.
        for (int brick = 0; brick < 5; brick++) pen.Cel(RoundBox(690 + brick % 2 * 6, 250 - brick * 42, 106, 44, 10), brick % 2 == 0 ? Chocolate.Light(.6) : Dough, 5, 7);
        pen.Cel(Puff(746, 74, 62, 20, 3), Icing, 5, 7);
        pen.Cel(Polygon(3, 2, (96, 430), (Middle, 90), (896, 430), (886, 1110), (106, 1110)), Dough, 9, 26);
        PaintGable(pen);
        foreach (int side in Sides) PaintPillar(pen, side);
        // PaintRoof knows just the right half. A scale of -1 mirrors it for the left, and the
        // cherry drawn next covers the joint at the top.
        foreach (int side in Sides) pen.At(Middle, 0, 0, side, 1, () => PaintRoof(pen));
        pen.Cel(Blob(Middle, 36, 28, 28), Cherry, 5, 8);
        PaintParlour(pen);
        pen.Cel(Puff(Middle, 1142, 500, 44, 5, 22, .9), Icing, 6, 14);
        // With side -1 or 1 the index becomes 0 or 2, so the left man has cherry buttons and the
        // right one gold.
        foreach (int side in Sides) pen.At(Middle + side * 390, 1120, side * 9, 1, 1, () => PaintGingerbreadMan(pen, Sweets[side + 1]));
    }

    /// <summary>Piped scallops round a lit window, behind which a candle burns.</summary>
    static void PaintGable(Pen pen)
    {
        for (int row = 0; row < 4; row++)
            for (int scallop = -row - 2; scallop < row + 2; scallop++)
            {
                double x = Middle + scallop * 56, y = 190 + row * 48;
                pen.Stroke(Curve(false, (x, y), (x + 28, y + 22), (x + 56, y)), 6, Icing.Fade(.85));
            }
        pen.Cel(Blob(Middle, 272, 84, 84, 2, .01), Icing, 6, 8);
        pen.GradientDown(Oval(Middle, 272, 66, 66), Candlelight, Hex(0xE8803A));
        pen.Stroke(Oval(Middle, 272, 66, 66), 5, Ink);
        pen.Candle(Middle, 330, 1.5, 110);
    }

    static void PaintPillar(Pen pen, int side)
    {
        var pillar = RoundBox(Middle + side * 340 - 26, 440, 52, 670, 22);
        pen.Cel(pillar, Icing, 6, 8);
        pen.Clip(pillar, () =>
        {
            // The stripes begin and end outside the pillar, 40 to either side of its axis, and the
            // clip cuts them to its shape.
            for (int y = 450; y < 1130; y += 70) pen.Stroke(Curve(false, (Middle + side * 300, y), (Middle + side * 380, y + 44)), 26, Cherry);
        });
        // The stripes have covered the inner half of the first outline, so it is drawn again.
        pen.Stroke(pillar, 6, Ink);
    }

    /// <summary>The right half, counted from the ridge: chocolate, icing that has run, and sweets stuck in it.</summary>
    static void PaintRoof(Pen pen)
    {
        // The points at x -2 lie just across the ridge, so that the mirrored halves overlap and
        // leave no gap.
        pen.Cel(Polygon(3, 2, (-2, 50), (480, 420), (430, 494), (-2, 160)), Chocolate, 8, 14);
        List<Knot> icing = [Sharp(-3, 26), (240, 206), (486, 404)];
        // The outline went down the upper edge to the eaves and now comes back along the lower
        // one, so the drips count from 8 to 1; counting up would make it cross itself. Each adds a
        // tip and the hollow beside it: drip 1 gives (58, 180) and (30, 110).
        for (int drip = 8; drip > 0; drip--) icing.AddRange([(drip * 58, 124 + drip * 44 + drip % 3 * 12), (drip * 58 - 28, 66 + drip * 44)]);
        pen.Cel(Smooth([.. icing, Sharp(-3, 110)]), Icing, 5, 9);
        for (int i = 1; i < 8; i++) pen.Cel(Blob(i * 60, 62 + i * 45, 17, 17), Sweets[i % Sweets.Length], 4, 5);
    }

    /// <summary>The winter night in which the gift floats.</summary>
    static void PaintParlour(Pen pen)
    {
        var view = RoundBox(246, 510, 500, 560, 10);
        // The icing is 20 larger than the view on each side and so becomes its frame.
        pen.Cel(RoundBox(226, 490, 540, 600, 22), Icing, 7, 10);
        pen.GradientDown(view, Hex(0x1A1E52), Hex(0x4A3A82));
        pen.Clip(view, () =>
        {
            // The centre of the snow lies 20 below the view, and the clip leaves just the crest of
            // the hill.
            pen.Fill(Blob(Middle, 1090, 360, 90, 3), Hex(0x9AA4D8));
            foreach (int side in Sides) pen.Pine(Middle + side * 200, 1040, .8, side + 2, Fir.Shade(.6));
            pen.Motes(view.Bounds, 40, Icing);
        });
    }

    /// <summary>The left door. Shut, the two show one wreath.</summary>
    static void PaintDoor(Pen pen)
    {
        var door = RoundBox(4, 4, 244, 552, 12);
        pen.Cel(door, Dough.Light(.5), 7, 14);
        pen.Dashes(RoundBox(24, 24, 204, 512, 18).Path, Icing, 7, 20, 14);
        // Remainder and quotient by 2 give column and row, so the four squares stand two by two.
        for (int square = 0; square < 4; square++) pen.Cel(RoundBox(48 + square % 2 * 80, 372 + square / 2 * 72, 74, 66, 8), Chocolate, 4, 8);
        // Wreath and bow reach over the right edge of the door; the clip cuts them there, where
        // the other door continues them.
        pen.Clip(door, () =>
        {
            for (int twig = 0; twig <= 8; twig++) pen.Cel(Puff(OnWreath(twig).X, OnWreath(twig).Y, 30, 30, twig, 7), Fir.Light(twig % 2 * .7), 4, 6);
            // Berries sit on the odd steps between the ends: 1 and 5 are cherry, 3 and 7 gold.
            for (int berry = 1; berry < 8; berry += 2) pen.Cel(Blob(OnWreath(berry).X, OnWreath(berry).Y, 12, 12), berry % 4 == 1 ? Cherry : Gold, 3, 4);
            pen.Cel(Polygon(2, 1, (250, 300), (186, 268), (182, 330)), Cherry, 5, 7);
        });

        // Eight steps lead along the left half of an ellipse: step 0 is the top at (248, 74), step
        // 4 the far left at (124, 186), step 8 the bottom at (248, 298).
        static Knot OnWreath(int step) => (248 - Math.Sin(step * Math.PI / 8) * 124, 186 - Math.Cos(step * Math.PI / 8) * 112);
    }

    static void PaintGingerbreadMan(Pen pen, SKColor buttons)
    {
        // Arms, body and legs are joined into one shape before painting, so that no outline runs
        // between them. The head is painted afterwards and overlaps the neck.
        pen.Cel(Tube((-56, -40, 17), (0, -22, 22), (56, -40, 17)) + Tube((-32, 56, 19), (0, -10, 28)) + Tube((32, 56, 19), (0, -10, 28)), Dough.Light(.6), 5, 7);
        pen.Cel(Blob(0, -72, 38, 36), Dough.Light(.6), 5, 7);
        foreach (int side in Sides) pen.Dot(side * 13, -80, 5, 6, Ink);
        pen.Line(Icing, 7, (-18, -64), (0, -54), (18, -64));
        foreach (int y in (int[])[-18, 6]) pen.Cel(Blob(0, y, 7, 7), buttons, 3, 2);
    }
}
