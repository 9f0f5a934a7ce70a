/*
 * Paints curtains, hanging swags, footlights and a round platform through extension methods on
 * Pen. The methods work from back to front, so the order of the calls decides what covers what:
 * shadow and ink go under the colour, folds and light are clipped to the shape on top. Curtain and
 * Valance both finish with GoldRope, and Curtain hangs a Tassel where its rope holds the cloth.
 * The class keeps no state; place, size and colour come in as arguments.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Curtains, boards and lights of a stage.</summary>
static class StageParts
{
    /// <summary>A heavy curtain, gathered to its outer edge by a rope.</summary>
    /// <param name="side">-1 hangs at the left and is gathered to the left, 1 the other way round.</param>
    public static void Curtain(this Pen pen, double left, double right, double top, double bottom, int side, SKColor colour)
    {
        const int Folds = 9, Steps = 14;
        const double Tie = .58;
        double width = right - left;
        // The rope sits 58 percent of the way down. At uses the same Tie for the narrowest point,
        // so moving one moves the other.
        double ropeY = double.Lerp(top, bottom, Tie);
        var cloth = Strip(0, 1);
        // The offset is 26 to the right for the left curtain and 26 to the left for the right one,
        // so both shadows fall towards the middle of the stage.
        pen.At(-side * 26, 14, () => pen.Blur(cloth, Hex(0x140818).Fade(.6), 26));
        pen.Ink(cloth, 6.5);
        for (int fold = 0; fold < Folds; fold++)
        {
            double from = fold / (double)Folds, to = (fold + 1) / (double)Folds;
            // The left curtain draws its fold tones with 4 and the right one with 6, so the two
            // need not match.
            var tone = colour.Times(.86 + .24 * Dice.At(side + 5, fold));
            var start = At(from, 0);
            var end = At(to, 0);
            // With side 1 the fold runs from right to left, so start lies right of end. Min and
            // Max keep the gradient running left to right, and both curtains are shaded from the
            // same direction.
            pen.Gradient(Strip(from, to), new SKPoint(Math.Min(start.X, end.X), 0), new SKPoint(Math.Max(start.X, end.X), 0), tone.Shade(1.5), tone.Light(.55), tone, tone.Shade(1.25));
            // The outer edge of fold 0 is the outline of the cloth, which was inked above.
            if (fold == 0) continue;
            var crease = new Knot[Steps + 1];
            for (int i = 0; i <= Steps; i++) crease[i] = At(from, i / (double)Steps);
            pen.Stroke(Curve(false, crease), 4, Ink.Fade(.55));
        }
        pen.Clip(cloth, () =>
        {
            pen.Glow(side < 0 ? left + width * .2 : right - width * .2, ropeY + 70, width * .5, Hex(0x20060E).Fade(.75), .6, SKBlendMode.SrcOver);
            pen.Fill(RoundBox(left - 20, top, width + 40, 90, 0), Hex(0x20060E).Fade(.35));
        });
        // The rope is fixed 8 units outside the cloth and sags: its middle point lies at ropeY +
        // 16, below both ends at -34 and -6.
        double wall = side < 0 ? left - 8 : right + 8;
        double knot = At(1, Tie).X;
        // The path is released when the method ends, so whoever draws it has to be done with it by
        // then.
        using var rope = Curve(false, (wall, ropeY - 34), ((wall + knot) / 2, ropeY + 16), (knot - side * 4, ropeY - 6));
        pen.GoldRope(rope, 24, 34);
        // Adding side * 26 moves the tassel from the inner edge back over the gathered cloth, on
        // either side.
        Tassel(pen, knot + side * 26, ropeY + 8);

        // Maps cloth coordinates to the picture. Across runs from 0 at the outer edge to 1 at the
        // inner one, down from 0 at the top to 1 at the hem; side only decides from which edge the
        // reach is measured.
        SKPoint At(double across, double down)
        {
            // The share of the full width that is left at this height: 1 at the top, .36 at the
            // rope, .66 at the hem. The power 1.7 keeps the cloth wide until shortly above the
            // rope (about .80 halfway to it), and .7 lets it spring open quickly below. A curtain
            // 600 wide is thus about 216 wide at the rope.
            double gathered = down < Tie ? double.Lerp(1, .36, Math.Pow(down / Tie, 1.7)) : double.Lerp(.36, .66, Math.Pow((down - Tie) / (1 - Tie), .7));
            double reach = across * gathered * width + Math.Sin(across * Folds * Math.Tau + down * 2) * 3;
            return new Knot(side < 0 ? left + reach : right - reach, double.Lerp(top, bottom, down) + (down > .97 ? Math.Sin(across * Folds * Math.Tau) * 10 : 0));
        }

        // Goes down one edge and back up the other at the same heights. Neighbouring folds
        // therefore share the exact points of their common edge, and the crease stroke follows it
        // too; different step counts would open gaps.
        Shape Strip(double from, double to)
        {
            var path = new SKPathBuilder();
            path.MoveTo(At(from, 0));
            for (int i = 1; i <= Steps; i++) path.LineTo(At(from, i / (double)Steps));
            for (int i = Steps; i >= 0; i--) path.LineTo(At(to, i / (double)Steps));
            path.Close();
            return path.Detach();
        }
    }

    /// <summary>
    /// Lays the rope in layers: an ink stroke of the width outer, shifted a little, then dark gold,
    /// then a brighter core of 62 percent, then the twist. Outer must exceed width for the ink to
    /// show as a rim; 34 against 24 leaves 5 on each side before the shift.
    /// </summary>
    static void GoldRope(this Pen pen, SKPath path, double width, double outer)
    {
        pen.At(2, 5, () => pen.Stroke(path, outer, Ink));
        pen.Stroke(path, width, DarkGold);
        pen.Stroke(path, width * .62, Gold);
        // Dashes 3 long and as wide as the rope read as its windings. For a width of 24 the gap is
        // about 13, so a winding comes every 16 units.
        using var twist = SKPathEffect.CreateDash([3, (float)width * .54f], 0);
        // This paint goes straight to the canvas, so the pen's Light has to be applied to the
        // colour by hand.
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = (float)width, Color = pen.Light.Apply(Hex(0x8A5510)), PathEffect = twist };
        pen.Canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// Coordinates are relative to the knot at (x, y) and enlarged by 1.25.
    /// </summary>
    static void Tassel(Pen pen, double x, double y) => pen.Sized(x, y, 1.25, () =>
    {
        pen.Cord(11, 5.5, Gold, (0, 0), (3, 34));
        pen.Cel(Blob(3, 44, 13, 12, 1, .02), Gold, 4.4, 4);
        var fringe = Polygon(3, .8, (-11, 54, 0, 4), (17, 54, 0, 4), (26, 116, 0, 5), (-20, 116, 0, 5));
        pen.Cel(fringe, Gold, 4.6, 7);
        pen.Clip(fringe, () =>
        {
            // The threads stand 3 apart at the top and 5.6 at the foot, so they fan out with the
            // skirt. They run to 118, past its edge at 116, and the clip trims them.
            for (int i = -3; i < 5; i++) pen.Stroke(Curve(false, (2 + i * 3, 54), (3 + i * 5.6, 118)), 2.4, Hex(0x8A5510).Fade(.8));
        });
    });

    /// <summary>The row of hanging swags above a stage.</summary>
    public static void Valance(this Pen pen, double left, double right, double y, double height, int swags, SKColor colour)
    {
        const int Creases = 5;
        // With zero swags this is a floating-point division, which does not throw; the loops then
        // draw nothing and just the band below remains.
        double width = (right - left) / swags;
        pen.Box(left, y - 60, right - left, 70, colour.Shade(1.2));
        // Even swags first, odd ones second, so that each odd swag lies over both its neighbours
        // instead of all lapping one way.
        for (int i = 0; i < swags; i += 2) Swag(i);
        for (int i = 1; i < swags; i += 2) Swag(i);

        void Swag(int number)
        {
            // A swag is 1.2 widths wide and reaches a tenth beyond its share on both sides. With
            // shares of 256 two neighbours overlap by about 51.
            double from = left + (number - .10) * width;
            double to = left + (number + 1.10) * width;
            double middle = (from + to) / 2;
            var swag = Smooth((from, y - 50), (middle, y - 54), (to, y - 50), (to - width * .06, y + height * .30), (to - width * .26, y + height * .80), (middle, y + height),
                (from + width * .26, y + height * .80), (from + width * .06, y + height * .30));
            pen.At(4, 12, () => pen.Stroke(swag, 18, Hex(0x140818).Fade(.4)));
            pen.Ink(swag, 6);
            pen.Gradient(swag, new SKPoint((float)from, (float)y), new SKPoint((float)to, (float)(y + height * .4)), colour.Light(.8), colour, colour.Shade(1.1));
            pen.Clip(swag, () =>
            {
                for (int crease = 1; crease < Creases; crease++)
                {
                    // The middle of a crease drops by the full t * height, its ends by just .35 of
                    // that, so lower creases hang deeper and are drawn thicker. For a height of
                    // 130 the drop from end to middle grows from about 27 in the first to 78 in
                    // the last.
                    double t = crease / (double)Creases;
                    double side = y - 40 + t * height * .35;
                    double sag = y - 30 + t * height;
                    pen.Stroke(Curve(false, (from + width * .02, side), (middle, sag), (to - width * .02, side)), 9 * t + 4, colour.Shade(2.2).Fade(.65));
                    pen.Stroke(Curve(false, (from + width * .02, side - 12), (middle, sag - 14), (to - width * .02, side - 12)), 6, colour.Light(1.6).Fade(.30));
                }
            });
            // Repeats the lower points of the swag outline, so a change to that outline has to be
            // made here as well.
            using var fringe = Curve(false, (from + width * .06, y + height * .32), (from + width * .26, y + height * .80), (middle, y + height),
                (to - width * .26, y + height * .80), (to - width * .06, y + height * .32));
            pen.GoldRope(fringe, 18, 25);
        }
    }

    /// <summary>
    /// The origin is the middle of the lamp's foot, and everything scales with size. The glow goes
    /// first to stay behind the shell, the foot last to cover the lower ends of the ribs.
    /// </summary>
    public static void Footlight(this Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.Glow(0, -30, 150, Hex(0xFFD27A).Fade(.42));
        pen.Cel(Smooth((-40, 0), (-38, -30), (-20, -52), (0, -58), (20, -52), (38, -30), (40, 0), (0, 10)), Hex(0xC98F3A), 5, 7);
        // Subtracting less height for outer ribs follows the round of the shell: the middle one
        // ends at -46, the outermost at -30.
        for (int i = -2; i <= 2; i++) pen.Stroke(Curve(false, (i * 5, 2), (i * 16, -46 + i * i * 4)), 3, Hex(0x7A4A10).Fade(.8));
        pen.Cel(Polygon(3, .5, (-46, 0, 0, 5), (46, 0, 0, 5), (42, 18, 0, 5), (-42, 18, 0, 5)), Hex(0x8A5A2A), 4.6, 4);
    });

    /// <summary>A round platform with a star.</summary>
    public static void Podium(this Pen pen, double x, double y, double radius)
    {
        // Height of an oval divided by its width, which sets how steeply the platform is seen. The
        // star below is squashed by nearly the same .24.
        const double Flat = .235;
        double height = radius * .125;
        pen.GroundShadow(x + 14, y + radius * .22, radius * 1.25, radius * .32, .7);
        // Top oval, straight wall and bottom oval joined into one outline. The top surface painted
        // later covers the upper part.
        var side = Oval(x, y, radius, radius * Flat) + RoundBox(x - radius, y, radius * 2, height, 0) + Oval(x, y + height, radius, radius * Flat);
        pen.Ink(side, 6);
        pen.Gradient(side, new SKPoint((float)(x - radius), 0), new SKPoint((float)(x + radius), 0), Hex(0xC98A4A), Hex(0xE0AC68), Hex(0x8A552C), Hex(0x4E2C1A));
        for (int i = -5; i <= 5; i++)
        {
            // Equal angles up to 1.35 radians either way keep the studs on the front half. The
            // sine crowds them towards the sides: the first gap is .27 of the radius, the last
            // about .09.
            double angle = i * .27;
            double studX = x + Math.Sin(angle) * radius;
            double studY = y + height * .60 + Math.Cos(angle) * radius * Flat;
            pen.Cel(Blob(studX, studY, radius * .03, radius * .03), Gold, 3, 2);
        }
        var top = Blob(x, y, radius, radius * Flat, 1, .003, 16);
        pen.Ink(top, 4);
        pen.Gradient(top, new SKPoint((float)(x - radius), (float)(y - radius * .2)), new SKPoint((float)(x + radius), (float)(y + radius * .2)), Hex(0xF6D9A2), Hex(0xD9A768), Hex(0x9A6436));
        pen.Clip(top, () =>
        {
            // The lines at 6 lie .264 of the radius from the middle, beyond the rim at .235, so
            // the clip swallows them.
            for (int i = -6; i <= 6; i++) pen.Stroke(Curve(false, (x - radius, y + i * radius * .044), (x + radius, y + i * radius * .044)), 2.6, Ink.Fade(.25));
            pen.Stroke(Blob(x, y, radius * .86, radius * .19, 1, .003, 16), 11, Hex(0xE8B85A));
            pen.At(x, y, 0, 1, .24, () => pen.Star(radius * .62, Hex(0xF0C870), 0));
            pen.Glow(x - radius * .1, y, radius * .8, Hex(0xFFF6DC).Fade(.6), .26, SKBlendMode.SrcOver);
        });
    }
}
