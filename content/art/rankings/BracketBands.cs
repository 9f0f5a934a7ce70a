using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The bands behind the heads of an event's ranking, "band/1" to 10: gold, silver, bronze, then cloth, and grey for those who win nothing.</summary>
[Draws("band")]
sealed class BracketBands : ListedPainter
{
    static readonly uint[] colours = [0xC8921E, 0x8E9AAC, 0xA8642E, 0x9A3A30, 0x7A3A78, 0x3A4A98, 0x2F6F8F, 0x2F7F62, 0x66782E, 0x5A5660];

    public BracketBands()
    {
        foreach (var (index, colour) in colours.Index())
            Add($"{index + 1}", new(400, 92), pen => Paint(pen, Tone.Hex(colour), isMetal: index < 3), new(40, 20, 40, 20));
    }

    /// <summary>Metal is darkened where the yellow lettering lies.</summary>
    static void Paint(Pen pen, SKColor colour, bool isMetal)
    {
        pen.Cel(RoundBox(3, 4, 394, 84, 14), isMetal ? colour : colour.Darker(.15), 3.5, 6);
        if (isMetal) pen.Fill(RoundBox(16, 18, 368, 56, 4), colour.Times(.7));
        foreach (int y in (int[])[13, 76]) pen.Fill(RoundBox(16, y, 368, 3, 1), colour.Lighter(isMetal ? .55 : .3));
    }
}
