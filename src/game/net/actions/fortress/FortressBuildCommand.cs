/*
 * Asks the server to start constructing the given fortress building.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressBuildCommand(BuildingType buildingType) : AGameAction
{
    protected override void DoExecute() => Send(new FortressBuildStartRequest(buildingType));
}
