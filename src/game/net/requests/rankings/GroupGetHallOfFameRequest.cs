/*
 * Asks for the group ranking, with the range set through the inherited properties.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupGetHallOfFameRequest() : AHallOfFameRequest("GroupGetHallOfFame");
