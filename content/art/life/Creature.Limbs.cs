/*
 * Draws a creature's fists, paws, feet, boots, bat wings and skulls, along with rocks and bones.
 * The methods build outlines largely from multiples of a size argument and hand them to Part,
 * working from back to front because later parts cover earlier ones. Fist, Paw and Rock open a
 * turned frame of their own with At, while Foot, Boot and Bone take coordinates in the caller's
 * frame. BatWing and Skull draw about the origin, so the caller must set their place beforehand. Y
 * grows downwards, and angles are in degrees.
 */
namespace KestroGames.Content;

partial class Creature
{
    /// <summary>
    /// Side is the horizontal scale of the local frame, so -1 mirrors the fist without any change
    /// to the numbers below.
    /// </summary>
    public void Fist(double x, double y, double r, double ang, Material m, int side = 1)
    {
        At(x, y, ang, side, 1, () =>
        {
            Part(Smooth((-r * .5, -r * .9), (r * .5, -r * .95), (r * 1.0, -r * .3), (r * .95, r * .5), (r * .35, r * .95), (-r * .5, r * .9),
                (-r * .8, 0)), m);
            // Counts down so that each finger overlaps the one below it: i = 2 starts at y = .5r,
            // i = 0 at -.58r.
            for (int i = 2; i >= 0; i--)
                Part(Tube((-r * .82, -r * .58 + i * r * .54, r * .29), (r * .3, -r * .54 + i * r * .5, r * .27)), m, ink: InkWidth * .8, cast: .25);
            // Comes after the fingers because it lies across the upper ones.
            Part(Tube((r * .72, r * .02, r * .3), (r * .34, -r * .5, r * .29), (-r * .3, -r * .86, r * .25)), m, ink: InkWidth * .8, cast: .4);
        });
    }

    /// <summary>
    /// A cl of zero or less leaves out the claws. With n = 0 both loops are skipped and just the
    /// pad is drawn.
    /// </summary>
    public void Paw(double x, double y, double r, double ang, Material m, int n = 3, uint claw = 0xFFF3D6, double cl = .55)
    {
        At(x, y, ang, 1, 1, () =>
        {
            // Claws go down before the toes, which reach out to about 1.22r and so bury the claw
            // bases at r.
            for (int i = 0; i < n; i++)
            {
                // Spreads the toes evenly about straight up, 120 / n degrees apart: n = 3 gives
                // -130, -90 and -50. The toe loop uses the same formula, and the two must stay
                // equal or the claws part from their toes.
                double a = -90 + (i - (n - 1) / 2.0) * (120.0 / n);
                if (cl > 0)
                    Part(Smooth(Sharp(r * 1.0 * Cos(a - 11), r * 1.0 * Sin(a - 11)), Sharp(r * (1.3 + cl) * Cos(a - 4), r * (1.3 + cl) * Sin(a - 4)),
                        Sharp(r * 1.0 * Cos(a + 13), r * 1.0 * Sin(a + 13))), Hex(claw), ink: InkWidth * .8, cast: .3);
            }
            for (int i = 0; i < n; i++)
            {
                double a = -90 + (i - (n - 1) / 2.0) * (120.0 / n);
                Part(Oval(r * .82 * Cos(a), r * .82 * Sin(a), r * .4, r * .34, a), m, ink: InkWidth * .85, cast: .3);
            }
            // The pad comes last to hide the inner ends of the toes.
            Part(Oval(0, r * .1, r * .95, r * .85), m, cast: 0);
        });
    }

