namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildStopRequest(BuildingType buildingType) : ARequest("FortressBuildStop", buildingType);
