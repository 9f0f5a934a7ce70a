/*
 * Finishes an underworld building, sending the cost of skipping along.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldBuildFinishedRequest(UnderworldBuildingType buildingType, int skipCost)
    : ARequest("UnderworldBuildFinished", buildingType, skipCost);
