/*
 * Draws what lies below the head: the neck, then clothes over it. Plain picks one of a few simple
 * cuts by face.Clothes, while Dress picks the outfit of a class by its word. Both put their
 * clothes together from Torso, Collar, Ring and Pauldron, with patterns such as Laces or Buttons
 * drawn inside a piece. Everything is placed by the three measures that the constructor derives,
 * with x mirrored around 0. Later pieces cover earlier ones, so the order of calls in an outfit
 * decides what lies in front.
 */
namespace KestroGames.Content;

/// <summary>Neck and shoulders: plain clothes for anybody, or the outfit of a class.</summary>
sealed class HeadBust : HeadPart
{
    /// <summary>
    /// Plain indexes this with face.Clothes directly and takes the cut from the remainder by 3, so
    /// six colours make two of each cut.
    /// </summary>
    static readonly uint[] Cloths = [0x3E6FA0, 0x9A3B30, 0x4F7F3C, 0x7A5AA0, 0xB07A2E, 0x5A6470];
    const uint Leather = 0x6E4526, Gold = 0xF0C042, Steel = 0xB4BEC8, Linen = 0xEFE2C4;

    /// <summary>
    /// Half the width of the neck, half the width of the shoulders, and the height of the neckline,
    /// from which the clothes are measured downwards.
    /// </summary>
    readonly double neck, shoulder, top;

    public HeadBust(Figure figure, HeadMeasures measures) : base(figure, measures)
    {
        // Being broad changes neck and shoulders for men only, as woman is tested first below, but
        // it brings the neckline closer to the chin for both.
        bool broad = race is Race.Dwarf or Race.Orc;
        // A male elf gets 44 * .85 = 37.4, a female one 25.5.
        neck = (woman ? 30 : broad ? 62 : 44) * (race is Race.Elf or Race.DarkElf ? .85 : 1);
        shoulder = woman ? 118 : broad ? 176 : 146;
        top = chinY + (broad ? 26 : 44);
    }

    public void Plain()
    {
        // The neck has to come before the torso, whose neckline covers its lower end.
        Neck();
        var cloth = Hex(Cloths[face.Clothes]);
        switch (face.Clothes % 3)
        {
            case 0:
                Torso(cloth, () => Laces(Linen, Leather));
                Collar(cloth.Lighter(.25));
                break;
            case 1:
                // The yoke is a pattern of the torso, so it has to be passed along instead of
                // being drawn before it; the shoulder plates come afterwards and cover its ends.
                Torso(cloth, () => Fill(Tube((-shoulder * .9, top + 20, 17), (0, top + 150, 20), (shoulder * .9, top + 20, 17)), cloth.Darker(.35).Fade(.6)));
                foreach (int side in NearAndFar) Pauldron(side, Metal(Steel), Hex(0x50585E));
                break;
            default:
                Torso(cloth, () => Buttons(Gold));
                Collar(Hex(Linen), () => Knitting(Hex(0x9A8460)));
                break;
        }
    }

    /// <param name="outfit">A class in lower case, such as "demonhunter".</param>
    public void Dress(string outfit)
    {
        // Expects the words of FaceLayers.Outfits without "sprite". A word without a case of its
        // own gets the warrior's armour.
        switch (outfit)
        {
            case "mage": Mage(); break;
            case "scout": Scout(); break;
            case "assassin": Assassin(); break;
            case "battlemage": BattleMage(); break;
            case "berserker": Berserker(); break;
            case "demonhunter": DemonHunter(); break;
            case "druid": Druid(); break;
            case "bard": Bard(); break;
            default: Warrior(); break;
        }
    }

