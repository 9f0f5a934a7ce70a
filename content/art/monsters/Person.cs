/*
 * Draws an upright figure whose proportions come from a build, its face and skin from a race, and
 * its clothes and gear from a role. The constructor settles the measures, the colours, the pose
 * and where both hands go; the drawing methods read these and roll smaller details themselves.
 * Draw works from back to front and ends with the hands and what they hold. A zombie takes another
 * path: its arms wait until the hands are drawn, so that they reach out in front of the body. The
 * ground is at y = 0, up is negative, and the weapon is on the negative x side.
 */
namespace KestroGames.Content;

/// <summary>Upright folk of five builds: bandits, knights, mages, farmers, greenskins, the walking dead and horned demons.</summary>
sealed class Person : Monster
{
    readonly int build, pose;
    readonly Role role;
    readonly Race race;
    readonly FaceFeatures face;
    /// <summary>
    /// Shoulder, hip, belly and width are measured from the middle to one side, arm is a thickness
    /// and head a scale. The weapon hand is at handX and handY, the far hand at restX and restY;
    /// arms, fists, paws and gear all use these points, so that they meet.
    /// </summary>
    readonly double top, width, handX, handY, restX, restY, leg, trunk, shoulder, hip, belly, arm, head;
    readonly SKColor skin, cloth, pants;
    readonly bool robe;
    readonly Material sleeve, hand;

    /// <summary>
    /// A negative build lets the dice choose one of the five. A number from 0 to 3 fixes the
    /// matching proportions, and anything higher gets those of the last.
    /// </summary>
    public Person(Figure figure, Race race, Role role, int build = -1) : base(figure)
    {
        this.race = race;
        this.role = role;
        this.build = build;
        face = FaceFeatures.Of(Dice, race, Dice.Chance("woman", role == Role.Zombie ? 0 : .25));
        // The proportions are, in order: broad shoulders with a small head, tall and thin, a wide
        // belly, short with a large head, and a middling one.
        if (build < 0)
            build = Dice.Below("build", 5);
        (leg, trunk, shoulder, hip, belly, arm, head) = build switch
        {
            0 => (120.0, 270.0, 176.0, 86.0, 96.0, 43.0, .82),
            1 => (230.0, 210.0, 84.0, 58.0, 58.0, 20.0, .98),
            2 => (95.0, 250.0, 118.0, 126.0, 172.0, 33.0, .96),
            3 => (80.0, 150.0, 98.0, 88.0, 104.0, 29.0, 1.32),
            _ => (160.0, 210.0, 112.0, 80.0, 86.0, 29.0, 1.08),
        };
        // The y of the shoulder line. The first build gives -(120 + 270) = -390, and its trunk
        // runs from there down to the hips at -120.
        top = -(leg + trunk);
        // The race's number picks the row of colours, so the order of the Race values has to match
        // that table.
        skin = Hex(PlayerHead.SkinColours[(int)race][face.Skin]);
        // Must come before sleeve and hand are set, as both copy the skin; otherwise a zombie
        // would keep the race's colour on its arms.
        if (role == Role.Zombie)
        {
            skin = Dice.Pick("skin", Hex(0x8FA880), Hex(0x8C9AA8), Hex(0xA89A78));
        }
        cloth = Hex(Dice.Pick("colour", 0xB5432Fu, 0x2F7F79u, 0x6B4A9Au, 0x4F6F9Au, 0x7A8A3Au, 0xC8842Eu));
        pants = Hex(Dice.Pick("trousers", 0x5A4634u, 0x3E4460u, 0x6A6A5Au, 0x7A4A3Au));
        robe = role == Role.Mage;
        // Zombies and brutes have bare arms, knights wear metal, and the others have sleeves of
        // their cloth.
        sleeve = role == Role.Knight ? Metal(Style.Metal) : role is Role.Zombie or Role.Brute ? skin : cloth;
        hand = skin;
        // The arms start from the wider of shoulders and belly so that they clear the body. With
        // the wide belly this is 172 * 1.02, about 175, against shoulders of 118; a mage's robe
        // lets them come closer.
        width = Math.Max(shoulder, role == Role.Mage ? belly * .9 : belly * 1.02);
        // The first build has width 176 and arm 43, which puts the weapon hand at about -180 - 116
        // = -296.
        handX = -width * 1.02 - arm * 2.7;
        handY = top + trunk * .5;
        pose = Dice.Below("pose", 3);
        restX = width * 1.05 + arm * 2.2;
        // Pose 1 lifts the far hand almost to the shoulders; the other two let it hang near the
        // hips.
        restY = pose == 0 ? top + trunk * .86 : pose == 1 ? top + trunk * .1 : top + trunk * .95;
        // Both hands go to the front at about chest height. For the middling build they are at x =
        // -234 and x = -123, so the far arm crosses the body.
        if (role == Role.Zombie)
        {
            handX = -shoulder - arm * 4.2;
            handY = top + trunk * .3;
            restX = shoulder * .2 - arm * 5;
            restY = top + trunk * .42;
        }
    }

