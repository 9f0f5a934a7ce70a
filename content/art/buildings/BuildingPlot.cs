namespace KestroGames.Content;

/// <summary>Somebody has great plans: pegs, string, a scaffold and a drawing of what is to come.</summary>
sealed class BuildingPlot(Pen pen, Action<Pen> emblem) : Site(pen, 0)
{
    public override void Draw()
    {
        Shadow(0, 110);
        for (int i = 0; i < 5; i++) Block(-84 + i * 34, -24, -52 + i * 34, -2, Sandstone);
        for (int i = 0; i < 2; i++) Block(-68 + i * 34, -46, -36 + i * 34, -24, Sandstone);
        Scaffold(-96, 84, 0, 2);
        Ladder(128, 8, 130, -30);
        Pen.At(-6, -100, -4, 1, 1, () =>
        {
            Block(-48, -40, 48, 40, Royal);
            Pen.Stroke(Slab(-41, -33, 41, 33), 2, Linen);
            Pen.Sized(0, 0, .58, () => emblem(Pen));
        });
        Pen.Crate(-124, 12, .7);
    }
}
