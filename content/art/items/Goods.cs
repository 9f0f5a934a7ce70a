/*
 * Paints loose goods, one public method for each sort of item, and every method can be called on
 * its own. Shapes go down from back to front, so the order of the Part calls decides what hides
 * what, and many joints are covered by a later piece. Variety comes partly from arguments and
 * partly from Dice, which Potion, Key, Scroll, Egg and OpenEgg consult directly. Nest reuses Egg
 * at a smaller scale, and both egg methods share the private Sign for the element's shape.
 */
namespace KestroGames.Content;

/// <summary>Potions, gems, keys, fruits, scrolls, coins, mushrooms and hourglasses.</summary>
sealed class Goods(Figure figure) : ItemSketch(figure)
{
    /// <param name="size">1 to 3; the largest come in the finest bottles.</param>
    public void Potion(uint colour, int size)
    {
        // Each size owns two neighbouring bottle shapes. Size 1 gives 2 or 3, size 2 gives 4 or 5,
        // and size 3 wraps round, 6 % 6 = 0, to give 0 or 1. Another pair of shapes would need a
        // larger modulus as well as new cases.
        int kind = size * 2 % 6 + Dice.Below("kind", 2);
        var liquid = Hex(colour);
        var glass = Hex(0xCFE4E8);
        var bottle = kind switch
        {
            0 => Smooth(Sharp(-26, -70), (-30, -30), (-96, 30), (-92, 100), (-40, 140), (40, 140), (92, 100), (96, 30), (30, -30), Sharp(26, -70)),
            1 => Smooth(Sharp(-26, -70), (-34, -30), Sharp(-110, 120), (0, 140), Sharp(110, 120), (34, -30), Sharp(26, -70)),
            2 => Smooth(Sharp(-28, -70), Sharp(-30, -40), (-66, -16), (-66, 100), Sharp(-58, 138), Sharp(58, 138), (66, 100), (66, -16),
                Sharp(30, -40), Sharp(28, -70)),
            3 => Smooth(Sharp(-24, -70), (-30, -34), (-104, -16), (-90, 60), Sharp(0, 144), (90, 60), (104, -16), (30, -34), Sharp(24, -70)),
            4 => Smooth(Sharp(-26, -80), (-26, -46), (-54, -20), (-34, 20), (-84, 70), (-70, 136), (70, 136), (84, 70), (34, 20), (54, -20),
                (26, -46), Sharp(26, -80)),
            _ => Polygon((-26, -76), (-26, -40), (-80, 0), (-96, 70), (-56, 138), (56, 138), (96, 70), (80, 0), (26, -40), (26, -76)),
        };
        // The height of the liquid's surface; y grows downwards, so -10 is the fullest bottle and
        // 36 the emptiest.
        double level = Dice.Between("level", -10, 36);
        Part(bottle, new Material(glass) { Shading = .5 }, () =>
        {
            // The contents use the bottle's own outline, shrunk and moved down a little, which
            // leaves a rim of bare glass around the liquid for any bottle shape.
            var contents = bottle.Moved(0, 8, 0, .86, .88);
            Clip(contents, () =>
            {
                // The liquid is drawn far wider and deeper than any bottle, x -140 to 140 and y
                // down to 200, and the clip cuts it to fit. Only its slightly wavy top edge is
                // ever seen.
                Fill(Smooth(Sharp(-140, level), (-50, level - 8), (40, level + 6), Sharp(140, level), Sharp(140, 200), Sharp(-140, 200)), liquid);
                Fill(Oval(0, level, 110, 10), liquid.Lighter(.5));
                Glow(-20, 110, 90, liquid.Lighter(.5).Fade(.8));
                for (int i = 0; i < 8; i++)
                {
                    double x = Dice.Swing(60);
                    // Bubbles start 20 below the surface. Even at the lowest level, 36, that
                    // leaves the range 56 to 130, so the lower bound stays under the upper one.
                    double y = Dice.Between(level + 20, 130);
                    Fill(Oval(x, y, Dice.Between(4, 10)), liquid.Lighter(.7).Fade(.7));
                }
            });
        });
        // The highlights come after the bottle and are clipped to its full outline, not the
        // shrunken one, so they lie over both glass and liquid.
        Clip(bottle, () =>
        {
            Fill(Tube((-62, 30, 3), (-64, 66, 10), (-46, 104, 4)), SKColors.White.Fade(.85));
            Fill(Oval(-10, -44, 5, 14), SKColors.White.Fade(.8));
        });
        // The collar hides the open top of the bottle, which ends between y -80 and -70 in the six
        // shapes. The cork follows and starts at -92, just inside the collar's upper edge at -94.
        Part(Slab(7, (-34, -94), (34, -94), (32, -70), (-32, -70)), glass);
        Part(Smooth(Sharp(-21, -92), (-26, -132), (0, -138), (26, -132), Sharp(21, -92)), Hex(0xB8834A));
        // Value 0 leaves the bottle without decoration; 1 is a label with a star in the liquid's
        // colour, 2 a cord round the neck, 3 a label with two dark ovals.
        int label = Dice.Below("label", 4);
        if (label == 1)
            Part(Oval(22, 80, 28, 25), Hex(0xF0E2C0), () => Fill(Star(22, 80, 17), liquid.Darker(.2)), ink: 4, cast: .4);
        else if (label == 2)
            Part(Tube((-30, -62, 6), (0, -56, 7), (30, -62, 6)), Brick, ink: 4);
        else if (label == 3)
            Part(Smooth((22, 58), (46, 70), (44, 92), (32, 100), (12, 100), (0, 92), (-2, 70)), Hex(0xF0E2C0), () =>
            {
                Fill(Oval(13, 80, 6, 8), Tone.Ink);
                Fill(Oval(32, 80, 6, 8), Tone.Ink);
            }, ink: 4, cast: .4);
    }

