/*
 * Draws the worn pieces of equipment, one public method for each sort. Each method takes a number
 * from Dice to pick its shape, lays down the aura, and then paints parts from back to front: later
 * parts cover earlier ones, so the order of calls is the depth of the picture. Colours come
 * largely from Style, and in all but the belt IsSpecial adds ornaments or metal to the picked
 * shape. Two-sided shapes are written once with x multiplied by side, and a pair of gloves or
 * boots is one local function called twice.
 */
namespace KestroGames.Content;

/// <summary>Helmets, armour, gloves, boots and belts.</summary>
sealed class Armour(Figure figure) : ItemSketch(figure)
{
    public void Helmet()
    {
        // Numbers 0 to 6 have their case and 7 falls to default, so a new shape needs both a
        // higher limit here and a case of its own.
        int kind = Dice.Below("kind", 8);
        Aura(0, -20, 210);
        var metal = Metal(Style.Metal);
        var cloth = Hex(Style.Accent);
        if (IsSpecial)
            foreach (int side in FarAndNear)
                At(side * 70, 30, side * 18, 1, 1, () => Ornament(0, 0, 1.3));
        switch (kind)
        {
            case 0:
            case 1:
                // Shapes 0 and 1 share the helmet below and differ in what is put behind it: horns
                // that taper from 26 to 1, or three feathers a side. The feathers go from the
                // highest, with its tip at -154, to the lowest at -86, each over the last.
                foreach (int side in FarAndNear)
                {
                    if (kind == 0)
                        Part(Tube((side * 86, -30, 26), (side * 140, -40, 22), (side * 158, -96, 14), (side * 138, -150, 1)), Hex(0xF0E2C0));
                    else
                        for (int i = 2; i >= 0; i--)
                            Part(Smooth((side * 84, -10 - i * 14), (side * (130 + i * 12), -50 - i * 26), Sharp(side * (180 - i * 4), -86 - i * 34),
                                (side * 130, -20 - i * 20)), Hex(0xF4F0E0));
                }
                Part(Smooth(Sharp(-108, 66), (-112, -30), (-76, -112), (0, -140), (76, -112), (112, -30), Sharp(108, 66), (0, 80)), metal,
                    () => Fill(Tube((0, -150, 15), (0, 80, 15)), Hex(Style.Trim)));
                Part(Tube((-112, 44, 15), (0, 58, 17), (112, 44, 15)), Metal(Style.Trim));
                Part(Slab(7, (-17, 44), (17, 44), (12, 130), (-12, 130)), Metal(Style.Trim));
                foreach (int side in NearAndFar)
                    Part(Smooth(Sharp(side * 112, 58), (side * 104, 120), Sharp(side * 58, 136), (side * 66, 66)), metal);
                break;
            case 2:
                Part(Smooth((20, -120), (70, -190), (150, -170), Sharp(196, -70), (130, -110), (80, -100)), cloth, () =>
                {
                    for (int i = 0; i < 4; i++)
                        Line(cloth.Darker(.4), 4, (40, -120), (100 + i * 16, -160 + i * 14), (150 + i * 12, -140 + i * 22));
                });
                // The plume is already down, so this block hides its root; the slit and the holes
                // follow on top.
                Part(Slab(26, (-100, -126), (100, -126), (108, 120), (0, 150), (-108, 120)), metal,
                    () => Fill(Tube((-10, -140, 12), (-10, 160, 12)), Hex(Style.Trim)));
                Part(Slab(8, (-92, -34), (72, -34), (70, 2), (-90, 2)), Hex(0x1E1418), ink: 5, cast: 0);
                for (int i = 0; i < 3; i++)
                    for (int j = 0; j < 2; j++)
                        Fill(Oval(-54 + j * 90, 44 + i * 24, 7, 6), Hex(0x1E1418));
                break;
            case 3:
                Part(Smooth(Sharp(-64, 40), (-50, -60), (-30, -140), (20, -196), Sharp(120, -190), (66, -140), (66, -40), Sharp(74, 40)), cloth, () =>
                {
                    foreach (var (x, y) in new[] { (-20, -60), (30, -110), (32, -20) })
                        Fill(Star(x, y, 16), Hex(Style.Trim));
                });
                Part(Tube((-66, 24, 16), (0, 40, 18), (74, 24, 16)), Hex(Style.Trim));
                // The brim comes after the cone and its band, to cover the foot of both.
                Part(Smooth((-180, 66), (-100, 32), (0, 56), (100, 30), (184, 56), (110, 98), (0, 112), (-110, 104)), cloth.Darker(.08));
                break;
            case 4:
                Part(Smooth((40, -60), (90, -150), (170, -176), Sharp(214, -150), (160, -110), (100, -40)), Hex(0xF4F0E0),
                    () => Line(Hex(0x9A8A70), 4, (60, -50), (110, -120), (190, -150)));
                Part(Smooth((-100, 20), (-90, -60), (-20, -100), (70, -84), (106, 0), (60, 50), (-60, 54)), cloth);
                Part(Smooth(Sharp(-206, 40), (-100, 16), (0, 36), (100, 6), (140, 30), (40, 92), (-80, 94)), cloth.Darker(.1));
                break;
            case 5:
                Part(Smooth((0, -150), (88, -104), (116, 0), (110, 110), Sharp(60, 150), (-60, 150), Sharp(-110, 110), (-116, 0), (-88, -104)),
                    cloth);
                // The opening is a dark shape on top of the hood, not a hole in it.
                Part(Smooth((0, -92), (62, -50), (66, 40), (36, 110), (-36, 110), (-66, 40), (-62, -50)), Hex(0x22141E), ink: 5, cast: 0);
                Part(Oval(0, 146, 22, 17), Metal(Style.Trim));
                break;
            case 6:
                Part(Smooth(Sharp(-118, 60), (-110, -40), (-50, -110), (60, -110), (114, -36), Sharp(118, 60), (0, 40)), Hex(0xA06A3A), () =>
                {
                    for (int i = -2; i < 3; i++)
                        Line(Hex(0x5A3418).Fade(.7), 5, (i * 44, -120), (i * 50, 50));
                });
                Part(Tube((-126, 50, 18), (0, 36, 20), (126, 50, 18)), Hex(0xE8D8B8));
                for (int i = 0; i < 9; i++)
                    Line(Hex(0x9A8460), 4, (-110 + i * 27, 30), (-106 + i * 27, 58));
                break;
            default:
                // The crown is painted in the trim's metal, not the helmet's, and has its three
                // jewels even when the piece is not special.
                Part(Smooth(Sharp(-120, 60), Sharp(-138, -110), (-70, -40), Sharp(-50, -150), (-10, -60), Sharp(20, -170), (44, -60), Sharp(84, -140),
                    (92, -40), Sharp(142, -100), Sharp(120, 60), (0, 86)), Metal(Style.Trim));
                Jewel(0, 10, 24, Style.Gem);
                Jewel(-70, 6, 15, Style.Gem);
                Jewel(72, 6, 15, Style.Gem);
                break;
        }
        // The jewel's height follows the shape: 38 on the band of the pointed hat, -120 above the
        // hood's opening, -84 on the front of the others.
        if (IsSpecial)
            Jewel(0, kind == 3 ? 38 : kind == 5 ? -120 : -84, 20, Style.Gem);
    }

