namespace KestroGames.Engine;

enum TokenKind { Word, Gap, Break, Symbol, Position, Space, Indent, Align }

/// <param name="Text">The letters of a word or gap, or the name of a symbol.</param>
/// <param name="First">Its place in the text without tags.</param>
/// <param name="MayBreak">A new line may begin here.</param>
/// <param name="Index">A symbol's variant.</param>
readonly record struct TextToken(
    TokenKind Kind, TextStyle Style, string Text, int First, bool MayBreak = false, TextLength Length = default, int Index = 0, Color? Tint = null);

/// <param name="Count">Characters of the text without tags.</param>
readonly record struct LinkRange(string Id, int First, int Count);

/// <summary>What the markup says, whatever the font and size.</summary>
sealed record ParsedText(TextToken[] Tokens, string Plain, LinkRange[] Links);