    /// <summary>
    /// Arms and legs come before the trunk, which covers where they join it. Hands come last, so
    /// that weapon and shield lie over the clothes.
    /// </summary>
    public override void Draw()
    {
        Cloak();
        RearArms();
        Legs();
        Trunk();
        Vest();
        Belt();
        Shoulders();
        Head();
        Hands();
    }

    /// <summary>
    /// A robe comes with a cloak, and a knight has one seven times in ten. A demon's wings and tail
    /// are drawn here too, because they belong behind the body.
    /// </summary>
    void Cloak()
    {
        if (robe || (role == Role.Knight && Dice.Chance("cape", .7)))
            Part(Smooth((-shoulder * .8, top + 20), (shoulder * .8, top + 14), (shoulder * 1.5, -leg * .9), Sharp(shoulder * 1.75, -30),
                (shoulder * .9, -44), Sharp(shoulder * .4, -20), (-shoulder * .2, -40), Sharp(-shoulder * .9, -24)), cloth.Darker(.25),
                    () => Line(cloth.Darker(.6), 6, (shoulder * .9, top + 80), (shoulder * 1.1, -leg), (shoulder * 1.2, -50)));
        if (race == Race.Demon)
        {
            // There is one wing drawing. The negative scale on the near side mirrors it, and .9
            // makes it a little narrower.
            foreach (int side in FarAndNear)
                At(side * shoulder * .5, top + 60, 0, side * (side > 0 ? 1 : .9), .95, () => BatWing(230, skin.Darker(.25)));
            Part(Tube((hip * .5, -leg, 17), (hip + 110, -leg + 30, 14), (hip + 170, -leg - 60, 10), (hip + 140, -leg - 130, 7)), skin);
            // The tip is built round x = hip + 140, where the tail ends, so the two must move
            // together.
            Part(Smooth(Sharp(hip + 140, -leg - 190), (hip + 176, -leg - 130), (hip + 140, -leg - 116), (hip + 104, -leg - 130)), skin.Darker(.3));
        }
    }

    void RearArms()
    {
        double elbowX = width * 1.1 + arm * 1.5, elbowY = top + trunk * .62;
        // When the hand is raised the elbow comes up a little too, from .62 to .55 of the way down
        // the trunk.
        if (pose == 1)
            elbowY = top + trunk * .55;
        // A zombie's arms are left to Hands; drawn here they would vanish behind the trunk.
        if (role != Role.Zombie)
        {
            Arm(1, elbowX, elbowY, restX, restY);
            Arm(-1, -width * 1.06 - arm * 1.3, top + trunk * .72, handX, handY);
        }
    }

    void Legs()
    {
        foreach (int side in FarAndNear)
        {
            double x = side * hip * .56;
            // A robe reaches almost to the ground, so only the feet are drawn beneath it.
            if (!robe)
            {
                Part(Tube((x, -leg - 30, hip * .44), (x + side * 5, -leg * .5, hip * .38), (x + side * 6, -36, hip * .32)), role == Role.Knight
                    ? Metal(Style.Metal) : (Material)pants, () =>
                {
                    if (Dice.Chance("patch", .5) && side < 0)
                        Fill(Slab(4, (x - 20, -leg * .62), (x + 14, -leg * .66), (x + 16, -leg * .4), (x - 18, -leg * .36)), cloth);
                });
            }
            // A zombie has lost the boot on its near foot only. A goblin may go barefoot.
            if ((role == Role.Zombie && side < 0) || (race == Race.Goblin && Dice.Chance("bare")))
                Foot(x + side * 8, 0, 34, hand, 3, false);
            else
                Boot(x + side * 8, 0, Math.Max(34, hip * .42), role == Role.Knight ? Metal(Style.Metal) : Hex(Style.Wrap), Style.Trim);
        }
    }

