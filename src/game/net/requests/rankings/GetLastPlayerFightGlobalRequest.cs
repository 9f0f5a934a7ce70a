/*
 * Asks for a player's last fight, found by global rank and server name.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetLastPlayerFightGlobalRequest(long rank, string serverName) : AGlobalFightRequest("getLastPlayerFightGlobal", rank, serverName);