    void Warrior()
    {
        Neck();
        Torso(Metal(Steel), () =>
        {
            // The tabard runs down to top + 260, the same height as the hem of the torso, so no
            // gap is left below it.
            Fill(Smooth(Sharp(-shoulder * .34, top - 20), Sharp(shoulder * .34, top - 20), Sharp(shoulder * .3, top + 260), Sharp(-shoulder * .3, top + 260)), Sea);
            Fill(Star(-4, top + 104, 30, 5, .5), Hex(Gold));
        });
        // The neck ring and the shoulder plates come after the torso because they lie over its
        // edge.
        Ring(Metal(Gold), 14);
        foreach (int side in FarAndNear) Pauldron(side, Metal(Steel), Hex(0x8A6A1E));
    }

    void Mage()
    {
        var robe = Hex(0x5A4AA0);
        // The standing collar rises behind the neck and therefore comes before it. Its points
        // differ by 6 in height, which keeps it from looking stamped.
        Part(Smooth(Sharp(-shoulder * .98, top - 34), (-shoulder * .7, top + 20), (0, top + 40), (shoulder * .7, top + 20), Sharp(shoulder * .98, top - 40),
            (shoulder * 1.0, top + 70),
            (-shoulder * 1.0, top + 70)), robe.Darker(.25));
        Neck();
        Torso(robe, () =>
        {
            Fill(Smooth(Sharp(-34, top - 10), Sharp(34, top - 10), Sharp(60, top + 260), Sharp(-60, top + 260)), robe.Lighter(.25));
            // Five stars from -.88 to .88 of the shoulder; the second and fourth hang 34 lower,
            // which makes a zigzag.
            for (int i = 0; i < 5; i++) Fill(Star((i - 2) * shoulder * .44, top + 74 + i % 2 * 34, 12), Hex(Gold));
        });
        Ring(Hex(Gold), 10);
        // The gem comes after the ring, as it hangs over the ring's lowest point at top + 38.
        Part(Oval(0, top + 48, 17, 19), Crystal(0x60E0F0), ink: 4, cast: .4);
    }

    void Scout()
    {
        var tunic = Hex(0x5F8F3A);
        // Three feathered ends stand up behind the right shoulder, the middle one red. Neck and
        // torso are drawn later and hide their lower parts.
        foreach (int i in new[] { 0, 1, 2 })
            Part(Smooth(Sharp(shoulder * .62 + i * 20, top + 30), (shoulder * .66 + i * 22, top - 40), Sharp(shoulder * .8 + i * 24, top - 92 + i * 12),
                (shoulder * .84 + i * 24, top - 30)),
                Hex(i == 1 ? 0xC8402Eu : Linen), ink: 4, cast: .3);
        Neck();
        Torso(tunic, () =>
        {
            Laces(Linen, Leather);
            // The strap crosses the chest from the left shoulder to the right side, and the thin
            // light line follows it as a seam.
            Line(Hex(0x8A5A34), 26, (-shoulder * 1.1, top + 10), (0, top + 110), (shoulder * .9, top + 230));
            Line(Hex(0xE8D0A0), 4, (-shoulder * 1.0, top + 2), (6, top + 98), (shoulder * .9, top + 214));
        });
        // The cowl goes last, as it lies around the neck and over the tunic's edge.
        Part(Smooth((-neck * 1.7, top - 20), (-neck, top + 24), (0, top + 36), (neck, top + 24), (neck * 1.7, top - 20), (neck * 2.2, top + 26), (0, top + 78),
            (-neck * 2.2, top + 26)),
            tunic.Darker(.2));
    }

