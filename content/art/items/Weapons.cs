namespace KestroGames.Content;

/// <summary>Everything held in a hand: the grip lies at the origin, the head points up, so creatures can hold them too.</summary>
sealed class Weapons(Figure figure) : ItemSketch(figure)
{
    public void Sword()
    {
        int kind = Dice.Below("kind", 8);
        double length = Dice.Between("length", 250, 300) * (IsSpecial ? 1.08 : 1), width = Dice.Between("width", 27, 37) * (IsSpecial ? 1.22 : 1);
        double y = -30;
        Aura(0, y - length * .45, length * .75);
        Shape blade = kind switch
        {
            0 => Smooth(Sharp(-width, y), Sharp(-width * .9, y - length * .84), Sharp(0, y - length), Sharp(width * .9, y - length * .84),
                Sharp(width, y)),
            1 => Smooth(Sharp(-width * .75, y), (-width * .62, y - length * .26), (-width * 1.3, y - length * .66), Sharp(0, y - length * 1.02),
                (width * 1.3, y - length * .66), (width * .62, y - length * .26), Sharp(width * .75, y)),
            2 => Smooth(Sharp(-width * .8, y), (-width * 1.1, y - length * .4), (-width * .5, y - length * .75), Sharp(width * 2.1, y - length),
                (width * 1.6, y - length * .62), (width * 1.0, y - length * .3), Sharp(width * .8, y)),
            3 => Smooth(Sharp(-width * .7, y), Sharp(-width * 1.5, y - length * .2), (-width * 1.6, y - length * .7),
                Sharp(-width * 1.1, y - length * .9), Sharp(width * 1.1, y - length * .98), (width * .9, y - length * .5), Sharp(width * .7, y)),
            4 => Smooth(Sharp(-width * .8, y), (-width * 1.2, y - length * .18), (-width * .55, y - length * .36), (-width * 1.15, y - length * .56),
                (-width * .5, y - length * .74), Sharp(0, y - length * 1.02), (width * .85, y - length * .72), (width * .35, y - length * .54),
                (width * 1.05, y - length * .36), (width * .55, y - length * .18), Sharp(width * .8, y)),
            5 => Polygon((-width * .8, y), (-width * 1.0, y - length * .8), (width * .5, y - length), (width * .9, y - length * .86),
                (width * .55, y - length * .76), (width * 1.1, y - length * .66), (width * .6, y - length * .56), (width * 1.15, y - length * .45),
                (width * .65, y - length * .35), (width * 1.15, y - length * .24), (width * .8, y)),
            6 => Smooth(Sharp(-width * .5, y), Sharp(-width * .36, y - length * .6), Sharp(0, y - length * 1.12), Sharp(width * .36, y - length * .6),
                Sharp(width * .5, y)),
            _ => Smooth(Sharp(-width, y), (-width * 1.05, y - length * .6), Sharp(-width * 1.35, y - length * .97), Sharp(0, y - length * .84),
                Sharp(width * 1.35, y - length * .97), (width * 1.05, y - length * .6), Sharp(width, y))};
        var metal = Hex(Style.Metal);
        Part(blade, Metal(Style.Metal), () =>
        {
            if (kind is 2 or 3 or 5)
                Clip(blade, () =>
                {
                    Uncovered(blade, -width * .5, 6, metal.Lighter(.75).Fade(.8));
                    Line(metal.Darker(.4).Fade(.6), 4, (-width * .2, y), (-width * .3, y - length * .4), (width * .1, y - length * .75));
                });
            else
                Facet(0, y, y - length, width * 1.6, metal);
            if (IsSpecial)
                for (int i = 0; i < 4; i++)
                {
                    double yy = y - 40 - i * length * .17;
                    Glow(0, yy, 26, Hex(Style.Gem).Fade(.6));
                    Line(Hex(Style.Gem).Lighter(.6), 6, (-8, yy + 8), (0, yy - 8), (8, yy + 8));
                }
        });
        Ornament(0, y + 4, 1);
        int guard = IsSpecial ? 4 : Dice.Below("guard", 5);
        double reach = width * 2.1 + 14;
        var trim = Metal(Style.Trim);
        switch (guard)
        {
            case 0:
                Part(Tube((-reach, y - 2, 11), (0, y + 5, 14), (reach, y - 2, 11)), trim);
                break;
            case 1:
                Part(Smooth(Sharp(-reach, y - 34), (-reach * .5, y - 4), (0, y - 12), (reach * .5, y - 4), Sharp(reach, y - 34), (reach * .7, y + 14),
                    (0, y + 22), (-reach * .7, y + 14)), trim);
                break;
            case 2:
                Part(Smooth((-reach * .9, y + 4), (-reach * .5, y - 18), (0, y - 10), (reach * .5, y - 18), (reach * .9, y + 4), (reach * .4, y + 16),
                    (0, y + 12), (-reach * .4, y + 16)), trim);
                break;
            case 3:
                Part(Tube((-reach, y + 18, 7), (-reach * .6, y, 10), (0, y, 14), (reach * .6, y, 10), (reach, y - 18, 7)), trim);
                break;
            default:
                foreach (int side in NearAndFar)
                    Part(Smooth((0, y - 14), (side * reach * .5, y - 22), Sharp(side * reach * 1.25, y - 62), (side * reach * 1.1, y - 10),
                        Sharp(side * reach * 1.2, y + 12), (side * reach * .6, y + 10), (0, y + 20)), trim,
                        () => Line(Hex(Style.Trim).Darker(.4), 4, (side * 10, y), (side * reach * .6, y - 10), (side * reach * 1.1, y - 38)));
                break;
        }
        Grip(y + 18, 62, 12, Style.Wrap);
        int pommel = Dice.Below("pommel", 3);
        if (pommel == 0 || IsSpecial)
            Jewel(0, 74, 17 + (int)Rank * 3, Style.Gem);
        else if (pommel == 1)
            Part(Oval(0, 74, 17), trim);
        else
            Part(Polygon((-18, 68), (0, 56), (18, 68), (0, 94)), trim);
        if (IsSpecial)
            Jewel(0, y, 15, Style.Gem);
    }

