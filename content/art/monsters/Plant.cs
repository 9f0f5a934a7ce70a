/*
 * Paints one of five plant monsters, each with a face. The constructor rolls the plan number and
 * the colours that the plans share; Draw runs the method which that number selects, and the method
 * makes its remaining rolls while it paints. The ground is at y = 0 and negative y is up. Parts
 * are laid from back to front, so limbs come before the body that hides their roots, and the face
 * comes after it. Snapper, Vegetable and Tree can also call Leaf, which paints a leaf in its own
 * turned frame.
 */
namespace KestroGames.Content;

/// <summary>Snappers in pots, cacti, mushrooms, vegetables and trees.</summary>
sealed class Plant : Monster
{
    readonly int kind;
    /// <summary>
    /// Holds the same green as the material below, kept as a raw number because Leaf takes a uint
    /// and makes the colour itself.
    /// </summary>
    readonly uint leaf;
    readonly Material green;
    /// <summary>
    /// petal plays a different role in each plan: the Snapper's petals, the Cactus's flower, the
    /// Mushroom's cap and, when top is 1, the Tree's crown. Vegetable does not read it. A new
    /// colour must therefore suit all four uses.
    /// </summary>
    readonly SKColor petal, iris;

    public Plant(Figure figure) : base(figure)
    {
        kind = Dice.Below("kind", 5);
        leaf = Dice.Pick("green", 0x6FA03Au, 0x4F8F5Au, 0x8FA83Au);
        green = Hex(leaf);
        petal = Dice.Pick("petal", Hex(0xD8507A), Hex(0xF0A030), Hex(0x8A56C0), Hex(0xD0402E), Hex(0x3FA0C0));
        iris = Dice.Pick("iris", Hex(0xC8402E), Hex(0xE0A020), Hex(0x5A8A3A));
    }

    public override void Draw()
    {
        // kind indexes this list, so the bound of 5 in the constructor must match the number of
        // entries. Raising the bound alone would index past the end and throw.
        Action[] plans = [Snapper, Cactus, Mushroom, Vegetable, Tree];
        plans[kind]();
    }

