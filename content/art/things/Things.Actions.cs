/*
 * Paints small pictures for buttons, such as arrows, a padlock or a bin, onto the Pen it is given.
 * Forms supplies outlines like Cut, Blob and Curve, and the pen lays them down one after another,
 * so a later call covers an earlier one and the order of lines decides what stands in front.
 * Coordinates are centred near (0, 0) with y growing downward, and the pictures reach roughly
 * fifty units out. Plain variants such as ArrowUp, Exclamation and Gem call a sibling that takes
 * the colour. Nothing is kept between calls.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Signs for what a button does.</summary>
partial class Things
{
    public static void ArrowUp(Pen pen) => ArrowUpward(pen, Hex(0x7CC23E));

    /// <summary>
    /// The outline points right with its tip at (42, 0). The turn of -90 degrees carries that tip
    /// to (0, -42), which is up because y grows downward.
    /// </summary>
    public static void ArrowUpward(Pen pen, SKColor colour) =>
        pen.At(0, 0, -90, 1, 1, () => pen.Cel(Cut(.6, (-38, -14, 0, 4), (2, -14, 0, 3), (2, -36, 0, 4), (42, 0, 0, 5), (2, 36, 0, 4), (2, 14, 0, 3), (-38, 14, 0, 4)), colour, 5, 6));

    public static void Swap(Pen pen)
    {
        pen.At(0, -17, 0, .8, .8, () => pen.Cel(Cut(.6, (-46, -10, 0, 4), (10, -10, 0, 3), (10, -28, 0, 4), (48, 0, 0, 5), (10, 28, 0, 4), (10, 10, 0, 3), (-46, 10, 0, 4)), Hex(0x7CC23E), 6, 5));
        // The horizontal scale of -.8 mirrors the arrow, so its tip lands at x = -38.4 and it
        // points left. The outline is written out twice, so a change to one arrow must be repeated
        // in the other to keep them a pair.
        pen.At(0, 20, 0, -.8, .8, () => pen.Cel(Cut(.6, (-46, -10, 0, 4), (10, -10, 0, 3), (10, -28, 0, 4), (48, 0, 0, 5), (10, 28, 0, 4), (10, 10, 0, 3), (-46, 10, 0, 4)), Hex(0x4FA3C4), 6, 5));
    }

    /// <summary>Four arrows from one middle.</summary>
    public static void Move(Pen pen)
    {
        // Half the width of a shaft, half the width of a head, then the distances from the middle
        // to the base of a head and to its tip. Keeping Arm < Head < Neck < Reach stops
        // neighbouring heads from running into each other.
        const double Arm = 7, Head = 18, Neck = 26, Reach = 46;
        // The corners go clockwise from the top tip, one row per quarter. Each row is the one
        // before turned by 90 degrees, (x, y) becoming (-y, x), so (18, -26) in the first is (26,
        // 18) in the second.
        pen.Cel(Cut(.4,
            (0, -Reach, 0, 4), (Head, -Neck, 0, 3), (Arm, -Neck, 0, 2), (Arm, -Arm, 0, 2), (Neck, -Arm, 0, 2), (Neck, -Head, 0, 3),
            (Reach, 0, 0, 4), (Neck, Head, 0, 3), (Neck, Arm, 0, 2), (Arm, Arm, 0, 2), (Arm, Neck, 0, 2), (Head, Neck, 0, 3),
            (0, Reach, 0, 4), (-Head, Neck, 0, 3), (-Arm, Neck, 0, 2), (-Arm, Arm, 0, 2), (-Neck, Arm, 0, 2), (-Neck, Head, 0, 3),
            (-Reach, 0, 0, 4), (-Neck, -Head, 0, 3), (-Neck, -Arm, 0, 2), (-Arm, -Arm, 0, 2), (-Arm, -Neck, 0, 2), (-Head, -Neck, 0, 3)), Cream, 5, 4);
    }

    public static void Information(Pen pen)
    {
        pen.Cel(Blob(0, 0, 42, 42, 1, .01), Gold, 5, 7);
        pen.Cel(Blob(0, 0, 33, 33, 1, .01), Hex(0x3F7E9A), 3.4, 5);
        pen.Cel(Blob(0, -17, 6.5, 6.5, 1), Cream, 3, 0);
        pen.Cel(Cut(.3, (-9, -5, 0, 3), (6, -5, 0, 3), (6, 17, 0, 3), (11, 17, 0, 3), (11, 24, 0, 3), (-11, 24, 0, 3), (-11, 17, 0, 3), (-6, 17, 0, 3), (-6, 3, 0, 2), (-9, 3, 0, 2)), Cream, 3, 0);
    }

    public static void Question(Pen pen)
    {
        Bubble(pen);
        pen.Text("?", 0, 12, 54, Hex(0xC2512E));
    }

    /// <summary>
    /// The tail is the point at (-16, 40). Chat draws the same ten points from its own list, so
    /// change both if the two bubbles are to stay alike.
    /// </summary>
    static void Bubble(Pen pen) => pen.Cel(Smooth((-42, -8), (-30, -32), (0, -38), (30, -32), (42, -8), (30, 16), (4, 22), (-16, 40), (-14, 20), (-32, 14)), Paper, 5, 7);

    public static void Exclamation(Pen pen) => Exclamations(pen, Hex(0xE0472F));

    public static void Exclamations(Pen pen, SKColor colour)
    {
        pen.Cel(Cut(.5, (-13, -46, 0, 7), (13, -46, 0, 7), (8, 14, 0, 5), (-8, 14, 0, 5)), colour, 5, 6);
        pen.Cel(Blob(0, 33, 12, 12, 1, .02), colour, 5, 5);
    }

    public static void Forbidden(Pen pen)
    {
        using var ring = Blob(0, 0, 34, 34, 1, .01, 12).Path;
        pen.Cord(ring, 22, 12, Hex(0xD8432C));
        using var bar = Curve(false, (-23, -23), (23, 23));
        pen.Stroke(bar, 21, Ink);
        // The bar's ink, 21 wide, has just run across the ring: its ends at (23, 23) lie about
        // 32.5 from the middle, inside the ring's band of about 28 to 40. Painting the red ring
        // again hides that ink, and the red bar then joins it without a seam.
        pen.Stroke(ring, 12, Hex(0xD8432C));
        pen.Stroke(bar, 12, Hex(0xD8432C));
    }

    public static void Magnifier(Pen pen)
    {
        // The handle goes first so that the rim covers its inner end: (14, 14) is about 31 from
        // the rim's middle at (-8, -8), and the rim's radius is 33.
        pen.Cel(Strip(15, 17, (14, 14), (40, 42)), Timber, 5, 4);
        pen.Cel(Blob(-8, -8, 33, 33, 1, .01), Gold, 5, 5);
        pen.Cel(Blob(-8, -8, 24, 24, 1, .01), Hex(0xBFE6EC), 3.4, 5);
        pen.Shine(-18, -18, 9, 4, -45);
    }

    public static void Compass(Pen pen)
    {
        pen.Cel(Blob(0, 2, 41, 41, 1, .01), Gold, 5, 6);
        pen.Cel(Blob(0, 2, 32, 32, 1, .01), Paper, 3, 5);
        // The needle is drawn around its own (0, 0), which lands on the middle of the face, so
        // both halves tilt together about the pivot. Their length of 28 stays inside the paper
        // disc of radius 32.
        pen.At(0, 2, 32, 1, 1, () =>
        {
            pen.Cel(Cut(.2, (0, -28, 0, 1), (8, 0, 0, 1), (-8, 0, 0, 1)), Hex(0xD8432C), 3, 2);
            pen.Cel(Cut(.2, (0, 28, 0, 1), (8, 0, 0, 1), (-8, 0, 0, 1)), Steel, 3, 2);
        });
        pen.Dot(0, 2, 3.6, 3.6, Ink);
    }

    public static void LockOpen(Pen pen)
    {
        // The first end, at y = -6, is hidden by the body, whose top edge is at -8. The last end,
        // at (-30, -22), hangs free above it, and that makes the lock look open; in Lock both ends
        // are hidden.
        pen.Cord(18, 9, Steel, (14, -6), (14, -26), (0, -42), (-22, -38), (-30, -22));
        pen.Cel(RoundBox(-30, -8, 60, 48, 9), Gold, 5, 7);
        pen.Dot(0, 10, 6, 6, Ink);
        pen.Box(-3, 10, 6, 16, Ink);
    }

    public static void PriceTag(Pen pen) => pen.At(0, 0, -18, 1, 1, () =>
    {
        pen.Cel(Cut(.6, (-44, 0, 0, 5), (-24, -24, 0, 5), (42, -24, 0, 6), (42, 24, 0, 6), (-24, 24, 0, 5)), Hex(0xD8432C), 5, 7);
        pen.Cel(Blob(-27, 0, 5, 5, 1), Hex(0x5A1A1A), 2.6, 0);
        pen.Text("%", 10, 14, 42, Cream);
    });

    public static void Bin(Pen pen)
    {
        pen.Cel(Cut(.6, (-28, -20), (28, -20), (22, 44, 0, 7), (-22, 44, 0, 7)), Steel, 5, 8);
        // The ribs stand 13 apart at the top and 11 at the bottom, to follow the body as it
        // narrows. For i = 1 the rib runs from (13, -8) to (11, 34).
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (i * 13, -8), (i * 11, 34)), 4, DarkSteel);
        pen.Cel(Cut(.6, (-36, -32, 0, 4), (36, -32, 0, 4), (36, -18, 0, 4), (-36, -18, 0, 4)), Steel, 5, 4);
        pen.Cord(9, 4, Steel, (-10, -33), (-8, -43), (8, -43), (10, -33));
    }

    public static void Bubbles(Pen pen)
    {
        pen.Cel(Cut(.7, (-34, -2), (34, -2), (27, 42, 0, 7), (-27, 42, 0, 7)), Hex(0xA8713C), 5, 7);
        pen.Fill(Cut(.3, (-32, 12), (32, 12), (31, 20), (-31, 20)), Steel);
        foreach (var (x, y, radius) in new[] { (-20, -8, 14), (6, -14, 17), (26, -4, 11), (-4, -36, 9), (22, -34, 7) })
        {
            pen.Cel(Blob(x, y, radius, radius, 1, .01), Hex(0xD8F0F6), 4.2, 4);
            // The glint scales with its bubble and sits up and to the left. For the bubble (-20,
            // -8, 14) it lies at (-24.2, -12.9) with radii 3.08 and 2.52.
            pen.Dot(x - radius * .3, y - radius * .35, radius * .22, radius * .18, SKColors.White);
        }
    }

    public static void Scales(Pen pen)
    {
        pen.Cord(13, 6, Gold, (0, -36), (0, 38));
        pen.Cel(Cut(.5, (-20, 36, 0, 4), (20, 36, 0, 4), (24, 46, 0, 4), (-24, 46, 0, 4)), Gold, 4.6, 4);
        pen.Cord(12, 5.5, Gold, (-34, -22), (0, -32), (34, -36));
        // These points repeat the two ends of the beam, so they must move with it. The left end is
        // 14 lower, and its pan hangs lower by as much.
        foreach (var (x, y) in new[] { (-34, -22), (34, -36) })
        {
            pen.Stroke(Curve(false, new Knot(x - 13, y + 30), Sharp(x, y), new Knot(x + 13, y + 30)), 3.4, Ink);
            pen.Cel(Smooth(Sharp(x - 17, y + 30), (x, y + 44), Sharp(x + 17, y + 30)), Gold, 4.4, 3);
        }
    }

    public static void Hammer(Pen pen) => pen.At(0, 0, 32, 1, 1, () =>
    {
        pen.Cel(Cut(.6, (-5.5, -24), (5.5, -24), (7, 50), (-7, 50)), Timber, 4.5, 4);
        pen.Cel(Cut(.6, (-32, -44, 0, 5), (28, -44, 0, 5), (32, -20, 0, 5), (-32, -18, 0, 5)), Steel, 5, 7);
    });

    public static void Gem(Pen pen) => Gems(pen, Hex(0x3FA7E0));

    public static void Gems(Pen pen, SKColor colour)
    {
        pen.Cel(Cut(.4, (-40, -10, 0, 3), (-22, -34, 0, 3), (22, -34, 0, 3), (40, -10, 0, 3), (0, 40, 0, 4)), colour, 5, 0);
        pen.Fill(Cut(0, (-20, -31), (0, -31), (-12, -11), (-36, -11)), colour.Light(1.8).Fade(.8));
        pen.Fill(Cut(0, (-12, -9), (12, -9), (0, 36)), colour.Light(1).Fade(.6));
        pen.Fill(Cut(0, (14, -9), (37, -9), (2, 36)), colour.Shade(1.1).Fade(.8));
        pen.Stroke(Curve(false, (-39, -10), (39, -10)), 2.6, Ink.Fade(.55));
    }

    public static void Socket(Pen pen)
    {
        pen.Cel(Blob(0, 0, 40, 40, 1, .01), Gold, 5, 7);
        pen.Cel(Blob(0, 0, 26, 26, 1, .01), Hex(0x4A3426), 4, 0);
        for (int i = 0; i < 4; i++)
        {
            // Starting at 45 degrees puts the claws on the diagonals, the first at about (21.9,
            // 21.9). They reach from 24.5 to 37.5 out and so grip the edge of the hole at 26.
            double angle = Math.PI / 4 + i * Math.PI / 2;
            pen.Cel(Blob(Math.Cos(angle) * 31, Math.Sin(angle) * 31, 6.5, 6.5, 1), Gold.Light(.8), 3.4, 2);
        }
    }

    public static void Nut(Pen pen)
    {
        var corners = new Corner[6];
        // Corner 0 is (42, 0) and corner 1 about (21, 36.4), so the nut has points at left and
        // right and flat edges above and below.
        for (int i = 0; i < 6; i++) corners[i] = (Math.Cos(i * Math.PI / 3) * 42, Math.Sin(i * Math.PI / 3) * 42, 0, 5);
        pen.Cel(Polygon(3, .5, corners), Hex(0xD99A4A), 5, 8);
        pen.Cel(Blob(0, 0, 17, 17, 1, .01), Hex(0x4A3426), 4, 0);
    }

    public static void Mask(Pen pen)
    {
        pen.Cel(Smooth((-42, -20), (0, -30), (42, -20), (34, 20), (10, 42), (-10, 42), (-34, 20)), Cream, 5, 8);
        foreach (int side in Sides) pen.Fill(Smooth((side * 6, -4), (side * 18, -12), (side * 30, -4), (side * 18, 3)), Ink);
        pen.Fill(Smooth((-18, 16), (0, 20), (18, 16), (0, 32)), Brick);
        pen.Cel(Smooth((0, -26), (-10, -44), (-30, -48), (-18, -32)), Hex(0x8A5AA8), 4, 3);
        pen.Cel(Smooth((0, -26), (10, -44), (30, -48), (18, -32)), Hex(0x3F9BC4), 4, 3);
    }

    public static void Sparkles(Pen pen)
    {
        foreach (var (x, y, radius) in new[] { (-8, 6, 36), (26, -24, 20), (24, 28, 14) }) pen.FourStar(x, y, radius, Gold);
    }

    /// <summary>
    /// Alternates tips at the full radius with notches at .32 of it, one every 45 degrees; a radius
    /// of 36 gives notches 11.52 out. The tips fall on even steps and so point right, down, left
    /// and up.
    /// </summary>
    static void FourStar(this Pen pen, double x, double y, double radius, SKColor colour)
    {
        var corners = new Corner[8];
        for (int i = 0; i < 8; i++)
        {
            double angle = i * Math.PI / 4, length = i % 2 == 0 ? radius : radius * .32;
            corners[i] = (x + Math.Cos(angle) * length, y + Math.Sin(angle) * length, 0, 2);
        }
        pen.Cel(Polygon(5, 0, corners), colour.Light(.6), 4.4, 3, false);
    }

    public static void Camera(Pen pen)
    {
        pen.Cel(RoundBox(-42, -22, 62, 50, 8), Hex(0x6A5A9A), 5, 7);
        pen.Cel(Cut(.5, (18, -4, 0, 3), (42, -20, 0, 4), (42, 26, 0, 4), (18, 10, 0, 3)), Hex(0x6A5A9A), 5, 4);
        pen.Cel(Blob(-12, 3, 14, 14, 1, .01), Hex(0xBFE6EC), 4, 4);
        pen.Dot(-33, -13, 4, 4, Hex(0xE0472F));
    }

    public static void Television(Pen pen)
    {
        foreach (int side in Sides) pen.Stroke(Curve(false, (0, -24), (side * 20, -46)), 5, Ink);
        pen.Cel(RoundBox(-42, -26, 84, 62, 9), Timber, 5, 7);
        pen.Cel(RoundBox(-34, -18, 54, 46, 8), Hex(0x9AD0D8), 3.6, 6);
        pen.Cel(Cut(.3, (-16, -6, 0, 2), (8, 5, 0, 2), (-16, 16, 0, 2)), Cream, 3.4, 2);
        // A collection expression has no type of its own, so the loop needs the cast. The knobs
        // stand in the strip between the screen's edge at 20 and the cabinet's at 42.
        foreach (int y in (ReadOnlySpan<int>)[-8, 8]) pen.Cel(Blob(31, y, 5, 5, 1), Gold, 3, 1);
    }

    public static void PortraitFrame(Pen pen, SKColor colour)
    {
        // Serves both as the painted back and as the clip, so the rays and the figure end at the
        // same edge.
        var field = RoundBox(-35, -37, 70, 74, 4);
        pen.Cel(RoundBox(-43, -45, 86, 90, 8), colour, 5, 7);
        pen.Cel(field, colour.Shade(.5), 3, 0);
        pen.Clip(field, () =>
        {
            // Ten rays stand 36 degrees apart and are each about 21 degrees wide, so the darker
            // back shows between them. They reach 60 out, past the field's corners at about 51,
            // and the clip trims the rest.
            for (int i = 0; i < 10; i++) pen.At(0, 0, i * 36, 1, 1, () => pen.Fill(Cut(0, (0, 0), (-11, -60), (11, -60)), colour.Light(1.4)));
            pen.Sized(0, 14, .58, () => Pawn(pen, Brick));
        });
    }
}