    public void Chest()
    {
        int kind = Dice.Below("kind", 6);
        Aura(0, 0, 230);
        var cloth = Hex(Style.Accent);
        // Shapes 0 and 1 are plate, 2 and 3 brown leather, 4 and 5 cloth, but IsSpecial turns any
        // of them into plate. Length and sleeves still go by kind, so a special robe is metal, 170
        // long, with cloth sleeves.
        bool plate = kind < 2 || IsSpecial;
        Material material = plate ? Metal(Style.Metal) : kind < 4 ? (Material)Hex(0x9A6236) : cloth;
        double length = kind >= 4 ? 170 : 124;
        // Sleeves first, so that the body covers the places where they join.
        if (kind >= 4)
            foreach (int side in FarAndNear)
                Part(Smooth((side * 70, -120), (side * 120, -80), (side * 176, 40), Sharp(side * 180, 84), Sharp(side * 108, 98), (side * 80, 0)),
                    cloth, () => Fill(Tube((side * 100, 80, 16), (side * 190, 66, 16)), Hex(Style.Trim)));
        // The outline narrows to 84 at the waist and widens to 100 at the hem. Length moves just
        // the hem, which hangs 16 lower in the middle.
        Part(Smooth(Sharp(-58, -142), (-94, -116), (-96, -40), (-84, 40), Sharp(-100, length), (0, length + 16), Sharp(100, length), (84, 40),
            (96, -40), (94, -116), Sharp(58, -142), (0, -96)), material, () =>
        {
            if (plate)
            {
                Line(Hex(Style.Metal).Darker(.45), 6, (0, -100), (0, 130));
                Line(Hex(Style.Metal).Darker(.45), 6, (-80, 20), (-40, 46), (0, 30), (40, 46), (80, 20));
                Fill(Tube((-80, 94, 10), (0, 104, 10), (80, 94, 10)), Hex(Style.Trim));
            }
            else if (kind < 4)
            {
                Line(Hex(0x5A3418), 7, (0, -96), (0, 140));
                for (int i = 0; i < 4; i++)
                {
                    Line(Hex(0xE8D0A0), 7, (-22, -60 + i * 44), (22, -46 + i * 44));
                    Line(Hex(0xE8D0A0), 7, (22, -60 + i * 44), (-22, -46 + i * 44));
                }
            }
            else
            {
                Fill(Polygon((-26, -130), (26, -130), (40, 200), (-40, 200)), cloth.Lighter(.25));
                // Stars at 96, 130 and 164 run down the lower part of the panel; the robe ends at
                // 170 + 16 = 186 in the middle.
                for (int i = 0; i < 3; i++)
                    Fill(Star(0, 96 + i * 34, 13), Hex(Style.Trim));
            }
        });
        // Plate has its belt painted as a stripe within the body, so just leather and cloth get
        // one as parts of their own.
        if (kind >= 2 && !plate)
        {
            Part(Tube((-90, 52, 15), (0, 64, 16), (90, 52, 15)), Hex(Style.Wrap));
            Part(Slab(5, (-22, 42), (22, 42), (22, 86), (-22, 86)), Metal(Style.Trim));
        }
        // Of the pieces that are not plate, just shape 2 has shoulder pads, in leather and without
        // the spikes.
        if (plate || kind == 2)
            foreach (int side in FarAndNear)
            {
                // The lower pad comes first, so that the upper one overlaps it.
                for (int i = 1; i >= 0; i--)
                    Part(Smooth((side * 52, -134 + i * 26), (side * 104, -152 + i * 32), (side * 164, -100 + i * 40), Sharp(side * 166, -52 + i * 40),
                        (side * 104, -70 + i * 30)), plate ? Metal(Style.Metal) : (Material)Hex(0x8A5230));
                if (IsSpecial || kind == 1)
                    Part(Smooth(Sharp(side * 110, -140), Sharp(side * 176, -196), Sharp(side * 150, -112)), Metal(Style.Trim));
            }
        Part(Tube((-58, -138, 10), (-30, -106, 12), (0, -98, 13), (30, -106, 12), (58, -138, 10)), Metal(Style.Trim));
        if (IsSpecial || kind == 0)
            Jewel(0, -40, 22, Style.Gem);
    }

