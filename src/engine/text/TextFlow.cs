/*
 * Runs a shaped text's tokens past a pen that sets pieces side by side, and closes a line at each
 * break or where the pen passes the width. Measure and Lay share this path, from Run through Place
 * to Add and Wrap; Lay also aligns and copies the lists into a TextLayout. The fields hold the run
 * in progress, so on the shared instance one run must end before the next begins. EndLine must
 * read a line's state before StartLine resets it.
 */
namespace KestroGames.Engine;

/// <summary>Breaks a text into lines. Words are shaped already, so this is only arithmetic, and its lists are kept between texts.</summary>
sealed class TextFlow
{
    /// <summary>Parts of the font size above and below the baseline, the same for every font, so that mixed scripts keep their lines.</summary>
    public const float Ascent = 0.95f, Descent = 0.25f;

    /// <summary>Rounding never wraps a text in the width it asked for.</summary>
    const float Slack = 0.05f;

    public static readonly TextFlow Shared = new();

    readonly List<TextPiece> pieces = [];
    readonly List<TextLine> lines = [];
    readonly List<float> edges = [];
    ShapedText text = null!;
    TextSetup setup;
    TextAlign align;
    TextStyle style = TextStyle.Plain;
    /// <summary>
    /// first is the line's first piece, chance the piece before which it may last be broken (-1 for
    /// none), and character the line's start in the text without tags.
    /// </summary>
    int first, chance, character;
    float pen, spacing;
    /// <summary>
    /// Distance to the next baseline set by a line height; null derives it from the sizes of both
    /// lines.
    /// </summary>
    float? advance;
    bool aligning, hasBrokenWord;

    public Vector2 Size { get; private set; }

    public Vector2 Measure(ShapedText shaped, in TextSetup how) => Measure(shaped, how, out _);

    /// <param name="breaksWord">A word is too long for a line of its own.</param>
    public Vector2 Measure(ShapedText shaped, in TextSetup how, out bool breaksWord)
    {
        aligning = false;
        Run(shaped, how);
        breaksWord = hasBrokenWord;
        return Size;
    }

    public TextLayout Lay(ShapedText shaped, in TextSetup how)
    {
        aligning = true;
        Run(shaped, how);
        return new(shaped, how, Size, [.. pieces], [.. lines]);
    }

    void Run(ShapedText shaped, in TextSetup how)
    {
        text = shaped;
        setup = how;
        pieces.Clear();
        lines.Clear();
        edges.Clear();
        // style.Indent is an index into this list: 0 is the left margin, and each Indent token
        // appends the next edge.
        edges.Add(0);
        Size = Vector2.Zero;
        hasBrokenWord = false;
        style = TextStyle.Plain;
        align = how.Align;
        advance = null;
        character = 0;
        StartLine();
        var tokens = shaped.Parsed.Tokens;
        for (int i = 0; i < tokens.Length; i++) Place(i, tokens[i]);
        // Closes the last line even without tokens, so a layout has at least one line for the
        // caret, although its size is then zero.
        EndLine(pieces.Count, wrapped: false);
        if (tokens.Length == 0) Size = Vector2.Zero;
    }

    void Place(int index, in TextToken token)
    {
        style = token.Style;
        float size = style.SizeIn(setup.Size);
        switch (token.Kind)
        {
            case TokenKind.Break:
                EndLine(pieces.Count, wrapped: false);
                character = token.First + 1;
                StartLine();
                break;
            case TokenKind.Position:
                pen = token.Length.In(size, setup.Width);
                break;
            case TokenKind.Space:
                pen += token.Length.In(size, setup.Width);
                break;
            case TokenKind.Indent:
                // What stands before the edge already, such as a point, pushes it back.
                float edge = token.Length.In(size, setup.Width);
                // With an edge of 40, a pen at 25 moves to 40 and a pen at 55 stays; in an empty
                // line the edge counts as given.
                pen = edge > 0 && pieces.Count > first ? MathF.Max(pen, edge) : edge;
                edges.Add(pen);
                break;
            case TokenKind.Align:
                align = style.Align ?? align;
                break;
            case TokenKind.Gap:
                // Not wrapped here: a gap may hang over the right edge, where EndLine leaves it
                // out of the width.
                Add(index, size);
                break;
            default:
                // Noted before Add, so it points at this piece. Without ink before it, a break
                // would leave a blank line.
                if (token.MayBreak && HasInk(pieces.Count)) chance = pieces.Count;
                Add(index, size);
                if (setup.Wrap) Wrap();
                break;
        }
    }

    void Add(int index, float size)
    {
        // An alignment may have closed after the break.
        if (pieces.Count == first) align = style.Align ?? setup.Align;
        int glyphs = text.Words[index].Glyphs.Length;
        float width = WidthOf(index, 0, glyphs, size);
        pieces.Add(new(index, 0, glyphs, pen, width, size));
        pen += width;
    }

    float WidthOf(int index, int from, int to, float size)
    {
        var word = text.Words[index];
        var glyphs = word.Glyphs;
        if (glyphs.Length == 0) return word.Width * size;
        if (text.Parsed.Tokens[index].Style.Cell is { } cell) return (to - from) * cell.In(size, size);
        // A part ends where its next glyph starts. Three glyphs from 0.5 to 2 at size 40 with
        // character spacing 5 take (1.5 + 0.15) * 40 = 66.
        float end = to < glyphs.Length ? glyphs[to].X : word.Width;
        return (end - glyphs[from].X + (to - from) * setup.CharacterSpacing / 100) * size;
    }

