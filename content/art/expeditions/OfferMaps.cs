/*
 * Paints the pieces of the scene in which a quest is offered: table, sheets, two route maps, seal
 * and dagger. The constructor registers each picture with its name, its size and the method that
 * paints it, so a new picture begins there. The two routes are put together from the same small
 * painters for land, water, peaks, trees, way and compass, with the coordinates written out in
 * place. They share Start and Goal, so that pictures laid over those points fit either map. Table
 * and sheet work from the size they are given, while routes, seal and dagger use fixed
 * coordinates.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>The quest giver's table with the two expeditions as maps: "offer/table", "offer/sheet/1", "offer/route/2", "offer/seal".</summary>
[Draws("offer")]
sealed class OfferMaps : ListedPainter
{
    /// <summary>The middles of the two places' pictures on a route.</summary>
    static readonly Knot Start = (112, 196), Goal = (608, 196);

    static readonly SKColor Lake = Hex(0x8FC6C8), Land = Hex(0xB9CB7E), Peak = Hex(0xD9C39A);

    public OfferMaps()
    {
        // A far corner right of the near one makes the table's left end slant into view. In the
        // tall picture both corners are negative, so that end lies outside.
        Add("table", new(1960, 1080), (pen, size) => PaintTable(pen, size, farCorner: 210, nearCorner: -40));
        Add("table/tall", new(Tall.Width, 1360), (pen, size) => PaintTable(pen, size, farCorner: -100, nearCorner: -200));
        foreach (int offer in (int[])[1, 2])
        {
            Add($"sheet/{offer}", new(830, 900), PaintSheet);
            Add($"sheet/{offer}/tall", new(1220, 600), PaintSheet);
        }
        Add("route/1", new(720, 340), PaintShortRoute);
        Add("route/2", new(720, 340), PaintLongRoute);
        Add("seal", new(220, 280), PaintSeal);
        AddFigure("dagger", new(190, 300), (56, 280), PaintDagger);
    }

    /// <summary>Seen from above its near edge. The corners are those of its left end.</summary>
    static void PaintTable(Pen pen, SKSizeI size, double farCorner, double nearCorner)
    {
        const double Far = 130;
        var top = Polygon(5, 2, (farCorner, Far, 0, 90), (size.Width + 80, Far), (size.Width + 80, size.Height + 60), (nearCorner, size.Height + 60));
        // The same outline, shifted left and down and painted first, is left showing as the
        // thickness of the table top.
        pen.Cel(top.Moved(-16, 22), Walnut, 6, 0);
        pen.Ink(top, 5);
        pen.Clip(top, () =>
        {
            // Boards deepen by a fifth towards the viewer, which gives the perspective: they start
            // at 126, 210 and 310.8. The depth grows after y has moved on, and 3 of it stay open
            // as a gap.
            for (double y = Far - 4, depth = 84; y < size.Height; y += depth, depth *= 1.2)
                pen.Board(-20, y, size.Width + 40, depth - 3, Oak.Light(.5).Darker(pen.Dice.Between(0, .12)), 3);
            pen.Uncovered(top, 8, 9, Sunlight.Fade(.55));
            pen.Dusk(RoundBox(0, size.Height - 400, size.Width, 400, 0), (0, size.Height), (0, size.Height - 400), .4);
        });
        // The candle is left out when the table's far corner lies outside the picture.
        if (farCorner > 0) pen.Candle(size.Width - 90, Far + 24, 2.3, 56);
    }

    /// <summary>A sheet that has been folded often, torn at its edges and is still curling at the top.</summary>
    static void PaintSheet(Pen pen, SKSizeI size)
    {
        double left = 24, top = 40, right = size.Width - 30, bottom = size.Height - 28;
        // The dice place the tear in the right edge, between 315 and 630 on a sheet 900 high, and
        // the nick in the lower edge, between about 50 and 116 on one 830 wide.
        double tear = pen.Dice.Between(.35, .7) * size.Height;
        double nick = pen.Dice.Between(.06, .14) * size.Width;
        // The points go round from the upper left. At the tear the edge jumps 30 inwards, and the
        // lower right corner is cut off between (right + 4, bottom - 50) and (right - 46, bottom).
        var sheet = Polygon(size.Width + (int)tear, 4, (left, top), (right, top), (right - 3, tear - 16), (right - 30, tear, 0, 1), (right - 2, tear + 12),
            (right + 4, bottom - 50), (right - 46, bottom), (nick + 30, bottom), (nick + 20, bottom - 24, 0, 1), (nick + 6, bottom), (left - 4, bottom + 2));
        pen.DropShadow(sheet, 12, .6);
        pen.Sheet(sheet, Paper, 5, 44);
        pen.Clip(sheet, () =>
        {
            // Two folds divide the sheet into thirds, at about 277 and 553 of 830. The shade
            // starts hard at the fold and fades within 60 to its right.
            for (int fold = 1; fold < 3; fold++)
            {
                double x = size.Width * fold / 3.0;
                pen.Gradient(RoundBox(x, 0, 60, size.Height, 0), new Knot(x, 0), new Knot(x + 60, 0), Sepia.Fade(.1), Sepia.Fade(0));
            }
            pen.Dusk(RoundBox(0, top, size.Width, 56, 0), (0, top), (0, top + 56), .35);
        });
        // The corner that was cut off above lies folded back here. It shares the two ends of the
        // cut, so both have to move together.
        pen.Cel(Polygon(2, 1, (right + 4, bottom - 50), (right - 46, bottom), (right - 44, bottom - 46)), Paper.Darker(.1), 3.5, 5, rim: false);
        // The curl comes after the sheet to hide its straight upper edge at 40. The oval and the
        // line that follow show the roll from its end.
        pen.Cel(Cut(left - 12, 10, right - left + 22, 46, 22, 2), Paper.Darker(.03), 5, 12, rim: false);
        pen.Cel(Oval(right, 33, 14, 22), Paper.Darker(.2), 3, 4);
        pen.Line(Sepia, 3.5, (right + 4, 18), (right - 6, 32), (right, 45), (right + 6, 34));
    }

    static void PaintShortRoute(Pen pen)
    {
        PaintLand(pen);
        var pond = Blob(366, 268, 96, 40, 3, .1);
        PaintWater(pen, pond);
        PaintSerpent(pen, 372, 274);
        // Peaks are given by the middle of their foot and their height. The one that stands lowest
        // comes last, so that it overlaps the two behind it.
        foreach (var (x, y, height) in new[] { (300, 96, 62), (430, 92, 54), (366, 108, 88) }) PaintPeak(pen, x, y, height);
        foreach (var (x, y) in new[] { (176, 74), (214, 92), (246, 262), (500, 96), (536, 72), (484, 250) }) PaintTree(pen, x, y);
        PaintWay(pen, Start, (240, 180), (310, 150), (390, 186), (470, 160), Goal);
        PaintCompass(pen, 668, 50);
    }

    static void PaintLongRoute(Pen pen)
    {
        PaintLand(pen);
        PaintWater(pen, Strip(10, 40, (452, 14), (424, 90), (452, 170), (400, 250), (420, 326)));
        foreach (var (x, y, height) in new[] { (176, 86, 58), (520, 84, 66), (574, 88, 46), (330, 166, 58) }) PaintPeak(pen, x, y, height);
        foreach (var (x, y) in new[] { (60, 84), (100, 70), (256, 318), (348, 312), (470, 314), (388, 62) }) PaintTree(pen, x, y);
        // The way circles the peak at (330, 166) and crosses its own track near (360, 217), then
        // passes over the river to the goal.
        PaintWay(pen, Start, (226, 250), (316, 256), (388, 190), (380, 100), (300, 62), (250, 130), (300, 204), (400, 226), (470, 250), (490, 170), Goal);
        PaintCompass(pen, 668, 50);
        pen.Stroke(Blob(286, 120, 92, 88, 4), 9, Sepia.Fade(.14));
    }

    static void PaintLand(Pen pen)
    {
        var land = Blob(360, 176, 340, 152, 8, .09, 22);
        // The fill hides the inner half of this broad line, which leaves 13 of shallow water
        // around the coast.
        pen.Stroke(land, 26, Lake.Fade(.4));
        pen.Fill(land, Land.Mix(Paper, .35));
        pen.Stroke(land, 3.5, Sepia);
    }

    static void PaintWater(Pen pen, Shape water)
    {
        pen.Fill(water, Lake);
        pen.Stroke(water, 3, Sepia);
    }

    static void PaintPeak(Pen pen, double x, double y, double height)
    {
        var peak = Polygon((int)x, 1.5, (x - height * .7, y), (x, y - height), (x + height * .7, y));
        pen.Fill(peak, Peak.Lighter(.4));
        // The shaded side runs from the summit to the right foot and back along a bent ridge. For
        // the peak at (366, 108) with height 88 the summit is at (366, 20) and that foot at about
        // (428, 108).
        pen.Fill(Polygon(1, 0, (x, y - height), (x + height * .7, y), (x + height * .14, y), (x - height * .06, y - height * .5)), Peak.Darker(.18));
        // The outline is an open curve, so the foot has no line and runs into the land.
        pen.Stroke(Curve(false, (x - height * .7, y), Sharp(x, y - height), (x + height * .7, y)), 3.5, Sepia);
    }

    static void PaintTree(Pen pen, double x, double y)
    {
        pen.Line(Sepia, 5, (x, y - 14), (x, y));
        var crown = Puff(x, y - 26, 18, 17, (int)x, 6);
        // Inked before it is filled, so that 3 of the 6 remain outside the crown.
        pen.Stroke(crown, 6, Sepia);
        pen.Fill(crown, Land.Darker(.2));
    }

    static void PaintSerpent(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        Shape[] coils = [Tube((12, 4, 7), (28, -18, 7), (44, 4, 7)), Tube((-16, 6, 8), (-14, -28, 8), (-28, -44, 12), (-52, -38, 8))];
        foreach (var coil in coils)
        {
            pen.Stroke(coil, 6, Sepia);
            pen.Fill(coil, Sea.Lighter(.25));
        }
        pen.Dot(-31, -47, 3.5, 3.5, Ink);
    });

    static void PaintWay(Pen pen, params ReadOnlySpan<Knot> points)
    {
        using var way = Curve(false, points);
        // The pale band under the dashes keeps the way readable where it crosses peaks, trees and
        // water.
        pen.Stroke(way, 16, Paper.Fade(.75));
        pen.Dashes(way, Wax, 8, 12, 16);
    }

    static void PaintCompass(Pen pen, double x, double y) => pen.At(x, y, 12, 1, 1, () =>
    {
        pen.Fill(Oval(0, 0, 27, 27), Paper);
        pen.Stroke(Oval(0, 0, 27, 27), 3, Sepia);
        // Four needles a quarter turn apart reach 46 from the middle, beyond the disc of 27. The
        // first points up, but for the tilt of 12 degrees, and is the red one.
        for (int point = 0; point < 4; point++)
            pen.At(0, 0, point * 90, 1, 1, () => pen.Fill(Polygon(1, 0, (-9, 0, 0, 1), (0, -46, 0, 1), (9, 0, 0, 1)), point == 0 ? Wax : Sepia));
    });

    /// <summary>The mission's picture lies in it, 140 across, around (110, 108).</summary>
    static void PaintSeal(Pen pen)
    {
        // Each ribbon's turn and shift carry its lower end the same way, so the two spread apart
        // below. They come first because the seal covers their upper ends.
        foreach (int side in Sides)
            pen.At(110, 120, side * 13, 1, 1, () => pen.Cel(Polygon(side, 1, (-24, 0), (24, 0), (26, 148), (0, 126), (-26, 148)).Moved(-side * 14, 0), Sea,
                4, 7));
        pen.DropShadow(Oval(110, 108, 96, 96), 7);
        pen.Seal(110, 108, 98, Wax);
    }

    static void PaintDagger(Figure figure)
    {
        // Shadow and slit go under the dagger and start at (0, 0), where the blade enters the
        // table. That is why the blade is still 18 wide there and has no point.
        figure.Under(() => figure.Blur(Strip(10, 30, (0, 0), (110, -30)), Gloom.Fade(.4), 5));
        figure.Under(() => figure.Fill(Brush(12, (-26, -2), (0, 2), (26, 4)), Ink));
        figure.At(0, 0, 16, 1, 1, () =>
        {
            figure.Part(figure.Smooth(Sharp(-9, 0), (-21, -70), Sharp(-20, -140), Sharp(20, -140), (21, -70), Sharp(9, 0)), Material.Metal(Steel));
            figure.Part(figure.Tube((0, -150, 13), (0, -226, 15)), Hide);
            figure.Part(figure.Tube((-46, -138, 10), (0, -148, 11), (46, -138, 10)), Material.Metal(Brass));
            figure.Part(figure.Oval(0, -240, 21), Material.Metal(Brass));
        });
    }
}
