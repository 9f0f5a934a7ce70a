/*
 * Uses the general EventRankItem rows, requested through WorldBossRankingWorldRequest.
 */
namespace KestroGames.Varnquist.Models;

public sealed class WbWorldRanking(GameModel root) : ARanking<EventRankItem, WorldBossRankingWorldRequest>(root);
