namespace KestroGames.Content;

/// <summary>Gems of fate, "fategem/1" to 23: one half shines for the advantage, the other lies in the shade.</summary>
[Draws("fategem")]
sealed class FateGems : ListedPainter
{
    public const int Count = 23;

    const int Side = 200;

    static readonly uint[] Colours = [0xE8455A, 0x40B0E8, 0x5AC060, 0xF0B030, 0xB060E8, 0xF07AB0, 0x40C8B0, 0xF07030];

    public FateGems()
    {
        foreach (int number in Enumerable.Range(1, Count)) Add($"{number}", new(Side, Side), pen => Draw(pen, number - 1));
    }

    static void Draw(Pen pen, int number)
    {
        var figure = new Figure(pen.Dice) { InkWidth = 7, ContourWidth = 9 };
        var colour = Tone.Hex(Colours[number % Colours.Length]);
        var gem = Cut(figure, number % 6);
        figure.Under(() => figure.Glow(0, 0, 160, colour.Fade(.8)));
        figure.Part(gem, Material.Shiny(colour, 1), () =>
        {
            figure.Fill(figure.Polygon((0, -140), (140, -140), (140, 140), (0, 140)), colour.Darker(.5).Fade(.75));
            var table = gem.Moved(0, -4, 0, .52);
            figure.Fill(table & figure.Polygon((-140, -140), (0, -140), (0, 140), (-140, 140)), colour.Lighter(.5));
            figure.Fill(table & figure.Polygon((0, -140), (140, -140), (140, 140), (0, 140)), colour.Darker(.2));
            for (var ray = 0; ray < 8; ray++)
                figure.Line(colour.Darker(.45).Fade(.7), 4, (54 * Figure.Cos(ray * 45 + 22), 54 * Figure.Sin(ray * 45 + 22)), (112 * Figure.Cos(ray * 45 + 22), 112 * Figure.Sin(ray * 45 + 22)));
        });
        if (number % 3 == 1) figure.Part(figure.Oval(0, -2, 17), Material.Metal(0xF0C042), ink: 5);
        if (number % 3 == 2) figure.Part(figure.Star(0, -2, 30, 4 + number % 2, .4), Material.Metal(0xF0C042), ink: 5);
        figure.DrawIn(pen.Canvas, new SKRect(12, 12, Side - 12, Side - 12), ground: false, centred: true);
    }

    static Shape Cut(Figure figure, int kind) => kind switch
    {
        0 => figure.Polygon((-64, -92), (64, -92), (104, -30), (0, 104), (-104, -30)),
        1 => figure.Polygon((-44, -100), (44, -100), (100, -44), (100, 44), (44, 100), (-44, 100), (-100, 44), (-100, -44)),
        2 => figure.Smooth(Figure.Sharp(0, -110), (70, -20), (76, 50), (0, 102), (-76, 50), (-70, -20)),
        3 => figure.Polygon((0, -112), (92, -52), (92, 52), (0, 112), (-92, 52), (-92, -52)),
        4 => figure.Polygon((0, -112), (74, 0), (0, 112), (-74, 0)),
        _ => figure.Smooth(Figure.Sharp(0, 104), (-100, -8), (-78, -84), Figure.Sharp(0, -54), (78, -84), (100, -8)),
    };
}
