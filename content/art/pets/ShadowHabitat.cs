using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A wood under far too large a moon, with a kennel whose tenant is afraid of the dark.</summary>
sealed class ShadowHabitat() : Habitat("shadow")
{
    static readonly SKColor Dusk = Hex(0x4A3C8C), Bark = Hex(0x3E2E5C), Moonlight = Hex(0xFFF0C4), Heath = Hex(0x8C84C8), Glimmer = Hex(0x7DF2DC);

    protected override void Draw(Pen pen, bool isWide)
    {
        Air(pen, Night, Dusk, Heath.Light());
        Motes(pen, 120, 3.4, Cream, isWide);
        pen.Glow(Middle, 640, 860, Heath.Fade(.7));
        pen.Cel(Blob(Middle, 640, 470, 470, 2, .004, 16), Moonlight, 0, 34, false);
        foreach (var (x, y, size) in new[] { (-250, 420, 70), (190, 330, 52), (310, 600, 84), (-340, 700, 44), (-40, 270, 30) })
            pen.Cel(Blob(Middle + x, y, size, size * .86, x), Moonlight.Shade(.3), 0, 8, false);
        foreach (var (x, y, size) in new[] { (1560, 380, 1), (1640, 470, .6), (980, 330, .7) }) DrawBat(pen, x, y, size);
        if (isWide) LandBeyond(pen, 930, 50, 3, 420, Dusk.Light(.4), Dusk.Light(.4));
        pen.Fill(Ridge(Width, 930, 50, 3, 420, Height), Dusk.Light(.4));
        int more = isWide ? 5 : 0;
        for (int i = -more; i < 26 + more; i++) DrawFir(pen, i * 104 + Dice.SwingAt(2, i) * 30, 750 + Dice.At(5, i) * 150);
        if (isWide)
        {
            BothSides(pen, side =>
            {
                foreach (var (x, girth) in new[] { (1690, 90), (1420, 70), (1550, 110) })
                    pen.Fill(Strip(girth, girth * .6, (x, 1060), (x - 16, 600), (x + side * 20, -20)), Bark.Mix(Dusk, .3));
            });
            LandBeyond(pen, 1000, 22, 8, 600, Heath.Light(.6), Heath.Shade(.5), Bark);
        }
        pen.Meadow(Ridge(Width, 1000, 22, 8, 600, Height + 20), 4, Heath.Light(.6), Heath.Shade(.5), Bark, 70);
        pen.Glow(Middle, 1180, 620, Moonlight.Fade(.3), .3);
        if (isWide) DrawWood(pen);
        // Pressed a little, so that their roots lie behind whoever fights here.
        foreach (int side in Sides) pen.At(Middle, 0, 0, side, .88, () => DrawTree(pen, side));
        DrawKennel(pen, 1830, 1066);
        foreach (var (x, y, size) in new[] { (690, 1080, 1), (590, 1100, .62), (250, 1400, 1.5), (2330, 1390, 1.3) })
        {
            pen.Glow(x, y - 110 * size, 190 * size, Glimmer.Fade(.35));
            Toadstool(pen, x, y, size, Glimmer.Shade(.5));
        }
        for (int i = 0; i < 30; i++) pen.GrassTuft(i * 90, Height + 10, 60 + 50 * Dice.At(6, i), i, Night);
    }

    /// <summary>More leaves above and at the sides, and more grass below.</summary>
    static void DrawWood(Pen pen)
    {
        BothSides(pen, side =>
        {
            for (int row = 0; row < 3; row++)
                for (int i = 0; i < 7; i++) pen.Crown(900 - row * 150 + i * 190, -300 + row * 140, 190, 120, Dusk.Shade(.6), i + row * 9, 6);
            for (int i = 0; i < 3; i++) pen.Crown(1480 + i * 170, 90 + i % 2 * 50, 190, 120, Dusk.Shade(.6), i, 6);
        });
        for (int row = 0; row < 2; row++)
            for (int i = -6; i < 36; i++) pen.GrassTuft(i * 90 + row * 40, Height + 230 + row * 200, 70 + 50 * Dice.At(7 + row, i), i, Night);
        for (int i = 1; i < 7; i++)
            foreach (double x in (ReadOnlySpan<double>)[-i * 90, Width + i * 90]) pen.GrassTuft(x, Height + 10, 60 + 50 * Dice.At(6, i), i, Night);
    }

    static void DrawFir(Pen pen, double x, double top)
    {
        for (int skirt = 0; skirt < 5; skirt++)
        {
            double half = 26 + skirt * 14, y = top + skirt * 46;
            pen.Fill(Polygon(skirt, 2, (x - half, y + 84, 6), (x, y, 6, 2), (x + half, y + 84)), Dusk.Shade(.3));
        }
    }

    static void DrawBat(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () => pen.Fill(Polygon(1, 0, (0, -8, 6), (30, -30), (76, -8, 10),
        (44, 6, 8), (18, 10), (0, 24), (-18, 10, 8), (-44, 6, 10), (-76, -8), (-30, -30, 6)), Bark));

    static void DrawTree(Pen pen, int side)
    {
        pen.Cel(Tube((800, 520, 44), (1000, 380, 32), (1180, 400, 20), (1300, 300, 8)), Bark, 6);
        pen.Cel(Tube((760, 420, 46), (600, 300, 32), (430, 190 + side * 30, 20), (300, 220, 11), (320, 290, 3)), Bark, 6);
        var roots = Smooth(Sharp(766, 900), Sharp(900, 900), (960, 1130), Sharp(1150, 1260), (980, 1236), Sharp(940, 1310), (850, 1240),
            Sharp(690, 1290), (780, 1130));
        pen.GroundShadow(900, 1260, 330, 60, .8);
        pen.Cel(Tube((850, 1100, 70), (830, 920, 80), (850, 640, 74), (740, 360, 56), (780, 60, 44), (720, -40, 30)) + roots, Bark, 7);
        for (int i = 0; i < 4; i++) pen.Line(Heath.Shade(.8), 6, (800 + i * 24, 700 + i * 70), (790 + i * 24, 800 + i * 70), (806 + i * 28, 900 + i * 60));
        pen.Fill(Blob(846, 620 + side * 50, 42, 60, 3), Night.Shade());
        foreach (int eye in Sides) pen.Dot(846 + eye * 16, 620 + side * 50, 9, 13, Gold);
        for (int i = 0; i < 5; i++) pen.Crown(560 + i * 190, 20 + i % 2 * 60 + i * 20, 190, 120, Dusk.Shade(.6), i + side + 3, 6);
        pen.Line(5, (560, 280), (560, 400));
        pen.Glow(560, 440, 170, Gold.Fade(.5));
        pen.Sized(560, 420, 2.6, () => pen.Lantern(0, 0));
    }

    static void DrawKennel(Pen pen, double x, double foot) => pen.At(x, foot, () =>
    {
        pen.GroundShadow(20, 0, 220, 36, .8);
        pen.Cel(Polygon(2, 3, (-116, 0), (-126, -170), (0, -270), (126, -170), (116, 0)), Heath, 6);
        pen.Cel(Strip(40, 40, (-156, -150), Sharp(0, -282), (156, -150)), Bark.Light(.5), 6);
        pen.Cel(Smooth(Sharp(-62, 0), (-62, -100), (0, -156), (62, -100), Sharp(62, 0)), Night.Shade(), 5, 0);
        foreach (int eye in Sides)
        {
            pen.Dot(eye * 22, -78, 18, 23, Cream);
            pen.Dot(eye * 22 - 5, -72, 6, 7, Ink);
        }
        pen.Candle(-130, 36, 2, 110);
    });
}
