/*
 * Paints two separate vignettes, a skeleton on a bench and a creature behind bars, straight on the
 * pen. DrawBench and DrawCell are the ways in, and the caller has to place the origin first.
 * Heights are negative, and what is painted later lies in front. The two share DrawTicket, whose
 * numbers continue the one on the board.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What the row of cards uncovers at its two ends. Each is drawn around the middle of its foot, and is narrower than a card.</summary>
sealed class WaitingCorner(Pen pen) : Scenery(pen)
{
    static readonly SKColor Cloak = Hex(0x4E7A5A), Ashlar = Hex(0x8A84A0), Hide = Hex(0x8A5AA8);

    /// <summary>An adventurer who drew number 2, under a board that still calls number 1.</summary>
    public void DrawBench()
    {
        DrawNumberBoard();
        Shadow(0, 16, 190);
        Twice(() => Beam(30, (-190, 14), (-190, -360)));
        foreach (int y in (int[])[-290, -220]) Block(0, y, 450, 54, Timber.Shade(.4));
        // The seat's top is at -124 - 40 = -164, the height at which the toadstool stands.
        Block(0, -124, 470, 40, Timber);
        Cobweb(-176, -122, .6);
        At(-20, 0, 1, DrawPatient);
        Toadstool(196, -164, .55, Crimson, 8);
    }

    /// <summary>A cell whose tenant would like to be served, too.</summary>
    public void DrawCell()
    {
        Stonework(Arch(0, 0, 470, 760), Ashlar, 70);
        Hole(Arch(0, 0, 350, 700), Gloom, Hide.Shade(1.6), () =>
        {
            Fill(Blob(0, -200, 180, 330, Seed), Hide.Shade(1.2));
            Eyes(0, -400, 40, Hide, .35, -14, (-.6, .2), 1.5);
            Drips(-90, 100, -310, 50, Ivory, 36);
            // The bars come after body, eyes and drips, so that the tenant stays behind them.
            for (int x = -120; x <= 120; x += 120) Rod(Iron.Light(.4), 18, (x, 0), (x, -700));
            foreach (int y in (int[])[-110, -560]) Block(0, y, 360, 28, Iron);
        });
        // Painted after the hole, the hands lie outside the bars, right on the outer two at x =
        // -120 and 120.
        Twice(() => Ball(-120, -240, 40, 34, Hide));
        At(128, -262, 1, 12, () => DrawTicket("3"));
    }

    void DrawNumberBoard()
    {
        // The chains end 10 below the board's top at -850, so the board has to follow and hide
        // their ends.
        Twice(() => Chain((-80, -950), (-80, -840)));
        Block(0, -690, 250, 160, Timber.Shade(.4), 14);
        Hole(Slab(0, -712, 200, 116), Gloom, Gloom.Mix(Ember, .3));
        Pen.Text("001", 0, -738, 88, Lamplight);
        Shine(0, -770, 260, Ember, .22);
        Trace(Ivory.Fade(.6), 2, (100, -690), (100, -610));
        // One stroke bends through the body and gives a leg on either side; the ball then covers
        // the crossing.
        foreach (int y in (int[])[-612, -600, -588]) Trace(Ink, 4, (76, y + 6), (100, -604), (124, y + 6));
        Ball(100, -602, 13, Iron);
    }

    void DrawPatient()
    {
        Solid(Smooth((-70, -400), (70, -400), (116, -260), Sharp(124, -160), Sharp(-124, -160), (-116, -260)), Cloak);
        Rod(Ivory, 16, (0, -400), (0, -180));
        // Each rib sits 34 lower and is 7 shorter on either side: the first spans -62 to 62, the
        // last -41 to 41.
        for (int rib = 0; rib < 4; rib++) Rod(Ivory, 13, (rib * 7 - 62, rib * 34 - 336), (0, rib * 34 - 358), (62 - rib * 7, rib * 34 - 336));
        Twice(() =>
        {
            Bone((-52, -160), (-60, -60), 20);
            Bone((-18, -190), (-56, -156), 22);
            Block(-60, -10, 54, 80, Wood);
            Ball(-76, -4, 50, 24, Wood);
        });
        // The arms are not mirrored: this one hangs down, the other is raised to hold the ticket.
        Bone((-80, -366), (-124, -270), 18);
        Bone((-124, -270), (-70, -190), 16);
        Bone((80, -366), (134, -290), 18);
        Bone((134, -290), (176, -380), 16);
        At(184, -394, 1, 10, () => DrawTicket("2"));
        // The hand follows the ticket, so that it seems to grip it.
        Ball(178, -390, 20, Ivory);
        At(-10, -462, 1.45, -12, () =>
        {
            Skull(0, 0, 1, frown: -7);
            // The horns start inside the helmet's outline, which is painted next and hides their
            // roots.
            Twice(() => Limb(Ivory, (-40, -42, 12), (-72, -58, 9), (-74, -94, 2)));
            Solid(Arch(0, -24, 108, 50), Steel);
            Block(0, -18, 116, 13, DarkGold);
        });
    }

    void DrawTicket(string number)
    {
        Block(0, 0, 76, 100, Tongue.Light(1), 4);
        Pen.Text(number, 0, -30, 64, Ink);
    }
}
