/*
 * Gives the underworld's buildings their common ground: it passes the lair's number of levels on
 * to Site and holds the colours and the furniture that several of them draw. The helpers take the
 * foot of a piece as their y and build upwards, which means subtracting.
 */
namespace KestroGames.Content;

/// <summary>A department of the underworld.</summary>
abstract class Lair(Pen pen, int level) : Site(pen, level, Buildings.LairLevels)
{
    protected static readonly SKColor Obsidian = Hex(0x5E5078), Bone = Hex(0xEFE6CE), Cabinet = Hex(0x7E9A8C), Lava = Hex(0xFF7A2A), Velvet = Hex(0xA82A44);

    protected void Files(double x, double foot, int drawers)
    {
        // Each drawer takes 42 and the top 8, so three drawers stand 134 high.
        Block(x - 32, foot - drawers * 42 - 8, x + 32, foot, Cabinet);
        for (int i = 0; i < drawers; i++)
        {
            Pen.Stroke(Slab(x - 24, foot - i * 42 - 42, x + 24, foot - i * 42 - 8), 2.6, Ink.Fade(.7));
            Pen.Cord(8, 4, Bone, (x - 9, foot - i * 42 - 25), (x + 9, foot - i * 42 - 25));
        }
    }

    protected void Papers(double x, double foot, int bundles)
    {
        for (int i = 0; i < bundles; i++)
        {
            double sway = x + Math.Sin(i * .8) * 6;
            Pen.Cel(Slab(sway - 25, foot - i * 11 - 11, sway + 25, foot - i * 11, 2), i % 4 == 2 ? Straw : Linen, 2.4, 2);
        }
    }

    protected void Brazier(double x, double foot)
    {
        Pole(11, Iron, (x, foot), (x, foot - 52));
        Block(x - 17, foot - 8, x + 17, foot + 2, Iron);
        // The flame precedes the bowl, whose front hides its root.
        Pen.Flame(x, foot - 66, 1.3);
        Cel(Cut((x - 29, foot - 70), (x + 29, foot - 70), (x + 15, foot - 48), (x - 15, foot - 48)), Iron.Light(.4));
        Pen.Glow(x, foot - 84, 100, Ember.Fade(.35));
    }
}
