/*
 * Charges mushrooms for the time left before finishing the building, since payment may be refused.
 */
namespace KestroGames.PracticeWorld;

sealed class FortressBuildFinished : Command
{
    public override void Run(Call call)
    {
        Construction.Named(call, call.Me.Fortress.Construction).Job.PayForRest(call, offered: call.Int(1));
        call.Me.Fortress.FinishConstruction();
    }
}
