/*
 * Dresses a druid and a bard through the settings and hooks of Somebody. Loops place leaves,
 * stripes, frets and strings by index, and the order of painting decides what covers what. The
 * druid overrides neither Weapon nor Other, so those hands stay empty unless the caller passes
 * something to hold. The bard's instrument is drawn by Weapon, in the space of the hand.
 */
namespace KestroGames.Content;

/// <summary>The druid's outfit: leaves, antlers and claws.</summary>
sealed class DruidOutfit : Somebody
{
    static readonly uint[] Leaves = [0x9AAA4A, 0x6A7A30, 0x84943E];

    public DruidOutfit(Figure figure, FaceFeatures face, uint coat = 0x7A8A3A) : base(figure, face)
    {
        Coat = coat;
        Cuff = 0x8A6240;
        Shoes = 0x6A4A34;
        HasRobe = true;
        Shoulder = 104;
        Belly = 96;
    }

    protected override void Chest()
    {
        for (int row = 0; row < 8; row++)
            for (int i = -5; i <= 5; i++)
            {
                // Odd rows shift by 23, half the spacing of 46. Rows lie 44 apart and leaves are
                // 62 long, so a row covers the last 18 of the one above.
                double x = i * 46 + row % 2 * 23, y = -230 + row * 44;
                // The 6 keeps the index from going negative: i = -5 in row 0 gives 1. The 3 is the
                // length of Leaves and must change with it.
                Fill(Smooth(Sharp(x, y), (x + 20, y + 30), Sharp(x, y + 62), (x - 20, y + 30)), Hex(Leaves[(i + row + 6) % 3]));
            }
    }

    protected override void Over() => Belt(92, 0x6A4A34, 0xC8A060, -26);

    protected override void Hat()
    {
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 60, -98, 16), (side * 104, -150, 14), (side * 112, -214, 10), (side * 96, -250, 2)), 0xC8A878);
            Part(Tube((side * 104, -160, 11), (side * 150, -190, 9), (side * 164, -224, 2)), 0xC8A878);
        }
        // Follows the antlers to cover their roots. The small leaves drop by 3 a step from the
        // middle, along the curve of the wreath.
        Part(Tube((-96, -78, 13), (0, -104, 14), (96, -78, 13)), Tone.Leaf, () =>
        {
            for (int i = -4; i <= 4; i++) Fill(Oval(i * 22, -92 + Math.Abs(i) * 3, 8, 5, i * 20), Hex(0xA8C45A));
        });
    }
}

/// <summary>The bard's outfit: stripes, a cape and a hat.</summary>
sealed class BardOutfit : Somebody
{
    readonly uint trim;

    public BardOutfit(Figure figure, FaceFeatures face, uint coat = 0x9A3B6A, uint trim = 0xF0C042) : base(figure, face)
    {
        this.trim = trim;
        Coat = coat;
        Sleeve = 0xF0E2C0;
        Cuff = coat;
        Trousers = 0x3F7FA8;
        Shoes = 0x7A4A28;
        Cape = Hex(0x2F6F8F);
        HasSkirt = true;
        Shoulder = 98;
        Belly = 80;
        Arm = 31;
    }

    protected override void Chest()
    {
        for (int i = -4; i <= 4; i++) Fill(Polygon((i * 44 - 10, -230), (i * 44 + 10, -230), (i * 44 + 10, 90), (i * 44 - 10, 90)), Hex(trim).Fade(.85));
        Buttons(0xFFF0C0);
    }

    protected override void Over() => Belt(82, 0x5A2A4A);
    protected override void Hat() => FeatherCap(Hex(0x2F6F8F), 0xF0E2C0);

    /// <summary>
    /// Built upright and turned by -62 degrees about the grip. The body covers the lower end of the
    /// neck, and the strings come last to cross both.
    /// </summary>
    protected override void Weapon() => At(0, 0, -62, 1, 1, () =>
    {
        Part(Slab(5, (-15, -230), (15, -230), (13, -60), (-13, -60)), Tone.Wood, () =>
        {
            for (int fret = 0; fret < 6; fret++) Line(Gold, 4, (-16, -210 + fret * 26), (16, -210 + fret * 26));
        });
        Part(Smooth(Sharp(-24, -228), Sharp(-36, -292), Sharp(22, -300), Sharp(22, -228)), 0x8A5230);
        // The pegs alternate between x = -42 and 32 while they step down by 16.
        for (int i = 0; i < 3; i++) Part(Oval(-42 + i % 2 * 74, -276 + i * 16, 9), Metal(Gold), ink: 4, cast: .3);
        Part(Smooth((0, -84), (62, -44), (84, 30), (50, 92), (0, 106), (-50, 92), (-84, 30), (-62, -44)), 0xD8904A, () =>
        {
            Fill(Oval(0, 14, 30), Hex(0x3A2018));
            Stroke(Oval(0, 14, 36), 5, Gold);
            Fill(Slab(3, (-34, 68), (34, 68), (34, 80), (-34, 80)), Hex(0x5A3018));
        });
        for (int i = -1; i <= 1; i++) Line(Hex(0xFFF6DC), 3, (i * 8, -226), (i * 9, 74));
    });
}
