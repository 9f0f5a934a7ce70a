/*
 * Draws one of five sea creatures in layers, back to front. The constructor rolls the kind and the
 * shared colours, and Draw uses that number to pick the one body method that runs. Each body
 * method rolls its own sizes and places its parts around x = 0, with y = 0 as the ground and
 * negative y going up. Parts drawn later cover earlier ones, so limbs and fins come before the
 * body that hides their roots, and faces come after it.
 */
namespace KestroGames.Content;

/// <summary>An angler in boots, an octopus, a crab, a shark and a jellyfish.</summary>
sealed class SeaFolk : Monster
{
    /// <summary>
    /// Index into the array in Draw, from 0 to 4. The bound in the constructor and the length of
    /// that array have to change together.
    /// </summary>
    readonly int kind;
    readonly SKColor colour, pale, iris;
    readonly Material skin;

    public SeaFolk(Figure figure) : base(figure)
    {
        kind = Dice.Below("kind", 5);
        colour = Dice.Pick("colour", Hex(0x2F8F9F), Hex(0x4A7FC8), Hex(0xD8603A), Hex(0x8A5AB0), Hex(0x5FA070), Hex(0xE08AA0));
        skin = Shiny(colour, .6);
        // The skin colour lightened by half, used for bellies, suckers and spots so that they
        // always match the skin.
        pale = colour.Lighter(.5);
        iris = Dice.Pick("iris", Hex(0xE0A020), Hex(0xC8402E), Hex(0x3E7FB8));
    }

    public override void Draw()
    {
        // The order here gives the kind its meaning: 0 is the angler and 4 the jellyfish. Moving
        // an entry changes which creature an existing roll shows.
        Action[] plans = [Angler, Octopus, Crab, Shark, Jellyfish];
        plans[kind]();
    }

