/*
 * Paints one of several insects, each with a body plan of its own. The constructor rolls the kind
 * and the shared colours; Draw uses the kind to pick a plan from a table and runs it. Each plan
 * paints from back to front and rolls its own sizes and patterns. Beetle and Caterpillar share
 * Head, which is built around a radius, whereas Flier and Spider lay out their own faces. Leg
 * serves the beetle alone, and Wing the fliers.
 */
namespace KestroGames.Content;

/// <summary>Beetles, gnats, wasps, spiders and caterpillars.</summary>
sealed class Insect : Monster
{
    readonly int kind;
    readonly SKColor colour, dark, accent, iris;
    readonly Material shell;

    public Insect(Figure figure) : base(figure)
    {
        kind = Dice.Below("kind", 5);
        colour = Dice.Pick("colour", Hex(0x4F9A4A), Hex(0xC8482E), Hex(0x3F7FB0), Hex(0x8A56B0), Hex(0xD89A2E), Hex(0x4A4258));
        shell = Shiny(colour, .8);
        dark = Hex(0x3E3038);
        accent = Dice.Pick("accent", Hex(0xF0D060), Hex(0xF0E4C8), Hex(0x2E2430), Hex(0xE07A30));
        iris = Dice.Pick("iris", Hex(0xC8402E), Hex(0xE0A020), Hex(0x5A9A3A));
    }

    public override void Draw()
    {
        // Indexed by kind, so its length must match the bound of 5 rolled in the constructor.
        // Flier stands twice on purpose: kinds 1 and 2 share the plan, and it checks for 2 itself
        // to paint the bee.
        Action[] plans = [Beetle, Flier, Flier, Spider, Caterpillar];
        plans[kind]();
    }

    void Beetle()
    {
        double width = Dice.Between("width", 200, 260);
        double height = Dice.Between("height", 270, 380);
        // Far legs first, then the underside, then the near legs, so the belly separates the two
        // rows. Hips, knees and feet advance by different steps, which fans the legs out: the last
        // one here has its hip at x = 150, knee at 170 and foot at 150.
        for (int i = 0; i < 3; i++)
            Leg(-90 + i * 120, -120, -150 + i * 160, -250, -190 + i * 170, 17, dark.Darker(.1));
        Part(Smooth((-190, -170), (width, -190), (width + 20, -90), (0, -66), (-170, -90)), accent.Darker(.2), () =>
        {
            for (int i = 0; i < 7; i++)
                Line(accent.Darker(.6), 6, (-150 + i * 56, -180), (-160 + i * 56, -60));
        });
        for (int i = 0; i < 3; i++)
            Leg(-110 + i * 130, -110, -190 + i * 170, -150, -230 + i * 190, 20, dark);
        // Width moves the rear edge and height the top. With 230 and 300 the back peaks at (-40,
        // -360) and ends at (290, -110). The stripes and the seam below use the same two values,
        // so they follow the outline.
        var back = Smooth(Sharp(-176, -130), (-170, -height * .7), (-40, -height - 60), (width * .6, -height), (width + 40, -height * .5),
            Sharp(width + 60, -110), (40, -136));
        // Spikes precede the back so that the shell covers their bases.
        if (Dice.Chance("spikes", .5))
            Spikes(back, -120, -10, 6, 20, 66, accent);
        Part(back, shell, () =>
        {
            int pattern = Dice.Below("pat", 4);
            if (pattern == 0)
                foreach (var (x, y, r) in new[] { (-90, -230, 34), (30, -330, 40), (60, -200, 32), (170, -250, 34), (-20, -160, 22) })
                    Fill(Oval(x, y, r), dark);
            else if (pattern == 1)
                for (int i = 0; i < 4; i++)
                    Fill(Tube((-160 + i * 110, -130, 17), (-130 + i * 110, -height * .6, 19), (-40 + i * 90, -height - 60, 13)), accent);
            else if (pattern == 2)
                for (int i = 0; i < 4; i++)
                    Fill(Star(-90 + i * 80, -190 - i % 2 * 90, 34), accent);
            else
            {
                Fill(Oval(40, -240, 74), Hex(0xF0E2C0));
                Fill(Oval(14, -250, 19), dark);
                Fill(Oval(70, -250, 19), dark);
            }
            // The seam comes after the pattern, otherwise spots or stripes would paint over it.
            Line(InkWidth * 1.2, (-40, -height - 60), (60, -height * .6), (100, -120));
        });
        Head(-226, -210, 104);
    }

