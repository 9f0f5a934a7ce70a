/*
 * Paints a timbered tavern with a dormer and a giant mug on the roof. Draw lays plaster and
 * stones, then beams, then windows and door, and covers the wall tops with shingles. The dormer is
 * a second House with its own coordinates, placed on the finished roof. Mug, barrels, lantern and
 * grass come last because they stand in front.
 */
namespace KestroGames.Content;

/// <summary>The giant mug on the roof says from afar what is served.</summary>
sealed class TavernHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (360, 1352, 1.06);

    public override SKRect Box => new(-85, -358, 490, 56);

    public override void Draw(Pen pen)
    {
        var house = new House(3) { Width = 330, Depth = 150, WallHeight = 150, RoofHeight = 158, Flare = .13, Lean = 8, Sag = 20 };
        pen.Footing(house);
        pen.Chimney(70, -250, 44, 92, Hex(0xB08A6E), false);
        pen.Wall(house.Side, Plaster);
        pen.GableWall(house, Plaster);
        pen.UnderEaves(house.Side, .8);
        pen.Beam(house.Side, .04, 0, .04, 1, 15);
        pen.Beam(house.Side, .96, 0, .96, 1, 14);
        pen.Beam(house.Side, 0, .5, 1, .5, 12);
        pen.Window(house.Side, .5, .12, 40, 46);
        pen.Wall(house.Front, Plaster);
        pen.Stones(house.Front, Stone, 6, 11, .3);
        pen.UnderEaves(house.Front, .72);
        // The posts divide the front into three bays, and the door at .51 stands in the middle of
        // the central one.
        foreach (double u in new[] { .025, .36, .66, .975 }) pen.Beam(house.Front, u, 0, u, 1, 17);
        // Rails at v = .40 cross the outer bays and stop short of the door. The windows at .47
        // stand above them, and the slanting brace stays below, ending at .36.
        pen.Beam(house.Front, .03, .40, .35, .40, 13);
        pen.Beam(house.Front, .67, .40, .97, .40, 13);
        pen.Beam(house.Front, .06, .02, .32, .36, 11);
        pen.Window(house.Front, .19, .47, 62, 46, false, true);
        pen.Window(house.Front, .82, .47, 60, 46, false, true);
        pen.Door(house.Front, .51, 72, 104);
        pen.Shingles(house.Roof, Brick, 8, 14);
        pen.VergeBoards(house, Wood);
        pen.Sized(214, -196, .62, () =>
        {
            var dormer = new House(21) { Width = 104, Depth = 70, WallHeight = 62, RoofHeight = 86, IsGabled = true, Overhang = 14, Hollow = 8 };
            pen.Wall(dormer.Side, Plaster, 4);
            // Here the roof comes before the front wall, the reverse of the main house: this one
            // is gabled, so its front rises before the roof and must cover it.
            pen.Shingles(dormer.Roof, Brick, 6, 4);
            pen.Wall(dormer.Front, Plaster, 4, 0);
            pen.GableWall(dormer, Plaster);
            pen.Window(dormer.Front, .5, .16, 52, 58);
            pen.VergeBoards(dormer, Wood, 15);
        });
        pen.Thing(Things.Mug, 92, -258, 126, -9);
        pen.Barrel(-24, 10, .86, 2);
        pen.Barrel(-58, 18, .78, 5);
        pen.Lantern(140, -118);
        pen.FootGrass(house, 2);
    }
}
