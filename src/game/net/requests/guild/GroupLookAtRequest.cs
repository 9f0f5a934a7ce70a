namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupLookAtRequest(string group) : ARequest("GroupLookAt", group.EscapeString())
{
    protected override bool OnlyAsks => true;
}
