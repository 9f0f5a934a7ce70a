using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A school that wears a doctor's cap, and that an owl has graduated from.</summary>
sealed class Academy(Pen pen, int level) : Site(pen, level)
{
    const int ColumnsFrom = 5, UpperFrom = 9, DomeFrom = 13, OwlFrom = 3;

    static readonly SKColor Felt = Hex(0x3E4272), Rosy = Hex(0xE2A284);

    public override void Draw()
    {
        double half = Grown(72, 108);
        double height = Level >= UpperFrom ? Grown(160, 236) : Grown(108, 190);
        Shadow(0, Grown(110, 180));
        if (Level >= DomeFrom) Observatory(136, Grown(60, 170));
        var front = Face(-half, -height, half, 0, 6);
        Masonry(front, Rosy, (int)(height / 20), 9);
        Pen.UnderEaves(front, .85);
        if (Level >= UpperFrom) for (int i = -1; i <= 1; i++) Window(i * half * .62, 66 - height, 24, 36);
        Door(0, 0, 44, 68, Sea);
        if (Level >= ColumnsFrom) Porch();
        else Window(-52, -40, 16, 28);
        Cap(-height, half);
        SKColor[] covers = [Scarlet, Sea, Violet, Gold, Royal, Leaf];
        for (int i = 0; i < Count(1, 6); i++) Book(-half - 40 + Dice.SwingAt(2, i) * 8, 10 - i * 21, covers[i]);
        if (Level >= OwlFrom) Owl(-half - 40, 10 - Count(1, 6) * 21);
        Tufts(-half, half + 50);
    }

    void Porch()
    {
        foreach (int side in Sides) Block(side * 56 - 9, -92, side * 56 + 9, 6, Linen);
        Cel(Cut((-78, -88), (0, -124), (78, -88)), Linen, 4, 5);
        Pen.Text("1+1=3", 0, -93, 17, Felt);
    }

    void Cap(double foot, double half) => Pen.At(0, foot, -5, 1, 1, () =>
    {
        double reach = half + 56;
        Cel(Cut((-half - 6, -54), (half + 6, -54), (half + 10, 4, -10), (-half - 10, 4)), Felt.Shade(.4), 5, 10);
        Cel(Cut((-reach, -60), (0, -92), (reach, -60), (reach, -49), (6, -16), (-reach, -49)), Felt.Shade(.8), 5, 0);
        Cel(Cut((-reach, -60), (0, -96), (reach, -60), (6, -28)), Felt.Light(.5), 2.6, 5);
        Pen.Cord(10, 5.5, Gold, (0, -64), (-reach * .5, -58), (-reach * .72, -42), (-reach * .76, -6));
        Cel(Cut((-reach * .76 - 6, -10), (-reach * .76 + 6, -10), (-reach * .76 + 13, 34), (-reach * .76 - 15, 34)), Gold, 3.4, 5);
        Ball(0, -65, 9, Gold);
    });

    void Observatory(double x, double height)
    {
        Pen.Tower(x, -8, 50, 48, height, Rosy, 6);
        Cel(Strip(18, 30, (x, -height - 30), (x + 58, -height - 96)), Gold, 4, 6);
        Cel(Arch(x, -height + 2, 54, 62), Sea.Light(.6), 4.6, 12);
        Window(x + 10, -height + 76, 20, 32);
    }

    void Book(double x, double foot, SKColor cover)
    {
        Block(x - 36, foot - 21, x + 36, foot, cover);
        Pen.Fill(Slab(x - 26, foot - 16, x + 35, foot - 5, 2), Linen);
    }

    void Owl(double x, double foot)
    {
        Cel(Smooth((x - 16, foot), (x - 21, foot - 24), Sharp(x - 19, foot - 54), (x, foot - 46), Sharp(x + 19, foot - 54), (x + 21, foot - 24),
            (x + 16, foot)),
            Timber, 3.4);
        foreach (int side in Sides)
        {
            Ball(x + side * 9, foot - 33, 8, Linen);
            Pen.Dot(x + side * 8, foot - 33, 3.4, 3.4, Ink);
        }
        Pen.Fill(Cut((x - 4, foot - 27, 0, 1), (x + 4, foot - 27, 0, 1), (x, foot - 17, 0, 1)), Gold);
    }
}