    public void Gem(uint colour, int kind)
    {
        var light = Hex(colour);
        var crystal = Crystal(colour);
        // The facets are half transparent, so the crystal beneath still shows. They are lighter on
        // the left and top and darker on the right and below, which keeps the light coming from
        // the upper left. Several polygons reach past the outline, for instance to x 140 in kind 4
        // where the gem's own points stop at 120, so the look depends on Part trimming its paint
        // to the shape.
        switch (kind)
        {
            case 0:
                Part(Polygon((-130, -30), (-76, -100), (76, -100), (130, -30), (0, 130)), crystal, () =>
                {
                    // The five facets leave the centre triangle and the two small ones at the
                    // upper corners unpainted, and there the plain crystal serves as the middle
                    // tone.
                    Fill(Polygon((-130, -30), (-50, -30), (0, 130)), light.Lighter(.3).Fade(.6));
                    Fill(Polygon((130, -30), (50, -30), (0, 130)), light.Darker(.4).Fade(.6));
                    Fill(Polygon((-50, -30), (-76, -100), (0, -100)), light.Lighter(.75).Fade(.7));
                    Fill(Polygon((-50, -30), (0, -100), (50, -30)), light.Lighter(.45).Fade(.7));
                    Fill(Polygon((50, -30), (0, -100), (76, -100)), light.Lighter(.2).Fade(.6));
                    Line(light.Darker(.5).Fade(.7), 4, (-130, -30), (0, -30), (130, -30));
                });
                break;
            case 1:
                Part(Polygon((-76, -120), (76, -120), (112, -84), (112, 84), (76, 120), (-76, 120), (-112, 84), (-112, -84)), crystal, () =>
                {
                    // Four bevels surround an untouched rectangle from -60 to 60 by -66 to 66.
                    // Their inner corners must agree, or gaps open between them.
                    Fill(Polygon((-112, -84), (-60, -66), (-60, 66), (-112, 84)), light.Lighter(.4).Fade(.6));
                    Fill(Polygon((112, -84), (60, -66), (60, 66), (112, 84)), light.Darker(.35).Fade(.6));
                    Fill(Polygon((-76, -120), (76, -120), (60, -66), (-60, -66)), light.Lighter(.65).Fade(.7));
                    Fill(Polygon((-76, 120), (76, 120), (60, 66), (-60, 66)), light.Darker(.5).Fade(.6));
                });
                break;
            case 2:
                Part(Smooth(Sharp(0, -140), (70, -20), (84, 60), (0, 128), (-84, 60), (-70, -20)), crystal, () =>
                {
                    Fill(Polygon((0, -140), (-40, 40), (0, 130), (-100, 100)), light.Lighter(.45).Fade(.6));
                    Fill(Polygon((0, -140), (40, 40), (0, 130), (120, 100)), light.Darker(.35).Fade(.55));
                });
                break;
            case 3:
                // The two side crystals come first, then the tall middle one over their inner
                // edges, and the rock last to bury all three feet, which end at y 120 to 124.
                Part(Polygon((30, 120), (50, -40), (90, -70), (116, -20), (96, 120)), crystal,
                    () => Fill(Polygon((90, -70), (84, 120), (140, 120), (140, -70)), light.Darker(.35).Fade(.6)));
                Part(Polygon((-100, 120), (-116, 10), (-84, -30), (-52, 0), (-44, 120)), crystal,
                    () => Fill(Polygon((-84, -30), (-76, 120), (0, 120), (0, -30)), light.Darker(.35).Fade(.6)));
                Part(Polygon((-60, 124), (-62, -70), (-10, -140), (48, -66), (50, 124)), crystal, () =>
                {
                    Fill(Polygon((-10, -140), (4, -60), (4, 130), (80, 130), (80, -140)), light.Darker(.35).Fade(.6));
                    Fill(Polygon((-10, -140), (-62, -70), (4, -60)), light.Lighter(.6).Fade(.6));
                });
                Part(Smooth((-130, 118), (-60, 104), (40, 106), (124, 114), (110, 142), (0, 148), (-116, 142)), Hex(0x8A8078));
                break;
            case 4:
                Part(Smooth(Sharp(0, 130), (-120, 20), (-100, -80), (-40, -96), Sharp(0, -56), (40, -96), (100, -80), (120, 20)), crystal, () =>
                {
                    Fill(Polygon((0, -56), (-50, -10), (0, 130), (-140, 40), (-110, -90)), light.Lighter(.35).Fade(.55));
                    Fill(Polygon((0, -56), (50, -10), (0, 130), (140, 40), (110, -90)), light.Darker(.3).Fade(.5));
                });
                break;
            default:
                Part(Polygon((0, -130), (92, -92), (130, 0), (92, 92), (0, 130), (-92, 92), (-130, 0), (-92, -92)), crystal, () =>
                {
                    for (int i = 0; i < 8; i++)
                    {
                        // Cos and Sin take degrees here. Subtracting 90 starts at the top and,
                        // with y pointing down, runs clockwise: i = 0 spans -90 to -45, from (0,
                        // -130) to about (92, -92), matching the outline's first two corners.
                        double angle = i * 45 - 90;
                        Fill(Polygon((130 * Cos(angle), 130 * Sin(angle)), (130 * Cos(angle + 45), 130 * Sin(angle + 45)), (62 * Cos(angle + 22), 62 * Sin(angle + 22))),
                            (i % 2 == 0 ? light.Darker(.3) : light.Lighter(.4)).Fade(i < 2 || i > 5 ? .35 : .6));
                    }
                    Fill(Star(0, 0, 62, 8, .95), light.Lighter(.35).Fade(.7));
                });
                break;
        }
        // Both sparkles belong to every kind, which is why the cases above leave the switch
        // instead of returning. Their places are fixed, so a new shape should have some body near
        // these two points.
        Fill(Star(-56, -64, 30, 4, .16), SKColors.White);
        Fill(Star(54, 30, 15, 4, .16), SKColors.White.Fade(.9));
    }

