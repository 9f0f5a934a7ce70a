/*
 * Asks for the global group ranking, around a rank or a name.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupGetHallOfFameGlobalRequest() : AHallOfFameRequest("GroupGetHallOfFameGlobal");
