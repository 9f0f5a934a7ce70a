/*
 * Draws the gem mine for a given level, from the crystals at the back to the mole in front. Draw
 * is the entry; it scales the hill with the level and calls the other methods for the parts.
 * Crystal is shared by the hilltop, the one at the hill's foot and the load of the cart. Heights
 * are negative, since y grows downwards from the foot of the site.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A dark hill that crystals burst from, and the mole who cannot see what the fuss is about.</summary>
sealed class GemMine(Pen pen, int level) : Site(pen, level)
{
    const int CartFrom = 4;

    static readonly SKColor Basalt = Hex(0x756A92), Rose = Hex(0xF2589A), Aqua = Hex(0x4CD8E8), Amethyst = Hex(0xB078F4), Fur = Hex(0x5C4A5E);

    /// <summary>
    /// The order is the order of painting, not of levels; From is the first level that shows the
    /// crystal. Level 1 has just the rose one at x 56, level 7 has three, level 20 all seven.
    /// </summary>
    static readonly (int From, double X, double Y, double Turn, double Length, SKColor Colour)[] Crystals =
    [
        (13, -50, -130, -22, 130, Amethyst), (7, 6, -140, 4, 150, Aqua), (17, 96, -70, 48, 112, Aqua), (1, 56, -120, 28, 104, Rose),
        (10, -104, -70, -46, 96, Rose), (3, -26, -136, -12, 70, Rose), (20, 36, -134, 14, 76, Gold),
    ];

    public override void Draw()
    {
        Shadow(0, 160);
        // The hill grows with the level as a whole, with crystals and adit. Cart and mole are
        // drawn outside this scale and keep their size.
        Pen.Sized(0, 0, Grown(.72, 1), () =>
        {
            foreach (var (from, x, y, turn, length, colour) in Crystals) if (Level >= from) Crystal(x, y, turn, length, colour);
            // The hill comes after the crystals and buries their feet, so that they seem to burst
            // out of it.
            Cel(Cut((-160, 0), (-132, -76), (-92, -96), (-66, -148), (10, -166), (78, -136), (100, -88), (138, -66), (162, 2)), Basalt, 5.5, 20);
            Pen.Line(Basalt.Shade(2), 3.4, (-92, -92), (-80, -62), (-98, -30));
            Pen.Line(Basalt.Shade(2), 3.4, (98, -84), (84, -58), (96, -34));
            Adit();
            Crystal(-128, 4, -16, 50, Aqua);
        });
        if (Level >= CartFrom) Cart(108, 16);
        Mole(-66, 20);
    }

    void Crystal(double x, double y, double turn, double length, SKColor colour) => Pen.At(x, y, turn, 1, 1, () =>
    {
        // The foot is at the origin and the tip at -length. All widths derive from this one: a
        // crystal 150 long is 57 across at its widest.
        double half = length * .19;
        Pen.Cel(Cut((-half * .7, 0), (-half, -length * .74, 0, 2), (0, -length, 0, 2), (half, -length * .74, 0, 2), (half * .7, 0)), colour, 4, 0);
        Pen.Fill(Cut((half * .2, 0), (half * .3, -length * .7, 0, 1), (0, -length, 0, 1), (half, -length * .74, 0, 1), (half * .7, 0)), colour.Darker(.25));
        Pen.Fill(Brush(half * .36, (-half * .4, -length * .3), (-half * .55, -length * .6), (-half * .3, -length * .82)), Linen.Fade(.85));
        if (Pen.Light.IsNight) Pen.Glow(0, -length * .6, length * .8, colour.Fade(.8));
        Pen.Spark(-half, -length * .8, 9, Linen);
    });

    void Adit()
    {
        Pen.Fill(Slab(-46, -98, 46, 2), Hollow);
        Pen.Glow(0, -30, 54, Amethyst.Fade(.7));
        // The sleepers widen and come lower as they near the viewer, from 40 units across at y -18
        // to 70 at y 18.
        for (int i = 0; i < 4; i++) Pen.Cord(9, 5, Timber, (-20 - i * 5, -18 + i * 12), (20 + i * 5, -18 + i * 12));
        foreach (int side in Sides)
        {
            Pen.Cord(8, 3.6, Steel, (side * 11, -26), (side * 27, 24));
            Pole(17, Timber, (side * 54, 4), (side * 47, -100));
        }
        Pole(19, Timber.Light(.5), (-68, -100), (68, -104));
        Pen.Lantern(0, -80);
    }

    void Cart(double x, double foot)
    {
        // Count(1, 3) must not exceed the three colours here. The crystals stand 10 units below
        // the rim of the cart, which is painted over their feet.
        SKColor[] load = [Rose, Aqua, Amethyst];
        for (int i = 0; i < Count(1, 3); i++) Crystal(x - 18 + i * 18, foot - 36, i * 24 - 24, 44, load[i]);
        Cel(Cut((x - 42, foot - 46), (x + 42, foot - 46), (x + 32, foot - 10), (x - 32, foot - 10)), Copper);
        foreach (int side in Sides) Ball(x + side * 20, foot - 8, 10, Iron);
    }

    /// <summary>
    /// Painted from the body outwards: the mound covers his lower half, and the paws come last to
    /// rest on it.
    /// </summary>
    void Mole(double x, double foot) => Pen.At(x, foot, () =>
    {
        Cel(Arch(0, -4, 23, 54), Fur, 3.6);
        Cel(Arch(0, -46, 22, 24), Gold, 3.2, 4);
        Ball(-4, -58, 6, Linen);
        foreach (int side in Sides)
        {
            Pen.Cel(Oval(side * 10 - 2, -37, 8, 8), Aqua.Light(2), 2.2, 0);
            Pen.Line(2.2, (side * 10 - 6, -37), (side * 10 + 2, -37));
        }
        Ball(-3, -25, 7, Rose.Light(.8));
        Cel(Puff(0, -2, 38, 12, 3, 9, .7), Wood.Light(.4), 3.2, 4);
        foreach (int side in Sides) Ball(side * 20, -11, 7, Rose.Light(1.4));
    });
}
