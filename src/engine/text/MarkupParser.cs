/*
 * Splits a marked-up text into tokens, each with the style in force, its place in the plain text
 * and whether a line may break before it. Read walks over the characters: tags go to Apply, which
 * changes the current style or adds a token, and everything else goes to Put, which gathers
 * characters into a word. A pending word is neither in the tokens nor in the plain text until
 * EndWord puts it there. So EndWord has to run before the style changes or a place is taken from
 * the plain text.
 */
using System.Globalization;
using System.Text;

namespace KestroGames.Engine;

/// <summary>Reads markup. It never fails: stray end tags vanish, what never closes holds to the end,
/// and whatever is no tag stays visible.</summary>
sealed class MarkupParser
{
    /// <summary>What an opening changes, and what its end gives back: only that, so crossed tags stay harmless.</summary>
    sealed record StyleTag(Func<TextStyle, string, TextStyle> Open, Func<TextStyle, TextStyle, TextStyle> Close, bool Bare = false);

    /// <summary>
    /// An unreadable value leaves the style as it was, yet the tag still counts as opened and is
    /// not shown. Indent and link do nothing here, because Apply must number them.
    /// </summary>
    static readonly Dictionary<string, StyleTag> styleTags = new()
    {
        ["b"] = new((s, _) => s with { Bold = true }, (s, old) => s with { Bold = old.Bold }, Bare: true),
        ["i"] = new((s, _) => s with { Italic = true }, (s, old) => s with { Italic = old.Italic }, Bare: true),
        ["u"] = new((s, _) => s with { Underlined = true }, (s, old) => s with { Underlined = old.Underlined }, Bare: true),
        ["uppercase"] = new((s, _) => s with { Uppercase = true }, (s, old) => s with { Uppercase = old.Uppercase }, Bare: true),
        ["nobr"] = new((s, _) => s with { Unbroken = true }, (s, old) => s with { Unbroken = old.Unbroken }, Bare: true),
        ["color"] = new((s, v) => Color.TryParse(v, out var c) ? s with { Color = c } : s, (s, old) => s with { Color = old.Color }),
        ["size"] = new((s, v) => TextLength.Parse(v) is { Value: >= 0 } size ? s with { Size = size } : s, (s, old) => s with { Size = old.Size }),
        ["mspace"] = new((s, v) => s with { Cell = TextLength.Parse(v) ?? s.Cell }, (s, old) => s with { Cell = old.Cell }),
        ["voffset"] = new((s, v) => s with { Lift = TextLength.Parse(v) ?? s.Lift }, (s, old) => s with { Lift = old.Lift }),
        ["line-height"] = new((s, v) => s with { LineHeight = TextLength.Parse(v) ?? s.LineHeight }, (s, old) => s with { LineHeight = old.LineHeight }),
        ["align"] = new((s, v) => s with { Align = Enum.TryParse<TextAlign>(v, ignoreCase: true, out var a) ? a : s.Align },
            (s, old) => s with { Align = old.Align }),
        ["indent"] = new((s, _) => s, (s, old) => s with { Indent = old.Indent }),
        ["link"] = new((s, _) => s, (s, old) => s with { Link = old.Link }),
        ["font"] = new(OpenFont, (s, old) => s with { Font = old.Font, Look = old.Look }),
    };

    /// <summary>
    /// These hold no text and are never put on the open list; an end tag of theirs is swallowed.
    /// </summary>
    static readonly HashSet<string> singleTags = ["br", "lt", "sprite", "pos", "space"];

    /// <summary>Stands for a symbol where letters are compared.</summary>
    const char SymbolMark = '\uFFFC';

    readonly string markup;
    readonly List<TextToken> tokens = [];
    /// <summary>
    /// Styles refer to these by number from 1; a Count of -1 marks a link still open.
    /// </summary>
    readonly List<LinkRange> links = [];
    /// <summary>
    /// Each opened tag with the style in force before it.
    /// </summary>
    readonly List<(string Name, TextStyle Before)> open = [];
    readonly StringBuilder plain = new(), word = new();
    TextStyle style = TextStyle.Plain;
    int indents;

    MarkupParser(string markup) => this.markup = markup;

    /// <param name="tags">Off: everything is shown as it is written.</param>
    public static ParsedText Parse(string markup, bool tags)
    {
        var parser = new MarkupParser(markup);
        parser.Read(tags);
        return new([.. parser.tokens], parser.plain.ToString(), [.. parser.links]);
    }

    void Read(bool tags)
    {
        for (int i = 0; i < markup.Length; i++)
        {
            // Jumps to the closing bracket, and the loop then steps past it. If the tag is
            // refused, only its "<" is put and the rest is read as ordinary text.
            if (tags && markup[i] == '<' && MarkupTag.Read(markup, i) is { } tag && Apply(tag)) i = tag.End;
            else Put(markup[i]);
        }
        EndWord();
        for (int i = 0; i < links.Count; i++)
            if (links[i].Count < 0) CloseLink(i + 1);
        // A list ends every point with a line feed; the last one would only push the text up.
        if (tags && tokens is [.., { Kind: TokenKind.Break }]) tokens.RemoveAt(tokens.Count - 1);
    }

