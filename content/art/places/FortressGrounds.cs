/*
 * Paints the fortress hill from the far sky to the bushes at the lower edge, for day and for
 * night. Draw fixes the order: land, terrace, roads and plots first, then water, with stairs and
 * bridges on top and the plants after them. Brink gives the terrace's edge, and the cliff, its
 * grass and the waterfall all take their height from it. The seeds are constants that do not
 * depend on the light, so both versions have the same shapes.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The player's own hill: two terraces with twelve plots, a waterfall and a moat. It is painted by day and by night.</summary>
sealed class FortressGrounds : Place
{
    /// <summary>
    /// FallX moves the waterfall, the brook, the spring and the small bridge together. The gap left
    /// for the brook among the flowers is written out in DrawGrowth and must be moved by hand.
    /// </summary>
    const double Width = 2280, Height = 1330, Horizon = 440, FallX = 1790, CliffHeight = 128;

    static readonly SKColor Crag = Hex(0xB49A7C), Turf = Hex(0x9CC053), Earth = Hex(0xCDAE74), Water = Hex(0x6CC4D4), Foam = Hex(0xF0FCFA);
    static readonly SKColor Steps = Hex(0xDCCCA8), Deck = Hex(0xB07A45), Thicket = Hex(0x3C7448), FarStone = Hex(0xD8D8D4);

    /// <summary>The middle of each building's foot and half the width of its plot; the screen's holders stand at the same places.</summary>
    static readonly (double X, double Y, double Half)[] Plots =
    [
        (1140, 566, 250), (430, 1236, 150), (180, 976, 150), (210, 626, 150), (2080, 630, 150), (606, 590, 140),
        (2040, 984, 150), (1500, 912, 170), (1640, 588, 100), (940, 900, 150), (570, 922, 140),
    ];

    public override IEnumerable<string> Names => ["fortress", "fortress/night"];

    public override SKSizeI Size => new((int)Width, (int)Height);

    public override void Draw(Pen pen, string name)
    {
        // This has to come first: the neighbour's windows and the last wash ask the pen whether it
        // is night.
        if (name.EndsWith("night")) pen.Light = LightTable.Night;
        DrawDistance(pen);
        pen.Meadow(RoundBox(0, 660, Width, Height - 660, 0), 4, Hex(0x86AC48), Hex(0x92B84C), Hex(0x5F9640), 150);
        DrawTerrace(pen);
        DrawRoads(pen);
        foreach (var (x, y, half) in Plots) DrawPlot(pen, x, y, half);
        DrawWaters(pen);
        DrawStairs(pen);
        DrawBridges(pen);
        DrawGrowth(pen);
        // A last wash over everything, warm at the upper left and cool at the lower right. By
        // night the warm end fades to nothing and only the cool one remains.
        pen.Gradient(RoundBox(0, 0, Width, Height, 0), SKPoint.Empty, new Knot(Width * .8, Height * 1.3), Warm.Fade(pen.Light.IsNight ? 0 : .14),
            Warm.Fade(0), Cool.Fade(.22));
    }

    /// <summary>Where the upper terrace breaks off: it is highest under the keep.</summary>
    static double Brink(double x) => 618 + 74 * Math.Pow(Math.Abs(x - Width / 2) / (Width / 2), 1.4) + 9 * Dice.Noise(3, x / 110);

    static void DrawDistance(Pen pen)
    {
        pen.Heaven(Width, 720, Horizon);
        foreach (var (x, y, width) in new[] { (330, 230, 340), (860, 150, 220), (1450, 230, 260), (1990, 230, 340) }) pen.Cloud(x, y, width, x);
        foreach (var (x, width, height) in new[] { (480, 620, 200), (60, 760, 270), (1400, 640, 170), (1840, 700, 230), (2260, 720, 290) })
            pen.Mountain(x, Horizon + 40, width, height, x);
        pen.Hill(Ridge(Width, Horizon + 22, 36, 14, 480, 760), Hex(0x8FB56C), .46);
        DrawNeighbour(pen, 1850, Horizon + 4);
        // Roll gets the same seed and wavelength as the ridge above, 14 and 480, so the trees
        // follow that hill's line a little below its crest. The next pair does so with 21 and 400.
        // Change them in both places.
        pen.Woods(-20, Width, x => Horizon + 56 - 30 * Roll(14, x, 480), 24, 5, .42, .3);
        pen.Hill(Ridge(Width, Horizon + 92, 26, 21, 400, 760), Hex(0x76A458), .3);
        pen.Woods(-20, Width, x => Horizon + 118 - 26 * Roll(21, x, 400), 44, 9, .2, .1);
    }

    /// <summary>Somebody else's fortress, just far enough away to be envied.</summary>
    static void DrawNeighbour(Pen pen, double x, double foot)
    {
        pen.Hill(Blob(x, foot + 40, 130, 64), Leaf, .36);
        pen.Box(x - 36, foot - 50, 72, 32, FarStone);
        // The height cancels out in the lower edge, so all three towers end at foot - 18, level
        // with the wall between them.
        foreach (var (shift, height) in new[] { (-38, 64), (0, 88), (38, 58) })
        {
            pen.Box(x + shift - 10, foot - height, 20, height - 18, FarStone.Light(.4));
            pen.Fill(Polygon(1, 0, (x + shift - 15, foot - height), (x + shift, foot - height - 32), (x + shift + 15, foot - height)), pen.Haze(Brick, .45));
            if (pen.Light.IsNight) pen.FillUnlit(Oval(x + shift, foot - height + 14, 3, 5), Gold);
        }
    }

    static void DrawTerrace(Pen pen)
    {
        // The points run from right to left, x 2340 to -60, because they close the outline of the
        // top, whose back edge runs from left to right. Without noise the brink lies at 618 in the
        // middle and 692 at both edges.
        Knot[] brink = [.. Enumerable.Range(0, 41).Select(i => Width + 60 - i * 60).Select(x => new Knot(x, Brink(x)))];
        pen.Blur(Strip(70, 70, [.. brink.Select(knot => knot + new Knot(14, CliffHeight))]), Cool.Fade(.4), 16);
        // A dark band behind the crags, so that a gap between two of them shows shadowed rock and
        // not meadow.
        pen.Fill(Strip(CliffHeight, CliffHeight, [.. brink.Select(knot => knot + new Knot(0, CliffHeight * .4))]), Crag.Shade(1.8));
        var dice = new Dice(12);
        // DrawCrag throws the same dice as this loop and the tufts below, so a throw more or less
        // in there moves all crags and tufts that follow.
        for (double x = Width + 20; x > -60; x -= dice.Between(58, 104)) DrawCrag(pen, x, Brink(x), dice);
        var top = Smooth([Sharp(-60, 560), (300, 548), (700, 512), (1140, 470), (1580, 508), (1980, 556), Sharp(Width + 60, 570), .. brink]);
        // The shadow of the overhanging turf. The clip keeps it to a strip along the brink, and
        // the top itself then covers the part that falls on the grass.
        pen.At(4, 16, () => pen.Clip(Strip(60, 60, brink), () => pen.Fill(top, Cool.Fade(.3))));
        pen.Ink(top, 3.4, Thicket.Shade(1.6));
        pen.Meadow(top, 7, Hex(0xC6D468), Hex(0xACC858), Turf, 50);
        for (double x = 10; x < Width; x += dice.Between(50, 130))
            pen.Fill(Puff(x, Brink(x) + 2, dice.Between(24, 46), dice.Between(11, 19), (int)x, 8, .7), Turf.Shade(dice.Between(0, .4)));
    }

    static void DrawCrag(Pen pen, double x, double top, Dice dice)
    {
        double half = dice.Between(44, 62), foot = top + CliffHeight + dice.Swing(16), ledge = top + dice.Between(40, 80);
        var colour = Crag.Shade(dice.Between(0, .6));
        pen.Cel(Polygon((int)x, 3, (x - half, top - 6), (x + half, top - 6), (x + half + 4, ledge), (x + half - 8, foot, -4, 14), (x - half + 4, foot, 0, 14),
            (x - half - 6, ledge + 12)), colour, 3.6, 15);
        pen.Line(colour.Shade(1.8), 3.4, (x - half + 6, ledge + 10), (x - 10, ledge + 2), (x + 12, ledge + 10));
        // The creeper hangs in five tufts, 14 apart, that swing 9 to the side in turn and shrink
        // from 22 to 8.4.
        if (dice.Chance(.3)) for (var leaf = 0; leaf < 5; leaf++) pen.Fill(Puff(x + leaf % 2 * 9, top + 14 + leaf * 14, 22 - leaf * 3.4, 12, leaf, 6,
            .6), Thicket);
        if (dice.Chance(.45)) pen.Bush(x, foot + 12, dice.Between(50, 84), (int)x);
        else pen.GrassTuft(x, foot + 8, 20, (int)x, Turf);
    }

    static void DrawRoads(Pen pen)
    {
        var lane = Track(3, 5, (-40, 1076, 90), (400, 1030, 100), (800, 990, 100), (1200, 980, 110), (1600, 1000, 100), (2000, 1046, 80), (2320, 1046, 80));
        var drive = Track(5, 5, (1140, 1290, 190), (1150, 1120, 170), (1204, 960, 140), (1196, 830, 120), (1190, 730, 110));
        // The three tracks are joined before paving, so the crossings are laid once and show no
        // edges. The scale grows towards the viewer, from about .78 at y 730 to 1 at 1290.
        pen.Paving(lane + drive + Track(6, 4, (210, 1060, 70), (200, 1160, 80), (340, 1240, 84)), 5, y => .5 + y / 2600, .5);
    }

    static void DrawPlot(Pen pen, double x, double y, double half)
    {
        // A half width of 150 gives an oval reaching 162 to the sides and 37.5 up and down.
        var plot = Blob(x, y - 8, half * 1.08, half * .25, (int)x, .07, 14);
        pen.Stroke(plot, 12, Earth.Mix(Turf, .55).Fade(.7));
        pen.GradientDown(plot, Earth.Shade(.3), Earth.Light(.4));
        // The pebbles stay on the earth: swings of 1 both ways reach only .93 of the way to the
        // oval's edge.
        for (var i = 0; i < 10; i++) pen.Dot(x + Dice.SwingAt((int)x, i) * half * .8, y - 8 + Dice.SwingAt((int)y, i) * half * .14, 8, 3, Earth.Shade(.8));
    }

    static void DrawWaters(Pen pen)
    {
        double top = Brink(FallX), foot = top + CliffHeight + 14;
        // The brook starts at the foot of the fall and runs into the moat. Both are painted as one
        // river together with the pool, so no bank cuts across where they meet.
        var brook = Track(2, 4, (FallX, foot, 110), (FallX + 6, 900, 70), (FallX - 16, 1040, 84), (FallX - 44, 1170, 100), (FallX - 100, 1330, 130));
        var moat = Track(4, 6, (-80, 1370, 150), (500, 1322, 170), (1140, 1326, 170), (1660, 1330, 170), (1900, 1420, 170));
        pen.River(brook + moat + Blob(FallX, foot + 8, 92, 32), 3);
        var fall = Smooth(Sharp(FallX + 16, top - 112), Sharp(FallX + 44, top - 110), (FallX + 22, top - 56), (FallX + 38, top), Sharp(FallX + 46, foot),
            Sharp(FallX - 46, foot), (FallX - 38, top), (FallX - 22, top - 62));
        pen.Ink(fall, 3, Sea.Shade());
        pen.GradientDown(fall, Water.Light(), Water, Foam, Water, Water.Light());
        for (int i = -2; i <= 2; i++)
            pen.Fill(Brush(7, (FallX + i * 13, top - i % 2 * 14), (FallX + i * 15, top + 60), (FallX + i * 17, foot)), Foam.Fade(.8));
        // The foam covers the seam between the fall and the pool.
        pen.Cel(Puff(FallX, foot, 66, 20, 5, 11, .7), Foam, 0, 5);
        DrawSpring(pen, FallX + 32, top - 96);
        DrawShark(pen, 760, 1310);
    }

    /// <summary>The spring has a tap, which somebody has left on.</summary>
    static void DrawSpring(Pen pen, double x, double y)
    {
        pen.Rock(x + 56, y + 6, 116, 4, Crag);
        // The stream ends inside the top of the fall, and the pipe painted next covers where it
        // begins.
        pen.Fill(Strip(14, 30, (x, y - 40), (x - 2, y)), Water.Light());
        pen.Cord(22, 14, DarkGold.Light(), (x + 50, y - 46), (x + 12, y - 56), (x, y - 36));
        pen.Cord(11, 5, DarkGold.Light(), (x + 22, y - 60), (x + 22, y - 76));
        pen.Cord(13, 7, Brick, (x + 8, y - 78), (x + 36, y - 78));
        pen.Cel(Puff(x - 4, y - 6, 28, 10, 2, 8, .7), Foam, 0, 3);
        pen.Rock(x - 44, y + 6, 44, 7, Crag);
    }

    /// <summary>The terror of the moat: a duck with a fin strapped on.</summary>
    static void DrawShark(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        pen.Stroke(Oval(2, 4, 46, 9), 3, Foam.Fade(.7));
        // The fin precedes the body, which hides its base, and the strap follows so that it runs
        // over the body.
        pen.Cel(Smooth(Sharp(-6, -14), (4, -42), Sharp(28, -58), (22, -34), Sharp(26, -12)), Slate.Light(.6), 3.4, 4);
        pen.Cel(Smooth((-26, -8), (0, -18), Sharp(38, -20), (26, 3), (-14, 5)), Gold, 3.4, 4);
        pen.Line(Wood, 5, (8, -16), (10, -6), (8, 3));
        pen.Cel(Oval(-38, -22, 10, 4.5), Hex(0xF0782A), 2.6, 0);
        pen.Cel(Oval(-22, -26, 13, 13), Gold, 3.2, 3);
        pen.Dot(-26, -29, 2.6, 3, Ink);
    });

    static void DrawStairs(Pen pen)
    {
        const int Count = 8;
        // Painted from the bottom step up, because a step is 22 high but only 20 lower than the
        // one above, which must cover its upper edge. The steps drift from x 1146 to 1191.5 to
        // meet the drive.
        for (var i = Count - 1; i >= 0; i--)
        {
            double x = 1146 + i * 6.5, y = 600 + i * 20, half = 58 + i * 3;
            pen.Cel(Polygon(i, 1.4, (x - half, y), (x + half, y), (x + half + 2, y + 22), (x - half - 2, y + 22)), Steps, 3.2, 7);
        }
    }

    static void DrawBridges(Pen pen)
    {
        // Here u leads across the moat towards the viewer and the bridge widens from 130 to 186.
        pen.Planks(new Surface((u, v) => new Knot(1140 + (v - .5) * (130 + u * 56), 1236 + u * 104), 3), Deck, 6);
        // Here u runs across the brook. The term 56 * u * (1 - u) lifts the middle by 14 and is
        // zero at both ends, and u * 8 sets the right bank 8 lower.
        pen.Planks(new Surface((u, v) => new Knot(FallX - 86 + u * 144, 1046 - v * 58 - 56 * u * (1 - u) + u * 8), 5), Deck, 8);
        pen.Cord(12, 6, Deck, (FallX - 86, 1044), (FallX - 84, 1012), (FallX - 14, 998), (FallX + 56, 1020), (FallX + 58, 1052));
    }

    static void DrawGrowth(Pen pen)
    {
        var dice = new Dice(5);
        for (var i = 0; i < 90; i++)
        {
            double x = dice.Between(0, Width), y = dice.Between(1076, 1200);
            // Keeps the side road, the drive and the brook free. The place is thrown before this
            // test, so changing a gap leaves the other plants where they are.
            if (x is > 140 and < 270 or > 1030 and < 1260 or > 1660 and < 1830) continue;
            if (i % 2 == 0) pen.Flower(x, y, 8, i / 2);
            else pen.GrassTuft(x, y, 17, i, Turf);
        }
        foreach (var (x, y, size) in new[] { (30, 600, 1.1), (416, 566, .7), (2262, 620, 1.05), (10, 900, 1.15), (376, 856, .8) })
            pen.Pine(x, y, size, x);
        foreach (var (x, y, size) in new[] { (1500, 540, .56), (2256, 900, .9), (756, 826, .6) }) pen.Tree(x, y, size, x);
        foreach (var (x, y, width) in new[] { (636, 1206, 104), (1650, 1204, 104), (1880, 850, 54) }) pen.Rock(x, y, width, x, Crag);
        foreach (var (x, y) in new[] { (820, 1066), (1276, 850), (1866, 1100) }) pen.StreetLamp(x, y, .72);
        pen.Pine(22, 1300, 1.7, 8, Thicket);
        // The feet lie 34 below the picture, so the lower edge cuts these bushes off and they
        // frame the view.
        foreach (var (x, width) in new[] { (70, 250), (260, 150), (2240, 260), (2020, 190) }) pen.Bush(x, Height + 34, width, x, Thicket, berries: true);
    }
}
