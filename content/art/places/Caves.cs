/*
 * Paints a cave of any size: a glow in the middle, three layers of dripstones from far to near,
 * the ground, standing stones and dark sides. Measures are mostly shares of width and height. One
 * Dice serves all of it in turn, so another roll early on changes what is drawn later.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Places below ground.</summary>
static class Caves
{
    /// <summary>Rock all around, dripstones, and a distant light in the middle.</summary>
    public static void Cave(this Pen pen, SKSizeI size, int seed, SKColor rock, SKColor light)
    {
        double width = size.Width;
        double height = size.Height;
        double floor = height * .56;
        double middle = width / 2;
        var dice = new Dice(seed);
        pen.Gradient(RoundBox(0, 0, width, height, 0), SKPoint.Empty, new SKPoint(0, (float)height), rock.Shade(2), rock.Shade(1.2), rock.Shade(1.8));
        pen.Glow(middle, height * .42, width * .42, light.Fade(.65), .9);
        pen.Glow(middle, height * .42, width * .2, light.Light(2).Fade(.6), .9);
        for (int layer = 0; layer < 3; layer++)
        {
            // Far layers take more of the light: 34%, 19% and 4%. Near ones are also darker, wider
            // and fewer, with 15, 13 and 11 spikes.
            var tone = rock.Mix(light, .34 - layer * .15).Shade(layer * .5);
            for (int i = 0; i < 15 - layer * 2; i++)
            {
                double x = width * (i + .5) / (15 - layer * 2) + dice.Swing(50);
                // This is 0 in the middle and 1 at the sides. Its square sets the length, about a
                // tenth of the height in the middle and four tenths at the sides before the roll
                // is added, so the light stays free.
                double away = Math.Abs(x / width - .5) * 2;
                double half = dice.Between(26, 60) * (1 + layer * .5);
                double length = height * (.10 + .30 * away * away + .07 * dice.Next()) * (1 + layer * .14);
                Spike(x, -20, half, length, layer, tone, i);
            }
        }
        var ground = Ridge(width, floor, 34, seed + 5, 420, height + 20);
        pen.Ink(ground, 6);
        pen.GradientDown(ground, rock.Mix(light, .35), rock, rock.Shade(1.3));
        pen.Band(ground, 6, 14, light.Fade(.5));
        // The stains may reach past the ground's edge, so they are clipped to it.
        pen.Clip(ground, () =>
        {
            for (int i = 0; i < 90; i++)
                pen.Fill(Blob(dice.Between(0, width), dice.Between(floor, height), dice.Between(50, 200), dice.Between(7, 20), i, .2),
                    (dice.Chance(.5) ? rock.Mix(light, .4) : rock.Shade(1.1)).Fade(.3));
        });
        for (int i = 0; i < 9; i++)
        {
            // Stones stand only in the outer 26% on either side, which keeps the middle free.
            double x = dice.Chance(.5) ? dice.Between(-20, width * .26) : dice.Between(width * .74, width + 20);
            double y = dice.Between(floor + 40, height * .66);
            double half = dice.Between(34, 74);
            pen.GroundShadow(x + 10, y, half * 1.6, half * .3);
            pen.Cel(Polygon(i, 3, (x - half, y), (x - half * .4, y - half * 2.2, -6, 20), (x, y - half * 3.4, 0, 8), (x + half * .4, y - half * 2, -6, 20), (x + half, y + 4)),
                rock.Mix(light, .12), 5.5, half * .3);
        }
        // Darkens the sides, from .6 at the edge to nothing at 30% of the width, and the same from
        // the right.
        pen.Gradient(RoundBox(0, 0, width, height, 0), SKPoint.Empty, new SKPoint((float)width, 0),
            [Hex(0x120A20).Fade(.6), Hex(0x120A20).Fade(0), Hex(0x120A20).Fade(0), Hex(0x120A20).Fade(.6)], [0, .3f, .7f, 1]);

        void Spike(double x, double y, double half, double length, int layer, SKColor tone, int number)
        {
            var spike = Polygon(number + layer * 40, 3, (x - half, y), (x + half, y), (x + half * .3, y + length * .6, 6, 20), (x, y + length, 0, 6), (x - half * .34, y + length * .55, 6, 20));
            // Only the nearest layer is drawn with an outline; the far ones get a light rim
            // instead, so that they recede.
            if (layer == 2) pen.Cel(spike, tone, 5.5, half * .3);
            else
            {
                pen.Fill(spike, tone);
                pen.Band(spike, half * .2, 0, tone.Light(.9));
            }
        }
    }
}
