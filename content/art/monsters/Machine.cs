/*
 * Draws a machine from stacked parts: one of four bases, one of three boiler shapes, then eyes, a
 * mouth, arms and perhaps something on top. The constructor picks the colours, the measures and
 * the kinds of base and boiler; the drawing methods pick smaller details as they run. The base
 * sets how high the boiler's underside sits, and the parts above it are placed from that line by
 * the boiler's width and height. Draw works from back to front. The ground is at y = 0, up is
 * negative, and the arm with the tool is on the negative x side.
 */
namespace KestroGames.Content;

/// <summary>Boilers on legs, a wheel, spider legs or tracks, with a tool for a hand.</summary>
sealed class Machine : Monster
{
    /// <summary>
    /// Kept as a number beside the plate made from it, because rivets and eyelids take their darker
    /// shades from this colour.
    /// </summary>
    readonly uint metal;
    readonly Material plate, brass, iron;
    readonly SKColor glow;
    /// <summary>
    /// For legs, 0 is two legs, 1 a wheel, 2 spider legs and 3 tracks. For body, 0 is a bulging
    /// barrel, 1 a tapered box and 2 a pear that is widest in its lower third.
    /// </summary>
    readonly int legs, body;
    /// <summary>
    /// The width is measured from the middle to one side, so a boiler spans about twice as much.
    /// Its top lies at bottom - height: on a wheel with height 300 that is -120 - 300 = -420.
    /// </summary>
    readonly double width, height, legY, bottom;

    public Machine(Figure figure) : base(figure)
    {
        metal = Dice.Pick("metal", 0xC8844Au, 0x9AA4ACu, 0x7A8A6Au, 0xB0564Au, 0x5E7A9Au);
        plate = Metal(metal);
        brass = Metal(0xD9A43A);
        iron = Metal(0x5E6468);
        glow = Dice.Pick("glow", Hex(0x60E8F0), Hex(0xFFC040), Hex(0x90F060), Hex(0xFF6040));
        legs = Dice.Below("legs", 4);
        body = Dice.Below("body", 3);
        width = Dice.Between("width", 130, 180);
        height = Dice.Between("height", 240, 320);
        legY = legs == 0 ? -150 : legs == 1 ? -120 : legs == 2 ? -130 : -160;
        // Legs measures from legY and the other parts from bottom, so the two must stay equal or
        // the body parts from its base.
        bottom = legY;
    }

    /// <summary>
    /// The base and chimney come before the boiler, which hides the ends that run into it. The
    /// front arm and the top come last, so that they lie over the body.
    /// </summary>
    public override void Draw()
    {
        Legs();
        RearArm();
        Chimney();
        Boiler();
        Eyes();
        Grille();
        FrontArm();
        Top();
    }

    void Legs()
    {
        if (legs == 0)
            foreach (int side in FarAndNear)
            {
                Part(Tube((side * width * .4, legY - 10, 22), (side * width * .46, -70, 19)), iron, () =>
                {
                    for (int i = 0; i < 5; i++)
                        Line(4, (side * width * .4 - 30, legY + i * 20), (side * width * .4 + 40, legY + 6 + i * 20));
                });
                // The leg's centre line stops at y = -70, just above the foot's top edge at -56 to
                // -62, so the leg's thickness has to bridge the gap.
                Part(Slab(12, (side * width * .46 - 80, -56), (side * width * .46 + 50, -62), (side * width * .46 + 60, 0),
                    (side * width * .46 - 90, 0)), plate);
            }
        else if (legs == 1)
        {
            Part(Tube((0, legY - 20, 30), (0, -80, 26)), iron);
            // The radius equals the height of the centre, so the wheel just touches the ground;
            // change both together. Its top at -152 is behind the boiler, whose underside is at
            // -120.
            Part(Oval(0, -76, 76), Hex(0x4A4048), () =>
            {
                // Ten treads at 36 degrees close the circle. Each reaches from 58 to 80 from the
                // centre, across the rim at 76.
                for (int i = 0; i < 10; i++)
                    At(0, -76, i * 36, 1, 1, () => Fill(Slab(2, (-7, -80), (7, -80), (7, -58), (-7, -58)), Hex(0x2A2228)));
            });
            Part(Oval(0, -76, 40), brass);
            Part(Oval(0, -76, 15), iron);
        }
        else if (legs == 2)
            foreach (int side in FarAndNear)
                for (int i = 0; i < 2; i++)
                {
                    // Each leg runs from hip to knee to foot. With legY at -130 the first knee is
                    // at y = -230 and the second, 60 further out, at -180, so the two legs on a
                    // side don't cover each other.
                    Part(Tube((side * width * .4, legY - 20, 16), (side * (width + 30 + i * 60), legY - 100 + i * 50, 14),
                        (side * (width + 50 + i * 70), -4, 5)), iron);
                    Joint(side * (width + 30 + i * 60), legY - 100 + i * 50, 20);
                }
        else
        {
            Part(Tube((0, legY - 30, 44), (0, -90, 50)), iron);
            Part(Slab(30, (-width * 1.1, -104), (width * 1.1, -104), (width * 1.2, 0), (-width * 1.2, 0)), Hex(0x4A4048), () =>
            {
                // The lines spread from 34 apart to 36 as the slab widens. The outermost goes from
                // 204 to 216, enough for the widest slab, which at width 180 is 198 at the top and
                // 216 at the ground.
                for (int i = -6; i < 7; i++)
                    Line(Hex(0x1E181C), 8, (i * 34, -110), (i * 36, 4));
            });
            for (int i = -1; i < 2; i++)
                Part(Oval(i * width * .66, -52, 36), brass);
        }
    }

