namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildStartRequest(BuildingType building) : ARequest("FortressBuildStart", building);
