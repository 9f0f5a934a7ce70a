namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildFinishedRequest(BuildingType building, int skipCost)
    : ARequest("FortressBuildFinished", building, skipCost);