    void Flier()
    {
        // Only fliers lift off the ground and change their shadow; the other plans leave both
        // settings as the base class has them.
        Hover = Dice.Between("hv", 40, 100);
        ShadowStrength = .6;
        bool bee = kind == 2;
        // Both wings turn about the same root at (40, -470), the far one to -38 degrees and the
        // near one to -100. The body is painted later and covers that root.
        foreach (int side in FarAndNear)
            At(40, -470, 0, 1, 1, () => Wing(Dice.Between("wl", 260, 330), Dice.Between("ww", 130, 190), side > 0 ? -38 : -100));
        for (int i = 0; i < 3; i++)
        {
            Part(Tube((-40 + i * 44, -300, 12), (-80 + i * 60, -200, 10), (-50 + i * 64, -120, 9)), dark);
            // The test stops early for the plain flier, which wears boots on all three legs
            // without a roll. A bee asks Dice at each leg.
            if (!bee || Dice.Chance("bt", .4))
                Boot(-48 + i * 64, -90, 24, Hex(0x8A5230), 0xE0B85A);
        }
        Part(bee ? Smooth((20, -440), (140, -420), (220, -310), (210, -200), Sharp(170, -110), (90, -190), (20, -300))
            : Smooth((20, -440), (110, -420), (170, -300), (190, -180), Sharp(210, -80), (120, -170), (50, -290)), bee ? Shiny(Hex(0xF0B830), .5)
            : shell, () =>
        {
            for (int i = 0; i < 5; i++)
                Fill(Tube((-20 + i * 24, -300 + i * 44, 17), (90 + i * 20, -390 + i * 52, 18), (230, -390 + i * 66, 17)), dark);
        });
        // Only the bee has a sting. It is painted after the abdomen and starts inside its pointed
        // end.
        if (bee)
            Part(Smooth(Sharp(150, -150), Sharp(196, -160), Sharp(200, -50)), Metal(0xB4BEC6));
        Part(Tufts(Oval(0, -410, 104, 94), 32, 17, .4), bee ? Hex(0xE8A030) : (Material)colour.Darker(.2));
        At(-80, -470, 0, 1, 1, () =>
        {
            foreach (int side in FarAndNear)
                Part(Tube((side * 26, -80, 6), (side * 50 - 20, -140, 5), (side * 90 - 30, -150, 5)), dark);
            Part(Oval(0, 0, 104, 94), bee ? Hex(0xF0C040) : shell);
            // Repeats the head's base colour for the eyes, so a change to the head's colour above
            // must be made here too.
            var face = bee ? Hex(0xF0C040) : colour;
            Eye(46, -24, 50, Mood, 1, iris, face);
            Eye(-60, -20, 62, Mood, -1, iris, face);
            // The plain flier gets a trunk that narrows from 17 to 1 where the bee has a mouth.
            if (!bee)
                Part(Tube((-20, 44, 17), (-70, 110, 11), (-130, 170, 5), (-160, 200, 1)), dark);
            else
                Mouth(-16, 50, 84, 30, 8, "one");
            if (Dice.Chance("hat", .4))
                Hat(0, -82, 180, Dice.Below("hat", 5));
        });
    }

