/*
 * Draws the main building of the fortress, which turns from a shed into a castle as the level
 * rises. Draw works out the half width, the height and the top of the building, then hands these
 * to the methods for the single parts. Each part has a level from which it appears, and some
 * replace another: the hall the shed, the right turret the scaffold. Parts are painted back to
 * front, and y is negative above the ground.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>From a shed with ambitions to a castle. Its crown hangs from the crane until the very last level.</summary>
sealed class Keep(Pen pen, int level) : Site(pen, level)
{
    /// <summary>
    /// The first level at which each part shows. From RoyalFrom on nothing is added; the walls,
    /// roofs and hall banners change colour instead.
    /// </summary>
    const int StoneFrom = 4, LeftTowerFrom = 6, SpireFrom = 9, RightTowerFrom = 12, WingsFrom = 15, RoyalFrom = 17;

    SKColor Walls => Level >= RoyalFrom ? Hex(0xEEE4CE) : Sandstone;
    SKColor Roof => Level >= RoyalFrom ? Royal : Brick;

    public override void Draw()
    {
        double half = Grown(84, 128);
        double height = Grown(130, 226);
        // Before there is a spire, the top is simply 36 units above the walls; the crown and the
        // crane take their heights from it either way.
        double top = -height - (Level >= SpireFrom ? Grown(20, 170) : 36);
        bool isCrowned = Level >= Buildings.FortressLevels;
        Shadow(0, Grown(150, 300));
        // The crane reaches to (0, top - 92), just above the crown at top - 62. On the last level
        // it is gone, and the crown sits 10 units lower, larger and tilted the other way.
        if (!isCrowned) Crane(half + 4, -10, top - 138, (0, top - 92));
        if (Level >= WingsFrom) foreach (int side in Sides) Wing(side);
        if (Level >= SpireFrom) Spire(-height, top);
        if (Level >= StoneFrom) Hall(half, height);
        else Shed(half, height);
        if (Level >= LeftTowerFrom) Turret(-half - 26, Grown(150, 276), 3);
        // The scaffold holds the place of the right turret until that is built.
        if (Level >= RightTowerFrom) Turret(half + 26, Grown(90, 236), 8);
        else Scaffold(half - 8, half + 62, 6, Count(1, 5));
        // He stands 66 units up for each storey, with the same Count(1, 5) that the scaffold gets.
        // Change one and he no longer stands on top of it.
        if (Level < RightTowerFrom) (Manikin.Labourer with { Front = (-22, -62), IsShouting = true }).Draw(Pen, half + 34, -66 * Count(1, 5), .72);
        Pen.At(0, isCrowned ? top - 52 : top - 62, isCrowned ? -7 : 9, 1, 1, () => Pen.Thing(Things.Crown, 0, 0, isCrowned ? 170 : Grown(76, 124)));
        Tufts(-half - 60, half + 60);
    }

    void Shed(double half, double height)
    {
        var front = Face(-half, -height, half, 0, 8);
        // Six uneven boards along the roof. At a half width of 84 they run from -92 to about 85,
        // so the row covers the whole front.
        for (int i = 0; i < 6; i++) Block(-half - 8 + i * half * .37, -height - 28, -half + 14 + i * half * .37, -height + 4, Timber.Light(.5));
        Pen.Planks(front, Timber, 8);
        Pen.Beam(front, -.04, .95, 1.04, .97, 14);
        Door(0, 0, 52, 74);
        if (Level >= 2) Banner(-56, -height + 14, 66, Scarlet);
        if (Level >= 3) Banner(56, -height + 14, 66, Scarlet);
        Pen.Torch(-50, -34, .7);
    }

    void Hall(double half, double height)
    {
        var front = Face(-half, -height, half, 0, 8);
        // The cast rounds down: a height of 226 gives 9, one of 150 gives 6.
        Masonry(front, Walls, (int)(height / 24), 8);
        Pen.UnderEaves(front, .86);
        Battlements(-half - 18, half + 18, -height + 6, 6, Walls);
        Door(0, 0, 70, 96, Scarlet.Shade(.4));
        foreach (int side in Sides)
        {
            Banner(side * half * .6, -height + 22, height * .42, Level >= RoyalFrom ? Royal : Scarlet);
            Pen.Torch(side * 66, -44, .7);
        }
        // At a height of 170 the window would be at y -96, right at the top of the door.
        if (height > 170) Window(0, -height + 74, 36, 42);
    }

    void Spire(double foot, double top)
    {
        Pen.Tower(0, foot + 10, 66, 72, foot - top - 14, Walls, 5);
        Pen.Crenels(0, top + 26, 84, 22, Walls, 5);
        if (foot - top > 128) Window(0, top + 112, 28, 40);
    }

    void Turret(double x, double height, int seed)
    {
        // The sign of x mirrors the lean, the hat and the window, so that both turrets tend
        // outwards. It relies on x not being 0.
        Pen.Tower(x, 2, 50, 46, height, Walls, seed, Math.Sign(x) * 5);
        Pen.Hat(x + Math.Sign(x) * 5, 4 - height, 66, 118, Roof, seed, Math.Sign(x) * 12, flag: Gold);
        Window(x + Math.Sign(x) * 3, 84 - height, 22, 34);
        if (height > 210) Window(x, -62, 22, 34);
    }

    void Wing(int side)
    {
        // On the left side far is less than near, -276 against -170. Min and Max put the edges
        // back in order from left to right.
        double near = side * 170, far = side * 276;
        Masonry(Face(Math.Min(near, far), -110, Math.Max(near, far), -8), Walls.Shade(.25), 4, 4);
        Battlements(Math.Min(near, far), Math.Max(near, far), -104, 4, Walls.Shade(.2));
        Pen.Tower(far, -4, 34, 32, 150, Walls, side + 12);
        Pen.Hat(far, -152, 47, 84, Roof, side + 6, side * 8);
        Window(far, -76, 16, 28);
    }
}
