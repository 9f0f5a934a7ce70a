namespace KestroGames.Engine;

/// <summary>What a layout depends on beside the text.</summary>
/// <param name="LineSpacing">In hundredths of the font size, like the other spacings.</param>
readonly record struct TextSetup(
    float Size, float Width, bool Wrap, TextAlign Align, float LineSpacing, float ParagraphSpacing, float CharacterSpacing);

/// <summary>A word, gap or symbol in its line; a word too long for any line lies there in several.</summary>
/// <param name="From">First glyph.</param>
/// <param name="To">Behind the last glyph.</param>
readonly record struct TextPiece(int Token, int From, int To, float X, float Width, float Size)
{
    public float Right => X + Width;
}

/// <param name="First">First piece.</param>
/// <param name="Character">Where it begins in the text without tags.</param>
/// <param name="Left">Where its first letter stands, or would stand.</param>
/// <param name="Baseline">Downwards from the top of the text.</param>
/// <param name="Size">The largest font size in it.</param>
readonly record struct TextLine(int First, int Count, int Character, float Left, float Baseline, float Size);

/// <summary>Where everything of a text stands, from its upper left corner, y downwards.</summary>
sealed record TextLayout(ShapedText Text, TextSetup Setup, Vector2 Size, TextPiece[] Pieces, TextLine[] Lines)
{
    public ReadOnlySpan<TextPiece> PiecesOf(in TextLine line) => Pieces.AsSpan(line.First, line.Count);

    /// <summary>Left edge of a glyph, or of its cell when the text has fixed ones.</summary>
    public float LeftOf(in TextPiece piece, int glyph)
    {
        if (glyph >= piece.To) return piece.Right;
        if (glyph <= piece.From) return piece.X;
        int place = glyph - piece.From;
        if (Text.Parsed.Tokens[piece.Token].Style.Cell is { } cell) return piece.X + place * cell.In(piece.Size, piece.Size);
        var glyphs = Text.Words[piece.Token].Glyphs;
        return piece.X + (glyphs[glyph].X - glyphs[piece.From].X + place * Setup.CharacterSpacing / 100) * piece.Size;
    }

    /// <summary>The character that a glyph stands for, in the text without tags.</summary>
    public int CharacterOf(in TextPiece piece, int glyph)
    {
        var token = Text.Parsed.Tokens[piece.Token];
        var glyphs = Text.Words[piece.Token].Glyphs;
        if (token.Kind == TokenKind.Symbol) return token.First;
        return token.First + (glyph < glyphs.Length ? glyphs[glyph].Character : token.Text.Length);
    }
}
