using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What flags are sewn from. Places and lengths are parts of the width and of the height; "star", "disc" and "ring" sizes are parts of the height.</summary>
sealed class Cloth(Pen pen, double width, double height)
{
    /// <summary>Stripes from top to bottom, equally high.</summary>
    public Cloth Rows(params uint[] colours)
    {
        for (int i = 0; i < colours.Length; i++) Patch(0, i / (double)colours.Length, 1, 1.0 / colours.Length + .01, colours[i]);
        return this;
    }

    /// <summary>Stripes from left to right, equally wide.</summary>
    public Cloth Columns(params uint[] colours)
    {
        for (int i = 0; i < colours.Length; i++) Patch(i / (double)colours.Length, 0, 1.0 / colours.Length + .01, 1, colours[i]);
        return this;
    }

    public Cloth Patch(double x, double y, double across, double down, uint colour)
    {
        pen.Box(x * width, y * height, across * width, down * height, Hex(colour));
        return this;
    }

    /// <summary>An upright and a lying bar that meet at a place.</summary>
    public Cloth Cross(double x, double y, double thickness, uint colour) =>
        Patch(x - thickness * height / width / 2, 0, thickness * height / width, 1, colour).Patch(0, y - thickness / 2, 1, thickness, colour);

    /// <summary>A cross whose arms end before the edges.</summary>
    public Cloth Plus(double x, double y, double reach, double thickness, uint colour)
    {
        double flat = height / width;
        return Patch(x - thickness / 2 * flat, y - reach, thickness * flat, reach * 2, colour).Patch(x - reach * flat, y - thickness / 2, reach * 2 * flat, thickness, colour);
    }

    public Cloth Diagonals(double thickness, uint colour)
    {
        pen.Stroke(Curve(false, (0, 0), (width, height)), thickness * height, Hex(colour));
        pen.Stroke(Curve(false, (width, 0), (0, height)), thickness * height, Hex(colour));
        return this;
    }

    /// <summary>A triangle that points from the mast into the flag.</summary>
    public Cloth Wedge(double reach, uint colour)
    {
        pen.Fill(Polygon(1, 0, (0, 0, 0, 0), (reach * width, height / 2, 0, 0), (0, height, 0, 0)), Hex(colour));
        return this;
    }

    /// <summary>A diamond in the middle, given by half its width and half its height.</summary>
    public Cloth Lozenge(double across, double down, uint colour)
    {
        pen.Fill(Polygon(1, 0, ((.5 - across) * width, height / 2, 0, 0), (width / 2, (.5 - down) * height, 0, 0), ((.5 + across) * width, height / 2, 0, 0),
            (width / 2, (.5 + down) * height, 0, 0)), Hex(colour));
        return this;
    }

    /// <summary>The lower half of a disc.</summary>
    public Cloth Bowl(double x, double y, double radius, uint colour)
    {
        pen.Fill(Oval(x * width, y * height, radius * height, radius * height) - RoundBox(0, 0, width, y * height, 0), Hex(colour));
        return this;
    }

    public Cloth Disc(double x, double y, double radius, uint colour)
    {
        pen.Dot(x * width, y * height, radius * height, radius * height, Hex(colour));
        return this;
    }

    public Cloth Ring(double x, double y, double radius, double thickness, uint colour)
    {
        pen.Stroke(Oval(x * width, y * height, radius * height, radius * height), thickness * height, Hex(colour));
        return this;
    }

    public Cloth Star(double x, double y, double radius, uint colour)
    {
        pen.At(x * width, y * height, () => pen.Star(radius * height, Hex(colour), 0));
        return this;
    }

    public Cloth Stars(int count, double x, double y, double distance, double radius, uint colour)
    {
        for (int i = 0; i < count; i++)
        {
            double angle = i * Math.Tau / count - Math.PI / 2;
            Star(x + Math.Cos(angle) * distance * height / width, y + Math.Sin(angle) * distance, radius, colour);
        }
        return this;
    }

    /// <summary>A moon, open to the right.</summary>
    public Cloth Crescent(double x, double y, double radius, uint colour, uint ground) =>
        Disc(x, y, radius, colour).Disc(x + radius * .26 * height / width, y, radius * .8, ground);

    /// <summary>A shield with a small charge, for arms that nobody could read at this size.</summary>
    public Cloth Arms(double x, double y, double size, uint colour, uint charge)
    {
        double half = size * height * .42, middleX = x * width, middleY = y * height;
        pen.Fill(Polygon(2, 0, (middleX - half, middleY - half), (middleX + half, middleY - half), (middleX + half, middleY + half * .3, 0, 4), (middleX, middleY + half * 1.2, 0, 3),
            (middleX - half, middleY + half * .3, 0, 4)), Hex(colour));
        return Disc(x, y - size * .03, size * .2, charge);
    }

    public Cloth Leaf(double x, double y, double size, uint colour)
    {
        pen.At(x * width, y * height, 0, size * height, size * height,
            () => pen.Fill(Polygon(1, 0, (0, -.5, 0, 0), (.1, -.3, 0, 0), (.22, -.36, 0, 0), (.18, -.1, 0, 0), (.34, -.22, 0, 0), (.48, -.06, 0, 0), (.3, .18, 0, 0), (.06, .2, 0, 0), (.04, .48, 0, 0),
            (-.04, .48, 0, 0), (-.06, .2, 0, 0), (-.3, .18, 0, 0), (-.48, -.06, 0, 0), (-.34, -.22, 0, 0), (-.18, -.1, 0, 0), (-.22, -.36, 0, 0), (-.1, -.3, 0, 0)), Hex(colour)));
        return this;
    }
}
