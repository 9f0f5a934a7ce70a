/*
 * Requests an upgrade for one kind of underworld unit, with no answer handler attached.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class UnderworldUpgradeUnitCommand(UnderworldUnitType underworldUnitType) : AGameAction
{
    protected override void DoExecute() => Send(new UnderworldUpgradeUnitRequest(underworldUnitType));
}
