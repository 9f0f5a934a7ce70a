using KestroGames.Varnquist.Loca;

namespace KestroGames.PracticeWorld;

/// <summary>The configuration, the bundles, corrections of texts, pictures and legal pages.</summary>
public static class ContentServer
{
    const string Assets = "/res/vqgame3/assets/" + AppInfo.VersionFolder;

    static readonly WebAnswer NotFound = WebAnswer.Of("", 404);

    public static WebAnswer Handle(WebRequest request)
    {
        var path = Uri.UnescapeDataString(new Uri(request.Address).AbsolutePath);
        if (path == "/config.json") return WebAnswer.Of(GameConfig.Text);
        if (path.StartsWith(Assets)) return Bundle(path[Assets.Length..]);
        return Corrections(path) is { } texts ? WebAnswer.Of(texts) : NotFound;
    }

    static byte[]? Corrections(string path) => !path.Contains("delta/") ? null
        : TextFiles.PackLater(Path.GetFileNameWithoutExtension(path).Replace(RequestLanguageCommand.LangPrefix, ""));

    /// <summary>The platform's folder holds the manifest under its own name, and the bundles.</summary>
    static WebAnswer Bundle(string path)
    {
        var (platform, name) = (path.Split('/')[0], path[(path.IndexOf('/') + 1)..]);
        if (name == platform) return WebAnswer.Of(Bundles.Manifest.Write());
        return Bundles.Read(name) is { } bundle ? WebAnswer.Of(bundle) : NotFound;
    }
}
