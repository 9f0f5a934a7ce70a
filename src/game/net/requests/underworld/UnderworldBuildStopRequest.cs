namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldBuildStopRequest(UnderworldBuildingType building) : ARequest("UnderworldBuildStop", building);
