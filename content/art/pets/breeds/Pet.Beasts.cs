namespace KestroGames.Content;

// Pets with fur, and reptiles.
partial class Pet
{
    /// <summary>Sits upright before its tail, which is drawn first.</summary>
    void Sitter(Action ear, Action mouth)
    {
        Belly(Smooth((-60, -220), (60, -220), (112, -100), (96, -16), (0, 0), (-100, -16), (-116, -100)), -10, -96, 58, 80);
        foreach (int side in FarAndNear) Foot(side * 84 + 12, 2, 34, Fur, 3, false);
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 34 - 10, -130, 24), (side * 36 - 12, -26, 24)), Fur);
            Foot(side * 36 - 6, 4, 27, Fur, 3, false);
        }
        Ears(0, -290, 126, ear);
        Head(0, -290, 126, mouth);
    }

    void Cat()
    {
        Part(Tube((60, -40, 22), (190, -50, 22), (190, -160, 21), (220, -250, 19)), Fur);
        Plume(216, -236, 130, 14);
        Sitter(PointedEar, Whiskers);
        Fill(Oval(-12, -370, 22) - Oval(-3, -375, 18), accent.Lighter(.5));
    }

    void Hound()
    {
        Plume(190, -170, 150, 30);
        Legs(-60, 130, 100, 26, Pale);
        Part(Tube((-40, -130, 70), (150, -124, 66)), Fur, () => Spots(Dark, (110, -170, 46), (190, -110, 26)));
        Ears(-80, -260, 120, FloppyEar);
        Head(-80, -260, 120, () =>
        {
            Part(Tube((6, 56, 15), (10, 88, 18)), Rose);
            Muzzle();
        });
    }

    void Rabbit()
    {
        Part(Scallops(Oval(130, -60, 44), 30, 10), Ivory);
        Crest(0, -396, 70);
        Sitter(LongEar, BuckTeeth);
    }

    void Fox()
    {
        Plume(226, -250, 210, -4);
        Part(Tufts(Tube((70, -50, 34), (200, -100, 66), (226, -220, 62)), 44, 16), Fur);
        Both(0, -270, () => Part(Smooth(Sharp(90, -40), Sharp(186, 10), Sharp(150, 24), Sharp(166, 54), Sharp(70, 80)), Ivory));
        Sitter(() => Resized(0, 0, 0, 1.35, PointedEar), Muzzle);
    }

    void Squirrel()
    {
        Part(Tufts(Tube((80, -50, 40), (190, -140, 70), (180, -320, 84), (260, -400, 70), (310, -330, 36)), 44, 16), Dark,
            () => Line(Pale, 26, (170, -90), (200, -200), (196, -340), (270, -390)));
        Sitter(() => Plume(0, 0, 100, 14), BuckTeeth);
        Part(Smooth(Sharp(-62, -130), Sharp(42, -130), (30, -60), Sharp(-10, -26), (-50, -60)), Shiny(Horn, .6));
        Part(Oval(-10, -134, 62, 28), Bark);
    }

    void Mouse()
    {
        Part(Tube((80, -24, 11), (220, -30, 10), (260, -110, 9), (200, -140, 8), (196, -90, 6)), Rose);
        Sitter(DishEar, BuckTeeth);
    }

    void Bear()
    {
        Both(0, 0, () => Part(Tube((100, -220, 44), (190, -270, 38), (206, -330, 38)), Fur, () => Spots(Dark, (208, -324, 19))));
        Belly(Oval(0, -150, 160, 146), -8, -130, 104, 104);
        Plume(-8, -84, 100);
        Both(0, 0, () => Part(Oval(130, -46, 54, 58), Fur, () => Spots(Dark, (130, -34, 26), (104, -72, 10), (130, -82, 10), (156, -72, 10))));
        Ears(0, -350, 116, RoundEar);
        Head(0, -350, 116, Muzzle);
    }

    void Hedgehog()
    {
        foreach (var (reach, length) in new[] { (120, 150), (50, 130) })
            for (int turn = -45; turn <= 105; turn += 21) Plume(50 + reach * Sin(turn), -110 - reach * Cos(turn), length, turn);
        Paws(70, Dark);
        Part(Oval(10, -100, 130, 86), Fur);
        Ears(-70, -130, 104, RoundEar);
        Head(-70, -130, 104, () =>
        {
            Part(Smooth((0, 26), (-60, 30), Sharp(-122, 20), (-70, 72), (10, 74)), Pale, () => Line(InkWidth, (-50, 52), (-20, 58), (2, 46)));
            Part(Oval(-122, 20, 17), Shiny(Soot, .8));
        });
    }

    void Piglet()
    {
        Part(Tube((190, -170, 10), (250, -180, 9), (262, -226, 8), (226, -226, 8), (244, -190, 7), (290, -196, 5)), Fur);
        Legs(-50, 110, 80, 25, Dark);
        Belly(Oval(50, -156, 160, 116), 40, -50, 120, 44);
        foreach (int turn in (ReadOnlySpan<int>)[10, 38, 66]) Plume(80, -226, 160 - turn * .6, turn);
        Ears(-70, -200, 116, PointedEar);
        Head(-70, -200, 116, Snout);
    }

    void Lamb()
    {
        var wool = element == Element.Shadow ? Hex(0x4A4070) : SKColors.White;
        Plume(200, -220, 100, 56);
        Legs(-30, 110, 130, 17, Soot);
        Part(Scallops(Oval(50, -210, 164, 120), 62, 22), wool);
        Ears(-80, -270, 104, SideEar);
        Head(-80, -270, 104, Muzzle);
        Part(Scallops(Oval(-80, -366, 78, 36), 44, 16), wool);
    }

    void Elephant()
    {
        Legs(-20, 110, 100, 38, Pale);
        Part(Oval(70, -170, 146, 112), Fur, () => Part(Slab(20, (60, -300), (170, -300), (176, -150), (66, -140)), Cloth));
        Both(-50, -280, () => Lined(Smooth((70, -70), (170, -120), (226, -40), (180, 90), (90, 60))));
        Head(-50, -280, 116, () => Part(Tube((0, 40, 28), (-30, 120, 25), (-120, 130, 21), (-190, 50, 19), (-200, -30, 22)), Fur));
        Crest(-294, -330, 110);
    }

    void Mole()
    {
        Part(Smooth(Sharp(-130, -40), (-126, -230), (0, -350), (126, -230), Sharp(130, -40)), Fur, () => Fill(Oval(-10, -80, 76, 80), Pale));
        Face(0, -240, 110, () =>
        {
            BuckTeeth();
            Part(Scallops(Oval(0, 28, 24, 17), 14, 7), Rose);
        });
        Part(Scallops(Smooth(Sharp(-230, -4), (-150, -70), (0, -64), (150, -70), Sharp(230, -4)), 56, 14), Bark);
        Both(0, 0, () =>
        {
            Plume(196, -40, 110, 24);
            Paw(124, -106, 42, 20, Rose);
        });
    }

    void Giraffe()
    {
        Plume(160, -190, 110, 70);
        Legs(0, 110, 160, 18, Dark);
        for (int i = 0; i < 4; i++) Plume(-8 + i * 10, -400 + i * 48, 80, 70);
        Part(Oval(70, -180, 108, 64) + Tube((14, -200, 46), (-30, -420, 34)), Fur,
            () => Spots(Dark, (-10, -330, 20), (20, -270, 18), (0, -210, 22), (70, -200, 26), (134, -180, 22), (90, -140, 16)));
        Feelers(-50, -530);
        Ears(-50, -460, 100, SideEar);
        Head(-50, -460, 100, Smile);
    }

    void Bat()
    {
        Float();
        Both(0, 0, () => At(96, -130, -8, 1, 1, () => BatWing(150, colour.Mix(accent, .4))));
        Both(0, 0, () => Part(Tube((40, -70, 13), (48, -20, 16)), Dark));
        Part(Oval(0, -110, 66, 70), Fur);
        Ears(0, -230, 104, () => Resized(-8, 0, -14, 1.4, PointedEar));
        Head(0, -230, 104, Fangs);
    }

    void Imp()
    {
        Part(Tube((40, -80, 12), (160, -60, 11), (200, -160, 9)), Fur);
        Plume(198, -150, 100, 14);
        Part(Tube((-170, -10, 8), (-190, -380, 8)), Bark);
        Part(Tube((-232, -440, 4), (-226, -376, 9), (-190, -360, 9), (-152, -378, 9), (-150, -444, 4)) + Tube((-190, -360, 9), (-194, -470, 4)), Iron);
        Both(0, 0, () => Part(Tube((36, -90, 26), (50, -20, 20), (76, -16, 16)), Dark));
        Part(Tube((-40, -160, 20), (-110, -130, 17), (-176, -160, 22)), Fur);
        Belly(Oval(0, -130, 76, 76), -8, -116, 44, 48);
        Ears(10, -280, 116, () => Part(Tube((0, 10, 24), (34, -36, 18), (20, -90, 3)), Ivory));
        Head(10, -280, 116, Fangs);
    }

    void Saurian()
    {
        foreach (var (x, y, turn) in new[] { (20, -400, 30), (56, -320, 60), (80, -220, 50), (130, -140, 36), (200, -110, 10) }) Plume(x, y, 90, turn);
        Part(Tube((40, -110, 74), (180, -74, 42), (280, -130, 8)), Fur);
        Foot(-56, 0, 40, Dark);
        Belly(Oval(0, -150, 104, 130), -56, -130, 66, 104);
        Part(Oval(50, -74, 56, 62), Fur);
        Foot(44, 4, 44, Fur);
        foreach (int x in (ReadOnlySpan<int>)[-96, -16]) Part(Tube((x, -190, 17), (x - 36, -164, 14)), Fur);
        Part(Oval(-40, -340, 112, 100) + Oval(-110, -290, 116, 66), Fur, () => Spots(Tone.Ink, (-196, -312, 6), (-168, -318, 6)));
        Face(-36, -364, 96, () => Mouth(-60, 84, 140, 36, 10));
    }

    void Chameleon()
    {
        Part(Tube((-210, -20, 15), (0, -34, 18), (130, -20, 14)), Bark);
        Part(Tube((100, -170, 46), (210, -170, 30), (266, -90, 24), (214, -26, 19), (160, -70, 15), (196, -112, 12), (216, -80, 8)), Fur);
        for (int turn = -10; turn < 70; turn += 24) Plume(40 + 100 * Sin(turn), -170 - 90 * Cos(turn), 76, turn);
        Part(Oval(40, -176, 124, 96), Fur, () => Bands(Cloth, 22, -176, 30, 84, 134));
        foreach (int x in (ReadOnlySpan<int>)[-40, 70]) Part(Tube((x, -120, 22), (x + 20, -84, 17), (x - 6, -44, 20)), Fur);
        Part(Smooth(Sharp(-150, -300), Sharp(-20, -400), Sharp(0, -250)), Dark);
        Head(-100, -230, 104, Grin);
        Part(Tube((-110, -176, 9), (-200, -150, 8), (-256, -210, 8), (-244, -280, 15)), Rose);
    }

    void Serpent()
    {
        Plume(232, -110, 112, 16);
        Part(Tube((120, -40, 34), (200, -46, 26), (236, -116, 12)), Fur);
        Part(Tube((130, -46, 44), (-60, -44, 48), (-140, -56, 44)), Fur, () => Bands(Pale, 16, -40, -130, -60, 10, 80));
        Part(Tube((-110, -116, 40), (0, -120, 44), (90, -116, 40)), Fur, () => Bands(Pale, 16, -120, -90, -20, 50));
        Part(Smooth((0, -400), (160, -340), (140, -220), Sharp(0, -130), (-160, -220), (-180, -340)), Dark, () => Spots(accent, (-126, -260, 22), (108, -260, 22)));
        Belly(Tube((20, -150, 42), (-14, -200, 42), (-10, -290, 42)), -20, -190, 26, 70);
        Head(-10, -340, 108, () =>
        {
            Part(Tube((0, 50, 7), (-8, 90, 6), (-26, 112, 3)) + Tube((-8, 90, 6), (4, 116, 3)), Hex(0xE04050));
            Smile();
        });
    }

    void Tortoise()
    {
        for (int turn = -26; turn <= 52; turn += 26) Plume(60 + 150 * Sin(turn), -80 - 180 * Cos(turn), 100, turn);
        Legs(-30, 140, 70, 32, Pale);
        Part(Smooth(Sharp(-110, -76), (-80, -210), (60, -280), (200, -210), Sharp(236, -76)), Shiny(Bark.Mix(accent, .2), .7), () =>
        {
            foreach (var (x, y) in new[] { (70, -214), (20, -130), (120, -130), (-30, -214), (170, -214), (216, -130) }) Fill(Star(x, y, 44, 6, .86), Bark.Mix(accent, .7));
        });
        Part(Tube((-110, -76, 17), (60, -60, 18), (236, -76, 17)), Pale);
        Head(-130, -170, 104, Smile);
    }

    void Frog()
    {
        Both(0, 0, () => Part(Smooth((86, -150), (206, -160), (236, -60), (190, -8), (100, -10)), Fur.Darker(.1)));
        Crest(-8, -300, 100);
        Both(-10, 0, () => Part(Oval(86, -320, 66), Fur));
        Part(Smooth((-86, -310), (86, -310), (172, -200), (170, -80), (86, -14), (-86, -14), (-176, -80), (-180, -200)), Fur, () =>
        {
            Fill(Oval(-14, -60, 142, 100), Pale);
            Spots(Dark, (120, -220, 18), (146, -170, 12), (-146, -190, 15));
        });
        face = (-10, -320, 190);
        foreach (int side in FarAndNear) PetEye(side * 86 - 10, -320, 46, side);
        Mouth(-14, -206, 200, 58, 20, "none");
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 70 - 10, -90, 22), (side * 76 - 14, -24, 21)), Fur);
            Foot(side * 76 - 8, 6, 28, Fur, 3, false);
        }
    }
}
