/*
 * Builds ornamental frames around a square opening, in five styles. Draw picks the style by name,
 * and the style adds its parts to the figure from back to front, so later parts cover the joints
 * and roots of earlier ones. Most styles begin with Band, the plain square ring, and decorate it
 * through Sides and Corners, which turn one drawing made for the upper side or the upper left
 * corner into four. Bamboo lays four separate canes instead.
 */
namespace KestroGames.Content;

/// <summary>Frames around a square portrait, whose middle is the origin.</summary>
sealed class PortraitFrames(Figure figure) : Sketch(figure)
{
    /// <summary>Half the opening, and half the frame's own side.</summary>
    const double Inner = 234, Outer = 278, Middle = (Inner + Outer) / 2;

    /// <summary>
    /// The default arm takes the three world boss frames, which differ only in their metal. A name
    /// that is not listed ends there too and gets the bronze colour.
    /// </summary>
    public void Draw(string frame)
    {
        switch (frame)
        {
            case "gold": Royal(Hex(0xF0BA3A), Hex(0xD83A4A)); break;
            case "silver": Winged(Hex(0xB8C6D4), Hex(0x4A90D8)); break;
            case "zen": Bamboo(); break;
            case "stream": Stage(); break;
            default: Beastly(Hex(frame switch { "worldbossgold" => 0xF0BA3A, "worldbosssilver" => 0xB8C6D4, _ => 0xC87E48 })); break;
        }
    }

    Shape Square(double half, double radius) => Slab(radius, (-half, -half), (half, -half), (half, half), (-half, half));

    /// <summary>
    /// The ring is Outer - Inner = 278 - 234 = 44 wide, the same number as the thickness, so a
    /// change of the two constants should be carried over to it.
    /// </summary>
    void Band(Material material, Action? pattern = null) => Part(Square(Outer, 34) - Square(Inner, 18), material, pattern, thickness: 44);

    /// <summary>
    /// Clockwise from the upper left, with a quarter turn more at each step. Beastly skips the
    /// first two to reach the lower corners, so the order matters.
    /// </summary>
    static IEnumerable<(double X, double Y, double Turn)> Corners => [(-Middle, -Middle, 0), (Middle, -Middle, 90), (Middle, Middle, 180), (-Middle, Middle, 270)];

    /// <summary>The four sides, each as if it were the upper one.</summary>
    void Sides(Action draw)
    {
        // The callback runs four times in turned coordinates, so it should draw at negative y,
        // around -Middle, and anything random in it is asked for anew on each side.
        for (int i = 0; i < 4; i++) At(0, 0, i * 90, 1, 1, draw);
    }

    /// <summary>
    /// The size is half the height: 19 gives a stone 38 high and 34.2 wide. A lighter triangle from
    /// the top point serves as its facet.
    /// </summary>
    void Gem(double x, double y, double size, SKColor colour) =>
        Part(Polygon((x, y - size), (x + size * .9, y - size * .2), (x + size * .6, y + size), (x - size * .6, y + size), (x - size * .9, y - size * .2)),
            Material.Shiny(colour, 1),
            () => Fill(Polygon((x, y - size), (x + size * .3, y - size * .1), (x - size * .3, y - size * .1)), colour.Lighter(.5)));

    void Royal(SKColor metal, SKColor gem)
    {
        Band(Material.Metal(metal), () => Sides(() =>
        {
            Line(metal.Darker(.3), 5, (-240, -Middle), (240, -Middle));
            for (int x = -180; x <= 180; x += 40) Fill(Oval(x, -Middle, 8), metal.Darker(.4));
        }));
        foreach (var (x, y, turn) in Corners)
        {
            At(x, y, turn, 1, 1, () =>
            {
                // One leaf runs along the upper side; the other is mirrored in y and then turned
                // by 90 degrees, so it runs down the left side with its bulge still outwards. The
                // tip reaches 116 from the corner, to 140 on the side, and so covers the studs at
                // 180.
                foreach (int side in FarAndNear)
                    At(0, 0, side > 0 ? 90 : 0, 1, -side, () => Part(Smooth((-30, -22), (20, -36), (74, -22), Sharp(116, 4), (70, 18), (10, 22), (-26, 14)),
                        Material.Metal(metal.Lighter(.1)), () => Line(metal.Darker(.35), 5, (0, 0), (50, -6), (96, 2))));
                Part(Oval(0, 0, 34), Material.Metal(metal));
                Gem(0, 0, 19, gem);
            });
        }
        // The highest point is -318. PortraitSurroundings shows 320 to each side of the origin, so
        // there is hardly room to go higher.
        Part(Smooth(Sharp(-74, -250), Sharp(-88, -306), (-58, -284), Sharp(-38, -314), (-20, -286), Sharp(0, -318), (20, -286), Sharp(38, -314), (58, -284),
            Sharp(88, -306), Sharp(74, -250)), Material.Metal(metal));
        Gem(0, -268, 16, Hex(0x4A90E8));
        foreach (int side in FarAndNear) Gem(side * 42, -266, 10, Hex(0x4FC06A));
    }

