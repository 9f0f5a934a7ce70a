namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossExtendRequest(int hours) : ARequest("WorldBossExtend", hours);
