/*
 * Draws a talisman hanging from a string, chosen by its number. Draw lays down the glow and the
 * string, then sends the number to one of three groups of eight: Lucky for kinds 0 to 7, Found for
 * 8 to 15 and Odd for 16 to 23. Two numbers have a drawing of their own and are checked before the
 * kinds. In each group the last kind is the default case, so a new kind needs a case of its own as
 * well as a change to the ranges.
 */
namespace KestroGames.Content;

/// <summary>Talismans: lucky things on a string.</summary>
sealed class Talismans(Figure figure) : ItemSketch(figure)
{
    /// <summary>
    /// Kinds is the length of the cycle: number 25 shows the same kind as number 1. Quill and
    /// RedCap are full numbers, not kinds; by the cycle alone 26 would be kind 1, the feather in
    /// Red, and 37 kind 12, the mushroom.
    /// </summary>
    const int Kinds = 24, Quill = 26, RedCap = 37;

    /// <summary>Of a common talisman whose name tells its colour.</summary>
    SKColor Red => IsSpecial ? Hex(Style.Accent) : Hex(0xD2402E);

    public void Draw(int number)
    {
        Aura(0, 20, 200);
        Figure.Cover(Oval(0, -70, 60, 86));
        // Colours are the outer loop so that both ink strands lie beneath both coloured ones; the
        // other way round, the second strand's ink would cut across the first where they meet. The
        // widths 9 and 5 leave an outline of 2 on each side.
        foreach (var (colour, width) in new[] { (Tone.Ink, 9.0), (Hex(Style.Accent), 5.0) })
            foreach (int side in FarAndNear) Line(colour, width, (0, -150), (side * 50, -110), (side * 8, -66));
        // Numbers count from 1, hence the subtraction: 1 gives kind 0, 24 gives 23, 25 gives 0
        // again.
        int kind = (number - 1) % Kinds;
        if (number == RedCap) Cap();
        else if (number == Quill) Feather(Hex(0xE4ECF4));
        else if (kind < 8) Lucky(kind);
        else if (kind < 16) Found(kind);
        else Odd(kind);
    }

    /// <summary>
    /// Serves both the pale quill and the coloured feather of kind 1, so every shade but the
    /// shaft's is derived from the colour passed in.
    /// </summary>
    void Feather(SKColor colour)
    {
        Part(Tube((0, 90, 6), (-8, 150, 6), (-26, 206, 4)), Hex(0xF4E6C8));
        // The wide ends of the two wedges lie outside the vane, so that subtracting them opens its
        // edge instead of leaving holes.
        var notches = Polygon((60, 30), (10, 62), (62, 50)) + Polygon((-60, 70), (-8, 96), (-58, 92));
        Part(Smooth((6, -72), (52, -6), (44, 90), Sharp(-6, 150), (-48, 90), (-40, 0)) - notches, colour, () =>
        {
            // Eight pairs of barbs, 24 apart, rise 32 towards the edge. The shaft follows them, to
            // cover their inner ends.
            for (int i = 0; i < 8; i++) foreach (int side in FarAndNear) Line(colour.Darker(.3), 4, (0, i * 24 - 20), (side * 52, i * 24 - 52));
            Line(Hex(0xFFF3D6), 7, (4, -50), (0, 40), (-8, 150));
        });
    }

    /// <summary>A dwarf's, with the tip fallen over.</summary>
    void Cap()
    {
        // The cap comes first, as the fur rim has to cover its lower edge and the bobble its
        // fallen tip.
        Part(Smooth((-78, 104), (-62, 10), (-8, -60), (64, -44), (104, 30), (84, 40), (50, 6), (70, 60), (78, 104)), Red);
        Part(Tube((-76, 112, 20), (0, 122, 21), (76, 112, 20)), Hex(0xF6EEDC));
        Part(Oval(98, 48, 22), Hex(0xF6EEDC));
    }

