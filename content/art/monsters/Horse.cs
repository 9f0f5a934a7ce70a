/*
 * Paints a horse or, when told so at construction, a unicorn, using one anatomy for both. The flag
 * changes the coat, the hooves, the horn, the blaze and the colours of mane and tail. Draw places
 * the far legs and tail behind the trunk, then the near legs, neck and head in front. Tail, neck
 * and forelock all take their hair colours from Strand, which is where the two looks are told
 * apart.
 */
namespace KestroGames.Content;

/// <summary>Horses and, with a horn, unicorns.</summary>
sealed class Horse : Monster
{
    /// <summary>
    /// Strand indexes this directly with 0 to 5, so more strands in the tail or mane need more
    /// colours here, or a unicorn would run past the end.
    /// </summary>
    static readonly uint[] Rainbow = [0xE8506A, 0xF0A030, 0xF0D840, 0x6ABF50, 0x4A90E0, 0xA060D0];

    readonly bool hasHorn;
    readonly Material coat, hooves;
    readonly SKColor mane;

    public Horse(Figure figure, bool hasHorn = false) : base(figure)
    {
        this.hasHorn = hasHorn;
        coat = hasHorn ? Hex(0xFBF4FF) : Hex(Dice.Pick("colour", 0xA8683Au, 0x6E5446u, 0xC89A62u, 0xD8D2CCu));
        hooves = hasHorn ? Metal(Gold) : Hex(0x4A3A3A);
        // Must follow the coat, from which it is derived. Only the plain horse shows it, as a
        // unicorn's hair comes from the rainbow.
        mane = coat.Colour.Darker(.5);
    }

    public override void Draw()
    {
        foreach (double x in (double[])[196, -96]) Leg(x, coat.Darker(.16), 30);
        Tail();
        Part(Smooth((-190, -290), (-120, -388), (0, -372), (130, -392), (230, -340), (240, -220), (170, -150), (0, -136), (-140, -146), (-200, -210)), coat,
            () => Fill(Oval(0, -120, 250, 46), coat.Colour.Lighter(.4).Fade(.6)));
        foreach (double x in (double[])[150, -150]) Leg(x, coat, 34);
        Part(Oval(166, -236, 62, 72), coat, ink: 0, cast: 0);
        Neck();
        At(-236, -540, Dice.Between("tilt", -6, 6), 1.16, 1.16, Head);
    }

    void Leg(double x, Material skin, double radius)
    {
        Part(Tube((x + 8, -220, radius * 1.5), (x + 14, -120, radius * .8), (x + 4, -42, radius * .74)), skin);
        // The hoof flares towards the ground: x = 150 with radius 34 spans 119.4 to 182.3 at the
        // top and 104.1 to 190.8 at the bottom.
        Part(Slab(8, (x - radius * .9, -44), (x + radius * .95, -44), (x + radius * 1.2, 0), (x - radius * 1.35, 0)), hooves);
    }

    void Tail()
    {
        // Counts down so that the innermost strand is painted last and lies on top of the outer
        // ones.
        for (int strand = 5; strand >= 0; strand--)
            Part(Smooth(Sharp(206, -360), (270 + strand * 13, -350 + strand * 6), (320 + strand * 9, -230), Sharp(290 + strand * 16, -70 - strand * 15),
                (262 + strand * 6, -200), (226, -300)), Strand(strand), cast: .4);
    }

    void Neck()
    {
        // The mane goes down before the neck, which covers the front of each tuft.
        for (int strand = 0; strand < 6; strand++) At(-56 - strand * 25, -378 - strand * 37, -6, 1, 1, () =>
            Part(Smooth(Sharp(-46, 10), (0, -40), Sharp(76, -20), (56, 16), Sharp(66, 52), (0, 44)), Strand(strand), cast: .4));
        Part(Tube((-110, -290, 86), (-170, -400, 62), (-208, -500, 50)), coat);
        Weld(-90, -280, 84, coat.Colour);
    }

    /// <summary>
    /// A plain horse alternates two shades by parity. The forelock passes 0, 2 and 4, so there it
    /// gets one shade, while a unicorn gets three different colours.
    /// </summary>
    SKColor Strand(int index) => hasHorn ? Hex(Rainbow[index]) : index % 2 == 0 ? mane : mane.Lighter(.12);

    void Head()
    {
        // The far ear and the horn precede the head, which hides their bases; the near ear follows
        // it and stays in front.
        Ear(1);
        if (hasHorn)
        {
            Part(Smooth(Sharp(-34, -74), Sharp(-74, -226), Sharp(4, -84)), Metal(0xF4CC50), () =>
            {
                // The rings shorten as the horn tapers: the first spans x = -70 to 10, the fifth
                // only -62 to -38.
                for (int ring = 0; ring < 5; ring++) Line(Hex(0xA87A20), 6, (-70 + ring * 2, -96 - ring * 25), (10 - ring * 12, -108 - ring * 23));
            });
        }
        var head = Smooth((28, -86), (72, -40), (66, 26), (20, 66), (-50, 104), (-112, 142), (-160, 128), (-172, 84), (-140, 38), (-92, -14), (-52, -74));
        Part(head, coat, () =>
        {
            Fill(Oval(-148, 98, 62, 54), coat.Colour.Lighter(.35));
            if (!hasHorn) Fill(Smooth((-30, -80), (-14, -30), (-70, 50), (-100, 60), (-60, -20)), coat.Colour.Lighter(.6));
        });
        Fill(Oval(-156, 84, 8, 12, 30), Tone.Ink);
        Fill(Oval(-116, 74, 7, 10, 30), Tone.Ink);
        Mouth(-104, 116, 76, 24, -8, "grid", true);
        Eye(24, -24, 28, Mood, 1, Hex(0x4A8CC8), coat.Colour);
        Eye(-42, -22, 33, Mood, -1, Hex(0x4A8CC8), coat.Colour);
        Ear(-1);
        for (int strand = 0; strand < 3; strand++) Part(Smooth(Sharp(22 - strand * 14, -92), (-30 - strand * 10, -88), Sharp(-62 + strand * 22, -34),
            (-14 + strand * 6, -62)), Strand(strand * 2), cast: .4);
    }

    void Ear(int side) => At(side > 0 ? 52 : -8, -76, side * 12, 1, 1, () => Part(Smooth(Sharp(-24, 10), (-26, -36), Sharp(2, -84), (28, -34), Sharp(24, 12)), coat,
        () => Fill(Smooth((-9, 4), (-8, -30), (2, -56), (11, -28), (9, 4)), Hex(0xE0A098))));
}
