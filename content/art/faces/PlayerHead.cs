namespace KestroGames.Content;

sealed partial class PlayerHead : Creature
{
    readonly FaceFeatures face;
    readonly double skull, cheek, jaw, chinY, crown, turned, eyeDistance, eyeY, eye, slant, roundness, mouthY, mouthX, mouthWidth, noseX, noseY,
        noseSize, thickness, hairline;
    readonly bool woman, patch;
    readonly SKColor skin, hairColour, iris, lips, noseColour;
    readonly Material material, hair;
    readonly Race race;
    readonly Shape head;
    readonly int style;

    public PlayerHead(Figure figure, FaceFeatures face, Mood? mood =null, double turn =-9) : base(figure)
    {
        this.face = face;
        double[] measures = Measures[(int)face.Race];
        skull = measures[0];
        cheek = measures[1];
        jaw = measures[2];
        double chin = measures[3];
        chinY = measures[4];
        crown = measures[5];
        woman = face.IsWoman;
        if (woman)
        {
            jaw *= .84;
            chin *= .72;
            cheek *= .95;
            skull *= .98;
            chinY *= .97;
        }
        skin = face.SkinColour ?? Hex(SkinColours[(int)face.Race][face.Skin]);
        material = skin;
        hairColour = Hex(HairColours[face.HairColour]);
        hair = hairColour;
        turned = turn;
        race = face.Race;
        head = Smooth((0, -crown), (skull * .62, -crown * .86), (skull * .97, -crown * .42), (cheek, 14), (jaw * 1.02, chinY * .62),
            (chin + 8, chinY * .97), (0 + turned * .6, chinY + 2), (-chin - 8, chinY * .97), (-jaw * 1.02, chinY * .62), (-cheek, 14),
            (-skull * .97, -crown * .42), (-skull * .62, -crown * .86));
        eyeDistance = race switch
        {
            Race.Goblin => 47,
            Race.Orc => 40,
            Race.Gnome => 44,
            Race.Dwarf => 43,
            _ => 41
        };
        eyeY = race switch
        {
            Race.Dwarf => -8,
            Race.Gnome => -4,
            Race.Goblin => -2,
            Race.Orc => -14,
            _ => -6
        };
        eye = race switch
        {
            Race.Goblin => 33,
            Race.Gnome => 29,
            Race.Orc => 22,
            Race.Elf or Race.DarkElf => 26,
            Race.Demon => 25,
            Race.Dwarf => 24,
            _ => 26
        };
        eye *= woman ? 1.24 : 1.12;
        slant = race switch
        {
            Race.Elf or Race.DarkElf => 9,
            Race.Demon => 10,
            Race.Goblin => 5,
            _ => woman ? 4 : 0
        };
        roundness = race is Race.Elf or Race.DarkElf or Race.Demon ? .78 : woman ? .92 : .9;
        iris = Hex((race is Race.DarkElf or Race.Demon ? GlowingIrisColours : race == Race.Goblin ? GoblinIrisColours : IrisColours)[face.Iris]);
        Mood = mood ?? (face.Eyes switch
        {
            0 => new Mood(.16, 0, .08, .5, -.12, 0),
            1 => new Mood(.3, 9, .14, .46, -.2, 0),
            2 => new Mood(.42, -4, .12, .48, -.25, .05),
            3 => new Mood(.06, -6, 0, .4, -.1, -.05),
            4 => new Mood(.26, -9, .2, .54, -.1, .1),
            5 => new Mood(.24, 15, .24, .4, -.15, 0),
            6 => new Mood(.1, 0, .26, .6, -.05, -.1),
            _ => new Mood(.48, 4, .3, .44, -.45, .05)});
        patch = face.Mark == 6;
        mouthY = chinY * .66;
        mouthX = turned * 1.4;
        if (race == Race.Dwarf)
            mouthY = chinY * .7;
        lips = woman ? skin.Darker(.15).Mix(Hex(new uint[] { 0xC03848, 0xB04878, 0xC86048 }[face.Skin % 3]), .75) : skin.Darker(.3);
        mouthWidth = race is Race.Orc or Race.Goblin ? 74 : 58;
        if (woman)
            mouthWidth *= .82;
        noseX = turned * 1.7;
        noseY = race is Race.Orc ? 12 : race is Race.Goblin ? 14 : 18;
        noseColour = skin.Mix(Hex(0xE0604A), race >= Race.Orc ? .1 : .2);
        noseSize = (woman ? .66 : 1) * (race switch
        {
            Race.Dwarf => 1.2,
            Race.Gnome => 1.25,
            Race.Goblin => 1.15,
            Race.Elf or Race.DarkElf => .84,
            _ => 1
        });
        style = face.Hair;
        thickness = 13;
        hairline = -crown * .42;
    }

    public override void Draw()
    {
        BackHair();
        if (HasShoulders) Bust();
        Ears();
        Skull();
        FlatMarks();
        Eyes();
        Brows();
        Mouth();
        Beard();
        Nose();
        FrontHair();
        Horns();
        RaisedMarks();
        Extras();
    }