    void Trunk()
    {
        // The robe runs down to the feet, while the other outline ends 22 below the hips and so
        // covers the tops of the legs, which start 30 above them. Its waist is never narrower than
        // .8 of the shoulders: the first build has a belly of 96 but gets 141.
        var body = robe ? Smooth((-shoulder * .55, top), (shoulder * .55, top), (shoulder, top + 44), (belly * 1.05, top + trunk * .7),
            Sharp(hip * 1.7, -24), (hip * .9, -8), (0, -16), (-hip * .9, -6), Sharp(-hip * 1.8, -26), (-belly * 1.08, top + trunk * .7),
            (-shoulder, top + 44)) : Smooth((-shoulder * .55, top), (shoulder * .55, top), (shoulder * 1.02, top + trunk * .2),
            (Math.Max(belly, shoulder * .8), top + trunk * .6), (hip * 1.08, -leg - 2), (hip * .5, -leg + 22), (-hip * .5, -leg + 22),
            (-hip * 1.08, -leg - 2), (-Math.Max(belly * 1.1, shoulder * .84), top + trunk * .62), (-shoulder * 1.02, top + trunk * .2));
        Part(body, role is Role.Brute ? hand : role == Role.Knight ? Metal(Style.Metal) : (Material)cloth, () =>
        {
            // Hides the field of the same name within this callback. It is wider than the body, so
            // that stripes and plate lines reach both edges.
            double width = Math.Max(shoulder, belly) * 1.3;
            if (role == Role.Bandit)
            {
                if (Dice.Chance("stripe", .6))
                    for (int i = 0; i < 9; i++)
                        Line(Hex(0xF0E6D0).Fade(.85), 17, (-width, top + 24 + i * 38), (0, top + 36 + i * 38), (width, top + 24 + i * 38));
            }
            if (role == Role.Brute)
            {
                var shade = skin.Darker(.3).Fade(.55);
                // Each side gets a shaded chest muscle with a line under it, then two rows of
                // belly muscles. The shift of 10 to the front turns the chest slightly, like the
                // face.
                foreach (int side in NearAndFar)
                {
                    Fill(Smooth(Sharp(side * 6 - 10, top + trunk * .36), (side * shoulder * .3 - 10, top + trunk * .42),
                        (side * shoulder * .72 - 10, top + trunk * .34), Sharp(side * shoulder * .86, top + trunk * .2),
                        (side * shoulder * .7 - 10, top + trunk * .5), (side * shoulder * .3 - 10, top + trunk * .54)), shade);
                    Line(skin.Darker(.5), 7, (side * 10 - 10, top + trunk * .38), (side * shoulder * .36 - 10, top + trunk * .5),
                        (side * shoulder * .76 - 10, top + trunk * .36));
                    for (int i = 0; i < 2; i++)
                        Line(skin.Darker(.42).Fade(.8), 6, (side * 8 - 10, top + trunk * .64 + i * trunk * .13),
                            (side * shoulder * .2 - 10, top + trunk * .67 + i * trunk * .13),
                            (side * shoulder * .34 - 10, top + trunk * .62 + i * trunk * .12));
                }
                Fill(Oval(-10, top + trunk * .86, 7, 10), skin.Darker(.55));
                // Values 0 to 2 give painted stripes over one shoulder, red for 1 and blue for the
                // others. With 3 there are scattered strokes of chest hair in the colour of the
                // head's hair.
                int tattoo = Dice.Below("tat", 4);
                var colour = Hex(tattoo == 1 ? 0xB5322Au : 0x2A3A6Au).Fade(.75);
                if (tattoo < 3)
                {
                    for (int i = 0; i < 4; i++)
                        Fill(Smooth(Sharp(shoulder * .2, top + trunk * .12 + i * 18), (shoulder * .5, top + trunk * .06 + i * 20),
                            Sharp(shoulder * 1.1, top + trunk * .1 + i * 24), (shoulder * .5, top + trunk * .11 + i * 20)), colour);
                }
                else
                    for (int i = 0; i < 9; i++)
                        Line(Hex(PlayerHead.HairColours[face.HairColour]), 5, (Dice.Swing(34) - 10, top + trunk * .26 + i * 6),
                            (Dice.Swing(28) - 12, top + trunk * .34 + i * 6));
                Line(skin.Lighter(.5), 6, (-shoulder * .5, top + trunk * .56), (-shoulder * .3, top + trunk * .72));
            }
            if (role == Role.Knight)
            {
                Line(Hex(Style.Metal).Darker(.5), 7, (0, top), (0, -leg));
                for (int i = 0; i < 3; i++)
                    Line(Hex(Style.Metal).Darker(.5), 6, (-width, top + trunk * .55 + i * 36), (0, top + trunk * .66 + i * 36),
                        (width, top + trunk * .55 + i * 36));
                // The cloth strip goes on after the plate lines and covers their middles; the star
                // then lies on the strip.
                Fill(Polygon((-34, top), (34, top), (40, 0), (-40, 0)), cloth);
                Fill(Star(0, top + trunk * .42, 30), Hex(Style.Trim));
            }
            if (role == Role.Mage)
            {
                Fill(Smooth(Sharp(-30, top), Sharp(30, top), Sharp(60, 0), Sharp(-60, 0)), cloth.Lighter(.25));
                // The stars are strewn from 60 below the shoulders to 40 above the ground. Even
                // the shortest build, with top at -230, leaves a range from -170 to -40.
                for (int i = 0; i < 10; i++)
                    Fill(Star(Dice.Swing(belly * 1.3), Dice.Between(top + 60, -40), Dice.Between(9, 18)), Hex(Style.Trim).Fade(.9));
            }
            if (role == Role.Zombie)
            {
                // The wound is filled first, then three ribs are drawn across it.
                Fill(Smooth((10, top + trunk * .5), (60, top + trunk * .4), (90, top + trunk * .6), (60, top + trunk * .84), (14, top + trunk * .78)),
                    Hex(0x5A1A22));
                for (int i = 0; i < 3; i++)
                    Line(Hex(0xF0E2C0), 13, (6, top + trunk * .52 + i * 24), (50, top + trunk * .48 + i * 24), (96, top + trunk * .56 + i * 24));
            }
            if (role == Role.Farmer)
            {
                Fill(Smooth((-belly * .7, top + trunk * .4), (belly * .7, top + trunk * .4), Sharp(belly * .8, 0), Sharp(-belly * .8, 0)),
                    Hex(0xF0E6D0));
            }
        }, thickness: 230);
    }

