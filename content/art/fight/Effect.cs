/*
 * Offers derived painters the building blocks of blows and spells. Each shape is stacked from its
 * darkest, inked layer to its lightest, so the calls inside a method must keep their order. Burst,
 * Slash and Flame follow from their arguments alone, whereas Sparks draws from the figure's dice,
 * so adding or moving a call to it changes what later draws yield.
 */
namespace KestroGames.Content;

/// <summary>Shapes of blows and spells: bursts, slashes, flames, drops. Coloured from the outside in, brightest in the middle.</summary>
abstract class Effect(Figure figure) : Sketch(figure)
{
    /// <summary>A star of uneven rays in three tones.</summary>
    protected void Burst(double x, double y, double radius, int rays, SKColor colour, double inner = .52)
    {
        Under(() => Glow(x, y, radius * 1.5, colour.Fade(.55)));
        Part(Rays(x, y, radius, rays, inner, 1), colour, ink: 7, cast: 0);
        Fill(Rays(x, y, radius * .78, rays, inner, 2), colour.Lighter(.5));
        Fill(Rays(x, y, radius * .52, rays, inner + .06, 3), colour.Lighter(.88));
    }

    /// <summary>
    /// Even points are tips of uneven length and odd points the notches between them. The lengths
    /// depend on the number of rays and not on the seed, so the three layers of a burst keep
    /// matching tips; the seed only turns each layer by that many degrees. Twelve rays give 24
    /// points, 15 degrees apart.
    /// </summary>
    Shape Rays(double x, double y, double radius, int rays, double inner, int seed)
    {
        Span<Knot> points = stackalloc Knot[rays * 2];
        for (int i = 0; i < points.Length; i++)
        {
            double length = radius * (i % 2 == 0 ? 1 - .26 * Content.Dice.At(rays * 31, i) : inner);
            double angle = i * 180.0 / rays - 90 + seed;
            points[i] = (x + length * Cos(angle), y + length * Sin(angle));
        }
        return Polygon(points);
    }

    /// <summary>A curved cut, thick in the middle.</summary>
    protected void Slash(double x, double y, double length, double width, double turn, SKColor colour) => At(x, y, turn, 1, 1, () =>
    {
        // The part scales length and width but not the bend, so the lighter blades stay inside the
        // first. A width of 46 gives a thickness of 1.2 * 46 = 55.2 in the middle.
        Shape Blade(double part) => Smooth(Sharp(-length / 2 * part, length * .06), (0, -length * .10 - width * part), Sharp(length / 2 * part, length * .06),
            (0, -length * .10 + width * .2 * part));
        Part(Blade(1), colour, ink: 6, cast: 0);
        Fill(Blade(.8), colour.Lighter(.6));
        Fill(Blade(.55), SKColors.White);
    });

    protected void Flame(double x, double y, double size, SKColor outer, SKColor middle, SKColor core) => At(x, y, 0, size, size, () =>
    {
        Part(Smooth(Sharp(0, -150), (34, -80), Sharp(70, -104), (72, -20), (40, 44), (-36, 46), (-70, -10), Sharp(-72, -86), (-36, -62)), outer, ink: 6, cast: 0);
        Fill(Smooth(Sharp(4, -96), (30, -34), (46, -8), (26, 36), (-26, 36), (-44, 0), Sharp(-30, -46), (-10, -34)), middle);
        Fill(Smooth(Sharp(2, -46), (20, 0), (12, 28), (-14, 28), (-22, 4)), core);
    });

    protected void Sparks(double x, double y, double near, double far, int count, SKColor colour)
    {
        for (int i = 0; i < count; i++)
        {
            double angle = i * 360.0 / count + Dice.Swing(14);
            // A spark starts in the nearer half and is at most half the range long, so it ends no
            // further out than far: between 160 and 245 it starts by 202.5 and adds up to 42.5.
            double from = Dice.Between(near, (near + far) / 2);
            double to = from + Dice.Between(.2, .5) * (far - near);
            Line(colour, Dice.Between(7, 14), (x + from * Cos(angle), y + from * Sin(angle)), (x + to * Cos(angle), y + to * Sin(angle)));
        }
    }

    protected void Twinkle(double x, double y, double radius)
    {
        Fill(Star(x, y, radius * 1.4, 4, .2), SKColors.White.Fade(.5));
        Fill(Star(x, y, radius, 4, .22), SKColors.White);
    }
}
