using System.Net;

namespace KestroGames.PracticeWorld;

/// <summary>A page for the browser, made of a text "page_privacy": its title, and its paragraphs between bars.</summary>
static class WebPage
{
    /// <param name="name">What it is about and the language, such as "privacy_de".</param>
    /// <returns>Null for a page that nobody has written.</returns>
    public static string? Write(string name)
    {
        var (subject, language) = name.LastIndexOf('_') is > 0 and var end ? (name[..end], name[(end + 1)..]) : (name, "en");
        string id = "page_" + subject;
        if (TextFiles.Find(language, id) is not { } text) return null;
        string?[] parts = Array.ConvertAll(text.Split('|'), WebUtility.HtmlEncode);
        return $$"""
            <!DOCTYPE html>
            <html lang="{{WebUtility.HtmlEncode(language)}}"><head><meta charset="utf-8"><title>{{parts[0]}}</title>
            <style>body { max-width: 40em; margin: 3em auto; padding: 0 1em; font: 1.1em/1.6 serif; color: #3a2415; background: #f3e6c4 }
            h1 { color: #8a3a1e }</style></head>
            <body><h1>{{parts[0]}}</h1>{{string.Concat(parts.Skip(1).Select(part => $"<p>{part}</p>"))}}</body></html>
            """;
    }
}
