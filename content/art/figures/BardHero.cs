/*
 * Paints a goblin bard in pink, yellow and teal who plays a lute while notes float around him.
 * Draw works from the cape forwards and leaves the lute until last, because the instrument lies in
 * front of the jacket. For that reason the arms are split: Jacket paints the far sleeve under the
 * coat, while Lute paints both hands and the near sleeve over the instrument. The hat and the lute
 * are built around their own origins inside an At call, so each can be moved or tilted as one
 * piece.
 */
namespace KestroGames.Content;

sealed class BardHero : Hero
{
    readonly SKColor pink, yellow, teal, skin;

    public BardHero(Figure figure) : base(figure)
    {
        pink = Hex(0xD8589A);
        yellow = Hex(0xF4D050);
        teal = Hex(0x2F9A9A);
        skin = Hex(0x92BC44);
    }

    public override void Draw()
    {
        Cape();
        Legs();
        Jacket();
        Head();
        Hat();
        Notes();
        Lute();
    }

    void Cape()
    {
        Part(Smooth((-40, -440), (60, -446), (140, -380), (170, -250), Sharp(230, -150), (160, -170), Sharp(110, -110), (40, -160), (-30, -180)),
            teal.Darker(.15), () => Folds(teal, 7, (90, -400, 130, -300, 170, -190), (50, -380, 80, -280, 90, -170)));
    }

    void Legs()
    {
        Limb(pink, 30, 27, 22, 36, -196, 70, -110, 96, -40);
        Limb(yellow, 32, 29, 24, -36, -196, -86, -120, -84, -36);
        // One shoe shape serves both feet. The far foot uses a horizontal scale of -.9, which
        // mirrors it and makes it a little smaller: its toe lands at 100 + 115 = 215, against -86
        // - 128 = -214 for the near one. Shoe colours are swapped against the stockings above.
        foreach (int side in FarAndNear)
        {
            double x = side > 0 ? 100 : -86;
            At(x, side > 0 ? -6 : 4, 0, side < 0 ? 1 : -.9, 1, () =>
            {
                Part(Smooth(Sharp(26, -44), (34, -4), (-50, 0), (-96, -8), Sharp(-128, -66), (-84, -42), (-20, -40), (-12, -52)), side < 0 ? pink
                    : yellow);
                // The bell is centred on the curled toe point at (-128, -66), so it must move with
                // that point.
                Part(Oval(-128, -68, 11), Shiny(Gold, .8), ink: 4, cast: .3);
            });
        }
        // Painted after the stockings, whose tops at y -196 it hides. Multiplying x by side
        // mirrors one outline, and the stripes take the colour the leg itself does not have.
        foreach (int side in FarAndNear)
            Part(Scallops(Smooth((side * 6, -250), (side * 76, -250), (side * 104, -190), (side * 84, -140), (side * 30, -136), (side * 4, -180)), 60,
                9), side < 0 ? pink : yellow, () =>
            {
                for (int i = 0; i < 4; i++)
                    Line(side < 0 ? yellow : pink, 13, (side * (14 + i * 24), -250), (side * (24 + i * 26), -190), (side * (20 + i * 22), -136));
            });
    }

    void Jacket()
    {
        // The far sleeve precedes the coat so that the coat's edge covers its shoulder end.
        Limb(pink, 44, 50, 40, 84, -406, 158, -340, 128, -262, () =>
        {
            for (int i = 0; i < 4; i++)
                Line(yellow, 12, (80 + i * 30, -440), (100 + i * 24, -340), (110 + i * 12, -260));
        });
        Part(Smooth((-50, -448), (52, -448), (96, -412), (82, -310), (72, -244), (0, -226), (-72, -244), (-84, -310), (-94, -412)), teal, () =>
        {
            for (int i = 0; i < 5; i++)
                Fill(Oval(-2, -416 + i * 36, 7), Gold);
            Line(teal.Darker(.45), 5, (0, -440), (0, -236));
            Folds(teal, 6, (-60, -400, -64, -330, -54, -270), (60, -400, 64, -330, 54, -270));
            Line(Gold, 7, (-90, -262), (0, -242), (90, -262));
        }, thickness: 160);
    }

    void Head()
    {
        Part(Tube((-2, -440, 28), (-4, -476, 27)), skin);
        // The ruff goes over the neck and under the face. Its seven creases fan out slightly, from
        // 22 apart at the top to 23 at the bottom.
        Part(Scallops(Smooth((-84, -446), (0, -428), (82, -448), (72, -410), (0, -392), (-74, -410)), 26, 12), Hex(0xFBF4E4), () =>
        {
            for (int i = -3; i < 4; i++)
                Line(Hex(0xB8A890), 4, (i * 22, -436), (i * 23, -404));
        });
        Face(new FaceFeatures { Race = Race.Goblin, Hair = 6, HairColour = 1, Mouth = 8, Brows = 3, Beard = 2, Nose = 2, Skin = 1, Iris = 3, Ears = 2 },
            -12, -534, .90, -7, new(.42, -8, .26, .54, -.1, -.2));
    }

