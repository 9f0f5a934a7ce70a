/*
 * Registers four pictures by name in the constructor, each with its size and the method that
 * paints it. The wall serves two sizes, so PaintWall places things from the right and lower edges
 * or by a share of the height. It works from back to front: boards, old notices, darkened corners,
 * the new sheet, and then the nails, dagger and claw marks that lie on that sheet. Frame and rule
 * are separate pictures that share only the palette.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>A wanted poster, nailed over older ones: "wanted/wall" and "…/tall", the frame of its picture, and the rule under its headline.</summary>
[Draws("wanted")]
sealed class WantedPoster : ListedPainter
{
    const double PlankWidth = 142, Margin = 84, Curl = 130;

    static readonly SKColor Poster = Hex(0xF3DFAC), Faded = Hex(0xC9B48A);

    public WantedPoster()
    {
        Add("wall", Half, PaintWall);
        Add("wall/tall", Tall, PaintWall);
        Add("frame", new(640, 640), PaintFrame);
        Add("rule", new(760, 30), PaintRule);
    }

    static void PaintWall(Pen pen, SKSizeI size)
    {
        double width = size.Width, height = size.Height;
        // Boards are 138 wide in steps of 142, which leaves a gap of 4. The first starts off the
        // canvas at -20.
        for (double x = -20; x < width; x += PlankWidth) pen.Board(x, -10, PlankWidth - 4, height + 20, Oak.Darker(pen.Dice.Between(.1, .32)));
        // Each entry is x, a share of the height, and a turn in degrees, so the notices spread out
        // on the tall wall too.
        foreach (var (x, y, turn) in new[] { (70, .2, -9), (width - 60, .42, 7), (50, .66, 6), (width - 110, .9, -12), (190, .95, -5) })
            pen.At(x, height * y, turn, 1, 1, () => PaintOldNotice(pen));
        pen.DarkCorners(size, 150, .6);
        PaintSheet(pen, width - Margin, height - 44);
        foreach (double x in (double[])[Margin + 46, width - Margin - 46]) PaintNail(pen, x, 150);
        // The dagger's origin is the end of its blade, so this is the spot where it enters the
        // poster.
        pen.At(Margin + 104, height - 140, -128, 1, 1, () => PaintDagger(pen));
        PaintClawMarks(pen, width - Margin - 92, height * .5);
    }

    static void PaintOldNotice(Pen pen)
    {
        var notice = Polygon(3, 4, (-120, -150), (120, -150), (124, 90), (70, 120), (30, 104), (-20, 150), (-120, 144));
        pen.DropShadow(notice, 5);
        pen.Sheet(notice, Faded, 3.5, 18);
        // Six lines from -100 to 70. Only the first lies above -80 and gets the width of 16, as a
        // headline; the others have 7 and ragged right ends.
        for (int y = -100; y < 90; y += 34) pen.Line(Sepia.Fade(.5), y < -80 ? 16 : 7, (-90, y), (pen.Dice.Between(60, 94), y));
    }

    /// <summary>Torn at the edges; its lower right corner has lost its nail and curls.</summary>
    static void PaintSheet(Pen pen, double right, double foot)
    {
        const double Top = 96;
        // The outline cuts straight from (right + 4, foot - Curl) to (right - Curl, foot), which
        // leaves out the lower right corner. The curled piece below starts from these same two
        // points, so move both together.
        var sheet = Polygon(5, 2.5, (Margin, Top), (right, Top + 4), (right + 2, foot * .3), (right - 36, foot * .32), (right + 2, foot * .33),
            (right + 4, foot - Curl), (right - Curl, foot), (right * .5, foot - 2), (right * .48, foot - 30), (right * .45, foot), (Margin - 2, foot + 2),
            (Margin + 2, foot * .6), (Margin + 40, foot * .57), (Margin + 14, foot * .56), (Margin, foot * .53));
        pen.DropShadow(sheet, 12, .7);
        pen.Sheet(sheet, Poster, 5, 60);
        // Clipped, because the second stain line starts at x 0, left of the sheet's edge at
        // Margin.
        pen.Clip(sheet, () =>
        {
            pen.Stroke(Oval(Margin + 70, foot * .76, 62, 58), 9, Sepia.Fade(.14));
            pen.Line(Sepia.Fade(.14), 4, (0, foot * .52), (right, foot * .51));
        });
        var corner = Smooth(Sharp(right + 4, foot - Curl), (right - 56, foot - 52), Sharp(right - Curl, foot), (right - Curl + 12, foot - 60),
            Sharp(right - Curl + 6, foot - Curl + 8), (right - 60, foot - Curl + 14));
        pen.DropShadow(corner, 6);
        pen.Cel(corner, Poster.Lighter(.4), 4, 14, rim: false);
    }

    static void PaintNail(Pen pen, double x, double y)
    {
        pen.Fill(Brush(13, (x, y), (x + 2, y + 40), (x, y + 90)), Hide.Fade(.3));
        pen.Stud(x, y, 16, Steel.Darker(.25));
    }

    /// <summary>Its point is in the wood.</summary>
    static void PaintDagger(Pen pen)
    {
        pen.Cel(Polygon(1, 0, (-9, 0), (9, 0), (18, -70), (-18, -70)), Steel, 4, 8);
        pen.Cel(Cut(-11, -140, 22, 64), Wax, 4, 5);
        pen.Cel(Cut(-42, -84, 84, 18), Brass, 4, 5);
        pen.Stud(0, -144, 15, Brass);
    }

    /// <summary>The one who is wanted has seen it.</summary>
    static void PaintClawMarks(Pen pen, double x, double y)
    {
        for (int claw = 0; claw < 3; claw++)
            pen.At(x + claw * 28, y + claw * 14, () => pen.Cel(Brush(15, (14, 0), (6, 80), (-18, 170)), Walnut, 1.5, 0, rim: false));
    }

    static void PaintFrame(Pen pen, SKSizeI size)
    {
        pen.Fill(Cut(8, 8, size.Width - 16, size.Height - 16, 4), Ink);
        pen.Stroke(Cut(2, 2, size.Width - 4, size.Height - 4, 4, .6), 3, Sepia);
    }

    static void PaintRule(Pen pen, SKSizeI size) => pen.At(size.Width / 2.0, size.Height / 2.0, () =>
    {
        // The bars reach 376 of the 380 units on either side of the middle and stop 12 short of
        // the diamond, whose half width is 22.
        foreach (int side in Sides) pen.Fill(Polygon(1, 0, (side * 34, -5), (side * 376, 0), (side * 34, 5)), Sepia);
        pen.Fill(Polygon(1, 0, (-22, 0), (0, -13), (22, 0), (0, 13)), Wax);
    });
}
