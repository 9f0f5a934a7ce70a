/*
 * Draws the boxes and barrels and picks colours and signs for the chests, working in one Figure
 * that it shares with the Chests and Emblems it creates. Box and Barrel draw as soon as they are
 * called, whereas Chest returns a prepared Chests on which the caller still has to call Open or
 * Closed. Things stand on y = 0 and rise into negative y. Shapes are laid from back to front, so
 * the order of the calls decides what covers what.
 */
namespace KestroGames.Content;

sealed class ContainerThings(Figure figure) : Sketch(figure)
{
    /// <param name="number">0 to 2 bronze, silver, gold; the mimic; from 600 those that want something for it.</param>
    public Chests Chest(int number) => number switch
    {
        0 => new(Figure) { Wood = Hex(0x9A6238), Fittings = Metal(0xC88450) },
        1 => new(Figure) { Wood = Hex(0x6A7A92), Fittings = Metal(0xC8D2DE) },
        500 => new(Figure) { Wood = Hex(0x9A5A42), Fittings = Metal(0xD8A840), Sign = Grin },
        600 => new(Figure) { Wood = Hex(0x9A3A42), Fittings = Metal(0xF0D8C0), Light = Hex(0xFF7080), Sign = () => new Emblems(Figure) { Style = ItemStyle.Common[0] }.Draw(4, 0, 0, 64) },
        601 => new(Figure) { Wood = Hex(0x5A4468), Fittings = Metal(0x8A7AA0), Light = Hex(0xA060F0), Sign = () => new Emblems(Figure).Draw(2, 0, 0, 64) },
        602 => new(Figure) { Wood = Hex(0x3A6A5A), Fittings = Metal(0xC8D2DE), Light = Hex(0x80F0C0), Sign = () => new Emblems(Figure).Draw(0, 0, 0, 60) },
        603 => new(Figure) { Wood = Hex(0x7A4AA8), Fittings = Metal(0xF8D870), Sign = () => new Emblems(Figure).Draw(11, 0, 0, 66) },
        _ => new(Figure) { Wood = Hex(0x8A4A2A) },
    };

    /// <summary>Something about this chest is too friendly.</summary>
    void Grin()
    {
        Part(Slab(12, (-42, -50), (42, -50), (36, 54), (-36, 54)), Metal(0xD8A840));
        foreach (int side in NearAndFar) Fill(Oval(side * 16, -12, 8, 12), Tone.Ink);
        // Since y grows downwards, the middle point at 30 lies below the ends at 20 and 18, which
        // makes the line a smile.
        Line(7, (-20, 20), (0, 30), (20, 18));
    }

    /// <summary>
    /// The kind indexes three wood colours directly, so it must be 0 to 2. A closed box ignores
    /// isEmpty.
    /// </summary>
    public void Box(int kind, bool isOpen, bool isEmpty)
    {
        var wood = Hex(new uint[] { 0xB8844A, 0x8A6A4A, 0xA87A5A }[kind]);
        // Higher kinds are wider and lower: kind 0 is 340 wide and 260 high, kind 2 is 396 wide
        // and 212 high.
        double half = 170 + kind * 14, height = 260 - kind * 24;
        if (isOpen)
        {
            At(half * 1.05, -24, -9, 1, 1, () => Plank(half * .8, 22, wood));
            Part(Slab(8, (-half, -height), (half, -height), (half * .9, -height + 60), (-half * .9, -height + 60)), wood.Darker(.6), () => Glow(0, -height + 30, 150, Hex(0xFFE090)));
        }
        if (isOpen && !isEmpty)
        {
            // The treasure has to come before the front wall, which then covers its foot: the gold
            // reaches down to -height + 46, while the open wall begins at -height + 40.
            Part(Oval(-30, -height + 6, 66, 40), Metal(Gold));
            Part(Polygon((50, -height - 30), (84, -height - 50), (110, -height - 16), (84, -height + 20)), Crystal(0x50C0F0), ink: 5);
        }
        Part(Slab(8, (-half, -height + (isOpen ? 40 : 0)), (half, -height + (isOpen ? 40 : 0)), (half, 0), (-half, 0)), wood, () =>
        {
            // Four lines split the full height into fifths, open or not. They still fit the
            // lowered wall: for kind 2 the top line is at -169.6 and the open rim at -172.
            for (int plank = 1; plank < 5; plank++) Line(wood.Darker(.4), 6, (-half, -height * plank / 5), (half, -height * plank / 5));
        });
        // The posts follow the wall's top and stand 4 above it in both states, 36 against 40 when
        // open and -4 against 0 when closed.
        foreach (int side in FarAndNear)
            Part(Slab(6, (side * half, -height + (isOpen ? 36 : -4)), (side * (half - 44), -height + (isOpen ? 36 : -4)), (side * (half - 44), 4), (side * half, 4)), wood.Lighter(.1));
        if (kind == 1) At(0, -height / 2, 0, 1, 1, () => new Emblems(Figure).Draw(2, 0, 0, 50));
        else At(0, -height / 2, kind == 0 ? 38 : -38, 1, 1, () => Plank(half * 1.05, 22, wood.Lighter(.1)));
        if (!isOpen) At(0, -height - 10, 0, 1, 1, () => Plank(half + 14, 22, wood.Lighter(.14)));
    }