    void Assassin()
    {
        var cloth = Hex(0x4A4468);
        Neck();
        Torso(cloth, () =>
        {
            // Two panels cross on the chest. The second is lighter and covers the first, so their
            // order decides which side is wrapped on top.
            Fill(Smooth(Sharp(-shoulder, top), Sharp(-shoulder * .4, top - 10), Sharp(shoulder * .9, top + 260), Sharp(shoulder * .2, top + 260)), cloth.Lighter(.16));
            Fill(Smooth(Sharp(shoulder, top), Sharp(shoulder * .4, top - 10), Sharp(-shoulder * .9, top + 260), Sharp(-shoulder * .2, top + 260)), cloth.Lighter(.26));
        });
        var scarf = Hex(0xB8304A);
        // The loose end of the scarf comes first so that the wrapped part, drawn next, hides where
        // it begins.
        Part(Smooth((shoulder * .3, top + 10), (shoulder * .7, top + 30), (shoulder * .9, top + 110), Sharp(shoulder * .96, top + 180), Sharp(shoulder * .6, top + 170),
            (shoulder * .5, top + 90)), scarf.Darker(.12));
        Part(Smooth((-neck * 1.9, top - 14), (-neck, top - 34), (0, top - 16), (neck, top - 34), (neck * 1.9, top - 14), (neck * 1.8, top + 34), (0, top + 62),
            (-neck * 1.8, top + 34)), scarf, () =>
        {
            Line(scarf.Darker(.45), 5, (-neck * 1.7, top - 4), (0, top + 16), (neck * 1.7, top - 4));
            Line(scarf.Darker(.45), 5, (-neck * 1.5, top + 22), (0, top + 42), (neck * 1.3, top + 26));
        });
    }

    void BattleMage()
    {
        var coat = Hex(0xC24A2A);
        Neck();
        Torso(coat, () =>
        {
            Fill(Smooth(Sharp(-38, top - 10), Sharp(38, top - 10), Sharp(20, top + 260), Sharp(-20, top + 260)), Hex(0x5A2438));
            foreach (int side in FarAndNear) Line(Hex(Gold), 8, (side * 42, top), (side * 30, top + 120), (side * 22, top + 240));
        });
        // The collar covers the upper ends of the trim, and the star after it sits just at its
        // lower edge.
        Collar(Hex(0x5A2438));
        Part(Star(0, top + 62, 24, 4, .42), Metal(Gold), ink: 4, cast: .4);
        // Only one shoulder is armoured, the one at side -1.
        Pauldron(-1, Metal(Steel), Hex(0x8A6A1E));
    }

    void Berserker()
    {
        Neck();
        // A bare chest: the torso takes the same material as the skull and the neck, so skin
        // colours stay alike.
        Torso(material, () =>
        {
            // The war paint runs from -300 to 300, well beyond the widest torso, which reaches 176
            // * 1.14 or about 201 to each side, so it crosses the chest of any build.
            Fill(Polygon((-300, top + 96), (300, top + 150), (300, top + 168), (-300, top + 116)), Hex(0x2A5AA0).Fade(.75));
            Fill(Polygon((-300, top + 130), (300, top + 184), (300, top + 202), (-300, top + 152)), Hex(0x2A5AA0).Fade(.75));
            Line(skin.Darker(.5), 6, (-10, top + 80), (-12, top + 150), (-10, top + 240));
        });
        var fur = Hex(0x8A6A4A);
        Part(Tufts(Smooth((-shoulder * 1.16, top + 60), (-shoulder * .8, top - 2), (-neck, top + 4), (0, top + 40), (neck, top + 4), (shoulder * .8, top - 2),
            (shoulder * 1.16, top + 60),
            (shoulder * .6, top + 84), (0, top + 94), (-shoulder * .6, top + 84)), 34, 22, .8), fur, () =>
        {
            // Strands of fur at rolled places. They are part of the pelt's pattern, so changing
            // their number also changes how many dice this outfit uses.
            for (int i = 0; i < 14; i++)
            {
                double x = Dice.Swing(shoulder * .95);
                double y = top + 30 + Dice.Swing(28);
                Line(fur.Darker(.4), 5, (x, y), (x + 3, y + 20));
            }
        });
    }

