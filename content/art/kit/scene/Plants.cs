using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What grows near the viewer. Places are the foot's middle on the ground.</summary>
public static class Plants
{
    static readonly SKColor Bark = Hex(0x7B5230), FreshSnow = Hex(0xFAFCFF);

    public static void Tree(this Pen pen, double x, double y, double size, int seed, SKColor? leaf = null) => pen.At(x, y, 0, size, size, () =>
    {
        var dice = new Dice(seed);
        pen.GroundShadow(34, 3, 104, 20);
        var colour = leaf ?? dice.Pick(Leaf, Hex(0x5D9440), Hex(0x87A83A), Hex(0x4F8A4A));
        double height = dice.Between(66, 96);
        double radiusX = dice.Between(58, 72);
        double radiusY = dice.Between(56, 74);
        double lean = dice.Swing(8);
        pen.Cel(Polygon(seed, 1.5, (-17, 2), (-9, -14, -3), (-9 + lean * .4, -height, 0), (11 + lean * .4, -height, 0), (10, -14, -3), (19, 3, 2)), Bark, 5, 5);
        pen.Fill(Brush(3, (-2, -10), (1, -30), (-1, -50)), Ink.Fade(.55));
        pen.Crown(lean, -height - radiusY * .62, radiusX, radiusY, colour, seed);
    });

    /// <summary>Four stacked puffs: shade, base, light and a bright spot; then leaf marks, and snow in winter.</summary>
    public static void Crown(this Pen pen, double x, double y, double radiusX, double radiusY, SKColor leaf, int seed, double ink = 5)
    {
        var crown = Puff(x, y, radiusX, radiusY, seed, 10, .40);
        if (pen.Light.HasSnow) leaf = leaf.Mix(Hex(0x7F9A8E), .35);
        pen.Ink(crown, ink);
        pen.Fill(crown, leaf.Shade(1.05));
        pen.Clip(crown, () =>
        {
            pen.Fill(Puff(x - radiusX * .10, y - radiusY * .15, radiusX * .93, radiusY * .90, seed + 1, 10, .40), leaf);
            pen.Fill(Puff(x - radiusX * .27, y - radiusY * .34, radiusX * .60, radiusY * .52, seed + 2, 8, .45), leaf.Light(.95));
            pen.Fill(Puff(x - radiusX * .36, y - radiusY * .48, radiusX * .30, radiusY * .24, seed + 3, 6, .5), leaf.Light(2).Fade(.75));
            var dice = new Dice(seed + 8);
            for (int i = 0; i < 11; i++)
            {
                double angle = dice.Between(0, Math.Tau);
                double away = dice.Between(.2, .82);
                double mark = radiusX * .11;
                double leafX = x + Math.Cos(angle) * radiusX * away;
                double leafY = y + Math.Sin(angle) * radiusY * away;
                pen.Fill(Brush(mark * .42, (leafX - mark, leafY - mark * .2), (leafX, leafY + mark * .55), (leafX + mark, leafY - mark * .2)), leaf.Shade(1.8).Fade(.55));
            }
            if (!pen.Light.HasSnow) return;
            pen.Fill(Puff(x - radiusX * .1, y - radiusY * .72, radiusX * .86, radiusY * .46, seed + 4, 9, .5), Hex(0xC9DCF2));
            pen.Fill(Puff(x - radiusX * .16, y - radiusY * .80, radiusX * .80, radiusY * .44, seed + 4, 9, .5), FreshSnow);
        });
        pen.Band(crown, -3, -3, Rim.Fade(.30));
    }

    /// <summary>Four drooping skirts, each narrower than the one below.</summary>
    public static void Pine(this Pen pen, double x, double y, double size, int seed, SKColor? leaf = null) => pen.At(x, y, 0, size, size, () =>
    {
        const int Skirts = 4, Tips = 5;
        var dice = new Dice(seed);
        pen.GroundShadow(18, 2, 70, 16);
        var colour = leaf ?? dice.Pick(Hex(0x2F6B52), Hex(0x3A7A55), Hex(0x2E6470));
        pen.Cel(Polygon(seed, 1, (-9, 3), (-7, -40), (8, -40), (11, 3)), Hex(0x6B452B), 4.5, 4);
        double half = 62, foot = -18;
        for (int skirt = 0; skirt < Skirts; skirt++, half *= .78, foot -= 38)
        {
            double top = foot - 70 + skirt * 5;
            var corners = new List<Corner>();
            for (int i = 0; i <= Tips; i++)
            {
                double t = i / (double)Tips;
                corners.Add((double.Lerp(-half, half, t), foot + (i % 2 == 0 ? 4 : -7) - 10 * Math.Abs(t - .5) + dice.Swing(2), 0, 9));
            }
            corners.Add((9, top, -7, 8));
            corners.Add((-9, top, -7, 8));
            var outline = Polygon(seed + skirt, 1, [.. corners]);
            pen.Cel(outline, colour.Mix(colour.Light(), skirt * .10), 4.6, 9);
            if (pen.Light.HasSnow) pen.Clip(outline, () => pen.Fill(Puff(-5, foot - (foot - top) * .62, half * .72, (foot - top) * .34, seed + skirt, 9, .6), Hex(0xF3F8FF)));
        }
    });

