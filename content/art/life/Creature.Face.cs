/*
 * Paints the features of a creature's face: eyes, mouth, brows, fangs and small bead eyes. Each
 * method is a separate call that paints at once, from back to front, with its details scaled
 * mostly from the radius or width it is given. Eye and Mouth share a pattern: ink the outline,
 * fill it, paint the inside under a clip, then draw a heavier line on top, outside the clip. In
 * Eye and Brow, side carries the mirroring, so a pair can use the same mood or angle with opposite
 * signs. Mouth also draws on Dice for the length of its teeth.
 */
namespace KestroGames.Content;

partial class Creature
{
    /// <summary>
    /// The vertical radius is r * ry, so ry is a proportion and 1 gives a round eye. The mood sets
    /// gaze, pupil and lids.
    /// </summary>
    public void Eye(double x, double y, double r, Mood mood, int side, SKColor iris, SKColor lid, double ry = 1, string pupil = "round",
        double lw = -1)
    {
        // A negative lw asks for a width taken from the radius: 30 gives 3.3, while 10 gives 1.1
        // and is raised to 2.2. InkWidth must be at least 2.2, or Clamp throws.
        if (lw < 0)
            lw = Math.Clamp(r * .11, 2.2, InkWidth);
        var ball = Oval(x, y, r, r * ry);
        Fill(Oval(x + r * .05, y + r * .1, r * 1.2, r * ry * 1.2), lid.Darker(.35).Fade(.5));
        // Stroked at double width before the fill, which covers the inner half and leaves an
        // outline of lw around the ball.
        Stroke(ball, lw * 2, Tone.Ink);
        GradientDown(ball, Hex(0xE9DCC8), Hex(0xFFFBEE));
        Clip(ball, () =>
        {
            Uncovered(ball, -r * .1, -r * .14, Hex(0xB9A9BC).Fade(.55));
            Uncovered(ball, r * .02, r * .2, Hex(0x6B5568).Fade(.45));
            // The iris is always a little larger than the pupil needs, up to .78 of the eye: a
            // pupil of .5 gives an iris of .74 r and a pupil of .36 r. A strong gaze can push it
            // past the edge, where the clip cuts it.
            double px = x + mood.LookX * r * .62, py = y + mood.LookY * r * ry * .6 + r * .04, ir = r * Math.Min(.78, mood.Pupil + .24);
            var I = Oval(px, py, ir, ir);
            Fill(I, iris.Darker(.55));
            GradientDown(Oval(px, py, ir * .86), iris.Darker(.25), iris.Lighter(.45));
            double pr = r * mood.Pupil * .72;
            // Slit and goat pupils take their length from the iris and their thickness from the
            // pupil, so they still widen with the mood. Any other word gives a round one.
            if (pupil == "slit")
                Fill(Oval(px, py, pr * .38, ir * .8), Hex(0x160C12));
            else if (pupil == "goat")
                Fill(Oval(px, py, ir * .7, pr * .4), Hex(0x160C12));
            else
                Fill(Oval(px, py, pr), Hex(0x160C12));
            Fill(Oval(px - ir * .36, py - ir * .4, ir * .27, ir * .24), SKColors.White);
            Fill(Oval(px + ir * .36, py + ir * .38, ir * .12), SKColors.White.Fade(.8));
            double an = mood.Slant * -side;
            if (mood.Lid > 0)
            {
                // The edge of the lid moves from the top of the ball at 0 to the bottom at 1. With
                // r 20, ry 1 and a lid of .25 it lies 10 above the middle.
                double ly = y - r * ry + 2 * r * ry * mood.Lid;
                double s = Sin(an), q = Cos(an);
                Knot P(double u, double v) => (x + u * q - v * s, ly + u * s + v * q);
                // The lower edge turns with the slant, while the upper corners stay fixed far
                // outside the ball. The shape relies on the clip to trim it.
                var L = Smooth(P(-r * 1.5, r * .12), P(0, -r * .02), P(r * 1.5, r * .12), Sharp(x + r * 2.4, y - r * 3),
                    Sharp(x - r * 2.4, y - r * 3));
                Fill(L.Moved(0, r * .14), Hex(0x2A1420).Fade(.35));
                Fill(L, lid.Darker(.1));
                Clip(L, () => Fill(Oval(x - r * .25, y - r * ry * .95, r * .8, r * .3), lid.Lighter(.3).Fade(.6)));
                Line(lw * 1.7, P(-r * 1.3, r * .12), P(0, -r * .02), P(r * 1.3, r * .12));
            }
            if (mood.LowerLid > 0)
            {
                // The factor .7 stops a full lower lid at 70% of the eye's height. It ignores the
                // slant: r 20 and .5 put its edge 6 below the middle.
                double ly = y + r * ry - 2 * r * ry * mood.LowerLid * .7;
                var L = Smooth(Sharp(x - r * 1.4, ly + r * .2), (x, ly - r * .08), Sharp(x + r * 1.4, ly + r * .2), Sharp(x + r * 1.5, y + r * 2),
                    Sharp(x - r * 1.5, y + r * 2));
                Fill(L, lid.Darker(.06));
                Line(lw * 1.1, (x - r * 1.2, ly + r * .16), (x, ly - r * .08), (x + r * 1.2, ly + r * .16));
            }
        });
        Line(lw * 1.5, (x - r * .98, y - r * ry * .25), (x - r * .55, y - r * ry * .88), (x + r * .1, y - r * ry * 1.04),
            (x + r * .7, y - r * ry * .78), (x + r * 1.02, y - r * ry * .2));
    }

