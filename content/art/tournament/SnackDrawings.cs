/*
 * Paints one of fourteen snacks, chosen by number, around the middle of a figure. Draw picks a
 * method from a table, and the method builds the snack from back to front with Part, which takes
 * an outline, a material and often an action for the details on it. Those details frequently
 * overshoot the outline and count on Part to trim them. ChilliPod and Gum take parameters because
 * more than one snack uses them; ElementSigns and Emblems supply signs on the same figure.
 */
namespace KestroGames.Content;

sealed class SnackDrawings(Figure figure) : Sketch(figure)
{
    static readonly SKColor Chocolate = Hex(0x7A4428), Biscuit = Hex(0xD8A05A), Chilli = Hex(0xD83A2A), Mint = Hex(0x8AE0C0), Paper = Hex(0xF8F0E0);

    public void Draw(int number)
    {
        // The position in this table is the snack's number, from 1, so new entries belong at the
        // end: one put in between would renumber those after it.
        Action[] snacks = [ChocolateChillies, PeppermintChocolate, ElectroShock, ChilliIce, () => Gum(Hex(0xE060B0)), () => Gum(Mint), BeerBiscuits, GingerbreadHeart,
            FortuneCookie, Spinach, StoneBiscuit, GranolaBar, ChocolateCoin, ProteinShake];
        // Numbers out of range fall back to the nearest end: 0 or less shows the chocolate
        // chillies, 15 or more the protein shake.
        snacks[Math.Clamp(number, 1, snacks.Length) - 1]();
    }

    /// <summary>
    /// The pod reaches from y = -70 to 110, and dipped is the height at which the chocolate begins,
    /// in the pod's own turned coordinates. A smaller value covers more: 10 coats the pod from near
    /// its middle. The chocolate's edge rises by 14 toward the right, so that it looks dipped at a
    /// slant.
    /// </summary>
    void ChilliPod(double x, double y, double turn, double dipped) => At(x, y, turn, 1, 1, () =>
    {
        var pod = Smooth((-30, -70), (30, -70), (36, 0), (16, 70), Sharp(-30, 110), (-22, 40), (-38, -10));
        Part(pod, Shiny(Chilli, .8), () => Fill(Polygon((-80, dipped), (80, dipped - 14), (80, 140), (-80, 140)), Chocolate));
        Part(Tube((0, -74, 10), (8, -104, 8)), Hex(0x5A9A3A), thickness: 18);
    });

    void ChocolateChillies()
    {
        ChilliPod(46, 6, -24, 10);
        ChilliPod(-40, 0, 18, 20);
    }

    void PeppermintChocolate()
    {
        Part(Slab(10, (-110, -70), (110, -70), (110, 80), (-110, 80)), Chocolate, () =>
        {
            // Four columns and three rows of pieces, 48 by 44, with gaps of 6: they span x = -104
            // to 106 and y = -64 to 80. The mint wrapper is painted later from y = 6 and covers
            // the lower part.
            for (int column = 0; column < 4; column++)
                for (int row = 0; row < 3; row++) Stroke(Slab(5, (-104 + column * 54, -64 + row * 50), (-56 + column * 54, -64 + row * 50),
                    (-56 + column * 54, -20 + row * 50), (-104 + column * 54, -20 + row * 50)), 5, Chocolate.Darker(.4));
        });
        Part(Slab(6, (-118, 6), (118, 6), (118, 96), (-118, 96)), Mint, () => Line(Mint.Darker(.3), 6, (-110, 40), (110, 40)));
        foreach (int side in FarAndNear) At(side * 26, -70, side * 34, 1, 1, () => Part(Smooth(Sharp(0, 6), (-20, -26), Sharp(0, -66), (20, -26)), Hex(0x4FB06A),
            () => Line(Hex(0x2A6A3A), 4, (0, 0), (0, -50))));
    }

    void ElectroShock()
    {
        Under(() => Glow(0, 0, 170, Hex(0x80D0FF)));
        Part(Slab(20, (-66, -96), (66, -96), (66, 110), (-66, 110)), Metal(0x3A6AC8), () => Fill(Slab(2, (-80, -30), (80, -50), (80, 60), (-80, 76)), Hex(0xF4D03A)));
        Part(Oval(0, -100, 66, 18), Metal(0xC8D2DE));
        At(0, 14, 0, .8, .8, () => new ElementSigns(Figure).Draw("thunder"));
    }