    /// <summary>
    /// Both measures are halves counted from the middle, so a thickness of 22 gives a plank 44
    /// high.
    /// </summary>
    void Plank(double half, double thickness, SKColor wood) => Part(Slab(6, (-half, -thickness), (half, -thickness), (half, thickness), (-half, thickness)), wood, () =>
    {
        foreach (int side in NearAndFar) Fill(Oval(side * half * .86, 0, 7), wood.Darker(.6));
    });

    /// <param name="kind">0 to 2; 3 holds blessings.</param>
    public void Barrel(int kind, bool isOpen, bool isEmpty)
    {
        var wood = Hex(new uint[] { 0xA8683A, 0x7A5A44, 0x9A7A4A, 0x4A8A8A }[kind]);
        // Kind 3 takes gold before the lookup, because the hoop colours have no fourth entry.
        var hoop = kind == 3 ? Metal(Gold) : Metal(new uint[] { 0x8A96A4, 0xB08050, 0x6A7078 }[kind]);
        // An opened barrel of kinds 0 to 2 falls apart and is drawn by Staves alone; kind 3 stays
        // whole and shows its light instead, whatever isEmpty says.
        if (isOpen && kind < 3)
        {
            Staves(wood, hoop, isEmpty);
            return;
        }
        Part(Smooth(Sharp(-130, -360), (0, -344), Sharp(130, -360), (176, -190), Sharp(130, 0), (0, 18), Sharp(-130, 0), (-176, -190)), wood, () =>
        {
            for (int stave = -3; stave <= 3; stave++) Line(wood.Darker(.4), 6, (stave * 38, -370), (stave * 52, -190), (stave * 38, 20));
        });
        foreach (var (y, half) in new[] { (-300, 148), (-70, 156) }) Part(Slab(4, (-half, y - 18), (half, y - 18), (half + 4, y + 18), (-half - 4, y + 18)), hoop);
        Part(Oval(0, -360, 132, 38), isOpen ? wood.Darker(.6) : wood.Lighter(.15), () =>
        {
            if (isOpen) Glow(0, -360, 120, Hex(0x80F0F0));
            else for (int board = -2; board <= 2; board++) Line(wood.Darker(.3), 5, (board * 46, -400), (board * 46, -320));
        });
        if (kind == 3) At(0, -186, 0, 1, 1, () => new Emblems(Figure).Draw(10, 0, 0, 62));
        if (!isOpen || kind != 3) return;
        Under(() => Glow(0, -420, 240, Hex(0x80F0F0)));
        for (int spark = 0; spark < 7; spark++) Fill(Star(Dice.Swing(110), -Dice.Between(380, 520), Dice.Between(12, 28), 4, .28), SKColors.White);
    }

    /// <summary>Somebody was in a hurry.</summary>
    void Staves(SKColor wood, Material hoop, bool isEmpty)
    {
        foreach (var (x, y, turn) in new[] { (-150, -40, 74), (150, -30, -68), (-60, -90, 24), (70, -100, -18), (0, -60, 4) })
            At(x, y, turn, 1, 1,
                () => Part(Smooth(Sharp(-28, -140), Sharp(26, -146), (36, 0), Sharp(26, 130), Sharp(-26, 134), (-38, 0)), wood, () => Line(wood.Darker(.35), 5, (0, -130), (6, 0), (0, 120))));
        // Cutting the inner oval out leaves a ring, 26 wide at the sides and 16 at top and bottom,
        // so it looks like a hoop lying flat.
        Part(Oval(0, -26, 176, 44) - Oval(0, -26, 150, 28), hoop);
        if (isEmpty) return;
        Part(Oval(40, -66, 50, 32), Metal(Gold));
        Part(Oval(-30, -56, 44, 28), Metal(Gold));
    }
}