    /// <summary>
    /// Here y is the ground line and the toes point towards smaller x.
    /// </summary>
    public void Foot(double x, double y, double r, Material m, int n = 3, bool claw = true)
    {
        Part(Smooth((x + r * .9, y - r * .5), (x + r * .8, y), (x - r * .2, y + r * .06), (x - r * 1.5, y), (x - r * 1.75, y - r * .45),
            (x - r * 1.1, y - r * .9), (x, y - r * 1.15)), m);
        for (int i = 0; i < n; i++)
        {
            // The step stays .62r whatever n is: three toes stand at -1.55r, -.93r and -.31r from
            // x, but a fifth would land at +.93r, behind the heel.
            double q = x - r * 1.55 + i * r * .62;
            if (claw)
                Part(Smooth(Sharp(q - r * .22, y - r * .28), Sharp(q - r * .42, y + r * .12), Sharp(q + r * .22, y - r * .04)), Hex(0xFFF3D6),
                    ink: InkWidth * .75, cast: 0);
            else
                Line(InkWidth * .8, (q + r * .3, y - r * .5), (q + r * .22, y - r * .08));
        }
    }

    /// <summary>
    /// Y is the ground line, as in Foot. The dark sole strip is wider and deeper than the boot, so
    /// it counts on Part to hold it within the outline.
    /// </summary>
    public void Boot(double x, double y, double r, Material m, uint cuff)
    {
        Part(Smooth(Sharp(x - r * .62, y - r * 1.9), Sharp(x + r * .72, y - r * 1.9), (x + r * .75, y - r * .7), (x + r * .85, y - r * .1),
            (x + r * .5, y + r * .05), (x - r * 1.5, y + r * .04), (x - r * 1.75, y - r * .4), (x - r * 1.2, y - r * .85), (x - r * .6, y - r * .95)),
            m, () => Fill(Slab(3, (x - r * 2, y - r * .12), (x + r, y - r * .12), (x + r, y + r * .3), (x - r * 2, y + r * .3)),
                m.Colour.Darker(.5)));
        // Hides the top edge of the shaft, which lies at the same height, 1.9r above y.
        Part(Tube((x - r * .66, y - r * 1.9, r * .26), (x + r * .05, y - r * 1.82, r * .28), (x + r * .76, y - r * 1.9, r * .26)), Hex(cuff));
    }

    public void BatWing(double a, Material m)
    {
        // The Sharp points are the wing's tips, and the plain points between them pull the lower
        // edge inwards into scallops. The root at (-10, 10) is fixed and does not grow with a.
        var s = Smooth(Sharp(-10, 10), (a * .3, -a * .42), Sharp(a * .52, -a * .86), (a * .9, -a * .66), Sharp(a * 1.3, -a * .5), (a * 1.08, -a * .2),
            Sharp(a * 1.06, a * .12), (a * .8, -a * .04), Sharp(a * .68, a * .34), (a * .42, a * .1), Sharp(a * .24, a * .36));
        Part(s, m.Lighter(.12), () =>
        {
            // Each rib ends just inside one of the sharp tips above, so a tip and its pair here
            // must move together. The factors .52 and .42 take the middle point off the straight
            // line: for (1.28, -.5) it is about (.93a, -.55a) instead of (.89a, -.65a), which bows
            // the rib.
            foreach (var (x, y) in new[] { (1.28, -.5), (1.05, .1), (.67, .32) })
                Line(m.Colour.Darker(.5), InkWidth * 1.3, (a * .5, -a * .8), (a * (.5 + x) * .52, a * (-.8 + y) * .42), (a * x, a * y));
        });
        // Covers the upper ends of the ribs, so it has to follow the membrane.
        Part(Tube((0, 0, a * .06), (a * .28, -a * .44, a * .055), (a * .52, -a * .86, a * .04)), m);
        Part(Smooth(Sharp(a * .47, -a * .84), Sharp(a * .5, -a * 1.06), Sharp(a * .58, -a * .84)), Hex(0xFFF3D6), ink: InkWidth * .7, cast: 0);
    }

