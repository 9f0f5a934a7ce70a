/*
 * Draws hats, glasses, brows and other props on a finished pet. Wear runs them through OnFace,
 * which moves and scales each to the stored face, so one drawing fits a head of any size. That
 * makes the body's Head or Face call a condition for wearing anything. Positions here repeat those
 * in Face: the eyes are at x = -44 and 44, and the mouth is somewhat below them, so moving either
 * there means moving these props too.
 */
namespace KestroGames.Content;

// What pets wear, and how they look at the world. All is drawn on the face: a head of radius 100 with the eyes at the origin.
partial class Pet
{
    /// <summary>In colours that stand out against the element's own.</summary>
    static readonly uint[] Cloths = [0x58C8A8, 0xD8405A, 0xE85A8A, 0x3FA8D8, 0xF0B030];

    /// <summary>
    /// Not only for clothes: bodies use it as a second colour too, as in the snail's shell and the
    /// caterpillar's feet.
    /// </summary>
    SKColor Cloth => Hex(Cloths[(int)element]);

    void Wear(Action[] props)
    {
        // Later props cover earlier ones, and an empty array draws nothing.
        foreach (var prop in props) OnFace(prop);
    }

    /// <summary>
    /// A lid in a darker coat colour. The oval of 28 by 33 is a little larger than the eye, and the
    /// polygon keeps only its upper half, so the lower half of the eye still looks out.
    /// </summary>
    void Sleepy() => Both(0, 0, () => Part(Oval(44, 0, 28, 33) & Polygon((0, -50), (90, -50), (90, 4), (0, 0)), Fur.Darker(.1), cast: 0));

    /// <summary>
    /// The brows fall towards the nose, from y = -46 outside to -24 inside, which makes an angry
    /// look. In Worried they rise towards it, from -40 to -54.
    /// </summary>
    void Cross() => Both(0, 0, () => Line(InkWidth * 2.2, (16, -24), (44, -36), (72, -46)));

    void Worried() => Both(0, 0, () => Line(InkWidth * 1.5, (22, -54), (46, -44), (70, -40)));

    void Bucket() => Hat(0, -72, 130, 1);

    void WizardsHat() => Hat(0, -72, 170, 2);

    void FlowerPot() => Hat(0, -72, 120, 3);

    /// <summary>
    /// Drawn around its own middle, so the same knot can sit under the chin or be tilted on the
    /// head. The centre covers the points where the loops meet.
    /// </summary>
    void Knot(double x, double y, double turn, double size) => At(x, y, turn, size, size, () =>
    {
        foreach (int side in FarAndNear) Part(Smooth(Sharp(0, 0), (side * 50, -32), (side * 66, 0), (side * 50, 32)), Cloth);
        Part(Oval(0, 0, 15), Cloth.Darker(.2));
    });

    void BowTie() => Knot(0, 96, 0, 1);

    void Bow() => Knot(50, -82, 24, 1.15);

    void Spectacles()
    {
        // The hole of radius 33 leaves the eye free, which is at most about 30 high from its
        // middle.
        foreach (int side in FarAndNear) Part(Oval(side * 44, 0, 43) - Oval(side * 44, 0, 33), Cloth, cast: 0);
    }

    void Sunglasses()
    {
        Line(12, (-98, -18), (98, -18));
        foreach (int side in FarAndNear)
            Part(Smooth(Sharp(side * 8, -28), Sharp(side * 86, -28), (side * 74, 26), (side * 22, 26)), Hex(0x241C30), () => Line(Cloth, 8, (side * 46 - 14, 10), (side * 46 + 8, -16)));
    }

    void EyePatch()
    {
        // The strap goes under the patch, and the headscarf painted last covers its upper end.
        Line(9, (-50, -78), (44, -6), (100, 16));
        Part(Oval(44, 0, 34, 36), Hex(0x241C30));
        Part(Smooth(Sharp(-96, -44), (-60, -98), (10, -112), (76, -94), Sharp(104, -44), (0, -56)), Cloth);
    }

