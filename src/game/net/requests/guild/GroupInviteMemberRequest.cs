namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupInviteMemberRequest(long playerID) : ARequest("GroupInviteMember", playerID);
