/*
 * Paints one piece of headgear, chosen by rank and item line. Draw lays the aura and any special
 * ornaments first, then hands over to exactly one of Crown, Steel, Hat or Cap. Those last three
 * draw their own shape and front variants from Dice, and Steel also a crest; Crown has a single
 * form. Shapes are laid from back to front, so crests, feathers and ears come before the body that
 * hides their roots.
 */
namespace KestroGames.Content;

/// <summary>Steel for warriors, hats for mages, hoods and caps for scouts; crest, brim and front change from one to the next.</summary>
sealed class Helmets(Figure figure) : ItemSketch(figure)
{
    public void Draw(ItemLine line)
    {
        Aura(0, -20, 210);
        // Ornaments come before the headgear so that it covers their inner ends, and the turn by
        // side tilts them in opposite directions.
        if (IsSpecial)
            foreach (int side in FarAndNear) At(side * 74, 26, side * 18, 1, 1, () => Ornament(0, 0, 1.25));
        // The crown is tested before the line, so a legendary piece of any line may become one.
        // The chance is drawn only for legendary rank.
        if (Rank == Rank.Legendary && Dice.Chance("crowned", .3)) Crown();
        else if (line == ItemLine.Warrior) Steel();
        else if (line == ItemLine.Mage) Hat();
        else Cap();
    }

    void Steel()
    {
        var steel = Metal(Style.Metal);
        int shape = Dice.Below("shape", 5);
        int crest = Dice.Below("crest", 6);
        // Only shapes 0, 1 and 3 use this value. The closed helm (2) and the open-faced one (4)
        // have fixed fronts.
        int front = Dice.Below("front", 4);
        // Painted before the dome, which then hides where the horns, feathers or spikes are
        // rooted.
        Crest(crest);
        var dome = shape switch
        {
            0 => Smooth(Sharp(-108, 66), (-112, -30), (-76, -112), (0, -140), (76, -112), (112, -30), Sharp(108, 66), (0, 80)),
            1 => Smooth(Sharp(-106, 66), (-106, -20), (-54, -110), Sharp(0, -176), (54, -110), (106, -20), Sharp(106, 66), (0, 80)),
            2 => Slab(26, (-100, -126), (100, -126), (108, 120), (0, 150), (-108, 120)),
            3 => Smooth(Sharp(-128, 70), (-116, -10), (-88, -84), (0, -116), (88, -84), (116, -10), Sharp(128, 70), (0, 88)),
            _ => Smooth(Sharp(-104, 130), (-118, 20), (-96, -92), (0, -134), (96, -92), (118, 20), Sharp(104, 130), (60, 110), Sharp(52, 30), (0, 16), Sharp(-52, 30), (-60, 110)),
        };
        Part(dome, steel, () =>
        {
            if (shape is 0 or 3) Fill(Tube((0, -150, 14), (0, 80, 14)), Hex(Style.Trim));
            if (shape == 1)
                foreach (int side in FarAndNear) Line(Hex(Style.Metal).Darker(.45), 6, (side * 30, -120), (side * 52, -20), (side * 50, 70));
            if (shape == 4) Line(Hex(Style.Trim), 12, (-100, -30), (0, -66), (100, -30));
        });
        if (shape == 2)
        {
            Part(Slab(8, (-92, -34), (72, -34), (70, 2), (-90, 2)), Hex(0x1E1418), ink: 5, cast: 0);
            // Six breathing holes in two columns and three rows: i % 2 picks x -54 or 36, and i /
            // 2 picks y 44, 68 or 92.
            for (int i = 0; i < 6; i++) Fill(Oval(-54 + i % 2 * 90, 44 + i / 2 * 24, 7, 6), Hex(0x1E1418));
            // The strip follows the slit and crosses it at x -10, its middle, so one opening reads
            // as two eyes.
            Fill(Tube((-10, -120, 10), (-10, 140, 10)), Hex(Style.Trim));
        }
        else if (shape != 4)
        {
            Part(Tube((-112, 46, 15), (0, 60, 17), (112, 46, 15)), Metal(Style.Trim));
            // Value 0 gives nose guard and cheek plates, 1 cheek plates only, 2 the nose guard
            // only and 3 a sign. The sign therefore never shares the brow with a guard.
            if (front % 2 == 0) Part(Slab(7, (-17, 44), (17, 44), (12, 130), (-12, 130)), Metal(Style.Trim));
            if (front < 2)
                foreach (int side in FarAndNear) Part(Smooth(Sharp(side * 112, 58), (side * 104, 120), Sharp(side * 58, 136), (side * 66, 66)), steel);
            if (front == 3) Sign(0, 20, 30);
        }
        else
        {
            Sign(0, -28, 32);
        }
    }

