using System.Text.RegularExpressions;

namespace KestroGames.Core.Loca;

/// <summary>An Italian article follows the sound of the next word, also of a number that is filled in: "il 70%", but "l’80%" and "lo 0%".</summary>
static partial class ItalianArticles
{
    /// <param name="text">With its placeholders still in it: what players wrote keeps its letters.</param>
    public static string Fit(string text, string[] values) => BeforeValue.Replace(text, match =>
    {
        if (!int.TryParse(match.Groups["value"].ValueSpan, out int number) || values.ElementAtOrDefault(number - 1) is not { } value) return match.Value;
        var sound = OtherSound.Match(value);
        if (!sound.Success) return match.Value;
        string article = match.Groups["stem"].Value switch { "i" => "l", "I" => "L", var preposition => preposition + "ll" };
        return article + (sound.Groups["zero"].Success ? "o " : "’");
    });

    [GeneratedRegex(@"\b(?<stem>[Ii]|[Aa]|[Dd]a|[Dd]e|[Nn]e|[Ss]u)l (?=(?:<[^>]*>)*%(?<value>\d+))")]
    private static partial Regex BeforeValue { get; }

    /// <summary>Zero, one, eight, eleven, and what begins with the last two. Dates keep the first day of a month as "il 1".</summary>
    [GeneratedRegex(@"^(?:<[^>]*>)*(?:(?<zero>0)(?!\d)|8|11(?!\d)|1(?![\d./]))")]
    private static partial Regex OtherSound { get; }
}
