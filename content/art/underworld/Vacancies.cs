/*
 * Paints four building-site scenes on canvases of one size, each registered in the constructor
 * under a number with the method that draws it. The methods work from back to front, so a later
 * stroke hides the ends of an earlier one and the order of calls is part of the drawing.
 * Everything stands on a shared ground line, and the digging and the barrow share one heap, scaled
 * to suit.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>"vacancy/1" to "vacancy/4": what the builders leave in a cave of the underworld until something stands there.</summary>
[Draws("vacancy")]
sealed class Vacancies : ListedPainter
{
    /// <summary>
    /// The ground line: y grows downwards, so this leaves 30 of the canvas's 330 units for shadows
    /// and feet.
    /// </summary>
    const double Foot = 300;

    static readonly SKColor Rubble = Hex(0x7A6E88), Beech = Hex(0xC08A50), Steel = Hex(0x9AA6BA), Plan = Hex(0x2F6FA8);

    static readonly SKSizeI Area = new(460, 330);

    public Vacancies()
    {
        Add("1", Area, DrawDigging);
        Add("2", Area, DrawPlans);
        Add("3", Area, DrawPainting);
        Add("4", Area, DrawBarrow);
    }

    static void DrawDigging(Pen pen)
    {
        DrawHeap(pen, 170, Foot, 1.1);
        pen.At(186, Foot - 60, 12, 1, 1, () =>
        {
            pen.Cord(17, 9, Beech, (0, 10), (0, -130));
            pen.Cord(17, 9, Beech, (-24, -132), (24, -132));
            // The blade comes after the handle and hides its lower end, which reaches y = 10
            // inside it.
            pen.Cel(Smooth(Sharp(-30, 0), (0, -4), Sharp(30, 0), (24, 56), (0, 74), (-24, 56)), Steel, 5, 7);
        });
        pen.Sized(364, Foot + 4, 1, () =>
        {
            pen.GroundShadow(6, 0, 90, 16);
            foreach (int side in Sides) pen.Cel(Polygon(3, .6, (side * 60 - 9, -96), (side * 60 + 9, -96), (side * 68 + 9, 0), (side * 68 - 9, 0)), Wood, 4.6, 4);
            var board = Polygon(2, 1, (-86, -104), (86, -106), (86, -62), (-86, -60));
            pen.Cel(board, Parchment, 5, 6);
            pen.Clip(board, () =>
            {
                // Seven slanting stripes, 56 apart, overrun the board on all sides; the clip trims
                // them to its crooked outline.
                for (int i = -3; i < 4; i++) pen.Fill(Polygon(1, 0, (i * 56 - 10, -110), (i * 56 + 18, -110), (i * 56 - 12, -54), (i * 56 - 40, -54)), Brick);
            });
            // Outside the clip, or the candle on the board's upper edge would be cut away.
            pen.Candle(0, -104, 1.3);
        });
    }

    /// <summary>The architect has gone for lunch.</summary>
    static void DrawPlans(Pen pen)
    {
        pen.GroundShadow(230, Foot, 170, 22);
        foreach (int side in Sides) pen.Cel(Strip(13, 15, (230 + side * 14, 40), (230 + side * 60, 170), (230 + side * 104, Foot)), Beech, 5, 4);
        pen.Cel(RoundBox(120, 204, 220, 15, 4), Beech, 5, 4);
        var sheet = Polygon(4, 2, (112, 52), (346, 46), (352, 206), (108, 208));
        pen.Cel(sheet, Plan, 5.5, 9);
        var chalk = Parchment.Fade(.9);
        // The chalk house is centred on x = 228: walls 168 to 288, gable 152 to 304, door 212 to
        // 244. Move them together.
        pen.Stroke(Polygon(1, 0, (168, 186), (168, 122), (288, 122), (288, 186)), 5, chalk);
        pen.Stroke(Polygon(1, 0, (152, 124), (228, 72), (304, 124)), 5, chalk);
        pen.Stroke(Polygon(1, 0, (212, 186), (212, 148), (244, 148), (244, 186)), 5, chalk);
        foreach (int side in Sides) pen.Line(chalk, 6, (228 + side * 60, 84), (228 + side * 72, 70), (228 + side * 68, 54));
        pen.Crate(404, Foot + 4, 1.5, 3);
        pen.Thing(Things.Mug, 404, 206, 70);
    }

    static void DrawPainting(Pen pen)
    {
        pen.GroundShadow(200, Foot, 190, 22);
        // Two trestles of two legs each; their tops at y = 176 vanish behind the table top, which
        // is drawn next.
        foreach (double x in (double[])[90, 290])
            foreach (int side in Sides) pen.Cel(Strip(13, 14, (x + side * 8, 176), (x + side * 38, Foot)), Beech, 5, 4);
        pen.Cel(Polygon(3, 1, (30, 152), (354, 150), (354, 180), (30, 180)), Beech.Light(.5), 5.5, 6);
        // Starts on the table's upper edge and runs over the front, with drips down to 212 and
        // 196.
        pen.Cel(Smooth(Sharp(180, 152), Sharp(330, 151), (326, 186), (310, 182), (300, 212), (282, 180), (240, 178), (226, 196), (212, 176)), Sea, 5, 5);
        pen.Cel(Polygon(2, .6, (96, 84), (168, 84), (162, 152), (102, 152)), Steel, 5, 7);
        pen.Cel(Blob(132, 84, 37, 11, 1, .01), Sea.Light(.4), 4.4, 3);
        pen.At(150, 84, 24, 1, 1, () => pen.Cord(14, 7, Beech, (0, 0), (0, -70)));
        pen.Barrel(408, Foot + 4, 1.7, 5);
    }

    static void DrawBarrow(Pen pen)
    {
        pen.GroundShadow(210, Foot, 200, 22);
        // Drawn before the tray, which hides the heap's foot at 196 and leaves only the top above
        // the rim.
        DrawHeap(pen, 228, 196, .8);
        pen.Cord(20, 11, Beech, (96, 252), (280, 228), (440, 176));
        pen.Cord(18, 10, Beech, (330, 216), (346, Foot - 4));
        pen.Cel(Polygon(3, 1, (110, 152, 0, 8), (344, 146, 0, 8), (300, 238, 0, 12), (158, 246, 0, 12)), Brick, 6, 11);
        // Centre 258 plus radius 44 gives 302, so the wheel just touches the ground line.
        pen.Cel(Blob(104, 258, 44, 44, 1, .01, 12), Wood, 6, 8);
        pen.Cel(Blob(104, 258, 15, 15), Steel, 4, 3);
    }

    /// <summary>
    /// The outline is built round (0, 0) at the middle of its foot, so callers give the place of
    /// the foot and a scale.
    /// </summary>
    static void DrawHeap(Pen pen, double x, double foot, double size) => pen.Sized(x, foot, size, () =>
    {
        pen.Cel(Smooth((-126, 0), (-96, -44), (-40, -92), (16, -102), (66, -66), (126, 0), (0, 8)), Rubble, 5.5, 14);
        foreach (var (left, top, wide) in new[] { (-84, -14, 46), (52, -22, 54), (-16, -62, 42), (4, -6, 38) }) pen.Rock(left, top + 14, wide, wide, Rubble.Light(.6));
    });
}
