/*
 * Registers the separate pictures of a prize wheel in its constructor, each with a size and a
 * callback that paints it. Both faces come from DrawWheel and differ in their colours, while the
 * light and the stand are made to lie concentrically above and below a face. Where the fields are
 * painted follows from the angles in Rest, so the angles and the faces have to change together.
 * The prizes come from a table, and WheelKeeper supplies both the names and the drawing of the
 * keeper's pictures.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The wheel of fortune with everything that hangs on it: "wheel/wheel", "wheel/happymood", "wheel/goldsmall".</summary>
[Draws("wheel")]
sealed class FortuneWheel : ListedPainter
{
    const double Side = 1000, Middle = Side / 2, Rim = 470;

    /// <summary>By how many degrees the wheel has turned when a field, from the first to the last, lies below the stopper.</summary>
    static readonly double[] Rest = [346, 307.8, 273.3, 239.7, 204.3, 168.6, 130.7, 95.3, 61.23, 25.8];

    /// <summary>
    /// IsLarge picks the size at which the constructor draws the thing, 140 or 92 on a 150 by 150
    /// picture; that is how one thing can serve for both a small and a large prize.
    /// </summary>
    static readonly (string Name, Action<Pen> Thing, bool IsLarge)[] Prizes =
    [
        ("goldsmall", Things.Coin, false), ("goldlarge", Things.CoinPile, true), ("woodsmall", Things.Wooden, false), ("woodlarge", Things.Wooden, true),
        ("stonesmall", Things.StoneBlocks, false), ("stonelarge", Things.StoneBlocks, true), ("xpsmall", Things.Experience, false), ("xplarge", Things.Experience, true),
        ("crystal", Things.Splinter, true), ("souls", Things.Soul, true), ("fruits", Things.FruitBasket, true), ("item", Things.Gift, true), ("mushroom", Things.Mushroom, true),
    ];

    public FortuneWheel()
    {
        var face = new SKSizeI((int)Side, (int)Side);
        Add("wheel", face, pen => DrawWheel(pen, [Hex(0x2F8A84), Hex(0xF2E4BC), Hex(0xC8402F), Hex(0xF2E4BC)]));
        Add("second", face, pen => DrawWheel(pen, [Hex(0x6A4A9A), Hex(0xF0D890), Hex(0x3F6FA8), Hex(0xF0D890)]));
        // The light and the stand are centred on (550, 550), a face on (500, 500), so a face must
        // be placed 50 to the right and 50 down to share their axle.
        Add("overlay", new(1100, 1100), DrawLight);
        Add("stand", new(1100, 1240), DrawStand);
        Add("chicken", new(220, 230), DrawChicken);
        // The shift by (120, 26) brings the tip of the beak from (100, 212) to (220, 238), the
        // middle of the picture's width, just above its lower edge.
        Add("stopperbird", new(440, 250), pen => pen.At(120, 26, () => DrawWoodpecker(pen)));
        foreach (var (name, thing, isLarge) in Prizes) Add(name, new(150, 150), pen => pen.Thing(thing, 75, 75, isLarge ? 140 : 92));
        // The names come from the keeper's own table, so a mood added there gets its picture
        // without a change here.
        foreach (string mood in WheelKeeper.MoodNames) Add(mood, new(860, 980), pen => DrawKeeper(pen, mood));
    }

    static void DrawKeeper(Pen pen, string mood)
    {
        // The figure only collects its parts here and reaches the canvas in the last line, after
        // the shadow. Dice made from the same word start the same way for each mood.
        var figure = new Figure(new Dice("tib"));
        new WheelKeeper(figure, mood).Draw();
        pen.GroundShadow(450, 934, 320, 44, .8);
        pen.Figure(figure, 430, 936, 1.12);
    }

    /// <summary>
    /// Paints from the back to the front: golden disc, fields, bulbs, hub. The colours repeat
    /// around the ten fields; with four of them, the last field takes the second colour and the
    /// first field the first, so these neighbours differ too.
    /// </summary>
    static void DrawWheel(Pen pen, SKColor[] colours)
    {
        pen.Cel(Blob(Middle, Middle, Rim + 22, Rim + 22, 2, .003, 24), Gold, 9, 16);
        for (int field = 0; field < Rest.Length; field++)
        {
            // Edges fall as the field number rises. Field 0 reaches from 365.9 down to 326.9
            // degrees, the last one from 43.515 down to 5.9, which is 365.9 less a full turn, so
            // the circle closes without a gap.
            double from = Edge(field);
            double to = Edge(field + 1);
            var path = new SKPathBuilder();
            path.MoveTo((float)Middle, (float)Middle);
            // Skia measures angles clockwise from three o'clock, hence the 90 degrees taken off.
            // The arc starts at the smaller edge and sweeps forward: field 0 starts at 236.9 and
            // sweeps 39 degrees. Without a forced move, the arc is joined to the middle by a line,
            // which makes it a sector.
            path.ArcTo(SKRect.Create((float)(Middle - Rim + 26), (float)(Middle - Rim + 26), (float)(Rim - 26) * 2, (float)(Rim - 26) * 2), (float)(to - 90), (float)(from - to), false);
            path.Close();
            var sector = new Shape(path.Detach());
            pen.Fill(sector, colours[field % colours.Length]);
            pen.Band(sector, -10, -10, colours[field % colours.Length].Shade(.8).Fade(.6));
            pen.Clip(sector, () => pen.Stroke(Oval(Middle, Middle, 168, 168), 60, Ink.Fade(.14)));
            // The narrower gold leaves 4 of ink on either side. The next field paints over half of
            // this border and then strokes it again, so both strokes must stay inside the loop.
            pen.Stroke(sector, 14, Ink);
            pen.Stroke(sector, 6, Gold);
        }
        for (int i = 0; i < 20; i++)
        {
            // The golden ring shows from radius 444 to 492, and the bulbs sit on its middle line,
            // at 468. Their even number lets the two colours alternate all the way round.
            double angle = i * Math.Tau / 20;
            pen.Cel(Blob(Middle + Math.Cos(angle) * (Rim - 2), Middle + Math.Sin(angle) * (Rim - 2), 13, 13), i % 2 == 0 ? Hex(0xFFF3B8) : Hex(0xE8502E), 5, 3);
        }
        pen.Cel(Blob(Middle, Middle, 92, 92, 3, .005, 18), Gold, 8, 13);
        pen.Thing(Things.Clover, Middle, Middle, 116);

        // the border halfway to the neighbour, clockwise from the top
        static double Edge(int field)
        {
            // Field 0 has the last field as its neighbour, one turn further on: (25.8 + 360 + 346)
            // / 2 = 365.9. A field equal to Rest.Length is allowed and gives the closing edge,
            // (25.8 + 346 - 360) / 2 = 5.9.
            double before = Rest[(field + Rest.Length - 1) % Rest.Length] + (field == 0 ? 360 : 0);
            double here = Rest[field % Rest.Length] - (field == Rest.Length ? 360 : 0);
            return field == Rest.Length ? (Rest[^1] + Rest[0] - 360) / 2 : (before + here) / 2;
        }
    }

    /// <summary>Light and shade that stay where they are while the wheel turns below them.</summary>
    static void DrawLight(Pen pen)
    {
        var face = Oval(550, 550, Rim - 26, Rim - 26);
        pen.Band(face, 16, 22, Cool.Fade(.3));
        pen.Clip(face, () => pen.Glow(860, 900, 620, Cool.Fade(.34), 1, SKBlendMode.SrcOver));
        pen.Fill(Brush(12, (110, 380), (200, 234), (350, 126)), SKColors.White.Fade(.7));
    }

    /// <summary>Behind the wheel, whose axle is at (550, 550): a ring of rays and a trestle, one foot of which stands on a book.</summary>
    static void DrawStand(Pen pen)
    {
        pen.GroundShadow(570, 1186, 520, 54, .8);
        pen.Cel(RoundBox(750, 1150, 200, 48, 12), Hex(0x7A54B0), 5, 6);
        pen.Cel(RoundBox(770, 1161, 180, 26, 8), Parchment, 2, 3);
        foreach (int side in Sides)
        {
            // The right foot ends 50 higher than the left one, at 1146, just above the book's top
            // edge at 1150. The book is painted first, so the foot stands in front of it.
            double foot = side < 0 ? 1196 : 1146;
            pen.Cel(Polygon(side + 2, 1, (550 - side * 40, 550), (550 + side * 40, 550), (550 + side * 350, foot), (550 + side * 246, foot)),
                Hex(0x9A6536), 7, 16);
        }
        pen.Cel(RoundBox(290, 1066, 520, 54, 10), Wood, 6, 10);
        // Thirty rays of 12 degrees make a full turn. The disc painted afterwards reaches to
        // radius 498 and hides their inner ends at 476, so only the points up to 540 stick out.
        for (int ray = 0; ray < 30; ray++)
            pen.At(550, 550, ray * 12, 1, 1, () => pen.Cel(Polygon(ray, .5, (-44, -476), (0, -540, 0, 10), (44, -476)),
                ray % 2 == 0 ? Brick : DarkGold, 5, 7));
        pen.Cel(Oval(550, 550, 498, 498), DarkWood, 4, 0);
    }

    static void DrawChicken(Pen pen)
    {
        pen.GroundShadow(116, 216, 80, 12);
        // The legs come before the body, which then covers their upper ends.
        foreach (int x in (ReadOnlySpan<int>)[96, 136]) pen.Cord(12, 6, Hex(0xF0902A), (x, 176), (x, 210), (x - 16, 216));
        pen.Cel(Smooth((30, 130), (44, 86), (84, 66), (130, 84), Sharp(204, 70), (196, 130), (160, 180), (84, 188)), Hex(0xFBF4E4), 6, 14);
        pen.Cel(Smooth((96, 110), (140, 104), Sharp(176, 128), (130, 156), (98, 146)), Hex(0xEFE0C4), 5, 7);
        pen.Cel(Smooth((34, 120), (30, 60), (54, 28), (86, 32), (98, 70), (92, 116)), Hex(0xFBF4E4), 6, 9);
        pen.Cel(Smooth((46, 34), (44, 8), (60, 18), (70, 2), (80, 18), (94, 12), (88, 38)), Brick, 5, 5);
        pen.Cel(Polygon(2, .5, (36, 56), (4, 70, 0, 4), (36, 80)), Hex(0xF0902A), 5, 4);
        pen.Cel(Blob(40, 94, 9, 14, 2, .02), Brick, 4, 3);
        pen.Dot(58, 58, 10, 12, SKColors.White);
        pen.Dot(55, 59, 5, 7, Ink);
    }

    /// <summary>It stops the wheel with its beak, and has opinions about that.</summary>
    static void DrawWoodpecker(Pen pen)
    {
        var plumage = Hex(0x4F8FD0);
        for (int feather = 0; feather < 3; feather++)
            pen.Cel(Tube((240, 70, 14), (280, 30 + feather * 22, 15), (304, feather * 34, 6)), plumage.Shade(.6), 5, 5);
        foreach (int x in (ReadOnlySpan<int>)[190, 222])
            pen.Cord(15, 7, Hex(0xF0902A), (x, 110), Sharp(x + 4, 132 + (x - 190) / 3), (x - 14, 150 + (x - 190) / 3));
        pen.Cel(Blob(190, 72, 76, 52), plumage, 7, 14);
        pen.Cel(Smooth((176, 52), (220, 40), Sharp(272, 62), (226, 96), (184, 88)), Parchment, 5, 7);
        pen.Cel(Smooth((40, 60), (64, 18), (110, 6), (156, 30), (168, 86), (140, 132), (84, 134), (46, 108)), plumage, 7, 14);
        pen.Cel(Smooth((60, 24), Sharp(50, -2), (92, 8), Sharp(120, -6), (140, 20), (100, 30)), Brick, 5, 6);
        pen.Cel(Polygon(3, .5, (76, 118), (100, 212, 0, 6), (126, 118)), Hex(0xF0B23A), 7, 9);
        foreach (int side in Sides)
        {
            pen.Cel(Blob(102 + side * 30, 70, 25, 28, 2, .01), SKColors.White, 5, 3);
            // Pupils sit 6 closer to the beak than the whites and 10 lower, and the brows fall
            // towards the middle, which together make the scowl.
            pen.Dot(102 + side * 24, 80, 9, 11, Ink);
            pen.Fill(Brush(12, (102 + side * 54, 34), (102 + side * 30, 38), (102 + side * 8, 50)), Ink);
        }
    }
}
