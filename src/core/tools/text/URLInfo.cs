namespace KestroGames.Core.Tools;

/// <summary>The page that holds the game in a browser.</summary>
public static class URLInfo
{
    /// <summary>Its host; empty outside a browser.</summary>
    public static string GetCurrentDomain(bool withScheme) =>
        Uri.TryCreate(Device.PageAddress, UriKind.Absolute, out var page) ? withScheme ? $"{page.Scheme}://{page.Host}" : page.Host : "";
}