    public void Gloves()
    {
        int kind = Dice.Below("kind", 4);
        Aura(0, 0, 220);
        var cloth = Hex(Style.Accent);
        Material metal = kind == 0 || IsSpecial ? Metal(Style.Metal) : kind == 1 ? (Material)Hex(0x9A6236) : cloth;
        // A negative s mirrors the glove: it flips x, while Math.Abs keeps the height upright.
        // With s = -.74 the thumb, drawn at the left, ends up at the right.
        void Glove(double x, double y, double s, double r)
        {
            At(x, y, r, s, Math.Abs(s), () =>
            {
                Part(Tube((-40, 20, 20), (-84, -6, 19), (-100, -46, 16)), metal);
                // From the finger farthest from the thumb to the nearest, so the nearer one
                // overlaps. The distance from 1.4 sets the tips: -98.4, -112.4, -109.6 and -95.6
                // for i = 0 to 3, which makes the two middle fingers the longest.
                for (int i = 3; i >= 0; i--)
                    Part(Tube((-34 + i * 25, -20, 17), (-40 + i * 30, -84 + Math.Abs(i - 1.4) * 9, 16),
                        (-42 + i * 32, -118 + Math.Abs(i - 1.4) * 14, 14)), metal, () =>
                    {
                        // This goes by kind, not by material: a special glove of another shape is
                        // metal without these joints.
                        if (kind == 0)
                            for (int j = 0; j < 3; j++)
                                Line(Hex(Style.Metal).Darker(.5), 4, (-64 + i * 30, -50 - j * 24), (-20 + i * 30, -52 - j * 24));
                    });
                // The palm covers the roots of thumb and fingers, and the cuff further down then
                // covers the palm's lower edge.
                Part(Smooth((-54, -30), (0, -44), (58, -30), (62, 30), (44, 74), (-38, 74), (-56, 30)), metal, () =>
                {
                    if (kind == 0)
                        Line(Hex(Style.Metal).Darker(.5), 5, (-50, 10), (0, -2), (56, 10));
                });
                if (kind != 2)
                    Jewel(4, 14, 14, Style.Gem);
                Part(Smooth(Sharp(-46, 64), (0, 54), Sharp(50, 64), Sharp(78, 140), (0, 154), Sharp(-72, 140)), kind == 3 ? Hex(0xF0E6D0)
                    : Metal(Style.Trim), () =>
                {
                    if (kind == 3)
                        for (int i = -3; i < 4; i++)
                            Line(Hex(0x9A8A70), 4, (i * 18, 80), (i * 20, 130));
                    else
                        Line(Hex(Style.Trim).Darker(.4), 5, (-60, 118), (0, 130), (64, 118));
                });
            });
        }
        // The smaller, mirrored glove is the far one and has to come first, as the other is
        // painted over it.
        Glove(70, -26, -.74, 14);
        Glove(-44, 10, .92, -12);
    }