    public void Key(uint metal)
    {
        int kind = Dice.Below("kind", 5);
        var crystal = Metal(metal);
        // Adding outlines joins them and subtracting cuts real holes. Kind 4 is the exception: it
        // has no holes, and its dark marks are painted on when the head is drawn.
        var head = kind switch
        {
            0 => Oval(0, -96, 62) - Oval(0, -96, 30),
            1 => (Oval(-36, -84, 40) + Oval(36, -84, 40) + Oval(0, -130, 40)) - Oval(-36, -84, 17) - Oval(36, -84, 17) - Oval(0, -130, 17),
            2 => Smooth(Sharp(0, -36), (-70, -90), (-56, -140), Sharp(0, -116), (56, -140), (70, -90)) - Oval(-28, -104, 14) - Oval(28, -104, 14),
            3 => Slab(14, (-54, -150), (54, -150), (54, -44), (-54, -44)) - Slab(8, (-24, -122), (24, -122), (24, -72), (-24, -72)),
            _ => Smooth((0, -160), (54, -134), (58, -86), (30, -60), (24, -34), (-24, -34), (-30, -60), (-58, -86), (-54, -134)),
        };
        Part(Slab(4, (8, 66), (58, 66), (58, 92), (34, 92), (34, 102), (62, 102), (62, 136), (8, 136)), crystal);
        // The shaft runs up into the head, which is painted over its end, and the small collar
        // then hides the joint at y -28.
        Part(Tube((0, -44, 13), (0, 146, 13)), crystal);
        Part(head, crystal, kind == 4 ? () =>
        {
            Fill(Oval(-22, -102, 14, 17), Tone.Ink);
            Fill(Oval(22, -102, 14, 17), Tone.Ink);
            Fill(Polygon((-6, -66), (0, -80), (6, -66)), Tone.Ink);
        }
        : null, thickness: 60);
        Part(Oval(0, -28, 25, 12), crystal);
        // Only the plain ring can hold a gem, whose size of 30 equals the radius of the hole it
        // fills. For other heads the chance is not even drawn, because the kind is tested first.
        if (kind == 0 && Dice.Chance("gem", .5))
            Jewel(0, -96, 30, Dice.Pick("gem colour", 0xD8402Eu, 0x3F8FD8u, 0x4FB04Au));
    }

