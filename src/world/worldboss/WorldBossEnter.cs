/*
 * Enters the siege once event phase and character level allow it, then sends the polled sheets.
 */
namespace KestroGames.PracticeWorld;

class WorldBossEnter : Command
{
    public override void Run(Call call)
    {
        call.Refuse(call.Me.PhaseOf(CurrentEventType.WorldBoss) < EventPhase.Open || call.Me.Character.Level < Restrictions.WorldBossUnlockLevel);
        call.Me.Siege.Enter();
        call.Send(SiegeSheets.Polled);
    }
}
