/*
 * Paints a round tower under a pointed hat, with a small annex, stars, sparks and a cauldron. The
 * annex is drawn first so that the tower stands in front of it. Tower and hat are each painted by
 * the pen and then rebuilt through Towers as a surface, which tells where door, window and stars
 * belong. Night adds a wide violet glow and changes the annex window, while the sparks glow by day
 * as well.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A crooked tower under a starry hat.</summary>
sealed class MagicShopHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (600, 966, .84);

    public override SKRect Box => new(-134, -468, 310, 39);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(60, 6, 170, 34, .5);
        pen.At(66, 2, () =>
        {
            var annex = new House(31) { Width = 128, Depth = 80, WallHeight = 74, RoofHeight = 84, Flare = .1, Overhang = 14 };
            pen.Wall(annex.Side, Hex(0xCDB8D6));
            pen.GableWall(annex, Hex(0xCDB8D6));
            pen.Wall(annex.Front, Hex(0xD9C6DC));
            pen.UnderEaves(annex.Front);
            pen.Window(annex.Front, .60, .26, 44, 40, lit: pen.Light.IsNight ? Hex(0xB6F06A) : null);
            pen.Shingles(annex.Roof, Hex(0x5C4AA0), 6, 7);
            pen.VergeBoards(annex, Wood, 12);
        });
        pen.Tower(0, 0, 70, 58, 216, Hex(0xC9B4D4), 12, 16);
        // These five measures must equal those given to pen.Tower above, or door and window drift
        // off the painted wall.
        var wall = Towers.Cylinder(70, 58, 216, 12, 16);
        pen.Door(wall, .42, 58, 88, Hex(0x5A3A86));
        pen.Window(wall, .55, .58, 46, 58, lit: Hex(0xA8F07A));
        pen.Cel(Blob(16, -214, 76, 20, 3, .02), Hex(0x7B5230), 5, 6);
        pen.Hat(16, -212, 96, 226, Hex(0x5644A6), 14, 58, 10);
        // The cone takes the hat's 96, 226, 14 and 58 but not its position. That is why 16 and
        // -212 are added again when a star is placed at hat[u, v].
        var hat = Towers.Cone(96, 226, 14, 58);
        foreach (var (u, v, radius) in new[] { (.30, .16, 15), (.62, .24, 18), (.40, .42, 12), (.80, .10, 11), (.55, .60, 9) })
        {
            var place = hat[u, v];
            pen.At(16 + place.X, -212 + place.Y, () => pen.Star(radius, Hex(0xFFE07A), 3));
        }
        pen.At(78, -440, () => pen.FillUnlit(Smooth((0, -24), (18, -10), (16, 14), (-4, 24), (6, 12), (8, -2), (0, -14)), Hex(0xFFE07A)));
        if (pen.Light.IsNight) pen.Glow(30, -300, 230, Hex(0xA77BFF).Fade(.34));
        foreach (var (x, y, radius) in new[] { (-74, -262, 13), (118, -318, 11), (-92, -180, 8), (128, -230, 8), (-40, -380, 9) })
        {
            pen.Spark(x, y, radius, Hex(0xFFF2B0));
            // The halo grows with its spark at three times the radius, so 13 gives 39.
            pen.Glow(x, y, radius * 3, Hex(0xE7B6FF).Fade(.55));
        }
        pen.Thing(Things.Cauldron, -84, -20, 62);
        pen.Thing(Things.Book, 214, -16, 44, -10);
        pen.Bush(176, 8, 60, 5, Hex(0x7A5FB0));
    }
}