    void RearArm()
    {
        Part(Tube((width * .8, bottom - height * .7, 24), (width + 60, bottom - height * .6, 20), (width + 90, bottom - height * .3, 18)), iron, () =>
        {
            // The lines are much longer than the arm is thick, so they cross it however it bends.
            // At width 180 the last starts at 126 + 154 = 280, past the arm's end at 270.
            for (int i = 0; i < 8; i++)
                Line(4, (width * .7 + i * 22, bottom - height), (width * .74 + i * 22, bottom));
        });
        // The claw is drawn pointing up from its wrist at the origin; the turn of 160 degrees
        // makes it hang down.
        At(width + 92, bottom - height * .26, 160, 1, 1, () =>
        {
            foreach (int side in FarAndNear)
                Part(Tube((0, 0, 20), (side * 44, -20, 17), (side * 46, -64, 14), (side * 14, -94, 2)), plate);
            Part(Oval(0, 4, 26), brass);
        });
    }

    void Chimney()
    {
        double chimneyX = width * .4;
        Part(Slab(5, (chimneyX - 24, bottom - height - 110), (chimneyX + 24, bottom - height - 110), (chimneyX + 20, bottom - height + 30),
            (chimneyX - 20, bottom - height + 30)), iron);
        Part(Slab(5, (chimneyX - 34, bottom - height - 130), (chimneyX + 34, bottom - height - 130), (chimneyX + 34, bottom - height - 100),
            (chimneyX - 34, bottom - height - 100)), brass);
        Under(() =>
        {
            // Each puff is further out, larger and fainter: the opacity goes .5, .4, .3, .2 and
            // would reach 0 at a sixth puff.
            for (int i = 0; i < 4; i++)
                Fill(Oval(chimneyX + 20 + i * 34, bottom - height - 160 - i * 44, 24 + i * 10, 20 + i * 8), Hex(0x9A9490).Fade(.5 - i * .1));
        });
    }

