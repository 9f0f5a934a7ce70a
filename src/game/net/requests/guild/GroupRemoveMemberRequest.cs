namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupRemoveMemberRequest(long playerID) : ARequest("GroupRemoveMember", playerID);