    public void Axe()
    {
        Aura(0, -150, 230);
        Part(Tube((3, 130, 12), (-3, 20, 12), (2, -100, 12), (0, -218, 11)), Hex(0x8A5A34),
            () => Line(Hex(0x4A2C17).Fade(.5), 4, (3, 110), (-2, 0), (2, -90)));
        for (int i = 0; i < 4; i++)
            Line(Hex(Style.Wrap), 9, (-7, 38 + i * 17), (7, 34 + i * 17));
        int kind = Dice.Below("kind", 5);
        bool twoHeaded = kind == 1 || kind == 3 || IsSpecial;
        double s = Dice.Between("size", .92, 1.12) * (IsSpecial ? 1.15 : 1);
        Shape Head(int moon) => kind switch
        {
            0 or 1 => Smooth(Sharp(0, -190), (moon * 40 * s, -190), Sharp(moon * 104 * s, -238), (moon * 136 * s, -150), Sharp(moon * 104 * s, -62),
                (moon * 42 * s, -110), Sharp(0, -112)),
            2 => Smooth(Sharp(0, -196), (moon * 50 * s, -204), Sharp(moon * 122 * s, -226), (moon * 128 * s, -130), Sharp(moon * 70 * s, -16),
                (moon * 60 * s, -90), Sharp(0, -120)),
            3 => Smooth(Sharp(0, -180), Sharp(moon * 60 * s, -200), Sharp(moon * 86 * s, -252), (moon * 128 * s, -150), Sharp(moon * 86 * s, -48),
                Sharp(moon * 60 * s, -100), Sharp(0, -120)),
            _ => Smooth(Sharp(0, -200), Sharp(moon * 112 * s, -212), (moon * 122 * s, -150), Sharp(moon * 112 * s, -92), Sharp(0, -108))};
        void HalfHead(int moon)
        {
            var half = Head(moon);
            Part(half, Metal(Style.Metal), () =>
            {
                Uncovered(half, -moon * 16, 0, Hex(Style.Metal).Lighter(.7).Fade(.9));
                if (IsSpecial)
                {
                    Glow(moon * 60, -150, 40, Hex(Style.Gem).Fade(.6));
                    Line(Hex(Style.Gem).Lighter(.6), 7, (moon * 52, -170), (moon * 70, -150), (moon * 52, -130));
                }
            });
        }
        if (twoHeaded)
            HalfHead(1);
        else if (kind == 2)
            Part(Smooth(Sharp(4, -178), (40, -170), Sharp(78, -150), (40, -140), Sharp(4, -134)), Metal(Style.Metal));
        HalfHead(-1);
        Part(Slab(6, (-20, -206), (20, -206), (20, -100), (-20, -100)), Metal(Style.Trim));
        Ornament(0, -92, .8);
        if (IsSpecial || kind == 3)
            Jewel(0, -152, 15, Style.Gem);
        Part(Oval(3, 136, 15, 12), Metal(Style.Trim));
    }

