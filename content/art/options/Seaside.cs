/*
 * Paints two pictures of one holiday: an island with a sleeper in a hammock, and a trunk that is
 * shut or open. DrawIsland and DrawTrunk are the ways in, and each fixes the measures of its own
 * picture. Both build from back to front, and both can show the crab, which DrawCrab paints about
 * the origin for the caller to place and scale.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A holiday: the island where it is spent, and the trunk that comes back full of what was earned meanwhile. The crab comes along.</summary>
sealed class Seaside(Pen pen) : Scenery(pen)
{
    static readonly SKColor Hide = Hex(0x2F8A84), Lining = Hex(0x8A3A4A), Strap = Hex(0x8A5730), Shell = Hex(0xF0683A);
    static readonly SKColor Beach = Hex(0xF2D898), Sunburn = Hex(0xF49A7C), Frond = Hex(0x4EA044);

    /// <summary>For a picture of 760 by 520.</summary>
    public void DrawIsland()
    {
        Ball(380, 456, 368, 58, SkyBlue);
        Ball(380, 440, 310, 52, Beach);
        // Mirrored about 380, the middle of the 760, so the palm that stands at 150 has its twin
        // at 610.
        Twice(DrawPalm, 380);
        Shadow(380, 440, 120);
        DrawSunbather();
        At(520, 432, .7, DrawCrab);
        At(240, 452, 1, -14, () =>
        {
            Block(0, 0, 22, 70, Steel);
            // The grip's foot at -72 meets the blade's top at -70, and the guard painted last
            // covers the joint.
            Block(0, -72, 14, 34, Wood);
            Block(0, -64, 66, 13, Gold);
        });
    }

    /// <summary>Its front's upper edge lies at 290 of a picture of 560 by 520.</summary>
    public void DrawTrunk(bool isOpen) => At(280, 290, 1, () =>
    {
        if (isOpen) DrawContents();
        else Solid(Arch(0, 6, 440, 110), Hide.Light(.4), DrawStraps);
        Solid(Slab(0, 190, 440, 190, 14), Hide, DrawStraps);
        Block(0, 16, 456, 26, Gold);
        Block(0, 56, 62, 66, Gold, 12);
        Dot(0, 28, 9, Ink);
        Ball(-76, 80, 38, Ivory);
        Solid(Burst(-76, 80, 28, 9), Ember);
        At(80, 108, 1, 10, () => Solid(Slab(0, 0, 84, 60), SkyBlue, () => Trace(Snow, 6, (-40, -26), (-20, -38), (0, -24), (20, -38), (40, -26))));
        Limb(Snow, (190, -2, 17), (206, 50, 18), (200, 84, 19), (236, 96, 14));
        foreach (int y in (int[])[28, 54]) Trace(Crimson, 9, (188, y + 4), (218, y - 4));
    });

    void DrawPalm()
    {
        Limb(Timber.Light(.4), (150, 440, 22), (128, 280, 16), (156, 120, 12));
        // Three rings, at 400, 360 and 320: each starts 6.7 further left than the last, following
        // the lean of the trunk.
        for (int y = 400; y > 300; y -= 40) Trace(Wood, 4, (y / 6.0 + 62, y), (y / 6.0 + 88, y - 4));
        // A pair is the tip of a frond, measured from the crown at (156, 116). For (-132, 66) the
        // frond bends at (83.4, 118.4) and ends at (24, 182); higher tips get more Light.
        foreach (var (x, y) in new[] { (-132, 66), (136, 60), (-122, -30), (126, -38), (6, -96) })
            Limb(Frond.Light(-y / 120.0 + .6), (156, 116, 6), (156 + x * .55, 92 + y * .4, 23), (156 + x, 116 + y, 2));
        foreach (int x in (int[])[140, 170]) Ball(x, 134, 17, Wood);
    }

    /// <summary>A hero in a hammock, who has taken off everything but his helmet.</summary>
    void DrawSunbather()
    {
        // The ropes start on the trunks of the palms and end under the cloth, so palms and hammock
        // have to be moved together.
        Twice(() => Rod(Rope, 5, (130, 256), (190, 296)), 380);
        Ball(372, 300, 92, 66, Sunburn);
        Dot(392, 264, 4, Ink);
        foreach (int x in (int[])[500, 540])
        {
            Limb(Sunburn, (440, 320, 24), (x, 290, 16), (x + 20, 270, 13));
            Ball(x + 24, 252, 16, 28, Sunburn);
        }
        At(254, 250, 1, -18, () =>
        {
            Ball(0, 0, 54, 52, Sunburn);
            // Twice mirrors about the head's own middle here, since At has moved the origin.
            Twice(() => Ball(-23, 0, 21, 15, Gloom));
            Trace(Ink, 4, (-18, 26), (2, 36), (22, 24));
            Solid(Arch(0, -20, 114, 56), Steel);
            Block(0, -14, 124, 14, Gold);
        });
        // The cloth comes last, so that the body sinks behind its edge.
        Solid(Smooth(Sharp(184, 290), (380, 326), Sharp(576, 290), (490, 372), (380, 392), (270, 372)), Ivory, () =>
        {
            for (int x = 220; x < 560; x += 80) Fill(RoundBox(x, 280, 40, 130, 0), Crimson);
        });
    }

    void DrawStraps() => Twice(() => Block(-150, 200, 38, 320, Strap));

    void DrawContents()
    {
        Solid(Slab(0, 0, 430, 220, 44), Hide.Shade(.5));
        Hole(Slab(0, 0, 376, 192, 28), Lining.Shade(1), Lining.Light(.6));
        Shine(0, -50, 260, Lamplight, .7);
        At(-120, -40, 1, -20, DrawParasol);
        Coins(0, 0, 210, 110);
        At(84, -104, 1, 12, DrawCrab);
    }

    void DrawParasol()
    {
        Rod(Ivory, 8, (0, 0), (0, -200));
        var shade = Arch(0, -140, 190, 76);
        Solid(shade, Ivory, () =>
        {
            for (int x = -95; x < 95; x += 76) Fill(Poly((0, -220), (x + 38, -136), (x, -136)), Crimson);
        });
    }

    void DrawCrab()
    {
        Twice(() =>
        {
            foreach (int y in (int[])[4, 18]) Rod(Shell, 7, (-36, y), (-62, y), (-70, y + 18));
            Rod(Shell, 9, (-36, -8), (-64, -24), (-70, -52));
            Solid(Oval(-72, -70, 24, 28) - Poly((-72, -66), (-86, -104), (-58, -104)), Shell);
            Rod(Shell, 7, (-16, -20), (-18, -46));
        });
        // The shell covers the inner ends of the legs, which start 36 from the middle, inside its
        // half width of 50.
        Ball(0, 0, 50, 32, Shell);
        Eyes(0, -52, 15, Shell, .2, 0, (-.3, .4));
        Trace(Ink, 4, (-16, 2), (0, 12), (16, 2));
    }
}
