/*
 * Draws either a stack of carved blocks or a snow fellow, depending on the rolled kind. For a
 * totem, Blocks piles two or three faces upwards from y = -70 and Top decorates the uppermost
 * edge. Both work out heights from count and height, so their formulas must agree. The snow fellow
 * has fixed measures and takes only its colours from the constructor.
 */
namespace KestroGames.Content;

/// <summary>A pile of carved faces; one kind is a snow fellow.</summary>
sealed class Totem : Monster
{
    /// <summary>
    /// Kind 1 gets wings and feathers, kind 2 is the snow fellow, and 0 and 3 differ only in
    /// colour. The count is 2 or 3 blocks, with 3 listed twice to make it likelier.
    /// </summary>
    readonly int kind, count;
    readonly Material block;
    readonly SKColor glow;
    readonly double width, height;

    public Totem(Figure figure) : base(figure)
    {
        kind = Dice.Below("kind", 4);
        var (stone, light) = kind switch
        {
            0 => (0x9A938Au, 0x50E0F0u),
            1 => (0xA86A3Au, 0xF0D040u),
            2 => (0xF4F8FCu, 0x3060D0u),
            _ => (0x7E8C7Au, 0x80F060u),
        };
        block = Hex(stone);
        glow = Hex(light);
        count = Dice.Pick("n", 2, 3, 3);
        width = Dice.Between("width", 120, 160);
        height = 178;
    }

    public override void Draw()
    {
        if (kind == 2) SnowFellow();
        else
        {
            Blocks();
            Top();
        }
    }

    void Blocks()
    {
        foreach (int side in FarAndNear)
            Rock(side * 78, -36, 70, 40, block.Darker(.1));
        for (int i = 0; i < count; i++)
        {
            // The centre of the block. The first is at -159 and spans -248 to -70; each further
            // one is 178 higher, so the blocks meet without a gap.
            double y = -70 - i * height - height * .5;
            // Each block is 8 percent of the base width narrower than the one below: 150, 138 and
            // 126 for a width of 150.
            double half = width * (1 - i * .08);
            // Only the end blocks have side parts: arms of rock on the lowest, and wings on the
            // highest for kind 1. They come before the block, which covers the joints.
            if (i == 0 || i == count - 1)
                foreach (int side in FarAndNear)
                {
                    if (i == count - 1 && count > 1 && kind == 1)
                        At(side * half, y, 0, side, 1, () => Part(Smooth(Sharp(-10, -40), (90, -90), Sharp(210, -100), (170, -40), Sharp(180, 0),
                            (110, 10), Sharp(90, 44), Sharp(-10, 40)), Hex(0xC8452E), () =>
                        {
                            Line(Hex(0xF0D060), 9, (0, -10), (100, -50), (190, -84));
                            Line(Hex(0xF0D060), 9, (0, 14), (90, -6), (160, -10));
                        }));
                    else if (i == 0)
                    {
                        Rock(side * (half + 54), y - 10, 40, 38, block.Darker(.06));
                        Rock(side * (half + 92), y + 64, 58, 52, block);
                    }
                }
            Part(Slab(24, (-half, y - height * .5), (half, y - height * .52), (half * 1.04, y + height * .5), (-half * 1.04, y + height * .5)),
                i % 2 == 0 ? block : block.Lighter(.12), () =>
            {
                Fill(Tube((-half * 1.2, y - height * .4, 10), (half * 1.2, y - height * .42, 10)), glow.Darker(.2).Fade(.7));
                for (int j = 0; j < 5; j++)
                {
                    double crackX = Dice.Swing(half);
                    double crackY = y + Dice.Swing(height * .4);
                    Line(block.Colour.Darker(.45).Fade(.7), 4, (crackX, crackY), (crackX + 14, crackY + 14), (crackX + 8, crackY + 26));
                }
            });
            // Steps of 3, wrapped at 8, give the blocks of one totem different moods: a roll of 6
            // leads to 6, 1 and 4. Mood.All needs at least eight entries for this.
            var mood = Mood.All[(Dice.Below("mood", 8) + i * 3) % 8];
            // Adding the index gives each block its own key, so glowing beads and ordinary eyes
            // can mix in one totem.
            if (Dice.Chance("gl" + i, .4))
            {
                foreach (int side in FarAndNear)
                    Bead(-12 + side * 50, y - 16, side > 0 ? 20 : 24, glow, true);
            }
            else
            {
                Eye(40, y - 18, 30, mood, 1, glow, block.Colour);
                Eye(-64, y - 16, 36, mood, -1, glow, block.Colour);
            }
            Mouth(-14, y + 36, half * 1.3, Dice.Between("mh" + i, 20, 40), Dice.Between("cv" + i, -14, 14), i % 2 == 0 ? "grid" : "saw", false, 0,
                block.Colour.Lighter(.6));
        }
    }

