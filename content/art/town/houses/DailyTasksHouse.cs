/*
 * Paints a notice board under a small roof. Posts and planks come first, then DrawPapers pins four
 * notices on them, and the roof follows to hide the upper ends of posts and planks. The sign and
 * the things around the board go on last.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The board where the town keeps its good intentions.</summary>
sealed class DailyTasksHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (1080, 1336, .98);

    public override SKRect Box => new(-176, -284, 174, 33);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(16, 6, 150, 28, .5);
        foreach (int side in Sides) pen.Cel(Polygon(side + 3, 1, (side * 98 - 10, 6), (side * 98 - 8, -176), (side * 98 + 8, -176), (side * 98 + 11, 6)), Wood, 5, 5);
        pen.Planks(new Surface((u, v) => new Knot(-112 + u * 224, -44 - v * 122), 61), Hex(0xB98048), 8, 5.5);
        DrawPapers(pen);
        // The ends move inwards with v, so the roof is 280 wide at the eaves and 228 at the top.
        // The last term is 0 at both ends and 5 in the middle, where the eaves sag from -160 to
        // -155.
        var roof = new Surface((u, v) => new Knot(double.Lerp(-140 + v * 26, 140 - v * 26, u), -160 - v * 54 + 5 * 4 * u * (1 - u)), 62);
        pen.Shingles(roof, Hex(0x3F7A6A), 4, 12);
        pen.Thing(Things.Checklist, 0, -236, 88, -6);
        pen.Lantern(-78, -152);
        pen.Crate(136, 6, .74, 2);
        pen.Bush(-138, 6, 52, 3, berries: true);
    }

    static void DrawPapers(Pen pen)
    {
        // The tuple type is spelled out so that the numbers are doubles and width / 2 keeps its
        // fraction.
        foreach (var (x, y, width, height, turn, thing) in new (double, double, double, double, double, Action<Pen>)[]
            { (-72, -108, 54, 72, -4, Things.Mug), (-10, -112, 50, 64, 3, Things.Swords), (50, -102, 56, 78, -2, Things.Mushroom), (90, -124, 36, 44, 6, Things.Star) })
        {
            pen.At(x, y, turn, 1, 1, () =>
            {
                // The seed comes from x, so moving a notice also changes its outline.
                pen.Cel(Polygon((int)x + 90, 1.2, (-width / 2, -height / 2), (width / 2, -height / 2), (width / 2, height / 2), (-width / 2, height / 2)), Hex(0xF4E9CF), 3.6, 4);
                pen.Thing(thing, 0, -height * .10, width * .66);
                for (int line = 0; line < 2; line++) pen.Box(-width * .34, height * .24 + line * 7, width * .68, 3, Hex(0x9A7B4B));
                pen.Cel(Blob(0, -height / 2 + 3, 4.4, 4.4), Brick, 2.6, 1);
            });
        }
    }
}
