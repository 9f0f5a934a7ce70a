/*
 * Base for buildings drawn one class at a time: a subclass implements Draw and composes it from
 * the helpers here, which paint at once through the shared pen. Grown and Count turn the level
 * into measures and numbers. Coordinates have y 0 at the foot and negative y above it, and most
 * helpers take the foot and build upwards. Shape helpers such as Slab, Face and Arch only return
 * geometry; the others paint, so their order of calls decides what covers what.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>One building at one level, and the builder's yard that all of them draw on. The origin is the middle of its foot.</summary>
abstract class Site(Pen pen, int level, int lastLevel = Buildings.FortressLevels)
{
    protected static readonly SKColor Timber = Hex(0xA9733F), FreshWood = Hex(0xE6BE7E), Straw = Hex(0xDDB052), Hemp = Hex(0xE0C890);
    protected static readonly SKColor Sandstone = Hex(0xD9C9A6), Iron = Hex(0x565470), Steel = Hex(0xAEBBD0), Hollow = Hex(0x24142C);
    protected static readonly SKColor Linen = Hex(0xF8EED6), Scarlet = Hex(0xCC3F32), Royal = Hex(0x3F72B4), Violet = Hex(0x6A4CB8);
    protected static readonly SKColor Grass = Hex(0x7CA63F), Ember = Hex(0xFF9A33), Copper = Hex(0xD07C42), SoulLight = Hex(0x7DF2DC);

    protected Pen Pen => pen;
    protected int Level => level;

    public abstract void Draw();

    /// <summary>A measure that runs from its value at the first level to that at the last.</summary>
    protected double Grown(double first, double last) => double.Lerp(first, last, Math.Min(1, (level - 1.0) / (lastLevel - 1)));

    /// <summary>
    /// Rounds to the nearest whole number, with halves going to the even one. Growth is capped at
    /// the last level but not below the first, so level 0 of 20 lands just under the start:
    /// Count(10, 48) gives 8.
    /// </summary>
    protected int Count(int first, int last) => (int)Math.Round(Grown(first, last));

    /// <summary>
    /// The seed comes from the first corner, so a shape keeps its wobble as long as that corner
    /// stays put, and neighbours get different ones. At least one corner is needed.
    /// </summary>
    protected static Shape Cut(params ReadOnlySpan<Corner> corners) => Polygon((int)(corners[0].X * 3 + corners[0].Y), 1.3, corners);

    protected static Shape Slab(double left, double top, double right, double foot, double radius = 5) =>
        Cut((left, top, 0, radius), (right, top, 0, radius), (right, foot, 0, radius), (left, foot, 0, radius));

    /// <summary>
    /// u runs from left to right and v from foot to top. Flare widens the top by that much on
    /// either side and leaves the foot as it is.
    /// </summary>
    protected static Surface Face(double left, double top, double right, double foot, double flare = 0) => new(
        (u, v) => new Knot(double.Lerp(left - flare * v, right + flare * v, u), double.Lerp(foot, top, v)), (int)Math.Abs(left + right * 3));

    protected void Cel(Shape shape, SKColor colour, double ink = 4.4, double shade = -1) => pen.Cel(shape, colour, ink, shade);

    protected void Block(double left, double top, double right, double foot, SKColor colour, double radius = 5) =>
        pen.Cel(Slab(left, top, right, foot, radius), colour, 4);

    /// <summary>
    /// Small balls get thinner ink: 2.96 at radius 8, and the full 4.4 from radius 20 on.
    /// </summary>
    protected void Ball(double x, double y, double radius, SKColor colour) => pen.Cel(Oval(x, y, radius, radius), colour, Math.Min(4.4, 2 + radius * .12));

    protected void Pole(double width, SKColor colour, params ReadOnlySpan<Knot> points) => pen.Cel(Strip(width, width * .9, points), colour, 3.4, width * .28);

    protected void Rope(params ReadOnlySpan<Knot> points) => pen.Cord(6, 2.4, Hemp, points);

    /// <summary>
    /// The shadow is shifted to the right by .12 of the radius and is wider than the thing itself:
    /// radius 110 gives a middle 13.2 further right and a radius of 137.5.
    /// </summary>
    protected void Shadow(double x, double radius) => pen.GroundShadow(x + radius * .12, 2, radius * 1.25, 30, .7);

    /// <summary>
    /// Builds an unpainted face of 200 by 200 around x, because the pen places windows on surfaces.
    /// At u .5 and v 0 the window stands at (x, foot).
    /// </summary>
    protected void Window(double x, double foot, double width = 24, double height = 34, SKColor? lit = null) =>
        pen.Window(Face(x - 100, foot - 200, x + 100, foot), .5, 0, width, height, lit: lit);

    protected void Door(double x, double foot, double width, double height, SKColor? colour = null) =>
        pen.Door(Face(x - 100, foot - 200, x + 100, foot), .5, width, height, colour);

    /// <summary>
    /// The curve starts half a width below the crown, so height should be more than half; otherwise
    /// the shoulders fall below the foot.
    /// </summary>
    protected static Shape Arch(double x, double foot, double half, double height) =>
        Smooth(Sharp(x - half, foot), (x - half, foot - height + half), (x, foot - height), (x + half, foot - height + half), Sharp(x + half, foot));

    protected void Masonry(Surface face, SKColor colour, int rows, int columns)
    {
        pen.Wall(face, colour);
        pen.Stones(face, colour.Shade(.3), rows, columns, .42);
    }

    protected void Battlements(double left, double right, double foot, int merlons, SKColor colour)
    {
        // A merlon fills .64 of a step and no gap follows the last one, so it ends exactly at
        // right. Four merlons over 364 units give a step of 100, and the last runs from 300 to
        // 364.
        double step = (right - left) / (merlons - .36);
        for (int i = 0; i < merlons; i++) Block(left + i * step, foot - 42, left + (i + .64) * step, foot - 12, colour.Light(.4));
        // Painted after the merlons to cover their feet, which reach down to foot - 12.
        Block(left, foot - 20, right, foot, colour.Light(.3));
    }

    protected void Banner(double x, double top, double length, SKColor colour)
    {
        // The foot's middle point lies 14 higher than its corners, which cuts the swallowtail.
        Cel(Cut((x - 17, top), (x + 17, top), (x + 17, top + length), (x, top + length - 14), (x - 17, top + length)), colour, 3.4, 5);
        pen.At(x, top + length * .42, () => pen.Star(11, Gold, 2));
        Pole(6, Gold, (x - 23, top), (x + 23, top));
    }

    protected void Ladder(double x, double foot, double height, double lean)
    {
        // Rungs every 19 units, each moved sideways by its share of the lean. The rails follow and
        // cover the rungs' ends.
        for (double up = 14; up < height - 4; up += 19)
            pen.Cord(8, 3.6, FreshWood, (x - 11 + lean * up / height, foot - up), (x + 11 + lean * up / height, foot - up));
        foreach (int side in Sides) pen.Cord(10, 5, Timber, (x + side * 12, foot), (x + side * 12 + lean, foot - height));
    }

    protected void Scaffold(double left, double right, double foot, int storeys)
    {
        const double Storey = 66;
        // Braces zigzag, each starting at the post where the last one ended. Posts and then planks
        // are laid over them.
        for (int i = 0; i < storeys; i++)
            pen.Cord(9, 4, Timber, (i % 2 == 0 ? left : right, foot - i * Storey), (i % 2 == 0 ? right : left, foot - (i + 1) * Storey));
        Pole(9, Timber, (left, foot + 2), (left - 3, foot - storeys * Storey - 26));
        Pole(9, Timber, (right, foot + 2), (right + 4, foot - storeys * Storey - 20));
        // The planks tilt by 2 units, down to the right on odd storeys and up on even ones.
        for (int i = 1; i <= storeys; i++) Pole(10, FreshWood, (left - 15, foot - i * Storey), (right + 16, foot - i * Storey + (i % 2 * 4 - 2)));
    }

    /// <summary>A mast with a jib whose rope ends at the hook.</summary>
    protected void Crane(double x, double foot, double top, Knot hook)
    {
        // The tail with the counterweight lies 44 units beyond the mast, away from the hook: a
        // mast at 100 with its hook at 20 gives 144. The hook needs an x other than the mast's,
        // since the sign of 0 would put the weight on the mast.
        double tail = x + Math.Sign(x - hook.X) * 44;
        Rope((hook.X, top - 6), hook);
        Rope((hook.X, top - 10), (x, top - 34), (tail, top + 20));
        Pole(8, Timber, (x, top + 74), (double.Lerp(x, hook.X, .45), top + 6));
        Pole(14, Timber, (x, foot), (x, top - 36));
        Pole(12, FreshWood, (tail, top + 22), (hook.X - Math.Sign(x - hook.X) * 10, top - 10));
        Rope((tail, top + 22), (tail, top + 50));
        Block(tail - 14, top + 46, tail + 14, top + 74, Stone);
        Ball(hook.X, top - 6, 8, Iron);
    }

    protected void Tufts(double left, double right)
    {
        // Nine tufts at fixed shares of the stretch, so they spread or close up when left and
        // right change but keep their pattern.
        for (int i = 0; i < 9; i++) pen.GrassTuft(double.Lerp(left, right, Dice.At(7, i)), 9, 11 + 7 * Dice.At(8, i), i, Grass);
    }

    protected void Coins(double x, double foot, double half)
    {
        var heap = Smooth(Sharp(x - half, foot), (x - half * .5, foot - half * .42), (x, foot - half * .72), (x + half * .55, foot - half * .38),
            Sharp(x + half, foot), (x, foot + 6));
        Cel(heap, Gold, 3.8);
        // A coin for each 4 units of half: ten for a half of 40.
        for (int i = 0; i < half / 4; i++)
        {
            double rise = Dice.At(3, i);
            // The higher a coin lies, the less it may stray from the middle, which keeps coins on
            // the heap. With half 40 and rise .5 its swing is multiplied by 16 instead of 32.
            double coinX = x + Dice.SwingAt(5, i) * half * .8 * (1 - rise);
            double coinY = foot - 3 - rise * half * .62;
            // The darker dot, 2 lower, gives the coin its edge and must come first.
            pen.Dot(coinX, coinY + 2, 8, 4.4, DarkGold.Shade(.6));
            pen.Dot(coinX, coinY, 7.4, 3.6, Gold.Light(1.8));
        }
    }

    /// <summary>A sheet with scribbles on it.</summary>
    protected void Paper(double x, double y, double turn, double size = 1) => pen.At(x, y, turn, size, size, () =>
    {
        pen.Cel(Slab(-13, -17, 13, 17, 2), Linen, 2.6, 2);
        // Four lines, at -9, -3, 3 and 9, each with a dip in the middle.
        for (int line = -9; line < 12; line += 6) pen.Line(Slate, 2, (-7, line), (0, line + 1), (7, line));
    });
}
