/*
 * Gives back the outlay kept since the start, then frees the workers.
 */
namespace KestroGames.PracticeWorld;

sealed class FortressBuildStop : Command
{
    public override void Run(Call call)
    {
        Construction.Named(call, call.Me.Fortress.Construction).Paid.GiveBack(call.Me.Purse);
        call.Me.Fortress.Construction = null;
    }
}
