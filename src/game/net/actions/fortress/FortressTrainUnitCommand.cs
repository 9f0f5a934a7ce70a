/*
 * Asks the server to start training an amount of one fortress unit type.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressTrainUnitCommand(UnitType unitType, int amount, SkipFlag skipFlag) : AGameAction
{
    protected override void DoExecute() => Send(new FortressBuildUnitStartRequest(unitType, amount, skipFlag));
}
