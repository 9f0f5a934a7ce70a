/*
 * Shapes round towers and their tops. Cylinder and Cone turn u and v into points around a foot
 * centre at the origin; Tower, Hat and Crenels move the pen there, paint the surface and lay
 * Rounding over it. Stones and Shingles work on these curved surfaces just as on flat ones, since
 * they only ask for points by u and v. Chimney uses a flat surface in the caller's own coordinates
 * and calls Smoke first, so that the stack covers the start of the plume.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Round walls and pointed hats. All are half cylinders seen from above, lit at a quarter of their width.</summary>
public static class Towers
{
    /// <summary>Height of a ground circle for its width.</summary>
    const double Flatness = .26;

    /// <param name="belly">How far the wall bulges in the middle.</param>
    public static Surface Cylinder(double footRadius, double topRadius, double height, int seed = 1, double lean = 0, double belly = 0, double flatness = Flatness) => new((u, v) =>
    {
        // u sweeps the front half circle from -90 to +90 degrees. With a radius of 100 and the
        // default flatness, u 0 lies at x -100, u .5 at x 0 but 26 lower on the screen, and u 1 at
        // x 100. Equal steps of u crowd together at the sides, as they should on a round wall.
        double angle = (u - .5) * Math.PI;
        // The bulge is 0 at the foot and the top and reaches the full belly at v .5.
        double radius = double.Lerp(footRadius, topRadius, v) + belly * 4 * v * (1 - v);
        return new Knot(lean * v * v + Math.Sin(angle) * radius, -v * height + Math.Cos(angle) * radius * flatness);
    }, seed);

    /// <param name="bend">How far the tip leans to the right.</param>
    public static Surface Cone(double radius, double height, int seed = 1, double bend = 0) => new((u, v) =>
    {
        const double Hollow = .35;
        double angle = (u - .5) * Math.PI;
        // The power above 1 makes the cone hollow: with a radius of 100 it is about 40.7 wide on
        // each side at half height, not 50. Callers may ask for v above 1, and a negative base
        // with this broken power would give NaN, hence the Max. The added 1.5 keeps the tip blunt.
        double at = radius * Math.Pow(Math.Max(0, 1 - v), 1 + Hollow) + 1.5;
        // The cube keeps the lower half nearly straight: at v .5 only an eighth of the bend is
        // reached.
        return new Knot(bend * v * v * v + Math.Sin(angle) * at, -v * height + Math.Cos(angle) * at * Flatness);
    }, seed);

    /// <summary>One wash that makes a wall look round.</summary>
    public static void Rounding(this Pen pen, Shape shape, double strength = 1)
    {
        var bounds = shape.Bounds;
        // Light peaks a quarter of the way across, has faded out by .52 and turns to shade at the
        // right edge.
        pen.Gradient(shape, new SKPoint(bounds.Left, 0), new SKPoint(bounds.Right, 0),
            [Warm.Fade(.10 * strength), Warm.Fade(.34 * strength), Hex(0x4A2C66).Fade(0), Hex(0x2E1B50).Fade(.58 * strength)], [0, .25f, .52f, 1]);
    }

    public static void Tower(this Pen pen, double x, double y, double footRadius, double topRadius, double height, SKColor colour, int seed, double lean = 0,
        int rows = 0, double belly = 0) => pen.At(x, y, () =>
    {
        var face = Cylinder(footRadius, topRadius, height, seed, lean, belly);
        var wall = face.Region(0, 0, 1, 1, 1.5, 5);
        pen.Ink(wall, 5);
        pen.GradientDown(wall, colour.Light(.4), colour, colour.Shade(.3));
        // Without rows the height decides: 200 gives 7, while 60 would give 2 and is raised to 4.
        pen.Clip(wall, () => pen.Stones(face, colour.Mix(Stone, .45), rows > 0 ? rows : Math.Max(4, (int)(height / 26)), 7, .34));
        pen.Rounding(wall);
    });

    /// <summary>A pointed roof with a golden knob, or a flag.</summary>
    public static void Hat(this Pen pen, double x, double y, double radius, double height, SKColor colour, int seed, double bend = 0, int rows = 0, SKColor? flag = null) => pen.At(x, y, () =>
    {
        var face = Cone(radius, height, seed, bend);
        pen.Dot(0, radius * .10, radius * .97, radius * .25, Ink);
        pen.Shingles(face, colour, rows > 0 ? rows : Math.Max(5, (int)(height / 20)), Math.Max(6, (int)(radius / 7)), 5);
        pen.Rounding(face.Region(0, 0, 1, 1, 1, 6), .75);
        // Taken from the surface, so the knob or flag follows the bend.
        var tip = face[.5, 1];
        if (flag is { } cloth) pen.Flag(tip.X, tip.Y + 4, cloth);
        else pen.Cel(Blob(tip.X, tip.Y - 2, 7, 7), Gold, 3.6, 3);
    });

    public static void Crenels(this Pen pen, double x, double y, double radius, double height, SKColor colour, int seed, int count = 7) => pen.At(x, y, () =>
    {
        // The top disc goes first; the front wall and the merlons then cover its near half.
        pen.Ink(Blob(0, -height, radius, radius * Flatness, 1, .005), 4.5);
        pen.Fill(Blob(0, -height, radius, radius * Flatness, 1, .005), colour.Shade(1.6));
        var face = Cylinder(radius, radius, height, seed);
        var ring = face.Region(0, 0, 1, 1, 1, 4);
        pen.Ink(ring, 5);
        pen.GradientDown(ring, colour.Light(.6), colour);
        for (int i = 0; i < count; i++)
        {
            // Each merlon fills .60 of its slot and leaves .40 open. It starts at .92, inside the
            // ring, so no gap shows, and rises to 1.62 times the ring's height.
            var merlon = face.Region((i + .12) / count, .92, (i + .72) / count, 1.62, 1, 4);
            pen.Ink(merlon, 4);
            pen.Fill(merlon, colour.Light(.3));
            pen.Band(merlon, 2.5, 3, colour.Light(1.2));
        }
        pen.Rounding(ring);
    });

    public static void Flag(this Pen pen, double x, double y, SKColor colour, double size = 1) => pen.Sized(x, y, size, () =>
    {
        pen.Cord(7, 3, Hex(0xC9955A), (0, 2), (0, -50));
        pen.Cel(Smooth((2, -50), (18, -55), (36, -48), (52, -52), (44, -40), (52, -27), (34, -24), (18, -30), (2, -25)), colour, 3.8, 5);
        pen.Cel(Blob(0, -52, 4.5, 4.5), Gold, 3, 2);
    });

    public static void Chimney(this Pen pen, double x, double y, double width, double height, SKColor colour, bool smoking = true, SKColor? smoke = null)
    {
        // Smoke grows with the width up to a limit: 24 gives .8, while 45 would give 1.5 and gets
        // 1.25.
        if (smoking) pen.Smoke(x, y - height - 8, Math.Min(1.25, width / 30), smoke);
        var face = new Surface((u, v) => new Knot(x + (u - .5) * width * (1 + .10 * v), y - v * height), (int)x);
        pen.Wall(face, colour, 4.6, 0);
        pen.Stones(face, colour.Mix(Brick, .3), Math.Max(3, (int)(height / 17)), 3);
        pen.Cel(Polygon(1, .8, (x - width * .68, y - height + 4), (x - width * .66, y - height - 9), (x + width * .66, y - height - 9), (x + width * .68, y - height + 4)), colour.Light(.4), 4.4, 4);
    }

    public static void Smoke(this Pen pen, double x, double y, double size, SKColor? colour = null)
    {
        const int Clouds = 5;
        var tone = colour ?? (pen.Light.IsNight ? Hex(0x6B78AE) : Hex(0xF3F0EA));
        var shade = pen.Light.IsNight ? Hex(0x2C376E) : Hex(0x9FB0C6);
        // The farthest puff comes first, so nearer ones overlap it. From i 0 to i 4 the radius
        // grows from 9 to 24, the height above y from 8 to 104, and the opacity falls from .78 to
        // .23, with lengths multiplied by size.
        for (int i = Clouds - 1; i >= 0; i--)
        {
            double t = i / (Clouds - 1.0);
            double radius = (9 + t * 15) * size;
            double middleX = x + (t * t * 44 + Math.Sin(i * 1.9) * 7) * size;
            double middleY = y - (t * 96 + 8) * size;
            var cloud = Puff(middleX, middleY, radius * 1.15, radius, i + 3, 7, .5);
            pen.FillUnlit(cloud, tone.Fade(.78 - t * .55));
            pen.Clip(cloud, () => pen.FillUnlit(Puff(middleX + radius * .28, middleY + radius * .36, radius, radius * .75, i + 5, 7, .5), shade.Fade(.34 - t * .22)));
        }
    }
}
