/*
 * Paints the furnishings of the expedition's stations straight onto the pen that it is given. The
 * methods don't call one another and share nothing but three cloth colours. Their coordinates are
 * fixed numbers, so the caller has to provide a picture of the right size or scale the pen first.
 * Within a method, what comes later covers what came before.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>What the stations of an expedition are furnished with, and the arrow that leads through the first one.</summary>
static class ExpeditionProps
{
    static readonly SKColor Wool = Brick, Cream = Hex(0xF6E9C6), Silk = Hex(0xE8B63C);

    /// <summary>Points upward.</summary>
    public static void Pointer(Pen pen) =>
        pen.Cel(Polygon(3, 1, (85, 10, 0, 6), (160, 108, 0, 6), (114, 104, 0, 2), (120, 208, 0, 8), (50, 208, 0, 8), (56, 104, 0, 2), (10, 108, 0, 6)), Hex(0xFFD23E), 7, 14);

    /// <summary>Points down from a note to what it is about.</summary>
    public static void NoteTip(Pen pen)
    {
        pen.Cel(Polygon(3, 1, (8, 8, 0, 6), (102, 8, 0, 6), (55, 74, 0, 6)), Hide, 5, 8);
        pen.Stud(55, 30, 10, Brass);
    }

    /// <summary>Light enough to be dyed.</summary>
    public static void Banner(Pen pen)
    {
        // The tails are mirrored about x 460. They begin 340 from there and the cloth reaches 384,
        // so the cloth painted next hides their inner ends.
        foreach (int side in Sides)
            pen.At(460, 0, 0, side, 1, () => pen.Cel(Polygon(2, 1, (340, 44), (450, 40), (416, 90), (452, 142), (340, 140)), Silk.Darker(.25), 5, 8));
        pen.Cel(Smooth(Sharp(76, 18), (460, 8), Sharp(844, 18), Sharp(844, 122), (460, 112), Sharp(76, 122)), Silk, 5.5, 12, rim: false);
        foreach (double y in (double[])[30, 110]) pen.Dashes(Curve(false, (90, y), (460, y - 10), (830, y)), Silk.Lighter(.6));
    }

    /// <summary>A chequered blanket on the ground, seen from its near edge.</summary>
    public static void Blanket(Pen pen)
    {
        const int Columns = 9, Rows = 4;
        // Turns a place on the blanket, 0 to 1 each way, into a point in the picture. The width
        // grows from 1120 at the far edge to 1340 at the near one: (0, 0) gives (140, 90) and (1,
        // 1) gives (1370, 384). These are corners of the outline below, so both must change
        // together.
        static Knot At(double across, double down) => (700 + (across - .5) * double.Lerp(1120, 1340, down), double.Lerp(90, 384, down));
        var cloth = Smooth(Sharp(140, 90), (700, 84), Sharp(1260, 90), (1322, 240), Sharp(1370, 384), (700, 392), Sharp(30, 384), (80, 236));
        pen.DropShadow(cloth, 12);
        // The fringe is laid before the cloth, which covers the upper ends at .96.
        for (double across = 0; across <= 1; across += 1 / 50.0) pen.Cord(11, 6, Cream, At(across, .96), At(across, 1.07) + new Knot(pen.Dice.Swing(6), 0));
        pen.Cel(cloth, Cream, 5, 10, rim: false);
        pen.Clip(cloth, () =>
        {
            // A stripe is half a column wide, 62 of 124 at the far edge and 74 of 149 at the near
            // one. Stripes overshoot the cloth and are clipped; being translucent, they darken
            // where they cross, which makes the chequers.
            for (int column = 0; column < Columns; column++) pen.Fill(Strip(62, 74, At((column + .5) / Columns, -.1), At((column + .5) / Columns, 1.1)), Wool.Fade(.55));
            for (int row = 0; row < Rows; row++) pen.Fill(Strip(36, 36, At(-.1, (row + .5) / Rows), At(1.1, (row + .5) / Rows)), Wool.Fade(.55));
            pen.Dusk(RoundBox(0, 80, 1400, 160, 0), (0, 80), (0, 240), .3);
        });
    }

    /// <summary>A tavern's sign on two chains.</summary>
    public static void Sign(Pen pen)
    {
        foreach (double x in (double[])[170, 830]) pen.HangingChain(x, -10, 130, Steel.Darker(.3));
        var board = Smooth(Sharp(40, 130), (270, 118), (500, 72), (730, 118), Sharp(960, 130), (944, 280), Sharp(960, 426), (500, 440), Sharp(40, 426), (56, 280));
        pen.DropShadow(board, 10);
        pen.Cel(board, Oak, 7, 14, rim: false);
        pen.WoodGrain(board, Oak);
        // Shrinking to 92 % pulls towards (0, 0), and the shift of 8 % puts it back, so that (500,
        // 272) stays in place: 500 * .92 + 40 = 500.
        var field = board.Moved(500 * .08, 272 * .08, 0, .92);
        pen.Cel(field, Sea.Darker(.35), 4, 0);
        pen.Stroke(field, 5, Brass);
        foreach (var (x, y) in new[] { (170, 138), (830, 138), (62, 410), (938, 410) }) pen.Stud(x, y, 11, Brass);
    }
}
