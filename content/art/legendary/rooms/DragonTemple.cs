/*
 * Paints a temple room through the drawing steps it overrides from ThemeRoom, and offers four
 * larger set pieces as delegates in Landmarks. Parts are layered by call order, with y negative
 * upwards: things behind come first, and roofs, pots and rims come later to hide the ends of what
 * hangs or stands in them. Lantern and DragonHead are the shared pieces. Lantern hangs under the
 * ceiling and from the building's roofs, while DragonHead serves three dragons and takes a flag
 * that chooses between the sleeping and the waking face.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A temple of lacquer and jade, whose god is asleep on the collection.</summary>
sealed class DragonTemple(Pen pen, int level) : ThemeRoom(pen, level)
{
    static readonly SKColor Lacquer = Hex(0xC03428), Jade = Hex(0x40A880), Paper = Hex(0xF4CC88), Ebony = Hex(0x4A2428), Bamboo = Hex(0x90B848);

    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Ebony.Lighter(.1), Jade.Mix(Slate, .5), Lamplight);
    protected override Action[] Landmarks => [DentedGong, CoiledDragon, TeaShrine, SleepingHatchling];

    /// <summary>Paper screens, and the shadow of what winds along behind them.</summary>
    protected override void Backdrop()
    {
        Pen.GradientDown(Rows(Top, Foot), Paper.Mix(Orange, .6), Paper, Paper.Mix(Orange, .3));
        // Thirteen beads 250 apart cover 3000 units from the left edge. Even ones lie at -460 and
        // odd ones at -200, which makes the body wind up and down.
        Bead[] coils = [.. Enumerable.Range(0, 13).Select(i => new Bead(Left + i * 250, -330 + (i % 2 * 2 - 1) * 130, 70))];
        // Must come after the paper and before the bars. Being translucent and crossed by the
        // bars, it looks like a shadow cast on the screen from behind.
        Fill(Tube(coils), Lacquer.Fade(.28));
        for (int x = Left; x < Right; x += 100) Pen.Box(x - 4, Top, 8, Foot - Top, Ebony);
        for (int y = Top; y < Foot; y += 130) Pen.Box(Left, y, Width, 8, Ebony);
        // Covers the lower part of the screen bars, so the loops above can run down to Foot
        // without stopping at the panelling.
        Fill(Rows(110, Foot), Ebony);
        for (int x = Left; x < Right; x += 200)
        {
            Pen.Cel(Box(x + 14, 150, x + 186, 316), Lacquer.Shade(.5), 0, 9);
            // Eleven points, i from 2 to 12, wind outward round the panel's centre. The radius
            // grows from 9.2 to 55.2 and the angle from 120 to 720, a little over one and a half
            // turns. Panels are 172 high and wide at most, so the spiral keeps clear of their
            // edges.
            Pen.Stroke(Curve(false, [.. Enumerable.Range(2, 11).Select(i => Around(x + 100, 234, i * 4.6, i * 60))]), 7, Gold.Fade(.8));
        }
        // Comes last because the rail, from 96 to 130, hides the seam at 110 between paper and
        // panelling.
        Pen.Cel(Rows(96, 130), Lacquer, 5, 7);
    }

    protected override void Ground() => Tiles(240, 1.19, Jade.Mix(Slate, .45), Jade.Mix(Slate, .6).Shade(.3));

    protected override void Overhead()
    {
        // The shadow, the beam, the roof and the tile ends are all measured from this height. The
        // lanterns are not, so they need moving by hand if it changes.
        const int Eaves = -700;
        Pen.GradientDown(Rows(Eaves, Eaves + 240), Pitch.Fade(.7), Pitch.Fade(0));
        // Outer lanterns are full size at -520, inner ones .7 size at -580. Their cords start 260
        // above the centre before scaling, so at -780 and -762. Both are above the beam and roof
        // drawn next, which hide the ends.
        foreach (int x in (int[])[-1020, -230, 230, 1020]) At(x, Math.Abs(x) > 500 ? -520 : -580, 0, Math.Abs(x) > 500 ? 1 : .7, Lantern);
        Pen.Cel(Rows(Eaves, Eaves + 66), Lacquer, 6, 12);
        Fill(Rows(Top, Eaves), Jade.Shade(1.6));
        // The bound includes Right, so a tile can land on the right edge too.
        for (int x = Left; x <= Right; x += 100)
        {
            // Shrinking x with height leans the tiles towards the centre: one at x = 1000 on the
            // eaves is at 900 higher up and 840 at the top. The round end caps follow, to cover
            // the lower ends.
            Pen.Cel(Strip(52, 66, (x * .84, Top - 10), (x * .9, -860), (x, Eaves)), Jade.Shade(.3), 4, 12);
            Bit(Disc(x, Eaves, 35), Jade);
            Dot(x, Eaves, 14, Gold);
        }
    }

    protected override void Frame(Arch arch)
    {
        // The wide lacquer ring goes down first and the narrow brass one on top, leaving lacquer
        // visible outside it for the studs.
        Part(arch.Ring(72), Lacquer);
        Part(arch.Ring(18), Brass);
        foreach (var (x, y, _, _) in arch.Steps(96, 46)) Bit(Disc(x, y, 10), Brass);
        // The stone feet are centred 42 outside the opening, within the width of the 72 ring, and
        // are drawn later so that they cover its lower ends.
        foreach (int side in Sides) Part(Taper(-84, 42, 4, 52).Moved(side * (arch.Half + 42), 0), Stone);
        At(0, -arch.Height - 50, () =>
        {
            Striped(Poly((-110, -70), (110, -70, 26), (230, -30, -16), (170, 22), (-170, 22, -16), (-230, -30, 26)), Jade, Jade.Darker(.2), 16);
            Part(Box(-126, -88, 126, -62), Brass);
        });
    }

    protected override void WallPiece()
    {
        Plane(Box(-130, -220, 130, 220), Cream, () =>
        {
            Dot(46, -110, 52, Red);
            Fill(Poly((-140, 130), (-50, -70), (0, 30), (50, -20), (140, 130)), Slate);
            Fill(Brush(40, (-140, 110), (0, 124), (140, 100)), Cream);
            // The border follows the same box as the paper and is the last thing inside it, so it
            // covers the edges of the painted hills, which run past the paper to 140.
            Pen.Stroke(Box(-130, -220, 130, 220), 30, Jade);
        });
        // Rods span y from 210 to 238 at either end, so they cover the paper's edge at 220, and
        // they stick out 26 beyond it on both sides.
        foreach (int side in Sides) Part(Box(-156, side * 224 - 14, 156, side * 224 + 14), Ebony.Lighter(.1));
    }

    /// <summary>A priceless vase, glued more than once.</summary>
    protected override void Outdoors() => Countryside(Hex(0x48204C), Hex(0xF89858), Jade.Mix(Slate, .5));

    /// <summary>Two roofs, and the god's head asleep on the upper one.</summary>
    protected override void Building()
    {
        // The upper storey is painted first. The lower roof, from -780 to -640, then hides the
        // foot of the upper walls at -700 and the gap above the lower eaves at -650.
        foreach (var (eaves, foot, half) in new[] { (-900, -700, 280), (-650, 0, 500) })
        {
            Striped(Box(-half, eaves, half, foot), Paper, Ebony.Fade(.25), 12);
            foreach (int side in Sides)
            {
                Part(Box(side * half - 32, eaves, side * half + 32, foot), Lacquer);
                // Hung before the roof is drawn, so that the roof covers the upper part of the
                // cords. An offset of 120 keeps them under the overhang, which reaches 190.
                At(side * (half + 120), eaves + 90, 0, .7, Lantern);
            }
            Striped(Poly((80 - half, eaves - 130), (half - 80, eaves - 130, 40), (half + 190, eaves - 60, -20), (half + 90, eaves + 10), (-half - 90, eaves + 10, -20),
                (-half - 190, eaves - 60, 40)), Jade, Jade.Darker(.2), 22);
        }
        foreach (int side in Sides) Window(side * 376, -230, new(56, 200), Lacquer);
        // The neck stops at (-60, -1040), within the mane of the head placed next, so the joint
        // doesn't show. Head and neck are given the same colour and have to be changed together.
        Part(Tube((-440, -790, 8), (-330, -850, 30), (-250, -1020, 50), (-60, -1040, 60)), Lacquer);
        At(40, -1000, 6, 1, () => DragonHead(Lacquer, sleeps: true));
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 200);
        Part(Taper(-110, 130, 0, 150).Moved(-30, 0), Ebony.Lighter(.1));
        // The vase stands on its own origin, and -108 puts that 2 below the pedestal's top at -110
        // so that no gap appears.
        At(-30, -108, -3, 1, () =>
        {
            Part(Smooth(Sharp(-76, -500), Sharp(76, -500), (48, -420), (140, -290), (116, -120), Sharp(76, 0), Sharp(-76, 0), (-116, -120), (-140, -290),
                (-48, -420)),
                Glossy(White), () =>
                {
                    foreach (int y in (int[])[-480, -380, -50]) Pen.Box(-150, y, 300, 20, Blue);
                    foreach (var (x, y) in new[] { (-70, -270), (50, -290), (-10, -150), (96, -160) }) Fill(Puff(x, y, 36, 36, 1, 6, .46), Blue);
                });
            // The crack follows the blue pattern and the plaster follows the crack, since each has
            // to lie over the one before.
            Line(6, (-20, -400), (10, -330), (-16, -270), (30, -210), (110, -230));
            At(0, -300, -24, 1, () => Bit(Box(-56, -15, 56, 15), Skin));
        });
        // Reuses the floor litter: for 3 the loop there runs from 0 to 4 and leaves five coins
        // beside the pedestal.
        At(130, 24, () => Litter(3));
    }

    protected override void RightGroup()
    {
        Shadow(0, 0, 170);
        // The second value counts joints, not units: a stalk of 7 rises about 590. The lean is
        // taken from the position, -2.5 at x = -50 and 4.5 at x = 90, so the stalks spread
        // outwards.
        foreach (var (x, height) in new[] { (-50, 5), (90, 6), (20, 7) })
        {
            At(x, -120, x * .05, 1, () =>
            {
                // Sections are 86 long but set 84 apart, and the overlap of 2 closes the joints.
                for (int joint = 0; joint < height; joint++) Part(Box(-19, -86 - joint * 84, 19, -joint * 84), Bamboo);
                // Integer division puts the leaves in pairs, one to each side. For a stalk of 5
                // joints the pairs sit at about -420, -311 and -202.
                for (int leaf = 0; leaf < 6; leaf++)
                    At(0, -(height - leaf / 2 * 1.3) * 84, (leaf % 2 * 2 - 1) * Dice.Between(50, 110), 1, () =>
                        Bit(Brush(32, (0, 0), (6, -70), (0, -140)), Green));
            });
        }
        // The pot comes last and hides the stalks' feet, which start at -120 behind its rim at
        // -160.
        Part(Taper(-160, 140, 0, 104, 22).Moved(20, 0), Glossy(Blue.Darker(.2)), () => Pen.Box(-140, -130, 320, 18, Gold));
    }

    protected override void Litter(int number)
    {
        Shadow(0, 0, 44);
        // The bound is inclusive, so there are two to five coins: number 0 gives two and number 3
        // gives five. Coin 0 lies apart at x = 44 and the rest are stacked 11 higher each time.
        // Without Math.Max, coin 0 would sink to y = 7.
        for (int coin = 0; coin <= number % 4 + 1; coin++) Bit(Disc(coin == 0 ? 44 : Dice.Swing(5), -4 - Math.Max(0, coin - 1) * 11, 28, 11), Brass);
    }

    /// <summary>
    /// The origin is the middle of the body, so callers place the centre and not the hook. One cord
    /// runs behind the body from the top down to the tassel, and the body hides its middle.
    /// </summary>
    void Lantern()
    {
        Cord(Ebony, 3, (0, -260), (0, 110));
        Bit(Taper(92, 6, 160, 15), Yellow);
        Bit(Box(-36, -82, 36, 82), Brass);
        Plane(Disc(0, 0, 88, 70), Red, () =>
        {
            Pen.Glow(-8, 0, 100, Yellow);
            foreach (int half in (int[])[26, 62]) Pen.Stroke(Oval(0, 0, half, 72), 4, Lacquer.Fade(.7));
        });
        Lamp(0, 0, 170, Orange);
    }

    /// <summary>Looks at the viewer from the origin.</summary>
    void DragonHead(SKColor scales, bool sleeps)
    {
        // Horns come first and the mane next, so that the mane and the face cover the horns'
        // roots.
        foreach (int side in Sides) Part(Tube((side * 44, -60, 18), (side * 72, -124, 14), (side * 58, -172, 3)), Bone);
        Part(Spiked(0, 0, 148, 11, .72).Moved(0, 0, 0, 1, .8), Orange);
        Part(Disc(0, -10, 96, 84), scales);
        // Asleep, each lid is a line whose middle, at -14, is lower than its ends at -28, which
        // reads as closed. Awake, proper eyes are drawn instead.
        if (sleeps) foreach (int side in Sides) Line(8, (side * 16, -28), (side * 40, -14), (side * 66, -28));
        else Eyes(0, -30, 29, (.6, .1), .36, scales.Darker(.15), 16, Yellow);
        // The snout drawn below reaches down to 72 and hides the top of the mouth and the teeth.
        // What shows under it is 24 deep asleep, to 96, and 40 awake, to 112.
        Mouth(Disc(0, 74, 62, sleeps ? 22 : 38));
        foreach (int side in Sides) Bit(Poly((side * 52, 60), (side * 26, 60), (side * 40, 100)), White);
        Part(Box(-84, 2, 84, 72, 36), scales.Lighter(.2));
        foreach (int side in Sides)
        {
            Pen.Dot(side * 32, 26, 10, 7, Ink);
            Cord(Yellow, 6, (side * 76, 40), (side * 130, 30), (side * 150, 90), (side * 172, 100));
        }
    }

    /// <summary>The last novice rang it with his face.</summary>
    void DentedGong()
    {
        foreach (int side in Sides)
        {
            Part(Box(side * 160 - 19, -720, side * 160 + 19, -20), Lacquer);
            Part(Taper(-60, 24, 0, 30).Moved(side * 156, 0), Ebony.Lighter(.1));
            // The cords end at -560, inside the top of the gong, which is drawn over them. They
            // look tied behind it.
            Cord(Rope, 7, (side * 60, -700), (side * 46, -560));
        }
        Part(Poly((-186, -790, 24), (186, -790), (166, -700, -10), (-166, -700)), Jade);
        Part(Disc(0, -420, 166), Brass);
        Pen.Stroke(Disc(0, -420, 132), 7, DarkGold);
        Fill(Disc(0, -420, 84, 98), DarkGold);
        foreach (int side in Sides)
        {
            // The sharp corner points to the nose and the open ends face outwards, so the eyes
            // look screwed shut.
            Pen.Stroke(Curve(false, (side * 52, -472), Sharp(side * 20, -452), (side * 52, -436)), 8, Wood);
            Fill(Spiked(side * 104, -480 + side * 14, 20, 5, .45), White);
        }
        Pen.Dot(0, -416, 17, 21, Gold);
        Pen.Dot(0, -366, 30, 20, Wood);
        foreach (int side in Sides) At(side * 50, -14, side * 14, 1, () => Part(Disc(0, 0, 44, 20), Rope, () => Line(Red, 8, (-22, 10), (0, -10), (22, 10))));
    }

    void CoiledDragon()
    {
        // These are the far halves of the coils and have to precede the pillar. The near halves
        // come after it, which is what makes the body wrap round.
        for (int coil = 0; coil < 3; coil++) Part(Tube((104, -160 - coil * 170, 40), (-104, -230 - coil * 170, 40)), Jade.Darker(.3));
        Part(Taper(-640, 62, -60, 70), Lacquer);
        Part(Taper(-80, 110, 0, 146), Stone);
        Part(Tube((-104, -70, 30), (-150, -110, 20), (-160, -180, 4)), Jade);
        for (int coil = 0; coil < 3; coil++)
        {
            // Near and far halves must meet at the sides. The first near half ends at y = -160,
            // where the first far half begins; that one ends at -230, and the next near half
            // starts at -236. Steps of 166 and 170 keep later joints within 8 units, hidden by the
            // body's thickness.
            double y = -70 - coil * 166;
            // Spines rise 26 from one to the next to follow the slope of the coil, which is drawn
            // afterwards and covers their bases.
            for (int i = -1; i <= 1; i++) Bit(Poly((i * 60 - 24, y - i * 26 - 56), (i * 60 - 6, y - i * 26 - 106), (i * 60 + 26, y - i * 26 - 66)), Orange);
            Part(Tube((-108, y, 42), (0, y - 24, 48), (108, y - 90, 42)), Jade, () => Line(Cream, 26, (-130, y + 30), (6, y + 14), (140, y - 70)));
        }
        At(0, -640, -6, 1.06, () => DragonHead(Jade, sleeps: false));
    }

    /// <summary>Three roofs, and a teapot who lives on top.</summary>
    void TeaShrine()
    {
        for (int storey = 0; storey < 3; storey++)
        {
            // Half widths are 120, 100 and 80, on floors at 0, -180 and -360. A roof tops out 190
            // above its floor, so the next storey starts 10 below that crest and covers it.
            // Changing the 180 means changing the roof heights too.
            double half = 120 - storey * 20, floor = -storey * 180;
            Part(Box(-half, floor - 150, half, floor), Lacquer);
            Plane(new Arch(32, 88).Outline().Moved(0, floor - 14), Lamplight);
            Striped(Poly((-half * .7, floor - 190), (half * .7, floor - 190, 20), (half + 64, floor - 160, -12), (half + 20, floor - 118),
                (-half - 20, floor - 118, -12),
                (-half - 64, floor - 160, 20)), Jade, Jade.Darker(.2), 14);
            Lamp(0, floor - 50, 90, Lamplight);
        }
        Pen.Cord(Oval(104, -646, 48, 46).Path, 28, 17, White);
        Part(Tube((-80, -610, 30), (-136, -650, 19), (-164, -704, 14)), White);
        Part(Disc(0, -748, 17), Brass);
        // The body covers the inner ends of the handle and the spout, so it follows them. Its
        // lowest point, -546, is 4 below the top of the last roof at -550.
        Part(Disc(0, -642, 112, 96), Glossy(White), () => Pen.Box(-120, -740, 240, 40, Blue));
        Eyes(0, -654, 24, (0, .2), .45, Bone, 22);
        Line(7, (-26, -596), (0, -608), (26, -596));
        // Steam starts 40 above the tip of the spout, and each puff is higher, further right and
        // larger, with widths of 20, 29 and 38.
        for (int puff = 0; puff < 3; puff++) Fill(Puff(-160 + puff * 22, -744 - puff * 36, 20 + puff * 9, 16 + puff * 6, puff), White.Fade(.75));
    }

    void SleepingHatchling()
    {
        Part(Smooth(Sharp(-184, 0), (-130, -220), (0, -380), (130, -220), Sharp(184, 0)), Gold.Darker(.15));
        for (int coin = 0; coin < 70; coin++)
        {
            // Coins are laid from the top down, from 330 to about 13, so lower ones overlap those
            // above. The sideways range widens from about 51 to 171 to follow the slope of the
            // heap drawn before.
            double rise = 330 - coin * 4.6;
            At(Dice.Swing(176 - rise * .38), -rise, Dice.Swing(26), 1, () => Bit(Disc(0, 0, 24, 12), Gold.Lighter(Dice.Between(0, .4))));
        }
        Part(Tube((90, -400, 44), (150, -320, 30), (120, -220, 18), (150, -160, 4)), Red);
        Part(Disc(10, -440, 150, 110), Red);
        foreach (int side in Sides) Part(Disc(side * 76, -350, 44, 28), Red.Lighter(.1));
        // Head and nightcap share one placement, so they tilt together. The cap follows the head
        // in order to sit on it, and the bobble covers the cap's tip.
        At(-6, -500, 9, 1, () =>
        {
            DragonHead(Red, sleeps: true);
            Striped(Tube((0, -96, 54), (20, -170, 36), (90, -200, 20), (126, -150, 8)), White, Blue, 20, 70);
            Part(Puff(128, -134, 24, 24, 2), White);
        });
        // Each letter is 26 further right, 52 higher and 16 larger than the last, with sizes of
        // 56, 72 and 88.
        for (int i = 0; i < 3; i++) Pen.Text("z", -130 + i * 26, -660 - i * 52, 56 + i * 16, White, outline: 5);
    }
}