    void Snapper()
    {
        double lean = Dice.Between("ln", -70, 50);
        Part(Tube((0, -100, 34), (60 + lean, -230, 28), (-30 + lean, -360, 30)), green, () =>
        {
            for (int i = 0; i < 6; i++)
                Line(green.Colour.Darker(.4).Fade(.6), 6, (-60 + lean, -130 - i * 40), (90 + lean, -120 - i * 40));
        });
        // Three thorns climb the stem at y = -180, -236 and -292. Each shifts 14 to the left of
        // the one below, to follow the stem as it bends back towards the head.
        for (int i = 0; i < 3; i++)
        {
            double y = -180 - i * 56;
            Part(Smooth(Sharp(60 + lean * .6 - i * 14, y - 12), Sharp(104 + lean * .6 - i * 14, y - 26), Sharp(56 + lean * .6 - i * 14, y + 14)),
                Hex(0xF0E2C0), cast: .2);
        }
        // Either base is painted after the stem, whose lower end starts at y = -100. The pot spans
        // -130 to 0 and its rim comes later to overlap the top edge; the other branch heaps soil
        // there instead.
        if (Dice.Chance("pot", .6))
        {
            Part(Slab(10, (-110, -130), (110, -130), (84, 0), (-84, 0)), Hex(0xC26A3A), () =>
            {
                for (int i = -2; i < 3; i++)
                    Fill(Polygon((i * 44 - 16, -60), (i * 44, -86), (i * 44 + 16, -60), (i * 44, -34)), Hex(0xF0D8A0));
            });
            Part(Slab(8, (-132, -150), (132, -150), (132, -106), (-132, -106)), Hex(0xD07A46));
        }
        else
            Part(Tufts(Smooth((-180, 0), (-130, -60), (0, -90), (130, -60), (180, 0), (0, 10)), 34, 7, 0), Hex(0x7A5234));
        // The tuples hold rotation, length and side, while Leaf takes length before rotation.
        // Angles past -90 point left and carry side -1, which mirrors the leaf so that its fuller
        // edge stays uppermost.
        foreach (var (r, l, s) in new[] { (-16, 190, 1), (-164, 210, -1), (-48, 170, 1), (-134, 180, -1) })
            Leaf(0, -130, l, r, leaf, .34, s);
        // Everything in this callback is relative to the head's centre, so the tilt turns petals,
        // eyes and mouth together. The head reaches 146 below that centre, to about -324, and so
        // overlaps the stem's end at -360.
        At(-40 + lean, -470, Dice.Between("tilt", -10, 6), 1, 1, () =>
        {
            // Keep the choices even. Petals alternate between two shades by index, and with an odd
            // number the last and first would be neighbours of the same shade.
            int petals = Dice.Pick("pn", 8, 10, 12);
            double length = Dice.Between("pl", 56, 90);
            for (int i = 0; i < petals; i++)
            {
                // Angles are in degrees: 8 petals stand 45 apart, 12 stand 30 apart, and the ring
                // is turned by 8.
                double angle = i * 360.0 / petals + 8;
                Part(Smooth((130 * Cos(angle - 12), 120 * Sin(angle - 12)), ((150 + length * .6) * Cos(angle - 11), (140 + length * .6) * Sin(angle - 11)),
                    Sharp((158 + length) * Cos(angle + 3), (148 + length) * Sin(angle + 3)),
                    ((150 + length * .6) * Cos(angle + 12), (140 + length * .6) * Sin(angle + 12)), (130 * Cos(angle + 12), 120 * Sin(angle + 12)),
                    (90 * Cos(angle), 90 * Sin(angle))), i % 2 == 0 ? petal : (Material)petal.Lighter(.2),
                    () => Line(petal.Darker(.4), 5, (120 * Cos(angle), 110 * Sin(angle)), ((140 + length * .6) * Cos(angle), (130 + length * .6) * Sin(angle))));
            }
            // The face oval is painted over the ring and hides the petal roots, which start inside
            // it: 130 against a half-width of 158, and 120 against a half-height of 146.
            Part(Oval(0, 0, 158, 146), green.Lighter(.12), () =>
            {
                for (int i = 0; i < 12; i++)
                    Fill(Oval(Dice.Swing(130), Dice.Swing(120), Dice.Between(4, 9)), green.Colour.Darker(.3).Fade(.6));
            });
            Eye(46, -56, 38, Mood, 1, iris, green.Colour);
            Eye(-66, -52, 46, Mood, -1, iris, green.Colour);
            Mouth(-14, 14, 220, Dice.Between("mouth", 70, 106), Dice.Between("smile", 0, 26), Dice.Pick("teeth", "fang", "both", "saw"));
        });
    }

