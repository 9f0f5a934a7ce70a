namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupInviteAcceptRequest(string groupID, int messageID)
    : ARequest("GroupInviteAccept", groupID.EscapeString(), messageID);
