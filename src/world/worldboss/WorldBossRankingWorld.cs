/*
 * Answers with the world ranking, written for this call, once the caller has entered the siege.
 */
namespace KestroGames.PracticeWorld;

sealed class WorldBossRankingWorld : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Siege.IsEntered);
        call.Reply("wbrankingworld", call.Me.Siege.Ranking().Write(call));
    }
}
