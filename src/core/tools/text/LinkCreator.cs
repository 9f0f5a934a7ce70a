namespace KestroGames.Core.Tools;

/// <summary>Makes addresses in a text clickable. Only the maker's own pages open without a question.</summary>
public static class LinkCreator
{
    const int LongestPlainLink = 50;
    const int ShortestLink = 6;
    const string StartTagServer = "<link=\"server\"><u>";
    const string StartTagTrusted = "<link=\"url:", StartTagConfirm = "<link=\"urlc:";
    const string StartTagIndexTrusted = "<link=\"id:", StartTagIndexConfirm = "<link=\"idc:";
    const string InbetweenTag = "\"><u>", ClosingTag = "</u></link>";
    const string WorldTag = "linkworld", OwnPageTag = "linkkestro", OutsideTag = "linkextern";

    static readonly List<string> links = [];
    static readonly Dictionary<string, int> linkIndexLookup = [];

    /// <param name="trustSource">The makers wrote it. What players wrote loses its tags, and the rest is shown as it was typed.</param>
    public static string MakeLinksClickable(string text, bool trustSource)
    {
        if (!trustSource) text = TagStripper.StripBadTags(text);
        text = text.Replace('\v', '\n');
        if (text.Contains('\n')) return string.Join('\n', text.SplitAtLineBreaks().Select(line => MakeLinksClickableLine(line.Replace("\r", ""), trustSource)));
        return string.Join("<br>", text.Split("<br>").Select(line => MakeLinksClickableLine(line, trustSource)));
    }

    public static string MakeLinksClickableLine(string line, bool trustSource)
    {
        if (!trustSource) return FromPlayer(line);
        if (line.Contains(ClosingTag) || (!ContainsLink(line) && !ContainsGameWorldLink(line))) return line;
        return MapWords(line, word => TaggedLink(word) ?? PlainLink(word) ?? word);
    }

    /// <summary>Turns one line of a player's words into markup. Its only tags are links that ask before they open; breaks become blanks.</summary>
    /// <param name="decorate">Gets every word that is no address, already escaped.</param>
    public static string FromPlayer(string line, Func<string, string>? decorate = null) =>
        MapWords(line, word => PlainLink(word) ?? decorate?.Invoke(RichText.Escape(word)) ?? RichText.Escape(word));

    public static bool ContainsLink(string text) => text.Contains('@') || text.Contains("http") || text.Contains("www.");

    public static bool ContainsGameWorldLink(string text) => text.Contains("<linkworld>") && text.Contains("</linkworld>");

    static string MapWords(string line, Func<string, string> map) => string.Join(' ', line.Split((char[]?)null).Select(map));

    /// <summary>The link for an address inside one of the makers' own tags, if the word holds one.</summary>
    static string? TaggedLink(string word)
    {
        foreach (string tag in (string[])[WorldTag, OwnPageTag, OutsideTag])
            if (TryReadTag(word, tag, out string? before, out string? inside, out string? rest) && AddressOf(inside) is { } page)
                return before + (tag == WorldTag ? StartTagServer + ToLinkText(page) + ClosingTag : GetLinkTagText(page, page, tag == OwnPageTag)) + rest;
        return null;
    }

    /// <summary>The link for a word that is a web or mail address. Behind a "?" a mail address could bring recipients and a text of its own.</summary>
    static string? PlainLink(string word)
    {
        if (word.Length < ShortestLink) return null;
        string bare = word.TrimStart('"', '(', '<').TrimEnd('!', '"', ')', ',', '.', ':', ';', '>', '?');
        if (bare.IndexOf('@') > 0 && bare.IndexOfAny(['/', ':']) < 0)
            return !bare.Contains('?') && MailValidator.IsValidMail(bare) ? GetLinkTagText("mailto:" + bare, word, false) : null;
        return AddressOf(bare) is { } address ? GetLinkTagText(address, word, false) : null;
    }

    static bool TryReadTag(string word, string tag, out string before, out string inside, out string rest)
    {
        string open = $"<{tag}>", close = $"</{tag}>";
        int start = word.IndexOf(open, StringComparison.Ordinal);
        int end = word.IndexOf(close, StringComparison.Ordinal);
        before = inside = rest = "";
        if (start < 0 || end < start) return false;
        before = word[..start];
        inside = word[(start + open.Length)..end];
        rest = word[(end + close.Length)..];
        return true;
    }

    static string? AddressOf(string text)
    {
        if (text.HasPrefix("www.")) text = "https://" + text;
        return (text.HasPrefix("http://") || text.HasPrefix("https://")) && Uri.IsWellFormedUriString(text, UriKind.Absolute) ? text : null;
    }

    public static string GetLinkTagText(string url, string linkText, bool isTrusted)
    {
        // A quote would end the tag that carries the address.
        url = url.Replace("\"", "%22");
        string start = url.Length > LongestPlainLink ? (isTrusted ? StartTagIndexTrusted : StartTagIndexConfirm) + AddIndexedLink(url)
            : (isTrusted ? StartTagTrusted : StartTagConfirm) + url;
        return start + InbetweenTag + ToLinkText(linkText) + ClosingTag;
    }

    public static string ToLinkText(string text) => RichText.Escape(text);

    /// <summary>A link on the name of a player or a guild. Whatever they are called, it neither ends the tag that carries it nor begins a line.</summary>
    /// <param name="target">The link's kind, a colon, and what it leads to.</param>
    public static string ToNameLink(string target, string name) =>
        $"<link=\"{string.Concat(target.OnOneLine().Split('"', '<', '>'))}\">{ToLinkText(name.OnOneLine())}</link>";

    /// <summary>Long addresses are kept for the run and named by number.</summary>
    public static int AddIndexedLink(string url)
    {
        if (linkIndexLookup.TryGetValue(url, out int index)) return index;
        links.Add(url);
        return linkIndexLookup[url] = links.Count - 1;
    }

    public static string GetIndexedLink(string index) =>
        int.TryParse(index, out int number) && number >= 0 && number < links.Count ? links[number] : "";

    static void Forget()
    {
        links.Clear();
        linkIndexLookup.Clear();
    }
}
