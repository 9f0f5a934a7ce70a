namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupJoinRequest(string group, string languageCode) : ARequest("GroupJoin", group.EscapeString(), languageCode);
