/*
 * Asks for the underworld ranking, around a rank or a name.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldGetHallOfFameRequest() : AHallOfFameRequest("UnderworldGetHallOfFame");
