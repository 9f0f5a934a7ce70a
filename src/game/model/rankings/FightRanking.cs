/*
 * Closes ARanking over EventRankItem entries and WorldBossRankingFighterRequest, adding no
 * members.
 */
namespace KestroGames.Varnquist.Models;

public sealed class FightRanking(GameModel root) : ARanking<EventRankItem, WorldBossRankingFighterRequest>(root);
