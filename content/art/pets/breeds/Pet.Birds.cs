namespace KestroGames.Content;

// Pets with feathers.
partial class Pet
{
    void BirdLegs(double spread, double length) => Both(0, 0, () =>
    {
        Part(Tube((spread, -length, 9), (spread, -10, 8)), Horn);
        foreach (int toe in (ReadOnlySpan<int>)[-28, 28, 0]) Part(Tube((spread, -12, 8), (spread + toe, -3, 7)), Horn, cast: .3);
    });

    void Chick()
    {
        BirdLegs(44, 70);
        Both(0, 0, () =>
        {
            for (int i = 0; i < 3; i++) Plume(110, -210 + i * 20, 140 - i * 14, 46 + i * 28);
        });
        Crest(-6, -340, 120);
        Belly(Tufts(Oval(0, -204, 146, 152), 40, 14, .7, null, true), -12, -110, 100, 80);
        Face(0, -240, 136, Beak);
    }

    void Hatchling()
    {
        BirdLegs(50, 60);
        Both(0, 0, () => Plume(100, -210, 100, 64));
        Head(0, -260, 116, Beak);
        Part(Smooth(Sharp(-140, -210), Sharp(-96, -160), Sharp(-54, -190), Sharp(-6, -150), Sharp(44, -192), Sharp(90, -160), Sharp(140, -214), (116, -90), (0, -40), (-116, -90)),
            SKColors.White, () => Spots(Cloth, (-70, -110, 17), (20, -90, 22), (92, -124, 13)));
        At(20, -350, 16, 1, 1, () => Part(Smooth(Sharp(-104, 20), (-70, -76), (0, -116), (70, -76), Sharp(104, 20), Sharp(56, -8), Sharp(20, 22), Sharp(-20, -8), Sharp(-56, 20)), SKColors.White));
    }

    void Owl()
    {
        Part(Tube((-210, -40, 12), (0, -22, 20), (190, -30, 16)), Bark);
        Plume(184, -34, 90, 50);
        Both(0, 0, () => Plume(80, -380, 130, 36));
        Part(Smooth((0, -410), (130, -380), (150, -220), (100, -60), (0, -40), (-100, -60), (-150, -220), (-130, -380)), Fur, () =>
        {
            Fill(Oval(-62, -300, 70) + Oval(44, -300, 66) + Oval(-8, -120, 84, 90), Pale);
            foreach (var (x, y) in new[] { (-44, -160), (20, -160), (-12, -120), (-50, -90), (26, -90) }) Line(Dark, 6, (x - 14, y), (x, y + 13), (x + 14, y));
        });
        Both(0, 0, () =>
        {
            Part(Smooth((120, -250), (170, -190), Sharp(140, -60), (100, -160)), Dark);
            Part(Oval(44, -40, 26, 16), Horn);
        });
        Face(4, -300, 130, Beak);
    }

    void Penguin()
    {
        Paws(56, Horn);
        Part(Tube((100, -230, 30), (170, -160, 28), (190, -90, 8)), Dark);
        Part(Tube((-100, -230, 30), (-180, -270, 28), (-220, -350, 8)), Dark);
        Part(Smooth((0, -430), (104, -370), (140, -140), (90, -30), (-90, -30), (-140, -140), (-104, -370)), Fur,
            () => Fill(Oval(-52, -316, 52, 60) + Oval(34, -316, 50, 60) + Oval(-10, -160, 100, 140), SKColors.White));
        Face(0, -316, 104, Beak);
    }

    void Duck()
    {
        Part(Smooth((-130, -160), (20, -180), (130, -170), Sharp(220, -250), (204, -100), (100, -24), (-100, -30)), Shiny(colour, .8));
        Part(Smooth((0, -130), Sharp(140, -150), (100, -76), (20, -70)), Fur.Darker(.12));
        Crest(-56, -370, 70);
        Head(-60, -276, 108, () => Part(Smooth((30, 34), (-20, 26), (-110, 30), (-104, 66), (10, 72)), Hex(0xF07828), () => Line(InkWidth, (-110, 48), (-40, 56), (22, 46))));
        Part(Scallops(Oval(20, -20, 200, 20), 50, 16), Foam);
    }

    void Wader()
    {
        Part(Tube((60, -200, 9), (60, -10, 8), (10, -6, 7)), Horn);
        Part(Tube((80, -200, 9), (150, -130, 9), (30, -110, 7)), Horn);
        foreach (int turn in (ReadOnlySpan<int>)[50, 80, 110]) Plume(150, -250, 130, turn);
        Part(Oval(70, -246, 116, 70) + Tube((0, -250, 34), (-66, -290, 26), (-30, -370, 24), (-50, -430, 24)), Fur);
        Part(Smooth((30, -280), Sharp(170, -270), (110, -214), (40, -226)), Pale);
        Head(-60, -460, 92, () => Part(Tube((-6, 44, 24), (-100, 56, 27), (-140, 130, 5)), Ivory, () => Spots(Soot, (-146, 116, 46))));
    }

    void Peacock()
    {
        for (int turn = -96; turn <= 96; turn += 24)
            At(0, -150, turn, 1, 1, () => Part(Smooth(Sharp(0, 0), (-52, -210), (0, -290), (52, -210)), accent, () =>
            {
                Spots(Ivory, (0, -230, 32));
                Spots(colour, (0, -226, 19));
            }));
        BirdLegs(30, 60);
        Belly(Smooth((-34, -220), (34, -220), (80, -100), (0, -40), (-80, -100)), -6, -90, 44, 50);
        Head(0, -240, 88, Beak);
    }

    void Raven()
    {
        BirdLegs(36, 100);
        foreach (int turn in (ReadOnlySpan<int>)[80, 104]) Plume(100, -130, 170, turn);
        Part(Oval(20, -160, 116, 92, 24), Fur);
        Part(Smooth((0, -200), (90, -200), Sharp(170, -90), (40, -110)), Dark);
        Crest(-10, -386, 84);
        Head(-30, -296, 110, () => Part(Smooth((20, 30), (-70, 14), (-160, 40), Sharp(-200, 96), (-90, 82), (10, 78)), Shiny(Horn, .7), () => Line(InkWidth, (-190, 84), (-90, 56), (14, 56))));
    }
}
