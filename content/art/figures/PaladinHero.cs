/*
 * Draws an armoured hero with a winged helmet, shield and mace before a burst of light. Draw runs
 * from the cape to the arms, and later parts overlap earlier ones. The body's pieces are therefore
 * split by depth rather than anatomy: the far arm is drawn in Legs, the far shoulder plate in Head
 * and the near one at the very end of Arms.
 */
namespace KestroGames.Content;

sealed class PaladinHero : Hero
{
    readonly ItemStyle gear;
    readonly Material gold;
    readonly SKColor white, blue, skin;
    readonly uint shine;

    public PaladinHero(Figure figure) : base(figure)
    {
        // Only Wrap is read from this style, for the belt. The shield and mace in Arms build their
        // own styles, so a change here does not recolour them.
        gear = new ItemStyle(0xF2D888, 0xFFF4D0, 0xF4ECD8, 0x7A5A2C, 0x48B0E8);
        gold = Metal(0xF0C860);
        white = Hex(0xF4EEE0);
        blue = Hex(0x3E78B8);
        skin = Hex(0xF6BC94);
        shine = 0xFFF6DCu;
    }

    public override void Draw()
    {
        Cape();
        Legs();
        Armour();
        Duster();
        Head();
        Arms();
    }

    void Cape()
    {
        Under(() =>
        {
            Glow(0, -430, 380, Hex(0xFFE890).Fade(.55));
            for (int i = 0; i < 14; i++)
            {
                // Angles are in degrees. Fourteen rays are about 25.7 apart, starting at 6; the
                // 14.0 keeps the division from truncating to whole degrees.
                double pink = i * 360 / 14.0 + 6;
                // A ray is a triangle, 8 degrees wide at radius 120, with its tip at 330 for even
                // i and 390 for odd. The count must stay even for long and short rays to alternate
                // right round the circle.
                Fill(Polygon((120 * Cos(pink - 4), -430 + 120 * Sin(pink - 4)),
                    ((330 + i % 2 * 60) * Cos(pink), -430 + (330 + i % 2 * 60) * Sin(pink)), (120 * Cos(pink + 4), -430 + 120 * Sin(pink + 4))),
                    Hex(0xFFF4B8).Fade(.4));
            }
        });
        Part(Smooth((-110, -380), (110, -384), (176, -310), (206, -170), Sharp(270, -50), (200, -64), Sharp(150, -16), (50, -44), (-40, -40),
            Sharp(-120, -16), (-140, -180)), white.Darker(.06), () => Folds(Hex(0xD8C8A8), 8, (130, -330, 170, -200, 216, -70),
            (80, -300, 110, -180, 130, -40)));
    }

    void Legs()
    {
        Limb(Hex(0x8A7A5A), 50, 46, 42, 56, -170, 74, -110, 78, -50);
        Limb(Hex(0x8A7A5A), 52, 48, 44, -54, -170, -84, -110, -90, -46);
        foreach (int side in FarAndNear)
        {
            // The knee plate and star reuse x, which lies close to the limb's end at 78 or -90, so
            // a moved leg needs a new x here too. The side with the positive x gets smaller boots
            // (.86) and is treated as farther away.
            double x = side > 0 ? 84 : -96;
            Boots(x, side > 0 ? -6 : 4, 48, side, gold, shine, side > 0 ? .86 : 1);
            Part(Oval(x, -108, 36, 31), gold, () => Fill(Star(x, -108, 18, 8, .5), Hex(shine)));
        }
        // This is the far arm. It is drawn here so that the breastplate, which comes next, covers
        // its shoulder end at (138, -348).
        Limb(Hex(0xB8A070), 48, 46, 42, 138, -348, 206, -290, 200, -220);
    }

