/*
 * Draws the picture on a blessing or mishap token. Draw looks up the number in the list for its
 * kind and runs the one method found there. That method adds shapes to the Figure given to the
 * constructor, and they reach a canvas when the owner of the figure draws it. Shapes lie around
 * (0, 0) with y growing downwards, and later ones cover earlier ones, so the order of statements
 * matters.
 */
namespace KestroGames.Content;

/// <summary>The sign on the token of each blessing and mishap.</summary>
sealed class BlessingSigns(Figure figure) : Sketch(figure)
{
    static readonly SKColor Steel = Hex(0xC0CAD6), Leather = Hex(0xA8683A), Skin = Hex(0xF0C8A0);

    public void Draw(bool helps, int number)
    {
        // The place in the list is the sign's number, counted from 1: helping 4 takes index 3,
        // Trap, while mishap 4 takes EmptyPurse. Inserting a sign in the middle renumbers those
        // behind it, and the two lengths must agree with Blessings.Helping and
        // Blessings.Hindering. A number of 0 or past the end throws.
        Action[] signs = helps ? [Greed, Fist, Masquerade, Trap, Crowbar, Magnet, Potion, Soup] : [BrokenArmour, Poison, Shoelace, EmptyPurse, LeftHands];
        signs[number - 1]();
    }

    void Greed()
    {
        foreach (int side in FarAndNear)
            At(side * 20, 0, side * 28, .5, .5, () => new Goods(Figure).Key(0xF4C84A));
    }

    void Fist()
    {
        Part(Star(0, 0, 84, 9, .6), Hex(0xFF9A3A));
        Part(Smooth((-46, -34), (40, -40), (52, 10), (40, 46), (-30, 48), (-50, 12)), Skin);
        for (int finger = 0; finger < 4; finger++) Part(Tube((-52, -28 + finger * 22, 11), (-4, -30 + finger * 21, 11)), Skin, ink: 5, cast: .3, thickness: 20);
    }

    void Masquerade()
    {
        Part(Smooth((-84, -30), (-40, -44), (0, -22), (40, -44), (84, -30), (70, 34), (30, 40), (0, 12), (-30, 40), (-70, 34)), Hex(0xC85AA0), () =>
        {
            foreach (int side in NearAndFar) Fill(Oval(side * 40, -2, 20, 14, side * -10), Tone.Ink);
        });
        // The suffix u makes the colour of the tuple a uint. Without it the variable would be an
        // int, which does not turn into a uint by itself when passed to Hex.
        foreach (var (turn, colour) in new[] { (-24, 0xF4C84Au), (0, 0x50B0E8u), (24, 0x6AC05Au) })
            At(0, -32, turn, 1, 1, () => Part(Smooth(Sharp(-7, 0), (-14, -34), Sharp(2, -62), (14, -30), Sharp(7, 0)), Hex(colour), ink: 5));
    }

    void Trap()
    {
        // From the middle outwards the teeth stand at x 18, 35, 52, 69 and y 16, 1, -14, -29,
        // leaning 30 to 60 degrees, so they follow the curve of the jaw. The jaw is added after
        // them and covers their roots.
        foreach (int side in FarAndNear)
            for (int tooth = 0; tooth < 4; tooth++)
                At(side * (18 + tooth * 17), 16 - tooth * 15, side * (30 + tooth * 10), 1, 1, () => Part(Polygon((-9, 6), (0, -30), (9, 6)), Metal(Steel), ink: 5, cast: .3));
        Part(Smooth((-84, -40), (-60, 30), (0, 50), (60, 30), (84, -40), (74, 40), (0, 72), (-74, 40)), Metal(Steel));
        Part(Smooth(Sharp(0, 14), (-36, -24), (-24, -50), Sharp(0, -34), (24, -50), (36, -24)), Hex(0xF0607A), ink: 5);
    }

    void Crowbar() => At(0, 0, 40, 1, 1, () => Part(Tube((-44, -58, 12), (-20, -84, 13), (4, -66, 14), (0, 20, 14), (4, 78, 13), (-14, 92, 8)), Metal(0xD8503A)));

    void Magnet()
    {
        Part(Smooth(Sharp(-66, 56), Sharp(-66, -10), (-50, -58), (0, -76), (50, -58), Sharp(66, -10), Sharp(66, 56), Sharp(26, 56), Sharp(26, -4), (0, -32), Sharp(-26, -4), Sharp(-26, 56)),
            Hex(0xD83A3A));
        foreach (int side in FarAndNear) Part(Slab(3, (side * 26, 30), (side * 66, 30), (side * 66, 58), (side * 26, 58)), Metal(Steel), ink: 5);
        At(0, 70, 90, .2, .2, () => new Goods(Figure).Key(0xF4C84A));
    }

