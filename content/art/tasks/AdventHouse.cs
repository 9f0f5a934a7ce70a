using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The advent calendar, a house of gingerbread: "advent/back", one of its two doors, and the light behind them.</summary>
[Draws("advent")]
sealed class AdventHouse : ListedPainter
{
    const double Middle = 496;

    static readonly SKColor Dough = Hex(0xB8743A), Icing = Hex(0xFFF8EC), Fir = Hex(0x3F7F4A), Cherry = Hex(0xC8343A), Candlelight = Hex(0xFFD66A);
    static readonly SKColor[] Sweets = [Cherry, Hex(0x5AB05A), Hex(0xF0C042), Hex(0x5A9AD8)];

    public AdventHouse()
    {
        Add("back", new(992, 1217), PaintHouse);
        Add("door", new(250, 560), PaintDoor);
        Add("glow", new(500, 560), pen => pen.Glow(250, 260, 250, Candlelight.Fade(.9)));
    }

    static void PaintHouse(Pen pen)
    {
        pen.Cel(RoundBox(690, 70, 110, 220, 10), Dough.Shade(.5), 7, 12);
        pen.Cel(Blob(745, 72, 76, 28, 3, .08), Icing, 6, 7);
        pen.Cel(Polygon(3, 2, (96, 430), (Middle, 90), (896, 430), (886, 1110), (106, 1110)), Dough, 9, 26);
        foreach (int side in Sides) PaintSide(pen, side);
        pen.Cel(RoundBox(226, 490, 540, 600, 22), Icing, 7, 10);
        pen.GradientDown(RoundBox(246, 510, 500, 560, 10), Hex(0x241A4A), Hex(0x5A2A5A));
        pen.Thing(Things.Star, Middle, 262, 170);
        for (var heap = 0; heap < 9; heap++) pen.Cel(Blob(96 + heap * 100, 1128 + heap % 2 * 12, 88, 50, heap, .08), Icing, 6, 12);
        foreach (int side in Sides) pen.Thing(Things.Gift, Middle + side * 400, 1070, 150, side * 8);
    }

    /// <summary>Half of the roof with its icing and sweets, and a striped pillar.</summary>
    static void PaintSide(Pen pen, int side)
    {
        var pillar = RoundBox(Middle + side * 340 - 26, 440, 52, 670, 22);
        pen.Cel(pillar, Icing, 6, 8);
        pen.Clip(pillar, () =>
        {
            for (var y = 450; y < 1130; y += 70) pen.Stroke(Curve(false, (Middle + side * 300, y), (Middle + side * 380, y + 44)), 26, Cherry);
        });
        pen.Stroke(pillar, 6, Ink);
        pen.Cel(Polygon(side + 3, 2, (Middle, 30), (Middle + side * 480, 420), (Middle + side * 430, 484), (Middle, 134)), Hex(0x6A3A22), 8, 14);
        for (var i = 7; i >= 0; i--) pen.Cel(Blob(Middle + side * i * 61, 52 + i * 50, 52, 38, i + side + 2, .1), Icing, 5, 9);
        for (var i = 1; i < 7; i++) pen.Cel(Blob(Middle + side * i * 61, 124 + i * 50, 17, 17), Sweets[i % Sweets.Length], 4, 5);
    }

    static void PaintDoor(Pen pen)
    {
        pen.Cel(RoundBox(4, 4, 244, 552, 12), Fir, 7, 14);
        foreach (int top in (ReadOnlySpan<int>)[36, 296]) pen.Stroke(RoundBox(34, top, 176, 228, 14), 7, Gold);
        pen.Thing(Things.Star, 122, 150, 120);
        pen.Thing(Things.Heart, 122, 410, 110);
        pen.Cel(Blob(226, 280, 14, 14), Gold, 4, 4);
    }
}
