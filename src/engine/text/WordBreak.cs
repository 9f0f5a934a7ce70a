namespace KestroGames.Engine;

/// <summary>Where a line may end inside a text without spaces.</summary>
static class WordBreak
{
    const string NeverFirst = ",.!?:;)]}%”’»、。，．！？：；）」』】》〉…‥ー・～々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ";
    const string NeverLast = "([{“‘«（「『【《〈";

    public static bool Between(char before, char after)
    {
        if (IsIdeograph(before) || IsIdeograph(after)) return !NeverFirst.Contains(after) && !NeverLast.Contains(before);
        return before == '\u200B' || (before is '-' or '–' or '—' && char.IsLetter(after));
    }

    /// <summary>Chinese and Japanese; Korean has spaces.</summary>
    static bool IsIdeograph(char c) => c is (>= '\u2E80' and <= '\u9FFF') or (>= '\uF900' and <= '\uFAFF') or (>= '\uFF00' and <= '\uFF60');
}
