using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Small pictures of things, each in a box from -50 to 50 and made of two to eight inked shapes: icons, text symbols, emblems on houses,
/// goods on a table. They are passed around as functions: <c>pen.Thing(Things.Mug, x, y, 60)</c>.
/// </summary>
public static partial class Things
{
    const double Box = 100;

    static readonly SKColor Steel = Hex(0xB9C6D6), DarkSteel = Hex(0x7C8CA4), Timber = Hex(0x8A5730), Leather = Hex(0x9A5B2E), Paper = Hex(0xF1E2BC), Cream = Hex(0xFFF3CE), Ruby = Hex(0xE0475E);

    /// <summary>A thing in a scene; at night it is lit as if by a lantern, so that it still tells what a place is.</summary>
    public static void Thing(this Pen pen, Action<Pen> thing, double x, double y, double size, double turn = 0, bool mirrored = false)
    {
        var light = pen.Light;
        if (light.IsNight) pen.Light = LightTable.Lantern;
        Draw(pen, thing, x, y, size, turn, mirrored);
        pen.Light = light;
    }

    /// <summary>A thing on a control or a page, which no time of day changes.</summary>
    public static void Icon(this Pen pen, Action<Pen> thing, double x, double y, double size, double turn = 0, bool mirrored = false) =>
        pen.Unlit(() => Draw(pen, thing, x, y, size, turn, mirrored));

    static void Draw(Pen pen, Action<Pen> thing, double x, double y, double size, double turn, bool mirrored)
    {
        const double ThinnestInk = .38, ThickestInk = 1.12, PlainSize = 125;
        double ink = pen.InkScale, scale = size / Box;
        pen.InkScale = Math.Clamp(PlainSize / size, ThinnestInk, ThickestInk);
        pen.At(x, y, turn, mirrored ? -scale : scale, scale, () => thing(pen));
        pen.InkScale = ink;
    }

    static Shape Cut(double wobble, params ReadOnlySpan<Corner> corners) => Polygon(11, wobble, corners);

    /// <summary>A white spot of light.</summary>
    static void Shine(this Pen pen, double x, double y, double radiusX, double radiusY, double turn = -30) =>
        pen.At(x, y, turn, 1, 1, () => pen.Dot(0, 0, radiusX, radiusY, SKColors.White.Fade(.75)));

    public static void Star(this Pen pen, double radius, SKColor colour, double ink)
    {
        var corners = new Corner[10];
        for (int i = 0; i < corners.Length; i++)
        {
            double angle = i * Math.PI / 5 - Math.PI / 2;
            double length = i % 2 == 0 ? radius : radius * .50;
            corners[i] = (Math.Cos(angle) * length, Math.Sin(angle) * length, 0, i % 2 == 0 ? radius * .12 : radius * .05);
        }
        pen.Cel(Polygon(5, radius * .01, corners), colour, ink, radius * .14, false);
    }

    /// <summary>A four-pointed twinkle that shines by itself.</summary>
    public static void Spark(this Pen pen, double x, double y, double radius, SKColor colour)
    {
        var corners = new Corner[8];
        for (int i = 0; i < corners.Length; i++)
        {
            double angle = i * Math.PI / 4, length = i % 2 == 0 ? radius : radius * .3;
            corners[i] = (x + Math.Cos(angle) * length, y + Math.Sin(angle) * length, 0, 1);
        }
        pen.FillUnlit(Polygon(5, 0, corners), colour);
    }

    static void Blade(this Pen pen, SKColor blade, SKColor grip)
    {
        pen.Cel(Cut(.6, (-7, -44, 0, 2), (0, -52, 0, 2), (7, -44, 0, 2), (8, 16, 0, 2), (-8, 16, 0, 2)), blade, 4, 4);
        pen.Fill(Cut(0, (-1.5, -40), (1.5, -40), (1.5, 14), (-1.5, 14)), DarkSteel);
        pen.Cel(Cut(.5, (-23, 13, 0, 6), (23, 13, 0, 6), (20, 23, 0, 6), (-20, 23, 0, 6)), Gold, 4, 3);
        pen.Cel(Cut(.5, (-5.5, 23), (5.5, 23), (5.5, 42), (-5.5, 42)), grip, 4, 3);
        pen.Cel(Blob(0, 46, 8, 7.5, 1, .03), Gold, 4, 3);
    }
}