    void DemonHunter()
    {
        var coat = Hex(0x7A4A38);
        // The raised collar stands behind the neck and has to be drawn before it.
        Part(Smooth(Sharp(-shoulder * .86, top - 76), (-shoulder * .62, top + 10), (0, top + 34), (shoulder * .62, top + 10), Sharp(shoulder * .86, top - 82),
            (shoulder * .8, top + 70), (-shoulder * .8, top + 70)),
            coat.Darker(.2));
        Neck();
        Torso(Hex(Linen), () => Buttons(Leather));
        // Each half of the open coat ends at 34 to 44 from the middle further down, so a strip of
        // shirt with its buttons stays visible between them.
        foreach (int side in FarAndNear)
            Part(Smooth(Sharp(side * neck * .9, top - 4), (side * shoulder * .66, top + 14), (side * shoulder * 1.06, top + 56), (side * shoulder * 1.18, top + 150),
                Sharp(side * shoulder * 1.14, top + 270),
                Sharp(side * 34, top + 270), (side * 44, top + 120)), coat, () => Line(coat.Darker(.5), 6, (side * neck, top + 20), (side * 62, top + 120),
                    (side * 50, top + 250)));
        Line(Hex(0x2E2430), 5, (-neck, top), (0, top + 74), (neck, top));
        // The pendant is centred 10 below the lowest point of its cord, and covers it there.
        Part(Star(0, top + 84, 20, 4, .5), Metal(0xD4DCE4), ink: 4, cast: .4);
    }

    void Druid()
    {
        uint[] greens = [0x84943E, 0x6A7A30, 0x9AAA4A];
        Neck();
        Torso(Hex(0x8A6A40));
        // Rows of leaves from the bottom up, so that upper rows overlap lower ones like shingles.
        // Row 3 has nine leaves and row 0 has six.
        for (int row = 3; row >= 0; row--)
        {
            for (int i = 0; i < 6 + row; i++)
            {
                // Runs from the left to the right within -1 and 1; six leaves start at -.83 and
                // end at .83. The square below lowers the outer leaves by up to 44, following the
                // slope of the shoulders.
                double part = (i + .5) / (6 + row) * 2 - 1;
                double x = part * shoulder * (.8 + row * .14);
                double y = top + 16 + row * 40 + part * part * 44;
                // Leaves are drawn around their own origin and turned by their place in the row.
                // Taking the colour from row + i gives neighbours different greens.
                At(x, y, -part * 30, 1, 1, () => Part(Smooth(Sharp(0, -16), (26, 12), Sharp(0, 58), (-26, 12)), Hex(greens[(row + i) % 3]),
                    () => Line(Hex(0x4A5A1E), 4, (0, -10), (0, 50)), ink: 4, cast: .4));
            }
        }
        // The square lifts the beads at the ends: the middle one lies at top + 26, the outermost
        // at top - 10. The remainder is compared with 0 because it is -1 for negative odd numbers.
        for (int i = -3; i <= 3; i++) Part(Oval(i * neck * .42, top + 26 - i * i * 4, 12, 12), Hex(i % 2 == 0 ? 0xC8402Eu : 0xE8D0A0u), ink: 4, cast: .3);
    }

    void Bard()
    {
        var pink = Hex(0xD8589A);
        var yellow = Hex(0xF4D050);
        Neck();
        Torso(Hex(0x2F9A9A), () => Buttons(Gold));
        // The puffed sleeves swap their two colours from side to side, for the cloth as well as
        // for the stripes.
        foreach (int side in FarAndNear)
            Part(Scallops(Oval(side * shoulder * .86, top + 84, shoulder * .36, 74, side * -18), 60, 7), side < 0 ? yellow : pink, () =>
            {
                for (int i = -2; i <= 2; i++)
                    Line(side < 0 ? pink : yellow, 13, (side * shoulder * .86 + i * 24, top + 10), (side * shoulder * .9 + i * 30, top + 84),
                        (side * shoulder * .86 + i * 26, top + 170));
            });
        // The ruff comes last and hides the seam between neck, shirt and sleeves.
        Part(Scallops(Smooth((-neck * 2, top - 10), (0, top + 26), (neck * 2, top - 10), (neck * 2.1, top + 26), (0, top + 66), (-neck * 2.1, top + 26)), 28, 14),
            Hex(0xFBF4E4), () =>
        {
            // The pleats spread from .4 to .46 of the neck per step, so they fan out towards the
            // edge.
            for (int i = -4; i <= 4; i++) Line(Hex(0xB8A890), 4, (i * neck * .4, top), (i * neck * .46, top + 50));
        });
    }