    void BackHair()
    {
        if (face.IsHooded)
            return;
        if (woman)
            switch (style)
            {
                case 0:
                case 7:
                    Part(Smooth((0, -crown - 18), (skull + 26, -60), (skull + 34, 30), (skull + 52, 110), Sharp(skull + 74, 176), (skull - 10, 150),
                        Sharp(skull - 30, 190), (0, 140), Sharp(-skull + 20, 196), (-skull - 12, 146), Sharp(-skull - 66, 172), (-skull - 44, 90),
                        (-skull - 36, 20), (-skull - 26, -60)), hair, () =>
                    {
                        Strands(-skull - 14, 20, -skull - 30, 150, 3, -10, 16);
                        Strands(skull + 14, 20, skull + 34, 150, 3, 10, 16);
                    });
                    break;
                case 2:
                    foreach (int side in NearAndFar)
                        for (int i = 4; i >= 0; i--)
                            Part(Oval(side * (skull + 16 + i * 5), 44 + i * 30, 21 - i * 1.6, 20, side * 20), hair,
                                () => Line(hairColour.Darker(.4).Fade(.7), 4, (side * (skull + 6 + i * 5), 36 + i * 30),
                                (side * (skull + 20 + i * 5), 54 + i * 30)));
                    foreach (int side in NearAndFar)
                        Part(Oval(side * (skull + 40), 196, 13, 9), Hex(0xC8402E));
                    break;
                case 4:
                    Part(Tube((skull * .5, -crown * .8, 24), (skull + 50, -crown * .75, 34), (skull + 74, -10, 38), (skull + 52, 90, 26),
                        (skull + 74, 150, 3)), hair, () => Strands(skull + 60, -70, skull + 58, 110, 3, 16, 14));
                    break;
                case 5:
                    Part(Scallops(Oval(0, 6, skull + 44, crown + 18), 54, 20), hair, () =>
                    {
                        for (int i = 0; i < 16; i++)
                        {
                            double a = i * 22.5;
                            Line(hairColour.Darker(.42).Fade(.7), 5, ((skull + 20) * Cos(a), (crown) * Sin(a)),
                                ((skull + 34) * Cos(a + 8), (crown + 8) * Sin(a + 8)), ((skull + 22) * Cos(a + 16), (crown) * Sin(a + 16)));
                        }
                    });
                    break;
                case 3:
                    Part(Smooth((0, -crown - 16), (skull + 24, -50), (skull + 30, 20), (skull + 22, 74), Sharp(skull + 34, 104), (skull - 20, 96),
                        (-skull + 20, 96), Sharp(-skull - 34, 104), (-skull - 22, 74), (-skull - 30, 20), (-skull - 24, -50)), hair);
                    break;
                case 8:
                    foreach (int side in NearAndFar)
                        Part(Smooth((side * (skull - 6), -70), (side * (skull + 50), -92), (side * (skull + 86), -40), (side * (skull + 72), 30),
                            Sharp(side * (skull + 96), 92), (side * (skull + 34), 56), (side * (skull + 12), -10)), hair,
                            () => Strands(side * (skull + 30), -60, side * (skull + 66), 50, 3, side * 14, 12));
                    break;
            }
        else
            switch (style)
            {
                case 2:
                case 8:
                    Part(Smooth((0, -crown - 14), (skull + 20, -60), (skull + 28, 30), Sharp(skull + 44, 128), (skull - 6, 110), (-skull + 6, 110),
                        Sharp(-skull - 44, 128), (-skull - 28, 30), (-skull - 20, -60)), hair, () =>
                    {
                        Strands(-skull - 10, 10, -skull - 20, 110, 2, -6, 14);
                        Strands(skull + 10, 10, skull + 20, 110, 2, 6, 14);
                    });
                    break;
                case 4:
                    Part(Tube((10, -crown + 8, 16), (16, -crown - 34, 26), (54, -crown - 48, 20), (84, -crown - 10, 3)), hair,
                        () => Strands(10, -crown - 4, 60, -crown - 40, 2, 0, 9));
                    break;
            }
    }

    void Bust()
    {
        double neck = woman ? 30 : race is Race.Dwarf or Race.Orc ? 62 : 44;
        if (race is Race.Elf or Race.DarkElf)
            neck *= .85;
        double shoulder = (woman ? 118 : race is Race.Dwarf or Race.Orc ? 176 : 146);
        double shoulderY = chinY + (race is Race.Dwarf or Race.Orc ? 26 : 44);
        var cloth = Hex(new uint[] { 0x3E6FA0, 0x9A3B30, 0x4F7F3C, 0x7A5AA0, 0xB07A2E, 0x5A6470 }[face.Clothes]);
        Part(Tube((0, chinY * .5, neck), (0, shoulderY + 26, neck * 1.08)), material.Darker(.08));
        Fill(head.Moved(3, 24) & Tube((0, chinY * .5, neck), (0, shoulderY + 26, neck * 1.08)), skin.Darker(.4).Fade(.55));
        Part(Smooth((-neck * 1.15, shoulderY - 6), (-shoulder * .62, shoulderY + 16), (-shoulder, shoulderY + 54),
            (-shoulder * 1.14, shoulderY + 150), Sharp(-shoulder * 1.1, shoulderY + 260), Sharp(shoulder * 1.1, shoulderY + 260),
            (shoulder * 1.14, shoulderY + 150), (shoulder, shoulderY + 54), (shoulder * .62, shoulderY + 16), (neck * 1.15, shoulderY - 6),
            (0, shoulderY + 30)), cloth, () =>
        {
            if (face.Clothes % 3 == 0)
            {
                Fill(Polygon((-34, shoulderY - 10), (34, shoulderY - 10), (4, shoulderY + 110)), Hex(0xEFE2C4));
                for (int i = 0; i < 3; i++)
                    Line(Hex(0x6E4526), 5, (-20 + i * 5, shoulderY + 30 + i * 22), (22 - i * 5, shoulderY + 38 + i * 22));
            }
            else if (face.Clothes % 3 == 1)
            {
                Fill(Tube((-shoulder * .9, shoulderY + 20, 17), (0, shoulderY + 150, 20), (shoulder * .9, shoulderY + 20, 17)),
                    cloth.Darker(.35).Fade(.6));
            }
            else
                for (int i = 0; i < 4; i++)
                    Fill(Oval(0, shoulderY + 58 + i * 34, 7), Hex(0xF0C042));
        });
        if (face.Clothes % 3 == 1)
            foreach (int side in NearAndFar)
                Part(Smooth((side * shoulder * .42, shoulderY + 6), (side * shoulder * .86, shoulderY - 6), (side * shoulder * 1.22, shoulderY + 46),
                    (side * shoulder * 1.2, shoulderY + 92), (side * shoulder * .7, shoulderY + 70)), Metal(Hex(0xA8B0B8)),
                    () => Line(Hex(0x50585E), 4, (side * shoulder * .6, shoulderY + 40), (side * shoulder * .9, shoulderY + 36),
                    (side * shoulder * 1.16, shoulderY + 70)));
        else
            Part(Tube((-neck * 1.5, shoulderY + 2, 11), (-neck * .9, shoulderY + 34, 14), (0, shoulderY + 46, 15), (neck * .9, shoulderY + 34, 14),
                (neck * 1.5, shoulderY + 2, 11)), face.Clothes % 3 == 2 ? Hex(0xEFE2C4) : (Material)cloth.Lighter(.25), () =>
            {
                if (face.Clothes % 3 == 2)
                    for (int i = -4; i < 5; i++)
                        Line(Hex(0x9A8460).Fade(.7), 3, (i * neck * .3, shoulderY + 20), (i * neck * .32 + 4, shoulderY + 60));
            });
    }

