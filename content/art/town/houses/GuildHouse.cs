/*
 * Paints a long hall with a clock turret and a porch. The hall is finished up to its roof before
 * the turret and the porch go on, as both lie over that roof or the front wall. The porch is a
 * second, smaller House with its own coordinates, and a banner hangs on either side of it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The long hall with the clock turret.</summary>
sealed class GuildHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (1010, 636, .74);

    public override SKRect Box => new(-45, -474, 570, 64);

    public override void Draw(Pen pen)
    {
        var house = new House(41) { Width = 400, Depth = 150, WallHeight = 158, RoofHeight = 138, Flare = .06, Sag = 10, Overhang = 22 };
        pen.Footing(house);
        var wall = Hex(0xCBBEA4);
        pen.Wall(house.Side, wall);
        pen.GableWall(house, wall);
        pen.Stones(house.Side, Stone, 6, 5, .35);
        pen.UnderEaves(house.Side, .82);
        pen.Wall(house.Front, wall);
        pen.Stones(house.Front, Stone, 7, 15, .34);
        pen.UnderEaves(house.Front);
        // The windows lie evenly around the middle, and the wide space between .25 and .75 is left
        // for the porch.
        foreach (double u in new[] { .11, .25, .75, .89 }) pen.Window(house.Front, u, .34, 38, 74);
        pen.Shingles(house.Roof, Hex(0x4A78A8), 7, 18);
        pen.VergeBoards(house, Wood);
        pen.At(214, -300, () =>
        {
            pen.Tower(0, 36, 32, 32, 74, wall, 5, 0, 4);
            pen.Cel(Blob(0, -4, 21, 21, 2, .01), Hex(0xFFF4D6), 4.4, 4);
            // The long hand points straight up and the short one right and slightly down, so the
            // clock shows four.
            pen.Stroke(Curve(false, (0, -4), (0, -16)), 4, Ink);
            pen.Stroke(Curve(false, (0, -4), (8, 1)), 4, Ink);
            pen.Hat(0, -32, 44, 84, Gold, 6, 0, 6, Hex(0x2F6FA3));
        });
        pen.At(126, 8, () =>
        {
            var porch = new House(43) { Width = 150, Depth = 70, WallHeight = 132, RoofHeight = 112, IsGabled = true, Overhang = 18, Flare = .05, Hollow = 10 };
            pen.Wall(porch.Side, wall);
            // Here the roof comes before the front and the gable, unlike on the hall, so that the
            // gable wall covers the roof's edge.
            pen.Shingles(porch.Roof, Hex(0x4A78A8), 7, 4);
            pen.Wall(porch.Front, Hex(0xDACDB0));
            pen.GableWall(porch, Hex(0xDACDB0));
            pen.Stones(porch.Front, Stone, 6, 6, .2);
            pen.Beam(porch.Front, 0, 1, 1, 1, 15);
            pen.Door(porch.Front, .5, 84, 104, Hex(0x2F5F8F));
            pen.VergeBoards(porch, Hex(0x8A5A31));
            pen.Thing(Things.Crown, 75, -168, 52);
        });
        foreach (double x in new[] { 76, 322 }) pen.At(x, -122, () =>
        {
            pen.Stroke(Curve(false, (-24, 0), (24, 0)), 8, Ink);
            var banner = Polygon(4, 1, (-19, 1), (19, 1), (19, 74), (0, 90), (-19, 74));
            pen.Cel(banner, Hex(0x2F6FA3), 4.4, 5);
            // The lower end slants from 76 to 72 to run along the banner's pointed edge. The next
            // stripe has the same numbers with x negated.
            pen.Fill(Polygon(4, 0, (-12, 4), (-7, 4), (-7, 76), (-12, 72)), Gold);
            pen.Fill(Polygon(4, 0, (12, 4), (7, 4), (7, 76), (12, 72)), Gold);
            pen.Thing(Things.Star, 0, 38, 24);
        });
        pen.FootGrass(house, 9);
    }
}