    public void Boots()
    {
        int kind = Dice.Below("kind", 5);
        Aura(0, 0, 220);
        var cloth = Hex(kind == 1 ? 0x8A5230 : Style.Accent);
        Material metal = kind == 0 || IsSpecial ? Metal(Style.Metal) : cloth;
        void Boot(double x, double y, double s)
        {
            At(x, y, 0, s, s, () =>
            {
                // Height of the shaft. Top edge, laces, cuff and jewel are all measured from it,
                // so boots of 40, 120 and 150 share one drawing.
                double h = kind == 3 ? 40 : kind == 4 ? 150 : 120;
                Part(Smooth(Sharp(-30, -h), (14, -h - 8), Sharp(62, -h), (58, -10), (66, 56), Sharp(64, 92), (-40, 96), (-136, 94), Sharp(-150, 78),
                    (-142, 36), (-86, 14), (-34, 0)), metal, () =>
                {
                    if (kind == 0)
                    {
                        for (int i = 0; i < 4; i++)
                            Line(Hex(Style.Metal).Darker(.5), 5, (-140 + i * 34, 100), (-110 + i * 30, 10));
                    }
                    else if (kind == 1 || kind == 4)
                        for (int i = 0; i < 4; i++)
                            Line(Hex(0xE8D0A0), 6, (-40, -h + 34 + i * 26), (0, -h + 40 + i * 26));
                });
                Part(Smooth(Sharp(-154, 80), (-60, 92), Sharp(70, 86), Sharp(72, 112), (0, 108), Sharp(-4, 114), (-150, 112)),
                    Hex(Style.Wrap).Darker(.1));
                // The cuff covers the top edge of the shaft, as a tufted roll for shape 2 and as a
                // metal band for the others.
                Part(kind == 2 ? Tufts(Tube((-36, -h, 20), (16, -h - 6, 22), (66, -h, 20)), 20, 9)
                    : Smooth(Sharp(-44, -h - 20), (14, -h - 30), Sharp(74, -h - 20), Sharp(68, -h + 18), (14, -h + 14), Sharp(-38, -h + 18)),
                    kind == 2 ? Hex(0xF0E6D0) : Metal(Style.Trim));
                // A separate piece bends the toe upwards to (-186, -20), past the foot's own end
                // at -150.
                if (kind == 3)
                    Part(Smooth((-150, 50), Sharp(-186, -20), (-120, 20)), metal);
                if (IsSpecial)
                {
                    Part(Smooth((40, -30), (100, -60), Sharp(150, -110), (120, -30), Sharp(136, 0), (60, 10)), Hex(0xF4F0E0));
                    Jewel(14, -h - 6, 13, Style.Gem);
                }
            });
        }
        // The far boot, smaller and higher up, goes before the near one.
        Boot(74, -34, .82);
        Boot(-2, 16, .96);
    }

