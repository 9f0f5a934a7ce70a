/*
 * Replies with the ranking by golden coins; IsInTown is checked first because TotalRanking needs
 * Run.
 */
namespace KestroGames.PracticeWorld;

sealed class CircusRankingTotal : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Tent.IsInTown);
        call.Reply("circusrankingtotal", call.Me.Tent.TotalRanking().Write(call));
    }
}
