/*
 * Ties the ranking logic of ARanking to the request for the daily circus list.
 */
namespace KestroGames.Varnquist.Models;

public sealed class CircusDailyRanking(GameModel root) : ARanking<EventRankItem, CircusRankingDailyRequest>(root);
