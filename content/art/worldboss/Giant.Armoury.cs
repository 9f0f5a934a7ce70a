/*
 * Paints headgear and hand weapons for the giant, one method per item plus a few shared pieces,
 * each around its own origin. A hat has its rim near y = 0 and rises towards negative y; a weapon
 * stands along x = 0 with its head on top, and all but Thunderbolt are built on a Shaft. Within a
 * method the order is the layering: what is painted later hides the roots and seams of what came
 * before.
 */
namespace KestroGames.Content;

/// <summary>The third strength has been through an armoury, the fourth through a treasury.</summary>
partial class Giant
{
    const uint Emerald = 0x3AC0A0, Ruby = 0xE03A3A;

    /// <summary>
    /// The base of the other metal helmets, which paint their horns, spikes, feathers or crest
    /// first and then this over the roots.
    /// </summary>
    void Skullcap()
    {
        Part(Smooth(Sharp(-140, 4), (-104, -72), (0, -106), (104, -72), Sharp(140, 4)), Armour);
        Brim(Trim, radius: 17);
    }

    void HornedHelmet()
    {
        HornPair();
        Skullcap();
        Jewel(-12, -8, 22, Emerald);
    }

    /// <summary>The tower has scored on it before.</summary>
    void BrimmedHelmet()
    {
        Part(Tube((-60, -70, 6), (-150, -150, 6)), Timber, ink: 3.5);
        Part(Polygon((-124, -126), (-170, -136), (-176, -172), (-138, -168)), Scarlet, ink: 3.5);
        Skullcap();
        Part(Smooth(Sharp(-204, 26), (-120, -26), (0, -36), (120, -26), Sharp(204, 26), (0, 6)), Armour.Lighter(.15));
    }

    void SpikedHelmet()
    {
        // Turns run from -60 to 60 in steps of 30 about (0, 10). The middle spike is rooted at y =
        // 10 - 104 = -94, under the cap's top at -106, so no gap shows.
        for (int spike = -2; spike <= 2; spike++) At(0, 10, spike * 30, 1, 1, () => Fang(0, -104, 44, -76, 0, Edge));
        Skullcap();
    }

    void WingedHelmet()
    {
        // Feathers fan out at 8, 30, 52 and 74 degrees, shrinking as they go. Centre and
        // half-height change together, so the feet stay near the pivot: -70 + 76 = 6 for the
        // first, -46 + 46 = 0 for the last.
        foreach (int side in FarAndNear)
            for (int feather = 0; feather < 4; feather++)
                At(side * 112, -24, side * (8 + feather * 22), 1, 1, () => Part(Oval(0, -70 + feather * 8, 21, 76 - feather * 10), Linen, ink: 4));
        Skullcap();
    }

    void CrestedHelmet()
    {
        Part(Tufts(Oval(0, -70, 136, 80) & Block(-160, -170, 160, -40), 22, 20), Scarlet);
        Skullcap();
        Part(Block(-20, -104, 20, 10), Trim);
    }

    void Mace()
    {
        Shaft(Timber);
        SpikedBall(0, -246, 1);
    }

    void SpikedBall(double x, double y, double size) => At(x, y, 0, size, size, () =>
    {
        // Eight spikes 45 degrees apart, with 22 added so that none points straight up. Rooted at
        // 68, they start inside the ball's radius of 80, and the ball is painted over them.
        for (int spike = 0; spike < 8; spike++) At(0, 0, spike * 45 + 22, 1, 1, () => Fang(0, -68, 46, -56, 0, Edge));
        Part(Oval(0, 0, 80), Iron);
    });

    void Axe()
    {
        Shaft(Timber, -350);
        foreach (int side in FarAndNear) Part(Smooth(Sharp(0, -290), Sharp(side * 84, -356), (side * 116, -262), Sharp(side * 84, -168), Sharp(0, -234)), Steel);
        Part(Block(-28, -304, 28, -220), Trim);
    }

    void Hammer()
    {
        Shaft(Timber);
        Part(Block(-96, -326, 96, -206, 12), Iron);
        foreach (int side in FarAndNear) Part(Block(side * 92 - 18, -338, side * 92 + 18, -194), Steel);
        Jewel(0, -266, 26, Ruby);
    }

    void Sword()
    {
        Shaft(Ebony, -70);
        Part(Polygon((-42, -80), (-48, -320), (0, -396), (48, -320), (46, -262), (24, -246), (45, -230), (42, -80)), Steel, () => Line(Edge, 8, (0, -100), (0, -340)));
        Part(Tube((-84, -100, 16), (0, -76, 18), (84, -100, 16)), Trim);
    }

    void Flail()
    {
        Shaft(Timber, -330);
        foreach (var (x, y) in new[] { (12, -356), (44, -346), (62, -316), (68, -282) }) Part(Oval(x, y, 21) - Oval(x, y, 9), Steel, ink: 4, thickness: 12);
        SpikedBall(62, -204, .56);
    }

