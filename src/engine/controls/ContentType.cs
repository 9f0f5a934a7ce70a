/*
 * Names the kinds of text a field may hold and gives the typing rules for them. Accept judges one
 * character against the text already there and returns it, a changed form of it, or 0. Kinds
 * without an arm of their own, such as Password, let the character through as it is.
 */
namespace KestroGames.Engine;

public enum ContentType
{
    Standard, Autocorrected, IntegerNumber, DecimalNumber, Alphanumeric, Name, EmailAddress, Password, Pin, Custom,
}

static class ContentTypes
{
    const string MailSigns = ".!#$%&'*+-/=?^_`{|}~";

    public static bool IsHidden(this ContentType type) => type is ContentType.Password or ContentType.Pin;

    /// <summary>What becomes of a character typed at a position; 0 refuses it.</summary>
    public static char Accept(this ContentType type, string text, int position, char c)
    {
        char before = position > 0 ? text[position - 1] : '\0';
        char after = position < text.Length ? text[position] : '\0';
        return type switch
        {
            ContentType.IntegerNumber => IsNumberPart(text, position, c) ? c : '\0',
            ContentType.DecimalNumber when c is '.' or ',' => text.Contains('.') ? '\0' : '.',
            ContentType.DecimalNumber => IsNumberPart(text, position, c) ? c : '\0',
            ContentType.Pin => char.IsAsciiDigit(c) ? c : '\0',
            ContentType.Alphanumeric => char.IsAsciiLetterOrDigit(c) ? c : '\0',
            ContentType.EmailAddress => IsMailPart(text, before, after, c) ? c : '\0',
            ContentType.Name => NamePart(text, before, after, c),
            _ => c,
        };
    }

    /// <summary>
    /// A minus may stand only at the front, and only once; no digit goes before it, so "-5" cannot
    /// become "3-5".
    /// </summary>
    static bool IsNumberPart(string text, int position, char c) =>
        (char.IsAsciiDigit(c) && !(position == 0 && text.StartsWith('-'))) || (c == '-' && position == 0 && !text.Contains('-'));

    static bool IsMailPart(string text, char before, char after, char c) =>
        char.IsAsciiLetterOrDigit(c) || (c == '@' && !text.Contains('@')) || (MailSigns.Contains(c) && !(c == '.' && (before == '.' || after == '.')));

    /// <summary>Words begin with a capital; single blanks and one apostrophe may stand between letters.</summary>
    static char NamePart(string text, char before, char after, char c)
    {
        // Typing "mcDONALD" gives "Mcdonald", while a letter after an apostrophe or hyphen keeps
        // its case.
        if (char.IsLetter(c)) return before is '\0' or ' ' ? char.ToUpper(c) : before is '\'' or '-' ? c : char.ToLower(c);
        bool inside = char.IsLetter(before) && after is not (' ' or '\'');
        return inside && (c is ' ' or '-' || (c == '\'' && !text.Contains('\''))) ? c : '\0';
    }
}
