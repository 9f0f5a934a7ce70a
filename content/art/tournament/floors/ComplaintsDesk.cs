/*
 * Paints the complaints office. Room sets the shut counter against the brick wall and hangs the
 * gauge above it, with steaming pipes to both sides. Middle and Wings add piles of paper, further
 * counters and the stove, which is fed by the letter box on its pipe. Counter takes its width from
 * the caller, so the same drawing serves the large desk and the smaller ones.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The desk is shut, the gauge is past its end, and the letter box empties into the stove.</summary>
sealed class ComplaintsDesk(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Wall = Hex(0xB03A2A), Copper = Hex(0xD0824A), Shutter = Hex(0x8A8490), Fire = Hex(0xFF8A2A);

    protected override SKColor Light => Hex(0xFFA860);

    protected override void Room()
    {
        Bricks(Wall);
        Tiles(Hex(0x8A5044), Hex(0x4A2A34));
        // The pipes start at x = 100, y = 220, within the gauge's radius of 176, so the gauge has
        // to come later to hide their ends.
        BothSides(Pipes);
        Counter(0, 660);
        At(0, 220, Gauge);
    }

    protected override void Middle()
    {
        Put(-440, 990, 1, Paperwork);
        Put(440, 990, 1, Stove);
    }

    protected override void Wings()
    {
        BothSides(() => Counter(900, 440));
        Pair(1150, 1340, 1.5, Paperwork);
        Pair(680, 930, .7, Paperwork);
    }

    void Pipes()
    {
        Rod(Copper, 46, (100, 220), (330, 220), (400, 190), (430, 130), (500, 100), (1300, 100));
        // Collars are 68 high and centred on the pipe, which runs at y = 220 up to x = 330 and at
        // y = 100 from x = 500; hence the tops 186 and 66.
        foreach (int x in (int[])[250, 560, 860, 1160]) Block(x, x < 400 ? 186 : 66, 26, 68, Brass);
        for (int i = 0; i < 4; i++) Pen.Fill(Puff(280 + i * 26, 170 - i * 46, 22 + i * 16, 20 + i * 11, i, 7), Linen.Fade(.85 - i * .16));
    }

    void Counter(double x, double width) => At(x, 0, () =>
    {
        Block(-width / 2 - 30, 350, width + 60, Floor - 340, DarkOak, 12, 5);
        // Eight slats at steps of 33 end at y = 642, just above the ledge at 650.
        for (int i = 0; i < 8; i++) Block(-width / 2, 380 + i * 33, width, 31, Shutter, 4, 2.6);
        Block(-width / 2 - 50, 650, width + 100, 36, LightOak);
        Coffer(-width / 2, 706, width, 96, Oak);
        Pen.Fill(RoundBox(-width / 2, 478, width, 34, 4), Gloom);
        GoggleEyes(width * .3, 496, 14, -1);
        Pen.Thing(Things.Lock, 0, 620, 70);
        Pen.Cel(Archway(-width * .32, 606, 76, 646), Brass, 4);
        Angular(Steel, (-width * .32 - 7, 608), (-width * .32, 566), (-width * .32 + 7, 608));
    });

    void Gauge()
    {
        Pen.Glow(0, 0, 380, Fire.Fade(.6));
        Ball(0, 0, 176, Brass, 6);
        Ball(0, 0, 150, Linen);
        // Four fields of 55 degrees run clockwise from 160 to 380, which is 20 degrees below the
        // right-hand side. The hand's tip at (214, 120) lies about 29 degrees below it, past the
        // last field and outside the rim.
        foreach (var (from, colour) in new[] { (160, Leaf), (215, Gold), (270, Fire), (325, Velvet) })
            Pen.Fill(Wedge(0, 0, 140, from, from + 55) - Oval(0, 0, 104, 104), colour);
        GoggleEyes(0, -40, 24, 0);
        BothSides(() => Pen.Line(15, (4, -52), (30, -66), (62, -80)));
        Block(-52, 58, 104, 40, SKColors.White, 14);
        for (int i = -1; i <= 1; i++) Mark(Ink, 3.5, (i * 26, 60), (i * 26, 96));
        Rod(Velvet, 10, (0, 16), (110, 44), (186, 70), (214, 120));
        Ball(0, 16, 18, Iron);
    }

    void Paperwork()
    {
        // Painted from the bottom up, 33 apart and 34 high, so that no gap shows between bundles.
        for (int i = 0; i < 15; i++) At(Figure.Sin(i * 26) * 24, -18 - i * 33, Dice.SwingAt(2, i) * 6, 1, () => Bundle(i));
        At(110, 16, -14, 1, () => Block(-46, -14, 92, 28, Linen, 2, 3));
    }

    void Bundle(int number)
    {
        // In a pile of 15, bundles 3, 8 and 13 are pink, and 0, 3, 6, 9 and 12 get a ribbon;
        // number 3 has both.
        Block(-86, -17, 172, 34, number % 5 == 3 ? Hex(0xF0B8B0) : Linen, 3, 3.5);
        foreach (int y in (int[])[-5, 6]) Mark(Linen.Shade(1.2), 2, (-80, y), (80, y));
        if (number % 3 == 0) Pen.Box(-8, -17, 14, 34, Velvet);
    }

    void Stove()
    {
        BothSides(() => Block(56, -40, 26, 40, Iron));
        // The pipe goes first; stove and letter box then cover its two ends.
        Rod(Iron, 50, (0, -230), (0, -380));
        Block(-100, -250, 200, 220, Iron, 50, 5);
        Pen.Cel(Archway(0, -206, 130, -66), Velvet.Shade(1.4), 4);
        for (int i = -1; i <= 1; i++) Pen.Flame(i * 34, -74, 2.4 - Math.Abs(i) * .6);
        Pen.Glow(0, -110, 240, Fire.Fade(.5));
        Block(-84, -500, 168, 140, Hex(0x3F78B8), 26);
        Block(-58, -462, 116, 18, Gloom);
        Pen.Thing(Things.Letter, 6, -484, 84, -12);
        Pen.Thing(Things.ArrowDown, 0, -400, 52);
    }
}