    /// <summary>
    /// Bandits and warriors wear a vest of two halves that leave the chest open. Its side repeats
    /// the trunk's waist measure plus 4, so that no cloth shows past it; change both together.
    /// </summary>
    void Vest()
    {
        if (role == Role.Bandit || (race == Race.Goblin && role == Role.Warrior) || role == Role.Warrior)
            foreach (int side in FarAndNear)
                Part(Smooth((side * shoulder * .3, top + 2), (side * shoulder * .86, top + 8), (side * shoulder * 1.06, top + trunk * .22),
                    (side * (Math.Max(belly, shoulder * .8) + 4), top + trunk * .6), Sharp(side * hip * 1.1, -leg - 16),
                    Sharp(side * Math.Max(belly, shoulder) * .46, -leg - 22), (side * shoulder * .4, top + trunk * .5)),
                    Hex(role == Role.Warrior ? 0x8A5A34u : 0x5A4030u), () =>
                {
                    for (int i = 0; i < 4; i++)
                        Fill(Oval(side * shoulder * .52, top + trunk * .3 + i * trunk * .15, 6), Hex(Style.Trim));
                });
    }

    void Belt()
    {
        {
            double beltY = -leg - 12;
            double beltWidth = robe ? belly * 1.05 : hip * 1.12;
            // With a robe the belt moves up from the hips to .72 of the trunk, next to the robe's
            // widest point, which is why it takes its breadth from the belly.
            if (robe)
                beltY = top + trunk * .72;
            Part(Tube((-beltWidth, beltY - 4, 15), (0, beltY + 12, 17), (beltWidth, beltY - 4, 15)), Hex(Style.Wrap));
            Part(Slab(6, (-26, beltY - 12), (24, beltY - 12), (24, beltY + 34), (-26, beltY + 34)), Metal(Style.Trim),
                () => Fill(Slab(3, (-12, beltY + 2), (10, beltY + 2), (10, beltY + 20), (-12, beltY + 20)), Hex(Style.Wrap)));
            if (role is Role.Brute or Role.Warrior)
                Part(Smooth(Sharp(-hip * .7, beltY + 14), Sharp(hip * .7, beltY + 14), Sharp(hip * .5, beltY + 92), (10, beltY + 74),
                    Sharp(-8, beltY + 110), (-26, beltY + 76), Sharp(-hip * .6, beltY + 94)), Hex(0x9A6A3E));
        }
    }

