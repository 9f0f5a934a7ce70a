namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupInviteAcceptRequest(string group, int messageID)
    : ARequest("GroupInviteAccept", group.EscapeString(), messageID);