    void Winged(SKColor metal, SKColor gem)
    {
        Band(Material.Metal(metal), () => Sides(() =>
        {
            for (int x = -220; x <= 220; x += 55) Line(metal.Darker(.25), 5, (x - 20, -Outer), (x + 20, -Inner));
        }));
        // The plates are squares set straight, so they need no turn.
        foreach (var (x, y, _) in Corners)
        {
            Part(Slab(10, (x - 38, y - 38), (x + 38, y - 38), (x + 38, y + 38), (x - 38, y + 38)), Material.Metal(metal.Lighter(.15)));
            Gem(x, y, 19, gem);
        }
        // Counted down from the shortest and lowest feather to the longest: the tip lies 78 out
        // for feather 3 and 150 for feather 0, which comes last and lies on top. The shield that
        // follows hides the roots.
        foreach (int side in FarAndNear)
            for (int feather = 3; feather >= 0; feather--)
                At(side * 24, -272 + feather * 2, 0, side, 1, () => Part(Smooth(Sharp(0, 10), (40, -18 + feather * 12), Sharp(150 - feather * 24, -42 + feather * 20),
                    (96 - feather * 10, 4 + feather * 12), (30, 26)), Material.Metal(metal.Lighter(.25))));
        Part(Polygon((-40, -306), (40, -306), (44, -262), (0, -222), (-44, -262)), Material.Metal(metal));
        Gem(0, -270, 20, gem);
    }

    void Bamboo()
    {
        var cane = Hex(0x9AB84A);
        // The upright canes come first and the level ones over them. They reach 308, which is 30
        // past Outer, so the ends cross at the corners, where the cords then bind them.
        foreach (int turn in (int[])[90, 270, 0, 180])
        {
            At(0, 0, turn, 1, 1, () =>
            {
                Part(Slab(12, (-308, -Outer), (308, -Outer), (308, -Inner), (-308, -Inner)), Material.Shiny(cane, .4), () =>
                {
                    for (int x = -270; x <= 270; x += 108)
                    {
                        Line(cane.Darker(.4), 7, (x, -Outer), (x + 3, -Inner));
                        Line(cane.Lighter(.35), 5, (x + 9, -Outer), (x + 12, -Inner));
                    }
                });
            });
        }
        foreach (var (x, y, turn) in Corners)
            At(x, y, turn + 45, 1, 1, () =>
            {
                for (int i = -1; i <= 1; i++) Part(Tube((-40, i * 15, 9), (40, i * 15, 9)), Hex(0xC89A5A), cast: .4, thickness: 10);
            });
        // The place, the turn and the shape are all mirrored by side, which makes the right and
        // left sprays true reflections. The 196.0 makes the whole array one of doubles.
        foreach (int side in FarAndNear)
            foreach (var (x, y, turn) in new[] { (196.0, -262.0, 62.0), (150, -272, 20), (232, -228, 110) })
                At(side * x, y, side * turn, side, 1, () => Part(Smooth(Sharp(0, 6), (-15, -30), Sharp(4, -84), (15, -30)), Hex(0x5E9A3E),
                    () => Line(Hex(0x3E6E2A), 4, (0, 0), (3, -70))));
        // Stones from the bottom up, so that each rests on the one before, with centres at 286,
        // 252 and 224. The u keeps the colours unsigned, as Hex wants them.
        foreach (var (across, height, colour) in new[] { (84, 0, 0x7E8A8Au), (62, 34, 0x98A2A0u), (40, 62, 0xB4BCB6u) })
            Part(Oval(-196, 286 - height, across * .8, 19), Hex(colour));
        // Outer petals first and the upright one last, so the flower overlaps towards its middle.
        foreach (int petal in (int[])[-2, 2, -1, 1, 0])
            At(0, 288, petal * 32, 1, 1, () => Part(Smooth(Sharp(0, 6), (-26, -34), Sharp(0, -82), (26, -34)), Hex(0xF4A8C4), () => Glow(0, -70, 40, Hex(0xFFFFFF).Fade(.5))));
    }

