/*
 * Draws a feathered wing and a bat's wing, both from a shoulder at the origin. Each is built from
 * the back to the front, so the order of the parts decides what overlaps, and the last parts hide
 * the joints beneath them.
 */
namespace KestroGames.Content;

partial class Creature
{
    /// <summary>Three rows of feathers, spread up and to the right from the shoulder.</summary>
    protected void FeatherWing(double length, Material feathers)
    {
        for (int row = 0; row < 3; row++)
        {
            var colour = feathers.Darker(.2 - row * .1);
            double reach = length * (1 - row * .27);
            // The rows have 6, 5 and 4 feathers. Counting down draws the lowest feather first, at
            // 87 degrees, and the upright one last, at -8. Later rows are shorter and paler and
            // lie over the roots of the longer ones.
            for (int i = 5 - row; i >= 0; i--)
            {
                double turn = -8 + i * 19;
                At(0, 0, turn, 1, 1, () => Part(Smooth(Sharp(-16, 4), (-reach * .15, -reach * .5), (-reach * .12, -reach * .86), Sharp(reach * .04, -reach),
                    (reach * .15, -reach * .82), (reach * .14, -reach * .4), Sharp(18, 4)), colour, cast: .5));
            }
        }
        Part(Oval(6, -14, 40, 34), feathers);
    }

    /// <summary>Skin between long fingers, spread up and to the right from the shoulder.</summary>
    public void BatWing(double size, Material skin)
    {
        var wing = Smooth(Sharp(-10, 10), (size * .3, -size * .42), Sharp(size * .52, -size * .86), (size * .9, -size * .66), Sharp(size * 1.3, -size * .5),
            (size * 1.08, -size * .2),
            Sharp(size * 1.06, size * .12), (size * .8, -size * .04), Sharp(size * .68, size * .34), (size * .42, size * .1), Sharp(size * .24, size * .36));
        Part(wing, skin.Lighter(.12), () =>
        {
            // The fingertips sit just inside the sharp corners (1.3, -.5), (1.06, .12) and (.68,
            // .34) of the outline, so move both together.
            foreach (var (x, y) in new[] { (1.28, -.5), (1.05, .1), (.67, .32) })
                Line(skin.Colour.Darker(.5), InkWidth * 1.3, (size * .5, -size * .8), (size * (.5 + x) * .52, size * (-.8 + y) * .42), (size * x, size * y));
        });
        Part(Tube((0, 0, size * .06), (size * .28, -size * .44, size * .055), (size * .52, -size * .86, size * .04)), skin);
        Part(Smooth(Sharp(size * .47, -size * .84), Sharp(size * .5, -size * 1.06), Sharp(size * .58, -size * .84)), Claw, ink: InkWidth * .7, cast: 0);
    }
}
