namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildFinishedRequest(BuildingType buildingType, int skipCost)
    : ARequest("FortressBuildFinished", buildingType, skipCost);