    public void Mace()
    {
        Aura(0, -150, 220);
        int kind = Dice.Below("kind", 6);
        Part(Tube((2, 126, 12), (0, -120, 12)), Hex(0x8A5A34));
        for (int i = 0; i < 4; i++)
            Line(Hex(Style.Wrap), 9, (-7, 58 + i * 17), (7, 54 + i * 17));
        Part(Oval(2, 132, 16, 13), Metal(Style.Trim));
        var metal = Metal(Style.Metal);
        switch (kind)
        {
            case 0:
                for (int i = 0; i < 9; i++)
                {
                    double a = i * 40 + 12;
                    At(70 * Cos(a), -160 + 70 * Sin(a), a + 90, 1, 1, () => Part(Smooth(Sharp(-16, 12), Sharp(0, -38), Sharp(16, 12)),
                        Metal(Style.Trim)));
                }
                Part(Oval(0, -160, 74), metal);
                foreach (var (x, y) in new[] { (-22, -180), (24, -150), (-14, -130) })
                    Part(Polygon((x - 12, y), (x - 2, y - 14), (x + 12, y), (x + 2, y + 12)), Metal(Style.Trim), ink: 4, cast: .5);
                break;
            case 1:
                Part(Smooth((-26, -96), (-62, -150), (-48, -210), Sharp(0, -250), (48, -210), (62, -150), (26, -96)), metal, () =>
                {
                    foreach (int side in NearAndFar)
                        Line(Hex(Style.Metal).Darker(.5), 7, (side * 10, -238), (side * 30, -165), (side * 14, -100));
                });
                Part(Oval(0, -98, 34, 13), Metal(Style.Trim));
                break;
            case 2:
                Part(Slab(12, (-104, -214), (104, -214), (104, -110), (-104, -110)), metal, () =>
                {
                    Fill(Slab(4, (-70, -214), (-56, -214), (-56, -110), (-70, -110)), Hex(Style.Trim));
                    Fill(Slab(4, (56, -214), (70, -214), (70, -110), (56, -110)), Hex(Style.Trim));
                });
                Part(Slab(6, (-30, -228), (30, -228), (30, -96), (-30, -96)), Metal(Style.Trim));
                break;
            case 3:
                Part(Smooth((-16, -20), (-40, -110), (-52, -200), (-20, -246), (26, -242), (54, -196), (38, -110), (16, -20)), Hex(0xA06A3A), () =>
                {
                    Line(Hex(0x5A3418).Fade(.7), 5, (-14, -220), (-20, -120), (-6, -40));
                    Line(Hex(0x5A3418).Fade(.7), 5, (16, -200), (14, -110));
                });
                foreach (var (x, y, s) in new[] { (-48, -190, -1), (50, -170, 1), (-40, -130, -1), (36, -118, 1), (4, -244, 0) })
                    Part(s == 0 ? Smooth(Sharp(-10, -236), Sharp(4, -276), Sharp(16, -238))
                        : Smooth(Sharp(x - s * 6, y - 11), Sharp(x + s * 34, y - 6), Sharp(x - s * 6, y + 11)), metal, ink: 4, cast: .3);
                break;
            case 4:
                Part(Smooth((-14, -90), (-22, -150), (-62, -176), (-58, -228), (-16, -232), (0, -214), (18, -236), (60, -226), (58, -174), (22, -150),
                    (14, -90)), Hex(0xF0E2C0));
                break;
            default:
                Part(Smooth((-40, -104), (-76, -150), (-66, -206), (0, -226), (66, -206), (76, -150), (40, -104)), metal, () =>
                {
                    for (int i = -2; i < 3; i++)
                        Fill(Polygon((i * 34 - 12, -170), (i * 34, -192), (i * 34 + 12, -170), (i * 34, -148)), Hex(Style.Trim));
                });
                Part(Smooth(Sharp(-20, -218), Sharp(0, -272), Sharp(20, -218)), Metal(Style.Trim));
                break;
        }
        Ornament(0, -84, .8);
        if (IsSpecial)
            Jewel(0, -162, 20, Style.Gem);
    }

