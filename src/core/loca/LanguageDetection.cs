namespace KestroGames.Core.Loca;

/// <summary>The language for the first start.</summary>
public static class LanguageDetection
{
    /// <summary>The device's preferred language, or a close one that many of its speakers read.</summary>
    public static string GetLanguageFromSystemLanguage(string fallback = "en") => Device.Languages.FirstOrDefault() switch
    {
        "be" or "ru" => "ru",
        "ca" or "es" => "es",
        "cs" or "da" or "nl" or "en" or "fr" or "de" or "el" or "hu" or "it" or "ja" or "ko" or "pl" or "pt" or "ro" or "sk" or "sv" or "tr" or "zh" =>
            Device.Languages[0],
        _ => fallback,
    };
}
