/*
 * Gives the class figures and signs their common building blocks: head, limbs, boots, armour,
 * cloth, effects and held weapons. A subclass calls them from Draw, and they add to the Figure
 * handed to the constructor, later calls lying over earlier ones. Positions are in figure units
 * with up as negative y, and side is 1 or -1 to mirror a piece. Hold gives a weapon its own dice,
 * built from the looks passed in, so its design is set by the caller.
 */
namespace KestroGames.Content;

/// <summary>The large figure of a class. Each has its own black shape, one leading colour and one silly object.</summary>
abstract class Hero(Figure figure) : Creature(figure)
{
    /// <summary>
    /// The head and whatever over draws share one moved, turned and scaled frame, so over works in
    /// the head's own coordinates. It runs after the head and therefore lies on top; null adds
    /// nothing.
    /// </summary>
    protected void Face(FaceFeatures face, double x, double y, double size, double rot = 0, Mood? mood = null, Action? over = null) => Resized(x, y, rot,
        size, () =>
    {
        new PlayerHead(Figure, face, mood).Draw();
        over?.Invoke();
    });

    /// <summary>
    /// One tube through three joints, such as shoulder, elbow and wrist, with a radius for each.
    /// </summary>
    protected void Limb(Material material, double r0, double r1, double r2, double x0, double y0, double x1, double y1, double x2, double y2,
        Action? deco = null) => Part(Tube((x0, y0, r0), (x1, y1, r1), (x2, y2, r2)), material, deco);

    /// <summary>
    /// A negative side keeps the boot as modelled; otherwise the negative width mirrors it. Wide
    /// below 1 also narrows it, as for a foot further back.
    /// </summary>
    protected void Boots(double x, double y, double radius, int side, Material material, uint cuff, double wide = 1) => At(x, y, 0, side < 0 ? wide : -wide, 1,
        () => Boot(0, 0, radius, material, cuff));

    protected void Folds(SKColor colour, double width, params (double x0, double y0, double x1, double y1, double x2, double y2)[] folds)
    {
        foreach (var outer in folds)
            Line(colour.Darker(.45).Fade(.75), width, (outer.x0, outer.y0), (outer.x1, outer.y1), (outer.x2, outer.y2));
    }

    protected void Pauldron(double x, double y, double radius, int side, Material material, uint trim, int plates = 3)
    {
        // Plates are drawn from the lowest to the top one, so that upper plates overlap lower
        // ones. Each step goes outward by .13 and down by .36 of the radius and turns 9 degrees
        // more: with radius 50 and side 1, plate 2 sits 13 out and 36 down at 26 degrees. Side is
        // also the horizontal scale, so 0 would flatten the piece.
        for (int i = plates - 1; i >= 0; i--)
            At(x + side * i * radius * .13, y + i * radius * .36, side * (8 + i * 9), side, 1, () =>
            {
                Part(Smooth((-radius * .95, radius * .05), (-radius * .55, -radius * .62), (radius * .25, -radius * .8),
                    (radius * .95, -radius * .32), Sharp(radius * 1.14, radius * .42), (radius * .5, radius * .3), (-radius * .3, radius * .34),
                    Sharp(-radius * .98, radius * .4)), material);
                // Plate 0 comes last and lies on top, so it alone gets the metal rim and its three
                // rivets.
                if (i == 0)
                {
                    Part(Tube((-radius * .97, radius * .34, radius * .09), (-radius * .35, radius * .27, radius * .1),
                        (radius * .4, radius * .23, radius * .1), (radius * 1.12, radius * .36, radius * .09)), Metal(trim), ink: InkWidth * .8,
                        cast: .4);
                    foreach (double edge in new[] { -.62, -.05, .55 })
                        Fill(Oval(edge * radius, radius * .29 - Math.Abs(edge) * radius * .02, radius * .035), Hex(trim).Darker(.5));
                }
            });
    }

    /// <summary>
    /// Hangs between x0 and x1, with the middle moved down by dip and a tenth thicker; a negative
    /// dip arches it upward.
    /// </summary>
    protected void Collar(double x0, double x1, double y, double dip, double radius, Material material,
        Action? deco = null) => Part(Tube((x0, y, radius), ((x0 + x1) / 2, y + dip, radius * 1.1), (x1, y, radius)), material, deco);

