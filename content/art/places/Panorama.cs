using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Builds an open landscape from back to front: sky, mountains, hills, ground, things, the grass at the viewer's feet. All lengths are
/// those of a picture 2000 wide; a wider one shows more.
/// </summary>
sealed class Panorama(Pen pen, SKSizeI size, int seed, double horizon = 760)
{
    readonly Dice _dice = new(seed);
    readonly List<(double Y, Action Draw)> _things = [];

    public double Width => size.Width;
    public double Height => size.Height;
    public double Middle => size.Width / 2.0;

    /// <summary>The ground's upper edge.</summary>
    public double Ground { get; private set; } = horizon + 120;

    /// <summary>
    /// Fighters and the traveller have their feet below this line, in any orientation. In a place that they visit nothing stands there and no
    /// water reaches there, except at the very sides.
    /// </summary>
    public double StageEdge => Width > Height ? 1060 : 1320;

    /// <summary>Where nothing grows: roads, water, clearings.</summary>
    Shape? Bare { get; set; }

    /// <summary>Size of things that stand at a height.</summary>
    public double Scale(double y) => Math.Clamp(.56 + (y - Ground) / (Height - Ground) * 1.75, .4, 2.3);

    public Panorama Sky(int clouds = 4)
    {
        pen.Heaven(Width, horizon + 320, horizon);
        for (int i = 0; i < clouds; i++) pen.Cloud(Width * (i + .5) / clouds + _dice.Swing(120), horizon * _dice.Between(.42, .78), _dice.Between(220, 420), seed + i);
        return this;
    }

    public Panorama Mountains(int count = 5, double height = 190)
    {
        for (int i = 0; i < count; i++) pen.Mountain(Width * (i + .5) / count + _dice.Swing(90), horizon + 20, _dice.Between(460, 660) * height / 190, height * _dice.Between(.7, 1.25), seed + i);
        return this;
    }

    public Panorama Hills(SKColor colour, double woods = .5)
    {
        var far = Ridge(Width, horizon, 50, seed + 11, 520, Ground + 200);
        var near = Ridge(Width, horizon + 66, 46, seed + 23, 430, Ground + 220);
        pen.Hill(far, colour, .46);
        if (woods > 0) pen.Woods(-20, Width, x => horizon + 16 - 50 * Roll(seed + 11, x, 520), 22, seed + 7, .44, 1 - woods);
        pen.Hill(near, colour.Mix(Hex(0x86B255), .3), .22);
        if (woods > 0) pen.Woods(-20, Width, x => horizon + 86 - 46 * Roll(seed + 23, x, 430), 40, seed + 9, .18, 1 - woods);
        return this;
    }

    /// <summary>Grass, sand, snow or heather from the far end to the viewer.</summary>
    public Panorama Earth(SKColor far, SKColor middle, SKColor near, double bumps = 22)
    {
        pen.Meadow(Ridge(Width, Ground, bumps, seed + 31, 700, Height + 20), seed, far, middle, near, 240);
        return this;
    }

    public Panorama Road(double density = .4, params ReadOnlySpan<(double X, double Y, double Width)> points)
    {
        var road = Track(seed, 6, points);
        pen.Paving(road, seed, Scale, density);
        Bare = Bare is { } bare ? bare + road : road;
        return this;
    }

    /// <summary>A trodden place in the middle, for whoever comes to meet there.</summary>
    public Panorama Clearing(double y, double radius, SKColor earth)
    {
        var clearing = Blob(Middle, y, radius, radius * .2, seed, .03, 16);
        pen.Fill(clearing.Moved(6, 12), earth.Shade(1.6).Fade(.45));
        pen.GradientDown(clearing, earth.Light(.6), earth, earth.Shade(.7));
        pen.Clip(clearing, () =>
        {
            for (int i = 0; i < 46; i++)
                pen.Fill(Blob(Middle + _dice.Swing(radius), y + _dice.Swing(radius * .2), _dice.Between(14, 90), _dice.Between(4, 12), i, .2),
                    (_dice.Chance(.5) ? earth.Light(1.4) : earth.Shade(.9)).Fade(.35));
        });
        Bare = Bare is { } bare ? bare + clearing : clearing;
        return this;
    }

