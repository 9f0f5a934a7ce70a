using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A lookout behind an enormous target, which is the only thing that no arrow has hit.</summary>
sealed class Archery(Pen pen, int level) : Site(pen, level)
{
    const int LookoutFrom = 5, TilesFrom = 10, GoldFrom = 15;

    public override void Draw()
    {
        double radius = Grown(56, 98);
        double middle = -radius - 26;
        Shadow(0, Grown(100, 160));
        if (Level >= LookoutFrom) Lookout(Grown(96, 196));
        foreach (int side in Sides) Pole(15, Timber, (-46 + side * radius * .8, 4), (-46 + side * 12, middle - radius - 22));
        Cel(Blob(-46, middle, radius + 9, radius + 9, 3, .015, 14), Straw, 5, 7);
        SKColor[] rings = [Linen, Scarlet, Linen, Scarlet, Gold];
        for (int i = 0; i < rings.Length; i++) Pen.Cel(Oval(-48, middle - 1, radius * (.94 - i * .19), radius * (.94 - i * .19)), rings[i], 2, 4);
        Pen.HayBale(-128, 14, .8);
        for (int i = 0; i < Count(2, 7); i++) Arrow(-150 + Dice.At(2, i) * 170, 10 + Dice.At(3, i) * 10, -24 + Dice.At(4, i) * 70);
        Arrow(-44, middle - radius - 14, 62);
        (Manikin.Archer with { Front = (-34, -46), Back = (8, -46) }).Draw(Pen, 130, 20, .82, holding: Bow);
        Tufts(-150, 150);
    }

    void Lookout(double height)
    {
        Scaffold(38, 128, -8, (int)(height / 66));
        foreach (int x in (ReadOnlySpan<int>)[36, 130]) Pole(13, Timber, (x, -6), (x, -height - 80));
        Pen.Fill(Slab(42, -height - 80, 124, -height), Hollow);
        Pen.Sized(84, -height - 44, .8, () => Manikin.Archer.DrawHead(Pen));
        Pen.Planks(Face(22, -height - 30, 144, -height + 12, 4), Timber.Light(.4), 6);
        Pen.Hat(83, -height - 88, 84, 70, Level >= GoldFrom ? Sea : Level >= TilesFrom ? Leaf.Shade(.5) : Straw, 5, 8, flag: Level >= TilesFrom ? Gold : null);
        Pen.Lantern(152, -height - 58);
        Arrow(118, -height - 96, 50);
    }

    void Arrow(double x, double y, double turn) => Pen.At(x, y, turn, 1, 1, () =>
    {
        Pen.Cord(7, 3, FreshWood, (0, 0), (0, -44));
        Pen.Cel(Cut((0, -30, 0, 1), (-7, -38, 0, 1), (-7, -53, 0, 1), (0, -46, 0, 1), (7, -53, 0, 1), (7, -38, 0, 1)), Scarlet, 2.2, 2);
    });

    void Bow()
    {
        Pen.Line(Linen, 2, (-22, -80), (-21, -46), (-22, -12));
        Pen.Cord(9, 4.4, Timber, (-22, -82), (-38, -46), (-22, -10));
    }
}
