/*
 * Adds drawing methods to Pen for scenery that places can share, from scarecrow and windmill to
 * skull and tent. Most of them hand Sized a callback with local numbers: x 0 is the middle, y 0
 * the ground, and negative y goes up. Signpost sets up the same frame by hand, while Ladder works
 * directly in the caller's coordinates. Within a method the order of calls is the order of depth:
 * a later shape covers an earlier one, so moving a line changes what is hidden.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Larger things that stand in more than one place.</summary>
static class PlaceProps
{
    /// <summary>
    /// One coat for each sibling, so the length of this array is also the number of siblings: an
    /// index outside 0 to 4 throws in Scarecrow.
    /// </summary>
    static readonly SKColor[] coats = [Hex(0x5E7A8A), Hex(0x9A4A3A), Hex(0x6E8A4A), Hex(0x7A5E96), Hex(0xB0803A)];

    /// <summary>Five siblings, each with a coat and a hat of its own; a crow keeps the third company, and the fifth is none.</summary>
    public static void Scarecrow(this Pen pen, double x, double y, double size, int sibling = 0) => pen.Sized(x, y, size, () =>
    {
        var coat = coats[sibling];
        var straw = Hex(0xE0B84E);
        var felt = Hex(0x7A5A34);
        pen.GroundShadow(6, 2, 44, 10);
        pen.Cel(Polygon(1, 1, (-6, 2), (-5, -180), (6, -180), (7, 2)), Hex(0x8A5730), 4.6, 4);
        pen.Cel(Polygon(2, 1, (-82, -128), (-82, -140), (82, -142), (82, -130)), Hex(0x8A5730), 4.6, 4);
        pen.Cel(Polygon(3 + sibling, 1.6, (-80, -150, 0, 5), (-30, -156), (30, -156), (80, -152, 0, 5), (76, -112, 0, 5), (38, -116), (34, -46, 0, 4), (12, -58, 0, 4), (-6, -42, 0, 4),
            (-34, -52, 0, 4), (-36, -116), (-76, -110, 0, 5)), coat, 5, 8);
        // Even siblings wear the patch on the right, odd ones on the left, and it sits 5 units
        // lower with each sibling.
        int patch = sibling % 2 == 0 ? 1 : -1;
        // The patch takes the next coat's colour and wraps at the end, so sibling 4 gets coat 0
        // and no patch has the colour of the coat beneath it.
        pen.Cel(Polygon(4, 1, (patch * 16 - 13, -112 + sibling * 5), (patch * 16 + 13, -116 + sibling * 5), (patch * 16 + 15, -92 + sibling * 5), (patch * 16 - 11, -88 + sibling * 5)),
            coats[(sibling + 1) % coats.Length].Lighter(.2), 3.6, 3);
        // Three wisps leave each sleeve and spread as they go: their tips lie at y -138, -122 and
        // -106.
        foreach (int side in Sides)
            for (int i = -1; i <= 1; i++) pen.Fill(Brush(5, (side * 78, -130), (side * 92, -128 + i * 8), (side * 104, -122 + i * 16)), straw);
        pen.Cel(Blob(0, -184, 30, 32, 2, .04), Hex(0xE2C48A), 5, 7);
        foreach (int side in Sides)
        {
            // The last sibling has round, open eyes; continue skips the two strokes below that
            // cross out the eyes of the others.
            if (sibling == 4)
            {
                pen.Cel(Blob(side * 12, -189, 10, 11), Hex(0xFFFBF0), 3.4, 2);
                pen.Fill(Blob(side * 12 - 5, -188, 4.4, 5), Ink);
                continue;
            }
            pen.Stroke(Curve(false, (side * 11 - 5, -194), (side * 11 + 5, -184)), 4, Ink);
            pen.Stroke(Curve(false, (side * 11 + 5, -194), (side * 11 - 5, -184)), 4, Ink);
        }
        // The smile is how far the middle of the mouth hangs. With 5 the corners lie at -168.5 and
        // the middle at -161, a smile; with -5 they lie at -163.5 and -171, a frown; 0 gives a
        // straight line.
        double smile = sibling switch { 1 => -5, 4 => 0, _ => 5 };
        pen.Stroke(Curve(false, (-14, -166 - smile / 2), (0, -166 + smile), (14, -166 - smile / 2)), 4, Ink);
        switch (sibling)
        {
            case 1:
                pen.Cel(Polygon(5, .8, (-32, -200, 0, 4), (32, -202, 0, 4), (25, -246, 0, 4), (-24, -245, 0, 4)), Hex(0xA8B2BC), 4.6, 6);
                pen.Stroke(Curve(false, (-30, -208), (0, -205), (30, -209)), 4, Hex(0x6A747E));
                break;
            case 3:
                pen.Cel(Smooth(Sharp(-24, -206), (-10, -236), Sharp(10, -272), (20, -236), Sharp(26, -208), (0, -202)), Hex(0xC8452E), 4.6, 6);
                pen.Cel(Blob(10, -272, 8, 8), Hex(0xFFE9A0), 3.4, 2);
                break;
            // Siblings 0, 2 and 4 come here. The third has a wide straw hat, the other two the
            // narrower felt one.
            default:
                var hat = sibling == 2 ? straw : felt;
                double brim = sibling == 2 ? 62 : 46;
                pen.Cel(Smooth((-brim, -204), (0, -214), (brim, -202), (0, -196)), hat, 4.6, 4);
                pen.Cel(Smooth((-26, -206), (-20, -240), (6, -250), (24, -236), (26, -206), (0, -202)), hat, 4.6, 5);
                break;
        }
        // The perch is the right end of the crossbar, which reaches x 82 with its top at -142;
        // move the bar and the crow must follow.
        if (sibling == 2) pen.RestingCrow(78, -146);
    });

    /// <summary>
    /// The feet are at the origin and the beak points left, which on the scarecrow's right arm
    /// means towards its head.
    /// </summary>
    static void RestingCrow(this Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        var feathers = Hex(0x3A3A52);
        pen.Cel(Smooth(Sharp(44, 6), (14, -2), (-8, 0), (-22, -14), (-18, -32), (4, -34), (24, -16)), feathers, 4, 5);
        pen.Cel(Polygon(2, .3, (-28, -40, 0, 2), (-50, -33, 0, 2), (-28, -30, 0, 2)), Hex(0xF0A02A), 3.4, 2);
        pen.Cel(Blob(-16, -38, 15, 14), feathers, 4, 4);
        pen.Fill(Blob(-20, -41, 4.6, 4.6), SKColors.White);
        pen.Fill(Blob(-21.5, -41, 2.2, 2.2), Ink);
    });

    public static void Windmill(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(20, 6, 130, 24, .45);
        pen.Tower(0, 0, 66, 46, 190, Hex(0xE6D2A8), 12);
        pen.Hat(0, -186, 66, 84, Brick, 5);
        // These four numbers repeat those given to Tower above. Door and window are placed on this
        // face, so a change to the wall has to be made in both calls.
        var face = Towers.Cylinder(66, 46, 190, 12);
        pen.Door(face, .42, 44, 72);
        pen.Window(face, .5, .56, 34, 40);
        // The four sails stand at 24, 114, 204 and 294 degrees. Each is drawn upright from the
        // hub, pole first, then cloth, then slats, and turned as a whole.
        for (int i = 0; i < 4; i++)
        {
            pen.At(-4, -206, 24 + i * 90, 1, 1, () =>
            {
                pen.Cel(Polygon(i, .6, (-5, 0), (5, 0), (5, -172), (-5, -172)), Hex(0x8A5730), 4, 3);
                pen.Cel(Polygon(i, .8, (6, -46), (46, -46), (46, -168), (6, -168)), Hex(0xF6E9CC), 4.4, 5);
                for (int slat = 0; slat < 4; slat++) pen.Stroke(Curve(false, (6, -70 - slat * 26), (46, -70 - slat * 26)), 3, Hex(0xB08A5E));
            });
        }
        // Comes last because it hides the place where the four poles meet.
        pen.Cel(Blob(-4, -206, 13, 13), Gold, 4, 3);
    });

    /// <summary>Every third goose is eating.</summary>
    public static void Goose(this Pen pen, double x, double y, double size, int seed, bool mirrored = false) => pen.Sized(x, y, size, () =>
    {
        var white = Hex(0xFBF4E4);
        var orange = Hex(0xF0902A);
        pen.GroundShadow(6, 4, 70, 14, .45);
        foreach (int side in Sides)
        {
            pen.Cord(9, 4.4, orange, (side * 14 + 4, -24), (side * 15 + 4, -1));
            pen.Cel(Polygon(seed, .4, (side * 15 - 16, 4, 0, 3), (side * 15 + 4, -7, 0, 3), (side * 15 + 12, 4, 0, 3)), orange, 3.6, 2);
        }
        // The body reaches down to -18 and the legs begin at -24, so drawing it after them hides
        // where they join.
        pen.Cel(Smooth((62, -74), (40, -100), (-10, -98), (-46, -70), (-42, -34), (-6, -18), (34, -26), (52, -50), (84, -82)), white, 5, 9);
        pen.Cel(Smooth((44, -72), (14, -84), (-16, -66), (-6, -42), (28, -40), (58, -58)), Hex(0xEFE4CE), 4.4, 6);
        // A seed of 0 eats as well, as do 3 and 6. The choice decides both the outline of the neck
        // and the place of the head.
        bool eats = seed % 3 == 0;
        if (eats) pen.Cel(Smooth((-40, -84), (-70, -92), (-104, -66), (-124, -44), (-108, -24), (-88, -42), (-60, -56), (-40, -44)), white, 5, 7);
        else pen.Cel(Smooth((-52, -66), (-56, -120), (-42, -160), (-62, -178), (-88, -166), (-86, -144), (-74, -112), (-66, -66), (-44, -50)), white, 5, 7);
        // Beak and eye hang on this point, which must lie within the head end of the neck outline
        // chosen above; change one and the other has to move too.
        double headX = eats ? -112 : -74, headY = eats ? -38 : -162;
        pen.Cel(Polygon(seed, .4, (headX - 10, headY - 9, 0, 4), (headX - 44, headY + 4, 0, 5), (headX - 10, headY + 14, 0, 4)), orange, 4.4, 3);
        pen.Dot(headX + 3, headY - 5, 6, 7, Ink);
        pen.Dot(headX + 1, headY - 7, 2.2, 2.4, SKColors.White);
    }, mirrored);

    /// <summary>As large as a head at size .4, as a gate at 3. The lower jaw has been lost.</summary>
    public static void Skull(this Pen pen, double x, double y, double size, bool hasHorns) => pen.Sized(x, y, size, () =>
    {
        var bone = Hex(0xEFE4C8);
        // The width is divided by size because the drawing is scaled afterwards, which keeps
        // outlines alike on the canvas. At size 3 it is 2.17, drawn as 6.5 again; at .4 the limit
        // of 9 holds, drawn as 3.6, since 16 would swallow so small a skull.
        double ink = Math.Clamp(6.5 / size, 2, 9);
        pen.GroundShadow(6, 0, 116, 18);
        // The horns come before the bone, so the skull covers their roots: they start at 84 from
        // the middle and the skull is 126 wide on each side.
        if (hasHorns)
            foreach (int side in Sides) pen.Cel(Strip(40, 5, (side * 84, -176), (side * 150, -186), (side * 182, -236), (side * 164, -292)), Hex(0xB87A5A), ink, 9);
        pen.Fill(RoundBox(-62, -66, 124, 66, 10), Hex(0x1C1028));
        // The teeth start at -80, above the lower edge of the skull drawn next, so they seem to
        // grow out of it. The one right of the middle is 26 long instead of 40, as if broken.
        for (int tooth = -2; tooth <= 2; tooth++) pen.Cel(RoundBox(tooth * 26 - 12, -80, 24, tooth == 1 ? 26 : 40, 7), Hex(0xFFF6E0), ink * .8, 4);
        pen.Cel(Smooth(Sharp(-72, -74), (-84, -104), (-118, -122), (-126, -186), (-84, -244), (0, -264), (84, -244), (126, -186), (118, -122), (84, -104), Sharp(72, -74), (0, -66)), bone, ink, 13);
        foreach (int side in Sides)
        {
            pen.Cel(Smooth(Sharp(side * 70, -78), (side * 98, -104), Sharp(side * 90, -4), (side * 72, -10)), bone.Shade(.2), ink, 6);
            pen.Fill(Blob(side * 52, -154, 34, 31, 3 + side, .05), Hex(0x1C1028));
            pen.Glow(side * 52, -148, 26, Hex(0xFF9A4A).Fade(.9));
        }
        pen.Fill(Smooth(Sharp(0, -124), (16, -96), (6, -92), (0, -98), (-6, -92), (-16, -96)), Hex(0x1C1028));
        pen.Line(ink * .7, (64, -236), (52, -214), (66, -202), (58, -188));
    });

    /// <summary>Leans on a wall; the top lies aside of the foot.</summary>
    public static void Ladder(this Pen pen, double x, double foot, double height, double aside)
    {
        // Half the distance between the rails, measured to their middles. It does not grow with
        // height, so a tall ladder is no wider than a short one.
        const double Half = 38;
        pen.GroundShadow(x, foot, 70, 14);
        for (int rung = 1; rung < 9; rung++)
        {
            // Rungs sit at one ninth to eight ninths of the height, none at the very foot or top.
            // The same share moves them sideways with the rails: with height 900 and aside 90,
            // rung 3 is 300 up and 30 across.
            double share = rung / 9.0;
            pen.Cord(17, 9, Hex(0xB98550), (x - Half + aside * share, foot - height * share), (x + Half + aside * share, foot - height * share - 4));
        }
        // The rails follow the rungs and cover their ends.
        foreach (int side in Sides) pen.Cel(Strip(20, 17, (x + side * Half, foot), (x + side * Half + aside, foot - height)), Hex(0x8A5730), 5.5, 5);
    }

    /// <summary>They were meant for somebody.</summary>
    public static void Arrows(this Pen pen, double x, double y, double size, int seed) => pen.Sized(x, y, size, () =>
    {
        for (int arrow = 0; arrow < 4; arrow++)
        {
            double foot = arrow * 42 - 66;
            // Shadow and arrow both use this offset, so an arrow that stands nearer or farther
            // keeps its shadow at its foot.
            double sink = Dice.SwingAt(seed, arrow) * 14;
            pen.GroundShadow(foot + 8, sink, 20, 5);
            // The lean is picked with seed + 1, so it does not simply repeat the pick that moved
            // the foot.
            pen.At(foot, sink, 18 + Dice.SwingAt(seed + 1, arrow) * 16, 1, 1, () =>
            {
                pen.Cord(9, 4, Hex(0xB98550), (0, 2), (0, -112));
                foreach (int side in Sides) pen.Cel(Polygon(arrow, .4, (0, -78), (side * 17, -94), (side * 17, -128), (0, -112)), arrow % 2 == 0 ? Brick : Hex(0xF4EAD4), 3.6, 3);
            });
        }
    });

    /// <summary>A log that has knocked politely so far.</summary>
    public static void BatteringRam(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        var wood = Hex(0x9A6236);
        var iron = Hex(0x7A7A8A);
        pen.GroundShadow(10, 4, 190, 22);
        foreach (int side in Sides) pen.Cel(Strip(15, 13, (side * 92 - 26, -20), (side * 80, -150), (side * 92 + 26, -20)), wood.Shade(.3), 4.6, 4);
        pen.Cel(RoundBox(-118, -160, 236, 18, 5), wood.Shade(.2), 4.6, 4);
        // The ropes run from the beam down to -92, below the log's upper edge at -106; the log is
        // drawn next and covers their ends.
        foreach (int side in Sides) pen.Cord(7, 3, Hex(0xE0C48A), (side * 70, -146), (side * 64, -92));
        pen.Cel(RoundBox(-150, -106, 296, 50, 20), wood, 5, 9);
        // The numbers are left edges. The bands stick out 4 units above and below the log, so they
        // look wrapped around it.
        foreach (int band in (int[])[-90, 60]) pen.Cel(RoundBox(band, -110, 22, 58, 5), iron, 4.4, 4);
        pen.Cel(Smooth(Sharp(130, -112), (172, -108), (190, -80), (172, -54), Sharp(130, -50)), iron, 5, 8);
        foreach (int side in Sides)
        {
            pen.Cel(Blob(side * 92, -18, 27, 27, 3, .01, 12), wood.Light(.3), 5, 5);
            pen.Cel(Blob(side * 92, -18, 9, 9), iron, 3.6, 2);
        }
    });

    /// <summary>A post with boards; a negative lean points left.</summary>
    public static void Signpost(this Pen pen, double x, double y, double size, params ReadOnlySpan<int> boards)
    {
        // A lambda cannot capture the span in boards, so the frame that Sized would give is set up
        // here and undone by Restore at the end. What is drawn between the two is in local units.
        pen.Canvas.Save();
        pen.Canvas.Translate((float)x, (float)y);
        pen.Canvas.Scale((float)size);
        pen.GroundShadow(6, 2, 34, 9);
        pen.Cel(Polygon(3, 1, (-8, 2), (-6, -190), (7, -190), (9, 2)), Hex(0x7B4A28), 4.6, 5);
        for (int i = 0; i < boards.Length; i++)
        {
            // The value multiplies the x of each corner, so its sign turns the board and its
            // amount stretches it: 1 puts the tip at 94, -1 at -94. Pass 1 or -1 for a board of
            // normal length.
            int side = boards[i];
            // Boards hang 40 units apart from the top, in the order given. Four end above the
            // ground, the fourth at -26; a fifth would reach below it. Without boards only the
            // post is drawn.
            double top = -178 + i * 40;
            pen.Cel(Polygon(i + 4, 1.2, (side * -22, top), (side * 70, top + i * 2), (side * 94, top + 16, 0, 3), (side * 70, top + 32), (side * -22, top + 30)), Hex(0xB98550), 4.6, 5);
            pen.Stroke(Curve(false, (side * -8, top + 15), (side * 30, top + 16), (side * 62, top + 15)), 4, Ink.Fade(.6));
        }
        pen.Canvas.Restore();
    }

    /// <summary>A striped tent with its flap open.</summary>
    public static void Tent(this Pen pen, double x, double y, double size, SKColor colour, int seed) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(10, 4, 170, 26, .5);
        pen.Cel(Polygon(seed, 1, (-130, 0, 0, 6), (-104, -96, 4), (0, -190, 10, 4), (104, -96, 10), (130, 0, 4, 6)), colour, 6, 12);
        // The step of 4 leaves just -2 and 2: one pale stripe on each side, both running together
        // at the top.
        for (int i = -2; i <= 2; i += 4) pen.Fill(Polygon(seed, .5, (i * 44 - 22, 0), (i * 35 - 18, -96), (0, -186), (i * 35 + 18, -96), (i * 44 + 22, 0)), Hex(0xF6E6C4).Fade(.9));
        pen.Fill(Polygon(seed, .5, (-30, 0), (0, -100), (30, 0)), Hex(0x3A2230));
        pen.Flag(0, -188, colour, 1.3);
    });
}
