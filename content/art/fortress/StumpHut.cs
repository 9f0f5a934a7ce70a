/*
 * Paints the woodcutter's hut for one level: a hollow stump with an axe in its top, a pile of logs
 * and, from level 12, a saw. Draw puts the saw behind the stump and the logs in front of it; only
 * the stump, with the axe on it, is scaled by Pen.Sized.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The woodcutter lives in the stump of the one tree that his axe got stuck in.</summary>
sealed class StumpHut(Pen pen, int level) : Site(pen, level)
{
    const int WindowFrom = 4, StoveFrom = 8, SawFrom = 12, GoldFrom = 17;

    static readonly SKColor Bark = Hex(0x8E5A34);

    public override void Draw()
    {
        Shadow(0, 150);
        if (Level >= SawFrom) Saw(128, -92);
        Pen.Sized(-44, 0, Grown(.7, 1.04), Stump);
        int rows = Count(2, 4);
        // Four rows make 4 + 3 + 2 + 1 = 10 logs. Logs lie 31 apart with a radius of 16, so
        // neighbours just overlap, and each row shifts by half a step, 15.5, to rest in the gaps
        // below.
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < rows - row; i++) LogEnd(158 - i * 31 - row * 15.5, -6 - row * 26);
        Tufts(-160, 170);
    }

    void Stump()
    {
        if (Level >= StoveFrom) Pen.Chimney(-70, -120, 24, 76, Stone, smoking: false);
        var trunk = Smooth(Sharp(-128, 4), (-92, -26), (-80, -90), Sharp(-84, -150), Sharp(84, -150), (78, -90), (90, -28), Sharp(124, 6), (70, 4), (0, 10));
        Cel(trunk, Bark, 5.5, 18);
        // The remainder of a negative odd number is -1, so the grain starts at -148 for i = -3, at
        // -134 for even i and at -120 for i = 1. That keeps the strokes uneven.
        for (int i = -3; i <= 3; i++) Pen.Fill(Brush(5, (i * 22, -134 + i % 2 * 14), (i * 21 + 4, -80), (i * 28, -12 - i % 2 * 20)), Bark.Shade(1.8).Fade(.7));
        Cel(Blob(0, -150, 86, 26, 4, .02, 12), FreshWood, 4.4, 4);
        for (int ring = 1; ring < 4; ring++) Pen.Stroke(Blob(-2, -150, ring * 20, ring * 6, ring), 2.4, Timber);
        Axe();
        Door(-16, 6, 46, 70, Leaf.Shade(.5));
        if (Level >= WindowFrom) Window(46, -70, 24, 28);
        Pen.Lantern(-62, -84);
        Pen.Thing(Things.Mushroom, -108, -14, 38, -12);
    }

    void Axe() => Pen.At(-4, -152, -20, 1, 1, () =>
    {
        Cel(Tube((-40, -68, 9), (60, -70, 8), (130, -60, 9), (172, -64, 12)), Scarlet, 4.4);
        Cel(Cut((-22, -96), (24, -96), (20, -50, 8), (46, 12, 3), (-48, -16, 8), (-20, -50)), Level >= GoldFrom ? Gold : Steel, 5, 10);
        Pen.Fill(Brush(8, (-36, -20), (0, -8), (36, 2)), Linen.Fade(.85));
    });

    void Saw(double x, double y)
    {
        // Two points make a tooth, and i / 2 must stay a whole division: points 0 and 1 lie at 0
        // and 3 degrees with radius 44 and 56, point 2 at 22.5 degrees with 44 again. Sixteen
        // teeth close the circle.
        var teeth = Enumerable.Range(0, 32).Select(i =>
            new Corner(x + Figure.Cos(i / 2 * 22.5 + i % 2 * 3) * (44 + i % 2 * 12), y + Figure.Sin(i / 2 * 22.5 + i % 2 * 3) * (44 + i % 2 * 12), 0, 1));
        Cel(Polygon(1, 0, [.. teeth]), Steel, 3.4, 8);
        Pole(12, Timber, (x, -4), (x, y));
        Ball(x, y, 10, Iron);
    }

    void LogEnd(double x, double y)
    {
        Ball(x, y, 16, Bark);
        Pen.Dot(x - 1, y - 1, 12, 12, FreshWood);
        Pen.Stroke(Oval(x - 1, y - 1, 6, 6), 2, Timber);
    }
}