    void Lucky(int kind)
    {
        switch (kind)
        {
            case 0:
                Part(Smooth((-34, -50), (34, -50), (40, 20), (56, 90), (40, 150), (0, 160), (-40, 150), (-56, 90), (-40, 20)), Hex(0xF0E6D4), () =>
                {
                    // The starts lie between -20 and 90 and the ends between 100 and 120, so every
                    // hair runs downwards whatever the dice say.
                    for (int i = 0; i < 12; i++) Line(Hex(0xB09A80), 4, (Dice.Swing(36), Dice.Between(-20, 90)), (Dice.Swing(36), Dice.Between(100, 120)));
                });
                foreach (int side in FarAndNear) Line(6, (side * 16, 124), (side * 18, 158));
                break;
            case 1:
                Feather(Red);
                break;
            case 2:
                // The square hole is subtracted from the disc rather than painted on it, so what
                // lies behind the coin shows through.
                Part(Oval(0, 36, 88) - Slab(2, (-22, 14), (22, 14), (22, 58), (-22, 58)), Metal(Style.Trim), () => Stroke(Oval(0, 36, 68), 6, Hex(Style.Trim).Darker(.45)));
                break;
            case 3:
                Part(Smooth((0, -54), (70, -30), (78, 50), (40, 140), (0, 156), (-40, 140), (-78, 50), (-70, -30)), Hex(0x9A6236), () =>
                {
                    Fill(Tube((-80, -20, 12), (0, -6, 12), (80, -20, 12)), Hex(Style.Accent));
                    Fill(Tube((0, -60, 7), (0, 60, 7)), Hex(0xF0E2C0));
                });
                foreach (int side in FarAndNear) Part(Smooth(Sharp(side * 16, 26), (side * 34, 10), Sharp(side * 58, 20), (side * 36, 40)), Hex(0x2A1420), ink: 4, cast: 0);
                Part(Smooth(Sharp(-36, 92), (0, 84), Sharp(36, 92), (20, 122), (-20, 122)), Hex(0x2A1420), ink: 4, cast: 0);
                break;
            case 4:
                // One leaf, drawn from its stem upwards, is turned to 45, 135, 225 and 315 degrees
                // about (0, 40).
                for (int i = 0; i < 4; i++)
                    At(0, 40, i * 90 + 45, 1, 1, () => Part(Smooth((0, 4), (-46, -40), (-36, -92), (0, -76), (36, -92), (46, -40)), Hex(0x5FA03A),
                        () => Line(Hex(0x2E6A2A), 5, (0, 0), (0, -70))));
                break;
            case 5:
                Part(Smooth(Sharp(-84, 100), (-88, 0), (0, -66), (88, 0), Sharp(84, 100), Sharp(44, 100), (48, 10), (0, -22), (-48, 10), Sharp(-44, 100)), Metal(Style.Metal), () =>
                {
                    // From 200 to 340 degrees in steps of 28; as y points down, these six nail
                    // holes follow the upper arch and leave the open end free.
                    for (int i = 0; i < 6; i++) Fill(Oval(66 * Cos(200 + i * 28), 18 + 66 * Sin(200 + i * 28), 6), Tone.Ink);
                }, thickness: 50);
                break;
            case 6:
                Part(Smooth((0, -50), (60, 10), (50, 100), (0, 150), (-50, 100), (-60, 10)), Hex(0x8A949A), () => Glow(0, 50, 70, Hex(Style.Gem).Fade(.7)));
                Line(Hex(Style.Gem).Lighter(.5), 10, (-18, 10), (18, 44), (-16, 70), (14, 110));
                break;
            default:
                Part(Slab(16, (-66, -30), (66, -30), (66, 102), (-66, 102)), Shiny(Hex(0xF8F0E0), .4));
                // Four corners and the centre make the five of a die.
                foreach (var (x, y) in new[] { (-34, 2), (34, 2), (0, 36), (-34, 70), (34, 70) }) Fill(Oval(x, y, 13), Hex(Style.Accent));
                break;
        }
    }

