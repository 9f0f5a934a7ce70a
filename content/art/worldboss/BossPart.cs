/*
 * Draws one storey of a stacked giant: a head with horns, a trunk with arms, or a base with feet.
 * The constructor turns strength and kind into materials and a light colour, and Draw picks the
 * storey by name. Each storey paints its limbs first, then the body through Block, then the
 * features through Face, so that the body covers the roots of the limbs. Strength 0 changes nearly
 * every step: crossed-out eyes, dark cracks, drooping arms and a broken horn.
 */
namespace KestroGames.Content;

/// <summary>A living block between y = -640 and 0. Strength 0 is what is left of it.</summary>
sealed class BossPart : Creature
{
    /// <summary>
    /// Bodies meet at x = -400 and 400, at y = 0 below and -640 above. The three outlines in Top,
    /// Middle and Bottom keep these corners, or the storeys would no longer join.
    /// </summary>
    const double Half = 400, Height = 640;

    /// <summary>
    /// A negative kind becomes 0. At strength 1 the kind also indexes arrays of five, so it must
    /// not exceed 4.
    /// </summary>
    readonly int strength, kind;
    readonly Material hide, trim;
    readonly SKColor iris, light;

    /// <param name="kind">0 to 4: stone, tentacles, lava, wood, ice. Only the weakest comes in all of them.</param>
    public BossPart(Figure figure, int strength, int kind) : base(figure)
    {
        (this.strength, this.kind) = (strength, Math.Max(0, kind));
        (hide, trim, light) = strength switch
        {
            0 => ((Material)0x7A7680, (Material)0x5A5660, Hex(0x8A8690)),
            1 => (new Material[] { 0x8E9A84, 0x8A5AA0, 0x4A3A42, 0xA87040, 0x9AD0E8 }[this.kind], new Material[] { 0x6A9A4A, 0xD07AB0, 0xF0702A, 0x5AA04A, 0xE8F8FF }[this.kind],
                Hex(new uint[] { 0x90F0A0, 0xF0A0F0, 0xFFA030, 0xF0E060, 0xA0F0FF }[this.kind])),
            2 => (Metal(0x8A96A6), Metal(0xC8844A), Hex(0xFFB040)),
            3 => (Metal(0xE0A838), Metal(0xB8302C), Hex(0xFFF080)),
            _ => (Shiny(Hex(0x5A3A9A), .8), Metal(0xD8E0F0), Hex(0xF060F0)),
        };
        // Eyes share the colour of the glowing cracks and of the crown's stones.
        iris = light;
    }

    bool IsBroken => strength == 0;

    public void Draw(string level)
    {
        // Three wisps rise at x = -220, 0 and 220. They are drawn before the body, which hides
        // their lower ends.
        if (IsBroken) for (int wisp = -1; wisp <= 1; wisp++) Line(Hex(0xB8B4C0).Fade(.6), 26, (wisp * 220, -Height + 40), (wisp * 220 - 50, -Height - 20),
            (wisp * 220 + 30, -Height - 70));
        switch (level)
        {
            case "top": Top(); break;
            case "middle": Middle(); break;
            // Any name other than the two above gives the base.
            default: Bottom(); break;
        }
    }

    void Top()
    {
        foreach (int side in FarAndNear) Horn(side);
        Block(Smooth(Sharp(-Half, 0), (-Half - 20, -260), (-330, -500), (-140, -600), (0, -616), (140, -600), (330, -500), (Half + 20, -260), Sharp(Half, 0)));
        // The condition covers the whole "or": kind 1 has three eyes at every strength, the others
        // only from strength 3.
        Face(-300, 112, kind == 1 || strength > 2 ? 3 : 2, "both");
        if (strength > 1) Crown();
    }