    /// <summary>
    /// The arguments x and y mark the middle of the upper lip, w is the full width and h the
    /// opening there. A positive cv lifts both corners, and skew lowers one while raising the
    /// other. The outline is returned for the caller's use.
    /// </summary>
    public Shape Mouth(double x, double y, double w, double h, double cv, string teeth = "fang", bool tongue = true, double skew = 0,
        SKColor? tooth = null, int n = 0, SKColor? inner = null)
    {
        double e = w / 2;
        var tc = tooth ?? Hex(0xFFF3D6);
        double Yt(double t) => -cv * t * t + skew * t;
        // Both lips are functions of t, from -1 at the left corner to 1 at the right. With h 40,
        // cv 10 and no skew they lie at 0 and 40 in the middle and meet at -10 in the corners. Max
        // keeps Pow from a negative base, which would give NaN.
        double Yb(double t) => -cv * t * t + skew * t + h * Math.Pow(Math.Max(0, 1 - t * t), .6);
        var S = Smooth(Sharp(x - e, y + Yt(-1)), (x - e * .5, y + Yt(-.5)), (x, y + Yt(0)), (x + e * .5, y + Yt(.5)), Sharp(x + e, y + Yt(1)),
            (x + e * .78, y + Yb(.78)), (x + e * .35, y + Yb(.35)), (x - e * .35, y + Yb(-.35)), (x - e * .78, y + Yb(-.78)));
        Stroke(S, InkWidth * 1.5, Tone.Ink);
        GradientDown(S, (inner ?? Hex(0x5A1622)).Darker(.35), inner ?? Hex(0x8E2430));
        // Zero teeth means a count that fits the width, at least 3: w 200 and h 50 give 200 / 21,
        // cut to 9.
        if (n == 0)
            n = Math.Max(3, (int)(w / Math.Max(16, h * .42)));
        Clip(S, () =>
        {
            if (tongue)
            {
                var t = Oval(x - w * .06, y + h * .98 - cv * .1, w * .27, h * .5);
                Fill(t, Hex(0xD9575A));
                Clip(t, () => Uncovered(t, w * .03, h * .08, Hex(0xFF9C8E).Fade(.7)));
                Line(InkWidth * .5, (x - w * .06, y + h * .62), (x - w * .05, y + h * .9));
            }
            // Sets one row of teeth along the upper or lower lip, dividing the width into n equal
            // slots; k chooses which slots are filled and how the teeth look. A skipped slot takes
            // no number from Dice.
            void Row(bool up, string k)
            {
                for (int i = 0; i < n; i++)
                {
                    double t0 = -1 + 2.0 * i / n, t1 = -1 + 2.0 * (i + 1) / n, tm = (t0 + t1) / 2;
                    if (k == "one" && i != n / 3)
                        continue;
                    // With nine teeth this leaves out 4 and 7. With three, both tests name tooth
                    // 1, so there is a single gap.
                    if (k == "gap" && (i == n / 2 || i == n - 2))
                        continue;
                    if (k == "two" && i != 1 && i != n - 2)
                        continue;
                    // Any kind without a length of its own, such as fang, alternates between .5
                    // and .34 of the opening. At h 50 the long teeth come out between 22 and 28.
                    double len = h * (k == "saw" ? .42 : k == "flat" || k == "gap" ? .36 : k == "one" || k == "two" ? .55
                        : (i % 2 == 0 ? .5 : .34)) * Dice.Between(.88, 1.12);
                    // The roots start 8 beyond the lip, where the clip cuts them, so no gap shows
                    // between tooth and lip.
                    double y0 = up ? y + Yt(t0) : y + Yb(t0), y1 = up ? y + Yt(t1) : y + Yb(t1), ym = (up ? y + Yt(tm) + len : y + Yb(tm) - len),
                        z = up ? -8 : 8;
                    double x0 = x + t0 * e + .8, x1 = x + t1 * e - .8, xm = x + tm * e;
                    Shape q = (k == "flat" || k == "gap" || k == "one") ? Slab(h * .12, (x0, y0 + z), (x1, y1 + z),
                        (x1 - w * .006, (up ? y1 + len : y1 - len)), (x0 + w * .006, (up ? y0 + len : y0 - len)))
                        : Smooth(Sharp(x0, y0 + z), Sharp(x1, y1 + z), (xm + (x1 - xm) * .55, (y1 + ym) / 2), Sharp(xm + (xm - x) * -.03, ym),
                        (xm - (xm - x0) * .55, (y0 + ym) / 2));
                    Stroke(q, InkWidth * .55, Tone.Ink.Fade(.85));
                    GradientDown(q, up ? tc.Darker(.14) : tc, up ? tc : tc.Darker(.16));
                }
            }
            // Where there are two rows the lower goes first, so the upper teeth overlap it. Words
            // not handled here are passed to Row as the kind for the upper lip.
            if (teeth == "both")
            {
                Row(false, "fang");
                Row(true, "fang");
            }
            else if (teeth == "low")
                Row(false, "two");
            else if (teeth == "grid")
            {
                Row(false, "flat");
                Row(true, "flat");
            }
            else if (teeth != "none")
                Row(true, teeth);
            Uncovered(S, 0, h * .09, Hex(0x1C0610).Fade(.4));
        });
        // The line runs slightly past both corners, so it has to be drawn after the clip has
        // ended.
        Line(InkWidth * 1.25, (x - e - InkWidth * 1.2, y + Yt(-1.04) - InkWidth * .8), (x - e * .5, y + Yt(-.5)), (x, y + Yt(0)),
            (x + e * .5, y + Yt(.5)), (x + e + InkWidth * 1.2, y + Yt(1.04) - InkWidth * .8));
        return S;
    }

