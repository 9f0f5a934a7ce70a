/*
 * Answers through the shared underworld ladder, which sorts scores by honour.
 */
namespace KestroGames.PracticeWorld;

sealed class UnderworldGetHallOfFame : Command
{
    public override void Run(Call call) => Ladder.Underworld.Answer(call);
}
