/*
 * Paints the circus before a town at dusk, and separately the wagons that go with it. Draw works
 * from back to front, so the order of its calls is the order of depth: sky, town, meadow, posts
 * with bunting, tent. The scene shares one set of coordinates, in which the town stands on Horizon
 * and the tent on Entrance. The tent and the wagons are drawn around an origin on the ground, and
 * their callers move them into place. CircusParts registers both entry points.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The circus arrives: its tent before the town at dusk. The wagons are pictures of their own, so that each layout can park them.</summary>
static class Caravan
{
    public const int Wagons = 3;

    const double Width = Interiors.Width, Height = Interiors.Height, Middle = Width / 2, Horizon = 620, Entrance = 730;

    public static readonly SKSizeI WagonSize = new(420, 360);

    static readonly SKColor Cream = Hex(0xF8EBCB), Red = Hex(0xB82A34), Lamplight = Hex(0xFFD670), Far = Hex(0x4A2C5E), Wood = Hex(0x8A5630), Grass = Hex(0x3E5A4A);
    /// <summary>
    /// A wagon's number, counted from 1, picks its entry here, so the list must hold at least as
    /// many entries as Wagons says. Act is the number handed to Troupe, and it also seeds the
    /// wagon's outline.
    /// </summary>
    static readonly (SKColor Colour, int Act)[] Lodgers = [(Sea, 8), (Hex(0xC8862A), 6), (Red, 1)];

    public static void Draw(Pen pen)
    {
        DrawSky(pen);
        DrawTown(pen);
        DrawMeadow(pen);
        foreach (int side in Sides)
        {
            // Both strings of bunting end at Middle, 330. The roof's tip reaches 730 - 456 × .9,
            // about 320, so the tent, painted later, covers the spot where they meet.
            pen.Cord(16, 8, Wood, (Middle + side * 760, Entrance), (Middle + side * 770, 330));
            pen.Bunting(Middle + side * 385 - 385, 330, Middle + side * 385 + 385, 330, 70, 16, 1.2);
        }
        pen.GroundShadow(Middle, Entrance, 380, 30);
        pen.Sized(Middle, Entrance, .9, () => DrawTent(pen));
    }

    /// <summary>It carries the poster of whoever lives in it.</summary>
    public static void DrawWagon(Pen pen, int number) =>
        pen.At(WagonSize.Width / 2.0, WagonSize.Height - 32, () => DrawWagon(pen, Lodgers[number - 1].Colour, Lodgers[number - 1].Act));

    static void DrawSky(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, Width, Horizon + 20, 0), Hex(0x221A4E), Hex(0x6A3470), Hex(0xF09050));
        for (int i = 0; i < 70; i++) pen.Dot(Dice.At(i, 1) * Width, Dice.At(i, 2) * 340, 2.4, 2.4, Cream.Fade(Dice.At(i, 3)));
        // Each beam is a triangle standing on its tip at the horizon. It fades out towards the
        // top, and the town painted next hides the tip.
        foreach (int side in Sides)
            pen.GradientDown(Polygon(1, 0, (Middle + side * 200, Horizon), (Middle + side * 560, 0), (Middle + side * 860, 0)), Lamplight.Fade(0), Lamplight.Fade(.4));
        DrawFirework(pen, 250, 170, 120, Hex(0xFF9AC8));
        DrawFirework(pen, 440, 90, 60, Lamplight);
        DrawFirework(pen, 2030, 150, 104, Hex(0x8AE8E0));
    }

    static void DrawFirework(Pen pen, double x, double y, double radius, SKColor colour)
    {
        const int Sparks = 16;
        pen.Glow(x, y, radius * 1.5, colour.Fade(.25));
        for (int i = 0; i < Sparks; i++)
        {
            // Long and short sparks take turns: a radius of 120 gives 120 and 84. Sparks must stay
            // even, or two long ones would meet where the circle closes.
            double reach = radius * (i % 2 == 0 ? 1 : .7);
            pen.At(x, y, i * 360.0 / Sparks, 1, 1, () =>
            {
                pen.Fill(Brush(6, (reach * .25, 0), (reach * .6, -2), (reach * .88, 0)), colour);
                pen.Dot(reach, 0, 4.5, 4.5, Cream);
            });
        }
    }

    /// <summary>The light of the entrance falls along a sawdust path.</summary>
    static void DrawMeadow(Pen pen)
    {
        for (int x = 0; x < Width + 60; x += 84) pen.Fill(Puff(x, Horizon, 70, 26 + Dice.At(x, 5) * 30, x), Grass.Mix(Far, .6).Shade());
        pen.GradientDown(RoundBox(0, Horizon + 10, Width, Height - Horizon, 0), Grass, Hex(0x1A2230));
        for (int i = 0; i < 90; i++)
        {
            // Runs from 0 at the back to just under 1 at the front, so nearer tufts are larger and
            // overlap those behind. At i = 45 it is .5: full size, halfway down the meadow.
            double near = i / 90.0;
            pen.GrassTuft(Dice.At(i, 6) * Width, double.Lerp(Horizon + 50, Height, near), .5 + near, i, Grass.Light(.6 - near));
        }
        // The path comes after the tufts, so that it covers those in its way. It widens from 200
        // at the entrance to 2200 at the lower edge.
        pen.GradientDown(Smooth(Sharp(Middle - 100, Entrance), Sharp(Middle + 100, Entrance), (Middle + 330, 920), Sharp(Middle + 1100, Height), Sharp(Middle - 1100, Height),
            (Middle - 330, 920)), Hex(0xE0A858), Hex(0x7A5040), Hex(0x3E2C38));
        pen.Glow(Middle, Entrance + 60, 900, Lamplight.Fade(.3), .25);
    }

    static void DrawTown(Pen pen)
    {
        for (int i = 0; i < 24; i++)
        {
            double x = i * 98 - 20;
            // In each five houses one may rise up to 310 above the horizon, the others up to 170.
            // The least is 70, which still leaves room for the window below.
            double top = Horizon - 70 - Dice.At(i, 4) * (i % 5 == 2 ? 240 : 100);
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
        foreach (int side in Sides)
            pen.Cel(Smooth(Sharp(0, -190), (side * 40, -100), Sharp(side * 88, -60), Sharp(side * 84, 0), Sharp(side * 122, 0), Sharp(side * 108, -64), (side * 84, -140)), Sea, 4, 8);
        pen.Glow(0, -60, 200, Lamplight.Fade(.5));
        Striped(Smooth(Sharp(-344, -214), (-140, -310), Sharp(0, -456), (140, -310), Sharp(344, -214)), top: -456);
        for (int x = -330; x <= 330; x += 55)
        {
            pen.Cel(Oval(x, -208, 10, 10), Lamplight, 3, 2);
            pen.Glow(x, -208, 36, Lamplight.Fade(.6));
        }

        void Striped(Shape cloth, double top)
        {
            // Stripes fan out from a point at the given height. For the wall it lies so far up
            // that they run nearly parallel; for the roof it is the tip itself, which needs a
            // wider step.
            double step = top < -1000 ? 108 : 230;
            pen.Cel(cloth, Cream, 6, 16);
            // The stripes run down to the ground, so without the clip those of the roof would
            // cover the doorway.
            pen.Clip(cloth, () =>
            {
                for (int i = -4; i <= 4; i++) pen.Fill(Polygon(1, 0, (0, top), ((i - .25) * step, 0), ((i + .25) * step, 0)), Red);
                pen.Gradient(cloth, new SKPoint(-330, 0), new SKPoint(330, 0), Far.Fade(.55), Far.Fade(0), Far.Fade(.1), Far.Fade(.7));
            });
        }
    }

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
            // Each line crosses the whole wheel, so four of them make eight spokes.
            for (int spoke = 0; spoke < 4; spoke++) pen.At(side * 112, -44, spoke * 45, 1, 1, () => pen.Line(Gold, 6, (-36, 0), (36, 0)));
        }
    }
}