    public static void Bush(this Pen pen, double x, double y, double width, int seed, SKColor? leaf = null, bool berries = false)
    {
        pen.GroundShadow(x + width * .1, y, width * .75, width * .16, .35);
        pen.Crown(x, y - width * .26, width * .55, width * .32, leaf ?? Hex(0x5F9638), seed, 4);
        if (!berries) return;
        var dice = new Dice(seed);
        for (int i = 0; i < 7; i++)
        {
            double berryX = x + dice.Swing(width * .42);
            double berryY = y - width * .26 + dice.Swing(width * .2);
            pen.Dot(berryX, berryY, 4.5, 4.5, Hex(0xD8452F));
            pen.Dot(berryX - 1.3, berryY - 1.5, 1.5, 1.5, Hex(0xFFD9C4));
        }
    }

    public static void DeadTree(this Pen pen, double x, double y, double size, int seed) => pen.At(x, y, 0, size, size, () =>
    {
        var bark = Hex(0x6B5562);
        pen.GroundShadow(10, 0, 60, 14);
        Limb(13, 4, (-4, -110), (-30, -140), (-62, -146), (-74, -170));
        Limb(12, 4, (2, -130), (26, -168), (56, -176), (62, -206));
        Limb(8, 3, (-30, -140), (-38, -168), (-30, -188));
        Limb(40, 12, (2, 4), (-8, -50), (4, -100), (-8, -150), (4, -200));
        pen.Fill(Blob(-4, -74, 8, 12, seed), Ink);

        void Limb(double thick, double thin, params ReadOnlySpan<Knot> points) => pen.Cel(Strip(thick, thin, points), bark, 4.6, 4);
    });

    public static void GrassTuft(this Pen pen, double x, double y, double size, int seed, SKColor colour)
    {
        for (int i = -2; i <= 2; i++)
        {
            double height = size * (1.1 - .22 * Math.Abs(i)) * (1 + .2 * Dice.SwingAt(seed, i));
            double foot = x + i * size * .26;
            pen.Fill(Polygon(seed, 0, (foot - size * .12, y), (x + i * size * .45, y - height), (foot + size * .14, y)), i <= 0 ? colour.Light(.5) : colour.Shade(.5));
        }
    }

    public static void Flower(this Pen pen, double x, double y, double size, int seed)
    {
        ReadOnlySpan<SKColor> colours = [Hex(0xF4E9F7), Hex(0xF6CB45), Hex(0xE8604A), Hex(0xB67BD6)];
        for (int i = 0; i < 5; i++)
            pen.Dot(x + Math.Cos(i * Math.Tau / 5) * size * .55, y + Math.Sin(i * Math.Tau / 5) * size * .42, size * .42, size * .36, colours[seed & 3]);
        pen.Dot(x, y, size * .32, size * .28, Hex(0xF0A42E));
    }

    public static void Rock(this Pen pen, double x, double y, double width, int seed, SKColor? colour = null)
    {
        double height = width * .62;
        pen.GroundShadow(x + width * .1, y, width * .7, width * .14, .4);
        pen.Cel(Polygon(seed, 2, (x - width * .5, y), (x - width * .42, y - height * .6), (x - width * .08, y - height), (x + width * .30, y - height * .78),
            (x + width * .5, y - height * .1), (x + width * .4, y + height * .08)), colour ?? Stone, 4.5, width * .13);
    }

    public static void Pumpkin(this Pen pen, double x, double y, double size) => pen.At(x, y, 0, size, size, () =>
    {
        pen.GroundShadow(4, 0, 34, 8);
        pen.Cel(Smooth((-26, -18), (-14, -34), (0, -30), (14, -34), (27, -18), (20, 0), (0, 3), (-20, 0)), Hex(0xE8822E), 4.6, 6);
        pen.Stroke(Curve(false, (-8, -30), (-12, -16), (-7, 0)), 3, Hex(0x9A4A1A));
        pen.Stroke(Curve(false, (8, -30), (12, -16), (7, 0)), 3, Hex(0x9A4A1A));
        pen.Cel(Polygon(1, .4, (-3, -30), (2, -44), (8, -42), (4, -30)), Hex(0x5E8A3A), 3.4, 2);
    });
}
