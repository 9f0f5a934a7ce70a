/*
 * Paints a captain behind a table from back to front: banner, body, head, table, then both arms,
 * so that they lie over the board. The order in Draw matters, since the torso stops at y = -320
 * and counts on Table to cover the cut. Head is painted around its own origin through At; Banner,
 * Body and Table use the coordinates of the whole picture.
 */
namespace KestroGames.Content;

/// <summary>The captain of the tower at her table, whose legs stand on y = 0. She holds out the quill; the list already reaches the floor.</summary>
sealed class Recruiter(Figure figure) : Caricature(figure)
{
    static readonly SKColor Skin = Hex(0xD89868), Hair = Hex(0xE8B040), Tunic = Hex(0x3F6FA8);

    public void Draw()
    {
        Under(() => Figure.GroundShadow(0, -6, 380, 34, .7));
        Banner();
        Body();
        At(10, -690, 4, 1, 1, Head);
        Table();
        Part(Tube((-140, -520, 56), (-226, -410, 48), (-130, -366, 40)), Tunic);
        Fist(-96, -372, 44, 0, Skin, -1);
        Part(Tube((150, -520, 56), (236, -430, 48), (272, -500, 40)), Tunic);
        Part(Tufts(Tube((276, -560, 8), (306, -670, 32), (300, -780, 8)), 22, 10), Linen, () => Line(4, (276, -560), (304, -670), (300, -770)));
        Part(Tube((278, -560, 7), (258, -456, 3)), Hollow, ink: 3);
        // Comes last, so that the fist hides where feather and quill tip meet at y = -560.
        Fist(276, -536, 44, 12, Skin);
    }

    /// <summary>It shows whom it is against.</summary>
    void Banner()
    {
        Part(Tube((-270, -300, 11), (-282, -1000, 10)), Timber);
        Fang(-282, -996, 40, -60, 0, Gold);
        var cloth = Polygon((-378, -960), (-180, -966), (-176, -640), (-274, -700), (-372, -634));
        Part(cloth, Scarlet, () =>
        {
            Stroke(cloth, 22, Gold);
            // Three heads stacked from the largest up, each overlapping the one below: the first
            // two centres are 68 apart against radii of 40 + 34 = 74. The corners of each mouth
            // lie 5 below its middle, which makes a frown.
            foreach (var (y, radius) in new[] { (-770, 40), (-838, 34), (-896, 28) })
            {
                Part(Oval(-278, y, radius), Linen, ink: 4, cast: 0);
                foreach (int side in FarAndNear) Fill(Oval(-278 + side * 12, y - 4, 5), Ink);
                Line(4, (-290, y + 15), (-278, y + 10), (-266, y + 15));
            }
        });
        Part(Tube((-386, -962, 9), (-172, -968, 9)), Brass);
    }

    void Body()
    {
        Part(Smooth((-120, -590), (130, -590), (190, -480), Sharp(170, -320), Sharp(-160, -320), (-180, -480)), Steel, () =>
        {
            Fill(Forms.Strip(54, 54, (130, -590), (10, -450), (-160, -350)), Scarlet);
            foreach (int x in (int[])[64, 116]) Part(Star(x, -420, 24), Brass, ink: 3);
        });
    }

    void Head()
    {
        foreach (int side in FarAndNear)
            for (int knot = 3; knot >= 0; knot--) Part(Oval(side * (118 + knot * 3), 20 + knot * 42, 32 - knot * 3, 28), knot == 3 ? Scarlet : Hair);
        Part(Smooth((-100, -90), (100, -90), (122, 30), (76, 116), (0, 132), (-76, 116), (-122, 30)), Skin, () => Cheeks(4, 40, 44, 76));
        Eyes(8, -14, 28, 46, Mood.Happy with { LookX = .4 }, Skin, Hair.Darker(.4), .18);
        Stroke(Mouth(10, 74, 96, 34, 16, "flat", skew: -4, count: 4), 7, Scarlet);
        Nose(12, 30, 19, Skin);
        Part(Scallops(Tube((0, -170, 16), (50, -226, 34), (130, -214, 22)), 30, 10), Scarlet);
        Part(Smooth(Sharp(-116, -80), (-84, -160), (0, -190), (84, -160), Sharp(116, -80)), Steel);
        Part(Smooth(Sharp(-170, -50), (-100, -98), (0, -108), (100, -98), Sharp(170, -50), (0, -74)), Steel.Lighter(.15));
    }

    void Table()
    {
        foreach (int side in FarAndNear) Part(Tube((side * 260, -300, 22), (side * 290, -20, 20)), Timber.Darker(.15));
        var cloth = Smooth(Sharp(-320, -330), Sharp(320, -330), Sharp(330, -130), (160, -110), (0, -128), (-160, -110), Sharp(-330, -130));
        Part(cloth, Tunic, () => Fill(Forms.Strip(22, 22, (-340, -156), (-160, -136), (0, -154), (160, -136), (340, -156)), Gold));
        Part(Block(-344, -350, 344, -310, 12), Timber.Lighter(.2));
        List();
        Part(Block(206, -404, 270, -346, 18), Shiny(Night, 1));
        Part(Block(220, -420, 256, -398, 4), Brass, ink: 4);
        At(-200, -16, 0, .5, .5, () => new Catapult(Figure).Draw(1));
    }

    /// <summary>Most have signed with a cross.</summary>
    void List()
    {
        Part(Smooth(Sharp(-20, -356), Sharp(170, -356), (184, -200), Sharp(196, -40), Sharp(6, -40), (-6, -200)), Parchment, () =>
        {
            for (int row = 0; row < 6; row++)
            {
                // Each row shifts 3 to the right to follow the slant of the sheet: row 5 starts at
                // x = 41, y = -90.
                double x = 26 + row * 3, y = -300 + row * 42;
                foreach (int side in FarAndNear) Line(6, (x - 11, y - side * 11), (x + 11, y + side * 11));
                // The remainder varies the length of the names: they end at x + 124, 110 or 96 in
                // turn, and 96 is still beyond the point at 78, so the stroke does not run back on
                // itself.
                Line(Timber, 5, (x + 30, y + 4), (x + 56, y - 5), (x + 78, y + 5), (x + 124 - row % 3 * 14, y - 2));
            }
        });
        // The rolled-up end reaches down to -32 + 26 = -6, just short of the floor at 0.
        Part(Tube((4, -32, 26), (200, -32, 26)), Parchment.Darker(.08));
    }
}
