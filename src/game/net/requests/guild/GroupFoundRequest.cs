namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupFoundRequest(string groupName) : ARequest("GroupFound", groupName.EscapeString());
