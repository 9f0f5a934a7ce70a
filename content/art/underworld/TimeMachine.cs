/*
 * Draws a clock lying on rockers with a saddle, and from certain levels a whirl behind it, an
 * hourglass and a rider. The frames are nested: Draw scales the machine, Case is drawn tilted by 8
 * within that, and Dial tilted by -18 within Case. The whirl is painted first and outside the
 * scaling, so it stays behind at full size.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A grandfather clock on rockers, saddled and ready to go nowhere, but earlier.</summary>
sealed class TimeMachine(Pen pen, int level) : Lair(pen, level)
{
    const int RiderFrom = 4, WhirlFrom = 7, BoilerFrom = 11;

    static readonly SKColor Walnut = Hex(0xA85E34);

    public override void Draw()
    {
        Shadow(0, 180);
        if (Level >= WhirlFrom) Whirl();
        Pen.Sized(0, 0, Grown(.72, 1), () =>
        {
            foreach (int side in Sides) Pole(17, Walnut.Shade(.4), (side * 70, -80), (side * 104, -18));
            Pole(15, Scarlet, (-176, -46), (-100, -12), (0, -2), (100, -12), (176, -46));
            Pen.At(0, -96, 8, 1, 1, Case);
        });
    }

    void Whirl()
    {
        Pen.Glow(20, -140, 200, Violet.Light().Fade(.7));
        // Six copies of one brush stroke, 60 degrees apart, make the spiral.
        for (int turn = 0; turn < 360; turn += 60)
            Pen.At(20, -140, turn, 1, 1, () => Pen.Fill(Brush(13, (20, 0), (52, -42), (36, -96), (-24, -124)), SoulLight.Fade(.5)));
    }

    void Case()
    {
        if (Level >= BoilerFrom) Pen.Thing(Things.Hourglass, 112, -66, 72, 10);
        Pen.Cord(11, 6, Gold, (130, 0), (166, -10), (184, 16));
        Ball(186, 26, 18, Gold);
        Block(-96, -34, 120, 34, Walnut);
        Block(112, -44, 138, 44, Walnut.Light(.4));
        Cel(Slab(-64, -16, 100, 22, 12), Hollow, 3, 0);
        // Each x serves as the angle too, so the two gears do not show their teeth alike.
        foreach (int x in (ReadOnlySpan<int>)[-40, 74]) Pen.Thing(Things.Gear, x, 3, 42, x);
        Cel(Cut((-16, -36), (52, -36), (46, 22, 0, 16), (-10, 22, 0, 16)), Royal);
        Cel(Smooth(Sharp(-26, -58), (0, -46), (36, -46), Sharp(66, -68), (58, -28), (-18, -28)), Scarlet);
        if (Level >= RiderFrom) (Manikin.Goblin with { Hat = Headgear.Kettle, Front = (-32, -38), Back = (26, -74), IsShouting = true }).Draw(Pen, 18,
            -26, 1.15);
        Pen.At(-112, -50, -18, 1, 1, Dial);
        // Tests the rider's level a second time because the reins must lie over the dial, which
        // itself follows the rider. They end near his front hand: 18 - 32 * 1.15 is about -19, and
        // -26 - 38 * 1.15 about -70.
        if (Level >= RiderFrom) Rope((-84, -30), (-50, -46), (-20, -68));
    }

    void Dial()
    {
        foreach (int side in Sides) Cel(Cut((side * 20, -66), (side * 54, -98), (side * 56, -52)), Gold);
        Cel(Arch(0, 60, 62, 136), Walnut.Light(.3), 5);
        Ball(0, -8, 50, Gold);
        Pen.Cel(Oval(0, -8, 42, 42), Linen, 2, 4);
        // Twelve marks, 30 degrees apart, around (0, -8), the centre shared by rim, face and
        // hands.
        for (int turn = 0; turn < 360; turn += 30) Pen.Dot(Figure.Cos(turn) * 34, -8 + Figure.Sin(turn) * 34, 2.6, 2.6, Ink);
        Pen.Line(6, (0, -8), (-16, -26));
        Pen.Line(5, (0, -8), (14, -14), (16, -28), (28, -26));
    }
}
