namespace KestroGames.Varnquist.View.Components;

/// <summary>Decides what a click on a link in a text does.</summary>
public static partial class LinkHandler
{
    public static void HandleLinkClick(string linkID, string payload) { } // shell
    public static void HandleMultiPartLinkClick(string[] parts, string fullLink) { } // shell
    public static void OpenLegalUrl(string type) { } // shell
    public static void OpenCookieDialog() { } // shell
    public static void OpenSupport() { } // shell
    public static void OpenUrlWithConfirmation(string url) { } // shell
}
