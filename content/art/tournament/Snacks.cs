/*
 * Paints one snack as a square picture, taking its number from the art name and leaving the
 * drawing to SnackDrawings.
 */
namespace KestroGames.Content;

/// <summary>What gives strength between two floors: "snack/9".</summary>
[Draws("snack")]
sealed class Snacks : RuledPainter
{
    public const int Count = 14;

    const int Side = 220;

    public override IEnumerable<string> Examples => Enumerable.Range(1, Count).Select(number => $"snack/{number}");

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // The dice are made from the full name, so each snack brings its own.
        var figure = new Figure(new Dice(name.Full)) { InkWidth = 7, ContourWidth = 9 };
        new SnackDrawings(figure).Draw(name.Number(1, 1));
        figure.DrawIn(canvas, new SKRect(8, 8, Side - 8, Side - 8), ground: false, centred: true);
    }
}
