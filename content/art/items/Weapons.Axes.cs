/*
 * Paints an axe in layers, each hiding the roots of the one before: the haft, whatever sits on the
 * back of the shaft, the cutting head on the left, then a collar or lashing over the joint. Axe
 * rolls shape and size once and its local functions read them, so a second head matches the first.
 * Up is negative y and the shaft runs close to x 0. Haft also serves other hafted weapons, and is
 * drawn before their heads.
 */
namespace KestroGames.Content;

partial class Weapons
{
    public void Axe()
    {
        const int Reversed = 2, Bearded = 4, Crescent = 5, Saw = 6, Cleaver = 7, Stone = 8;
        int kind = Dice.Below("shape", Axes);
        // Kinds 0 and 1 share one outline and differ only in this flag. A special axe gets both
        // heads whatever its shape.
        bool hasTwoHeads = kind is 1 or 3 || IsSpecial;
        double size = Dice.Between("size", .94, 1.1) * (IsSpecial ? 1.15 : 1);
        // A special Stone axe keeps the outline but turns to metal. The same test chooses Binding
        // over the trim collar below, so only grey stone is lashed on.
        var metal = kind == Stone && !IsSpecial ? Hex(0x8E8A92) : Metal(Style.Metal);

        Aura(0, -150, 230);
        Haft();
        if (hasTwoHeads) Head(1);
        else if (kind is Reversed or Saw) Part(Smooth(Sharp(4, -178), (40, -170), Sharp(78, -150), (40, -140), Sharp(4, -134)), Metal(Style.Metal));
        else if (kind == Cleaver) Part(Oval(26, -156, 24, 30), Metal(Style.Trim));
        Head(-1);
        if (kind == Stone && !IsSpecial) Binding();
        else Part(Slab(6, (-20, -206), (20, -206), (20, -100), (-20, -100)), Metal(Style.Trim));
        Ornament(0, -92, .8);
        if (IsSpecial || kind is 3 or Crescent) Jewel(0, -152, 15, Style.Gem);

        void Head(int side)
        {
            // Size stretches the head across but not in height: at size 1.1 the left edge point x
            // * 136 lies at -149.6 and its y stays -150. The sign of side mirrors the outline.
            double x = side * size;
            var head = kind switch
            {
                0 or 1 => Smooth(Sharp(0, -190), (x * 40, -190), Sharp(x * 104, -238), (x * 136, -150), Sharp(x * 104, -62), (x * 42, -110), Sharp(0, -112)),
                Reversed => Smooth(Sharp(0, -196), (x * 50, -204), Sharp(x * 122, -226), (x * 128, -130), Sharp(x * 70, -16), (x * 60, -90), Sharp(0, -120)),
                3 => Smooth(Sharp(0, -180), Sharp(x * 60, -200), Sharp(x * 86, -252), (x * 128, -150), Sharp(x * 86, -48), Sharp(x * 60, -100), Sharp(0, -120)),
                Bearded => Smooth(Sharp(0, -204), (x * 60, -218), Sharp(x * 134, -244), (x * 138, -120), Sharp(x * 116, -14), (x * 92, -70), Sharp(x * 62, -132),
                    Sharp(0, -136)) - Oval(x * 84, -168, 17),
                Crescent => Smooth(Sharp(0, -176), (x * 50, -176), Sharp(x * 44, -276), (x * 150, -210), (x * 156, -96), Sharp(x * 44, -26), (x * 50, -128), Sharp(0, -128)),
                Saw => Polygon((0, -196), (x * 78, -226), (x * 116, -214), (x * 104, -190), (x * 130, -174), (x * 108, -152), (x * 130, -132), (x * 104, -112),
                    (x * 116, -86), (x * 78, -78), (0, -112)),
                Cleaver => Slab(16, (0, -214), (x * 150, -226), (x * 150, -82), (0, -94)) - Oval(x * 124, -200, 12),
                _ => Smooth(Sharp(0, -204), (x * 70, -212), (x * 118, -180), (x * 130, -140), (x * 104, -96), (x * 50, -96), Sharp(0, -106)),
            };
            Part(head, metal, () =>
            {
                Uncovered(head, -side * 16, 0, metal.Colour.Lighter(.7).Fade(.9));
                if (!IsSpecial) return;
                Glow(side * 60, -150, 40, Hex(Style.Gem).Fade(.6));
                Line(Hex(Style.Gem).Lighter(.6), 7, (side * 52, -170), (side * 70, -150), (side * 52, -130));
            });
        }

        void Binding()
        {
            // Three slanting bands, 26 apart: their left ends lie at -174, -148 and -122, their
            // right ends 14 higher.
            for (int i = -1; i <= 1; i++) Part(Tube((-26, -148 + i * 26, 7), (26, -162 + i * 26, 7)), Hex(Style.Wrap), ink: 4, cast: .4, thickness: 14);
        }
    }

    /// <summary>A wooden handle, wrapped where one holds it; some have a tuft or a ribbon at the end.</summary>
    void Haft()
    {
        var wood = Hex(Dice.Pick("haft", 0x8A5A34u, 0x8A5A34u, 0x6A4A3Au, 0xA87A4Au));
        // Drawn before the shaft, so the shaft covers the ribbon's root.
        if (Dice.Chance("ribbon", .35)) Part(Smooth(Sharp(0, 118), (40, 128), Sharp(72, 176), (40, 168), Sharp(22, 196), (4, 160)), Hex(Style.Accent));
        Part(Tube((3, 130, 12), (-3, 20, 12), (2, -100, 12), (0, -218, 11)), wood, () => Line(wood.Darker(.45).Fade(.5), 4, (3, 110), (-2, 0), (2, -90)));
        for (int i = 0; i < 4; i++) Line(Hex(Style.Wrap), 9, (-7, 38 + i * 17), (7, 34 + i * 17));
        Part(Oval(3, 136, 16, 13), Metal(Style.Trim));
    }
}
