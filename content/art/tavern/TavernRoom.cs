/*
 * Paints the whole tavern in one coordinate space, from back to front, so that later shapes cover
 * earlier ones. Draw fixes that order: wall and floor, then gate, fire and toilet, then posts and
 * side rooms, then people and loose things, and light and shade at the end. The gate is cut out to
 * transparency, so the street, painted in its own space by DrawStreet, can show from behind. The
 * quest giver's table is not part of Draw and has to be painted afterwards by the caller. The
 * parts share only constants and colours, above all the layout positions.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The tavern from left to right, as keys and scroller expect it: gambler, city guard, fire, toilet, bar. Whoever gives quests is put in by the
/// screen, behind the table in the middle.
/// </summary>
static class TavernRoom
{
    /// <summary>Wide screens end at <see cref="Seen"/>; below it there is floor for tall ones.</summary>
    public const int Width = 2276, Height = 1670, Seen = 1328;

    /// <summary>What is painted behind the gate.</summary>
    public static readonly SKSize Street = new(300, 620);

    /// <summary>How far the room goes on at its sides, and above and below.</summary>
    public const int Side = 460, Edge = 100;

    /// <summary>
    /// Floor is the height at which wall and boards meet, with y growing downwards; things on the
    /// wall are measured up from it. The X values are centres. Several painters also use plain
    /// numbers near these centres, so moving one constant does not move everything that belongs to
    /// it.
    /// </summary>
    const double Floor = 880, GateX = 618, FireX = 1026, ToiletX = 1590, TableX = 1236, TableY = 1046, GamblerX = 236, KeeperX = 1960;

    static readonly SKColor Timber = Hex(0x7B4A28), Masonry = Hex(0xA99B90), Plank = Hex(0x8A5632);

    /// <summary>
    /// The posts must follow the gate, because those at 446 and 786 overlap its frame, which spans
    /// 439 to 797. The warm glow and the dark corners come last so that they tint people and
    /// furniture as well as walls.
    /// </summary>
    public static void Draw(Pen pen)
    {
        DrawWall(pen);
        DrawFloor(pen);
        DrawGate(pen);
        DrawFire(pen);
        DrawToilet(pen);
        DrawBeams(pen);
        pen.Around(Width, Height, () => DrawFurther(pen));
        DrawGamblersCorner(pen);
        DrawShelves(pen);
        DrawGambler(pen);
        DrawKeeper(pen);
        DrawCat(pen, 560, 1262);
        DrawRug(pen);
        DrawNearFloor(pen);
        pen.Glow(1146, 900, 900, Hex(0xFF8A33).Fade(.24));
        Vignette(pen);
    }

    static void DrawWall(Pen pen)
    {
        // The plain wall runs on through both side rooms, from -460 to 2736, so DrawFurther needs
        // to add only the woodwork there.
        var wall = RoundBox(-Side, 0, Width + 2 * Side, Floor, 0);
        pen.GradientDown(wall, Hex(0xC98F55), Hex(0xB67C49), Hex(0x8E5C38));
        var dice = new Dice(4);
        // Each blot takes its place, size and shade from the same dice in turn, so one more throw
        // inside the loop would change the blots that follow.
        for (int i = 0; i < 80; i++)
            pen.Fill(Blob(dice.Between(0, Width), dice.Between(60, Floor), dice.Between(30, 120), dice.Between(10, 34), i, .2), (dice.Chance(.5) ? Hex(0xF3CE92) : Hex(0x6E4433)).Fade(.15));
        // The surface turns u and v into room coordinates with v pointing up. For the first patch,
        // v = 0 lies at y 370 and v = 1 at y 250, while u runs from x 460 to 630.
        foreach (var (x, y, seed) in new[] { (460, 250, 3), (1490, 190, 5), (800, 560, 8) }) // where the plaster has given up
            pen.Stones(new Surface((u, v) => new Knot(x + u * 170, y + (1 - v) * 120), seed), Hex(0xB5764E), 4, 4, .62);
        // The panelling is 27 boards over Width + 40, from the floor up to y 630. The rail painted
        // next covers 618 to 644 and so hides the upper ends. DrawFurther relies on this board
        // width and height.
        pen.Planks(new Surface((u, v) => new Knot(-20 + u * (Width + 40), Floor - v * 250), 5), Plank, 27, 4);
        pen.Cel(Polygon(3, 1, (-20, Floor - 262), (Width + 20, Floor - 262), (Width + 20, Floor - 236), (-20, Floor - 236)), Hex(0xA06A3C), 5, 7);
    }

    static void DrawFloor(Pen pen)
    {
        var floor = RoundBox(-Side, Floor, Width + 2 * Side, Height - Floor, 0);
        pen.GradientDown(floor, Hex(0xB5793F), Hex(0x8E5A30), Hex(0x5E3A24));
        pen.Clip(floor, () =>
        {
            for (int i = -18; i <= 18; i++)
            {
                // The lines between the boards spread from the wall towards the viewer, with i = 0
                // upright. They are 92 apart at the wall and 196 apart at Seen. With i from -18 to
                // 18 they start between -526 and 2786, just beyond both ends of the floor.
                double far = 1130 + i * 92;
                // The spread of 104 per board is measured at Seen, so it is stretched to reach
                // Height: 104 * 790 / 448 is about 183, which puts the lines about 275 apart at
                // the bottom.
                double near = far + i * 104 * (Height - Floor) / (Seen - Floor);
                pen.Stroke(Curve(false, (far, Floor), (near, Height)), 4, Ink.Fade(.6));
                pen.Stroke(Curve(false, (far + 5, Floor), (near + 9, Height)), 4, Hex(0xE0A566).Fade(.35));
                for (int joint = 4; joint < 7; joint++)
                {
                    // One t serves for the height and for both ends of the joint, which keeps it
                    // level and lets it touch both lines. The right end uses the far and near
                    // points of the next board, for i + 1.
                    double t = Dice.At(i, joint);
                    double y = double.Lerp(Floor, Height, t);
                    pen.Stroke(Curve(false, (double.Lerp(far, near, t), y), (double.Lerp(far + 92, near + 92 + 104 * (Height - Floor) / (Seen - Floor), t), y)), 3.4, Ink.Fade(.5));
                }
            }
            // The two strips overlap in the upper 12 units, so the shadow is darkest right at the
            // wall, at about .58, and drops to .35 below that.
            pen.Box(-Side, Floor, Width + 2 * Side, 26, Hex(0x1E0F12).Fade(.35));
            pen.Box(-Side, Floor, Width + 2 * Side, 12, Hex(0x1E0F12).Fade(.35));
        });
    }

    static void DrawBeams(Pen pen)
    {
        const double Thick = 42;
        // The posts run from the floor at v = 0 to the ceiling at v = 1. They stand between the
        // gambler, gate, fire, toilet and bar; the one at 1716 ends at 1758, just before the
        // shelves begin at 1760.
        foreach (int x in (ReadOnlySpan<int>)[446, 786, 1420, 1716]) pen.Beam(new Surface((u, v) => new Knot(x + u * Thick, (1 - v) * Floor), x), .5, 0, .5, 1, Thick, Timber);
        // The ceiling beam follows the posts to cover their upper ends. It is 6 units deeper on
        // the left than on the right, and DrawFurther has to match that.
        pen.Cel(Polygon(9, 1.5, (-20, -10), (Width + 20, -10), (Width + 20, 66), (-20, 72)), Hex(0x6B4024), 6, 13);
        for (int i = 0; i < 9; i++) pen.Fill(Brush(4, (20 + i * 250, 20 + i % 3 * 14), (130 + i * 250, 18 + i % 3 * 14), (220 + i * 250, 22 + i % 3 * 14)), Ink.Fade(.4));
    }

    /// <summary>More of the same room, where nobody sits and nothing is to be had.</summary>
    static void DrawFurther(Pen pen)
    {
        // The width of one board of the room's panelling, about 85.8, so that the boards at the
        // sides look the same.
        const double Board = (Width + 40) / 27.0;
        // This starts one unit inside the room, so that no gap can show where the two floors meet.
        pen.Box(-Side, Height - 1, Width + 2 * Side, Edge + 1, Hex(0x5E3A24));
        for (int i = -18; i <= 18; i++)
        {
            // This repeats the near point from DrawFloor and goes on at the same slope, so each
            // line runs through without a kink. For i = 1 it goes from about 1405 at Height to
            // about 1429 at Height + Edge. A change to the boards has to be made in both methods.
            double near = 1130 + i * 92 + i * 104 * (Height - Floor) / (Seen - Floor);
            pen.Stroke(Curve(false, (near, Height), (near + i * 104 * Edge / (Seen - Floor), Height + Edge)), 4, Ink.Fade(.6));
        }
        // The strip ends at -8 while the ceiling beam begins at -10, so the two overlap by 2
        // units.
        pen.Box(-Side, -Edge, Width + 2 * Side, Edge - 8, Hex(0x4A2A1C));
        for (double x = -Side; x < Width + Side; x += 150) pen.Box(x, -Edge, 5, Edge - 8, Ink.Fade(.5));
        foreach (bool atLeft in (bool[])[true, false])
        {
            // Six boards are about 515 wide. On the left they begin at about -535 and end at -20,
            // where the room's panelling starts; on the right they begin at 2296, where it stops,
            // and run past the outer edge at 2736.
            double left = atLeft ? -20 - 6 * Board : Width + 20;
            // Rail and beam reach 20 units into the room and 30 beyond the outer edge, so neither
            // end is seen as a loose end.
            double from = atLeft ? -Side - 30 : Width - 20;
            double to = atLeft ? 20 : Width + Side + 30;
            pen.Planks(new Surface((u, v) => new Knot(left + u * 6 * Board, Floor - v * 250), atLeft ? 9 : 12), Plank, 6, 4);
            pen.CelFurther(RoundBox(from, Floor - 262, to - from, 26, 0), atLeft, Hex(0xA06A3C), 5, 7);
            foreach (int x in atLeft ? (int[])[-96, -424] : [Width + 60, Width + 400])
                pen.Beam(new Surface((u, v) => new Knot(x + u * 42, (1 - v) * Floor), x), .5, 0, .5, 1, 42, Timber);
            // Heights of 82 and 76 bring the lower edge to 72 on the left and 66 on the right, the
            // same as the ends of the room's own ceiling beam.
            pen.CelFurther(RoundBox(from, -10, to - from, atLeft ? 82 : 76, 0), atLeft, Hex(0x6B4024), 6, 13);
        }
        DrawCloaks(pen, -350);
        pen.At(-246, 1010, () => DrawBench(pen));
        // Two kegs lie side by side, 126 apart, and the third rests in the dip between them, so it
        // is painted after them.
        foreach (var (x, y) in new[] { (2496, 830), (2622, 830), (2560, 716) }) pen.Keg(x, y, 62, x);
        pen.Barrel(2420, 1010, 2, 3);
        pen.Crate(2640, 1030, 2.2, 4);
    }

    /// <summary>Where guests leave what is wet.</summary>
    static void DrawCloaks(Pen pen, double left)
    {
        pen.Cel(RoundBox(left, 300, 230, 26, 6), Timber, 5, 6);
        foreach (var (x, length, colour) in new[] { (44, 290, 0x4A6A5Au), (170, 240, 0x7A5A3Au) })
        {
            pen.At(left + x, 322, () =>
            {
                pen.Cel(Smooth(Sharp(-12, 0), Sharp(12, 0), (44, 78), Sharp(52, length), (0, length + 14), Sharp(-52, length), (-44, 78)), Hex(colour), 5, 12);
                for (int fold = -1; fold <= 1; fold++) pen.Line(4, (fold * 10, 48), (fold * 24, length - 16));
            });
        }
        // There are three pegs but cloaks only at 44 and 170, so the middle one stays free.
        foreach (int x in (int[])[44, 107, 170]) pen.Dot(left + x, 314, 7, 7, Gold);
    }

    static void DrawBench(Pen pen)
    {
        pen.GroundShadow(0, 6, 190, 30, .55);
        // The legs start at -80, a little inside the seat, which spans -104 to -76 and is painted
        // next to cover the joint. The origin is on the ground below the middle of the bench.
        foreach (int side in Sides) pen.Cel(Polygon(side + 3, 1, (side * 110 - 14, -80), (side * 110 + 14, -80), (side * 122 + 14, 6), (side * 122 - 14, 6)), Timber, 5, 6);
        pen.Cel(Polygon(6, 1.2, (-160, -104), (160, -104), (166, -76), (-166, -76)), Hex(0xB97F48), 5.5, 7);
    }

    /// <summary>A round-headed opening.</summary>
    static Shape Arch(double x, double width, double height, double margin = 0)
    {
        // The margin widens the arch to both sides and upwards, for a frame around the same
        // opening. For the gate, the opening spans 473 to 763 with its top at 280; with a margin
        // of 34 the frame spans 439 to 797 with its top at 246.
        double left = x - width / 2 - margin;
        double right = x + width / 2 + margin;
        // A frame stands 6 units deeper than its opening, in front of the edge of the floor.
        double foot = Floor + (margin > 0 ? 6 : 0);
        // The shoulder, where the side turns into the curve, depends on width and height but not
        // on the margin, so frame and opening bend at the same level.
        double shoulder = Floor - height + width * .42;
        return Polygon((int)x, 1, (left, foot), (left, shoulder, -width * .07), (x, Floor - height - margin, -width * .07, width * .12), (right, shoulder), (right, foot));
    }

    /// <summary>What can be seen through the gate, at any time of day and year.</summary>
    public static void DrawStreet(Pen pen)
    {
        // The street starts at 0, 0 in a picture of its own. At 300 by 620 it is 10 wider and 20
        // higher than the gate's opening, which leaves a little to spare at the edges.
        pen.Heaven(Street.Width, Street.Height, 520);
        pen.Cloud(190, 190, 130, 4);
        pen.Hill(Ridge(Street.Width, 430, 20, 4, 160, Street.Height), Hex(0x86B255), .25);
        pen.Tree(44, 530, .62, 3);
    }

    /// <summary>The door to the street, filled by three guards. Behind it the street shows through.</summary>
    static void DrawGate(Pen pen)
    {
        var frame = Arch(GateX, 290, 600, 34);
        var opening = Arch(GateX, 290, 600);
        // The frame is painted as a full arch, stones included, and the opening is taken out of it
        // afterwards.
        pen.Cel(frame, Masonry, 6, 10);
        pen.Clip(frame, () => pen.Stones(new Surface((u, v) => new Knot(GateX - 180 + u * 360, Floor - v * 620), 8), Hex(0x9C9088), 13, 7, all: true));
        // Clear wipes the pixels to transparent whatever the colour given, so wall, panelling and
        // stones vanish here. Wall or frame painted after this would close the gate again; the
        // guards and the outline come after it for that reason.
        pen.Fill(opening, SKColors.White, SKBlendMode.Clear);
        pen.Clip(opening, () => DrawGuards(pen));
        pen.Stroke(opening, 6, Ink);
        pen.At(GateX - 214, 330, () =>
        {
            pen.Stroke(Curve(false, (-40, 0), (40, 0)), 10, Ink);
            pen.Cel(Polygon(4, 1, (-32, 2), (32, 2), (32, 120), (0, 146), (-32, 120)), Hex(0x3F6FA8), 5, 6);
            pen.Thing(Things.Shield, 0, 60, 58);
        });
    }

    static void DrawGuards(Pen pen)
    {
        // The guards stand at heights 700, 862 and 1024, each 24 further left than the one before,
        // and each is painted over the one above. The caller's clip cuts off what hangs below the
        // opening's foot at 880.
        for (int i = 0; i < 3; i++) TavernFolk.Guard(i + 1).DrawBody(pen, GateX + 96 - i * 24, Floor - 180 + i * 162, .62);
    }

    static void DrawFire(Pen pen)
    {
        // The chimney narrows as it rises: 830 to 1222 at the floor, 875 to 1177 at the top. The
        // term with .5 - u pulls both sides in by 45 and leaves the middle where it is.
        var chimney = new Surface((u, v) => new Knot(FireX - 196 + u * 392 + (.5 - u) * 90 * v, Floor - v * 800), 8);
        pen.Wall(chimney, Masonry, 6, 3);
        pen.Stones(chimney, Hex(0x9C9088), 16, 8, all: true);
        var hearth = Arch(FireX, 250, 230);
        pen.Cel(Arch(FireX, 250, 230, 30), Hex(0xC7BAA6), 5, 8);
        pen.Fill(hearth, Hex(0x1E100E));
        pen.Clip(hearth, () =>
        {
            pen.Glow(FireX, Floor - 10, 260, Hex(0xFF6A1E).Fade(.95));
            pen.Glow(FireX, Floor - 10, 130, Hex(0xFFC04A).Fade(.8));
        });
        // The sine makes a rounded blaze: the sizes are 1.5 at the left, 2.2 in the middle and
        // about 1.5 again at the right. The outline of the hearth follows so that it stays dark
        // over the flames and the glow.
        for (int i = 0; i < 5; i++) pen.Flame(FireX - 70 + i * 35, Floor - 12, 1.5 + .7 * Math.Sin(i * .78));
        pen.Stroke(hearth, 5, Ink);
        // The mantel's upper edge at Floor - 330 is also the height given to both candles, so they
        // have to be moved together.
        pen.Cel(Polygon(3, 1, (FireX - 236, Floor - 330), (FireX + 236, Floor - 330), (FireX + 230, Floor - 290), (FireX - 230, Floor - 290)), Timber, 6, 9);
        pen.Candle(FireX - 176, Floor - 330, 1.2);
        pen.Candle(FireX + 176, Floor - 330, 1.2);
        DrawTrophy(pen, FireX, Floor - 486);
    }

    /// <summary>The catch of a lifetime, with its size.</summary>
    static void DrawTrophy(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        pen.Cel(RoundBox(-96, -78, 192, 158, 16), Plank, 5, 8);
        pen.Cel(Smooth((-62, 0), (-30, -32), (18, -32), (44, -8), Sharp(76, -30), (66, 0), Sharp(76, 30), (44, 8), (18, 30), (-30, 30)), Hex(0x4FA3B8), 4.6, 8);
        pen.Cel(Smooth((-6, -30), (10, -54), (28, -30)), Hex(0x3F8398), 4, 4);
        pen.Cel(Blob(-34, -8, 11, 12), Cream, 4, 2);
        pen.Dot(-36, -7, 4.4, 5.4, Ink);
        pen.Stroke(Curve(false, (-60, 8), (-44, 14), (-34, 10)), 4, Ink);
        // The plate is wider than its text and hangs over the lower edge of the board, which ends
        // at 80, so it comes after board and fish.
        pen.Cel(RoundBox(-56, 54, 112, 38, 7), Gold, 4, 4);
        pen.Text("6 cm", 0, 83, 27, Hex(0x3A2415));
    });

    static readonly SKColor Cream = Hex(0xFFF3D8);

    /// <summary>A door of which one thinks with respect; its heart lets the light out.</summary>
    static void DrawToilet(Pen pen)
    {
        const double HeartY = Floor - 350;
        // This glow lies behind the door, so it is seen only around the frame.
        pen.Glow(ToiletX, Floor - 240, 420, Hex(0xFFE27A).Fade(.55));
        pen.Cel(Arch(ToiletX, 196, 470, 26), Hex(0xC9A24A), 6, 8);
        var door = Arch(ToiletX, 196, 470);
        pen.GradientDown(door, Hex(0x6FA8A0), Hex(0x3F7F79), Hex(0x2C5C5E));
        pen.Clip(door, () =>
        {
            // The lines start at 300, well above the door's top at 410, and the clip trims them to
            // the arch.
            for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (ToiletX + i * 50, 300), (ToiletX + i * 50, Floor)), 4, Ink.Fade(.5));
        });
        pen.Stroke(door, 5, Ink);
        var heart = Smooth(Sharp(ToiletX, HeartY + 36), (ToiletX - 34, HeartY), (ToiletX - 26, HeartY - 32), Sharp(ToiletX, HeartY - 18), (ToiletX + 26, HeartY - 32), (ToiletX + 34, HeartY));
        pen.Glow(ToiletX, HeartY, 190, Hex(0xFFF0A0).Fade(.95));
        pen.Ink(heart, 4);
        pen.Fill(heart, Hex(0xFFFBE0));
        // Each shaft is .14 wide with .28 left dark before the next. The first covers -2.9 to
        // -2.76 and the seventh -.38 to -.24.
        for (int i = 0; i < 7; i++) pen.Shaft(ToiletX, HeartY, -2.9 + i * .42, -2.76 + i * .42, 330, Hex(0xFFF0A8), .30, 12);
        pen.Cel(Blob(ToiletX + 66, Floor - 210, 11, 11, 1, .01), Gold, 4, 3);
        foreach (double y in (ReadOnlySpan<double>)[Floor - 400, Floor - 90]) pen.Cel(RoundBox(ToiletX - 96, y, 70, 15, 5), Hex(0xC9A24A), 4, 3);
        pen.Glow(ToiletX, Floor + 16, 200, Hex(0xFFE9A0).Fade(.5), .22);
    }

    static void DrawShelves(Pen pen) => pen.At(1760, 120, () =>
    {
        const int Bottles = 8;
        pen.Cel(Polygon(6, 1, (0, 0), (500, 0), (500, 540), (0, 540)), Hex(0x6B4024), 6, 10);
        var inside = RoundBox(18, 18, 464, 510, 4);
        pen.GradientDown(inside, Hex(0x4A2A1A), Hex(0x2E1912));
        pen.Band(inside, -10, -14, Hex(0x150A08).Fade(.6));
        for (int shelf = 0; shelf < 3; shelf++)
        {
            double y = 156 + shelf * 134;
            for (int i = 0; i < Bottles; i++)
            {
                // Bottles are counted from 1 to 24 across the shelves. The test below leaves out
                // multiples of 11, which makes two gaps: the third place on the middle shelf and
                // the sixth on the lowest.
                int number = shelf * Bottles + i + 1;
                if (number * 7 % 11 != 0) pen.Bottle(52 + i * 57, y, 1.18 + .16 * Dice.SwingAt(number, 2), number * 5 + i * 3);
            }
            // The board follows its bottles so that its front edge covers whatever reaches below
            // y.
            pen.Cel(Polygon((int)y, 1, (14, y), (486, y), (486, y + 17), (14, y + 17)), Hex(0x9A6236), 4.6, 5);
        }
        pen.Glow(240, 180, 380, Hex(0xFFC46A).Fade(.26));
    });

    public static void DrawKeeper(Pen pen)
    {
        // The counter goes between body and arms: it hides her lower half, and her arms then rest
        // on top of it. Both calls need the same place and scale, or the arms would come away from
        // the shoulders.
        TavernFolk.Oddny.DrawBody(pen, KeeperX, 840, 1.06);
        pen.At(1660, 866, () => DrawCounter(pen, 640));
        TavernFolk.Oddny.DrawArms(pen, KeeperX, 840, 1.06);
        pen.Thing(Things.Mug, KeeperX, 812, 140);
        pen.Keg(2190, 790, 74, 3);
        pen.Thing(Things.Mug, 1716, 808, 92);
        pen.Thing(Things.Mug, 1796, 812, 84, 6);
        pen.Candle(2086, 848, 1.25, 170);
    }

    static void DrawCounter(Pen pen, double width)
    {
        pen.GroundShadow(width * .5, 284, width * .6, 40, .6);
        pen.Planks(new Surface((u, v) => new Knot(u * width, 20 + (1 - v) * 250), 14), Plank, 9, 5.5);
        for (int i = 0; i < 3; i++)
        {
            // Three equal panels with gaps of 24: at a width of 640 they start at 26, about 229
            // and about 433, each about 179 wide, and the last ends at 612.
            double left = 26 + i * (width - 30) / 3, panel = (width - 30) / 3 - 24;
            pen.Cel(RoundBox(left, 64, panel, 170, 10), Hex(0xA06A3C), 4.6, 7);
            pen.Cel(RoundBox(left + 18, 82, panel - 36, 134, 8), Hex(0x7F4F2C), 3.6, 6);
        }
        pen.Cel(Polygon(4, 1.4, (-30, -20, 0, 9), (width + 26, -20, 0, 9), (width + 30, 24, 0, 12), (-34, 24, 0, 12)), Hex(0xB97F48), 6, 11);
        for (int i = 0; i < 6; i++) pen.Fill(Brush(4, (i * width / 6, -4 + i % 2 * 10), (i * width / 6 + 60, -6 + i % 2 * 10), (i * width / 6 + 130, -3 + i % 2 * 10)), Ink.Fade(.28));
    }

    static void DrawGamblersCorner(Pen pen)
    {
        pen.Cel(Polygon(4, 2, (40, 72), (430, 72), (420, Floor - 8), (60, Floor - 8)), Hex(0x7A2A34), 6, 16);
        // Light and dark folds take turns, and the odd ones swing 14 to the right halfway down.
        // Their upper ends at 90 disappear under the pelmet, which is painted next and reaches
        // down to 112.
        for (int i = 0; i < 9; i++) pen.Fill(Brush(16, (70 + i * 44, 90), (64 + i * 44 + i % 2 * 14, 480), (72 + i * 44, Floor - 20)), (i % 2 == 0 ? Hex(0xA8434A) : Hex(0x4A1420)).Fade(.55));
        pen.Cel(Polygon(4, 1, (24, 60), (446, 60), (446, 112), (24, 112)), Hex(0x8E3440), 5, 8);
        for (int i = 0; i < 10; i++) pen.Cel(Blob(46 + i * 42, 116, 18, 16, i, .03), Gold, 4, 4);
        // Cord and glow follow GamblerX, but the lampshade has fixed points around 236, so both
        // must change if he moves. The shade is painted over the end of the cord.
        pen.Stroke(Curve(false, (GamblerX, 66), (GamblerX, 180)), 5, Ink);
        pen.Cel(Smooth((176, 240), (200, 188), (236, 178), (272, 188), (296, 240), (236, 250)), Brick, 5, 7);
        pen.Glow(GamblerX, 260, 260, Hex(0xFFB347).Fade(.5));
    }

    public static void DrawGambler(Pen pen)
    {
        // The table comes between body and arms, as the counter does for the barkeeper, but here
        // the arms are set 8 units higher than the body.
        TavernFolk.Ferro.DrawBody(pen, GamblerX, 910, .98);
        pen.GroundShadow(240, 1130, 250, 44, .6);
        pen.Cel(Polygon(2, 1.4, (206, 960), (274, 960), (286, 1080), (330, 1122), (150, 1122), (194, 1080)), Timber, 6, 12);
        // The rim has nearly the shape of the cloth and lies 18 lower, so the strip left uncovered
        // looks like the table's thickness.
        var rim = Blob(240, 944, 216, 56, 1, .006, 16);
        pen.Ink(rim, 6);
        pen.Fill(rim, Timber);
        var cloth = Blob(240, 926, 216, 55, 1, .006, 16);
        pen.Ink(cloth, 3);
        pen.GradientDown(cloth, Hex(0x3F8A5A), Hex(0x2F6F4A), Hex(0x1F4A38));
        pen.Stroke(Blob(240, 926, 196, 47, 1, .006, 16), 4, Gold.Fade(.7));
        TavernFolk.Ferro.DrawArms(pen, GamblerX, 902, .98);
        // The middle cup stands lowest, nearest to the viewer, which sets the three in a shallow
        // arc. Each is drawn with its foot at the origin.
        foreach (var (x, y) in new[] { (138, 958), (240, 972), (342, 956) })
        {
            pen.Sized(x, y, 1.05, () =>
            {
                pen.GroundShadow(4, 2, 44, 10, .5);
                pen.Cel(Polygon(3, .6, (-28, -62, 0, 10), (28, -62, 0, 10), (38, 0, 0, 8), (-38, 0, 0, 8)), Hex(0xC8844A), 5, 8);
                // The band follows the slant of the cup, whose half width grows from 28 at the top
                // to 38 at the foot: about 33 at -30 and 35 at -18.
                pen.Fill(Polygon(3, .4, (-33, -30), (33, -30), (35, -18), (-35, -18)), Gold);
            });
        }
    }

    static void DrawRug(Pen pen)
    {
        // The rug reaches down to 1320, just inside Seen, so wide screens show it whole. It shares
        // TableX with the table, whose default place puts its foot at 1282, on the rug.
        var rug = Blob(TableX, 1236, 440, 84, 3, .01, 14);
        pen.Ink(rug, 4.5);
        pen.Fill(rug, Hex(0x9C3B30));
        pen.Stroke(Blob(TableX, 1234, 400, 70, 3, .01, 14), 7, Gold);
        pen.Stroke(Blob(TableX, 1233, 310, 48, 3, .01, 14), 5, Hex(0xD97B4A));
    }

    /// <summary>The round table with map, mug and candle; it stands before the quest giver.</summary>
    public static void DrawTable(Pen pen, double x = TableX, double y = TableY) => pen.At(x, y, () =>
    {
        pen.GroundShadow(20, 236, 340, 60, .6);
        pen.Cel(Polygon(2, 1.4, (-46, 20), (46, 20), (60, 200), (110, 236), (-110, 236), (-60, 200)), Timber, 6, 14);
        // The origin is the middle of the table top; the rim lies 22 below it and shows as the
        // edge.
        var rim = Blob(0, 22, 316, 84, 1, .006, 16);
        pen.Ink(rim, 6);
        pen.Fill(rim, Timber);
        var top = Blob(0, 0, 316, 82, 1, .006, 16);
        pen.Ink(top, 3);
        pen.Gradient(top, new SKPoint(-260, -60), new SKPoint(260, 70), Hex(0xE2AC6C), Hex(0xBE8148), Hex(0x8E5A30));
        pen.Clip(top, () =>
        {
            // The grain runs past both sides and is cut to the round top by the clip. The lines
            // start 18 apart and each falls by 2.
            for (int i = -4; i <= 4; i++) pen.Stroke(Curve(false, (-330, i * 18), (330, i * 18 + 2)), 3, Ink.Fade(.38));
            pen.Glow(-90, -20, 210, Hex(0xFFE0A0).Fade(.28), .34);
        });
        pen.At(-6, -14, () =>
        {
            pen.Cel(Polygon(4, 2, (-130, -4), (110, -10), (166, 48), (-178, 56)), Hex(0xF0E1BB), 4.6, 6);
            pen.Stroke(Curve(false, (-120, 38), (-60, 12), (10, 34), (90, 14)), 5, Brick);
            pen.Thing(Things.Cross, 98, 14, 26);
            pen.Thing(Things.Skull, -92, 20, 34);
        });
        pen.Thing(Things.Mug, -226, -34, 104);
        pen.Candle(226, 4, 1.5, 210);
    });

    static void DrawCat(Pen pen, double x, double y) => pen.Sized(x, y, 1.2, () =>
    {
        var fur = Hex(0xE08A3A);
        var head = Hex(0xE8964A);
        pen.GroundShadow(10, 6, 110, 24, .55);
        // Stool legs, seat, body and head are stacked in this order. The tail comes at the end
        // because it hangs down across the edge of the seat.
        foreach (int side in Sides) pen.Cel(Polygon(side + 3, 1, (side * 40 - 8, -70), (side * 40 + 8, -70), (side * 56 + 9, 6), (side * 56 - 9, 6)), Timber, 5, 5);
        pen.Cel(Blob(0, -76, 74, 20, 2, .01), Hex(0xB97F48), 5.5, 6);
        pen.Cel(Smooth((-54, -84), (-50, -118), (-10, -134), (40, -122), (62, -92), (30, -78), (-30, -76)), fur, 5.2, 9);
        pen.Cel(Smooth((-70, -96), (-66, -122), (-72, -146), (-50, -132), (-32, -132), (-14, -146), (-16, -112), (-34, -92)), head, 5.2, 6);
        foreach (int eye in (ReadOnlySpan<int>)[-54, -30]) pen.Stroke(Curve(false, (eye - 6, -112), (eye, -108), (eye + 6, -112)), 3.4, Ink);
        pen.Fill(Polygon(1, 0, (-47, -105), (-39, -105), (-43, -100)), Brick);
        for (int i = 0; i < 3; i++) pen.Fill(Brush(6, (i * 18, -130 + i * 3), (4 + i * 18, -116), (2 + i * 18, -104)), Hex(0xA9521E));
        pen.Cel(Strip(20, 12, (52, -92), (84, -78), (88, -52), (70, -40)), fur, 5, 4);
    });

    /// <summary>What only tall screens see, near the viewer.</summary>
    static void DrawNearFloor(Pen pen)
    {
        // These places lie below Seen. What stands on something is painted after it: the pumpkin
        // on this crate, the mug on the barrel at 330 and the keg on the crate at 2120. Move such
        // pairs together.
        pen.Crate(150, 1600, 2.5, 3);
        pen.Pumpkin(128, 1492, 1.7);
        pen.Barrel(330, 1640, 2.7, 4);
        pen.Thing(Things.Mug, 330, 1436, 96);
        pen.Barrel(770, 1560, 2.2, 2);
        pen.Crate(880, 1620, 2.3, 5);
        DrawDog(pen, 1260, 1578);
        pen.Barrel(1650, 1640, 2.7, 7);
        DrawLute(pen, 1548, 1636);
        pen.Crate(2120, 1640, 2.8, 8);
        pen.Keg(2120, 1440, 92, 2);
    }

    /// <summary>He has had the stew.</summary>
    static void DrawDog(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        var fur = Hex(0xB9814E);
        var dark = Hex(0x7A4A30);
        var pale = Hex(0xF0D8AC);
        pen.GroundShadow(-20, 6, 300, 44, .6);
        // The tail goes behind the body. The forepaws come after the body and the head after them,
        // so that the chin lies on the paws.
        pen.Cel(Strip(30, 14, (150, -34), (214, -30), (236, -78), (206, -104)), fur, 5.5, 6);
        var body = Smooth((-130, 0), (-140, -70), (-70, -126), (40, -128), (140, -92), (184, -30), (150, 4), (0, 8));
        pen.Cel(body, fur, 6.5, 18);
        pen.Clip(body, () => pen.Fill(Blob(40, -112, 82, 48, 3, .12), dark.Fade(.75)));
        pen.Cel(Smooth((56, 2), (50, -50), (98, -78), (150, -56), (170, -12), (150, 6)), fur.Light(.3), 5.5, 10);
        pen.Cel(Strip(34, 30, (40, 2), (0, 8), (-26, 4)), fur, 5.5, 6);
        pen.Cel(Strip(38, 34, (-100, -10), (-190, 4), (-262, 4)), fur.Light(.2), 5.5, 7);
        var head = Smooth((-96, -60), (-106, -124), (-160, -146), (-214, -120), (-238, -84), (-296, -70), (-310, -34), (-280, -10), (-190, -4), (-120, -16));
        pen.Cel(head, fur, 6.5, 14);
        pen.Clip(head, () => pen.Fill(Smooth((-240, -60), (-320, -84), (-330, 0), (-200, 8), (-190, -24)), pale));
        // The pale muzzle is painted up to the very edge of the head and covers the inner part of
        // its outline, so the outline is drawn again.
        pen.Stroke(head, 3, Ink);
        pen.Cel(Smooth((-150, -136), (-112, -140), (-78, -96), (-84, -30), (-118, -20), (-140, -66)), dark, 5.5, 8);
        pen.Cel(Blob(-304, -64, 19, 15, 2, .04), Ink, 4, 0);
        pen.Dot(-309, -69, 5, 3.4, SKColors.White.Fade(.8));
        pen.Line(6, (-214, -92), (-200, -82), (-182, -90));
        pen.Line(5, (-300, -44), (-270, -28), (-228, -36));
        pen.Cel(Smooth((-262, -26), (-236, -28), (-232, 6), (-250, 16), (-266, 0)), Hex(0xE8808A), 4.4, 4);
    });

    static void DrawLute(Pen pen, double x, double y) => pen.At(x, y, 16, 1.15, 1.15, () =>
    {
        pen.GroundShadow(0, 0, 90, 18, .5);
        // The neck reaches down to -150, inside the body that begins at -178 and is painted over
        // it, so the joint is hidden.
        pen.Cel(Strip(24, 19, (0, -150), (0, -240), (0, -318)), DarkWood, 5, 5);
        pen.Cel(Polygon(2, .6, (-13, -316), (13, -316), (34, -374), (8, -382)), Timber, 5, 5);
        foreach (int side in Sides) pen.Cel(Blob(12 + side * 20, -350, 7, 7), Parchment, 3.6, 2);
        pen.Cel(Smooth((0, -178), (44, -140), (74, -74), (58, -14), (0, 2), (-58, -14), (-74, -74), (-44, -140)), Hex(0xD9963F), 6, 14);
        pen.Cel(Blob(0, -88, 24, 24, 1, .01), Ink, 3, 0);
        pen.Stroke(Oval(0, -88, 31, 31), 5, Gold);
        pen.Cel(RoundBox(-30, -38, 60, 12, 4), DarkWood, 3.6, 2);
        // The strings run from the bridge to the top of the neck and draw together on the way,
        // from 9 apart to 5.
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (i * 9, -32), (i * 5, -314)), 2.4, Cream);
    });

    /// <summary>Dark corners.</summary>
    static void Vignette(Pen pen)
    {
        // The centre is at 1138, 720. Darkness rises to .08 at a distance of 825 and to .52 at
        // 1500; Clamp keeps that last value beyond, as at the outer side edges, which are 1598
        // away.
        using var shader = SKShader.CreateRadialGradient(new SKPoint(Width / 2f, 720), 1500,
            [Hex(0x1A0A1E).Fade(0), Hex(0x1A0A1E).Fade(.08), Hex(0x1A0A1E).Fade(.52)], [0, .55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        // The rectangle includes the side rooms and the strips above and below, so no border shows
        // where the room proper ends.
        pen.Canvas.DrawRect(-Side, -Edge, Width + 2 * Side, Height + 2 * Edge, paint);
    }
}
