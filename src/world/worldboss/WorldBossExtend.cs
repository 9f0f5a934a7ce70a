/*
 * Lengthens the running shift by bought hours, counted from its End and not from the present time.
 */
namespace KestroGames.PracticeWorld;

sealed class WorldBossExtend : Command
{
    public override void Run(Call call)
    {
        var siege = call.Me.Siege;
        call.Refuse(!siege.IsOpen || siege.Shift == null);
        siege.Shift.End += siege.BuyHours(call);
    }
}
