using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What lies on the ground between the things.</summary>
public static class Land
{
    /// <summary>Sand with stones in patches, bigger toward the viewer.</summary>
    /// <param name="scale">The scale of things that stand at a height of the picture.</param>
    public static void Paving(this Pen pen, Shape road, int seed, Func<double, double> scale, double density = .62)
    {
        const double StoneStep = 34;
        var sand = pen.Light.HasSnow ? Hex(0xDCE3EC) : Hex(0xD9BF8C);
        var bounds = road.Bounds;
        pen.At(2, 7, () => pen.Stroke(road, 9, pen.Light.HasSnow ? Hex(0xA9B8CC).Fade(.8) : Hex(0x7C7336).Fade(.55)));
        pen.GradientDown(road, sand.Light(.8), sand, sand.Shade(.25));
        var dice = new Dice(seed);
        var gaps = new SKPathBuilder { FillType = SKPathFillType.Winding };
        SKPathBuilder[] stones = [new(), new(), new()];
        foreach (var tone in stones) tone.FillType = SKPathFillType.Winding;
        using var area = road.Area();
        var view = SKRect.Inflate(pen.Canvas.LocalClipBounds, (float)StoneStep, (float)StoneStep);
        int row = 0;
        for (double y = bounds.Top; y < bounds.Bottom + 20; row++)
        {
            double size = scale(y);
            double step = StoneStep * size;
            for (double x = bounds.Left + row % 2 * step * .5; x < bounds.Right + step; x += step)
            {
                double chance = Dice.At(seed + row * 31, (int)(x / step));
                if (Dice.Noise(seed + row / 2, x / 260) * .5 + .5 > density + .25 * (chance - .5)) continue;
                double radiusX = step * (.40 + .07 * chance);
                double radiusY = radiusX * .56;
                double middleX = x + dice.Swing(step * .08);
                double middleY = y + dice.Swing(2);
                if (!view.Contains((float)middleX, (float)middleY) || !Touches(middleX, middleY, radiusX, radiusY)) continue;
                var stone = new SKRect((float)(middleX - radiusX), (float)(middleY - radiusY), (float)(middleX + radiusX), (float)(middleY + radiusY));
                var gap = new SKRect(stone.Left - 1.5f, stone.Top - .5f, stone.Right + 2.5f, stone.Bottom + (float)(3.5 * size));
                gaps.AddRoundRect(new SKRoundRect(gap, (float)radiusY * .9f));
                stones[chance < .33 ? 0 : chance < .72 ? 1 : 2].AddRoundRect(new SKRoundRect(stone, (float)radiusY * .85f));
            }
            y += step * .60;
        }
        pen.Clip(road, () =>
        {
            using var dark = gaps.Detach();
            pen.Fill(dark, sand.Shade(1.25).Fade(.75));
            SKColor[] tones = [sand.Mix(Hex(0xB7A58E), .55), sand.Light(.55), sand.Light(1.25)];
            for (int i = 0; i < tones.Length; i++)
            {
                using var path = stones[i].Detach();
                pen.Fill(path, tones[i]);
            }
        });
        pen.Band(road, 0, 12, sand.Shade(1.1).Fade(.35));

        bool Touches(double x, double y, double reachX, double reachY) =>
            Covers(x, y) || Covers(x - reachX, y - reachY) || Covers(x + reachX, y - reachY) || Covers(x - reachX, y + reachY) || Covers(x + reachX, y + reachY);
        bool Covers(double x, double y) => area.Contains((int)x, (int)y);
    }

    /// <summary>What the shape covers in whole units: much faster to ask than its outline.</summary>
    public static SKRegion Area(this Shape shape)
    {
        using var bounds = new SKRegion(SKRectI.Ceiling(SKRect.Inflate(shape.Bounds, 2, 2)));
        var area = new SKRegion();
        area.SetPath(shape.Path, bounds);
        return area;
    }

    public static void River(this Pen pen, Shape river, int seed)
    {
        var bounds = river.Bounds;
        pen.Stroke(river, 34, pen.Light.HasSnow ? Hex(0xF4F8FD) : Hex(0xA5B552));
        pen.At(0, -3, () =>
        {
            pen.Stroke(river, 17, Ink.Fade(.55));
            pen.Stroke(river, 11, pen.Light.HasSnow ? Hex(0xB8C7DA) : Hex(0x8C6E42));
        });
        pen.GradientDown(river, Hex(0xA8DCD6), Hex(0x4FA9B8), Hex(0x2E7FA0), Hex(0x2A6C92));
        pen.Band(river, 0, 16, Hex(0x173F63).Fade(.42));
        pen.Clip(river, () =>
        {
            var dice = new Dice(seed);
            for (int i = 0; i < 70; i++)
            {
                double depth = Math.Pow(dice.Next(), .75);
                double y = bounds.Top + depth * bounds.Height;
                double size = .35 + .9 * depth;
                double x = dice.Between(bounds.Left, bounds.Right);
                double half = dice.Between(26, 74) * size;
                pen.Fill(Brush(6.5 * size, (x - half, y), (x - half * .4, y - 4 * size), (x + half * .2, y + 2 * size), (x + half, y - 1)), (dice.Chance(.7) ? Hex(0xD8F5EE) : Hex(0x1F5E86)).Fade(.5));
            }
            if (pen.Light.IsNight) pen.Glow(bounds.MidX - bounds.Width * .1, bounds.Top + bounds.Height * .3, bounds.Height * .5, Hex(0x8FA6FF).Fade(.28), 1.3);
        });
    }

    /// <summary>Grass from the far end to the viewer, with flat strokes that grow.</summary>
    /// <param name="seed">Also moves the strokes.</param>
    /// <param name="part">Where the colours run and the strokes lie, if not on the whole meadow.</param>
    public static void Meadow(this Pen pen, Shape meadow, int seed, SKColor? far = null, SKColor? middle = null, SKColor? near = null, int strokes = 260, SKRect? part = null)
    {
        bool snow = pen.Light.HasSnow;
        var bounds = part ?? meadow.Bounds;
        var grass = snow ? Hex(0xDCE7F4) : middle ?? Hex(0x8AB34B);
        pen.Gradient(meadow, new(bounds.MidX, bounds.Top), new(bounds.MidX, bounds.Bottom),
            snow ? Hex(0xEDF3FB) : far ?? Hex(0xB4C95E), grass, snow ? Hex(0xBCCDE4) : near ?? Hex(0x5A9140));
        pen.Clip(meadow, () =>
        {
            var dice = new Dice(seed);
            for (int i = 0; i < strokes; i++)
            {
                double depth = Math.Pow(dice.Next(), .8);
                double y = bounds.Top + 20 + depth * (bounds.Height - 20);
                double size = .5 + depth * 1.2;
                pen.Fill(Blob(dice.Between(bounds.Left, bounds.Right), y, dice.Between(60, 190) * size, dice.Between(8, 24) * size, i, .18),
                    (dice.Chance(.55) ? grass.Light(1.25) : grass.Shade(.9)).Fade(.24));
            }
        });
    }
}
