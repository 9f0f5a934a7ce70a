/*
 * Paints the earth pets' habitat from back to front: air, distant trees, meadow, the hollow trunk,
 * leaves, and then what stands or grows in the foreground. Habitat's public Draw looks at the clip
 * and calls the Draw here, with isWide set when more than the picture and half its margin is
 * wanted. The wide parts are slipped in between the others at their proper depth, so they can't be
 * gathered at the end. DrawTrunk paints the hollow and has DrawGlade fill it through a clip.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The hollow of an enormous tree, full of sunlight, and the carrot that won every prize.</summary>
sealed class EarthHabitat() : Habitat("earth")
{
    static readonly SKColor Bark = Hex(0x8A5632), Forest = Hex(0x2E6A54), Mist = Hex(0xB8DC9A), Carrot = Hex(0xF0822E);

    protected override void Draw(Pen pen, bool isWide)
    {
        Air(pen, Forest, Mist, Mist);
        // Later trees are nearer: girth grows from 36 to 99, and the share of Forest in the colour
        // from .2 to about .66, so thick dark trunks cover thin pale ones.
        for (int i = 0; i < 22; i++)
        {
            double x = Dice.At(2, i) * Width;
            double girth = 36 + i * 3;
            pen.Fill(Strip(girth * 1.4, girth, (x, 1040), (x + 14, 500), (x - 10, -20)), Mist.Mix(Forest, .2 + i * .022));
        }
        if (isWide)
        {
            for (int i = 0; i < 12; i++)
            {
                // Even trees go left and odd ones right, moving outwards: -60, 2620, -132, 2692
                // and so on. The last, at 2980, is still within the margin, which ends at 3040.
                double x = i % 2 == 0 ? -60 - i * 36 : Width + 24 + i * 36;
                pen.Fill(Strip(70 + i * 4, 50 + i * 3, (x, 1040), (x + 14, 500), (x - 10, -20)), Mist.Mix(Forest, .2 + i * .04));
            }
            // Takes the same height, roll, number and length as the meadow's ridge below, so that
            // the two skylines meet at the picture's edges. The meadow then covers its middle.
            LandBeyond(pen, 1000, 26, 5, 500, Mist.Shade(.2), Leaf.Light(.4), Forest);
        }
        pen.Meadow(Ridge(Width, 1000, 26, 5, 500, Height + 20), 6, Mist.Shade(.2), Leaf.Light(.4), Forest, 80);
        // Moved up by 100: a y of 1150 in DrawTrunk is 1050 in the picture.
        pen.At(0, -100, () => DrawTrunk(pen));
        if (isWide) DrawWood(pen);
        // The distance from 4.5 makes the leaves hang lower towards the sides, in an arch: 117 at
        // the left end, but 33 for the fifth crown.
        for (int i = 0; i < 10; i++) pen.Crown(i * 284, 20 + Math.Abs(i - 4.5) * 26 + i % 2 * 30, 240, 150, Leaf.Shade(i % 3 * .4), i, 6);
        pen.Shaft(300, -100, .75, 1.15, 1600, Warm, .26, 200);
        // The carrot and the toadstools have their feet between 1070 and 1104, above the 1110
        // where a fighter stands, so they remain behind him.
        DrawCarrot(pen, 1880, 1096);
        foreach (var (x, y, size) in new[] { (640, 1092, 1.5), (470, 1104, 1.0), (2300, 1098, 1.8), (190, 1070, 1.3) }) Toadstool(pen, x, y, size, Brick);
        for (int i = 0; i < 36; i++) pen.Flower(Dice.At(8, i) * Width, 1240 + Dice.At(9, i) * 180, 17, i);
        // Only near the sides, which keeps the middle free for the pet.
        foreach (int x in (ReadOnlySpan<int>)[90, 400, 2180, 2480]) pen.Bush(x, Height + 50, 400, x, Forest.Light(.4), berries: true);
        Motes(pen, 40, 5, Warm, isWide);
    }

    /// <summary>More leaves above and at the sides, and more bushes below.</summary>
    static void DrawWood(Pen pen)
    {
        pen.Box(-Beyond, -Beyond, Width + Beyond * 2, Beyond, Leaf.Shade(1.2));
        // The 2 is added before the remainder because i starts at -2, and a negative number has a
        // negative remainder in C#. The shades thus repeat evenly as .3, .6, .9.
        for (int row = 0; row < 3; row++)
            for (int i = -2; i < 13; i++) pen.Crown(i * 260 + row * 90, -430 + row * 150, 240, 150, Leaf.Shade(.3 + (i + 2) % 3 * .3), i + row * 20, 6);
        // Here the negative remainder does occur: -200 % 3 is -2, which puts that crown at 90,
        // while 2770 gives 150.
        foreach (int x in (ReadOnlySpan<int>)[-420, -200, 2770, 3010]) pen.Crown(x, 130 + x % 3 * 20, 240, 150, Leaf.Shade(.3), x, 6);
        for (int i = 0; i < 40; i++) pen.Flower(Dice.At(10, i) * Width, 1480 + Dice.At(11, i) * 400, 20, i);
        foreach (var (x, y) in new[] { (-300, 1490), (2850, 1500), (180, 1800), (2380, 1790), (760, 1960), (1760, 1960) })
            pen.Bush(x, y, 400, x, Forest.Light(.4), berries: true);
    }

    static void DrawTrunk(Pen pen)
    {
        pen.GroundShadow(Middle + 40, 1150, 1100, 120, .8);
        var trunk = Smooth(Sharp(800, -40), Sharp(1760, -40), (1770, 500), (1860, 920), (2040, 1080), Sharp(2220, 1150), (1900, 1160), Sharp(1640, 1130),
            Sharp(920, 1130), (660, 1160), Sharp(340, 1150), (520, 1070), (700, 900), (790, 500));
        pen.Cel(trunk, Bark, 8, 40);
        // Coordinates in here are distances from the middle. The halves are mirrored, but side
        // also goes into the dice and the root's tip, so they are not exact copies.
        BothSides(pen, side =>
        {
            for (int i = 0; i < 16; i++)
            {
                double y = 140 + i * 52;
                // The streaks move outwards as they go down, from 200 to 450 at the top to between
                // 455 and 630 at the bottom, as the trunk widens. Those that fall on the hollow
                // are covered by it later.
                double x = 200 + i * 17 + Dice.At(side, i) * (250 - i * 5);
                pen.Fill(Brush(15, (x, y), (x + 4 + i, y + 80), (x + i * 3.4, y + 170)), (i % 3 == 0 ? Bark.Light(1.2) : Bark.Shade(1.7)).Fade(.7));
            }
            pen.Cel(Tube((480, 900, 50), (580, 1060, 56), (760, 1150, 34), (900, 1210 + side * 20, 8)), Bark, 6);
        });
        var hollow = Smooth(Sharp(890, 1134), (880, 820), (960, 560), (1100, 400), (1320, 330), (1520, 450), (1600, 660), (1680, 850),
            Sharp(1670, 1134), (Middle, 1150));
        // Rim and outline come first, and the gradient covers their inner halves. The tuft of
        // leaves goes on last, over the hollow's lower edge.
        pen.Stroke(hollow, 60, Bark.Light(.7));
        pen.Ink(hollow, 6);
        pen.GradientDown(hollow, DarkGold, Gold.Light(1.4), Cream, Warm);
        pen.Clip(hollow, () => DrawGlade(pen));
        pen.Band(hollow, 16, 44, Bark.Shade().Fade(.5));
        pen.Cel(Puff(Middle, 1160, 520, 76, 4, 22, .7), Leaf.Light(.7), 4, 14);
        for (int i = 0; i < 3; i++) pen.Cel(Oval(790 - i * 14, 500 + i * 70, 74 - i * 14, 20), Carrot.Light(), 5);
    }

    /// <summary>What lies in the sun behind the hollow.</summary>
    static void DrawGlade(Pen pen)
    {
        for (int i = 0; i < 7; i++)
        {
            double x = 930 + i * 120 + Dice.SwingAt(4, i) * 30;
            // Trunk and crown are joined before the fill; filled separately, this translucent
            // colour would be darker where they overlap. The middle tree is faintest at .16, the
            // outer ones reach .4.
            var far = DarkGold.Mix(Leaf, .4).Fade(.16 + .08 * Math.Abs(i - 3));
            pen.Fill(Strip(34, 18, (x, 1040), (x + 8, 760), (x - 8, 420)) + Puff(x, 420 + Math.Abs(i - 3) * 60, 130, 90, i), far);
        }
        pen.GradientDown(Ridge(Width, 1000, 24, 3, 300, 1200), Mist.Light(), Mist);
        // The second number is the y where a vine ends, not its length from the top. y % 68 / 34
        // alternates between 0 and 1, so the leaves switch between x and x + 18.
        foreach (var (x, length) in new[] { (1090, 590), (1160, 480), (1480, 600) })
            for (int y = 340; y < length; y += 34) pen.Cel(Oval(x + y % 68 / 34 * 18, y, 17, 21), Leaf, 3, 4);
    }

    static void DrawCarrot(Pen pen, double x, double foot) => pen.At(x, foot, 8, 1, 1, () =>
    {
        // Squaring i lowers the outer leaves on both sides: their tips are at -366, the middle
        // one's at -430. The carrot follows, and hides where they start.
        for (int i = -2; i <= 2; i++) pen.Cel(Tube((0, -230, 10), (i * 30, -330, 24), (i * 74, -430 + i * i * 16, 5)), Leaf.Light(.5 + i * .2), 5);
        pen.Cel(Smooth(Sharp(-70, 0), (-104, -150), (-70, -238), (70, -238), (104, -150), Sharp(70, 0)), Carrot, 6);
        foreach (int y in (ReadOnlySpan<int>)[-190, -120, -56]) pen.Line(Carrot.Shade(1.4), 7, (-84, y), (-50, y + 8), (-10, y + 8));
        pen.Thing(Things.Medal, 36, -130, 110);
        pen.Cel(Puff(0, 6, 130, 30, 2, 11, .7), Wood, 5, 8);
    });
}
