/*
 * Dresses a Somebody as warrior, mage or scout. Each constructor passes figure and face to the
 * base class, keeps the colours its own drawing needs later, and sets the base's colours and
 * measures. The overrides then add what sets the outfit apart: chest, belt, hat, things behind the
 * body and things in the hands. Heights are negative upward, and within a method later shapes
 * cover earlier ones.
 */
namespace KestroGames.Content;

/// <summary>The warrior's outfit: steel over cloth, with sword and shield.</summary>
sealed class WarriorOutfit : Somebody
{
    readonly uint coat, trim;

    public WarriorOutfit(Figure figure, FaceFeatures face, uint coat = 0x2F7F79, uint trim = 0xF0C042) : base(figure, face)
    {
        this.coat = coat;
        this.trim = trim;
        Coat = coat;
        Sleeve = Metal(0xB4C0CC);
        Cuff = Metal(0xA4B0BE);
        Glove = Metal(0xB4C0CC);
        Plate = Metal(0xC4CED8);
        HasSkirt = true;
    }

    protected override void Chest()
    {
        // Far wider than the body, so the band meets both edges whatever the figure's width.
        Fill(Polygon((-200, 44), (200, 44), (200, 60), (-200, 60)), Hex(trim));
        Fill(Smooth(Sharp(-40, -230), Sharp(40, -230), (30, -170), (0, -140), (-34, -170)), Hex(0xE8D3A0));
        Fill(Star(-6, -76, 36, 5, .5), Hex(trim));
    }

    protected override void Over() => Belt(82);
    /// <summary>
    /// Own gets a Dice made from fixed text instead of the figure's, so the sword does not change
    /// with the figure's name.
    /// </summary>
    protected override void Weapon() => new Weapons(Figure) { Own = new Dice("sword", ("shape", 0, Weapons.Swords), ("guard", 1, 5), ("pommel", 1, 3)) }.Sword();
    /// <summary>
    /// The shield takes the coat's colour as its accent. "with" makes a copy, so the shared common
    /// style stays as it is.
    /// </summary>
    protected override void Other() => new Weapons(Figure)
    {
        Own = new Dice("shield", ("kind", 1, 6), ("field", 0, 4), ("emblem", 0, Emblems.Count)),
        Style = ItemStyle.Common[0] with { Accent = coat }
    }.Shield();
}

/// <summary>The mage's outfit: a starry robe and a hat that arrives first.</summary>
sealed class MageOutfit : Somebody
{
    readonly uint coat, trim, gem;

    /// <summary>
    /// The gem colours only the staff. A caller that passes just coat and trim, as Garrison does,
    /// gets the default gem.
    /// </summary>
    public MageOutfit(Figure figure, FaceFeatures face, uint coat = 0x5A4AA0, uint trim = 0xF0C042, uint gem = 0xE060F0) : base(figure, face)
    {
        this.coat = coat;
        this.trim = trim;
        this.gem = gem;
        Coat = coat;
        Fold = trim;
        Shoes = 0x4A2C50;
        HasRobe = true;
        Shoulder = 96;
        Belly = 92;
    }

    protected override void Chest()
    {
        Fill(Smooth(Sharp(-34, -230), Sharp(34, -230), Sharp(64, 160), Sharp(-64, 160)), Hex(coat).Lighter(.22));
        // Each star takes three rolls in the order x, y, size; another order or count scatters
        // them differently.
        for (int i = 0; i < 12; i++) Fill(Star(Dice.Swing(110), Dice.Between(-150, 130), Dice.Between(9, 17)), Hex(trim).Fade(.9));
        // Comes after the stars, which reach down to 130, so that the band covers those at the
        // hem.
        Fill(Polygon((-300, 128), (300, 128), (300, 146), (-300, 146)), Hex(trim));
    }

    /// <summary>
    /// The first number is on the scale of Belly, here 92; change the two together.
    /// </summary>
    protected override void Over() => Belt(88, 0x3A2448, trim, -30);
    protected override void Hat() => WizardHat(Hex(coat), trim);
    protected override void Weapon() => new Weapons(Figure) { Style = new ItemStyle(0xB4BEC6, trim, coat, 0x6E4526, gem) }.Staff();
}

/// <summary>The scout's outfit: leather, feathers and a long bow.</summary>
sealed class ScoutOutfit : Somebody
{
    readonly uint coat, trim;

