/*
 * Draws a garment for the upper body, built up from sleeves through body, belt and shoulders to
 * the collar. Draw rolls cut, shoulders and pattern, and the item line decides how those numbers
 * are read. Pattern adds the decoration as part of painting the body, so belt, shoulders and
 * collar lie over it. Sleeves and Shoulders draw one side and its mirror image from the same
 * points.
 */
namespace KestroGames.Content;

/// <summary>What covers the body: plate for warriors, robes for mages, leather for scouts.</summary>
sealed class Clothes(Figure figure) : ItemSketch(figure)
{
    public void Draw(ItemLine line)
    {
        Aura(0, 0, 230);
        var cloth = Hex(Style.Accent);
        int cut = Dice.Below("shape", 3);
        int shoulders = Dice.Below("crest", 4);
        int pattern = Dice.Below("front", 5);
        bool robe = line == ItemLine.Mage, plate = line == ItemLine.Warrior;
        var material = plate ? Metal(Style.Metal) : robe ? cloth : Dice.Below("material", 3) switch { 0 => Dyed(0x9A6236), 1 => Dyed(0x7A5A3E), _ => Hex(Style.Accent) };
        // Robes are longest whatever the cut. For the others, cut 2 also adds 24 units.
        double hem = robe ? 176 : cut == 2 ? 148 : 124;

        // Sleeves precede the body, which covers their inner ends. Plate shows them only with cut
        // 1.
        if (!plate || cut == 1) Sleeves(robe ? cloth : Hex(0xE8DCC0), robe ? 1 : .72);
        // Cut 0 has a narrower hem, 100 instead of 116. Cut 2 draws it up by 22 at 50 to each side
        // and lets it drop by 14 in the middle, which makes three points.
        Part(Smooth(Sharp(-58, -142), (-94, -116), (-96, -40), (-84, 40), Sharp(cut == 0 ? -100 : -116, hem), (cut == 2 ? -50 : 0, hem + (cut == 2 ? -22 : 16)),
            Sharp(cut == 2 ? 0 : 20, hem + 14),
            (cut == 2 ? 50 : 40, hem + (cut == 2 ? -22 : 14)), Sharp(cut == 0 ? 100 : 116, hem), (84, 40), (96, -40), (94, -116), Sharp(58, -142), (0, -96)), material,
                () => Pattern(line, pattern, material.Colour));
        if (!plate || pattern == 3)
        {
            Part(Tube((-90, 52, 15), (0, 64, 16), (90, 52, 15)), Hex(Style.Wrap));
            Part(Slab(5, (-22, 42), (22, 42), (22, 86), (-22, 86)), Metal(Style.Trim));
        }
        // Plate and special pieces always have shoulders. The rest have them only for the first
        // two of four rolls.
        if (plate || shoulders < 2 || IsSpecial) Shoulders(plate || IsSpecial ? Metal(Style.Metal) : robe ? cloth.Lighter(.15) : Hex(0x8A5230), shoulders);
        Part(Tube((-58, -138, 10), (-30, -106, 12), (0, -98, 13), (30, -106, 12), (58, -138, 10)), Metal(Style.Trim));
        if (IsSpecial || pattern == 4) Jewel(0, -40, 22, Style.Gem);
    }

