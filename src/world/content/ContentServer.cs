/*
 * Answers requests for content by the form of their path. Handle tests the configuration first,
 * then the endings, then the bundle folder, and takes what is left for a correction of texts. The
 * order counts: a path ending in ".png" is painted as a picture even inside the bundle folder.
 * Whatever finds no content gets a 404.
 */
using KestroGames.Varnquist.Loca;

namespace KestroGames.PracticeWorld;

/// <summary>The configuration, the bundles, corrections of texts, pictures and legal pages.</summary>
public static class ContentServer
{
    const string Assets = "/res/vqgame3/assets/" + AppInfo.VersionFolder;

    static readonly WebAnswer NotFound = WebAnswer.Of("", 404);

    public static WebAnswer Handle(WebRequest request)
    {
        // AbsolutePath leaves out the query, so it plays no part in the choice.
        string path = Uri.UnescapeDataString(new Uri(request.Address).AbsolutePath);
        if (path == "/config.json") return WebAnswer.Of(GameConfig.Text);
        if (path.HasSuffix(".png")) return Picture(path);
        if (path.HasSuffix(".html")) return WebPage.Write(Path.GetFileNameWithoutExtension(path)) is { } page ? WebAnswer.Of(page) : NotFound;
        if (path.HasPrefix(Assets)) return Bundle(path[Assets.Length..]);
        return Corrections(path) is { } texts ? WebAnswer.Of(texts) : NotFound;
    }

    static byte[]? Corrections(string path) => !path.Contains("delta/") ? null
        : TextFiles.PackLater(Path.GetFileNameWithoutExtension(path).Replace(RequestLanguageCommand.LangPrefix, ""));

    /// <summary>Pictures that belong to no bundle are painted by name: ".../special_nobg/special7.png" is "special/7".</summary>
    static WebAnswer Picture(string path)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        // A name without leading letters takes its word from the folder: "/gem/12.png" becomes
        // "gem/12". A name of letters alone keeps an empty number.
        string number = name.AsSpan().TrimStart("abcdefghijklmnopqrstuvwxyz_").ToString();
        string word = name.Length > number.Length ? name[..^number.Length] : Path.GetFileName(Path.GetDirectoryName(path))!;
        using var picture = ContentSource.Current.Pictures($"{word}/{number}", 1);
        using var bytes = picture?.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100);
        return bytes == null ? NotFound : WebAnswer.Of(bytes.ToArray());
    }

    /// <summary>The platform's folder holds the manifest under its own name, and the bundles.</summary>
    static WebAnswer Bundle(string path)
    {
        // "p/p" asks for the manifest, "p/x" for bundle "x". Without a slash, name and platform
        // are both the whole path, which also gives the manifest.
        string platform = path.Split('/')[0];
        string name = path[(path.IndexOf('/') + 1)..];
        if (name == platform) return WebAnswer.Of(Bundles.Manifest.Write());
        return Bundles.Read(name) is { } bundle ? WebAnswer.Of(bundle) : NotFound;
    }
}