    void Ears()
    {
        double size = woman ? .86 : 1;
        foreach (int side in FarAndNear)
        {
            double q = side > 0 ? .92 : 1;
            At(side * (cheek - 7), race is Race.Elf or Race.DarkElf or Race.Goblin ? -2 : 4, side * (face.Ears * 3 - 4), side * q * size, q * size,
                () =>
            {
                Shape thickness;
                if (race is Race.Elf or Race.DarkElf)
                    thickness = Smooth((-8, 22), (-12, -22), (22, -34), (58, -62), Sharp(96 + face.Ears * 6, -88 - face.Ears * 6), (66, -22),
                        (30, 20), (8, 32));
                else if (race == Race.Goblin)
                    thickness = Smooth((-10, 26), (-12, -30), (40, -44), (100, -42), Sharp(132 + face.Ears * 7, -50 + face.Ears * 12), (100, -4),
                        (62, 24), (20, 38));
                else if (race is Race.Orc or Race.Demon)
                    thickness = Smooth((-10, 22), (-10, -24), (20, -34), Sharp(56 + face.Ears * 5, -46), (42, -4), (16, 28));
                else if (race == Race.Gnome)
                    thickness = Smooth((-10, 26), (-10, -22), (16, -38), Sharp(50 + face.Ears * 5, -52), (46, -8), (20, 32));
                else
                    thickness = Smooth((-10, 26), (-8, -24), (16, -32), (32 + face.Ears * 2, -16), (26, 8), (14, 30));
                Part(thickness, material, () => Fill(thickness.Moved(8, 2, 0, .62, .6), skin.Darker(.32).Fade(.75)));
                if (race == Race.Goblin && face.Ears > 1)
                {
                    Part(Oval(108, 2, 9, 11), Metal(Hex(0xF0C042)), ink: 3, cast: .4);
                }
            });
        }
    }

    void Skull()
    {
        Part(head, material, () =>
        {
            double blush = woman ? 1.25 : 1;
            Glow(-cheek * .55 + turned, 38, 36 * blush, Hex(0xE8505A).Fade((race >= Race.Orc ? .24 : .4) * blush));
            Glow(cheek * .6 + turned, 38, 32 * blush, Hex(0xE8505A).Fade((race >= Race.Orc ? .18 : .32) * blush));
            if (race is Race.DarkElf)
                Fill(Oval(turned, -46, 120, 20), skin.Lighter(.3).Fade(.2));
        }, thickness: 150);
    }

    void FlatMarks()
    {
        var war = Hex(new uint[] { 0x2E5A8A, 0xB5322A, 0xF0E4C8, 0x3A2A2A }[face.Mark % 4]);
        switch (face.Mark)
        {
            case 1:
                foreach (int side in NearAndFar)
                    for (int i = 0; i < 4; i++)
                        Fill(Oval(side * 48 + turned + Dice.Swing(16), 34 + Dice.Swing(10), 3.4), skin.Darker(.4).Fade(.8));
                break;
            case 2:
                Clip(head, () =>
                {
                    Fill(Tube((-cheek, 22, 9), (turned, 28, 8), (cheek, 20, 9)), war.Fade(.85));
                    Fill(Tube((-cheek, 42, 5), (turned, 48, 4), (cheek, 40, 5)), war.Fade(.85));
                });
                break;
            case 3:
                foreach (int side in NearAndFar)
                    for (int i = 0; i < 3; i++)
                        Fill(Smooth(Sharp(side * 60 + turned, 10 + i * 13), (side * 72 + turned, 14 + i * 13), Sharp(side * 92 + turned, 10 + i * 13),
                            (side * 74 + turned, 20 + i * 13)), war.Fade(.85));
                break;
            case 4:
                Fill(Smooth(Sharp(turned, -100), (turned + 12, -78), Sharp(turned, -54), (turned - 12, -78)), war.Fade(.85));
                Fill(Oval(turned - 22, -74, 5), war.Fade(.85));
                Fill(Oval(turned + 22, -74, 5), war.Fade(.85));
                break;
            case 5:
                Clip(head, () => Fill(Oval(46 + turned, -4, 40, 44), skin.Darker(.34).Fade(.42)));
                break;
        }
    }

