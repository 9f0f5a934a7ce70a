/*
 * Paints the closed gate of a world and the board that counts down to its opening. WorldGate draws
 * one wide scene: a panorama is prepared, then receives wall, gate, scaffold and props through
 * Put, each with the y of its ground, and Finish ends it. StartBoard registers separate pieces
 * instead, namely the board in two shapes, a string of lights and an empty window for a digit. The
 * two classes share no state.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The gate of a world that has not opened yet.</summary>
sealed class WorldGate : Place
{
    const double Width = 2560, Height = 1440, Ground = 1120, Middle = Width / 2;

    static readonly SKColor Stone = Hex(0xC9B48E);

    public override IEnumerable<string> Names => ["worldgate"];

    public override SKSizeI Size => new((int)Width, (int)Height);

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 71, 640).Sky().Mountains(5, 230).Hills(Hex(0x8FB56C)).Earth(Hex(0xC4D868), Hex(0x8AB34B), Hex(0x4E863C)).Clearing(1330, 760, Hex(0xD9BC82));
        // Within this group the later covers the earlier: the towers stand before the wall, the
        // gate before both, and the bunting hangs over everything.
        view.Put(Ground, () =>
        {
            DrawWall(pen);
            foreach (int side in Sides)
            {
                pen.Tower(Middle + side * 560, Ground + 24, 150, 168, 620, Stone, side + 4);
                pen.Crenels(Middle + side * 560, Ground - 590, 184, 70, Stone, side + 4);
            }
            DrawGate(pen);
            DrawScaffold(pen, Middle + 820);
            pen.Bunting(Middle - 470, 560, Middle + 470, 560, 70, 13, 1.7);
        });
        // The crates pass their x as a whole number for the last argument, so each gets a
        // different one.
        foreach (var (x, y, size) in new[] { (420.0, 1240.0, 1.9), (2200, 1252, 1.6), (2290, 1270, 1.3) }) view.Put(y, () => pen.Crate(x, y, size, (int)x));
        view.Put(1262, () => pen.Barrel(560, 1262, 1.9));
        view.Put(1290, () => pen.Signpost(1990, 1290, 1.5, 1, -1));
        foreach (var (x, width) in new[] { (150, 190), (2440, 210) }) view.Put(1180, () => pen.Bush(x, 1180, width, x, berries: true));
        // Finish comes after the last Put; anything new for the scene has to be put before it.
        view.Finish();
    }

    static void DrawWall(Pen pen)
    {
        const double Top = 690;
        var wall = Polygon(4, 1.4, (-40, Top), (Width + 40, Top), (Width + 40, Ground), (-40, Ground));
        pen.Cel(wall, Stone.Shade(.4), 6, 10);
        // The surface turns fractions into places on the wall: u runs from 0 to 2560 across, v
        // from the ground at 1120 up to the top at 690. The clip keeps the stones within the
        // uneven outline.
        pen.Clip(wall, () => pen.Stones(new Surface((u, v) => new Knot(u * Width, Ground - v * (Ground - Top)), 12), Stone, 8, 26, .42));
        // Battlements 76 wide at steps of 128 leave gaps of 52. They reach 6 below the top of the
        // wall, so that no slit opens between them and the wall.
        for (double x = -20.0; x < Width; x += 128) pen.Cel(Polygon((int)x, 1, (x, Top - 62), (x + 76, Top - 62), (x + 76, Top + 6), (x, Top + 6)), Stone, 5.5, 7);
    }

    static void DrawGate(Pen pen)
    {
        const double Half = 300, Spring = 800, Top = 640;
        pen.Cel(Polygon(9, 1, (Middle - Half - 70, Ground), (Middle - Half - 70, Spring, -26), (Middle, Top - 80, -26, 60), (Middle + Half + 70, Spring), (Middle + Half + 70, Ground)), Stone, 7, 12);
        // The opening repeats the shape of the stone arch, 70 narrower on each side; what remains
        // visible of the stone is the frame of the gate.
        var opening = Polygon(9, .6, (Middle - Half, Ground), (Middle - Half, Spring, -22), (Middle, Top, -22, 50), (Middle + Half, Spring), (Middle + Half, Ground));
        pen.Cel(opening, Hex(0x8A5730), 6, 10);
        pen.Clip(opening, () =>
        {
            // Ten lines at steps of 60, from 980 to 1520, part the planks. They start above the
            // arch and the clip trims them to it.
            for (double x = Middle - Half; x < Middle + Half; x += 60) pen.Line(Ink.Fade(.6), 5, (x, Top - 20), (x + Dice.SwingAt(3, (int)x) * 4, Ground));
            // Half of the gate has its new colour already.
            pen.Fill(Polygon(2, 6, (Middle - Half, Ground - 40), (Middle - Half, Top - 40), (Middle - 4, Top - 40), (Middle - 4, Ground - 210), (Middle - 90, Ground - 150),
                (Middle - 170, Ground - 190)), Hex(0x2F8A84).Fade(.86));
            // The iron bands are drawn over the fresh paint, and the seam between the two wings
            // over the bands, so this order has to stay.
            foreach (double y in (double[])[840, 1030]) pen.Box(Middle - Half, y, Half * 2, 26, Hex(0x4A4E5C));
            pen.Line(Ink, 9, (Middle, Top), (Middle, Ground));
        });
        // The knobs sit 46 to either side of the seam and are drawn outside the clip.
        foreach (int side in Sides) pen.Cel(Blob(Middle + side * 46, 940, 26, 26, 1, .02), Gold, 5, 6);
    }

    static void DrawScaffold(Pen pen, double x)
    {
        var wood = Hex(0xC9955A);
        foreach (double post in (double[])[x, x + 260]) pen.Cord(18, 10, wood, (post, Ground + 30), (post + 4, 560));
        // The numbers 640 and 860 are the heights of the two platforms and also vary the shape of
        // their edges.
        foreach (double y in (double[])[640, 860]) pen.Cel(Polygon((int)y, 1, (x - 40, y), (x + 306, y - 4), (x + 304, y + 24), (x - 38, y + 26)), wood, 5, 5);
        pen.Cord(14, 7, wood, (x, 1090), (x + 256, 884));
        // The paint bucket stands on the upper platform, so its bottom is at the same 640. The
        // paint running over its rim has the colour of the finished half of the gate.
        pen.Cel(Polygon(5, .6, (x + 60, 588), (x + 128, 588), (x + 120, 640), (x + 68, 640)), Hex(0x8FA0B0), 5, 6);
        pen.Fill(Polygon(5, .8, (x + 58, 584), (x + 130, 584), (x + 128, 604), (x + 110, 622), (x + 96, 600), (x + 60, 602)), Hex(0x2F8A84));
    }
}

/// <summary>The board that counts down to a world's start: four windows in a row, upright two by two, with lights above.</summary>
[Draws("prestart")]
sealed class StartBoard : ListedPainter
{
    const int Window = 190, Gap = 26, Rim = 56;

    public StartBoard()
    {
        var around = new SKRect(30, 30, 30, 40);
        // The same method paints both boards and takes the size it is handed: 950 by 302 for four
        // windows in a row, 518 by 518 for two by two.
        Add("board", new(Length(4), Length(1)), Board, overflow: around);
        Add("board/portrait", new(Length(2), Length(2)), Board, overflow: around);
        Add("lights", new(Length(4), 90), (pen, size) => Lights(pen, size.Width), overflow: around);
        Add("digit", new(Window, Window), Digit);
    }

    /// <summary>
    /// There is one gap fewer than there are windows, hence the single Gap taken off: 4 * 216 - 26
    /// + 112 = 950. The first window starts at Rim and the next follow at steps of 216.
    /// </summary>
    static int Length(int windows) => windows * (Window + Gap) - Gap + 2 * Rim;

    static void Board(Pen pen, SKSizeI size)
    {
        double width = size.Width, height = size.Height;
        var board = Polygon(7, 1.2, (0, 4, 0, 22), (width, 0, 0, 22), (width - 3, height, 0, 22), (3, height - 2, 0, 22));
        pen.At(8, 16, () => pen.Blur(board, Hex(0x140818).Fade(.55), 12));
        pen.Cel(board, Hex(0x8A5730), 7, 12);
        pen.Stroke(RoundBox(20, 20, width - 40, height - 40, 16), 7, Gold);
        foreach (double x in (double[])[24, width - 24])
            foreach (double y in (double[])[24, height - 24]) pen.Cel(Blob(x, y, 12, 12, 1, .02), Gold, 4, 4);
    }

    static void Digit(Pen pen)
    {
        var window = RoundBox(4, 4, Window - 8, Window - 8, 18);
        pen.Ink(window, 5);
        pen.GradientDown(window, Hex(0x1E2A3E), Hex(0x2E4058), Hex(0x16202E));
        pen.Band(window, 6, 9, Hex(0x060A12).Fade(.8));
        // A dark slit across the middle parts the window into two halves, as on a board with
        // flaps. No numeral is drawn here.
        pen.Box(8, Window / 2.0 - 3, Window - 16, 5, Hex(0x060A12).Fade(.7));
    }

    static void Lights(Pen pen, double width)
    {
        const int Count = 12;
        pen.Line(Ink, 6, (0, 20), (width / 2, 46), (width, 20));
        for (int i = 0; i < Count; i++)
        {
            double t = (i + .5) / Count;
            double x = t * width;
            // The lamps follow the sagging cord: the first is at y 27, those in the middle at
            // almost 50. Cord and curve are separate formulas, so a change to one needs the other.
            double y = 24 + 26 * Math.Sin(t * Math.PI);
            var colour = (i % 3) switch { 0 => Hex(0xFFD45A), 1 => Hex(0xE4722A), _ => Hex(0x58C4B4) };
            pen.Glow(x, y + 16, 46, colour.Fade(.55));
            pen.Cel(Blob(x, y + 16, 13, 17, i, .03), colour, 4, 5);
        }
    }
}