    void Cactus()
    {
        double width = Dice.Between("width", 104, 140);
        double height = Dice.Between("height", 420, 540);
        // Takes width from the enclosing method, so a wider cactus carries its arms further out.
        // The root at .7 of width lies within the body outline, which is why both calls come
        // before the body is painted.
        void Arm(int side, double y, double length)
        {
            Part(Tube((side * width * .7, y, 44), (side * (width + length), y + 8, 46), (side * (width + length + 14), y - 110, 42)), green);
            for (int i = 0; i < 5; i++)
                Line(4.6, (side * (width + length + 14) + Dice.Swing(34), y - 110 + i * 24),
                    (side * (width + length + 14) + Dice.Swing(34) + side * 14, y - 124 + i * 24));
        }
        Arm(1, -height * .42, Dice.Between("a1", 40, 80));
        Arm(-1, -height * .54, Dice.Between("a2", 40, 80));
        foreach (int side in FarAndNear)
            Foot(side * width * .5 + 16, 0, 44, green.Darker(.15), 3, false);
        var body = Smooth((-width * .6, -height * .94), (0, -height * 1.02), (width * .6, -height * .94), (width * .98, -height * .6),
            (width * 1.04, -height * .25), (width * .7, -30), (-width * .7, -30), (-width * 1.04, -height * .25), (-width * .98, -height * .6));
        Part(body, green, () =>
        {
            for (int i = -2; i < 3; i++)
            {
                Line(green.Colour.Darker(.36).Fade(.8), 9, (i * width * .26, -height), (i * width * .44, -height * .5), (i * width * .32, -20));
                Line(green.Colour.Lighter(.4).Fade(.7), 5, (i * width * .26 - 9, -height), (i * width * .44 - 9, -height * .5),
                    (i * width * .32 - 9, -20));
            }
        });
        for (int i = 0; i < 26; i++)
        {
            double x = Dice.Swing(width * .9);
            double y = -Dice.Between(50, height * .96);
            // Leaves the face free of spines, so fewer than 26 may appear. The 14 centres the gap
            // on the mouth at x = -14. With width 120 and height 500, it skips x from -110 to 82
            // where y is between -400 and -170.
            if (y < -height * .34 && y > -height * .8 && Math.Abs(x + 14) < width * .8)
                continue;
            Line(Hex(0xFFF6DC), 5, (x, y), (x + Dice.Swing(10), y - 15));
        }
        Eye(36, -height * .66, 36, Mood, 1, iris, green.Colour);
        Eye(-60, -height * .655, 43, Mood, -1, iris, green.Colour);
        Mouth(-14, -height * .48, width * 1.1, Dice.Between("mouth", 24, 60), Dice.Between("smile", -16, 20),
            Dice.Pick("teeth", "gap", "flat", "one", "saw"));
        At(10, -height * 1.0, 8, 1, 1, () =>
        {
            // Seven petals at steps of 51 degrees end at 306, which leaves 54 to the first, so the
            // ring looks evenly closed.
            for (int i = 0; i < 7; i++)
                Part(Oval(36 * Cos(i * 51), -26 + 26 * Sin(i * 51), 25, 17, i * 51), petal);
            Part(Oval(0, -26, 20, 16), Gold);
        });
        if (Dice.Chance("must", .5))
            foreach (int side in FarAndNear)
                Part(Smooth((-14, -height * .52), (-14 + side * 50, -height * .53), Sharp(-14 + side * 100, -height * .57),
                    (-14 + side * 54, -height * .48)), Hex(0x3A2A26));
    }

