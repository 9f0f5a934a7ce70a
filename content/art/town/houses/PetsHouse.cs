/*
 * Paints a low thatched house with an egg in a nest on its roof, a round paw sign and a kennel
 * beside it. Draw completes the house first, since nest and sign must lie over the thatch, and
 * adds kennel, fence and grass at the end. DrawNest and DrawKennel work about their own origin, so
 * their inner numbers do not depend on the house.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A home for everything that hatches, with an egg nobody dares to move.</summary>
sealed class PetsHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (2560, 640, .66);

    public override SKRect Box => new(-117, -323, 438, 49);

    public override void Draw(Pen pen)
    {
        var house = new House(111) { Width = 270, Depth = 130, WallHeight = 112, RoofHeight = 116, Flare = .08, Sag = 18, Overhang = 24 };
        var wall = Hex(0xCFE0B4);
        pen.Footing(house);
        pen.Wall(house.Side, wall);
        pen.GableWall(house, wall);
        pen.UnderEaves(house.Side, .8);
        pen.Wall(house.Front, wall);
        pen.Stones(house.Front, Stone, 5, 9, .28);
        pen.UnderEaves(house.Front);
        // The inner posts stand .17 to either side of the door at .51, and the windows sit near
        // the middle of the outer bays.
        foreach (double u in (ReadOnlySpan<double>)[.02, .34, .68, .98]) pen.Beam(house.Front, u, 0, u, 1, 15, Hex(0x8A5A31));
        pen.Door(house.Front, .51, 74, 84, Hex(0x5E8A3A));
        pen.Window(house.Front, .18, .34, 52, 42, flowers: true);
        pen.Window(house.Front, .84, .34, 50, 42, flowers: true);
        pen.Thatch(house.Roof, Hex(0x9DB45A), 4);
        pen.VergeBoards(house, Wood);
        DrawNest(pen, 96, -214);
        pen.At(236, -176, () =>
        {
            // The dark disc is 8 larger in radius than the light one, and that difference is the
            // sign's frame.
            pen.Cel(Blob(0, 0, 38, 38, 3, .02), Hex(0x7B4A26), 5, 6);
            pen.Cel(Blob(0, 0, 30, 30, 4, .02), Hex(0xF0CB7A), 3, 5);
            pen.Thing(Things.Paw, 0, 1, 48);
        });
        DrawKennel(pen, -62, 12);
        pen.Fence(292, 12, 130, .86, 5);
        pen.FootGrass(house, 8);
    }

    static void DrawNest(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        // The egg comes before the nest, whose front then hides its lower end and makes it sit
        // inside.
        pen.Thing(Things.Egg, 0, -48, 128, 6);
        var nest = Smooth((-72, -18), (0, -8), (72, -18), (58, 22), (0, 34), (-58, 22));
        pen.Cel(nest, Hex(0xB98A4A), 5, 8);
        // A twig may start at x = 56 and run 28 further to 84, past the nest's edge at 72, so the
        // clip is needed to cut it off.
        pen.Clip(nest, () =>
        {
            // A new Dice with the same seed is made at each drawing. The twigs take their numbers
            // in sequence, so an added or removed roll shifts those that follow.
            var dice = new Dice(7);
            for (int i = 0; i < 30; i++)
            {
                double twigX = dice.Between(-70, 56);
                double twigY = dice.Between(-16, 28);
                pen.Fill(Brush(4, (twigX, twigY), (twigX + 12, twigY + dice.Swing(6)), (twigX + 28, twigY + dice.Swing(9))), (dice.Chance(.5) ? Hex(0xE0B870) : Hex(0x7A5228)).Fade(.9));
            }
        });
    });

    static void DrawKennel(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        pen.GroundShadow(8, 0, 60, 13);
        pen.Cel(Polygon(3, .8, (-38, 0), (-38, -42), (0, -70, 0, 6), (38, -42), (38, 0)), Hex(0xC98F55), 5, 7);
        // The roof is a bent band: three points along the outside, then three back along the
        // underside. It covers the top of the wall, and the opening with its two eyes follows.
        pen.Cel(Polygon(4, .8, (-50, -38), (0, -82, 0, 5), (50, -38), (38, -30), (0, -64), (-38, -30)), Brick, 4.6, 5);
        pen.Fill(Polygon(5, .5, (-17, 0), (-17, -22, -3), (0, -34, -3, 10), (17, -22), (17, 0)), Hex(0x2A1620));
        foreach (int side in Sides) pen.FillUnlit(Blob(side * 6, -14, 3.4, 4), Hex(0xFFE58A));
    });
}
