/*
 * Draws a sitting dragon with one to five necks. The constructor rolls the colours and sizes and
 * lays out the necks table, which the drawing methods then read by index. Entry 0 is the main
 * neck, fused with the body in Body; the others are separate shapes behind it. Draw goes from back
 * to front, and FirstHead must stay last so that the head covers the end of its neck. DragonHead,
 * inherited from DragonKin, paints every head.
 */
namespace KestroGames.Content;

/// <summary>A sitting dragon with one to three heads; a hydra has up to five.</summary>
sealed class Dragon : DragonKin
{
    readonly Material scales, belly, horns, spikes;
    readonly SKColor iris;
    readonly int heads, horn;
    readonly double width, height, wing;
    /// <summary>
    /// X and Y are where a head's origin goes, and Size is its scale.
    /// </summary>
    readonly (double X, double Y, double Size)[] necks;

    public Dragon(Figure figure, int heads = 0) : base(figure)
    {
        var colour = Dice.Pick("colour", Hex(0x4F9A56), Hex(0xC8452F), Hex(0x3F7FB8), Hex(0x7A56A8), Hex(0xD89A30), Hex(0x4A4E62));
        scales = colour;
        belly = Dice.Pick("belly", Hex(0xF0D898), Hex(0xE8C0A0), Hex(0xD8E0B0));
        horns = Dice.Pick("horns", Hex(0xF0E2C0), Hex(0x4A3A42), Hex(0xD89A40));
        spikes = Dice.Pick("spikes", Hex(0xE07A30), Gold, Brick, Hex(0x3E3048));
        iris = Dice.Pick("iris", Hex(0xF0C030), Hex(0xE05030), Hex(0x80C040));
        // A count above zero is used as given; otherwise it is rolled, with 1 listed three times
        // to make it likelier. The double assignment also updates the parameter, which the switch
        // below reads.
        this.heads = heads = heads > 0 ? heads : Dice.Pick("heads", 1, 1, 1, 2, 3);
        width = Dice.Between("width", 150, 210);
        height = Dice.Between("horns", 300, 360);
        wing = Dice.Between("wg", 170, 300);
        horn = Dice.Below("horn", 4);
        double neck = Dice.Between("nl", 110, 200);
        // Height 320 and neck 150 put a single head at y -470. The last case serves four and five
        // heads; it holds five entries, so a larger count would make OtherHeads index past its
        // end.
        necks = heads switch
        {
            1 => [(-20, -height - neck, 1.12)],
            2 => [(-120, -height - neck * 1.1, .9), (170, -height - neck * .9, .84)],
            3 => [(-170, -height - neck * .7, .8), (30, -height - neck * 1.6, .76), (210, -height - neck * .7, .72)],
            _ => [(-210, -height - neck * .4, .7), (230, -height - neck * .4, .64), (10, -height - neck * .9, .7), (-130, -height - neck * 1.5 - 70, .64),
                (150, -height - neck * 1.5 - 60, .6)],
        };
    }

    public override void Draw()
    {
        Wings();
        Tail();
        OtherHeads();
        Body();
        Limbs();
        FirstHead();
    }

    void Wings()
    {
        At(width * .4, -height * .86, 0, 1, 1, () => BatWing(wing, scales.Darker(.2)));
        At(-width * .3, -height * .86, 0, -.86, .95, () => BatWing(wing, scales.Darker(.28)));
    }

    void Tail()
    {
        var tail = Tube((width * .4, -80, 78), (width + 110, -52, 58), (width + 230, -70, 38), (width + 270, -170, 22), (width + 220, -230, 12));
        // Spikes come before the shape they grow from, so that its fill hides their roots. Body
        // and OtherHeads keep the same order.
        Spikes(tail, -130, -10, 7, 15, 40, spikes);
        Part(tail, scales);
        Part(Smooth(Sharp(width + 224, -300), (width + 256, -240), (width + 214, -206), (width + 180, -240)), spikes);
    }

    void OtherHeads()
    {
        // Counts down so that lower entries overlap higher ones, and stops before 0, which Body
        // and FirstHead handle. A single head skips the loop.
        for (int i = heads - 1; i > 0; i--)
        {
            var neck = Neck(i);
            Spikes(neck, -60, 20, 3, 14, 38, spikes);
            // A C# for loop shares one i among its closures; the copy keeps this neck's own number
            // for the callback.
            int index = i;
            Part(neck, scales, () => NeckPlates(index));
            // Stepping the mood by 3 and wrapping at 8 varies the faces: a roll of 6 gives mood 1
            // for neck 1 and mood 4 for neck 2. The index in the roll's name gives each neck its
            // own tilt.
            At(necks[i].X, necks[i].Y, Dice.Between("tl" + i, -8, 8), necks[i].Size, necks[i].Size,
                () => DragonHead(scales, belly, Mood.All[(Dice.Below("mood", 8) + i * 3) % 8], iris, horn, horns));
        }
    }

