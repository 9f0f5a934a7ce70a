/*
 * Draws signs for games, buildings, festivities and monsters, each painted from back to front
 * around the origin, so that a later shape hides the seams and loose ends of earlier ones. Several
 * pictures are one shape with the colours left open: Portal, Gift, Ticket and the two tokens pass
 * their colours to Portals, Gifts, Tickets and Token. Repeated parts come from loops whose index
 * sets position, colour or size. Smaller signs such as Pawn, Skull, Crown's neighbours in the set
 * or a flag are reused by scaling, and a nested call draws in the moved frame, so it starts again
 * from its own origin.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Signs for what one can do in the town and beyond.</summary>
partial class Things
{
    public static void Cups(Pen pen)
    {
        foreach (var (x, y) in new[] { (-24, 26), (24, 26), (0, 10) })
        {
            // The cup at (0, 10) is last in the list, so it stands on top of the other two.
            pen.Cel(Cut(.5, (x - 20, y + 14, 0, 3), (x - 13, y - 26, 0, 5), (x + 13, y - 26, 0, 5), (x + 20, y + 14, 0, 3)), Hex(0xB5632E), 5, 6);
            // The band is 38 wide where the cup is about 36.5, so it runs across the cup's
            // outline.
            pen.Fill(Cut(.3, (x - 19, y + 4), (x + 19, y + 4), (x + 20, y + 9), (x - 20, y + 9)), Gold);
        }
    }

    public static void Dice(Pen pen)
    {
        Die(-16, -10, -14, Hex(0xF4EAD6), 5);
        Die(20, 18, 12, Hex(0xD8432C), 3);

        void Die(double x, double y, double turn, SKColor colour, int pips) => pen.At(x, y, turn, 1, 1, () =>
        {
            pen.Cel(RoundBox(-24, -24, 48, 48, 10), colour, 5, 6);
            // Pips are light on the red die only. The test compares with the very literal passed
            // above, so changing that red means changing it here as well.
            var dot = colour == Hex(0xD8432C) ? Cream : Ink;
            // The third number is the fewest pips at which a spot appears, and the centre, alone
            // in having along 0, also needs an odd count. So 3 lights one diagonal and the centre,
            // and 5 adds the other diagonal. This holds for 1 to 5.
            foreach (var (along, down, least) in new[] { (-1, -1, 2), (1, 1, 2), (1, -1, 4), (-1, 1, 4), (0, 0, 1) })
                if (pips >= least && (along != 0 || pips % 2 == 1)) pen.Dot(along * 11, down * 11, 4.6, 4.6, dot);
        });
    }

    public static void Halberd(Pen pen) => pen.At(0, 0, 22, 1, 1, () =>
    {
        pen.Cel(Cut(.6, (-4.5, -34), (4.5, -34), (5, 52), (-5, 52)), Timber, 4.5, 4);
        // The blades are laid over the shaft, and the axe and hook start at x 4 and -4, inside its
        // half width of 4.5, so no gap opens between wood and steel.
        pen.Cel(Cut(.5, (0, -54, 0, 2), (8, -34, 0, 3), (-8, -34, 0, 3)), Steel, 4.5, 3);
        pen.Cel(Cut(.6, (4, -34, 0, 3), (28, -42, 0, 4), (34, -18, -6, 4), (22, 2, 0, 4), (4, -8, 0, 3)), Steel, 5, 5);
        pen.Cel(Cut(.6, (-4, -30, 0, 3), (-26, -20, 0, 3), (-4, -14, 0, 3)), Steel, 4.5, 3);
    });

    public static void Toilet(Pen pen)
    {
        pen.Cel(Cut(.6, (-32, -44, 0, 6), (-2, -44, 0, 6), (-2, 2), (-30, 2)), Hex(0xEFF2F4), 5, 7);
        pen.Cel(Smooth((-30, 2), (30, 0), (40, 6), (24, 28), (12, 34), (14, 44), (-22, 44), (-20, 28)), Hex(0xEFF2F4), 5, 8);
        // The seat goes on last, over the line where cistern and bowl meet.
        pen.Cel(Smooth((-34, 0), (4, -8), (42, 0), (4, 9)), Hex(0xC98B4B), 4.6, 4);
        pen.Dot(-10, -34, 5, 3.5, Gold);
    }

    public static void Map(Pen pen)
    {
        pen.Cel(Cut(1, (-44, -30, 0, 4), (-16, -38, 0, 4), (14, -28, 0, 4), (44, -36, 0, 4), (42, 32, 0, 4), (14, 40, 0, 4), (-16, 30, 0, 4), (-44, 38, 0, 4)), Paper, 5, 6);
        // Darkens the middle panel between the folds at x -16 and 14, so the sheet seems creased.
        pen.Fill(Cut(0, (-16, -36), (14, -26), (14, 38), (-16, 28)), Hex(0xD9BF8A).Fade(.55));
        using var route = Curve(false, (-34, 22), (-20, 6), (0, 12), (14, -6), (28, -16));
        using var dashes = SKPathEffect.CreateDash([8, 7], 0);
        // The dashes need a path effect, so this draws straight on the canvas and applies the
        // pen's light to the colour by hand. Dashes of 8 with gaps of 7 look like 13 and 2, since
        // the round caps of a stroke 5 wide add 2.5 at either end.
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = pen.Light.Apply(Hex(0xC23B2C)), PathEffect = dashes, StrokeCap = SKStrokeCap.Round };
        pen.Canvas.DrawPath(route, paint);
        // The cross covers the end of the route at (28, -16).
        pen.Sized(30, -18, .26, () => Cross(pen));
    }

    public static void Arena(Pen pen)
    {
        pen.Cel(Blob(0, -10, 44, 20, 1, .01), Hex(0xDCC497), 5, 4);
        pen.Cel(Blob(0, -12, 31, 11, 1, .01), Hex(0xC98F4A), 4, 3);
        // The front wall is painted after the sand, so it hides the near edge of the floor; the
        // gateways and the flag then go on top of it.
        var wall = Cut(.8, (-44, -8, 0, 4), (-42, 24, 0, 10), (0, 40, 0, 20), (42, 24, 0, 10), (44, -8, 0, 4), (0, 11, 0, 30));
        pen.Cel(wall, Hex(0xDCC497), 5, 6);
        foreach (var (x, y) in new[] { (-30, 14), (-12, 21), (12, 21), (30, 14) }) pen.Fill(Cut(.4, (x - 5, y + 10), (x - 5, y - 2, -3, 4), (x + 5, y - 2, 0, 4), (x + 5, y + 10)), Ink);
        // Sized has already moved the frame, so the flag is drawn at (0, 0) within it.
        pen.Sized(0, -20, .44, () => pen.Flag(0, 0, Brick));
    }

    public static void MushroomHat(Pen pen)
    {
        pen.Cel(Smooth((-46, 20), (0, 6), (46, 20), (30, 36), (0, 40), (-30, 36)), Hex(0x5A3A2A), 5, 6);
        pen.Cel(Smooth((-28, 18), (-24, -30), (0, -38), (24, -30), (28, 18), (0, 26)), Hex(0x6E4834), 5, 7);
        pen.Cel(Cut(.5, (-28, 8), (28, 8), (29, 20, -4), (-29, 20)), Brick, 4, 3);
        pen.At(18, -6, 14, .42, .42, () => Mushroom(pen));
    }

    public static void Portal(Pen pen) => Portals(pen, Hex(0x5A6AE0));

    public static void Portals(Pen pen, SKColor colour)
    {
        pen.Cel(Blob(0, 0, 38, 45, 3, .02), Hex(0x6E6A7C), 5, 8);
        var hole = Blob(0, 0, 26, 33, 3, .02);
        // The ink goes under the fill, which leaves only the part outside the hole's edge visible
        // as a rim.
        pen.Ink(hole, 3);
        pen.Fill(hole, colour.Shade(1.4));
        pen.Clip(hole, () =>
        {
            // Four nested swirls, each tighter and lit more strongly than the last. The first
            // starts at (-20, -10) with .6, and the fourth at (-8, 8) with 2.4, so the light
            // gathers in the middle. The clip holds the strokes and the glow inside the hole.
            for (int i = 0; i < 4; i++)
                pen.Stroke(Curve(false, (-20 + i * 4, -10 + i * 6), (0, -26 + i * 9), (18 - i * 3, -4 + i * 4), (2, 22 - i * 5), (-10 + i * 3, 8 - i)), 4.6, colour.Light(.6 + i * .6).Fade(.85));
            pen.Glow(0, 0, 26, SKColors.White.Fade(.6));
        });
    }

    public static void WatchTower(Pen pen)
    {
        pen.Cel(Cut(.8, (-18, 46), (-15, -12), (15, -12), (18, 46)), Hex(0xB3A998), 5, 7);
        // Platform and roof each overlap the part below by 2, the platform from y -12 to -10 and
        // the roof from -24 to -22, so the tower has no gaps.
        pen.Cel(Cut(.6, (-24, -10), (-24, -24), (24, -24), (24, -10)), Hex(0xC6BBA6), 4.6, 4);
        pen.Cel(Cut(.8, (-26, -22, 0, 3), (0, -50, 0, 3), (26, -22, 0, 3)), Hex(0x4A78A8), 5, 5);
        pen.Fill(Cut(.3, (-6, 46), (-6, 26, -3, 5), (6, 26, 0, 5), (6, 46)), Ink);
        pen.Fill(Cut(.3, (-4, 10), (-4, -2, -2, 4), (4, -2, 0, 4), (4, 10)), Ink);
    }

    public static void TalkingPicture(Pen pen)
    {
        pen.Cel(RoundBox(-42, -34, 84, 64, 7), Gold, 5, 6);
        pen.Cel(RoundBox(-33, -25, 66, 46, 3), Hex(0x5E8AA8), 3.6, 6);
        pen.Sized(0, 4, .44, () => Pawn(pen, Brick));
        pen.Cel(Cut(.5, (-16, 30), (16, 30), (22, 44), (-22, 44)), Timber, 4.6, 4);
    }

    public static void Target(Pen pen)
    {
        foreach (int side in Sides) pen.Cel(Strip(9, 8, (side * 14, 16), (side * 26, 48)), Timber, 4.4, 3);
        // The rings run from large to small, as a larger one would cover those before it. The
        // comparison with 40 picks out the outer ring for the heavier outline and shading, so a
        // new outer radius must be entered there twice more.
        foreach (var (radius, colour) in new[] { (40, Cream), (28, Hex(0xD8432C)), (16, Cream), (7, Hex(0xD8432C)) })
            pen.Cel(Blob(0, -6, radius, radius, 1, .01), colour, radius == 40 ? 5 : 2.6, radius == 40 ? 6 : 0);
        pen.Cord(8, 4, Timber, (6, -10), (36, -40));
    }

    public static void HornedSkull(Pen pen)
    {
        foreach (int side in Sides) pen.Cel(Smooth((side * 24, -16), (side * 44, -24), (side * 46, -48), (side * 34, -36), (side * 18, -32)), Hex(0xA83A3A), 5, 4);
        // The skull covers the roots of the horns, which are drawn first for that reason.
        pen.Sized(0, 6, .88, () => Skull(pen));
    }

    public static void Medal(Pen pen)
    {
        // The ribbons are 12 apart at the top and cross below, because the inner foot lies at side
        // * -6, past the middle. The disc reaches up to y -12 and hides their feet at y 4.
        foreach (int side in Sides) pen.Cel(Cut(.5, (side * 6, -44), (side * 30, -44), (side * 14, 4), (side * -6, 4)), side < 0 ? Hex(0x3F6C9A) : Brick, 4.4, 4);
        pen.Cel(Blob(0, 16, 28, 28, 1, .01), Gold, 5, 6);
        pen.At(0, 16, () => pen.Star(17, Hex(0xFFF0B0), 3));
    }

    /// <summary>What a giant's conqueror wears: iron, with a footprint.</summary>
    public static void GiantsMedal(Pen pen)
    {
        foreach (int side in Sides) pen.Cel(Cut(.5, (side * 4, -46), (side * 30, -46), (side * 15, -2), (side * -8, -2)), side < 0 ? Hex(0x4E9A5A) : Hex(0xF0E4C4), 4.4, 4);
        pen.Cel(Cut(.5, (-13, -17), (13, -17), (32, 2), (32, 28), (13, 47), (-13, 47), (-32, 28), (-32, 2)), Hex(0x9AA6B4), 5, 7);
        pen.Fill(Smooth((-11, 16), (-8, 6), (6, 6), (10, 17), (6, 36), (-5, 37)), Ink);
        // The toes stand 8 apart in a shallow arch: x -13, -5, 3, 11 with y -1, -2, -1, 0.
        for (int toe = 0; toe < 4; toe++) pen.Dot(-13 + toe * 8, Math.Abs(toe - 1) - 2, 4, 4.4, Ink);
    }

    /// <summary>Carried before an army, and seldom back.</summary>
    public static void WarPennant(Pen pen)
    {
        pen.Cord(Curve(false, (-32, 48), (-28, -46)), 13, 6, Timber);
        // The two outer corners are Sharp and the point between them is not, which gives a
        // swallowtail with a rounded notch. The cloth overlaps the pole, and the knob then covers
        // the pole's end.
        pen.Cel(Smooth(Sharp(-28, -40), (0, -32), (22, -40), Sharp(48, -34), (30, -14), Sharp(46, 10), (18, 6), (0, 14), Sharp(-30, 8)), Brick, 5, 7);
        pen.Cel(Blob(-28, -46, 7, 7), Gold, 4, 2);
        pen.Sized(2, -14, .3, () => Swords(pen));
    }

    public static void Chalice(Pen pen)
    {
        pen.Glow(0, -20, 46, Hex(0xFFE08A).Fade(.5), blend: SKBlendMode.SrcOver);
        pen.Cel(Cut(.5, (-30, -36, 0, 4), (30, -36, 0, 4), (24, -4, -8, 16), (6, 10, 0, 6), (6, 28, 0, 6), (22, 42, 0, 5), (-22, 42, 0, 5), (-6, 28, 0, 6),
            (-6, 10, 0, 6), (-24, -4, 0, 16)), Gold, 5, 8);
        // The wine lies over the cup just below its rim and stays 6 short of either side, so a
        // golden lip remains.
        pen.Fill(Blob(0, -34, 24, 5, 1, .01), Hex(0x8A2A3A));
        foreach (var (x, colour) in new[] { (-14, Ruby), (0, Hex(0x3FA7C9)), (14, Ruby) }) pen.Cel(Blob(x, -16, 5, 6, 1), colour, 2.6, 2);
    }

    public static void Gift(Pen pen) => Gifts(pen, Hex(0xC23B2C), Gold);

    public static void Gifts(Pen pen, SKColor paper, SKColor ribbon)
    {
        pen.Cel(Cut(.6, (-34, -6), (34, -6), (32, 42), (-32, 42)), paper, 5, 8);
        pen.Cel(Cut(.6, (-40, -20, 0, 4), (40, -20, 0, 4), (40, -2, 0, 4), (-40, -2, 0, 4)), paper.Light(.4), 5, 5);
        // The ribbon runs over both lid and box, so it has to follow them; the loops start at its
        // top, (0, -20), and hide where it ends.
        pen.Cel(Cut(.3, (-8, -20), (8, -20), (8, 42), (-8, 42)), ribbon, 3.6, 3);
        foreach (int side in Sides) pen.Cel(Smooth((0, -20), (side * 10, -42), (side * 30, -40), (side * 26, -24)), ribbon, 4.4, 4);
    }

    public static void Newspaper(Pen pen)
    {
        pen.Cel(Cut(.8, (-38, -38), (34, -40), (36, 38), (-36, 40)), Hex(0xF2ECDC), 5, 7);
        pen.Box(-29, -30, 56, 11, Ink.Fade(.85));
        pen.Box(-29, -12, 25, 24, Hex(0x9AA8B4));
        // Four lines of text, 8 apart, fill the column beside the picture, and the loop below sets
        // two more across the full width at y 19 and 28.
        for (int i = 0; i < 4; i++) pen.Box(2, -12 + i * 8, 25, 4, Hex(0x9A8F7E));
        for (int i = 0; i < 2; i++) pen.Box(-29, 19 + i * 9, 56, 4, Hex(0x9A8F7E));
    }

    public static void Checklist(Pen pen)
    {
        pen.Cel(RoundBox(-34, -38, 66, 82, 6), Timber, 5, 6);
        pen.Cel(Cut(.6, (-26, -28), (25, -28), (25, 37), (-26, 37)), Paper, 3.4, 4);
        pen.Cel(RoundBox(-14, -46, 28, 16, 5), Steel, 4.4, 3);
        for (int i = 0; i < 3; i++)
        {
            // Rows are 19 apart. The tick is centred at y -12 and the bar at -11.5, so they stay
            // level as both move by the same step.
            pen.Sized(-15, -12 + i * 19, .22, () => Check(pen));
            pen.Box(-4, -14 + i * 19, 22, 5, Hex(0x9A7B4B));
        }
    }

    public static void Calendar(Pen pen)
    {
        pen.Cel(RoundBox(-38, -34, 76, 76, 7), Paper, 5, 7);
        // The red box is larger than the page on three sides, and the clip trims it to the rounded
        // corners. It repeats the page's numbers, so change both together. The line below then
        // covers the lower edge.
        pen.Clip(RoundBox(-38, -34, 76, 76, 7), () => pen.Box(-40, -36, 80, 22, Hex(0xC23B2C)));
        pen.Stroke(Curve(false, (-38, -14), (38, -14)), 3.6, Ink);
        foreach (int side in Sides) pen.Cord(10, 5, Steel, (side * 18, -44), (side * 18, -24));
        pen.At(0, 15, () => pen.Star(20, Gold, 4));
    }

    public static void Firework(Pen pen)
    {
        for (int i = 0; i < 10; i++)
        {
            // Ten rays at equal angles, starting to the right. A ray runs from 16 to 34 from the
            // centre and its spark, of radius 5 at distance 41, begins at 36, which leaves a gap
            // of 2.
            double angle = i * Math.Tau / 10;
            var colour = (i % 3) switch { 0 => Hex(0xE0553A), 1 => Gold, _ => Hex(0x4FA3C4) };
            pen.Cord(10, 5, colour, (Math.Cos(angle) * 16, Math.Sin(angle) * 16), (Math.Cos(angle) * 34, Math.Sin(angle) * 34));
            pen.Cel(Blob(Math.Cos(angle) * 41, Math.Sin(angle) * 41, 5, 5), colour, 3, 1);
        }
        pen.Star(15, Cream, 4);
    }

    public static void Wheel(Pen pen)
    {
        const int Fields = 8;
        pen.Cel(Cut(.6, (-22, 48), (-8, 10), (8, 10), (22, 48)), Timber, 4.6, 5);
        pen.Cel(Blob(0, -4, 42, 42, 1, .01), Gold, 5, 5);
        SKColor[] colours = [Hex(0xC8402F), Hex(0xF2E4BC), Hex(0x2F8A84), Hex(0xE2A02E)];
        for (int i = 0; i < Fields; i++)
        {
            // A wedge runs from the hub at (0, -4) to two points 35 away, hence the -4 added to
            // both y values. Wedge 0 goes from (35, -4) to about (24.7, 20.7). With 8 fields and 4
            // colours, opposite wedges match and neighbours differ, also where wedge 7 meets wedge
            // 0.
            double from = i * Math.Tau / Fields;
            double to = from + Math.Tau / Fields;
            pen.Fill(Polygon(1, 0, (0, -4, 0, 0), (Math.Cos(from) * 35, Math.Sin(from) * 35 - 4, -3, 0), (Math.Cos(to) * 35, Math.Sin(to) * 35 - 4, 0, 0)), colours[i % 4]);
        }
        // Covers the outer edges of the wedges; hub and pointer follow, the pointer's tip reaching
        // over the rim to y -34.
        pen.Stroke(Blob(0, -4, 35, 35, 1, .01), 2.8, Ink);
        pen.Cel(Blob(0, -4, 9, 9, 1), Gold, 4, 3);
        pen.Cel(Cut(.3, (-8, -50, 0, 2), (8, -50, 0, 2), (0, -34, 0, 2)), Brick, 4, 2);
    }

    public static void Ticket(Pen pen) => Tickets(pen, Hex(0xE8C46A), Hex(0xA8602A));

    public static void Tickets(Pen pen, SKColor paper, SKColor print) => pen.At(0, 0, -16, 1, 1, () =>
    {
        // Subtracting an oval centred on either short edge bites a half circle out of it, so the
        // outline follows the notches.
        var ticket = RoundBox(-44, -25, 88, 50, 6) - Oval(-44, 0, 9, 9) - Oval(44, 0, 9, 9);
        pen.Cel(ticket, paper, 5, 7);
        for (int i = -2; i <= 2; i++) pen.Dot(-22, i * 9, 2, 2.6, print);
        pen.At(8, 0, () => pen.Star(17, print, 0));
    });

    /// <summary>The circus's coin for the day's ranking.</summary>
    public static void SilverToken(Pen pen) => Token(pen, Hex(0xC8D4E4), Hex(0x3A5A9A));

    /// <summary>The circus's coin for the whole show's ranking.</summary>
    public static void GoldenToken(Pen pen) => Token(pen, Gold, Hex(0xB82A34));

    /// <summary>Scalloped and enamelled with the director's hat, so that nobody takes it for money.</summary>
    static void Token(Pen pen, SKColor metal, SKColor enamel)
    {
        const int Scallops = 12;
        var rim = Oval(0, 0, 39, 39);
        // Twelve discs of radius 10 are merged into the rim 36 from its centre, so the scallops
        // reach 46 against the body's 39. Neighbours are about 18.6 apart, less than their width
        // of 20, so they touch and leave no stretch of plain rim.
        for (int i = 0; i < Scallops; i++) rim += Oval(36 * Math.Sin(i * Math.Tau / Scallops), 36 * Math.Cos(i * Math.Tau / Scallops), 10, 10);
        pen.Cel(rim, metal, 4.5, 6);
        pen.Cel(Oval(0, 0, 29, 29), enamel, 2.5, 4, false);
        pen.At(0, 0, -10, 1, 1, () =>
        {
            pen.Fill(Cut(.2, (-15, -20), (15, -20), (11, 11), (-11, 11)) + RoundBox(-21, 9, 42, 8, 4), metal.Lighter(.45));
            // The hat's band has the enamel's own colour, so it looks as if the ground showed
            // through the metal.
            pen.Box(-13, 1, 26, 5, enamel);
        });
        pen.Shine(-26, -27, 8, 3.5, -45);
    }

    public static void Tent(Pen pen)
    {
        for (int i = 0; i < 6; i++)
        {
            double left = -42 + i * 14;
            // Stripes are 14 wide at the foot and drawn in to .8 at the top, where they are 12
            // wide but only 11.2 apart. The overlap of .8 closes the seams: stripe 0 ends at -21.6
            // and stripe 1 starts at -22.4. The roof then hides their tops.
            pen.Cel(Cut(.4, (left, 42), (left + 14, 42), (left * .8 + 12, 0), (left * .8, 0)), i % 2 == 0 ? Hex(0xC8402F) : Cream, 3, 0);
        }
        pen.Ink(Cut(.4, (-42, 42), (-34, 0), (38, 0), (42, 42)), 0);
        pen.Cel(Cut(1, (-48, 4, 0, 4), (-8, -26, 6, 10), (0, -38, 0, 3), (8, -26, 6, 10), (48, 4, 0, 4), (0, 10, 0, 30)), Hex(0xC8402F), 5, 6);
        pen.Fill(Cut(.3, (-10, 42), (0, 12, 0, 2), (10, 42)), Hex(0x2A1620));
        pen.Sized(0, -34, .34, () => pen.Flag(0, 0, Gold));
    }

    public static void Elevator(Pen pen)
    {
        // The horns taper through 9, 7 and 1.5, and the lintel painted last covers their roots.
        foreach (int side in Sides) pen.Cel(Tube((side * 18, -20, 9), (side * 36, -28, 7), (side * 37, -47, 1.5)), Hex(0xF6EACB), 4.6, 3);
        pen.Cel(Cut(.6, (-32, -22), (32, -22), (32, 44), (-32, 44)), Gold, 5, 5);
        pen.Cel(Cut(.3, (-22, -12), (22, -12), (22, 42), (-22, 42)), Hex(0xC8402E), 3, 4);
        pen.Fill(Cut(.3, (-7, -4), (7, -4), (7, 14), (17, 14), (0, 36), (-17, 14), (-7, 14)), Hex(0xFFF6D0));
        pen.Cel(Cut(.4, (-38, -28), (38, -28), (38, -16), (-38, -16)), Gold, 4.6, 3);
    }

    public static void Wagon(Pen pen)
    {
        pen.Cel(Smooth(Sharp(-40, 14), (-36, -22), (0, -38), (36, -22), Sharp(40, 14)), Hex(0xF0E2C0), 5, 8);
        // Three hoops lean inwards, the outer ones topping out 8 lower to follow the canvas. Their
        // feet, at y 12, vanish behind the boards drawn next.
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (i * 24, 12), (i * 18, -28 + Math.Abs(i) * 8)), 3, Hex(0xA8905E));
        pen.Cel(Cut(.6, (-44, 8), (44, 8), (38, 26), (-38, 26)), Timber, 5, 5);
        foreach (int side in Sides)
        {
            pen.Cel(Blob(side * 24, 32, 14, 14, 1, .01), DarkWood, 4.6, 3);
            pen.Cel(Blob(side * 24, 32, 5, 5, 1), Gold, 3, 1);
        }
    }

    public static void OneEyed(Pen pen)
    {
        foreach (int side in Sides) pen.Cel(Smooth((side * 20, -24), (side * 36, -46), (side * 40, -20), (side * 30, -8)), Hex(0xE8D6A8), 4.6, 3);
        pen.Cel(Smooth((0, -40), (30, -24), (40, 8), (26, 38), (0, 44), (-26, 38), (-40, 8), (-30, -24)), Hex(0x6A4A9A), 5, 9);
        pen.Cel(Blob(0, -6, 17, 17, 1, .01), Cream, 4, 2);
        pen.Fill(Blob(1, -4, 8, 9, 1), Hex(0xC23B2C));
        pen.Fill(Blob(1, -4, 3.5, 6, 1), Ink);
        pen.Fill(Smooth((-20, 20), (0, 18), (20, 20), (0, 34)), Ink);
        // Three teeth hang from the top of the mouth at x -10, 0 and 10, so they must follow its
        // dark fill.
        for (int i = -1; i <= 1; i++) pen.Fill(Cut(0, (i * 10 - 4, 19), (i * 10 + 4, 19), (i * 10, 27)), Cream);
    }

    /// <summary>The eldest of the three brothers, with a cottage roof for a hat.</summary>
    public static void GiantsHead(Pen pen)
    {
        var skin = Hex(0xF0B484);
        // The beard is one large shape behind the head; the face painted over it leaves just the
        // fringe showing.
        pen.Cel(Smooth(Sharp(-36, -14), (-42, 18), (-24, 42), (0, 48), (24, 42), (42, 18), Sharp(36, -14)), Hex(0xC8521E), 5, 7);
        pen.Cel(RoundBox(-29, -22, 58, 38, 14), skin, 3.5, 3);
        pen.Cel(RoundBox(-17, 22, 34, 13, 6), Cream, 3.5, 0);
        foreach (int side in Sides)
        {
            pen.Cel(Blob(side * 14, -3, 8, 8, 1, .01), Cream, 2.6, 0);
            // The pupils sit 2 nearer the nose than the whites, and the brows fall towards the
            // middle, which makes the look stern.
            pen.Dot(side * 12, -2, 3.8, 3.8, Ink);
            pen.Line(5, (side * 25, -14), (side * 5, -7));
        }
        pen.Cel(Blob(0, 10, 10, 8, 1, .01), skin.Mix(Brick, .3), 3, 2);
        // The chimney comes before the roof, which hides its foot at y -30.
        pen.Cel(RoundBox(12, -50, 12, 20, 2), Stone, 4, 2);
        pen.Cel(Cut(0, (-46, -17), (-24, -42), (24, -42), (46, -17)), Hex(0x3F6FA8), 5, 5);
    }

    public static void Hydra(Pen pen)
    {
        // The middle head is last, so it stands in front of the other two.
        foreach (var (x, y, turn) in new[] { (-30, -8, -14), (30, -8, 14), (0, -22, 0) })
        {
            // The neck is drawn in the picture's frame and the face in the head's own, so only the
            // face turns. Necks start close together and spread: the left one runs (-4.5, 46),
            // (-24, 24), (-30, -2) and ends under its head.
            pen.Cel(Strip(20, 15, (x * .15, 46), (x * .8, 24), (x, y + 6)), Hex(0x3F8A5A), 5, 5);
            pen.At(x, y, turn, 1, 1, () =>
            {
                pen.Cel(Smooth((-17, 8), (-14, -12), (0, -19), (14, -12), (17, 8), (8, 16), (-8, 16)), Hex(0x62B070), 5, 5);
                foreach (int side in Sides)
                {
                    pen.Fill(Blob(side * 6.5, -5, 4.4, 5.4), Hex(0xFFF0B0));
                    pen.Dot(side * 5.6, -4, 1.9, 3.4, Ink);
                }
                pen.Stroke(Curve(false, (-8, 7), (0, 10), (8, 7)), 3, Ink);
            });
        }
    }

    public static void Chart(Pen pen)
    {
        pen.Cel(Cut(.6, (-42, -40), (42, -40), (42, 42), (-42, 42)), Paper, 5, 6);
        foreach (var (x, height, colour) in new[] { (-26, 24, Hex(0x3F9BC4)), (-4, 44, Hex(0x4E9A3B)), (18, 62, Hex(0xE2A02E)) })
            pen.Cel(Cut(.3, (x, 34), (x, 34 - height), (x + 15, 34 - height), (x + 15, 34)), colour, 3.6, 3);
    }

    public static void Stall(Pen pen)
    {
        pen.Cel(Cut(.6, (-34, 4), (34, 4), (32, 44), (-32, 44)), Timber, 5, 6);
        // Stripes step by 14.4 at the top and 16.6 at the bottom, so the awning widens from 72 to
        // 83. A stripe's right edge is the next one's left: stripe 0 ends at -21.6 and -24.8,
        // where stripe 1 begins. Changing one step means changing the matching corner too.
        for (int i = 0; i < 5; i++) pen.Cel(Cut(.4, (-36 + i * 14.4, -38), (-21.6 + i * 14.4, -38), (-24.8 + i * 16.6, -2, -5), (-41.4 + i * 16.6, -2)), i % 2 == 0 ? Brick : Cream, 4, 3);
    }
}