    void Eyes()
    {
        foreach (int side in FarAndNear)
        {
            double k = side > 0 ? .93 : 1.04;
            double ex = side * eyeDistance + turned * 1.3;
            if (patch && side > 0)
            {
                Line(6, (-skull + 4, -66), (turned, -48), (ex, eyeY - 8));
                Line(6, (ex, eyeY - 8), (cheek - 2, -2));
                Part(Smooth((ex - 30, eyeY - 22), (ex, eyeY - 27), (ex + 30, eyeY - 20), (ex + 22, eyeY + 20), (ex - 2, eyeY + 30),
                    (ex - 24, eyeY + 16)), Hex(0x3A2A2E));
                continue;
            }
            At(ex, eyeY, side * -slant, 1, 1, () =>
            {
                Eye(0, 0, eye * k, Mood, side, iris, skin, roundness, race is Race.Demon ? "slit" : race == Race.Goblin && face.Iris % 2 == 0
                    ? "slit" : "round");
                if (woman)
                {
                    for (int i = 0; i < 3; i++)
                    {
                        double a = -20 - i * 24;
                        Line(5.2, (side * eye * k * .98 * Cos(a), eye * roundness * k * Sin(a) * 1.02),
                            (side * (eye * k * .98 * Cos(a) + 12 - i * 2), eye * roundness * k * Sin(a) - 9 - i * 1.5));
                    }
                    if (face.Brows % 2 == 0)
                        Line(Hex(new uint[] { 0x7A5AC0, 0x3E8FA8, 0xC0507A }[face.Brows / 2]).Fade(.75), 7, (-eye * .7, -eye * roundness * 1.12),
                            (0, -eye * roundness * 1.36), (eye * .7, -eye * roundness * 1.1));
                }
            });
        }
        if (face.Mark == 7)
        {
            double ex = -eyeDistance + turned * 1.3;
            Stroke(Oval(ex, eyeY, eye + 9), 12, Tone.Ink);
            Stroke(Oval(ex, eyeY, eye + 9), 6, Hex(0xF0C042));
            Fill(Oval(ex, eyeY, eye + 6), Hex(0xBFE4F4).Fade(.22));
            Line(4, (ex - eye - 8, eyeY + 6), (ex - eye - 16, eyeY + 60), (ex - eye + 2, eyeY + 110));
        }
        if (face.Mark == 8)
        {
            foreach (int side in FarAndNear)
            {
                double ex = side * eyeDistance + turned * 1.3;
                Stroke(Oval(ex, eyeY + 3, eye + 7, eye + 5), 11, Tone.Ink);
                Stroke(Oval(ex, eyeY + 3, eye + 7, eye + 5), 5, Hex(0xB0643A));
                Fill(Oval(ex, eyeY + 3, eye + 4, eye + 2), Hex(0xD8F0F8).Fade(.2));
            }
            Line(8, (-eyeDistance + turned * 1.3 + eye + 6, eyeY), (turned * 1.3, eyeY - 7), (eyeDistance + turned * 1.3 - eye - 6, eyeY));
        }
    }

    void Brows()
    {
        double angle = Mood.Slant * .7 + face.Brows switch
        {
            1 => 10,
            3 => -8,
            5 => 16,
            _ => 2
        };
        double breadth = (woman ? .135 : race is Race.Dwarf or Race.Orc ? .44 : .3) * (face.Brows switch
        {
            2 => 1.45,
            4 => .7,
            _ => 1
        });
        var colour = race == Race.Orc && style % 10 == 3 ? skin.Darker(.35) : hairColour.Darker(.12);
        foreach (int side in FarAndNear)
        {
            if (patch && side > 0)
                continue;
            Brow(side * eyeDistance + turned * 1.3, eyeY - eye * roundness - (woman ? 17 : 13) - (face.Brows == 3 && side < 0 ? 10 : 0), eye * 2.15,
                angle + (slant * .6), side, colour, breadth);
        }
    }

    void Mouth()
    {
        switch (face.Mouth)
        {
            case 0:
                Lips(mouthWidth, 6);
                break;
            case 1:
                Line(6, (mouthX - mouthWidth * .5, mouthY + 3), (mouthX, mouthY + 3), (mouthX + mouthWidth * .55, mouthY - 10));
                Line(4, (mouthX + mouthWidth * .55, mouthY - 18), (mouthX + mouthWidth * .62, mouthY - 4));
                break;
            case 2:
                Mouth(mouthX, mouthY - 8, mouthWidth * 1.05, 26, 9, "flat", false);
                break;
            case 3:
                Mouth(mouthX, mouthY - 8, mouthWidth * 1.1, 34, 12, woman ? "flat" : "gap");
                break;
            case 4:
                Lips(mouthWidth * .8, -6);
                break;
            case 5:
                Mouth(mouthX, mouthY - 4, mouthWidth * .6, 28, 3, "none");
                break;
            case 6:
                Mouth(mouthX, mouthY - 6, mouthWidth, 20, 8, "one", false);
                break;
            case 7:
                Lips(mouthWidth * .9, 9);
                if (!woman)
                    Fill(Oval(mouthX, mouthY + 24, 6, 3), skin.Darker(.3).Fade(.5));
                break;
            case 8:
                Mouth(mouthX, mouthY - 8, mouthWidth * 1.15, 24, 6, "grid", false);
                break;
            default:
                Lips(mouthWidth * .9, 3);
                Part(Smooth(Sharp(mouthX + 4, mouthY + 1), Sharp(mouthX + 26, mouthY - 1), (mouthX + 27, mouthY + 18), (mouthX + 15, mouthY + 26),
                    (mouthX + 5, mouthY + 18)), Hex(0xE0606A), () => Line(Hex(0x90303A), 3, (mouthX + 15, mouthY + 2), (mouthX + 15, mouthY + 16)),
                    ink: 3, cast: .3);
                break;
        }
        if (woman && face.Mouth is 2 or 3 or 5 or 6 or 8)
            Line(lips, 7, (mouthX - mouthWidth * .5, mouthY - 12), (mouthX - mouthWidth * .16, mouthY - 11), (mouthX, mouthY - 7),
                (mouthX + mouthWidth * .16, mouthY - 11), (mouthX + mouthWidth * .5, mouthY - 12));
        if (race == Race.Orc)
            foreach (int side in NearAndFar)
                Fang(mouthX + side * mouthWidth * .46, mouthY + 9, woman ? 13 : 19, woman ? -24 : -38, side * 5);
        if (race == Race.Demon && face.Mouth % 2 == 0)
            foreach (int side in NearAndFar)
                Fang(mouthX + side * mouthWidth * .3, mouthY + (woman ? 0 : -1), 9, 15, 0);
        if (race == Race.Goblin && face.Mouth % 3 == 0)
            Fang(mouthX - mouthWidth * .3, mouthY - 1, 10, 16, -2);
    }