    void Crest(int kind)
    {
        // Kind 5 matches no case and leaves the helmet without a crest.
        switch (kind)
        {
            case 0:
                foreach (int side in FarAndNear) Part(Tube((side * 86, -30, 26), (side * 140, -40, 22), (side * 158, -96, 14), (side * 138, -150, 1)), Hex(0xF0E2C0));
                break;
            case 1:
                foreach (int side in FarAndNear)
                    for (int i = 2; i >= 0; i--)
                        Part(Smooth((side * 84, -10 - i * 14), (side * (130 + i * 12), -50 - i * 26), Sharp(side * (180 - i * 4), -86 - i * 34),
                            (side * 130, -20 - i * 20)), Hex(0xF4F0E0));
                break;
            case 2:
                Part(Tufts(Smooth((-20, -110), (-60, -170), (10, -196), (110, -160), (150, -50), (110, -60), (60, -110)), 30, 14, .3), Hex(Style.Accent));
                break;
            case 3:
                Part(Smooth((20, -110), (70, -190), (150, -170), Sharp(196, -70), (130, -110), (80, -100)), Hex(Style.Accent),
                    () => Line(Hex(Style.Accent).Darker(.4), 5, (30, -116), (110, -160), (176, -96)));
                break;
            case 4:
                // The spikes follow the dome: i * i * 9 lowers the outer ones, from y -122 in the
                // middle to -86 at the ends, while the turn fans them from -34 to 34 degrees.
                for (int i = -2; i <= 2; i++) At(i * 40, -122 + i * i * 9, i * 17, 1, 1, () => Part(Smooth(Sharp(-15, 20), Sharp(0, -50), Sharp(15, 20)), Metal(Style.Trim)));
                break;
        }
    }

    void Hat()
    {
        var cloth = Hex(Style.Accent);
        int shape = Dice.Below("shape", 5);
        int band = Dice.Below("front", 3);
        // Shape 4 is a hood, finished here with an early return because it has neither band nor
        // brim. Its stars keep to y -100 to -70, the strip above most of the dark face opening
        // that follows, and its sign is always shown.
        if (shape == 4)
        {
            Part(Smooth((0, -150), (88, -104), (116, 0), (110, 110), Sharp(60, 150), (-60, 150), Sharp(-110, 110), (-116, 0), (-88, -104)), cloth, () => Stars(-100, -70));
            Part(Smooth((0, -92), (62, -50), (66, 40), (36, 110), (-36, 110), (-66, 40), (-62, -50)), Hex(0x22141E), ink: 5, cast: 0);
            Sign(0, 140, 26);
            return;
        }
        var crown = shape switch
        {
            0 => Smooth(Sharp(-64, 40), (-50, -60), (-30, -140), (20, -196), Sharp(120, -190), (66, -140), (66, -40), Sharp(74, 40)),
            1 => Smooth(Sharp(-66, 40), (-62, -50), (-20, -150), Sharp(-110, -200), (0, -206), (60, -110), (70, -20), Sharp(74, 40)),
            2 => Smooth(Sharp(-72, 40), (-80, -40), (-66, -100), (0, -122), (70, -100), (84, -40), Sharp(78, 40)),
            _ => Smooth(Sharp(-60, 40), (-40, -80), Sharp(4, -214), (46, -80), Sharp(70, 40)),
        };
        Part(crown, cloth, () =>
        {
            Stars(-150, 10);
            if (shape == 3) for (int i = 0; i < 4; i++) Line(Hex(Style.Trim), 9, (-90, 10 - i * 50), (0, 20 - i * 50), (90, 6 - i * 50));
        });
        // Band 0 takes the wrap colour with a sign, 1 the trim colour without one, and 2 the trim
        // colour with one.
        Part(Tube((-66, 24, 16), (0, 40, 18), (74, 24, 16)), Hex(band == 0 ? Style.Wrap : Style.Trim));
        // The brim follows the crown and the band and covers the lower edge of both.
        Part(Smooth((-180, 66), (-100, 32), (0, 56), (100, 30), (184, 56), (110, 98), (0, 112), (-110, 104)), cloth.Darker(.08));
        if (band != 1) Sign(4, 34, 26);
    }

