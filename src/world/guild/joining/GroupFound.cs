namespace KestroGames.PracticeWorld;

sealed class GroupFound : Command
{
    public override void Run(Call call)
    {
        var (name, membership) = (call.Text(0), call.Me.Membership);
        call.Refuse(membership.Guild != null, GuildCommand.HasGuild);
        GuildCommand.CheckName(call, name);
        call.Pay(coins: Costs.FoundGuildCost);

        membership.Join(membership.Clubs.Found(name), GuildRankType.Leader);
    }
}
