/*
 * Draws two props on small canvases of their own. The constructor ties each name to a size and a
 * drawing method, and the coordinates in that method count from the picture's upper left corner,
 * so a changed drawing must still fit the size given there.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The arena's furniture: a plinth to stand on, and a board on two ropes.</summary>
[Draws("arena")]
sealed class ArenaThings : ListedPainter
{
    static readonly SKColor sandstone = Hex(0xCDB88E), rope = Hex(0xB08A5E);

    public ArenaThings()
    {
        Add("plinth", new(640, 190), DrawPlinth);
        Add("board", new(600, 196), DrawBoard);
    }

    static void DrawPlinth(Pen pen)
    {
        const double Middle = 320, Top = 52, Foot = 146;
        // The shadow reaches from x 14 to 626 and down to y 184, which just fits the picture of
        // 640 by 190.
        pen.GroundShadow(Middle, Foot + 4, 306, 34, .5);
        pen.Cel(Polygon(3, 1.2, (Middle - 250, Top + 4, 0, 8), (Middle + 250, Top + 4, 0, 8), (Middle + 282, Foot, 0, 10), (Middle - 282, Foot, 0, 10)), sandstone, 6, 12);
        pen.Stroke(Curve(false, (Middle - 262, Top + 50), (Middle, Top + 66), (Middle + 262, Top + 50)), 4, sandstone.Shade(1.6).Fade(.7));
        foreach (double x in (ReadOnlySpan<double>)[-150, -30, 96, 186]) pen.Stroke(Curve(false, (Middle + x, Top + 62), (Middle + x * 1.04, Foot - 8)), 4, sandstone.Shade(1.6).Fade(.6));
        // The top comes after the body, whose upper edge it covers.
        pen.Cel(Blob(Middle, Top, 254, 42, 2, .008, 14), Plaster, 5, 6);
        pen.Stroke(Blob(Middle, Top + 1, 214, 31, 4, .006, 14), 4, sandstone.Fade(.9));
    }

    static void DrawBoard(Pen pen)
    {
        const double Left = 24, Right = 576, Top = 76, Bottom = 182;
        foreach (double x in (ReadOnlySpan<double>)[48, 552])
        {
            // The ropes start above the picture, so no end shows there, and stop at y 88 behind
            // the board, which is drawn later. One curve is stroked twice, leaving 2.5 of ink on
            // each side.
            using var line = Curve(false, (x, -10), (x, Top + 12));
            pen.Stroke(line, 10, Ink);
            pen.Stroke(line, 5, rope);
        }
        pen.Cel(Polygon(7, 1.4, (Left, Top, 0, 14), (Right, Top + 2, 0, 14), (Right - 3, Bottom, 0, 14), (Left + 3, Bottom - 2, 0, 14)), Hex(0x7B4A28), 6, 8);
        pen.Stroke(Curve(false, (Left + 20, Top + 56), (300, Top + 52), (Right - 20, Top + 57)), 3, Hex(0x4E2C1A).Fade(.5));
        foreach (double x in (ReadOnlySpan<double>)[48, 552]) pen.Cel(Blob(x, Top + 14, 9, 9), Gold, 3, 2);
    }
}
