/*
 * Paints the forge from back to front in one method, so the order of the calls decides what covers
 * what. The chimney comes before the walls and the roof after them, while the sign, the anvil and
 * the barrel go on last. The hearth is built in its own coordinates around a point on the front
 * wall.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>An open forge below a smoking chimney.</summary>
sealed class BlacksmithHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (1216, 966, .84);

    public override SKRect Box => new(-44, -494, 392, 55);

    public override void Draw(Pen pen)
    {
        var house = new House(81) { Width = 250, Depth = 140, WallHeight = 128, RoofHeight = 128, Flare = .07, Sag = 16, Overhang = 22 };
        pen.Footing(house);
        var stone = Hex(0xA79E9A);
        pen.Chimney(232, -146, 66, 176, Hex(0x97867E), smoking: false);
        pen.Wall(house.Side, stone);
        pen.GableWall(house, stone);
        pen.Stones(house.Side, Hex(0x8F8B96), 5, 4, .4);
        pen.Wall(house.Front, stone);
        pen.Stones(house.Front, Hex(0x9A948F), 6, 9, .55);
        pen.UnderEaves(house.Front);
        // The hearth takes its place from the wall and follows it when the house changes. The glow
        // on the ground near the end has fixed coordinates and must be moved by hand.
        var hearth = house.Front[.36, 0];
        pen.At(hearth.X, hearth.Y, () =>
        {
            var opening = Polygon(2, 1, (-68, 2), (-68, -82, -9), (0, -104, -3, 20), (68, -82), (68, 2));
            // The surround is painted whole and the opening laid over it, which leaves a border 12
            // wide at the sides and 14 at the tip.
            pen.Cel(Polygon(2, 1, (-80, 2), (-80, -88, -9), (0, -118, -3, 20), (80, -88), (80, 2)), Hex(0xC9BCA8), 4.6, 6);
            pen.FillUnlit(opening, Hex(0x2A1220));
            pen.Clip(opening, () =>
            {
                pen.Glow(22, -26, 130, Hex(0xFF7A22).Fade(.95));
                pen.Glow(22, -20, 60, Hex(0xFFD05A).Fade(.9));
                pen.Fill(Polygon(3, 1, (-10, 2), (-6, -32), (54, -32), (60, 2)), Hex(0x5B4B4E));
            });
            // The flames stand along the top edge of the block at -32. They are outside the clip,
            // so the arch doesn't cut them off, and the outline follows them to stay visible on
            // top.
            pen.Flame(22, -30, 1.02);
            pen.Flame(4, -30, .66);
            pen.Flame(42, -30, .6);
            pen.StrokeUnlit(opening, 4, Ink);
        });
        pen.Window(house.Front, .82, .36, 42, 46, lit: Hex(0xFF9E3D));
        pen.Shingles(house.Roof, Hex(0x57617C), 7, 10);
        pen.VergeBoards(house, Wood);
        pen.At(100, -196, () =>
        {
            pen.Cel(Blob(0, 0, 50, 50, 3, .02), Hex(0x7B4A26), 5.5, 7);
            pen.Cel(Blob(0, 0, 41, 41, 4, .02), Hex(0xF0CB7A), 3, 6);
            pen.Thing(Things.Anvil, 0, 3, 66);
        });
        pen.At(14, 22, () =>
        {
            pen.GroundShadow(4, 0, 44, 10);
            pen.Cel(Polygon(2, 1, (-22, 0), (-20, -26), (20, -26), (23, 0)), Wood, 4.4, 5);
            pen.Thing(Things.Anvil, 0, -50, 70);
        });
        pen.Barrel(228, 10, .78);
        pen.Glow(88, 10, 140, Hex(0xFF8A2E).Fade(pen.Light.IsNight ? .5 : .22), .35);
        pen.FootGrass(house, 3);
    }
}
