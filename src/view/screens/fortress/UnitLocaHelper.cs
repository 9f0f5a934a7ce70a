/*
 * Builds text keys from the number behind a UnitType, so renumbering that enum would change the
 * names. A count of 1 takes the singular; 0 takes the plural.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Names the units of a fortress.</summary>
public static class UnitLocaHelper
{
    public static string GetNameTextID(UnitType type) => $"unit_name_{(int)type}";

    public static string GetName(UnitType type) => LocaProvider.Localize(GetNameTextID(type));

    /// <summary>Such as "3 soldiers".</summary>
    public static string Count(UnitType type, long count) =>
        LocaProvider.Localize("amount_of", count.ToNumberString(), LocaProvider.Localize($"units_{(int)type}_{(count == 1 ? "singular" : "plural")}"));
}
