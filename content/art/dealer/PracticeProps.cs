using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What stands on the practice sheet for the dealer's partners: a child's toy till, and a fence with notes.</summary>
[Draws("partner")]
sealed class PracticeProps : ListedPainter
{
    static readonly SKColor ToyRed = Hex(0xF0503C), ToyBlue = Hex(0x3FA8E8), ToyYellow = Hex(0xFFD23C), ToyGreen = Hex(0x6CCB4A), Pine = Hex(0xE2B070);

    public PracticeProps()
    {
        Add("till", new(900, 520), DrawTill);
        Add("fence", new(1040, 760), DrawFence);
        Add("note", new(940, 200), DrawNote);
    }

    /// <summary>Its display, which the page fills, is 520 by 100 and lies 36 below the upper edge.</summary>
    static void DrawTill(Pen pen)
    {
        SKColor[] keys = [ToyYellow, ToyGreen, ToyBlue, SKColors.White];
        pen.GroundShadow(450, 496, 400, 20, .5);
        pen.Cel(RoundBox(400, 130, 100, 80, 10), ToyYellow, 6, 8);
        pen.Cel(RoundBox(166, 14, 568, 144, 44), ToyBlue, 6, 10);
        pen.Cel(RoundBox(190, 36, 520, 100, 26), Hex(0xFFFCEE), 5, 0, false);
        pen.Cord(24, 14, ToyYellow, (700, 310), (780, 300), (800, 220));
        pen.Cel(Oval(802, 206, 32, 32), ToyGreen, 6, 7);
        pen.Cel(Polygon(1, 0, (230, 186, 0, 40), (670, 186, 0, 40), (750, 410, 0, 24), (150, 410, 0, 24)), ToyRed, 7, 16);
        for (var key = 0; key < 10; key++)
        {
            double x = 450 + (key % 5 - 2) * (80 + key / 5 * 14), y = 246 + key / 5 * 86;
            pen.Cel(Oval(x, y, 34, 31), keys[key % keys.Length], 5, 6);
            pen.Text($"{(key + 1) % 10}", x, y + 14, 40, Ink);
        }
        foreach (int x in (int[])[250, 340, 560, 650]) DrawCoin(pen, x, 408, 34);
        pen.Cel(RoundBox(120, 408, 660, 88, 26), ToyYellow, 7, 12);
        pen.Cel(Oval(450, 452, 26, 24), ToyBlue, 5, 6);
        DrawCoin(pen, 70, 456, 44);
        DrawCoin(pen, 836, 462, 38);
    }

    static void DrawCoin(Pen pen, double x, double y, double radius)
    {
        pen.Cel(Oval(x, y, radius, radius), Pine, 5, 6);
        pen.Stroke(Oval(x, y, radius * .74, radius * .74), 3, Pine.Shade(1.5));
        pen.Text("1", x, y + radius * .36, radius * 1.1, Pine.Shade(2));
    }

    static void DrawFence(Pen pen)
    {
        var wood = Hex(0x9A7A52);
        foreach (int y in (int[])[170, 600]) pen.Cel(RoundBox(4, y, 1032, 56, 8), wood.Shade(), 5, 8);
        for (var board = 0; board < 8; board++)
        {
            double x = 18 + board * 126, top = 6 + Dice.At(board, 1) * 22;
            var colour = wood.Mix(Hex(0x6E8A5A), Dice.At(board, 2) * .35);
            pen.Cel(Polygon(board, 2, (x, top + 50), (x + 59, top), (x + 118, top + 50), (x + 118, 748), (x, 748)), colour, 5, 10);
            pen.Fill(Brush(6, (x + 40, 120), (x + 48, 380), (x + 36, 660)), colour.Shade().Fade(.6));
        }
        for (var tuft = 0; tuft < 16; tuft++) pen.GrassTuft(40 + tuft * 64, 758, 46, tuft, Leaf);
    }

    static void DrawNote(Pen pen)
    {
        var paper = Polygon(4, 3, (8, 12), (926, 6), (930, 184), (12, 188));
        pen.Fill(paper.Moved(6, 8), Ink.Fade(.35));
        pen.Cel(paper, Hex(0xFBF3DC), 4, 5, false);
        foreach (int x in (int[])[30, 906]) pen.Cel(Oval(x, 30, 9, 9), Stone, 3, 3);
    }
}
