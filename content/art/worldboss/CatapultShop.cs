using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Who lets catapults behind a roller shutter: "catapultshop/shopkeeperportrait". In the shop he is mostly a nose and a beard in two halves, between
/// "catapultshop/coggwheels/1" and "catapultshop/steams/3".
/// </summary>
[Draws("catapultshop")]
sealed class CatapultShop : ListedPainter
{
    public const int Wheels = 2, Steams = 6;

    static readonly FaceFeatures Keeper = new() { Race = Race.Dwarf, Skin = 1, Hair = 3, HairColour = 4, Brows = 2, Eyes = 4, Beard = 7, Nose = 4, Ears = 2, Mouth = 3, Iris = 1 };
    static readonly SKColor Beard = Hex(0xD8702E), Skin = Hex(0xE8A880), Brass = Hex(0xD8A040), Iron = Hex(0x8A96A8);

    public CatapultShop()
    {
        SKSizeI shutter = new(900, 700), beard = new(190, 300), works = new(260, 260);
        Add("shopclosed", shutter, pen => DrawShutter(pen, isEmpty: false));
        Add("shopempty", shutter, pen => DrawShutter(pen, isEmpty: true));
        // The halves of the beard swing below the nose.
        Add("leftbeard", beard, DrawBeard, pivot: new(1, 1));
        Add("rightbeard", beard, pen => pen.At(beard.Width, 0, 0, -1, 1, () => DrawBeard(pen)), pivot: new(0, 1));
        Add("nose", new(150, 120), pen => pen.Cel(Smooth((75, 12), (128, 44), (132, 86), (75, 108), (18, 86), (22, 44)), Skin, 7));
        Add("shopkeeperportrait", new(560, 640), DrawKeeper);
        AddFrames("coggwheels", Wheels, works, DrawWheel);
        AddFrames("steams", Steams, works, DrawSteam);
    }

    static void DrawShutter(Pen pen, bool isEmpty)
    {
        for (var slat = 0; slat < 12; slat++) pen.Cel(RoundBox(12, 10 + slat * 56, 876, 58, 8), isEmpty ? Iron.Mix(Brass, .5) : Iron, 6);
        pen.Cel(RoundBox(4, 660, 892, 34, 10), Brass, 6);
        pen.Cel(RoundBox(250, 250, 400, 190, 16), Parchment, 7);
        pen.Thing(isEmpty ? Things.Check : Things.Lock, 450, 345, 150);
        foreach (int x in (ReadOnlySpan<int>)[280, 620]) pen.Cel(Blob(x, 276, 10, 10), Brass, 4);
    }

    static void DrawBeard(Pen pen)
    {
        pen.Cel(Smooth(Sharp(186, 8), (120, 16), (40, 50), (12, 120), (30, 200), Sharp(20, 290), (96, 262), (150, 220), Sharp(186, 130)), Beard, 8);
        foreach (var (from, to) in new[] { (150, 60), (120, 44), (86, 36) }) pen.Fill(Brush(8, (from, 40), (from - 40, 120), (to, 230)), Beard.Darker(.35));
    }

    static void DrawKeeper(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, 560, 640, 24), Hex(0x8A5A3A), Hex(0x5A3A34), Hex(0x2E2028));
        pen.At(96, 110, 0, .8, .8, () => DrawWheel(pen, 1));
        pen.At(300, 20, 0, 1, 1, () => DrawWheel(pen, 2));
        pen.Glow(280, 300, 330, Hex(0xFFB860).Fade(.45));
        new Sitter(Keeper, Hex(0x6A4A8A)) { Apron = Hex(0x8A5A34) }.DrawBody(pen, 280, 620, 1.2);
    }

    static void DrawWheel(Pen pen, int number)
    {
        var metal = number == 1 ? Brass : Iron;
        var wheel = Blob(130, 130, 92, 92, 1, .002, 16);
        for (var tooth = 0; tooth < 10; tooth++)
        {
            double angle = tooth * Math.PI / 5;
            wheel += RoundBox(-17, -122, 34, 50, 5).Moved(130, 130, angle * 180 / Math.PI);
        }
        pen.Cel(wheel - Blob(130, 130, 34, 34, 2, .002, 12), metal, 7);
        for (var hole = 0; hole < 5; hole++)
        {
            double angle = hole * Math.PI * .4;
            pen.Cel(Blob(130 + Math.Cos(angle) * 62, 130 + Math.Sin(angle) * 62, 13, 13), metal.Darker(.5), 4);
        }
    }

    static void DrawSteam(Pen pen, int frame)
    {
        double age = (frame - 1) / (double)Steams;
        for (var puff = 0; puff < 4; puff++)
        {
            double rise = age + puff * .16, size = 18 + rise * 52;
            if (rise < 1.1) pen.Fill(Puff(130 + Math.Sin(puff * 2 + frame) * 20 * rise, 240 - rise * 190, size, size * .8, puff + 3), SKColors.White.Fade(.75 * (1.1 - rise)));
        }
    }
}
