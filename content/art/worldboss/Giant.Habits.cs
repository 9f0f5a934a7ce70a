/*
 * Picks and paints body language from one number, Habit: FreeArm chooses an arm gesture, Pastime
 * something at the mouth or eye, Legs a stance. The arrays hold five entries, so Habit has to be 0
 * to 4; an index outside them throws. IsBroken overrides the arm and the legs but not the pastime.
 * The gestures share Sleeve for the cloth and then put a hand, or what it holds, on top.
 */
namespace KestroGames.Content;

/// <summary>How the brothers behave: the eldest's gesture, the second's pastime, the youngest's stance. The tables go by <see cref="Habit"/>.</summary>
partial class Giant
{
    /// <summary>
    /// One entry per Habit, in the same order as the arrays in FreeArm and Pastime. A new habit
    /// needs an entry in each of them and a case in Legs, which otherwise falls back on the bowed
    /// stance.
    /// </summary>
    static readonly double[] HeadTilts = [-4, -11, 6, -7, 4], Grins = [-16, 30, -28, 22, 12];
    static readonly Mood[] Glares = [Mood.Angry, Mood.Mad, Mood.Angry with { Lid = .1, LookX = -.6 }, Mood.Sly with { LookX = -.7 }, Mood.Smug];

    void FreeArm()
    {
        Action[] gestures = [ShakeFist, Point, HoldDoor, DangleGuard, StandAkimbo];
        if (IsBroken) Surrender();
        else gestures[Habit]();
    }

    /// <summary>From the shoulder over the elbow to the cuff.</summary>
    void Sleeve(Knot elbow, Knot wrist)
    {
        Part(Tube((-200, -706, 70), (elbow.X, elbow.Y, 58), (wrist.X, wrist.Y, 48)), Coat);
        var way = wrist - elbow;
        // The cuff is an oval, short along the arm and long across it, turned to the forearm's
        // direction. For elbow (-296, -662) and wrist (-332, -764) the way is (-36, -102), about
        // -109 degrees. Its half-length of 58 juts out 10 beyond the sleeve's 48.
        Part(Oval(wrist.X, wrist.Y, 24, 58, double.RadiansToDegrees(Math.Atan2(way.Y, way.X))), IsPlated ? Armour : Coat.Lighter(.25));
    }

    void ShakeFist()
    {
        Sleeve((-296, -662), (-332, -764));
        Fist(-338, -828, 64, 8, Skin, -1);
    }

    void Point()
    {
        Sleeve((-262, -690), (-290, -790));
        Part(Tube((-320, -880, 20), (-398, -930, 17)), Skin);
        Fist(-300, -846, 56, 24, Skin);
    }

    /// <summary>Somebody's front door serves as a shield.</summary>
    void HoldDoor()
    {
        Sleeve((-290, -670), (-320, -740));
        // Painted over the cuff, so the door hides the end of the arm and no hand is drawn.
        At(-322, -770, -9, 1, 1, () =>
        {
            var paint = IsPlated ? Trim : Sea;
            Part(Smooth(Sharp(-76, 150), Sharp(-76, -90), (0, -156), Sharp(76, -90), Sharp(76, 150)), paint, () =>
            {
                foreach (int x in (int[])[-38, 0, 38]) Line(paint.Colour.Darker(.4), 4, (x, -160), (x, 150));
                foreach (int y in (int[])[-30, 100]) Part(Block(-80, y, 30, y + 18), Iron, ink: 3);
            });
            Part(SiegeThings.Heart(0, -84, 24), Hollow, ink: 3, cast: 0);
            Part(Oval(46, 40, 15), Brass, ink: 4);
        });
    }

