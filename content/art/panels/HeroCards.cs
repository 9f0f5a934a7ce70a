/*
 * Lists and paints the pictures that make up a hero's card: ground, frame, level plate, foot, band
 * and the card of the empty place. The constructor pairs each name with a size and a painter that
 * draws on the Pen it is handed. Ground and frame are separate pictures whose edges overlap, so
 * both take their measures from Side, Rim and Corner. The empty place is one whole picture
 * instead: Lamp paints its scene, lets Shadow set a figure in it and closes with the same Frame
 * that the cards use.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Pieces of the cards from which a hero is chosen. Grounds go by class; "last" is the hero played last, "leaving" one being removed, "new" the empty place.</summary>
[Draws("herocard")]
sealed class HeroCards : ListedPainter
{
    /// <summary>
    /// The opening of the frame begins at Rim and is 370 - 24 = 346 wide. Ground, foot and band
    /// take their insets from these numbers too, so a change here moves them together.
    /// </summary>
    const int Side = 370, Rim = 12, Corner = 28;

    /// <summary>
    /// The place in this list is the number in the picture's name: 0x3F7FB8, at index 1, becomes
    /// "ground/1". A colour put in the middle renames those after it.
    /// </summary>
    static readonly uint[] ClassColours = [0x8E7A5E, 0x3F7FB8, 0x7A58CC, 0x2F8F68, 0x56608C, 0xE4722A, 0xC23A2E, 0xA07A42, 0x78A234, 0xD8589A, 0x46B48C, 0xF0C042];

    static readonly SKColor paleGold = Hex(0xFFF0A8), gold = Gold, darkGold = Hex(0xB97F1E), lampLight = Hex(0xFFE9A8);

    public HeroCards()
    {
        SKSizeI card = new(Side, Side), plate = new(190, 54);
        SKRect shadow = new(24, 24, 24, 26);
        // The right end is 40 wide and so holds the whole point of the plate, which runs from x
        // 170 to 188 of 190.
        SKRect plateEnds = new(30, 10, 40, 10);
        SKRect plateShadow = new(4, 4, 4, 8);
        foreach (var (number, colour) in ClassColours.Index()) Add($"ground/{number}", card, pen => Ground(pen, Hex(colour), hasRays: true));
        Add("ground/leaving", card, pen => Ground(pen, Hex(0xA8503E), hasRays: false));
        Add("frame", card, pen => CardFrame(pen, ""), overflow: shadow);
        // kind is a new variable in each round, so each painter keeps its own word even if it runs
        // after the loop.
        foreach (string kind in (string[])["last", "leaving"]) Add($"frame/{kind}", card, pen => CardFrame(pen, kind), overflow: shadow);
        Add("level", plate, pen => Plate(pen, Hex(0xBE4631)), plateEnds, plateShadow);
        Add("level/leaving", plate, pen => Plate(pen, Hex(0x7A4A44)), plateEnds, plateShadow);
        Add("foot", new(Side, 150), Foot);
        Add("band", new(Side, 58), Band);
        Add("new", new(560, 900), (pen, size) => Lamp(pen, size, isWide: false), overflow: shadow);
        Add("new/wide", new(1140, 430), (pen, size) => Lamp(pen, size, isWide: true), overflow: shadow);
    }

    static void CardFrame(Pen pen, string kind) => Frame(pen, RoundBox(0, 0, Side, Side, Corner), RoundBox(Rim, Rim, Side - 2 * Rim, Side - 2 * Rim, Corner - 9), Side, kind);

    /// <summary>The class's colour, brighter behind the face, with rays.</summary>
    static void Ground(Pen pen, SKColor colour, bool hasRays)
    {
        // Two units larger on each side than the opening of the frame, 10 to 360 against 12 to
        // 358, so that no gap shows where the two meet.
        var inside = RoundBox(Rim - 2, Rim - 2, Side - 2 * Rim + 4, Side - 2 * Rim + 4, Corner - 8);
        pen.Fill(inside, colour.Darker(.26));
        pen.Clip(inside, () =>
        {
            pen.Glow(Side * .46, Side * .42, Side * .8, colour.Lighter(.2), 1, SKBlendMode.SrcOver);
            if (!hasRays) return;
            for (int i = 0; i < 9; i++)
            {
                // Nine rays start 40 degrees apart; each covers .3 radians, about 17 degrees, and
                // the rest is gap.
                double from = i * Math.Tau / 9 + .2;
                double to = i * Math.Tau / 9 + .5;
                pen.Fill(Polygon(1, 0, (Side * .5, Side * .46), Ray(from), Ray(to)), Hex(0xFFF3CC).Fade(.13));
            }
        });

        // Goes a full Side out, 370, while the farthest corner of the ground is some 260 away, so
        // the clip cuts off the ends of the rays.
        static Corner Ray(double angle) => (Side * .5 + Math.Cos(angle) * Side, Side * .46 + Math.Sin(angle) * Side);
    }

    static void Frame(Pen pen, Shape outside, Shape inside, double height, string kind)
    {
        // The inside is cut out of the ring, so whatever lies beneath the frame shows through.
        var ring = new Shape(outside.Path.Op(inside.Path, SKPathOp.Difference));
        // The glow of "last" stays centred on the ring; other frames throw a dark shadow, moved 2
        // right and 9 down.
        if (kind == "last") pen.Blur(new(outside.Path.Op(inside.Path, SKPathOp.Difference)), Hex(0xFFC832), 11);
        else pen.Blur(ring.Moved(2, 9), Hex(0x140A14).Fade(.55), 7);
        pen.Ink(ring, 4.5);
        // height serves for both x and y, which on a square card takes the gradient from corner to
        // corner.
        if (kind == "last") pen.Gradient(ring, new(0, 0), new((float)height, (float)height), paleGold, gold, darkGold);
        else if (kind == "leaving") pen.GradientDown(ring, Hex(0x8A4A42), Hex(0x4A2424));
        else pen.Gradient(ring, new(0, 0), new((float)height, (float)height), Hex(0xC9955A), Hex(0x8A5730), Hex(0x6A4022));
        pen.Stroke(inside, 4, Tone.Ink);
        pen.Stroke(outside, 2, Hex(0xFFF0C8).Fade(.25));
    }

    static void Plate(Pen pen, SKColor colour) =>
        pen.Cel(Polygon(3, .3, (2, 2, 0, 5), (170, 2, 0, 5), (188, 27, 0, 4), (170, 52, 0, 5), (2, 52, 0, 5)), colour, 4.4);

    static void Foot(Pen pen)
    {
        // Starts 60 above the picture and is clipped to it, so the rounded upper corners fall away
        // and only the lower two remain. It ends at -60 + 198 = 138, which leaves the 12 of the
        // rim free below.
        var foot = RoundBox(Rim, -60, Side - 2 * Rim, 210 - Rim, Corner - 9);
        pen.Clip(RoundBox(0, 0, Side, 150, 0), () => pen.Gradient(foot, new(0, 0), new(0, 150), [Hex(0x20120E).Fade(0), Hex(0x20120E).Fade(.84), Hex(0x20120E).Fade(.92)], [0, .36f, 1]));
    }

    static void Band(Pen pen)
    {
        pen.Box(Rim, 2, Side - 2 * Rim, 54, Hex(0xA8322A));
        pen.Box(Rim, 2, Side - 2 * Rim, 3, Hex(0xE07A5E));
        pen.Box(Rim, 0, Side - 2 * Rim, 2, Hex(0x5A1612));
        pen.Box(Rim, 55, Side - 2 * Rim, 3, Hex(0x5A1612));
    }

    /// <summary>A stage on which nobody stands yet but the shadow of somebody.</summary>
    static void Lamp(Pen pen, SKSizeI size, bool isWide)
    {
        double width = (double)size.Width;
        double height = (double)size.Height;
        var outside = RoundBox(0, 0, width, height, Corner);
        var inside = RoundBox(Rim, Rim, width - 2 * Rim, height - 2 * Rim, Corner - 9);
        // In the wide picture, 1140 by 430, the figure stands to the left, at x 308; in the tall
        // one, 560 by 900, at 280, the middle.
        double centre = isWide ? width * .27 : width / 2;
        double floor = height * (isWide ? .80 : .72);
        pen.GradientDown(inside, Hex(0x2F5A6A), Hex(0x3E7F86), Hex(0x27505C));
        pen.Clip(inside, () =>
        {
            pen.Glow(centre, floor - height * .28, height * (isWide ? .7 : .46), lampLight.Fade(.6));
            pen.Shaft(centre, -80, 1.30, 1.84, height * 1.3, Hex(0xFFF0C0), .4, 60);
            pen.Box(0, floor, width, height - floor, Hex(0x7A4E2E));
            // The lines are 50 apart at the back and 96 at the front, so the boards fan out. More
            // run right than left, as the wide picture has more floor there.
            for (int board = -12; board <= 16; board++) pen.Line(Tone.Ink.Fade(.4), 3, (centre + board * 50, floor), (centre + board * 96, height));
            pen.Box(0, floor, width, 5, Tone.Ink);
            pen.Podium(centre, floor + height * .07, isWide ? height * .4 : width * .36);
            Shadow(pen, centre, floor + height * .085, isWide ? height * .72 : height * .52);
        });
        // Comes last, so that its ink line covers the cut edge of the scene.
        Frame(pen, outside, inside, height, "last");
    }

    static void Shadow(Pen pen, double x, double y, double height)
    {
        const int Scout = 3;
        var figure = new Figure(new Dice("somebody"));
        ClassFigures.Create(figure, Scout).Draw();
        // The first three rows drop the figure's own colours and put one flat dark tone in their
        // place; the fourth keeps .94 of its alpha, so the outline stays.
        using var shade = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, .11f, 0, 0, 0, 0, .22f, 0, 0, 0, 0, .27f, 0, 0, 0, .94f, 0]) };
        // The layer gathers the whole figure, and the filter works on it at Restore; the scene
        // beneath is left as it is.
        pen.Canvas.SaveLayer(shade);
        figure.DrawIn(pen.Canvas, new SKRect((float)(x - height / 2), (float)(y - height), (float)(x + height / 2), (float)y), ground: false);
        pen.Canvas.Restore();
    }
}