    public void Skull(double r, Mood m, Material b, int kind)
    {
        var k = b.Colour;
        var gl = Dice.Pick("ge", Hex(0x60E0F0), Hex(0x90F050), Hex(0xF08030), Hex(0xE050C0));
        // Already multiplied by r, so the terms below add jaw as it is: with r = 100 it is 14 to
        // 42, and the chin lies at 114 to 142.
        double jaw = Dice.Between("jaw", .14, .42) * r;
        Part(Smooth((-r * .55, r * .42), (r * .42, r * .42), (r * .46, r * .8 + jaw), (r * .2, r * 1.0 + jaw), (-r * .36, r * 1.0 + jaw),
            (-r * .58, r * .8 + jaw)), b.Darker(.08), () =>
        {
            Fill(Slab(4, (-r * .46, r * .3), (r * .34, r * .3), (r * .34, r * .66 + jaw * .7), (-r * .46, r * .66 + jaw * .7)), Hex(0x2A1218));
            // The teeth start at .62 of jaw and the dark mouth ends at .7, so they overlap however
            // far the jaw drops.
            for (int i = 0; i < 5; i++)
                Fill(Slab(3, (-r * .42 + i * r * .155, r * .66 + jaw * .62), (-r * .3 + i * r * .155, r * .66 + jaw * .62),
                    (-r * .3 + i * r * .155, r * .86 + jaw * .9), (-r * .42 + i * r * .155, r * .86 + jaw * .9)), k.Lighter(.3));
        });
        Part(Smooth((0, -r * 1.05), (r * .74, -r * .82), (r * 1.02, -r * .2), (r * .8, r * .3), (r * .5, r * .42), Sharp(r * .44, r * .72),
            Sharp(-r * .56, r * .74), (-r * .62, r * .4), (-r * .94, r * .24), (-r * 1.0, -r * .24), (-r * .76, -r * .82)), b, () =>
        {
            for (int i = 0; i < 5; i++)
                Line(k.Darker(.55), 4, (-r * .36 + i * r * .16, r * .46), (-r * .37 + i * r * .165, r * .74));
            Line(k.Darker(.5), 5, (r * .3, -r * 1.0), (r * .42, -r * .72), (r * .32, -r * .6), (r * .46, -r * .42));
        });
        foreach (int side in FarAndNear)
        {
            // Side 1 puts a socket at .3r and side -1 a larger one at -.5r, which turns the face
            // towards smaller x.
            double ex = -r * .1 + side * r * .4, ey = -r * .06, er = r * (side > 0 ? .27 : .31);
            var so = Smooth((ex - er, ey - er * .2), (ex - er * .2, ey - er * 1.05), (ex + er, ey - er * .4), (ex + er * .85, ey + er * .8),
                (ex - er * .6, ey + er * .95));
            Fill(so, Hex(0x1E0E16));
            // The glow's radius is 1.1 er, more than the socket's half width, so the clip keeps it
            // from spilling onto the bone.
            Clip(so, () =>
            {
                Uncovered(so, -3, -5, k.Darker(.3).Fade(.7));
                if (kind % 3 == 2)
                    Eye(ex, ey, er * .82, m, side, gl, k);
                else
                {
                    Glow(ex - er * .15, ey + er * .05, er * 1.1, gl.Fade(.8));
                    Fill(Oval(ex - er * .15, ey + er * .05, er * .38), gl);
                    Fill(Oval(ex - er * .2, ey, er * .2), SKColors.White);
                }
            });
            // Negating side mirrors the tilt, so a positive Slant lowers the inner ends of both
            // brows. With er = 27 and Slant = 10 each end moves by 1.15 * 27 * sin 10, about 5.4.
            // The brow is wider than the socket and so stays outside the clip.
            double a = m.Slant * -side;
            Line(InkWidth * 2, (ex - er * 1.15 * Cos(a), ey - er * 1.1 - er * 1.15 * Sin(a)), (ex, ey - er * 1.22),
                (ex + er * 1.15 * Cos(a), ey - er * 1.1 + er * 1.15 * Sin(a)));
        }
        Fill(Smooth(Sharp(-r * .14, r * .4), (-r * .16, r * .22), Sharp(-r * .06, r * .14), (r * .06, r * .24), Sharp(r * .03, r * .4),
            (-r * .05, r * .34)), Hex(0x1E0E16));
    }

