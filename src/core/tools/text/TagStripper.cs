namespace KestroGames.Core.Tools;

/// <summary>Takes the tags out of what players typed that would change how a text looks or what a click does. Line breaks stay.</summary>
public static class TagStripper
{
    const string TagTerminatorChars = ">= ";

    static readonly string[] lookTags =
    [
        "align", "alpha", "color", "#", "b", "i", "cspace", "font", "indent", "line-height", "line-indent", "link",
        "lowercase", "uppercase", "smallcaps", "margin", "mark", "mspace", "noparse", "nobr", "page", "pos", "size",
        "space", "sprite", "s", "u", "style", "sub", "sup", "voffset", "width",
    ];

    /// <summary>After every tag taken out the search steps back, so that what stood around it cannot close up into another.</summary>
    /// <param name="longest">What is longer than this is cut off. No character is cut in half.</param>
    public static string StripBadTags(string text, int longest = int.MaxValue)
    {
        for (int start = text.IndexOf('<'); start >= 0; start = text.IndexOf('<', start))
        {
            int end = text.IndexOf('>', start);
            if (end < 0) break;
            if (!IsBad(text.AsSpan(start + 1, end - start)))
            {
                start++;
                continue;
            }
            text = text.Remove(start, end + 1 - start);
            start = Math.Max(0, text.LastIndexOf('<', Math.Max(0, start - 1), Math.Max(0, start)));
        }
        return text.Length <= longest ? text : text[..(longest > 0 && char.IsHighSurrogate(text[longest - 1]) ? longest - 1 : longest)];
    }

    /// <param name="tag">What follows the "&lt;", with the closing "&gt;".</param>
    static bool IsBad(ReadOnlySpan<char> tag)
    {
        if (tag[0] == '/') tag = tag[1..];
        foreach (string name in lookTags)
            if (tag.StartsWith(name, StringComparison.OrdinalIgnoreCase) && (name == "#" || TagTerminatorChars.Contains(tag[name.Length]))) return true;
        return false;
    }
}