    /// <summary>For those who play before an audience: lamps, ear cups and a microphone.</summary>
    void Stage()
    {
        var violet = Hex(0x7A4AC8);
        Band(Material.Shiny(violet, .6), () => Sides(() => Line(violet.Darker(.35), 6, (-250, -Middle), (250, -Middle))));
        // The lamps are parts of their own, with ink and shadow, and so stand outside the band's
        // pattern. The glow comes first to lie behind its lamp.
        Sides(() =>
        {
            for (int x = -180; x <= 180; x += 60)
            {
                Glow(x, -Middle, 34, Hex(0xFFE890).Fade(.5));
                Part(Oval(x, -Middle, 12), Material.Shiny(Hex(0xFFE890), 1), ink: 4, cast: .3);
            }
        });
        // The headband ends at y -60, inside the ear cups that follow and hide its ends. The
        // microphone's arm starts from the left cup and is therefore added after it.
        Part(Tube((-286, -60, 13), (-270, -250, 15), (0, -304, 17), (270, -250, 15), (286, -60, 13)), Hex(0x3A3448), thickness: 34);
        foreach (int side in FarAndNear)
        {
            Part(Slab(20, (side * 244, -70), (side * 314, -64), (side * 314, 62), (side * 244, 68)), Hex(0x3A3448));
            Part(Slab(16, (side * 236, -60), (side * 262, -60), (side * 262, 58), (side * 236, 58)), Hex(0xD85AA0));
        }
        Part(Tube((-284, 60, 8), (-270, 190, 8), (-176, 262, 8)), Hex(0x3A3448));
        Part(Oval(-156, 268, 36, 26, 20), Hex(0x5A5468), () => Line(Hex(0x2A2438), 4, (-180, 262), (-130, 278)));
        Part(Slab(18, (-62, 238), (62, 238), (62, 312), (-62, 312)), Material.Shiny(Hex(0x3A9AC8), .7));
        Part(Star(0, 276, 30), Hex(0xFFF6E0), ink: 5);
    }

    /// <summary>Claws hold what a horned head bites into.</summary>
    void Beastly(SKColor metal)
    {
        var hide = Hex(0x5A4468);
        Band(hide, () => Sides(() =>
        {
            for (int x = -240; x <= 240; x += 40) Fill(Oval(x + Dice.Swing(8), -Middle + Dice.Swing(10), 13, 9), hide.Lighter(.2));
        }));
        // This metal lip runs from 230 to 248, so it covers the inner edge of the hide at 234.
        Part(Square(Inner + 14, 20) - Square(Inner - 4, 16), Material.Metal(metal), ink: 5);
        foreach (var (x, y, turn) in Corners.Skip(2))
            At(x, y, turn, 1, 1, () =>
            {
                Part(Slab(14, (-42, -42), (50, -42), (36, 36), (-42, 50)), Material.Metal(metal));
                Part(Oval(0, 0, 13), Material.Metal(metal.Lighter(.3)), ink: 4, cast: .3);
            });
        // The claws are drawn pointing left and mirrored by side, so both rows point inwards: the
        // tips end at 284 - 92 = 192, well inside the opening.
        foreach (int side in FarAndNear)
            for (int i = -1; i <= 1; i++)
                At(side * 284, i * 50 + 20, 0, side, 1, () => Part(Smooth(Sharp(18, -20), (-16, -26), (-58, -4), Sharp(-92, 24), (-50, 20), Sharp(18, 20)), Hex(0xF2E4C4)));
        // The horns start at 62 from the middle, under the head that follows, which is 92 wide to
        // each side.
        foreach (int side in FarAndNear)
            Part(Smooth((side * 62, -276), (side * 120, -272), (side * 196, -290), Sharp(side * 236, -318), (side * 214, -258), (side * 130, -230), (side * 62, -234)),
                Material.Metal(metal));
        Part(Smooth((-92, -282), (0, -312), (92, -282), (84, -226), (44, -204), (-44, -204), (-84, -226)), hide.Lighter(.12));
        foreach (int side in FarAndNear)
        {
            Glow(side * 40, -258, 40, Hex(0xFF6A30).Fade(.6));
            Part(Smooth(Sharp(side * 18, -250), (side * 40, -272), Sharp(side * 66, -270), (side * 46, -246)), Hex(0xFFD040), ink: 5);
        }
        // The middle tooth ends at -172 and the outermost at -188, so the row is longest in the
        // middle.
        for (int i = -2; i <= 2; i++) Part(Smooth(Sharp(i * 26 - 13, -214), Sharp(i * 26, -172 - Math.Abs(i) * 8), Sharp(i * 26 + 13, -214)), Hex(0xF2E4C4), ink: 5, cast: .4);
    }
}
