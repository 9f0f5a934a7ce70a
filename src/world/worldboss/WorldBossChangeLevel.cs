/*
 * Moves the running shift to the tower level in argument 0, once level, siege and shift have
 * passed the refusals.
 */
namespace KestroGames.PracticeWorld;

sealed class WorldBossChangeLevel : Command
{
    public override void Run(Call call)
    {
        var level = call.Enum<WbTowerLevel>(0);
        var siege = call.Me.Siege;
        call.Refuse(level == WbTowerLevel.None || !siege.IsOpen);
        call.Refuse(siege.Shift == null, "not on the tower");
        siege.Shift.ClimbTo(level, call.Now);
    }
}
