/*
 * Draws a bandaged figure with one arm stretched out to the front, the negative x side. The
 * constructor picks the measures and colours, and Draw then paints from back to front: the loose
 * strip, legs and rear arm, then the trunk, the front arm and the head. Heights are counted up
 * from the ground at y = 0, with the hips at -legs and the shoulders at -legs - trunk. Wrap lays
 * the uneven bandage creases on most of the limbs, the trunk and the face.
 */
namespace KestroGames.Content;

/// <summary>The family of mummies.</summary>
sealed class Mummy : Monster
{
    readonly Material wraps;
    readonly SKColor glow, crease;
    /// <summary>
    /// The belly is half the body's breadth, trunk and legs are lengths, and head is a scale for
    /// the whole head.
    /// </summary>
    readonly double belly, trunk, legs, head;

    public Mummy(Figure figure) : base(figure)
    {
        wraps = Dice.Pick("width", Hex(0xE8DCC0), Hex(0xD8D0B0), Hex(0xE0D0B8));
        glow = Dice.Pick("gl", Hex(0x60E0F0), Hex(0xF0C040), Hex(0x90F050));
        belly = Dice.Between("b", 84, 150);
        trunk = Dice.Between("height", 230, 300);
        legs = 110;
        head = Dice.Between("head", 1, 1.25);
        // Taken from the wraps, so that the creases suit whichever cloth was picked.
        crease = wraps.Colour.Darker(.42).Fade(.85);
    }

    public override void Draw()
    {
        Behind();
        Trunk();
        FrontArm();
        Head();
    }

    void Behind()
    {
        Part(Tube((belly * .5, -legs - trunk * .3, 11), (belly + 90, -legs - trunk * .1, 13), (belly + 150, -legs - 90, 10),
            (belly + 190, -legs - 50, 4)), wraps);
        foreach (int side in FarAndNear)
        {
            // Creases reach 60 to either side of the foot's middle, enough for the thickest leg,
            // which measures 150 * .36 = 54.
            Part(Tube((side * belly * .5, -legs - 20, belly * .36), (side * belly * .54, -28, belly * .28)), wraps,
                () => Wrap(side * belly * .54 - 60, side * belly * .54 + 60, -legs - 20, 0, 26));
            Foot(side * belly * .54 + 8, 0, 34, wraps, 3, false);
        }
        Part(Tube((belly * .8, -legs - trunk * .8, 34), (belly + 50, -legs - trunk * .62, 30), (belly + 40, -legs - trunk * .3, 28)), wraps,
            () => Wrap(belly * .5, belly + 110, -legs - trunk, -legs, 24));
        Paw(belly + 38, -legs - trunk * .24, 27, 170, wraps, 4, 0x5A4A3A, .2);
    }

    void Trunk()
    {
        Part(Smooth((-belly * .7, -legs - trunk), (belly * .7, -legs - trunk), (belly * 1.05, -legs - trunk * .6), (belly, -legs + 6),
            (0, -legs + 24), (-belly, -legs + 6), (-belly * 1.08, -legs - trunk * .6)), wraps,
            () => Wrap(-belly * 1.2, belly * 1.2, -legs - trunk, -legs + 20, 28));
        if (Dice.Chance("gem", .6))
        {
            Part(Tube((-belly * .8, -legs - trunk * .8, 12), (0, -legs - trunk * .6, 14), (belly * .8, -legs - trunk * .8, 12)), Metal(Gold));
            Jewel(0, -legs - trunk * .58, 20, 0x30B0C0);
        }
    }

