/*
 * Asks the server to stop construction of the given fortress building.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressStopBuildCommand(BuildingType buildingType) : AGameAction
{
    protected override void DoExecute() => Send(new FortressBuildStopRequest(buildingType));
}