    public void Fruit(int kind)
    {
        // The leaf's stem end is its origin and it points right before turning, so callers give
        // the place where it is attached and an angle in degrees. Negative turns swing the tip
        // upwards.
        void Leaf(double x, double y, double turn, uint colour = 0x6FA03A) => At(x, y, turn, 1, 1,
            () => Part(Smooth(Sharp(0, 0), (30, -30), (76, -28), Sharp(112, -4), (70, 20), (28, 18)), Hex(colour),
            () => Line(Hex(colour).Darker(.4), 5, (4, 0), (50, -6), (96, -4))));
        switch (kind)
        {
            case 0:
                Part(Smooth((-60, -70), (-92, -10), (-74, 66), (0, 110), (74, 66), (92, -10), (60, -70)), Hex(0x33264E));
                // The array lists how many berries each row holds, and each row is centred on x 0.
                // Four berries sit at -64.5, -21.5, 21.5 and 64.5. Dividing by 2.0 matters, since
                // whole-number division would push even rows aside. Rows lie 37 apart with a
                // radius of 26, so lower berries overlap the ones above.
                foreach (var (row, drops) in new[] { 4, 5, 5, 4, 3 }.Index())
                    for (int i = 0; i < drops; i++) Part(Oval((i - (drops - 1) / 2.0) * 43, row * 37 - 52, 26), Shiny(Hex(0x56407E), 1));
                foreach (int turn in (ReadOnlySpan<int>)[4, -60, -120, 176]) Leaf(0, -72, turn);
                break;
            case 1:
                Part(Smooth(Sharp(-136, 54), (-104, -16), (-40, -78), (56, -84), Sharp(136, -44), (108, 30), (44, 94), (-56, 98)), Shiny(Hex(0xF6D23A), .8));
                Leaf(-10, -82, -40);
                break;
            case 2:
                Part(Smooth((-20, -60), (-70, -70), (-112, -10), (-92, 80), (-30, 126), (0, 116), (30, 126), (92, 80), (112, -10), (70, -70),
                    (20, -60)), Shiny(Hex(0x8FB040), .9), () => Glow(-50, 60, 70, Hex(0xC8843A).Fade(.8)));
                Part(Tube((0, -52, 9), (12, -120, 8)), Wood);
                Leaf(8, -84, -18);
                break;
            case 3:
                Part(Smooth((0, 132), (-62, 80), (-106, -14), (-80, -76), (0, -72), (80, -76), (106, -14), (62, 80)), Shiny(Hex(0xE0362E), .8), () =>
                {
                    foreach (var (x, y) in new[] { (-54, -14), (0, -18), (54, -12), (-30, 32), (28, 30), (0, 80) }) Fill(Oval(x, y, 7, 11), Hex(0xFFE08A));
                });
                // The four turns spread the leaves from nearly flat right, over the top, to nearly
                // flat left, and they cover the fruit's upper edge.
                foreach (int turn in (ReadOnlySpan<int>)[4, -60, -120, 176]) Leaf(0, -72, turn);
                break;
            default:
                Part(Oval(0, 20, 102, 112), Shiny(Hex(0x7A5AC0), 1), () => Line(Hex(0x44307C), 8, (10, -86), (38, 10), (20, 124)));
                Part(Tube((4, -84, 9), (14, -140, 7)), Wood);
                Leaf(10, -108, -16);
                break;
        }
    }