    void Put(char c)
    {
        switch (c)
        {
            case '\r':
                return;
            case '\n':
                Add(TokenKind.Break, "\n");
                break;
            case ' ' or '\t':
                // The pending word is either all blanks or has none, and its first character tells
                // which. "a  b" gives a word, a gap of two blanks and a word. Tabs turn into
                // blanks.
                if (word.Length > 0 && word[0] != ' ') EndWord();
                word.Append(' ');
                break;
            default:
                if (word.Length > 0 && word[0] == ' ') EndWord();
                else if (word.Length > 0 && !style.Unbroken && WordBreak.Between(word[^1], c)) EndWord();
                // Changing single characters keeps the length, so places in the plain text still
                // fit the markup's letters.
                word.Append(style.Uppercase ? char.ToUpperInvariant(c) : c);
                break;
        }
    }

    void EndWord()
    {
        if (word.Length == 0) return;
        string text = word.ToString();
        word.Clear();
        bool gap = text[0] == ' ';
        // The place is taken before the text is appended, so it points at the token's first
        // character.
        tokens.Add(new(gap ? TokenKind.Gap : TokenKind.Word, style, text, plain.Length, !gap && MayBreakBefore(text[0])));
        plain.Append(text);
    }

    /// <summary>A percent sign stays with its number.</summary>
    bool MayBreakBefore(char next) => next != '%' && tokens.Count > 0 && tokens[^1].Kind switch
    {
        TokenKind.Gap or TokenKind.Position or TokenKind.Space => !tokens[^1].Style.Unbroken,
        TokenKind.Word => !style.Unbroken && WordBreak.Between(plain[^1], next),
        _ => false,
    };

    void Add(TokenKind kind, string text = "", TextLength length = default)
    {
        EndWord();
        tokens.Add(new(kind, style, text, plain.Length, Length: length));
        plain.Append(text);
    }

    /// <summary>
    /// False means the tag is not accepted and stays visible; true means it is consumed, even if it
    /// had no effect.
    /// </summary>
    bool Apply(MarkupTag tag)
    {
        if (singleTags.Contains(tag.Name)) return tag.Closing || ApplySingle(tag);
        if (!styleTags.TryGetValue(tag.Name, out var known)) return false;
        if (tag.Closing)
        {
            // Takes the latest opening of that name, whatever was opened after it.
            int last = open.FindLastIndex(o => o.Name == tag.Name);
            if (last < 0) return true;
            EndWord();
            // Needs the link's number, which the next line takes out of the style.
            if (tag.Name == "link") CloseLink(style.Link);
            // In "<b>x<i>y</b>z</i>" the first end tag removes only bold, so z is italic. The
            // second restores only italic, though its saved style was bold, so bold does not come
            // back.
            style = known.Close(style, open[last].Before);
            open.RemoveAt(last);
            return true;
        }
        // "<b=1>" and "<b hello>" therefore stay visible.
        if (known.Bare && tag.Value != "") return false;
        EndWord();
        open.Add((tag.Name, style));
        style = known.Open(style, tag.Value);
        // Added after the style change, so the token carries the new alignment.
        if (tag.Name == "align") Add(TokenKind.Align);
        if (tag.Name == "indent" && TextLength.Parse(tag.Value) is { } edge)
        {
            // The counter only rises, so a later indent never shares a number with an earlier one;
            // closing brings back the outer number.
            style = style with { Indent = ++indents };
            Add(TokenKind.Indent, length: edge);
        }
        if (tag.Name == "link")
        {
            links.Add(new(tag.Value, plain.Length, -1));
            style = style with { Link = links.Count };
        }
        return true;
    }

    bool ApplySingle(MarkupTag tag)
    {
        switch (tag.Name)
        {
            case "br":
                Add(TokenKind.Break, "\n");
                return true;
            case "lt":
                // Put as a plain character, so it joins the word around it and is not read as the
                // start of a tag.
                Put('<');
                return true;
            case "sprite":
                // MayBreakBefore looks at the last token, so the word before the symbol must be
                // there already.
                EndWord();
                var values = MarkupTag.Attributes(tag.Value);
                // A missing or unreadable index gives 0.
                _ = int.TryParse(values.GetValueOrDefault("index"), NumberStyles.Integer, CultureInfo.InvariantCulture, out int index);
                var tint = Color.TryParse(values.GetValueOrDefault("color", ""), out var color) ? color : (Color?)null;
                // Nothing is appended to the plain text, so the next token gets the same place as
                // the symbol.
                tokens.Add(new(TokenKind.Symbol, style, values.GetValueOrDefault("", ""), plain.Length, MayBreakBefore(SymbolMark), Index: index, Tint: tint));
                return true;
            default:
                // Without a readable length the tag vanishes and adds no token.
                if (TextLength.Parse(tag.Value) is { } length)
                    Add(tag.Name == "pos" ? TokenKind.Position : TokenKind.Space, length: length);
                return true;
        }
    }

    /// <summary>A link within a link ends the stretch of the outer one only for the pointer; both keep their whole text.</summary>
    void CloseLink(int number)
    {
        // Number 0 means no link. In "ab<link=x>cd</link>" First is 2 and the plain text ends at
        // 4, so Count becomes 2.
        if (number > 0) links[number - 1] = links[number - 1] with { Count = plain.Length - links[number - 1].First };
    }

    static TextStyle OpenFont(TextStyle style, string value)
    {
        var values = MarkupTag.Attributes(value);
        string material = values.GetValueOrDefault("material", "");
        // A material name with both words counts as readable. One with neither resets the look,
        // while a missing material or font name keeps what was set.
        return style with
        {
            Font = values.TryGetValue("", out string? name) ? Font.Named(name) : style.Font,
            Look = material.Contains("readable", StringComparison.OrdinalIgnoreCase) ? TextLook.Readable
                : material.Contains("outline", StringComparison.OrdinalIgnoreCase) ? TextLook.Outlined
                : material == "" ? style.Look : TextLook.Default,
        };
    }
}
