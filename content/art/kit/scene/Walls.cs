/*
 * Paints walls and what lies at their foot. Wall, UnderEaves, Stones, Planks and Beam work on a
 * Surface, with v rising from the ground to the eaves, and colour their material through
 * face.Tint; Footing, FootGrass and GableWall take their points from a House. Everything paints
 * over what is there, so Footing belongs before the walls, while stones, beams and the shade of
 * the eaves come after Wall. Variation comes from seeds, so one detail can be changed without
 * disturbing the others.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What houses are built of below the roof.</summary>
public static class Walls
{
    static readonly SKColor EavesShade = Hex(0x3A2450), GrassGreen = Hex(0x7CA63F), GrassSnow = Hex(0xEAF1FA);

    /// <summary>Shadow on the ground, and at night the warm pool before the door.</summary>
    public static void Footing(this Pen pen, House house, double strength = .5)
    {
        var left = house[0, 0];
        var right = house[house.Width, 0];
        var back = house[house.Width, 0, house.Depth];
        // The shadow falls to the right and lengthens with the wall: a height of 200 throws it 110
        // from the front corner and 120 from the back one.
        var cast = Polygon(1, 2, left, right, (right.X + house.WallHeight * .55, right.Y + 6), (back.X + house.WallHeight * .60, back.Y + 10), back);
        pen.Blur(cast, Hex(0x1A1030).Fade(strength * .75), 9);
        pen.GroundShadow(house.Width * .55, 6, house.Width * .72, 26, .5);
        if (pen.Light.IsNight) pen.Glow(house.Width * .45, 14, house.Width * .62, Hex(0xFF9E3A).Fade(.38), .26);
    }

    /// <summary>Grass tufts along the foot of the walls.</summary>
    public static void FootGrass(this Pen pen, House house, int seed)
    {
        const double FrontShare = .68;
        var dice = new Dice(seed);
        for (int i = 0; i < 12; i++)
        {
            double t = dice.Next();
            // One number runs round the corner: up to .68 it lies along the front, beyond that
            // along the side. So .34 is the middle of the front and .84 the middle of the side.
            var point = t < FrontShare ? house[house.Width * t / FrontShare, 0] : house[house.Width, 0, house.Depth * (t - FrontShare) / (1 - FrontShare)];
            pen.GrassTuft(point.X, point.Y + 7, dice.Between(9, 17), i, pen.Light.HasSnow ? GrassSnow : GrassGreen);
        }
    }

    public static void Wall(this Pen pen, Surface face, SKColor colour, double ink = 5, int stains = 6)
    {
        colour = face.Tint(colour);
        var wall = face.Region(0, 0, 1, 1, 2, 5);
        var bounds = wall.Bounds;
        pen.Ink(wall, ink);
        pen.Gradient(wall, new SKPoint(bounds.Left, bounds.Top), new SKPoint(bounds.Left + bounds.Width * .35f, bounds.Bottom), colour.Light(.5), colour, colour.Shade(.55));
        pen.Clip(wall, () =>
        {
            // The multiplied seed keeps the stains on a sequence apart from other details that use
            // face.Seed.
            var dice = new Dice(face.Seed * 31 + 5);
            for (int i = 0; i < stains; i++)
            {
                // Centres stay inside the wall, but blobs near the edge reach past it and rely on
                // the clip.
                var spot = face[dice.Between(.05, .95), dice.Between(.05, .9)];
                double size = dice.Between(14, 34);
                pen.Fill(Blob(spot.X, spot.Y, size * 1.5, size * .7, dice.Below(999), .2), (dice.Chance(.5) ? colour.Light(.9) : colour.Shade(.5)).Fade(.35));
            }
        });
    }

    public static void GableWall(this Pen pen, House house, SKColor colour)
    {
        // Without a gable roof this wall belongs to the side face and takes its tint; on a gabled
        // house the colour stays as given.
        if (!house.IsGabled) colour = house.Side.Tint(colour);
        var gable = house.Gable;
        pen.Ink(gable, 4);
        pen.GradientDown(gable, colour.Shade(.9), colour);
    }

    /// <summary>The shade thrown by the eaves glues roof and wall together: always draw it.</summary>
    public static void UnderEaves(this Pen pen, Surface face, double from = .74, double strength = .55)
    {
        const int Steps = 6;
        var corners = new List<Corner> { face[0, 1.02], face[1, 1.02] };
        // The lower edge runs back from right to left, so the corners form a ring. The ring starts
        // at v 1.02, just above the wall, and the clip uses the same region values as Wall to keep
        // the shade within its outline.
        for (int i = Steps; i >= 0; i--) corners.Add(face[i / (double)Steps, from + .035 * Dice.SwingAt(face.Seed, i)]);
        pen.Clip(face.Region(0, 0, 1, 1, 2, 5), () => pen.Fill(Polygon(face.Seed, 2, [.. corners]), EavesShade.Fade(strength * .8)));
    }

    /// <summary>Loose groups of stones; only a fireplace or a dungeon shows all.</summary>
    public static void Stones(this Pen pen, Surface face, SKColor colour, int rows, int columns, double share = .5, bool all = false)
    {
        colour = face.Tint(colour);
        double height = 1.0 / rows;
        for (int row = 0; row < rows; row++)
        {
            for (int i = 0; i <= columns; i++)
            {
                // This one number sets the stone's width, tone and highlight, so they vary
                // together.
                double chance = Dice.At(face.Seed * 7 + row, i);
                // A share of .34 keeps noise above .32, and .5 keeps noise above 0. Halving the
                // row gives two rows the same noise, and the small step along i keeps neighbours
                // alike, so stones appear in patches.
                if (!all && Dice.Noise(face.Seed + row / 2, i * .6) <= 1 - 2 * share) continue;
                double shift = row % 2 * .5;
                double left = Math.Clamp((i - shift + .04 + .1 * chance) / columns, .01, .99);
                double right = Math.Clamp((i - shift + .93 - .06 * chance) / columns, .01, .99);
                // Odd rows are shifted by half a stone, and the clamp cuts the ends. With 7
                // columns the extra stone of an even row shrinks to nothing at .99 and is dropped
                // here, as are other slivers under a quarter of a column.
                if (right - left < .25 / columns) continue;
                // Using .07 to .92 of the row leaves a joint of .15 between courses.
                var stone = face.Region(left, (row + .07) * height, right, (row + .92) * height, 1.5, 9);
                // The middle range mixes the colour with itself, so only its brightness changes.
                var tone = colour.Mix(chance > .7 ? Hex(0xC9B58C) : chance < .25 ? Hex(0x7E8296) : colour, .35).Times(.94 + .14 * chance);
                pen.Stroke(stone, 4.5, Ink.Fade(.55));
                pen.Fill(stone, tone);
                pen.Band(stone, -3, -4, tone.Shade());
                if (chance > .4) pen.Band(stone, 2.5, 2.5, tone.Light(1.2));
            }
        }
    }

    /// <summary>Upright boards.</summary>
    public static void Planks(this Pen pen, Surface face, SKColor colour, int count, double ink = 5)
    {
        colour = face.Tint(colour);
        // The ink goes round the whole panel once; seams between boards are drawn one by one
        // below.
        pen.Ink(face.Region(0, 0, 1, 1, 1.5, 4), ink);
        for (int i = 0; i < count; i++)
        {
            double chance = Dice.At(face.Seed, i);
            double left = i / (double)count;
            double right = (i + 1) / (double)count;
            var tone = colour.Times(.88 + .26 * chance);
            pen.Gradient(face.Region(left, 0, right, 1, 1.2, 3), face[(i + .5) / count, 1], face[(i + .5) / count, 0], tone.Light(.5), tone, tone.Shade(.6));
            // A streak of grain runs from v .08 to .38 at one end to v .55 to .85 at the other,
            // bent by 2 in the middle.
            var top = face[(i + .35 + .2 * chance) / count, .08 + .3 * chance];
            var foot = face[(i + .4) / count, .55 + .3 * chance];
            pen.Fill(Brush(3.2, top, ((top.X + foot.X) / 2 + 2, (top.Y + foot.Y) / 2), foot), tone.Shade(1.3).Fade(.7));
            // Each board draws the seam on its left; the first has the panel's outline there.
            if (i == 0) continue;
            SKPoint low = face[left, .01], high = face[left, .99];
            pen.Stroke(Curve(false, low, ((low.X + high.X) / 2 + 1.5 * Dice.SwingAt(face.Seed, i + 50), (low.Y + high.Y) / 2), high), 3, Ink.Fade(.75));
        }
    }

    /// <summary>A timber across a face, from one place to another.</summary>
    public static void Beam(this Pen pen, Surface face, double u0, double v0, double u1, double v1, double width, SKColor? colour = null)
    {
        SKPoint from = face[u0, v0], to = face[u1, v1];
        double x = to.X - from.X;
        double y = to.Y - from.Y;
        // The small addition prevents a division by zero when both ends coincide.
        double length = Math.Sqrt(x * x + y * y) + .01;
        // Half the width, at right angles to the beam: one that runs 100 to the right with a width
        // of 10 gets (0, 5), so its edges lie 5 to either side.
        double sideX = -y / length * width / 2, sideY = x / length * width / 2;
        // The factors .92 and 1.06 make the ends slightly uneven, and the seed varies with the
        // position, so beams on one face need not share the same wobble.
        var beam = Polygon(face.Seed + (int)(u0 * 97 + v0 * 31 + u1 * 13), 1.6, (from.X + sideX, from.Y + sideY), (to.X + sideX * .92, to.Y + sideY * .92),
            (to.X - sideX, to.Y - sideY), (from.X - sideX * 1.06, from.Y - sideY * 1.06));
        var tone = face.Tint(colour ?? Wood);
        pen.Ink(beam, 3.2);
        pen.Fill(beam, tone);
        pen.Band(beam, -width * .28, -width * .28, tone.Shade());
        pen.Band(beam, width * .16, width * .16, tone.Light(1.1));
    }
}