    public ScoutOutfit(Figure figure, FaceFeatures face, uint coat = 0x5F8F3A, uint trim = 0xE8C46A) : base(figure, face)
    {
        this.coat = coat;
        this.trim = trim;
        Coat = coat;
        Sleeve = 0xEAD9B0;
        Cuff = 0x8A5230;
        Trousers = 0x6A5238;
        Shoes = 0x7A4A28;
        HasSkirt = true;
        Shoulder = 98;
        Belly = 74;
        Hip = 68;
    }

    protected override void Chest()
    {
        // Two mirrored halves of a jerkin. Their inner edges stay 20 to 30 from the middle and
        // leave a gap that the lacing below crosses.
        foreach (int side in NearAndFar) Fill(Smooth(Sharp(side * 20, -230), (side * 30, -100), Sharp(side * 24, 60), Sharp(side * 200, 60), Sharp(side * 200, -230)),
            Hex(0x8A5A34));
        // Four crosses, each 18 high and 36 below the last: the first spans -150 to -132, the
        // fourth -42 to -24.
        for (int i = 0; i < 4; i++)
        {
            Line(Hex(0xF0E2C0), 6, (-26, -150 + i * 36), (22, -132 + i * 36));
            Line(Hex(0xF0E2C0), 6, (22, -150 + i * 36), (-26, -132 + i * 36));
        }
        Fill(Polygon((-200, 50), (200, 50), (200, 62), (-200, 62)), Hex(trim));
    }

    /// <summary>
    /// A quiver tilted by 26 degrees. The arrows come first, because the quiver's front, whose rim
    /// is at -84, has to hide the shafts' lower ends at -60.
    /// </summary>
    protected override void Behind() => At(62, -150, 26, 1, 1, () =>
    {
        for (int i = 0; i < 4; i++)
        {
            Part(Tube((-22 + i * 15, -60, 4), (-26 + i * 17, -128, 4)), 0xD8B070, ink: 4, cast: .2);
            Part(Smooth(Sharp(-34 + i * 17, -116), Sharp(-38 + i * 17, -160), Sharp(-26 + i * 17, -170), Sharp(-14 + i * 17, -160), Sharp(-18 + i * 17, -116)),
                i % 2 == 0 ? 0xC8452Eu : 0xF0E2C0u, ink: 4, cast: .2);
        }
        Part(Slab(9, (-40, -84), (40, -84), (30, 90), (-30, 90)), 0x8A5230, () => Fill(Polygon((-60, -60), (60, -60), (60, -42), (-60, -42)), Hex(trim)));
    });

    protected override void Over() => Belt(76);
    protected override void Hat() => FeatherCap(Hex(coat), 0xD8402E);

    /// <summary>Drawn when the pose aims; then an arrow lies on the string.</summary>
    protected override void Other()
    {
        // Pose is a record, so this compares values: a pose halfway between Aim and another shows
        // the bow at rest.
        bool drawn = Pose == Pose.Aim;
        // The string's middle lies at x = pull. Bend moves the limbs' tips back, from 54 to 76
        // when drawn, and the next knots by .6 of that, from 26 to 39.2.
        double pull = drawn ? 310 : 60, bend = drawn ? 22 : 0;
        if (drawn)
        {
            // The arrow is drawn before string and bow, so the wood passes over its shaft. Its
            // tail and feathers are measured from pull and follow the string.
            Part(Tube((-120, 0, 6), (pull, 0, 6)), 0xC89A5A, ink: 4.5, cast: .2);
            Part(Smooth(Sharp(-110, -19), Sharp(-172, 0), Sharp(-110, 19), (-122, 0)), Metal(0xC4D2E0), ink: 4.5, cast: .2);
            foreach (int side in NearAndFar) Part(Smooth(Sharp(pull - 74, side * 4), Sharp(pull - 52, side * 25), Sharp(pull - 4, side * 25), Sharp(pull - 22, side * 4)),
                0xD8402E, ink: 4.5, cast: .2);
        }
        Thread(Hex(0xF4ECD8), (46, -212), (pull, 0), (46, 212));
        Part(Tube((54 + bend, -220, 5), (26 + bend * .6, -192, 12), (-34, -96, 16), (-26, 0, 18), (-34, 96, 16), (26 + bend * .6, 192, 12), (54 + bend, 220, 5)), 0x9A5A2E, () =>
        {
            foreach (int side in NearAndFar)
                for (int i = 0; i < 3; i++) Line(Gold, 8, (-70, side * (80 + i * 17)), (30, side * (72 + i * 17)));
        }, thickness: 34);
        // The grip comes last and covers the middle of the bow.
        Part(Tube((-28, -32, 19), (-26, 0, 20), (-28, 32, 19)), Tone.Wood);
    }
}