    void Boiler()
    {
        // Sharp points make corners in an outline that is otherwise curved. The chimney, arms and
        // hat rely on the top edge staying near bottom - height.
        var boiler = body == 0 ? Smooth(Sharp(-width * .8, bottom - height), (0, bottom - height - 26), Sharp(width * .8, bottom - height),
            (width * 1.1, bottom - height * .5), Sharp(width * .8, bottom), (0, bottom + 16), Sharp(-width * .8, bottom),
            (-width * 1.1, bottom - height * .5)) : body == 1 ? Slab(30, (-width * .94, bottom - height), (width * .94, bottom - height - 6),
            (width * .84, bottom), (-width * .84, bottom)) : Smooth((0, bottom - height - 20), (width * .9, bottom - height * .76),
            (width * 1.06, bottom - height * .34), (width * .6, bottom), (-width * .6, bottom), (-width * 1.06, bottom - height * .34),
            (-width * .9, bottom - height * .76));
        Part(boiler, plate, () =>
        {
            if (body != 1)
                foreach (double edge in new[] { .14, .86 })
                {
                    // The band sags 16 in the middle to look wrapped round a curved body, and
                    // reaches 1.2 widths, past the widest outline at 1.1.
                    Fill(Tube((-width * 1.2, bottom - height * edge - 6, 15), (0, bottom - height * edge + 10, 15),
                        (width * 1.2, bottom - height * edge - 6, 15)), Hex(0xD9A43A));
                    // Rivets rise by 3 for each step from the middle, following the sag: 8 below
                    // the band's height in the middle, 4 above it at the ends.
                    for (int i = -4; i < 5; i++)
                        Fill(Oval(i * width * .24, bottom - height * edge + 8 - Math.Abs(i) * 3, 6), Hex(0x5A4010));
                }
            else
                for (int i = -4; i < 5; i++)
                {
                    // The upper row spreads to .8 of the width and the lower to .72, because the
                    // box narrows towards its foot.
                    Fill(Oval(i * width * .2, bottom - height + 22, 6), Hex(metal).Darker(.5));
                    Fill(Oval(i * width * .18, bottom - 20, 6), Hex(metal).Darker(.5));
                }
        });
    }

    void Eyes()
    {
        double eyeY = bottom - height * .62;
        int eyes = Dice.Below("eye", 3);
        if (eyes == 0)
            foreach (int side in FarAndNear)
            {
                // The far eye is smaller and both are shifted 14 to the front. At width 150 they
                // sit at x = 49 and x = -77.
                double x = -14 + side * width * .42, r = side > 0 ? 38 : 47;
                Part(Oval(x, eyeY, r + 12), brass);
                Part(Oval(x, eyeY, r), Hex(0x2A2230), () => Glow(x, eyeY, r * 1.1, glow));
                Fill(Oval(x - 4, eyeY, r * .34), SKColors.White);
                // The eyelid shows the mood. A positive Slant brings the corners next to the nose
                // down to .4 of the radius above the centre and leaves the outer ones at .9, a
                // frown; a negative one does the reverse.
                Fill(Polygon((x - r * 1.2, eyeY - r * 1.3), (x + r * 1.2, eyeY - r * 1.3),
                    (x + r * 1.2, eyeY - r * (Mood.Slant * side > 0 ? .9 : .4)), (x - r * 1.2, eyeY - r * (Mood.Slant * side > 0 ? .4 : .9))),
                    Hex(metal).Darker(.2));
            }
        else if (eyes == 1)
        {
            Part(Oval(-16, eyeY, 74), brass);
            Eye(-16, eyeY, 58, Mood, -1, glow.Darker(.2), Hex(metal).Darker(.2));
        }
        else
        {
            // The rims go first so that the eyes lie on them. Their sizes are the eye sizes below,
            // 38 and 46, plus 11.
            foreach (int side in FarAndNear)
                Part(Oval(-14 + side * width * .42, eyeY, (side > 0 ? 38 : 46) + 11), brass);
            Eye(-14 + width * .42, eyeY, 38, Mood, 1, glow.Darker(.25), Hex(metal).Darker(.2));
            Eye(-14 - width * .42, eyeY, 46, Mood, -1, glow.Darker(.25), Hex(metal).Darker(.2));
        }
    }

    void Grille()
    {
        int mouth = Dice.Below("mouth", 3);
        double mouthY = bottom - height * .3;
        if (mouth == 0)
        {
            Part(Slab(14, (-width * .6, mouthY - 26), (width * .46, mouthY - 26), (width * .4, mouthY + 30), (-width * .54, mouthY + 30)),
                Hex(0x2A2230), () =>
            {
                Glow(-10, mouthY, 80, glow.Fade(.8));
                for (int i = 0; i < 7; i++)
                    Fill(Tube((-width * .54 + i * width * .16, mouthY - 40, 6), (-width * .54 + i * width * .16, mouthY + 40, 6)), Hex(0x9AA4AC));
            });
        }
        else if (mouth == 1)
            Mouth(-14, mouthY - 20, width * 1.05, Dice.Between("mouth", 36, 60), Dice.Between("smile", -10, 20), "grid", false, 0, Hex(0xC8CCD0));
        else
        {
            Part(Oval(width * .36, mouthY + 4, 34), Hex(0xF0E6D0), () =>
            {
                for (int i = 0; i < 7; i++)
                {
                    // Angles from 180 to 360 put the ticks on the dial's upper half, as y grows
                    // downwards; i = 3 gives 270, straight up.
                    double angle = 180 + i * 30;
                    Line(Tone.Ink, 4, (width * .36 + 24 * Cos(angle), mouthY + 4 + 24 * Sin(angle)), (width * .36 + 31 * Cos(angle), mouthY + 4 + 31 * Sin(angle)));
                }
                Line(Hex(0xC8302E), 6, (width * .36, mouthY + 4), (width * .36 - 16, mouthY - 12));
            });
            Line(9, (-width * .66, mouthY), (-width * .3, mouthY + 16), (width * .0, mouthY + 2));
        }
    }

