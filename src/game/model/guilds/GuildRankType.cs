/*
 * Ranks of guild members; None and Invited do not count as joined.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildRankType
{
    None = 0,
    Leader = 1,
    Officier = 2,
    Member = 3,
    Invited = 4,
}