    public void Bow()
    {
        Aura(-20, 0, 230);
        int kind = Dice.Below("kind", 4);
        double blade = Dice.Between("bend", 60, 96);
        var width = Hex(Rank == Rank.Legendary ? 0xF0C042 : Rank == Rank.Epic ? 0x7A4AB0 : Style.Accent == 0xB5432F ? 0x9A5A2E : Style.Accent);
        Line(4, (52, -206), (60, 0), (52, 206));
        Line(Hex(0xF4ECD8), 3.4, (52, -204), (60, 0), (52, 204));
        if (Dice.Chance("arrow", .6))
        {
            Part(Tube((-150, 0, 5), (70, 0, 5)), Hex(0xB07A46), ink: 4);
            Part(Smooth(Sharp(-146, -15), Sharp(-190, 0), Sharp(-146, 15), (-152, 0)), Metal(Style.Metal), ink: 4);
            foreach (int side in NearAndFar)
                Part(Smooth(Sharp(34, side * 4), Sharp(58, side * 22), Sharp(92, side * 22), Sharp(72, side * 4)), Hex(Style.Accent), ink: 4,
                    cast: .3);
        }
        Part(kind == 0 ? Tube((56, -214, 3), (30, -190, 9), (-blade, -90, 13), (-blade * .9, 0, 15), (-blade, 90, 13), (30, 190, 9), (56, 214, 3))
            : kind == 1 ? Tube((86, -196, 4), (48, -214, 9), (6, -160, 13), (-blade, -70, 15), (-blade * .4, 0, 14), (-blade, 70, 15), (6, 160, 13),
            (48, 214, 9), (86, 196, 4)) : kind == 2 ? Tube((50, -212, 4), (-20, -160, 14), (-blade * .9, 0, 20), (-20, 160, 14), (50, 212, 4))
            : Tube((70, -210, 3), (36, -200, 13), (-10, -130, 16), (-blade * .9, -60, 11), (-blade * .7, 0, 14), (-blade * .9, 60, 11),
            (-10, 130, 16), (36, 200, 13), (70, 210, 3)), width, () =>
        {
            foreach (int side in NearAndFar)
                for (int i = 0; i < 3; i++)
                    Line(Hex(Style.Trim), 8, (-blade - 20, side * (70 + i * 16)), (20, side * (62 + i * 16)));
        }, thickness: 34);
        double gripX = kind == 1 ? -blade * .4 : kind == 2 ? -blade * .9 : kind == 3 ? -blade * .7 : -blade * .9;
        Part(Tube((gripX, -30, 18), (gripX - 2, 0, 19), (gripX, 30, 18)), Hex(Style.Wrap), () =>
        {
            for (int i = -2; i < 3; i++)
                Line(Hex(Style.Wrap).Lighter(.4), 5, (gripX - 22, i * 14 + 5), (gripX + 22, i * 14 - 5));
        });
        if (IsSpecial)
            foreach (int side in NearAndFar)
            {
                Jewel(gripX * .9, side * 64, 13, Style.Gem);
                Part(Smooth(Sharp(-30, side * 140), Sharp(-92, side * 176), Sharp(-10, side * 172)), Metal(Style.Trim));
            }
    }