    void Scarf()
    {
        // The hanging end comes first, so that the wrap around the neck lies over the place where
        // it begins.
        Part(Tube((50, 96, 20), (92, 130, 22), (104, 170, 24)), Cloth, () => Line(Ivory, 12, (60, 156), (130, 130)));
        Part(Tube((-78, 76, 18), (0, 98, 21), (84, 76, 18)), Cloth, () =>
        {
            for (int x = -50; x < 80; x += 50) Line(Ivory, 12, (x, 60), (x, 130));
        });
    }

    void BellCollar()
    {
        Part(Tube((-74, 74, 12), (0, 94, 13), (80, 74, 12)), Cloth);
        Part(Smooth((-20, 102), (20, 102), Sharp(38, 160), Sharp(-38, 160)), Metal(0xC8D0DC));
    }

    void Moustache()
    {
        // Light pets wear it in wood colour instead of ivory.
        foreach (int side in FarAndNear) Part(Tube((side * 6, 34, 10), (side * 44, 50, 18), (side * 88, 44, 11), (side * 104, 12, 3)), element == Element.Light ? Wood : Ivory);
    }

    void Dummy()
    {
        // Placed over the mouth: the plate reaches from y = 18 to 70, so it covers a Smile, which
        // lies between 36 and 50.
        Part(Oval(0, 44, 42, 26), Cloth);
        Part(Oval(0, 70, 28) - Oval(0, 70, 16), Ivory);
    }

    void PartyHat()
    {
        Part(Smooth(Sharp(-46, -72), Sharp(22, -200), Sharp(58, -66), (4, -58)), Cloth, () =>
        {
            for (int i = 0; i < 3; i++) Line(Ivory, 13, (-50, -84 - i * 36), (70, -106 - i * 36));
        });
        Part(Oval(22, -200, 17), Ivory);
    }

    void ChefsHat()
    {
        // Three puffs and the band become one shape, so the hat gets a single outline without
        // seams.
        var hat = Oval(-42, -142, 42) + Oval(6, -166, 46) + Oval(54, -140, 42) + Slab(6, (-52, -130), (62, -130), (58, -66), (-48, -66));
        Part(hat, SKColors.White, () => Line(Cloth, 14, (-60, -82), (70, -82)));
    }

    void Nightcap()
    {
        Part(Smooth(Sharp(-74, -66), (-30, -150), (70, -160), Sharp(146, -70), (92, -100), Sharp(78, -62)), Cloth);
        Part(Tube((-76, -60, 14), (0, -72, 15), (82, -58, 14)), Ivory);
        Part(Oval(146, -60, 21), Ivory);
    }

    void Medal()
    {
        Part(Tube((-72, 74, 7), (0, 104, 8), (78, 74, 7)), Gilt);
        Part(Star(0, 126, 40, 8, .74), Gilt, () => Fill(Oval(0, 126, 17), Cloth));
    }

    void Crown() => Hat(0, -68, 140, 0);

    void TopHat()
    {
        Part(Slab(8, (-58, -190), (70, -186), (56, -74), (-46, -74)), Soot, () => Line(Gold, 24, (-70, -98), (80, -98)));
        Part(Tube((-84, -78, 9), (4, -68, 12), (92, -76, 9)), Soot);
        // A monocle around the right eye, as a ring that leaves the eye visible.
        Part(Oval(44, 0, 40) - Oval(44, 0, 32), Gilt, cast: 0);
    }

    void Halo()
    {
        Part(Oval(4, -160, 84, 28) - Oval(4, -162, 58, 12), Gilt, cast: 0);
        foreach (int side in FarAndNear) Part(Star(side * 124, -110, 26, 4, .4), Gilt, cast: 0);
    }

    void Turban()
    {
        // The feather comes first, so the cloth hides its lower end; the jewel goes on last.
        Part(Tube((4, -120, 9), (14, -180, 20), (44, -214, 4)), Ivory);
        Part(Oval(4, -96, 88, 50), Cloth, () => Line(Cloth.Darker(.3), 7, (-80, -120), (4, -70), (90, -120)));
        Part(Oval(2, -94, 25), Gilt, () => Fill(Oval(2, -94, 13), Hex(0xE04050)));
    }
}