    void Spider()
    {
        double headY = -220;
        foreach (int side in FarAndNear)
            for (int i = 0; i < 4; i++)
            {
                // Knees move outwards by 46 and down by 54 per leg, with the far side 20 higher:
                // the first far knee is at (190, -420), the last near one at (-328, -238). The
                // feet go from 30 outside the knee for the first leg to 36 inside it for the last,
                // which gives the legs their spread.
                double kx = side * (190 + i * 46), ky = -400 + i * 54 - (side > 0 ? 20 : 0);
                Part(Tube((side * 50, headY + 10, 20), (kx * .66, ky + 30, 19), (kx, ky, 15), (kx + side * 40, ky * .5, 12),
                    (kx + side * (30 - i * 22), -4, 4)), i % 2 == 0 ? shell.Darker(.2) : shell.Darker(.3), () =>
                {
                    for (int j = 0; j < 4; j++)
                        Line(accent.Fade(.8), 12, (kx - 50, ky * .9 + j * 80), (kx + 110, ky * .9 + j * 80));
                });
            }
        Part(Tufts(Oval(40, -360, 190, 164), 46, 24, .9, null, true), shell, () =>
        {
            // Three markings, one per spider. The last is an hourglass: its corners pinch to a
            // waist only 2 wide at y = -430, between x = 44 and 46.
            int pattern = Dice.Below("pat", 3);
            if (pattern == 0)
            {
                Fill(Oval(60, -420, 56, 50), accent);
                Fill(Oval(40, -424, 14), dark);
                Fill(Oval(84, -424, 14), dark);
                Fill(Slab(4, (38, -390), (84, -390), (80, -356), (42, -356)), accent);
            }
            else if (pattern == 1)
                for (int i = 0; i < 5; i++)
                    Fill(Tube((-160, -480 + i * 54, 12), (40, -500 + i * 54, 15), (260, -480 + i * 54, 12)), accent);
            else
            {
                Fill(Polygon((0, -500), (90, -500), (46, -430), (90, -360), (0, -360), (44, -430)), accent);
            }
        });
        // Painted after legs and abdomen, so it hides the inner leg ends at x = 50 and -50 and
        // forms the base for the face.
        Part(Tufts(Oval(-20, -190, 136, 118), 40, 20, .9, null, true), shell.Lighter(.08));
        foreach (int side in FarAndNear)
            Part(Tube((side * 40 - 30, -110, 22), (side * 56 - 32, -70, 17), (side * 36 - 32, -26, 1)), Hex(0xF0E2C0));
        Mouth(-32, -146, 120, 34, 6, "saw");
        Eye(30, -210, 36, Mood, 1, iris, colour);
        Eye(-84, -208, 44, Mood, -1, iris, colour);
        // Four plain beads above the two expressive eyes bring the total to six.
        foreach (var (x, y, r) in new[] { (70, -256, 16), (14, -274, 19), (-46, -280, 21), (-110, -270, 17) })
            Bead(x, y, r, iris);
    }

    void Caterpillar()
    {
        int segments = 6;
        // Runs from tail to front, so each segment overlaps the one behind it and the head,
        // painted afterwards, covers the first.
        for (int i = segments - 1; i >= 0; i--)
        {
            double x = -60 + i * 78;
            // The first two segments rear up, odd ones sit 16 higher, and those past 3 sink as
            // they shrink, which keeps them close to the ground. From front to back y is -268,
            // -198, -96, -112, -82, -84, while the radius falls from 102 to 72.
            double y = -96 - Math.Max(0, 2 - i) * 86 - (i % 2) * 16 + (i > 3 ? (i - 3) * 14 : 0);
            double r = 102 - i * 6;
            if (i == 0)
                x = -70;
            // Feet rise with the reared segments: y = -162 for the first, -88 for the second and
            // -14 for the rest. They precede their segment, which covers their upper part.
            foreach (int side in FarAndNear)
                Part(Oval(x + side * 26 - 10, -14 - (i < 2 ? (2 - i) * 74 : 0), 22, 15), accent);
            Part(Oval(x, y, r, r * .95), i % 2 == 0 ? shell : shell.Lighter(.2),
                () => Fill(Oval(x - 10, y + r * .2, r * .42, r * .32), accent.Fade(.7)));
            if (Dice.Chance("sp", .6))
                At(x + 10, y - r * .9, 12, 1, 1, () => Part(Smooth(Sharp(-13, 14), Sharp(4, -50), Sharp(14, 14)), accent));
        }
        Head(-130, -384, 122);
        // Repeats the centre passed to Head, so both calls must change together for the hat to
        // stay on.
        if (Dice.Chance("hat", .5))
            At(-130, -384, 0, 1, 1, () => Hat(0, -100, 190, Dice.Below("hat", 5)));
    }

