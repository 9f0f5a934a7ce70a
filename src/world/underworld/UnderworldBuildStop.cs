/*
 * Puts back into the purse what the running construction recorded as paid, then clears it
 * unfinished.
 */
namespace KestroGames.PracticeWorld;

sealed class UnderworldBuildStop : Command
{
    public override void Run(Call call)
    {
        Construction.Named(call, call.Me.Underworld.Construction).Paid.GiveBack(call.Me.Purse);
        call.Me.Underworld.Construction = null;
    }
}
