/*
 * Dresses a Somebody as a prince or a damsel, depending on one flag. The constructor picks face,
 * colours and build, and the overrides add buttons, sash or belt, and a crown.
 */
namespace KestroGames.Content;

/// <summary>A prince, or a damsel who got herself into distress and would rather stay there.</summary>
sealed class Noble : Somebody
{
    readonly bool isWoman;

    public Noble(Figure figure, bool isWoman) : base(figure, isWoman
        ? new() { Race = Race.Human, IsWoman = true, Skin = 0, Hair = 3, HairColour = 2, Eyes = 2, Nose = 2, Iris = 3, Mouth = 2 }
        : new() { Race = Race.Human, Skin = 0, Hair = 2, HairColour = 1, Brows = 1, Eyes = 2, Nose = 3, Iris = 1, Mouth = 4 })
    {
        // The base constructor has already run by now, and the overrides read this field, so they
        // would see false if they were called from there.
        this.isWoman = isWoman;
        (Coat, Sleeve, Trousers, Shoes) = isWoman ? (0xE0709Au, 0xF8E8F0u, 0xE0709Au, 0xF0C042u) : (0x3F6FB8u, 0xF4ECDCu, 0xF0E8DCu, 0x6A3E24u);
        (HasRobe, Shoulder, Belly, Hip, Arm) = isWoman ? (true, 86, 70, 70, 24) : (false, 112, 78, 72, 29);
        if (!isWoman) Cape = Hex(0xB8302C);
    }

    protected override void Chest()
    {
        // The buttons sit 42 apart, from -150 down to -24; the damsel's sash is painted later and
        // covers most of the last.
        for (int button = 0; button < 4; button++) Fill(Oval(-14, -150 + button * 42, 9), Hex(0xF4CC50));
        if (isWoman) Fill(Polygon((-200, -30), (200, -30), (200, -12), (-200, -12)), Hex(0xF4CC50));
    }

    protected override void Over()
    {
        if (!isWoman) Belt(76);
    }

    /// <summary>
    /// Both wear the same crown, and just the jewel's colour tells them apart.
    /// </summary>
    protected override void Hat() =>
        Part(Smooth(Sharp(-66, -84), Sharp(-82, -160), (-44, -130), Sharp(-24, -176), (-2, -134), Sharp(24, -176), (44, -130), Sharp(82, -158), Sharp(66, -82)),
            Metal(Gold), () => Fill(Oval(0, -108, 11), Hex(isWoman ? 0x60D0F0u : 0xE04050u)));
}
