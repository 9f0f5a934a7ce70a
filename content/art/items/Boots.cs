/*
 * Draws a pair of boots from one set of choices. Draw picks height, rim, toe and material once,
 * then calls the local function Boot twice, so both boots match and differ only in place and size.
 * Boot paints shaft and foot, then the sole, and hands over to Toe and Top for the parts that
 * vary. The ankle is near y 0, the toe points left, and the rim lies at minus the shaft's height,
 * which is why Top needs that height.
 */
namespace KestroGames.Content;

/// <summary>A pair, the near one larger: greaves, pointed slippers, riding boots.</summary>
sealed class Boots(Figure figure) : ItemSketch(figure)
{
    public void Draw(ItemLine line)
    {
        Aura(0, 0, 220);
        bool steel = line == ItemLine.Warrior || IsSpecial;
        int height = Dice.Below("shape", 4);
        int top = Dice.Below("crest", 4);
        // Mages get 1 or 2, the spike or the curl. The others get 0 or 3, a plain toe or a metal
        // cap.
        int toe = line == ItemLine.Mage ? 1 + Dice.Below("front", 2) : Dice.Below("front", 2) * 3;
        // The material is only rolled for scouts without a special item, as steel and mage's cloth
        // are settled before that.
        var material = steel ? Metal(Style.Metal) : Hex(line == ItemLine.Mage ? Style.Accent : new uint[] { 0x8A5230, 0x6A4A34, Style.Accent }[Dice.Below("material", 3)]);
        double shaft = new[] { 46.0, 90, 120, 152 }[height];
        // The far boot is smaller and has to come first, so the near one overlaps it.
        Boot(74, -34, .82);
        Boot(-2, 16, .96);

        void Boot(double x, double y, double size) => At(x, y, 0, size, size, () =>
        {
            Part(Smooth(Sharp(-30, -shaft), (14, -shaft - 8), Sharp(62, -shaft), (58, -10), (66, 56), Sharp(64, 92), (-40, 96), (-136, 94), Sharp(-150, 78), (-142, 36),
                (-86, 14), (-34, 0)), material, () =>
            {
                if (steel) for (int i = 0; i < 4; i++) Line(material.Colour.Darker(.5), 5, (-140 + i * 34, 100), (-110 + i * 30, 10));
                else if (line == ItemLine.Scout) for (int i = 0; i < shaft / 28; i++) Line(Hex(0xE8D0A0), 6, (-40, -shaft + 34 + i * 26), (0, -shaft + 40 + i * 26));
                else Fill(Star(10, -shaft * .4, 17), Hex(Style.Trim));
            });
            Part(Smooth(Sharp(-154, 80), (-60, 92), Sharp(70, 86), Sharp(72, 112), (0, 108), Sharp(-4, 114), (-150, 112)), Hex(Style.Wrap).Darker(.1));
            Toe(toe, material);
            Top(top, shaft, material);
            // Only special boots go on to the wing and the jewel.
            if (!IsSpecial) return;
            Part(Smooth((40, -30), (100, -60), Sharp(150, -110), (120, -30), Sharp(136, 0), (60, 10)), Hex(0xF4F0E0));
            Jewel(14, -shaft - 6, 13, Style.Gem);
        });
    }

    /// <summary>
    /// Kind 0 matches none of the tests and leaves the toe as it is.
    /// </summary>
    void Toe(int kind, Material material)
    {
        if (kind == 1) Part(Smooth((-150, 50), Sharp(-186, -20), (-120, 20)), material);
        if (kind == 2)
        {
            Part(Tube((-140, 60, 20), (-180, 30, 15), (-176, -14, 10), (-148, -16, 4)), material);
            Part(Oval(-142, -14, 10), Shiny(Gold, .8), ink: 4, cast: .3);
        }
        if (kind == 3) Part(Smooth((-150, 82), (-140, 36), (-96, 24), (-74, 50), (-80, 88)), Metal(Style.Trim));
    }

    /// <summary>
    /// Heights are offsets from the rim, so each trimming fits all four shafts. Kind 3 lands in the
    /// default branch, a strap with a buckle.
    /// </summary>
    void Top(int kind, double shaft, Material material)
    {
        switch (kind)
        {
            case 0:
                Part(Tufts(Tube((-36, -shaft, 20), (16, -shaft - 6, 22), (66, -shaft, 20)), 20, 9), Hex(0xF0E6D0));
                break;
            case 1:
                Part(Smooth(Sharp(-44, -shaft - 20), (14, -shaft - 30), Sharp(74, -shaft - 20), Sharp(68, -shaft + 18), (14, -shaft + 14), Sharp(-38, -shaft + 18)),
                    Metal(Style.Trim));
                break;
            case 2:
                Part(Smooth(Sharp(-50, -shaft - 12), (14, -shaft - 22), Sharp(80, -shaft - 12), Sharp(84, -shaft + 34), (30, -shaft + 26), Sharp(14, -shaft + 48),
                    (-4, -shaft + 26), Sharp(-54, -shaft + 34)), material.Lighter(.2));
                break;
            default:
                Part(Tube((-34, -shaft + 4, 12), (14, -shaft - 4, 13), (64, -shaft + 4, 12)), Hex(Style.Wrap));
                Part(Slab(4, (-12, -shaft - 14), (22, -shaft - 14), (22, -shaft + 18), (-12, -shaft + 18)), Metal(Style.Trim), ink: 4, cast: .3);
                break;
        }
    }
}
