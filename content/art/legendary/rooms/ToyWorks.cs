/*
 * Paints the toy-factory theme through the parts that ThemeRoom's Paint methods call for, from the
 * wall and the floor to the figure for the current floor. Ball and Parcel stand on the origin and
 * are reused on the belts, in the litter and in larger groups, so a change to either shows in
 * several places. Pieces are layered by call order, from back to front. Dice varies sizes, tilts
 * and tints while painting, so two passes over the same method need not match.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A toy factory in the last night before delivery.</summary>
sealed class ToyWorks(Pen pen, int level) : ThemeRoom(pen, level)
{
    static readonly SKColor Clinker = Hex(0xA8503C), Fir = Hex(0x2F7A54), Plush = Hex(0xC88A4C), Copper = Hex(0xC8803C);

    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Clinker, Timber.Lighter(.15), Lamplight);
    protected override Action[] Landmarks => [Nutcracker, JackInTheBox, MendedBear, WindUpRocket];

    /// <summary>
    /// Shell runs this once for the flat wall and once for each side wall, which shows the stretch
    /// from the corner out to 1500. The cogs near -1200 and 1220 are there for the side walls. The
    /// planks draw new tints in each pass, so the walls differ slightly.
    /// </summary>
    protected override void Backdrop()
    {
        Fill(Rows(Top, Foot), Clinker.Shade(.4));
        Courses(Across(Top, 90), 130, 60, Clinker, .55);
        foreach (var (x, y, radius) in new[] { (-700, -470, 190), (-130, -400, 150), (120, -480, 120), (760, -500, 210), (-1200, -200, 170),
            (1220, -220, 150) })
            Cog(x, y, radius);
        Fill(Rows(90, Foot), Fir.Shade());
        for (int x = Left; x < Right; x += 76) Fill(Box(x + 3, 100, x + 73, Foot), Fir.Lighter(Dice.Between(0, .1)));
        // The rail comes last, to cover both the end of the bricks at 90 and the plank tops at
        // 100.
        Pen.Cel(Rows(72, 108), Cream, 5, 8);
    }

    protected override void Ground() => Boards(120, Timber.Lighter(.15));

    /// <summary>
    /// Two conveyor belts with toys, and a string of lights. On tall phones the upper one is seen again upside down, where parcels would fall.
    /// </summary>
    protected override void Overhead()
    {
        // A wide screen ends at -664, so it shows the lower belt with barely the feet of its
        // parcels; the upper belt comes into view on upright screens.
        const int Upper = -870, Lower = -650;
        foreach (int y in (int[])[Upper, Lower])
        {
            for (int x = Left + 100; x < Right; x += 230)
            {
                At(x + Dice.Swing(40), y, () =>
                {
                    double half = Dice.Between(48, 76);
                    double height = Dice.Between(80, 130);
                    int number = Dice.Below(7);
                    if (y == Lower) Parcel(half, height, number);
                    else Ball(half, number);
                });
            }
            // Painted after the goods, so that the belt's edge covers their undersides.
            Pen.Cel(Rows(y, y + 62), Slate.Darker(.25), 6, 9);
            for (int x = Left; x < Right; x += 100) Bit(Disc(x, y + 31, 20), Steel);
        }
        for (int x = Left; x < Right; x += 500)
        {
            Cord(Fir, 4, (x, -590), (x + 250, -536), (x + 500, -590));
            for (int i = 1; i < 5; i++)
            {
                // Half a sine wave lets the bulbs follow the sag of the cord: the outer two hang
                // at about -537 and the inner two at about -517. Counting from 1 to 4 leaves out
                // the ends, where two cords meet.
                double y = -570 + Math.Sin(i * Math.PI / 5) * 56;
                Bit(Disc(x + i * 100, y, 13, 19), Glossy(Gaudy[i - 1].Lighter(.3)));
                Lamp(x + i * 100, y, 56, Gaudy[i - 1]);
            }
        }
    }

    protected override void Frame(Arch arch)
    {
        Fill(arch.Ring(50), Pitch);
        foreach (var (x, y, turn, i) in arch.Steps(88, 42))
        {
            // Where the turn is about a quarter circle, it is dropped, so those blocks stand
            // upright and their letters can be read; a block at 45 keeps its 45. The swing is
            // added afterwards, so the upright blocks are a little crooked too.
            At(x, y, (Math.Abs(turn) > 89 ? 0 : turn) + Dice.Swing(4), 1, () =>
            {
                var colour = Gaudy[i * 3 % Gaudy.Length];
                Pen.Cel(Box(-43, -43, 43, 43), colour, 4.5, 8);
                Fill(Box(-29, -29, 27, 27), Cream);
                // Adding a number to a char gives an int, so without the cast this would print
                // digits. The remainder starts again at A after block 25, which is Z.
                Pen.Text($"{(char)('A' + i % 26)}", -1, 16, 48, colour.Darker(.2));
            });
        }
    }

    /// <summary>A clock at five to twelve, for ever.</summary>
    protected override void WallPiece()
    {
        foreach (int side in Sides) Part(Disc(side * 124, -156, 62, 50), Brass);
        Part(Disc(0, 0, 184), Glossy(Fir));
        Part(Disc(0, 0, 148), Cream);
        for (int hour = 0; hour < 12; hour++) Line(8, Around(0, 0, 116, hour * 30), Around(0, 0, 132, hour * 30));
        Eyes(0, 30, 26, (-.3, -.9), .15, Cream, -20);
        Line(8, (-34, 96), (-12, 84), (10, 96), (34, 84));
        // Both hands turn on (0, -14). The long red one points about 29 degrees left of upright,
        // close to the mark for 55 minutes, and the short dark one about 3 degrees left, just
        // before twelve.
        Cord(Red, 8, (0, -14), (-54, -110));
        Cord(Pitch, 10, (0, -14), (-4, -90));
    }

    /// <summary>One of the parcels has a tail.</summary>
    protected override void Outdoors() => Countryside(Hex(0x14204C), Hex(0x7898D0), Hex(0xE4EEFC));

    /// <summary>A factory with a saw-toothed roof, wound up like its wares.</summary>
    protected override void Building()
    {
        foreach (var (x, top) in new[] { (-430, -1040), (-270, -960) })
        {
            // Counts down so that the farthest, largest and faintest puff lies behind the nearer
            // ones.
            for (int puff = 2; puff >= 0; puff--) Fill(Puff(x + puff * 110, top - 70 - puff * 50, 70 + puff * 22, 50, puff), White.Fade(.7 - puff * .2));
            Striped(Taper(top, 44, -600, 62).Moved(x, 0), Cream, Red, 50, 90);
        }
        At(330, -820, 16, 1, () =>
        {
            Part(Box(-20, -130, 20, 90), Brass);
            foreach (int side in Sides) Part(new Shape((Disc(side * 84, -170, 92, 78) - Disc(side * 94, -170, 36)).Path, 60), Brass);
        });
        var hall = Poly((-570, 0), (-570, -680), (-190, -860), (-190, -680), (190, -860), (190, -680), (570, -860), (570, 0));
        Plane(hall, Clinker.Shade(), () => Courses(hall.Bounds, 96, 46, Clinker));
        // A roof slope rises 180 over 380, which is about 25 degrees, and its middle is at y =
        // -770. Snow 440 wide overhangs the slope's length of about 420 a little at both ends.
        foreach (int x in (int[])[-380, 0, 380]) At(x, -774, -25, 1, () => Part(Drips(-220, -30, 220, 6, 44), White));
        foreach (int side in Sides) Window(side * 430, -260, new(80, 280), Fir);
        At(0, -770, 0, .55, WallPiece);
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 210);
        // A parcel's lid ends 2 above its height, and that fixes the next one's base: -8 - 212 =
        // -220, then -220 - 172 = -392. Changing a height means moving the parcels above it.
        At(-30, -8, () => Parcel(160, 210, 4));
        At(-50, -220, -4, 1, () => Parcel(118, 170, 0));
        At(-30, -392, 7, 1, () => Parcel(84, 130, 1));
        Striped(Tube((20, -310, 19), (80, -250, 17), (160, -240, 14), (210, -280, 4)), Orange, Pitch, 15, 20);
        At(130, 30, () => Parcel(72, 104, 2));
    }

    protected override void RightGroup()
    {
        Shadow(0, 0, 210);
        foreach (int side in Sides) Part(Tube((side * 60 + 20, -210, 30), (side * 124 + 10, -36, 17)), White);
        Part(Tube((-190, -70, 13), (-100, -18, 15), (10, -6, 15), (120, -18, 15), (200, -70, 13)), Red);
        Part(Tube((130, -290, 14), (190, -260, 26), (200, -160, 5)), Orange);
        Part(Puff(-30, -430, 56, 110, 2), Orange);
        var horse = Disc(20, -256, 136, 78) + Tube((-56, -280, 56), (-84, -450, 46)) + Tube((-84, -466, 54), (-170, -410, 38));
        Part(horse + Poly((-86, -500), (-56, -570), (-40, -480)), White, () =>
        {
            foreach (var (x, y) in new[] { (90, -240), (116, -276), (-56, -250), (60, -206) }) Dot(x, y, 15, Slate.Fade(.6));
        });
        Part(Smooth(Sharp(-26, -336), (20, -326), Sharp(74, -340), (60, -270), (-8, -266)), Glossy(Red));
        Eye(-100, -474, 23, (-.5, .2), .5, Green.Lighter(.5), 12);
        Line(6, (-196, -398), (-166, -398), (-140, -384));
        Dot(-184, -424, 6, Ink);
    }

    /// <summary>
    /// The room passes i + level, so balls and parcels alternate along the spots and trade places
    /// from one floor to the next.
    /// </summary>
    protected override void Litter(int number)
    {
        Shadow(0, 0, 40);
        if (number % 2 == 0) Ball(36, number);
        else Parcel(36, 50, number);
    }

    void Cog(double x, double y, double radius)
    {
        // The cast rounds down: a radius of 190 gives 11 teeth. A tooth takes four corners, two on
        // the radius and two 30 further in, so this cog has 44 corners, 90 / 11 or about 8.2
        // degrees apart. Writing 90.0 keeps that division from being cut to 8. The radius must be
        // well above 30.
        int teeth = (int)(radius / 16);
        var outline = Enumerable.Range(0, teeth * 4).Select(i => Around(x, y, i % 4 < 2 ? radius : radius - 30, i * 90.0 / teeth) with { Sharp = true });
        Pen.Cel(Smooth([.. outline]), Copper.Shade(.3), 5, 9);
        foreach (var hole in Circle(x, y, radius * .48, 5)) Dot(hole.X, hole.Y, radius * .17, Clinker.Shade(1.8));
        Bit(Disc(x, y, radius * .15), Steel);
    }

    /// <summary>
    /// The centre is at 2 - radius, so the ball reaches 2 below the origin and seems to rest on the
    /// ground.
    /// </summary>
    void Ball(double radius, int number) =>
        Striped(Disc(0, 2 - radius, radius), Glossy(Gaudy[number % Gaudy.Length]), White, radius * .56, 30);

    void Parcel(double half, double height, int number)
    {
        var paper = Gaudy[number % Gaudy.Length];
        // Yellow paper takes a red ribbon, as a yellow one would vanish on it.
        var ribbon = paper == Yellow ? Red : Yellow;
        Pen.Cel(Box(-half, -height, half, 0), paper);
        Pen.Cel(Box(-half - 7, -height - 2, half + 7, -height * .76), paper.Lighter(.15), 4, 5);
        Pen.Box(-half * .16, -height - 2, half * .32, height + 2, ribbon);
        foreach (int side in Sides)
            Bit(Smooth(Sharp(0, -height), (side * half * .3, -height - half * .42), (side * half * .56, -height - half * .16)), ribbon);
    }

    /// <summary>He has a toothache, and one more nut to go.</summary>
    void Nutcracker()
    {
        Striped(Taper(-90, 150, 0, 150), White, Red, 38, 20);
        foreach (int side in Sides)
        {
            Part(Box(side * 46 - 38, -270, side * 46 + 38, -130), White);
            Part(Box(side * 48 - 44, -170, side * 48 + 44, -84, 20), Glossy(Pitch.Lighter(.15)));
            Part(Tube((side * 128, -430, 32), (side * 142, -300, 28)), Red);
            Part(Disc(side * 144, -270, 30), White);
        }
        Part(Taper(-470, 110, -256, 94), Red, () => Pen.Box(-120, -304, 240, 34, Pitch));
        for (int i = 0; i < 3; i++) Cord(Gold, 7, (-50, -424 + i * 40), (50, -424 + i * 40));
        foreach (int side in Sides) Part(Drips(side * 124 - 46, -478, side * 124 + 46, -452, 26, 22), Brass);
        Part(Box(-116, -690, 116, -456, 60), White);
        Part(Box(-92, -690, 92, -478, 50), Skin);
        Part(Disc(78, -548, 50), Glossy(Pink.Darker(.1)));
        Mouth(Box(-54, -550, 46, -470), 4);
        Bit(Disc(-4, -496, 27), Plush);
        Eyes(-2, -628, 26, (0, .7), .3, Skin, -22, Blue);
        foreach (int side in Sides) Part(Tube((0, -570, 13), (side * 46, -560, 15), (side * 90, -586, 4)), Pitch.Lighter(.12));
        Part(Disc(-2, -588, 19), Glossy(Red.Lighter(.3)));
        Part(Taper(-820, 112, -672, 94), Blue.Darker(.3), () => Pen.Box(-120, -704, 240, 24, Gold));
        Bit(Spiked(0, -760, 38, 6, .5), Brass);
    }

    void JackInTheBox()
    {
        At(130, -270, 14, 1, () => Part(Box(-10, -230, 14, 0), Blue.Darker(.2)));
        // The coils climb from -280 to -484 and sway by a sine: coil 3 is at about x = -33 and
        // coil 6 at about 15, which leads up to the head placed at x = 14. The box, painted next,
        // hides the front of the lowest coil.
        for (int coil = 0; coil < 7; coil++) Pen.Cord(Oval(-Math.Sin(coil * .6) * 34, -280 - coil * 34, 56, 22).Path, 20, 11, Steel.Colour);
        Part(Box(-144, -280, 144, 0), Blue);
        Part(Box(-112, -246, 112, -34), Yellow, () => Fill(Spiked(0, -134, 92, 5, .45), Red));
        Cord(Steel.Colour, 11, (-144, -150), Sharp(-170, -150), (-170, -80));
        At(14, -610, 10, 1, () =>
        {
            Part(Spiked(0, 0, 160, 11, .7).Moved(0, 100, 0, 1, .4), White);
            foreach (int side in Sides)
            {
                Part(Tube((side * 36, -70, 52), (side * 96, -160, 32), (side * 148, -126, 8)), side < 0 ? Red : Green);
                Bit(Disc(side * 150, -108, 19), Brass);
            }
            Part(Disc(0, 0, 114, 104), Cream);
            Eye(-42, -30, 33, (.6, .2), iris: Green);
            Eye(42, -28, 25, (-.6, -.4), iris: Green);
            Mouth(Smooth(Sharp(-84, 14), (0, 36), Sharp(84, 14), (50, 76), (-50, 76)), 6);
            Part(Disc(0, 8, 23), Glossy(Red));
        });
    }

    void MendedBear()
    {
        Parcel(150, 190, 5);
        foreach (int side in Sides) Part(Tube((side * 96, -460, 42), (side * 142, -340, 38)), Plush);
        // The body ends at -350 + 158 = -192, exactly the top of the parcel's lid at 190 + 2, so
        // the bear sits on it.
        Part(Disc(0, -350, 126, 158), Plush, () => Pen.Dot(0, -330, 76, 100, Cream));
        Bit(Box(-4, -380, 66, -314), Teal);
        foreach (int side in Sides)
        {
            Part(Disc(side * 108, -222, 64, 70), Plush, () => Pen.Dot(side * 108, -216, 36, 42, Cream));
            Part(Disc(side * 110, -734 + side * 8, 54), Plush, () => Dot(side * 110, -730 + side * 8, 28, Pink));
        }
        Part(Puff(124, -770, 44, 34, 3), White);
        Part(Disc(0, -620, 146, 128), Plush);
        Line(5, (6, -746), (14, -710), (8, -672));
        for (int stitch = 0; stitch < 3; stitch++) Line(5, (-4, -732 + stitch * 22), (24, -734 + stitch * 22));
        Part(Disc(0, -572, 66, 52), Cream);
        Bit(Disc(0, -594, 24, 16), Glossy(Pitch));
        Line(7, (-30, -546), (0, -560), (30, -546));
        Eye(-58, -650, 30, (.3, .2), .42, Plush.Darker(.15), 20);
        Part(Disc(62, -646, 32), Glossy(Blue));
        foreach (int side in Sides) Line(White, 5, (50, -646 - side * 12), (74, -646 + side * 12));
        foreach (int side in Sides) Part(Poly((0, -490), (side * 84, -526), (side * 84, -450)), Red);
    }

    void WindUpRocket()
    {
        Part(Puff(0, -44, 170, 56, 3, 11), White);
        // The inner edges of the fins lie under the hull, which is painted later and hides them.
        foreach (int side in Sides) Part(Smooth(Sharp(side * 80, -340), (side * 164, -220), Sharp(side * 178, -20), Sharp(side * 70, -150)), Glossy(Red));
        Part(Taper(-150, 50, -80, 72), Iron);
        Cord(Gold, 16, (90, -420), (140, -420));
        foreach (int side in Sides) Part(Disc(152, -420 + side * 32, 30, 36) - Disc(152, -420 + side * 34, 12, 15), Brass);
        Part(Smooth(Sharp(0, -830), (88, -680), (120, -460), Sharp(80, -140), Sharp(-80, -140), (-120, -460), (-88, -680)), Glossy(Cream), () =>
        {
            Pen.Dot(0, -800, 150, 130, Red);
            // Twelve squares make a chequered band of four rows. The column is i % 6, and i % 2
            // drops odd columns by one row; this works because six is even. Square 7 is in column
            // 1 and row 3, at x = -80 and y = -200.
            for (int i = 0; i < 12; i++) Pen.Box(-120 + i % 6 * 40, -320 + (i / 6 * 2 + i % 2) * 40, 40, 40, Fir);
        });
        Part(Disc(0, -520, 86), Brass);
        Vessel(Disc(0, -520, 66), Night, () =>
        {
            Part(Disc(0, -496, 58), Green.Lighter(.2));
            Eyes(0, -516, 19, (0, .5), .1, Green, -25);
            Mouth(Disc(0, -474, 14, 12));
        });
    }
}
