/*
 * Asks for the global player ranking, around a rank or a name.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerGetHallOfFameGlobalRequest() : AHallOfFameRequest("PlayerGetHallOfFameGlobal");
