/*
 * Names the elements; None brings neither damage nor reduction in GuildTournamentTools.
 */
namespace KestroGames.Varnquist.Models;

public enum ElementalType
{
    None = 0,
    Fire = 1,
    Ice = 2,
    Lightning = 3,
}