    void Cap()
    {
        var cloth = Hex(Style.Accent);
        int shape = Dice.Below("shape", 5);
        int front = Dice.Below("front", 3);
        switch (shape)
        {
            case 0:
                // The feather goes first so that the cap hides its quill; shape 3 does the same.
                Feather(Hex(0xF4F0E0));
                Part(Smooth((-100, 20), (-90, -60), (-20, -100), (70, -84), (106, 0), (60, 50), (-60, 54)), cloth);
                Part(Smooth(Sharp(-206, 40), (-100, 16), (0, 36), (100, 6), (140, 30), (40, 92), (-80, 94)), cloth.Darker(.1));
                break;
            case 1:
                Part(Smooth((0, -150), (88, -104), (116, 0), (110, 110), Sharp(60, 150), (-60, 150), Sharp(-110, 110), (-116, 0), (-88, -104)), cloth,
                    () => Line(cloth.Darker(.4), 7, (-70, -80), (0, -116), (74, -80)));
                // This hood repeats the outline and face opening of the one in Hat as separate
                // numbers, so a change here does not reach the other.
                Part(Smooth((0, -92), (62, -50), (66, 40), (36, 110), (-36, 110), (-66, 40), (-62, -50)), Hex(0x22141E), ink: 5, cast: 0);
                break;
            case 2:
                var leather = Dyed(0xA06A3A);
                Part(Smooth(Sharp(-118, 60), (-110, -40), (-50, -110), (60, -110), (114, -36), Sharp(118, 60), (0, 40)), leather, () =>
                {
                    for (int i = -2; i <= 2; i++) Line(Hex(0x5A3418).Fade(.7), 5, (i * 44, -120), (i * 50, 50));
                });
                Part(Tube((-126, 50, 18), (0, 36, 20), (126, 50, 18)), Hex(0xE8D8B8), () =>
                {
                    for (int i = -4; i <= 4; i++) Line(Hex(0x9A8460), 4, (i * 27, 24), (i * 27 + 4, 62));
                });
                break;
            case 3:
                Feather(Hex(Style.Gem));
                Part(Smooth(Sharp(-120, 40), (-96, -60), (0, -104), (96, -64), Sharp(126, 40), (0, 24)), cloth);
                Part(Smooth(Sharp(-150, 34), (-60, 6), (0, 14), (70, 4), Sharp(160, 20), (100, 92), (0, 70), (-96, 96)), cloth.Darker(.14),
                    () => Line(Hex(Style.Trim), 7, (-140, 40), (-60, 30), (0, 36), (70, 28), (150, 30)));
                break;
            default:
                // Ears go under the fur and the side flaps over it, hence two loops over the
                // sides.
                foreach (int side in FarAndNear)
                    Part(Smooth(Sharp(side * 40, -80), (side * 70, -140), Sharp(side * 108, -170), (side * 116, -100), Sharp(side * 104, -50)), Dyed(0x8A6A4A),
                        () => Fill(Oval(side * 86, -104, 14, 28, side * 20), Hex(0xE0A890)));
                Part(Tufts(Smooth((-112, 60), (-116, -30), (-70, -100), (0, -118), (70, -100), (116, -30), (112, 60), (0, 40)), 36, 16, .8), Dyed(0x8A6A4A));
                foreach (int side in FarAndNear) Part(Smooth((side * 112, 40), (side * 118, 110), Sharp(side * 86, 150), (side * 76, 60)), Dyed(0x7A5A3E));
                break;
        }
        // The place depends on the shape: hood and fur cap carry the sign high at y -104, which
        // for the hood is above the face opening that starts at -92, and the others at -34.
        // Special caps show one whatever the front value.
        if (front == 1 || IsSpecial) Sign(shape == 2 ? 0 : 10, shape is 1 or 4 ? -104 : -34, 26);
    }

    void Crown()
    {
        // The five sharp points differ in height and spacing, with smooth dips between them. The
        // jewels come afterwards and sit on the band below.
        Part(Smooth(Sharp(-120, 60), Sharp(-138, -110), (-70, -40), Sharp(-50, -150), (-10, -60), Sharp(20, -170), (44, -60), Sharp(84, -140), (92, -40),
            Sharp(142, -100), Sharp(120, 60), (0, 86)), Metal(Style.Trim));
        Jewel(0, 10, 24, Style.Gem);
        foreach (int side in FarAndNear) Jewel(side * 71, 6, 15, Style.Gem);
    }

    void Feather(SKColor colour) => Part(Smooth((40, -60), (90, -150), (170, -176), Sharp(214, -150), (160, -110), (100, -40)), colour,
        () => Line(colour.Darker(.4), 4, (60, -50), (110, -120), (190, -150)));

    void Stars(double from, double to)
    {
        // Heights are evenly spaced and include both ends: -150 to 10 gives about -150, -97, -43
        // and 10. Only the sideways place and the size are random, so stars cannot bunch at one
        // height. Callers run this inside a part's paint step, over the cloth.
        for (int i = 0; i < 4; i++) Fill(Star(Dice.Swing(56), from + (to - from) * i / 3, Dice.Between(11, 18)), Hex(Style.Trim));
    }
}