    void Armour()
    {
        Part(Smooth((-70, -406), (70, -406), (146, -370), (148, -270), (116, -176), (0, -154), (-116, -176), (-150, -270), (-148, -370)), gold, () =>
        {
            Line(Hex(0x9A7020), 7, (-130, -290), (-70, -250), (0, -264), (70, -250), (130, -290));
            foreach (int i in new[] { 0, 1 })
                Line(Hex(0x9A7020).Fade(.8), 6, (-126, -226 + i * 28), (0, -206 + i * 28), (126, -226 + i * 28));
            // Twelve strokes, 30 degrees apart, reach from radius 26 to 46 around (0, -316). The
            // disc that follows has radius 20, which leaves a gap of 6 before the strokes begin.
            for (int i = 0; i < 12; i++)
            {
                double pink = i * 30;
                Line(Hex(shine), 7, (26 * Cos(pink), -316 + 26 * Sin(pink)), (46 * Cos(pink), -316 + 46 * Sin(pink)));
            }
            Fill(Oval(0, -316, 20), Hex(shine));
        }, thickness: 220);
        Part(Smooth(Sharp(-56, -172), Sharp(56, -172), Sharp(72, -66), (4, -44), Sharp(-70, -66)), white, () =>
        {
            Fill(Star(0, -112, 28, 8, .5), Hex(0xE0A830));
            Line(blue, 8, (-72, -76), (0, -56), (74, -76));
        });
        // Multiplying x by side mirrors the hip plates about the centre line. The belt is drawn
        // after them and the white cloth, hiding their upper edges near y -175.
        foreach (int side in FarAndNear)
            Part(Slab(12, (side * 50, -178), (side * 118, -180), (side * 132, -104), (side * 66, -96)), gold,
                () => Line(Hex(shine), 9, (side * 56, -104), (side * 140, -112)));
        Belt(122, -182, 16, 18, gear.Wrap, 0xFFF4D0, 34);
    }

    void Duster()
    {
        At(-98, -150, 10, 1, 1, () =>
        {
            Part(Tube((0, -30, 7), (0, 20, 7)), Hex(0x8A5A34), ink: 4);
            Part(Tufts(Oval(0, 52, 24, 38), 16, 14, .3), Hex(0xF08AA8), () =>
            {
                // Only the x of the stroke ends comes from Dice.Swing. The larger argument at the
                // bottom (18 against 12) lets the strokes spread as they go down.
                for (int i = 0; i < 6; i++)
                    Line(Hex(0xB85070), 4, (Dice.Swing(12), 26), (Dice.Swing(18), 70));
            });
        });
    }

    void Head()
    {
        Part(Tube((0, -396, 40), (-2, -420, 40)), skin);
        Collar(-78, 74, -396, 22, 18, gold);
        Pauldron(140, -372, 74, 1, gold, shine);
        Face(new FaceFeatures { Race = Race.Dwarf, IsWoman = true, Hair = 2, HairColour = 4, Mouth = 2, Eyes = 3, Nose = 3, Mark = 1, Ears = 1 }, -6, -486,
            .94, -3, new(.1, 2, .2, .6, -.25, -.05), () =>
        {
            // Positions in this callback are relative to the face, so the helmet follows when the
            // head moves. The feathers are drawn from the highest, with its tip at y -198, to the
            // lowest at -130; the gold helmet then covers their roots and the jewel goes on top.
            foreach (int side in FarAndNear)
                for (int i = 2; i >= 0; i--)
                    Part(Smooth((side * 88, -50 - i * 10), (side * (124 + i * 10), -84 - i * 22), Sharp(side * (168 + i * 4), -130 - i * 34),
                        (side * (126), -66 - i * 16)), Hex(0xFFF8EC), () => Line(Hex(0xC8B890), 4, (side * 92, -54 - i * 10),
                        (side * (130 + i * 6), -90 - i * 24)));
            Part(Smooth(Sharp(-108, -26), (-104, -84), (-60, -126), (0, -140), (60, -126), (104, -84), Sharp(108, -26), (60, -64), Sharp(0, -34),
                (-60, -64)), gold, () => Line(Hex(shine), 9, (-104, -40), (-56, -74), (0, -48), (56, -74), (104, -40)));
            Jewel(0, -86, 16, 0x48B0E8);
        });
    }

    void Arms()
    {
        // Shield and sparkle share one group, so the sparkle stays at the same spot on the shield
        // if it is moved or tilted.
        At(182, -196, 6, 1, 1, () =>
        {
            Hold(0, 0, 0, 1.06, new ItemStyle(0xF2D888, 0xFFF4D0, 0x3E78B8, 0x7A5A2C, 0x48B0E8), w => w.Shield(), ("kind", 4, 6), ("field", 1, 4),
                ("emblem", 1, Emblems.Count));
            Sparkle(-66, -104, 34);
        });
        At(-214, -262, -24, 1, 1, () => Hold(0, 0, 0, 1.42, new ItemStyle(0xF0CE70, 0xFFF4D0, 0xF4ECD8, 0x7A5A2C, 0x48B0E8), w => w.Mace(),
            ("shape", 2, Weapons.Maces)));
        // The arm follows the mace so that the gauntlet closes over the handle. The shoulder plate
        // comes last and hides the open end of the limb at (-140, -348).
        Limb(Hex(0xB8A070), 48, 46, 42, -140, -348, -206, -320, -212, -270);
        Cuff(-212, -278, 36, 0, gold, shine);
        Fist(-216, -254, 40, -14, gold);
        Pauldron(-142, -372, 78, -1, gold, shine);
    }
}
