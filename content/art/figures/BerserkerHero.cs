/*
 * Paints a bare-chested orc in furs with a flower wreath and a large axe held in two hands. Draw
 * goes from legs and rear arm through body and head to the axe, with later pieces covering earlier
 * ones. RearArm paints no hand: both fists belong to Axe, because they have to be painted over the
 * handle. Short hairs on the furs are scattered with Dice, while the other shapes stand at fixed
 * places.
 */
namespace KestroGames.Content;

sealed class BerserkerHero : Hero
{
    readonly ItemStyle gear;
    readonly SKColor skin, fur;
    readonly Material hand;

    public BerserkerHero(Figure figure) : base(figure)
    {
        gear = new ItemStyle(0xA8B2BA, 0xC8843A, 0xB5432F, 0x5A3420, 0xD8402E);
        skin = Hex(0x86A84C);
        fur = Hex(0x7A5236);
        // Converts the skin colour to a Material, so skin must be set first. The plain colour is
        // kept because the shading calls Darker on it.
        hand = skin;
    }

    public override void Draw()
    {
        Legs();
        RearArm();
        Body();
        Head();
        Axe();
    }

    void Legs()
    {
        Limb(Hex(0x6A4A34), 46, 42, 36, 58, -196, 84, -116, 88, -50);
        Limb(Hex(0x6A4A34), 48, 44, 38, -58, -196, -96, -116, -104, -48);
        foreach (int side in FarAndNear)
        {
            // The boot and its fur cuff both hang from x, so shifting a foot here moves the two
            // together, but the Limb ends above must be moved by hand.
            double x = side > 0 ? 94 : -108;
            Boots(x, side > 0 ? -6 : 4, 42, side, Hex(0x5A3420), 0x8A6A4A, side > 0 ? .86 : 1);
            Part(Tufts(Tube((x - 46, -84, 17), (x, -78, 19), (x + 44, -84, 17)), 18, 10, .6), fur);
        }
    }

    void RearArm()
    {
        Limb(hand, 62, 54, 44, 176, -420, 262, -330, 166, -232, () => Line(skin.Darker(.4), 7, (210, -400), (250, -370), (250, -330)));
    }

    void Body()
    {
        Part(Tufts(Smooth((-116, -236), (0, -218), (116, -236), (146, -130), (70, -110), (0, -104), (-70, -110), (-150, -130)), 34, 24, .9), fur,
            () =>
        {
            for (int i = 0; i < 14; i++)
            {
                // The root is rolled once and kept, so both ends of the hair stay together and it
                // always hangs 20 down and 2 to the right.
                double x = Dice.Swing(120);
                double y = -Dice.Between(130, 220);
                Line(fur.Darker(.4), 5, (x, y), (x + 2, y + 20));
            }
        });
        Part(Smooth((-84, -470), (84, -470), (190, -430), (186, -336), (128, -232), (0, -210), (-128, -232), (-192, -336), (-194, -430)), hand, () =>
        {
            var shade = skin.Darker(.3).Fade(.55);
            foreach (int side in FarAndNear)
            {
                // Adding -12 after the side factor moves the mirror axis left of the figure's
                // centre, so 150 becomes 138 on one side and -162 on the other. The centre line
                // and navel below use the same offset.
                Fill(Smooth(Sharp(side * 8 - 12, -370), (side * 70 - 12, -346), (side * 150 - 12, -360), Sharp(side * 176, -404),
                    (side * 150 - 12, -336), (side * 60 - 12, -326)), shade);
                Line(skin.Darker(.5), 8, (side * 10 - 12, -366), (side * 70 - 12, -334), (side * 156 - 12, -356));
                for (int i = 0; i < 3; i++)
                    Line(skin.Darker(.42).Fade(.85), 6, (side * 10 - 12, -308 + i * 28), (side * 40 - 12, -300 + i * 28),
                        (side * 72 - 12, -310 + i * 28));
            }
            Line(skin.Darker(.5), 6, (-12, -440), (-14, -330), (-12, -236));
            Fill(Oval(-12, -250, 8, 10), skin.Darker(.55));
            foreach (int i in new[] { 0, 1, 2 })
                Fill(Smooth(Sharp(60, -440 + i * 26), (100, -452 + i * 26), Sharp(166, -440 + i * 26), (104, -430 + i * 26)),
                    Hex(0xB5322A).Fade(.85));
            Fill(Smooth((-118, -420), (-96, -436), (-78, -420), (-60, -436), (-40, -418), Sharp(-78, -376)), Hex(0xC8405A).Fade(.85));
        }, thickness: 250);
        // The belt comes after both kilt and torso to cover the seam between them, and the skull
        // buckle then goes over the belt.
        Part(Tube((-126, -238, 18), (0, -216, 20), (126, -238, 18)), Hex(gear.Wrap));
        Part(Smooth((-34, -250), (0, -262), (34, -250), (40, -214), (20, -196), (18, -176), (-18, -176), (-20, -196), (-40, -214)), Hex(0xF0E2C0),
            () =>
        {
            Fill(Oval(-15, -222, 11, 13), Tone.Ink);
            Fill(Oval(15, -222, 11, 13), Tone.Ink);
            Fill(Polygon((-5, -200), (0, -210), (5, -200)), Tone.Ink);
        });
    }

