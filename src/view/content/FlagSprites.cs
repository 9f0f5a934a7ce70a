/*
 * Turns a country or language code into a flag sprite. GetSprite sends the request by FlagType to
 * the country or language lookup; special codes have sprites of their own, the others are searched
 * by suffix through Find. A lookup without result gives CountryFallbackSprite or, if the caller
 * asked for no fallback, null.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The flags of countries, languages and regions. Each is found by the code that its picture's name ends in.</summary>
[LiesIn("flagsprites", HasTwin = false)]
public sealed class FlagSprites
{
    const string NoCountry = "00", Dev = "dev", NoLanguage = "  ";

    public List<Sprite> CountrySprites { get; set; } = [];
    public Sprite? CountryFallbackSprite { get; set; }
    public List<Sprite> LanguageSprites { get; set; } = [];
    public Sprite? NoCountryFlag { get; set; }
    public Sprite? RegionEU { get; set; }
    public Sprite? RegionAM { get; set; }
    public Sprite? MergedWorld { get; set; }
    public Sprite? MergedWorldUpcoming { get; set; }
    public Sprite? DevWorld { get; set; }

    /// <summary>The countries that players can choose, in the order in which they are shown.</summary>
    public List<string> CountryFlagCodes { get; set; } =
    [
        "ae", "at", "au", "be", "br", "bg", "ca", "ch", "cl", "cn", "cz", "de", "dk", "es", "fi", "fr", "gb", "gr", "hu", "in",
        "it", "jp", "kr", "lt", "mx", "nl", "pe", "ph", "pl", "pt", "ro", "ru", "sa", "se", "sk", "th", "tr", "ua", "us", "vn",
    ];

    /// <summary>
    /// FlagType.Country alone gets the fallback flag here; the other two kinds give null for an
    /// unknown code, so callers must handle it.
    /// </summary>
    public Sprite? GetSprite(FlagType flagType, string? iso) => flagType switch
    {
        FlagType.Language => GetLanguageSprite(iso, noFallback: true),
        _ => GetCountrySprite(iso, noFallback: flagType == FlagType.CountryNoFallback),
    };

    public Sprite? GetCountrySprite(string? countryIso, bool noFallback)
    {
        // The order matters: "dev" has three letters and must match before the length test, which
        // turns away null and all other codes that aren't two letters long. "00" is searched for
        // only when noFallback is set.
        var found = countryIso switch
        {
            Dev => DevWorld,
            not { Length: 2 } => null,
            "eu" => RegionEU,
            "am" => RegionAM,
            "fu" => MergedWorld,
            NoCountry when !noFallback => null,
            "uk" => Find(CountrySprites, "gb"),
            _ => Find(CountrySprites, countryIso),
        };
        return found ?? (noFallback ? null : CountryFallbackSprite);
    }

    /// <summary>A longer code counts by its last two letters: "pt-br" is Brazilian.</summary>
    public Sprite? GetLanguageSprite(string? languageIso, bool noFallback)
    {
        // Math.Min keeps the range valid for a one-letter code.
        var found = string.IsNullOrEmpty(languageIso) || languageIso == NoLanguage
            ? null
            : Find(LanguageSprites, languageIso[^Math.Min(2, languageIso.Length)..]);
        return found ?? (noFallback ? null : CountryFallbackSprite);
    }

    public Sprite? GetNoCountrySprite() => NoCountryFlag;
    public Sprite? GetMergeWorldUpcomingSprite() => MergedWorldUpcoming;

    /// <summary>
    /// The first match in list order wins; null if none matches.
    /// </summary>
    static Sprite? Find(List<Sprite> flags, string code) => flags.Find(flag => flag.Name.HasSuffix(code));
}
