namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupJoinRequest(string name, string languageCode) : ARequest("GroupJoin", name.EscapeString(), languageCode);
