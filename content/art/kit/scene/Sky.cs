/*
 * Paints the distant background: a sky with sun, moon or stars, and clouds, mountains, hills and
 * woods as separate calls. Heaven and HeavenBeside share Air, which covers its whole rectangle and
 * so must come before anything else in the sky. Light.IsNight and Light.HasSnow choose the
 * colours, while Haze blends land colours towards a pale tone by distance. Shapes simply cover
 * what is already there, so callers work from far to near. Scatter comes from seeds, and no state
 * is kept between calls.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Everything far away: no ink, little contrast, and haze that grows with the distance.</summary>
public static class Sky
{
    static readonly SKColor DayHaze = Hex(0xBFD9DE), WinterHaze = Hex(0xDCE8F5);

    /// <summary>
    /// The distance is the share of haze in the mix: 0 keeps the colour and .3 gives it three
    /// tenths of haze. Snow selects the tone; night plays no part here.
    /// </summary>
    public static SKColor Haze(this Pen pen, SKColor colour, double distance) => colour.Mix(pen.Light.HasSnow ? WinterHaze : DayHaze, distance);

    /// <summary>Sky with the sun or the moon at 30 % of the width.</summary>
    public static void Heaven(this Pen pen, double width, double height, double horizon)
    {
        pen.Air(0, width, height, horizon);
        // Moon works out the same .30 and .50 for itself, so both places must change together.
        if (pen.Light.IsNight) pen.Moon(width, horizon);
        else pen.Sun(width * .30, horizon * .50);
    }

    /// <summary>The same sky farther to the side, where neither sun nor moon stands.</summary>
    public static void HeavenBeside(this Pen pen, double x, double width, double height, double horizon)
    {
        pen.Air(x, width, height, horizon);
        // The position is the seed, so neighbouring stretches of sky get different stars. Only its
        // whole part counts: 100.2 and 100.9 give the same seed.
        if (pen.Light.IsNight) pen.Stars(new Dice((int)x), x, width, horizon);
    }

    static void Air(this Pen pen, double x, double width, double height, double horizon)
    {
        // Night is tested first, so a snowy night has the night sky.
        SKColor[] colours = pen.Light.IsNight ? [Hex(0x0E1533), Hex(0x1E2E62), Hex(0x4A5C9C), Hex(0x8C86B8)]
            : pen.Light.HasSnow ? [Hex(0x7FA9D6), Hex(0xB4CFEA), Hex(0xE3ECF5), Hex(0xFBEBDD)]
            : [Hex(0x3F93CF), Hex(0x86C3E4), Hex(0xD3E9DF), Hex(0xFFE7B5)];
        // Both ends have x 0, so the colours depend on height alone and stretches with the same
        // horizon match at their seams. The last tone lies just below the horizon: for a horizon
        // of 500 the stops fall at 0, 243, 432 and 540.
        pen.Unlit(() => pen.Gradient(RoundBox(x, 0, width, height, 0), SKPoint.Empty, new SKPoint(0, (float)(horizon * 1.08)), colours, [0, .45f, .8f, 1]));
    }

    static void Stars(this Pen pen, Dice dice, double left, double width, double horizon)
    {
        // The count is fixed, so a wider sky is more thinly strewn. Each star takes its draws in
        // the same order: place, size, then brightness.
        for (int i = 0; i < 150; i++)
        {
            double x = dice.Between(left, left + width);
            double y = dice.Between(0, horizon * .85);
            double size = dice.Between(1.2, 3.4);
            pen.FillUnlit(Oval(x, y, size, size), SKColors.White.Fade(dice.Between(.35, .95)));
            if (size > 3) pen.Glow(x, y, 16, Hex(0xCFE0FF).Fade(.5));
        }
    }

    static void Moon(this Pen pen, double width, double horizon)
    {
        // Stars go first so that the glow and the disc cover those behind the moon.
        pen.Stars(new Dice(77), 0, width, horizon);
        double moonX = width * .30, moonY = horizon * .50;
        pen.Glow(moonX, moonY, 430, Hex(0x93A8FF).Fade(.32));
        var moon = Blob(moonX, moonY, 66, 66, 5, .012);
        pen.FillUnlit(moon, Hex(0xFFF3CF));
        // The first blob is as large as the moon but moved right and down, which leaves a bright
        // crescent at the upper left. It reaches past the disc, so the clip is needed.
        pen.Clip(moon, () => pen.Unlit(() =>
        {
            pen.Fill(Blob(moonX + 26, moonY + 18, 66, 66, 3), Hex(0xEBD9A6));
            pen.Fill(Blob(moonX - 20, moonY - 16, 13, 11, 3), Hex(0xE6D29C));
            pen.Fill(Blob(moonX + 14, moonY + 24, 17, 14, 4), Hex(0xD3BC84));
            pen.Fill(Blob(moonX - 30, moonY + 22, 8, 7, 6), Hex(0xE6D29C));
        }));
    }

    static void Sun(this Pen pen, double x, double y)
    {
        const double RayLength = 1500;
        pen.Glow(x, y, 720, Hex(0xFFF7E6).Fade(.62), blend: SKBlendMode.SrcOver);
        for (int i = 0; i < 9; i++)
        {
            // Angles are in radians and run from .15 to .15 + 8 * .36 = 3.03. As y grows
            // downwards, the nine rays fan out over the half below the sun. The glow and disc
            // painted afterwards hide the point where they meet.
            double from = .15 + i * .36;
            double to = from + .09 + .05 * Dice.At(i, 4);
            pen.FillUnlit(Polygon(1, 0, (x, y), (x + Math.Cos(from) * RayLength, y + Math.Sin(from) * RayLength), (x + Math.Cos(to) * RayLength, y + Math.Sin(to) * RayLength)),
                Hex(0xFFF3C4).Fade(.085));
        }
        pen.Glow(x, y, 170, Hex(0xFFF6CF).Fade(.95), blend: SKBlendMode.SrcOver);
        var disc = Blob(x, y, 58, 58, 5, .012);
        pen.FillUnlit(disc, Hex(0xFFF3B8));
        pen.Clip(disc, () => pen.Glow(x - 16, y - 18, 74, SKColors.White.Fade(.7), blend: SKBlendMode.SrcOver));
    }

    /// <summary>Seven lobes on a flat base, white above and blue below.</summary>
    public static void Cloud(this Pen pen, double x, double y, double width, int seed)
    {
        double height = width * .34;
        // The same dice goes on to place the billows, so another draw for the lobes would move
        // those as well.
        var dice = new Dice(seed);
        double[] lobes = [.34, .56, .86, 1, .74, .52, .30];
        // The lobes are uneven from left to right, so turning them round gives a second
        // silhouette.
        if (dice.Chance(.5)) Array.Reverse(lobes);
        // With the winding rule overlapping ovals stay solid; the even-odd rule would punch holes
        // where two of them cross.
        var outline = new SKPathBuilder { FillType = SKPathFillType.Winding };
        for (int i = 0; i < lobes.Length; i++)
        {
            double radius = height * .36 * (lobes[i] * .9 + .12) * (1 + dice.Swing(.10));
            // Centres spread from -.40 to +.40 of the width, with lobe 3 exactly at x.
            double middleX = x + (i / (lobes.Length - 1.0) - .5) * width * .80;
            double middleY = y - radius * .80 - height * .16 * lobes[i];
            outline.AddOval(new SKRect((float)(middleX - radius * 1.16), (float)(middleY - radius), (float)(middleX + radius * 1.16), (float)(middleY + radius)));
        }
        // Large lobes end above y, so two boxes fill the base. The lower one reaches .27 - .10 =
        // .17 of the height below y, which makes y a line inside the cloud and not its bottom.
        outline.AddRoundRect(new SKRoundRect(SKRect.Create((float)(x - width * .46), (float)(y - height * .26), (float)(width * .93), (float)(height * .32)), (float)(height * .15)));
        outline.AddRoundRect(new SKRoundRect(SKRect.Create((float)(x - width * .26), (float)(y - height * .1), (float)(width * .56), (float)(height * .27)), (float)(height * .13)));
        Shape cloud = outline.Detach();
        bool night = pen.Light.IsNight;
        pen.Unlit(() =>
        {
            pen.GradientDown(cloud, night ? [Hex(0x6C7CB8), Hex(0x3E4C8C), Hex(0x2B3872)] : [Hex(0xFFFFFF), Hex(0xFBF3E6), Hex(0xC9D8EA)]);
            pen.Clip(cloud, () =>
            {
                for (int i = 0; i < 5; i++)
                {
                    double billowX = x + (i - 2) * width * .16 + dice.Swing(width * .03);
                    double billowY = y - height * dice.Between(.10, .24);
                    double radius = height * dice.Between(.20, .28);
                    // Each billow lays its own shadow to the right and below, then covers most of
                    // it with the light blob. Later billows overlap earlier ones.
                    pen.Fill(Blob(billowX + radius * .2, billowY + radius * .28, radius * 1.2, radius, i, .03), night ? Hex(0x26326A).Fade(.4) : Hex(0xB7CBE2).Fade(.42));
                    pen.Fill(Blob(billowX, billowY, radius * 1.2, radius, i, .03), night ? Hex(0x4B5A9C) : Hex(0xFFFBF2));
                }
            });
            // The bands follow the billows, which would otherwise paint over them.
            pen.Band(cloud, -height * .07, -height * .12, night ? Hex(0x1E2858).Fade(.55) : Hex(0xA4BCDA).Fade(.60));
            pen.Band(cloud, height * .05, height * .06, night ? Hex(0xA3B1E6).Fade(.75) : SKColors.White);
        });
    }

    /// <summary>Lit on the left, a blue facet on the right, a jagged cap of snow.</summary>
    public static void Mountain(this Pen pen, double x, double y, double width, double height, int seed, double distance = .3)
    {
        var dice = new Dice(seed);
        // Snow is tested before night here, so a snowy night keeps the winter rock.
        var rock = pen.Light.HasSnow ? Hex(0xAFC3DE) : pen.Light.IsNight ? Hex(0x6C7FA8) : Hex(0x86A6C4);
        // The distance affects this foot colour only; the rock tones above it are not hazed.
        var foot = pen.Haze(pen.Light.HasSnow ? Hex(0xE6EEF6) : Hex(0xA9C79A), distance);
        double peak = x + dice.Swing(width * .08);
        double top = y - height;
        SKPoint from = new((float)x, (float)top), to = new((float)x, (float)y);
        var corners = new List<Corner> { (x - width * .5, y) };
        // The power makes the flank hollow and steeper towards the peak: the three points stand at
        // about .18, .42 and .70 of the height, not .25, .50 and .75. The right flank is then
        // walked downwards, so the corners form one ring.
        for (int i = 1; i < 4; i++) corners.Add((double.Lerp(x - width * .5, peak, i / 4.0) + dice.Swing(width * .03), y - height * Math.Pow(i / 4.0, 1.25), 0, 12));
        corners.Add((peak, top, 0, 14));
        for (int i = 3; i > 0; i--) corners.Add((double.Lerp(x + width * .5, peak, i / 4.0) + dice.Swing(width * .03), y - height * Math.Pow(i / 4.0, 1.2), 0, 12));
        corners.Add((x + width * .5, y));
        var mountain = Polygon(seed, 2, [.. corners]);
        pen.Gradient(mountain, from, to, rock.Light(.9), rock, foot);

        var facet = new List<Corner> { (peak, top - 9, 0, 2) };
        // The ridge zigzags down from the peak in six steps that swing wider each time: the first
        // three lie at +.05, -.016 and +.114 of the width. The last corner lies beyond the right
        // foot, where the clip cuts it off.
        for (int i = 0; i < 6; i++) facet.Add((peak + (i % 2 == 0 ? 1 : -.4) * width * .05 * (1 + i * .4) + width * .012 * i, top + height / 6 * (i + 1), 0, 6));
        facet.Add((x + width * .6, y));
        var shade = Polygon(seed + 2, 1, [.. facet]);

        double snowLine = y - height * .66;
        var cap = new List<Corner> { (peak - width * .4, top - 20), (peak + width * .4, top - 20), (peak + width * .4, snowLine) };
        // Even steps hang .10 of the height below the snow line and odd ones rise .05 above it, so
        // the teeth end near .56 and .71 of the mountain's height, give or take the swing.
        for (int i = 5; i >= -5; i--) cap.Add((peak + i * width * .055, snowLine + (i % 2 == 0 ? height * .10 : -height * .05) + dice.Swing(5), 0, 5));
        var snow = Polygon(seed + 4, 1, [.. cap]);
        pen.Clip(mountain, () =>
        {
            pen.Gradient(shade, from, to, Hex(0x4F6E9C).Fade(.55), Hex(0x4F6E9C).Fade(.05));
            pen.Fill(snow, Hex(0xFDFDFF).Fade(.9));
            // The snow has just covered the facet, so its shade is laid again, clipped to the
            // snow.
            pen.Clip(snow, () => pen.Fill(shade, Hex(0x9DB6D8).Fade(.75)));
        });
    }

    public static void Hill(this Pen pen, Shape hill, SKColor colour, double distance)
    {
        // Snow whitens the colour before the haze, so distant winter hills still fade into the
        // haze tone.
        colour = pen.Haze(pen.Light.HasSnow ? colour.Mix(Hex(0xF2F7FD), .82) : colour, distance);
        float top = hill.Bounds.Top;
        // The gradient is 190 units long whatever the height of the hill, so low hills show only
        // its upper part.
        pen.Gradient(hill, new SKPoint(0, top), new SKPoint(0, top + 190), colour.Light(1.1), colour, colour.Shade(.5));
        pen.Band(hill, 5, 9, colour.Light(1.6).Fade(.7));
    }

    /// <summary>A row of tiny trees in clumps along a line; each is one dark and one lit blob.</summary>
    public static void Woods(this Pen pen, double fromX, double toX, Func<double, double> line, double size, int seed, double distance, double gaps = .15)
    {
        var dice = new Dice(seed);
        // The step is a share of size, so size must be above zero for the loop to advance.
        for (double x = fromX; x < toX; x += size * dice.Between(.42, .80))
        {
            // Noise changes slowly along x, so neighbouring trees vanish together and leave
            // clearings. The default .15 puts the limit at -.7; a higher value of gaps raises it
            // and opens more of them.
            if (Dice.Noise(seed, x / (size * 7)) < gaps * 2 - 1) continue;
            double height = size * dice.Between(.7, 1.25);
            double y = line(x) + dice.Swing(size * .22);
            // The second chance is drawn only if the first fails, so the tones get 35, 32.5 and
            // 32.5 percent.
            var leaf = pen.Haze(dice.Chance(.35) ? Hex(0x3F7F5E) : dice.Chance(.5) ? Hex(0x5C9447) : Hex(0x6FA044), distance);
            if (pen.Light.HasSnow) leaf = leaf.Mix(WinterHaze, .55);
            // About a third are pointed trees made of two polygons, the lit one covering the left
            // part. The others stack three blobs that get smaller and lighter towards the upper
            // left.
            if (dice.Chance(.34))
            {
                pen.Fill(Polygon(seed, 1, (x - height * .36, y, 0, 4), (x, y - height * 1.55, 0, 6), (x + height * .36, y, 0, 4)), leaf.Shade(.8));
                pen.Fill(Polygon(seed, 1, (x - height * .33, y, 0, 4), (x - height * .03, y - height * 1.48, 0, 6), (x + height * .05, y, 0, 4)), leaf);
            }
            else
            {
                pen.Fill(Blob(x, y - height * .42, height * .54, height * .60, (int)x, .06, 7), leaf.Shade(.85));
                pen.Fill(Blob(x - height * .10, y - height * .52, height * .40, height * .44, (int)x, .06, 7), leaf);
                pen.Fill(Blob(x - height * .18, y - height * .66, height * .20, height * .20, (int)x, .06, 6), leaf.Light(1.3));
            }
        }
    }
}
