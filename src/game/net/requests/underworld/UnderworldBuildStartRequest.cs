namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldBuildStartRequest(UnderworldBuildingType building) : ARequest("UnderworldBuildStart", building);
