using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The circus arrives: its tent and wagons before the town at dusk. The lowest third stays quiet, for the invitation.</summary>
static class Caravan
{
    const double Width = Interiors.Width, Height = Interiors.Height, Middle = Width / 2, Horizon = 690, Road = 860;

    static readonly SKColor Cream = Hex(0xF8EBCB), Red = Hex(0xB82A34), Lamplight = Hex(0xFFD670), Far = Hex(0x4A2C5E), Wood = Hex(0x8A5630);

    public static void Draw(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, Width, Horizon + 20, 0), Hex(0x221A4E), Hex(0x6A3470), Hex(0xF09050));
        for (var i = 0; i < 70; i++) pen.Dot(Dice.At(i, 1) * Width, Dice.At(i, 2) * 340, 2.4, 2.4, Cream.Fade(Dice.At(i, 3)));
        DrawTown(pen);
        pen.GradientDown(RoundBox(0, Horizon, Width, Height - Horizon, 0), Hex(0x4A5A48), Hex(0x1A2230));
        pen.Glow(Middle, Road - 40, 900, Lamplight.Fade(.35), .25);
        pen.At(Middle, Road - 50, () => DrawTent(pen));
        foreach (var (x, colour, act) in new[] { (250, Sea, 8), (640, Hex(0x56307E), 6), (1640, Hex(0xC8862A), 2), (2030, Red, 1) }) pen.At(x, Road, () => DrawWagon(pen, colour, act));
    }

    static void DrawTown(Pen pen)
    {
        for (var i = 0; i < 24; i++)
        {
            double x = i * 98 - 20, top = Horizon - 70 - Dice.At(i, 4) * (i % 5 == 2 ? 240 : 100);
            pen.Fill(Polygon(i, 2, (x, Horizon + 4), (x, top), (x - 8, top), (x + 46, top - 64), (x + 100, top), (x + 92, top), (x + 92, Horizon + 4)), Far);
            pen.Box(x + 24 + i % 3 * 14, top + 16, 13, 20, Lamplight.Fade(.8));
        }
    }

    static void DrawTent(Pen pen)
    {
        pen.Cord(12, 6, Wood, (0, -440), (0, -540));
        pen.Cel(Polygon(1, 1, (4, -540), (84, -516), (4, -492)), Gold, 4, 5);
        Striped(Polygon(2, 1, (-300, -220), (300, -220), (320, 0), (-320, 0)), top: -2400);
        pen.Cel(Smooth(Sharp(-96, 0), (-50, -90), Sharp(0, -176), (50, -90), Sharp(96, 0)), Lamplight, 5, 10);
        pen.Glow(0, -60, 200, Lamplight.Fade(.5));
        Striped(Smooth(Sharp(-344, -214), (-140, -310), Sharp(0, -456), (140, -310), Sharp(344, -214)), top: -456);
        for (var x = -330; x <= 330; x += 55)
        {
            pen.Cel(Oval(x, -208, 10, 10), Lamplight, 3, 2);
            pen.Glow(x, -208, 36, Lamplight.Fade(.6));
        }

        void Striped(Shape cloth, double top)
        {
            double step = top < -1000 ? 108 : 230;
            pen.Cel(cloth, Cream, 6, 16);
            pen.Clip(cloth, () =>
            {
                for (var i = -4; i <= 4; i++) pen.Fill(Polygon(1, 0, (0, top), ((i - .25) * step, 0), ((i + .25) * step, 0)), Red);
            });
        }
    }

    /// <summary>It carries the poster of whoever lives in it.</summary>
    static void DrawWagon(Pen pen, SKColor colour, int act)
    {
        pen.GroundShadow(0, 4, 200, 24);
        pen.Cel(Polygon(act, 2, (-160, -270), (160, -270), (148, -56), (-148, -56)), colour, 6, 12);
        pen.Cel(Smooth(Sharp(-184, -258), (-100, -306), (100, -306), Sharp(184, -258)), Wood, 6, 9);
        pen.Cel(RoundBox(-84, -246, 168, 168, 14), Cream, 5, 6);
        var artist = new Figure(new Dice(act));
        new Troupe(artist).Act(act);
        artist.DrawIn(pen.Canvas, SKRect.Create(-76, -240, 152, 156), ground: false);
        foreach (int side in Sides)
        {
            pen.At(side * 120, -196, () => pen.Star(20, Gold, 3));
            pen.Cel(Oval(side * 112, -44, 48, 48), Gold, 5, 6);
            pen.Dot(side * 112, -44, 35, 35, Wood.Shade());
            for (var spoke = 0; spoke < 4; spoke++) pen.At(side * 112, -44, spoke * 45, 1, 1, () => pen.Line(Gold, 6, (-36, 0), (36, 0)));
        }
    }
}
