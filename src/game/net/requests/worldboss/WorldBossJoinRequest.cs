namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossJoinRequest(int hours) : ARequest("WorldBossJoin", hours);
