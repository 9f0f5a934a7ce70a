/*
 * Asks for the pets' ranking; the base class supplies all four parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PetsGetHallOfFameRequest() : AHallOfFameRequest("PetsGetHallOfFame");
