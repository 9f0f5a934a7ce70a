namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetLeaderRequest(long playerID) : ARequest("GroupSetLeader", playerID);