    protected void Belt(double width, double y, double dip, double radius, uint strap, uint metal, double buckle = 30)
    {
        Part(Tube((-width, y, radius), (0, y + dip, radius * 1.08), (width, y, radius)), Hex(strap), () =>
        {
            // Six holes, with the middle left free for the buckle. The square term follows the
            // belt's sag: with dip 16 they lie 14.7, 10.9 and 4.5 below y, going outward.
            for (int i = -3; i < 4; i++)
                if (i != 0)
                    Fill(Oval(i * width * .28, y + dip * (1 - i * i * .08), 4), Hex(strap).Darker(.5));
        });
        // Zero leaves the belt plain. Otherwise a smaller patch in darkened strap colour over the
        // metal makes the buckle look like an open frame.
        if (buckle > 0)
        {
            Part(Slab(7, (-buckle - 6, y + dip - buckle * .82), (buckle - 8, y + dip - buckle * .82), (buckle - 8, y + dip + buckle * .82),
                (-buckle - 6, y + dip + buckle * .82)), Metal(metal));
            Fill(Slab(4, (-buckle * .55 - 6, y + dip - buckle * .4), (buckle * .5 - 8, y + dip - buckle * .4),
                (buckle * .5 - 8, y + dip + buckle * .4), (-buckle * .55 - 6, y + dip + buckle * .4)), Hex(strap).Darker(.25));
        }
    }

    /// <summary>
    /// Flares from .8 of the radius at the top to 1.25 at the lower edge, where the trim runs.
    /// </summary>
    protected void Cuff(double x, double y, double radius, double rot, Material material, uint trim) => At(x, y, rot, 1, 1,
        () => Part(Smooth(Sharp(-radius * .8, -radius * .9), (0, -radius * 1.0), Sharp(radius * .8, -radius * .9), Sharp(radius * 1.25, radius * .9),
        (0, radius * 1.15), Sharp(-radius * 1.25, radius * .9)), material, () => Line(Hex(trim), radius * .3, (-radius * 1.3, radius * .8),
        (0, radius * 1.0), (radius * 1.3, radius * .8))));

    protected void Flame(double x, double y, double size, uint outer = 0xF0642A, uint middle = 0xFFB937, uint core = 0xFFF3B0)
    {
        At(x, y, 0, size, size, () =>
        {
            var flame = Smooth(Sharp(0, -150), (34, -80), Sharp(70, -104), (72, -20), (40, 44), (-36, 46), (-70, -10), Sharp(-72, -86), (-36, -62));
            Figure.Cover(flame);
            // The outline is stroked before the fill, which covers its inner half and leaves a
            // thin dark rim outside. The two lighter flames then nest inside, brightest last.
            Stroke(flame, 7, Hex(outer).Darker(.45));
            Fill(flame, Hex(outer));
            Fill(Smooth(Sharp(4, -96), (30, -34), (46, -8), (26, 36), (-26, 36), (-44, 0), Sharp(-30, -46), (-10, -34)), Hex(middle));
            Fill(Smooth(Sharp(2, -46), (20, 0), (12, 28), (-14, 28), (-22, 4)), Hex(core));
        });
    }

    protected void Sparkle(double x, double y, double radius, uint colour = 0xFFF2B0)
    {
        // The faint star is half as large again and goes first, as a halo behind the white one.
        Fill(Star(x, y, radius * 1.5, 4, .2), Hex(colour).Fade(.55));
        Fill(Star(x, y, radius, 4, .22), SKColors.White);
    }

    /// <summary>
    /// The quill sits at the point given and the tip lies length above it before the turn. Barbs
    /// leave the shaft at 15 to 75 percent of the length and end 10 percent further up.
    /// </summary>
    protected void Feather(double x, double y, double rot, double length, uint colour, int side = 1) => At(x, y, rot, side, 1,
        () => Part(Smooth(Sharp(0, 0), (-length * .16, -length * .3), (-length * .14, -length * .7), Sharp(length * .12, -length),
        (length * .2, -length * .6), (length * .12, -length * .2)), Hex(colour), () =>
    {
        Line(Hex(colour).Darker(.45), 4, (0, 0), (length * .0, -length * .5), (length * .1, -length * .95));
        for (int i = 1; i < 6; i++)
        {
            Line(Hex(colour).Darker(.35).Fade(.7), 3, (0, -length * i * .15), (length * .12, -length * (i * .15 + .1)));
            Line(Hex(colour).Darker(.35).Fade(.7), 3, (0, -length * i * .15), (-length * .12, -length * (i * .15 + .1)));
        }
    }));

    /// <summary>A weapon with looks of its own, gripped at the point.</summary>
    protected void Hold(double x, double y, double turn, double size, ItemStyle style, Action<Weapons> draw, params (string Name, int Choice, int Count)[] looks) =>
        Resized(x, y, turn, size, () => draw(new Weapons(Figure) { Style = style, Own = new Dice("held", looks) }));

    /// <summary>
    /// Adds the whole drawing to the figure and puts nothing on a canvas itself; the caller does
    /// that afterwards with DrawIn.
    /// </summary>
    public abstract void Draw();
}