    /// <summary>
    /// W and h are half extents about the centre: w = 100 gives a rock about 196 wide.
    /// </summary>
    public void Rock(double x, double y, double w, double h, Material m, double rot = 0, Action? deco = null)
    {
        At(x, y, rot, 1, 1, () =>
        {
            // Gives a new factor at each call, so the eight corners shift independently, one
            // coordinate each.
            double j() => Dice.Between(.86, 1.08);
            var s = Slab(Math.Min(w, h) * .16, (-w * .62 * j(), -h * .96), (w * .5 * j(), -h * 1.0), (w * .98, -h * .34 * j()),
                (w * .86 * j(), h * .66), (w * .3, h * .98 * j()), (-w * .56 * j(), h * .94), (-w * .98, h * .3 * j()), (-w * .96, -h * .4 * j()));
            Part(s, m, () =>
            {
                Fill(Polygon((-w, -h * 1.1), (w * 1.1, -h * 1.1), (w * .9, -h * .4), (w * .1, -h * .5), (-w * .9, -h * .36)),
                    m.Colour.Lighter(.3).Fade(.75));
                Fill(Polygon((w * .1, -h * .5), (w * 1.2, -h * .42), (w * 1.1, h * 1.1), (w * .34, h * 1.1), (w * .24, h * .2)),
                    m.Colour.Darker(.22).Fade(.6));
                Fill(Polygon((-w * 1.1, h * .3), (-w * .4, h * .5), (w * .3, h * .3), (w * .34, h * 1.1), (-w * 1.1, h * 1.1)),
                    m.Colour.Darker(.14).Fade(.6));
                // Chips are 18 to 38 units in size whatever w is, so they are kept for rocks with
                // room for them; w = 100 gets none.
                if (w > 100)
                    for (int i = 0; i < 6; i++)
                    {
                        double a = Dice.Swing(w * .8), b = Dice.Swing(h * .72), q = Dice.Between(18, 38);
                        Fill(Polygon((a - q, b), (a - q * .3, b - q * .7), (a + q * .8, b - q * .5), (a + q, b + q * .2), (a + q * .1, b + q * .6)),
                            m.Colour.Lighter(.18).Fade(.65));
                        Line(m.Colour.Darker(.45).Fade(.8), 5, (a + q, b + q * .1), (a + q * .2, b + q * .62), (a - q * .9, b + q * .1));
                    }
                // Runs in the rock's turned frame, over the faces but under the cracks drawn next.
                // Null adds nothing.
                deco?.Invoke();
                for (int i = 0; i < 4; i++)
                {
                    double a = Dice.Swing(w * .7), b = Dice.Swing(h * .7);
                    Line(m.Colour.Darker(.45).Fade(.7), 4, (a, b), (a + Dice.Swing(18) + 10, b + 14), (a + Dice.Swing(16), b + 30));
                }
            });
        });
    }

    protected void Bone(double x0, double y0, double x1, double y1, double radius, Material bone)
    {
        // Converted to degrees for Sin and Cos. Two equal ends give 0, not an error.
        double angle = Math.Atan2(y1 - y0, x1 - x0) * 180 / Math.PI;
        var shape = Tube((x0, y0, radius * 1.05), ((x0 + x1) / 2, (y0 + y1) / 2, radius * .72), (x1, y1, radius * 1.05));
        // Adds two knobs at each end, .8 radius to either side of the axis; a level bone gets them
        // above and below. They join the shaft in one shape, so Part runs once for the whole bone.
        foreach (var (x, y) in new[] { (x0, y0), (x1, y1) })
            foreach (int side in FarAndNear)
                shape += Oval(x - Sin(angle) * side * radius * .8, y + Cos(angle) * side * radius * .8, radius * .95);
        Part(shape, bone, thickness: radius * 3);
    }
}