    void Shoulders()
    {
        if (role is Role.Warrior or Role.Brute || role == Role.Knight)
        {
            // A brute wears one shoulder plate, on the near side; warriors and knights wear two.
            foreach (int side in role == Role.Brute ? new[] { -1 }
            : new[] { 1, -1 })
            {
                Part(Oval(side * shoulder * .9, top + trunk * .16, shoulder * .36, shoulder * .3, side * 24), Metal(Style.Metal));
                if (Dice.Chance("spikes", .6))
                    for (int i = 0; i < 3; i++)
                    {
                        // The spikes fan outwards: on the far side the angles are -94, -62 and
                        // -30, on the near side -86, -118 and -150. Each is drawn pointing up, so
                        // it is turned by the angle plus 90 to point away from the plate.
                        double angle = -90 + side * (i * 32 - 4);
                        At(side * shoulder * .9 + shoulder * .3 * Cos(angle), top + trunk * .16 + shoulder * .26 * Sin(angle), angle + 90, 1, 1,
                            () => Part(Smooth(Sharp(-11, 8), Sharp(0, -32), Sharp(11, 8)), Hex(0xF0E2C0), cast: .3));
                    }
            }
        }
    }

    void Head()
    {
        // The offset grows with the head's scale, so that large and small heads sit on the neck
        // alike.
        double headY = top - 78 * head;
        Resized(-6, headY, Dice.Between("tilt", -7, 5), head, () =>
        {
            if (role == Role.Zombie)
            {
                // The face has to be changed before PlayerHead is given it. It is one shared
                // object, so the changes last beyond this method.
                face.Eyes = 3;
                face.Mouth = 3;
                face.Beard = 0;
                face.Mark = 5;
            }
            if (role == Role.Knight && Dice.Chance("helm", .6))
            {
                new PlayerHead(Figure, face, Mood).Draw();
                // The helmet goes over the finished head and is stretched by 1.12 to enclose it;
                // the plume outside this block follows the head's tilt but not the stretch.
                At(0, -44, 0, 1.12, 1, () =>
                {
                    Part(Smooth(Sharp(-108, 40), (-112, -30), (-76, -102), (0, -128), (76, -102), (112, -30), Sharp(108, 40), (60, 24), Sharp(0, 44),
                        (-60, 24)), Metal(Style.Metal), () => Fill(Tube((0, -150, 13), (0, 60, 13)), Hex(Style.Trim)));
                });
                Part(Smooth((10, -160), (60, -230), (150, -220), Sharp(200, -130), (120, -160), (50, -150)), cloth);
            }
            else
            {
                // Gives the face the same dead colour as the body, in place of the race's own.
                if (role == Role.Zombie)
                    face.SkinColour = skin;
                if (role is Role.Mage or Role.Bandit or Role.Farmer && !face.IsWoman)
                    face.Hair = face.IsWoman ? 0 : face.Hair % 2 == 0 ? 2 : 6;
                if (role != Role.Zombie && face.Extra == 2)
                    face.Extra = 0;
                // The head comes first, because the hats, scarves and hoods below lie over its
                // hair and face.
                new PlayerHead(Figure, face, Mood).Draw();
                if (role == Role.Mage)
                {
                    At(0, -84, 0, 1.2, 1.15, () =>
                    {
                        Part(Smooth(Sharp(-84, 10), (-56, -90), (-20, -170), (40, -230), Sharp(120, -214), (72, -160), (70, -70), Sharp(86, 10)),
                            cloth, () =>
                        {
                            foreach (var (a, b) in new[] { (-14, -60), (30, -120), (38, -30) })
                                Fill(Star(a, b, 15), Hex(Style.Trim));
                        });
                        // The brim covers the lower edge of the cone, and the band then hides the
                        // seam between them.
                        Part(Smooth((-170, 12), (-80, -18), (0, -12), (80, -18), (172, 8), (84, 36), (-84, 38)), cloth.Darker(.15));
                        Part(Tube((-84, -12, 9), (0, 4, 11), (86, -12, 9)), Hex(Style.Trim));
                    });
                }
                // Four kinds of headgear: a dotted scarf over the mouth, a cocked hat with a
                // skull, a dotted headscarf with a loose end, and a hood.
                if (role == Role.Bandit)
                    switch (Dice.Below("hood", 4))
                    {
                        case 0:
                            Part(Smooth((-88, 22), (-9, 6), (86, 22), (76, 78), Sharp(-6, 150), (-78, 80)), cloth, () =>
                            {
                                for (int i = 0; i < 12; i++)
                                    Fill(Oval(Dice.Swing(70), Dice.Between(30, 120), 6), Hex(0xF0E6D0));
                            });
                            break;
                        case 1:
                            At(0, -82, -4, 1.15, 1.1, () =>
                            {
                                Part(Smooth((-96, 10), (-84, -60), (0, -92), (84, -60), (100, 10)), Hex(0x3A2E34));
                                Part(Smooth(Sharp(-176, -50), (-90, -24), Sharp(0, -84), (90, -24), Sharp(178, -56), (110, 30), (0, 44), (-110, 34)),
                                    Hex(0x2E2430), () => Line(Hex(Style.Trim), 6, (-160, -36), (-90, 14), (0, 28), (90, 12), (162, -40)));
                                Part(Oval(0, -26, 19, 17), Hex(0xF0E2C0), () =>
                                {
                                    Fill(Oval(-7, -27, 5, 6), Tone.Ink);
                                    Fill(Oval(7, -27, 5, 6), Tone.Ink);
                                }, ink: 4, cast: .3);
                            });
                            break;
                        case 2:
                            Part(Smooth(Sharp(-104, -42), (-90, -106), (0, -140), (90, -106), Sharp(104, -42), (0, -66)), cloth, () =>
                            {
                                for (int i = 0; i < 12; i++)
                                    Fill(Oval(Dice.Swing(80), Dice.Between(-130, -60), 7), Hex(0xF0E6D0));
                            });
                            Part(Smooth(Sharp(96, -58), (140, -80), Sharp(160, -30), (116, -36)), cloth);
                            break;
                        default:
                            // The outline goes round the outside of the hood and comes back along
                            // the inside, which leaves the face open.
                            Part(Smooth((0, -172), (96, -130), (126, -20), (112, 60), Sharp(80, 100), (94, 10), (60, -66), (0, -88), (-60, -66),
                                (-94, 10), Sharp(-80, 100), (-112, 60), (-126, -20), (-96, -130)), cloth.Darker(.1));
                            break;
                    }
                if (role == Role.Farmer)
                    At(0, -78, 0, 1.2, 1.1, () =>
                    {
                        Part(Smooth((-80, 8), (-70, -60), (0, -80), (70, -60), (80, 8)), Hex(0xE0B85A));
                        Part(Smooth((-164, 10), (-70, -8), (0, -4), (80, -10), (168, 4), (80, 32), (-70, 34)), Hex(0xE8C46A), () =>
                        {
                            // The straw lines start 14 apart and end 25 apart, so they fan out
                            // across the brim.
                            for (int i = -6; i < 7; i++)
                                Line(Hex(0x9A7020).Fade(.6), 4, (i * 14, -8), (i * 25, 30));
                        });
                    });
                if (role is Role.Warrior or Role.Brute && race != Race.Demon && Dice.Chance("horned", .5))
                {
                    // The horns come before the helmet, which covers their roots.
                    foreach (int side in FarAndNear)
                        Part(Tube((side * 70, -92, 22), (side * 120, -110, 19), (side * 142, -160, 12), (side * 128, -206, 1)), Hex(0xF0E2C0));
                    Part(Smooth(Sharp(-102, -36), (-88, -106), (0, -140), (88, -106), Sharp(102, -36), (0, -56)), Metal(Style.Metal),
                        () => Fill(Tube((0, -160, 11), (0, 0, 11)), Hex(Style.Trim)));
                }
            }
        });
    }

