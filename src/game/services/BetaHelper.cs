/*
 * Compares two addresses, that of the page and that of the current world's server, with the three
 * beta hosts from BuildSettings. The IsBeta checks accept a match in either address, whereas the
 * language and configuration paths follow the page alone. Nothing is cached, so a change of world
 * or settings shows in the next read.
 */
namespace KestroGames.Varnquist.Services;

/// <summary>Whether the current world, or the page around a browser's game, is one of the three for beta tests.</summary>
public static class BetaHelper
{
    public const string BetaLanguage = "en";
    public const string BetaWorldName = "Beta";

    public static string PublicBetaUrl => BuildSettings.PublicBetaHost;
    public static string BetaTestUrl => BuildSettings.InternalBetaHost;
    public static string BetaMergeUrl => BuildSettings.MergeBetaHost;
    public static string BetaLanguagePath => LanguagePath(PublicBetaUrl);
    public static string BetaTestLanguagePath => LanguagePath(BetaTestUrl);
    public static string BetaMergeLanguagePath => LanguagePath(BetaMergeUrl);

    /// <summary>
    /// The page is tested first; the game model is asked for its domain only if the page is no
    /// beta. Outside a beta page, a beta world therefore gives true here while GetLanguagePath
    /// still returns an empty text.
    /// </summary>
    public static bool IsBeta => IsBetaAddress(Device.PageAddress) || IsBetaAddress(CurrentDomain);
    public static bool IsInternalBeta => Belongs(Device.PageAddress, BetaTestUrl) || Belongs(CurrentDomain, BetaTestUrl);

    public static bool IsBetaAddress(string address) => Belongs(address, PublicBetaUrl) || Belongs(address, BetaTestUrl) || Belongs(address, BetaMergeUrl);

    /// <summary>Where the language files of the page's beta lie; empty outside of one.</summary>
    public static string GetLanguagePath() => OfPage(BetaLanguagePath, BetaTestLanguagePath, BetaMergeLanguagePath);

    /// <summary>The same for its configuration.</summary>
    public static string GetConfigPath() => OfPage(WebConstants.BetaConfigPath, WebConstants.BetaTestConfigPath, WebConstants.BetaMergeConfigPath);

    static string CurrentDomain => GameModelManager.CurrentGameModel.Server.CurrentServerDomain;

    /// <summary>
    /// The first matching host wins, in the order public, test, merge. Callers must pass their
    /// three values in that same order, since all are plain strings and a swap would still compile.
    /// </summary>
    static string OfPage(string forPublic, string forTest, string forMerge) =>
        Belongs(Device.PageAddress, PublicBetaUrl) ? forPublic
            : Belongs(Device.PageAddress, BetaTestUrl) ? forTest
            : Belongs(Device.PageAddress, BetaMergeUrl) ? forMerge
            : "";

    /// <summary>
    /// Finds the host anywhere in the address, regardless of case, so the address may come with or
    /// without scheme and path.
    /// </summary>
    static bool Belongs(string address, string host) => address.Contains(host, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Ends in a slash, so a file name can be appended directly.
    /// </summary>
    static string LanguagePath(string host) => $"https://{host}/lang/";
}
