/*
 * Asks for the world boss ranking of worlds, with the base class's parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossRankingWorldRequest() : AHallOfFameRequest("WorldBossRankingWorld");
