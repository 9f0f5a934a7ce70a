/*
 * Asks for a group's last fight; the base class marks where it took place.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetLastGroupFightGlobalRequest(long rank, string serverName) : AGlobalFightRequest("getLastGroupFightGlobal", rank, serverName);
