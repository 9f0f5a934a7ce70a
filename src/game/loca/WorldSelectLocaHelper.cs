/*
 * Derives the names of a game world from its domain. World.Of strips and splits the domain, and
 * the naming methods then test the game's label, the kind and the number to choose between a
 * number, a text ID and the plain domain. GetWorldName yields an ID that GetLocalizedWorldName
 * translates, while the short and hall of fame names are put together directly.
 * SetCurrentWorldNameValues runs them for the current server and stores the results in the model.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names of game worlds, made from their domains: a letter for the kind and a number, the game's label, a region.</summary>
public static class WorldSelectLocaHelper
{
    const string Beta = "Beta";

    static string GameLabel => BuildSettings.WorldDomainLabel;

    /// <summary>A domain's parts, without credentials.</summary>
    readonly record struct World(string Domain, string[] Labels)
    {
        public static World Of(string domain)
        {
            // Lower case lets the later comparisons use plain letters;
            // BuildSettings.WorldDomainLabel must be lower case too, or no world counts as one of
            // the game.
            string bare = StripCredentials(domain).ToLowerInvariant();
            return new(bare, bare.Split('.'));
        }

        public bool IsOfGame => Labels.Length >= 2 && Labels[1] == GameLabel;
        public string First => Labels[0];
        /// <summary>
        /// A blank stands for an empty first part, which would otherwise fail at the index.
        /// </summary>
        public char Kind => First.Length > 0 ? First[0] : ' ';
        /// <summary>Null when something else than digits follows the kind.</summary>
        public string? Number => First.Length > 1 && int.TryParse(First.AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out _) ? First[1..] : null;
        public string Region => Labels.ElementAtOrDefault(2) ?? "";
        /// <summary>
        /// With four parts or more the country is the fourth: after the label, "com" and "br" give
        /// "br", while a lone "de" is both region and country.
        /// </summary>
        public string Country => Labels.Length > 3 ? Labels[3] : Region;
        public bool IsAmerican => Kind == 'a';
        /// <summary>
        /// Cuts two letters, so "am12" gives "12". Number is null for such a world, because "m12"
        /// is not all digits.
        /// </summary>
        public string AmericanNumber => First.Length > 2 ? First[2..] : "";
    }

    /// <summary>
    /// Takes what follows the @ and returns a domain without one unchanged, including its upper and
    /// lower case.
    /// </summary>
    public static string StripCredentials(string domain) => domain.Contains('@') ? domain.Split('@')[1] : domain;

    public static string SpecialWorldTextID(string name) => "special_world_" + name;

    /// <param name="value">The world's number, or null.</param>
    /// <returns>A text ID, or the domain of a foreign world.</returns>
    public static string GetWorldName(string domain, out string? value)
    {
        // Stays null on the paths where the name has no number to show.
        value = null;
        var world = World.Of(domain);
        if (!world.IsOfGame) return world.Domain;
        // Number keeps its text, so "s07" gives "07", whereas "s7x" has no number and goes on to
        // the special worlds.
        if (world.Number is { } number && world.Kind is 'f' or 's' or 'w')
        {
            value = number;
            // Merged is tested before the region, so a merged world in the eu region is still
            // "world_merged".
            return world.Kind == 'f' ? "world_merged" : world.Region == "eu" ? "worlds_eu" : "world";
        }
        if (!world.First.HasPrefix("am")) return SpecialWorldTextID(world.First);
        value = world.AmericanNumber;
        return "worlds_am";
    }

    public static string GetLocalizedWorldName(string domain)
    {
        string id = GetWorldName(domain, out string? value);
        // A foreign world's domain normally has no text, so this check also tells IDs from
        // domains.
        if (LocaProvider.HasLoca(id)) return LocaProvider.Localize(id) + (value == null ? "" : " " + value);
        return BetaHelper.IsBeta && !id.Contains("dev") ? Beta : StripCredentials(domain);
    }

    public static string GetShortWorldName(string domain, out string countryCode)
    {
        var world = World.Of(domain);
        // Set before the first return; the merged and American branches replace it with codes that
        // WorldCountryTextID knows.
        countryCode = world.Labels.Length < 2 ? "" : world.Country;
        if (world.Labels.Length < 2) return world.Domain;
        if (!world.IsOfGame) return world.First;
        if (world is { Kind: 's', Number: { } plain }) return "#" + plain;
        if (world is { Kind: 'f', Number: { } merged })
        {
            countryCode = "fu";
            return "#" + merged;
        }
        if (world.IsAmerican)
        {
            countryCode = "am";
            return "#" + world.AmericanNumber;
        }
        if (world is { Kind: 'w', Number: { } international }) return "INT #" + international;
        // Stands after the numbered worlds, so a beta build still shows their numbers.
        if (BetaHelper.IsBeta) return Beta;
        string special = SpecialWorldTextID(world.First);
        return LocaProvider.HasLoca(special) ? LocaProvider.Localize(special) : world.First;
    }

    /// <summary>
    /// Gives "#12 de" for world s12 in de, with the place after the number. A foreign world keeps
    /// its whole domain here, where the short name takes its first part.
    /// </summary>
    public static string GetHallOfFameWorldName(string domain)
    {
        var world = World.Of(domain);
        if (!world.IsOfGame) return world.Domain;
        if (world is { Kind: 's', Number: { } plain }) return $"#{plain} {world.Country}";
        if (world.IsAmerican) return $"#{world.AmericanNumber} am";
        if (world is { Kind: 'f', Number: { } merged }) return $"#{merged} {LocaProvider.Localize("world_merged")}";
        if (world is { Kind: 'w', Number: { } international }) return $"#{international} INT";
        return BetaHelper.IsBeta ? Beta : world.First;
    }

    public const string UnknownCountry = "country_name_00";

    public static string WorldCountryTextID(string countryCode)
    {
        string id = "country_name_" + countryCode;
        // A text in the language file comes first; the codes below serve as a substitute when
        // there is none.
        if (LocaProvider.HasLoca(id)) return id;
        return countryCode switch
        {
            "eu" => "worlds_eu",
            "am" => "worlds_am",
            "fu" => "worlds_merged",
            "dev" => "dev",
            _ => UnknownCountry,
        };
    }

    /// <summary>Names the current world in the model. An unknown one stays unnamed, unless it is a developers' world.</summary>
    public static void SetCurrentWorldNameValues(GameModel model)
    {
        string domain = model.Server.CurrentServerDomain;
        string code;
        // The configuration takes precedence: a world found there supplies both the domain and the
        // code, whatever the current domain contains.
        if (model.Config is { } config && config.GameWorlds.TryGetValue(Config.GetServerID(domain), out var world))
        {
            domain = config.GetWorldDomain(world);
            code = world.c;
        }
        else if (domain.Contains("dev") || domain.Contains("test")) code = "dev";
        else return;
        // The names come from one domain, so they agree with each other. The country code from
        // GetShortWorldName is dropped because the code was already chosen above.
        model.Server.SetCurrentWorldNameValues(code, GetLocalizedWorldName(domain), GetShortWorldName(domain, out _),
            WorldCountryTextID(code), GetHallOfFameWorldName(domain));
    }
}
