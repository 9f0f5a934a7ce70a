/*
 * Maps between characters and places in a finished TextLayout: links to rectangles, a character to
 * its rectangle, and a point back to a character. The layout measures right and down from the
 * corner while areas and points have y upwards, so InLine and At each turn the vertical axis
 * round. Nothing is kept between calls. Of and At need a layout with at least one line.
 */
namespace KestroGames.Engine;

/// <summary>Finds characters and links of a layout. Areas have y upwards; <c>corner</c> is the upper left one of the text.</summary>
static class TextPlaces
{
    public static TextLink[] Links(TextLayout layout, Vector2 corner)
    {
        var parsed = layout.Text.Parsed;
        var found = new TextLink[parsed.Links.Length];
        for (int number = 1; number <= found.Length; number++)
        {
            // Styles count links from 1 and use 0 for no link, hence the shift by one.
            var (id, first, count) = parsed.Links[number - 1];
            var places = new List<Area>();
            foreach (var line in layout.Lines)
            {
                float left = float.MaxValue, right = float.MinValue;
                foreach (var piece in layout.PiecesOf(line))
                {
                    if (parsed.Tokens[piece.Token].Style.Link != number) continue;
                    left = MathF.Min(left, piece.X);
                    right = MathF.Max(right, piece.Right);
                }
                // A link that wraps gets one area per line, from its leftmost to its rightmost
                // piece. A line without it leaves right at MinValue and adds nothing.
                if (right > left) places.Add(InLine(line, corner, left, right));
            }
            found[number - 1] = new(id, parsed.Plain.Substring(first, count), places, first, count);
        }
        return found;
    }

    public static Area Of(TextLayout layout, Vector2 corner, int character)
    {
        var line = layout.Lines[0];
        // The last line that starts at or before the character wins: with starts 0, 10 and 20,
        // character 12 is in the second.
        foreach (var next in layout.Lines)
            if (next.Character <= character) line = next;
        float end = line.Left;
        foreach (var piece in layout.PiecesOf(line))
        {
            for (int i = piece.From; i < piece.To; i++)
                if (character < layout.CharacterOf(piece, i + 1))
                    return InLine(line, corner, layout.LeftOf(piece, i), layout.LeftOf(piece, i + 1));
            end = piece.Right;
        }
        // Behind the last piece the area has no width, only the place where the line ends.
        return InLine(line, corner, end, end);
    }

    public static int At(TextLayout layout, Vector2 corner, Vector2 point)
    {
        float x = point.X - corner.X;
        float down = corner.Y - point.Y;
        // Takes the first line whose lower edge is below the point, so a point above the text
        // falls in the first line and one below it in the last.
        int number = Array.FindIndex(layout.Lines, l => down < l.Baseline + TextFlow.Descent * l.Size);
        if (number < 0) number = layout.Lines.Length - 1;
        var line = layout.Lines[number];
        int end = line.Character;
        foreach (var piece in layout.PiecesOf(line))
        {
            // The middle decides: between 10 and 20, an x of 14 gives this character and 16 goes
            // on to the next.
            for (int i = piece.From; i < piece.To; i++)
                if (x < (layout.LeftOf(piece, i) + layout.LeftOf(piece, i + 1)) / 2) return layout.CharacterOf(piece, i);
            end = layout.CharacterOf(piece, piece.To);
        }
        // The end of a wrapped line is the beginning of the next: stay before its last gap.
        bool wrapped = number + 1 < layout.Lines.Length && layout.Lines[number + 1].Character == end;
        // An empty line has nothing to step back over; without the second test the result would
        // slip into the line before.
        return wrapped && end > line.Character ? end - 1 : end;
    }

    static Area InLine(in TextLine line, Vector2 corner, float left, float right)
    {
        float height = (TextFlow.Ascent + TextFlow.Descent) * line.Size;
        return new(corner.X + left, corner.Y - line.Baseline - TextFlow.Descent * line.Size, right - left, height);
    }
}
