/*
 * Asks for the total circus ranking, around a rank or a name.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class CircusRankingTotalRequest() : AHallOfFameRequest("CircusRankingTotal");
