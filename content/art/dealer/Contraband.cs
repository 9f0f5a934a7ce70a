/*
 * Paints crates of goods and a string of trinkets. The constructor lists each picture by name with
 * its size and the method that draws it. DrawCrate takes the goods as a drawing of their own,
 * while DrawTrinkets hangs five small drawings on one cord, each in coordinates that start at its
 * knot.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What has fallen off carts: goods by the crate, and the odds and ends that hang in Mister Mould's coat.</summary>
[Draws("contraband")]
sealed class Contraband : ListedPainter
{
    static readonly SKColor Silver = Hex(0xC4CEDA), Twine = Hex(0xE8C880), Boards = Hex(0xB8824A), Enamel = Hex(0xFFF8E4);

    public Contraband()
    {
        Add("hourglasses", new(240, 220), pen => DrawCrate(pen, Things.Hourglass));
        Add("metal", new(240, 220), pen => DrawCrate(pen, Things.Ingots));
        Add("trinkets", new(520, 230), DrawTrinkets);
    }

    static void DrawCrate(Pen pen, Action<Pen> goods)
    {
        foreach (var (x, y, turn) in new[] { (120, 66, 4), (64, 104, -18), (176, 104, 20) }) pen.Thing(goods, x, y, 116, turn);
        // The boards come after the goods and hide their lower halves, so these seem to stand
        // inside. Both are 38 high and meet at y = 172; the posts then cover their ends.
        foreach (int y in (int[])[134, 172]) pen.Cel(RoundBox(18, y, 204, 38, 5), Boards, 5, 6);
        foreach (int x in (int[])[14, 198]) pen.Cel(RoundBox(x, 128, 28, 86, 5), Boards.Shade(.6), 5, 5);
    }

    static void DrawTrinkets(Pen pen)
    {
        pen.Cord(11, 5, Twine, (14, 16), (260, 52), (506, 16));
        foreach (int x in (int[])[14, 506]) pen.Cel(Oval(x, 16, 10, 10), Brick, 3, 4);
        (int X, int Y, int Turn, Action<Pen> Draw)[] trinkets = [(66, 26, 5, DrawWatch), (166, 44, -4, DrawSpoon), (250, 52, 3, DrawSock), (366, 42, -5, DrawKey), (454, 26, 4, DrawTeeth)];
        // The knots follow the sag of the cord, from y = 26 near the ends to 52 in the middle;
        // change the cord and they must move too.
        foreach (var (x, y, turn, draw) in trinkets)
            pen.At(x, y, turn, 1, 1, () =>
            {
                pen.Cord(9, 4, Twine, (0, 0), (0, 40));
                draw(pen);
            });
    }

    static void DrawWatch(Pen pen)
    {
        pen.Cel(RoundBox(-11, 34, 22, 22, 5), Gold, 4, 4);
        pen.Cel(Oval(0, 98, 48, 48), Gold, 4.5, 7);
        pen.Cel(Oval(0, 98, 35, 35), Enamel, 3, 0, false);
        pen.Line(5, (0, 98), (-12, 76));
        pen.Line(5, (0, 98), (20, 104));
    }

    static void DrawSpoon(Pen pen)
    {
        pen.Cel(Tube((0, 34, 10), (0, 70, 6), (0, 110, 5)), Silver, 4, 3);
        pen.Cel(Oval(0, 132, 24, 34), Silver, 4, 8);
    }

    static void DrawSock(Pen pen)
    {
        var sock = Tube((0, 52, 23), (0, 120, 23), (14, 142, 22), (48, 148, 18));
        pen.Cel(sock, Enamel, 4, 5);
        pen.Clip(sock, () =>
        {
            // Stripes at y = 44, 76 and 108. They are wider than the leg, and the clip trims them
            // to it.
            for (int y = 44; y < 130; y += 32) pen.Box(-30, y, 60, 16, Sea);
            pen.Dot(60, 150, 24, 26, Brick);
        });
    }

    static void DrawKey(Pen pen)
    {
        foreach (int y in (int[])[122, 146]) pen.Cel(RoundBox(0, y, 30, 14, 3), Gold, 4, 3);
        // The shaft covers the left ends of the key's bits and starts at y = 80, the bottom of the
        // ring: 58 + 22.
        pen.Cord(20, 12, Gold, (0, 80), (0, 158));
        pen.Cord(Oval(0, 58, 22, 22).Path, 19, 11, Gold);
    }

    static void DrawTeeth(Pen pen)
    {
        pen.Cel(RoundBox(-44, 38, 88, 76, 30), Hex(0xE8788A), 4, 6);
        // The remainder gives the column and the whole division the row, so tooth 2 lands at (0,
        // 56) and is the gold one.
        for (int tooth = 0; tooth < 8; tooth++) pen.Cel(RoundBox(tooth % 4 * 19 - 38, 56 + tooth / 4 * 21, 19, 20, 5), tooth == 2 ? Gold : Enamel, 2.5, 0, false);
    }
}
