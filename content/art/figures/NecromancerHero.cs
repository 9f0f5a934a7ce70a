/*
 * Draws a robed caster with a flame in one hand, a staff in the other and a skeletal dog at the
 * feet. The constructor prepares the colours, and Draw then calls the part methods from back to
 * front, so the order of calls decides what covers what. Parts share one coordinate space in which
 * y is negative upwards and the ground lies near 0; At opens a local space for a group that moves
 * as one.
 */
namespace KestroGames.Content;

sealed class NecromancerHero : Hero
{
    readonly ItemStyle gear;
    readonly SKColor cloth, dark, bone, skin, glow;

    public NecromancerHero(Figure figure) : base(figure)
    {
        gear = new ItemStyle(0xE0D8C0, 0xC0A060, 0x4A3A78, 0x2E2440, 0x50F0A8);
        cloth = Hex(0x4E4080);
        // Derived from cloth, so cloth must be assigned first. The cloak and the cuffs use this
        // shade, which sets them off from the robe and sleeves.
        dark = cloth.Darker(.3);
        bone = Hex(0xF0E6CC);
        skin = Hex(0xE4E0D4);
        glow = Hex(0x58F0A8);
    }

    public override void Draw()
    {
        Cloak();
        RearArm();
        Robe();
        Head();
        Crown();
        Staff();
        Dog();
    }

    void Cloak()
    {
        Under(() =>
        {
            // Seven glows stand 66 apart from x -190 to 206, and i % 2 lifts every second one from
            // y -30 to -56, so the row along the hem is uneven.
            for (int i = 0; i < 7; i++)
                Glow(-190 + i * 66, -30 - i % 2 * 26, 120, Hex(0x38C890).Fade(.4));
        });
        Part(Smooth((-54, -470), (58, -474), (130, -400), (160, -250), Sharp(250, -60), (180, -74), Sharp(120, -20), (40, -50), (-40, -46),
            Sharp(-116, -16), (-170, -72), Sharp(-244, -56), (-150, -250), (-124, -400)), dark,
            () => Folds(dark, 8, (110, -400, 150, -240, 200, -80), (-110, -400, -150, -240, -190, -80)));
    }

    /// <summary>
    /// Drawn between cloak and robe, so the robe covers the shoulder end at (100, -420) while the
    /// raised hand stays clear of the body.
    /// </summary>
    void RearArm()
    {
        Limb(cloth, 36, 42, 54, 100, -420, 176, -370, 206, -440, () =>
        {
        });
        Part(Oval(212, -452, 46, 32, -60), dark);
        At(226, -486, 14, 1, 1, () => Paw(0, 0, 29, 4, skin, 4, 0x3A2A4A, .55));
        // The halo goes through Under and sits 20 units below the flame's own position, so it
        // lights the hand as well as the fire.
        Under(() => Glow(234, -560, 130, glow.Fade(.75)));
        Flame(238, -580, .56, 0x28A878, 0x60F0A8, 0xE8FFF0);
    }

    void Robe()
    {
        Part(Smooth((-50, -476), (54, -476), (104, -438), (92, -330), (96, -240), (140, -110), Sharp(180, -30), (110, -44), (40, -24), (-30, -40),
            (-100, -22), Sharp(-176, -34), (-138, -120), (-96, -240), (-94, -330), (-102, -438)), cloth, () =>
        {
            Fill(Smooth(Sharp(-32, -480), Sharp(32, -480), Sharp(62, 0), Sharp(-62, 0)), Hex(0x2E2440));
            // Five V-shaped ribs step down by 30 and widen by 2 on both sides: the first spans x
            // -34 to 34 with its middle at y -404, the last -42 to 42 with its middle at -284. The
            // upright line that follows crosses those middles as a spine.
            foreach (int i in new[] { 0, 1, 2, 3, 4 })
                Line(bone, 9, (-34 - i * 2, -420 + i * 30), (0, -404 + i * 30), (34 + i * 2, -420 + i * 30));
            Line(bone, 7, (0, -440), (0, -290));
            Folds(cloth, 7, (-80, -230, -110, -130, -130, -40), (80, -230, 112, -130, 134, -40));
            Line(Hex(0x58D8A0), 9, (-180, -44), (-100, -34), (-30, -52), (40, -36), (110, -56), (184, -42));
        }, thickness: 190);
        // The belt comes before the skull, which overlaps its middle as a buckle. The sockets are
        // filled before the smaller glowing eyes for the same reason.
        Part(Tube((-100, -262, 13), (0, -244, 15), (100, -262, 13)), Hex(0x2E2440));
        Part(Smooth((-30, -272), (0, -284), (30, -272), (36, -240), (18, -224), (16, -206), (-16, -206), (-18, -224), (-36, -240)), bone, () =>
        {
            Fill(Oval(-13, -246, 10, 12), Tone.Ink);
            Fill(Oval(13, -246, 10, 12), Tone.Ink);
            Fill(Oval(-13, -246, 5), glow);
            Fill(Oval(13, -246, 5), glow);
        }, ink: 4, cast: .4);
    }

