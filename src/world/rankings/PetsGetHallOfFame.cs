/*
 * Answers through the shared pets ladder, which sorts scores by honour.
 */
namespace KestroGames.PracticeWorld;

sealed class PetsGetHallOfFame : Command
{
    public override void Run(Call call) => Ladder.Pets.Answer(call);
}
