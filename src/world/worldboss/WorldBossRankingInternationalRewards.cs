/*
 * Answers a caller who has entered the siege with the loot of the international brackets, by
 * ReplyLast.
 */
namespace KestroGames.PracticeWorld;

sealed class WorldBossRankingInternationalRewards : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Siege.IsEntered);
        call.ReplyLast("wbrankinginternationalbracketsloot", SiegeBrackets.International.Loot);
    }
}
