/*
 * Paints, from back to front, a checked coat pitched as a tent and, separately, a drinking figure
 * in one of four outfits. Draw and Reveller are the entry points: Draw calls the helpers for
 * sleeves, plaid and doorway, while Reveller hands Tankard to the outfit as the thing in its hand.
 * Later parts cover the ends of earlier ones, so the order of calls in Draw matters.
 */
namespace KestroGames.Content;

/// <summary>The giant's overcoat on a pole, with its sleeves propped up as awnings and its hem on y = 0; and those who feast in it.</summary>
sealed class CoatTent(Figure figure) : Caricature(figure)
{
    static readonly SKColor Cloth = Hex(0x3F68A8), Lining = Hex(0xC8483A);

    public void Draw()
    {
        Part(Tube((0, -600, 12), (0, -750, 9)), Timber);
        Part(Smooth(Sharp(6, -750), (70, -756), Sharp(140, -724), (70, -706), Sharp(6, -696)), Gold);
        // Sleeves go before the coat, because their inner ends at x = 150, y = -550 lie within its
        // outline and the cloth has to cover them.
        foreach (int side in FarAndNear) Sleeve(side);
        var coat = Smooth(Sharp(-90, -640), Sharp(90, -640), (196, -570), (230, -330), Sharp(370, 0), (0, 10), Sharp(-370, 0), (-230, -330), (-196, -570));
        Part(coat, Cloth, () => Check(coat));
        Entrance();
        foreach (int side in FarAndNear)
            Part(Polygon((0, -460), (side * 124, -540), (side * 104, -572), (side * 160, -600), (side * 110, -690), (side * 50, -640)), Cloth.Lighter(.25));
        Part(Polygon((0, -470), (-52, -640), (52, -640)), Hollow);
        // The belt comes after the doorway: it runs through y = -350 and lies over the pointed
        // tips at -330 and -334.
        Part(Forms.Strip(44, 44, (-226, -372), (0, -350), (226, -372)), Hex(0x5A3420), thickness: 44);
        Part(Block(-46, -386, 46, -316, 14) - Block(-26, -368, 26, -334, 6), Brass, thickness: 26);
        Part(Oval(0, -426, 25), Brass);
        Patch(-140, -470, 30, -14, Hex(0xD8A850));
        Patch(222, -210, 32, 14, Hex(0xB0603A));
    }

    /// <summary>One of the tower's crew, with a tankard in place of the weapon.</summary>
    public void Reveller(int number)
    {
        // The number decides race, flag and outfit together: 5 gives race 1, false for an odd
        // number and, being none of 1 to 3, the bard.
        var face = FaceFeatures.Of(new Dice(number), (Race)(number % 4), number % 2 == 0);
        var toast = Pose.Cheer with { Hand = (-230, -400) };
        Somebody reveller = number switch
        {
            1 => new ScoutOutfit(Figure, face, 0x4F7F4A, 0xC8945A) { Pose = toast with { Front = (-130, -70), FrontToe = 30 }, InHand = Tankard, InOtherHand = Nothing },
            2 => new WarriorOutfit(Figure, face, 0xA8342E, 0xD8E0E8) { Pose = toast with { Lean = 8 }, InHand = Tankard, InOtherHand = Nothing },
            3 => new MageOutfit(Figure, face, 0x8A3A8A, 0xF0C042) { Pose = toast, InHand = Tankard, InOtherHand = Nothing },
            _ => new BardOutfit(Figure, face) { Pose = toast, InHand = Tankard, InOtherHand = Nothing },
        };
        reveller.Draw();

        static void Nothing() { }
    }

    void Tankard()
    {
        Part(Block(-116, -70, -20, 50, 12), Timber.Lighter(.2), () => Hoops(Block(-116, -44, -20, 20), 64, Steel.Colour, 4));
        Part(Scallops(Oval(-68, -78, 54, 24), 30, 11), Linen);
    }

    void Sleeve(int side)
    {
        Part(Tube((side * 410, -440, 9), (side * 424, 0, 11)), Timber);
        var sleeve = Tube((side * 150, -550, 66), (side * 280, -462, 56), (side * 390, -470, 48));
        Part(sleeve, Cloth.Darker(.1), () => Check(sleeve));
        Part(Oval(side * 412, -472, 26, 56), Cloth.Lighter(.25), () => Fill(Oval(side * 418, -472, 13, 40), Hollow));
    }

    void Check(Shape shape)
    {
        // Only the top comes from the shape; the rest is one grid for the whole coat, so sleeves
        // and body share it. The band for x = 70 leans from 42 at the top over 49 to 70 at the
        // hem.
        for (int x = -420; x <= 420; x += 70) Fill(Forms.Strip(16, 26, (x * .6, shape.Bounds.Top), (x * .7, -330), (x, 10)), Cloth.Darker(.3).Fade(.4));
        for (int y = -640; y < 0; y += 70) Fill(Forms.Strip(20, 20, (-440, y), (0, y + 24), (440, y)), Cloth.Lighter(.4).Fade(.22));
    }

    /// <summary>The skirts are folded back and show their lining.</summary>
    void Entrance()
    {
        var door = Smooth(Sharp(0, -330), (70, -170), Sharp(190, 6), Sharp(-190, 6), (-70, -170));
        GradientDown(door, Hex(0xC8602A), Hex(0xFFC860), Hex(0xFFF0B0));
        // Each flap shares the door's points at 70 and 190, so a change to the door's outline must
        // be made here too.
        foreach (int side in FarAndNear) Part(Smooth(Sharp(0, -334), (side * 70, -170), Sharp(side * 190, 6), Sharp(side * 226, -130), (side * 110, -220)), Lining);
    }
}
