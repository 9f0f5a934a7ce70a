/*
 * Lists one wide frieze and three signs, all made of flat outlines. The emblems join and cut
 * simple shapes into one, and Sprig adds a leafy stalk on either side. The frieze is painted
 * through Cut, which lights the lower edge of a shape; the signs go through DrawBrand, in one
 * plain colour.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Ornaments cut into whatever lies below them. "carving/frieze" runs along the upright menu's bar, where buttons may or may not cover it;
/// "carving/forge" and "carving/herbs" sign the boards of the two workshops, and "carving/quill" a description.
/// </summary>
[Draws("carving")]
sealed class Carvings : ListedPainter
{
    const int FriezeWidth = 980, FriezeHeight = 150, Bays = 4;

    /// <summary>
    /// Groove and Edge let the surface below show through. Fills that overlap would darken twice,
    /// so the pieces of an emblem have to be joined before painting.
    /// </summary>
    static readonly SKColor Groove = Hex(0x2A160A).Fade(.55), Edge = Hex(0xE8B878).Fade(.3), Brand = Hex(0xB08A52);

    public Carvings()
    {
        Add("frieze", new(FriezeWidth, FriezeHeight), DrawFrieze);
        Add("forge", new(320, 100), pen => pen.At(160, 50, () => DrawBrand(pen, Anvil, Brand)));
        Add("quill", new(320, 100), pen => pen.At(160, 50, () => DrawBrand(pen, QuillInInk, Brand.Fade(.4))));
        Add("herbs", new(320, 100), pen => pen.At(160, 50, () => DrawBrand(pen, Toadstool, Brand)));
    }

    static Shape Anvil =>
        Polygon(1, 0, (-56, -26), (-24, -26), (-24, -32), (46, -32), (46, -10), (18, 0), (18, 16), (38, 32), (-30, 32), (-10, 16), (-10, 0), (-34, -8));

    /// <summary>
    /// The spots are cut before the stem is added, so they can only touch the cap.
    /// </summary>
    static Shape Toadstool => Smooth(Sharp(-46, 2), (-32, -30), (0, -42), (32, -30), Sharp(46, 2)) - Oval(-18, -16, 8, 7) - Oval(8, -26, 6, 5) - Oval(24, -10, 7, 6)
        + Smooth(Sharp(-11, 7), Sharp(11, 7), (16, 34), (0, 41), (-16, 34));

    static Shape Tankard => RoundBox(-32, -18, 52, 58, 6) - RoundBox(-20, -6, 6, 36, 3) - RoundBox(0, -6, 6, 36, 3)
        + (RoundBox(12, -10, 32, 40, 14) - RoundBox(20, -1, 15, 22, 6)) + Puff(-6, -33, 28, 11, 3);

    static Shape Blade =>
        Polygon(1, 0, (0, -56), (11, -40), (9, 18), (26, 18), (26, 28), (5, 28), (5, 44), (-5, 44), (-5, 28), (-26, 28), (-26, 18), (-9, 18), (-11, -40))
        + Oval(0, 48, 8, 8);

    static Shape QuillInInk => RoundBox(-38, 18, 52, 28, 10) + RoundBox(-25, 8, 26, 14, 3) + Brush(26, (-12, 10), (10, -24), (48, -46));

    static Shape Crown => Polygon(1, 0, (-34, 18), (-44, -26), (-19, -6), (0, -38), (19, -6), (44, -26), (34, 18)) + RoundBox(-35, 24, 70, 11, 4);

    static void DrawFrieze(Pen pen)
    {
        const double Bay = FriezeWidth / (double)Bays;
        // Needs at least Bays entries, since a bay takes the emblem of its own number.
        Shape[] emblems = [Tankard, Blade.Moved(0, 0, 35), Crown, Toadstool];
        foreach (int y in (int[])[8, FriezeHeight - 14]) Cut(pen, RoundBox(8, y, FriezeWidth - 16, 5, 2));
        // A bay is 245 wide, so the centres lie at 122.5, 367.5, 612.5 and 857.5. The action reads
        // the loop's shared i and relies on At running it before the next step.
        for (int i = 0; i < Bays; i++)
            pen.At((i + .5) * Bay, FriezeHeight / 2, () =>
            {
                Cut(pen, emblems[i]);
                foreach (int side in Sides) Cut(pen, Sprig(side, 56, Bay / 2 - 4));
            });
    }

    static void DrawBrand(Pen pen, Shape emblem, SKColor colour)
    {
        pen.Fill(emblem, colour);
        foreach (int side in Sides) pen.Fill(Sprig(side, 64, 152), colour);
    }

    /// <summary>A stalk with pairs of leaves that grows away from an emblem.</summary>
    static Shape Sprig(int side, double from, double to)
    {
        const double LeafStep = 22;
        var sprig = Strip(5, 2, (side * from, 0), (side * (from + to) / 2, 1), (side * to, 0));
        // Leaves start no nearer than 22 to the end: from 64 to 152 they start at 66, 88 and 110,
        // and from 56 to 118.5 at 58 and 80.
        for (double x = from + 2; x < to - LeafStep; x += LeafStep)
            foreach (int up in Sides)
                sprig += Brush(11, (side * x, 0), (side * (x + 9), up * 15), (side * (x + 26), up * 25));
        return sprig;
    }

    /// <summary>The light catches the lower edge of a groove.</summary>
    static void Cut(Pen pen, Shape shape)
    {
        // Taking the shape out of its shifted copy leaves a sliver at the lower right, so the
        // groove filled next does not lie over the light.
        pen.Fill(shape.Moved(1.5, 3) - shape, Edge);
        pen.Fill(shape, Groove);
    }
}
