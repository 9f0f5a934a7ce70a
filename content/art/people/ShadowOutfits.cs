/*
 * Dresses three kinds of person by filling in the measures and drawing hooks of Somebody. The
 * constructors overwrite the base's defaults and keep in fields the colours that are needed again,
 * since the overrides run only when Somebody.Draw calls them. Chest and Over draw in the space of
 * the body, Weapon and Other in that of the hand, and Hat in that of the head, on top of the
 * finished face. Later shapes cover earlier ones, so the order of calls matters.
 */
namespace KestroGames.Content;

/// <summary>The assassin's outfit: a hood and two short blades.</summary>
sealed class AssassinOutfit : Somebody
{
    readonly uint coat, trim;

    public AssassinOutfit(Figure figure, FaceFeatures face, uint coat = 0x4A4258, uint trim = 0xC8402E) : base(figure, face)
    {
        this.coat = coat;
        this.trim = trim;
        Coat = coat;
        Cuff = 0x2E2836;
        Trousers = 0x38323E;
        Shoes = 0x2E2430;
        Fold = 0x6A5A78;
        HasSkirt = true;
        Shoulder = 94;
        Belly = 68;
        Hip = 64;
    }

    protected override void Chest()
    {
        // The sign of side mirrors one band that runs from a shoulder to the opposite hip, so the
        // two cross on the chest. Different lightening, .2 against .12, keeps them apart there.
        foreach (int side in NearAndFar)
            Fill(Smooth(Sharp(side * 110, -230), Sharp(side * 50, -230), (side * -30, -90), Sharp(side * -110, 30), Sharp(side * -60, 50), (side * 30, -90)),
                Hex(coat).Lighter(side < 0 ? .2 : .12));
    }

    protected override void Over() => Belt(72, 0x2E2430, 0xB4BEC6);

    /// <summary>A cloth before nose and mouth.</summary>
    protected override void Hat() => Part(Smooth((-80, 34), (-10, 20), (78, 34), (74, 84), Sharp(-8, 134), (-76, 86)), trim,
        () => Line(Hex(trim).Darker(.4), 5, (-60, 60), (0, 74), (60, 58)));

    protected override void Weapon() => Dagger();
    protected override void Other() => Dagger();

    /// <summary>
    /// Shrinks the sword to 80% by 74% about the origin, where its grip lies, so the grip stays in
    /// the fist.
    /// </summary>
    void Dagger() => At(0, 0, 0, .8, .74, new Weapons(Figure) { Style = ItemStyle.Common[3], Own = new Dice("dagger", ("kind", 0, 8)) }.Sword);
}

/// <summary>The demon hunter's outfit: a long coat, a wide hat and a crossbow.</summary>
sealed class DemonHunterOutfit : Somebody
{
    readonly uint coat, trim;

    public DemonHunterOutfit(Figure figure, FaceFeatures face, uint coat = 0x6A3A30, uint trim = 0xD9A43A) : base(figure, face)
    {
        this.coat = coat;
        this.trim = trim;
        Coat = coat;
        Cuff = 0x3A2A2E;
        Glove = 0x3A2A2E;
        Shoes = 0x2E2430;
        HasRobe = true;
        Shoulder = 98;
        Belly = 76;
        Hip = 62;
    }

    protected override void Chest()
    {
        Fill(Smooth(Sharp(-24, -230), Sharp(24, -230), Sharp(40, 160), Sharp(-40, 160)), Parchment);
        // The lines trace the panel's edges and must follow it: at y = -200 the panel's edge is
        // about 25 from the middle, and the line runs at 26.
        foreach (int side in NearAndFar) Line(Hex(coat).Darker(.5), 7, (side * 26, -200), (side * 34, 0), (side * 44, 150));
    }

    protected override void Over() => Belt(80, 0x2E2430, trim, -20);

    protected override void Hat() => At(0, -88, -3, 1.06, 1, () =>
    {
        // The band is far wider than the crown, whose outline has to trim it. The brim comes
        // second and covers the crown's lower edge.
        Part(Slab(20, (-78, -86), (74, -92), (88, 4), (-86, 8)), 0x4A342E, () => Fill(Polygon((-200, -26), (200, -30), (200, -8), (-200, -4)), Hex(trim)));
        Part(Smooth(Sharp(-178, 2), (-90, -6), (0, 4), (90, -10), Sharp(180, -8), (90, 34), (-90, 38)), Hex(0x4A342E).Darker(.1));
    });

    protected override void Weapon() => new Weapons(Figure).Crossbow();
}

/// <summary>The necromancer's outfit: a hood of bone and a glowing staff.</summary>
sealed class NecromancerOutfit : Somebody
{
    readonly uint coat, gem;

    public NecromancerOutfit(Figure figure, FaceFeatures face, uint coat = 0x3E5A50, uint gem = 0x80F060) : base(figure, face)
    {
        this.coat = coat;
        this.gem = gem;
        Coat = coat;
        Cuff = Hex(coat).Darker(.3);
        Shoes = 0x2A3430;
        HasRobe = true;
        Shoulder = 98;
        Belly = 88;
    }

    protected override void Chest()
    {
        Fill(Smooth(Sharp(-30, -230), Sharp(30, -230), Sharp(54, 160), Sharp(-54, 160)), Hex(0x2A3430));
        for (int rib = 0; rib < 4; rib++) Line(Hex(0xF0E2C0), 10, (-34, -120 + rib * 30), (0, -108 + rib * 30), (34, -120 + rib * 30));
    }

    protected override void Over()
    {
        Part(Tube((-88, -30, 15), (0, -16, 17), (88, -30, 15)), 0x2A2430);
        Part(Smooth((0, -44), (28, -30), (26, -4), (12, 10), (-12, 10), (-26, -4), (-28, -30)), 0xF0E2C0, () =>
        {
            foreach (int side in NearAndFar) Fill(Oval(side * 10, -18, 7, 8), Tone.Ink);
        });
    }

    /// <summary>
    /// One closed outline runs down the outer right edge, back up the inner edge to (0, -92), and
    /// mirrored on the left. The front must stay open, as the face is already drawn beneath.
    /// </summary>
    protected override void Hat() => Part(Smooth((0, -178), (100, -134), (132, -20), (118, 70), Sharp(84, 116), (92, 10), (60, -72), (0, -92), (-60, -72), (-92, 10),
        Sharp(-84, 116), (-118, 70),
        (-132, -20), (-100, -134)), Hex(coat).Darker(.12));

    protected override void Weapon() => new Weapons(Figure) { Style = new ItemStyle(0xB4BEC6, 0xD0C8A0, coat, 0x4A4A3A, gem) }.Staff();
}
