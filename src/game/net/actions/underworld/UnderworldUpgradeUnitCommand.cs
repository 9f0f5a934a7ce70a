namespace KestroGames.Varnquist.Network.Actions;

public sealed class UnderworldUpgradeUnitCommand(UnderworldUnitType unit) : AGameAction
{
    protected override void DoExecute() => Send(new UnderworldUpgradeUnitRequest(unit));
}
