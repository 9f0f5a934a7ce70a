namespace KestroGames.Varnquist.Network.Actions;

public sealed class UnderworldUpgradeUnitCommand(UnderworldUnitType unit) : AGameAction
{
    protected override void DoExecute() => new UnderworldUpgradeUnitRequest(unit).Execute();
}
