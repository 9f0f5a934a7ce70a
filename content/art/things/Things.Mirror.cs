/*
 * Draws two signs and a pair of scissors from lines stroked twice, first wide in ink and then
 * narrower in colour, which leaves a dark border. Male and Female only supply paths; Sign does the
 * drawing in SignColour.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What lies around a mirror in which faces are made.</summary>
partial class Things
{
    static readonly SKColor SignColour = Hex(0xFFF6D8);

    public static void Male(Pen pen) => Sign(pen,
        Blob(-8, 10, 24, 24, 1, .005, 12).Path, Curve(false, (9, -7), (32, -32)), Curve(false, (12, -34), (34, -34)), Curve(false, (34, -34), (34, -12)));

    public static void Female(Pen pen) => Sign(pen,
        Blob(0, -14, 24, 24, 1, .005, 12).Path, Curve(false, (0, 12), (0, 46)), Curve(false, (-15, 30), (15, 30)));

    /// <summary>
    /// Inks the whole sign before colouring any of it, so no border cuts across a line where two
    /// meet. Widths 22 and 12 leave 5 on either side, and the shift of (2, 4) turns that into 1
    /// above and 9 below a level line.
    /// </summary>
    static void Sign(Pen pen, params SKPath[] lines)
    {
        pen.At(2, 4, () =>
        {
            foreach (var line in lines) pen.Stroke(line, 22, Ink);
        });
        foreach (var line in lines) pen.Stroke(line, 12, SignColour);
    }

    public static void Scissors(Pen pen)
    {
        // A blade starts on the side opposite its tip, so the two cross under the gold pivot.
        foreach (int side in Sides) pen.Cel(Polygon(3, .4, (-side * 6, 10, 0, 4), (side * 4, 14, 0, 4), (side * 26, -44, 0, 3), (side * 16, -42, 0, 3)), Hex(0xD4DEE8), 6, 4);
        foreach (int side in Sides)
        {
            var handle = Blob(side * 17, 28, 13, 15, 1, .01, 12);
            pen.Stroke(handle, 19, Ink);
            pen.Stroke(handle, 9, Hex(0xC8452E));
        }
        pen.Dot(0, 6, 5, 5, Gold);
    }
}