    void Middle()
    {
        foreach (int side in FarAndNear) Arm(side);
        Block(Smooth(Sharp(-Half, 0), (-Half - 60, -320), Sharp(-Half, -Height), (0, -Height + 14), Sharp(Half, -Height), (Half + 60, -320), Sharp(Half, 0)));
        // Stronger trunks have a single eye; strengths 0 and 1 have two.
        Face(-360, 84, strength > 1 ? 1 : 2, "saw");
        for (int stud = -2; stud <= 2; stud++) Part(Oval(stud * 160, -Height + 50, 30), trim, cast: .5);
    }

    void Bottom()
    {
        foreach (int side in FarAndNear)
        {
            // Kind 1 has tentacles for feet at every strength, while Horn and Arm give it
            // tentacles only below strength 2.
            if (kind == 1) for (var arm = 0; arm < 2; arm++) Part(Tube((side * 260, -120 - arm * 60, 70), (side * (430 + arm * 60), -70 - arm * 40, 54),
                (side * (570 + arm * 30), -120 - arm * 130, 34), (side * (610 - arm * 40), -230 - arm * 130, 12)), trim);
            else Foot(side * 300 + 40, 0, 150, hide.Darker(.1));
        }
        Block(Smooth(Sharp(-Half, -Height), (0, -Height + 14), Sharp(Half, -Height), (Half + 70, -300), (Half - 10, -70), (0, -40), (-Half + 10, -70), (-Half - 70, -300)));
        Face(-380, 70, 2, "low");
    }

    /// <summary>
    /// The body of every storey, with its surface marks: angular patches for kinds 0 and 4, grain
    /// for kind 3, and oval spots for the rest and for everything from strength 2 up.
    /// </summary>
    void Block(Shape shape) => Part(shape, hide, () =>
    {
        var dark = hide.Colour.Darker(.3);
        for (var spot = 0; spot < 14; spot++)
        {
            // All three values are drawn before the shape is chosen, so the kind does not shift
            // the random sequence for later spots. The y stays 30 clear of both seams.
            double x = Dice.Swing(Half), y = -Dice.Between(30, Height - 30), size = Dice.Between(26, 70);
            if (kind is 0 or 4 && strength < 2) Fill(Polygon((x - size, y), (x - size * .2, y - size * .7), (x + size, y - size * .3), (x + size * .6, y + size * .6),
                (x - size * .5, y + size * .5)), hide.Colour.Lighter(.22).Fade(.6));
            else if (kind == 3 && strength < 2) Line(dark.Fade(.7), 8, (x, y - size * 2), (x + 8, y), (x - 4, y + size * 2));
            else Fill(Oval(x, y, size * .5, size * .4), dark.Fade(.5));
        }
        foreach (int side in NearAndFar)
        {
            // Cracks glow in the giant's light while it lives and turn to broad ink lines once it
            // is broken.
            var crack = IsBroken ? Tone.Ink : light;
            Line(crack.Fade(.9), IsBroken ? 14 : 9, (side * 330, -560), (side * 280, -470), (side * 340, -400), (side * 290, -300));
            Line(crack.Fade(.9), IsBroken ? 14 : 9, (side * 370, -180), (side * 300, -130), (side * 340, -50));
        }
    }, thickness: 300);

    /// <summary>
    /// Takes one to three eyes of size "eye" at height y. The whole face is centred on x = -20, a
    /// little off the body's middle.
    /// </summary>
    void Face(double y, double eye, int eyes, string teeth)
    {
        // Counts down so that the third eye, high in the middle, lies under the other two.
        for (int i = eyes - 1; i >= 0; i--)
        {
            int side = eyes == 1 ? -1 : i == 0 ? -1 : 1;
            // With y = -300, eye = 112 and three eyes, the pair sits at x = -188 and 148, and the
            // third at x = -20, y = -490.4.
            double x = eyes == 1 ? -20 : i == 2 ? -20 : side * eye * 1.5 - 20, height = i == 2 ? y - eye * 1.7 : y;
            if (IsBroken) Crossed(x, height, eye * .6);
            else
            {
                Under(() => Glow(x, height, eye * 3, light.Fade(.5)));
                Eye(x, height, i == 2 ? eye * .8 : eye, Mood, side, iris, hide.Colour);
                // The third eye gets no brow.
                if (i < 2) Brow(x, height - eye * 1.15, eye * 2.3, 18, side, trim.Colour.Darker(.2), .4);
            }
        }
        // A broken giant ignores the teeth it was given: its mouth is flatter, curves the other
        // way and shows a gap.
        Mouth(-20, y + eye * 1.5, 470, IsBroken ? 50 : 130, IsBroken ? -40 : 26, IsBroken ? "gap" : teeth, tongue: true, count: 8);
        if (IsBroken) At(200, y + 40, -34, 1, 1, () =>
        {
            // Two strips at right angles make a crossed plaster, tilted as a whole by the -34
            // above.
            foreach (int turn in (int[])[0, 90]) At(0, 0, turn, 1, 1, () => Part(Slab(14, (-110, -30), (110, -30), (110, 30), (-110, 30)), 0xF0DCC0));
        });
    }