    /// <summary>
    /// Each pass closes one line, at the last chance or else inside the word. StartLine clears the
    /// chance, so a word still too wide is cut next, until it fits or cannot be divided.
    /// </summary>
    void Wrap()
    {
        while (pen > setup.Width + Slack)
        {
            if (chance > first)
            {
                int moved = chance;
                EndLine(moved, wrapped: true);
                StartLine(moved);
            }
            else if (!BreakWord()) return;
        }
    }

    /// <summary>Begins a new line within the last piece, or before it when not even one letter fits.</summary>
    bool BreakWord()
    {
        hasBrokenWord = true;
        var piece = pieces[^1];
        int cut = piece.From;
        while (cut < piece.To && piece.X + WidthOf(piece.Token, piece.From, cut + 1, piece.Size) <= setup.Width + Slack) cut++;
        bool alone = !HasInk(pieces.Count - 1);
        // Beside other ink, a piece of which no glyph fits moves down whole. Alone in its line it
        // keeps at least one glyph there, or the loop would not advance.
        if (cut == piece.From && !alone)
        {
            EndLine(pieces.Count - 1, wrapped: true);
            StartLine(pieces.Count - 1);
            return true;
        }
        cut = Math.Max(cut, piece.From + 1);
        var glyphs = text.Words[piece.Token].Glyphs;
        while (cut < piece.To && glyphs[cut].Character == glyphs[cut - 1].Character) cut++;
        if (cut >= piece.To) return false;
        pieces[^1] = piece with { To = cut, Width = WidthOf(piece.Token, piece.From, cut, piece.Size) };
        float rest = WidthOf(piece.Token, cut, piece.To, piece.Size);
        // X is provisional: StartLine shifts piece and pen together to the new line's edge.
        pieces.Add(piece with { From = cut, X = pen, Width = rest });
        pen += rest;
        EndLine(pieces.Count - 1, wrapped: true);
        StartLine(pieces.Count - 1);
        return true;
    }

    bool HasInk(int end)
    {
        for (int i = first; i < end; i++)
            if (IsInk(pieces[i])) return true;
        return false;
    }

    bool IsInk(in TextPiece piece) => text.Parsed.Tokens[piece.Token].Kind != TokenKind.Gap;

    /// <param name="moved">First of the pieces that come along from the line before; none by default.</param>
    void StartLine(int moved = int.MaxValue)
    {
        first = Math.Min(moved, pieces.Count);
        chance = -1;
        float start = edges[style.Indent];
        if (first == pieces.Count)
        {
            pen = start;
            return;
        }
        var piece = pieces[first];
        // A word starting at 10 and cut before its character 4 gives a line start of 14.
        character = text.Parsed.Tokens[piece.Token].First + (piece.From > 0 ? text.Words[piece.Token].Glyphs[piece.From].Character : 0);
        float shift = start - piece.X;
        for (int i = first; i < pieces.Count; i++) pieces[i] = pieces[i] with { X = pieces[i].X + shift };
        pen += shift;
    }

    void EndLine(int end, bool wrapped)
    {
        float size = 0, right = 0;
        for (int i = first; i < end; i++)
        {
            // Gaps count for neither size nor width, so trailing ones do not disturb the
            // alignment.
            if (!IsInk(pieces[i])) continue;
            size = MathF.Max(size, pieces[i].Size);
            right = MathF.Max(right, pieces[i].Right);
        }
        // A line without ink is as high as the style now in force.
        if (size == 0) size = style.SizeIn(setup.Size);
        float baseline = Ascent * size;
        // Without a line height, two lines of size 40 and no spacing lie 0.25 * 40 + 0.95 * 40 =
        // 48 apart. A line height replaces the spacings too.
        if (lines.Count > 0) baseline = lines[^1].Baseline + (advance ?? lines[^1].Size * Descent + spacing + baseline);
        float left = first < end ? pieces[first].X : edges[style.Indent];
        left += Align(end, MathF.Max(left, right), justify: wrapped);
        lines.Add(new(first, end - first, character, left, baseline, size));
        Size = Vector2.Max(Size, new(right, baseline + Descent * size));

        // The height in force at a line's end says how far down the next one lies.
        advance = style.LineHeight?.In(size, size * (Ascent + Descent));
        spacing = setup.Size / 100 * (setup.LineSpacing + (wrapped ? 0 : setup.ParagraphSpacing));
        align = style.Align ?? setup.Align;
    }

    /// <summary>Returns how far the line moved.</summary>
    float Align(int end, float right, bool justify)
    {
        if (!aligning) return 0;
        float spare = setup.Width - right;
        if (align == TextAlign.Justified)
        {
            // Only wrapped lines are stretched; the last of a paragraph stays at the left.
            if (justify) Stretch(end, spare);
            return 0;
        }
        float shift = align switch { TextAlign.Center => spare / 2, TextAlign.Right => spare, _ => 0 };
        for (int i = first; shift != 0 && i < end; i++) pieces[i] = pieces[i] with { X = pieces[i].X + shift };
        return shift;
    }

    void Stretch(int end, float spare)
    {
        while (end > first && !IsInk(pieces[end - 1])) end--;
        int gaps = 0;
        for (int i = first; i < end; i++)
            if (!IsInk(pieces[i])) gaps++;
        if (gaps == 0) return;
        float shift = 0;
        for (int i = first; i < end; i++)
        {
            // A spare of 30 over three gaps widens each by 10. The piece itself grows, so an
            // underline runs on beneath the gap.
            float wider = IsInk(pieces[i]) ? 0 : spare / gaps;
            pieces[i] = pieces[i] with { X = pieces[i].X + shift, Width = pieces[i].Width + wider };
            shift += wider;
        }
    }
}
