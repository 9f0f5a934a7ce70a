/*
 * Paints a mirror in two pictures between which a face can be laid: the glass with a dim room in
 * it, and the gilded frame with glints on the pane. Both take their size from the last two parts
 * of the name and put their origin at the corner of the glass, so they fit at the same position.
 * Glass fills its shelves from column and row without keeping state, so a given size shows the
 * same things in the same places.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The mirror in which a face is made, in two layers with the face between them: "mirror/glass/560/660" and "mirror/frame/560/660",
/// where the numbers are the size of the glass. Sizes and positions are those of the glass; the frame reaches beyond.
/// </summary>
[Draws("mirror")]
sealed class Mirrors : ListedPainter
{
    const double Rim = 44, Crest = 120, Foot = 80;

    static readonly LightTable Behind = new("mirror", .74, .86, .94, .42, .34, Hex(0x9CC4D0));

    public Mirrors()
    {
        // The frame is painted at negative coordinates and past the far edges, so it needs this
        // margin. The widest parts are the lower corner ornaments, 64 to the sides and 74 below
        // the glass, before their outlines.
        var around = new SKRect((float)Foot + 20, (float)Crest, (float)Foot + 20, (float)Foot);
        AddFamily("glass/#/#", [560, 660], name => new(SizeIn(name), pen => Glass(pen, name.Number(2), name.Number(3))));
        AddFamily("frame/#/#", [560, 660], name => new(SizeIn(name), pen => Frame(pen, name.Number(2), name.Number(3)), Overflow: around));

        // The parts of a name count from 0, so in "mirror/glass/560/660" the width is part 2 and
        // the height part 3.
        static SKSizeI SizeIn(ArtName name) => new(name.Number(2), name.Number(3));
    }

    /// <summary>The shelves of the room behind the player, seen the other way round.</summary>
    static void Glass(Pen pen, double width, double height)
    {
        var glass = RoundBox(0, 0, width, height, 18);
        pen.GradientDown(glass, Hex(0xA9D4DC), Hex(0x6FA9BC), Hex(0x4E7F9A));
        pen.Clip(glass, () =>
        {
            pen.Glow(width * .3, height * .25, width * .8, Hex(0xFFF3CC).Fade(.45));
            var light = pen.Light;
            // The shelves get their own light. The pen's former one is put back below, since the
            // pen keeps whatever is set here.
            pen.Light = Behind;
            // A height of 660 gives four rows, at 0, 170, 340 and 510. The last one is cut off by
            // the clip.
            for (int row = 0; row * 170 < height; row++)
            {
                for (int column = 0; column < 4; column++)
                {
                    // The first column starts at -40, outside the glass, so the shelf seems to go
                    // on behind the frame. The back panels take .27 of the width and leave gaps,
                    // while the boards take the full step of .30 and join up.
                    double x = column * width * .30 - 40, y = 20 + row * 170;
                    pen.Box(x, y, width * .27, 150, Hex(0x6A4A34));
                    pen.Box(x, y + 150, width * .30, 14, Hex(0xA8703E));
                    Action<Pen>[] found = [Things.Helmet, Things.Bag, Things.Scroll, Things.Boots, Things.Book];
                    int seed = column * 7 + row * 3;
                    // Because 7 * column + 3 * row leaves the same remainder by 3 as column does,
                    // books stand in columns 0 and 3. The other columns pick by the remainder of
                    // 5: column 1 in row 0 has seed 7 and shows the scroll.
                    if (seed % 3 == 0) Books(pen, x + 10, y + 148, width * .25, seed);
                    else pen.Thing(found[seed % found.Length], x + width * .13, y + 96, 104, 0);
                }
            }
            pen.Light = light;
            // A pale veil over everything painted so far sets the room back behind the glass.
            pen.Box(0, 0, width, height, Hex(0x8FC0D0).Fade(.42));
        });
    }

    static void Books(Pen pen, double x, double floor, double width, int seed)
    {
        const int Count = 5;
        ReadOnlySpan<SKColor> colours = [Hex(0x9A3B30), Hex(0x3E6FA0), Hex(0x4F7F3C), Hex(0xB07A2E), Hex(0x7A5AA0)];
        for (int i = 0; i < Count; i++)
        {
            double left = x + i * width / Count;
            // A book fills nine tenths of its place: on a width of 140 the places are 28 wide and
            // the books 25.2.
            double right = x + (i + .9) * width / Count;
            double height = 120 * (.7 + .28 * Dice.At(seed, i));
            // The seed shifts the row of colours, so each shelf shows the five once but begins
            // with a different one as seeds change; seed 3 begins with the fourth. Count must
            // match the number of colours.
            pen.Cel(Polygon(seed + i, .6, (left, floor), (right, floor), (right, floor - height), (left, floor - height)), colours[(i + seed) % Count], 3.4, 4);
        }
    }

    static void Frame(Pen pen, double width, double height)
    {
        double middle = width / 2;
        var glass = RoundBox(0, 0, width, height, 18);
        pen.Clip(glass, () =>
        {
            // Slanted glints, given as fractions of the width. They reach 10 beyond the top and
            // bottom so that the clip, not their own ends, cuts them.
            foreach (var (from, to, strength) in new[] { (.02, .20, .20), (.25, .30, .13), (.80, 1.02, .10) })
                pen.Fill(Polygon(1, 0, (width * from + height * .30, -10), (width * to + height * .30, -10), (width * to - height * .24, height + 10), (width * from - height * .24, height + 10)),
                    SKColors.White.Fade(strength));
            pen.Band(glass, 10, 14, Hex(0x1A2A3A).Fade(.45));
        });
        pen.Cel(Smooth((middle - 190, -30), (middle - 150, -62), (middle - 84, -58), (middle - 50, -96), (middle, -112), (middle + 50, -96), (middle + 84, -58),
            (middle + 150, -62), (middle + 190, -30)), Gold, 6, 9);
        foreach (int side in Sides)
        {
            pen.Stroke(Curve(false, (middle + side * 150, -36), (middle + side * 116, -50), (middle + side * 100, -34), (middle + side * 118, -28)), 6, Hex(0x8A5510));
            pen.Cel(Smooth((middle + side * (middle - 10), height + Rim - 8), (middle + side * (middle + 46), height + Rim - 20), (middle + side * (middle + 64), height + Rim + 26),
                (middle + side * (middle - 30), height + Rim + 30)), Gold, 5.5, 7);
        }
        // The glass is cut out of the rim, so that the gold leaves the face behind it visible.
        // Crest and corners were drawn before, and the rim covers their inner edges.
        var rim = RoundBox(-Rim, -Rim, width + 2 * Rim, height + 2 * Rim, 46) - glass;
        pen.Ink(rim, 7);
        pen.Gradient(rim, new SKPoint((float)-Rim, (float)-Rim), new SKPoint((float)(width + Rim), (float)(height + Rim)), Hex(0xFFE89A), Gold, DarkGold, Hex(0x8A5A18));
        pen.Stroke(RoundBox(12 - Rim, 12 - Rim, width + 2 * Rim - 24, height + 2 * Rim - 24, 38), 5, Hex(0xFFF6CC).Fade(.8));
        pen.Stroke(RoundBox(22 - Rim, 22 - Rim, width + 2 * Rim - 44, height + 2 * Rim - 44, 30), 5, Hex(0x8A5510));
        const int Across = 11, Down = 12;
        // Studs sit in the middle of equal parts: with 11 across a width of 560 the first is at
        // about 25. They lie 13 outside the glass, .30 of Rim.
        for (int i = 0; i < Across; i++)
            foreach (double y in (double[])[-Rim * .30, height + Rim * .30]) pen.Cel(Blob(width * (i + .5) / Across, y, 7, 7), Gold, 3, 2);
        for (int i = 0; i < Down; i++)
            foreach (double x in (double[])[-Rim * .30, width + Rim * .30]) pen.Cel(Blob(x, height * (i + .5) / Down, 7, 7), Gold, 3, 2);
        pen.At(middle, -62, () => pen.Star(34, Hex(0xFFF0B0), 5));
        // Drawn last, this line covers the seam between rim and glass.
        pen.Stroke(glass, 6, Ink);
    }
}
