/*
 * Paints eight large figures as layered shapes, from what is farthest back to what is nearest, so
 * the order of the calls decides what hides what. Things held in a hand come before the arm when
 * the fist should close over them, and after it when they should cover the hand. Arm serves four
 * of the figures and mirrors a hand position that is given for the right side; the others build
 * their limbs from tubes. Feet, fangs and maws come from MonsterCraft. Some small details take
 * their place or colour from Dice.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The last boss of each theme, who owns the place. They stand on the origin, about 750 high.</summary>
sealed class Proprietors(Pen pen) : MonsterCraft(pen)
{
    static readonly SKColor Chocolate = Hex(0x74402A), Wafer = Hex(0xDCA458), Olive = Hex(0x748448), Fur = Hex(0xE4EEFC), Squid = Hex(0xA060B0), Jade = Hex(0x40A880);

    /// <summary>Of the sweet shop: a cream cake who has begun to eat back.</summary>
    public void Confectioner()
    {
        foreach (int side in Sides) Claw(side * 110, 0, Chocolate);
        // The stick passes behind the left hand, which Arm puts at -300, -330 two statements
        // later.
        Cord(Cream, 16, (-300, -130), (-320, -560));
        Striped(Disc(-324, -620, 96), Glossy(White), Red, 22, 40);
        // The hand is given with a positive x for both sides, because Arm applies the side itself.
        // The left hand sits lower, at the stick.
        foreach (int side in Sides) Arm(side, (300, side < 0 ? -330 : -420), Chocolate);
        Striped(Taper(-290, 230, -70, 170), Wafer, Wafer.Darker(.2), 20);
        Part(Disc(0, -370, 260, 150), Glossy(Pink));
        Part(Disc(0, -530, 190, 90), Glossy(White));
        Part(Smooth((-120, -590), (-40, -670), Sharp(50, -730), (60, -660), (124, -590), (0, -560)), Glossy(Teal.Lighter(.45)));
        Cord(Green, 6, (60, -760), (80, -820), (120, -836));
        Part(Disc(54, -744, 44), Glossy(Red));
        // The nine sprinkles keep an even pitch of 38, from x -150 to 154. Dice moves them up or
        // down and turns them, so none of them can bunch up sideways.
        for (int i = 0; i < 9; i++) At(i * 38 - 150, -530 + Dice.Swing(30), Dice.Swing(80), 1, () => Fill(Box(-16, -6, 16, 6, 6), Dice.Pick<SKColor>(Gaudy)));
        Eyes(0, -430, 46, (-.3, .3), .35, Pink, 22, Green);
        Maw(0, -350, 170, 130);
    }

    /// <summary>Of the toy works: a wind-up monkey with cymbals.</summary>
    public void Foreman()
    {
        // The two passes make the upper and lower loop of the key. The holes sit 62 from its axis
        // and the loops 56, so the metal is thinner on the outside.
        foreach (int end in Sides) Part(new Shape((Disc(270, -250 + end * 56, 50, 58) - Disc(274, -250 + end * 62, 20)).Path, 40), Brass);
        Part(Box(120, -266, 260, -234), Brass);
        foreach (int side in Sides)
        {
            Claw(side * 100, 0, Timber);
            Arm(side, (290, -470), Timber);
            // The cymbals come after the arms and hide the hands at 290, -470. The turn changes
            // sign with the side, so they lean as mirror images.
            At(side * 300, -500, side * -18, 1, () => Part(Disc(0, 0, 44, 150), Brass, () => Dot(0, 0, 24, DarkGold)));
        }
        Striped(Taper(-200, 150, -90, 160), White, Red, 22);
        Part(Smooth((0, -440), (150, -400), Sharp(160, -180), Sharp(-160, -180), (-150, -400)), Green.Darker(.2));
        foreach (int y in (int[])[-300, -230]) Bit(Disc(0, y, 17), Brass);
        // The ears go under the head, whose edge at 166 covers their inner halves.
        foreach (int side in Sides) Part(Disc(side * 170, -560, 58), Timber, () => Dot(side * 176, -560, 32, Skin));
        Part(Disc(0, -540, 166, 150), Timber);
        // Three discs are joined into one outline before painting, so the face has no seams
        // between the cheeks and the two eye patches.
        Part(new Shape((Disc(0, -470, 136, 90) + Disc(-52, -570, 66) + Disc(52, -570, 66)).Path, 130), Skin);
        Eyes(0, -570, 40, (0, 0), .1, Skin, 20, Red);
        Maw(0, -494, 106, 84);
        Part(Tube((0, -680, 90), (40, -770, 50), (140, -770, 14)), Red);
        Part(Puff(0, -672, 124, 32, 3), White);
        Part(Puff(160, -756, 32, 32, 2), White);
    }

    /// <summary>Of the burrow: the rabbit who is tired of being sawn in half.</summary>
    public void Conjurer()
    {
        Part(Poly((-130, -440), (130, -440, 30), (300, -40, 20), (-300, -40, 30)), Red);
        foreach (int side in Sides)
        {
            Claw(side * 110, 0, Fur);
            // The ears differ in their last point alone. The left tip stands at -850, while the
            // right one is at -760, level with the bend at -750, and so flops over sideways.
            Part(Tube((side * 60, -620, 36), (side * 110, -750, 52), (side * 190, side < 0 ? -850 : -760, 12)), Fur, () => Line(Pink, 28, (side * 70, -650), (side * 116, -760)));
            Arm(side, (290, -380), Night.Lighter(.2));
        }
        Part(Disc(0, -260, 170, 190), Night.Lighter(.2), () => Fill(Poly((-80, -450), (80, -450), (0, -120)), White));
        At(-300, -380, -14, 1, () =>
        {
            // Seventeen points run down the toothed edge, 20 apart, from -340 to -20. Odd ones
            // stick out by 22 more: the first three are at x -20, -44 and -24. The 2 per step
            // widens the blade towards the handle, and the last point ends level with the first
            // corner of the outline.
            Part(Smooth([Sharp(46, -20), Sharp(20, -340), .. Enumerable.Range(0, 17).Select(i => Sharp(-20 - i * 2 - i % 2 * 22, -340 + i * 20))]), Steel);
            Part(Box(-56, -36, 50, 46, 20), Timber);
        });
        Part(Tube((290, -350, 12), (350, -560, 12)), Pitch.Lighter(.1), () => Pen.Box(300, -590, 80, 70, White));
        foreach (int side in Sides) Bit(Poly((0, -390), (side * 74, -424), (side * 74, -356)), Red);
        Part(Disc(0, -530, 160, 126), Fur);
        Eyes(0, -566, 38, (-.4, .2), .4, Fur, 24, Red);
        Mouth(Smooth(Sharp(-90, -490), Sharp(90, -494), (0, -424)));
        // Each tooth is 38 wide and centred 20 from the middle, which leaves a gap of 2 between
        // them.
        foreach (int side in Sides) Bit(Box(side * 20 - 19, -490, side * 20 + 19, -416), White);
        Bit(Poly((-24, -522), (24, -522), (0, -492)), Pink);
    }

    /// <summary>Of the bunker: a parcel on tracks, with the rank of general.</summary>
    public void General()
    {
        Part(Box(-290, -150, 290, 0, 70), Iron);
        // Five wheels, 106 apart, reach from x -212 to 212 and stay within the track.
        for (int i = -2; i <= 2; i++) Part(Disc(i * 106, -74, 46), Steel, () => Dot(i * 106, -74, 14, Pitch));
        foreach (int side in Sides)
        {
            Striped(Tube((side * 180, -340, 44), (side * 330, -450, 56)), Yellow, Red, 22, side * -30);
            // Six stars rise above each raised arm, from -530 to -670, while Dice scatters them
            // sideways around 350. The index runs to 5, so Gaudy needs at least six colours.
            for (int i = 0; i < 6; i++) Bit(Spiked(side * (350 + Dice.Swing(44)), -530 - i * 28, 20, 4, .5), Gaudy[i]);
        }
        Part(Box(-220, -520, 220, -130), Teal, () => Pen.Box(-230, -210, 460, 50, Pink));
        Eyes(0, -440, 44, (-.3, .2), .4, Teal, 22, Orange);
        Maw(0, -340, 150, 110);
        // The moustache follows the maw and lies over its upper lip, which is at about -340.
        foreach (int side in Sides) Part(Tube((side * 10, -366, 28), (side * 110, -350, 26), (side * 196, -410, 4)), White);
        // The medals hang at -180, on the pink ribbon that crosses the parcel from -210 to -160.
        foreach (int x in (int[])[-160, -90]) Carried(Things.Medal, x, -180, 96);
        Part(Poly((-190, -530), (-250, -660, -50), (250, -660), (190, -530)), Olive, () => Pen.Box(-260, -580, 520, 50, Red));
        Part(Smooth(Sharp(-220, -540), Sharp(220, -540), (0, -486)), Glossy(Pitch.Lighter(.15)));
        foreach (int side in Sides) Part(Smooth(Sharp(0, -690), (side * 90, -780), (side * 140, -720), (side * 90, -680)), Glossy(Pink));
        Part(Spiked(0, -620, 54, 5, .45), Brass);
    }

    /// <summary>Of the ice camp: a snow beast who wears what the waiting heroes have dropped.</summary>
    public void RaidLeader()
    {
        foreach (int side in Sides) Claw(side * 130, 0, Blue.Lighter(.4));
        // The ice club has its origin at the grip, near the left hand at -310, -290. It precedes
        // the arms, so the fist holds it.
        At(-310, -300, -8, 1, () => Part(Poly((-20, 90), (-80, -330), (0, -440), (70, -320), (20, 90)), Glossy(Glass.Mix(Blue, .3))));
        foreach (int side in Sides) Arm(side, (310, side < 0 ? -290 : -170), Fur);
        Part(Puff(0, -340, 250, 270, 5, 14, .26), Fur);
        Striped(Box(-236, -220, 236, -160), Timber, Wood, 30);
        // The shield sits at the middle of the belt and covers it like a buckle, so it has to
        // follow the belt.
        Carried(Things.Shield, 0, -180, 170);
        Part(Disc(0, -440, 160, 126), Blue.Lighter(.35));
        Eyes(0, -486, 34, (-.3, .2), .35, Blue.Lighter(.35), 24, Yellow);
        Maw(0, -426, 116, 96);
        // The horns start inside the outline of the helmet, which is painted next and hides their
        // roots.
        foreach (int side in Sides) Part(Tube((side * 110, -620, 36), (side * 220, -660, 28), (side * 230, -780, 3)), Bone);
        Part(Smooth(Sharp(-140, -570), (-100, -670), (0, -706), (100, -670), Sharp(140, -570)), Steel);
        Part(Box(-156, -596, 156, -556, 16), Brass);
    }

    /// <summary>Of the pier: the landlord, with the bill.</summary>
    public void Landlord()
    {
        // Three tentacles a side start under the mantle, which comes later and covers the joints.
        // The uppermost pair ends at -520, just below the mug and the scroll it holds up.
        foreach (int side in Sides)
        {
            Part(Tube((side * 120, -260, 56), (side * 280, -290, 42), (side * 320, -440, 28), (side * 290, -520, 12)), Squid.Darker(.1));
            Part(Tube((side * 110, -220, 60), (side * 190, -70, 48), (side * 310, -40, 30), (side * 350, -110, 8)), Squid);
            Part(Tube((side * 40, -220, 56), (side * 60, -70, 44), (side * 130, -24, 20)), Squid.Lighter(.08));
        }
        Carried(Things.Mug, -300, -560, 160, -10);
        Carried(Things.Scroll, 300, -570, 190, 12);
        Part(Smooth((0, -690), (190, -590), (210, -380), (140, -200), (-140, -200), (-210, -380), (-190, -590)), Glossy(Squid));
        Maw(0, -350, 130, 100);
        Eyes(0, -460, 54, (-.3, .3), .42, Squid, 18, Yellow);
        // The monocle must move with the eyes: its ring of 66 goes around the right one, which is
        // drawn with 54. The chain begins at x 128, close to the right edge of the ring at 132.
        Pen.Cord(Oval(66, -460, 66, 66).Path, 18, 10, Gold);
        Line(Gold, 5, (128, -440), (170, -330), (150, -230));
        // The hat has its origin in the middle of the brim, so it tilts about the head. The brim
        // follows the crown to cover its lower edge.
        At(-20, -650, -9, 1, () =>
        {
            Part(Taper(-170, 116, 0, 96), Night.Lighter(.15), () => Pen.Box(-130, -60, 260, 40, Teal));
            Part(Disc(0, 0, 180, 26), Night.Lighter(.15));
        });
    }

    /// <summary>Of the temple: the god, woken before noon.</summary>
    public void Sleeper()
    {
        // The whole body is one tube from the thin tail tip to the neck at 0, -520, where the head
        // will cover its end. The points are in order along the body, so a new coil belongs
        // between its neighbours.
        Striped(Tube((340, -300, 8), (320, -130, 44), (130, -76, 76), (-180, -90, 84), (-200, -230, 80), (120, -290, 82), (130, -430, 80), (0, -520, 80)), Jade, Jade.Darker(.14), 18, 20);
        Part(Spiked(344, -330, 66, 6, .5), Orange);
        Part(Box(-330, -330, -130, -190, 50), White, () => Line(Blue, 12, (-340, -230), (-120, -230)));
        // The mane lies behind both head and snout, so it shows just as a fringe around them.
        Part(Puff(0, -560, 220, 170, 2, 12, .3), Orange);
        foreach (int side in Sides) Part(Tube((side * 100, -660, 26), (side * 190, -730, 20), (side * 200, -830, 4)), Brass);
        Part(Disc(0, -570, 160, 126), Jade);
        Part(Disc(0, -470, 176, 104), Jade.Lighter(.2));
        Eyes(0, -610, 42, (-.2, .3), .5, Jade, 20, Red);
        Maw(0, -480, 140, 96);
        foreach (int side in Sides)
        {
            Dot(side * 40, -526, 13, Pitch);
            Part(Tube((side * 150, -510, 11), (side * 260, -540, 9), (side * 320, -460, 3)), Yellow);
        }
        Striped(Tube((0, -690, 80), (-50, -780, 44), (-140, -770, 12)), Blue, White, 20, 50);
        Part(Puff(-156, -756, 28, 28, 2), White);
    }

    /// <summary>Of the beach office: a sunburnt crab who approves no leave.</summary>
    public void Director()
    {
        foreach (int side in Sides)
        {
            // The legs fan out with their number: knees at 200, 256 and 312, feet at 170, 244 and
            // 318, and each knee 24 higher than the last.
            for (int leg = 0; leg < 3; leg++) Part(Tube((side * 130, -190, 24), (side * (200 + leg * 56), -130 - leg * 24, 20), (side * (170 + leg * 74), -6, 7)), Red.Darker(.15));
            Part(Tube((side * 190, -330, 36), (side * 300, -390, 32), (side * 300, -490, 36)), Red);
            // The wedge cut from the claw starts at its middle and ends at -730, beyond the top of
            // the disc at -714. It has to pass the rim, or the pincer would stay closed.
            Part(new Shape((Disc(side * 300, -590, 96, 124) - Poly((side * 300, -570), (side * 300 - 50, -730), (side * 300 + 50, -730))).Path, 110), Glossy(Red));
            Part(Tube((side * 56, -420, 20), (side * 66, -560, 17)), Red);
        }
        Carried(Things.Checklist, -300, -700, 170, -10);
        Part(Disc(0, -300, 250, 170), Glossy(Red), () => Fill(Box(-260, -240, 260, -100), White));
        Striped(Poly((-26, -244), (26, -244), (48, -90), (0, -40), (-48, -90)), Blue, Yellow, 12, 50);
        Eyes(0, -580, 54, (-.3, .4), .42, Red, 20, Green);
        Maw(0, -384, 140, 100);
        Striped(Smooth(Sharp(-130, -640), (-70, -700), (70, -700), Sharp(130, -640)), Yellow, Teal, 22);
    }

    /// <param name="hand">Where the hand is on the right side.</param>
    void Arm(int side, Knot hand, SKColor colour)
    {
        // Y grows downwards, so Math.Max picks the lower point for the elbow. A hand at -420 would
        // put it at -370, level with the shoulder, and gets -330 instead; a hand at -290 gives
        // -240. Raised arms thus still bend downwards.
        Part(Tube((side * 140, -370, 48), (side * (hand.X - 40), Math.Max(hand.Y + 50, -330), 38), (side * hand.X, hand.Y, 36)), colour);
        Part(Puff(side * hand.X, hand.Y, 52, 48, 3, 6, .3), colour);
    }
}