    void Body()
    {
        var body = Smooth((-width * .5, -height), (width * .4, -height * 1.02), (width * .96, -height * .62), (width * 1.08, -height * .26),
            (width * .7, -26), (-width * .6, -24), (-width * 1.02, -height * .26), (-width * .9, -height * .64));
        // Joined into one shape before painting, so that no outline crosses the base of the neck.
        var all = body + Neck(0);
        Spikes(all, -60, 12, 7, 18, 48, spikes);
        Part(all, scales, () =>
        {
            for (int row = 0; row < 6; row++)
                for (int i = 0; i < 3; i++)
                {
                    // Scale marks stay on the right, clear of the belly plates. Odd rows shift by
                    // a tenth of the width, half the spacing, so they interlock.
                    double x = width * (.42 + i * .2) + row % 2 * width * .1;
                    double y = -height * .94 + row * height * .15;
                    Line(scales.Colour.Darker(.36).Fade(.7), 5, (x - 13, y), (x, y + 13), (x + 13, y));
                }
            var plates = Smooth((-width * .62, -height * .98), (width * .06, -height * 1.0), (width * .34, -height * .5), (width * .2, 0),
                (-width * .9, 0), (-width * 1.0, -height * .5));
            {
                var (x, y, _) = necks[0];
                // Extends the belly up the throat along the same bend that Neck uses, ending just
                // below the head.
                plates = plates + Tube((-width * .3, -height * .7, 34), (-width * .3, -height * .86, 36),
                    (x * .3 - width * .14, -height - (-height - y) * .45, 32), (x - 10, y + 20, 30));
            }
            Fill(plates, belly.Colour);
            Stroke(plates, InkWidth * 1.1, Tone.Ink);
            Clip(plates, () =>
            {
                // The lines overshoot the plates on both sides and rely on the clip to trim them.
                // Starting at -3 begins them at 1.4 heights, up the neck, and 7 brings them down
                // to the ground.
                for (int i = -3; i < 8; i++)
                {
                    Line(InkWidth * .9, (-width * 1.1, -height * .98 + i * height * .14), (-width * .35, -height * .93 + i * height * .14),
                        (width * .5, -height * .99 + i * height * .14));
                    Line(belly.Colour.Darker(.25).Fade(.6), 9, (-width * 1.1, -height * .96 + i * height * .14),
                        (-width * .35, -height * .91 + i * height * .14), (width * .5, -height * .97 + i * height * .14));
                }
            });
        }, thickness: 230);
    }

    void Limbs()
    {
        foreach (int side in FarAndNear)
        {
            Part(Oval(side * width * .74 + 8, -74, 64, 70), scales);
            Foot(side * width * .74 - 10, 0, 58, scales);
        }
        // Pose 0 raises the left paw to .86 of the height and pose 1 holds it at half. The arm's
        // end and the paw test the same value, so they have to change together.
        int pose = Dice.Below("pose", 2);
        Part(Tube((width * .66, -height * .74, 34), (width * 1.1, -height * .56, 28), (width * .9, -height * .36, 24)), scales);
        Weld(width * .62, -height * .76, 50, scales.Colour);
        Paw(width * .86, -height * .34, 28, 200, scales);
        Part(Tube((-width * .8, -height * .7, 32), (-width * 1.22, -height * .54, 29), (-width * 1.44, -height * (pose == 0 ? .82 : .5), 25)),
            scales);
        Weld(-width * .86, -height * .7, 30, scales.Colour);
        Paw(-width * 1.47, -height * (pose == 0 ? .86 : .5), 32, pose == 0 ? -16 : -70, scales);
    }

    void FirstHead()
    {
        At(necks[0].X, necks[0].Y, Dice.Between("tilt", -8, 8), necks[0].Size, necks[0].Size,
            () => DragonHead(scales, belly, Mood, iris, horn, horns));
    }

    /// <summary>
    /// The middle point lies 45 percent of the way from the top of the body to the head. With
    /// height 320 and a head at -470 that is y -387.5.
    /// </summary>
    Shape Neck(int i)
    {
        var (x, y, _) = necks[i];
        return Tube((width * .02, -height * .72, width * .5), (x * .3 + width * .12, -height - (-height - y) * .45, width * .34),
            (x + 36, y + 20, width * .28));
    }

    void NeckPlates(int i)
    {
        var (x, y, _) = necks[i];
        // The middle is offset by -.14 of the width where Neck uses +.12, which keeps the strip on
        // the throat side.
        Fill(Tube((-width * .3, -height * .8, 30), (x * .3 - width * .14, -height - (-height - y) * .45, 30), (x - 10, y + 20, 30)), belly.Colour);
    }
}
