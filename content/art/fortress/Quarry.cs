/*
 * Paints the quarry for one level: a cliff, a heap of cut blocks, a mason and, from level 7, a
 * crane. Draw works from back to front, so what comes later covers what is there. Cliff alone runs
 * inside Pen.Sized; the rest is placed in the site's own coordinates. Each From constant is the
 * first level at which its part shows.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The more stone is taken away, the more of a face is left, and it is not pleased about the hammering.</summary>
sealed class Quarry(Pen pen, int level) : Site(pen, level)
{
    const int FaceFrom = 4, CraneFrom = 7, MoustacheFrom = 11, CrownFrom = 16;

    static readonly SKColor Chalk = Hex(0xD8D2C6);

    public override void Draw()
    {
        Shadow(0, 160);
        Pen.Sized(-26, 0, Grown(.66, 1), Cliff);
        if (Level >= CraneFrom) Crane(150, 0, Grown(-150, -236), (92, Grown(-110, -186)));
        // The foot is the crane's load height plus 32 and a block is 30 high, so it hangs 2 below
        // the hook point. Change both Grown calls together.
        if (Level >= CraneFrom) Ashlar(92, Grown(-110, -186) + 32);
        int rows = Count(1, 3);
        // Three rows give 3 + 2 + 1 blocks. A row rises by 29, 1 less than a block's height, so no
        // gap shows.
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < rows - row; i++) Ashlar(70 + i * 42 + row * 20, 14 - row * 29);
        var mason = Manikin.Labourer with { Front = (-26, -52), Back = (-12, -48) };
        mason.Draw(Pen, -136, 18, .78, true, () => Pen.Thing(Things.Hammer, -34, -68, 54));
    }

    void Cliff()
    {
        Cel(Cut((-146, 0), (-142, -120), (-112, -126), (-108, -190), (40, -196), (106, -150), (112, -84), (150, -78), (156, 0)), Chalk.Shade(.7), 5, 14);
        foreach (int y in (ReadOnlySpan<int>)[-40, -80, -122]) Pen.Line(Chalk.Shade(2), 3, (-136, y), (0, y + 3), (104, y));
        Cel(Puff(-104, -190, 34, 13, 4, 8, .7), Grass, 3.4, 4);
        // Comes before the front slab, whose top at -214 hides the crown's foot at -200.
        if (Level >= CrownFrom) Cel(Cut((-72, -200), (-84, -268), (-40, -240), (0, -278), (40, -240), (84, -268), (72, -200)), Chalk.Light(.6), 5, 9);
        Cel(Cut((-72, -214, 0, 16), (72, -214, 0, 16), (82, -60, 0, 20), (60, 2), (-60, 2), (-82, -60, 0, 20)), Chalk, 5, 16);
        if (Level < FaceFrom) Pen.Stroke(Oval(0, -120, 50, 62), 4, Scarlet);
        // Below level 4 the slab bears only the red ring; the face and its moustache lie beyond
        // this return.
        if (Level < FaceFrom) return;
        foreach (int side in Sides)
        {
            Pen.Cel(Oval(side * 36, -146, 21, 17), Chalk.Light(1.4), 3, 4);
            Pen.Dot(side * 27, -141, 7, 8, Iron.Shade());
            Cel(Cut((side * 8, -158), (side * 66, -172), (side * 66, -190), (side * 8, -176)), Chalk.Light(.4), 3.6, 5);
        }
        Pen.Line(Iron.Shade(), 6, (-34, -38), (0, -50), (34, -40));
        foreach (int side in Level >= MoustacheFrom ? Sides : []) Cel(Tube((0, -80, 13), (side * 40, -68, 16), (side * 84, -84, 4)), Chalk.Shade(.3), 3.8);
        Cel(Cut((-11, -160), (11, -160), (28, -92, 4, 10), (-28, -92, 0, 10)), Chalk.Light(.6), 4, 9);
    }

    void Ashlar(double x, double foot)
    {
        Block(x - 20, foot - 30, x + 20, foot, Chalk.Light(.5));
        Pen.Line(Chalk.Shade(1.6), 2.2, (x - 9, foot - 18), (x - 2, foot - 12), (x + 6, foot - 15));
    }
}