    public void Crossbow()
    {
        Aura(0, -60, 230);
        Part(Smooth(Sharp(-17, -170), Sharp(17, -170), (19, -20), (20, 60), (36, 150), Sharp(26, 186), Sharp(-30, 186), (-24, 110), (-18, 20)),
            Hex(0x9A6236), () => Line(Hex(0x5A3418).Fade(.6), 5, (-4, -150), (-4, 40), (0, 160)));
        double blade = Dice.Between("bend", 120, 165);
        double bend = Dice.Between("curve", -20, 40);
        Line(8, (-blade, -100 + bend), (0, -20), (blade, -100 + bend));
        Line(Hex(0xF4ECD8), 4, (-blade, -100 + bend), (0, -20), (blade, -100 + bend));
        Part(Tube((0, -196, 6), (0, -30, 6)), Hex(0xD8B070), ink: 4);
        Part(Smooth(Sharp(-17, -190), Sharp(0, -234), Sharp(17, -190)), Metal(Style.Metal), ink: 4);
        Part(Tube((-blade - 6, -96 + bend, 7), (-blade * .55, -146, 13), (0, -150, 18), (blade * .55, -146, 13), (blade + 6, -96 + bend, 7)),
            Metal(Style.Metal), thickness: 34);
        Part(Slab(7, (-27, -172), (27, -172), (27, -124), (-27, -124)), Metal(Style.Trim));
        Part(Tube((12, 40, 6), (44, 60, 6), (40, 92, 5)), Metal(Style.Trim));
        if (IsSpecial || Dice.Chance("gem", .4))
            Jewel(0, -148, 13, Style.Gem);
    }

    public void Wand()
    {
        int kind = Dice.Below("kind", 6);
        Aura(0, -130, 170);
        Part(Tube((2, 130, 13), (-4, 40, 10), (3, -50, 8), (0, -106, 8)), Hex(Style.Accent).Darker(.1), () =>
        {
            for (int i = 0; i < 5; i++)
                Line(Hex(Style.Trim), 6, (-14, 90 - i * 36), (14, 80 - i * 36));
        });
        Part(Oval(2, 132, 16), Metal(Style.Trim));
        Under(() => Glow(0, -150, 90, Hex(Style.Gem).Fade(.7)));
        switch (kind)
        {
            case 0:
                Part(Star(0, -156, 62, 5, .5), Shiny(Hex(0xF0C042), .8));
                break;
            case 1:
                Part(Polygon((-24, -106), (-38, -156), (0, -222), (38, -156), (24, -106)), Crystal(Style.Gem),
                    () => Fill(Polygon((0, -222), (10, -150), (24, -106), (60, -106), (60, -222)), Hex(Style.Gem).Darker(.3).Fade(.7)));
                break;
            case 2:
                Part(Oval(0, -156, 46), Crystal(Style.Gem), () => Glow(10, -140, 34, Hex(Style.Gem).Lighter(.8)));
                break;
            case 3:
            {
                var moon = Oval(0, -160, 56) - Oval(22, -172, 46);
                Part(moon, Shiny(Hex(0xF0E2B0), .5));
            }
                break;
            case 4:
                for (int i = 0; i < 5; i++)
                    Part(Oval(34 * Cos(i * 72 - 90), -156 + 34 * Sin(i * 72 - 90), 25, 19, i * 72 - 90), Hex(Style.Gem).Lighter(.2));
                Part(Oval(0, -156, 18), Hex(0xF0C042));
                break;
            default:
                Part(Smooth((0, -112), (-46, -130), (-52, -180), (-26, -206), (0, -192), (26, -206), (52, -180), (46, -130)), Crystal(Style.Gem));
                break;
        }
        Ornament(0, -92, .8);
        Part(Smooth(Sharp(-26, -116), (0, -100), Sharp(26, -116), (14, -84), (-14, -84)), Metal(Style.Trim));
    }

