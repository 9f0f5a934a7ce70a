/*
 * Paints a room from a HallStyle on a picture 2560 by 1440, and lends that size to other places.
 * Hall is the entry point and works from back to front: wall, floor, arches, banners, columns,
 * then a glow and darkened corners, each laid over what came before. The style chooses materials
 * and leaves parts out, while the seed varies the shapes and decides which columns carry torches.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What a hall is built of.</summary>
sealed record HallStyle(SKColor Wall, SKColor Floor, SKColor Light)
{
    /// <summary>
    /// Without a colour here no banner hangs and Emblem has no effect; with one, a missing Emblem
    /// becomes a crown.
    /// </summary>
    public SKColor? Banner { get; init; }
    public Action<Pen>? Emblem { get; init; }

    /// <summary>Upright boards instead of masonry.</summary>
    public bool IsWooden { get; init; }

    /// <summary>A second colour for striped cloth or paper walls.</summary>
    public SKColor? Stripe { get; init; }
    public bool HasColumns { get; init; } = true;

    /// <summary>Where the arches in the far wall stand, from the middle.</summary>
    public int[] Arches { get; init; } = [0];

    /// <summary>Drawn in the arch at the far end, in a box 400 wide and 520 high around its foot.</summary>
    public Action<Pen>? View { get; init; }
}

/// <summary>Rooms seen from the front: a back wall with an arch, two rows of columns, a floor that runs to the viewer.</summary>
static class Halls
{
    const double Width = 2560, Height = 1440, Floor = 900, Middle = Width / 2;

    public static readonly SKSizeI Size = new((int)Width, (int)Height);

    public static void Hall(this Pen pen, HallStyle style, int seed)
    {
        DrawWall(pen, style, seed);
        DrawFloor(pen, style, seed);
        foreach (int arch in style.Arches) DrawArch(pen, style, seed, Middle + arch);
        if (style.Banner is { } banner) foreach (int side in Sides) DrawBanner(pen, Middle + side * 520, 170, banner, style.Emblem ?? Things.Crown);
        if (style.HasColumns)
        {
            foreach (int side in Sides)
            {
                DrawColumn(pen, Middle + side * 780, Floor + 40, 74, style, seed + 1);
                // The near column, at 160 or 2400 with its foot at 1070, comes after the far one
                // at 500 or 2060, so it lies in front wherever they meet.
                DrawColumn(pen, Middle + side * 1120, Floor + 170, 112, style, seed + 2);
            }
        }
        pen.Glow(Middle, Floor, 1000, style.Light.Fade(.30), .6);
        Corners(pen);
    }

    static void DrawWall(Pen pen, HallStyle style, int seed)
    {
        var wall = RoundBox(0, 0, Width, Floor, 0);
        pen.GradientDown(wall, style.Wall.Shade(1.1), style.Wall.Shade(.3), style.Wall);
        var face = new Surface((u, v) => new Knot(u * Width, Floor - v * Floor), seed);
        // Stripe wins over IsWooden on the wall, though the floor still follows IsWooden. Twenty
        // bands of 128 fill the 2560 exactly; the even ones are painted, then the 19 seams are
        // drawn over them.
        if (style.Stripe is { } stripe)
        {
            for (int i = 0; i < 20; i += 2) pen.Fill(Polygon(i, 2, (i * 128, 0), (i * 128 + 128, 0), (i * 128 + 128, Floor), (i * 128, Floor)), stripe.Shade(.4));
            for (int i = 1; i < 20; i++) pen.Stroke(Curve(false, (i * 128, 0), (i * 128 + 3, Floor)), 4, Ink.Fade(.35));
        }
        else if (style.IsWooden) pen.Planks(face, style.Wall, 24, 0);
        else pen.Stones(face, style.Wall.Light(.2), 12, 20, .46);
        pen.Gradient(wall, SKPoint.Empty, new SKPoint((float)Width, 0), [Hex(0x1A1030).Fade(.66), Hex(0x1A1030).Fade(0), Hex(0x1A1030).Fade(0), Hex(0x1A1030).Fade(.66)], [0, .28f, .72f, 1]);
        pen.Cel(Polygon(seed, 1, (-20, Floor - 46), (Width + 20, Floor - 46), (Width + 20, Floor + 4), (-20, Floor + 4)), style.Wall.Light(.5), 5, 7);
    }

    static void DrawFloor(Pen pen, HallStyle style, int seed)
    {
        var floor = RoundBox(-10, Floor, Width + 20, Height - Floor + 10, 0);
        pen.GradientDown(floor, style.Floor.Light(.4), style.Floor, style.Floor.Shade(1.1));
        pen.Clip(floor, () =>
        {
            for (int i = -14; i <= 14; i++) pen.Stroke(Curve(false, (Middle + i * 130, Floor), (Middle + i * 300, Height + 10)), 4, Ink.Fade(.42));
            double y = Floor;
            for (int row = 0; row < 7; row++)
            {
                // The step grows by 19 a row, which puts the joints at 930, 979, 1047, 1134 and so
                // on. Wooden floors skip them and keep the lines that run to the viewer.
                y += 30 + row * 19;
                if (style.IsWooden) continue;
                pen.Stroke(Curve(false, (0, y), (Width, y)), 4, Ink.Fade(.42));
                pen.Stroke(Curve(false, (0, y + 5), (Width, y + 5)), 4, style.Floor.Light(2).Fade(.3));
            }
            var dice = new Dice(seed);
            for (int i = 0; i < 40; i++)
                pen.Fill(Blob(dice.Between(0, Width), dice.Between(Floor, Height), dice.Between(50, 190), dice.Between(6, 18), i, .2),
                    (dice.Chance(.5) ? style.Floor.Light(1.2) : style.Floor.Shade(1)).Fade(.25));
            pen.Box(0, Floor, Width, 20, Hex(0x1E1230).Fade(.45));
        });
    }

    static void DrawArch(Pen pen, HallStyle style, int seed, double x)
    {
        pen.At(x, Floor, () =>
        {
            pen.Cel(Form(52), style.Wall.Light(.7), 7, 14);
            var opening = Form(0);
            pen.Ink(opening, 5);
            pen.GradientDown(opening, style.Light.Shade(2), style.Light.Shade(.7), style.Light);
            pen.Clip(opening, () =>
            {
                // The view draws with its origin at the arch's foot and negative y upwards, and
                // the clip cuts whatever passes the opening.
                if (style.View != null) style.View(pen);
                else pen.Glow(0, -150, 330, style.Light.Light(2).Fade(.7), 1.2);
            });
            pen.Stroke(opening, 6, Ink);
        });

        // A margin widens the sides and lifts the peak but leaves the shoulders at -330, so
        // Form(52) makes a rim around Form(0). With a margin the foot also drops to 6, just below
        // the floor line.
        Shape Form(double margin) =>
            Polygon(seed, 1, (-200 - margin, margin > 0 ? 6 : 0), (-200 - margin, -330, -16), (0, -520 - margin, -16, 50), (200 + margin, -330), (200 + margin, margin > 0 ? 6 : 0));
    }

    static void DrawBanner(Pen pen, double x, double y, SKColor colour, Action<Pen> emblem) => pen.At(x, y, () =>
    {
        pen.Cord(13, 6, DarkGold, (-92, 0), (92, 0));
        pen.Cel(Polygon(4, 1, (-74, 2), (74, 2), (74, 330), (0, 390), (-74, 330)), colour, 6, 10);
        foreach (int side in Sides) pen.Fill(Polygon(3, 0, (side * 58, 8), (side * 46, 8), (side * 46, 322), (side * 58, 314)), Gold);
        pen.Thing(emblem, 0, 168, 116);
    });

    static void DrawColumn(Pen pen, double x, double foot, double radius, HallStyle style, int seed)
    {
        pen.GroundShadow(x + 20, foot + 6, radius * 1.8, radius * .4, .6);
        pen.Tower(x, foot - radius * .3, radius, radius * .92, foot + 60, style.Wall.Light(.5), seed, rows: 9);
        pen.Cel(Blob(x, foot - radius * .2, radius * 1.28, radius * .38, seed, .01, 14), style.Wall.Light(.3), 6, 8);
        // Hall passes seed + 1 for the far pair and seed + 2 for the near one, so exactly one pair
        // has torches: a hall seed of 4 gives 5 and 6 and lights the near pair, an odd one the far
        // pair.
        if (seed % 2 == 0) pen.Torch(x, foot - radius * 4.6, radius / 52);
    }

    static void Corners(Pen pen)
    {
        // The darkening reaches only .10 at 55 percent of the radius, about 907, then climbs
        // faster. The upper corners lie some 1509 from the centre, so they get about .5 and not
        // the full .60.
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)Middle, 800), 1650,
            [Hex(0x140A20).Fade(0), Hex(0x140A20).Fade(.10), Hex(0x140A20).Fade(.60)], [0, .55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(0, 0, (float)Width, (float)Height, paint);
    }
}
