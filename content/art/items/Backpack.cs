using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What hangs behind the hero's belongings, with all that no longer fits in: "backpack/1".</summary>
[Draws("backpack")]
sealed class Backpack : Painter
{
    static readonly SKColor Leather = Hex(0xA8643A), Strap = Hex(0x6A3E26), Blanket = Hex(0x3F8A84);

    public override IEnumerable<string> Examples => ["backpack/1"];

    public override SKSizeI Size(ArtName name) => new(1000, 900);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas, new Dice(name.Full));
        pen.GroundShadow(500, 850, 400, 40);
        pen.Thing(Things.Sword, 130, 210, 400, -30);
        pen.Thing(Things.Scroll, 840, 150, 250, 30);
        pen.Thing(Things.Map, 640, 110, 210, -10);
        DrawBlanket(pen);
        pen.Cel(Smooth((180, 300), (500, 236), (820, 300), (880, 560), (850, 820), (500, 862), (150, 820), (120, 560)), Leather, 10);
        foreach (int side in Sides)
        {
            pen.Cel(Smooth((500 + side * 300, 560), (500 + side * 410, 580), (500 + side * 424, 700), (500 + side * 400, 810), (500 + side * 290, 806)), Leather.Darker(.15), 8);
            pen.Cel(Smooth((500 + side * 280, 548), (500 + side * 424, 566), (500 + side * 430, 640), (500 + side * 290, 646)), Leather.Lighter(.1), 7);
        }
        pen.Cel(Smooth((170, 300), (500, 220), (830, 300), (850, 470), (700, 560), (500, 590), (300, 560), (150, 470)), Leather.Lighter(.12), 10);
        foreach (int x in (ReadOnlySpan<int>)[330, 670])
        {
            pen.Cel(Polygon(x, 2, (x - 30, 260), (x + 30, 260), (x + 30, 690), (x - 30, 690)), Strap, 7);
            pen.Cel(RoundBox(x - 46, 600, 92, 66, 12) - RoundBox(x - 24, 618, 48, 30, 4), Gold, 6);
        }
        pen.Thing(Things.Mug, 900, 760, 190, 8);
        pen.Thing(Things.Star, 500, 420, 150);
    }

    static void DrawBlanket(Pen pen)
    {
        pen.Cel(RoundBox(150, 130, 700, 170, 84), Blanket, 9);
        foreach (int x in (ReadOnlySpan<int>)[250, 420, 580, 750]) pen.Fill(Brush(16, (x, 140), (x + 10, 210), (x, 290)), Blanket.Lighter(.4));
        pen.Cel(Blob(176, 215, 50, 82, 2, .01, 14), Blanket.Darker(.2), 8);
        pen.Stroke(Blob(176, 215, 26, 46, 2, .01, 14), 7, Ink);
        foreach (int x in (ReadOnlySpan<int>)[330, 670]) pen.Cel(RoundBox(x - 24, 122, 48, 190, 10), Strap, 6);
    }
}
