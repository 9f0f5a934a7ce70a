namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressUpgradeUnitCommand(UnitType type, Action<Response>? responseAction) : AGameAction
{
    protected override void DoExecute() => new FortressUpgradeRequest(type) { ResponseAction = responseAction }.Execute();
}