    public void Staff()
    {
        int kind = Dice.Below("kind", 5);
        Aura(0, -190, 200);
        var width = Hex(0x8A5A34);
        Part(Tube((6, 200, 10), (-8, 100, 12), (6, 0, 11), (-6, -100, 12), (0, -160, 12)), width,
            () => Line(width.Darker(.4).Fade(.6), 4, (2, 180), (-8, 90), (4, 0), (-6, -100)));
        Under(() => Glow(0, -220, 110, Hex(Style.Gem).Fade(.6)));
        switch (kind)
        {
            case 0:
                Jewel(6, -224, 36, Style.Gem);
                Part(Tube((0, -150, 12), (-48, -190, 12), (-50, -250, 11), (0, -286, 10), (48, -256, 8), (44, -222, 3)), width);
                break;
            case 1:
                foreach (int side in FarAndNear)
                    Part(Tube((0, -150, 11), (side * 46, -186, 10), (side * 58, -240, 8), (side * 34, -284, 1)), width);
                Jewel(0, -232, 32, Style.Gem);
                break;
            case 2:
                Part(Smooth((-20, -160), (-34, -190), (-54, -230), (-34, -276), (0, -288), (34, -276), (54, -230), (34, -190), (20, -160)),
                    Hex(0xF0E2C0), () =>
                {
                    Fill(Oval(-20, -226, 13, 16), Hex(0x2A1420));
                    Fill(Oval(22, -226, 13, 16), Hex(0x2A1420));
                    Glow(-20, -226, 14, Hex(Style.Gem));
                    Glow(22, -226, 14, Hex(Style.Gem));
                    Fill(Polygon((-5, -198), (0, -210), (6, -198)), Hex(0x2A1420));
                });
                break;
            case 3:
            {
                var moon = Oval(0, -226, 66) - Oval(18, -246, 54);
                Part(moon, Metal(Style.Trim));
                Jewel(10, -238, 20, Style.Gem);
            }
                break;
            default:
                Part(Polygon((-26, -160), (-44, -220), (-8, -300), (16, -240), (30, -160)), Crystal(Style.Gem),
                    () => Fill(Polygon((-8, -300), (0, -220), (10, -160), (60, -160), (60, -300)), Hex(Style.Gem).Darker(.3).Fade(.7)));
                Part(Polygon((10, -160), (30, -236), (58, -220), (40, -160)), Crystal(Style.Gem));
                break;
        }
        Ornament(0, -150, .9);
        Part(Slab(5, (-19, -172), (19, -172), (17, -142), (-17, -142)), Metal(Style.Trim));
        Part(Slab(4, (-15, -90), (12, -90), (12, -74), (-15, -74)), Metal(Style.Trim));
    }

