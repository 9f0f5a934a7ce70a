/*
 * Paints a gabled weapon shop with a striped awning, a shield sign and a rack of samples. The
 * shingles go on before the front wall because the gable stands in front of the roof. Beams, door
 * and window follow, then the awning over them. The rack is built at the end in fixed coordinates
 * to the right of the front.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A gabled shop with an awning and a rack of samples.</summary>
sealed class WeaponShopHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (890, 960, .88);

    public override SKRect Box => new(-54, -321, 368, 46);

    public override void Draw(Pen pen)
    {
        var house = new House(8) { Width = 224, Depth = 140, WallHeight = 130, RoofHeight = 146, IsGabled = true, Flare = .12, Lean = -8, Overhang = 22, Hollow = 12 };
        pen.Footing(house);
        pen.Chimney(262, -170, 36, 84, Hex(0xA9988A), false);
        pen.Wall(house.Side, Plaster);
        pen.UnderEaves(house.Side);
        pen.Window(house.Side, .55, .25, 38, 46);
        pen.Shingles(house.Roof, Hex(0xC2502E), 9, 7);
        pen.Wall(house.Front, Hex(0xDDBF8C));
        pen.Stones(house.Front, Stone, 5, 7, .36);
        pen.GableWall(house, Hex(0xE6CC98));
        pen.Beam(house.Front, 0, 1, 1, 1, 17);
        pen.Beam(house.Front, .03, 0, .03, 1, 16);
        pen.Beam(house.Front, .97, 0, .97, 1, 16);
        pen.Door(house.Front, .27, 60, 94);
        pen.Window(house.Front, .70, .30, 74, 46, false);
        pen.VergeBoards(house, Wood);
        for (int i = 0; i < 6; i++)
        {
            // Stripes start 19.5 apart but are 20 wide at the top and 24 at the bottom, so
            // neighbours overlap and no wall shows between them. They run from 106 to 223.5 along
            // the top, with Brick on even i.
            double a = 106 + i * 19.5;
            pen.Cel(Polygon(i, .5, (a, -106), (a + 20, -106), (a + 22, -74, -7), (a - 2, -74)), i % 2 == 0 ? Brick : Hex(0xF6E6C4), 3.6, 4, false);
        }
        pen.Sized(108, -196, .86, () =>
        {
            pen.Cel(Polygon(2, 1, (-40, -44, 0, 9), (40, -44, 0, 9), (38, 8, -6, 16), (0, 44, -6, 8), (-38, 8, 0, 16)), Sea, 5.5, 7);
            pen.Thing(Things.Swords, 0, -6, 96);
        });
        pen.Cord(11, 5, Wood, (232, 0), (232, -46));
        pen.Cord(11, 5, Wood, (296, -6), (296, -52));
        pen.Thing(Things.Sword, 246, -32, 66, 130);
        pen.Thing(Things.Axe, 270, -36, 62, -30);
        pen.Thing(Things.Shield, 292, -22, 46, 8);
        // The crossbar comes after sword, axe and shield so that it passes in front and seems to
        // hold them; the uprights came before and stay behind.
        pen.Cord(9, 4.4, Wood, (226, -40), (302, -46));
        pen.Barrel(-16, 10, .7);
        pen.FootGrass(house, 5);
    }
}
