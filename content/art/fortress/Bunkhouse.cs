using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Huts stacked by people who build for a living and have had enough of it. One of them is always in the hammock.</summary>
sealed class Bunkhouse(Pen pen, int level) : Site(pen, level)
{
    const int SecondFrom = 5, WashingFrom = 8, ThirdFrom = 13;

    public override void Draw()
    {
        Shadow(-20, 150);
        Pole(11, Timber, (162, 6), (168, Level >= WashingFrom ? -176 : -96));
        Hut(-70, 0, Grown(74, 92), 0, Timber, Level < SecondFrom);
        Door(-100, 0, 36, 54, Royal);
        Window(-36, -26, 28, 28);
        if (Level >= SecondFrom) Hut(-52, -90, 72, 4, Sea.Light(.5), Level < ThirdFrom);
        if (Level >= SecondFrom) foreach (int x in (ReadOnlySpan<int>)[-84, -22]) Window(x, -116, 22, 24);
        if (Level >= ThirdFrom) Hut(-82, -176, 54, -6, Brick.Light(.5), true);
        if (Level >= ThirdFrom) Window(-86, -198, 24, 24);
        if (Level >= SecondFrom) Ladder(-170, 10, Level >= ThirdFrom ? 200 : 120, 24);
        if (Level >= WashingFrom) Washing();
        Hammock();
        Pen.Lantern(-62, -62);
        Tufts(-160, 170);
    }

    void Hut(double x, double foot, double half, double tilt, SKColor paint, bool isTop) => Pen.At(x, foot, tilt, 1, 1, () =>
    {
        var front = Face(-half, -80, half, 0, 4);
        Pen.Planks(front, paint, (int)(half / 11));
        Pen.UnderEaves(front, .8);
        if (isTop) HardHat(half + 8);
        else Block(-half - 14, -92, half + 14, -76, FreshWood);
    });

    void HardHat(double half)
    {
        var yellow = Hex(0xF8C62E);
        Cel(Smooth(Sharp(-half, -80), (-half * .72, -80 - half * .55), (0, -80 - half * .76), (half * .72, -80 - half * .55), Sharp(half, -80)), yellow, 5);
        Block(-11, -84 - half * .8, 11, -84, yellow.Light(.6), 8);
        Block(-half - 24, -88, half + 12, -73, yellow, 8);
    }

    void Washing()
    {
        Rope((24, -160), (96, -152), (168, -168));
        Cel(Cut((46, -158), (88, -154), (92, -96), (76, -96), (68, -130), (58, -98), (42, -100)), Scarlet, 3.2, 4);
        foreach (int x in (ReadOnlySpan<int>)[108, 136]) Cel(Tube((x, -152, 6), (x + 1, -132, 6), (x + 11, -125, 6)), Linen, 2.8, 3);
    }

    void Hammock()
    {
        Pen.At(66, -44, 74, 1, 1, () => (Manikin.Labourer with { IsAsleep = true, IsShouting = true }).Draw(Pen, -6, 12, .86));
        Cel(Smooth(Sharp(18, -66), (90, -42), Sharp(166, -74), (134, -30), (88, -18), (46, -30)), Linen, 3.8, 7);
        Pen.Text("z", 138, -84, 24, Linen, outline: 2);
    }
}
