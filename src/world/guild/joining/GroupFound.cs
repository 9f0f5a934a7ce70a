/*
 * Founds a guild for a caller who has none: the name is checked before he pays, and he joins as
 * its leader.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupFound : Command
{
    public override void Run(Call call)
    {
        string name = call.Text(0);
        var membership = call.Me.Membership;
        call.Refuse(membership.Guild != null, GuildCommand.HasGuild);
        GuildCommand.CheckName(call, name);
        call.Pay(coins: Costs.FoundGuildCost);

        membership.Join(membership.Clubs.Found(name), GuildRankType.Leader);
    }
}
