/*
 * Builds the pictures for the sword, the well, the frog prince and the doctor's spare parts. Each
 * public method adds shapes to the Figure the class was constructed with; Encounters.Create picks
 * the method by number and returns the filled figure for drawing. The ground is y = 0 and negative
 * y is up. Later shapes cover earlier ones, so the order of the calls decides what stands in front
 * and has to survive an edit.
 */
namespace KestroGames.Content;

partial class EncounterThings
{
    // ---- the sword

    /// <param name="damage">0 as it should be, 1 bent, 2 broken.</param>
    public void SwordInStone(int damage)
    {
        Under(() => Glow(0, -320, 230, Hex(0xFFF0A0).Fade(damage == 0 ? .9 : .35)));
        var steel = Metal(0xD4DEE8);
        // The blade goes in before the stone, whose top near y -176 then hides the blade's foot at
        // -130, so the steel seems to come out of the rock.
        if (damage == 1) Part(Smooth(Sharp(-28, -130), (-30, -230), (-10, -310), (60, -370), Sharp(104, -398), Sharp(136, -354), (84, -322), (36, -270), (28, -210),
            Sharp(30, -130)), steel);
        else if (damage == 2) Part(Polygon((-28, -130), (-28, -230), (-8, -214), (6, -250), (18, -222), (28, -240), (30, -130)), steel);
        else Part(Slab(4, (-28, -380), (28, -380), (30, -130), (-30, -130)), steel, () => Fill(Polygon((0, -390), (40, -390), (40, -120), (0, -120)), Hex(0x8A9AB0).Fade(.6)));
        // Puts the hilt where each blade needs it: at -384 just above the straight blade's end at
        // -380, at (122, -380) between the bent blade's last corners (104, -398) and (136, -354),
        // or low at the stone's side when broken. Other values take the straight form here and
        // above, but with the weaker glow.
        var (x, y, turn) = damage switch { 1 => (122, -380, 52), 2 => (190, -34, 104), _ => (0, -384, 0) };
        var stone = Hex(0x8E8A96);
        Part(Smooth((-210, 0), (-200, -90), (-110, -160), (20, -176), (140, -140), (206, -70), (216, 0)), stone, () =>
        {
            Fill(Oval(2, -150, 60, 16), stone.Darker(.5));
            Line(stone.Darker(.4), 6, (-130, -110), (-90, -60), (-120, -20));
            Line(stone.Darker(.4), 6, (100, -110), (120, -66));
            for (int i = 0; i < 6; i++) Fill(Oval(-190 + i * 76, -6, 34, 16), Hex(0x7DAA44));
        });
        if (damage != 1) Part(Smooth((-40, -150), (0, -136), (40, -150), (60, -120), (0, -106), (-60, -120)), stone.Lighter(.12), cast: .3);
        At(x, y, turn, 1, 1, () =>
        {
            if (damage == 2) Part(Polygon((-28, 0), (28, 0), (28, 96), (8, 74), (-8, 104), (-28, 80)), steel);
            Part(Tube((-100, 4, 15), (0, 0, 18), (100, 4, 15)), Metal(Gold));
            Part(Tube((0, -20, 15), (0, -100, 16)), Hex(0x8A3A2A), () =>
            {
                for (int i = 0; i < 4; i++) Line(Gold, 6, (-20, -24 - i * 22), (20, -34 - i * 22));
            });
            Part(Oval(0, -122, 24), Shiny(Hex(0xE04050), 1));
        });
    }

    // ---- the well