    void Angler()
    {
        // Roughly half the body's breadth, since the outline runs from -1.05 to 1 times this. At
        // 200 the body spans x from -210 to 200, and the tail and fins shift along with it.
        double width = Dice.Between("width", 170, 220);
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 60 + 20, -110, 24), (side * 70 + 20, -50, 20)), pale.Darker(.2));
            Boot(side * 70 + 20, 0, 38, Hex(0xE0B030), 0xF0D060);
        }
        Part(Smooth(Sharp(width * .7, -300), (width + 70, -390), Sharp(width + 190, -440), (width + 130, -300), Sharp(width + 190, -170),
            (width + 60, -220)), skin.Darker(.12), () =>
        {
            // Four fin rays fan out from one root, with their ends 66 apart, at y = -400, -334,
            // -268 and -202.
            for (int i = 0; i < 4; i++)
                Line(colour.Darker(.45), 5, (width * .7, -300), (width + 180, -400 + i * 66));
        });
        Part(Smooth((-90, -470), (-40, -560), Sharp(80, -620), (90, -540), Sharp(170, -540), (120, -440)), skin.Darker(.12), () =>
        {
            for (int i = 0; i < 4; i++)
                Line(colour.Darker(.45), 5, (-20 + i * 30, -440), (30 + i * 34, -600));
        });
        Part(Smooth((-width * .4, -490), (width * .4, -490), (width * .95, -370), (width, -240), (width * .6, -110), (-width * .5, -96),
            (-width * 1.05, -200), (-width * 1.04, -360)), skin, () =>
        {
            Fill(Smooth((-width * 1.2, -250), (0, -190), (width * 1.1, -220), (width, 0), (-width * 1.2, 0)), pale);
            // Scale marks in four rows of five, 42 apart. Odd rows shift by 20, about half a step,
            // so they sit like roof tiles. They start at x = 20 and run right, which keeps them
            // off most of the face on the left.
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 5; i++)
                {
                    double x = 20 + i * 42 + row % 2 * 20, y = -420 + row * 48;
                    Line(colour.Darker(.35).Fade(.8), 5, (x, y), (x + 20, y + 18), (x + 40, y));
                }
        });
        Part(Smooth(Sharp(width * .4, -290), (width * .76, -300), Sharp(width * 1.0, -220), (width * .7, -190), (width * .5, -220)), skin.Lighter(.1),
            () =>
        {
            for (int i = 0; i < 3; i++)
                Line(colour.Darker(.4), 4, (width * .45, -260), (width * .9, -260 + i * 24));
        });
        Mouth(-50, -270, width * 1.36, Dice.Between("mouth", 60, 110), Dice.Between("smile", -30, 6), Dice.Pick("teeth", "fang", "both", "saw"));
        // The face is turned to the left: the left eye is the larger and sits farther from the
        // middle. The other bodies here place their eyes in the same way.
        Eye(50, -400, 42, Mood, 1, iris, colour);
        Eye(-90, -398, 54, Mood, -1, iris, colour);
        if (Dice.Chance("lamp", .65))
        {
            // The stalk ends 30 above the centre of the bulb, which is the bulb's radius, so the
            // two just touch. Glow and bulb share one centre and must move together.
            Part(Tube((-10, -486, 12), (-40, -600, 9), (-130, -630, 7), (-180, -560, 5)), skin);
            Under(() => Glow(-184, -530, 120, Hex(0xF8F080).Fade(.8)));
            Part(Oval(-184, -530, 30), Shiny(Hex(0xFFF8B0), 1));
        }
    }

    void Octopus()
    {
        double width = Dice.Between("width", 150, 190);
        double height = Dice.Between("height", 230, 320);
        // Four pairs less one make seven arms. The left arm of the last pair is skipped because
        // the raised arm after this loop takes its place as the eighth.
        for (int i = 0; i < 4; i++)
            foreach (int side in FarAndNear)
            {
                if (i == 3 && side < 0)
                    continue;
                // Roots lie 36 apart and bends 74 apart, so the arms spread as they go out: on the
                // right the roots are at 40, 76, 112 and 148, and the bends at 150, 224, 298 and
                // 372.
                double bx = side * (40 + i * 36);
                double ex = side * (150 + i * 74);
                // Arms of even index keep their tips low, while odd ones curl up by a rolled
                // amount. With up = 100 the tip rises from y = -84 to -184.
                double up = i % 2 == 0 ? 0 : Dice.Between(60, 150);
                var arm = Tube((bx * .7, -150, 44), (bx * 1.5, -60, 38), (ex * .85, -34, 28), (ex + side * 30, -60 - up * .5, 18),
                    (ex + side * 6, -100 - up, 9), (ex - side * 18, -84 - up, 3));
                Part(arm, i % 2 == 0 ? skin : skin.Darker(.12), () =>
                {
                    // Seven suckers, 34 apart going outwards. The first five stay at y = -26 and
                    // the last two climb to -42 and -58, following the bend of the arm.
                    for (int j = 0; j < 7; j++)
                        Fill(Oval(bx + side * j * 34, -26 - (j > 4 ? (j - 4) * 16 : 0), 8, 6), pale);
                });
            }
        Part(Tube((-110, -150, 40), (-210, -130, 34), (-270, -230, 26), (-230, -310, 16), (-270, -350, 7)), skin, () =>
        {
            for (int j = 0; j < 6; j++)
                Fill(Oval(-200 - j % 2 * 30, -120 - j * 40, 8), pale);
        });
        if (Dice.Chance("armed", .6))
        {
            // The weapon is drawn before the short tube that crosses the same point, so the arm's
            // tip seems to wrap round the handle. Moving one means moving the other.
            At(-268, -290, -14, .85, .85, () =>
            {
                if (Dice.Chance("w2"))
                    Weapons.Sword();
                else
                    Weapons.Mace();
            });
            Part(Tube((-300, -260, 15), (-268, -290, 17), (-236, -282, 10)), skin);
        }
        var head = Smooth((0, -190 - height), (width * .8, -150 - height * .84), (width * 1.04, -130 - height * .4), (width * .8, -150),
            (width * .5, -90), (-width * .6, -90), (-width * .86, -150), (-width * 1.06, -130 - height * .4), (-width * .84, -150 - height * .84));
        Part(head, skin, () =>
        {
            // The spots keep to the upper head, clear of the eyes: for a height of 300 they fall
            // between y = -310 and -470.
            for (int i = 0; i < 10; i++)
                Fill(Oval(Dice.Swing(width * .8), -Dice.Between(height * .7 + 100, height + 170), Dice.Between(8, 20)), pale.Fade(.6));
        });
        Eye(50, -190, 42, Mood, 1, iris, colour);
        Eye(-74, -188, 51, Mood, -1, iris, colour);
        Mouth(-16, -124, 140, Dice.Between("mouth", 26, 54), Dice.Between("smile", -10, 24), Dice.Pick("teeth", "one", "none", "gap", "fang"));
        // The crown of the head is at -190 - height, so the hat starts 24 below it and sits on the
        // head at any height.
        if (Dice.Chance("hat", .6))
            Hat(0, -166 - height, 230, Dice.Below("hat", 5));
    }

    void Crab()
    {
        double width = Dice.Between("width", 200, 260);
        // Three pairs of legs whose knees step outwards by 40. The last foot is pulled back by 60,
        // so for a width of 200 the feet stand at 260, 290 and 260.
        for (int i = 0; i < 3; i++)
            foreach (int side in FarAndNear)
                Part(Tube((side * width * .6, -140, 21), (side * (width + 30 + i * 40), -190 + i * 30, 18),
                    (side * (width + 60 + i * 30 - (i == 2 ? 60 : 0)), -10, 4)), skin.Darker(.16));
        // The parameter names mislead: turn goes where other calls of At pass the scale, and size
        // where they pass the tilt. The sign of side mirrors the pincer, so one drawing serves
        // both claws.
        void Claw(int side, double x, double y, double turn, double size)
        {
            Part(Tube((side * width * .7, -230, 30), (side * (width + 50), -250, 27), (x, y, 24)), skin.Darker(.06));
            At(x, y, size, side * turn, turn, () =>
            {
                Part(Smooth((-20, 10), (30, -10), (90, -40), Sharp(130, -120), (60, -96), (10, -60), (-30, -30)), skin.Darker(.08));
                Part(Smooth((-40, 20), (-70, -50), (-50, -130), Sharp(40, -190), (16, -120), Sharp(34, -96), (14, -60), (50, -10), (30, 30)), skin);
                for (int i = 0; i < 3; i++)
                    Part(Smooth(Sharp(18 - i * 3, -130 + i * 30), Sharp(40, -116 + i * 26), Sharp(14, -108 + i * 30)), Hex(0xFFF3D6),
                        ink: InkWidth * .7, cast: 0);
            });
        }
        // The right claw has a fixed scale of .85 and the left rolls 1.05 to 1.4, so the left is
        // always the larger.
        Claw(1, width + 70, -330, .85, 10);
        Claw(-1, -width - 80, -360, Dice.Between("cq", 1.05, 1.4), -10);
        // Stalks come before the shell, which hides their lower ends. Their tops at y = -390 must
        // stay under the eyes drawn last at about -410.
        foreach (int side in FarAndNear)
            Part(Tube((side * 60 - 14, -290, 14), (side * 70 - 14, -390, 13)), skin);
        var shell = Smooth((0, -330), (width * .7, -310), Sharp(width * 1.08, -230), (width * .9, -130), (width * .4, -74), (-width * .4, -74),
            (-width * .9, -130), Sharp(-width * 1.08, -230), (-width * .7, -310));
        Spikes(shell, -150, -30, 7, 15, 34, skin.Lighter(.15));
        Part(shell, skin, () =>
        {
            for (int i = 0; i < 12; i++)
                Fill(Oval(Dice.Swing(width * .8), -Dice.Between(200, 310), Dice.Between(6, 16)), colour.Darker(.3).Fade(.6));
        });
        Mouth(-12, -190, width * .9, Dice.Between("mouth", 50, 80), Dice.Between("smile", -14, 30), Dice.Pick("teeth", "fang", "gap", "saw"));
        Eye(64, -410, 40, Mood, 1, iris, colour);
        Eye(-88, -412, 48, Mood, -1, iris, colour);
    }

    void Shark()
    {
        // The shark's outline uses fixed numbers; only its weapon, mouth and clothing are rolled.
        // Tail, fin and arms come first so that the body covers where they join.
        Part(Tube((60, -150, 56), (190, -90, 36), (290, -120, 18)), skin);
        Part(Smooth(Sharp(270, -110), (310, -180), Sharp(390, -230), (350, -130), Sharp(370, -50), (300, -80)), skin);
        foreach (int side in FarAndNear)
            Foot(side * 76 + 10, 0, 50, skin.Darker(.1), 3, false);
        Part(Smooth(Sharp(60, -540), (130, -600), Sharp(230, -620), (190, -500), Sharp(190, -400)), skin.Darker(.08));
        Part(Tube((120, -330, 44), (210, -260, 38), (230, -180, 32)), skin);
        Fist(230, -156, 42, 90, skin, -1);
        Part(Tube((-120, -330, 44), (-220, -270, 38), (-230, -370, 32)), skin);
        if (Dice.Chance("armed", .7))
        {
            At(-232, -396, -18, 1, 1, () =>
            {
                // Despite its key, this roll only chooses the weapon: 0 axe, 1 mace, 2 sword.
                switch (Dice.Below("width", 3))
                {
                    case 0:
                        Weapons.Axe();
                        break;
                    case 1:
                        Weapons.Mace();
                        break;
                    default:
                        Weapons.Sword();
                        break;
                }
            });
        }
        // Centred where the weapon was placed and drawn after it, so the fingers close over the
        // handle. Without a weapon the fist is still drawn.
        Fist(-232, -396, 42, -10, skin);
        Part(Smooth((30, -640), (120, -540), (166, -380), (160, -180), (100, -40), (-90, -40), (-160, -180), (-170, -330), (-190, -440),
            Sharp(-170, -560), (-60, -640)), skin, () =>
        {
            Fill(Smooth((-240, -470), (-60, -420), (60, -330), (80, -150), (40, 0), (-220, 0)), Hex(0xF0ECE0));
            for (int i = 0; i < 3; i++)
                Line(colour.Darker(.5), 7, (96 + i * 20, -430), (84 + i * 20, -390), (96 + i * 20, -350));
        });
        Mouth(-70, -440, 200, Dice.Between("mouth", 60, 110), -10, "both", true, 14);
        Eye(30, -540, 32, Mood, 1, iris, colour);
        Eye(-84, -538, 40, Mood, -1, iris, colour);
        // 0 gives a belt, 1 gives starred trunks, and 2 falls through both tests and leaves the
        // shark bare.
        int accessory = Dice.Below("acc", 3);
        if (accessory == 0)
            Part(Tube((-160, -150, 16), (0, -126, 18), (156, -156, 16)), Wood);
        else if (accessory == 1)
            Part(Smooth((-160, -190), (0, -160), (160, -190), Sharp(150, -70), (0, -50), Sharp(-150, -70)), Hex(0xD8502E), () =>
            {
                for (int i = 0; i < 12; i++)
                    Fill(Star(Dice.Swing(140), Dice.Between(-170, -60), 15), Hex(0xFFF0C0));
            });
    }

    void Jellyfish()
    {
        // Lifts the figure off the ground and sets its shadow strength. The other four bodies
        // leave both values alone.
        Hover = 60;
        ShadowStrength = .6;
        double width = Dice.Between("width", 180, 230);
        for (int i = 0; i < 7; i++)
        {
            // Seven tentacles spread evenly from -.75 to .75 of the width. At 200 that is from
            // -150 to 150 in steps of 50.
            double x = -width * .75 + i * width * .25;
            // One rolled sway pushes the middle points to opposite sides, which gives each
            // tentacle an S shape. The tips end at y = -10, -40 or -70 in turn, so the fringe is
            // uneven.
            double z = Dice.Swing(40);
            Part(Tube((x, -260, 17), (x + z, -170, 14), (x - z, -90, 11), (x + z * .8, -10 - (i % 3) * 30, 3)), i % 2 == 0 ? skin.Lighter(.25)
                : skin);
        }
        Part(Smooth((0, -600), (width * .8, -530), (width * 1.1, -350), Sharp(width * 1.06, -250), (width * .72, -280), (width * .36, -240),
            (0, -276), (-width * .36, -240), (-width * .72, -280), Sharp(-width * 1.06, -250), (-width * 1.1, -350), (-width * .8, -530)), skin, () =>
        {
            Glow(0, -280, width, pale.Fade(.8));
            for (int i = 0; i < 8; i++)
                Fill(Oval(Dice.Swing(width * .8), -Dice.Between(470, 580), Dice.Between(10, 26)), pale.Fade(.6));
        });
        Eye(50, -390, 40, Mood, 1, iris, colour);
        Eye(-78, -388, 49, Mood, -1, iris, colour);
        Mouth(-16, -318, 120, Dice.Between("mouth", 24, 40), Dice.Between("smile", -10, 20), "one");
        if (Dice.Chance("hat", .6))
            Hat(0, -580, 240, Dice.Below("hat", 5));
    }
}
