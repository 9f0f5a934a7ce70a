namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupJoinListRequest() : ARequest("GroupJoinList", 0);
