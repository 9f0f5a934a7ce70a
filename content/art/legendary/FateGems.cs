/*
 * Registers one cut gem for each row of a table of colour, outline and sign. Draw fills the
 * outline, lays a ring of facets along its edge, each lit by its direction, shades the right half
 * and puts the sign on top. Round and Facet turn numbers and corners into such outlines.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Gems of fate, "fategem/1" to 23, each cut and coloured after its name: one half shines for the advantage, the other lies in the shade.</summary>
[Draws("fategem")]
sealed class FateGems : ListedPainter
{
    const int Side = 200;
    /// <summary>
    /// Size of the flat middle compared with the outline: a corner at (88, 0) has its inner partner
    /// at (52.8, 0).
    /// </summary>
    const double TableShare = .6;

    /// <summary>
    /// Heart and Drop must stay above Gems, because static fields are set in the order in which
    /// they are written, and Gems would otherwise read null.
    /// </summary>
    static readonly Knot[] Heart = [(0, -48), (40, -80), (78, -60), (86, -16), (0, 86), (-86, -16), (-78, -60), (-40, -80)];
    static readonly Knot[] Drop = [(0, -90), (44, -34), (68, 22), (52, 68), (0, 88), (-52, 68), (-68, 22), (-44, -34)];

    /// <summary>
    /// The row gives the gem its number, so new gems belong at the end. Corners must run clockwise
    /// as seen on the screen, or light and shade change places. Turning Heart by * -1 is half a
    /// turn and keeps that direction.
    /// </summary>
    static readonly (uint Colour, Knot[] Cut, Action<Pen> Sign)[] Gems =
    [
        (0xE8455A, [(-50, -72), (50, -72), (88, -22), (0, 88), (-88, -22)], Things.Question),
        (0x40A0F0, [(-90, 0), (-50, -50), (0, -66), (50, -50), (90, 0), (50, 50), (0, 66), (-50, 50)], Things.Target),
        (0x40B860, [(-42, -86), (42, -86), (66, -60), (66, 60), (42, 86), (-42, 86), (-66, 60), (-66, -60)], Things.Scales),
        (0xF0A820, Round(6), Things.Drop),
        (0xA858E8, [(44, -90), (72, -20), (30, 56), (-48, 90), (-70, 20), (-30, -50)], Things.Dice),
        (0xF070B0, Heart, Things.Swap),
        (0x30C0A8, Drop, Things.Swords),
        (0xF06428, [(10, -90), (36, -36), (62, -58), (76, 30), (40, 84), (-40, 84), (-76, 30), (-58, -44), (-32, -26)], Things.Bolt),
        (0xB8D8F8, Drop, Things.Ring),
        (0x70D8F0, Round(12, .68), Things.Mug),
        (0xC0C8D8, [(0, -92), (56, 0), (0, 92), (-56, 0)], Things.Compass),
        (0xD83838, [.. Heart.Select(corner => corner * -1)], Things.ArrowDown),
        (0xE8C838, Round(5), Things.Bag),
        (0xF898A8, Round(16, .84), Things.Magnifier),
        (0x38B890, [(0, -78), (50, -66), (86, -24), (78, 18), (36, 78), (-36, 78), (-78, 18), (-86, -24), (-50, -66)], Things.Gift),
        (0xF08848, [(-88, 60), (-82, -8), (-48, -56), (0, -72), (48, -56), (82, -8), (88, 60)], Things.Hourglass),
        (0xC82848, [(-72, -84), (72, -84), (48, 0), (72, 84), (-72, 84), (-48, 0)], Things.Scissors),
        (0x4068D8, Heart, Things.Calendar),
        (0x88D038, [(-20, -84), (20, -84), (90, 46), (70, 76), (-70, 76), (-90, 46)], Things.Clover),
        (0xF8D840, [(-56, -88), (0, -58), (50, -70), (46, -26), (88, 0), (46, 26), (50, 70), (0, 58), (-56, 88)], Things.Coin),
        (0x8048C8, [(-72, -72), (0, -80), (72, -72), (80, 0), (72, 72), (0, 80), (-72, 72), (-80, 0)], Things.Letter),
        (0xF880D0, [(-52, -62), (90, -62), (52, 62), (-90, 62)], Things.Ticket),
        (0x585078, [(-72, -72), (0, -88), (72, -72), (68, 30), (0, 90), (-68, 30)], Things.Chat),
    ];

    public FateGems()
    {
        foreach (var (i, gem) in Gems.Index()) Add($"{i + 1}", new(Side, Side), Stagecraft.Centred(pen => Draw(pen, Hex(gem.Colour), gem.Cut, gem.Sign)));
    }

    public static int Count => Gems.Length;

    /// <param name="dent">How far out every second corner lies.</param>
    static Knot[] Round(int corners, double dent = 1) =>
        [.. Enumerable.Range(0, corners).Select(i => new Knot(Figure.Sin(i * 360.0 / corners), -Figure.Cos(i * 360.0 / corners)) * (i % 2 == 0 ? 88 : 88 * dent))];

    static Shape Facet(IEnumerable<Knot> corners) => Smooth([.. corners.Select(corner => corner with { Sharp = true })]);

    static void Draw(Pen pen, SKColor colour, Knot[] cut, Action<Pen> sign)
    {
        var outline = Facet(cut);
        pen.Ink(outline, 6);
        pen.Fill(outline, colour);
        // Pairs each corner with the next and the last with the first, so four corners a, b, c, d
        // give ab, bc, cd and da.
        foreach (var (from, to) in cut.Zip([.. cut[1..], cut[0]]))
        {
            var edge = to - from;
            // How far the edge faces a light from the upper left, from -1 to 1. An upper edge
            // running right, (100, 0), gives about .71 and is lightened by about .49; a right edge
            // running down gives -.71 and is darkened by about .28. Two equal neighbouring corners
            // would divide by zero.
            double sunward = (edge.X - edge.Y) / edge.Length / Math.Sqrt(2);
            var facet = Facet([from, to, to * TableShare, from * TableShare]);
            pen.Fill(facet, sunward > 0 ? colour.Lighter(sunward * .7) : colour.Darker(-sunward * .4));
            pen.Stroke(facet, 2, SKColors.White.Fade(.4));
        }
        // The box starts at x = 0, so it shades the right half alone. The sign and the spark
        // follow it and keep their full brightness.
        pen.Clip(outline, () => pen.Box(0, -Side, Side, Side * 2, Cool.Fade(.32)));
        pen.Icon(sign, 0, 2, 76);
        pen.Spark(outline.Bounds.Left * .56, outline.Bounds.Top * .56, 22, SKColors.White);
    }
}