    void Hands()
    {
        // The far arm and its paw come first, then the near pair over them. The return means a
        // zombie never gets a weapon or shield.
        if (role == Role.Zombie)
        {
            Arm(1, shoulder * .6, top + trunk * .42, restX, restY);
            Paw(restX - arm * .7, restY, arm * 1.05, -78, hand, 4, 0x6A5A3A, .3);
            Arm(-1, -shoulder - arm * 1.6, top + trunk * .42, handX, handY);
            Paw(handX - arm * .7, handY, arm * 1.05, -82, hand, 4, 0x6A5A3A, .3);
            return;
        }
        double size = build == 3 ? .78 : build == 0 ? 1.12 : .95;
        // Mages get the number that leads to the staff. For the others sword and mace have two
        // numbers each and the axe one, so the axe turns up half as often.
        int weapon = role == Role.Mage ? 5 : Dice.Below("armed", 5);
        Resized(handX - arm * .3, handY + 6, Dice.Between("wr", -30, -6), size, () =>
        {
            switch (weapon)
            {
                case 0:
                    Weapons.Sword();
                    break;
                case 1:
                    Weapons.Axe();
                    break;
                case 2:
                    Weapons.Mace();
                    break;
                case 3:
                    Weapons.Sword();
                    break;
                case 4:
                    Weapons.Mace();
                    break;
                default:
                    Weapons.Staff();
                    break;
            }
        });
        // Drawn after the weapon and at the same x, so that the fingers close over the handle.
        Fist(handX - arm * .3, handY + 4, arm * 1.18, -8, role == Role.Knight ? Metal(Style.Metal) : hand);
        // A shield needs the low far hand of pose 2, and it takes the place of that fist. Mages
        // don't carry one.
        if (pose == 2 && role != Role.Mage && Dice.Chance("shield", .6))
        {
            At(restX + 6, restY - 20, 8, .82, .82, Weapons.Shield);
        }
        else
            Fist(restX, restY, arm * 1.12, pose == 1 ? 0 : 100, role == Role.Knight ? Metal(Style.Metal) : hand, -1);
    }

