/*
 * Paints the crater from back to front: sky, far and near rim, ground, glowing cracks, carpet,
 * gate, ropes, and last the darkened corners over everything. The origin lies at the top in the
 * middle, so the gate and ropes keep their size and place while sky, rims and ground stretch with
 * the width. Heights are mostly fixed; the given height decides how far down the ground and carpet
 * go. Rim, Cracks, Gate and Ropes rely on Draw for that origin and order.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The way into the tournament: the lift's gate stands in a crater, and the guests queue for it. x = 0 is the middle of the gate.</summary>
sealed class LiftCrater(Pen pen) : SetPiece(pen)
{
    /// <summary>The gate's middle is where the screen puts its portal.</summary>
    const double Horizon = 700, GateY = 717, Ground = 1050;

    static readonly SKColor Night = Hex(0x24102E), Lava = Hex(0xFF7A2A), Rock = Hex(0x4A2238), Enamel = Hex(0x1F5E62);

    public void Draw(float width, float height) => At(width / 2, 0, () =>
    {
        float reach = width / 2;
        Pen.GradientDown(RoundBox(-reach, 0, width, Horizon + 200, 0), Night, Velvet.Shade(1), Lava);
        for (var i = 0; i < 46; i++) Pen.Spark(Dice.SwingAt(1, i) * reach, Dice.At(2, i) * 520, 3 + i % 3 * 2, Glare);
        // The far rim is painted first, 170 higher and with more lava mixed in, so it looks hazier
        // than the near one that overlaps it.
        Rim(reach, Horizon - 210, Rock.Mix(Lava, .35), seed: 3);
        Rim(reach, Horizon - 40, Rock.Mix(Lava, .12), seed: 4);
        Pen.GradientDown(RoundBox(-reach, Horizon + 160, width, height, 0), Rock.Light(.5), Rock.Shade(.8));
        Pen.Glow(0, Ground, 900, Lava.Fade(.75), .3);
        BothSides(Cracks);
        Pen.Cel(Polygon(2, 1, (-210, Ground - 20), (210, Ground - 20), (400, height + 20), (-400, height + 20)), Velvet, 5, 8);
        Gate();
        BothSides(Ropes);
        DarkCorners(new SKRect(-reach, 0, reach, height), .5);
    });

    /// <summary>It rises toward both sides.</summary>
    void Rim(double reach, double top, SKColor colour, int seed)
    {
        for (int i = -7; i <= 7; i++)
        {
            // The square lifts the outer peaks: i = 7 stands 245 higher than i = 0. Dividing by
            // 6.5 instead of 7 puts the outermost peaks beyond the picture's edge. The feet at y =
            // 900 vanish under the ground, which begins at 860.
            double x = i * reach / 6.5, peak = top - i * i * 5 - Dice.At(seed, i) * 90;
            Pen.Cel(Polygon(6, 1, (x - 230, Horizon + 200), (x - 70, peak + 60), (x - 10, peak), (x + 80, peak + 90), (x + 230, Horizon + 200)), colour, 4, 22);
        }
    }

    void Cracks()
    {
        for (var i = 0; i < 4; i++)
        {
            // The four cracks spread outward: they start between y = 960 and 1140 and end between
            // 900 and 1320. One array serves both strokes, so the bright core stays in the middle
            // of the wide one.
            Knot[] way = [(380, Ground - 90 + i * 60), (600, Ground - 120 + i * 95), (780, Ground - 90 + i * 90), (1140, Ground - 150 + i * 140)];
            Mark(Lava, 13, way);
            Mark(Glare, 4, way);
        }
    }

    void Gate()
    {
        Pen.GroundShadow(0, Ground, 480, 50, .8);
        Block(-370, 330, 740, Ground - 330, Enamel, 18, 6);
        Pen.Cel(Archway(0, 400, 540, Ground), Gloom, 5, 0);
        Pen.Glow(0, GateY, 360, Hex(0xA858D8).Fade(.8));
        BothSides(() =>
        {
            // The chain begins above the picture, at y = -20, so that the gate seems to hang from
            // something out of view.
            Chain(340, -20, 300, Iron, 52);
            Block(310, 330, 70, Ground - 330, Brass, 6, 5);
            Block(294, Ground - 70, 102, 76, Brass, 10, 5);
            Pen.Cel(Tube((150, 250, 44), (250, 220, 34), (296, 150, 20), (276, 84, 3)), Linen, 5, 10);
        });
        // A simpler dial than the cabin's, with the same colours in the same order. The beam
        // painted below from y = 290 hides its cut edge, the tips of the wedges and the foot of
        // the needle.
        Pen.Cel(Oval(0, 300, 190, 190) & RoundBox(-200, 0, 400, 310, 0), Brass, 5, 8);
        for (var band = 0; band < LiftCabin.Bands.Length; band++) Pen.Cel(Wedge(0, 296, 160, -180 + band * 18, -162 + band * 18), Hex(LiftCabin.Bands[band]), 2, 0);
        At(0, 290, 52, 1, () => Angular(Velvet, (-10, 0), (0, -150), (10, 0)));
        Block(-410, 290, 820, 64, Brass, 12, 5);
        Block(-130, 300, 260, 76, Linen, 12);
        Pen.Text("MAX. 50", 0, 354, 48, Velvet);
    }

    void Ropes()
    {
        (double X, double Foot)[] posts = [(300, Ground + 50), (400, Ground + 170), (520, Ground + 310)];
        // Pairing the list with itself shifted by one gives two ropes for three posts. A rope's
        // middle point is already as low as its lower end: from y = 970 it reaches 1090 halfway,
        // which makes it sag. The posts follow, to cover the ends.
        foreach (var (from, to) in posts.Zip(posts.Skip(1)))
            Rod(Velvet, 14, (from.X, from.Foot - 130), ((from.X + to.X) / 2, to.Foot - 130), (to.X, to.Foot - 130));
        foreach (var (x, foot) in posts)
        {
            Disc(x, foot, 42, 14, DarkBrass);
            Rod(Brass, 14, (x, foot), (x, foot - 140));
            Ball(x, foot - 152, 20, Brass);
        }
    }
}
