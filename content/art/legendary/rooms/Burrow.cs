/*
 * Paints an underground room by overriding the drawing steps of ThemeRoom, such as backdrop,
 * ground, overhead and arch frame, and by handing it four set pieces through Landmarks.
 * Coordinates are local to whatever At or the base class has set up, with y negative upwards, so
 * most props stand on y = 0. Within a method the order of calls is the stacking order: what is
 * drawn later covers what came before, and several joints are hidden that way. Carrot, Egg,
 * Blossom and Toadstool are shared by the groups, the litter, the building and the landmarks, so a
 * change to one shows up in several places.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A conjurer's rabbit has dug itself a home under the vegetable patch.</summary>
sealed class Burrow(Pen pen, int level) : ThemeRoom(pen, level)
{
    static readonly SKColor Earth = Hex(0x96623C), Root = Hex(0xC49A62), Moss = Hex(0x7CAC40), Firefly = Hex(0xD8F878), Cap = Hex(0x48C8D0);

    protected override bool HasCorners => false;
    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Earth, Root.Shade(.4), Firefly);
    /// <summary>
    /// Each read builds a new array of delegates bound to this room. Nothing is drawn until one of
    /// them is invoked.
    /// </summary>
    protected override Action[] Landmarks => [RabbitInHat, PrizeCarrot, ReadingGlowWorm, HatchingEgg];

    protected override void Backdrop()
    {
        Fill(Rows(Top, Foot), Earth.Shade(.9));
        SKColor[] layers = [Earth.Shade(.4), Earth, Earth.Mix(Orange, .25), Earth.Shade(.3), Earth.Mix(Slate, .3)];
        Pen.Clip(Rows(Top, Foot), () =>
        {
            // Both heights go down 205 per layer, from -640 to 180 and from -380 to 440. They stay
            // 260 apart, so neighbouring bands overlap by 55 and leave no gap between them. Ridge
            // is given a width rather than two edges, hence the move to Left. An extra colour in
            // the array adds a band 205 lower.
            for (int i = 0; i < layers.Length; i++) Fill(Ridge(Width, -640 + i * 205, 60, i * 7, 380, -380 + i * 205).Moved(Left, 0), layers[i]);
        });
        for (int i = 0; i < 90; i++)
            Pen.Cel(Blob(Dice.Swing(Right), Dice.Between(-700, 300), Dice.Between(14, 38), Dice.Between(10, 22), i, .2),
                Earth.Mix(Stone, Dice.Between(.2, .7)), 2.4, 5);
        foreach (int side in Sides)
        {
            // Multiplying each x by side mirrors one outline onto both walls while the heights
            // stay put. The inner edge runs from 600 at the top out to 1030 at y = -60 and back to
            // 900 at y = 400, so the hollow is widest a little above the middle.
            var bank = Smooth(Sharp(side * 600, Top), (side * 860, -520), (side * 1030, -60), (side * 1010, 300), Sharp(side * 900, 400),
                Sharp(side * 1560, 620),
                Sharp(side * 1560, Top));
            Plane(bank, Earth.Shade(1.3), () => Pen.Stroke(bank, 44, Earth.Shade(.7)));
        }
        // Runs from -880 to 880 in 17 steps, so the moss is spaced evenly about the centre of the
        // room.
        for (int x = -880; x < 900; x += 110) Pen.Cel(Puff(x, Foot, Dice.Between(60, 90), Dice.Between(20, 34), x), Moss.Shade(Dice.Between(0, .6)), 4, 8);
    }

    protected override void Ground()
    {
        Drifts(Root.Shade(.35), Earth.Shade());
        for (int i = 0; i < 26; i++) Pen.GrassTuft(Dice.Swing(1200), Dice.Between(400, Bottom), Dice.Between(24, 44), i, Moss);
    }

    /// <summary>The patch from below.</summary>
    protected override void Overhead()
    {
        // Within a row the order matters: carrots, then the soil over their crowns, then roots
        // over the soil. The soil reaches y + 10, just below the point the carrots hang from. The
        // row at -900 comes second, so its carrots hang in front of the first row's soil, which
        // starts at -910.
        foreach (var (y, shade) in new[] { (-690, 1.3), (-900, 1.8) })
        {
            // The integer division staggers the rows: y = -690 gives a start of Left + 136 and y =
            // -900 gives Left + 160. Columns within 90 of the centre are left out, and that test
            // uses x before the random offset is added.
            for (int x = Left + 60 - y / 9; x < Right; x += 215)
                if (Math.Abs(x) > 90) At(x + Dice.Swing(30), y, Dice.Swing(10), Dice.Between(.75, 1.2), () => Carrot(40, 200));
            Plane(Drips(Left - 20, y - 220, Right + 20, y + 10, 46, 170), Earth.Shade(shade));
            // Roots start at y - 30, well inside the soil band, so that they seem to grow out of
            // it instead of floating below its edge.
            for (int x = Left; x < Right; x += 170)
                Line(Root.Shade(.6), 8, (x, y - 30), (x + Dice.Swing(24), y + 50), (x + Dice.Swing(30), y + Dice.Between(80, 150)));
        }
    }

    protected override void Frame(Arch arch)
    {
        Plane(arch.Ring(56), Earth.Shade(1.2));
        foreach (int strand in Sides)
        {
            // The sign of strand flips the sideways offset, so the two vines swing in opposite
            // directions and cross wherever the sine passes zero, which makes them look braided.
            // Thickness is 23 down to y = -260 and then grows towards the floor: at y = 0 it is 23
            // + 260 * .05 = 36.
            var beads = from step in arch.Steps(110, 38)
                        let place = Around(step.X, step.Y, strand * 17 * Math.Sin(step.Index * 1.3), step.Turn - 90)
                        select new Bead(place.X, place.Y, 23 + Math.Max(0, step.Y + 260) * .05);
            // The extra bead at each end plants the vine on the floor. With strand at 1 the feet
            // stand 82 outside the opening and with -1 only 22, so the two vines don't share a
            // foot.
            Part(Tube([(-arch.Half - 52 - strand * 30, 4, 20), .. beads, (arch.Half + 52 + strand * 30, 4, 20)]),
                strand < 0 ? Moss.Darker(.1) : Root.Lighter(.45));
        }
        // Keeps the steps above the springing of the arch, since smaller y is higher. The filter
        // doesn't renumber them, so i is still the index along the whole arch.
        foreach (var (x, y, turn, i) in arch.Steps(120, 70).Where(step => step.Y < arch.Spring))
        {
            At(x, y, turn + Dice.Swing(50), 1, () => Bit(Smooth(Sharp(0, 14), (-24, -22), Sharp(0, -62), (24, -22)), Moss));
            // Even steps flower, and those divisible by four are pink: 0 pink, 1 bare, 2 white, 3
            // bare, 4 pink.
            if (i % 2 == 0) Blossom(x, y + 12, i % 4 == 0 ? Pink : White);
        }
    }

    /// <summary>A mole has broken through the wall and regrets it.</summary>
    protected override void WallPiece() => At(-100, -110, 0, .85, Mole);

    /// <summary>
    /// Drawn around the middle of the hole and placed by WallPiece at .85 size, so the numbers here
    /// are before scaling. The claws come after the hole and the body, which puts them over the rim
    /// as if gripping it.
    /// </summary>
    void Mole()
    {
        Part(Puff(0, 0, 200, 176, 5, 13, .26), Earth.Lighter(.12));
        Plane(Disc(0, 0, 146, 128), Pitch, () => Part(Disc(0, 44, 112, 130), Slate.Darker(.15)));
        Eyes(0, 0, 24, (.5, 0), .5, Slate, -12);
        // Radius and offset are both 34, so the two rings touch at x = 0 and read as one pair of
        // spectacles. Change them together.
        foreach (int side in Sides) Pen.Stroke(Disc(side * 34, 0, 34), 6, Gold);
        Bit(Box(-14, 60, 14, 92), White);
        Part(Disc(0, 48, 30, 22), Glossy(Pink));
        Part(Smooth(Sharp(-104, -46), (-64, -108), (0, -126), (64, -108), Sharp(104, -46)), Glossy(Yellow));
        // The foot of the candle is 10 below the helmet's crest at -126, so it sits on the helmet
        // without a gap.
        Pen.Candle(0, -116, 1.7, 60);
        foreach (int side in Sides) Part(Drips(side * 92 - 40, 92, side * 92 + 40, 124, 34, 24), Pink);
        Lamp(0, -180, 150, Lamplight);
    }

    protected override void Outdoors() => Countryside(Hex(0x30487C), Hex(0xF8C890), Moss);

    /// <summary>A hill that wears a conjurer's hat. The ears are not part of the hat.</summary>
    protected override void Building()
    {
        // The hat must come before the hill. Its origin at y = -730 lies 40 below the hill's peak,
        // so the hill hides the lower edge and the hat looks pulled on.
        At(40, -730, 8, 1, () =>
        {
            // Ears start at -200, below the hat's top at -240, and the hat drawn next covers their
            // roots. Adding side * 30 to the tip's height makes them uneven: -430 on one side,
            // -370 on the other.
            foreach (int side in Sides)
                Part(Tube((side * 60, -200, 34), (side * 110, -340, 52), (side * 200, -400 + side * 30, 10)), White, () => Line(Pink, 30, (side * 66, -230), (side * 120, -350)));
            Part(Taper(-240, 170, 0, 140), Glossy(Pitch.Lighter(.15)), () => Pen.Box(-180, -110, 360, 56, Red));
            Part(Disc(0, -240, 240, 34), Pitch.Lighter(.2));
        });
        var hill = Smooth(Sharp(-720, 0), (-520, -480), (0, -770), (520, -480), Sharp(720, 0));
        Part(hill, Earth, () => Part(Drips(-720, -800, 720, -520, 110, 90), Moss));
        foreach (int side in Sides)
        {
            Window(side * 440, -170, new(70, 170), Root);
            Toadstool(side * 400, -560, .5, side * 24);
            // Blossom has no angle of its own, so it is drawn at the origin and At supplies the
            // turn.
            At(side * 590, -350, side * 44, 1, () => Blossom(0, 0, Pink));
        }
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 190);
        // Largest first, and each later one stands lower, at -10, 10 and 40, so the small ones
        // overlap the big one as nearer things should.
        Toadstool(-50, -10, 1.25, -5);
        Toadstool(110, 10, .68, 9);
        Toadstool(-130, 40, .42, -12);
    }

    protected override void RightGroup()
    {
        Shadow(0, 0, 200);
        Cord(Timber, 18, (130, -100), (110, -520));
        At(104, -500, 5, 1, () => Part(Box(-110, -80, 90, 70), Root.Lighter(.2)));
        At(94, -566, 5, .6, () => Carrot(34, 190));
        // The two strokes join opposite corners and cross at (95, -504), over the carrot on the
        // sign. Moving the sign means moving these as well, because they are not inside its At.
        foreach (int side in Sides) Line(Red, 15, (30, -504 - side * 52), (160, -504 + side * 52));
        At(10, -110, 3, 1, () => Egg(92, Yellow, Teal));
        At(-100, -60, -16, 1, () => Egg(76, Pink, White));
        At(116, -56, 17, 1, () => Egg(70, Blue.Lighter(.3), Yellow));
        // The nest is drawn after the eggs to hide their lower ends, and the straw below is
        // scattered over both.
        Part(Smooth(Sharp(-196, -120), (0, -88), Sharp(200, -120), (150, -16), (0, 10), (-150, -16)), Rope);
        for (int i = 0; i < 26; i++)
            At(Dice.Swing(150), Dice.Between(-96, -24), Dice.Swing(22), 1, () => Line(Dice.Pick(Timber, Cream), 6, (-44, -3), (0, 3), (44, -3)));
    }

    protected override void Litter(int number)
    {
        Shadow(0, 0, 36);
        // Even numbers give an egg, odd ones a carrot. The remainder keeps the index inside Gaudy
        // for any number from zero up. Carrot hangs point down, so it takes a turn of -84 to lay
        // it on the ground.
        if (number % 2 == 0) At(0, 0, 14, 1, () => Egg(28, Gaudy[number % Gaudy.Length].Lighter(.2), White));
        else At(-50, -20, -84, .55, () => Carrot(34, 200));
    }

    void Blossom(double x, double y, SKColor colour)
    {
        Bit(Puff(x, y, 27, 27, 1, 5, .5), colour);
        Dot(x, y, 9, Yellow);
    }

    /// <summary>Hangs from the origin, point down.</summary>
    void Carrot(double half, double length) =>
        Part(Smooth((0, -half * .3), (half, half * .3), (half * .7, length * .5), Sharp(half * .1, length), (-half * .7, length * .5), (-half, half * .3)),
            Orange, () =>
        {
            // The expression i % 2 * 2 - 1 is 1 for odd i and -1 for even, so creases start from
            // alternate sides. At length 200 they begin at about 29, 57, 86, 114 and 143, and each
            // ends 7 lower on the centre line.
            for (int i = 1; i < 6; i++) Line(Orange.Darker(.35), 5, ((i % 2 * 2 - 1) * half, length * i / 7), (0, length * i / 7 + 7));
        });

    /// <summary>
    /// Stands on the origin and rises 2.6 times half, with its widest point at a height of half.
    /// Egg(92, ...) is therefore 184 wide and about 239 tall, which callers need to know when they
    /// place something on it.
    /// </summary>
    void Egg(double half, SKColor shell, SKColor paint)
    {
        var egg = Smooth((0, -half * 2.6), (half * .72, -half * 2.06), (half, -half), (half * .66, -half * .2), (0, 0), (-half * .66, -half * .2),
            (-half, -half),
            (-half * .72, -half * 2.06));
        Part(egg, Glossy(shell), () =>
        {
            // Nine corners run from -half to half. Even ones lie at .7 of half and odd ones at
            // .94, so for half = 100 the zigzag swings between -70 and -94.
            Pen.Stroke(Curve(false, [.. Enumerable.Range(0, 9).Select(i => Sharp((i - 4) * half / 4, -half * (.7 + i % 2 * .24)))]), half * .14, paint);
            Line(paint, half * .16, (-half, -half * 2.05), (0, -half * 1.95), (half, -half * 2.05));
            for (int i = -2; i <= 2; i++) Dot(i * half * .42, -half * 1.42, half * .11, paint);
        });
    }

    void Toadstool(double x, double y, double size, double turn) => At(x, y, turn, size, () =>
    {
        Part(Smooth(Sharp(-28, -350), (-26, -180), (-50, -20), (0, 4), (50, -20), (34, -180), Sharp(28, -350)), Cream);
        Striped(Disc(0, -340, 138, 32), Glass, Cap, 7);
        // The cap follows the stem and the gills because its lower edge has to cover the top of
        // both.
        Part(Smooth((-150, -356), (-96, -450), (0, -484), (96, -450), (150, -356), (0, -352)), Glossy(Cap), () =>
        {
            foreach (var (across, up) in new[] { (-84, -396), (-10, -446), (76, -408), (4, -382) }) Pen.Dot(across, up, 22, 15, White);
        });
        Lamp(0, -370, 190 * size, Cap);
    });

    void RabbitInHat()
    {
        // Ears go first so that the head, added after the hat, covers their lower ends. The hat's
        // dark opening is also painted before the head, which then seems to rise out of it.
        Part(Tube((-44, -580, 24), (-72, -720, 42), (-64, -826, 12)), White, () => Line(Pink, 34, (-52, -620), (-72, -720), (-66, -790)));
        Part(Tube((44, -580, 24), (70, -720, 38), (126, -740, 32), (166, -660, 10)), White, () => Line(Pink, 26, (50, -620), (66, -700)));
        Part(Taper(-380, 146, -6, 128, -16), Glossy(Hex(0x443868)), () =>
        {
            Pen.Box(-160, -340, 320, 76, Red);
            foreach (var (x, y) in new[] { (-60, -190), (50, -130), (-20, -64), (70, -220) }) Fill(Spiked(x, y, 24, 5, .45), Yellow);
        });
        Part(Disc(0, -384, 184, 44), Hex(0x443868), () => Pen.Dot(0, -390, 134, 26, Pitch));
        Part(Smooth((0, -620), (86, -584), (126, -460), (96, -388), (0, -372), (-96, -388), (-126, -460), (-86, -584)), White);
        Eyes(0, -520, 33, (-.7, .2), .46, Bone, 14, Red);
        Bit(Box(-20, -440, 20, -392), White);
        Line(4, (0, -436), (0, -396));
        foreach (int side in Sides)
        {
            // Cheeks reach down to -426 and so hide the top 14 of the teeth, which start at -440.
            // That is why the teeth are drawn first.
            Bit(Disc(side * 28, -448, 32, 22), White);
            Part(Disc(side * 122, -372, 38, 28), White);
            // The inner loop gives two whiskers a side from one starting point, ending at -434 and
            // -470.
            foreach (int lift in Sides) Line(4, (side * 64, -450), (side * 160, -452 + lift * 18));
        }
        Bit(Poly((-18, -480), (18, -480), (0, -456)), Pink);
    }

    void PrizeCarrot()
    {
        // Outer leaves come first and the middle one last, so it lies on top. Turns are -48, 48,
        // -24, 24 and 0, and the outer pair is darkest at .18.
        foreach (int leaf in (int[])[-2, 2, -1, 1, 0]) Part(Puff(0, -130, 38, 100, leaf, 9, .6).Moved(0, -600, leaf * 24), Moss.Darker(Math.Abs(leaf) * .09));
        // The tip ends at -610 + 640 = 30, exactly as deep as the mound drawn next, which hides
        // it. A longer carrot would poke out below the soil.
        At(0, -610, () => Carrot(140, 640));
        Part(Puff(0, -10, 150, 40, 3, 11), Earth);
        Eyes(0, -510, 34, (0, -.2), .55, Orange.Darker(.1), -6, Green);
        Line(9, (-52, -436), (0, -418), (58, -450));
        foreach (int side in Sides) Part(Poly((50, -320), (50 + side * 46, -200), (50 + side * 20, -212), (50 + side * 6, -190)), Blue);
        Part(Spiked(50, -324, 62, 14, .82), Blue);
        Bit(Disc(50, -324, 38), Brass);
        Pen.Text("1", 50, -304, 60, Ink);
    }

    void ReadingGlowWorm()
    {
        // Books are 64 thick but stacked 62 apart, so they overlap by 2 and show no gap. The
        // middle one is 30 shorter on the right. Colours come from entries 0, 2 and 4, so Gaudy
        // needs at least five.
        for (int i = 0; i < 3; i++) Part(Box(-150 + i * 14, -64 - i * 62, 150 - i % 2 * 30, -i * 62), Gaudy[i * 2].Darker(.15), () =>
            Pen.Box(-110 + i * 14, -48 - i * 62, 280, 32, Cream));
        Bead[] body =
        [
            (104, -704, 28), (132, -654, 29), (144, -596, 31), (146, -532, 33), (140, -464, 36), (128, -390, 40), (100, -310, 46), (30, -240, 54),
            (-50, -260, 58), (-84, -350, 58), (-70, -440, 56),
        ];
        // Listed from the tail to the neck, so each segment overlaps the one before it. The head
        // covers the last segment and the glowing bulb covers the first.
        foreach (var (x, y, radius) in body) Part(Disc(x, y, radius * 1.2), Moss);
        Part(Disc(-54, -540, 92, 84), Moss.Lighter(.15));
        Eyes(-46, -552, 27, (.3, .9), .35, Moss, -10);
        foreach (int side in Sides) Pen.Stroke(Disc(-46 + side * 35, -550, 35), 7, Pitch);
        Mouth(Disc(-42, -492, 14, 13));
        foreach (int side in Sides) Part(Poly((-30, -440), (-30 + side * 104, -470), (-30 + side * 104, -350), (-30, -322)), Violet.Darker(side * .1 + .1));
        Plane(Disc(56, -756, 76, 68), Firefly, () => Dot(46, -762, 46, White));
        Lamp(56, -756, 300, Firefly);
    }

    void HatchingEgg()
    {
        Part(Taper(-220, 44, 0, 130, -40), Brass);
        // With half = 182 the shell runs from -290 up to about -763. The hole, the eyes and the
        // cracks below are placed by hand on that span and do not follow if the egg is moved.
        At(0, -290, () => Egg(182, Violet.Lighter(.25), Yellow));
        Plane(Spiked(0, 0, 130, 8, .72).Moved(0, -580, 8, 1, .72), Pitch);
        Eyes(0, -580, 33, (.2, .2), .36, Pitch.Lighter(.15), 22, Orange);
        Line(7, (30, -664), (50, -696), (30, -716), (54, -748));
        Line(7, (-110, -560), (-140, -530), (-130, -500), (-166, -470));
        // The bowl is drawn after the egg so that the egg's base at -290 sinks into it.
        Part(Smooth(Sharp(-178, -400), (0, -372), Sharp(178, -400), (130, -260), (0, -196), (-130, -260)), Brass);
        // Gives Gaudy entries 0, 2 and 4 from left to right. The outer two studs sit 14 higher
        // than the middle one, following the curve of the bowl.
        for (int i = -1; i <= 1; i++) Bit(Disc(i * 88, -310 - Math.Abs(i) * 14, 22), Glossy(Gaudy[i * 2 + 2]));
    }
}
