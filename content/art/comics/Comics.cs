using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The panels of the three comics that open the game: "comic/heroboard/1". They fly, walk and bang into place one after the other, so each
/// must read at a glance and without words. Their widths are chosen to fill two rows of a wide page and three of an upright one.
/// </summary>
[Draws("comic")]
sealed class Comics : ListedPainter
{
    const int Gap = 24, WideRows = 2, UprightRows = 3;
    const int WidePage = 2000, UprightPage = 1326;

    static readonly SKColor Margin = Hex(0xFFFBF0);

    static readonly Dictionary<string, ComicPanel[]> Pages = new()
    {
        ["heroboard"] = HeroBoardComic.Panels,
        ["tavern"] = TavernComic.Panels,
        ["training"] = TrainingComic.Panels,
    };

    public Comics()
    {
        foreach (var (comic, panels) in Pages)
            foreach (var (index, panel) in panels.Index()) Add($"{comic}/{index + 1}", new(panel.Width, ComicPanel.Height), pen => PaintFramed(pen, panel, index));
    }

    /// <summary>Where the panels of a comic lie, as parts of the page, growing upward.</summary>
    public static IReadOnlyList<SKRect> Places(string comic) => [.. Arrange(comic, WidePage, WideRows)];

    public static IEnumerable<SKRect> UprightPlaces(string comic) => Arrange(comic, UprightPage, UprightRows);

    static IEnumerable<SKRect> Arrange(string comic, float width, int rows)
    {
        const int RowStep = ComicPanel.Height + Gap;
        float height = rows * RowStep - Gap;
        float x = 0;
        float y = height - ComicPanel.Height;
        foreach (var panel in Pages[comic])
        {
            if (x + panel.Width > width)
            {
                x = 0;
                y -= RowStep;
            }
            yield return SKRect.Create(x / width, y / height, panel.Width / width, ComicPanel.Height / height);
            x += panel.Width + Gap;
        }
    }

    static void PaintFramed(Pen pen, ComicPanel panel, int seed)
    {
        var frame = Inset(5);
        var picture = Inset(15);
        pen.Ink(frame, 4);
        pen.Fill(frame, Margin);
        pen.Clip(picture, () => panel.Draw(pen));
        pen.Stroke(picture, 7, Ink);

        Shape Inset(double by)
        {
            double right = panel.Width - by, bottom = ComicPanel.Height - by;
            return Polygon(seed + (int)by, 2, (by, by, 0, 6), (right, by, 0, 6), (right, bottom, 0, 6), (by, bottom, 0, 6));
        }
    }
}
