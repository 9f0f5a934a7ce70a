/*
 * Dresses three fighters on top of Somebody, two in steel and one in bare skin. The materials set
 * in the constructors also steer the base: a Plate brings pauldrons, and without one a Sleeve in
 * the Coat's colour lets the front arm merge with the trunk. The overrides run later, from
 * Somebody.Draw, and read the colours kept in fields.
 */
namespace KestroGames.Content;

/// <summary>White armour, a sun on the chest and a blue cape.</summary>
sealed class PaladinOutfit : Somebody
{
    readonly uint cape;

    public PaladinOutfit(Figure figure, FaceFeatures face, uint cape = 0x3F6FA8) : base(figure, face)
    {
        this.cape = cape;
        Coat = Metal(0xE8E0D0);
        Sleeve = Metal(0xE0D8C8);
        Cuff = Metal(0xF0C860);
        Glove = Metal(0xF0C860);
        Plate = Metal(0xF4DC90);
        Trousers = Metal(0xD0CCC4);
        Shoes = Metal(0xE0D8C8);
        Fold = 0xF0C042;
        Cape = Hex(cape);
        Shoulder = 118;
    }

    protected override void Chest()
    {
        Fill(Polygon((-36, -230), (24, -230), (30, 60), (-42, 60)), Hex(cape));
        for (int ray = 0; ray < 8; ray++)
        {
            double angle = ray * 45;
            // A wedge with its point in the sun's middle at (-6, -80), 60 long and 16 degrees
            // wide. Ray 0 ends near x = 53.4, between y = -88.4 and -71.6. The disc must come last
            // to cover the points where the wedges meet.
            Fill(Polygon((-6, -80), (-6 + 60 * Cos(angle - 8), -80 + 60 * Sin(angle - 8)), (-6 + 60 * Cos(angle + 8), -80 + 60 * Sin(angle + 8))), Gold);
        }
        Fill(Oval(-6, -80, 24), Gold);
    }

    protected override void Over() => Belt(84, 0x8A6A3A);
    protected override void Weapon() => new Weapons(Figure) { Style = ItemStyle.Common[2] }.Mace();
    protected override void Other() => new Weapons(Figure) { Style = ItemStyle.Common[2], Own = new Dice("shield", ("kind", 1, 6)) }.Shield();
}

/// <summary>The battle mage's outfit: blue steel over blue cloth; the free hand throws fire.</summary>
sealed class BattleMageOutfit : Somebody
{
    readonly uint trim;

    public BattleMageOutfit(Figure figure, FaceFeatures face, uint coat = 0x2F62A0, uint trim = 0xE8E0CC) : base(figure, face)
    {
        this.trim = trim;
        Coat = coat;
        Sleeve = coat;
        Cuff = Metal(0x8FB4D8);
        Glove = 0x3A3E5E;
        Plate = Metal(0x8FB4D8);
        Trousers = 0x3A3E5E;
        Shoes = 0x4A3A5E;
        Fold = trim;
        HasSkirt = true;
    }

    protected override void Chest()
    {
        Fill(Smooth(Sharp(-50, -230), Sharp(50, -230), (26, -90), Sharp(30, 80), Sharp(-30, 80), (-26, -90)), Hex(trim));
        Fill(Star(0, -80, 30, 4, .4), Hex(0x3FA0E0));
    }

    protected override void Over() => Belt(82, 0x3A3E5E);
    /// <summary>
    /// Other stays as the base has it, so the free hand shows nothing unless InOtherHand is given.
    /// </summary>
    protected override void Weapon() => new Weapons(Figure) { Style = ItemStyle.Common[2], Own = new Dice("sword", ("kind", 0, 8)) }.Sword();
}

/// <summary>The berserker's outfit: two axes, war paint and hardly anything else.</summary>
sealed class BerserkerOutfit : Somebody
{
    readonly uint paint;

    public BerserkerOutfit(Figure figure, FaceFeatures face, uint paint = 0x2A5AA0) : base(figure, face)
    {
        this.paint = paint;
        // Skin is ready here because the base is initialised first. Giving it to Coat and Sleeve
        // makes their colours equal, which UpperArm requires for its weld.
        Coat = Skin;
        Sleeve = Skin;
        Cuff = Skin;
        Trousers = 0x6A4A34;
        Shoes = 0x6A4A34;
        Fold = 0xF0E2C0;
        Shoulder = 126;
        Belly = 92;
        Hip = 78;
        Arm = 35;
        FistSize = 41;
    }

    protected override void Chest()
    {
        // The second stripe is the first moved down by 34. Both reach 200 to either side, past the
        // trunk's widest point at about 129, so their ends don't show.
        foreach (int stripe in new[] { 0, 34 })
            Fill(Polygon((-200, stripe - 130), (200, stripe - 90), (200, stripe - 74), (-200, stripe - 112)), Hex(paint).Fade(.75));
    }

    protected override void Over()
    {
        Part(Tufts(Tube((-116, -176, 30), (0, -150, 34), (116, -176, 30)), 30, 18, .6), 0x8A6A4A);
        Belt(88, 0x4A2C17, 0xB4BEC6);
    }

    protected override void Weapon() => new Weapons(Figure).Axe();
    protected override void Other() => new Weapons(Figure).Axe();
}
