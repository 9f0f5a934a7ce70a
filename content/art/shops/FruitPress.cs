/*
 * Paints a fruit press in coordinates of its own: x = 0 is the middle line, y grows downwards and
 * Foot is the ground, so the caller has to move the pen to where the press stands. Draw works from
 * back to front, and later steps cover parts of earlier ones. The boot and the fruit are drawn
 * around their own origin and put in place with pen.At. One juice colour goes to the tub, the
 * drips, the stream and the bottle, which keeps them alike.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.HalfRoom;

namespace KestroGames.Content;

/// <summary>The witch's press, about the middle of her room: two living trunks, a screw that ends in a giant's boot, and a tub of worried fruit.</summary>
static class FruitPress
{
    const double Foot = 1020, RimY = 628, TubFoot = 840;

    static readonly SKColor Trunk = Hex(0x7A5236), Stave = Hex(0xB07A42), Leaf = Hex(0x6FB03A), Leather = Hex(0xA8402E), Glass = Hex(0xC8F4FF);
    static readonly SKColor Apple = Hex(0x9AD040), Plum = Hex(0x8A4AC0), Lemon = Hex(0xFFD84A);

    public static void Draw(Pen pen, SKColor juice)
    {
        pen.Footprint(0, Foot, 220);
        foreach (int side in Sides) DrawTrunk(pen, side);
        DrawScrew(pen);
        // The sole lies at the boot's own y = 0, so this puts it at 500. The heel then ends at
        // 534, just above the apple, whose top is near 560.
        pen.At(0, 500, () => DrawBoot(pen));
        DrawTub(pen, juice);
        pen.Baulk((-204, TubFoot + 28), (204, TubFoot + 28), 40, Trunk.Light(.4));
        DrawTapAndBottle(pen, juice);
    }

    static void DrawTrunk(Pen pen, int side)
    {
        pen.Cel(Tube((side * 190, 200, 14), (side * 168, 300, 26), (side * 182, 520, 23), (side * 170, 760, 27), (side * 196, Foot - 24, 38)), Trunk, 5, 12);
        for (int y = 350; y < Foot - 90; y += 120) pen.Fill(Brush(5, (side * 172, y), (side * 182, y + 40), (side * 176, y + 84)), Trunk.Shade(1.5));
        foreach (var (y, turn) in new[] { (206, -50), (214, -120), (470, -30) })
            pen.At(side * 190, y, side * turn, side, 1, () => pen.Cel(Brush(30, (0, 0), (30, -4), (64, 0)), Leaf, 3.6, 5));
    }

    static void DrawScrew(Pen pen)
    {
        pen.Cel(Board(-20, 200, 40, 200), Brass, 4.5, 9);
        for (int y = 226; y < 390; y += 20) pen.Line(DarkGold.Shade(), 5, (-20, y + 7), (20, y - 5));
        pen.Baulk((-200, 290), (200, 286), 56, Trunk.Light(.6));
        // Three turns of rope, 13 apart, tie each end of the beam to its trunk; from 256 to 320
        // they reach past both edges of the beam.
        foreach (int side in Sides)
            for (int turn = -1; turn <= 1; turn++) pen.TwistedRope(7, (side * 168 + turn * 13 - 8, 256), (side * 168 + turn * 13 + 8, 320));
        pen.Cel(Tube((-110, 204, 17), (-84, 202, 9), (84, 190, 9), (110, 188, 17)), Paper, 4.5, 5);
    }

    static void DrawBoot(Pen pen)
    {
        var boot = Smooth(Sharp(-34, -130), Sharp(66, -130), (66, -60), Sharp(80, 0), Sharp(-124, 0), (-120, -44), (-70, -60), (-38, -76));
        pen.Cel(boot, Leather, 5, 14);
        pen.Line(Glint.Fade(.6), 6, (-108, -26), (-100, -42), (-80, -48));
        for (int y = -104; y < -50; y += 18) pen.Cord(9, 4, Hemp, (-38, y), (-6, y + 5));
        pen.Cel(Board(-46, -146, 124, 32, 12), Paper, 4.5, 6);
        pen.Cel(Board(-130, -4, 214, 22) + Board(24, 10, 60, 24), Trunk.Shade(1.2), 4.5, 4);
    }

    static void DrawTub(Pen pen, SKColor juice)
    {
        pen.Cel(Blob(0, RimY, 138, 28, 2, .01, 14), juice, 5, 5);
        foreach (var (x, y, radius, colour) in new[] { (0, -26, 44, Apple), (-78, -8, 36, Plum), (80, -6, 37, Lemon) })
            pen.At(x, RimY + y, x / 8.0, 1, 1, () => DrawWorriedFruit(pen, radius, colour));
        // v runs from the foot (0) to the rim (1): the tub widens from 240 to 276, and the sine
        // lowers the middle by 22, which makes it look round. The staves come after the fruit, so
        // they hide what hangs below the rim.
        pen.Planks(new Surface((u, v) => new Knot((u - .5) * (240 + 36 * v), double.Lerp(TubFoot, RimY, v) + 22 * Math.Sin(u * Math.PI)), 4), Stave, 7);
        foreach (int y in (int[])[680, 800])
        {
            pen.Cel(Strip(20, 20, (-132, y), (0, y + 22), (132, y)), Iron, 4, 4);
            // The parabola keeps the studs on the hoop: 22 lower at x = 0, about 9 at 100 and
            // nearly 0 at the hoop's ends.
            for (int x = -100; x <= 100; x += 50) pen.Stud(x, y + 22 - x * x / 760.0, 4, Steel);
        }
        foreach (var (x, length) in new[] { (-96, 50), (-64, 24), (58, 70) })
            pen.Cel(Tube((x, RimY + 20, 11), (x, RimY + 20 + length * .6, 6), (x, RimY + 20 + length, 9)), juice, 3, 3);
    }

    /// <summary>It looks up at the boot.</summary>
    static void DrawWorriedFruit(Pen pen, double radius, SKColor colour)
    {
        pen.Cel(Brush(16, (0, -radius + 4), (12, -radius - 10), (30, -radius - 12)), Leaf, 3, 3);
        pen.Cel(Blob(0, 0, radius, radius * .95), colour, 4.5, 8);
        foreach (int side in Sides)
        {
            pen.Cel(Oval(side * 13, -10, 10, 12), Glint, 2.4, 0);
            pen.Dot(side * 12, -16, 4.5, 5, Ink);
        }
        pen.Dot(0, 14, 6, 7, Ink);
    }

    static void DrawTapAndBottle(Pen pen, SKColor juice)
    {
        var bottle = Disc(0, Foot - 30, 38) + Board(-11, Foot - 92, 22, 40, 3);
        pen.Glow(0, Foot - 26, 120, juice.Fade(.5));
        pen.Cel(bottle, Glass, 4, 6);
        // The & cuts the disc off above y = 984, which gives the juice a level top; a radius of 34
        // in a bottle of 38 leaves a rim of glass.
        pen.Fill(Disc(0, Foot - 30, 34) & RoundBox(-40, Foot - 36, 80, 50, 0), juice);
        // Both ends are hidden: the tap, drawn later, covers the upper one, and the lower one dips
        // 2 below the juice's surface.
        pen.Line(juice, 7, (0, TubFoot + 50), (0, Foot - 34));
        pen.Cel(Board(-17, Foot - 98, 34, 11, 5), Glass, 3.4, 2);
        pen.Cel(Board(-14, TubFoot + 10, 28, 48), Brass, 4, 5);
        pen.Cel(Board(-30, TubFoot + 4, 60, 14, 6), Brass, 4, 3);
    }
}