    void Head()
    {
        // The tall collar precedes the neck and face, so it stands behind them. Moving it later
        // would put it across the chin.
        Part(Smooth(Sharp(-150, -620), (-120, -500), (-60, -440), (0, -430), (62, -440), (120, -500), Sharp(150, -626), (84, -560), (0, -540),
            (-84, -560)), Hex(0x2E2440), () => Line(Hex(0x58D8A0), 7, (-140, -598), (-110, -500), (-56, -452), (0, -444), (58, -452), (112, -500),
            (142, -602)));
        Part(Tube((0, -474, 26), (-4, -512, 25)), skin);
        Face(new FaceFeatures
        {
            Race = Race.Elf, IsWoman = true, Hair = 7, HairColour = 6, Mouth = 7, Brows = 1, Eyes = 2, Nose = 6, Mark = 3, Extra = 0,
            Skin = 0, Iris = 1, Ears = 2
        }, -8, -574, .84, -3, new(.36, 6, .22, .5, -.45, .05), () =>
        {
        });
        // Side serves as sign and as horizontal scale, so one spike outline is mirrored for the
        // other shoulder. Counting i down draws the lowest, most tilted spike first (x 108, y
        // -406, tilt 44 for side 1), and the upper ones overlap it.
        foreach (int side in FarAndNear)
            for (int i = 2; i >= 0; i--)
                At(side * (96 + i * 6), -446 + i * 20, side * (20 + i * 12), side, 1,
                    () => Part(Smooth((-40, 4), (-10, -24), (34, -18), Sharp(66, 6), (30, 10), (-20, 16)), bone, cast: .5));
    }

    void Crown()
    {
        At(-10, -652, 0, 1, 1, () =>
        {
            // Five prongs fan out from the centre. For i = 0 the tip is at local y -60 without
            // tilt; for i = 2 it is only at -40, tilted by 26 and standing 14 lower. The band
            // follows, to hide their feet.
            for (int i = -2; i < 3; i++)
                At(i * 34, 8 + Math.Abs(i) * 7, i * 13, 1, 1, () => Part(Tube((0, 6, 9), (0, -30, 7), (0, -60 + Math.Abs(i) * 10, 9)), bone, ink: 4,
                    cast: .3));
            Part(Tube((-82, 26, 9), (0, 4, 11), (82, 26, 9)), Metal(0xC0A060), ink: 4);
            Jewel(0, 4, 12, 0x50F0A8);
        });
    }

    void Staff()
    {
        // The staff is held at almost the same point as the fist, (-232, -300) against (-230,
        // -304). Drawing the arm, cuff and fist afterwards closes the hand over the shaft, so move
        // these positions together.
        Hold(-232, -300, -5, 1.22, gear, w => w.Staff(), ("kind", 2, 5));
        Limb(cloth, 38, 44, 58, -100, -420, -170, -366, -204, -316);
        Part(Oval(-210, -306, 48, 36, -30), dark);
        Fist(-230, -304, 30, -10, skin);
    }

    void Dog()
    {
        // The group is anchored at y 0 and the paws end at local y -12 to -16, so scaling by .92
        // keeps the dog on the ground.
        At(150, 0, 0, .92, .92, () =>
        {
            Bone(150, -130, 196, -196, 9, bone);
            Bone(134, -110, 146, -16, 10, bone);
            Bone(60, -110, 52, -14, 10, bone);
            Part(Tube((30, -140, 13), (90, -156, 13), (146, -134, 12)), bone, () =>
            {
                for (int i = 0; i < 7; i++)
                    Line(bone.Darker(.5), 4, (36 + i * 17, -170), (36 + i * 17, -120));
            });
            for (int i = 0; i < 4; i++)
                Part(Tube((54 + i * 20, -142, 7), (46 + i * 20, -106, 7), (58 + i * 20, -84, 5)), bone, ink: 4, cast: .4);
            Bone(110, -110, 112, -12, 10, bone);
            Bone(30, -116, 24, -12, 10, bone);
            Part(Smooth((-6, -226), (48, -230), (76, -190), (62, -146), (10, -136), (-34, -144), (-74, -150), (-82, -176), (-44, -192)), bone);
            // Here side is an offset of 0 or 1, not a sign: the ear tips land at x 30 and 74, both
            // on a skull seen from the side.
            foreach (int side in new[] { 0, 1 })
                Part(Smooth(Sharp(14 + side * 34, -222), Sharp(30 + side * 44, -268), Sharp(50 + side * 28, -212)), bone, cast: .4);
            var socket = Oval(12, -188, 16, 18);
            Fill(socket, Hex(0x1E0E16));
            Glow(12, -186, 18, glow.Fade(.9));
            Fill(Oval(12, -186, 7), glow.Lighter(.5));
            Fill(Oval(-72, -172, 9, 7), Hex(0x1E0E16));
            Bone(-92, -130, 20, -126, 11, bone);
            // Five teeth, 12 wide with gaps of 5, run from x -58 to 22. They follow the jaw bone
            // so that it does not cover them.
            for (int i = 0; i < 5; i++)
                Fill(Slab(2, (-58 + i * 17, -150), (-46 + i * 17, -150), (-46 + i * 17, -134), (-58 + i * 17, -134)), Hex(0xFFF8E8));
            Part(Tube((34, -140, 10), (54, -128, 11), (76, -140, 10)), Hex(0xC8402E), ink: 4);
            Part(Oval(50, -112, 10), Shiny(Gold, .8), ink: 4, cast: .3);
        });
    }
}
