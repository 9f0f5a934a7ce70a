/*
 * Paints a pier by moonlight with something tentacled beneath it. Overrides supply ThemeRoom with
 * the colours, sky, planks, nets, boathouse, frame and side groups, and Landmarks offers the
 * centrepieces as delegates. Work goes from back to front, and later shapes cover the roots and
 * joints of earlier ones. Tentacle is the shared limb; Hole and Surfacing work as a pair, the
 * first painting the gap in the planks and the second clipping a limb so that it rises from it.
 * Housing serves both as an override and as the body of Building. Nothing is stored between calls.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A rotten pier by night. Whatever lives under it has good manners.</summary>
sealed class Pier(Pen pen, int level) : ThemeRoom(pen, level)
{
    static readonly SKColor Driftwood = Hex(0x80806C), Tar = Hex(0x4A6468), Water = Hex(0x1E5C64), Moon = Hex(0xE8F8C8);
    static readonly SKColor Weed = Hex(0x4C8C50), Squid = Hex(0xA060B0);

    protected override bool HasSky => true;
    /// <summary>
    /// Mixes into the inherited gloom instead of replacing it, so a change in the base class still
    /// shows here.
    /// </summary>
    protected override SKColor Gloom => base.Gloom.Mix(Hex(0x60A0B0), .55);
    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Tar, Driftwood, Hex(0x80F8C8));
    /// <summary>
    /// The list is the only route to these private methods, so a new landmark has to be entered
    /// here.
    /// </summary>
    protected override Action[] Landmarks => [Lighthouse, Angler, DivingSuit, EyeBuoy];

    protected override void Backdrop()
    {
        Pen.GradientDown(Rows(Top, Horizon), Hex(0x101C38), Hex(0x1E4C60), Hex(0x68B098));
        // Stars are scattered without regard to the moon, which is painted over them afterwards.
        for (int i = 0; i < 70; i++) Dot(Dice.Swing(Right), Dice.Between(Top, -400), Dice.Between(1.5, 4), Moon);
        Pen.Glow(0, -560, 700, Moon.Fade(.3));
        Dot(0, -560, 330, Moon);
        foreach (var (x, y, radius) in new[] { (-130, -700, 56), (140, -620, 40), (60, -780, 30), (-90, -470, 36) }) Dot(x, y, radius, Moon.Mix(Teal, .18));
        foreach (var (x, y) in new[] { (-900, -600), (-420, -820), (420, -740), (1000, -540) })
            Fill(Brush(70, (x - 380, y + 14), (x - 60, y - 12), (x + 380, y + 6)), Tar.Mix(Teal, .2).Fade(.8));
        // The far limbs start at the Horizon line and come before the water, which then covers the
        // lower half of their thick ends.
        foreach (int side in Sides)
        {
            Fill(Tube((side * 1060, Horizon, 54), (side * 1010, -260, 40), (side * 1070, -400, 26), (side * 1000, -470, 14), (side * 960, -420, 4)),
                Water.Mix(Teal, .2));
            Fill(Tube((side * 860, Horizon, 30), (side * 890, -170, 20), (side * 850, -240, 4)), Water.Mix(Teal, .35));
        }
        Pen.GradientDown(Rows(Horizon, Foot), Water.Mix(Teal, .4), Water, Water.Shade(1.4));
        for (int i = 0; i < 110; i++)
        {
            double y = Dice.Between(Horizon + 8, Foot - 20);
            // Every third glint is kept within 200 of the centre, under the moon, while the others
            // spread over the full width.
            double x = Dice.Swing(i % 3 == 0 ? 200 : Right);
            // Glints widen towards the viewer: half is 24 at the horizon and 44 a hundred units
            // below it.
            double half = 24 + (y - Horizon) * .2;
            // Brightness follows position and not the choice above, so a widely scattered glint
            // that lands near the centre is bright too.
            Fill(Brush(7, (x - half, y), (x, y - 5), (x + half, y)), Moon.Fade(Math.Abs(x) < 200 ? .7 : .2));
        }
        for (int x = Left; x < Right; x += 300)
        {
            // Each rope ends at the centre of the next post. Painting the post after its rope, on
            // every pass, covers the point where two ropes meet.
            Cord(Rope.Shade(.5), 10, (x, 160), (x + 150, 220), (x + 300, 160));
            Part(Box(x - 26, 120, x + 26, Foot + 6), Driftwood.Darker(.2));
        }
        // The plank edge goes last because the posts run down to Foot + 6 and need their ends
        // covered.
        Pen.Cel(Rows(Foot - 22, Foot + 8), Driftwood.Shade(.6), 5, 7);
    }

    protected override void Ground()
    {
        Boards(140, Driftwood);
        foreach (var (x, y) in new[] { (-420, 560), (330, 470), (160, 800) })
        {
            // The puddle's x is also handed to Blob as its fifth argument, so moving a puddle can
            // alter more than its place.
            Fill(Blob(x, y, 170, 30, x, .2), Water.Mix(Teal, .4).Fade(.75));
            Fill(Brush(8, (x - 80, y - 4), (x + 50, y - 6)), Moon.Fade(.7));
        }
    }

    /// <summary>A yard with a net that has caught the wrong stars.</summary>
    protected override void Overhead()
    {
        foreach (int side in Sides)
        {
            var net = Smooth(Sharp(side * 260, -990), Sharp(side * 1520, -990), Sharp(side * 1520, -520), (side * 980, -590), (side * 520, -780));
            // The clip trims the mesh to the sagging outline, so the strands can be plain long
            // diagonals.
            Pen.Clip(net, () =>
            {
                // Strands lean 480 sideways on their way down, so they have to start well outside
                // the net, which spans 260 to 1520. One from -220 reaches 260 at the bottom, and
                // one from 1980 leans back to 1500.
                for (int x = -500; x < 2000; x += 80)
                    foreach (int lean in Sides) Pen.Stroke(Curve(false, (side * x, -1000), (side * x + lean * 480, -500)), 4, Rope.Shade(.7));
            });
            Pen.Cord(net.Path, 14, 7, Rope.Shade(.5));
            foreach (var (x, y) in new[] { (520, -850), (980, -630) }) Part(Spiked(side * x, y, 54, 5, .45), side < 0 ? Orange : Pink);
        }
        // The beam covers the band from -1020 to -960, and with it the upper edge of both nets at
        // -990.
        Pen.Cel(Rows(-1020, -960), Driftwood.Shade(), 6, 12);
    }

    /// <summary>
    /// Sizes derive from the arch, so the house fits whatever doorway it is given. For Building's
    /// arch of 290 by 570, half is 382, eaves -560 and ridge -780. The roof peak sits at x = 14, a
    /// little off centre.
    /// </summary>
    protected override void Housing(Arch arch)
    {
        double half = arch.Half + 92;
        double eaves = -arch.Height + 10;
        double ridge = eaves - 220;
        Plane(Poly((-half + 12, 0), (-half, eaves), (14, ridge), (half, eaves), (half - 12, 0)), Tar.Shade(1.4), () =>
        {
            // Boards are 54 high at steps of 58, and the gaps let the darker wall show. The loop
            // runs past the ridge so that the gable is filled to its point.
            for (double y = -50; y > ridge - 60; y -= 58) Pen.Cel(Box(-half, y + Dice.Swing(4), half, y + 54), Tar.Lighter(Dice.Between(0, .16)), 0, 7);
        });
        foreach (int side in Sides)
        {
            // The two roof strips start on opposite sides of the peak, at x = 34 for the left and
            // -6 for the right, so they cross there and leave no gap. They overhang the walls by
            // 26.
            Part(Strip(50, 44, (14 - side * 20, ridge - 14), (side * half * .5, ridge + 116), (side * (half + 26), eaves + 16)), Brick.Darker(.2));
            At(side * half * .55, ridge + 134, side * 30, 1, () => Bit(Drips(-80, -8, 80, 8, 60, 36), Weed));
        }
    }

    protected override void Frame(Arch arch)
    {
        Part(arch.Ring(48), Bone.Darker(.12));
        foreach (var (x, y, turn, i) in arch.Steps(150, 24))
        {
            // Even steps get a rope binding turned along the arch; odd ones get a round stone,
            // which needs no turn.
            if (i % 2 == 0) At(x, y, turn, 1, () => Striped(Box(-26, -30, 26, 30), Rope, Timber, 5));
            else Bit(Disc(x + 8, y, 11), Stone);
        }
    }

    /// <summary>A wreck far out, whose captain has left the light on.</summary>
    protected override void WallPiece() => At(0, 190, -12, 1, () =>
    {
        var hull = Water.Shade(1.2);
        Pen.Stroke(Curve(false, (0, 0), (0, -380)), 12, hull);
        Fill(Poly((-110, -340), (110, -340, -20), (120, -150), (70, -190), (40, -140), (-20, -200), (-60, -150), (-100, -170, 20)), Moon.Mix(Water, .55));
        // The hull comes after mast and sail to cover the foot of the mast.
        Fill(Poly((-220, -80), (-140, -50), (90, -50), (100, -120), (200, -130), (170, 30), (-150, -20)), hull);
        foreach (int x in (int[])[126, 160]) Pen.Box(x, -100, 18, 26, Lamplight);
        // One lamp serves both windows, set about midway between them.
        Lamp(150, -90, 80, Lamplight);
    });

    /// <summary>A boathouse in the arms of its landlord.</summary>
    protected override void Building()
    {
        Part(Disc(0, -720, 400, 380), Squid, () =>
        {
            for (int i = 0; i < 9; i++) Dot(Dice.Swing(280), Dice.Between(-1060, -940), Dice.Between(12, 28), Squid.Darker(.2));
        });
        // Eyes and upper arms come before the house, so the arms pass behind it.
        foreach (int side in Sides)
        {
            Eye(side * 210, -800, 76, (-side * .3, .7), .4, Squid, -side * 10, Yellow);
            Tentacle((side * 260, -480, 90), (side * 520, -520, 66), (side * 640, -740, 42), (side * 560, -880, 24), (side * 500, -820, 8));
        }
        Housing(new(290, 570));
        // These arms come after the house and lie across its walls. Painting them any earlier
        // would lose the embrace.
        foreach (int side in Sides) Tentacle((side * 400, -520, 60), (side * 450, -330, 56), (side * 380, -150, 42), (side * 440, -30, 26), (side * 540, -50, 8));
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 200);
        // The middle post comes last and reaches down to 14 instead of 0, which brings it in front
        // of the other two.
        foreach (var (x, top) in new[] { (-110, -400), (90, -330), (-10, -470) })
            Part(Box(x - 58, top, x + 58, x == -10 ? 14 : 0, 22), Driftwood.Mix(Timber, .5));
        for (int turn = 0; turn < 3; turn++) Cord(Rope, 14, (-170, -110 + turn * 20), (-10, -90 + turn * 20), (150, -110 + turn * 20));
        // Subtracting the smaller disc opens the ring, and subtracting the puff at its upper right
        // takes a bite out of it.
        Striped(new Shape(((Disc(0, -260, 104) - Disc(0, -260, 54)) - Puff(92, -316, 44, 44, 2, 7)).Path, 50), White, Red, 60, 45);
        // The legs go down to -468, just over the edge of the post's top at -470, and the body
        // painted next hides their upper ends.
        foreach (int x in (int[])[-24, 6]) Cord(Orange, 5, (x, -510), (x, -468));
        Part(Smooth(Sharp(-116, -566), (-30, -580), (-4, -650), (44, -656), (58, -570), (0, -504), (-60, -520)), White);
        Part(Smooth(Sharp(-110, -560), (-20, -570), (4, -536), (-44, -524)), Slate.Lighter(.3));
        Bit(Poly((48, -624), (112, -604), (50, -596)), Orange);
        foreach (var (x, y) in new[] { (6, -626), (36, -630), (20, -652) }) Eye(x, y, 12, (.7, 0));
    }

    protected override void RightGroup()
    {
        Hole(50);
        // The limb starts at y = 20, below the edge of the hole, and Surfacing cuts that part
        // away. Its tip at (-40, -490) meets the handle of the mug placed next.
        Surfacing(() => Tentacle((50, 20, 78), (110, -200, 62), (50, -370, 48), (90, -510, 34), (30, -580, 24), (-30, -540, 14), (-40, -490, 7)));
        At(-96, -470, -6, 1, () =>
        {
            // The handle is painted before the cup, which covers its inner half. Its centre comes
            // to about (-42, -484) in the group, where the tentacle ends; move the mug and the tip
            // must move too.
            Pen.Cord(Oval(54, -14, 20, 20).Path, 17, 9, White);
            Part(Smooth(Sharp(-56, -50), Sharp(52, -50), (36, 12), (0, 26), (-40, 12)), Glossy(White), () => Pen.Box(-60, -34, 120, 12, Blue));
            foreach (int x in (int[])[-20, 14]) Line(White.Fade(.5), 9, (x, -66), (x + 10, -96), (x - 6, -126));
        });
        Pen.Barrel(-110, 30, 3.1);
        foreach (int i in Sides)
            At(-110 + i * 24, -150, i * 18, 1, () => Bit(Poly((-20, 0), (-8, -56), (-32, -94), (0, -80), (32, -94), (8, -56), (20, 0)), Teal));
    }

    protected override void Litter(int number)
    {
        Shadow(0, 0, 40);
        // Pen.At takes separate scales for x and y, and .6 on y flattens the star onto the planks.
        // At has a single scale, which is enough for the fish.
        if (number % 2 == 0) Pen.At(0, -12, 0, 1, .6, () => Part(Spiked(0, 0, 52, 5, .45), Orange));
        else At(0, -14, 8, .8, () => Fish(Teal));
    }

    /// <summary>
    /// The fish faces left around its own centre. The tail goes first because its point lies under
    /// the body, which reaches to x = 58.
    /// </summary>
    void Fish(SKColor colour)
    {
        Bit(Poly((36, 0), (84, -30), (84, 30)), colour.Darker(.15));
        Part(Disc(0, 0, 58, 34), Glossy(colour));
        Eye(-26, -6, 13, (-.4, 0));
    }

    void Hole(double x)
    {
        // The splintered star is squashed to .3 of its height to lie flat. Its inner radius, 200 *
        // .78 = 156, equals the half width of the water, so only the points show around it.
        Plane(Spiked(0, 0, 200, 11, .78).Moved(x, -12, 0, 1, .3), Driftwood.Lighter(.3));
        Plane(Disc(x, -12, 156, 36), Water);
    }

    /// <summary>Hides what lies below the edge of a hole in the planks.</summary>
    void Surfacing(Action draw) => Pen.Clip(RoundBox(-300, -900, 600, 880, 0) + Oval(40, -20, 130, 30), draw);

    /// <summary>
    /// Beads run from root to tip and there must be at least one, since the first radius sets the
    /// size of the suckers. Suckers sit to the left of the direction of travel, so listing the
    /// beads backwards would move them to the other side.
    /// </summary>
    void Tentacle(params Bead[] beads)
    {
        Part(Tube(beads), Glossy(Squid));
        // The measure needs a bare centre line, so the radii are dropped here. It wraps a native
        // object, hence the using.
        using var walk = new SKPathMeasure(Curve(false, [.. beads.Select(bead => new Knot(bead.X, bead.Y))]), false);
        // Shares run from .06 to .83 of the length, twelve suckers in all, leaving the very root
        // and tip bare.
        for (double share = .06; share < .86; share += .07)
        {
            walk.GetPositionAndTangent((float)(walk.Length * share), out var point, out var way);
            // Thickness is estimated from the first bead alone, not read from the others. A root
            // of 78 gives about 74 at the first sucker and 20 at the last, so a limb that does not
            // taper evenly will not match its suckers.
            double radius = beads[0].Radius * (1 - share * .9);
            // (way.Y, -way.X) is the tangent turned a quarter. For a limb going straight up, (0,
            // -1) becomes (-1, 0), and the sucker shifts left by .66 of the radius.
            var sucker = new Knot(point.X + way.Y * radius * .66, point.Y - way.X * radius * .66);
            Bit(Disc(sucker.X, sucker.Y, radius * .3), Pink.Lighter(.3));
            Dot(sucker.X, sucker.Y, radius * .12, Squid.Darker(.3));
        }
    }

    void Lighthouse()
    {
        Part(Blob(0, -40, 176, 64, 3, .14), Slate);
        Striped(Taper(-540, 78, -60, 128, -10), White, Red, 84, 78);
        Part(new Arch(34, 110).Outline().Moved(0, -58), Timber);
        Plane(new Arch(18, 60).Outline().Moved(0, -320), Lamplight);
        Plane(Box(-74, -700, 74, -560), Lamplight);
        Eye(0, -630, 54, (-.8, .2), .25, Orange, 0, Green);
        // The gallery spans -566 to -534 and covers the gap between the lantern, ending at -560,
        // and the tower, starting at -540.
        Part(Box(-122, -566, 122, -534), Iron);
        Part(Poly((-112, -694, 14), (0, -810, 14), (112, -694)), Glossy(Red));
        Lamp(0, -630, 230, Lamplight);
    }

    /// <summary>The sea fishes back, with a coin for bait.</summary>
    void Angler()
    {
        Hole(0);
        Cord(Timber, 11, (130, -470), (10, -720), (-130, -810));
        Line(White, 4, (-130, -810), (-132, -600), (-130, -400));
        // The rod is painted first so that the arm closes over it. The clip's oval is fixed around
        // x = 40, which serves the hole at 0 here and the one at 50 in RightGroup.
        Surfacing(() => Tentacle((30, 20, 94), (80, -190, 76), (10, -350, 60), (30, -500, 44), (110, -570, 30), (80, -640, 20), (30, -610, 9)));
        // The hook starts 10 above the end of the line, so the two overlap.
        Cord(Steel.Colour, 6, (-130, -410), (-130, -320), (-156, -304), (-168, -334));
        Pen.Thing(Things.Coin, -130, -380, 92);
        Lamp(-130, -380, 110, Yellow);
        Part(Smooth(Sharp(-176, -6), (-150, -96), (-84, -120), (-24, -90), Sharp(0, -6)), Glossy(Squid));
        Eyes(-90, -60, 26, (-.3, -.9), .3, Squid, 12, Yellow);
    }

    void DivingSuit()
    {
        foreach (int side in Sides)
        {
            Part(Tube((side * 50, -280, 52), (side * 66, -80, 44)), Rope.Darker(.1));
            Part(Box(side * 76 - 62, -84, side * 76 + 62, 0, 30), Iron);
            Part(Tube((side * 104, -470, 42), (side * 148, -370, 36), (side * 140, -280, 32)), Rope.Darker(.1));
        }
        // The limb leaves the right sleeve, whose end is at (140, -280), and is thinner than it;
        // the left sleeve gets a red glove instead.
        Tentacle((140, -270, 26), (146, -200, 20), (170, -160, 12), (150, -130, 5));
        Part(Disc(-140, -258, 36), Red);
        Part(Box(-112, -520, 112, -240, 50), Rope, () => Pen.Box(-120, -330, 240, 44, Wood));
        Bit(Box(-30, -338, 30, -278), Brass);
        Bit(Box(34, -440, 88, -386), Teal);
        Part(Disc(0, -506, 130, 54), Brass);
        Part(Box(-26, -818, 26, -770), Brass);
        Part(Disc(0, -650, 144, 138), Brass);
        Part(Disc(0, -646, 110), Material.Metal(DarkGold));
        Vessel(Disc(0, -646, 88), Night, () =>
        {
            // The water starts at -694 while the window's top is at -734, which leaves a strip of
            // night above it as air.
            Pen.Box(-90, -694, 180, 150, Teal);
            At(-6, -634, 0, .95, () => Fish(Orange));
        });
        foreach (int x in (int[])[50, 84]) Bit(Tube((x - 40, -786 + x * .1, 9), (x + 10, -756, 13), (x + 26, -700, 10), (x + 18, -650, 3)), Weed);
        Lamp(0, -646, 150, Teal);
    }

    void EyeBuoy()
    {
        foreach (int side in Sides) Cord(Red.Darker(.2), 18, (side * 120, -200), (side * 96, -480), (side * 40, -560));
        Cord(Iron.Colour, 12, (0, -480), (0, -290));
        // The clapper reaches to -265 and the bell's rim is at -300. The bell comes next and hides
        // the rope, so only the lower part of the clapper shows.
        Bit(Disc(0, -284, 19), Iron);
        Part(Smooth(Sharp(-72, -300), (-48, -400), (0, -440), (48, -400), Sharp(72, -300)), Brass);
        Striped(Taper(-220, 170, 0, 120, 26), White, Red, 70, 90);
        Tentacle((-120, -470, 36), (-150, -380, 28), (-110, -290, 22), (-150, -190, 16), (-120, -130, 6));
        Tentacle((110, -470, 36), (150, -400, 28), (120, -310, 20), (160, -250, 6));
        // The head follows the arms and frame because it has to cover their upper ends.
        Part(Smooth((0, -800), (120, -750), (164, -610), (130, -480), (0, -450), (-130, -480), (-164, -610), (-120, -750)), Glossy(Squid));
        Eye(0, -610, 90, (0, .25), .4, Squid.Darker(.15), 0, Yellow);
        At(20, -770, 10, 1, () =>
        {
            Part(Taper(-66, 110, 0, 84), White, () => Pen.Box(-120, -24, 240, 30, Night));
            Bit(Disc(-10, 6, 96, 15), Glossy(Night));
            Bit(Disc(0, -36, 17), Brass);
        });
    }
}
