/*
 * Paints the pictures for the opening of a world: a gate, a machine, the glow of the machine's
 * lamps and two columns for the sides. Paint picks the drawing by the second part of the name, and
 * Size picks the matching canvas. The machine and its lights share both the canvas size and the
 * Lamps table, so the lights can be laid over the machine without moving them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Before a new world opens: a gate with a clock, and the machine that makes the world.</summary>
[Draws("opening")]
sealed class Opening : Painter
{
    static readonly int[] Sides = [-1, 1];

    public override IEnumerable<string> Examples => ["opening/gatetimer", "opening/machine", "opening/lights", "opening/frameleft", "opening/frameright"];

    /// <summary>
    /// Both frames are tall strips; "machine" and "lights" fall through to the last size and have
    /// to stay equal.
    /// </summary>
    public override SKSizeI Size(ArtName name) => name[1].StartsWith("frame", StringComparison.Ordinal) ? new(240, 1440) : name[1] == "gatetimer" ? new(1100, 1000) : new(1200, 900);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        switch (name[1])
        {
            case "gatetimer": DrawGate(pen); break;
            case "machine": DrawMachine(pen); break;
            case "lights": foreach (var (x, y, colour) in Lamps) pen.Glow(x, y, 120, Hex(colour).Fade(.95)); break;
            default: DrawColumn(pen, name[1] == "frameright"); break;
        }
    }

    /// <summary>
    /// Read twice: DrawMachine paints a bulb at each place, and "lights" paints only the glow
    /// around it. Moving a lamp here moves both.
    /// </summary>
    static readonly (double X, double Y, uint Colour)[] Lamps = [(250, 250, 0xFF6A4A), (420, 210, 0xFFE27A), (600, 194, 0x8AFF7A), (780, 210, 0x7AD0FF), (950, 250, 0xE08AFF)];

    static void DrawColumn(Pen pen, bool right)
    {
        // The strip is 240 wide, so each column stands 30 off its middle, the left one further
        // left and the right one further right.
        double x = right ? 150 : 90;
        pen.Tower(x, 1460, 84, 80, 1500, Hex(0xC4B498), right ? 5 : 7, rows: 22);
        pen.Torch(x, 560, 2.4);
        pen.Cel(Polygon(4, 1, (x - 60, 760), (x + 60, 760), (x + 60, 1060), (x, 1120), (x - 60, 1060)), right ? Brick : Sea, 6, 9);
        pen.Thing(right ? Things.Crown : Things.Mushroom, x, 910, 96);
    }

    /// <summary>The board above the gate stays empty for the clock.</summary>
    static void DrawGate(Pen pen)
    {
        pen.Cel(Polygon(3, 3, (110, 990), (110, 400, -30), (550, 120, -30, 110), (990, 400), (990, 990)), Hex(0xB8A890), 9, 26);
        var gate = Polygon(4, 1, (210, 990), (210, 430, -24), (550, 230, -24, 90), (890, 430), (890, 990));
        pen.Cel(gate, Hex(0x8A5730), 8, 20);
        // The lines between the planks and the iron bars are drawn longer than the gate, the bars
        // from 190 to 910 against 210 to 890. The clip trims them to its arch.
        pen.Clip(gate, () =>
        {
            for (int i = -5; i <= 5; i++) pen.Stroke(Curve(false, (550 + i * 66, 200), (553 + i * 66, 1000)), 6, Ink.Fade(.5));
            foreach (int y in (ReadOnlySpan<int>)[720, 900]) pen.Cel(RoundBox(190, y, 720, 40, 5), Hex(0x6A6A78), 6, 8);
        });
        foreach (int side in Sides)
        {
            pen.Cel(Blob(550 + side * 70, 830, 38, 38, 3, .01), Gold, 6, 8);
            pen.Torch(550 + side * 490, 560, 2.2);
        }
        // The board comes after the gate and covers its upper part; the hourglass stands above it
        // and leaves the dark field free.
        pen.Cel(Polygon(5, 3, (190, 420, 0, 16), (910, 410, 0, 16), (916, 630, 0, 16), (184, 640, 0, 16)), Hex(0xC9955A), 9, 16);
        pen.Cel(Polygon(6, 1, (226, 456, 0, 10), (874, 448, 0, 10), (880, 596, 0, 10), (220, 604, 0, 10)), Hex(0x3A2418), 6, 10);
        pen.Thing(Things.Hourglass, 550, 330, 150);
    }

    static void DrawMachine(Pen pen)
    {
        pen.GroundShadow(620, 850, 520, 40, .6);
        pen.Cel(RoundBox(170, 300, 860, 520, 44), Hex(0xA86A3A), 9, 28);
        pen.Cel(Smooth(new Knot(200, 310, true), (260, 200), (600, 140), (940, 200), new Knot(1000, 310, true)), Hex(0x8E9BB0), 9, 20);
        foreach (var (x, y, colour) in Lamps) pen.Cel(Blob(x, y, 28, 30, 3, .01), Hex(colour), 6, 8);
        var window = Blob(600, 540, 190, 180, 3, .006, 18);
        pen.Cel(Blob(600, 540, 224, 214, 3, .006, 18), Gold, 8, 14);
        pen.Ink(window, 6);
        pen.Clip(window, () =>
        {
            pen.Box(390, 340, 420, 400, Hex(0x2A2A5A));
            pen.Thing(Things.Globe, 600, 540, 300);
        });
        // The outline is drawn again after the clip, over the edge where the blue box and the
        // globe were cut off.
        pen.Stroke(window, 7, Ink);
        foreach (int side in Sides)
        {
            pen.Thing(Things.Gear, 600 + side * 330, 470, 190, side * 14);
            pen.Thing(Things.Nut, 600 + side * 330, 650, 90);
            // Each pipe starts at the side of the body, 430 from the middle, and bulges to 530,
            // which stays inside the canvas of 1200.
            pen.Cord(46, 30, Hex(0xB9C6D6), (600 + side * 430, 700), (600 + side * 520, 620), (600 + side * 530, 420), (600 + side * 440, 380));
        }
        pen.Cel(RoundBox(430, 750, 340, 110, 14), Hex(0x6A4428), 7, 12);
        pen.Smoke(250, 170, 3.2);
    }
}
