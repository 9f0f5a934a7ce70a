namespace KestroGames.Engine;

/// <summary>A parsed text with its words shaped in a label's font: all that measuring needs.</summary>
sealed class ShapedText
{
    static readonly ShapedWord nothing = new([], 0);

    public ShapedText(ParsedText parsed, Font font)
    {
        Parsed = parsed;
        Generation = Font.Generation;
        Words = new ShapedWord[parsed.Tokens.Length];
        for (int i = 0; i < Words.Length; i++)
        {
            ref readonly var token = ref parsed.Tokens[i];
            Words[i] = token.Kind switch
            {
                TokenKind.Word or TokenKind.Gap => (token.Style.Font ?? font).Styled(token.Style.Bold, token.Style.Italic).Shape(token.Text),
                TokenKind.Symbol => new([], WidthOf(TextSymbols.Find(token.Text, token.Index))),
                _ => nothing,
            };
        }
    }

    public ParsedText Parsed { get; }
    public ShapedWord[] Words { get; }
    public int Generation { get; }

    /// <summary>Symbols are as high as the text.</summary>
    static float WidthOf(Sprite? symbol) => symbol is { Size.Y: > 0 } ? symbol.Size.X / symbol.Size.Y : 1;
}