    void Mushroom()
    {
        double capWidth = Dice.Between("cw", 210, 290);
        double capHeight = Dice.Between("ch", 150, 260);
        var cap = petal;
        Material stem = Hex(0xF2E6CC);
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 50, -80, 30), (side * 58, -24, 26)), stem.Darker(.1));
            Boot(side * 60, 0, 34, Wood, 0xE0B85A);
        }
        Part(Tube((70, -210, 22), (150, -170, 20), (190, -230, 18)), stem);
        Fist(194, -244, 30, 0, stem, -1);
        Part(Tube((-70, -210, 22), (-150, -180, 20), (-196, -250, 18)), stem);
        // The weapon comes after the arm but before the fist at nearly the same point, so that the
        // fingers close over the grip.
        if (Dice.Chance("armed", .6))
        {
            At(-198, -260, -16, .8, .8, () =>
            {
                if (Dice.Chance("w2"))
                    Weapons.Mace();
                else
                    Weapons.Sword();
            });
        }
        Fist(-198, -262, 32, 0, stem);
        Part(Smooth((-90, -330), (90, -330), (116, -200), (124, -90), (60, -44), (-60, -44), (-126, -90), (-116, -200)), stem, () =>
        {
            for (int i = -3; i < 4; i++)
                Line(Hex(0xB8A47E).Fade(.6), 5, (i * 30, -330), (i * 37, -60));
        });
        // The cap goes on after the stem to hide its flat top at -330. Its underside ends at about
        // -270 in the middle, just above the eyes, which reach up to -251.
        Part(Smooth(Sharp(-capWidth, -300), (-capWidth * .92, -330 - capHeight * .5), (-capWidth * .4, -330 - capHeight),
            (capWidth * .4, -330 - capHeight), (capWidth * .92, -330 - capHeight * .5), Sharp(capWidth, -300), (capWidth * .5, -270), (0, -282),
            (-capWidth * .5, -270)), Shiny(cap, .7), () =>
        {
            for (int i = 0; i < 11; i++)
            {
                double x = -capWidth * .85 + i * capWidth * .17 + Dice.Swing(16);
                // Scales the height of each spot by an ellipse so that spots stay under the
                // falling edge of the cap. For a cap of 250 by 200, a spot at x = 0 lies 20 to 180
                // above -320, but at x = -212.5 the root is .53 and the range shrinks to about 11
                // to 95. The floor of .1 keeps the root real if x passes the edge.
                double y = -320
                    - Dice.Between(.1, .9) * capHeight * Math.Sqrt(Math.Max(.1, 1 - x * x / (capWidth * capWidth)));
                Fill(Oval(x, y, Dice.Between(14, 32), Dice.Between(12, 24)), Hex(0xFFF6E0));
            }
        });
        Eye(34, -212, 34, Mood, 1, iris, stem.Colour);
        Eye(-58, -210, 41, Mood, -1, iris, stem.Colour);
        Mouth(-14, -142, 120, Dice.Between("mouth", 20, 52), Dice.Between("smile", -14, 20), Dice.Pick("teeth", "one", "gap", "fang", "none"));
    }

    void Vegetable()
    {
        int vegetable = Dice.Below("veg", 4);
        // Picks colour and outline together. The last arm also stands for 3, and the tests on
        // vegetable further down rely on this numbering, so a new shape needs its own topY, eyeY
        // and markings.
        var (colour, body) = vegetable switch
        {
            0 => (Hex(0xE8842A), Smooth((-70, -400), (0, -380), (70, -400), (190, -370), (236, -220), (180, -90), (60, -60), (0, -70), (-60, -60),
                (-180, -90), (-236, -220), (-190, -370))),
            1 => (Hex(0xE8DCE8), Smooth((0, -430), (130, -390), (190, -260), (120, -130), (30, -80), Sharp(0, -40), (-30, -80), (-120, -130),
                (-190, -260), (-130, -390))),
            2 => (Hex(0xE8802A), Smooth((0, -520), (110, -490), (130, -390), (80, -200), Sharp(10, -40), (-70, -200), (-130, -390), (-110, -490))),
            _ => (Hex(0xC88A4A), Smooth((-30, -470), (70, -460), (150, -360), (130, -220), (150, -100), (40, -50), (-90, -60), (-150, -150),
                (-120, -270), (-150, -390))),
        };
        Material skin = colour;
        // Follows the top of each outline, for instance -500 for the shape that peaks at -520. The
        // stalk starts 16 lower than this, inside the body, so no gap shows.
        double topY = vegetable == 2 ? -500 : vegetable == 3 ? -460 : vegetable == 0 ? -390 : -420;
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 46, -90, 17), (side * 60, -50, 15), (side * 56, -16, 14)), skin.Darker(.15));
            Foot(side * 58, 0, 28, skin.Darker(.15), 3, false);
            Part(Tube((side * 90, -240, 17), (side * 200, -200, 15), (side * (vegetable == 0 ? 300 : 240), -280, 12)), vegetable == 0 ? green
                : skin.Darker(.05));
            Paw(side * (vegetable == 0 ? 304 : 244), -294, 26, side * 10, vegetable == 0 ? green : skin.Darker(.05), 3, 0xFFF3D6, 0);
        }
        Part(body, skin, () =>
        {
            // Two ribs on each side bulge outwards; the middle one is left out to keep the face
            // clear.
            if (vegetable == 0)
                for (int i = -2; i < 3; i++)
                    if (i != 0)
                        Line(colour.Darker(.4).Fade(.8), 10, (i * 34, -400), (i * 86, -230), (i * 40, -60));
            // The coloured top is wider than the body, 220 against 190, and relies on Part to keep
            // the callback's marks within the outline.
            if (vegetable == 1)
                Fill(Smooth((-220, -300), (0, -270), (220, -300), (220, -480), (-220, -480)), Hex(0xA04A90));
            if (vegetable is 2 or 3)
                for (int i = 0; i < 10; i++)
                {
                    double x = Dice.Swing(110);
                    double y = -Dice.Between(90, 470);
                    Line(colour.Darker(.35).Fade(.8), 6, (x - 14, y), (x + 14, y + 4));
                }
        });
        Part(Tube((0, topY + 16, 15), (6, topY - 30, 13), (-16, topY - 60, 12)), green);
        foreach (var (r, l, s) in new[] { (-60, 130, 1), (-120, 140, -1), (-90, 150, 1), (-20, 110, 1), (-160, 110, -1) })
            Leaf(0, topY - 4, l, r, leaf, .32, s);
        // Puts the face near the widest row of each shape: shape 2 is widest at -390, shape 3 is
        // 150 wide at -360, and the other two widen lower down.
        double eyeY = vegetable == 2 ? -390 : vegetable == 3 ? -360 : -270;
        // The carved face is for shape 0 alone. For the other shapes the first test already fails,
        // so the roll is not made and they get the ordinary face.
        if (vegetable == 0 && Dice.Chance("jack", .6))
        {
            foreach (int side in FarAndNear)
            {
                // A triangle whose tip follows the mood. For side 1 the base runs from x = 30 to
                // 110 at y = -248; the tip is at (106, -316) when the slant is positive, near the
                // outer corner, and otherwise at (66, -330), near the middle.
                var eye = Polygon((-14 + side * 44, eyeY + 22), (-14 + side * (Mood.Slant > 0 ? 120 : 80), eyeY - (Mood.Slant > 0 ? 46 : 60)),
                    (-14 + side * 124, eyeY + 22));
                // Half of a stroke falls inside its path and the fill then covers that half, so
                // the doubled width leaves one InkWidth showing outside.
                Stroke(eye, InkWidth * 2, Tone.Ink);
                Fill(eye, Hex(0xFFD040));
                Clip(eye, () => Uncovered(eye, 4, 8, Hex(0xC85A10)));
            }
            var mouth = Mouth(-10, -186, 240, 64, 34, "gap", false, 0, Hex(0xE8842A), 5, Hex(0xFFC030));
        }
        else
        {
            Eye(44, eyeY, 38, Mood, 1, iris, colour);
            Eye(-66, eyeY + 2, 46, Mood, -1, iris, colour);
            Mouth(-14, eyeY + 66, 130, Dice.Between("mouth", 30, 70), Dice.Between("smile", -14, 22),
                Dice.Pick("teeth", "one", "gap", "saw", "fang"));
        }
    }

    void Tree()
    {
        Material wood = Hex(Dice.Pick("wd", 0x8A6240u, 0x6E5A4Au, 0xA07A50u));
        // side mirrors the whole limb. Its root at x = 90 lies inside the trunk, which is painted
        // later and hides the joint.
        void Branch(int side)
        {
            Part(Tube((side * 90, -330, 40), (side * 190, -350, 32), (side * 270, -450, 25), (side * 290, -510, 20)), wood);
            // Three twigs fan out from the branch's end. Math.Abs(i - 1) makes the middle one
            // tallest, at -600, and the outer two stop at -580.
            for (int i = 0; i < 3; i++)
                Part(Tube((side * 288, -500, 13), (side * (270 + i * 34), -560, 9), (side * (250 + i * 52), -600 + Math.Abs(i - 1) * 20, 3)), wood);
            Part(Scallops(Oval(side * 214, -400, 40, 27), 32, 13), green);
        }
        Branch(1);
        Branch(-1);
        var body = Smooth((-110, -520), (110, -520), (126, -330), (140, -160), (190, -60), Sharp(280, -4), (140, -10), (90, -40), Sharp(60, 4),
            (-30, -30), Sharp(-90, 6), (-130, -30), Sharp(-270, -2), (-190, -70), (-150, -170), (-126, -330));
        Part(body, wood, () =>
        {
            for (int i = -3; i < 4; i++)
                Line(wood.Colour.Darker(.4).Fade(.8), 7, (i * 34, -520), (i * 38 + Dice.Swing(16), -300), (i * 50, -60));
            for (int i = 0; i < 2; i++)
                Stroke(Oval(80 - i * 150, -130 + i * 10, 24, 17), 6, wood.Colour.Darker(.45));
        });
        // 0 gives a green crown, 1 a crown in the petal colour, and 2 a sawn top with rings and a
        // sprouting twig. Each covers the trunk's flat end at -520, so this must follow the trunk.
        int top = Dice.Below("tp", 3);
        if (top < 2)
        {
            Part(Scallops(Smooth((-200, -500), (-230, -610), (-120, -700), (20, -720), (160, -690), (236, -590), (190, -500), (0, -480)), 74, 30),
                top == 0 ? green : (Material)petal, () =>
            {
                for (int i = 0; i < 16; i++)
                {
                    double x = Dice.Swing(190);
                    double y = -Dice.Between(500, 700);
                    Line((top == 0 ? green.Colour : petal).Darker(.35).Fade(.6), 6, (x - 16, y), (x, y + 9), (x + 16, y));
                }
            });
        }
        else
        {
            Part(Oval(0, -516, 112, 34), Hex(0xD8B07A), () =>
            {
                Stroke(Oval(0, -516, 76, 22), 5, Hex(0x9A7040));
                Stroke(Oval(4, -516, 40, 11), 5, Hex(0x9A7040));
            });
            Part(Tube((60, -520, 9), (80, -580, 8)), green);
            Leaf(80, -576, 70, -30, leaf);
            Leaf(80, -576, 60, -140, leaf, .34, -1);
        }
        Eye(44, -360, 36, Mood, 1, iris, wood.Colour);
        Eye(-66, -358, 43, Mood, -1, iris, wood.Colour);
        Part(Tube((-12, -330, 17), (-60, -300, 15), (-96, -290, 11)), wood);
        Mouth(-14, -250, 150, Dice.Between("mouth", 30, 64), Dice.Between("smile", -20, 16), Dice.Pick("teeth", "one", "gap", "saw", "none"), false);
        foreach (int side in FarAndNear)
            Brow(-10 + side * 56, -420, 90, Mood.Slant * .7, side, green.Colour.Darker(.1), .4);
    }

    /// <summary>
    /// The leaf grows from (0, 0) along x, and At places, turns and mirrors it. The outline is
    /// fuller on the negative y side: with length 200 and width .34 its points lie 54 to that side
    /// and 34 to the other.
    /// </summary>
    void Leaf(double x, double y, double length, double rot, uint kind = 0x6FA03A, double width = .34, int side = 1) => At(x, y, rot, 1, side, () =>
    {
        var colour = Hex(kind);
        Part(Smooth(Sharp(0, 0), (length * .25, -length * width * .8), (length * .65, -length * width * .8), Sharp(length, -length * .06), (length * .65, length * width * .45),
            (length * .25, length * width * .5)), colour, () =>
        {
            Line(colour.Darker(.45), 6, (0, 0), (length * .5, -length * .09), (length * .95, -length * .06));
            for (int i = 1; i < 4; i++)
            {
                // Side veins leave the midrib at .2, .4 and .6 of the length and end .14 further
                // on, so they slant towards the tip.
                Line(colour.Darker(.4).Fade(.8), 4, (length * i * .2, -length * .05), (length * (i * .2 + .14), -length * width * .6));
                Line(colour.Darker(.4).Fade(.8), 4, (length * i * .2, -length * .05), (length * (i * .2 + .14), length * width * .34));
            }
        });
    });
}
