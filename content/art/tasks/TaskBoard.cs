/*
 * Registers the pictures of a notice board, its shelf, its paper slips, a tick and a hedgehog, and
 * offers two banner painters to other code. Both banners go through PaintSkyline, which takes the
 * colour of the houses first and then the sky from top to bottom. The board is built up in layers
 * whose later parts hide the raw ends of earlier ones, so the order of the calls matters.
 * Irregular details draw on the pen's dice, and adding or moving a draw changes the ones after it.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>The notice board of the daily tasks: "taskboard/board", "taskboard/slip/special", "taskboard/hedgehog".</summary>
[Draws("taskboard")]
sealed class TaskBoard : ListedPainter
{
    /// <summary>The dialog lies in the middle of the board's picture; posts and roof reach beyond it.</summary>
    const double FaceLeft = 168, FaceWidth = 1004, Eaves = 134;

    static readonly SKColor Shingles = Hex(0x3A8A82), Cork = Hex(0x6A4428), Grass = Hex(0x6A9C3C);

    public TaskBoard()
    {
        Add("board", new(1340, 1328), PaintBoard);
        Add("shelf", new(960, 90), PaintShelf);
        Add("slip/open", new(900, 120), pen => PaintSlip(pen, Paper));
        Add("slip/special", new(900, 120), PaintSpecialSlip);
        Add("slip/done", new(900, 120), pen => PaintSlip(pen, Hex(0xCFD0A2)));
        Add("tick", new(120, 120), PaintTick);
        AddFigure("hedgehog", new(680, 720), (360, 686), figure => new Hedgehog(figure).Draw(), mirrored: true);
    }

    /// <summary>The banner behind the chests of the daily list: the town at sunrise.</summary>
    public static void PaintDawn(Pen pen, SKSizeI size) => PaintSkyline(pen, size, Hex(0xC0807A), Hex(0x4F8FC8), Hex(0xF6C59A), Hex(0xFFD86A));

    /// <summary>The banner of an event: the same town in the event's colours, under pennants that show what it is about.</summary>
    public static void PaintFeast(Pen pen, SKSizeI size, Theme theme)
    {
        // An odd number puts one pennant exactly in the middle, at place 5, where the cord hangs
        // lowest.
        const int Pennants = 11;
        var main = Hex(theme.Main);
        var accent = Hex(theme.Accent);
        PaintSkyline(pen, size, main.Shade(1), main.Shade(1.2), main, accent);
        pen.Cord(9, 4, Twine, OnLine(-1), OnLine(Pennants / 2), OnLine(Pennants));
        for (int i = 0; i < Pennants; i++)
            pen.At(OnLine(i).X, OnLine(i).Y, () =>
            {
                pen.Cel(Polygon(i, 1, (-44, 0), (44, 0), (42, 74), (0, 108), (-42, 74)), i % 2 == 0 ? Paper : accent, 4, 5);
                // Things are reused in turn when there are fewer than pennants. The theme must
                // have at least one, because a remainder by zero throws.
                pen.Thing(theme.Things[i % theme.Things.Length], 0, 46, 62);
            });
        // The motes come last, so they fall in front of the pennants as well.
        if (theme.IsWinter) pen.Motes(SKRect.Create(size), 70, SKColors.White);

        // Height falls off with the square of the distance from the middle: y is 126 at place 5,
        // 111 at place 0 and 104.4 at places -1 and 11. Those two lie half a step outside the
        // picture, so the cord runs out of it on both sides.
        Knot OnLine(int place) => ((place + .5) * size.Width / Pennants, 126 - Math.Pow(place - Pennants / 2, 2) * .6);
    }

    static void PaintSkyline(Pen pen, SKSizeI size, SKColor houses, params SKColor[] sky)
    {
        var view = RoundBox(0, 0, size.Width, size.Height, 0);
        Knot sun = (size.Width * .62, size.Height * .86);
        pen.Clip(view, () =>
        {
            pen.GradientDown(view, sky);
            // The nine rays turn from -88 to 88 degrees in steps of 22, a fan over the sun's upper
            // half. The sun's disc then hides the point where they meet, and the houses stand in
            // front of both.
            for (int ray = 0; ray < 9; ray++)
                pen.At(sun.X, sun.Y, ray * 22 - 88, 1, 1, () => pen.Fill(Polygon(1, 0, (0, 0), (-90, -1000), (90, -1000)), Paper.Fade(.18)));
            pen.Dot(sun.X, sun.Y, 130, 130, Hex(0xFFF6C8));
            // A gable is 92 wide and the steps are 70 to 120, so some houses overlap and others
            // leave a gap of sky. The step must stay above zero for the loop to end.
            for (double x = -20; x < size.Width; x += pen.Dice.Between(70, 120)) PaintGable(pen, x, size.Height, pen.Dice.Between(100, 190), houses);
        });
    }

    static void PaintGable(Pen pen, double x, double foot, double height, SKColor colour)
    {
        // The walls reach 55 percent of the height and the ridge all of it: a house of 100 has its
        // eaves at 55. The base lies 9 below the foot, so no lower edge shows in the picture.
        pen.Fill(Polygon((int)x, 1, (x - 46, foot + 9), (x - 46, foot - height * .55), (x, foot - height), (x + 46, foot - height * .55),
            (x + 46, foot + 9)), colour);
        pen.Box(x - 7, foot - height * .55, 14, 20, Sunlight);
    }

    static void PaintBoard(Pen pen, SKSizeI size)
    {
        const double Plank = FaceWidth / 8;
        double foot = size.Height - 50;
        // Eight planks of 125.5, each painted 2 narrower to leave a seam. They end at foot - 20,
        // behind the sill that is laid over them from foot - 30.
        for (int i = 0; i < 8; i++) pen.Board(FaceLeft + i * Plank, Eaves - 20, Plank - 2, foot - Eaves, Cork.Darker(pen.Dice.Between(0, .14)), 3);
        // Scraps alternate between the left and the right margin, which keeps the middle free for
        // the dialog.
        for (int i = 0; i < 26; i++) PaintScrap(pen, FaceLeft + (i % 2 == 0 ? 24 : FaceWidth - 24) + pen.Dice.Swing(14), pen.Dice.Between(300, foot - 60));
        pen.Dusk(RoundBox(FaceLeft, Eaves, FaceWidth, 90, 0), (0, Eaves), (0, Eaves + 90), .7);
        pen.Board(FaceLeft - 80, foot - 30, FaceWidth + 160, 48, Oak, 5.5);
        // The side also serves as the horizontal scale, so the left post is a mirror image and
        // both braces point outwards, under the roof's overhang. The roof has to follow, because
        // it covers the tops of the posts.
        foreach (int side in Sides) pen.At(size.Width / 2.0 + side * (FaceWidth / 2 + 30), 0, 0, side, 1, () => PaintPost(pen, size.Height));
        PaintRoof(pen, size.Width);
    }

    /// <summary>What is left of earlier days.</summary>
    static void PaintScrap(Pen pen, double x, double y) => pen.At(x, y, pen.Dice.Swing(40), 1, 1, () =>
    {
        pen.Fill(Polygon((int)y, 2, (-14, -12), (16, -12), (8, 6), (0, 2), (-12, 22)), Paper.Darker(.2).Fade(.8));
        pen.Dot(0, -5, 2.6, 2.6, Ink);
    });

    static void PaintPost(Pen pen, double height)
    {
        pen.Cel(Strip(26, 26, (10, 290), (62, 200), (92, Eaves - 10)), Oak.Darker(.1), 5, 6);
        // Starting at Eaves - 20 with the picture's full height, the post runs out below the
        // picture and shows no lower end; the grass covers the place where it meets the ground.
        pen.Board(-34, Eaves - 20, 68, height, Oak, 6);
        foreach (double y in (double[])[290, height - 56]) pen.Stud(0, y, 9, Slate);
        foreach (double x in (double[])[-34, 14, 60]) pen.GrassTuft(x, height + 4, 50, (int)x, Grass);
    }

    static void PaintRoof(Pen pen, double width)
    {
        const double Tile = 66;
        const int Rows = 3;
        for (int row = 0; row < Rows; row++)
        {
            // Rows are laid from the eaves upwards, each shifted by half a tile and overlapping
            // the one below, as shingles do.
            double inset = 44 + row * Tile / 2, y = Eaves - row * 38;
            // The extra 10 lets the last tile in: at a width of 1340 the first row ends with x =
            // 1298, just beyond width - inset = 1296.
            for (double x = inset; x < width - inset + 10; x += Tile)
            {
                // The roof sags by 12 in the middle and not at all at the ends; the ridge beam
                // below bends by the same 12, from 16 to 28.
                double sag = 12 * Math.Sin(Math.PI * x / width) + pen.Dice.Swing(2);
                var tile = Polygon((int)x, 1, (x - 33, y - 54), (x + 33, y - 54), (x + 33, y + 8, 0, 24), (x - 33, y + 8, 0, 24)).Moved(0, sag);
                pen.Cel(tile, Shingles.Light(row * .25).Darker(pen.Dice.Between(0, .14)), 4, 7, rim: false);
            }
        }
        pen.Cel(Strip(26, 26, (66, 16), (width / 2, 28), (width - 66, 16)), Oak, 5, 6);
    }

    /// <summary>The chests stand on it, and the bar of points lies on its front.</summary>
    static void PaintShelf(Pen pen, SKSizeI size)
    {
        pen.DropShadow(Cut(14, 20, size.Width - 36, 54), 8, .6);
        pen.Board(8, 8, size.Width - 16, 68, Oak.Light(.5), 5);
    }

    static void PaintSlip(Pen pen, SKColor paper)
    {
        List<Corner> edge = [(10, 10), (884, 8)];
        // Six teeth run down the right edge, from y = 22.5 to 95, with even ones pointing out and
        // odd ones in. Corners are added clockwise, so the two lower ones must follow. The
        // furthest tooth reaches 892 of the picture's 900.
        for (int tooth = 1; tooth < 7; tooth++) edge.Add((884 + pen.Dice.Between(2, 8) * (tooth % 2 == 0 ? 1 : -1), 8 + tooth * 14.5, 0, 1));
        edge.AddRange([(884, 108), (8, 110)]);
        var slip = Polygon(3, 1.6, [.. edge]);
        pen.DropShadow(slip, 5, .6);
        pen.Sheet(slip, paper, 3, 12);
        pen.Dot(34, 32, 5, 4, Ink);
        pen.Line(Gloom.Fade(.3), 7, (34, 32), (60, 22));
        pen.Cel(Tube((34, 31, 3), (22, 16, 6), (6, 3, 2)), Walnut.Lighter(.16), 2.4, 3);
    }

    static void PaintSpecialSlip(Pen pen)
    {
        PaintSlip(pen, Hex(0xFFDF7E));
        // The dashed frame ends at x = 869, left of even the deepest tooth at 876.
        pen.Dashes(Cut(19, 18, 850, 83).Path, Wax.Fade(.7), 3, 10, 8);
    }

    static void PaintTick(Pen pen)
    {
        var ink = Hex(0x2F7A34);
        pen.Stroke(Blob(60, 60, 44, 44), 7, ink);
        // Both strokes share the point (54, 80) with the same radius, so they join without a step.
        pen.Fill(Tube((36, 58, 6), (48, 72, 8), (54, 80, 8)), ink);
        pen.Fill(Tube((54, 80, 8), (76, 44, 8), (108, 12, 3)), ink);
    }
}
