/*
 * Lists the drawings of a cuckoo clock by name, each with its frame size and an action that paints
 * it on a pen. Clock, hatch and cuckoo share Frame and the middle line at 360, and clock and hatch
 * share Doorway, so they fit when laid over each other. A gear has a square frame of its own,
 * sized from its teeth. GearOutline serves both the listed gears and the dim ones painted inside
 * the clock.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// What moves in the clockmaker's room: "clockwork/clock", and in the same frame "clockwork/hatch" and "clockwork/cuckoo/rests", talks, squints,
/// suffers; the gears "clockwork/gear/1" to 3, which turn about their middle.
/// </summary>
[Draws("clockwork")]
sealed class Clockwork : ListedPainter
{
    const double Middle = 360, Perch = 706, CuckooSize = 1.06, ToothLength = 84;

    static readonly SKSizeI Frame = new(720, 1160);
    static readonly SKColor Oak = Hex(0xB07A44), Carving = Wood, Shutter = Hex(0x2F8A84), Gloom = Hex(0x160A1E), Enamel = Hex(0xFBF0D4);
    static readonly (int Teeth, uint Metal)[] Gears = [(16, 0xE0A83C), (11, 0xA9B6C8), (8, 0xD07A44)];

    public Clockwork()
    {
        Add("clock", Frame, pen => pen.At(Middle, 0, () => DrawClock(pen)));
        Add("hatch", Frame, pen => pen.At(Middle, 0, () => DrawHatch(pen)));
        // The name comes from the enum member, so renaming a Temper renames its drawing.
        foreach (var temper in Enum.GetValues<Cuckoo.Temper>()) Add($"cuckoo/{temper}", Frame, pen => DrawCuckoo(pen, temper));
        foreach (var (index, (teeth, metal)) in Gears.Index())
        {
            // Sixteen teeth give a radius of 229.9, so the side is 459 + 24 = 483. The 24 leaves
            // about 12 on each side for the outline, and halving by 2.0 keeps the centre exact
            // when the side is odd.
            int side = (int)(Radius(teeth) * 2) + 24;
            Add($"gear/{index + 1}", new(side, side), pen => pen.At(side / 2.0, side / 2.0, () => DrawGear(pen, teeth, Hex(metal))));
        }
    }

    /// <summary>All gears have teeth of one size, so any two fit together.</summary>
    static double Radius(int teeth) => teeth * ToothLength / Math.Tau + 16;

    public static Shape GearOutline(int teeth)
    {
        double radius = Radius(teeth);
        var corners = new Corner[teeth * 4];
        for (int i = 0; i < corners.Length; i++)
        {
            // Four corners make one tooth, at steps .25, 1, 2 and 2.75: it is 2.5 steps wide at
            // its foot and 1 at its tip, and 1.5 steps stay open before the next. With 16 teeth a
            // step is 5.6 degrees.
            double angle = (i + (i % 4 == 0 ? .25 : i % 4 == 3 ? -.25 : 0)) * Math.Tau / corners.Length;
            // Radius adds 16 to the circle on which a tooth takes its 84, so a tooth stands 16
            // outside that circle and its foot lies 18 inside. Two gears set with these circles
            // touching keep 2 of clearance.
            double reach = i % 4 is 1 or 2 ? radius : radius - 34;
            corners[i] = (Math.Cos(angle) * reach, Math.Sin(angle) * reach);
        }
        var gear = Polygon(teeth, .6, corners);
        // Five holes, 72 degrees apart, are cut out of the shape itself, so what lies behind the
        // gear shows through.
        for (int hole = 0; hole < 5; hole++) gear -= Oval((radius - 30) * .56, 0, (radius - 30) * .23, (radius - 30) * .23).Moved(0, 0, hole * 72);
        return gear;
    }

    static void DrawGear(Pen pen, int teeth, SKColor metal)
    {
        double radius = Radius(teeth);
        pen.Cel(GearOutline(teeth), metal, 5, 7);
        pen.Stroke(Oval(0, 0, radius - 48, radius - 48), 4, metal.Shade(1.2).Fade(.6));
        pen.Cel(Oval(0, 0, radius * .17, radius * .17), metal.Light(.8), 4.5, 6);
        pen.Line(7, (-radius * .09, 0), (radius * .09, 0));
    }

    static void DrawCuckoo(Pen pen, Cuckoo.Temper temper)
    {
        // Each temper gets a new Figure and the same word for its dice, so temper is the only
        // input that differs. Draw has to fill the figure before the pen paints it.
        var figure = new Figure(new Dice("cuckoo"));
        new Cuckoo(figure, temper).Draw();
        pen.Figure(figure, Middle, Perch, CuckooSize);
    }

    /// <summary>
    /// Lodging and blind both take this outline, so a change here moves them together. Its sill at
    /// 700 lies just above the ledge at 704.
    /// </summary>
    static Shape Doorway => Smooth(Sharp(-160, 700), (-164, 380), (-116, 268), (0, 222), (116, 268), (164, 380), Sharp(160, 700));

    static void DrawClock(Pen pen)
    {
        var house = Polygon(3, 2, (-262, 290), (0, 80), (262, 290), (238, 940), (110, 990, 10), (-110, 990), (-238, 940));
        pen.Blur(house.Moved(26, 30), Gloom.Fade(.6), 12);
        // The weights go before the house, whose lower edge hides the upper links of their chains.
        DrawWeights(pen);
        pen.Cel(house, Oak, 7, 20);
        pen.Clip(house, () =>
        {
            for (int plank = -3; plank <= 3; plank++) pen.Line(Carving.Fade(.45), 4, (plank * 72, 60), (plank * 70, 500), (plank * 66, 1000));
            pen.Stroke(Curve(false, (-300, 350), Sharp(0, 120), (300, 350)), 70, Gloom.Fade(.3));
        });
        DrawLodging(pen);
        DrawRoof(pen);
        foreach (int side in Sides) DrawLeaves(pen, side);
        DrawDial(pen, 0, 866);
        pen.Cel(RoundBox(-256, 704, 512, 36, 12), Carving.Light(.5), 6, 8);
    }

    /// <summary>Behind the open shutters he has made himself at home.</summary>
    static void DrawLodging(Pen pen)
    {
        pen.Cord(Doorway.Path, 34, 22, Carving);
        pen.GradientDown(Doorway, Hex(0x5A2A1E), Hex(0xC87A34), Hex(0xF6C060));
        pen.Clip(Doorway, () =>
        {
            pen.Fill(GearOutline(11).Moved(-110, 330), Carving.Fade(.5));
            pen.Fill(GearOutline(8).Moved(130, 560), Carving.Fade(.4));
        });
        pen.Band(Doorway, 14, 20, Gloom.Fade(.4));
        foreach (int side in Sides)
        {
            pen.Cel(Smooth(Sharp(side * 172, 690), Sharp(side * 176, 370), (side * 226, 300), Sharp(side * 292, 276), Sharp(side * 286, 722)), Shutter, 6, 12);
            pen.At(side * 236, 420, 0, 1.6, 1.9, () => pen.Fill(Smooth(Sharp(0, -4), (8, -11), (12, -2), Sharp(0, 12), (-12, -2), (-8, -11)), Gloom));
            foreach (int y in (ReadOnlySpan<int>)[490, 640]) pen.Cord(17, 10, Gold, (side * 172, y), (side * 250, y + 8));
        }
    }

    static void DrawRoof(Pen pen)
    {
        foreach (int side in Sides)
        {
            // Tiles run from the eaves up to the ridge, so each overlaps the one below it. The
            // sine adds up to 12 in the middle of the slope and nothing at its ends: tile 3 lies
            // at 92 + 93 + 11.7 = 196.7.
            for (int tile = 7; tile >= 0; tile--)
            {
                double x = side * (26 + tile * 41);
                double y = 92 + tile * 31 + Math.Sin(tile / 7.0 * Math.PI) * 12;
                pen.Cel(Oval(x, y, 31, 37), Brick.Times(tile % 2 == 0 ? 1 : .9), 5, 8);
            }
            pen.Cel(Strip(40, 34, (0, 52), (side * 160, 182), (side * 338, 290)), Carving.Light(.4), 6, 9);
        }
        pen.Cel(Oval(0, 48, 30, 30), Gold, 5, 8);
    }

    static void DrawLeaves(Pen pen, int side)
    {
        for (int leaf = 0; leaf < 3; leaf++)
            pen.At(side * 112, 884, side * (52 + leaf * 36), 1, 1, () =>
            {
                pen.Cel(Smooth(Sharp(0, 0), (-24, -46), (-16, -66), (-25, -88), Sharp(0, -136), (25, -88), (16, -66), (24, -46)), Leaf.Shade(.3), 4.5, 7);
                pen.Line(Leaf.Shade(1.8), 4, (0, -10), (1, -60), (0, -112));
            });
    }

    /// <summary>It has thirteen hours, and one hand is a spoon.</summary>
    static void DrawDial(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        const int Hours = 13;
        pen.Cel(Oval(0, 0, 134, 134), Gold, 6, 10);
        pen.Cel(Oval(0, 0, 116, 116), Enamel, 3.5, 0);
        for (int hour = 1; hour <= Hours; hour++)
        {
            // Angles run clockwise from the top, so hour 13, a full turn, stands where 12 usually
            // does.
            double angle = hour * Math.Tau / Hours;
            pen.Text($"{hour}", Math.Sin(angle) * 92, 10 - Math.Cos(angle) * 92, 28, hour == Hours ? Brick : Ink);
        }
        pen.At(0, 0, -56, 1, 1, () => pen.Fill(Polygon(2, 0, (-5, 10), (-5, -32), (-14, -32), (0, -60), (14, -32), (5, -32), (5, 10)), Ink));
        pen.At(0, 0, 62, 1, 1, () => pen.Cel(Tube((0, 14, 5), (0, -44, 3)) + Oval(0, -57, 12, 18), Hex(0xB4C0D0), 3, 4));
        pen.Cel(Oval(0, 0, 9, 9), Gold, 3, 2);
    });

    /// <summary>A pine cone, and a sausage where the second cone was lost.</summary>
    static void DrawWeights(Pen pen)
    {
        // Links are 7 and 2 wide by turns, and at 17 apart with a height of 22 they overlap by 5,
        // so they seem to pass through each other.
        foreach (int side in Sides)
            for (int link = 0; link < 5; link++) pen.Cord(Oval(side * 176, 950 + link * 17, link % 2 == 0 ? 7 : 2, 11).Path, 8, 3.5, Gold);
        var cone = Smooth((-176, 1020), (-146, 1046), (-152, 1100), Sharp(-176, 1138), (-200, 1100), (-206, 1046));
        pen.Cel(cone, DarkGold, 5, 10);
        pen.Clip(cone, () =>
        {
            for (int scale = 0; scale < 20; scale++) pen.Line(Ink.Fade(.6), 3, ScaleAt(scale, -10, 0), ScaleAt(scale, 0, 10), ScaleAt(scale, 10, 0));
        });
        pen.Cel(Tube((176, 1040, 19), (186, 1080, 22), (174, 1118, 18)) + Polygon(2, 0, (172, 1128), (156, 1150), (180, 1152)), Hex(0xC0523E), 5, 9);
        pen.Line(Warm.Fade(.7), 5, (168, 1040), (176, 1070), (173, 1094));

        // A row holds four scales, 20 apart, and every other row is shifted by 10: index 13 is
        // column 1 of row 3 and starts at (-180, 1090).
        static Knot ScaleAt(int index, double x, double y) => (-210 + index % 4 * 20 + index / 4 % 2 * 10 + x, 1036 + index / 4 * 18 + y);
    }

    /// <summary>A blind before the doorway, with a blank card on a string; the screen writes on it.</summary>
    static void DrawHatch(Pen pen)
    {
        pen.Cel(Doorway, Carving.Light(.3), 4, 14);
        pen.Clip(Doorway, () =>
        {
            for (int slat = 0; slat < 11; slat++) pen.Line(Ink.Fade(.55), 5, (-180, 264 + slat * 42), (0, 266 + slat * 42), (180, 264 + slat * 42));
        });
        // The knob and the card are painted after the string and hide its peak and its two ends.
        pen.Cord(9, 4, DarkParchment, (-96, 440), Sharp(0, 340), (96, 440));
        pen.Cel(Oval(0, 338, 9, 9), Gold, 3, 3);
        pen.Cel(Polygon(4, 1.5, (-146, 424), (146, 424), (148, 600), (-148, 600)), Enamel, 5, 7);
    }
}
