namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerLookAtGlobalHofRequest(string player) : ARequest("PlayerLookAtGlobalHof", player)
{
    public override bool NeedsSessionID => false;
}
