/*
 * Paints a trunk, shut or open. Draw puts the lid or the contents down first and the front over
 * them, so whatever stands in the open trunk is cut off by its edge. Parasol and crab are painted
 * about their own origins, and DrawContents places and tilts them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The trunk that comes back from a holiday, full of what was earned meanwhile. A crab has come along.</summary>
sealed class HolidayTrunk(Pen pen) : Scenery(pen)
{
    static readonly SKColor Hide = Hex(0x2F8A84), Lining = Hex(0x8A3A4A), Strap = Hex(0x8A5730), Shell = Hex(0xF0683A);

    /// <summary>Its front's upper edge lies at 290 of a picture of 560 by 520.</summary>
    public void Draw(bool isOpen) => At(280, 290, 1, () =>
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

    /// <summary>
    /// A strap reaches from -120 to 200 and has its mirror image at 150, so the same action serves
    /// lid and front; each shows just the stretch within its own outline.
    /// </summary>
    void DrawStraps() => Twice(() => Block(-150, 200, 38, 320, Strap));

    void DrawContents()
    {
        Solid(Slab(0, 0, 430, 220, 44), Hide.Shade(.5));
        Hole(Slab(0, 0, 376, 192, 28), Lining.Shade(1), Lining.Light(.6));
        Shine(0, -50, 260, Lamplight, .7);
        At(-120, -40, 1, -20, DrawParasol);
        // Coins come after the parasol, whose foot is buried in them.
        Coins(0, 0, 210, 110);
        At(84, -104, 1, 12, DrawCrab);
    }

    void DrawParasol()
    {
        Rod(Ivory, 8, (0, 0), (0, -200));
        var shade = Arch(0, -140, 190, 76);
        Solid(shade, Ivory, () =>
        {
            // Slices start at -95, -19 and 57 and are 38 wide, which parts the shade's 190 into
            // five equal stripes with red at both ends.
            for (var x = -95; x < 95; x += 76) Fill(Poly((0, -220), (x + 38, -136), (x, -136)), Crimson);
        });
    }

    void DrawCrab()
    {
        Twice(() =>
        {
            foreach (int y in (int[])[4, 18]) Rod(Shell, 7, (-36, y), (-62, y), (-70, y + 18));
            Rod(Shell, 9, (-36, -8), (-64, -24), (-70, -52));
            // Cutting the wedge out of the oval opens the claw.
            Solid(Oval(-72, -70, 24, 28) - Poly((-72, -66), (-86, -104), (-58, -104)), Shell);
            Rod(Shell, 7, (-16, -20), (-18, -46));
        });
        Ball(0, 0, 50, 32, Shell);
        Eyes(0, -52, 15, Shell, .2, 0, (-.3, .4));
        Trace(Ink, 4, (-16, 2), (0, 12), (16, 2));
    }
}
