/*
 * Draws two gambling rooms: a prize wheel with its stand and pointer, and a spider's web with its
 * catch and its owner. SpecialRooms makes a new instance for each picture and calls one public
 * method on it, so these methods hand nothing to one another. Each works around the origin and
 * paints from back to front, with later shapes covering earlier ones. Wheel gets its prizes from
 * LostKey, Keys, a coin pile and the token callback, while Web takes its points from OnWeb.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The two games of chance of the side rooms: the wheel of fortune and the spider's web.</summary>
sealed class Snares(Pen pen) : Stagecraft(pen)
{
    /// <summary>
    /// Fields must agree with the length of the array in Wheel and with the wedge angles written
    /// out there. Spokes can change alone, as Web loops over it and OnWeb divides by it.
    /// </summary>
    const int Fields = 5, Spokes = 11;

    static readonly SKColor Silk = Hex(0xF0F0FF), Fur = Hex(0x5A4484);

    /// <summary>Stands on the origin.</summary>
    public void WheelStand()
    {
        Shadow(0, 0, 220);
        foreach (int side in Sides) Striped(Tube((0, -500, 26), (side * 180, -30, 24)), White, Red, 26, 50);
        Part(Box(-250, -70, 250, 10, 16), Red.Darker(.15));
        for (int i = -3; i <= 3; i++) Bit(Disc(i * 68, -30, 14), Glossy(Yellow));
    }

    /// <summary>Hangs from the origin.</summary>
    public void WheelStopper()
    {
        Part(Poly((-56, 76), (56, 76), (0, 196)), Glossy(Red));
        Part(Spiked(0, 70, 62, 5, .55), Brass);
    }

    /// <summary>Clockwise from the top: a blessing, a key lost, gold, a mishap, keys.</summary>
    /// <param name="token">Paints a picture of that name around the origin.</param>
    public void Wheel(int variant, Action<string> token)
    {
        (SKColor Colour, Action Prize)[] fields =
        [
            (Teal.Lighter(.3), () => token("blessing/7")), (Pitch.Lighter(.2), LostKey), (Cream, () => Pen.Thing(Things.CoinPile, 0, 0, 140)),
            (Violet.Darker(.3), () => token("mishap/2")), (Green.Lighter(.2), Keys),
        ];
        // The variant counts from 1 to 3; any other value falls outside this array and throws.
        Part(Disc(0, 0, 300), ((SKColor[])[Red, Blue, Violet])[variant - 1]);
        foreach (var (i, (colour, prize)) in fields.Index())
        {
            At(0, 0, i * 360.0 / Fields, 1, () =>
            {
                // The wedge covers 72 degrees, a fifth of the circle, centred on straight up
                // (-90). The side between its far corners lies about 324 from the hub, beyond the
                // oval's 260, so the oval alone shapes the rim.
                Plane(Oval(0, 0, 260, 260) & Poly((0, 0), (SKPoint)Around(0, 0, 400, -126), (SKPoint)Around(0, 0, 400, -54)), colour);
                At(0, -166, prize);
            });
        }
        foreach (var lamp in Circle(0, 0, 280, Fields * 4)) Bit(Disc(lamp.X, lamp.Y, 11), Glossy(Yellow));
        Part(Disc(0, 0, 50), Brass);
    }

    /// <summary>Around its hub, where the prey hangs.</summary>
    public void Web()
    {
        // The whole web is stroked twice, wide and dark first, then thin and bright. Done strand
        // by strand, the dark edge of one thread would cut across the silk of those before it.
        foreach (var (width, colour) in new[] { (11, Pitch.Fade(.45)), (5, Silk) })
        {
            for (int spoke = 0; spoke < Spokes; spoke++)
            {
                Pen.Stroke(Curve(false, (0, 0), OnWeb(spoke, 1)), width, colour);
                // The middle of each thread is drawn in to .86 of its share, so it sags towards
                // the hub. The last thread ends at spoke 11, a full turn from spoke 0, which
                // closes the ring.
                foreach (double share in (double[])[.2, .36, .52, .68, .84])
                    Pen.Stroke(Curve(false, OnWeb(spoke, share), OnWeb(spoke + .5, share * .86), OnWeb(spoke + 1, share)), width * .8, colour);
            }
        }
        foreach (var (spoke, share) in new[] { (1, .68), (4, .52), (8, .68) }) Pen.Spark(OnWeb(spoke, share).X, OnWeb(spoke, share).Y, 22, White);
    }

    public void Prey(int variant)
    {
        Pen.Glow(0, 0, 126, Warm.Fade(.7));
        Pen.Thing(((Action<Pen>[])[Things.Bag, Things.Potion, Things.Ring])[variant - 1], 0, 0, 170, 12);
        foreach (int y in (int[])[-20, 14, 46]) Cord(Silk, 4, (-66, y + 12), (0, y - 2), (66, y - 14));
    }

    /// <summary>She hangs from her thread, with a napkin round her neck.</summary>
    public void Spider()
    {
        Cord(Silk, 5, (0, -780), (0, -160));
        foreach (int side in Sides)
        {
            for (int leg = 0; leg < 4; leg++)
            {
                // Leg 0 has its knee at 230, -150 and its foot at 310, -10; leg 3 has them at 272,
                // 72 and 208, 242. The upper legs therefore spread while the lower ones curl in.
                Bead knee = new(side * (230 + leg * 14), leg * 74 - 150, 15);
                Part(Tube(knee, (side * (310 - leg * 34), leg * 84 - 10, 7)), Fur.Darker(.2));
                Part(Tube((side * 70, leg * 24, 18), knee), Fur);
            }
        }
        Part(Puff(0, -70, 160, 150, 3, 22, .12), Fur, () => Pen.Thing(Things.Skull, 0, -120, 130));
        Part(Poly((-84, 170), (84, 170), (0, 310)), White, () => Fill(Spiked(0, 236, 22, 4, .6), Red));
        Part(Disc(0, 100, 124, 100), Fur.Lighter(.15));
        foreach (int side in Sides) Eye(side * 86, 50, 17, (.2, .6), iris: Red);
        Eyes(0, 78, 33, (.5, .6), .3, Fur, 16, Red);
        Mouth(Smooth(Sharp(-66, 134), (0, 142), Sharp(66, 134), (0, 184)));
        foreach (int side in Sides) Bit(Poly((side * 52, 136), (side * 20, 140), (side * 32, 196)), White);
    }

    /// <summary>
    /// Share 0 is the hub and share 1 the end of a spoke, on an ellipse of 380 by 600 that slips 20
    /// to the left as it grows. Spoke 0 at share 1 gives about (356, 83). Half spokes are allowed.
    /// </summary>
    static Knot OnWeb(double spoke, double share) => new(Figure.Cos(spoke * 360 / Spokes + 8) * 380 * share - 20 * share, Figure.Sin(spoke * 360 / Spokes + 8) * 600 * share);

    void LostKey()
    {
        new PanelFittings(Pen).Key();
        foreach (int side in Sides) Cord(Red, 14, (side * 46, -46), (-side * 46, 46));
    }

    void Keys()
    {
        foreach (int side in Sides) At(side * 28, 0, -40 + side * 10, .86, new PanelFittings(Pen).Key);
    }
}
