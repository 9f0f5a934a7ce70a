using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The wall: garden fence, palisade, stone, towers. Its guard has slept through all of it.</summary>
sealed class Fortifications(Pen pen, int level) : Site(pen, level)
{
    const int PalisadeFrom = 3, GatehouseFrom = 6, StoneFrom = 9, EndTowersFrom = 12, RoofsFrom = 15, GildedFrom = 18;
    const double Reach = 470, Rise = 44;

    static readonly SKColor Granite = Hex(0xB9B4B4);

    double Height => Grown(52, 132);

    public override void Draw()
    {
        foreach (int side in Sides)
        {
            Pen.Blur(Strip(40, 40, (side * 60, 8), (side * 300, -8), (side * Reach, 8 - Rise)), Hollow.Fade(.35), 9);
            if (Level >= StoneFrom) Curtain(side);
            else Stakes(side);
            if (Level >= EndTowersFrom) Bastion(side * (Reach - 8), -Rise + 6, 44, Height + 30);
        }
        if (Level >= GatehouseFrom) Gatehouse();
        else GardenGate();
        (Manikin.Soldier with { IsAsleep = true, Front = (-26, -40) }).Draw(Pen, 226, 16, .92, holding: Pike);
    }

    void Pike()
    {
        Pen.Cord(8, 3.6, Timber, (-24, 0), (-34, -98));
        Cel(Cut((-41, -93), (-37, -120, 0, 1), (-27, -95)), Steel, 2.6);
    }

    static double Foot(double x) => -Rise * Math.Pow(x / Reach, 2);

    void Stakes(int side)
    {
        double half = Level >= PalisadeFrom ? 13 : 8;
        if (Level < PalisadeFrom) Pole(10, Timber, (side * 80, -28), (side * 280, Foot(280) - 28), (side * Reach, -Rise - 28));
        for (double x = Reach; x > 76; x -= 27)
        {
            double at = side * x;
            double top = Foot(x) - Height - 12 * Dice.At(side, (int)x);
            var stake = Cut((at - half, Foot(x)), (at - half, top), (at, top - half * 1.7, 0, 2), (at + half, top), (at + half, Foot(x)));
            Cel(stake, Level < PalisadeFrom ? Linen : Timber.Times(.9 + .25 * Dice.At(4, (int)x)), 3.6, 5);
        }
        if (Level >= PalisadeFrom) Rope((side * 80, -40), (side * 280, Foot(280) - 38), (side * Reach, -Rise - 40));
    }

    void Curtain(int side)
    {
        var face = new Surface((u, v) => new Knot(side * double.Lerp(90, Reach, u), Foot(double.Lerp(90, Reach, u)) - v * (Height - 24)), side + 5);
        for (int i = 0; i < 8; i++) Cel(face.Region(i / 8.0 + .02, .9, i / 8.0 + .1, 1 + 26 / Height), Granite.Light(.5), 4);
        Masonry(face, Granite, 4, 11);
        Cel(face.Region(0, .9, 1, 1.02), Granite.Light(.7), 3.4, 3);
        foreach (double u in (ReadOnlySpan<double>)[.46, .7]) Banner(face[u, .9].X, face[u, .9].Y, Height * .5, Level >= GildedFrom ? Royal : Scarlet);
    }

    void Bastion(double x, double foot, double radius, double height)
    {
        Pen.Tower(x, foot, radius + 6, radius, height, Granite, (int)Math.Abs(x));
        if (Level >= RoofsFrom) Pen.Hat(x, foot - height + 2, radius + 16, radius * 1.7, Level >= GildedFrom ? Royal : Brick, 4, Math.Sign(x) * 8);
        else Pen.Crenels(x, foot - height + 10, radius + 9, 22, Granite, 3, 5);
        if (height > 170 || Math.Abs(x) > Reach / 2) Window(x, foot - height + 72, 16, 24);
    }

    void Gatehouse()
    {
        double height = Height + 44;
        Masonry(Face(-90, -height, 90, 0), Granite, 6, 6);
        Battlements(-90, 90, -height + 8, 5, Granite);
        Cel(Arch(0, 2, 62, height - 18), Granite.Light(.9));
        var gate = Arch(0, 2, 48, height - 32);
        Pen.Ink(gate, 3);
        Pen.GradientDown(gate, Hollow, Hollow.Mix(Timber, .6));
        Pen.Clip(gate, () =>
        {
            var bars = Level >= GildedFrom ? Gold : Steel.Shade(.6);
            for (int x = -36; x <= 36; x += 18) Pen.Cord(8, 4, bars, (x, -height), (x, -44));
            for (double y = -58; y > -height; y -= 22) Pen.Cord(8, 4, bars, (-50, y), (50, y));
        });
        foreach (int side in Sides)
        {
            Bastion(side * 116, 4, 44, height + 6);
            Pen.Torch(side * 116, -28, .7);
        }
    }

    void GardenGate()
    {
        Pen.Planks(Face(-62, -Height - 6, 62, 0), Timber.Light(.4), 6);
        Pole(10, Wood, (-56, -10), (56, -Height + 4));
        foreach (int side in Sides)
        {
            Pole(20, Timber, (side * 72, 6), (side * 74, -Height - 44));
            Pen.Torch(side * 74, -Height - 66, .75);
        }
    }
}
