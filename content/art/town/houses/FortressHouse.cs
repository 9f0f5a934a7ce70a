/*
 * Paints the castle from back to front. The two rear towers and the keep with its turret come
 * first, and the wall then hides their feet. Battlements, front towers, gate and banners follow on
 * top. A hat sits at its tower's y minus its height: the first tower stands at -18 and is 150
 * high, so its hat is at -168.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The castle on its hill.</summary>
sealed class FortressHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (3260, 486, .74);

    public override SKRect Box => new(-193, -468, 250, 31);

    public override void Draw(Pen pen)
    {
        var stone = Hex(0xC9BBA2);
        pen.Tower(-120, -18, 36, 36, 150, stone, 3);
        pen.Hat(-120, -168, 52, 96, Brick, 4, 0, 7, Brick);
        pen.Tower(112, -22, 38, 38, 170, stone, 5);
        pen.Hat(112, -192, 54, 100, Brick, 6, 0, 7, Gold);
        pen.Tower(0, -40, 52, 52, 220, stone, 7);
        pen.Crenels(0, -252, 62, 20, stone, 8, 8);
        pen.Tower(0, -268, 30, 30, 50, stone, 9);
        pen.Hat(0, -318, 44, 92, Hex(0x3F6FA3), 10, 0, 6, Gold);
        // Matches the keep painted above, so its window follows the same curve; the measures have
        // to change together.
        var keep = Towers.Cylinder(52, 52, 220, 7);
        pen.At(0, -40, () => pen.Window(keep, .5, .70, 26, 40));
        // The foot bows down by 18 * .4 = 7.2 in the middle, and the factor 1 - v flattens that to
        // a straight line at the top, y = -82.
        var wall = new Surface((u, v) => new Knot(-128 + u * 256, -v * 92 + 10 + 18 * 4 * u * (1 - u) * (1 - v) * .4), 11);
        pen.Wall(wall, stone, 5.5, 3);
        pen.Stones(wall, Stone, 5, 13, .34);
        for (int i = 0; i < 10; i++)
        {
            // The merlons reach to v = 1.18, above the wall, where the formula still gives points.
            // Each is about 15 wide with gaps of about 11.
            var merlon = wall.Region((i + .1) / 10, .96, (i + .68) / 10, 1.18, 1, 4);
            pen.Ink(merlon, 4);
            pen.Fill(merlon, stone.Light(.5));
        }
        pen.Tower(-138, 16, 40, 40, 126, stone, 13);
        pen.Crenels(-138, -104, 47, 18, stone, 14, 6);
        pen.Tower(138, 16, 40, 40, 126, stone, 15);
        pen.Crenels(138, -104, 47, 18, stone, 16, 6);
        foreach (int side in Sides)
        {
            var tower = Towers.Cylinder(40, 40, 126, 15);
            pen.At(side * 138, 16, () => pen.Window(tower, .46, .5, 20, 34));
        }
        pen.At(0, 18, () =>
        {
            pen.Cel(Polygon(1, 1, (-46, 2), (-46, -70, -8), (0, -98, -3, 16), (46, -70), (46, 2)), stone.Light(.5), 5, 7);
            var gate = Polygon(3, .8, (-30, 2), (-30, -46, -6), (0, -70, -6, 14), (30, -46), (30, 2));
            pen.Cel(gate, Hex(0x7C4A26), 4, 0);
            for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (i * 14, -60), (i * 14, 0)), 3, Ink.Fade(.7));
            pen.Box(-29, -40, 58, 6, Hex(0x3A3644));
            pen.Box(-29, -18, 58, 6, Hex(0x3A3644));
        });
        // Everything inside is scaled by .9, so the 62 long banner hangs from -66 to about -10.
        foreach (int side in Sides) pen.Sized(side * 74, -66, .9, () =>
        {
            pen.Cel(Polygon(4, 1, (-14, 0), (14, 0), (14, 50), (0, 62), (-14, 50)), Brick, 4, 4);
            pen.Thing(Things.Shield, 0, 24, 20);
        });
    }
}
