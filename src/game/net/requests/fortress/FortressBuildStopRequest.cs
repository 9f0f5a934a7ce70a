namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildStopRequest(BuildingType building) : ARequest("FortressBuildStop", building);
