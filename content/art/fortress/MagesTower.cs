/*
 * Draws the mages' tower: a base on the ground, then up to several storeys floating above it, and
 * a hat on the topmost. Draw keeps the running position in x and top, which each storey moves on
 * and the hat, the star, the book and the sparks then use. Storey draws one floating piece around
 * its own origin.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Every few levels the mages add a storey. They have never seen the need for it to touch the one below.</summary>
sealed class MagesTower(Pen pen, int level) : Site(pen, level)
{
    const int LevelsPerStorey = 7;

    static readonly SKColor Lilac = Hex(0xCBBDE6), Magic = Hex(0x8FE8FF);

    public override void Draw()
    {
        // Whole-number division: none up to level 5, one from level 6, two from 13, three from 20.
        int floating = (Level + 1) / LevelsPerStorey;
        double height = Grown(88, 104);
        double top = -height;
        double x = 0;
        Shadow(0, 100);
        Pen.Tower(0, -6, 72, 60, height, Lilac, 4);
        Door(0, 10, 42, 64, Violet);
        if (floating > 0) Pen.Crenels(0, top + 8, 68, 16, Lilac, 3);
        for (int i = 0; i < floating; i++)
        {
            // The storeys sway right and left in turn, and each takes up 106 units, 62 before it
            // is drawn and 44 after. After the loop, x and top belong to the last one, where the
            // hat goes; without any they still belong to the base.
            x = i % 2 == 0 ? 20 : -14;
            top -= 62;
            Storey(x, top, 58 - i * 5, i);
            top -= 44;
        }
        Pen.Hat(x, top - 6, 82 - floating * 4, Grown(100, 104), Violet, 7, 34);
        Pen.At(x - 10, top - 36, () => Pen.Star(14, Gold, 2.4));
        for (int i = 0; i < Count(2, 9); i++) Pen.Spark(Dice.SwingAt(9, i) * 120, top * (.3 + .8 * Dice.At(10, i)), 7 + i % 3 * 3, Linen);
        if (Level >= 10) Pen.Thing(Things.Book, -112, top * .62, 48, -22);
        if (Level >= 3) (Manikin.Mage with { Front = (-26, -66), Back = (28, -66), IsShouting = true }).Draw(Pen, 106, 14, .8);
        Pen.Bush(-86, 10, 56, 3, Sea);
    }

    /// <summary>
    /// Tilted 6 degrees, to alternate sides. The broken stone hanging below y 0 shows that it was
    /// never joined to the storey beneath.
    /// </summary>
    void Storey(double x, double foot, double radius, int number) => Pen.At(x, foot, number % 2 == 0 ? 6 : -6, 1, 1, () =>
    {
        Pen.Glow(0, 30, 84, Magic.Fade(.5), .5);
        Cel(Cut((-radius, 0), (radius, 0), (radius * .5, 24), (radius * .2, 20), (-2, 36), (-radius * .55, 22)), Lilac.Shade(1.2), 4);
        Pen.Tower(0, -4, radius, radius + 3, 50, Lilac, number + 6, rows: 3);
        Cel(Oval(0, -54, radius + 8, 14), Violet.Light(.5), 4, 4);
        Window(0, -6, 18, 24, Magic);
        Block(-radius - 30, 8, -radius - 12, 21, Lilac);
    });
}
