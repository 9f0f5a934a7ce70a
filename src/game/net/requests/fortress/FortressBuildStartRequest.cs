namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildStartRequest(BuildingType buildingType) : ARequest("FortressBuildStart", buildingType);
