namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetLastGroupFightGlobalRequest(long rank, string serverName)
    : ARequest("getLastGroupFightGlobal", rank, serverName);
