namespace KestroGames.Core.Tools;

/// <summary>Small work on texts.</summary>
public static partial class StringExtensions
{
    const char NonbreakingSpace = '\u00A0';
    const char NonbreakingHyphen = '\u2011';

    static readonly string[] breakSymbols = ["<br>", "\n"];

    /// <summary>What follows the first occurrence of a part; the whole text without one.</summary>
    public static string GetAfter(this string input, string part) =>
        input.IndexOf(part, StringComparison.Ordinal) is >= 0 and var at ? input[(at + part.Length)..] : input;

    /// <summary>What follows the first occurrence of a part; nothing without one.</summary>
    public static string GetAfterOrEmpty(this string input, string part) => input.Contains(part, StringComparison.Ordinal) ? input.GetAfter(part) : "";

    /// <summary>What comes before the first occurrence of a marker; the whole text without one.</summary>
    public static string CutOffAt(this string input, string marker) =>
        input.IndexOf(marker, StringComparison.Ordinal) is >= 0 and var at ? input[..at] : input;

    /// <summary>The first line, up to its first tab.</summary>
    public static string CutOffAtSpecialChar(this string input) => input.CutOffAt("\t").CutOffAt("\r").CutOffAt("\n").CutOffAt("<br>");

    public static string[] SplitAtLineBreaks(this string text) => text.Split(breakSymbols, StringSplitOptions.None);

    /// <summary>The text without any tag, or without the opening tags of one name in lower case.</summary>
    public static string RemoveTags(this string? input, string tagType = "")
    {
        var text = input ?? "";
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at))
        {
            var end = text.IndexOf('>', at);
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

    public static string ReplaceFirst(this string text, string find, string replace) =>
        text.IndexOf(find, StringComparison.Ordinal) is >= 0 and var at ? text[..at] + replace + text[(at + find.Length)..] : text;

    /// <summary>Keeps a text on one line, also where it has blanks and hyphens.</summary>
    public static string DontBreak(this string text) => text.Replace(' ', NonbreakingSpace).Replace('-', NonbreakingHyphen);

    public static string NoBreak(this string text) => $"<nobr>{text}</nobr>";

    public static string FirstCharToUpper(this string text) => text.Length == 0 ? text : char.ToUpper(text[0], CultureInfo.CurrentCulture) + text[1..];

    public static bool ToBool(this string text) => text == "1";
}