    void Hat()
    {
        At(-18, -616, -9, 1, 1, () =>
        {
            // Feathers come first so that the crown, painted next, hides their lower ends. The
            // band then covers the crown's bottom edge.
            Feather(70, -16, 54, 210, 0xF4F0E0);
            Feather(58, -20, 34, 170, 0x60C8E8);
            Part(Smooth((-104, 16), (-128, -40), (-60, -86), (40, -92), (112, -62), (116, 10), (20, 34)), pink,
                () => Folds(pink, 7, (-90, -30, -20, -50, 70, -50), (-60, -62, 0, -74, 50, -70)));
            Part(Tube((-108, 14, 13), (0, 32, 15), (116, 10, 13)), yellow);
            Part(Smooth((-96, -60), (-76, -88), (-40, -96), (-2, -84), (14, -58), Sharp(20, -26), (-6, -42), Sharp(-22, -8), (-42, -36),
                Sharp(-70, -16), (-76, -40), Sharp(-108, -30)), Hex(0xE04A34), ink: 4, cast: .2);
            Part(Oval(-42, -72, 40, 33, -8), Shiny(Hex(0xD8382A), .9));
            // Five leaves at 72 degrees complete the circle. The leaf shape points along positive
            // x, so the -90 turns the first one to stand upright, and the stalk painted afterwards
            // covers the point where they meet.
            foreach (int i in new[] { 0, 1, 2, 3, 4 })
                At(-44, -100, i * 72 - 90, 1, 1, () => Part(Smooth(Sharp(0, -5), (14, -9), Sharp(30, 0), (14, 7)), Hex(0x5A9A34), ink: 3.6,
                    cast: .2));
            Part(Tube((-44, -100, 5), (-40, -118, 5)), Hex(0x4A8A2E), ink: 3.6, cast: .2);
        });
    }

    void Notes()
    {
        // Each entry holds position, tilt, scale and colour. The pink and teal repeat the
        // constructor's values as literals, so a palette change has to be made here as well.
        foreach (var (x, y, r, k, u) in new[] { (-262, -560, -12, 1.0, 0xD8589Au), (-318, -470, 10, .8, 0x2F9A9Au), (196, -560, 14, .9, 0xF0B030u),
            (250, -470, -8, .7, 0xD8589Au) })
            At(x, y, r, k, k, () =>
            {
                Part(Tube((20, 0, 6), (20, -70, 6)), Hex(u), ink: 4, cast: .3);
                Part(Smooth(Sharp(14, -76), (44, -62), Sharp(52, -30), (36, -42), (14, -46)), Hex(u), ink: 4, cast: .3);
                Part(Oval(4, 4, 22, 16, -20), Hex(u), ink: 4, cast: .3);
            });
    }

    void Lute()
    {
        At(-26, -272, 58, 1, 1, () =>
        {
            Part(Slab(4, (-15, -300), (15, -300), (17, -70), (-17, -70)), Wood, () =>
            {
                for (int i = 0; i < 6; i++)
                    Line(Hex(0xE8D0A0), 5, (-22, -110 - i * 32), (22, -110 - i * 32));
            });
            // The peg head has its own origin at the top of the neck, y -300, and bends back 40
            // degrees from there.
            At(0, -300, -40, 1, 1, () =>
            {
                Part(Slab(8, (-22, -84), (22, -84), (18, 8), (-18, 8)), Hex(0x8A5A34));
                foreach (int side in FarAndNear)
                    for (int i = 0; i < 3; i++)
                        Part(Oval(side * 30, -70 + i * 26, 11, 8), Hex(0xF0E2C0), ink: 3.6, cast: .3);
            });
            Part(Smooth((0, -112), (62, -66), (112, 20), (100, 104), (0, 146), (-100, 104), (-112, 20), (-62, -66)), Hex(0xD8924A), () =>
            {
                for (int i = -3; i < 4; i++)
                    Line(Hex(0x9A5A24).Fade(.6), 5, (i * 16, -110), (i * 34, 30), (i * 24, 150));
                Fill(Oval(0, 6, 40, 40), Hex(0x3A1E14));
                Stroke(Oval(0, 6, 47), 8, Hex(0xF0C878));
                Fill(Slab(4, (-44, 86), (44, 86), (44, 102), (-44, 102)), Hex(0x5A3018));
            }, thickness: 150);
            // Strings come after the body so that they cross the sound hole. They spread from 6
            // apart at the top of the neck to 13 at y 92, inside the bridge, which spans 86 to
            // 102.
            for (int i = -2; i < 3; i++)
                Line(Hex(0xFFF8E4), 3, (i * 6, -296), (i * 8, -60), (i * 13, 92));
        });
        // This hand belongs to the far sleeve in Jacket but is painted here, since it has to lie
        // over the lute.
        Fist(92, -266, 29, 70, skin, -1);
        At(92, -266, 0, 1, 1, () => Part(Scallops(Oval(26, -2, 22, 26), 20, 7), Hex(0xFBF4E4), ink: 4, cast: .3));
        Limb(yellow, 44, 50, 38, -84, -406, -206, -344, -138, -262, () =>
        {
            for (int i = 0; i < 7; i++)
                Line(pink, 12, (-70 - i * 26, -460), (-110 - i * 22, -360), (-90 - i * 22, -230));
        });
        Part(Scallops(Oval(-128, -252, 28, 26), 20, 7), Hex(0xFBF4E4), ink: 4, cast: .3);
        // The playing hand is last, over its cuff. It is about 84 units from the lute's origin,
        // which puts it on the body.
        Fist(-100, -232, 29, 150, skin);
    }
}
