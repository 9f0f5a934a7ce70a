/*
 * Takes payment for what is left of the running construction job, and only then finishes the
 * construction.
 */
namespace KestroGames.PracticeWorld;

sealed class UnderworldBuildFinished : Command
{
    public override void Run(Call call)
    {
        Construction.Named(call, call.Me.Underworld.Construction).Job.PayForRest(call, offered: call.Int(1));
        call.Me.Underworld.FinishConstruction();
    }
}
