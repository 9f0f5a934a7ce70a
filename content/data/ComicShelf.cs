using System.Globalization;

namespace KestroGames.Content;

/// <summary>The comics that begin the game: where each picture stands on its page.</summary>
sealed class ComicShelf : Shelf
{
    const float Gap = 0.015f;

    /// <summary>The rows of each page from the top, with the share of the width that each picture takes.</summary>
    static readonly (string Comic, float[][] Rows)[] comics =
    [
        ("HeroBoard", [[0.58f, 0.42f], [0.36f, 0.34f, 0.3f], [0.4f, 0.6f]]),
        ("Tavern", [[0.62f, 0.38f], [0.3f, 0.36f, 0.34f], [0.36f, 0.26f, 0.38f]]),
        ("Training", [[0.42f, 0.58f], [0.6f, 0.4f], [0.38f, 0.62f]]),
    ];

    public override void Fill() => Put("scene", "ComicConfigs", Data(new
    {
        Configs = comics.Select(page => new
        {
            Type = page.Comic,
            AssetBundlePath = $"comics/{page.Comic.ToLowerInvariant()}",
            AssetName = page.Comic,
            ComicImageData = page.Rows.SelectMany((widths, row) => widths.Select((width, i) => Place(widths.Take(i).Sum(), width, row, page.Rows.Length))),
        }),
    }), twin: false);

    static object Place(float left, float width, int row, int rows) => new
    {
        AnchorsMin = Point(left + Gap, 1 - (row + 1f) / rows + Gap),
        AnchorsMax = Point(left + width - Gap, 1 - (float)row / rows - Gap),
    };

    static string Point(float x, float y) => string.Create(CultureInfo.InvariantCulture, $"{x:0.###} {y:0.###}");
}
