namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetDescriptionRequest(string coa, string description)
    : ARequest("GroupSetDescription", coa + "§" + description.EscapeString());
