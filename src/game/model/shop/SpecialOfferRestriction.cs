namespace KestroGames.Varnquist.Models;

/// <summary>For whom, or for how long, an offer holds.</summary>
/// <param name="Value">The highest level that may buy, the server time at which it ends, or the purchases of a week.</param>
public readonly record struct SpecialOfferRestriction(SpecialOfferRestrictionType Type, long Value = 0)
{
    /// <summary>None for a rule that is unknown or cannot be read.</summary>
    public static SpecialOfferRestriction Read(Common.Models.Ruleset rule)
    {
        string? value = rule.values.FirstOrDefault();
        bool isNumber = int.TryParse(value, CultureInfo.InvariantCulture, out int number);
        return rule.type switch
        {
            IAPCatalogInfo.RulesetLevel when number >= 1 => new(SpecialOfferRestrictionType.Level, number - 1),
            IAPCatalogInfo.RulesetWeeklyLimit when isNumber => new(SpecialOfferRestrictionType.LimitPurchasablePerWeek, number),
            IAPCatalogInfo.RulesetTutorialProgress when !string.IsNullOrEmpty(value) => new(SpecialOfferRestrictionType.TutorialProgress),
            _ => default,
        };
    }
}