    void FrontArm()
    {
        Part(Tube((-belly * .7, -legs - trunk * .8, 34), (-belly - 90, -legs - trunk * .86, 30), (-belly - 190, -legs - trunk * .8, 26)), wraps, () =>
        {
            // This arm lies level, so Wrap's level lines would run along it. It gets its own
            // upright ones, 28 apart.
            for (int i = 0; i < 9; i++)
                Line(crease, 5, (-belly * .6 - i * 28, -legs - trunk * 1.1), (-belly * .6 - 8 - i * 28, -legs - trunk * .6));
        });
        // Sits on the arm's first point and is slightly larger than the arm there, 36 against 34,
        // so it must move with the arm.
        Weld(-belly * .7, -legs - trunk * .8, 36, wraps.Colour);
        Paw(-belly - 204, -legs - trunk * .79, 32, -80, wraps, 4, 0x5A4A3A, .3);
        // Two rags hang from the forearm, the second about 40 further out.
        for (int i = 0; i < 2; i++)
            Part(Smooth(Sharp(-belly - 120 - i * 40, -legs - trunk * .74), Sharp(-belly - 96 - i * 40, -legs - trunk * .74),
                (-belly - 90 - i * 44, -legs - trunk * .5), Sharp(-belly - 108 - i * 30, -legs - trunk * .3),
                (-belly - 112 - i * 40, -legs - trunk * .5)), wraps);
    }

    void Head()
    {
        // Inside, the head is drawn round its own centre at normal size. The chin is 112 below
        // that centre, which sits 84 above the shoulders, so it overlaps the trunk by 28 times the
        // scale.
        At(-10, -legs - trunk - 84 * head, Dice.Between("tilt", -10, 8), head, head, () =>
        {
            Part(Smooth((0, -126), (78, -98), (100, -10), (74, 80), (0, 112), (-74, 80), (-104, -10), (-80, -98)), wraps, () =>
            {
                Wrap(-130, 130, -120, 110, 27);
                Line(crease, 5, (-90, -80), (0, -30), (90, -60));
            });
            // The dark gap between the bandages must come before the eyes that look out of it.
            Part(Smooth(Sharp(-100, -34), (0, -44), Sharp(98, -34), (92, 22), (0, 16), (-98, 24)), Hex(0x2A1A26), cast: 0);
            if (Dice.Chance("ey", .5))
            {
                Bead(34, -10, 17, glow, true);
                Bead(-52, -8, 21, glow, true);
            }
            else
            {
                Eye(34, -10, 27, Mood, 1, glow.Darker(.2), wraps.Colour);
                Eye(-54, -8, 32, Mood, -1, glow.Darker(.2), wraps.Colour);
            }
            Mouth(-14, 48, 100, Dice.Between("mouth", 24, 44), Dice.Between("smile", -10, 14), "gap", false);
            if (Dice.Chance("nemes", .4))
            {
                foreach (int side in FarAndNear)
                    Part(Smooth((side * 60, -110), (side * 124, -40), (side * 140, 70), Sharp(side * 130, 130), Sharp(side * 76, 130),
                        (side * 96, 30), (side * 88, -50)), Hex(0xE0B040), () =>
                    {
                        for (int i = 0; i < 8; i++)
                            Fill(Tube((side * 60, -90 + i * 30, 7), (side * 160, -96 + i * 30, 7)), Hex(0x2F5FA0));
                    });
                // The cap follows the side cloths so that it covers their upper ends.
                Part(Smooth(Sharp(-104, -50), (-84, -116), (0, -142), (84, -116), Sharp(104, -50), (0, -70)), Hex(0xE0B040), () =>
                {
                    for (int i = -3; i < 4; i++)
                        Fill(Tube((i * 30, -150, 6), (i * 38, -40, 6)), Hex(0x2F5FA0));
                });
            }
        });
    }

    /// <summary>
    /// Steps down from y0 by st and stops before y1, so a leg from -130 to 0 in steps of 26 gets
    /// five creases. Nothing is drawn when y0 is not above y1, and st must be more than zero or the
    /// loop doesn't end. The middle of each crease hangs lower than its ends, and the swings keep
    /// the rows from looking ruled.
    /// </summary>
    void Wrap(double x0, double x1, double y0, double y1, double st)
    {
        for (double y = y0; y < y1; y += st)
            Line(crease, 5, (x0, y + Dice.Swing(6)), ((x0 + x1) / 2, y + 10 + Dice.Swing(8)), (x1, y + Dice.Swing(10) - 6));
    }
}
