/*
 * Ends the guild by removing its members, provided the leader sends his own guild's id.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupDestroy : GuildCommand
{
    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        call.Refuse(call.Long(0) != guild.ID);
        foreach (var mate in guild.Members) guild.Remove(mate.Seat);
    }
}
