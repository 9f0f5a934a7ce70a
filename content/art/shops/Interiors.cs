using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Rooms with a counter on the left, behind which somebody can stand; as large as a screen leaves room for.</summary>
static class Interiors
{
    public const double Width = 2276, Height = 1328, Floor = 960, CounterTop = 850;

    public static readonly SKSizeI Size = new((int)Width, (int)Height);

    public static void Room(this Pen pen, SKColor wall, SKColor plank, SKColor floor, int seed)
    {
        var face = RoundBox(0, 0, Width, Floor, 0);
        pen.GradientDown(face, wall.Light(.3), wall, wall.Shade(.9));
        var dice = new Dice(seed);
        for (var i = 0; i < 70; i++)
            pen.Fill(Blob(dice.Between(0, Width), dice.Between(40, Floor), dice.Between(30, 130), dice.Between(10, 34), i, .2), (dice.Chance(.5) ? wall.Light(1) : wall.Shade(1)).Fade(.18));
        pen.Planks(new Surface((u, v) => new Knot(-20 + u * (Width + 40), Floor - v * 230), seed), plank, 27, 4);
        pen.Cel(Polygon(3, 1, (-20, Floor - 246), (Width + 20, Floor - 246), (Width + 20, Floor - 220), (-20, Floor - 220)), plank.Light(.5), 5, 7);
        var ground = RoundBox(0, Floor, Width, Height - Floor, 0);
        pen.GradientDown(ground, floor.Light(.4), floor, floor.Shade(1.1));
        for (int i = -15; i <= 15; i++) pen.Stroke(Curve(false, (Width / 2 + i * 96, Floor), (Width / 2 + i * 205, Height)), 4, Ink.Fade(.5));
        pen.Box(0, Floor, Width, 22, Hex(0x1E0F12).Fade(.35));
        foreach (int x in (ReadOnlySpan<int>)[30, 1110, 2200]) pen.Beam(new Surface((u, v) => new Knot(x + u * 46, (1 - v) * Floor), x), .5, 0, .5, 1, 46, plank.Shade(.3));
        pen.Cel(Polygon(9, 1.5, (-20, -10), (Width + 20, -10), (Width + 20, 60), (-20, 66)), plank.Shade(.4), 6, 13);
    }

    public static void Counter(this Pen pen, SKColor wood, SKColor top, Action<Pen> emblem)
    {
        pen.GroundShadow(660, 1190, 560, 50, .6);
        pen.Planks(new Surface((u, v) => new Knot(150 + u * 980, CounterTop + 20 + (1 - v) * 320), 14), wood, 12, 6);
        for (var i = 0; i < 3; i++)
        {
            pen.Cel(RoundBox(190 + i * 312, CounterTop + 70, 276, 230, 12), wood.Light(.4), 5, 8);
            pen.Cel(RoundBox(214 + i * 312, CounterTop + 94, 228, 182, 9), wood.Shade(.3), 4, 7);
            pen.Thing(emblem, 328 + i * 312, CounterTop + 186, 110);
        }
        pen.Cel(Polygon(4, 1.4, (110, CounterTop - 26, 0, 9), (1170, CounterTop - 26, 0, 9), (1176, CounterTop + 34, 0, 12), (104, CounterTop + 34, 0, 12)), top, 7, 13);
    }

    public static void Corners(this Pen pen, SKColor dark)
    {
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)Width * .4f, (float)Height * .46f), (float)Width * .74f,
            [dark.Fade(0), dark.Fade(.12), dark.Fade(.62)], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(0, 0, (float)Width, (float)Height, paint);
    }
}