    /// <summary>A trodden way from side to side, on which the traveller walks and the fighters meet.</summary>
    public Panorama Trail(SKColor earth)
    {
        const double Depth = 370;
        double top = StageEdge + 36;
        double bottom = top + Depth;
        var trail = Ridge(Width, top, 16, seed + 41, 330, Height) - Ridge(Width + 200, bottom, 34, seed + 47, 420, Height + 40).Moved(-100, 0);
        pen.Fill(trail.Moved(0, 10), earth.Shade(1.6).Fade(.4));
        pen.GradientDown(trail, earth.Light(.6), earth, earth.Shade(.6));
        pen.Clip(trail, () =>
        {
            for (int i = 0; i < 90; i++)
            {
                var stain = Blob(Dice.At(seed, i) * Width, top + Dice.At(seed + 1, i) * Depth, 20 + 90 * Dice.At(seed + 2, i), 4 + 9 * Dice.At(seed + 3, i), i, .2);
                pen.Fill(stain, (i % 2 == 0 ? earth.Light(1.4) : earth.Shade(.9)).Fade(.35));
            }
            for (int i = 0; i < 12; i++)
            {
                double x = Width * (i / 2) / 6 + Dice.SwingAt(seed, i) * 90;
                double y = top + Depth * (i % 2 == 0 ? .3 : .64);
                pen.Fill(Brush(11 + i % 2 * 4, (x, y), (x + 170, y - 7), (x + 360, y + 3)), earth.Shade(1.4).Fade(.3));
            }
            for (int i = 0; i < 26; i++)
            {
                double depth = Dice.At(seed + 6, i);
                double radius = 6 + 9 * depth * Dice.At(seed + 7, i);
                pen.Cel(Blob(Dice.At(seed + 5, i) * Width, top + depth * Depth, radius * 1.5, radius, i, .14), earth.Mix(Stone, .55), 2.2, 3);
            }
        });
        pen.Band(trail, 0, 9, earth.Shade(1.6).Fade(.35));
        Bare = Bare is { } bare ? bare + trail : trail;
        return this;
    }

    /// <summary>A pond, or the reach of a sea, with soft waves.</summary>
    public Panorama Water(Shape water, SKColor far, SKColor near)
    {
        pen.Stroke(water, 26, (pen.Light.HasSnow ? Hex(0xF4F8FD) : Hex(0xC9B884)).Fade(.9));
        pen.Stroke(water, 13, Ink.Fade(.5));
        pen.GradientDown(water, far, near);
        pen.Band(water, 0, 12, near.Shade(1.3).Fade(.5));
        pen.Clip(water, () =>
        {
            var bounds = water.Bounds;
            for (int i = 0; i < 46; i++)
            {
                double depth = _dice.Next();
                double y = bounds.Top + depth * bounds.Height;
                double x = _dice.Between(bounds.Left, bounds.Right);
                double half = _dice.Between(26, 80) * (.4 + depth);
                pen.Fill(Brush(3 + 5 * depth, (x - half, y), (x - half * .3, y - 4), (x + half * .3, y + 2), (x + half, y - 1)), (_dice.Chance(.7) ? Hex(0xE2F8F4) : near.Shade(1.2)).Fade(.45));
            }
        });
        Bare = Bare is { } bare ? bare + water : water;
        return this;
    }

    /// <summary>Anything with its foot at a height; nearer things cover farther ones.</summary>
    public Panorama Put(double y, Action draw)
    {
        _things.Add((y, draw));
        return this;
    }

    public Panorama Trees(int count, double from, double to, double gap = 420, SKColor? leaf = null) =>
        Scatter(count, from, to, gap, (x, y, scale, number) => pen.Tree(x, y, scale, number, leaf));

    public Panorama Pines(int count, double from, double to, double gap = 420) =>
        Scatter(count, from, to, gap, (x, y, scale, number) => pen.Pine(x, y, scale, number));

    /// <summary>Plants on both sides, leaving a gap in the middle.</summary>
    public Panorama Scatter(int count, double from, double to, double gap, Action<double, double, double, int> plant)
    {
        for (int i = 0; i < count; i++)
        {
            double y = double.Lerp(from, to, i / Math.Max(1.0, count - 1));
            double x = _dice.Chance(.5) ? _dice.Between(-20, Middle - gap) : _dice.Between(Middle + gap, Width + 20);
            int number = seed + i;
            if (Bare?.Contains(x, y) != true) Put(y, () => plant(x, y, Scale(y), number));
        }
        return this;
    }

    /// <summary>Draws the things, the tufts between them, and the last wash of light.</summary>
    public void Finish(SKColor? grass = null, int tufts = 240, bool flowers = true, bool foreground = true)
    {
        var colour = pen.Light.HasSnow ? Hex(0xD3E0F0) : grass ?? Hex(0x6A9C3C);
        for (int i = 0; i < tufts; i++)
        {
            double y = double.Lerp(Ground + 30, Height, Math.Pow(_dice.Next(), .85));
            double x = _dice.Between(0, Width);
            double scale = Scale(y);
            if (Bare is { } bare && (bare.Contains(x, y) || bare.Contains(x, y - 16))) continue;
            if (flowers && !pen.Light.HasSnow && i % 6 == 0) pen.Flower(x, y, 10 * scale, i);
            else pen.GrassTuft(x, y, 20 * scale, i, colour);
        }
        foreach (var (_, draw) in _things.OrderBy(thing => thing.Y)) draw();
        if (foreground) Foreground(colour);
        TownMap.Wash(pen, Width, Height);
    }

    /// <summary>Dark blades at the lower edge, lower in the middle.</summary>
    void Foreground(SKColor grass)
    {
        for (double x = -10; x < Width; x += 30)
        {
            double height = _dice.Between(50, 120) * (.5 + Math.Abs(x / Width - .5) * 1.6);
            pen.Fill(Polygon((int)x, 0, (x - 12, Height + 4), (x + _dice.Swing(34), Height - height, 0, 2), (x + 12, Height + 4)), grass.Shade(x % 90 == 0 ? 2 : 1.4));
        }
    }
}
