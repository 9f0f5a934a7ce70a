/*
 * Describes a stack of snacks by value. IsLike ignores amount and power, while the record's own
 * equality compares all four values.
 */
namespace KestroGames.Varnquist.Models;

public readonly record struct GuildTournamentSnack(GuildTournamentSnackType Type, GuildTournamentSnackRarity Rarity, long Amount, long Power)
{
    public bool IsActive => Amount > 0;
    public bool IsEpic => Rarity == GuildTournamentSnackRarity.Epic;

    /// <summary>Only such snacks add up.</summary>
    public bool IsLike(GuildTournamentSnack other) => Type == other.Type && Rarity == other.Rarity;
}
