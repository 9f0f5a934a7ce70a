namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Pays for the time that is left.</summary>
public sealed class FortressFinishBuildCommand(BuildingType buildingType) : AGameAction
{
    protected override void DoExecute() => Send(new FortressBuildFinishedRequest(buildingType, Costs.FortressBuildSkipCost(GameModel, buildingType)));
}