    public void Scroll()
    {
        int kind = Dice.Below("kind", 3);
        var paper = Hex(0xF0E0B8);
        Part(Smooth(Sharp(-104, -90), (0, -84), Sharp(104, -90), (98, 0), Sharp(104, 90), (0, 96), Sharp(-104, 90), (-98, 0)), paper, () =>
        {
            for (int i = 0; i < 5; i++)
                Line(Hex(0x8A6236).Fade(.8), 5, (-70, -50 + i * 24), (0, -53 + i * 24), (i % 2 == 0 ? 66 : 34, -50 + i * 24));
        });
        // The rolls cover the sheet's upper and lower edges. Their cut ends both lie at x 118,
        // since the side affects only the height. Kind 1 adds knobs, kind 2 a ribbon further down,
        // and kind 0 neither.
        foreach (int side in FarAndNear)
        {
            Part(Tube((-122, side * 100, 24), (122, side * 100, 24)), paper, () => Fill(Oval(side * 0 + 118, side * 100, 12, 17), Hex(0xB08A50)));
            if (kind == 1)
                foreach (int half in NearAndFar)
                    Part(Oval(half * 150, side * 100, 13, 15), Metal(Style.Trim));
        }
        if (kind == 2)
            Part(Tube((-20, -120, 12), (-16, 0, 12), (-20, 120, 12)), Hex(Style.Accent));
        // The seal comes last because it must lie over the sheet in all three kinds.
        Part(Star(42, 52, 36, 9, .82), Brick, () => Stroke(Oval(42, 52, 17), 4, Hex(0x7A2018)));
    }