    void Beard()
    {
        if (!woman && race != Race.Elf && race != Race.DarkElf || (!woman && face.Beard is 1 or 2 && race == Race.DarkElf))
        {
            int kind = face.Beard;
            if (race == Race.Dwarf && kind is 0 or 1 or 2)
                kind += 5;
            if (race == Race.Goblin && kind > 4)
                kind = 0;
            if (race == Race.Orc && kind > 5)
                kind = 1;
            double lipY = mouthY - 22;
            Material beard = hairColour;
            void Strokes(int n, double y1, double sp)
            {
                for (int i = 0; i < n; i++)
                {
                    double o = (i - (n - 1) / 2.0);
                    Line(hairColour.Darker(.42).Fade(.65), 4, (mouthX + o * sp * 1.3, mouthY + 34), (mouthX + o * sp * 1.1, (mouthY + 40 + y1) / 2),
                        (mouthX + o * sp * .6, y1 - 12));
                }
            }
            void Moustache(double w, double h, double curl)
            {
                foreach (int side in FarAndNear)
                    Part(Smooth((mouthX, lipY - 3), (mouthX + side * w * .4, lipY - 8), (mouthX + side * w * .8, lipY + h * .5),
                        Sharp(mouthX + side * w, lipY + h - curl), (mouthX + side * w * .55, lipY + h * 1.05), (mouthX + side * 2, lipY + h * .7)),
                        beard, () => Line(hairColour.Darker(.4).Fade(.7), 3.5, (mouthX + side * 8, lipY + 4),
                        (mouthX + side * w * .5, lipY + h * .55), (mouthX + side * w * .85, lipY + h * .8)), ink: 4, cast: .5);
            }
            void Full(double len, double wd, int tips)
            {
                var p = new List<Knot> { Sharp(-cheek + 1, 8), (-cheek * .8, mouthY - 26), (mouthX - mouthWidth * .66, mouthY - 20),
                    (mouthX - mouthWidth * .5, mouthY + 12), (mouthX, mouthY + 20), (mouthX + mouthWidth * .5, mouthY + 12),
                    (mouthX + mouthWidth * .66, mouthY - 20), (cheek * .8, mouthY - 26), Sharp(cheek - 1, 8), (cheek + 4, mouthY - 10),
                    (jaw + wd, chinY * .9) };
                for (int i = 0; i < tips; i++)
                {
                    double t = 1 - 2 * (i + .5) / tips;
                    p.Add(Sharp((jaw + wd) * t * .92 + mouthX * .5, chinY + len * (1 - .55 * t * t)));
                    if (i < tips - 1)
                    {
                        double t2 = 1 - 2 * (i + 1.0) / tips;
                        p.Add(((jaw + wd) * t2 * .9 + mouthX * .5, chinY + len * (1 - .55 * t2 * t2) - 22));
                    }
                }
                p.Add((-jaw - wd, chinY * .9));
                p.Add((-cheek - 4, mouthY - 10));
                Part(Smooth(p.ToArray()), beard, () => Strokes(tips * 2 - 1, chinY + len, (jaw + wd) * 1.6 / (tips * 2)), thickness: 90);
            }
            switch (kind)
            {
                case 0:
                    break;
                case 1:
                    Part(Smooth((mouthX - 20, mouthY + 20), (mouthX, mouthY + 17), (mouthX + 20, mouthY + 20), (mouthX + 16, chinY + 8),
                        Sharp(mouthX - 4, chinY + 38), (mouthX - 16, chinY + 8)), beard, () => Strokes(2, chinY + 30, 12));
                    break;
                case 2:
                    Moustache(58, 22, 14);
                    break;
                case 3:
                    Clip(head, () =>
                    {
                        for (int i = 0; i < 90; i++)
                        {
                            double x = Dice.Swing(cheek), y = mouthY + Dice.Swing(46);
                            if (Math.Abs(x - mouthX) < mouthWidth * .55 && Math.Abs(y - mouthY) < 13)
                                continue;
                            if (y < mouthY - 8 && Math.Abs(x) < cheek * .6)
                                continue;
                            Line(hairColour.Darker(.2).Fade(.6), 3, (x, y), (x + 1, y + 6));
                        }
                    });
                    break;
                case 4:
                    foreach (int side in NearAndFar)
                        Part(Tufts(Smooth(Sharp(side * (cheek + 4), -26), (side * (cheek * .74), 0), (side * cheek * .62, mouthY - 14),
                            (side * jaw * .7, mouthY + 16), (side * (jaw + 12), chinY * .74), (side * (cheek + 12), 20)), 24, 13, .9), beard);
                    break;
                case 5:
                    Full(34, 8, 3);
                    Moustache(54, 20, 4);
                    break;
                case 6:
                    Full(88, 4, 1);
                    Moustache(62, 24, 10);
                    break;
                case 7:
                    Full(72, 16, 4);
                    Moustache(66, 26, -6);
                    break;
                case 8:
                    Full(26, 4, 3);
                    foreach (int side in NearAndFar)
                    {
                        for (int i = 3; i >= 0; i--)
                            Part(Oval(mouthX * .4 + side * (26 + i * 3), chinY + 32 + i * 22, 17 - i * 1.5, 15, side * 15), beard, ink: 4, cast: .5);
                        Part(Oval(mouthX * .4 + side * 38, chinY + 122, 10, 8), Metal(Hex(0xF0C042)), ink: 3, cast: .4);
                    }
                    Moustache(60, 24, 6);
                    break;
                default:
                    Moustache(84, 18, 30);
                    Part(Smooth((mouthX - 10, mouthY + 22), (mouthX + 10, mouthY + 22), Sharp(mouthX, mouthY + 46)), beard, ink: 4, cast: .4);
                    break;
            }
        }
    }