    public void Belt()
    {
        int kind = Dice.Below("kind", 4);
        Aura(0, 0, 210);
        var cloth = Hex(kind == 0 ? 0x8A5230 : Style.Accent);
        var ring = Oval(0, -14, 168, 82) - Oval(0, -26, 138, 54);
        // The darker far half of the loop comes first; the front strap then covers its ends, which
        // makes the belt look round.
        Part(Smooth((-150, -30), (-90, -82), (0, -98), (90, -82), (150, -30), (100, -50), (0, -62), (-100, -50)), cloth.Darker(.35));
        Part(Smooth(Sharp(-172, -40), (-120, 14), (0, 36), (120, 14), Sharp(172, -40), Sharp(170, 22), (110, 78), (0, 98), (-110, 78),
            Sharp(-170, 22)), cloth, () =>
        {
            Line(cloth.Lighter(.4), 4, (-160, -14), (-100, 30), (0, 50), (100, 30), (160, -14));
            Line(cloth.Lighter(.4), 4, (-160, 14), (-100, 62), (0, 84), (100, 62), (160, 14));
            for (int i = 0; i < 3; i++)
            {
                Fill(Oval(96 + i * 26, 46 - i * 14, 6), Hex(0x2A1A12));
            }
        });
        // Shapes 0 and 3 share the square buckle and are told apart by what is put on it below.
        if (kind == 1)
            Part(Oval(-2, 66, 62, 58), Metal(Style.Trim));
        else if (kind == 2)
            Part(Star(0, 66, 78, 8, .75), Metal(Style.Trim));
        else
            Part(Slab(14, (-62, 12), (62, 12), (62, 122), (-62, 122)), Metal(Style.Trim));
        // For shape 0 a darker plate inside the buckle makes it look like a frame with the strap
        // behind it. Shape 3 gets a pale face with two dark eyes, and 1 and 2 a jewel.
        if (kind == 0)
            Part(Slab(8, (-34, 40), (34, 40), (34, 94), (-34, 94)), cloth.Darker(.2));
        else if (kind == 3)
            Part(Smooth((0, 32), (34, 48), (36, 74), (16, 90), (14, 106), (-14, 106), (-16, 90), (-36, 74), (-34, 48)), Hex(0xF0E2C0), () =>
            {
                Fill(Oval(-14, 66, 9, 11), Tone.Ink);
                Fill(Oval(15, 66, 9, 11), Tone.Ink);
            });
        else
            Jewel(0, 66, 30, Style.Gem);
        // The pin has to come after the buckle and its inner plate, as it lies across both. The
        // other shapes have no pin and carry a pouch at the left.
        if (kind == 0)
            Part(Tube((-8, 67, 6), (60, 67, 6)), Metal(Style.Metal), ink: 4);
        else
            Part(Slab(8, (-150, 14), (-100, 34), (-96, 96), (-146, 76)), Hex(Style.Wrap), () => Fill(Oval(-122, 60, 7), Hex(Style.Trim)));
    }
}