    public void Coins(int kind)
    {
        var gold = Metal(Gold);
        void Coin(double x, double y, double radius, double flatness, bool isLucky)
        {
            // A darker copy, lower by .16 of the radius, shows below the face as the coin's edge:
            // about 12 units for a radius of 76. Flatness squashes the height only, 1 being a coin
            // seen from the front.
            Part(Oval(x, y + radius * .16, radius, radius * flatness), DarkGold);
            Part(Oval(x, y, radius, radius * flatness), gold, () =>
            {
                Stroke(Oval(x, y, radius * .76, radius * .76 * flatness), 5, DarkGold);
                if (isLucky)
                    Fill(Star(x, y, radius * .5, 5, .5), DarkGold);
            });
        }
        if (kind == 0)
            Coin(0, 0, 120, 1, true);
        else if (kind == 1)
        {
            // Stacks grow from the bottom up, since each coin must cover the one below. The first
            // runs from y 96 to -16 in steps of 28, while x alternates between -50 and -44 to look
            // piled by hand.
            for (int i = 0; i < 5; i++)
                Coin(-50 + i % 2 * 6, 96 - i * 28, 76, .42, false);
            for (int i = 0; i < 3; i++)
                Coin(72 - i % 2 * 6, 104 - i * 28, 64, .42, false);
            Coin(10, 88, 54, .94, true);
        }
        else
        {
            Part(Smooth((-30, -64), (-92, 10), (-108, 90), (-60, 132), (60, 132), (108, 90), (92, 10), (30, -64)), Hex(0xA06A3A),
                () => Fill(Oval(0, 56, 44), Hex(0x7A4A26)));
            Fill(Star(0, 56, 34), Gold);
            // The gathered mouth overlaps the bag's body, and the cord after it hides the seam
            // near y -62.
            Part(Smooth(Sharp(-66, -112), (-20, -100), (0, -116), (24, -100), Sharp(66, -108), (36, -62), (-36, -62)), Hex(0xA06A3A));
            Part(Tube((-40, -62, 9), (0, -56, 10), (40, -62, 9)), Hex(0xD9A43A));
            Coin(92, 112, 36, .8, true);
        }
    }

    public void Mushroom(uint cap = 0xD0402E)
    {
        Part(Smooth((-40, 0), (-34, 60), (-54, 110), (0, 128), (54, 110), (34, 60), (40, 0)), Hex(0xF4E8CC));
        // The cap must follow the stalk: its lower edge hangs to between y 14 and 34 and hides the
        // stalk's flat top at 0.
        Part(Smooth(Sharp(-128, 14), (-116, -62), (-50, -124), (50, -124), (116, -62), Sharp(128, 14), (60, 34), (0, 24), (-60, 34)),
            Shiny(Hex(cap), .9), () =>
        {
            foreach (var (x, y, r) in new[] { (-52, -62, 25), (30, -84, 20), (72, -26, 22), (-2, -22, 17), (-96, -14, 15) })
                Fill(Oval(x, y, r, r * .86), Hex(0xFFF6E0));
        });
    }

    public void Hourglass(uint frame = 0xB77A1E, uint sand = 0xF0C042)
    {
        var glass = Hex(0xD0E8EC);
        Part(Smooth(Sharp(-70, -104), (-66, -40), (-14, 0), (-66, 40), Sharp(-70, 104), Sharp(70, 104), (66, 40), (14, 0), (66, -40),
            Sharp(70, -104)), new Material(glass) { Shading = .5 }, () =>
        {
            // The sand is three pieces that meet: the upper rest ends at y -4 in the neck, the
            // thin stream starts there, and the heap is painted over the stream's lower end.
            // Moving one means moving its neighbour.
            Fill(Smooth(Sharp(-54, -52), (0, -44), Sharp(54, -52), (12, -4), (-12, -4)), Hex(sand));
            Fill(Tube((0, -4, 3), (0, 80, 4)), Hex(sand));
            Fill(Smooth(Sharp(-60, 100), (-34, 70), (0, 46), (34, 70), Sharp(60, 100)), Hex(sand));
            Fill(Tube((-50, -90, 3), (-46, -56, 7), (-30, -30, 2)), SKColors.White.Fade(.9));
        });
        foreach (int side in NearAndFar)
        {
            Part(Tube((side * 82, -100, 8), (side * 82, 100, 8)), Hex(frame));
        }
        // This loop is separate so that both plates come after both posts. They span y 98 to 130
        // above and below, which hides the ends of the posts at 100 and of the glass at 104.
        foreach (int side in NearAndFar)
            Part(Slab(10, (-100, side * 114 - 16), (100, side * 114 - 16), (100, side * 114 + 16), (-100, side * 114 + 16)), Metal(frame));
    }