    /// <param name="guests">0 nobody, 1 a girl whose hair needs cutting, 2 the same with a balloon.</param>
    public void Well(int guests)
    {
        var stone = Hex(0x948E9A);
        if (guests < 2) foreach (int side in FarAndNear) Part(Tube((side * 150, -120, 14), (side * 150, -430, 14)), Hex(0x8A5A34));
        // The dark mouth comes first, then the guest, then the front wall, which covers the girl's
        // lower edge so that she stands inside. Calling Girl after the wall would put her in front
        // of the well.
        Part(Oval(0, -170, 180, 46), Hex(0x1E1828));
        if (guests == 2)
        {
            Line(5, (92, -300), (150, -420), (176, -470));
            Part(Smooth((176, -650), (252, -600), (244, -510), Sharp(176, -454), (112, -510), (104, -600)), Shiny(Hex(0xE03A3A), 1));
        }
        if (guests > 0) Girl();
        Part(Smooth(Sharp(-186, -176), (0, -128), Sharp(186, -176), (180, -60), (170, 0), (0, 20), (-170, 0), (-180, -60)), stone, () =>
        {
            // Odd rows shift by 32, half the 64 from one brick to the next, which staggers the
            // joints. The grid starts and ends beyond the wall so that shifted rows leave no gap
            // at the sides.
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 7; i++) Stroke(Slab(12, (-210 + i * 64 + row % 2 * 32, -160 + row * 48), (-150 + i * 64 + row % 2 * 32, -160 + row * 48),
                    (-150 + i * 64 + row % 2 * 32, -116 + row * 48), (-210 + i * 64 + row % 2 * 32, -116 + row * 48)), 6, stone.Darker(.4));
        });
        if (guests == 2) return;
        Part(Smooth(Sharp(-230, -400), Sharp(0, -540), Sharp(230, -400), (0, -420)), Hex(0xB5532F), () =>
        {
            for (int i = -4; i <= 4; i++) Line(Hex(0x7A2E1A), 6, (i * 12, -540), (i * 52, -390));
        });
        if (guests == 0)
        {
            Line(6, (0, -420), (0, -270));
            Part(Polygon((-44, -270), (44, -270), (34, -196), (-34, -196)), Hex(0xA87A4A), () => Line(Hex(0x5A5A66), 9, (-44, -240), (44, -240)));
        }
    }

    /// <summary>
    /// Works from back to front: dress, arms, head, then hair falling over the face. The single eye
    /// comes last because the hair would cover it otherwise.
    /// </summary>
    void Girl()
    {
        var hair = Hex(0x2A2434);
        Part(Smooth((-90, -150), (-100, -230), (-40, -280), (40, -280), (100, -230), (90, -150)), Hex(0xE8E8F0));
        foreach (int side in FarAndNear) Part(Tube((side * 70, -230, 18), (side * 130, -200, 15), (side * 140, -160, 14)), Hex(0xC8D4D8), thickness: 30);
        Part(Oval(0, -330, 70, 74), Hex(0xC8D4D8));
        Part(Smooth((0, -416), (80, -380), (96, -270), Sharp(80, -150), Sharp(46, -190), Sharp(22, -140), Sharp(-4, -184), Sharp(-34, -138), Sharp(-56, -188),
            Sharp(-84, -146), (-98, -270), (-82, -380)), hair, () =>
        {
            for (int i = -3; i <= 3; i++) Line(hair.Lighter(.25), 5, (i * 8, -400), (i * 24, -290), (i * 25, -190));
        });
        Fill(Oval(-22, -320, 17, 21), SKColors.White);
        Fill(Oval(-24, -316, 8, 10), Tone.Ink);
    }

    // ---- the frog

    public void FrogPrince()
    {
        Pet.DrawFrog(Figure);
        // Has to be read after the frog is drawn, because the crown is placed by the height the
        // figure has reached. A top of -200 would put the crown's highest points at -258 and its
        // base at -166, so it overlaps the head by 34.
        double top = Figure.Bounds.Top;
        Part(Smooth(Sharp(-60, top + 34), Sharp(-76, top - 40), (-40, top - 12), Sharp(-22, top - 58), (0, top - 14), Sharp(22, top - 58), (40, top - 12),
            Sharp(76, top - 38), Sharp(60, top + 34)), Metal(Gold), () => Fill(Oval(0, top + 8, 10), Hex(0xE04050)));
    }

    // ---- the doctor's shopping list

    static readonly SKColor Grave = Hex(0x9AB07A);

    /// <summary>
    /// A seam centred on (x, y), with cross stitches every 20 units, starting 8 inside one end. A
    /// length of 90 gives -37, -17, 3, 23 and 43; the next, 63, lies past the end at 45.
    /// </summary>
    void Stitches(double x, double y, double turn, double length) => At(x, y, turn, 1, 1, () =>
    {
        Line(Hex(0x3A2A2A), 5, (-length / 2, 0), (length / 2, 0));
        for (double at = -length / 2 + 8; at < length / 2; at += 20) Line(Hex(0x3A2A2A), 5, (at, -12), (at + 3, 12));
    });

    /// <summary>
    /// Both sizes are radii, so the cut is twice as wide and high as the numbers passed. For 26 by
    /// 46 the pale core gets 10.4 by 23.
    /// </summary>
    void Stump(double x, double y, double half, double height)
    {
        Part(Oval(x, y, half, height), Hex(0xC8504A), ink: 5);
        Part(Oval(x, y, half * .4, height * .5), Hex(0xF8F0DC), ink: 4, cast: 0);
    }

    public void SpareArm()
    {
        Part(Tube((190, -60, 46), (40, -110, 44), (-70, -210, 36)), Grave, () => Stitches(40, -104, 70, 90), thickness: 90);
        Stump(212, -54, 26, 46);
        // Fingers and thumb are added before the palm, which then hides their roots. Each finger
        // is drawn straight up and swung about the shared point by its turn.
        foreach (var (turn, length) in new[] { (-66, 76), (-40, 92), (-14, 96), (12, 86) }) At(-96, -236, turn, 1, 1, () => Part(Tube((0, 0, 20), (0, -length, 17)),
            Grave, ink: 6, thickness: 30));
        Part(Tube((-76, -204, 20), (-20, -262, 17)), Grave, thickness: 30);
        Part(Oval(-92, -226, 50, 46), Grave);
    }

    public void SpareLeg()
    {
        Part(Tube((70, -380, 62), (50, -210, 50), (60, -60, 36)), Grave, () => Stitches(56, -200, -6, 96), thickness: 110);
        Stump(72, -428, 60, 24);
        Part(Smooth((96, -90), (100, -10), (60, 0), (-110, 0), (-150, -26), (-120, -60), (20, -90)), Grave);
        for (int toe = 0; toe < 4; toe++) Part(Oval(-142 + toe * 33, -20 - toe * 3, 21 - toe * 2, 19), Grave, ink: 5, cast: .3);
        Part(Smooth(Sharp(0, -430), Sharp(140, -436), (134, -330), Sharp(110, -300), Sharp(80, -330), Sharp(48, -296), Sharp(14, -326)), Hex(0x4A5A86));
    }

    public void SpareHead()
    {
        Part(Oval(0, -26, 170, 30), Hex(0x8A5A34));
        Part(Smooth((-110, -330), (110, -330), (116, -150), (90, -50), (-90, -50), (-116, -150)), Grave, () =>
        {
            Stitches(40, -290, 14, 100);
            Line(7, (-60, -120), (0, -104), (60, -124));
        });
        foreach (int side in FarAndNear)
        {
            Part(Oval(side * 44 - 10, -210, 32, 34), SKColors.White, ink: 5, cast: 0);
            Fill(Oval(side * 44 - 18 + side * 7, -204, 10, 12), Tone.Ink);
            Part(Tube((side * 112, -110, 13), (side * 146, -112, 11)), Metal(0xA8B4C0));
        }
        Part(Smooth((-118, -300), (-100, -370), (0, -386), (104, -368), (118, -300), Sharp(60, -322), Sharp(20, -296), Sharp(-24, -324), Sharp(-70, -298)), Hex(0x2E2636));
        // The glass goes on last with a faint colour, so the head shows through it; added earlier,
        // it would lie behind the head.
        Part(Smooth((-168, -20), (-160, -300), (-110, -420), (0, -450), (110, -420), (160, -300), (168, -20), (0, 0)), new Material(Hex(0xC8F0F8).Fade(.28))
        {
            Gloss = 1,
            Shading = .2
        }, cast: 0);
    }

    public void SewnTogether()
    {
        Under(() => Glow(0, -300, 320, Hex(0x80F0A0).Fade(.7)));
        new Person(Figure, Race.Human, Role.Zombie, 0) { Mood = Mood.Mad }.Draw();
    }
}