    /// <summary>One of the watch, by the collar.</summary>
    void DangleGuard()
    {
        Sleeve((-240, -800), (-290, -900));
        At(-366, -850, 6, 1, 1, () =>
        {
            foreach (int side in FarAndNear)
            {
                Part(Tube((side * 12, 70, 11), (side * 30, 104, 9), (side * 20 - 10, 132, 11)), Hollow, ink: 3.5);
                Part(Tube((side * 20, 26, 9), (side * 46, 40, 8)), Steel, ink: 3.5);
            }
            Part(Block(-26, 6, 26, 80, 12), Brick, () => Fill(Block(-30, 52, 30, 62), Gold), ink: 4);
            Part(Oval(0, -8, 27), Hex(0xEFB084), ink: 4);
            foreach (int side in FarAndNear) Eye(side * 10, -10, 9, Mood.Scared, side, Ink, Linen, line: 1.5);
            Fill(Oval(0, 8, 6, 7), Ink);
            Part(Smooth(Sharp(-38, -18), (-20, -42), (20, -42), Sharp(38, -18)), Steel, ink: 4);
        });
        Fist(-334, -936, 52, -50, Skin);
    }

    void StandAkimbo()
    {
        Sleeve((-356, -690), (-330, -612));
        Fist(-298, -572, 52, -30, Skin, -1);
    }

    void Surrender()
    {
        Sleeve((-296, -680), (-322, -780));
        OpenHand(-328, -842, 52, -8, Skin);
    }

    /// <summary>In the measures of the second brother's face.</summary>
    void Pastime()
    {
        // The empty action keeps the places in step with Habit: habit 0 has no pastime.
        Action[] pastimes = [() => { }, StickOutTongue, LookThroughSpyglass, ChewSausage, WearFalseMoustache];
        pastimes[Habit]();
    }

    void StickOutTongue() => Part(Tube((0, 80, 26), (-10, 112, 30), (-26, 132, 24)), Shiny(Hex(0xE8686A), .5), () => Line(4, (0, 76), (-12, 118)));

    void LookThroughSpyglass()
    {
        // The eyepiece goes near the middle for a Cyclops and to -46 for the other families. The
        // scale of -1 below lets the tube be built towards positive x and still point the other
        // way.
        double eye = family == Family.Cyclops ? -2 : -46;
        At(eye, -32, 8, -1, 1, () =>
        {
            // Each section starts 74 after the last but is 84 long, so it overlaps by 10 and
            // covers the end of the thinner one: -14 to 70, then 60 to 144, then 134 to 218.
            for (int tube = 0; tube < 3; tube++) Part(Block(tube * 74 - 14, -26 - tube * 8, tube * 74 + 70, 26 + tube * 8), tube == 1 ? Timber : Brass);
            Part(Oval(220, 0, 20, 46), Brass);
            Part(Oval(224, 0, 11, 34), Crystal(0x9ADCF8), ink: 3, cast: 0);
        });
    }

    void ChewSausage()
    {
        foreach (var (x, y, turn) in new[] { (-196, 164, -62), (-136, 106, -26), (-50, 80, -6) }) Part(Oval(x, y, 50, 21, turn), Shiny(Hex(0xB8462E), .7));
    }

    /// <summary>So that nobody will know him.</summary>
    void WearFalseMoustache()
    {
        foreach (int side in FarAndNear) Thread(Linen, (side * 60, 36), (side * 140, -10));
        Moustache(-10, 40, 130, 50, Hollow.Lighter(.12));
    }

    void Legs()
    {
        const double Bowed = -46, Straight = 16, Knocked = 74;
        // A broken giant takes the knock-kneed stance of habit 2, whatever his own.
        switch (IsBroken ? 2 : Habit)
        {
            case 1:
                At(150, 0, 0, -1, 1, () => Leg(Straight));
                At(-170, 0, () => Leg(-90, lift: 62, toes: 24));
                break;
            case 2:
                // With -side as the horizontal scale, the leg at x = -160 stays as drawn and the
                // one at 160 is flipped, so one value bends both knees symmetrically.
                foreach (int side in FarAndNear) At(side * 160, 0, 0, -side, 1, () => Leg(Knocked));
                break;
            case 3:
                At(190, 0, () => Leg(-30, lift: 30, toes: -12));
                At(-150, 0, () => Leg(Straight, lift: 12, toes: 14));
                break;
            case 4:
                foreach (int side in FarAndNear) At(side * 110, 0, 0, -side, 1, () => Leg(Straight, lift: 46, toes: -18));
                break;
            default:
                foreach (int side in FarAndNear) At(side * 150, 0, 0, -side, 1, () => Leg(Bowed));
                break;
        }
    }
}