    void Found(int kind)
    {
        switch (kind)
        {
            case 8:
                Part(Smooth((-18, -56), (18, -56), (40, 0), (58, 80), Sharp(84, 110), (0, 122), Sharp(-84, 110), (-58, 80), (-40, 0)), Metal(Style.Trim),
                    () => Line(Hex(Style.Trim).Darker(.4), 6, (-64, 88), (0, 98), (64, 88)));
                Part(Oval(0, 128, 18, 16), Metal(Style.Metal));
                break;
            case 9:
                Part(Smooth((-54, 20), (-40, 110), Sharp(0, 156), (40, 110), (54, 20)), Shiny(Hex(0xC8843A), .7));
                // Drawn after the nut, so that the rough cup covers its upper edge.
                Part(Tufts(Smooth((-66, 26), (-50, -34), (0, -54), (50, -34), (66, 26), (0, 40)), 26, 6, .2), Hex(0x7A5230), () =>
                {
                    // Five marks to a row: i % 5 is the column and i / 5 the row, so the twelve
                    // fill two rows and put two in the third.
                    for (int i = 0; i < 12; i++) Line(DarkWood, 4, (-50 + i % 5 * 24, -30 + i / 5 * 24), (-40 + i % 5 * 24, -20 + i / 5 * 24),
                        (-30 + i % 5 * 24, -30 + i / 5 * 24));
                });
                break;
            case 10:
                Part(Smooth(Sharp(0, -60), (66, -20), (90, 60), (60, 126), (0, 110), (-60, 126), (-90, 60), (-66, -20)), Hex(0xF0C8A8), () =>
                {
                    // Seven ribs fan out from a single point at the top, spreading to 90 on either
                    // side at the bottom.
                    for (int i = -3; i <= 3; i++) Line(Hex(0xB06A5A), 6, (0, -56), (i * 24, 30), (i * 30, 130));
                });
                break;
            case 11:
                Part(Tube((0, -56, 9), (0, 130, 9)), Hex(0xF4ECDC));
                // Each rib sits 30 below the last and is 6 shorter on either side: the half widths
                // are 46, 40, 34 and 28.
                for (int i = 0; i < 4; i++) Part(Tube((-46 + i * 6, 6 + i * 30, 5), (0, -4 + i * 30, 8), (46 - i * 6, 6 + i * 30, 5)), Hex(0xF4ECDC), cast: .3);
                Part(Smooth((-30, -30), (0, -60), (30, -30), (24, 4), (-24, 4)), Hex(0xF4ECDC), () => Fill(Oval(-8, -24, 7), Tone.Ink));
                Part(Smooth(Sharp(-44, 166), (0, 116), Sharp(44, 166), (0, 148)), Hex(0xF4ECDC));
                break;
            case 12:
                Part(Smooth((-30, 20), (-26, 70), (-40, 120), (0, 134), (40, 120), (26, 70), (30, 20)), Hex(0xF4E8CC));
                // The stem is already there, and the cap hides its top. Red turns into the item's
                // accent for epic and legendary pieces.
                Part(Smooth(Sharp(-92, 34), (-80, -30), (0, -70), (80, -30), Sharp(92, 34), (0, 46)), Shiny(Red, .8), () =>
                {
                    foreach (var (x, y, radius) in new[] { (-44, -6, 16), (16, -36, 14), (52, 6, 14) }) Fill(Oval(x, y, radius), Hex(0xFFF6E0));
                });
                break;
            case 13:
                Part(Smooth((0, -56), (70, -10), (76, 70), (30, 140), (-40, 136), (-78, 60), (-60, -16)), Shiny(Hex(0xF0A030), 1), () => Glow(0, 60, 70, Hex(0xFFE890)));
                Part(Oval(0, 44, 18, 24), Hex(0x3A2418), ink: 3, cast: 0);
                for (int i = 0; i < 3; i++) foreach (int side in FarAndNear) Line(5, (side * 12, 36 + i * 10), (side * 34, 20 + i * 16), (side * 40, 40 + i * 18));
                break;
            case 14:
                Part(Oval(0, 40, 76), Shiny(Red, .6), () => Stroke(Oval(0, 40, 56), 6, Red.Darker(.4)));
                // The holes come before the two threads, which cross from hole to hole and have to
                // lie over them.
                foreach (var (x, y) in new[] { (-17, 23), (17, 23), (-17, 57), (17, 57) }) Fill(Oval(x, y, 9), Tone.Ink);
                Line(Hex(0xF0E6D0), 6, (-17, 23), (17, 57));
                Line(Hex(0xF0E6D0), 6, (17, 23), (-17, 57));
                break;
            default:
                Part(Smooth((-44, -44), (44, -44), (56, 70), (64, 110), (0, 124), (-64, 110), (-56, 70)), Metal(Style.Metal), () =>
                {
                    // Six dimples to a row and five rows: x goes from -50 to 50, y from -30 to 58,
                    // which keeps them above the rim drawn afterwards.
                    for (int i = 0; i < 30; i++) Fill(Oval(-50 + i % 6 * 20, -30 + i / 6 * 22, 4), Hex(Style.Metal).Darker(.5));
                });
                Part(Tube((-62, 112, 10), (0, 122, 11), (62, 112, 10)), Metal(Style.Trim));
                break;
        }
    }

