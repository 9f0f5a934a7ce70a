/*
 * Ties the ranking logic of ARanking to the request for the total circus list.
 */
namespace KestroGames.Varnquist.Models;

public sealed class CircusTotalRanking(GameModel root) : ARanking<EventRankItem, CircusRankingTotalRequest>(root);