    /// <summary>The holy grail, with two handles and light in place of wine.</summary>
    public void Grail()
    {
        // The handles go first so that the bowl covers their inner ends. The darker gold of
        // handles and foot sets them back from the bowl.
        foreach (int side in NearAndFar) Part(Tube((side * 84, -96, 9), (side * 136, -92, 10), (side * 126, -36, 9), (side * 62, -6, 8)), Metal(Gold.Darker(.12)));
        Part(Smooth(Sharp(-16, 20), Sharp(16, 20), (22, 100), Sharp(78, 140), (0, 152), Sharp(-78, 140), (-22, 100)), Metal(Gold.Darker(.06)));
        Part(Oval(0, 62, 32, 18), Metal(Gold));
        Part(Smooth(Sharp(-98, -120), Sharp(98, -120), (82, -24), (0, 34), (-82, -24)), Metal(Gold));
        Part(Oval(0, -120, 100, 24), Metal(Gold), () => Fill(Oval(0, -120, 84, 15), Hex(0xFFFBE0)));
        Jewel(0, -42, 26, 0xE0475E);
        foreach (int side in NearAndFar) Jewel(side * 58, -54, 14, 0x40C8E0);
    }

    /// <summary>An egg with the shape of its element on the shell.</summary>
    public void Egg(Element element, uint shell, uint sign)
    {
        Part(Smooth((0, -150), (78, -70), (112, 40), (76, 130), (0, 152), (-76, 130), (-112, 40), (-78, -70)), Shiny(Hex(shell), .8), () =>
        {
            for (int i = 0; i < 9; i++) Fill(Oval(Dice.Swing(96), Dice.Between(-110, 130), Dice.Between(9, 24), Dice.Between(7, 18)), Hex(shell).Darker(.25).Fade(.6));
            // Painted after the speckles, so they never break up the sign.
            At(0, 34, 0, 1.5, 1.5, () => Sign(element, Hex(sign)));
        });
    }

    /// <summary>An egg of each element in a ring of twigs.</summary>
    public void Nest(uint[] shells, uint[] signs)
    {
        // The first number is both the Element value and the index into the two arrays, so each
        // needs at least five entries in Element order. The sequence paints the back pair, then
        // the outer pair, then the middle egg in front. Eggs lean away from the centre by x / 6
        // degrees, about 15 for the outermost.
        foreach (var (element, x, y) in new[] { (1, -46, -56), (3, 46, -56), (0, -88, -12), (4, 88, -12), (2, 0, -4) })
            At(x, y, x / 6.0, .44, .44, () => Egg((Element)element, shells[element], signs[element]));
        // The ring comes after the eggs and hides their lower ends: the middle one reaches down to
        // about y 63, while the rim dips only to 44.
        Part(Tufts(Smooth(Sharp(-156, 16), (0, 44), Sharp(156, 16), (110, 104), (0, 130), (-110, 104)), 34, 14, .7, null, true), Hex(0xB8863E), () =>
        {
            for (int i = 0; i < 8; i++) Line(Wood, 6, (-150 + i * 32, 48 + i % 3 * 22), (-110 + i * 32, 66 + i % 3 * 22), (-64 + i * 32, 62 + i % 2 * 30));
        });
    }