    void Nose()
    {
        At(noseX, noseY, 0, noseSize, noseSize, () =>
        {
            void Ridge(params Knot[] p)
            {
                Part(Smooth(p), noseColour, ink: 0, cast: 0, thickness: 40);
                Line(6.4 / Math.Sqrt(noseSize), p);
            }
            int kind = face.Nose;
            if (race == Race.Goblin)
                kind = kind % 3 == 0 ? 1 : kind % 3 == 1 ? 5 : 2;
            if (race == Race.Orc)
                kind = kind % 2 == 0 ? 4 : 7;
            if (woman && race is not Race.Orc and not Race.Goblin)
                kind = new[] { 0, 2, 3, 6, 3, 6, 0, 7 }[kind];
            switch (kind)
            {
                case 0:
                    Ridge((12, -26), (25, 0), (22, 18), (2, 26), (-22, 20), (-25, 0), (-12, -8));
                    break;
                case 1:
                    Ridge((10, -34), (18, 0), (14, 14), (-2, 18), (-18, 28), Sharp(-30, 38), (-38, 14), (-26, -14), (-8, -30));
                    break;
                case 2:
                    Ridge((8, -22), (18, 6), (10, 14), (-14, 12), Sharp(-46, 2), (-24, -14), (-8, -26));
                    break;
                case 3:
                    Ridge((14, -4), (15, 9), (0, 15), (-14, 9), (-13, -4));
                    break;
                case 4:
                    Ridge((14, -20), (36, 4), (32, 18), (14, 16), (0, 22), (-16, 16), (-34, 18), (-38, 4), (-16, -18));
                    Fill(Oval(-16, 12, 6, 4), skin.Darker(.5));
                    Fill(Oval(14, 12, 6, 4), skin.Darker(.5));
                    break;
                case 5:
                    Ridge((10, -40), (20, 10), (22, 34), (0, 50), (-24, 40), (-26, 12), (-12, -20));
                    break;
                case 6:
                    Ridge((12, -10), (18, 10), (2, 13), (-12, 10), Sharp(-30, -12), (-16, -14));
                    break;
                default:
                    Ridge((10, -30), (8, -10), (24, 8), (18, 20), (0, 22), (-20, 20), (-24, 6), (-16, -10), (-8, -28));
                    if (race != Race.Orc)
                        Fill(Slab(3, (-14, -12), (12, -16), (13, -5), (-12, -1)), Hex(0xF0E4C8).Fade(.95));
                    else
                    {
                        Stroke(Oval(-6, 26, 9, 10), 9, Tone.Ink);
                        Stroke(Oval(-6, 26, 9, 10), 4.5, Hex(0xF0C042));
                    }
                    break;
            }
        });
    }

    void FrontHair()
    {
        if (woman)
            switch (style)
            {
                case 0:
                    Cap((skull * .6, -crown * .62), Sharp(skull * .2, -crown * .78), (-skull * .3, -crown * .46), (-skull * .7, -crown * .3));
                    break;
                case 1:
                    Part(Oval(8, -crown - 44, 42, 36), hair, () =>
                    {
                        Line(hairColour.Darker(.42), 4, (-20, -crown - 40), (8, -crown - 60), (34, -crown - 44));
                        Line(hairColour.Darker(.42), 4, (-10, -crown - 26), (12, -crown - 40), (30, -crown - 26));
                    });
                    Cap((skull * .5, -crown * .66), (0, -crown * .72), (-skull * .5, -crown * .6));
                    break;
                case 2:
                    Cap((skull * .66, -crown * .5), Sharp(0, -crown * .86), (-skull * .66, -crown * .5));
                    break;
                case 3:
                    Cap((skull * .7, -crown * .34), (skull * .3, -crown * .36), (0, -crown * .32), (-skull * .36, -crown * .36),
                        (-skull * .7, -crown * .32));
                    break;
                case 4:
                    Cap((skull * .3, -crown * .8), (-skull * .2, -crown * .54), Sharp(-skull * .9, -crown * .1), (-skull * .86, -crown * .3));
                    break;
                case 5:
                    Part(Scallops(Smooth((-skull - 18, -20), (-skull - 12, -crown * .7), (-skull * .4, -crown - 20), (skull * .4, -crown - 20),
                        (skull + 12, -crown * .7), (skull + 18, -20), (skull * .72, -crown * .4), (0, -crown * .62), (-skull * .72, -crown * .4)), 40,
                        14), hair, () =>
                    {
                        for (int i = 0; i < 9; i++)
                        {
                            double x = -skull * .8 + i * skull * .2, y = -crown * (.72 + .26 * Math.Sin(i * .39));
                            Line(hairColour.Darker(.42).Fade(.7), 5, (x - 9, y), (x, y + 10), (x + 11, y - 3));
                        }
                    }, thickness: 60);
                    break;
                case 6:
                    Part(Smooth(Sharp(-skull - 4, 0), Sharp(-skull - 32, -50), (-skull - 6, -60), Sharp(-skull - 20, -crown * .95),
                        (-skull * .6, -crown * .95), Sharp(-skull * .4, -crown - 46), (0, -crown - 12), Sharp(skull * .36, -crown - 50),
                        (skull * .6, -crown * .98), Sharp(skull + 26, -crown * .9), (skull + 6, -54), Sharp(skull + 24, -30), Sharp(skull, 2),
                        (skull * .8, -crown * .42), Sharp(skull * .4, -crown * .3), (skull * .1, -crown * .6), Sharp(-skull * .3, -crown * .26),
                        (-skull * .5, -crown * .5)), hair, thickness: 70);
                    break;
                case 7:
                    Cap((skull * .82, -crown * .5), (skull * .6, -crown * .86), (0, -crown * .6), Sharp(-skull * .72, -crown * .1),
                        (-skull * .84, -crown * .3));
                    break;
                case 8:
                    Cap((skull * .5, -crown * .44), (0, -crown * .4), (-skull * .5, -crown * .44));
                    foreach (int side in NearAndFar)
                        Part(Oval(side * (skull + 6), -66, 14, 12), Hex(0xF0C042), ink: 3, cast: .4);
                    break;
                default:
                    Part(Tube((-skull * .9, -18, 8), (-skull * 1.02, -crown * .7, 19), (-skull * .3, -crown - 10, 25), (skull * .3, -crown - 10, 25),
                        (skull * 1.02, -crown * .7, 19), (skull * .9, -18, 8)), hair, () =>
                    {
                        for (int i = 0; i < 9; i++)
                        {
                            double a = 200 + i * 17.5;
                            Line(hairColour.Darker(.42), 4, (Cos(a) * (skull - 4), Sin(a) * (crown - 14)),
                                (Cos(a + 7) * (skull + 28), Sin(a + 7) * (crown + 26)));
                        }
                    });
                    Cap((skull * .5, -crown * .7), (0, -crown * .78), (-skull * .5, -crown * .7));
                    break;
            }
        else
            switch (style)
            {
                case 0:
                    Part(Smooth(Sharp(-skull - 3, -4), (-skull - thickness, -54), Sharp(-skull * 1.1 - thickness, -crown * .9),
                        (-skull * .5, -crown - 18), Sharp(-skull * .3, -crown - 40), (skull * .3, -crown - 20),
                        (skull * .8 + thickness, -crown * .84), (skull + thickness, -44), Sharp(skull + 3, 0), (skull * .84, -44),
                        (skull * .56, -crown * .68), Sharp(skull * .1, -crown * .52), (-skull * .1, -crown * .72), Sharp(-skull * .5, -crown * .46),
                        (-skull * .72, -crown * .6), (-skull * .84, -40)), hair, () =>
                    {
                        for (int i = -2; i < 3; i++)
                            Line(hairColour.Darker(.42).Fade(.7), 4, (i * 24 + 20, -crown - 10), (i * 30, -crown * .9), (i * 34 - 10, -crown * .68));
                        Line(hairColour.Lighter(.5).Fade(.6), 10, (-skull * .6, -crown * .84), (0, -crown * 1.04), (skull * .4, -crown * 1.0));
                    }, thickness: 70);
                    break;
                case 1:
                    Part(Smooth(Sharp(-30, -crown * .62), Sharp(-66, -crown - 24), (-34, -crown - 20), Sharp(-30, -crown - 72), (2, -crown - 40),
                        Sharp(26, -crown - 84), (34, -crown - 34), Sharp(72, -crown - 48), (50, -crown - 4), Sharp(26, -crown * .72),
                        (0, -crown * .8)), hair, () =>
                    {
                        for (int i = -1; i < 3; i++)
                            Line(hairColour.Darker(.42).Fade(.7), 4, (i * 14, -crown * .78), (i * 22, -crown - 40));
                    }, thickness: 70);
                    break;
                case 2:
                    Cap((skull * .6, -crown * .5), Sharp(4, -crown * .88), (-skull * .6, -crown * .5));
                    break;
                case 3:
                    if (race != Race.Orc && race != Race.Goblin)
                        foreach (int side in NearAndFar)
                            Part(Scallops(Oval(side * (skull + 2), -26, 17, 32, side * 8), 24, 8), hair);
                    break;
                case 4:
                    Cap((skull * .6, -crown * .68), (0, -crown * .78), (-skull * .6, -crown * .68));
                    break;
                case 5:
                    Part(Scallops(Smooth((-skull - 10, -24), (-skull - 6, -crown * .75), (-skull * .4, -crown - 16), (skull * .4, -crown - 16),
                        (skull + 6, -crown * .75), (skull + 10, -24), (skull * .7, -crown * .52), (0, -crown * .64), (-skull * .7, -crown * .52)), 34,
                        13), hair, () =>
                    {
                        for (int i = 0; i < 8; i++)
                        {
                            double x = -skull * .7 + i * skull * .2, y = -crown * (.76 + .2 * Math.Sin(i * .44));
                            Line(hairColour.Darker(.42).Fade(.7), 5, (x - 9, y), (x, y + 9), (x + 10, y - 3));
                        }
                    }, thickness: 60);
                    break;
                case 6:
                    Cap((skull * .86, -crown * .36), (skull * .3, -crown * .4), (-skull * .3, -crown * .4), (-skull * .86, -crown * .36));
                    break;
                case 7:
                    Cap((skull * .8, -crown * .66), (skull * .4, -crown * .86), Sharp(0, -crown * .6), (-skull * .4, -crown * .86),
                        (-skull * .8, -crown * .66));
                    break;
                case 8:
                    Cap((skull * .4, -crown * .72), (-skull * .2, -crown * .56), Sharp(-skull * .9, -crown * .16), (-skull * .86, -crown * .34));
                    break;
                default:
                    Part(Tufts(Smooth((-skull * .9, -crown * .62), (-skull * .4, -crown - 8), (skull * .4, -crown - 8), (skull * .9, -crown * .62),
                        (skull * .4, -crown * .84), (-skull * .4, -crown * .84)), 34, 30, .25), hair, thickness: 60);
                    break;
            }
    }

