/*
 * Paints the pictures of a mail screen: a cork background, paper rows and the frame over a chosen
 * one, small signs, a silhouette, an open parcel and a burst of rays. The constructor registers
 * each picture under a name, with its size and the method that paints it. The painters are static
 * and keep nothing between calls. Most of them use fixed coordinates that fit the registered size,
 * so the two must change together; the cork and the parcel work theirs out from the size they are
 * handed.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>What the inbox's battles, friends and rewards are shown on and marked with.</summary>
[Draws("postal")]
sealed class PostRows : ListedPainter
{
    /// <summary>
    /// The slip, the card and the chosen frame share Row, so that the frame fits when laid over
    /// either of the others.
    /// </summary>
    static readonly SKSizeI Row = new(1000, 112), Sign = new(96, 96);
    static readonly SKColor Cork = Hex(0xB98450), Carton = Hex(0xC99555), Straw = Hex(0xF0C860), Tissue = Hex(0xFFF3DC);

    public PostRows()
    {
        Add("cork", new(1070, 820), PaintCork);
        Add("slip", Row, pen => PaintSlip(pen, Paper), AllRound(40));
        Add("card", Row, PaintCard, AllRound(40));
        Add("chosen", Row, PaintChoice, AllRound(40));
        Add("glow", Sign, PaintGlow);
        Add("pin/straight", Sign, pen => PaintPin(pen, 0, Wax));
        Add("pin/tilted", Sign, pen => PaintPin(pen, 52, Steel));
        Add("quest", Sign, PaintQuest);
        Add("raid", Sign, PaintTorch);
        Add("siege", Sign, PaintCatapult);
        Add("revenge", Sign, PaintRevenge);
        Add("nobody", new(152, 152), PaintNobody);
        Add("parcel", new(620, 480), PaintParcel, AllRound(60));
        Add("shine", new(300, 300), PaintShine);
    }

    static void PaintCork(Pen pen, SKSizeI size)
    {
        pen.Box(0, 0, size.Width, size.Height, Cork);
        // One dot in three is Twine and the rest Walnut: 800 against 1600.
        for (int i = 0; i < 2400; i++)
            pen.Dot(pen.Dice.Between(0, size.Width), pen.Dice.Between(0, size.Height), pen.Dice.Between(2, 6), 2.4, (i % 3 == 0 ? Twine : Walnut).Fade(.3));
        pen.DarkCorners(size, 70, .5);
    }

    static void PaintSlip(Pen pen, SKColor paper)
    {
        // The sheet spans 6 to 990 across and 6 to 102 down, which leaves more of the 1000 by 112
        // picture free on the right and below. The shadow is drawn first because the sheet has to
        // cover it.
        var slip = Cut(6, 6, 984, 96, 6, 1);
        pen.DropShadow(slip, 4);
        pen.Sheet(slip, paper, 3.5, 12);
    }

    static void PaintCard(Pen pen)
    {
        PaintSlip(pen, Paper.Lighter(.4));
        // The border runs 10 inside the slip at the left and right and 9 inside it above and
        // below; it has to move when the slip does.
        pen.Stroke(RoundBox(16, 15, 964, 78, 8), 2.5, Brass.Darker(.15));
    }

    /// <summary>Lies over the chosen row.</summary>
    static void PaintChoice(Pen pen)
    {
        var edge = RoundBox(8, 7, 980, 94, 8);
        pen.Fill(edge, Gold.Fade(.3));
        // Two strokes on one outline: the 7 wide one covers the middle of the 12 wide one and
        // leaves 2.5 of ink showing on both sides.
        pen.Stroke(edge, 12, Ink);
        pen.Stroke(edge, 7, Sea.Lighter(.2));
    }

    /// <summary>White, to be tinted by the result.</summary>
    static void PaintGlow(Pen pen) => pen.Cel(Blob(48, 48, 44, 44, 5, .06), SKColors.White, 3, 6, rim: false);

    /// <summary>
    /// The origin is (48, 50), and no point given here lies farther from it than 38, so the pin
    /// stays inside its square at any turn. The needle comes first and the head hides its upper
    /// end.
    /// </summary>
    static void PaintPin(Pen pen, double turn, SKColor head) => pen.At(48, 50, turn, 1, 1, () =>
    {
        pen.Cord(8, 3.5, Steel, (0, 4), (0, 38));
        pen.Cel(Polygon(1, 0, (-10, -24), (10, -24), (12, -2), (23, 12), (-23, 12), (-12, -2)), head, 3.4, 5);
        pen.Cel(Oval(0, -28, 19, 10), head.Lighter(.15), 3.4, 4);
    });

    static void PaintQuest(Pen pen) => pen.At(48, 48, -8, 1, 1, () =>
    {
        pen.Cel(Cut(-28, -32, 56, 64), Paper, 3.4, 6);
        // Drawn after the sheet to cover its ends. For a side of -1 the roll spans -40 to -24 and
        // sticks out 7 beyond the paper at both ends.
        foreach (int side in Sides) pen.Cel(Cut(-35, side * 32 - 8, 70, 16, 8), Twine, 3.4, 4);
        pen.Text("!", 0, 16, 46, Wax);
    });

    static void PaintTorch(Pen pen) => pen.At(48, 50, 18, 1, 1, () =>
    {
        pen.Cel(Polygon(1, 0, (-10, 0), (10, 0), (5, 42), (-5, 42)), Oak, 3.4, 4);
        var flame = Smooth(Sharp(4, -46), (22, -18), (12, -2), (-12, -2), (-22, -18), Sharp(-14, -34), Sharp(-6, -26));
        pen.Cel(flame, Hex(0xF08A2A), 3.4, 4);
        pen.Fill(Oval(0, -13, 9, 12), Sunlight);
        // The collar comes last, as it hides the seam where the flame ends and the handle begins.
        pen.Cel(Cut(-16, -4, 32, 12, 4), Steel, 3, 3);
    });

    static void PaintCatapult(Pen pen)
    {
        pen.Cord(14, 8, Oak.Light(.6), (66, 68), (24, 30));
        pen.Cord(14, 8, Oak, (44, 68), (60, 38), (76, 68));
        pen.Cel(Oval(24, 21, 14, 14), Steel, 3.4, 5);
        pen.Cel(Cut(10, 62, 76, 13, 4), Oak, 3.4, 4);
        foreach (int x in (int[])[26, 70]) pen.Cel(Oval(x, 78, 11, 11), Walnut, 3.4, 3);
    }

    static void PaintRevenge(Pen pen) =>
        pen.Cel(Polygon(1, 0, (56, 6), (18, 54), (42, 56), (34, 90), (80, 38), (54, 36), (70, 6)), Gold, 5, 6);

    static void PaintNobody(Pen pen)
    {
        // The bust ends exactly on the lower edge, 152, and overlaps the head. Both are filled in
        // one colour without an outline, so they merge into a single silhouette.
        var bust = Smooth(Sharp(16, 152), (34, 116), (76, 104), (118, 116), Sharp(136, 152));
        pen.Fill(bust, Walnut);
        pen.Fill(Oval(76, 66, 38, 44), Walnut);
        pen.Text("?", 76, 88, 60, Twine);
    }

    /// <summary>Seen from above: four flaps folded out, the walls going down, tissue paper on a bed of straw.</summary>
    static void PaintParcel(Pen pen, SKSizeI size)
    {
        const double Flap = 22, Depth = 18;
        double right = size.Width - Flap, bottom = size.Height - Flap;
        foreach (var (x, outside) in new[] { (Flap, 4), (right, size.Width - 4.0) })
            pen.Cel(Polygon(1, 0, (x, Flap), (outside, Flap + 24), (outside, bottom - 24), (x, bottom)), Carton.Darker(.1), 3.5, 4, rim: false);
        foreach (var (y, outside) in new[] { (Flap, 4), (bottom, size.Height - 4.0) })
        {
            pen.Cel(Polygon(1, 0, (Flap, y), (Flap + 24, outside), (right - 24, outside), (right, y)), Carton, 3.5, 4, rim: false);
            // The smaller of the two heights is the upper edge of the flap. With a height of 480
            // the tape covers 4 to 22 on the upper flap and 458 to 476 on the lower.
            pen.Box(size.Width / 2.0 - 24, Math.Min(y, outside), 48, Flap - 4, Wax);
        }
        var opening = RoundBox(Flap, Flap, right - Flap, bottom - Flap, 3);
        pen.Ink(opening, 3.5);
        pen.Fill(opening, Carton.Darker(.2));
        pen.Band(opening, Depth, Depth * 1.4, Carton.Darker(.5));
        // The bed is inset by Depth on all four sides, which leaves the walls visible: 540 by 400
        // inside an opening of 576 by 436.
        var bed = Cut(Flap + Depth, Flap + Depth, right - Flap - 2 * Depth, bottom - Flap - 2 * Depth, 14, 4);
        pen.Sheet(bed, Tissue, 2, 24);
        using var edge = new SKPathMeasure(bed.Path, false);
        // Walks round the outline of the tissue and drops a straw every 4 units, shifted and
        // turned at random, so that the straw hides the paper's edge.
        for (float along = 0; along < edge.Length; along += 4)
        {
            var spot = edge.GetPosition(along);
            pen.At(spot.X + pen.Dice.Swing(7), spot.Y + pen.Dice.Swing(7), pen.Dice.Swing(90), 1, 1,
                () => pen.Line(Straw.Darker(pen.Dice.Between(0, .34)), 3.5, (-15, 0), (0, 4), (15, 0)));
        }
    }

    static void PaintShine(Pen pen)
    {
        // Twelve rays, 30 degrees apart. A ray is about 15.6 degrees wide, so the gaps are nearly
        // as wide as the rays, and its far corners lie about 147 from the centre, within the 150
        // available.
        for (int turn = 0; turn < 360; turn += 30)
            pen.At(150, 150, turn, 1, 1, () => pen.Fill(Polygon(1, 0, (0, 0), (-20, -146), (20, -146)), Gold.Fade(.4)));
    }
}