    void FrontArm()
    {
        Part(Tube((-width * .8, bottom - height * .7, 24), (-width - 60, bottom - height * .56, 20), (-width - 90, bottom - height * .86, 18)), iron,
            () =>
        {
            for (int i = 0; i < 8; i++)
                Line(4, (-width * .7 - i * 22, bottom - height * 1.1), (-width * .74 - i * 22, bottom));
        });
        // Both shoulder joints are drawn here, after the boiler, so the far one shows on the body
        // although its arm went behind.
        Joint(-width * .88, bottom - height * .7, 30);
        Joint(width * .88, bottom - height * .7, 28);
        int tool = Dice.Below("tool", 4);
        // The tools point up from the wrist at the origin: 0 is a claw, 1 a saw, 2 a hammer and 3
        // a drill.
        At(-width - 92, bottom - height * .9, -12, 1, 1, () =>
        {
            if (tool == 0)
            {
                foreach (int side in FarAndNear)
                    Part(Tube((0, 0, 20), (side * 48, -24, 17), (side * 50, -70, 14), (side * 14, -104, 2)), plate);
            }
            else if (tool == 1)
            {
                // The teeth start 58 from the saw's centre and the disc of radius 66 is drawn over
                // them, so only their tips show.
                for (int i = 0; i < 10; i++)
                    At(0, -90, i * 36, 1, 1, () => Part(Smooth(Sharp(-16, -58), Sharp(10, -90), Sharp(14, -58)), iron, ink: InkWidth * .8, cast: 0));
                Part(Oval(0, -90, 66), Metal(0xB4BEC6));
                Part(Oval(0, -90, 18), brass);
            }
            else if (tool == 2)
            {
                Part(Slab(10, (-70, -140), (70, -140), (70, -60), (-70, -60)), plate);
                Part(Tube((0, 0, 14), (0, -60, 14)), iron);
            }
            else
            {
                Part(Smooth(Sharp(-30, -10), Sharp(30, -10), (26, -60), Sharp(0, -150), (-26, -60)), Metal(0xB4BEC6), () =>
                {
                    for (int i = 0; i < 5; i++)
                        Line(Hex(0x50585E), 6, (-30, -16 - i * 24), (30, -34 - i * 24));
                });
            }
            Part(Oval(0, 4, 26), brass);
        });
    }

    /// <summary>
    /// The hat is tried only when there is no bulb: about half get a bulb, a quarter a hat and a
    /// quarter neither.
    /// </summary>
    void Top()
    {
        if (Dice.Chance("bulb", .5))
        {
            Part(Slab(4, (-width * .4 - 18, bottom - height - 34), (-width * .4 + 18, bottom - height - 34), (-width * .4 + 22, bottom - height + 4),
                (-width * .4 - 22, bottom - height + 4)), brass);
            Under(() => Glow(-width * .4, bottom - height - 64, 90, glow.Fade(.7)));
            Part(Oval(-width * .4, bottom - height - 62, 32, 36), Shiny(glow, 1));
        }
        else if (Dice.Chance("hat", .5))
            Hat(-width * .3, bottom - height - 6, 170, Dice.Below("hat", 5));
    }

    void Joint(double x, double y, double radius) => Part(Oval(x, y, radius), brass, () => Line(Hex(0x6A4A10), 5, (x - radius * .5, y - radius * .3),
        (x + radius * .5, y + radius * .3)), cast: .5);
}
