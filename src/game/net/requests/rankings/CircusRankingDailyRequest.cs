/*
 * Asks for the daily circus ranking, with the base class's four parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class CircusRankingDailyRequest() : AHallOfFameRequest("CircusRankingDaily");
