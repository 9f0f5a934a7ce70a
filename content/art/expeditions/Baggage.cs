/*
 * Builds three props, a sack, spilled coins and a picnic basket, out of parts added to the given
 * figure. Each public method draws one whole prop around x = 0 with the ground near y = 0, and
 * needs no other call before it. Parts go in from back to front, so contents come before the
 * container that hides their lower ends. Sack and Spill get their coins from Heap, which rolls the
 * figure's Dice for them.
 */
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>What is carried out on an expedition, and what is carried home.</summary>
sealed class Baggage(Figure figure) : Sketch(figure)
{
    static readonly SKColor Burlap = Hex(0xC09A5E), Wicker = Hex(0xCF9A4A), Crust = Hex(0xE0A458), BottleGreen = Hex(0x3F8F58);

    /// <summary>Too full to be tied, with a sword stuck in it.</summary>
    public void Sack()
    {
        Under(() => Figure.GroundShadow(0, -8, 210, 30, .7));
        // The sword comes first, so coins and cloth hide its point. At takes the turn before the
        // two scales here.
        At(50, -330, 16, 1, 1, () =>
        {
            Part(Slab(3, (-20, -60), (20, -60), (20, 60), (-20, 60)), Metal(Steel));
            Part(Tube((0, -70, 12), (0, -130, 12)), Hide);
            Part(Tube((-62, -58, 11), (0, -68, 13), (62, -58, 11)) + Oval(0, -142, 19), Metal(Brass));
        });
        // The lowest coins lie near -271, where the rolled hem painted later covers them.
        Heap(0, -270, 112, 86);
        Part(Smooth(Sharp(-104, -250), (-160, -140), (-156, -24), (0, 0), (156, -24), (160, -140), Sharp(104, -250)), Burlap, () =>
        {
            Fill(Slab(5, (30, -130), (104, -138), (110, -66), (36, -60)), Hide);
            foreach (int x in (int[])[-80, -20]) Line(Burlap.Darker(.35), 5, (x * .8, -230), (x - 10, -180), (x - 16, -140));
        });
        Part(Tube((-116, -268, 22), (0, -246, 26), (116, -268, 22)), Burlap.Lighter(.2));
        // A second heap, painted last, lies on the ground before the sack.
        Heap(-100, 6, 100, 66);
    }

    /// <summary>What has run out of a chest.</summary>
    public void Spill()
    {
        foreach (int side in FarAndNear) Heap(side * 250, 0, 170, 110);
        Part(Polygon((-330, -50), (-310, -84), (-276, -80), (-270, -44), (-302, -28)), Crystal(0x50C878), ink: 4);
        Part(Polygon((290, -56), (314, -86), (344, -68), (334, -32), (300, -28)), Crystal(0xE0405A), ink: 4);
    }

    /// <summary>
    /// Rows are laid from the top down, so that lower coins overlap upper ones. A height of zero or
    /// less gives no coins.
    /// </summary>
    void Heap(double x, double foot, double reach, double height)
    {
        const double RowHeight = 17, CoinWidth = 38;
        for (double up = height; up > 0; up -= RowHeight)
        {
            // Adding RowHeight keeps the top row from shrinking to nothing. With reach 112 and
            // height 86 the top row has a half width of 18 and gets one coin; the lowest, at up =
            // 1, has 111 and gets six.
            double half = reach * (1 - up / (height + RowHeight));
            for (double across = -half; across <= half; across += CoinWidth)
            {
                // Rolled once and kept, because the coin and the ring on it must share place and
                // turn.
                double at = x + across + Dice.Swing(6);
                double y = foot - up + Dice.Swing(4);
                double turn = Dice.Swing(22);
                Part(Oval(at, y, 27, 17, turn), Gold.Lighter(Dice.Next() * .3), () => Stroke(Oval(at, y, 15, 8, turn), 3, DarkGold), ink: 3, cast: 0);
            }
        }
    }

    public void Basket()
    {
        Under(() => Figure.GroundShadow(0, -6, 170, 26, .7));
        Part(Tube((-120, -150, 11), (-90, -280, 11), (0, -320, 11), (90, -280, 11), (120, -150, 11)), Wicker.Darker(.2));
        Part(Tube((-30, -140, 34), (-110, -270, 28)), Crust, () =>
        {
            for (int cut = 0; cut < 3; cut++) Line(Paper, 7, (-124 + cut * 20, -250 + cut * 32), (-84 + cut * 20, -262 + cut * 32));
        });
        Part(Tube((86, -290, 11), (80, -266, 11)), Twine);
        Part(Tube((50, -140, 34), (66, -206, 32), (74, -236, 14), (81, -268, 13)), Shiny(BottleGreen, .9));
        Part(Oval(4, -176, 34, 31), Shiny(Wax, .7));
        // The front covers the lower ends of bread, bottle and wax-coloured ball, which reach
        // below its edge at -156.
        Part(Slab(20, (-142, -156), (142, -156), (112, 0), (-112, 0)), Wicker, () =>
        {
            // Odd rows start 26 further right, half of the 52 between strokes, which gives the
            // woven look.
            for (int row = 0; row < 5; row++)
                for (int x = -150 + row % 2 * 26; x < 140; x += 52) Line(Wicker.Darker(.4), 5, (x, -126 + row * 27), (x + 15, -121 + row * 27), (x + 30, -126 + row * 27));
        });
        Part(Tube((-142, -156, 13), (0, -148, 14), (142, -156, 13)), Wicker.Darker(.12));
    }
}
