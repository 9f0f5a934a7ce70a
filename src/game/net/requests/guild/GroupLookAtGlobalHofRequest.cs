namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupLookAtGlobalHofRequest(string group) : ARequest("GroupLookAtGlobalHof", group.EscapeString())
{
    public override bool NeedsSessionID => false;
}
