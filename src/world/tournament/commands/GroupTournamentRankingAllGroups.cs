namespace KestroGames.PracticeWorld;

sealed class GroupTournamentRankingAllGroups : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Lift.IsInTown);
        Page.Reply(call, "gtranking", call.Me.Lift.Hotel.Ranking, line => line.Guild.Name, line => $"{line.Guild.Name},{line.Points}");
    }
}
