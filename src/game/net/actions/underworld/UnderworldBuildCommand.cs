/*
 * Requests the start of building for one type, with no answer handler attached.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class UnderworldBuildCommand(UnderworldBuildingType buildingType) : AGameAction
{
    protected override void DoExecute() => Send(new UnderworldBuildStartRequest(buildingType));
}