    void Horns()
    {
        if (race == Race.Demon)
        {
            int hk = face.Extra % 4;
            foreach (int side in FarAndNear)
            {
                double q = side > 0 ? .94 : 1;
                At(side * skull * .56 + turned * .5, -crown * .74, 0, side * q, q, () =>
                {
                    var hm = new Material(Hex(face.Skin % 2 == 0 ? 0x4A3A3Eu : 0xD8C49Au));
                    var h = hk switch
                    {
                        0 => Tube((-6, 12, 21), (16, -40, 18), (60, -66, 11), (96, -112, 1)),
                        1 => Tube((-4, 12, 22), (44, -18, 20), (84, -4, 16), (90, 40, 9), (66, 52, 1)),
                        2 => Tube((-8, 14, 18), (-4, -40, 14), (8, -84, 8), (2, -124, 1)),
                        _ => Tube((-8, 14, 20), (24, -30, 17), (20, -78, 11), (-10, -108, 1))};
                    Part(h, hm, () =>
                    {
                        for (int i = 0; i < 6; i++)
                            Line(Hex(0x1E1418).Fade(.5), 4, (-40 + i * 4, -i * 20 + 6), (0 + i * 8, -i * 18 + 16), (60 + i * 8, -i * 20 + 6));
                    });
                });
            }
        }
    }

    void RaisedMarks()
    {
        if (face.Mark == 9)
        {
            Line(skin.Darker(.45), 6, (-eyeDistance + turned * 1.3 - 8, -52), (-eyeDistance + turned * 1.3 + 2, -4),
                (-eyeDistance + turned * 1.3 - 6, 44));
            for (int i = 0; i < 3; i++)
                Line(skin.Darker(.45), 4, (-eyeDistance + turned * 1.3 - 14, -42 + i * 38), (-eyeDistance + turned * 1.3 + 10, -46 + i * 38));
        }
        if (face.Mark == 10)
            Part(Oval(44 + turned, mouthY - 20, 8, 7), noseColour.Darker(.15), ink: 3, cast: .3);
        if (face.Mark == 11)
        {
            At(44 + turned, 16, -25, 1, 1, () =>
            {
                Part(Slab(4, (-26, -8), (26, -8), (26, 8), (-26, 8)), Hex(0xF0DCB0),
                    () => Fill(Slab(2, (-8, -6), (8, -6), (8, 6), (-8, 6)), Hex(0xD0A878)), ink: 3, cast: .3);
            });
        }
    }

