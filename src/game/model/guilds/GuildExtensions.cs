/*
 * Allows a fight if the other guild is under 21 ranks better or under 3001 honor ahead.
 */
namespace KestroGames.Varnquist.Models;

public static class GuildExtensions
{
    const int RankDifference = 21;
    const int HonorDifference = 3001;

    public static bool CanFightWith(this Guild ownGuild, Guild guild) =>
        ownGuild.Rank - guild.Rank < RankDifference || guild.Honor - ownGuild.Honor < HonorDifference;
}
