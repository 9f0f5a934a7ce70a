/*
 * Draws the small things around the siege as figure parts: a signpost, the cups of the ranking and
 * the signs for catapult upgrades, with a heart shape that others can fetch without an instance.
 * Each drawing method stands alone and works from back to front, so that later parts cover the
 * joints of earlier ones.
 */
namespace KestroGames.Content;

sealed class SiegeThings(Figure figure) : Sketch(figure)
{
    /// <summary>
    /// Everything scales with half: for 100 the tip is 100 below the middle and the notch 50 above
    /// it. Only these two corners are sharp.
    /// </summary>
    public static Shape Heart(double x, double y, double half) => Forms.Smooth(Sharp(x, y + half), (x - half * .95, y), (x - half * .95, y - half * .75),
        (x - half * .4, y - half * .95), Sharp(x, y - half * .5), (x + half * .4, y - half * .95), (x + half * .95, y - half * .75), (x + half * .95, y));

    /// <summary>Points to where the other half of the event lies.</summary>
    public void Sign()
    {
        // The post goes up to the board's upper edge, and the board then covers that end.
        Part(Tube((0, 0, 16), (0, -330, 16)), Hex(0x8A5A34));
        Part(Polygon((-170, -330), (110, -330), (180, -260), (110, -190), (-170, -190)), Hex(0xC8925A), () =>
        {
            for (int plank = 1; plank < 3; plank++) Line(Hex(0x7A4A2A), 5, (-170, -330 + plank * 46), (180, -330 + plank * 46));
        });
    }

    /// <param name="bracket">1 is the best; each has its metal and its shape.</param>
    public void Cup(int bracket)
    {
        // Brackets 4 to 6 share one metal, and so do those from 7 on.
        var metal = Metal(bracket switch { 1 => 0xF8D040, 2 => 0xD0DAE6, 3 => 0xD08850, <= 6 => 0x70B8A0, _ => 0x8A8A9A });
        // Narrows the bowl towards its foot: brackets 1, 2 and 3 give 12, 24 and 0, then it
        // repeats.
        double lean = bracket % 3 * 12;
        Part(Slab(8, (-60, 70), (60, 70), (70, 106), (-70, 106)), Hex(0x6A4630));
        Part(Tube((0, 70, 13), (0, 20, 11)), metal);
        // A ring is an oval less a smaller one; the bowl then covers its inner side.
        foreach (int side in FarAndNear) Part(Oval(side * 74, -46, 30, 36) - Oval(side * 74, -46, 15, 20), metal);
        Part(Smooth(Sharp(-76, -100), Sharp(76, -100), (66 - lean, -10), (0, 34), (-66 + lean, -10)), metal);
        // The best three bear emblem 0; lower brackets go round by remainder.
        new Emblems(Figure) { Style = ItemStyle.Epic }.Draw(bracket <= 3 ? 0 : bracket % Emblems.Count, 0, -46, 34);
    }

    /// <summary>What makes a catapult better: heavier stones, a faster winch, a sight, or spikes.</summary>
    public void Upgrade(string effect)
    {
        switch (effect)
        {
            case "attackdamage":
                foreach (var (x, y) in new[] { (-90, -70), (90, -70), (0, -200) }) Part(Oval(x, y, 92), Hex(0x8E8A96), () => Fill(Oval(x - 24, y - 26, 26, 20), Hex(0xB8B4C0)));
                break;
            case "attackspeed":
                // Ten teeth, 36 degrees apart, around (0, -160). They start 120 from the middle,
                // and the disc of 140 painted next hides their roots.
                for (int tooth = 0; tooth < 10; tooth++) At(0, -160, tooth * 36, 1, 1, () => Part(Slab(5, (-26, -186), (26, -186), (30, -120), (-30, -120)), Metal(0xD8A040)));
                Part(Oval(0, -160, 140) - Oval(0, -160, 44), Metal(0xD8A040));
                break;
            case "criticalchance":
                foreach (var (radius, colour) in new[] { (160, 0xF8F0E0u), (112, 0xD8402Eu), (66, 0xF8F0E0u), (28, 0xD8402Eu) }) Part(Oval(0, -160, radius), Hex(colour),
                    ink: 6, cast: 0);
                break;
            // Any other effect gets the spikes: nine at 40 degrees, their roots at 90 under a ball
            // of 112.
            default:
                for (int spike = 0; spike < 9; spike++) At(0, -160, spike * 40, 1, 1, () => Part(Polygon((-30, -90), (0, -196), (30, -90)), Metal(0xC8D2DE)));
                Part(Oval(0, -160, 112), Metal(0x3A3A48));
                break;
        }
    }
}
