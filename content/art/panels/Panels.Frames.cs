/*
 * Paints the surfaces that contents lie on. Frame picks a part by the rest of its name, and the
 * timber frames are layered from the back: Drop, TimberRing, a parchment or dark ground, then gold
 * over the seam, with brass corners last on the dialog. The layers agree only through their
 * numbers, so the inset of a ground must equal the width of the timber around it. Recess also
 * serves the check box and the scroll trough, and TipGround gives a tool tip and its tail one
 * colour.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What contents lie on: dialogs, panels, recesses, rows, tool tips.</summary>
partial class Panels
{
    static PanelPart? Frame(ArtName name) => name.Rest switch
    {
        "dialog" => new(288, 112, 28, pen =>
        {
            Drop(pen, 288, 26, .5, 11, 12);
            TimberRing(pen, 288, 40, 26);
            Sheet(pen, 288, 40, 12, 34);
            GoldBead(pen, 288, 42, 6, 12);
            BrassCorners(pen, 288, 76);
        }),
        "panel" => new(208, 64, 20, pen =>
        {
            Drop(pen, 208, 18, .4, 8, 8);
            TimberRing(pen, 208, 20, 18);
            Sheet(pen, 208, 20, 9, 22);
            GoldLine(pen, 208, Hex(0xC99A4A));
        }),
        "dark" => new(208, 64, 20, DarkFrame),
        "paper" => new(512, 0, 0, Fibres),
        "recess" => new(120, 36, 4, pen => Recess(pen, 120, Hex(0xDFC793), Hex(0xA67C42).Fade(.55), Hex(0xB48A4C).Fade(.45), Hex(0x8F6735), Hex(0xFFF5DA))),
        "recess/dark" => new(120, 36, 4, pen => Recess(pen, 120, Hex(0x2B1B12), Hex(0x120905).Fade(.8), Hex(0x120905).Fade(.5), Ink, Hex(0xA06F3E))),
        "row" => Row(Hex(0xECD9AC), Hex(0xAE864C), 2.6),
        "row/odd" => Row(Hex(0xE3CB98), Hex(0xAE864C), 2.6),
        "row/chosen" => Row(Hex(0xF7D27A), DarkGold, 4),
        "row/off" => Row(Hex(0xCDBE9E), Hex(0x9C8C6C), 2.6),
        "tip" => new(120, 44, 18, ToolTip),
        "tip/tail" => new(44, 30, 0, 4, pen => TipTail(pen)),
        _ => null,
    };

    /// <summary>Four mitred timbers with grain along each side, so that stretching never shows.</summary>
    static void TimberRing(Pen pen, double size, double width, double radius)
    {
        double inner = size - width;
        var ring = RoundBox(0, 0, size, size, radius);
        pen.Ink(ring, 3.4);
        // Fills the whole square and not just a ring, so the caller must lay a ground over what is
        // inside the timbers.
        pen.Fill(ring, Timber);
        pen.Clip(ring, () =>
        {
            // Top and left are brighter than right and bottom, as if lit from the upper left. The
            // outer points are square corners, which the clip cuts to the ring's round ones.
            Side(1.26, (0, 0), (size, 0), (inner, width), (width, width));
            Side(1.12, (0, 0), (width, width), (width, inner), (0, size));
            Side(.84, (size, 0), (size, size), (inner, inner), (inner, width));
            Side(.74, (0, size), (width, inner), (inner, inner), (size, size));
            Grain(2.5, 4, Timber.Light(1.3).Fade(.55));
            Grain(width * .36, 2.2, Ink.Fade(.30));
            Grain(width * .62, 1.8, Ink.Fade(.22));
            Grain(width * .50, 1.6, Timber.Light().Fade(.28));
            Mitre((0, 0), (width, width));
            Mitre((size, 0), (inner, width));
            Mitre((0, size), (width, inner));
            Mitre((size, size), (inner, inner));
        });

        void Side(double brightness, params ReadOnlySpan<Corner> corners) => pen.Fill(Polygon(1, 0, corners), Timber.Times(brightness));
        // Far from the edge the radius would shrink towards zero or below, so 2 is the least: in
        // the dialog 26 - 24.8 = 1.2 becomes 2.
        void Grain(double inset, double thickness, SKColor colour) => pen.Stroke(RoundBox(inset, inset, size - 2 * inset, size - 2 * inset, Math.Max(2, radius - inset)), thickness, colour);
        void Mitre(Knot from, Knot to) => pen.Stroke(Curve(false, from, to), 2.4, Ink.Fade(.5));
    }

    /// <summary>Parchment with a browned edge.</summary>
    static void Sheet(Pen pen, double size, double inset, double radius, double burn)
    {
        const int Burns = 5;
        var sheet = RoundBox(inset, inset, size - 2 * inset, size - 2 * inset, radius);
        pen.Fill(sheet, Hex(0xF0E1BB));
        pen.Clip(sheet, () =>
        {
            // A stroke lies half on each side of the edge, and the clip keeps the inner half. With
            // burn 34 those halves are 34, 27.9, 21.8, 15.6 and 9.5 wide, so the thin tints pile
            // up towards the edge. With more than six burns the width would fall below zero.
            for (int i = 0; i < Burns; i++) pen.Stroke(sheet, burn * (2 - i * .36), Hex(0xB98A48).Fade(.13));
            pen.Stroke(sheet, 7, Hex(0x7A4E22).Fade(.35));
            pen.At(3, 5, () => pen.Stroke(sheet, 9, Hex(0x3A2010).Fade(.26)));
        });
    }

    static void GoldBead(Pen pen, double size, double inset, double width, double radius)
    {
        Shape Ring(double grow) => RoundBox(inset - grow, inset - grow, size - 2 * (inset - grow), size - 2 * (inset - grow), radius + grow);
        pen.Stroke(Ring(0), width + 5, Ink);
        // The outer ring less the inner one leaves a band as wide as asked: for the dialog's 6 it
        // runs from 39 to 45 inward. The ink below is 5 wider and shows 2.5 on each side.
        pen.Gradient(Ring(width / 2) - Ring(-width / 2), SKPoint.Empty, new SKPoint((float)size / 2, (float)size), LightGold, Gold, DarkGold);
    }

    static void GoldLine(Pen pen, double size, SKColor colour)
    {
        // The 20 is fixed, so this fits only frames whose timber is 20 wide.
        pen.Stroke(RoundBox(20, 20, size - 40, size - 40, 9), 4, Ink);
        pen.Stroke(RoundBox(24.5, 24.5, size - 49, size - 49, 7), 2.6, colour);
    }

    static void BrassCorners(Pen pen, double size, double length)
    {
        const double Reach = 7;
        foreach (int right in Sides)
        {
            foreach (int down in Sides)
            {
                double cornerX = right < 0 ? -Reach : size + Reach;
                double cornerY = down < 0 ? -Reach : size + Reach;
                Corner[] corners = [At(0, 0, 14), At(1, 0, 9), At(.93, .22, 7), At(.58, .30, 10), At(.48, .48, 9), At(.30, .58, 10), At(.22, .93, 7), At(0, 1, 9)];
                // Mirroring in one direction alone turns the order of the points around, as at the
                // upper right, where 1 * -1 is below zero. Reversing them lets all four plates run
                // the same way round.
                if (right * down < 0) Array.Reverse(corners);
                pen.Cel(Polygon(1, .4, corners), Gold, 4.4, 5);
                var rivet = At(.27, .27, 0);
                pen.Ink(Blob(rivet.X, rivet.Y, 8, 8, 1, .01), 2);
                pen.Fill(Blob(rivet.X, rivet.Y, 8, 8, 1, .01), DarkGold);
                pen.Dot(rivet.X - 2, rivet.Y - 2.5, 3.4, 3, Hex(0xFFF3B8));

                // Steps inward, in shares of length, from a point 7 outside the frame: the upper
                // left rivet lies at -7 + .27 * 76 = 13.5 both ways. This relies on right and down
                // being -1 or 1.
                Corner At(double along, double across, double radius) => (cornerX - right * along * length, cornerY - down * across * length, 0, radius);
            }
        }
    }

    static void DarkFrame(Pen pen)
    {
        const double Size = 208;
        Drop(pen, Size, 18, .45, 8, 8);
        TimberRing(pen, Size, 20, 18);
        var ground = RoundBox(20, 20, Size - 40, Size - 40, 9);
        pen.Fill(ground, Hex(0x3B2716));
        pen.Clip(ground, () =>
        {
            for (int i = 0; i < 4; i++) pen.Stroke(ground, 30 - i * 7, Hex(0x150B08).Fade(.2));
        });
        GoldLine(pen, Size, DarkGold);
    }

    static void Recess(Pen pen, double size, SKColor ground, SKColor shade, SKColor edge, SKColor line, SKColor light)
    {
        var hollow = RoundBox(0, 0, size, size, 14);
        pen.Fill(hollow, ground);
        pen.Clip(hollow, () =>
        {
            pen.Band(hollow, 5, 7, shade);
            pen.Stroke(hollow, 12, edge);
        });
        pen.Stroke(hollow, 3.4, line);
        // The clip keeps the lower half, so that light catches only the lower lip. The line runs
        // outside the hollow and reaches 3.2 beyond the size.
        pen.Clip(RoundBox(-4, size * .5, size + 8, size, 0), () => pen.Stroke(RoundBox(-2, -2, size + 4, size + 4, 16), 2.4, light.Fade(.65)));
    }

    static PanelPart Row(SKColor colour, SKColor line, double width) => new(72, 20, 4, pen =>
    {
        var row = RoundBox(0, 0, 72, 72, 11);
        pen.Fill(row, colour);
        pen.Band(row, 2, 3, colour.Light(1.6));
        pen.Band(row, -2, -3, colour.Shade(.6).Fade(.6));
        pen.Stroke(row, width, line);
    });

    static readonly SKColor TipGround = Hex(0x2C1D16);

    static void ToolTip(Pen pen)
    {
        const double Size = 120;
        Drop(pen, Size, 16, .45, 8, 7);
        var rim = RoundBox(0, 0, Size, Size, 16);
        pen.Ink(rim, 3.6);
        pen.Fill(rim, DarkGold);
        var ground = RoundBox(4.5, 4.5, Size - 9, Size - 9, 12);
        pen.Fill(ground, TipGround);
        pen.Band(ground, 2, 3, Hex(0x6B4A30));
        pen.Stroke(ground, 2, Ink);
    }

    /// <summary>Points down at what a tool tip speaks of; its upper edge covers the tip's rim.</summary>
    static void TipTail(Pen pen)
    {
        // The tops lie at 5, 3 and 0, so the ground reaches highest and opens the tail into the
        // tip, while the points at 29 and 21 leave a gold edge below.
        pen.Ink(Polygon(1, 0, (4, 5, 0, 1), (40, 5, 0, 1), (22, 29, 0, 3)), 3.4);
        pen.Fill(Polygon(1, 0, (4, 3, 0, 1), (40, 3, 0, 1), (22, 29, 0, 3)), DarkGold);
        pen.Fill(Polygon(1, 0, (7, 0, 0, 1), (37, 0, 0, 1), (22, 21, 0, 3)), TipGround);
    }

    /// <summary>Fibres and specks to be tiled over a parchment after it was stretched. What leaves one side comes back on the other.</summary>
    static void Fibres(Pen pen)
    {
        const int Size = 512, Fibres = 26;
        var dice = new Dice(5);
        for (int i = 0; i < Fibres; i++)
        {
            // The dice are thrown before the copies are drawn, so that the nine copies of a fibre
            // match. The order of throws fixes the picture: one more or fewer changes the fibres
            // that follow.
            double x = dice.Between(0, Size);
            double y = dice.Between(0, Size);
            double length = dice.Between(8, 26);
            double tilt = dice.Swing(.5);
            double bend = dice.Swing(2);
            double width = dice.Between(1.2, 2.2);
            double strength = dice.Between(.10, .24);
            double stainX = dice.Between(24, 90);
            double stainY = dice.Between(16, 50);
            // Draws at -512, 0 and +512 both ways. A fibre from 500 to 526 runs off the right, and
            // its copy from -12 to 14 enters on the left. Fibres and stains reach far less than
            // 512, so one neighbour on each side is enough.
            for (double left = x - Size; left <= x + Size; left += Size)
            {
                for (double top = y - Size; top <= y + Size; top += Size)
                {
                    pen.Stroke(Curve(false, (left, top), (left + length * .5, top + length * tilt * .3 + bend), (left + length, top + length * tilt)), width, Hex(0xA87E45).Fade(strength));
                    // Goes with fibres 0, 9 and 18. The seed is i and not the place, so a stain
                    // cut by the edge meets its own outline on the other side.
                    if (i % 9 == 0) pen.Fill(Blob(left, top, stainX, stainY, i, .2), Hex(0xC79F5C).Fade(.08));
                }
            }
        }
    }
}
