/*
 * Paints a hooded dark elf with a red scarf and mask and a sword in each hand. Draw runs the steps
 * from back to front: scarf and rear arm first, then legs, body and head, and the front arm last,
 * so later pieces cover the joints of earlier ones. The steps share the colours and gear set once
 * in the constructor, and place their shapes by fixed coordinates in one common space, where up is
 * negative y. Moving a joint therefore means moving the pieces laid on it too.
 */
namespace KestroGames.Content;

sealed class AssassinHero : Hero
{
    readonly ItemStyle gear;
    readonly SKColor cloth, dark, red;
    readonly Material steel;

    public AssassinHero(Figure figure) : base(figure)
    {
        gear = new ItemStyle(0x9AA6B8, 0xC8A048, 0xB0304A, 0x2E2A40, 0xD0405A);
        cloth = Hex(0x47507A);
        dark = Hex(0x333A5C);
        red = Hex(0xB8304A);
        // Reads gear, so it has to come after gear is assigned.
        steel = Metal(gear.Metal);
    }

    public override void Draw()
    {
        Scarf();
        RearArm();
        Legs();
        Body();
        Head();
        FrontArm();
    }

    void Scarf()
    {
        Part(Smooth((60, -420), (130, -470), (210, -460), (280, -520), Sharp(352, -530), (310, -470), (226, -408), (140, -400)), red,
            () => Folds(red, 6, (110, -430, 200, -430, 300, -496)));
        Part(Smooth((60, -410), (140, -400), (220, -360), (280, -380), Sharp(336, -350), (250, -310), (150, -346), (70, -380)), red.Darker(.15),
            () => Folds(red, 6, (110, -390, 200, -350, 290, -356)));
    }

    void RearArm()
    {
        // The sword goes down before the arm, and the fist, centred 2 units from the grip, closes
        // over it. FrontArm passes the same shape, guard and pommel choices, so change both calls
        // to keep the swords a pair.
        At(252, -300, 128, 1, 1, () => Hold(0, 0, 0, .74, gear, w => w.Sword(), ("shape", 2, Weapons.Swords), ("guard", 3, 5), ("pommel", 1, 3)));
        Limb(dark, 34, 32, 28, 82, -366, 172, -370, 238, -314);
        Cuff(222, -328, 25, -52, Hex(0x2E2A40), gear.Trim);
        Fist(252, -298, 28, 120, dark, -1);
    }

    void Legs()
    {
        Limb(dark, 48, 44, 34, 44, -214, 132, -170, 150, -52);
        Boots(154, -6, 38, 1, Hex(0x2E2A40), gear.Trim, .9);
        Limb(cloth, 50, 46, 36, -46, -214, -150, -196, -124, -52);
        Boots(-126, 4, 38, -1, Hex(0x2E2A40), gear.Trim);
        Part(Oval(-82, -52, 17), Shiny(Gold, .8), () =>
        {
            Line(Hex(0x6A4410), 4, (-98, -50), (-82, -44), (-66, -50));
            Fill(Oval(-82, -40, 4), Hex(0x3A2410));
        }, ink: 4, cast: .4);
        // The pads sit on the middle points of the two Limb calls above, (-150, -196) and (132,
        // -170), and must follow them if a knee moves. The trim line dips 6 units in the middle to
        // suggest a curve.
        foreach (var (x, y, r) in new[] { (-146, -196, 36), (130, -172, 32) })
            Part(Oval(x, y, r, r * .86), Hex(0x2E2A40), () => Line(Hex(gear.Trim), 5, (x - r, y), (x, y + 6), (x + r, y)));
    }

    void Body()
    {
        Part(Smooth((-80, -414), (40, -428), (94, -384), (90, -300), (74, -212), (0, -190), (-74, -206), (-98, -290), (-112, -370)), cloth, () =>
        {
            Fill(Smooth(Sharp(-70, -420), Sharp(30, -430), Sharp(24, -190), Sharp(-40, -190)), dark);
            foreach (int i in new[] { 0, 1, 2 })
                Line(Hex(gear.Trim), 6, (-54, -380 + i * 52), (-16, -370 + i * 52), (26, -384 + i * 52));
        }, thickness: 160);
        Line(Hex(0x2E2A40), 20, (-104, -390), (-10, -300), (84, -236));
        // The blades step along the strap drawn just before: the first is at (-76, -364) and the
        // last at (44, -256), both close to its line. A change to the strap's slope needs the same
        // change in the 40 and 36 steps.
        for (int i = 0; i < 4; i++)
            At(-76 + i * 40, -364 + i * 36, -44, 1, 1, () => Part(Smooth(Sharp(-9, -22), Sharp(9, -22), Sharp(9, 14), Sharp(0, 32), Sharp(-9, 14)),
                steel, ink: 3.4, cast: .3));
        Belt(86, -220, 14, 14, 0x2E2A40, gear.Trim, 24);
        Part(Smooth(Sharp(-70, -206), Sharp(20, -196), Sharp(6, -110), (-30, -130), Sharp(-66, -106)), red,
            () => Folds(red, 5, (-50, -190, -50, -150, -52, -120), (-10, -190, -12, -150, -10, -124)));
    }

    void Head()
    {
        Part(Smooth((-16, -640), (84, -600), (116, -500), (100, -410), Sharp(60, -372), (-20, -384), (-100, -380), Sharp(-128, -420), (-132, -510),
            (-104, -600)), dark);
        // Sits between the hood's dark back and the mask. Mouth is not set here, and the mask
        // covers the lower face.
        Face(new FaceFeatures
        {
            Race = Race.DarkElf, IsWoman = true, IsHooded = true, Hair = 7, HairColour = 6, Brows = 1, Eyes = 1, Nose = 6, Iris = 0,
            Ears = 2
        }, -22, -496, .80, -8, new(.32, 12, .2, .5, -.5, .05));
        Part(Smooth(Sharp(-104, -500), (-60, -484), (-34, -496), (10, -486), Sharp(54, -506), (56, -452), (34, -404), (-26, -384), (-76, -404),
            (-104, -450)), red, () => Folds(red, 5, (-90, -470, -30, -450, 40, -470), (-80, -440, -30, -424, 30, -440)));
        // The front rim of the hood comes after the mask, so it frames both the face and the
        // mask's outer edges.
        Part(Smooth(Sharp(-128, -430), (-140, -520), (-106, -612), (-14, -650), (82, -608), (114, -510), Sharp(98, -424), (84, -500), (58, -566),
            (-16, -594), (-90, -566), (-114, -500)), cloth, () => Line(Hex(gear.Trim), 6, (-112, -470), (-96, -560), (-16, -602), (62, -562),
                (92, -470)));
        Collar(-108, 80, -400, 20, 20, red, () => Folds(red, 5, (-80, -396, -20, -380, 50, -396)));
    }

    void FrontArm()
    {
        At(-238, -352, -64, 1, 1, () => Hold(0, 0, 0, .78, gear, w => w.Sword(), ("shape", 2, Weapons.Swords), ("guard", 3, 5), ("pommel", 1, 3)));
        Limb(cloth, 36, 34, 29, -100, -370, -150, -290, -222, -340);
        Cuff(-206, -328, 26, 52, Hex(0x2E2A40), gear.Trim);
        Fist(-240, -352, 29, -60, dark);
    }
}
