/*
 * Paints the hero's pack as four pictures, which the constructor registers with a size and a
 * painting method. The methods paint from back to front, so the order of calls decides what covers
 * what. DrawOpen is the longest path: it puts the luggage behind the leather, clips DrawLodger to
 * the opening, then hangs the blanket and the loose gear in front. DrawLining serves both the open
 * pack and its mouth. Nothing is kept between pictures except constants and colours. Many x values
 * are literals mirrored about 569, such as 300 and 838, and do not follow Width.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.HalfRoom;

namespace KestroGames.Content;

/// <summary>
/// The hero's pack: "backpack/1" stands open beside the sheet, "backpack/small" is its mouth below a room and stretches, "backpack/closed" opens it,
/// "backpack/strap" separates rows. Whoever owns few places sees who else lives in it.
/// </summary>
[Draws("backpack")]
sealed class Backpack : ListedPainter
{
    const int FullHeight = 1328, SmallHeight = 470;

    static readonly SKColor Leather = Hex(0xB06A3A), Strap = Hex(0x6A3E26), Blanket = Hex(0x3F8A84), Lining = Hex(0x5A2E34), Thread = Hex(0xF0D49A);
    static readonly SKColor Wall = Hex(0x2F5658), Crust = Hex(0xE0A458), Cheese = Hex(0xF8CE52), Fur = Hex(0xB4A4A0), Pink = Hex(0xF0A0A8);
    static readonly SKColor Wool = Hex(0xC8402F);

    public Backpack()
    {
        Add("1", Half, DrawOpen);
        // The corner detail has to stay inside the border, or it would stretch with the picture.
        // The rivets in DrawMouth sit at y 118 with radius 9, so they end at 127, just short of
        // 130, and their x of 58 lies well within 150.
        Add("small", new((int)Width, SmallHeight), DrawMouth, border: new(150, 130, 150, 20));
        // The glow needs room beyond the 220 units: the enlarged outline in DrawClosed comes
        // within 6.6 of the left edge, and its blur of 10 spreads past that.
        Add("closed", new(220, 220), DrawClosed, overflow: AllRound(24));
        Add("strap", new(880, 32), DrawStrap);
    }

    static void DrawOpen(Pen pen)
    {
        pen.Box(0, 0, Width, FullHeight, Wall);
        // The surface turns v upside down, so v = 0 is the floor and v = 1 the top, and it runs 10
        // units past both sides to keep the plank ends out of sight.
        pen.Planks(new Surface((u, v) => new Knot(-10 + u * (Width + 20), FullHeight * (1 - v)), 3), Wall, 11);
        pen.Glow(300, 60, 700, Warm.Fade(.3));
        pen.Baulk((-20, 1306), (Width + 20, 1306), 70, Wood);
        var body = Polygon(4, 2, (96, 170, -10, 50), (1042, 170, -22, 50), (1052, 1300, -10, 80), (86, 1300, -22, 80));
        pen.WallShadow(body, 24, .7);
        // Has to come before the leather, which hides the lower ends: the loaf starts at y 230,
        // while the body begins near 170.
        DrawLuggage(pen);
        pen.Cel(body, Leather, 7, 18);
        // Shrinks the outline about its own centre (569, 735). The shift makes up for the scale:
        // 569 * .96 + 569 * .04 is 569 again, and 735 works the same way with .964 and .036.
        pen.Seam(body.Moved(569 * .04, 735 * .036, 0, .96, .964).Path, Thread);
        var inside = Polygon(5, 2, (128, 226, 0, 30), (1010, 226, -6, 30), (1012, 1258, -8, 54), (126, 1258, -6, 54));
        DrawLining(pen, inside);
        pen.Clip(inside, () => DrawLodger(pen));
        // Inked after the clipped scene, so that the line covers the edge where the scene was cut
        // off.
        pen.Stroke(inside, 7, Ink);
        DrawBlanket(pen);
        DrawHangings(pen);
        // Comes last, so the gloom falls on the gear in front as well as on the pack.
        pen.Gloom(500, 560, 1050, Shadow, .5);
    }

    /// <summary>
    /// Fills an opening and darkens it towards the rim. The caller passes the outline, so the same
    /// shading fits the open pack and the mouth.
    /// </summary>
    static void DrawLining(Pen pen, Shape inside)
    {
        pen.Ink(inside, 4);
        pen.GradientDown(inside, Lining.Shade(.5), Lining);
        pen.Clip(inside, () =>
        {
            // The clip cuts away the outer half of both strokes. What remains is 30 and 14 units
            // wide, and the two overlap in the last 14, which makes the rim darkest there.
            pen.Stroke(inside, 60, Shadow.Fade(.16));
            pen.Stroke(inside, 28, Shadow.Fade(.22));
        });
    }

    /// <summary>What sticks out at the top.</summary>
    static void DrawLuggage(Pen pen)
    {
        // Inside At the origin is the foot of the piece and y runs upwards into negative numbers,
        // so the tilt turns it about the end that is hidden in the pack.
        pen.At(120, 230, -20, 1, 1, () =>
        {
            pen.Cel(Tube((0, 0, 34), (0, -110, 36), (2, -180, 26)), Crust, 5, 12);
            for (int i = 0; i < 3; i++) pen.Fill(Brush(12, (-20, -170 + i * 44), (0, -164 + i * 44), (20, -146 + i * 44)), Paper);
        });
        pen.At(1016, 220, 18, 1, 1, () =>
        {
            pen.Cel(Board(-26, -170, 52, 180), Paper, 5, 12);
            pen.Cel(Blob(0, -170, 26, 11), DarkParchment, 4, 3);
            pen.Cel(Board(-28, -110, 56, 16, 3), Wool, 3.4, 3);
        });
    }

    static void DrawBlanket(Pen pen)
    {
        var roll = Polygon(2, 3, (170, 50, -12, 60), (970, 50, 0, 60), (970, 200, -6, 60), (170, 200, 0, 60));
        pen.WallShadow(roll, 14, .6);
        pen.Cel(roll, Blanket, 6, 24);
        pen.Clip(roll, () =>
        {
            // The stripes run from y 30 to 220 although the roll only reaches from 50 to 200. The
            // clip trims them, so their ends never show.
            for (int x = 240; x < 960; x += 66) pen.Fill(Strip(18, 18, (x, 30), (x + 12, 126), (x, 220)), Thread.Fade(.26));
            foreach (int y in (int[])[84, 150]) pen.Box(160, y, 820, 14, Night.Fade(.2));
        });
        pen.Cel(Blob(194, 126, 44, 74, 2, .01, 14), Blanket.Light(.4), 5, 8);
        pen.Line(6, (196, 126), (184, 110), (198, 90), (216, 124), (196, 168), (168, 130), (180, 74));
        // The straps go over the finished roll and stick out above and below it, from y 36 to 218.
        foreach (int x in (int[])[300, 838]) DrawBuckledStrap(pen, x, 36, 182);
    }

    /// <summary>
    /// The strap is centred on x and the buckle on half its length. The frame reaches 30 to each
    /// side against the strap's 25, so it grips the edges. With top 36 and length 182 the prong
    /// runs from 105 to 135, inside a frame that ends at 151.
    /// </summary>
    static void DrawBuckledStrap(Pen pen, double x, double top, double length)
    {
        var strap = Board(x - 25, top, 50, length, 12);
        pen.Cel(strap, Strap, 4.5, 6);
        pen.Seam(RoundBox(x - 16, top + 8, 32, length - 16, 8).Path, Thread.Fade(.7), 2.4);
        pen.Cord(RoundBox(x - 30, top + length * .5 - 22, 60, 46, 10).Path, 16, 9, Brass);
        pen.Cord(11, 5, Brass, (x, top + length * .5 - 22), (x, top + length * .5 + 8));
    }

    /// <summary>What did not fit in.</summary>
    static void DrawHangings(Pen pen)
    {
        pen.At(84, 330, 7, 1, 1, () =>
        {
            pen.Cel(Board(-11, 0, 22, 130), Wood, 4.5, 5);
            pen.Cel(Blob(0, 196, 48, 78, 1, .01, 14), Iron, 5, 8);
            pen.Cel(Blob(-3, 196, 34, 62, 1, .01, 14), Iron.Shade(1), 3, 6);
            pen.Fill(Blob(-4, 204, 25, 36, 4, .18), Glint);
            pen.Stud(-4, 200, 10, Cheese);
            pen.Stud(0, 8, 7, Brass);
        });
        // Four links, 82 apart. The remainder of i shifts the ends by 8 and 6 units, so
        // neighbouring links lean differently and do not look stamped.
        for (int i = 0; i < 4; i++)
            pen.Cel(Tube((1068 + i % 2 * 8, 372 + i * 82, 17), (1082, 398 + i * 82, 20), (1074 - i % 2 * 6, 424 + i * 82, 17)), Brick, 4.5, 7);
        pen.Cord(8, 3.4, Hemp, (1040, 316), (1062, 330), (1068, 358));
        pen.Stud(1040, 316, 7, Brass);
        // The side also serves as the horizontal scale, so one drawing makes both pockets, the
        // second as a mirror image. The flap follows the pouch because it overlaps its top.
        foreach (int side in Sides)
            pen.At(569 + side * 502, 1010, 0, side, 1, () =>
            {
                pen.Cel(Polygon(3, 1, (-46, 0), (44, 10, -12, 20), (40, 220, -6, 40), (-46, 226)), Leather.Shade(.25), 5.5, 12);
                pen.Cel(Polygon(3, 1, (-50, -14), (50, -2, -4, 16), (54, 70, -10, 30), (-50, 76)), Leather.Light(.4), 5, 8);
                pen.Stud(4, 56, 10, Brass);
            });
    }

    /// <summary>A mouse has furnished the bottom of the pack.</summary>
    static void DrawLodger(Pen pen)
    {
        // Each thread runs 1040 across and 1040 down, so the two directions cross as diamonds. The
        // starts reach from x -991 to 1999, far outside the lining, because slanted threads would
        // otherwise miss the lower corners. The caller's clip removes the surplus.
        for (int i = -12; i < 12; i++)
            foreach (int side in Sides) pen.Seam(Curve(false, (569 + i * 130, 226), (569 + i * 130 + side * 1040, 1266)), Thread.Fade(.1), 3);
        pen.Cel(Blob(569, 1276, 520, 56, 3, .03, 14), Lining.Light(.5), 3, 6);
        // No wider than the places above it, which leave the sides of a broad window open.
        pen.At(159, 347, 0, .72, .72, () =>
        {
            // Coordinates in here are full size and shrink towards (569, 1238): 159 + .72 * 569
            // gives 569 and 347 + .72 * 1238 gives 1238. The furniture therefore stays centred and
            // on the floor when the scale is changed together with its offsets.
            pen.Glow(580, 1130, 460, Firelight.Fade(.4), .7);
            DrawWashing(pen);
            pen.At(270, 1238, () => DrawCheese(pen));
            pen.At(640, 1236, () => DrawBed(pen));
            pen.Cel(Board(846, 1180, 44, 52, 4), Blanket, 4, 8);
            foreach (int y in (int[])[1168, 1226]) pen.Cel(Board(832, y, 72, 14, 6), Crust, 4, 3);
            pen.Candle(868, 1166, 1.5, 110);
            pen.CoinStack(946, 1238, 3);
        });
    }

    static void DrawWashing(Pen pen)
    {
        pen.Cord(6, 2.4, Thread, (136, 976), (340, 1016), (620, 1020), (1002, 968));
        foreach (var (x, y) in new[] { (136, 976), (1002, 968) }) pen.Stud(x, y, 7, Brass);
        // The heights of 1021 to 1023 are read off the sagging cord by hand, so a change to the
        // cord's points has to be carried over here. The peg follows its sock in order to pinch it
        // from the front.
        foreach (var (x, y, colour) in new[] { (420, 1021, Wool), (466, 1023, Wool), (512, 1023, Cheese), (558, 1022, Cheese) })
        {
            pen.Cel(Tube((x, y + 8, 9), (x + 1, y + 34, 9), (x - 13, y + 44, 8)), colour, 3.4, 3);
            pen.Cel(Board(x - 3, y - 9, 7, 20, 2), Crust, 2.4, 0);
        }
    }

    static void DrawCheese(Pen pen)
    {
        pen.GroundShadow(10, 0, 140, 18, .7);
        // The subtracted disc is centred just outside the left edge at -100, so it takes a bite
        // out of the side instead of making a hole.
        pen.Cel(Polygon(2, 1, (-100, -84), (30, -140, -10), (104, -92), (104, 0), (-100, 0)) - Disc(-104, -44, 26), Cheese, 5, 12);
        pen.Line(Cheese.Shade(1), 4, (-96, -84), (0, -88), (100, -92));
        foreach (var (x, y, radius) in new[] { (-36, -54, 14), (60, -34, 18), (14, -22, 9), (24, -110, 8) })
            pen.Cel(Disc(x, y, radius), Cheese.Shade(.8), 2, 3);
    }

    /// <summary>It sleeps in the sock that the hero has been missing.</summary>
    static void DrawBed(Pen pen)
    {
        pen.GroundShadow(0, 0, 210, 20, .7);
        pen.Cel(Blob(112, -26, 66, 28, 3, .08), Paper, 4.5, 8);
        // One ear goes before the head and the other after it, which puts the head between them.
        pen.Cel(Disc(134, -104, 29), Fur, 4, 5);
        pen.Dot(134, -102, 17, 18, Pink);
        pen.Cel(Smooth((134, -66), (104, -98), (68, -96), Sharp(40, -112), (44, -60), (84, -36), (120, -40)), Fur, 4.5, 7);
        pen.Stud(40, -112, 6, Pink);
        pen.Line(4, (74, -80), (86, -72), (98, -78));
        pen.Cel(Disc(142, -58, 25), Fur, 4, 5);
        pen.Dot(143, -57, 14, 15, Pink);
        // Drawn over the mouse, so that it seems to lie inside. The cuff follows and hides the
        // open end, and the tail starts at the far end, near the toe.
        var sock = Tube((30, -40, 38), (-50, -46, 44), (-130, -36, 36), (-168, -78, 29));
        pen.Cel(sock, Wool, 5, 12);
        pen.Clip(sock, () =>
        {
            for (int x = -110; x < 30; x += 44) pen.Fill(Strip(16, 16, (x, -100), (x - 8, -44), (x, 8)), Paper.Fade(.85));
        });
        pen.Cel(Board(28, -80, 34, 80, 14), Paper, 4, 6);
        pen.Cord(10, 4.5, Pink, (-176, -100), (-196, -128), (-174, -146), (-184, -168));
        // Each letter moves 26 right and 26 up and grows by 8, giving sizes 28, 36 and 44.
        for (int i = 0; i < 3; i++) pen.Text("z", 84 + i * 26, -134 - i * 26, 28 + i * 8, Thread, outline: 2.4);
    }

    /// <summary>
    /// Body, seam and lining run on to y 600 and beyond, past the picture's height of 470, so no
    /// lower edge shows and the pack seems to go on below.
    /// </summary>
    static void DrawMouth(Pen pen)
    {
        var body = Polygon(4, 0, (14, 34, 0, 60), (Width - 14, 34, 0, 60), (Width - 14, 600), (14, 600));
        pen.Blur(body, Shadow.Fade(.7), 12);
        pen.Cel(body, Leather, 7, 16);
        pen.Seam(RoundBox(40, 60, Width - 80, 600, 40).Path, Thread);
        DrawLining(pen, RoundBox(100, 104, Width - 200, 600, 30));
        pen.Cel(Polygon(2, 1.5, (6, 22, 0, 34), (Width - 6, 22, 0, 34), (Width - 6, 96, 0, 34), (6, 96, 0, 34)), Leather.Light(.35), 6, 14);
        pen.Seam(RoundBox(22, 34, Width - 44, 48, 22).Path, Strap, 3);
        foreach (int x in (int[])[58, 1080]) pen.Stud(x, 118, 9, Brass);
    }

    static void DrawStrap(Pen pen)
    {
        // The board spans 4 to 26, so seam and rivets share its middle at y 15.
        pen.Cel(Board(4, 4, 872, 22, 10), Strap.Light(.4), 3.4, 4);
        pen.Seam(Curve(false, (40, 15), (840, 15)), Thread, 2.6);
        foreach (int x in (int[])[20, 860]) pen.Stud(x, 15, 6, Brass);
    }

    static void DrawClosed(Pen pen)
    {
        // The three boxes trace the blanket, the body and the side pockets. Blanket and pockets
        // get 4 units to spare on each side, so a changed part needs its box changed too.
        var outline = RoundBox(24, 18, 172, 56, 28) + RoundBox(36, 40, 148, 168, 28) + RoundBox(16, 122, 188, 74, 18);
        // Enlarges about (110, 110), the middle of the picture: 110 * 1.1 - 11 is 110.
        pen.Blur(outline.Moved(-11, -11, 0, 1.1), Gold, 10);
        pen.Stroke(outline, 16, Warm);
        foreach (int side in Sides) pen.Cel(Board(90 + side * 70, 126, 40, 66, 14), Leather.Shade(.4), 4.5, 6);
        pen.Cel(Polygon(1, 1, (46, 60, 0, 24), (174, 60, -8, 24), (180, 204, -4, 28), (40, 204, -8, 28)), Leather, 5.5, 14);
        pen.Cel(Polygon(2, 1, (40, 58, 0, 20), (180, 58, 0, 20), (176, 130, -14, 30), (44, 130, 0, 30)), Leather.Light(.5), 4.5, 8);
        pen.Cel(Board(28, 22, 164, 48, 24), Blanket, 5, 9);
        foreach (int x in (int[])[76, 144])
        {
            pen.Cel(Board(x - 10, 18, 20, 150, 6), Strap, 3.4, 3);
            pen.Cord(RoundBox(x - 13, 126, 26, 22, 5).Path, 10, 5, Brass);
        }
    }
}
