/*
 * Paints a post office with a pigeon loft on the roof, a large letter and a letter box in front.
 * Draw finishes walls, posts, door and window before laying the roof, then sets loft and letter
 * over the shingles. Loft and letter box are drawn in local coordinates through pen.At, so either
 * can be moved as a whole by changing one point.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The post office with its pigeon loft.</summary>
sealed class MailHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (1790, 960, .88);

    public override SKRect Box => new(-41, -333, 354, 43);

    public override void Draw(Pen pen)
    {
        var house = new House(71) { Width = 212, Depth = 130, WallHeight = 136, RoofHeight = 130, Flare = .1, Lean = 6, Overhang = 20 };
        pen.Footing(house);
        var wall = Hex(0xF0C765);
        pen.Wall(house.Side, wall);
        pen.GableWall(house, wall);
        pen.UnderEaves(house.Side, .82);
        pen.Window(house.Side, .5, .32, 34, 44);
        pen.Wall(house.Front, wall);
        pen.Stones(house.Front, Stone, 5, 7, .22);
        pen.UnderEaves(house.Front);
        pen.Beam(house.Front, .03, 0, .03, 1, 14, Hex(0x8A5A31));
        pen.Beam(house.Front, .97, 0, .97, 1, 14, Hex(0x8A5A31));
        pen.Door(house.Front, .28, 58, 92, Sea);
        pen.Window(house.Front, .72, .34, 60, 48, false, true);
        pen.Shingles(house.Roof, Hex(0xC4462F), 7, 9);
        pen.VergeBoards(house, Wood);
        pen.At(166, -218, () =>
        {
            // The loft's foot is at 40 and it is 76 high, so its top lies at -36. The hat starts
            // at -34 and, coming later, covers the rim. The dark holes go between the two calls
            // because they belong on the wall.
            pen.Tower(0, 40, 26, 28, 76, Hex(0xF3DDA0), 3, 0, 4);
            foreach (var (x, y) in new[] { (-9, -10), (10, -10), (0, 10) }) pen.Fill(Blob(x, y, 6, 8), Ink);
            pen.Hat(0, -34, 42, 66, Sea, 6, 0, 5);
            pen.Pigeon(-40, 26, 1);
            pen.Pigeon(44, -52, .9, true);
        });
        pen.Thing(Things.Letter, 76, -196, 104, -8);
        LetterBox(pen, 236, 14);
        pen.FootGrass(house, 4);
    }

    static void LetterBox(Pen pen, double x, double y) => pen.At(x, y, () =>
        {
            pen.GroundShadow(6, 0, 26, 8);
            // The post ends at -40 and the box begins at -38, so the box must come second to hide
            // the joint.
            pen.Cel(Polygon(1, .6, (-5, 0), (-4, -40), (5, -40), (6, 0)), DarkWood, 3.8, 2);
            pen.Cel(Polygon(2, .8, (-22, -38, 0, 5), (-22, -66, -6, 12), (22, -66, 0, 12), (22, -38, 0, 5)), Brick, 4.6, 5);
            pen.Box(-12, -58, 24, 5, Ink);
        });
}
