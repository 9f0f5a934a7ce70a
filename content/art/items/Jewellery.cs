namespace KestroGames.Content;

/// <summary>Amulets on their chains, rings and talismans on strings.</summary>
sealed class Jewellery(Figure figure) : ItemSketch(figure)
{
    void Chain(double width, double height, uint kind)
    {
        for (int i = 0; i <= 26; i++)
        {
            double a = 112 + i * (316.0 / 26);
            double x = width * Cos(a), y = -60 + height * Sin(a);
            Part(Oval(x, y, i % 2 == 0 ? 11 : 8, i % 2 == 0 ? 8 : 10, a + 90), Metal(kind), ink: 3.4, cast: .3);
        }
    }

    public void Amulet()
    {
        int kind = Dice.Below("kind", 7);
        Aura(0, 60, 190);
        Chain(112, 112, Style.Trim);
        var trim = Metal(Style.Trim);
        switch (kind)
        {
            case 0:
                Part(Oval(0, 76, 66), trim);
                Jewel(0, 76, 42, Style.Gem);
                break;
            case 1:
                Part(Star(0, 76, 82, 6, .62), trim);
                Jewel(0, 76, 30, Style.Gem);
                break;
            case 2:
                Part(Smooth(Sharp(0, 170), (-76, 90), (-62, 30), (0, 44), (62, 30), (76, 90)), Crystal(Style.Gem),
                    () => Fill(Polygon((0, 44), (-80, 30), (-40, 170), (0, 170)), Hex(Style.Gem).Lighter(.3).Fade(.4)));
                break;
            case 3:
            {
                Part(Oval(0, 84, 72) - Oval(20, 66, 54), trim);
                Jewel(16, 74, 20, Style.Gem);
            }
                break;
            case 4:
                foreach (int s in new[] { -1, 0, 1 })
                    Part(Smooth(Sharp(s * 44 - 17, 24), Sharp(s * 44 + 17, 24), (s * 48 + 10, 84), Sharp(s * 50, s == 0 ? 156 : 122),
                        (s * 44 - 14, 84)), Hex(0xF4E8CC));
                break;
            case 5:
                Part(Smooth(Sharp(-76, 74), (0, 24), Sharp(76, 74), (0, 126)), trim);
                Part(Oval(0, 75, 34), Hex(0xFFF8E6));
                Fill(Oval(0, 75, 23), Hex(Style.Gem));
                Fill(Oval(0, 75, 11), Hex(0x160C12));
                Fill(Oval(-8, 66, 6), SKColors.White);
                break;
            default:
                Part(Polygon((0, 16), (52, 56), (34, 150), (-34, 150), (-52, 56)), Crystal(Style.Gem), () =>
                {
                    Fill(Polygon((0, 16), (0, 90), (-34, 150), (-80, 150), (-80, 16)), Hex(Style.Gem).Lighter(.45).Fade(.5));
                    Fill(Polygon((0, 90), (34, 150), (-34, 150)), Hex(Style.Gem).Darker(.3).Fade(.6));
                });
                Part(Slab(5, (-24, 8), (24, 8), (16, 40), (-16, 40)), trim);
                break;
        }
    }

    public void Ring()
    {
        int kind = Dice.Below("kind", 6);
        Aura(0, -30, 200);
        var band = Oval(0, 44, 108, 104) - Oval(0, 46, 74, 70);
        Part(band, Metal(Style.Trim), () =>
        {
            if (kind % 2 == 0)
                for (int i = 0; i < 9; i++)
                {
                    double a = 20 + i * 17;
                    Line(Hex(Style.Trim).Darker(.5), 6, (74 * Cos(a), 44 + 70 * Sin(a)), (108 * Cos(a + 6), 44 + 104 * Sin(a + 6)));
                }
        }, thickness: 70);
        switch (kind)
        {
            case 0:
                Part(Smooth(Sharp(-58, -34), (0, -54), Sharp(58, -34), (36, -8), (-36, -8)), Metal(Style.Trim));
                Part(Polygon((-70, -76), (-36, -116), (36, -116), (70, -76), (0, -24)), Crystal(Style.Gem), () =>
                {
                    var g = Hex(Style.Gem);
                    Fill(Polygon((-70, -76), (-30, -76), (0, -24)), g.Lighter(.4).Fade(.6));
                    Fill(Polygon((70, -76), (30, -76), (0, -24)), g.Darker(.35).Fade(.6));
                    Fill(Polygon((-30, -76), (-36, -116), (36, -116), (30, -76)), g.Lighter(.55).Fade(.55));
                });
                break;
            case 1:
                Part(Oval(0, -62, 62, 48), Metal(Style.Trim));
                Jewel(0, -64, 40, Style.Gem);
                break;
            case 2:
                Part(Smooth((0, -128), (52, -104), (56, -58), (28, -34), (24, -8), (-24, -8), (-28, -34), (-56, -58), (-52, -104)), Hex(0xF0E2C0),
                    () =>
                {
                    Fill(Oval(-22, -70, 14, 16), Tone.Ink);
                    Fill(Oval(22, -70, 14, 16), Tone.Ink);
                    Glow(-22, -70, 12, Hex(Style.Gem));
                    Glow(22, -70, 12, Hex(Style.Gem));
                    Fill(Polygon((-6, -38), (0, -52), (7, -38)), Tone.Ink);
                });
                break;
            case 3:
                foreach (int s in new[] { 1, -1, 0 })
                    Jewel(s * 50, -54 - (s == 0 ? 16 : 0), s == 0 ? 36 : 24, s == 0 ? Style.Gem : Style.Accent);
                break;
            case 4:
                Part(Star(0, -70, 66, 5, .55), Metal(Style.Metal));
                Jewel(0, -70, 22, Style.Gem);
                break;
            default:
                Part(Slab(12, (-56, -112), (56, -112), (44, -28), (-44, -28)), Crystal(Style.Gem),
                    () => Fill(Slab(4, (-30, -94), (30, -94), (24, -46), (-24, -46)), Hex(Style.Gem).Lighter(.5).Fade(.6)));
                Part(Smooth(Sharp(-56, -40), (0, -26), Sharp(56, -40), (34, -6), (-34, -6)), Metal(Style.Trim));
                break;
        }
    }