    void Crown()
    {
        Part(Oval(0, -56, 112, 70), Scarlet);
        Part(Polygon((-128, 0), (-156, -120), (-84, -60), (-60, -130), (-24, -64), (0, -148), (24, -64), (60, -130), (84, -60), (156, -120), (128, 0)), Brass);
        // The pearls repeat the five tips of the polygon above by hand; if a tip moves, its pearl
        // has to follow.
        foreach (var (x, y) in new[] { (-156, -120), (-60, -130), (0, -148), (60, -130), (156, -120) }) Part(Oval(x, y, 15), Shiny(Linen, 1), ink: 4);
        Brim(Linen, 136, 23);
        for (int x = -110; x <= 110; x += 55) Fill(Oval(x, -2, 5, 11), Ink);
    }

    void Turban()
    {
        var silk = Hex(0x8A4AB8);
        Part(Oval(0, -92, 90, 52), silk.Darker(.15));
        foreach (int side in FarAndNear) Part(Oval(side * 62, -46, 106, 52, -side * 20), silk, () => Line(silk.Lighter(.5), 6, (0, -20), (side * 80, -58), (side * 150, -66)));
        Part(Tufts(Tube((0, -50, 8), (-14, -110, 22), (-56, -152, 8)), 16, 10), Linen, ink: 4);
        Part(Oval(0, -40, 36), Brass);
        Jewel(0, -40, 24, Emerald);
    }

    void Laurels()
    {
        Part(Scallops(Oval(0, -34, 104, 44), 36, 14), Hair);
        // Each leaf turns about its foot, since the oval's lower end, -34 + 38 = 4, is close to
        // the pivot. The two rows turn by 56 less or plus 38, that is 18 and 94, so the leaves
        // stand in pairs.
        foreach (int side in FarAndNear)
            for (int leaf = 0; leaf < 5; leaf++)
                foreach (int row in FarAndNear) At(side * (150 - leaf * 28), 4 - leaf * 7, -side * (56 + row * 38), 1, 1, () => Part(Oval(0, -34, 15, 38), Brass, ink: 4));
    }

    void AdmiralsHat()
    {
        Part(Scallops(Oval(0, -116, 96, 34), 34, 12), Linen);
        var hat = Smooth(Sharp(-214, 20), (-130, -46), (-60, -116), (60, -116), (130, -46), Sharp(214, 20), (0, -2));
        Part(hat, Night.Lighter(.12), () => Stroke(hat, 26, Gold));
        Part(Star(0, -58, 38, 10, .76), Scarlet, ink: 4);
        Part(Oval(0, -58, 15), Brass, ink: 3);
    }

    void Chandelier()
    {
        foreach (var (x, y) in new[] { (-150, -50), (150, -50), (-78, -66), (78, -66), (0, -74) })
        {
            // Arms start at .6 of the candle's x and at y = 0, where the Brim painted last covers
            // them: the candle at 150 has its arm rooted at 90.
            Part(Tube((x * .6, 0, 10), (x, y + 30, 9), (x, y, 17)), Brass, ink: 4);
            Part(Block(x - 13, y - 56, x + 13, y - 6, 4), Linen, ink: 4);
            Part(Smooth(Sharp(x + 3, y - 100), (x - 13, y - 70), (x, y - 58), (x + 13, y - 70)), Hex(0xFFB81E), ink: 3, cast: 0);
        }
        Brim(Brass, radius: 18);
    }

    void Sceptre()
    {
        Shaft(Brass);
        Part(Star(0, -266, 108, 12, .7), Brass);
        Jewel(0, -266, 54, Ruby);
    }

    void Sabre()
    {
        Shaft(Scarlet, -70);
        Part(Smooth(Sharp(-26, -80), (-44, -220), Sharp(-40, -330), Sharp(-4, -320), Sharp(50, -398), (84, -270), Sharp(30, -80)), Steel.Lighter(.2));
        Part(Tube((-74, -56, 14), (0, -78, 18), (74, -104, 14)), Brass);
        Jewel(0, -78, 20, Emerald);
    }

    void Thunderbolt() =>
        Part(Polygon((-14, 130), (-26, -130), (-72, -120), (-20, -256), (-66, -250), (50, -398), (34, -296), (92, -304), (36, -176), (82, -186), (26, -50)), Shiny(Hex(0xFFE24A), 1));

    void Trident()
    {
        Shaft(Brass, -320);
        foreach (int side in FarAndNear) Part(Tube((0, -186, 18), (side * 66, -214, 16), (side * 76, -304, 13)), Brass);
        // The outer points sit on the ends of the side arms at x = 76; the middle one stands 24
        // higher, where the shaft ends at -320.
        for (int tine = -1; tine <= 1; tine++) Fang(tine * 76, tine == 0 ? -320 : -296, 62, -74, 0, Edge);
        Jewel(0, -190, 26, Emerald);
    }

    void TownKey()
    {
        Part(Oval(0, 110, 56) - Oval(0, 110, 28), Brass, thickness: 28);
        Part(Polygon((0, -350), (106, -350), (106, -316), (66, -316), (66, -290), (106, -290), (106, -256), (52, -256), (52, -226), (0, -226)), Brass);
        // Comes after the bit, to cover its straight edge at x = 0.
        Shaft(Brass, -366);
        Part(Block(-36, -150, 36, -122), Trim);
    }
}
