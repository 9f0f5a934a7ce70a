/*
 * Registers a token for each blessing and mishap, plus an empty slot of each kind. Token builds
 * the disc or star in a Figure, lets BlessingSigns add the sign to the same figure, and then draws
 * it all at once.
 */
namespace KestroGames.Content;

/// <summary>What helps for some rooms, "blessing/1" to 8, and what hinders, "mishap/1" to 5; "blessing/slot" and "mishap/slot" are empty.</summary>
[Draws("blessing", "mishap")]
sealed class Blessings : ListedPainter
{
    /// <summary>
    /// These must equal the lengths of the two lists in BlessingSigns.Draw, since a higher count
    /// asks for a sign that is not there and throws.
    /// </summary>
    public const int Helping = 8, Hindering = 5;

    const int Side = 180, Empty = 0;

    public Blessings()
    {
        foreach (var (word, helps) in new[] { ("blessing", true), ("mishap", false) })
        {
            Add($"{word}/slot", new(Side, Side), pen => Token(pen, helps, Empty));
            AddFrames(word, helps ? Helping : Hindering, new(Side, Side), (pen, number) => Token(pen, helps, number));
        }
    }

    static void Token(Pen pen, bool helps, int number)
    {
        bool isEmpty = number == Empty;
        var figure = new Figure(pen.Dice) { InkWidth = 7, ContourWidth = 8 };
        var field = Hex(helps ? 0x2F7F8Fu : 0x6A3A78);
        var token = helps ? figure.Oval(0, 0, 112) : figure.Star(0, 0, 124, 9, .84);
        figure.Part(token, Material.Metal(Hex(isEmpty ? 0x8A8078 : helps ? 0xF0C042u : 0xB080D0)));
        figure.Part(token.Moved(0, 0, 0, .82), isEmpty ? Hex(0x4A423E) : field, () => figure.Glow(0, 0, 110, isEmpty ? Hex(0x6A5E58) : field.Lighter(.5)), cast: 0);
        // Number 0 has no sign, and looking it up would give index -1.
        if (!isEmpty) new BlessingSigns(figure).Draw(helps, number);
        figure.DrawIn(pen.Canvas, new SKRect(4, 4, Side - 4, Side - 4), ground: false, centred: true);
    }
}
