/*
 * Paints the treasury for one level: a pig with a vault door in its side, on a stone base with
 * steps, and coins beside it. Draw scales base, pig and steps together and sets coins and guard
 * outside that scale. Pig works in coordinates of its own, and Vault is placed within those. The
 * pig's parts share the colour from Hide.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A piggy bank with the door of a vault. It gets fatter with every level, and at last golden.</summary>
sealed class Treasury(Pen pen, int level) : Site(pen, level, 15)
{
    const int GlazedFrom = 4, GuardFrom = 7, CrownFrom = 10, GoldFrom = 14;

    /// <summary>
    /// The highest level is tested first: level 14 gives gold, 4 to 13 the glaze, less than 4
    /// copper. With the tests swapped, gold would not be reached.
    /// </summary>
    SKColor Hide => Level >= GoldFrom ? Gold : Level >= GlazedFrom ? Hex(0xF4A0A4) : Copper;

    public override void Draw()
    {
        Shadow(0, Grown(110, 180));
        Pen.Sized(0, 0, Grown(.62, 1), () =>
        {
            Masonry(Face(-132, -30, 136, 4), Sandstone, 1, 8);
            Pen.At(6, -28, Pig);
            // Each step is 14 high but only 13 lower than the last, and 8 wider on both sides, so
            // it overlaps the one above.
            for (int step = 0; step < 3; step++) Block(-14 - step * 8, -30 + step * 13, 74 + step * 8, -16 + step * 13, Sandstone.Light(.5));
        });
        Coins(Grown(-90, -140), 16, Grown(26, 56));
        if (Level >= GuardFrom) Manikin.Soldier.Draw(Pen, 164, 16, .76);
    }

    void Pig()
    {
        Pen.Cord(13, 7, Hide, (126, -122), (152, -130), (158, -152), (142, -152), (150, -134), (174, -134));
        // Drawn before the body, whose top at -198 hides the coin's lower part, as if it were
        // dropping in.
        Pen.Thing(Things.Coin, 26, -214, 70, 12);
        foreach (int x in (ReadOnlySpan<int>)[-74, 84]) Block(x - 24, -50, x + 24, 2, Hide.Shade(.3), 9);
        Cel(Cut((-112, -150), (-124, -212, -6), (-70, -180)), Hide.Shade(.4));
        Cel(Blob(0, -108, 136, 90, 3, .012, 12), Hide, 5.5, 18);
        Pen.Fill(Brush(11, (-30, -180), (-6, -186), (4, -186)), Linen.Fade(.8));
        Pen.Line(9, (0, -191), (26, -192), (52, -186));
        Cel(Cut((-78, -166), (-60, -222, -8), (-28, -172)), Hide.Light(.3));
        if (Level >= CrownFrom) Pen.Thing(Things.Crown, -92, -206, 54, -24);
        Cel(Oval(-136, -98, 26, 32), Hide.Shade(.25));
        foreach (int x in (ReadOnlySpan<int>)[-146, -130]) Pen.Dot(x, -98, 4.4, 10, Hide.Shade(2.4));
        Pen.Cel(Oval(-86, -132, 15, 16), Linen, 2.6, 0);
        Pen.Dot(-82, -128, 7, 8, Ink);
        Cel(Cut((-103, -134), (-98, -150), (-74, -150), (-69, -138)), Hide.Shade(.3), 2.4, 0);
        Pen.Line(4, (-110, -62), (-86, -64), (-66, -84));
        Vault(26, -80);
    }

    void Vault(double x, double y)
    {
        Ball(x, y, 58, Iron.Light(.5));
        Ball(x, y, 45, Steel);
        for (int turn = 0; turn < 360; turn += 30) Pen.Dot(x + Figure.Cos(turn) * 52, y + Figure.Sin(turn) * 52, 3, 3, Steel);
        // Each bar crosses the whole wheel, so the turns 15, 75 and 135 already give six spokes;
        // going on to 360 would paint them twice.
        for (int turn = 15; turn < 180; turn += 60) Pen.At(x, y, turn, 1, 1, () => Pen.Cord(11, 5.5, Gold, (-31, 0), (31, 0)));
        Ball(x, y, 11, Gold);
        Pen.Lantern(x + 84, y - 22);
    }
}
