using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What the guild's lists stand on: the board for notices, and the cabinet in which the pets wait.</summary>
sealed class ClubBoards(Pen pen) : SetPiece(pen)
{
    public const int BoardSide = 240, CubbyWidth = 340, CubbyHeight = 400;

    static readonly SKColor Cushion = Hex(0x7A4AA0);

    /// <summary>Baize or wood in a frame; stretches between its borders.</summary>
    public void Board(SKColor field)
    {
        Block(3, 3, BoardSide - 6, BoardSide - 6, Oak, 12, 4);
        Coffer(16, 16, BoardSide - 32, BoardSide - 32, field);
    }

    /// <summary>The back of a cubby in which nobody sits.</summary>
    public void Hollow()
    {
        Pen.GradientDown(RoundBox(0, 0, CubbyWidth, CubbyHeight, 0), DarkOak.Shade(1.6), DarkOak);
        for (int i = 1; i < 5; i++) Pen.Box(i * CubbyWidth / 5.0, 0, 3, CubbyHeight, Gloom.Fade(.35));
        Cubby();
    }

    /// <summary>Covers the corners of the view behind it. The pet sits on its cushion.</summary>
    public void Cubby() => At(CubbyWidth / 2.0, 0, () =>
    {
        var opening = Archway(0, 20, 296, 322);
        var front = RoundBox(-CubbyWidth / 2.0, 0, CubbyWidth, CubbyHeight, 0) - opening;
        Pen.Clip(opening, () => Pen.Uncovered(opening, 10, 14, Gloom.Fade(.4)));
        Pen.GradientDown(front, Oak, LightOak, Oak);
        Pen.Stroke(opening, 14, Ink);
        Pen.Stroke(opening, 7, Brass);
        BothSides(() => Ball(146, 26, 8, Brass, 2.6));
        Rounded(Cushion, Sharp(-134, 324), (-120, 302), Sharp(-124, 278), (0, 272), Sharp(124, 278), (120, 302), Sharp(134, 324), (0, 330));
        Block(-180, 322, 360, 76, Oak.Shade(.4), 2);
    });

    /// <summary>For an empty list: a mouse, and the last crumbs on a plate.</summary>
    public void Crumbs() => At(0, 170, () =>
    {
        Pen.GroundShadow(220, 4, 200, 14, .4);
        Disc(320, -10, 92, 22, Steel);
        Pen.Dot(320, -13, 62, 12, Steel.Shade(.5));
        foreach (var (x, y) in new[] { (296, -16), (324, -11), (344, -19) }) Ball(x, y, 5, Brass, 2);
        At(150, 0, 0, 2.2, Mouse);
    });
}
