/*
 * Starts work on an underworld building, named by its type.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldBuildStartRequest(UnderworldBuildingType buildingType) : ARequest("UnderworldBuildStart", buildingType);
