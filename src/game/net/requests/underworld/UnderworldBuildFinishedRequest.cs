namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldBuildFinishedRequest(UnderworldBuildingType building, int skipCost)
    : ARequest("UnderworldBuildFinished", building, skipCost);
