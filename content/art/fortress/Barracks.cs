using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A tent at first, then a giant's lost helmet with a door cut into it.</summary>
sealed class Barracks(Pen pen, int level) : Site(pen, level)
{
    const int HelmetFrom = 4, PlumeFrom = 7, SecondTentFrom = 11, GildedFrom = 16;

    public override void Draw()
    {
        Shadow(0, Grown(110, 190));
        if (Level >= SecondTentFrom) Tent(136, -14, .8, Royal);
        if (Level >= HelmetFrom) Tent(-128, -10, .86, Scarlet);
        if (Level >= HelmetFrom) Pen.Sized(0, 0, Grown(.72, 1.04), Helmet);
        else Tent(0, 0, Grown(1.2, 3), Scarlet);
        for (int i = 0; i < Count(1, 3); i++) Recruit(104 + i * 40, 20 - i * 2, facesWrongWay: i == 2);
        Tufts(-170, 90);
    }

    void Tent(double x, double foot, double size, SKColor stripe) => Pen.Sized(x, foot, size, () =>
    {
        var cloth = Cut((-84, 0), (-68, -62, 7), (0, -128, 7), (68, -62), (84, 0, -4));
        Cel(cloth, Linen);
        Pen.Clip(cloth, () =>
        {
            for (int i = -2; i <= 2; i++) Pen.Fill(Cut((0, -130), (i * 48 + 12, -50), (i * 46 + 12, 9), (i * 46 - 12, 9), (i * 48 - 12, -50)), stripe);
            Pen.Rounding(cloth, .8);
        });
        Cel(Cut((-24, 2), (0, -62), (24, 2)), Hollow, 3, 0);
        Pen.Flag(0, -126, stripe, .7);
    });

    void Helmet()
    {
        var trim = Level >= GildedFrom ? Gold : Iron.Light(.6);
        if (Level >= PlumeFrom) Plume();
        var shell = Smooth(Sharp(-106, 0), (-96, -50), (-100, -130), (-62, -196), (0, -214), (62, -196), (100, -130), (96, -50), Sharp(106, 0), (0, 8));
        Cel(shell, Steel, 5.5, 22);
        Pen.Fill(Brush(13, (-76, -150), (-56, -180), (-24, -195)), Linen.Fade(.8));
        Pole(16, trim, (0, -216), (0, -160));
        var visor = Cut((-110, -156, -10), (110, -156), (98, -100, 5), (0, -82, 5), (-98, -100));
        Cel(visor, Steel.Shade(.35), 4.6, 9);
        Pole(10, trim, (-108, -156), (0, -164), (108, -156));
        for (int slit = -3; slit <= 3; slit++)
        {
            var hole = Slab(slit * 25 - 6, -145, slit * 25 + 6, -102 - Math.Abs(slit) * 4);
            Pen.Fill(hole, Hollow);
            if (Pen.Light.IsNight) Pen.FillUnlit(hole, Gold);
        }
        foreach (int side in Sides) Ball(side * 104, -132, 13, trim);
        for (int rivet = -4; rivet <= 4; rivet++) Ball(rivet * 23, -12 - Math.Abs(rivet), 4, trim);
        Door(0, 4, 46, 66, Scarlet.Shade(.4));
        Pen.Lantern(-58, -62);
    }

    void Plume()
    {
        Cel(Tube((4, -208, 9), (44, -232, 20), (100, -218, 20), (134, -168, 4)), Scarlet.Shade(.5));
        Cel(Tube((0, -208, 9), (22, -246, 22), (80, -256, 23), (134, -218, 4)), Scarlet);
        Pen.Line(Scarlet.Shade(1.4), 3, (10, -226), (44, -252), (104, -244));
    }

    void Recruit(double x, double foot, bool facesWrongWay) =>
        (Manikin.Soldier with { Front = (-22, -34) }).Draw(Pen, x, foot, .74, facesWrongWay, () =>
        {
            Pen.Cord(8, 3.6, Timber, (-23, 0), (-23, -98));
            Cel(Cut((-30, -94), (-23, -120, 0, 1), (-16, -94)), Steel, 2.6);
        });
}
