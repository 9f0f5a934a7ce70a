/*
 * Draws Mister Mould, whole or in pieces. Dressed makes a figure with fixed dice, sets his theme
 * and blink, and calls Draw, which stacks the open flap, body, head and biting arm from the back
 * to the front. LongArm, Grip and Finger draw single pieces around origins of their own and don't
 * go through Draw. Whatever Head, the hats and the body read from dress has to be set before Draw
 * runs.
 */
namespace KestroGames.Content;

/// <summary>Mister Mould will not say where they grow. He bites every coin, and is pleased when it is wood. His waist is at y = 0.</summary>
sealed partial class Mould(Figure figure) : Caricature(figure)
{
    public static readonly SKColor Coat = Hex(0x68783A), Lining = Hex(0x6A2448), Skin = Hex(0xC8C89A);

    /// <summary>His dresses for the golden frame and for the black market.</summary>
    public static readonly Theme Crowned = new(0x8A6A2A, 0xFFE08A) { Costume = Costume.King }, Incognito = new(0x3A3448, 0x8A2A3A) { Costume = Costume.Nobody };

    static readonly SKColor Felt = Hex(0x7A4E34), Whiskers = Hex(0xE6E8D4), Moss = Hex(0x7FB03E), Scarf = Hex(0xE0A030), Ochre = Hex(0xE89A3A);

    Theme dress = Theme.Dealer["default"];

    /// <summary>How far his eyes are shut, from 0 to 1.</summary>
    public double Blink { get; init; }

    /// <summary>Dark glasses, behind which nobody knows him.</summary>
    bool IsDisguised => dress.Costume == Costume.Nobody;

    /// <summary>Always with the same dice, so that a blink fits onto any picture of him.</summary>
    public static Figure Dressed(Theme theme, bool isOpen = false, double blink = 0)
    {
        // A new dice with the same seed each time: his whiskers and tufts then fall alike in every
        // picture, which lets a blink be laid over another one.
        var figure = new Figure(new Dice("mould")) { InkWidth = 5.5 };
        new Mould(figure) { dress = theme, Blink = blink }.Draw(isOpen);
        return figure;
    }

    /// <param name="isOpen">One arm holds the coat open, far out of the picture.</param>
    public void Draw(bool isOpen)
    {
        if (isOpen) OpenFlap();
        Body();
        // These grow on his shoulder, so they come after the coat and before the head.
        foreach (var (x, y, size, turn) in new[] { (216, -356, 44, 22), (262, -318, 28, 52) }) Toadstool(x, y, size, turn, size > 30 ? Scarlet : Ochre);
        At(-10, -520, -6, 1, 1, Head);
        BitingArm();
    }

    void OpenFlap()
    {
        var flap = Smooth(Sharp(-150, -340), (-360, -600), (-500, -850), Sharp(-680, -890), Sharp(-680, 60), Sharp(-120, 60));
        Part(flap, new Material(Lining) { Shading = .3 }, () =>
        {
            // Each pair of lines crosses at (x, -400) and leans 500 to either side over the height
            // of 1000. The row therefore starts and ends far outside the flap, whose corners lie
            // between -680 and -120, and leaves no corner without quilting.
            for (int x = -1700; x < 900; x += 110)
                foreach (int side in FarAndNear)
                    Figure.Stroke(Forms.Curve(false, (x - side * 500, -900), (x + side * 500, 100)), 3, Lining.Lighter(.25).Fade(.5));
            Glow(-150, -120, 330, Hollow.Fade(.8));
        });
        foreach (var (x, y, size, cap) in new[] { (-516, -640, 40, Hex(0x5AC8C0)), (-500, -480, 54, Scarlet), (-380, -410, 42, Ochre),
            (-490, -310, 46, Hex(0x8A6AD8)), (-290, -300, 44, Scarlet) })
        {
            // Here (x, y) is where the button pins the cap, so the foot goes 1.7 sizes lower. The
            // remainder serves as a steady tilt: -516 gives -6 and -490 gives -14. It keeps the
            // sign of x, so they lean the same way.
            Toadstool(x, y + size * 1.7, size, x % 17, cap);
            Part(Oval(x - 4, y - 2, 8), Brass, ink: 3);
        }
        var sleeve = Tube((-170, -330, 74), (-300, -480, 58), (-400, -690, 54), (-500, -850, 52), (-590, -896, 52), (-700, -900, 52));
        Part(sleeve, Coat, () => Stitches((-250, -410), (-480, -830), 4, 30, Coat.Darker(.3)));
        Patch(-372, -630, 30, 30, Scarf);
    }

    void Body()
    {
        // Coat, waistcoat, lapel and scarf overlap in this order; the loose end of the scarf comes
        // last, over them.
        Part(Smooth((-110, -420), (110, -420), (240, -340), (276, -140), Sharp(270, 60), Sharp(-190, 60), (-210, -300)), Coat);
        var waistcoat = Smooth(Sharp(-150, -380), Sharp(70, -380), Sharp(60, 60), Sharp(-186, 60), (-190, -150));
        Part(waistcoat, Hex(0xB86A34), () =>
        {
            Hoops(waistcoat, 44, Hex(0x9A4E28));
            for (int i = 0; i < 4; i++) Part(Oval(-70, -230 + i * 62, 13), Brass, ink: 3.5);
        });
        Part(Polygon((60, -400), (190, -390), (150, -290), (176, -260), (50, -90)), Coat.Lighter(.2));
        Part(Tube((-130, -390, 40), (-20, -346, 46), (110, -390, 40)), Scarf);
        Part(Slab(8, (-150, -360), (-76, -346), (-100, -200), (-172, -216)), Scarf, () => Hoops(Block(-180, -300, -70, -220), 40, Scarlet, 4));
    }

