/*
 * Builds hands, feet and bones from overlapping rounded parts, sized by a radius so that they
 * scale with the figure. Fist and Paw draw around their own origin inside At and can be turned,
 * whereas Foot, Boot and Bone work in the caller's coordinates. Parts are painted from back to
 * front, so the order of calls decides which joint is hidden. Feet and boots point to the left,
 * towards smaller x.
 */
namespace KestroGames.Content;

/// <summary>Hands, feet and bones. Positions are those of the joint or sole.</summary>
partial class Creature
{
    static readonly SKColor Claw = Hex(0xFFF3D6);

    public void Fist(double x, double y, double radius, double turn, Material skin, int side = 1) => At(x, y, turn, side, 1, () =>
    {
        Part(Smooth((-radius * .5, -radius * .9), (radius * .5, -radius * .95), (radius, -radius * .3), (radius * .95, radius * .5), (radius * .35, radius * .95),
            (-radius * .5, radius * .9), (-radius * .8, 0)), skin);
        // Counting down paints the lowest finger first, so each one above overlaps its neighbour.
        // The thumb follows and lies across them.
        for (int finger = 2; finger >= 0; finger--)
            Part(Tube((-radius * .82, -radius * .58 + finger * radius * .54, radius * .29), (radius * .3, -radius * .54 + finger * radius * .5, radius * .27)), skin,
                ink: InkWidth * .8, cast: .25);
        Part(Tube((radius * .72, radius * .02, radius * .3), (radius * .34, -radius * .5, radius * .29), (-radius * .3, -radius * .86, radius * .25)), skin,
            ink: InkWidth * .8, cast: .4);
    });

    /// <param name="length">Of the claws; 0 for none.</param>
    public void Paw(double x, double y, double radius, double turn, Material skin, int fingers = 3, uint claw = 0xFFF3D6, double length = .55) => At(x, y, turn, 1, 1, () =>
    {
        // Claws come first, then the toes over their roots, and the palm last over the toes. A
        // length of 0 skips the claws only.
        for (int i = 0; i < fingers && length > 0; i++)
        {
            double angle = Angle(i);
            // Measured from the centre of the paw: radius 20 and the usual length of .55 put the
            // tip at 37.
            double tip = radius * (1.3 + length);
            Part(Smooth(Sharp(radius * Cos(angle - 11), radius * Sin(angle - 11)), Sharp(tip * Cos(angle - 4), tip * Sin(angle - 4)),
                Sharp(radius * Cos(angle + 13), radius * Sin(angle + 13))), Hex(claw), ink: InkWidth * .8, cast: .3);
        }
        for (int i = 0; i < fingers; i++) Part(Oval(radius * .82 * Cos(Angle(i)), radius * .82 * Sin(Angle(i)), radius * .4, radius * .34, Angle(i)), skin,
            ink: InkWidth * .85, cast: .3);
        Part(Oval(0, radius * .1, radius * .95, radius * .85), skin, cast: 0);

        // Spreads the fingers evenly about -90, straight up: three lie at -130, -90 and -50, four
        // at -135, -105, -75 and -45. Dividing by 2.0 keeps the half step that an even count
        // needs.
        double Angle(int finger) => -90 + (finger - (fingers - 1) / 2.0) * (120.0 / fingers);
    });

    public void Foot(double x, double y, double radius, Material skin, int toes = 3, bool claw = true)
    {
        Part(Smooth((x + radius * .9, y - radius * .5), (x + radius * .8, y), (x - radius * .2, y + radius * .06), (x - radius * 1.5, y),
            (x - radius * 1.75, y - radius * .45), (x - radius * 1.1, y - radius * .9), (x, y - radius * 1.15)), skin);
        for (int i = 0; i < toes; i++)
        {
            // Toes run from the tip back towards the heel, at 1.55, .93 and .31 radii left of x. A
            // fourth would already lie to the right of x, under the ankle.
            double toe = x - radius * 1.55 + i * radius * .62;
            if (claw) Part(Smooth(Sharp(toe - radius * .22, y - radius * .28), Sharp(toe - radius * .42, y + radius * .12), Sharp(toe + radius * .22, y - radius * .04)),
                Claw, ink: InkWidth * .75, cast: 0);
            else Line(InkWidth * .8, (toe + radius * .3, y - radius * .5), (toe + radius * .22, y - radius * .08));
        }
    }

    public void Boot(double x, double y, double radius, Material leather, uint cuff)
    {
        // The inner fill darkens a band from .12 radii above the ground downwards, which makes the
        // sole. The cuff is painted afterwards to cover the shaft's upper edge at 1.9 radii.
        Part(Smooth(Sharp(x - radius * .62, y - radius * 1.9), Sharp(x + radius * .72, y - radius * 1.9), (x + radius * .75, y - radius * .7),
            (x + radius * .85, y - radius * .1), (x + radius * .5, y + radius * .05),
            (x - radius * 1.5, y + radius * .04), (x - radius * 1.75, y - radius * .4), (x - radius * 1.2, y - radius * .85), (x - radius * .6, y - radius * .95)), leather,
            () => Fill(Slab(3, (x - radius * 2, y - radius * .12), (x + radius, y - radius * .12), (x + radius, y + radius * .3), (x - radius * 2, y + radius * .3)),
                leather.Colour.Darker(.5)));
        Part(Tube((x - radius * .66, y - radius * 1.9, radius * .26), (x + radius * .05, y - radius * 1.82, radius * .28),
            (x + radius * .76, y - radius * 1.9, radius * .26)), Hex(cuff));
    }

    protected void Bone(double x0, double y0, double x1, double y1, double radius, Material bone)
    {
        // Atan2 gives radians, while Sin and Cos here take degrees, hence the conversion. Two
        // equal ends give an angle of 0 and do not fail.
        double angle = Math.Atan2(y1 - y0, x1 - x0) * 180 / Math.PI;
        var shape = Tube((x0, y0, radius * 1.05), ((x0 + x1) / 2, (y0 + y1) / 2, radius * .72), (x1, y1, radius * 1.05));
        // Each end gets two knobs, set .8 radii off the shaft at right angles to it; on a level
        // bone they lie straight above and below. They are added to the shaft's shape, so Part
        // receives the bone as one piece.
        foreach (var (x, y) in new[] { (x0, y0), (x1, y1) })
            foreach (int side in FarAndNear) shape += Oval(x - Sin(angle) * side * radius * .8, y + Cos(angle) * side * radius * .8, radius * .95);
        Part(shape, bone, thickness: radius * 3);
    }
}
