namespace KestroGames.Content;

partial class ItemSketch
{
    public void Aura(double x, double y, double r)
    {
        if (!IsSpecial)
            return;
        Under(() =>
        {
            var colour = Rank == Rank.Epic ? Hex(0xB060F0) : Hex(0xFFB030);
            Glow(x, y, r, colour.Fade(.85));
            if (Rank == Rank.Epic)
                Stroke(Oval(x, y, r * .62), 5, Hex(0xF0C8FF).Fade(.55));
            if (Rank == Rank.Legendary)
                for (int i = 0; i < 10; i++)
                {
                    double a = i * 36 + 8;
                    Fill(Polygon((x + r * .25 * Cos(a - 5), y + r * .25 * Sin(a - 5)),
                        (x + r * (.8 + i % 2 * .18) * Cos(a), y + r * (.8 + i % 2 * .18) * Sin(a)),
                        (x + r * .25 * Cos(a + 5), y + r * .25 * Sin(a + 5))), Hex(0xFFF0B0).Fade(.5));
                }
        });
    }

    public void Sparks(double w, double h)
    {
        if (!IsSpecial)
            return;
        var colour = Rank == Rank.Epic ? Hex(0xF0B8FF) : Hex(0xFFF2B0);
        for (int i = 0; i < (Rank == Rank.Epic ? 5 : 8); i++)
        {
            double x = Dice.Swing(w), y = Dice.Swing(h), r = Dice.Between(6, 13);
            Fill(Star(x, y, r * 1.5, 4, .22), colour.Fade(.5));
            Fill(Star(x, y, r, 4, .22), SKColors.White);
        }
    }

    public void Jewel(double x, double y, double r, uint colour)
    {
        Part(Oval(x, y, r, r * 1.08), Crystal(colour), () => Fill(Polygon((x - r, y), (x - r * .3, y - r * .5), (x + r * .4, y - r * .4),
            (x + r * .2, y + r * .5)), Hex(colour).Lighter(.5).Fade(.5)), ink: InkWidth * .7, cast: .4);
    }

    protected void Facet(double x, double y0, double y1, double w, SKColor colour)
    {
        Fill(Polygon((x, y0 + 9), (x + w * 2, y0 + 9), (x + w * 2, y1), (x, y1)), colour.Darker(.28).Fade(.65));
        Line(colour.Darker(.5).Fade(.75), 4, (x, y0), (x, (y0 + y1) / 2), (x, y1 + (y0 - y1) * .14));
    }

    public void Ornament(double x, double y, double s)
    {
        if (!IsSpecial)
            return;
        At(x, y, 0, s, s, () =>
        {
            foreach (int side in FarAndNear)
            {
                if (Rank == Rank.Epic)
                {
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

    public void Grip(double y0, double y1, double r, uint wrap)
    {
        Part(Tube((0, y0, r), (0, y1, r * 1.06)), Hex(wrap), () =>
        {
            for (double y = y0; y < y1 + 8; y += 15)
                Line(Hex(wrap).Lighter(.4).Fade(.8), 6, (-r - 2, y + 7), (r + 2, y - 5));
        });
    }
}
