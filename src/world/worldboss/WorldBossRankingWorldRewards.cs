/*
 * Answers with the loot of the world brackets; the siege must be entered, but need not be open.
 */
namespace KestroGames.PracticeWorld;

sealed class WorldBossRankingWorldRewards : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Siege.IsEntered);
        call.ReplyLast("wbrankingworldbracketsloot", SiegeBrackets.World.Loot);
    }
}