    public void Talisman()
    {
        int kind = Dice.Below("kind", 7);
        Aura(0, 20, 200);
        Figure.Cover(-60, -156, 60, 20);
        Line(9, (0, -150), (-50, -110), (-8, -66));
        Line(9, (0, -150), (50, -110), (8, -66));
        Line(Hex(Style.Accent), 5, (0, -150), (-50, -110), (-8, -66));
        Line(Hex(Style.Accent), 5, (0, -150), (50, -110), (8, -66));
        switch (kind)
        {
            case 0:
                Part(Smooth((-34, -50), (34, -50), (40, 20), (56, 90), (40, 150), (0, 160), (-40, 150), (-56, 90), (-40, 20)), Hex(0xF0E6D4), () =>
                {
                    for (int i = 0; i < 12; i++)
                        Line(Hex(0xB09A80), 4, (Dice.Swing(36), Dice.Between(-20, 90)), (Dice.Swing(6) + Dice.Swing(30), Dice.Between(100, 120)));
                });
                Line(Tone.Ink, 6, (-16, 124), (-18, 158));
                Line(Tone.Ink, 6, (16, 124), (18, 158));
                break;
            case 1:
                Part(Smooth((0, -60), (52, 0), (40, 100), Sharp(-10, 176), (-48, 90), (-40, 0)), Hex(Style.Accent), () =>
                {
                    Line(Hex(0xFFF3D6), 6, (0, -50), (0, 40), (-8, 160));
                    for (int i = 0; i < 6; i++)
                    {
                        Line(Hex(Style.Accent).Darker(.4), 5, (0, i * 24 - 20), (44, i * 24 - 44));
                        Line(Hex(Style.Accent).Darker(.4), 5, (0, i * 24 - 20), (-44, i * 24 - 44));
                    }
                });
                break;
            case 2:
            {
                var coin = Oval(0, 36, 88) - Slab(2, (-22, 14), (22, 14), (22, 58), (-22, 58));
                Part(coin, Metal(Style.Trim), () => Stroke(Oval(0, 36, 68), 6, Hex(Style.Trim).Darker(.45)));
            }
                break;
            case 3:
                Part(Smooth((0, -54), (70, -30), (78, 50), (40, 140), (0, 156), (-40, 140), (-78, 50), (-70, -30)), Hex(0x9A6236), () =>
                {
                    Fill(Tube((-80, -20, 12), (0, -6, 12), (80, -20, 12)), Hex(Style.Accent));
                    Fill(Tube((0, -60, 7), (0, 60, 7)), Hex(0xF0E2C0));
                });
                foreach (int side in NearAndFar)
                    Part(Smooth(Sharp(side * 16, 26), (side * 34, 10), Sharp(side * 58, 20), (side * 36, 40)), Hex(0x2A1420), ink: 4, cast: 0);
                Part(Smooth(Sharp(-36, 92), (0, 84), Sharp(36, 92), (20, 122), (-20, 122)), Hex(0x2A1420), () =>
                {
                    for (int i = -1; i < 2; i++)
                        Fill(Slab(2, (i * 18 - 7, 84), (i * 18 + 7, 84), (i * 18 + 7, 100), (i * 18 - 7, 100)), Hex(0xFFF3D6));
                }, ink: 4, cast: 0);
                break;
            case 4:
                for (int i = 0; i < 4; i++)
                {
                    double a = i * 90 + 45;
                    Part(Smooth((0, 40), (60 * Cos(a - 38), 40 + 60 * Sin(a - 38)), (96 * Cos(a - 17), 40 + 96 * Sin(a - 17)),
                        (76 * Cos(a), 40 + 76 * Sin(a)), (96 * Cos(a + 17), 40 + 96 * Sin(a + 17)), (60 * Cos(a + 38), 40 + 60 * Sin(a + 38))),
                        Hex(0x5FA03A), () => Line(Hex(0x2E6A2A), 5, (0, 40), (70 * Cos(a), 40 + 70 * Sin(a))));
                }
                break;
            case 5:
            {
                var height = Smooth(Sharp(-84, 100), (-88, 0), (0, -66), (88, 0), Sharp(84, 100), Sharp(44, 100), (48, 10), (0, -22), (-48, 10),
                    Sharp(-44, 100));
                Part(height, Metal(Style.Metal), () =>
                {
                    for (int i = 0; i < 6; i++)
                    {
                        double a = 200 + i * 28;
                        Fill(Oval(66 * Cos(a), 18 + 66 * Sin(a), 6), Tone.Ink);
                    }
                }, thickness: 50);
            }
                break;
            default:
                Part(Smooth((0, -50), (60, 10), (50, 100), (0, 150), (-50, 100), (-60, 10)), Hex(0x8A949A),
                    () => Glow(0, 50, 70, Hex(Style.Gem).Fade(.7)));
                Line(Hex(Style.Gem).Lighter(.5), 10, (-18, 10), (18, 44), (-16, 70), (14, 110));
                break;
        }
    }
}