    /// <summary>
    /// Takes hip, knee and the foot's x; the foot itself rests near the ground. The shin bends
    /// through a point 30% of the way across to the foot and at 40% of the knee's height: a knee at
    /// (-190, -150) with the foot at -230 gives (-202, -60).
    /// </summary>
    void Leg(double x, double y, double kx, double ky, double fx, double radius, Material skin)
    {
        Part(Tube((x, y, radius * 1.1), (kx, ky, radius * .95), (kx + (fx - kx) * .3, ky * .4, radius * .7), (fx, -10, radius * .62)), skin);
        Part(Oval(fx - 8, -8, radius * 1.5, radius * .72), skin);
    }

    /// <summary>
    /// Sizes follow the radius, so one method suits the beetle's 104 and the caterpillar's 122.
    /// Many features carry a fixed shift to the left, which turns the face towards the front.
    /// </summary>
    void Head(double x, double y, double radius)
    {
        At(x, y, Dice.Between("tilt", -8, 8), 1, 1, () =>
        {
            foreach (int side in FarAndNear)
            {
                Part(Tube((side * radius * .3 - 10, -radius * .8, 7), (side * radius * .6 - 20, -radius * 1.5, 6), (side * radius * 1.0 - 30, -radius * 1.8, 5)), dark);
                Part(Oval(side * radius * 1.04 - 32, -radius * 1.84, 15), accent);
            }
            // Value 0 gives a pair of jaws, painted before the head so that it hides their roots.
            // Value 1 gives a single horn, painted after it, and 2 gives neither.
            int mandibles = Dice.Below("mand", 3);
            if (mandibles == 0)
                foreach (int side in FarAndNear)
                    Part(Tube((side * radius * .5 - 14, radius * .6, 20), (side * radius * .9 - 20, radius * 1.05, 17), (side * radius * .5 - 20, radius * 1.5, 9),
                        (side * radius * .14 - 20, radius * 1.56, 1)), Hex(0x5A3A2A));
            Part(Oval(0, 0, radius, radius * .92), shell.Darker(.12));
            if (mandibles == 1)
                Part(Tube((-10, -radius * .7, 26), (-30, -radius * 1.4, 20), (-90, -radius * 2.0, 12), (-130, -radius * 2.0, 2)), shell.Darker(.2));
            Eye(radius * .42 - 14, -radius * .16, radius * .36, Mood, 1, iris, colour);
            Eye(-radius * .44 - 14, -radius * .14, radius * .43, Mood, -1, iris, colour);
            Mouth(-16, radius * .36, radius * 1.0, Dice.Between("mouth", 24, 46), Dice.Between("smile", -8, 18),
                Dice.Pick("teeth", "fang", "one", "saw", "gap"));
        });
    }

    /// <summary>
    /// Laid out along the x axis from its root at the origin and then turned by rot, so the caller
    /// has only to place the root.
    /// </summary>
    void Wing(double length, double width, double rot)
    {
        At(0, 0, rot, 1, 1, () =>
        {
            var wing = Smooth(Sharp(0, 0), (length * .4, -width * .5), (length * .85, -width * .62), (length, -width * .1), (length * .7, width * .34),
                (length * .3, width * .2));
            Part(wing, new Material(Hex(0xD4ECF4)) { Shading = .5 }, () =>
            {
                // Each vein is a fraction of the width, negative above the axis: a width of 160
                // ends them at y = -64, -16 and 25.6.
                foreach (double vein in new[] { -.4, -.1, .16 })
                    Line(Hex(0x6A9AB0), 5, (0, 0), (length * .5, width * vein * .8), (length * .95, width * vein));
            });
        });
    }
}
