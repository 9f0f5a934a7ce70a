/*
 * Paints the gatehouse from back to front: the wall, its gate and battlements, then the two
 * towers, and last the shield and torches. The towers stand at 124 with a radius of 50, so they
 * cover the outer 22 of the wall on both sides and hide its ends. DrawGate needs the finished wall
 * beneath it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The gatehouse, with work for everybody who can stand still for a few hours.</summary>
sealed class CityGuardHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (3620, 970, .92);

    public override SKRect Box => new(-210, -342, 212, 58);

    public override void Draw(Pen pen)
    {
        var stone = Hex(0xB9B0A2);
        pen.GroundShadow(20, 10, 230, 44, .5);
        var wall = new Surface((u, v) => new Knot(-96 + u * 192, 4 - v * 164), 141);
        pen.Wall(wall, stone, 5.5);
        pen.Stones(wall, Stone, 9, 9, .4);
        DrawGate(pen);
        for (int i = 0; i < 6; i++)
        {
            // Each merlon fills .58 of its sixth of the wall, about 18.6 of 32. The upper edge at
            // v = 1.13 lies beyond the wall, which works because the formula simply runs on: 4 -
            // 1.13 * 164 is about -181.
            var merlon = wall.Region((i + .08) / 6, .98, (i + .66) / 6, 1.13, 1, 4);
            pen.Ink(merlon, 4);
            pen.Fill(merlon, stone.Light(.5));
        }
        foreach (int side in Sides)
        {
            pen.Tower(side * 124, 12, 50, 46, 196, stone, 143 + side);
            pen.Crenels(side * 124, -178, 56, 20, stone, 145 + side, 7);
            // Repeats the measures and seed given to pen.Tower so that the window lies on the
            // painted tower. Change both together.
            var tower = Towers.Cylinder(50, 46, 196, 143 + side);
            pen.At(side * 124, 12, () => pen.Window(tower, .46, .52, 24, 42));
            pen.Hat(side * 124, -200, 52, 84, Hex(0x3F6FA3), 147 + side, rows: 6, flag: side < 0 ? Gold : Brick);
        }
        pen.At(0, -140, () =>
        {
            pen.Cel(Polygon(2, 1, (-46, -50, 0, 9), (46, -50, 0, 9), (43, 10, -6, 16), (0, 50, -6, 8), (-43, 10, 0, 16)), Hex(0x3F6FA3), 5.5, 7);
            pen.Thing(Things.Halberd, -8, -6, 84, -22);
            pen.Thing(Things.Halberd, 8, -6, 84, -22, mirrored: true);
        });
        pen.Torch(-66, -72);
        pen.Torch(66, -72);
    }

    static void DrawGate(Pen pen)
    {
        pen.Cel(Polygon(4, 1, (-54, 6), (-54, -74, -9), (0, -106, -4, 18), (54, -74), (54, 6)), Hex(0xD6CCBA), 5, 7);
        var opening = Polygon(5, .8, (-38, 6), (-38, -62, -7), (0, -86, -7, 16), (38, -62), (38, 6));
        pen.Ink(opening, 4);
        pen.GradientDown(opening, Hex(0x20131F), pen.Light.IsNight ? Hex(0xC8702E) : Hex(0x7A6A58));
        pen.Clip(opening, () =>
        {
            // Upright bars end at -40 and the opening at 6, so the way in stays free below the
            // grille.
            for (int i = -2; i <= 2; i++) pen.Stroke(Curve(false, (i * 15, -90), (i * 15, -40)), 5, Hex(0x8C98AA));
            foreach (int y in (ReadOnlySpan<int>)[-68, -50]) pen.Stroke(Curve(false, (-38, y), (38, y)), 4.4, Hex(0x8C98AA));
        });
    }
}
