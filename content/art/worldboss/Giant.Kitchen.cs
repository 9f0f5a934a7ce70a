/*
 * Paints kitchenware for the giant to wear or wield, one method per item, with hats rising from
 * about y = 0 and tools standing upright on a Shaft. Brim closes the lower edge of the hats other
 * than CooksHat and is painted after their bodies. Each method layers its parts from back to
 * front, so moving a line changes what covers what.
 */
namespace KestroGames.Content;

/// <summary>The second strength has been through a kitchen.</summary>
partial class Giant
{
    static readonly SKColor Ebony = Hex(0x3E2E2E), Dough = Hex(0xF6DC8A);

    /// <summary>
    /// Slightly raised and thicker in the middle, so the rim looks curved. The default half-width
    /// of 146 juts out past hats that reach 140 on each side; a narrower one passes its own, as
    /// Kettle does with 138.
    /// </summary>
    void Brim(Material material, double half = 146, double radius = 13) => Part(Tube((-half, 2, radius), (0, -5, radius + 1), (half, 2, radius)), material);

    void Saucepan()
    {
        Part(Tube((-110, -40, 15), (-236, -96, 18)), Ebony, () => Fill(Oval(-230, -94, 7), Linen));
        Part(Slab(24, (-134, 0), (-122, -112), (122, -112), (134, 0)), Copper, () => Line(Copper.Colour.Darker(.45), 6, (-70, -80), (-48, -62), (-66, -44)));
        Brim(Copper.Lighter(.2));
        Part(Tube((-108, 8, 8), (-122, 40, 7), (-106, 62, 6), (-120, 92, 6)), Dough, ink: 3.5);
    }

    void Kettle()
    {
        var enamel = Shiny(Hex(0x4A8AC8), .8);
        Part(Oval(0, -104, 86, 66) - Oval(0, -104, 68, 48), Ebony, thickness: 20);
        Part(Tube((-100, -30, 28), (-166, -56, 19), (-196, -112, 13)), enamel);
        Part(Smooth(Sharp(-136, 2), (-116, -76), (0, -112), (116, -76), Sharp(136, 2)), enamel, () =>
        {
            foreach (var (x, y) in new[] { (-76, -40), (-24, -72), (20, -34), (74, -58) }) Fill(Oval(x, y, 13), Linen);
        });
        Brim(Steel, 138);
        Part(Scallops(Oval(-220, -146, 30, 16), 20, 8), Linen, ink: 3, cast: 0);
    }

    void Funnel()
    {
        Part(Oval(104, -52, 36) - Oval(104, -52, 21), Steel, thickness: 16);
        Part(Smooth(Sharp(-140, 2), Sharp(-26, -104), Sharp(-20, -172), Sharp(10, -166), Sharp(24, -104), Sharp(140, 2)), Steel);
        Brim(Steel.Lighter(.2));
    }

    void PuddingMould()
    {
        // The narrow upper tier comes first, then the wide lower one over its foot. Within a tier
        // the flutes run from the outside in, so the middle one lies on top.
        foreach (var (half, top, bottom) in new[] { (84.0, -128, -50), (132.0, -76, 4) })
            foreach (double flute in (double[])[-.8, .8, -.42, .42, 0])
                Part(Tube((flute * half * .86, top + half * .2, half * .2), (flute * half, bottom - half * .16, half * .23)), Copper, ink: 4);
        Brim(Copper.Lighter(.2));
        Part(Oval(0, -144, 22), Shiny(Scarlet, 1));
    }

    void CooksHat()
    {
        Part(Scallops(Oval(0, -100, 140, 46), 76, 22), Linen);
        Part(Slab(10, (-122, 6), (-110, -70), (110, -70), (122, 6)), Linen, () =>
        {
            // The factor 1.08 lets the pleats spread with the band, from 80 at the top to 86.4 at
            // the foot.
            for (int x = -80; x <= 80; x += 40) Line(Linen.Darker(.25), 5, (x, -64), (x * 1.08, -6));
        });
    }

    void FryingPan()
    {
        Shaft(Ebony);
        Part(Oval(0, -244, 98, 104), Iron, () =>
        {
            Fill(Oval(0, -244, 78, 84), Hex(0x34323E));
            Fill(Forms.Blob(-6, -240, 54, 58, 3, .2), Linen);
            Part(Oval(-10, -240, 23), Shiny(Hex(0xFFB81E), 1), ink: 0, cast: .4);
        });
    }

    void RollingPin()
    {
        // At -366 the shaft reaches beyond the roller's top at -320, which makes the second
        // handle.
        Shaft(Scarlet, -366);
        Part(Block(-56, -320, 56, -80, 22), Hex(0xE0B070), () => Line(Timber, 4, (-20, -300), (-28, -200), (-16, -100)));
        Part(Smooth((-62, -260), (0, -276), (66, -250), (78, -170), (44, -150), (16, -196), (-50, -200)), Dough, ink: 4);
    }

    void Ladle()
    {
        Shaft(Steel, -200);
        Part(Oval(0, -270, 92, 86), Steel, () => Part(Oval(0, -276, 72, 64), Hex(0xE08A2E), ink: 4, cast: 0));
        foreach (var (x, y) in new[] { (-30, -292), (26, -300), (6, -254) }) Part(Oval(x, y, 14), Leaf, ink: 3);
        Sweat(74, -170, 15, 180);
    }

    void Whisk()
    {
        // Taking 12 off both half-measures (130 to 118) leaves a wire 12 thick; a half of 12 or
        // less would leave no hole. The widest loop comes first, so the inner ones lie on top.
        foreach (int half in (int[])[86, 54, 20]) Part(Oval(0, -236, half, 130) - Oval(0, -236, half - 12, 118), Steel, ink: 3.5, thickness: 12);
        Part(Scallops(Oval(10, -340, 56, 28), 34, 11), Linen);
        Shaft(Scarlet, -104);
    }

    void Fork()
    {
        Shaft(Steel, -180);
        for (int tine = -1; tine <= 1; tine++) Part(Tube((tine * 14, -170, 16), (tine * 52, -230, 14), (tine * 54, -376, 5)), Steel);
        // The sausage comes last, so the tines pass behind it and show again above.
        Part(Tube((-92, -270, 27), (0, -300, 31), (92, -274, 27)), Shiny(Hex(0xB8462E), .7));
    }
}
