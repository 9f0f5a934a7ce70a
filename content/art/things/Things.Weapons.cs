/*
 * Paints weapons and tools as small pictures round (0, 0), in the box from -50 to 50 that Draw
 * scales to size. The methods build up a picture from back to front, so the order of their calls
 * decides which shape hides the ends of another. They hold no state and fit Action<Pen>, which
 * lets Thing and Icon place, turn or mirror them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Weapons and tools.</summary>
partial class Things
{
    public static void Sword(Pen pen) => pen.At(0, 0, 42, 1, 1, () => Blade(pen, Steel, Leather));

    public static void Swords(Pen pen)
    {
        pen.At(0, 0, -42, 1, 1, () => Blade(pen, Steel, Hex(0x2F6F8F)));
        pen.At(0, 0, 42, 1, 1, () => Blade(pen, Hex(0xD6DEE8), Brick));
    }

    public static void Wand(Pen pen)
    {
        pen.At(0, 0, 40, 1, 1, () => pen.Cel(Cut(.5, (-4.5, -12), (4.5, -12), (6.5, 50), (-6.5, 50)), Hex(0x5A3A7A), 4, 3));
        // Drawn after the rod, so that the star hides its upper end.
        pen.At(14, -17, () => pen.Star(32, Gold, 5));
        foreach (var (a, b, c) in new[] { (-26, -30, 5), (-30, 2, 4), (38, 22, 5) }) pen.Spark(a, b, c * 2, Hex(0xFFF1A8));
    }

    public static void Axe(Pen pen)
    {
        pen.At(0, 0, 32, 1, 1, () =>
        {
            pen.Cel(Cut(.6, (-5, -44), (5, -44), (6, 50), (-6, 50)), Timber, 4.5, 4);
            // Both halves of the head start 3 units from the middle, inside the haft's half width
            // of 5, so no gap can show.
            pen.Cel(Cut(.6, (3, -40, 0, 4), (20, -46, 4, 4), (40, -36, -10, 4), (40, 6, 4, 4), (20, -4, 0, 6), (3, -8, 0, 4)), Steel, 5, 6);
            pen.Cel(Cut(.6, (-3, -36, 0, 4), (-22, -34, 0, 3), (-16, -24, 0, 8), (-22, -12, 0, 3), (-3, -12, 0, 4)), Steel, 5, 3);
        });
    }

    public static void Shield(Pen pen)
    {
        pen.Cel(Cut(.8, (-36, -34, 0, 8), (0, -42, 0, 8), (36, -34, 0, 8), (32, 10, -8, 20), (0, 46, -8, 6), (-32, 10, 0, 20)), Hex(0xC9A24A), 5, 6);
        // Half as wide as 27 against 36, which leaves a golden rim of 9 at the top corners.
        pen.Cel(Cut(.8, (-27, -26, 0, 6), (0, -33, 0, 6), (27, -26, 0, 6), (24, 8, -6, 14), (0, 35, -6, 6), (-24, 8, 0, 14)), Sea, 3, 7);
        pen.At(0, -3, () => pen.Star(16, Gold, 3));
    }

    public static void Anvil(Pen pen)
    {
        pen.Cel(Cut(.8, (-46, -22, 4, 4), (-16, -28), (40, -28), (40, -8, 0, 10), (14, 0, 4, 10), (13, 18, 3, 8), (30, 34), (-26, 34), (-10, 18, 3, 8), (-12, 2, 4, 8)), Hex(0x67758C), 5, 8);
        pen.Fill(Cut(0, (-14, -24), (38, -24), (38, -18), (-16, -18)), Hex(0xC7D3E2));
        pen.Cel(Cut(.5, (-32, 34), (36, 34), (38, 46), (-34, 46)), Timber, 4.5, 4);
        pen.Spark(24, -40, 10, Hex(0xFFD35A));
        pen.Spark(4, -44, 6, Hex(0xFF9A3C));
    }

    public static void Cauldron(Pen pen)
    {
        // The legs come before the pot, whose belly covers their upper ends.
        pen.Stroke(Curve(false, (-18, 36), (-24, 46)), 9, Ink);
        pen.Stroke(Curve(false, (18, 36), (24, 46)), 9, Ink);
        pen.Cel(Smooth((-34, -12), (34, -12), (43, 12), (28, 36), (0, 42), (-28, 36), (-43, 12)), Hex(0x4B4A63), 5, 9);
        pen.Cel(Blob(0, -15, 40, 11, 2, .01), Hex(0x6A6A86), 4.5, 0);
        // Radii of 31 and 7 inside 40 and 11 leave the rim visible all round the brew.
        pen.Fill(Blob(0, -15, 31, 7, 2, .02), Hex(0x7FD13B));
        pen.Cel(Blob(-12, -23, 9, 9, 1), Hex(0xA6E84F), 3.6, 3);
        pen.Cel(Blob(8, -30, 6.5, 6.5, 1), Hex(0xA6E84F), 3.4, 2);
        pen.Cel(Blob(15, -18, 5, 5, 1), Hex(0xA6E84F), 3, 2);
        pen.Shine(-28, 8, 3.5, 9, 16);
    }
}
