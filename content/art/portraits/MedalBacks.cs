namespace KestroGames.Content;

/// <summary>
/// What shines behind the faces of those whose guild won a tournament's medal: a cloth with rays, and a wreath. It is round behind a large portrait,
/// which stands before a landscape.
/// </summary>
sealed class MedalBacks(Figure figure) : Sketch(figure)
{
    const double Half = 256, Round = 238;

    public void Draw(string medal, bool isRound)
    {
        var metal = Hex(medal switch { "gold" => 0xF0B838, "silver" => 0xB4C2D2, _ => 0xD08850 });
        var cloth = Hex(medal switch { "gold" => 0xA8322E, "silver" => 0x35588E, _ => 0x4A6B3A });
        var edge = Polygon((-Half, -Half), (Half, -Half), (Half, Half), (-Half, Half));
        if (isRound) Part(Oval(0, 0, Round, Round), cloth);
        else Fill(Forms.Polygon(1, 0, (-300, -300), (300, -300), (300, 300), (-300, 300)), cloth);
        double reach = isRound ? Round : 420;
        for (int i = 0; i < 12; i++)
        {
            double angle = i * 30 + 4;
            Fill(Polygon((0, 0), (reach * Cos(angle), reach * Sin(angle)), (reach * Cos(angle + 15), reach * Sin(angle + 15))), cloth.Lighter(.16));
        }
        Glow(0, -10, isRound ? Round : 300, metal.Fade(.75));
        foreach (int side in FarAndNear)
        {
            Part(Tube((0, 202, 8), (side * 146, 142, 7), (side * 206, -4, 6), (side * 146, -150, 4)), Material.Metal(metal.Darker(.15)));
            for (int i = 0; i < 9; i++)
            {
                double angle = 84 - i * 19, radius = 206;
                foreach (int leaf in FarAndNear)
                    At(side * radius * Cos(angle), -4 + radius * Sin(angle), side * (leaf * 30 + angle), side, 1, () =>
                        Part(Smooth(Sharp(0, 10), (-17, -22), Sharp(0, -66), (17, -22)), Material.Metal(metal), cast: .5));
            }
        }
        if (!isRound) Stroke(edge, 10, cloth.Darker(.4));
    }
}
