/*
 * Builds a wing from its longest, darkest row to its shortest and lightest, then covers the
 * feather roots with an oval.
 */
namespace KestroGames.Content;

partial class Creature
{
    /// <summary>Three rows of feathers, spread up and to the right from the shoulder.</summary>
    protected void FeatherWing(double length, Material feathers)
    {
        for (var row = 0; row < 3; row++)
        {
            var colour = feathers.Darker(.2 - row * .1);
            double reach = length * (1 - row * .27);
            for (int i = 5 - row; i >= 0; i--)
            {
                // Row 0 runs from 87 down to -8 degrees, so the upright feathers overlap the level
                // ones.
                double turn = -8 + i * 19;
                At(0, 0, turn, 1, 1, () => Part(Smooth(Sharp(-16, 4), (-reach * .15, -reach * .5), (-reach * .12, -reach * .86), Sharp(reach * .04, -reach), (reach * .15, -reach * .82), (reach * .14, -reach * .4), Sharp(18, 4)), colour, cast: .5));
            }
        }
        Part(Oval(6, -14, 40, 34), feathers);
    }
}
