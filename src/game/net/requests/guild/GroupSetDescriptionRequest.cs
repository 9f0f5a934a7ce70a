namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetDescriptionRequest(string emblem, string description)
    : ARequest("GroupSetDescription", emblem + "§" + description.EscapeString());