    void ChilliIce()
    {
        Part(Polygon((-62, -10), (62, -10), (0, 130)), Biscuit, () =>
        {
            // Seven lines in each direction, 30 apart, make the waffle. They are longer than the
            // cone is wide, so the pattern reaches its edges.
            for (int i = -3; i <= 3; i++)
            {
                Line(Biscuit.Darker(.35), 5, (i * 30 - 40, -20), (i * 30 + 40, 130));
                Line(Biscuit.Darker(.35), 5, (i * 30 + 40, -20), (i * 30 - 40, 130));
            }
        });
        // The scoops follow the cone, since they reach down to y = 4 and must cover its rim at
        // -10. The third one sits on the other two and so comes after them.
        Part(Oval(-34, -44, 48), Hex(0xF8B0B8));
        Part(Oval(36, -44, 48), Hex(0xF4583A));
        Part(Oval(0, -92, 46), Hex(0xFFF2E0));
        // With 200 the chocolate would lie wholly below the pod's tip at 110, so this chilli, at
        // half size, stays plain.
        At(30, -118, 40, .5, .5, () => ChilliPod(0, 0, 0, 200));
    }

    void Gum(SKColor colour)
    {
        // Later sticks overlap earlier ones, so the right one lies in front. The foil starts at y
        // = -40 and is 4 wider on both sides than the gum, of which the upper 52 remain visible.
        foreach (var (x, y, turn) in new[] { (-36, 24, -14), (10, 4, 4), (50, -22, 20) })
            At(x, y, turn, 1, 1, () =>
            {
                Part(Slab(6, (-34, -92), (34, -92), (34, 92), (-34, 92)), colour);
                Part(Slab(4, (-38, -40), (38, -40), (38, 98), (-38, 98)), Metal(0xD8DEE8), () => Fill(Slab(2, (-50, -10), (50, -10), (50, 60), (-50, 60)), colour.Darker(.15)));
            });
        Fill(Star(-70, -80, 24, 4, .28), SKColors.White);
    }

    void BeerBiscuits()
    {
        // The last position is the upper one in the middle, so that this biscuit overlaps the two
        // below it. Within a biscuit the foam comes last and covers the upper edge of the body.
        foreach (var (x, y) in new[] { (52, 46), (-56, 50), (0, -16) })
        {
            Part(Smooth((x - 48, y - 50), (x + 40, y - 50), (x + 44, y + 44), (x - 46, y + 44)), Biscuit, () => Line(Biscuit.Darker(.3), 6, (x - 34, y + 20), (x + 34, y + 20)));
            Part(Smooth((x + 42, y - 26), (x + 74, y - 16), (x + 72, y + 24), (x + 42, y + 28), (x + 56, y + 6)), Biscuit);
            Part(Smooth((x - 56, y - 40), (x - 44, y - 70), (x - 14, y - 66), (x + 14, y - 78), (x + 44, y - 60), (x + 48, y - 38), (x, y - 32)), SKColors.White, ink: 5);
        }
    }

    void GingerbreadHeart()
    {
        // The ribbon has to precede the heart, which hides its lower ends at y = -70.
        foreach (int side in FarAndNear) Part(Tube((side * 40, -70, 6), (side * 60, -120, 6), (0, -142, 6)), Hex(0xD83A4A), ink: 4);
        var heart = Smooth(Sharp(0, 124), (-116, 10), (-96, -76), (-40, -88), Sharp(0, -50), (40, -88), (96, -76), (116, 10));
        // The icing line is the heart's own outline at .84 of its size, so it follows any change
        // of the shape.
        Part(heart, Chocolate.Lighter(.2), () => Stroke(heart.Moved(0, -2, 0, .84), 10, SKColors.White));
        new Emblems(Figure).Draw(0, 0, 6, 40);
        foreach (int side in FarAndNear) Fill(Star(side * 62, -34, 18, 5), Hex(0xF8A8C8));
    }

    void FortuneCookie()
    {
        // The slip of paper is painted before the cookie, which covers its inner end and makes it
        // stick out.
        Part(Slab(4, (40, -30), (150, -56), (156, -20), (46, 8)), Paper, () => Line(Hex(0x6A5A8A), 5, (70, -16), (142, -34)));
        Part(Smooth((-120, 30), (-96, -50), (-20, -84), (70, -64), (116, 10), (100, 64), (50, 40), Sharp(0, 4), (-40, 50), (-96, 74)), Biscuit,
            () => Line(Biscuit.Darker(.35), 6, (-60, -40), (0, 4), (60, -30)));
    }

