/*
 * Paints a volcanic crater from the sky down to the foreground. Draw moves x = 0 to the middle,
 * stores the size in reach and bottom, and then runs the painters from far to near, so that each
 * covers the loose ends of the one before: the lake hides the feet of the lava falls, and the
 * island hides the lower part of the lake. Sparks and dark corners go over everything. Shapes that
 * run off the picture are built a little beyond reach and bottom.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The crater in which the lift's gate stands. The hotel's windows go down its walls, and so does the queue. x = 0 is the middle.</summary>
sealed class LiftCrater(Pen pen) : SetPiece(pen)
{
    const double Lake = 760, Shore = 850, Threshold = 900;

    static readonly SKColor Sky = Hex(0x1A1038), Dusk = Hex(0x6A2A5E), Lava = Hex(0xFF7A2A), Rock = Hex(0x4A2444), Basalt = Hex(0x56364E), Moon = Hex(0xFFF0C8);

    /// <summary>The path down the left wall.</summary>
    static readonly Knot[] Bends = [(-1150, 215), (-640, 390), (-1060, 540), (-560, 690), (-900, 930)];

    /// <summary>Where the screen stands its guests.</summary>
    static readonly (double X, double Y)[] GuestsPlaces = [(-470, 1240), (-730, 1200), (-930, 1308)];

    /// <summary>
    /// Set at the start of Draw and read by the painters, which would see zero or an earlier size
    /// if they were called on their own.
    /// </summary>
    double reach, bottom;

    public void Draw(SKSizeI size) => At(size.Width / 2.0, 0, () =>
    {
        reach = size.Width / 2.0;
        bottom = size.Height;
        Heavens();
        Wall(top: 400, rise: 200, Rock.Mix(Dusk, .6), seed: 3);
        Wall(top: 500, rise: 400, Rock, seed: 4);
        Windows();
        LavaFall(-430, 540);
        LavaFall(470, 540);
        LavaLake();
        Path();
        Island();
        Carpet();
        BothSides(Boulders);
        for (int i = 0; i < 50; i++) Pen.Glow(Dice.SwingAt(8, i) * reach, 300 + Dice.At(9, i) * 600, 5 + i % 4 * 3, Lamplight);
        DarkCorners(new SKRect((float)-reach, 0, (float)reach, size.Height), .5);
    });

    void Heavens()
    {
        Pen.GradientDown(RoundBox(-reach, 0, 2 * reach, 520, 0), Sky, Dusk, Lava.Mix(Dusk, .35));
        for (int i = 0; i < 60; i++) Pen.Spark(Dice.SwingAt(1, i) * reach, Dice.At(2, i) * 300, 3 + i % 3 * 2.5, Glare);
        Pen.Glow(-560, 130, 220, Moon.Fade(.3));
        // The cut is a disc of 62 whose centre lies about 39 to the upper right. That leaves a
        // crescent some 47 thick at the lower left and nothing on the other side.
        Pen.Fill(Oval(-560, 130, 70, 70) - Oval(-526, 110, 62, 62), Moon);
        for (int i = 0; i < 7; i++) Pen.Blur(Puff(-900 + i * 310, 250 + Dice.At(3, i) * 90, 210, 34, i), Dusk.Light(.8).Fade(.5), 10);
    }

    /// <summary>A bowl of rock, in layers that sag toward its middle and glow from below.</summary>
    void Wall(double top, double rise, SKColor colour, int seed)
    {
        const int Steps = 16, Layers = 5;
        for (int layer = 0; layer < Layers; layer++)
        {
            // The cast matters: dividing the integers would give 0 for all five layers and lay
            // them on one line.
            double sunk = (double)layer / Layers;
            var edge = Enumerable.Range(-Steps, 2 * Steps + 1).Select(i =>
            {
                double across = (double)i / Steps;
                // A parabola: the crest is at top in the middle and higher by rise at the rims.
                // Each layer then sinks toward Lake by its share. For the wall with top 400 and
                // rise 200, a share of .4 takes the middle to 544 and the rim from 200 to 424, so
                // lower layers are flatter.
                double crest = top - rise * across * across;
                return (Corner)(across * (reach + 30), crest + (Lake - crest) * sunk - Dice.At(seed + layer * 7, i + Steps) * (layer == 0 ? 56 : 26));
            });
            var rock = Polygon(seed, 1, [.. edge, (reach + 30, Shore), (-reach - 30, Shore)]);
            Pen.Ink(rock, 3, colour.Shade(1.6));
            Pen.GradientDown(rock, colour.Mix(Lava, sunk * .22), colour.Shade(.6).Mix(Lava, sunk * .5));
            Pen.Band(rock, 0, 9, colour.Light(1).Mix(Lava, sunk * .6));
        }
    }

    void Windows()
    {
        (double X, double Y)[] rooms = [(-1070, 340), (-980, 370), (-680, 500), (-590, 520), (-1080, 650), (-980, 670), (-300, 640), (330, 640), (590, 620), (760, 440), (900, 360), (1040, 290)];
        foreach (var (x, y) in rooms)
        {
            Pen.Glow(x, y + 26, 80, Lamplight.Fade(.35));
            Pen.Cel(Archway(x, y, 36, y + 54), Lamplight.Light(.8), 4, 0);
            Mark(Ink, 3, (x, y), (x, y + 54));
            Angular(Velvet, (x - 20, y - 4), (x + 20, y - 4), (x + 30, y + 16), (x - 30, y + 16));
            Block(x - 27, y + 52, 54, 9, DarkBrass, 3, 3);
        }
    }

    void LavaFall(double x, double top)
    {
        // The stream starts inside the hole in the rock and ends 10 below the lake's surface,
        // where LavaLake covers its foot.
        var stream = Tube((x, top + 8, 22), (x + 4, top + 80, 20), (x - 4, Lake - 60, 26), (x, Lake + 10, 40));
        Pen.Cel(Blob(x, top, 54, 44, 3, .15), Gloom.Mix(Velvet, .3), 4, 0);
        Pen.Glow(x, (top + Lake) / 2, 240, Lava.Fade(.4));
        Pen.Ink(stream, 3, Velvet);
        Pen.GradientDown(stream, Lava, Lamplight);
        foreach (int side in Sides) Pen.Fill(Brush(7, (x + side * 4, top + 60 + side * 30), (x + side * 9, top + 140), (x + side * 14, Lake - 20)), Glare);
    }

    void LavaLake()
    {
        Pen.GradientDown(RoundBox(-reach, Lake, 2 * reach, 260, 0), Glare.Mix(Lamplight, .6), Lava, Velvet);
        for (int i = 0; i < 34; i++) Pen.Fill(Blob(Dice.SwingAt(5, i) * reach, Lake + 16 + i * 5, 30 + i * 2, 3 + i * .2, i, .3), Velvet.Shade(.6).Fade(.6));
        Pen.Glow(0, Lake, reach, Lava.Fade(.5), .2);
    }

    /// <summary>The end of the queue is somewhere beyond the rim.</summary>
    void Path()
    {
        // Four stretches of 13 make 52 guests. Numbers rise down the path, so the nearer guests
        // are drawn later and larger.
        const int PerBend = 13;
        for (int bend = 0; bend + 1 < Bends.Length; bend++)
        {
            var from = Bends[bend];
            var to = Bends[bend + 1];
            Pen.Cel(Tube((from.X, from.Y + 10, 9 + bend * 2), (to.X, to.Y + 10, 11 + bend * 2)), Basalt.Light(1), 3);
            for (int i = 0; i < PerBend; i++)
            {
                // Each guest keeps to a slot of his own: .3 plus at most .4 of a roll between 0
                // and 1 leaves gaps that vary, without letting two change places.
                double way = (i + .3 + Dice.At(bend, i) * .4) / PerBend;
                int number = bend * PerBend + i;
                // The size grows from .7 for guest 0 to about 1.41 for guest 51.
                At(from.X + (to.X - from.X) * way, from.Y + (to.Y - from.Y) * way + 3, 0, .7 + number * .014, () => FarGuest(number));
            }
        }
    }

    void FarGuest(int number)
    {
        var coat = Hex(LiftCabin.Bands[number * 3 % LiftCabin.Bands.Length]).Mix(Rock, .45);
        if (number % 3 == 0) Pen.Cord(7, 3, Steel.Mix(Rock, .4), (17, 0), (21, -74));
        Pen.Cel(Smooth(Sharp(-15, 0), (-11, -26), (0, -34), (11, -26), Sharp(15, 0)), coat, 2.6, 4);
        Ball(0, -41, 10, Lamplight.Mix(Rock, .3), 2.6);
        // One guest in four wears a pointed hat. The others wear an oval cut off at y = -43 by the
        // box, which leaves a cap above the face. Guests such as 9 and 21 meet both tests and
        // carry a pole under a pointed hat.
        if (number % 4 == 1) Pen.Cel(Polygon(1, 0, (-15, -45), (3, -76), (15, -45)), coat, 2.6, 3);
        else Pen.Cel(Oval(0, -44, 12, 11) & RoundBox(-20, -60, 40, 17, 0), Steel.Mix(Rock, .4), 2.6, 2);
    }

    void Island()
    {
        const int Steps = 12;
        // The shore falls away by the square of the distance: 0 in the middle, 115 at the rims,
        // less whatever the dice add.
        var edge = Enumerable.Range(-Steps, 2 * Steps + 1).Select(i => (Corner)(i * (reach + 30) / Steps, Shore + i * i * .8 - Dice.At(6, i + Steps) * 26));
        var ground = Polygon(2, 1, [.. edge, (reach + 30, bottom + 20), (-reach - 30, bottom + 20)]);
        Pen.Ink(ground, 5);
        Pen.GradientDown(ground, Basalt.Mix(Lava, .3), Basalt, Basalt.Shade(1));
        Pen.Clip(ground, Flagstones);
        Pen.Band(ground, 0, 8, Lamplight.Mix(Lava, .5));
    }

    /// <summary>Cooled crust, with the glow still in its joints.</summary>
    void Flagstones()
    {
        for (int row = 0; row < 8; row++)
        {
            double width = 150 + row * 26;
            // The steps between rows grow from 44 to 92 while the stones widen from 150 to 332,
            // which makes the ground come nearer. Odd rows are shifted by half a stone.
            double y = Shore + row * 40 + row * row * 4;
            double height = 20 + row * 4;
            for (int i = -8; i <= 8; i++)
            {
                var flag = Blob((i + row % 2 * .5 + Dice.SwingAt(row, i + 8) * .1) * width, y, width * .47, height, row * 20 + i + 9, .14, 7);
                // Moved down by 7 and drawn before its stone, so that only a glowing rim shows
                // below. The offsets of 10 and 20 keep the rolls for place, shade and glow apart,
                // as long as there are no more than ten rows.
                if (Dice.At(row + 20, i + 8) < .3) Pen.Blur(flag.Moved(0, 7), Lava, 5);
                Pen.Cel(flag, Basalt.Mix(Lava, .2 - row * .025).Shade(Dice.At(row + 10, i + 8) * .5), 2.5, 6);
            }
        }
    }

    void Carpet()
    {
        Pen.Glow(0, 1020, 620, Lamplight.Fade(.3), .3);
        var runner = Smooth(Sharp(-150, Threshold - 20), Sharp(150, Threshold - 20), (200, 1080), (60, 1250), Sharp(-260, bottom + 30), Sharp(-reach - 20, bottom + 30),
            Sharp(-reach - 20, 1190), (-600, 1130), (-230, 1050));
        Pen.Ink(runner, 4);
        Pen.GradientDown(runner, Velvet.Light(.6), Velvet, Velvet.Shade(.9));
        Pen.Clip(runner, () =>
        {
            // The clip cuts off the outer half of both strokes: 23 of brass remain, then 14 of
            // velvet on top, which leaves a brass stripe 9 wide set in from the edge.
            Pen.Stroke(runner, 46, Brass);
            Pen.Stroke(runner, 28, Velvet.Shade(.7));
        });
        foreach (var (x, y) in GuestsPlaces) Pen.GroundShadow(x, y, 150, 26, .7);
        Ropes((-1090, 1160), (-840, 1130), (-600, 1106), (-390, 1066));
        Ropes((270, 1090), (210, 1210), (50, 1316));
    }

    void Ropes(params Knot[] posts)
    {
        const double Height = 120;
        // Pairs each post with the next, so four posts carry three ropes, and a single post
        // carries none. The middle of a rope hangs 60 below the straight line: from (270, 1090) to
        // (210, 1210) it passes y = 1090 instead of 1030. Ropes come before posts, which cover
        // their ends.
        foreach (var (from, to) in posts.Zip(posts.Skip(1)))
            Rod(Velvet, 12, (from.X, from.Y - Height), ((from.X + to.X) / 2, (from.Y + to.Y) / 2 - Height / 2), (to.X, to.Y - Height));
        foreach (var post in posts)
        {
            Disc(post.X, post.Y, 36, 12, DarkBrass);
            Rod(Brass, 12, post, (post.X, post.Y - Height));
            Ball(post.X, post.Y - Height - 14, 17, Brass);
        }
    }

    void Boulders()
    {
        // Measured from reach, so that the rocks keep to the edges at any width of the picture.
        Pen.Rock(reach - 30, 1030, 260, 4, Rock);
        Pen.Rock(reach - 190, 1010, 110, 7, Rock.Light(.4));
    }
}