    void Neck()
    {
        // Starts at half the height of the chin, well inside the head, so that no gap shows once
        // the skull is drawn over it.
        var shape = Tube((0, chinY * .5, neck), (0, top + 26, neck * 1.08));
        Part(shape, material.Darker(.08));
        // The shadow of the head: its shape shifted down by 24, kept only where it meets the neck.
        Fill(head.Moved(3, 24) & shape, skin.Darker(.4).Fade(.55));
    }

    /// <summary>
    /// The outline goes down the left side and up the right, with sharp corners only at the hem.
    /// Patterns are measured from the same neck, shoulder and top, and so fit every build.
    /// </summary>
    void Torso(Material cloth, Action? pattern = null) => Part(Smooth((-neck * 1.15, top - 6), (-shoulder * .62, top + 16), (-shoulder, top + 54), (-shoulder * 1.14, top + 150),
        Sharp(-shoulder * 1.1, top + 260), Sharp(shoulder * 1.1, top + 260), (shoulder * 1.14, top + 150), (shoulder, top + 54), (shoulder * .62, top + 16),
            (neck * 1.15, top - 6), (0, top + 30)), cloth, pattern);

    void Collar(Material cloth, Action? pattern = null) =>
        Part(Tube((-neck * 1.5, top + 2, 11), (-neck * .9, top + 34, 14), (0, top + 46, 15), (neck * .9, top + 34, 14), (neck * 1.5, top + 2, 11)), cloth, pattern);

    void Ring(Material material, double width) =>
        Part(Tube((-neck * 1.3, top - 4, width), (-neck * .8, top + 26, width), (0, top + 38, width), (neck * .8, top + 26, width), (neck * 1.3, top - 4, width)), material);

    /// <summary>
    /// The side is 1 or -1 and mirrors the plate by multiplying each x. The line near the lower rim
    /// uses the same factors, so it moves along with the plate.
    /// </summary>
    void Pauldron(int side, Material plate, SKColor edge) => Part(Smooth((side * shoulder * .42, top + 6), (side * shoulder * .86, top - 6), (side * shoulder * 1.22, top + 46),
        (side * shoulder * 1.2, top + 92), (side * shoulder * .7, top + 70)), plate, () => Line(edge, 5, (side * shoulder * .6, top + 44),
            (side * shoulder * .9, top + 40), (side * shoulder * 1.18, top + 76)));

    /// <summary>
    /// The opening narrows from 34 on each side to 4, and the cords shorten with it: the first
    /// spans -20 to 22, the third -10 to 12. Each slopes by 8.
    /// </summary>
    void Laces(uint shirt, uint cord)
    {
        Fill(Polygon((-34, top - 10), (34, top - 10), (4, top + 110)), Hex(shirt));
        for (int i = 0; i < 3; i++) Line(Hex(cord), 5, (-20 + i * 5, top + 40 + i * 22), (22 - i * 5, top + 48 + i * 22));
    }

    void Buttons(uint colour)
    {
        for (int i = 0; i < 4; i++) Fill(Oval(0, top + 58 + i * 34, 7), Hex(colour));
    }

    void Knitting(SKColor colour)
    {
        // Nine ribs that lean slightly to the right. They start above the collar and end below its
        // middle, so they cross its whole band as its pattern.
        for (int i = -4; i <= 4; i++) Line(colour.Fade(.7), 3, (i * neck * .3, top + 20), (i * neck * .32 + 4, top + 60));
    }
}
