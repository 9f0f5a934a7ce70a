namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupChatRequest(string text) : ARequest("GroupChat", text.EscapeString())
{
    protected override void OnLost() => ChatErrors.TellLost();
}
