namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossOpenChestRequest(bool daily) : ARequest("WorldBossOpenChest", daily);
