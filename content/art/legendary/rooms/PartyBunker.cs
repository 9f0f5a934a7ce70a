/*
 * Paints a bunker decked out for a birthday. Overrides hand ThemeRoom the colours, wall, floor,
 * ceiling, door frame, picture, building, side groups and litter, while Landmarks offers the
 * centrepieces as delegates. Painting runs back to front, so the order of calls inside a method
 * decides what hides what, and many joints rely on a later piece covering them. Figures stand near
 * y = 0 with heights as negative numbers. Rivet, PartyHat and Spark are the shared pieces. The
 * class keeps no state of its own beyond static colours; variety comes from Dice and from the
 * number given to Litter.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A shelter in which a birthday is celebrated by order.</summary>
sealed class PartyBunker(Pen pen, int level) : ThemeRoom(pen, level)
{
    /// <summary>
    /// Disco is the light in Beyond as well as the paint for ribbon, bow and punch, so changing it
    /// shifts them together.
    /// </summary>
    static readonly SKColor Plate = Hex(0x74929A), Olive = Hex(0x748448), Sacking = Hex(0xC4AC78), Rust = Hex(0xB0602C), Disco = Hex(0xFF90C8);

    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Plate, Slate.Lighter(.2), Disco);
    /// <summary>
    /// These private methods are reached only through this list, so a new landmark stays unseen
    /// until it is added here.
    /// </summary>
    protected override Action[] Landmarks => [DynamiteCake, Periscope, DrillPinata, WrappedBomb, MorningAfter];

    protected override void Backdrop()
    {
        const int Sheet = 300, SheetHeight = 280;
        // The dark coat goes on first and shows as seams: sheets are inset by 4 on each side,
        // leaving 8 units between neighbours.
        Fill(Rows(Top, Foot), Plate.Shade(1.8));
        // Rows are laid upwards from Foot, which keeps the lowest one whole. The limit lies one
        // sheet above Top so that a row cut off by the upper edge is still drawn.
        for (int y = Foot - SheetHeight; y > Top - SheetHeight; y -= SheetHeight)
        {
            for (int x = Left; x < Right; x += Sheet)
            {
                // Here y is the upper edge of the sheet, so only sheets that begin below y = 0 are
                // olive.
                var paint = (y > 0 ? Olive : Plate).Lighter(Dice.Between(0, .12));
                Fill(Box(x + 4, y + 4, x + Sheet - 4, y + SheetHeight - 4), paint);
                Pen.Box(x + 8, y + 6, Sheet - 20, 7, paint.Light());
                if (Dice.Chance(.4)) Fill(Drips(x + 30, y + 6, x + 200, y + 16, 130, 40), Rust.Fade(.35));
                // Integer arithmetic makes two rows of five: i % 5 steps x from 30 to 270, and i /
                // 5 is 0 or 1, giving y + 30 or y + 250.
                for (int i = 0; i < 10; i++) Rivet(x + 30 + i % 5 * 60, y + 30 + i / 5 * (SheetHeight - 60), paint);
            }
        }
        Pen.Box(Left, 40, Width, 26, Disco.Darker(.15));
    }

    protected override void Ground()
    {
        Tiles(300, 1.24, Slate.Lighter(.22), Slate.Lighter(.14));
        for (int i = 0; i < 240; i++)
            Pen.At(Dice.Swing(1300), Dice.Between(Foot + 20, Bottom), Dice.Swing(30), 1, 1, () => Pen.Box(-9, -4, 18, 8, Dice.Pick<SKColor>(Gaudy)));
    }

    protected override void Overhead()
    {
        foreach (var (y, half, colour) in new[] { (-930, 62, Olive), (-780, 34, Steel.Colour), (-650, 46, Rust) })
        {
            // Pen.Box takes a width and a height, unlike Box, which takes four edges. The shadow
            // starts at the pipe's middle and ends 26 below its lower edge; the pipe then covers
            // the upper part.
            Pen.Box(Left, y, Width, half + 26, Pitch.Fade(.35));
            Pen.Cel(Rows(y - half, y + half), colour, 6, half * .5);
            // Subtracting y / 3 staggers the collars from pipe to pipe: y is negative, so they
            // start at Left + 310, Left + 260 and Left + 216.
            for (int x = Left - y / 3; x < Right; x += 560) Part(Box(x, y - half - 12, x + 44, y + half + 12), Material.Metal(colour));
        }
        foreach (int x in (int[])[-1500, -750, 0, 750]) Pen.Bunting(x, -620, x + 750, -620, 60, 8, 2.3);
    }

    protected override void Frame(Arch arch)
    {
        Part(arch.Ring(76), Yellow, () =>
        {
            // The extra 35 on the turn lays the bars slantwise across the band, and their length
            // of 140 overruns its 76.
            foreach (var (x, y, turn, _) in arch.Steps(104, 46)) At(x, y, turn + 35, 1, () => Pen.Box(-22, -70, 44, 140, Pitch));
        });
        // The narrow steel ring goes over the striped one, so it must come second.
        Part(arch.Ring(28), Steel);
        foreach (var (x, y, _, _) in arch.Steps(80, 14)) Rivet(x, y, Steel.Colour);
        At(0, -arch.Height - 62, 8, .8, () => PartyHat(Teal));
    }

    /// <summary>The view is a poster, and it is coming off.</summary>
    protected override void WallPiece()
    {
        Plane(Poly((-190, -150), (130, -160), (190, -96), (194, 140), (-186, 150)), Blue.Lighter(.5), () =>
        {
            Bit(Spiked(-90, -66, 62, 10, .68), Yellow);
            Bit(Disc(-70, 160, 200, 110), Green);
            Bit(Disc(130, 160, 160, 130), Green.Lighter(.2));
            Bit(Puff(70, -60, 64, 30, 2), White);
        });
        // Two corners are the ones where the poster is cut off and the third lies inside it, which
        // makes the triangle read as a corner folded forward.
        Part(Poly((130, -160), (190, -96), (116, -90)), Cream);
        // Multiplying by side mirrors the curtain. The third value of a point changes sign as
        // well, or one curtain would bend the wrong way.
        foreach (int side in Sides)
            Striped(Poly((side * 226, -186), (side * 130, -186, side * 16), (side * 200, 40), (side * 170, 176), (side * 230, 176)), White, Red, 18);
        Cord(Gold, 10, (-246, -186), (246, -186));
    }

    protected override void Outdoors() => Countryside(Hex(0x1C1C48), Hex(0xA868A8), Olive.Darker(.15));

    /// <summary>Three tiers of concrete, iced, with a gun for a candle.</summary>
    protected override void Building()
    {
        foreach (int side in Sides) Fill(Poly((side * 400, -600), (side * 560, -1400), (side * 960, -1400)), Disco.Fade(.22));
        // The barrel is drawn before the tiers because its lower end, at -880, has to vanish
        // behind the top tier, which starts at -920.
        Striped(Taper(-1060, 30, -880, 40), White, Red, 24, 60);
        Part(Box(-46, -1076, 46, -1040), Iron);
        Spark(0, -1110);
        // Tiers run from top to bottom, and each lower one begins 20 above the foot of the one
        // before (-760 against -740), so its icing covers the joint.
        foreach (var (top, foot, half) in new[] { (-920, -740, 250), (-760, -520, 430), (-540, 0, 590) })
        {
            Part(Taper(top, half - 20, foot, half), Plate);
            for (int x = 50 - half; x < half - 30; x += 70) Rivet(x, foot - 40, Plate);
            Part(Drips(10 - half, top - 14, half - 10, top + 30, 60, 76), Pink);
        }
        // The sign of x turns the gaze inwards: the left slit at -440 looks right, the right one
        // looks left, and the middle one gets 0 and looks straight ahead.
        foreach (var (x, y) in new[] { (-440, -330), (440, -330), (0, -800) })
            Plane(Box(x - 90, y - 34, x + 90, y + 34, 24), Pitch, () => Eyes(x, y, 22, (-Math.Sign(x), .3), .3, Pitch, 14));
        foreach (int side in Sides) Pen.Bunting(side * 240, -900, side * 900, -420, 70, 7, 2.3);
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 210);
        // Rows 0 and 1 hold three sacks, rows 2 and 3 hold two, set in by 56 to stay on the pile;
        // odd rows shift 16 more. A rise of 66 against a height of 80 makes the rows overlap by
        // 14.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 3 - row / 2; i++)
                Part(Box(-76, -40, 76, 40, 36).Moved(-130 + i * 134 + row / 2 * 56 + row % 2 * 16, -38 - row * 66, Dice.Swing(5)),
                    Sacking.Darker(Dice.Between(0, .14)));
        // The pile's top is at about -276 and the box reaches down to about -266, so it sits in
        // the sacks. Change the rows above and this height must follow.
        At(-10, -290, -5, 1, () =>
        {
            Part(Box(-76, -80, 76, 24), Timber);
            Part(Tube((0, -70, 12), (-24, -150, 16), (10, -220, 30), (70, -250, 62)), Brass);
            Part(Disc(104, -256, 52, 96), Brass, () => Pen.Dot(108, -256, 30, 66, Pitch));
        });
    }

    protected override void RightGroup()
    {
        Shadow(0, 0, 180);
        foreach (var (x, y, colour) in new[] { (110, -590, Teal), (-50, -540, Yellow), (60, -440, Red) })
        {
            // The strings gather at (10, -250), just below the drum's top edge at -260. The drum
            // is painted afterwards and hides their ends, while each balloon covers the upper end
            // of its own string.
            Line(Cream, 4, (x, y + 80), (x * .5 + 10, -320), (10, -250));
            Bit(Taper(76, 4, 98, 14).Moved(x, y), colour);
            Part(Disc(x, y, 70, 84), Glossy(colour));
        }
        Part(Box(-104, -260, 116, 0, 18), Olive, () => Fill(Spiked(6, -130, 50, 5, .42), Cream));
        foreach (int y in (int[])[-262, -196, -76, -14]) Bit(Box(-110, y, 122, y + 16), Material.Metal(Olive));
        Line(Cream, 4, (-60, -256), (-130, -220), (-150, -70));
        Part(Blob(-156, -14, 56, 30, 3, .25), Glossy(Pink));
    }

    protected override void Litter(int number)
    {
        Shadow(0, 0, 40);
        // Even numbers give an upright hat at the origin; odd ones shift it and turn it by 104, so
        // it lies on its side. The number must not be negative, since a negative remainder would
        // index outside Gaudy.
        At(number % 2 * -30, number % 2 * -26, number % 2 * 104, .6, () => PartyHat(Gaudy[number % Gaudy.Length]));
    }

    /// <summary>
    /// A dark dot shifted down and right lies under a smaller bright one shifted up and left, so
    /// the stud seems lit from the upper left.
    /// </summary>
    void Rivet(double x, double y, SKColor colour)
    {
        Dot(x + 1, y + 2, 8, colour.Shade(1.6));
        Dot(x - 1, y - 1, 5.5, colour.Light());
    }

    /// <summary>
    /// The origin is the middle of the brim and the tip is at -140, so callers set the hat down by
    /// placing its brim with At.
    /// </summary>
    void PartyHat(SKColor colour)
    {
        Striped(Taper(-140, 4, 0, 58), colour, White, 18, 60);
        Bit(Puff(0, -144, 22, 22, 2), Yellow);
    }

    /// <summary>
    /// The smaller white star must follow the orange one, which then shows only as a rim.
    /// </summary>
    void Spark(double x, double y)
    {
        Fill(Spiked(x, y, 40, 8, .36), Orange);
        Fill(Spiked(x, y, 26, 8, .4), White);
        Lamp(x, y, 110, Lamplight);
    }

    void DynamiteCake()
    {
        Part(Box(-160, -130, 160, 0), Olive, () => Pen.Text("No. 100", 0, -44, 58, Cream));
        Part(Disc(0, -138, 184, 24), Steel);
        // The sticks come before the cake: their lower ends reach about -550, below the top tier's
        // edge at -566, so they appear stuck into it.
        for (int i = -1; i <= 1; i++)
        {
            At(i * 50, -560, i * 13, 1, () =>
            {
                Cord(Rope, 4, (0, -140), (10, -170), (-2, -196));
                Part(Box(-20, -146, 20, 10), Red, () => Pen.Box(-24, -100, 48, 22, Cream));
                Spark(-2, -204);
            });
        }
        // Tiers are stacked from the bottom up. Each box is 154 high and ends 14 below the top of
        // the tier beneath: -440 + 154 = -286 against -300.
        foreach (var (top, half, colour) in new[] { (-300, 160, Pink), (-440, 126, Teal.Lighter(.3)), (-566, 92, Pink) })
        {
            Part(Box(-half, top, half, top + 154, 20), colour);
            Part(Drips(-half - 6, top - 6, half + 6, top + 26, 46, 50), White);
            for (int x = 30 - half; x < half; x += 44) Bit(Disc(x, top + 122, 11), Glossy(Red));
        }
    }

    /// <summary>Somebody below is keeping an eye on the guests.</summary>
    void Periscope()
    {
        Part(Disc(0, -20, 172, 46), Iron, () => Pen.Dot(0, -26, 126, 28, Pitch));
        Part(Box(-66, -290, 66, -14), Olive);
        Part(Box(-52, -560, 52, -280), Steel);
        // The upper band hides the joint where the steel tube, ending at -280, slides into the
        // olive one, starting at -290.
        foreach (int y in (int[])[-300, -80]) Part(Box(-80, y, 80, y + 34), Brass);
        foreach (int side in Sides) Part(Poly((0, -410), (side * 104, -456), (side * 104, -364)), Glossy(Red));
        Part(Disc(0, -410, 24), Red);
        Part(Disc(0, -590, 138), Olive);
        Part(Disc(-8, -586, 112), Brass);
        Eye(-8, -586, 80, (-.6, .25), .36, Skin, -8, Blue);
        At(30, -712, 15, .8, () => PartyHat(Violet));
        Cord(Rope, 5, (60, -220), (120, -200), (130, -160));
        At(128, -120, 8, 1, () => Part(Box(-46, -44, 46, 44), Cream, () => Pen.Thing(Things.Gift, 0, 0, 70)));
    }

    void DrillPinata()
    {
        Part(Box(-150, -170, 150, 0), Timber, () => Fill(Spiked(0, -84, 56, 5, .42), Cream));
        // Adding the boxes joins them into one outline, so no lines cross where head, snout and
        // legs meet the body.
        var beast = Box(-110, -440, 150, -270, 50) + Box(-110, -660, 6, -380, 40) + Box(-180, -660, 0, -550, 44);
        foreach (int x in (int[])[-100, 76]) beast += Box(x, -320, x + 66, -166);
        Part(Tube((140, -420, 12), (172, -380, 16), (170, -310, 6)), Violet);
        foreach (int side in Sides) Part(Tube((-60 + side * 34, -680, 18), (-60 + side * 60, -770, 22), (-60 + side * 70, -820, 5)), Pink);
        Part(new Shape(beast.Path, 110), Yellow, () =>
        {
            // The lowest row is painted first, so that each fringe hangs over the one beneath it.
            // Rows are 48 apart and run from -680 down past the feet.
            for (int row = 10; row >= 0; row--) Fill(Drips(-190, -680 + row * 48, 170, -636 + row * 48, 22, 22, pointed: true), Gaudy[row % Gaudy.Length]);
        });
        Eye(-76, -612, 30, (-.7, 0), .3, Yellow, -18);
        Mouth(Box(-178, -582, -110, -556), 4);
        Part(Smooth(Sharp(-156, -646), (-120, -712), (-56, -736), (6, -708), Sharp(36, -636)), Glossy(Olive));
        foreach (int side in Sides) At(50, -360, side * 35, 1, () => Bit(Box(-52, -14, 52, 14), Cream));
    }

    void WrappedBomb()
    {
        Part(Taper(-150, 120, 0, 160), Timber);
        // The fuse starts at -560, behind the iron cap painted next, and ends where the spark
        // goes; move both together.
        Cord(Rope, 12, (20, -560), (30, -660), (-40, -720), (-20, -790));
        Spark(-18, -796);
        Part(Box(-40, -590, 70, -490), Iron);
        Part(Disc(0, -330, 184), Glossy(Hex(0x484468)), () => Line(Disco, 50, (-200, -250), (0, -190), (200, -250)));
        Eyes(0, -390, 38, (0, -.9), .12, Slate, -22);
        Mouth(Box(-70, -316, 70, -268, 22), 6);
        foreach (int side in Sides) Part(Smooth(Sharp(0, -190), (side * 90, -250), (side * 124, -190), (side * 90, -130)), Glossy(Disco));
        Part(Disc(0, -190, 28), Disco);
        Bit(Smooth(Sharp(124, -460), (142, -414), (124, -398), (108, -414)), Glossy(Glass));
    }

    /// <summary>The guest of honour, a rocket, has had too much punch.</summary>
    void MorningAfter()
    {
        Part(Taper(-190, 170, 0, 130, 20), Steel);
        Part(Disc(0, -190, 172, 36), Glossy(Disco));
        At(6, -170, 7, 1, () =>
        {
            foreach (int side in Sides) Part(Poly((side * 70, -190), (side * 150, -60), (side * 150, 10), (side * 60, -20)), Glossy(Red));
            Part(Smooth(Sharp(-76, 0), (-104, -250), (-70, -470), Sharp(0, -600), (70, -470), (104, -250), Sharp(76, 0)), Glossy(Cream), () =>
            {
                Pen.Box(-120, -620, 240, 170, Red);
                Pen.Box(-120, -110, 240, 40, Olive);
                foreach (int side in Sides) Dot(side * 62, -280, 26, Green.Fade(.5));
            });
            Eyes(0, -350, 34, (.3, .6), .55, Cream.Shade(.5), -14);
            Line(7, (-44, -244), (-20, -258), (4, -240), (40, -256));
            At(-30, -560, -32, .7, () => PartyHat(Violet));
        });
        // Painted after the rocket, this front lip hides its foot at about -170, so that it stands
        // in the punch and not on it.
        Part(Drips(-176, -196, 176, -160, 70, 56), Glossy(Disco));
        Cord(Yellow, 9, (-120, -190), (-150, -360), (-90, -410), (-10, -416));
    }
}
