/*
 * Names the two rarities; snacks of different rarity do not add up.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildTournamentSnackRarity
{
    Normal = 0,
    Epic = 1,
}
