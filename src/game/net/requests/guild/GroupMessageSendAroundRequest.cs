namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupMessageSendAroundRequest(string subject, string text)
    : ARequest("GroupMessageSendAround", subject.EscapeString(), text.EscapeString());