    void Extras()
    {
        switch (face.Extra)
        {
            case 1:
                foreach (int s in race is Race.Elf or Race.DarkElf or Race.Goblin ? new[] { -1 }
                : new[] { -1, 1 })
                {
                    Stroke(Oval(s * (cheek + 10), 46, 10, 12), 9, Tone.Ink);
                    Stroke(Oval(s * (cheek + 10), 46, 10, 12), 4.5, Hex(0xF0C042));
                }
                break;
            case 2:
                if (race != Race.Demon)
                {
                    var bc2 = Hex(new uint[] { 0xB5432F, 0x2F7F79, 0x6B4A9A }[face.Skin % 3]);
                    Part(Smooth(Sharp(-skull - 6, -crown * .36), (-skull * .5, -crown * .6), (0, -crown * .68), (skull * .5, -crown * .6),
                        Sharp(skull + 6, -crown * .36), (skull + 8, -crown * .66), (skull * .5, -crown * .9), (0, -crown * .98),
                        (-skull * .5, -crown * .9), (-skull - 8, -crown * .66)), bc2, () =>
                    {
                        for (int i = -3; i < 4; i++)
                            Fill(Star(i * 34, -crown * .82 + Math.Abs(i) * 7, 7, 4, .5), Hex(0xF0E4C8));
                    });
                    Part(Smooth(Sharp(skull + 2, -crown * .5), (skull + 32, -crown * .62), Sharp(skull + 54, -crown * .4),
                        (skull + 24, -crown * .42)), bc2);
                    Part(Smooth(Sharp(skull + 2, -crown * .48), (skull + 26, -crown * .36), Sharp(skull + 38, -crown * .06),
                        (skull + 10, -crown * .3)), bc2);
                }
                break;
            case 3:
                if (woman && race != Race.Demon)
                    At(skull * .72, -crown * .74, 0, 1, 1, () =>
                    {
                        for (int i = 0; i < 5; i++)
                            Part(Oval(17 * Cos(i * 72), 17 * Sin(i * 72), 13, 10, i * 72),
                                Hex(new uint[] { 0xE05A7A, 0xF0F0E0, 0xF0A030 }[face.Skin % 3]), ink: 3, cast: .2);
                        Part(Oval(0, 0, 9), Hex(0xF0C042), ink: 3, cast: .2);
                    });
                else if (!woman && race < Race.Demon)
                {
                    At(mouthX + mouthWidth * .3, mouthY + 4, 10, 1, 1, () =>
                    {
                        Part(Tube((0, 0, 5), (40, 10, 6), (66, 14, 6)), Hex(0x6E4526), ink: 4);
                        Part(Smooth((54, -18), (86, -18), (82, 20), (70, 28), (58, 20)), Hex(0x8A4E2A),
                            () => Fill(Oval(70, -14, 14, 5), Hex(0xF08030)), ink: 4);
                        for (int i = 0; i < 3; i++)
                            Fill(Oval(72 + i * 10, -46 - i * 28, 10 + i * 5, 8 + i * 4), Hex(0xFFFFFF).Fade(.38 - i * .08));
                    });
                }
                break;
            case 4:
                if (race != Race.Demon)
                {
                    Part(Smooth((-skull * .9, -crown * .62), (0, -crown * .82), (skull * .9, -crown * .62), (skull * .94, -crown * .74),
                        (0, -crown * .96), (-skull * .94, -crown * .74)), Metal(Hex(0xF0C042)), ink: 4);
                    Part(Oval(turned, -crown * .87, 11, 13), Shiny(Hex(woman ? 0x3E9FC8u : 0xC8352Eu), 1), ink: 4, cast: .3);
                }
                break;
        }
    }

    void Strands(double x0, double y0, double x1, double y1, int n, double bend, double sp)
    {
        for (int i = 0; i < n; i++)
        {
            double o = (i - (n - 1) / 2.0) * sp;
            Line(hairColour.Darker(.42).Fade(.7), 4, (x0 + o * .5, y0), (x0 + (x1 - x0) * .5 + o + bend, (y0 + y1) / 2), (x1 + o, y1));
        }
    }

    void Lips(double w, double cv)
    {
        if (!woman)
        {
            Line(6, (mouthX - w / 2 - 2, mouthY - cv), (mouthX, mouthY + cv * .25), (mouthX + w / 2, mouthY - cv * .8));
            Line(skin.Darker(.3).Fade(.6), 5, (mouthX - w * .2, mouthY + 14), (mouthX + w * .2, mouthY + 14));
            return;
        }
        var L = Smooth(Sharp(mouthX - w / 2, mouthY - cv * .6), (mouthX - w * .2, mouthY - 9), (mouthX, mouthY - 5), (mouthX + w * .2, mouthY - 9),
            Sharp(mouthX + w / 2, mouthY - cv * .6), (mouthX + w * .22, mouthY + 11), (mouthX - w * .22, mouthY + 11));
        Part(L, Shiny(lips, .5), ink: 3, cast: 0);
        Line(4, (mouthX - w / 2, mouthY - cv * .6), (mouthX, mouthY + cv * .2), (mouthX + w / 2, mouthY - cv * .6));
    }

    void Cap(params Knot[] fringe)
    {
        var p = new List<Knot> { Sharp(-skull - 2, 2), (-skull - thickness, -38), (-skull * .82 - thickness, -crown * .8),
            (-skull * .3, -crown - thickness - 5), (skull * .3, -crown - thickness - 5), (skull * .82 + thickness, -crown * .8),
            (skull + thickness, -38), Sharp(skull + 2, 2), (skull * .86, -34) };
        p.AddRange(fringe);
        p.Add((-skull * .86, -34));
        Part(Smooth(p.ToArray()), hair, () =>
        {
            Line(hairColour.Lighter(.5).Fade(.6), 13, (-skull * .7, -crown * .62), (-skull * .3, -crown * .95), (skull * .25, -crown * 1.0));
            for (int i = -2; i < 4; i++)
                Line(hairColour.Darker(.42).Fade(.6), 4, (i * 14 - 10, -crown - 6), (i * 26 - 8, -crown * .82), (i * 36 - 4, hairline - 8));
        }, thickness: 80);
    }
}
