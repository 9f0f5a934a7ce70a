/*
 * Paints the office pictures from hand-placed shapes, registered in the constructor by name, size
 * and drawing method. DrawRoom is the large one: it paints the wall with a hole left for the
 * window, then the figures seen through it, the frame, the stray weapons and last the desk, so
 * later steps cover the edges of earlier ones. Further tells how far the room goes beyond its
 * size, and DrawFurther, called from DrawDesk, fills most of that margin. Notes also serves
 * Symbols as a picture in texts.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The arena manager's office. "office/room" lies over the arena's picture, which shows through its window; "office/ledger" is a page
/// that stretches behind five rows; "office/notes" is the money.
/// </summary>
[Draws("office")]
sealed class Office : ListedPainter
{
    /// <summary>How far the room goes on at its sides, and above and below.</summary>
    const int Side = 460, Edge = 300;

    const double Width = Interiors.Width, Height = Interiors.Height, Middle = Width / 2, Sill = 610, Desk = 1130;

    static readonly SKColor Wallpaper = Hex(0x2E6660), Oak = Hex(0x8A5630), Leather = Hex(0x8A2E2A), Page = Hex(0xF0E1BB);

    public Office()
    {
        SKSizeI bar = new(680, 60);
        Add("room", Wide, DrawRoom);
        Add("ledger", new(820, 1100), DrawLedger);
        Add("notes", new(128, 128), pen => pen.Sized(64, 64, 1.2, () => Notes(pen)));
        Add("bar/platinum", bar, (pen, size) => DrawBar(pen, size, Hex(0x4A6078), Hex(0x8AA4BC)), border: new(24, 0, 24, 0));
        Add("bar/runes", bar, (pen, size) => DrawBar(pen, size, Hex(0x6A3EA8), Hex(0x9A6AD8)));
        Add("bar/endgame", bar, (pen, size) => DrawBar(pen, size, Hex(0xC8402E), Hex(0xF0A030)));
        Add("bar/speed", new(372, 40), DrawChevrons);
    }

    public override SKRect Further(ArtName name) => name[1] == "room" ? new(Side, Edge, Side, Edge) : SKRect.Empty;

    /// <summary>Two notes, in a box from -50 to 50.</summary>
    public static void Notes(Pen pen)
    {
        // The turn also sets the height: -26 puts the first note at 10 - 15.6 = -5.6, and -6 puts
        // the second, which overlaps it, at 6.4.
        foreach (int turn in (int[])[-26, -6]) pen.At(0, 10 + turn * .6, turn, .92, .92, () => DrawNote(pen));
    }

    static void DrawBar(Pen pen, SKSizeI size, SKColor deep, SKColor bright)
    {
        pen.GradientDown(RoundBox(0, 0, size.Width, size.Height, 22), bright, deep, deep.Shade());
        pen.Fill(RoundBox(16, 6, size.Width - 32, 10, 5), SKColors.White.Fade(.3));
    }

    /// <summary>It repeats sideways.</summary>
    static void DrawChevrons(Pen pen, SKSizeI size)
    {
        // The step of 62 goes six times into the width of 372. The last chevron starts at 318 and
        // the next would start at 380, which is 8 in the following copy, so the pattern runs on
        // over the seam. Keep the width a multiple of the step.
        for (int x = 8; x < size.Width; x += 62) pen.Fill(Polygon(1, 0, (x, 0), (x + 18, 0), (x + 38, 20), (x + 18, 40), (x, 40), (x + 20, 20)), SKColors.White.Fade(.22));
    }

    static void DrawRoom(Pen pen)
    {
        // Straight sides up to 290, then an arch with its top at 116. The same outline cuts the
        // hole and guides the frame, so both move together.
        var window = Smooth(Sharp(Middle - 250, Sill), Sharp(Middle - 250, 290), (Middle - 170, 160), (Middle, 116), (Middle + 170, 160),
            Sharp(Middle + 250, 290),
            Sharp(Middle + 250, Sill));
        pen.Around(Width, Height, () => pen.Box(-Side, -Edge, Width + 2 * Side, Edge, Wallpaper.Shade(.8)));
        // Taking the window out of the clip keeps wall, stripes, panels and glow off it, so what
        // lies beneath still shows there.
        pen.Clip(RoundBox(-Side, -Edge, Width + 2 * Side, Height + Edge, 0) - window, () =>
        {
            pen.GradientDown(RoundBox(-Side, 0, Width + 2 * Side, Height, 0), Wallpaper.Shade(.8), Wallpaper, Wallpaper.Shade());
            for (int x = -436; x < Width + Side; x += 76) pen.Box(x, -Edge, 26, Height + Edge, Wallpaper.Light().Fade(.2));
            // v runs upwards: 0 is 20 below the desk's far edge, where the desk later hides it,
            // and 1 is at 670, under the window's sill.
            pen.Planks(new Surface((u, v) => new SKPoint((float)(u * Width), (float)(Desk + 20 - v * 480)), 3, .8), Oak, 30);
            pen.Glow(Middle, 420, 560, Warm.Fade(.3));
        });
        // Outside the clip, since it belongs in the window, and before the frame, which is painted
        // over it.
        DrawChase(pen);
        pen.Cord(window.Path, 44, 32, Oak.Light(.5));
        pen.Cel(Polygon(2, 1, (Middle - 300, Sill - 6), (Middle + 300, Sill - 6), (Middle + 290, Sill + 36), (Middle - 290, Sill + 36)), Oak.Light(.8));
        DrawStrayAxe(pen);
        DrawDesk(pen);
    }

    /// <summary>Panelling and desk at the sides, the ceiling, and the front of the desk.</summary>
    static void DrawFurther(Pen pen)
    {
        // Board is the width of one of the 30 boards in DrawRoom, so the seven at each side go on
        // at the same width.
        const double Board = Width / 30, Front = Height + 96;
        foreach (double left in (double[])[-7 * Board, Width])
            pen.Planks(new Surface((u, v) => new Knot(left + u * 7 * Board, Desk + 20 - v * 480), (int)left, .8), Oak, 7);
        pen.Box(-Side, -Edge, Width + 2 * Side, 130, Hex(0x3A2620));
        pen.Cel(RoundBox(-Side - 20, -184, Width + 2 * Side + 40, 46, 0), Oak, 6, 10);
        // The same top, bottom and colours as the desk in DrawDesk, so the desk runs on past the
        // room without a step.
        var top = RoundBox(-Side - 20, Desk, Width + 2 * Side + 40, Height + 20 - Desk, 0);
        pen.Ink(top, 6);
        pen.GradientDown(top, Oak.Light(.7), Oak, Oak.Shade());
        pen.Box(-Side, Height + 19, Width + 2 * Side, Edge, Oak.Shade());
        pen.Planks(new Surface((u, v) => new Knot(-Side - 20 + u * (Width + 2 * Side + 40), Height + Edge + 20 - v * 240), 8, .6), Oak, 24);
        pen.Cel(RoundBox(-Side - 20, Front - 36, Width + 2 * Side + 40, 40, 0), Oak.Light(.5), 6, 9);
        pen.GradientDown(RoundBox(-Side, Front + 4, Width + 2 * Side, Edge - 100, 0), Hex(0x1E0F12).Fade(.7), Hex(0x1E0F12).Fade(.35));
    }

    /// <summary>Business as usual, down on the sand.</summary>
    static void DrawChase(Pen pen)
    {
        PaintOther(pen.Canvas, "monster/dragon/3", SKRect.Create((float)Middle - 60, 350, 240, 240));
        PaintOther(pen.Canvas, "siege/fighter/2", SKRect.Create((float)Middle - 190, 462, 120, 120));
    }

    /// <summary>The office is a little too near the fights.</summary>
    static void DrawStrayAxe(Pen pen)
    {
        pen.Thing(Things.Axe, Middle + 196, 280, 150, 40);
        // The height also gives the tilt: 290 % 40 = 10 makes -10 degrees and 336 % 40 = 16 makes
        // -4, so the two shafts are not parallel.
        foreach (var (x, y) in new[] { (-252, 290), (-248, 336) })
            pen.At(Middle + x, y, -20 + y % 40, 1, 1, () =>
            {
                pen.Cord(11, 5, Oak.Light(), (0, 0), (100, 0));
                pen.Cel(Polygon(1, 0, (76, 0), (92, -14), (118, -14), (106, 0), (118, 14), (92, 14)), Brick, 3);
            });
    }

    static void DrawDesk(Pen pen)
    {
        var top = Polygon(4, 1.5, (-20, Desk), (Width + 20, Desk), (Width + 20, Height + 20), (-20, Height + 20));
        pen.Ink(top, 6);
        pen.GradientDown(top, Oak.Light(.7), Oak, Oak.Shade());
        pen.Around(Width, Height, () => DrawFurther(pen));
        for (int i = 0; i < 26; i++)
        {
            double x = Dice.At(i, 1) * Width;
            double y = Desk + 20 + Dice.At(i, 2) * 180;
            pen.Fill(Brush(5, (x - 140, y), (x, y + 4), (x + 160, y - 2)), Oak.Shade().Fade(.5));
        }
        pen.GroundShadow(110, 1290, 110, 22, .7);
        // The pile grows from the bottom up, 24 at a time, each note over the one before; odd ones
        // shift by 12 and lean the other way.
        for (int bundle = 0; bundle < 4; bundle++) pen.At(104 + bundle % 2 * 12, 1262 - bundle * 24, bundle % 2 * 10 - 5, 1.4, .9, () => DrawNote(pen));
        pen.GroundShadow(640, 1282, 60, 14, .7);
        // Before the inkwell, so that the well covers the lower end of the quill.
        pen.Thing(Things.Quill, 664, 1190, 120);
        pen.Cel(Polygon(2, 1, (612, 1226), (652, 1226), (652, 1240), (672, 1252), (670, 1284), (594, 1284), (592, 1252), (612, 1240)), Night, 4.5, 7);
        pen.Candle(2200, 1290, 1.5);
    }

    /// <summary>The arena's own money, in a box from -50 to 50.</summary>
    static void DrawNote(Pen pen)
    {
        var paper = Hex(0xB4D88A);
        pen.Cel(Polygon(1, .5, (-46, -27, 3, 3), (46, -27, 0, 3), (46, 27, 3, 3), (-46, 27, 0, 3)), paper, 4.5, 5);
        pen.Stroke(RoundBox(-36, -18, 72, 37, 5), 3, paper.Darker(.4));
        pen.Cel(Oval(0, 0, 14, 15), Gold, 2.5, 3);
    }

    static void DrawLedger(Pen pen)
    {
        pen.Fill(RoundBox(16, 18, 802, 1080, 24), Hex(0x1A1030).Fade(.45));
        pen.Cel(Polygon(1, 1.5, (8, 8, 0, 20), (806, 8, 0, 20), (806, 1084, 0, 20), (8, 1084, 0, 20)), Leather, 6, 8);
        // The lowest sheet comes first and sticks out furthest: sheet 2 reaches 790 and 1068,
        // sheet 0 ends at 782 and 1058, so darker edges show at the right and below.
        for (int sheet = 2; sheet >= 0; sheet--)
            pen.Cel(Polygon(sheet, 2, (24, 22), (782 + sheet * 4, 22), (782 + sheet * 4, 1058 + sheet * 5), (24, 1058 + sheet * 5)), Page.Shade(sheet * .2),
                2.4, 4, false);
        // One corner piece, turned by a further quarter at each corner, so its two long edges
        // follow the sides of the cover.
        foreach (var (x, y, turn) in new[] { (6, 6, 0), (808, 6, 90), (808, 1086, 180), (6, 1086, 270) })
            pen.At(x, y, turn, 1, 1, () => pen.Cel(Polygon(1, .5, (0, 0, 0, 14), (64, 0), (22, 22), (0, 64)), Gold, 4, 5));
    }
}
