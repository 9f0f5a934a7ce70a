using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Things that stand around. Places are the foot's middle on the ground.</summary>
public static class Props
{
    static readonly SKColor Iron = Hex(0x4A4560);

    public static void Barrel(this Pen pen, double x, double y, double size, int seed = 1) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(9, 0, 42, 11);
        pen.Cel(Polygon(seed, .8, (-22, -58, 0, 5), (22, -58, 5, 5), (22, 0, 0, 7), (-22, 0, 5, 7)), Hex(0x9A6234), 4.6, 9);
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (i * 9, -56), (i * 12.5, -28), (i * 9, -2)), 2.4, Ink.Fade(.6));
        foreach (int hoop in (ReadOnlySpan<int>)[-46, -12]) pen.Cord(9.5, 4.6, Hex(0x8E9BB0), (-24.5, hoop), (0, hoop + 4), (24.5, hoop));
        pen.Ink(Blob(0, -58, 22, 6.5, 1, .01), 3.4);
        pen.Fill(Blob(0, -58, 22, 6.5, 1, .01), Hex(0xC58E55));
    });

    /// <summary>A barrel seen from its tapped end.</summary>
    public static void Keg(this Pen pen, double x, double y, double radius, int seed) => pen.Sized(x, y, radius / 60, () =>
    {
        pen.Cel(Blob(0, 0, 60, 58, seed, .012, 12), Hex(0x8A5730), 5.5, 0);
        pen.Stroke(Blob(0, 0, 55, 53, seed, .012, 12), 9, Hex(0x7F8DA3));
        pen.Stroke(Blob(0, 0, 50, 48, seed, .012, 12), 3, Ink);
        var lid = Blob(0, 0, 48, 46, seed, .012, 12);
        pen.Gradient(lid, new SKPoint(-40, -40), new SKPoint(40, 40), Hex(0xD49A5C), Hex(0xA86C38), Hex(0x7C4A26));
        pen.Clip(lid, () =>
        {
            for (int i = -2; i <= 2; i++) pen.Stroke(Curve(false, (i * 18 + 6, -50), (i * 18 + 7, 50)), 2.6, Ink.Fade(.55));
        });
        pen.Cel(RoundBox(-8, 20, 16, 20, 4), Gold, 3.8, 3);
        pen.Cel(RoundBox(-4, 34, 8, 16, 2), DarkGold, 3.4, 2);
    });

    public static void Crate(this Pen pen, double x, double y, double size, int seed = 1) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(10, 0, 46, 11);
        pen.Cel(Polygon(seed, 1, (-26, -44), (26, -46), (26, 0), (-26, 2)), Hex(0xB07A45), 4.6, 7);
        pen.Cord(12, 6.5, Hex(0xC9955A), (-18, -6), (18, -38));
        pen.Stroke(Polygon(seed, .5, (-20, -38), (20, -40), (20, -6), (-20, -5)), 2.6, Ink.Fade(.7));
    });

    public static void HayBale(this Pen pen, double x, double y, double size, int seed = 1) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(12, 0, 56, 13);
        pen.Cel(Polygon(seed, 2, (-36, -38, 0, 9), (34, -40, 0, 9), (37, 0, 0, 9), (-38, 2, 0, 9)), Hex(0xE2B84E), 4.8, 9);
        var dice = new Dice(seed);
        for (int i = 0; i < 20; i++)
        {
            double strawX = dice.Between(-30, 26);
            double strawY = dice.Between(-34, -4);
            pen.Fill(Brush(3, (strawX, strawY), (strawX + 6, strawY - 2), (strawX + 13, strawY + dice.Swing(3))), (dice.Chance(.5) ? Hex(0xFFE08A) : Hex(0xA9772A)).Fade(.85));
        }
        foreach (int side in Sides) pen.Stroke(Curve(false, (side * 14, -39), (side * 14 + 1, 0)), 4.6, Hex(0x8A4A2A));
    });

    public static void Fence(this Pen pen, double x, double y, double width, double size, int seed = 1)
    {
        foreach (int height in (ReadOnlySpan<int>)[-38, -18])
        {
            double rail = y + height * size;
            pen.Cel(Polygon(seed - height, 1, (x - 6 * size, rail - 4 * size), (x + width + 6 * size, rail - 3 * size), (x + width + 6 * size, rail + 4 * size), (x - 6 * size, rail + 4 * size)),
                Hex(0xA67443), 4 * size, 3 * size);
        }
        int posts = Math.Max(2, (int)(width / (44 * size)));
        for (int i = 0; i <= posts; i++)
        {
            double post = x + width * i / posts;
            double top = y - (54 + 6 * Dice.SwingAt(seed, i)) * size;
            pen.Cel(Polygon(seed + i, size, (post - 7 * size, y + 3 * size), (post - 6 * size, top), (post + size, top - 8 * size), (post + 7 * size, top), (post + 8 * size, y + 3 * size)),
                Hex(0xB98550), 4 * size, 4 * size);
        }
    }

    /// <summary>Little flags on a sagging line.</summary>
    public static void Bunting(this Pen pen, double fromX, double fromY, double toX, double toY, double sag, int count, double size = 1)
    {
        const int Steps = 12;
        SKColor[] colours = [Brick, Gold, Sea, Hex(0xF3E4C4)];
        var line = new Knot[Steps + 1];
        for (int i = 0; i <= Steps; i++) line[i] = Hang(i / (double)Steps);
        pen.Stroke(Curve(false, line), 4 * size, Ink);
        for (int i = 0; i < count; i++)
        {
            var left = Hang((i + .15) / count);
            var right = Hang((i + .85) / count);
            pen.Cel(Polygon(i, .4, (left.X, left.Y, 0, 2), (right.X, right.Y, 0, 2), ((left.X + right.X) / 2 + 2, (left.Y + right.Y) / 2 + 27 * size, 0, 3)),
                colours[i % colours.Length], 2.8 * size, 4 * size);
        }

        Knot Hang(double t) => new(double.Lerp(fromX, toX, t), double.Lerp(fromY, toY, t) + sag * 4 * t * (1 - t));
    }

    public static void StreetLamp(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(8, 0, 28, 8);
        pen.Cel(Polygon(1, .8, (-6, 0), (-4, -118), (4, -118), (7, 0)), Iron, 4, 3);
        pen.Cel(Polygon(1, .6, (-12, 2), (-9, -10), (9, -10), (13, 2)), Iron, 4, 3);
        var glass = Polygon(1, .4, (-11, -122), (-16, -154), (16, -154), (11, -122));
        pen.Ink(glass, 4);
        if (pen.Light.IsNight) pen.FillUnlit(glass, Hex(0xFFE58A));
        else pen.GradientDown(glass, Hex(0xFFF3C4), Hex(0xF0C76A));
        pen.Cel(Polygon(1, .5, (-21, -152), (0, -172, -4), (21, -152)), Iron, 4, 4);
        pen.Cel(Blob(0, -173, 4.5, 4.5), Gold, 3, 0);
        if (!pen.Light.IsNight) return;
        pen.Glow(0, -138, 150, Hex(0xFFB84A).Fade(.55));
        pen.Glow(0, 4, 170, Hex(0xFFA63C).Fade(.34), .34);
    });

    /// <summary>A small lantern under the eaves.</summary>
    public static void Lantern(this Pen pen, double x, double y)
    {
        pen.Stroke(Curve(false, (x, y - 14), (x, y)), 4, Ink);
        var glass = Polygon(1, .4, (x - 8, y), (x + 8, y), (x + 7, y + 20), (x - 7, y + 20));
        pen.Ink(glass, 3.6);
        pen.FillUnlit(glass, pen.Light.IsNight ? Hex(0xFFE48A) : Hex(0xFFD875));
        pen.Cel(Polygon(1, .4, (x - 11, y + 2), (x, y - 9), (x + 11, y + 2)), Iron, 3.4, 2);
        if (pen.Light.IsNight) pen.Glow(x, y + 10, 110, Hex(0xFFB347).Fade(.55));
    }

    public static void Torch(this Pen pen, double x, double y, double size = 1) => pen.Sized(x, y, size, () =>
    {
        pen.Cel(Polygon(2, .5, (-5, 34), (-8, 0), (8, 0), (5, 34)), Wood, 4, 3);
        pen.Flame(0, -2, 1);
        pen.Glow(0, -16, pen.Light.IsNight ? 170 : 80, Hex(0xFF9A33).Fade(pen.Light.IsNight ? .6 : .34));
    });

    public static void Candle(this Pen pen, double x, double y, double size, double glow = 150)
    {
        pen.ColdCandle(x, y, size);
        pen.CandleFlame(x, y, size, glow);
    }

    public static void ColdCandle(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.Cel(Blob(0, 0, 17, 5), DarkGold, 3.4, 2);
        pen.Cel(Polygon(1, .6, (-7, -34, 0, 3), (7, -34, 0, 3), (8, 0), (-8, 0)), Hex(0xF7EBCB), 3.6, 3);
    });

    /// <summary>The flame of a candle that stands there.</summary>
    public static void CandleFlame(this Pen pen, double x, double y, double size, double glow = 150) => pen.Sized(x, y, size, () =>
    {
        pen.Flame(0, -36, .42);
        pen.Glow(0, -46, glow, Hex(0xFFB347).Fade(.30));
    });

    public static void Flame(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        var flame = Smooth((-13, 0), (-16, -16), (-5, -28), (-2, -46), (9, -30), (16, -16), (12, 0), (0, 5));
        pen.Ink(flame, 3, Hex(0x7A2A12));
        pen.FillUnlit(flame, Hex(0xF0642A));
        pen.FillUnlit(Smooth((-8, 0), (-9, -13), (0, -30), (8, -14), (7, 0), (0, 3)), Hex(0xFFB937));
        pen.FillUnlit(Smooth((-4, 0), (-4, -8), (0, -17), (4, -8), (4, 0)), Hex(0xFFF3B0));
    });

    /// <summary>Bottles, flasks, jars and tin mugs; the seed chooses.</summary>
    public static void Bottle(this Pen pen, double x, double y, double size, int seed) => pen.Sized(x, y, size, () =>
    {
        ReadOnlySpan<SKColor> colours = [Hex(0x4E8A4A), Hex(0xB5532F), Hex(0x3F7FA8), Hex(0xC9A23A), Hex(0x7A4E8E), Hex(0xD8C9A8)];
        var colour = colours[(int)(Dice.At(seed, 7) * 97) % colours.Length];
        switch ((int)(Dice.At(seed, 3) * 96) % 4)
        {
            case 0:
                pen.Cel(Polygon(seed, .5, (-5, -64, 0, 3), (5, -64, 0, 3), (6, -42, -2, 8), (14, -28, 0, 10), (14, 0, 0, 5), (-14, 0, 0, 5), (-14, -28, 0, 10), (-6, -42, -2, 8)), colour, 3.8, 5);
                pen.Fill(Polygon(seed, .4, (-10, -22), (10, -22), (10, -8), (-10, -8)), Parchment);
                break;
            case 1:
                pen.Cel(Polygon(seed, .5, (-4, -50, 0, 3), (4, -50, 0, 3), (5, -34, -2, 6), (18, -14, -5, 14), (12, 0, 0, 6), (-12, 0, 0, 6), (-18, -14, 0, 14), (-5, -34, 0, 6)), colour, 3.8, 5);
                break;
            case 2:
                pen.Cel(Polygon(seed, .5, (-14, -40, 0, 4), (14, -40, 0, 4), (15, 0, 0, 6), (-15, 0, 0, 6)), colour, 3.8, 5);
                pen.Cel(Polygon(seed, .5, (-16, -48), (16, -48), (16, -38), (-16, -38)), Wood, 3.4, 3);
                break;
            default:
                pen.Cel(Polygon(seed, .5, (-13, -34, 0, 4), (13, -34, 0, 4), (11, 0, 0, 5), (-11, 0, 0, 5)), Hex(0xA9B6C6), 3.8, 5);
                pen.Cord(8, 3.6, Hex(0xA9B6C6), (13, -28), (24, -22), (13, -8));
                break;
        }
        pen.Dot(-7, -20, 2, 8, SKColors.White.Fade(.5));
    });
}
