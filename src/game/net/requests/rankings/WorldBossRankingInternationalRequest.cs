namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossRankingInternationalRequest() : AHallOfFameRequest("WorldBossRankingInternational");
