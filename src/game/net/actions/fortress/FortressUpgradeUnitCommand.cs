/*
 * Asks for a unit type's upgrade; the callback receives the response itself and must check
 * Success.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressUpgradeUnitCommand(UnitType type, Action<Response>? responseAction) : AGameAction
{
    protected override void DoExecute() => Send(new FortressUpgradeRequest(type) { ResponseAction = responseAction });
}