    /// <summary>The moment something looks out: light between two halves of a shell.</summary>
    public void OpenEgg(Element element, uint shell, uint sign)
    {
        Figure.Under(() => Glow(0, -20, 230, Hex(sign).Fade(.8)));
        // The lid lies behind everything else of the shell, lifted and tipped by 24 degrees.
        At(70, -112, 24, 1, 1, () => Part(Smooth(Sharp(-98, 42), (-74, -40), (0, -104), (74, -40), Sharp(98, 42), Sharp(62, 14), Sharp(30, 48), Sharp(-4, 12),
            Sharp(-38, 50), Sharp(-66, 16)), Shiny(Hex(shell), .8)));
        Part(Oval(0, 22, 102, 26), Hex(shell).Darker(.55), () => Glow(0, 22, 90, Hex(sign)));
        // The lower half follows the dark opening and covers its front edge, so light shows only
        // between the teeth. Its sign is smaller and lower than on a whole egg because less shell
        // is left to carry it.
        Part(Smooth(Sharp(-106, 4), Sharp(-72, 44), Sharp(-36, 10), Sharp(0, 48), Sharp(36, 10), Sharp(72, 44), Sharp(106, 4), (112, 60), (76, 136), (0, 156), (-76, 136),
            (-112, 60)), Shiny(Hex(shell), .8),
            () => At(0, 96, 0, .9, .9, () => Sign(element, Hex(sign))));
        for (int i = 0; i < 5; i++) Fill(Star(Dice.Between(-90, 60), Dice.Between(-90, 0), Dice.Between(9, 18), 4, .3), Hex(sign).Lighter(.5));
    }

    /// <summary>
    /// Paints round the origin, within about 54 units, so callers place and scale it through At. An
    /// element without its own case gets the drop shape.
    /// </summary>
    void Sign(Element element, SKColor colour)
    {
        switch (element)
        {
            case Element.Shadow:
                // The smaller circle sits about 22 off centre and reaches past the rim of the
                // larger one, so what is left is an open crescent, not a ring.
                Fill(Oval(0, 0, 44) - Oval(18, -12, 36), colour);
                break;
            case Element.Light:
                Fill(Star(0, 0, 50, 8, .55), colour);
                break;
            case Element.Earth:
                Fill(Smooth(Sharp(0, 46), (-32, 4), Sharp(4, -50), (32, -4)), colour);
                break;
            case Element.Fire:
                Fill(Smooth((-30, 36), (-34, -6), Sharp(2, -54), (34, -6), (30, 36), (0, 46)), colour);
                break;
            default:
                Fill(Smooth((-34, 16), Sharp(0, -52), (34, 16), (0, 46)), colour);
                break;
        }
    }

    public void Heart()
    {
        Part(Smooth(Sharp(0, 136), (-124, 16), (-104, -86), (-42, -102), Sharp(0, -58), (42, -102), (104, -86), (124, 16)), Shiny(Hex(0xC8304A), 1),
            () => Glow(-30, 30, 110, Hex(0xFF8090).Fade(.6)));
        // The two stubs come after the body, so their lower ends lie visibly on top of it.
        foreach (int side in FarAndNear) Part(Tube((side * 26, -84, 17), (side * 40, -130, 15)), Hex(0x9A3A6A));
    }

    /// <summary>A spare spoked wheel.</summary>
    public void Wheel()
    {
        Part(Oval(0, 0, 140) - Oval(0, 0, 106), Hex(0x9A6236), () => Stroke(Oval(0, 0, 124), 5, Hex(0x5A3418)), thickness: 60);
        // Spokes run from 26 to 112: the inner ends vanish under the hub of radius 36, painted
        // last, and the outer ones overlap the rim, which starts at 106.
        for (int i = 0; i < 8; i++) At(0, 0, i * 45, 1, 1, () => Part(Tube((0, -26, 11), (0, -112, 9)), Hex(0xB07A42)));
        // The extra 22 degrees puts the studs about midway between spokes, and 124 is close to the
        // middle of the rim.
        for (int i = 0; i < 8; i++) Part(Oval(124 * Cos(i * 45 + 22), 124 * Sin(i * 45 + 22), 9), Metal(Gold), ink: 4, cast: .3);
        Part(Oval(0, 0, 36), Metal(Gold));
    }
}