    void Potion() => At(0, 4, 10, .54, .54, () => new Goods(Figure).Potion(0xE8455A, 2));

    void Soup()
    {
        for (int wisp = -1; wisp <= 1; wisp++) Line(SKColors.White.Fade(.8), 8, (wisp * 28, -34), (wisp * 28 - 10, -52), (wisp * 28 + 8, -68), (wisp * 28, -84));
        Part(Smooth(Sharp(-84, -14), Sharp(84, -14), (66, 40), (30, 62), (-30, 62), (-66, 40)), Hex(0xE0B070), () => Line(Hex(0xB0502A), 9, (-80, 14), (0, 24), (80, 14)));
        // Must follow the bowl, because the oval hides the bowl's straight upper edge at y = -14.
        Part(Oval(0, -16, 84, 22), Hex(0xF09A3A));
    }

    void BrokenArmour()
    {
        // One half is outlined once, and side as the horizontal scale mirrors it for the other.
        // The jagged inner edge comes as near as x = 2, so the shift by 10 is what keeps the crack
        // open.
        foreach (int side in FarAndNear)
            At(side * 10, 0, side * 8, side, 1,
                () => Part(Smooth(Sharp(4, -52), (30, -72), Sharp(70, -60), (62, -10), (56, 60), Sharp(14, 70), Sharp(22, 30), Sharp(2, 10), Sharp(20, -18)), Metal(Steel)));
    }

    void Poison()
    {
        Part(Smooth((0, -78), (58, -50), (64, 8), (34, 40), (32, 66), (-32, 66), (-34, 40), (-64, 8), (-58, -50)), Hex(0x8AD050), () =>
        {
            foreach (int side in NearAndFar) Fill(Oval(side * 26, -8, 17, 20), Tone.Ink);
            Fill(Polygon((-7, 30), (0, 14), (8, 30)), Tone.Ink);
        });
        foreach (var (x, y, size) in new[] { (-70, -60, 12), (72, -40, 15), (60, 50, 10) }) Part(Oval(x, y, size), Shiny(Hex(0xB0F070), 1), ink: 4);
    }

    void Shoelace()
    {
        Part(Smooth(Sharp(-10, -70), Sharp(60, -70), (62, 0), (66, 56), (-40, 58), (-84, 50), (-84, 16), (-40, 4), (-12, -10)), Leather);
        Part(Slab(4, (-88, 50), (70, 50), (70, 66), (-88, 66)), Hex(0x4A2C1A), ink: 5);
        for (int hole = 0; hole < 3; hole++) Line(Hex(0xF8F0DC), 7, (-14 + hole * 4, -54 + hole * 20), (30 + hole * 3, -46 + hole * 20));
        Line(Hex(0xF8F0DC), 8, (-6, 0), (-50, -20), (-88, 10), (-70, 44), (-96, 74));
    }

    void EmptyPurse()
    {
        Part(Smooth((-34, -40), (-70, 10), (-58, 62), (0, 72), (58, 62), (70, 10), (34, -40)), Leather, () => Stroke(Slab(4, (-10, 10), (34, 4), (38, 40), (-4, 44)), 5, Leather.Darker(.4)));
        Part(Smooth(Sharp(-48, -72), (0, -56), Sharp(48, -72), (34, -40), (-34, -40)), Leather.Lighter(.15));
        Part(Oval(58, -66, 9), Hex(0xD8D0E0), ink: 4);
        foreach (int side in FarAndNear) Part(Smooth((58, -70), (58 + side * 26, -92), (58 + side * 30, -66)), Hex(0xE8E0F0), ink: 4);
    }

    void LeftHands()
    {
        // The scale stays 1 for both sides, so the thumb points the same way on both hands.
        // Mirroring with side, as BrokenArmour does, would turn them into an ordinary pair.
        foreach (int side in FarAndNear)
            At(side * 36, 8, side * 10, 1, 1, () =>
            {
                // The tips lie at y = -49, -56, -49 and -42, which makes the second finger the
                // longest. The palm comes last and covers the lower ends.
                for (int finger = 0; finger < 4; finger++) Part(Tube((-24 + finger * 15, -16, 8), (-30 + finger * 18, -56 + Math.Abs(finger - 1) * 7, 8)), Skin, ink: 5, cast: .3, thickness: 16);
                Part(Tube((22, 16, 10), (44, -10, 9)), Skin, ink: 5, cast: .3, thickness: 18);
                Part(Smooth((-32, -20), (28, -20), (30, 26), (16, 50), (-20, 50), (-34, 24)), Skin);
            });
    }
}