    public void Shield()
    {
        int kind = Dice.Below("kind", 6);
        Aura(0, 0, 230);
        Shape s = kind switch
        {
            0 => Oval(0, 0, 138),
            1 => Smooth(Sharp(-126, -130), (0, -152), Sharp(126, -130), (120, 10), (70, 104), Sharp(0, 168), (-70, 104), (-120, 10)),
            2 => Smooth((0, -164), (92, -120), (108, -30), Sharp(0, 176), (-108, -30), (-92, -120)),
            3 => Slab(18, (-108, -160), (108, -160), (100, 160), (-100, 160)),
            4 => Smooth(Sharp(-128, -120), Sharp(-60, -142), Sharp(0, -116), Sharp(60, -142), Sharp(128, -120), (104, 0), (118, 70), Sharp(0, 160),
                (-118, 70), (-104, 0)),
            _ => Polygon((0, -160), (112, -108), (128, 20), (62, 132), (0, 164), (-62, 132), (-128, 20), (-112, -108))};
        Ornament(0, -50, Rank == Rank.Legendary ? 1.9 : 2.2);
        Part(s, Metal(IsSpecial ? Style.Trim : Style.Metal));
        var inner = s.Moved(0, 0, 0, .83);
        int field = Dice.Below("field", 4);
        var cloth = Hex(Style.Accent);
        Part(inner, cloth, () =>
        {
            var q = field == 1 ? Hex(0xEFE2C4) : cloth.Darker(.35);
            if (field == 0)
                Fill(Polygon((0, -200), (200, -200), (200, 200), (0, 200)), q);
            else if (field == 1)
                Fill(Polygon((-200, -60), (200, -140), (200, -50), (-200, 30)), q);
            else if (field == 2)
            {
                Fill(Polygon((0, -200), (200, -200), (200, 0), (0, 0)), q);
                Fill(Polygon((-200, 0), (0, 0), (0, 200), (-200, 200)), q);
            }
            else
                for (int i = -3; i < 4; i += 2)
                    Fill(Polygon((i * 32 - 16, -200), (i * 32 + 16, -200), (i * 32 + 16, 200), (i * 32 - 16, 200)), q);
        }, thickness: 170);
        for (int i = 0; i < 8; i++)
        {
            var (px, py, _) = s.Moved(0, 0, 0, .915).At(i / 8.0 + .02);
            Part(Oval(px, py, 7.5), Metal(Style.Trim), ink: 3, cast: .3);
        }
        int emblemKind = Dice.Below("emblem", 7);
        var emblem = Metal(Style.Trim);
        switch (IsSpecial ? 6 : emblemKind)
        {
            case 0:
                Part(Star(0, -6, 62, 5, .48), emblem);
                break;
            case 1:
                Part(Slab(6, (-15, -70), (15, -70), (15, -20), (60, -20), (60, 10), (15, 10), (15, 76), (-15, 76), (-15, 10), (-60, 10), (-60, -20),
                    (-15, -20)), emblem);
                break;
            case 2:
                Part(Oval(0, 0, 44), emblem);
                Part(Oval(0, 0, 20), Metal(Style.Metal));
                break;
            case 3:
                Part(Oval(0, 18, 34, 28), emblem);
                foreach (var (x, y) in new[] { (-42, -14), (-16, -38), (16, -38), (42, -14) })
                    Part(Oval(x, y, 14, 17), emblem);
                break;
            case 4:
                Part(Smooth((0, -62), (40, -40), (46, 4), (22, 28), (20, 52), (-20, 52), (-22, 28), (-46, 4), (-40, -40)), Hex(0xF0E2C0), () =>
                {
                    Fill(Oval(-18, -6, 12, 14), Tone.Ink);
                    Fill(Oval(20, -6, 12, 14), Tone.Ink);
                    Fill(Polygon((-5, 22), (0, 10), (6, 22)), Tone.Ink);
                });
                break;
            case 5:
                Part(Smooth(Sharp(0, 66), (-62, 0), (-50, -48), (0, -24), (50, -48), (62, 0)), Crystal(0xD8402E));
                break;
            default:
                for (int i = 0; i < 8; i++)
                    At(0, -4, i * 45, 1, 1, () => Part(Smooth(Sharp(-12, -30), Sharp(0, -84), Sharp(12, -30)), emblem));
                Jewel(0, -4, 36, Style.Gem);
                break;
        }
    }
}
