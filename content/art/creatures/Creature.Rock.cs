/*
 * Draws a boulder as one uneven outline and paints shading, facets, the caller's pattern and
 * cracks inside it, in that order. Sizes are half extents around (x, y), so a width of 100 gives a
 * rock about 200 across. Outline, facets and cracks come from Dice, so adding a draw or moving one
 * changes how later marks fall.
 */
namespace KestroGames.Content;

partial class Creature
{
    /// <summary>A boulder with a lit top and a shaded side.</summary>
    public void Rock(double x, double y, double width, double height, Material stone, double turn = 0, Action? pattern = null) => At(x, y, turn, 1, 1, () =>
    {
        var colour = stone.Colour;
        Part(Slab(Math.Min(width, height) * .16, (-width * .62 * Uneven(), -height * .96), (width * .5 * Uneven(), -height), (width * .98, -height * .34 * Uneven()),
            (width * .86 * Uneven(), height * .66),
            (width * .3, height * .98 * Uneven()), (-width * .56 * Uneven(), height * .94), (-width * .98, height * .3 * Uneven()),
                (-width * .96, -height * .4 * Uneven())), stone, () =>
        {
            // The fills reach 1.1 times the half size because a corner moved by Uneven can lie at
            // .98 * 1.08 = 1.06 of the height; a smaller fill would leave a bare rim.
            Fill(Polygon((-width, -height * 1.1), (width * 1.1, -height * 1.1), (width * .9, -height * .4), (width * .1, -height * .5), (-width * .9, -height * .36)),
                colour.Lighter(.3).Fade(.75));
            Fill(Polygon((width * .1, -height * .5), (width * 1.2, -height * .42), (width * 1.1, height * 1.1), (width * .34, height * 1.1), (width * .24, height * .2)),
                colour.Darker(.22).Fade(.6));
            Fill(Polygon((-width * 1.1, height * .3), (-width * .4, height * .5), (width * .3, height * .3), (width * .34, height * 1.1), (-width * 1.1, height * 1.1)),
                colour.Darker(.14).Fade(.6));
            // Facets keep a size of 18 to 38 on any rock and would crowd a small one, so they need
            // a width above 100.
            if (width > 100) for (int i = 0; i < 6; i++) Facet(Dice.Swing(width * .8), Dice.Swing(height * .72), Dice.Between(18, 38), colour);
            pattern?.Invoke();
            for (int i = 0; i < 4; i++)
            {
                double crackX = Dice.Swing(width * .7);
                double crackY = Dice.Swing(height * .7);
                Line(colour.Darker(.45).Fade(.7), 4, (crackX, crackY), (crackX + Dice.Swing(18) + 10, crackY + 14), (crackX + Dice.Swing(16), crackY + 30));
            }
        });

        // A fresh draw on each call; it moves one coordinate of each corner.
        double Uneven() => Dice.Between(.86, 1.08);
    });

    void Facet(double x, double y, double size, SKColor colour)
    {
        Fill(Polygon((x - size, y), (x - size * .3, y - size * .7), (x + size * .8, y - size * .5), (x + size, y + size * .2), (x + size * .1, y + size * .6)),
            colour.Lighter(.18).Fade(.65));
        Line(colour.Darker(.45).Fade(.8), 5, (x + size, y + size * .1), (x + size * .2, y + size * .62), (x - size * .9, y + size * .1));
    }
}