    void Head()
    {
        foreach (int side in FarAndNear) Part(Tufts(Oval(side * 150, -30, 46, 76), 30, 34), Whiskers);
        Ears(0, -6, 50, 168, Skin);
        Toadstool(176, 0, 26, 58);
        Part(Smooth((-124, -134), (0, -160), (124, -134), (152, 0), (136, 104), (50, 176), (-40, 196), (-120, 130), (-156, 10)), Skin, () =>
        {
            Cheeks(-8, 34, 56, 98, .5);
            foreach (var (x, y) in new[] { (110, -60), (126, -34), (98, -30), (-60, 166), (-34, 176) }) Fill(Oval(x, y, 8), Moss.Darker(.2).Fade(.6));
        });
        // Both lids end at .98 when Blink is 1, though they start at .18 and .4: .18 + .8 and .4 +
        // .58. Change a resting lid and its factor has to change with it.
        Eye(-64, -40, 44, Mood.Happy with { Lid = .18 + .8 * Blink, Slant = 4, LookX = -.1, Pupil = .42 }, -1, Hex(0xD89A20), Skin);
        Eye(54, -36, 39, Mood.Sly with { Lid = .4 + .58 * Blink, Slant = -4, LookX = -.2, LowerLid = .3 }, 1, Hex(0xD89A20), Skin);
        Part(Tufts(Tube((-124, -88, 8), (-76, -110, 12), (-26, -98, 9)), 20, 13, -.3), Whiskers, ink: 4);
        Part(Tufts(Tube((16, -70, 10), (60, -80, 12), (108, -68, 8)), 20, 13, -.3), Whiskers, ink: 4);
        // The lenses are centred at -66 and 54, over the eyes at -64 and 54, and have to come
        // after them.
        if (IsDisguised) foreach (int side in FarAndNear) Part(Oval(side * 60 - 6, -36, 56, 48), Shiny(Hex(0x2A2438), 1));
        Mouth(-6, 92, 226, 62, 40, "gap", tongue: false, skew: -6, tooth: Hex(0xF6E6A8), count: 7);
        // The coin lies over the mouth, and the tooth drawn next lies over the coin's upper rim,
        // which is at y = 82. That order makes the bite.
        WoodenCoin(92, 136);
        Part(Block(46, 76, 80, 112, 7), Hex(0xF6E6A8), ink: 3.5, cast: .5);
        Part(Oval(-16, 30, 58, 46, -6), Shiny(Hex(0xD8866A), .3), () =>
        {
            foreach (var (x, y, spot) in new[] { (-46, 28, 10), (-10, 6, 8), (14, 34, 11), (-20, 54, 7) }) Fill(Oval(x, y, spot), Linen);
        });
        At(6, -146, 7, 1, .92, Headwear);
    }

    void WoodenCoin(double x, double y) => Part(Oval(x, y, 54), Hex(0xE2B070), () =>
    {
        // The grain runs the full 54 to either side at each height, further than the round coin
        // does away from its middle.
        for (int grain = -2; grain <= 2; grain++) Line(Timber.Fade(.5), 3, (x - 54, y + grain * 19), (x, y + grain * 19 + 6), (x + 54, y + grain * 19 - 3));
        Stroke(Oval(x, y, 43), 4, Timber);
        Figure.Text("1", x, y + 24, 68, Wood);
    });

    void BitingArm()
    {
        Part(Tube((210, -300, 66), (290, -160, 60), (300, -70, 58)), Coat);
        // The forearm starts where the upper arm ends, near (300, -70), and the patch covers the
        // elbow. The fist comes last, beside the coin, which Head draws in its own tilted frame:
        // move the head and the fist has to follow.
        Part(Tube((298, -66, 58), (236, -180, 52), (190, -270, 44)), Coat.Lighter(.16));
        Patch(290, -84, 30, -24, Hex(0xB86A34));
        Part(Oval(186, -276, 56, 26, -24), Coat.Lighter(.25));
        Fist(160, -334, 52, 10, Skin);
    }

    /// <summary>The far end of his arm, which runs along the top of the offers; the origin is where it leaves his own picture.</summary>
    public void LongArm(double length)
    {
        // The arm runs to the left from 60 beyond the origin, so its end stays out of sight. With
        // a length of 1000 the sleeve stops at -850 and the fist sits at -918. A length of 300 or
        // less would put the middle point at or past the end.
        Part(Tube((60, 6, 52), (-100, -4, 52), (-length / 2, -14, 50), (150 - length, -8, 46)), Coat,
            () => Stitches((-60, 0), (200 - length, -10), 8, 28, Coat.Darker(.3)));
        Part(Block(-40, -60, -2, 66), Felt, () => Stitches((-22, -56), (-22, 62), 5, 9, Linen));
        Part(Oval(140 - length, -8, 26, 56), Coat.Lighter(.25));
        Fist(82 - length, 0, 54, -10, Skin);
    }

    /// <summary>His fingers over the edge of a paper.</summary>
    public void Grip() => Fingers(0, 0, 20, 90, Skin);

    /// <summary>He points down, at an offer.</summary>
    public void Finger()
    {
        // The finger is drawn first, and the upturned fist hides its root.
        Part(Tube((0, 0, 17), (0, 96, 15)), Skin);
        Fist(22, -10, 46, 180, Skin);
        Part(Oval(22, -62, 50, 24), Coat.Lighter(.25));
    }
}
