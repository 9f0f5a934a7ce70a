/*
 * Requests a stop of building for one type, with no answer handler attached.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class UnderworldStopBuildCommand(UnderworldBuildingType buildingType) : AGameAction
{
    protected override void DoExecute() => Send(new UnderworldBuildStopRequest(buildingType));
}
