/*
 * Lets the leader rename the guild, once CheckName has found the name allowed, free and not a
 * number.
 */
namespace KestroGames.PracticeWorld;

sealed class AccountUpdateGroupname : GuildCommand
{
    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        string name = call.Text(0);
        CheckName(call, name);
        guild.Name = name;
    }
}
