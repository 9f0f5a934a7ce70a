/*
 * Replies with the ranking by silver coins; IsInTown is checked first because DailyRanking needs
 * Rivals.
 */
namespace KestroGames.PracticeWorld;

sealed class CircusRankingDaily : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Tent.IsInTown);
        call.Reply("circusrankingday", call.Me.Tent.DailyRanking().Write(call));
    }
}
