/*
 * Asks for the player ranking, its range taken from the inherited properties.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerGetHallOfFameRequest() : AHallOfFameRequest("PlayerGetHallOfFame");