    /// <summary>
    /// Draws one arm through its elbow (ex, ey) to its wrist (wx, wy); side is 1 for the far arm
    /// and -1 for the near one. The bare forearm comes first, so that the sleeve overlaps it at the
    /// elbow. The hand isn't included: the caller or Hands adds a fist or paw at the same wrist.
    /// </summary>
    void Arm(int side, double ex, double ey, double wx, double wy)
    {
        Part(Tube((ex + (wx - ex) * .0, ey, arm * .92), ((ex + wx) / 2, (ey + wy) / 2, arm * .9), (wx, wy, arm * .8)), hand);
        // The middle point lies 40 percent of the way from the shoulder to the elbow. For the
        // middling build's far arm that is 106 + (167 - 106) * .4, about 130.
        Part(Tube((side * shoulder * .78, top + trunk * .2, arm * 1.12), (side * shoulder * .95 + (ex - side * shoulder * .95) * .4, top + trunk * .3,
            arm * 1.1), (ex, ey, arm * 1.16)), sleeve, () =>
        {
            // The bars step outwards from the shoulder by slightly more than the arm's thickness
            // and span the whole trunk's height, so they cross the sleeve at any slope.
            if (role == Role.Bandit && Dice.Chance("stripe", .6))
                for (int i = 0; i < 6; i++)
                    Line(Hex(0xF0E6D0).Fade(.85), arm * .5, (side * shoulder * .6 + side * i * arm * 1.1, top),
                        (side * shoulder * .6 + side * i * arm * 1.1, top + trunk));
        });
    }
}
