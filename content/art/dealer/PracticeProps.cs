/*
 * Draws toys, a till, a fence and a note, each in a picture of its own that the constructor lists
 * by name and size. The drawing methods share only the toy colours, and the till calls DrawCoin
 * for its money. Parts are drawn from back to front, and many joints are hidden simply by what
 * comes after them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What stands on the practice sheets: toys on top of each, and for the dealer's partners a child's till and a fence with notes.</summary>
[Draws("partner")]
sealed class PracticeProps : ListedPainter
{
    static readonly SKColor ToyRed = Hex(0xF0503C), ToyBlue = Hex(0x3FA8E8), ToyYellow = Hex(0xFFD23C), ToyGreen = Hex(0x6CCB4A), Pine = Hex(0xE2B070);

    public PracticeProps()
    {
        Add("till", new(900, 520), DrawTill);
        Add("blocks", new(300, 240), DrawBlocks);
        Add("duck", new(300, 240), DrawDuck);
        Add("fence", new(1040, 760), DrawFence);
        Add("note", new(940, 200), DrawNote);
    }

    /// <summary>Its display, which the page fills, is 520 by 100 and lies 36 below the upper edge.</summary>
    static void DrawTill(Pen pen)
    {
        SKColor[] keys = [ToyYellow, ToyGreen, ToyBlue, SKColors.White];
        pen.GroundShadow(450, 496, 400, 20, .5);
        // A neck that bridges the gap between the display, which ends at y 158, and the body,
        // which starts at 186. Both are drawn over its ends.
        pen.Cel(RoundBox(400, 130, 100, 80, 10), ToyYellow, 6, 8);
        pen.Cel(RoundBox(166, 14, 568, 144, 44), ToyBlue, 6, 10);
        pen.Cel(RoundBox(190, 36, 520, 100, 26), Hex(0xFFFCEE), 5, 0, false);
        // The crank starts inside the body's outline, so the body has to follow it to hide that
        // end.
        pen.Cord(24, 14, ToyYellow, (700, 310), (780, 300), (800, 220));
        pen.Cel(Oval(802, 206, 32, 32), ToyGreen, 6, 7);
        pen.Cel(Polygon(1, 0, (230, 186, 0, 40), (670, 186, 0, 40), (750, 410, 0, 24), (150, 410, 0, 24)), ToyRed, 7, 16);
        for (int key = 0; key < 10; key++)
        {
            // Two rows of five round x 450. The lower row is spaced 94 instead of 80, as the body
            // widens downwards: key 0 lies at (290, 246) and key 9 at (638, 332).
            double x = 450 + (key % 5 - 2) * (80 + key / 5 * 14), y = 246 + key / 5 * 86;
            pen.Cel(Oval(x, y, 34, 31), keys[key % keys.Length], 5, 6);
            // Counts 1 to 9 and then 0.
            pen.Text($"{(key + 1) % 10}", x, y + 14, 40, Ink);
        }
        // The drawer drawn next begins at y 408, the middle of these coins, and so covers their
        // lower halves.
        foreach (int x in (int[])[250, 340, 560, 650]) DrawCoin(pen, x, 408, 34);
        pen.Cel(RoundBox(120, 408, 660, 88, 26), ToyYellow, 7, 12);
        pen.Cel(Oval(450, 452, 26, 24), ToyBlue, 5, 6);
        DrawCoin(pen, 70, 456, 44);
        DrawCoin(pen, 836, 462, 38);
    }

    static void DrawBlocks(Pen pen)
    {
        // A block is 92 high and turns about its middle, hence foot - 46. The third stands on the
        // other two, whose tops are at 236 - 92 = 144.
        foreach (var (letter, x, foot, turn, colour) in new[] { ("V", 62.0, 236.0, 0.0, ToyBlue), ("Q", 160, 236, -4, ToyYellow), ("?", 106, 142, 7, ToyGreen) })
            pen.At(x, foot - 46, turn, 1, 1, () =>
            {
                pen.Cel(RoundBox(-46, -46, 92, 92, 10), Pine, 5.5, 8);
                pen.Cel(RoundBox(-34, -34, 68, 68, 8), colour, 3.6, 5, false);
                pen.Text(letter, 0, 21, 58, SKColors.White, outline: 4.5);
            });
        // The origin is at the toy's feet, so its parts have negative heights. The hat comes after
        // the head to cover the top of it.
        pen.At(250, 236, () =>
        {
            pen.Cel(RoundBox(-34, -92, 68, 92, 14), ToyRed, 5.5, 8);
            pen.Cel(Oval(0, -118, 31, 33), Pine, 5.5, 6);
            pen.Cel(Polygon(2, .4, (-32, -196, 0, 14), (32, -196, 0, 14), (34, -130, 0, 6), (-34, -130, 0, 6)), Ink.Light(.9), 5, 6);
            foreach (int side in Sides) pen.Dot(side * 11, -112, 4.4, 5.4, Ink);
            foreach (int y in (ReadOnlySpan<int>)[-70, -44, -18]) pen.Cel(Oval(0, y, 7, 7), ToyYellow, 3, 2);
        });
    }

    /// <summary>On wheels, and pulled by nobody.</summary>
    static void DrawDuck(Pen pen)
    {
        pen.Cord(9, 4, ToyRed, (56, 200), (24, 232), (4, 206), (30, 190));
        pen.Cel(RoundBox(52, 178, 212, 26, 10), ToyGreen, 5.5, 6);
        pen.Cel(Smooth((70, 118), (96, 100), (150, 116), (214, 112), Sharp(276, 78), (262, 150), (214, 180), (110, 180), (74, 156)), ToyYellow, 6, 13);
        pen.Cel(Smooth((150, 128), (214, 124), (236, 142), (196, 164), (156, 156)), ToyYellow.Shade(.35), 4.6, 6);
        // The beak's wide end at x 60 lies inside the head, which starts at x 48 and must
        // therefore be drawn later.
        pen.Cel(Polygon(2, .4, (60, 58, 0, 8), (8, 74, 0, 10), (60, 92, 0, 8)), ToyRed, 5, 5);
        pen.Cel(Oval(98, 66, 50, 48), ToyYellow, 6, 10);
        pen.Dot(84, 56, 8, 10, Ink);
        pen.Dot(81, 52, 3, 3.4, SKColors.White);
        foreach (double x in (double[])[94, 222])
        {
            pen.Cel(Oval(x, 208, 29, 28), ToyRed, 5.5, 7);
            pen.Cel(Oval(x, 208, 9, 9), Pine, 3.6, 2);
        }
    }

    /// <summary>
    /// Ring and figure grow with the radius, while the line widths stay fixed: a radius of 34 gives
    /// a ring of 25.16 and a figure of size 37.4.
    /// </summary>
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
        for (int board = 0; board < 8; board++)
        {
            // Boards are 118 wide and 126 apart, so the rails drawn before them show through gaps
            // of 8. The last board ends at x 1018.
            double x = 18 + board * 126;
            double top = 6 + Dice.At(board, 1) * 22;
            var colour = wood.Mix(Hex(0x6E8A5A), Dice.At(board, 2) * .35);
            pen.Cel(Polygon(board, 2, (x, top + 50), (x + 59, top), (x + 118, top + 50), (x + 118, 748), (x, 748)), colour, 5, 10);
            pen.Fill(Brush(6, (x + 40, 120), (x + 48, 380), (x + 36, 660)), colour.Shade().Fade(.6));
        }
        // Over the feet of the boards, which end at y 748.
        for (int tuft = 0; tuft < 16; tuft++) pen.GrassTuft(40 + tuft * 64, 758, 46, tuft, Leaf);
    }

    static void DrawNote(Pen pen)
    {
        var paper = Polygon(4, 3, (8, 12), (926, 6), (930, 184), (12, 188));
        // The same outline, moved and drawn first. Its corners reach x 936 and y 196 in a picture
        // of 940 by 200, so a longer shift soon runs out of room.
        pen.Fill(paper.Moved(6, 8), Ink.Fade(.35));
        pen.Cel(paper, Hex(0xFBF3DC), 4, 5, false);
        foreach (int x in (int[])[30, 906]) pen.Cel(Oval(x, 30, 9, 9), Stone, 3, 3);
    }
}
