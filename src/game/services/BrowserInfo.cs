namespace KestroGames.Varnquist.Services;

/// <summary>Tells browsers apart. Outside of one it is none of them.</summary>
public static class BrowserInfo
{
    const string Chrome = "chrome", Firefox = "firefox", Safari = "safari";

    static string? userAgent;

    /// <summary>In lower case, read once.</summary>
    public static string UserAgent => userAgent ??= JavaScriptCalls.GetUserAgent().ToLowerInvariant();

    public static bool IsChrome => UserAgent.Contains(Chrome);
    public static bool IsFirefox => UserAgent.Contains(Firefox);

    /// <summary>The other browser's name holds this one, too.</summary>
    public static bool IsSafari => UserAgent.Contains(Safari) && !IsChrome;

    static void Forget() => userAgent = null;
}