    void Spinach()
    {
        // The leaves are listed from the outside in, so the upright one, also the longest, stands
        // in front. Length moves a leaf's tip and sides but leaves its foot at y = 20, below the
        // can's top at 0. The can is painted afterwards and hides the feet.
        foreach (var (turn, length) in new[] { (-52, 110), (50, 112), (-24, 140), (22, 136), (0, 150) })
            At(0, 10, turn, 1, 1, () => Part(Smooth(Sharp(-6, 20), (-34, -length * .5), (0, -length), (34, -length * .5), Sharp(6, 20)), Hex(0x4F9A46),
                () => Line(Hex(0x2A6A2A), 5, (0, 10), (0, -length * .8))));
        Part(Slab(8, (-64, 0), (64, 0), (64, 108), (-64, 108)), Metal(0xC8D2DE), () => Fill(Slab(2, (-80, 24), (80, 24), (80, 88), (-80, 88)), Hex(0x3A8A4A)));
        // The oval rim comes last, to cover the straight upper edge of the can.
        Part(Oval(0, 2, 64, 16), Metal(0xA8B2C0));
    }

    void StoneBiscuit() => Part(Smooth((-100, -40), (-40, -92), (50, -84), (106, -20), (88, 60), (10, 96), (-80, 70)), Hex(0x9A948C), () =>
    {
        for (int chip = 0; chip < 9; chip++) Fill(Oval(Dice.Swing(74), Dice.Swing(62), 14, 11), Hex(0x5A4A42));
        Line(Hex(0x5A5650), 7, (-60, -70), (-30, -30), (-54, 4), (-26, 40));
    });

    void GranolaBar() => At(0, 0, -20, 1, 1, () =>
    {
        Part(Slab(12, (-130, -46), (40, -46), (40, 46), (-130, 46)), Biscuit, () =>
        {
            // The test for 4 must come first, because multiples of 4 are even too. The 26 grains
            // come out as 7 red, 6 light and 13 dark.
            for (int grain = 0; grain < 26; grain++) Fill(Oval(Dice.Between(-126, 36), Dice.Swing(40), 12, 7, Dice.Between(0, 180)),
                grain % 4 == 0 ? Hex(0xB83A4A) : grain % 2 == 0 ? Biscuit.Lighter(.35) : Biscuit.Darker(.3));
        });
        // The zigzag at the left is the torn edge of the wrapper. It lies between x = 0 and 22,
        // while the bar goes on to 40 beneath it, so the bar seems to continue inside.
        Part(Polygon((0, -56), (20, -44), (4, -26), (22, -8), (4, 10), (22, 28), (2, 44), (14, 56), (140, 56), (132, 36), (144, 14), (130, -8), (144, -30), (132, -56)),
            Hex(0x4F9A5A), () => Fill(Slab(2, (30, -24), (140, -24), (140, 24), (30, 24)), Paper));
    });

    void ChocolateCoin()
    {
        Part(Oval(0, 0, 108), Metal(Gold), () => Stroke(Oval(0, 0, 86), 7, Hex(0xA87A1A)));
        new Emblems(Figure).Draw(11, 0, 0, 54);
        // The chocolate covers the coin's upper right, and the curled foil is then laid along its
        // lower edge to hide where the two meet.
        Part(Smooth((40, -130), (120, -96), (134, -10), Sharp(60, -34), Sharp(34, -70)), Chocolate, () => Line(Chocolate.Lighter(.3), 5, (70, -100), (110, -50)));
        Part(Smooth(Sharp(30, -76), (54, -50), Sharp(66, -26), (96, -8), Sharp(128, -6), (92, 14), (50, -10), (26, -44)), Metal(0xF8DC80), ink: 5);
    }

    void ProteinShake()
    {
        // The shake starts at y = -20, which leaves 50 of empty cup above it. Its slab is wider
        // than the cup and takes its tapering sides from the cup's outline.
        Part(Slab(14, (-60, -70), (60, -70), (50, 120), (-50, 120)), new Material(Hex(0xD8E4F0)) { Gloss = 1 }, () =>
            Fill(Slab(4, (-70, -20), (70, -20), (70, 130), (-70, 130)), Hex(0xF0A8B8)));
        // The lid ends at y = -66, 4 below the cup's upper edge, so no gap opens between them.
        Part(Slab(10, (-68, -110), (68, -110), (68, -66), (-68, -66)), Hex(0x3A4A6A));
        Part(Tube((20, -110, 12), (24, -140, 12)), Hex(0x3A4A6A), thickness: 24);
        At(0, 50, 0, .6, .6, () => Part(Smooth((-60, 20), (-66, -20), (-30, -46), (-6, -16), (40, -36), (66, 0), (40, 40), (-30, 44)), Hex(0xF0C8A0)));
    }
}
