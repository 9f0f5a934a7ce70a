namespace KestroGames.PracticeWorld;

/// <summary>Begins a shift, on the level where the character is needed most.</summary>
sealed class WorldBossJoin : Command
{
    public override void Run(Call call)
    {
        var siege = call.Me.Siege;
        call.Refuse(!siege.IsOpen || siege.Shift != null);
        var shift = new Shift { End = call.Now + siege.BuyHours(call), Level = new TowerReport(siege).EmptiestLevel };
        shift.NextShot = call.Now + Aim.Now(siege, shift).Interval;
        siege.Shift = shift;
        siege.Catapult?.Start(call.Now);
    }
}
