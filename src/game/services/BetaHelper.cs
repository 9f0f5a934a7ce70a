namespace KestroGames.Varnquist.Services;

/// <summary>Whether the current world is one of the three for beta tests.</summary>
public static class BetaHelper
{
    public const string BetaLanguage = "en";
    public const string BetaWorldName = "Beta";

    public static string PublicBetaUrl => BuildSettings.Get("publicBetaHost");
    public static string BetaTestUrl => BuildSettings.Get("internalBetaHost");
    public static string BetaMergeUrl => BuildSettings.Get("mergeBetaHost");
    public static string BetaLanguagePath => LanguagePath(PublicBetaUrl);
    public static string BetaTestLanguagePath => LanguagePath(BetaTestUrl);
    public static string BetaMergeLanguagePath => LanguagePath(BetaMergeUrl);

    public static bool IsBeta => IsBetaAddress(CurrentDomain);
    public static bool IsInternalBeta => Belongs(CurrentDomain, BetaTestUrl);

    public static bool IsBetaAddress(string domain) => Belongs(domain, PublicBetaUrl) || Belongs(domain, BetaTestUrl) || Belongs(domain, BetaMergeUrl);

    static string CurrentDomain => GameModelManager.CurrentGameModel.Server.CurrentServerDomain;

    static bool Belongs(string domain, string host) => domain.Contains(host, StringComparison.OrdinalIgnoreCase);

    static string LanguagePath(string host) => $"https://{host}/lang/";
}
