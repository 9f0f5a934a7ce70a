namespace KestroGames.Core.Tools;

/// <summary>Small work on texts.</summary>
public static partial class StringExtensions
{
    public const char NonbreakingSpace = '\u00A0';
    public const char NonbreakingHyphen = '\u2011';

    static readonly string[] BreakSymbols = ["<br>", "\n"];

    public static bool HasPrefix(this string? input, string? value) => input != null && value != null && input.StartsWith(value, StringComparison.Ordinal);

    public static bool HasSuffix(this string? input, string? value) => input != null && value != null && input.EndsWith(value, StringComparison.Ordinal);

    /// <summary>What follows the first occurrence of a part; the whole text without one.</summary>
    public static string GetAfter(this string input, string part) =>
        input.IndexOf(part, StringComparison.Ordinal) is >= 0 and var at ? input[(at + part.Length)..] : input;

    /// <summary>What follows the first occurrence of a part; nothing without one.</summary>
    public static string GetAfterOrEmpty(this string input, string part) => input.Contains(part, StringComparison.Ordinal) ? input.GetAfter(part) : "";

    /// <summary>What comes before the first occurrence of a marker; the whole text without one.</summary>
    public static string CutOffAt(this string input, string marker) =>
        input.IndexOf(marker, StringComparison.Ordinal) is >= 0 and var at ? input[..at] : input;

    /// <summary>As it stands at the head of something.</summary>
    public static string FirstCharToUpper(this string text) => text == "" ? "" : char.ToUpper(text[0], CultureInfo.CurrentCulture) + text[1..];

    /// <summary>Without line breaks and other control characters: so every name is read, and none passes for more than a name.</summary>
    public static string OnOneLine(this string text) => text.Any(char.IsControl) ? string.Concat(text.Where(sign => !char.IsControl(sign))) : text;

    /// <summary>The first line, up to its first tab.</summary>
    public static string CutOffAtSpecialChar(this string input) => input.CutOffAt("\t").CutOffAt("\r").CutOffAt("\n").CutOffAt("<br>");

    /// <summary>The shortest text between two markers that stand on one line; none where there are no such two.</summary>
    public static string? GetStringBetween(this string input, string start, string end)
    {
        for (int at = input.IndexOf(start, StringComparison.Ordinal); at >= 0; at = input.IndexOf(start, at + 1, StringComparison.Ordinal))
        {
            int from = at + start.Length;
            int to = input.IndexOf(end, from, StringComparison.Ordinal);
            if (to < 0) return null;
            if (!input.AsSpan(from, to - from).Contains('\n')) return input[from..to];
        }
        return null;
    }

    public static string[] SplitAtLineBreaks(this string text) => text.Split(BreakSymbols, StringSplitOptions.None);

    /// <summary>The text without any tag, or without the opening tags of one name in lower case.</summary>
    public static string RemoveTags(this string? input, string tagType = "")
    {
        string text = input ?? "";
        if (!text.Contains('<')) return text;
        for (int at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at))
        {
            int end = text.IndexOf('>', at);
            if (!text.AsSpan(at + 1).StartsWith(tagType, StringComparison.OrdinalIgnoreCase)) at++;
            else text = end < 0 ? text[..at] : text.Remove(at, end + 1 - at);
        }
        return tagType.Length == 0 ? text.Replace(">", "") : text;
    }

    public static string RemoveTabs(this string? input) => input.RemoveTags("tab");

    public static string RemoveColor(this string? input) => input.RemoveTags("color");

    public static string RemoveBreaks(this string input, string replacement = " ") =>
        input.Replace("<br>", replacement).Replace("\n", replacement).Replace("\r", replacement);

    public static string RemoveWhiteSpace(this string input) => input.Replace(" ", "");

    public static string RemoveQuotes(this string text) => text.Length > 1 && text[0] == '"' && text[^1] == '"' ? text[1..^1] : text;

    /// <summary>How often a pattern begins up to a position, without overlaps; a negative position stands for the end.</summary>
    public static int CountOccurrences(this string text, string pattern, int inclusiveEnd = -1)
    {
        int count = 0;
        if (pattern == "") return count;
        for (int at = text.IndexOf(pattern, StringComparison.Ordinal); at >= 0 && (inclusiveEnd < 0 || at <= inclusiveEnd); count++)
            at = text.IndexOf(pattern, at + pattern.Length, StringComparison.Ordinal);
        return count;
    }

    public static string ReplaceFirst(this string text, string find, string replace) =>
        text.IndexOf(find, StringComparison.Ordinal) is >= 0 and var at ? text[..at] + replace + text[(at + find.Length)..] : text;

    /// <summary>Keeps a text on one line, also where it has blanks and hyphens.</summary>
    public static string DontBreak(this string text) => text.Replace(' ', NonbreakingSpace).Replace('-', NonbreakingHyphen);

    public static string NoBreak(this string text) => $"<nobr>{text}</nobr>";

    public static string Merge(this IEnumerable<string> strings, string separator) => string.Join(separator, strings);

    public static bool ToBool(this string text) => text == "1";
}