    void Odd(int kind)
    {
        switch (kind)
        {
            case 16:
                Part(Smooth((-40, -56), (36, -56), (34, 40), (60, 84), (110, 100), (112, 134), (20, 140), (-44, 110)), Hex(0xF0E6D0), () =>
                {
                    for (int i = 0; i < 3; i++) Fill(Tube((-60, -30 + i * 34, 9), (60, -30 + i * 34, 9)), Hex(Style.Accent));
                    Fill(Oval(-10, 110, 44, 30), Hex(Style.Accent));
                });
                break;
            case 17:
                // Both arms start at the same point, and the knob drawn next hides where they
                // join.
                foreach (int side in FarAndNear) Part(Tube((0, -46, 13), (side * 22, 20, 12), (side * 64, 140, 10)), Hex(0xF4ECDC));
                Part(Oval(0, -46, 19, 17), Hex(0xF4ECDC));
                break;
            case 18:
                Part(Slab(8, (-32, 0), (32, 0), (36, 140), (-36, 140)), Hex(0xF4E4C0), () => Line(Hex(0xC8A878), 6, (-20, 10), (-22, 70), (-16, 120)));
                Part(Smooth((-18, -8), Sharp(2, -64), (18, -8), (0, 4)), Hex(0xFFB030), ink: 4);
                Under(() => Glow(0, -30, 110, Hex(0xFFC850).Fade(.6)));
                break;
            case 19:
                Part(Smooth((-90, 20), (-20, -6), (60, -20), (104, 24), (90, 84), (30, 96), (-20, 60), (-90, 60)), Metal(Style.Trim),
                    () => Fill(Slab(4, (-30, 4), (0, 0), (0, 24), (-30, 28)), Tone.Ink));
                Part(Oval(54, 36, 20), Hex(Style.Accent));
                break;
            case 20:
                Part(Smooth((-40, -40), (40, -46), (70, 20), (60, 110), (0, 140), (-66, 104), (-74, 20)), Hex(0xC89A5A), () =>
                {
                    // The spots come from the dice, which are seeded without the colour: each
                    // number has spots of its own, and they stay put in another colour.
                    for (int i = 0; i < 7; i++) Fill(Oval(Dice.Swing(50), Dice.Between(-20, 110), 6, 4), Hex(0x7A5230));
                });
                foreach (int side in FarAndNear) Fill(Oval(side * 22 - 6, 30, 7, 9), Tone.Ink);
                Line(6, (-28, 66), (-6, 78), (18, 64));
                break;
            case 21:
                Part(Oval(0, 44, 84), Metal(Style.Trim));
                Part(Oval(0, 44, 66), Hex(0xF8F0DC), () =>
                {
                    // Twelve dots, 30 degrees apart, at 54 from the centre and thus inside the
                    // face of 66.
                    for (int i = 0; i < 12; i++) Fill(Oval(54 * Cos(i * 30), 44 + 54 * Sin(i * 30), 4), Tone.Ink);
                });
                // Both hands start at the centre (0, 44); this one is about 44 long, the next
                // about 33.
                Line(8, (0, 44), (-18, 4));
                Line(8, (0, 44), (30, 58));
                Part(Slab(4, (-12, -58), (12, -58), (12, -36), (-12, -36)), Metal(Style.Trim));
                break;
            case 22:
                Part(Smooth((0, -60), (58, 0), (66, 80), (0, 134), (-66, 80), (-58, 0)), Shiny(Hex(0xC8E0D0), .6), () =>
                {
                    for (int i = 0; i < 8; i++) Fill(Oval(Dice.Swing(50), Dice.Between(-20, 110), Dice.Between(6, 14)), Hex(Style.Accent).Fade(.7));
                });
                break;
            default:
                Part(Smooth((-24, -50), (24, -50), (18, 10), (50, 60), (40, 130), (-40, 130), (-50, 60), (-18, 10)), Hex(0xD8B070), () =>
                {
                    // Nine straws spread 20 to either side at the top, close up to 16 at the waist
                    // and open to 48 at the foot; the band drawn next ties them where they are
                    // narrowest.
                    for (int i = -4; i <= 4; i++) Line(Hex(0x9A7030), 4, (i * 5, -50), (i * 4, 10), (i * 12, 130));
                });
                Part(Tube((-22, 8, 8), (0, 14, 9), (22, 8, 8)), Hex(Style.Accent));
                foreach (int side in FarAndNear) Part(Tube((side * 16, 24, 8), (side * 60, 40, 6)), Hex(0xD8B070));
                break;
        }
    }
}
