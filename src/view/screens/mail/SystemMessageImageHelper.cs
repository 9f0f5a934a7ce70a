namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures and icons of news, which lie on the content server.</summary>
public static class SystemMessageImageHelper
{
    public const string ImageLinkTag = "<link=image:";

    const string BuiltInIcon = "0";

    static readonly Dictionary<string, Sprite> spriteCache = [];

    static string CdnDefaultPath => $"{WebConstants.https}{BuildSettings.ContentHost}/res/vqgame3/news/";
    static string CdnDefaultIconPath => $"{WebConstants.https}{BuildSettings.ContentHost}/res/vqgame3/newsIcons/";

    /// <summary>The address of the picture that the text names; none without one, and none that leads out unprotected.</summary>
    public static string? GetImagePath(Message? message)
    {
        if (message?.Text.IndexOf(ImageLinkTag, StringComparison.Ordinal) is not (>= 0 and var start)) return null;
        string path = message.Text[(start + ImageLinkTag.Length)..].Split('>')[0].Trim().ToLowerInvariant();
        if (path == "") return null;
        return !path.Contains("://") ? CdnDefaultPath + path : path.HasPrefix(WebConstants.https) ? path : null;
    }

    /// <summary>Puts a message's icon into an image, now or when it arrives.</summary>
    public static void GetSystemMessageURL(Message? message, Image image)
    {
        if (message is not { IconPath: { Length: > 0 } path }) return;
        string url = CdnDefaultIconPath + path;
        if (path == BuiltInIcon) image.Sprite = IconProvider.MailIconNews;
        else if (spriteCache.TryGetValue(url, out var known)) image.Sprite = known;
        else Fetch(url, image, IconProvider.MailIconNews, icon => spriteCache[url] = icon);
    }

    /// <summary>Shows a picture from an address, or another one if it cannot be had.</summary>
    public static void Fetch(string url, Image image, Sprite? otherwise, Action<Sprite>? onFetched = null)
    {
        var show = image.ShowLater();
        new CustomRequestSprite("news image", url, picture =>
        {
            onFetched?.Invoke(picture);
            show(picture);
        }, onError: _ => show(otherwise)).Send();
    }

    static void ForgetAssets() => spriteCache.Clear();
}
