/*
 * Paints the sweet-shop theme by supplying the parts that ThemeRoom's public Paint methods call
 * for; those methods decide which parts appear, where and in what order. Groups, landmarks and
 * litter are drawn around the origin, with the floor at y = 0 and up being negative, and the
 * caller moves and scales them. Within a method the order of calls is the depth, since later paint
 * covers earlier paint. Bonbon, Jar and Lollipop are building blocks for the larger pieces.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A haunted sweet shop, where the wares look back.</summary>
sealed class SweetShop(Pen pen, int level) : ThemeRoom(pen, level)
{
    static readonly SKColor Plum = Hex(0x74448E), Chocolate = Hex(0x74402A), Biscuit = Hex(0xCC8840), Nougat = Hex(0xE4C498), Slime = Hex(0xA8F070);

    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Plum, Nougat.Shade(.5), Slime);
    /// <summary>
    /// Landmark takes entry level - 1, so this is the order of the floors: level 2 gets
    /// BittenGingerbread.
    /// </summary>
    protected override Action[] Landmarks => [EyeballMachine, BittenGingerbread, ChocolateFountain, ToothKing];

    /// <summary>
    /// Shell paints this flat between the corners, then once more for each side wall, folded so
    /// that it shows the stretch from the corner out to 1500. It must therefore fill the whole
    /// width from Left to Right, although the flat pass is clipped.
    /// </summary>
    protected override void Backdrop()
    {
        Fill(Rows(Top, Foot), Plum);
        for (int x = Left; x < Right; x += 130)
        {
            Pen.Box(x, Top, 56, Foot - Top, Plum.Lighter(.1));
            for (int y = -700; y < 40; y += 110) Fill(Spiked(x + 93, y, 15, 4, .45), Orange.Fade(.45));
        }
        Fill(Rows(60, Foot), Chocolate.Shade(1.3));
        for (int x = Left; x < Right; x += 150)
            foreach (int y in (int[])[92, 216]) Pen.Cel(Box(x + 8, y, x + 142, y + 112), Chocolate, 0, 16);
        Pen.Cel(Drips(Left, 36, Right, 76, 70, 84), Pink, 5, 8);
    }

    protected override void Ground() => Tiles(190, 1.15, Nougat, Chocolate.Lighter(.08));

    protected override void Overhead()
    {
        const int Stripe = 150, Hem = -660;
        Pen.GradientDown(Rows(Hem, Hem + 200), Pitch.Fade(.6), Pitch.Fade(0));
        // Stripe 0 is centred, from -75 to 75, and the outermost ones end at -1575 and 1575, past
        // the picture's edges. An odd negative i gives -1 for i % 2, so the test against 0
        // alternates correctly on the left too.
        for (int i = -10; i <= 10; i++)
        {
            double left = (i - .5) * Stripe;
            double right = left + Stripe;
            var cloth = i % 2 == 0 ? Orange : Cream;
            Plane(Poly((left * .8, Top - 9), (right * .8, Top - 9), (right, Hem - 60), (left, Hem - 60)), cloth.Shade(.4));
            Pen.Cel(Smooth(Sharp(left, Hem - 60), Sharp(right, Hem - 60), (right - 4, Hem + 20), (left + Stripe / 2, Hem + 76), (left + 4, Hem + 20)),
                cloth, 5, 12);
        }
    }

    /// <summary>
    /// Runs several times for one passage: Depths draws a shrunken copy for each rib before Passage
    /// draws the full one, so three ribs mean four frames. The arches differ in size, so positions
    /// must come from the arch and not from fixed numbers.
    /// </summary>
    protected override void Frame(Arch arch)
    {
        Part(arch.Ring(60), White, () =>
        {
            foreach (var (x, y, turn, _) in arch.Steps(96, 30)) At(x, y, turn + 32, 1, () => Pen.Box(-21, -62, 42, 124, Red));
        });
        foreach (int side in Sides)
            Part(Smooth((side * (arch.Half + 30) - 48, 4), (side * (arch.Half + 30), -84), (side * (arch.Half + 30) + 48, 4)), Glossy(Green));
        At(0, -arch.Height - 44, -4, 1.25, () => Bonbon(Yellow));
    }

    protected override void WallPiece()
    {
        Part(Disc(0, 0, 205), Biscuit);
        Plane(Disc(0, 0, 168), Hex(0x2C3478), () =>
        {
            Dot(-24, -16, 112, Cream);
            foreach (var (x, y) in new[] { (-70, -50), (10, 40), (30, -70) }) Dot(x, y, 18, Nougat);
            Fill(Smooth(Sharp(-90, 10), (-40, -24), Sharp(-12, 0), Sharp(-10, -26), Sharp(2, -12), Sharp(14, -26), Sharp(16, 0), (44, -30), Sharp(96, -6),
                Sharp(62, 12), Sharp(44, 32), Sharp(22, 26), (2, 48), Sharp(-18, 28), Sharp(-42, 40), Sharp(-58, 18)), Pitch);
            foreach (int side in Sides) Dot(2 + side * 7, 6, 4, Yellow);
        });
        // The biscuit rim lies between 168 and 205. A circle of 187 follows its middle, and sweets
        // 28 across fit into its 37.
        foreach (var (i, sweet) in Circle(0, 0, 187, 14).Index()) Bit(Disc(sweet.X, sweet.Y, 14), Gaudy[i % Gaudy.Length]);
        Lamp(-24, -16, 190, Rim);
    }

    protected override void Outdoors() => Countryside(Hex(0x241448), Hex(0xD8688C), Plum.Darker(.2));

    /// <summary>A gingerbread house, with more in its windows than sweets.</summary>
    protected override void Building()
    {
        // The chimney goes first so that the house covers its foot: the roof line passes x = 250
        // at about -875 and x = 370 at about -776, both above the chimney's end at -760.
        Striped(Box(250, -1130, 370, -760), White, Red, 26, 30);
        Part(Poly((-520, 0), (-560, -620), (0, -1080), (560, -620), (520, 0)), Biscuit, () =>
        {
            for (int i = 0; i < 60; i++) Dot(Dice.Swing(540), -Dice.Between(20, 900), 7, Chocolate.Fade(.5));
        });
        foreach (int side in Sides)
        {
            Window(side * 400, -200, new(76, 250), White);
            Part(Tube((0, -1080, 56), (side * 300, -820, 60), (side * 620, -610, 52)), Glossy(Chocolate));
            At(side * 310, -850, side * 38, 1, () => Part(Drips(-400, -46, 400, 0, 70, 80), Pink));
            // The index runs from 1 to 4 on the left and from 3 to 6 on the right without
            // wrapping, so Gaudy must hold at least seven colours.
            for (int i = 1; i < 5; i++) Part(Disc(side * i * 124, -1130 + i * 96, 30), Glossy(Gaudy[i + side + 1]));
        }
        Part(Disc(0, -800, 112), White);
        Eye(0, -800, 88, (.3, .6), .25, Pink, iris: Green);
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 200);
        Part(Box(-190, -620, 170, 0), Teal.Darker(.25));
        Plane(Box(-164, -590, 144, -26), Pitch.Mix(Teal, .25));
        for (int shelf = 0; shelf < 3; shelf++)
        {
            int y = -410 + shelf * 188;
            // The cabinet's middle is -10, which puts the jars at -86 and 66. The term shelf % 2
            // shifts the middle shelf, so the indexes are 0 and 2, then 3 and 5, then 4 and 6,
            // with no repeat. The jar that stares is on the right of the middle shelf.
            foreach (int side in Sides)
                At(side * 76 - 10, y, () => Jar(Gaudy[(shelf * 2 + side + 1 + shelf % 2) % Gaudy.Length], stares: shelf == 1 && side > 0));
            Part(Box(-180, y, 160, y + 22), Teal);
        }
        Part(Drips(-206, -654, 186, -612, 44), White);
    }

    protected override void RightGroup()
    {
        Shadow(0, 0, 200);
        Lollipop(-70, -500, 92, Pink);
        Lollipop(100, -580, 104, Teal);
        Lollipop(50, -380, 78, Yellow);
        foreach (int x in (int[])[-104, 104, -50, 50]) Part(Disc(x, -128, 84, 128), Orange);
        Part(Tube((0, -240, 22), (8, -284, 14), (34, -300, 11)), Green.Darker(.2));
        foreach (int side in Sides) Plane(Poly((side * 28, -142), (side * 96, -196), (side * 104, -134)), Yellow);
        Plane(Poly((-120, -100), (-60, -84), (-46, -62), (-26, -82), (34, -84), (50, -62), (66, -88), (120, -104, -70)), Yellow);
        Lamp(0, -120, 200, Orange);
    }

    protected override void Litter(int number)
    {
        Shadow(0, 0, 46);
        At(0, -22, Dice.Swing(20), .72, () => Bonbon(Gaudy[number % Gaudy.Length]));
    }

    /// <summary>
    /// Centred on the origin, not standing on it, so Litter lifts it by 22. The wrapper ends begin
    /// at 30, inside the body's half width of 48, and need the body painted over them.
    /// </summary>
    void Bonbon(SKColor colour)
    {
        foreach (int side in Sides) Part(Poly((side * 30, 0), (side * 88, -34), (side * 78, 0), (side * 88, 34)), colour.Lighter(.25));
        Striped(Disc(0, 0, 48, 36), Glossy(colour), White.Fade(.7), 13, 25);
    }

    void Jar(SKColor sweets, bool stares)
    {
        Vessel(Box(-58, -128, 58, 0, 26), Glass.Darker(.3), () =>
        {
            // A heap of three by three: i % 3 gives the column and the whole number i / 3 the row,
            // from the bottom up. Sweet 5 lies at x = 34 before its swing, and at y = -48.
            for (int i = 0; i < 9; i++) Bit(Disc(-34 + i % 3 * 34 + Dice.Swing(5), -18 - i / 3 * 30, 19), sweets.Lighter(i % 2 * .25));
            if (stares) Eyes(0, -66, 21, (1, 0));
        });
        Bit(Box(-46, -148, 46, -124), Brass);
    }

    void Lollipop(double x, double y, double radius, SKColor colour)
    {
        Cord(Cream, 15, (x, y), (x * .3, -200));
        // The spiral has nine points to a turn, 40 degrees apart. Point 24 lies on the rim and
        // point 25 just beyond it, so the line runs out over the edge. As radius is a double,
        // radius * i / 24 is not cut to whole numbers.
        Part(Disc(x, y, radius), Glossy(White), () =>
            Pen.Stroke(Curve(false, [.. Enumerable.Range(0, 26).Select(i => Around(x, y, radius * i / 24, i * 40))]), radius * .2, colour));
    }

    void EyeballMachine()
    {
        Part(Taper(-60, 110, 0, 150), Red.Darker(.2));
        Part(Taper(-400, 96, -56, 124, -14), Glossy(Red));
        Part(Box(-62, -350, 62, -226, 16), Steel);
        At(0, -288, -24, 1, () => Part(Box(-52, -13, 52, 13), Brass));
        Plane(new Arch(48, 110).Outline().Moved(0, -76), Pitch);
        Eye(0, -108, 30, (.2, -.9), iris: Green);
        Vessel(Disc(0, -580, 178), Glass.Darker(.2), () =>
        {
            // The top row comes first, so that lower rows overlap it. Odd rows move by 36, about
            // half the spacing of 74, which staggers the eyes. The two left columns look left, the
            // others right.
            for (int row = 3; row >= 0; row--)
                for (int i = -2; i <= 2; i++)
                    Eye(i * 74 + row % 2 * 36 - 12, -440 - row * 62 + Dice.Swing(9), 36, (i < 0 ? -.9 : .9, Dice.Swing(.6)), iris: Dice.Pick<SKColor>(Gaudy));
        });
        Part(Box(-122, -428, 122, -388, 16), Brass);
        Part(Disc(0, -806, 22), Brass);
        Part(Smooth(Sharp(-104, -722), (-64, -776), (0, -794), (64, -776), Sharp(104, -722)), Glossy(Red));
    }

    void BittenGingerbread()
    {
        Part(Taper(-90, 40, 0, 120, -26), Steel);
        Part(Disc(0, -96, 176, 30), White);
        var body = Tube((0, -520, 96), (0, -330, 100)) + Disc(0, -670, 132, 126);
        // The term side * 50 makes the arms differ: the left hand is at -520, above its shoulder
        // at -500, while the right one hangs at -420.
        foreach (int side in Sides)
            body = body + Tube((side * 46, -320, 56), (side * 84, -156, 54)) + Tube((side * 60, -500, 46), (side * 136, side * 50 - 470, 44));
        Part(new Shape((body - Puff(112, -760, 86, 80, 4, 8, .36)).Path, 110), Biscuit, () =>
        {
            foreach (int side in Sides) Line(White, 11, (side * 84 - 50, -176), (side * 84 - 20, -196), (side * 84 + 8, -172), (side * 84 + 46, -196));
            foreach (int side in Sides) Line(White, 11, (side * 112, side * 40 - 512), (side * 128, side * 44 - 470), (side * 108, side * 44 - 432));
        });
        for (int i = 0; i < 3; i++) Part(Disc(0, -490 + i * 66, 22), Glossy(Gaudy[i * 2]));
        Eyes(-16, -690, 33, (.8, -.8));
        Line(White, 11, (-88, -730), (-62, -746), (-36, -764));
        Mouth(Disc(-14, -606, 34, 34), 2);
        foreach (var (x, y) in new[] { (150, -660), (166, -590), (140, -106) }) Bit(Blob(x, y, 12, 10, x, .3), Biscuit);
    }

    /// <summary>A strawberry takes a bath; a guest has leant over too far.</summary>
    void ChocolateFountain()
    {
        Part(Taper(-690, 22, -100, 46), Brass);
        // The lowest bowl comes first, so that streams from a higher one fall in front of it. It
        // has no stream of its own, hence the test on y. Its depth of 182 * .82 = 149, from a rim
        // at -150, rests it on the floor.
        foreach (var (y, half) in new[] { (-150, 182), (-380, 140), (-570, 96) })
        {
            if (y < -200) foreach (int side in Sides) Part(Tube((side * half * .8, y + 10, 15), (side * half * .9, y + 200, 11)), Glossy(Chocolate));
            Part(Smooth(Sharp(-half, y), Sharp(half, y), (half * .7, y + half * .6), (0, y + half * .82), (-half * .7, y + half * .6)),
                Glossy(Pink.Lighter(.3)));
            Part(Drips(-half - 4, y - 18, half + 4, y + 14, half * .4, 52), Glossy(Chocolate));
        }
        Part(Smooth(Sharp(-56, -586), (-104, -690), (-66, -776), (0, -784), (66, -776), (104, -690), Sharp(56, -586)), Glossy(Red), () =>
        {
            // Three rows of six, the middle one moved by half a step: pip 7 is in column 1 of row
            // 1, at x = -90 + 34 + 17 = -39 and y = -688.
            for (int pip = 0; pip < 18; pip++) Pen.Dot(-90 + pip % 6 * 34 + pip / 6 % 2 * 17, -744 + pip / 6 * 56, 4, 7, Yellow);
        });
        Part(Spiked(0, 0, 92, 6, .4).Moved(0, -784, 0, 1, .45), Green);
        Eyes(0, -700, 26, (0, .3), .55, Red, -8);
        Mouth(Smooth(Sharp(-36, -652), (0, -646), Sharp(38, -656), (0, -616)), 3);
        foreach (var (x, lean) in new[] { (-96, -26), (-48, 10) })
        {
            Striped(Tube((x, -176, 17), (x + lean, -270, 15)), White, Red, 16, 90);
            Part(Smooth((x + lean - 20, -262), (x + lean - 44, -296), (x + lean + 4, -306), (x + lean + 22, -270)), Pitch.Lighter(.15));
        }
    }

    void ToothKing()
    {
        Part(Taper(-130, 136, 0, 164), Chocolate);
        Part(Box(-176, -206, 176, -116, 44), Glossy(Red));
        foreach (int side in Sides) Part(Taper(0, 6, 60, 17).Moved(side * 166, -140), Brass);
        Part(Smooth((0, -630), (96, -668), (172, -580), (150, -410), (112, -210), (66, -196), (0, -330), (-66, -196), (-112, -210), (-150, -410), (-172, -580),
            (-96, -668)), Glossy(White), () => Fill(Puff(130, -600, 56, 60, 5), Chocolate.Darker(.3)));
        Eyes(0, -530, 36, (-.3, .3), .4, Bone, 18, Red);
        Mouth(Smooth(Sharp(-88, -456), (0, -440), Sharp(92, -470), (56, -392), (-40, -384)), 5);
        At(-16, -646, -9, 1, () =>
        {
            Part(Poly((-90, 0), (-116, -140), (-52, -76), (0, -164), (52, -76), (116, -140), (90, 0)), Brass);
            for (int i = -1; i <= 1; i++) Bit(Disc(i * 54, -34, 16), Glossy(Gaudy[i * 2 + 2]));
        });
    }
}
