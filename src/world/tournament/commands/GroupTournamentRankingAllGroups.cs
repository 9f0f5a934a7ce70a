namespace KestroGames.PracticeWorld;

sealed class GroupTournamentRankingAllGroups : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Lift.IsInTown);
        // Another hall of fame may have told its own length since.
        call.Reply(TournamentSheets.GuildCount, TournamentSheets.CountGuilds(call.Me.Lift));
        Page.Reply(call, "gtranking", call.Me.Lift.Hotel.Ranking, line => line.Guild.Name, line => $"{line.Guild.Name},{line.Points}");
    }
}
