/*
 * Lists the buildings of both worlds and holds the methods that draw their shapes. A Plan pairs a
 * name and picture size with an emblem and one of these methods, so several buildings share a
 * shape and differ by emblem and by their Look. The methods draw around x 0 with the foot near y 0
 * and negative y going up; scaling happens before they are called. Houses go through DrawHouse,
 * while Castle and Ramparts share Front for the wall with the gate. There is no depth sorting, so
 * the order of calls decides what stands in front.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

partial class Buildings
{
    /// <param name="Emblem">Hangs at the house and lies about in the yard.</param>
    internal sealed record Plan(string Name, int Width, int Height, Action<Pen> Emblem, Action<Pen, Look, Plan> Draw)
    {
        /// <summary>How much room it needs at its largest.</summary>
        public (float Width, float Height) Span { get; init; } = (420, 400);
    }

    /// <summary>In the order of the game's numbers.</summary>
    public static readonly Plan[] Fortress =
    [
        new("fortress", 900, 800, Things.Crown, Castle) { Span = (420, 470) }, new("laborersquarters", 477, 394, Things.Hammer, Cottage),
            new("woodcuttershut", 502, 427, Things.Wooden, Cottage),
        new("quarry", 471, 422, Things.StoneBlocks, Mine), new("gemmine", 476, 410, Things.Gem, Mine), new("academy", 553, 596, Things.Book, Hall),
        new("archery", 468, 505, Things.Target, Hall), new("barracks", 573, 426, Things.Swords, Longhouse), new("magestower", 487, 697, Things.Wand, Spire) { Span = (300, 450) },
        new("treasury", 586, 419, Things.CoinPile, Longhouse), new("smithy", 587, 470, Things.Anvil, Forge), new("fortifications", 1045, 836, Things.Shield, Ramparts),
    ];

    /// <summary>
    /// The first entry is also what PlanOf falls back to for an unknown lair name, so keep the
    /// heart at the top. A Span larger than the default makes a shape come out smaller on the same
    /// picture: the heart gets min(947 / 420, 577 / 470), about 1.23.
    /// </summary>
    public static readonly Plan[] Lairs =
    [
        new("heartofdarkness", 947, 577, Things.Heart, Castle) { Span = (420, 470) }, new("underworldgate", 565, 561, Things.HornedSkull, Ramparts),
            new("goldpit", 415, 267, Things.CoinPile, Mine),
        new("soulextractor", 808, 411, Things.Soul, Spire) { Span = (300, 450) }, new("goblinpit", 580, 279, Things.Skull, Mine),
            new("torturechamber", 872, 390, Things.Mask, Hall),
        new("gladiatortrainer", 730, 339, Things.Swords, Longhouse), new("trollblock", 629, 334, Things.Anvil, Longhouse),
            new("timemachine", 564, 353, Things.Clock, Forge), new("keeper", 718, 361, Things.Shield, Hall),
    ];

    static void Cottage(Pen pen, Look look, Plan plan) => DrawHouse(pen, look, plan, new House(31)
    {
        Width = 210, Depth = 110, WallHeight = 96, RoofHeight = 120,
        IsGabled = true
    });

    static void Hall(Pen pen, Look look, Plan plan)
    {
        // The side tower appears from stage 1 and is drawn before the house, which then covers its
        // lower part. The hat sits exactly on its top: at stage 2 the tower is 222 high from -34,
        // so the hat is at -256. Change both expressions together.
        if (look.Stage > 0)
        {
            pen.Tower(128, -34, 40, 38, 190 + look.Stage * 16, look.Stone, 5);
            pen.Hat(128, -224 - look.Stage * 16, 56, 92, look.Roof, 6, 0, 6, look.Trim);
        }
        DrawHouse(pen, look, plan, new House(47) { Width = 200, Depth = 110, WallHeight = 124, RoofHeight = 104, IsGabled = true });
    }

    static void Longhouse(Pen pen, Look look, Plan plan) => DrawHouse(pen, look, plan, new House(53) { Width = 280, Depth = 110, WallHeight = 92, RoofHeight = 96 });

    static void Forge(Pen pen, Look look, Plan plan)
    {
        // Drawn before the house, so the roof hides the foot of the chimney.
        pen.Chimney(92, -176, 46, 104, look.Stone, smoke: look.IsLair ? Hex(0xA070C0) : null);
        DrawHouse(pen, look, plan, new House(59) { Width = 240, Depth = 110, WallHeight = 98, RoofHeight = 104 });
        // Comes last so that the fire's light falls over the finished front.
        pen.Glow(-70, -40, 70, Hex(0xFF8A2A).Fade(.7));
    }

    /// <summary>
    /// House coordinates run from 0 to Width, so the shift brings the front near the middle, 24 to
    /// the left of it. A cottage 210 wide starts at -129.
    /// </summary>
    static void DrawHouse(Pen pen, Look look, Plan plan, House house) => pen.At(-house.Width / 2 - 24, 0, () =>
    {
        pen.Footing(house);
        pen.Wall(house.Side, look.Wall);
        if (house.IsGabled) pen.GableWall(house, look.Wall);
        pen.UnderEaves(house.Side, .8);
        pen.Wall(house.Front, look.Wall);
        // Stage 0 is boarded, later stages get stones, whose last argument climbs from .42 at
        // stage 1 to .86 at stage 3. In a fortress the stages begin at levels 6, 11 and 16, in a
        // lair at 4, 8 and 12.
        if (look.Stage == 0) pen.Planks(house.Front, look.Wall, 9, 4);
        else pen.Stones(house.Front, look.Stone, 6, 10, .2 + look.Stage * .22);
        pen.UnderEaves(house.Front);
        // Beams belong to stages 1 and 2 only; they go on before door and windows, which may cover
        // them.
        if (look.Stage is 1 or 2) foreach (double u in (ReadOnlySpan<double>)[.02, .34, .68, .98]) pen.Beam(house.Front, u, 0, u, 1, 14, look.Trim);
        pen.Door(house.Front, .5, 66, 76, look.Trim.Shade(look.Stage == 3 ? 1.2 : 0));
        pen.Window(house.Front, .17, .36, 44, 40, flowers: look.Stage > 1 && !look.IsLair, lit: look.IsLair ? Hex(0xFF9A4A) : null);
        // The right window is added from level 5, which is still stage 0 in a fortress but stage 1
        // in a lair.
        if (look.Level > 4) pen.Window(house.Front, .84, .36, 44, 40, flowers: look.Stage > 1 && !look.IsLair, lit: look.IsLair ? Hex(0xFF9A4A) : null);
        if (look.Stage == 0) pen.Thatch(house.Roof, look.Roof, 4);
        else pen.Shingles(house.Roof, look.Roof, 5, 11);
        pen.VergeBoards(house, look.Trim);
        // With a gable the sign hangs about a third of the way up it, for a cottage at 96 + 120 *
        // .34 = 136.8. Without one it sits at the eaves, 6 above the wall's top.
        var sign = house.IsGabled ? house[house.Width / 2, house.WallHeight + house.RoofHeight * .34] : house[house.Width / 2, house.WallHeight + 6];
        pen.At(sign.X, sign.Y, () =>
        {
            pen.Cel(Blob(0, 0, 36, 36, 3, .02), look.Trim, 5, 6);
            pen.Cel(Blob(0, 0, 28, 28, 4, .02), Hex(0xF4E2B8), 3, 4);
            pen.Thing(plan.Emblem, 0, 0, 46);
        });
        // Flags start at stage 2, in the roof's colour, and take the trim's colour at stage 3.
        if (look.Stage < 2) return;
        var ridge = house.RoofEdge(1, 1);
        pen.Flag(ridge.X, ridge.Y + 4, look.Stage == 3 ? look.Trim : look.Roof, .9);
    });

    static void Mine(Pen pen, Look look, Plan plan)
    {
        var rock = look.Stone.Shade(.2);
        pen.Cel(Polygon(9, 4, (-196, 0), (-170, -96, 0, 20), (-96, -178, 0, 24), (10, -214, 0, 24), (112, -170, 0, 20), (186, -80, 0, 20), (204, 0)), rock, 7, 16);
        foreach (var (x, y, size) in new[] { (-110, -110, 44), (96, -116, 50), (10, -180, 36) }) pen.Fill(Blob(x, y, size, size * .5, (int)size, .2), rock.Light(.9).Fade(.6));
        // Two emblems at level 1, seven at level 20. Place, size and turn come from the index
        // alone, so those already there stay put as the mine grows. For i = 2 that is x -18, y
        // -144, size 50 and turn 14.
        for (var i = 0; i < 2 + look.Level / 4; i++) pen.Thing(plan.Emblem, -140 + i * 61 % 290, -70 - i * 37 % 90, 34 + i % 3 * 8, i * 17 % 40 - 20);
        // The opening is painted over the emblems and hides whatever part of them reaches into it.
        // Glow, posts and lintel follow on top.
        pen.Cel(Polygon(3, 1, (-74, 0), (-66, -116, -6, 12), (66, -116, -6, 12), (74, 0)), Hex(0x1E1424), 6, 0);
        pen.Glow(0, -30, 66, (look.IsLair ? Hex(0xFF6A3A) : Hex(0xFFC46A)).Fade(.7));
        foreach (int side in Sides) pen.Cel(Polygon(5, 1, (side * 84, 2), (side * 78, -126), (side * 58, -126), (side * 60, 2)), look.Trim, 5, 5);
        pen.Cel(Polygon(6, 1, (-100, -112), (100, -116), (100, -146), (-100, -142)), look.Trim.Light(.4), 6, 6);
        if (look.Stage > 1) pen.Thing(Things.Wagon, 112, -22, 84);
        if (look.Stage > 2) pen.Flag(0, -210, look.Trim);
    }

    static void Spire(Pen pen, Look look, Plan plan)
    {
        // Height follows the level and not the stage, so the spire rises by 3 with every level:
        // 173 at level 1, 230 at level 20.
        double height = 170 + look.Level * 3;
        if (look.Stage > 1)
        {
            pen.Tower(74, -20, 34, 32, height * .6, look.Stone, 8);
            pen.Hat(74, -20 - height * .6, 48, 70, look.Roof, 9, 6, 5);
        }
        pen.Tower(0, 0, 74, 60, height, look.Stage == 0 ? look.Wall : look.Stone, 3, belly: 6);
        // Repeats the measures of the tower above, so that door and window follow its curved wall.
        // A change to radius, height, seed or belly must be made in both lines.
        var face = Towers.Cylinder(74, 60, height, 3, belly: 6);
        pen.Door(face, .46, 50, 66, look.Trim);
        pen.Window(face, .5, .62, 34, 44, lit: look.IsLair ? Hex(0x80F0E0) : Hex(0xC8A0FF));
        pen.Hat(0, -height, 88, 128, look.Roof, 5, 14, 8, look.Stage > 2 ? look.Trim : null);
        pen.Thing(plan.Emblem, 0, -height + 16, 56);
    }

    static void Castle(Pen pen, Look look, Plan plan)
    {
        double height = 120 + look.Stage * 22;
        // Drawn from back to front: rear towers, keep, gate wall, emblem, and last the two corner
        // towers that cover the ends of the wall.
        foreach (int side in Sides)
        {
            pen.Tower(side * 82, -30, 36, 34, height + 40, look.Stone, 4 + side);
            pen.Hat(side * 82, -70 - height, 50, 80, look.Roof, 6 + side, 0, 6, look.Stage > 1 ? look.Trim : null);
        }
        pen.Tower(0, -36, 62, 58, height + 62, look.Stone, 7);
        // Six units below the keep's top at -98 - height, so the battlements overlap the tower and
        // leave no gap.
        pen.Crenels(0, -36 - height - 56, 70, 18, look.Stone, 8, 8);
        if (look.Stage > 0) pen.Hat(0, -height - 112, 44, 84, look.Roof, 9, 0, 6, look.Trim);
        Front(pen, look, 300, 92);
        pen.Thing(plan.Emblem, 0, -124, 54);
        foreach (int side in Sides)
        {
            pen.Tower(side * 150, 6, 36, 36, 116 + look.Stage * 8, look.Stone, 12 + side);
            pen.Crenels(side * 150, -104 - look.Stage * 8, 43, 16, look.Stone, 14 + side, 6);
        }
    }

    /// <summary>A wall with a gate, and towers at its ends.</summary>
    static void Ramparts(Pen pen, Look look, Plan plan)
    {
        double height = 110 + look.Stage * 18;
        // The wall goes first; its ends at 170 disappear behind the towers, which stand at 166
        // with a radius of 40.
        Front(pen, look, 340, height);
        foreach (int side in Sides)
        {
            pen.Tower(side * 166, 8, 40, 38, height + 66, look.Stage == 0 ? look.Wall : look.Stone, 21 + side);
            if (look.Stage > 1) pen.Hat(side * 166, -height - 58, 54, 84, look.Roof, 23 + side, 0, 6, look.Trim);
            else pen.Crenels(side * 166, -height - 52, 46, 17, look.Stone, 25 + side, 6);
        }
        pen.Thing(plan.Emblem, 0, -height - 20, 66);
    }

    static void Front(Pen pen, Look look, double width, double height)
    {
        // u runs from left to right, v from the foot at y 12 up to the top at 12 - height.
        var wall = new Surface((u, v) => new Knot(-width / 2 + u * width, -v * height + 12), 11);
        pen.Wall(wall, look.Stage == 0 ? look.Wall : look.Stone, 5.5, 3);
        if (look.Stage == 0) pen.Planks(wall, look.Wall, 15, 4);
        else pen.Stones(wall, look.Stone, 5, 13, .4);
        for (var i = 0; i < 10; i++)
        {
            // Each merlon takes .56 of its tenth of the wall. It starts at v .96, just under the
            // edge, and ends at 1.17, beyond the wall, so the surface's function must also hold
            // for v above 1. On a wall 300 wide and 92 high it is 16.8 by about 19.
            var merlon = wall.Region((i + .12) / 10, .96, (i + .68) / 10, 1.17, 1, 4);
            pen.Ink(merlon, 4);
            pen.Fill(merlon, (look.Stage == 0 ? look.Wall : look.Stone).Light(.5));
        }
        pen.At(0, 14, () =>
        {
            pen.Cel(Polygon(1, 1, (-52, 2), (-52, -66, -8), (0, -96, -3, 16), (52, -66), (52, 2)), look.Trim, 5, 7);
            pen.Cel(Polygon(3, .8, (-34, 2), (-34, -46, -6), (0, -70, -6, 14), (34, -46), (34, 2)), look.IsLair ? Hex(0x2A1420) : Hex(0x7C4A26), 4, 0);
            for (int bar = -1; bar <= 1; bar++) pen.Stroke(Curve(false, (bar * 16, -58), (bar * 16, 0)), 4, Ink.Fade(.8));
        });
    }
}