    void Crossed(double x, double y, double size)
    {
        // The sign of side flips the slope, so the two passes give the two strokes of the cross.
        foreach (int side in NearAndFar) Part(Tube((x - size, y - side * size, 13), (x + size, y + side * size, 13)), 0x2A2430, thickness: 26);
    }

    void Horn(int side)
    {
        // Only the right horn is broken off. The left one falls through to the shapes below, as on
        // a giant in good health.
        if (IsBroken && side > 0) Part(Tube((250, -480, 70), (350, -550, 60)), trim);
        else if (kind == 1 && strength < 2)
            for (var arm = 0; arm < 3; arm++) Part(Tube((side * (120 + arm * 90), -540, 54), (side * (190 + arm * 110), -650, 40), (side * (150 + arm * 160), -720, 22),
                (side * (230 + arm * 150), -740, 8)), trim);
        else if (kind == 3 && strength < 2)
            Part(Tufts(Oval(side * 190, -600, 170, 90), 60, 34, .4), trim);
        else Part(Tube((side * 230, -480, 92), (side * 420, -560, 70), (side * 520, -680, 40), (side * 480, -744, 4)), strength < 2 && kind is 0 or 4 ? trim : 0xF0E2C0, () =>
        {
            for (var ring = 0; ring < 6; ring++) Line(Hex(0x6A5A4A).Fade(.6), 9, (side * (300 + ring * 40), -640 - ring * 14), (side * (340 + ring * 36), -460 - ring * 30));
        });
    }

    void Crown() => Part(Smooth(Sharp(-170, -560), Sharp(-210, -716), (-120, -650), Sharp(-70, -744), (0, -660), Sharp(70, -744), (120, -650), Sharp(210, -712),
        Sharp(170, -560), (0, -534)), trim, () =>
    {
        foreach (int x in (int[])[-90, 0, 90]) Fill(Oval(x, -600, 24), light);
    });

    void Arm(int side)
    {
        // Added to the y of the hand's end: -400 for a raised arm, -200 for one that hangs. The
        // cuff below moves by half as much to stay on the forearm.
        double reach = IsBroken ? 60 : -140;
        if (kind == 1 && strength < 2)
            for (var arm = 0; arm < 2; arm++) Part(Tube((side * 380, -400 + arm * 150, 64), (side * 520, -380 + arm * 170, 48), (side * 600, -500 + arm * 150, 30),
                (side * 560, -590 + arm * 170, 10)), trim);
        else
        {
            Part(Tube((side * 390, -440, 96), (side * 530, -360, 84), (side * 560, -260 + reach, 74)), hide.Darker(.08));
            Part(Tube((side * 505, -300 + reach * .5, 88), (side * 590, -290 + reach * .5, 88)), trim);
            // The hanging paw is turned right round and paler in the claw; the raised one leans 12
            // degrees to its own side.
            if (IsBroken) Paw(side * 560, -170, 84, 180, hide, claw: 0xB0A8A8);
            else Paw(side * 556, -430, 90, side * 12, hide);
        }
    }
}