    /// <summary>
    /// The same kind means something different for each line. Kind 4 looks like kind 0 for warriors
    /// and scouts, but Draw adds a jewel to it.
    /// </summary>
    void Pattern(ItemLine line, int kind, SKColor colour)
    {
        var dark = colour.Darker(.45);
        if (line == ItemLine.Warrior)
        {
            Line(dark, 6, (0, -100), (0, 150));
            if (kind is 0 or 4) Line(dark, 6, (-80, 20), (-40, 46), (0, 30), (40, 46), (80, 20));
            if (kind == 1) for (int i = 0; i < 4; i++) Line(dark, 6, (-110, -30 + i * 40), (0, -12 + i * 40), (110, -30 + i * 40));
            if (kind == 2) Fill(Polygon((-30, -130), (30, -130), (36, 200), (-36, 200)), Hex(Style.Accent));
            if (kind == 2) Fill(Star(0, -10, 26), Hex(Style.Trim));
            // Forty small hooks in 5 rows of 8: the remainder gives the column and the quotient
            // the row. For i = 13 that is column 5, row 1, starting at (40, -76).
            if (kind == 3) for (int i = 0; i < 40; i++) Line(dark, 4, (-100 + i % 8 * 28, -110 + i / 8 * 34), (-88 + i % 8 * 28, -98 + i / 8 * 34),
                (-76 + i % 8 * 28, -110 + i / 8 * 34));
            Fill(Tube((-110, 100, 10), (0, 112, 10), (110, 100, 10)), Hex(Style.Trim));
            return;
        }
        if (line == ItemLine.Mage)
        {
            Fill(Polygon((-26, -130), (26, -130), (kind == 1 ? 16 : 44, 220), (kind == 1 ? -16 : -44, 220)), colour.Lighter(.25));
            // Even kinds put the stars left and right by turns, at -62 and 62. Odd kinds line them
            // up in the centre.
            for (int i = 0; i < 6; i++) Fill(Star(kind % 2 == 0 ? (i % 2 * 2 - 1) * 62 : 0, -60 + i * 40, 13, kind == 2 ? 4 : 5), Hex(Style.Trim));
            Fill(Tube((-130, 158, 9), (0, 176, 9), (130, 158, 9)), Hex(Style.Trim));
            return;
        }
        Line(dark, 7, (0, -96), (0, 160));
        // Kind 1 skips the laces, since a broad sash crosses the chest instead. Kind 2 keeps one
        // slant and the others get crosses.
        for (int i = 0; i < 4 && kind != 1; i++)
        {
            Line(Hex(0xE8D0A0), 7, (-22, -60 + i * 30), (22, -46 + i * 30));
            if (kind != 2) Line(Hex(0xE8D0A0), 7, (22, -60 + i * 30), (-22, -46 + i * 30));
        }
        if (kind == 1) Line(Hex(Style.Wrap), 24, (-110, -110), (0, 0), (110, 110));
        if (kind == 3) foreach (int side in FarAndNear) Fill(Slab(6, (side * 34, 90), (side * 78, 90), (side * 78, 134), (side * 34, 134)), dark);
    }

    /// <summary>
    /// The length scales the reach as well as the drop: 1 puts the cuff's outer corner at (180,
    /// 84), while .72 puts it at about (158, 60).
    /// </summary>
    void Sleeves(SKColor cloth, double length)
    {
        foreach (int side in FarAndNear)
            Part(Smooth((side * 70, -120), (side * 120, -80), (side * (100 + 76 * length), 40 * length), Sharp(side * (100 + 80 * length), 84 * length),
                Sharp(side * (80 + 28 * length), 98 * length), (side * 80, 0)), cloth,
                () => Fill(Tube((side * 90, 80 * length, 14), (side * 200, 64 * length, 14)), Hex(Style.Trim)));
    }

    void Shoulders(Material material, int kind)
    {
        foreach (int side in FarAndNear)
        {
            // Counts down, so the lowest plate is painted first and each higher one overlaps it.
            // Kind 3 has three plates, the others two.
            for (int i = kind == 3 ? 2 : 1; i >= 0; i--)
                Part(Smooth((side * 52, -134 + i * 26), (side * 104, -152 + i * 32), (side * 164, -100 + i * 40), Sharp(side * 166, -52 + i * 40),
                    (side * 104, -70 + i * 30)), material);
            if (kind == 1 || IsSpecial) Part(Smooth(Sharp(side * 110, -140), Sharp(side * 176, -196), Sharp(side * 150, -112)), Metal(Style.Trim));
            if (kind == 2) Part(Oval(side * 112, -110, 17), Metal(Style.Trim));
        }
    }
}
