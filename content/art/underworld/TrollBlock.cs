/*
 * Draws a walled cell with a troll in front and his building blocks at the left. Cell goes first
 * so that the troll stands before it, and further trolls appear behind the bars as the level
 * reaches their entries in Inmates.
 */
namespace KestroGames.Content;

/// <summary>The cell has long been too small. Its inmates stay for the building blocks.</summary>
sealed class TrollBlock(Pen pen, int level) : Lair(pen, level)
{
    static readonly SKColor[] Paints = [Scarlet, Royal.Light(.4), Gold, Leaf];

    /// <summary>The levels from which one more troll looks out of the cell.</summary>
    static readonly (int From, double X, double Y)[] Inmates = [(15, 160, -150), (13, 196, -78), (9, 128, -84)];

    public override void Draw()
    {
        Shadow(0, 220);
        Cell(Grown(-150, -216));
        double size = Grown(.56, .8);
        LairFolk.Draw(Pen, -14, 8, size, folk => folk.Troll());
        int blocks = Count(2, 3);
        // Steps of 44 match a block's height, so the pile has no gaps. It moves left as the
        // troll's size grows, and every second block is shifted by 8.
        for (int i = 0; i < blocks; i++) Toy(-24 - size * 194 + i % 2 * 8, 8 - i * 44, i);
        Toy(-232, 16, 3);
    }

    void Cell(double top)
    {
        Masonry(Face(40, top, 244, 0, 3), Obsidian.Light(.7), 6, 5);
        Battlements(32, 250, top + 14, 4, Obsidian.Light(.7));
        var hole = Slab(84, top + 30, 228, -22, 18);
        Cel(hole, Hollow, 3.4, 0);
        Pen.Clip(hole, () =>
        {
            foreach (var (from, x, y) in Inmates) if (Level >= from) LairFolk.Draw(Pen, x, y, .55, folk => folk.TrollHead());
        });
        foreach (var (x, bend) in new[] { (102, -14), (158, 4), (212, 14) }) Pen.Cord(11, 5.5, Steel, (x, top + 30), (x + bend, top / 2), (x, -22));
    }

    void Toy(double x, double foot, int number)
    {
        // The number picks both paint and letter, so it must lie between 0 and 3; number 1 is a C.
        Block(x - 23, foot - 44, x + 23, foot, Paints[number]);
        Pen.Text("ACBD"[number..(number + 1)], x, foot - 10, 34, Linen, outline: 1.6);
    }
}