    public void Bead(double x, double y, double r, SKColor k, bool glow = false)
    {
        if (glow)
        {
            Glow(x, y, r * 3.2, k.Fade(.55));
            Fill(Oval(x, y, r * 1.25), k.Darker(.4));
            Fill(Oval(x, y, r), k);
            Fill(Oval(x - r * .1, y - r * .1, r * .55), k.Lighter(.75));
        }
        else
        {
            Fill(Oval(x, y, r * 1.12), Tone.Ink);
            Fill(Oval(x, y, r), k.Darker(.5));
            Fill(Oval(x + r * .15, y + r * .3, r * .6), k.Lighter(.1).Fade(.8));
            Fill(Oval(x - r * .35, y - r * .4, r * .34, r * .3), SKColors.White);
            Fill(Oval(x + r * .35, y + r * .35, r * .13), SKColors.White.Fade(.8));
        }
    }

    /// <summary>
    /// The thin end lies towards side and the thick one away from it. For w 100, side 1 and no
    /// angle, the brow runs from (55, 12) through (10, -6) to (-50, 0), with radii of 4.2, 14 and
    /// 17.4.
    /// </summary>
    public void Brow(double x, double y, double w, double ang, int side, SKColor k, double th = .28)
    {
        double a = ang * -side;
        Knot P(double u, double v) => (x + u * Cos(a) - v * Sin(a), y + u * Sin(a) + v * Cos(a));
        double i = -side;
        var s = Tube(((Bead)(P(-i * w * .55, w * .12).X, P(-i * w * .55, w * .12).Y, w * th * .15)),
            ((Bead)(P(-i * w * .1, -w * .06).X, P(-i * w * .1, -w * .06).Y, w * th * .5)),
            ((Bead)(P(i * w * .5, 0).X, P(i * w * .5, 0).Y, w * th * .62)));
        Part(s, k, ink: InkWidth * .55, cast: .4);
    }

    /// <summary>
    /// The root is a straight edge of width w centred on x, and the tip lies h below it, moved
    /// sideways by lean. The flanks follow by about half of that, which bends the tooth; a negative
    /// h points it upwards.
    /// </summary>
    public void Fang(double x, double y, double w, double h, double lean = 0,
        SKColor? k = null) => Part(Smooth(Sharp(x - w / 2, y), Sharp(x + w / 2, y), (x + w * .36 + lean * .5, y + h * .5), Sharp(x + lean, y + h),
        (x - w * .3 + lean * .4, y + h * .5)), k ?? Hex(0xFFF3D6), ink: InkWidth * .7, cast: .4);
}
