namespace KestroGames.Varnquist.Services;

/// <summary>The way out of the game into the system's browser.</summary>
public static class JavaScriptCalls
{
    const string Secure = "https://";

    /// <summary>Opens a web or mail address; anything else is a page of the current world.</summary>
    public static void OpenURL(string url)
    {
        if (!url.StartsWith("http") && !url.StartsWith("mailto:"))
        {
            url = GameModelManager.CurrentGameModel.Server.CurrentServerDomain + (url.StartsWith('/') ? "" : "/") + url;
            if (!url.StartsWith("http")) url = Secure + url;
        }
        Log.Info($"Open URL: {url}");
        Redirect(url);
    }

    public static void Redirect(string url)
    {
        if (url != "") Device.OpenAddress(url);
    }
}
