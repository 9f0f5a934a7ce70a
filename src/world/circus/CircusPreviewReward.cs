/*
 * Replies with the loot of the total or daily brackets, by the first flag, while the circus is in
 * town.
 */
namespace KestroGames.PracticeWorld;

sealed class CircusPreviewReward : Command
{
    public override void Run(Call call)
    {
        bool isTotal = call.Flag(0);
        call.Refuse(!call.Me.Tent.IsInTown);
        if (isTotal) call.ReplyLast("circustotalrankingbracketsloot", CircusBrackets.Total.Loot);
        else call.ReplyLast("circusdailyrankingbracketsloot", CircusBrackets.Daily.Loot);
    }
}
