/*
 * Adds the finish that items share: glow, sparks, jewels, shaded facets, wrapped grips, and the
 * crystals or feathers of a high rank. Aura, Sparks and Ornament check the rank themselves and
 * return at once for a common item, so a sketch can call them without asking first; Jewel, Facet
 * and Grip draw for every rank.
 */
namespace KestroGames.Content;

partial class ItemSketch
{
    public void Aura(double x, double y, double radius)
    {
        if (!IsSpecial || IsHeld)
            return;
        Under(() =>
        {
            var colour = Rank == Rank.Epic ? Hex(0xB060F0) : Hex(0xFFB030);
            Glow(x, y, radius, colour.Fade(.85));
            if (Rank == Rank.Epic)
                Stroke(Oval(x, y, radius * .62), 5, Hex(0xF0C8FF).Fade(.55));
            if (Rank == Rank.Legendary)
                for (int i = 0; i < 10; i++)
                {
                    // Ten rays stand 36 degrees apart, starting at 8; odd ones reach .98 of the
                    // radius and even ones .8, so long and short take turns.
                    double angle = i * 36 + 8;
                    Fill(Polygon((x + radius * .25 * Cos(angle - 5), y + radius * .25 * Sin(angle - 5)),
                        (x + radius * (.8 + i % 2 * .18) * Cos(angle), y + radius * (.8 + i % 2 * .18) * Sin(angle)),
                        (x + radius * .25 * Cos(angle + 5), y + radius * .25 * Sin(angle + 5))), Hex(0xFFF0B0).Fade(.5));
                }
        });
    }

    public void Sparks(double width, double height)
    {
        if (!IsSpecial)
            return;
        var colour = Rank == Rank.Epic ? Hex(0xF0B8FF) : Hex(0xFFF2B0);
        for (int i = 0; i < (Rank == Rank.Epic ? 5 : 8); i++)
        {
            double x = Dice.Swing(width);
            double y = Dice.Swing(height);
            double r = Dice.Between(6, 13);
            Fill(Star(x, y, r * 1.5, 4, .22), colour.Fade(.5));
            Fill(Star(x, y, r, 4, .22), SKColors.White);
        }
    }

    public void Jewel(double x, double y, double radius, uint colour)
    {
        Part(Oval(x, y, radius, radius * 1.08), Crystal(colour), () => Fill(Polygon((x - radius, y), (x - radius * .3, y - radius * .5), (x + radius * .4, y - radius * .4),
            (x + radius * .2, y + radius * .5)), Hex(colour).Lighter(.5).Fade(.5)), ink: InkWidth * .7, cast: .4);
    }

    /// <summary>
    /// Shades a strip twice the given width to the right of x. The ridge line stops 14% short of
    /// the end: from -200 to 0 it ends at -28, while the shade runs on to 0.
    /// </summary>
    protected void Facet(double x, double from, double to, double width, SKColor colour)
    {
        Fill(Polygon((x, from + 9), (x + width * 2, from + 9), (x + width * 2, to), (x, to)), colour.Darker(.28).Fade(.65));
        Line(colour.Darker(.5).Fade(.75), 4, (x, from), (x, (from + to) / 2), (x, to + (from - to) * .14));
    }

    /// <summary>
    /// Size scales the whole ornament about (x, y). Legendary feathers count down from 2, so the
    /// shortest and flattest (72 long, turned 94 degrees) comes first and the longest (112, turned
    /// 46) lies on top.
    /// </summary>
    public void Ornament(double x, double y, double size)
    {
        if (!IsSpecial)
            return;
        At(x, y, 0, size, size, () =>
        {
            foreach (int side in FarAndNear)
            {
                if (Rank == Rank.Epic)
                {
                    // Turn in degrees, length and half the width of each crystal; side mirrors the
                    // turn.
                    foreach (var (a, l, w) in new[] { (74, 62.0, 13.0), (48, 84, 15), (22, 58, 12) })
                        At(side * 12, 0, side * a, 1, 1, () => Part(Polygon((-w, -14), (-w * .9, -l * .62), (0, -l), (w * .9, -l * .62), (w, -14)),
                            Crystal(0xC870F0), () => Fill(Polygon((0, -l), (0, 0), (w * 2, 0), (w * 2, -l)), Hex(0x7A30B0).Fade(.6)),
                            ink: InkWidth * .8, cast: .3));
                }
                else
                    for (int i = 2; i >= 0; i--)
                        At(side * 10, i * 9 - 6, side * (46 + i * 24), 1, 1, () => Part(Smooth(Sharp(-10, -6), (-17, -44 + i * 6),
                            Sharp(side * 6, -112 + i * 20), (16, -50 + i * 6), Sharp(11, -6)), Hex(i == 1 ? 0xFFE9A8u : 0xFFF8E4u),
                            () => Line(Hex(0xC8963A), 4, (0, -10), (side * 3, -84 + i * 18)), ink: InkWidth * .8, cast: .3));
            }
        });
    }

    public void Grip(double from, double to, double radius, uint wrap)
    {
        Part(Tube((0, from, radius), (0, to, radius * 1.06)), Hex(wrap), () =>
        {
            // Turns are 15 apart and may start up to 8 past the end: from 0 to 60 gives five, at
            // 0, 15, 30, 45 and 60.
            for (double y = from; y < to + 8; y += 15)
                Line(Hex(wrap).Lighter(.4).Fade(.8), 6, (-radius - 2, y + 7), (radius + 2, y - 5));
        });
    }
}