    void Top()
    {
        // The upper edge of the last block, -426 for two blocks and -604 for three.
        double topY = -70 - count * height;
        if (kind != 1)
            Part(Tufts(Smooth((-width * .8, topY + 14), (-40, topY - 16), (60, topY - 14), (width * .8, topY + 10), (0, topY + 24)), 30, 14, .4),
                Hex(0x7DAA44));
        else
            for (int i = -2; i < 3; i++)
                At(i * 34, topY + 6, i * 16, 1, 1, () => Part(Smooth(Sharp(-14, 0), (-26, -70), Sharp(0, -130), (26, -70), Sharp(14, 0)), i % 2 == 0
                    ? Hex(0xF0B030) : Hex(0x2F8F9F), () => Line(Tone.Ink.Fade(.7), 4, (0, 0), (0, -110))));
    }

    void SnowFellow()
    {
        Part(Oval(0, -120, 190, 136), block);
        Part(Oval(0, -330, 140, 120), block, () =>
        {
            for (int i = 0; i < 3; i++)
                Fill(Oval(-16, -390 + i * 44, 12), Hex(0x2A2430));
        });
        // The twig arms come before the head and scarf, and each has two side twigs starting near
        // its outer half.
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 110, -350, 11), (side * 220, -400, 9), (side * 290, -480, 6)), Wood);
            Part(Tube((side * 250, -430, 7), (side * 310, -420, 4)), Wood);
            Part(Tube((side * 268, -452, 7), (side * 250, -520, 4)), Wood);
        }
        Part(Oval(-6, -510, 118, 104), block);
        Eye(36, -532, 32, Mood, 1, glow, block.Colour.Darker(.1));
        Eye(-62, -530, 38, Mood, -1, glow, block.Colour.Darker(.1));
        Part(Smooth(Sharp(-10, -520), (-80, -500), Sharp(-190, -478), (-80, -480), Sharp(-8, -488)), Hex(0xF08030), () =>
        {
            for (int i = 0; i < 4; i++)
                Line(Hex(0xB05010), 5, (-40 - i * 30, -510), (-44 - i * 30, -494));
        });
        Mouth(-16, -460, 110, 30, 16, "gap", false, 0, Hex(0x3A3440));
        // The scarf's band and its hanging end pick with the same key and the same colours. Edit
        // both lists together, or the two pieces may stop matching.
        Part(Smooth((-120, -430), (0, -390), (120, -430), (124, -396), (0, -354), (-124, -396)),
            Dice.Pick("sc", Hex(0xC8402E), Sea, Hex(0x6B4A9A)));
        Part(Smooth(Sharp(40, -390), Sharp(90, -396), Sharp(104, -290), Sharp(46, -296)),
            Dice.Pick("sc", Hex(0xC8402E), Sea, Hex(0x6B4A9A)));
        // The head's top is at -614, so the hat sits 18 below it.
        Hat(0, -596, 230, Dice.Below("hat", 4));
    }
}
