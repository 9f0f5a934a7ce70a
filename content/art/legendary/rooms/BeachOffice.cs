/*
 * Draws one themed room, with the ThemeRoom overrides supplying its sky, walls, furniture, litter
 * and landmarks. Level picks a row of Hours, and that row sets the sky, the sun and the gloom,
 * while a few further tests on Level add clouds or stars. Sheet, PalmLeaf and FilingCabinet are
 * building blocks that several of the scenes place, turn and scale. Within a method the calls run
 * from back to front, and y is negative above the floor. Many details come from Dice, so the same
 * block can look different at each use.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>An office that was told to go on holiday and took everything along. Its floors are one working day, from morning to overtime.</summary>
sealed class BeachOffice(Pen pen, int level) : ThemeRoom(pen, level)
{
    static readonly SKColor Sand = Hex(0xF0D08C), Lagoon = Hex(0x30B8C8), Cabinet = Hex(0x8C9CA4), Frond = Hex(0x48A050), Straw = Hex(0xDDB052);

    /// <summary>
    /// One row per level, read as Level - 1. Level must be 1 to 4, since any other value throws
    /// when the row is read. The four rows go through the day, and Sun is also the place of the
    /// moon in the last one.
    /// </summary>
    static readonly (SKColor High, SKColor Low, SKColor Gloom, Knot Sun)[] Hours =
    [
        (Hex(0x4098E0), Hex(0xFFF0C8), Hex(0xD0D0E8), (-960, -470)),
        (Hex(0x2080E0), Hex(0xB8ECF4), Hex(0xE0E0E8), (0, -720)),
        (Hex(0x7850A8), Hex(0xFFA850), Hex(0xC890A8), (0, -260)),
        (Hex(0x141C50), Hex(0x6860B0), Hex(0x5860B0), (-820, -160)),
    ];

    protected override bool HasSky => true;
    protected override SKColor Gloom => Hours[Level - 1].Gloom;
    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Teal, Sand, Hex(0xFFF0B0));
    /// <summary>
    /// A new array on each read, holding the methods themselves; nothing is painted until one of
    /// them is invoked.
    /// </summary>
    protected override Action[] Landmarks => [WaterCooler, CrabClerk, SandHeadquarters, Supervisor];

    protected override void Backdrop()
    {
        var (high, low, _, sun) = Hours[Level - 1];
        // The sky takes just 35 percent of the low colour by its middle stop, which keeps the
        // bright band near the horizon.
        Pen.GradientDown(Rows(Top, Horizon), high, high.Mix(low, .35), low);
        Pen.Glow(sun.X, sun.Y, 460, Lamplight.Fade(.5));
        // The disc is larger on level 3, where it stands low. The sea is painted later and covers
        // whatever part of it reaches below the horizon.
        Dot(sun.X, sun.Y, Level == 3 ? 230 : 104, Hex(0xFFF4C0));
        if (Level < 3) foreach (var (x, y) in new[] { (-520, -800), (960, -480), (430, -860), (-1000, -220), (60, -330) }) Pen.Cloud(x, y, 420, x);
        if (Level == 4) for (int i = 0; i < 90; i++) Dot(Dice.Swing(Right), Dice.Between(Top, -200), Dice.Between(2, 4), White);
        Pen.GradientDown(Rows(Horizon, Foot), Lagoon.Mix(high, .6), Lagoon.Mix(low, .2), Lagoon.Lighter(.5));
        for (int i = 0; i < 70; i++)
        {
            double y = Dice.Between(Horizon + 8, 200);
            double x = Dice.Swing(Right);
            // Waves grow towards the viewer: half the width is about 26 at 8 below the horizon and
            // 72 at 200 below it.
            double half = 24 + (y - Horizon) * .24;
            Fill(Brush(7, (x - half, y), (x, y - 5), (x + half, y)), White.Fade(.55));
        }
        // Foam, wet sand and dry sand are three full banks, each starting lower than the one
        // before at 222, 246 and 284. Each covers the rest of its predecessor, so just strips of
        // foam and wet sand remain. They are built from x 0 and then moved to the left edge.
        Fill(Ridge(Width, 222, 26, 4, 190, Foot).Moved(Left, 0), White);
        Fill(Ridge(Width, 246, 22, 4, 190, Foot).Moved(Left, 0), Sand.Shade(.35));
        Fill(Ridge(Width, 284, 16, 9, 300, Foot + 4).Moved(Left, 0), Sand);
    }

    protected override void Ground() => Drifts(Sand, Sand.Mix(Orange, .4).Shade(.4));

    /// <summary>The post is hung out to dry.</summary>
    protected override void Overhead()
    {
        Cord(Rope, 6, (Left, -1020), (0, -900), (Right, -1020));
        // The sheets follow the sag of the rope: their centres are at -848 beside the middle and
        // at -878 for i = 4, where the rope is higher. There is no 0 in the list, which leaves the
        // middle free.
        foreach (int i in (int[])[-4, -3, -2, -1, 1, 2, 3, 4]) At(i * 160, -846 - i * i * 2, Dice.Swing(10), 1, Sheet);
        // Four leaves fan out from one point on each side. PalmLeaf grows to the right, so the
        // scale of -side mirrors it on the right and both fans point into the room. The turn takes
        // the sign of the side to match.
        foreach (int side in Sides)
            for (int leaf = 0; leaf < 4; leaf++) Pen.At(side * 1230, -720, side * (leaf * -27 + 14), -side, 1, PalmLeaf);
    }

    protected override void Housing(Arch arch)
    {
        // The eaves are a y above the floor and so negative. The walls are 84 wider than the
        // opening on either side, which leaves room for the frame.
        double half = arch.Half + 84, eaves = -arch.Height - 30;
        Shadow(0, 0, half);
        Striped(Poly((-half + 10, 0), (-half, eaves), (half, eaves), (half - 10, 0)), new Material(White) { IsHatched = false, Shading = .4 },
            Dice.Pick(Teal, Red, Blue), 52);
        for (int layer = 0; layer < 3; layer++)
        {
            // The three layers of thatch shrink to 1, .72 and .44 of the width, and each hem is 56
            // higher. Going upwards, each layer covers the top of the one below. The top edge
            // needs a reach above 80, or its two corners would change places; for the smallest
            // layer that means an arch.Half above about 68.
            double reach = (half + 30) * (1 - layer * .28), hem = eaves + 20 - layer * 56;
            // Forty-one points go from the right end to the left: i = 0 is at reach, 20 at 0 and
            // 40 at -reach. Even ones hang 4 to 22 below the hem and odd ones lie 10 above it,
            // which makes the strands. The query rolls Dice while it is read, so it should be read
            // once, as it is in the outline below.
            var fringe = Enumerable.Range(0, 41).Select(i => Sharp(reach - i * reach / 20, hem + (i % 2 == 0 ? Dice.Between(4, 22) : -10)));
            Part(Smooth([Sharp(80 - reach, hem - 76), Sharp(reach - 80, hem - 76), .. fringe]), Straw.Lighter(layer * .1), () =>
            {
                for (double x = -reach; x < reach; x += 22) Line(Straw.Darker(.25), 4, (x * .86, hem - Dice.Between(30, 66)), (x, hem));
            });
        }
    }

    protected override void Frame(Arch arch)
    {
        Part(arch.Ring(46), Timber, () =>
        {
            // The rope bindings sit 23 in, half of the 46 of the frame, and turn with the arch. At
            // 60 long they reach past both edges of the wood.
            foreach (var (x, y, turn, _) in arch.Steps(84, 23)) At(x, y, turn, 1, () => Pen.Box(-7, -30, 14, 60, Rope));
        });
    }

    /// <summary>The quarter's figures run into the sand.</summary>
    protected override void WallPiece()
    {
        foreach (int side in Sides) Cord(Timber, 14, (side * 90, -160), (side * 150, 580));
        Part(Box(-180, -150, 180, 130), White);
        for (int y = -90; y < 120; y += 56) Line(Glass.Darker(.1), 4, (-160, y), (160, y));
        // The curve leaves the board, whose lower edge is at 130, and ends at 330 inside the
        // arrowhead painted after it. Both come after the board so that nothing cuts the line.
        Cord(Red, 10, (-150, -60), Sharp(-90, -110), Sharp(-30, -10), Sharp(20, -50), Sharp(100, 110), (110, 330));
        Bit(Poly((80, 320), (140, 320), (112, 384)), Red);
    }

    /// <summary>Head office, built of sand, with a parasol on its roof.</summary>
    protected override void Building()
    {
        var wall = Sand.Mix(Orange, .2);
        // The pole precedes the towers, so the middle one hides its foot.
        Cord(White, 12, (0, -900), (30, -1080));
        At(30, -1050, 9, 1, () => Striped(Smooth(Sharp(-230, 0), (-130, -90), (0, -116), (130, -90), Sharp(230, 0)), White, Red, 50));
        // The outer towers come first and the wide middle one stands in front of them.
        foreach (var (x, top, half) in new[] { (-410, -620, 150), (410, -720, 150), (0, -920, 270) })
        {
            // The step is a whole number, so a half of 150 gives 116 * 2 / 3 = 77 and battlements
            // at -116, -39, 38 and 115. The rounding down is what lets the fourth one fit before
            // the loop ends.
            for (int merlon = -half + 34; merlon < half; merlon += (half - 34) * 2 / 3) Part(Box(x + merlon - 30, top - 50, x + merlon + 30, top + 20), wall);
            Part(Taper(top, half, 0, half + 24).Moved(x, 0), wall);
            // Windows stop above -120 to leave the ground floor free. Across, they start 40 from
            // the left edge and step by 78: three for a half of 150, six for 270. About three in
            // ten are lit.
            for (int y = top + 50; y < -120; y += 120)
                for (int pane = 40 - half; pane < half - 80; pane += 78) Plane(Box(x + pane, y, x + pane + 56, y + 76), Dice.Chance(.3) ? Yellow : Lagoon.Darker(.2));
        }
        Housing(Entrance);
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 220);
        Cord(White, 11, (-80, -200), (-30, -600));
        At(-34, -560, 8, 1, () => Striped(Smooth(Sharp(-220, 30), (-140, -70), (0, -110), (140, -70), Sharp(220, 30), (0, 14)), Yellow, Orange, 56));
        Part(Box(-190, -210, -150, 0), Timber);
        Part(Box(30, -210, 180, 0), Timber);
        foreach (int y in (int[])[-186, -96]) Bit(Box(46, y, 164, y + 72), Timber.Lighter(.2));
        foreach (int y in (int[])[-150, -60]) Bit(Disc(105, y, 10), Brass);
        Part(Box(-210, -240, 200, -204), Timber.Lighter(.25));
        // The sheets are 16 thick and 17 apart, starting 2 above the desk top. The fourth and the
        // eighth are pink.
        for (int i = 0; i < 9; i++) Bit(Box(-170, -258 - i * 17, -50, -242 - i * 17, 3).Moved(Dice.Swing(9), 0), i % 4 == 3 ? Pink : White);
        // The straw is put in before the coconut, which hides its lower end.
        Cord(Red, 5, (104, -300), Sharp(120, -370), (152, -380));
        Part(Disc(100, -282, 50, 44), Wood.Lighter(.1), () => Pen.Dot(100, -316, 38, 14, White));
    }

    protected override void RightGroup()
    {
        Shadow(0, 0, 200);
        // The surfboard is painted before the cabinet and so leans behind it. The shirt and tie
        // are drawn inside its outline, and the white box may therefore be wider than the board.
        At(96, 0, 5, 1, () => Part(Smooth(Sharp(0, -640), (72, -440), (76, -200), Sharp(50, 0), Sharp(-50, 0), (-76, -200), (-72, -440)), Glossy(Orange), () =>
        {
            Pen.Box(-80, -470, 160, 470, White);
            Fill(Poly((-16, -470), (16, -470), (10, -440), (28, -250), (0, -214), (-28, -250), (-10, -440)), Blue);
        }));
        At(-60, 10, -5, 1, () => FilingCabinet(3));
        // The swimming ring is a flat disc with a hole, at a height where it rests on the cabinet:
        // three drawers make 3 * 116 + 16 = 364.
        At(-84, -372, -14, 1, () => Striped(new Shape((Disc(0, 0, 124, 48) - Disc(0, -8, 60, 14)).Path, 50), Glossy(Pink), White, 36));
    }

    protected override void Litter(int number)
    {
        // The sheet is turned first and flattened to .42 afterwards, so it lies on the floor at
        // any angle. The other way round, a flattened sheet would stand askew.
        if (number % 2 == 0) Pen.At(0, -10, 0, 1, .42, () => At(0, 0, Dice.Swing(50), 1, Sheet));
        else Striped(Smooth(Sharp(0, 0), (-38, -24), (-22, -52), (22, -52), (38, -24)), Pink.Lighter(.4), Pink, 7);
    }

    /// <summary>
    /// Drawn around its middle, so callers can hang it, lay it down or fly it as a flag. The text
    /// lines end where Dice puts them, between 6 and 30, inside the edge at 44.
    /// </summary>
    void Sheet()
    {
        Plane(Box(-44, -58, 44, 58, 3), White);
        for (int line = 0; line < 4; line++) Line(Slate.Fade(.7), 4, (-28, -34 + line * 20), (Dice.Between(6, 30), -34 + line * 20));
        Pen.Stroke(Oval(20, 36, 14, 14), 4, Red);
    }

    /// <summary>
    /// The stem is at the origin and the leaf points right. The upper edge is smooth, the lower one
    /// goes back to the stem in sharp points.
    /// </summary>
    void PalmLeaf() => Part(Smooth(Sharp(0, 0), (170, -64), (340, -30), Sharp(450, 70), Sharp(350, 40), Sharp(340, 84), Sharp(270, 26), Sharp(246, 78),
        Sharp(180, 20),
        Sharp(146, 66), Sharp(90, 14)), Frond, () => Line(Frond.Lighter(.4), 7, (0, 0), (200, -22), (420, 46)));

    void FilingCabinet(int drawers)
    {
        // Stands on the origin and grows upwards by 116 for each drawer, plus 16 for the top. A
        // drawer front is 100 high, so the same 16 remains between two of them and below the
        // lowest.
        Part(Box(-104, -drawers * 116 - 16, 104, 0), Cabinet);
        for (int i = 1; i <= drawers; i++)
        {
            Bit(Box(-86, -i * 116, 86, 100 - i * 116), Cabinet.Lighter(.2));
            Bit(Box(-28, 18 - i * 116, 28, 42 - i * 116, 3), White);
            Cord(Steel.Colour, 7, (-30, 68 - i * 116), (30, 68 - i * 116));
        }
    }

    void WaterCooler()
    {
        Part(Box(-112, -400, 112, 0, 20), Cream);
        Plane(Box(-72, -330, 72, -170, 14), Slate);
        foreach (int side in Sides) Bit(Box(side * 34 - 15, -326, side * 34 + 15, -276), side < 0 ? Red : Blue);
        Bit(Taper(-236, 26, -174, 18).Moved(34, 0), White);
        // Tank and neck are joined into one vessel, so no line of glass separates them. The neck
        // ends at -398, 2 inside the base.
        Vessel(Box(-160, -790, 160, -440, 70) + Box(-50, -460, 50, -398), Glass, () =>
        {
            // The water is 400 wide and centred by the move of -200, so its ends lie outside the
            // tank of 320 and the surface meets the glass on both sides.
            Fill(Ridge(400, -716, 10, 2, 60, -380).Moved(-200, 0), Lagoon);
            Part(Smooth(Sharp(-126, -570), (-60, -646), Sharp(10, -654), Sharp(50, -736), Sharp(66, -640), Sharp(116, -600), Sharp(156, -660),
                Sharp(150, -530),
                Sharp(112, -564), (10, -506), (-80, -516)), Slate.Lighter(.25), () => Pen.Dot(-30, -506, 120, 54, White));
            Eye(-50, -606, 21, (-.6, .2), .45, Slate, -10);
            Mouth(Smooth(Sharp(-108, -556), Sharp(-20, -566), (-50, -530)), 5);
            Bit(Poly((-8, -530), (14, -530), (22, -470), (4, -450), (-14, -470)), Red);
            foreach (var (x, y) in new[] { (-110, -640), (-96, -680) }) Pen.Stroke(Oval(x, y, 10, 10), 4, White);
        });
    }

    void CrabClerk()
    {
        At(0, 0, 2, 1.1, () => FilingCabinet(4));
        foreach (int side in Sides)
        {
            for (int leg = 0; leg < 3; leg++) Cord(Red, 11, (side * 60, -580), (side * (104 + leg * 20), -586 - leg * 8), (side * (96 + leg * 30), -524));
            Cord(Red, 16, (side * 80, -610), (side * 140, -640), (side * 140, -690));
            Cord(Red, 11, (side * 30, -640), (side * 34, -700));
        }
        // The cabinet of four drawers is 480 high, or 528 at a scale of 1.1, and the lower edge of
        // this disc is at -594 + 66 = -528. A change to the drawers or the scale has to move the
        // crab as well.
        Part(Disc(0, -594, 108, 66), Glossy(Red));
        Eyes(0, -716, 28, (-.5, .5), .5, Red, 12);
        Line(7, (-34, -586), (0, -598), (34, -586));
        Part(Poly((-14, -556), (14, -556), (26, -470), (0, -440), (-26, -470)), Yellow);
        // The stamp comes before the claws, so the left one closes over its handle.
        Cord(Timber, 16, (-140, -720), (-140, -790));
        Part(Box(-184, -820, -96, -780), Wood, () => Pen.Box(-190, -822, 100, 14, Violet));
        foreach (int side in Sides)
            Part(Disc(side * 140, -712, 42, 48) - Poly((side * 140, -712), (side * 140 - 20, -770), (side * 140 + 20, -770)), Glossy(Red));
    }

    void SandHeadquarters()
    {
        Cord(Timber, 6, (0, -660), (0, -830));
        // Turned by 90 and scaled to .8, the sheet is about 93 wide. Centred on x 50 it starts
        // some 4 beside the pole and serves as its flag.
        At(50, -790, 90, .8, Sheet);
        foreach (var (x, half, top) in new[] { (0, 84, -660), (-112, 62, -400), (112, 62, -310) })
        {
            // Three battlements at -.7, 0 and .7 of the half width scale with the tower: 84 puts
            // the outer ones about 59 from the middle.
            for (int i = -1; i <= 1; i++) Part(Box(x + i * half * .7 - half * .22, top - 36, x + i * half * .7 + half * .22, top + 10), Sand.Darker(.06));
            Part(Taper(top, half, 0, half + 10).Moved(x, 0), Sand.Darker(.06));
            for (int y = top + 50; y < -130; y += 76)
                foreach (int side in Sides) Bit(RoundBox(x + side * half * .4 - 14, y, 28, 40, 4), Dice.Chance(.5) ? Lamplight.Lighter(.4) : Wood);
        }
        Plane(new Arch(36, 110).Outline(), Wood);
        // The clock covers the highest pair of windows in the middle tower, which lie at -610.
        Part(Disc(0, -590, 58), White);
        // One curve makes both hands. The sharp corner is the middle of the clock, with the long
        // hand straight up and the short one at five.
        Pen.Stroke(Curve(false, (0, -632), Sharp(0, -590), (16, -562)), 7, Ink);
        At(140, 10, 14, 1, () => Part(Taper(-84, 46, 0, 34), Glossy(Red)));
    }

    /// <summary>He has been watching over the staff for a very long time.</summary>
    void Supervisor()
    {
        // The rungs get 14 shorter on either side per step, which follows the legs as they lean in
        // from 150 to 90. The legs are painted next and cover the ends.
        for (int rung = 0; rung < 3; rung++) Part(Box(-130 + rung * 14, -100 - rung * 100, 130 - rung * 14, -76 - rung * 100), White);
        foreach (int side in Sides) Part(Strip(30, 30, (side * 150, 0), (side * 90, -420)), White);
        Striped(Box(-104, -640, 104, -400, 20), White, Red, 30);
        Part(Box(-130, -420, 130, -386), Red);
        foreach (int side in Sides)
        {
            Cord(Bone, 15, (side * 36, -420), Sharp(side * 56, -370), (side * 44, -270));
            Bit(Disc(side * 54, -258, 34, 14), Yellow);
            // The term with side is 0 on the right, where the hand stays at -490. On the left it
            // is -72, which lifts the hand to -562, up to the mug at -590.
            Cord(Bone, 13, (side * 66, -560), Sharp(side * 126, -490), (side * 136, -490 + (side - 1) * 36));
        }
        // The shirt comes after the limbs and hides the shoulders and hips.
        Part(Taper(-590, 78, -420, 66), Teal, () =>
        {
            foreach (var (x, y) in new[] { (-46, -540), (44, -500), (-30, -456) }) Fill(Puff(x, y, 22, 22, 1, 5, .5), Pink);
        });
        Bit(Poly((-10, -584), (10, -584), (18, -480), (0, -460), (-18, -480)), Red);
        Pen.Thing(Things.Mug, -138, -590, 84);
        Part(Disc(0, -690, 82, 74) + Box(-46, -660, 46, -592, 16), Bone);
        for (int i = -2; i <= 2; i++) Line(4, (i * 16, -626), (i * 16, -598));
        Fill(Poly((-10, -640), (0, -662), (10, -640)), Ink);
        foreach (int side in Sides) Bit(Box(side * 40 - 36, -712, side * 40 + 36, -666, 18), Glossy(Pitch));
        // The hat follows the skull and glasses, and the brim comes last to cover the lower edge
        // of the crown.
        Part(Taper(-810, 54, -740, 70), Rope, () => Pen.Box(-80, -768, 160, 20, Red));
        Part(Disc(0, -740, 136, 17), Rope);
    }
}
