/*
 * Answers through the shared fortress ladder, which sorts scores by honour.
 */
namespace KestroGames.PracticeWorld;

sealed class FortressGetHallOfFame : Command
{
    public override void Run(Call call) => Ladder.Fortress.Answer(call);
}