    void Head()
    {
        Part(Tufts(Smooth((-190, -440), (-110, -500), (0, -486), (110, -500), (190, -440), (150, -396), (70, -410), (0, -398), (-76, -410),
            (-150, -396)), 40, 26, .9), fur, () =>
        {
            for (int i = 0; i < 16; i++)
            {
                double x = Dice.Swing(160);
                double y = -Dice.Between(420, 480);
                Line(fur.Darker(.4), 5, (x, y), (x + 3, y + 22));
            }
        });
        Face(new FaceFeatures
        {
            Race = Race.Orc, Hair = 1, HairColour = 4, Mouth = 3, Brows = 5, Eyes = 5, Beard = 8, Nose = 4, Mark = 2, Iris = 5,
            Ears = 2
        }, -12, -546, .90, -5, new(.08, 22, .16, .34, -.2, 0), () =>
        {
            // Nine flowers form an arc over the head, with coordinates relative to the face.
            for (int i = 0; i < 9; i++)
            {
                // Despite its name this is an angle in degrees, from 198 to 342. At i = 4 it is
                // 270, giving x 0 and y -34 - 63 = -97, the top of the arc; the ends lie at x -87
                // and 87, y -54.
                double pink = 198 + i * 18;
                double x = 92 * Cos(pink);
                double y = -34 + 88 * Sin(pink) * .72;
                At(x, y, i * 40, 1, 1, () =>
                {
                    for (int strand = 0; strand < 6; strand++)
                        Part(Oval(17 * Cos(strand * 60), 17 * Sin(strand * 60), 13, 9, strand * 60), i % 3 == 1 ? Hex(0xF8B8C8) : Hex(0xFFF8EC), ink: 3, cast: .15);
                    // Painted after the six petals to cover the place where they meet.
                    Part(Oval(0, 0, 9), Gold, ink: 3, cast: .2);
                });
            }
        });
    }

    void Axe()
    {
        // The two fists fall on opposite sides of this origin, along the tilted handle. Moving or
        // turning the axe means moving both.
        At(-74, -236, -60, 1, 1, () => Hold(0, 0, 0, 1.4, gear, w => w.Axe(), ("shape", 1, Weapons.Axes)));
        Fist(92, -186, 46, 30, hand, -1);
        Limb(hand, 64, 56, 46, -180, -420, -268, -330, -168, -320, () => Line(skin.Darker(.4), 7, (-214, -400), (-254, -366), (-250, -330)));
        // The wrist guard lies over the forearm, and the near fist follows it so that the hand
        // overlaps its edge.
        At(-196, -324, 6, 1, 1, () => Part(Slab(10, (-26, -47), (24, -50), (26, 48), (-26, 50)), Hex(gear.Wrap), () =>
        {
            for (int i = -1; i < 2; i++)
                Fill(Oval(0, i * 26, 6), Hex(gear.Trim));
        }));
        Fist(-148, -316, 48, 36, hand);
    }
}
