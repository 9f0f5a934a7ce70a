/*
 * Stops work on an underworld building, again named by its type.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldBuildStopRequest(UnderworldBuildingType buildingType) : ARequest("UnderworldBuildStop", buildingType);
