namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupFoundRequest(string name) : ARequest("GroupFound", name.EscapeString());
