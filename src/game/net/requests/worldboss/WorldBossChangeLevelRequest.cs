namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossChangeLevelRequest(WbTowerLevel level) : ARequest("WorldBossChangeLevel", level);
